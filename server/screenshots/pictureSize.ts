export type Size = { width: number; height: number }

const size = (width: number, height: number): Size => ({ width, height })

/** Reads width and height from the file header, for all formats of the OCR engine. */
export function sizeOf(picture: Buffer): Size | undefined {
  const begins = (text: string, at = 0) => picture.toString('latin1', at, at + text.length) === text
  try {
    if (begins('\x89PNG')) return size(picture.readUInt32BE(16), picture.readUInt32BE(20))
    if (begins('\xff\xd8')) return sizeOfJpeg(picture)
    if (begins('RIFF') && begins('WEBP', 8)) return sizeOfWebp(picture, begins)
    if (begins('GIF8')) return size(picture.readUInt16LE(6), picture.readUInt16LE(8))
    // a negative height: rows are stored from top to bottom
    if (begins('BM')) return size(picture.readInt32LE(18), Math.abs(picture.readInt32LE(22)))
  } catch (error) {
    if (!(error instanceof RangeError)) throw error // the file ends within the header
  }
  return undefined
}

/** Skips segments up to the frame header. A simple search would find the size of an embedded thumbnail. */
function sizeOfJpeg(picture: Buffer) {
  for (let at = 2; ; at += 2 + picture.readUInt16BE(at + 2)) {
    while (picture.readUInt8(at + 1) === 0xff) at++ // fill bytes before a marker
    const name = picture.readUInt8(at + 1)
    const isFrame = name >= 0xc0 && name <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(name)
    if (isFrame) return size(picture.readUInt16BE(at + 7), picture.readUInt16BE(at + 5))
  }
}

function sizeOfWebp(picture: Buffer, begins: (text: string, at: number) => boolean) {
  if (begins('VP8X', 12)) return size(picture.readUIntLE(24, 3) + 1, picture.readUIntLE(27, 3) + 1)
  if (begins('VP8L', 12)) {
    const both = picture.readUInt32LE(21)
    return size((both & 0x3fff) + 1, ((both >>> 14) & 0x3fff) + 1)
  }
  return size(picture.readUInt16LE(26) & 0x3fff, picture.readUInt16LE(28) & 0x3fff)
}
