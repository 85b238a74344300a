import { inflateSync } from 'node:zlib'

/** From 0, black, to 255, white; row by row. */
export type GreyPicture = { width: number; height: number; pixels: Uint8Array }

/** Reads the one kind of PNG that the reading engine writes: a byte of grey a pixel, not interlaced. */
export function readGreyPng(png: Buffer): GreyPicture {
  const [width, height] = [png.readUInt32BE(16), png.readUInt32BE(20)]
  const parts: Buffer[] = []
  for (let at = 8; at < png.length; at += png.readUInt32BE(at) + 12)
    if (png.toString('latin1', at + 4, at + 8) === 'IDAT')
      parts.push(png.subarray(at + 8, at + 8 + png.readUInt32BE(at)))
  const packed = inflateSync(Buffer.concat(parts))

  const pixels = new Uint8Array(width * height)
  for (let y = 0, at = 0, from = 0; y < height; y++) {
    // each row says how its pixels were foretold, and holds by how much they differ
    const filter = packed[from++]!
    let left = 0
    let corner = 0
    for (let x = 0; x < width; x++, at++) {
      const up = y ? pixels[at - width]! : 0
      left = pixels[at] = (packed[from++]! + foretell(filter, left, up, corner)) & 255
      corner = up
    }
  }
  return { width, height, pixels }
}

function foretell(filter: number, left: number, up: number, corner: number) {
  if (filter === 0) return 0
  if (filter === 1) return left
  if (filter === 2) return up
  if (filter === 3) return (left + up) >> 1
  const byLeft = Math.abs(up - corner)
  const byUp = Math.abs(left - corner)
  const byCorner = Math.abs(left + up - 2 * corner)
  if (byLeft <= byUp && byLeft <= byCorner) return left
  return byUp <= byCorner ? up : corner
}

/** The plainest format that the engine reads. */
export const toPgm = ({ width, height, pixels }: GreyPicture) =>
  Buffer.concat([Buffer.from(`P5\n${width} ${height}\n255\n`), pixels])
