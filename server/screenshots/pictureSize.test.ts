/*
 * Builds file headers from hand-written hex and checks the width and height that sizeOf reads from
 * each. Headers that break off, and plain text, must give undefined instead of an error.
 */
import { expect, test } from 'vitest'
import { sizeOf } from './pictureSize'

const bytes = (hex: string) => Buffer.from(hex.replaceAll(' ', ''), 'hex')
/**
 * The length 000b counts its own two bytes and the nine after them. A reader that skips by length
 * therefore never sees the ffc0 inside, which looks like a real frame header.
 */
const thumbnail = 'ffe1 000b ffd8 ffc0 0011 08 0001' // an embedded thumbnail

test.each([
  ['PNG', '89504e470d0a1a0a 0000000d 49484452 00007530 00007531', [30_000, 30_001]],
  [
    'JPEG behind its notes',
    `ffd8 ${thumbnail} ffdb 0003 00 ffff c2 0011 08 0bb8 0fa0 03`,
    [4000, 3000],
  ],
  ['WebP', '52494646 00000000 57454250 56503820 00000000 000000 9d012a 2003 5802', [800, 600]],
  ['WebP without loss', '52494646 00000000 57454250 5650384c 00000000 2f 1fc39500', [800, 600]],
  [
    'extended WebP',
    '52494646 00000000 57454250 56503858 0a000000 00000000 1f0300 570200',
    [800, 600],
  ],
  ['GIF', '474946383961 2003 5802', [800, 600]],
  ['BMP from top to bottom', `424d ${'00'.repeat(16)} 20030000 a8fdffff`, [800, 600]],
  ['PNG that breaks off', '89504e470d0a1a0a 0000', undefined],
  ['JPEG that breaks off', 'ffd8 ffe0 0010 4a46', undefined],
  ['text', '68656c6c6f', undefined],
])('reads how large a %s is', (_, hex, size) => {
  const found = sizeOf(bytes(hex))
  expect(found && [found.width, found.height]).toEqual(size)
})
