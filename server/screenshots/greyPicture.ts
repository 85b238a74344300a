import { inflateSync } from 'node:zlib'

/** A greyscale picture. `pixels`: from 0 (black) to 255 (white), row by row. */
export type GreyPicture = { width: number; height: number; pixels: Uint8Array }

/** Decodes the PNG files that the OCR engine writes: 8-bit greyscale, not interlaced. It reads no others. */
export function readGreyPng(png: Buffer): GreyPicture {
  const [width, height] = [png.readUInt32BE(16), png.readUInt32BE(20)]
  const parts: Buffer[] = []
  for (let at = 8; at < png.length; at += png.readUInt32BE(at) + 12)
    if (png.toString('latin1', at + 4, at + 8) === 'IDAT')
      parts.push(png.subarray(at + 8, at + 8 + png.readUInt32BE(at)))
  const packed = inflateSync(Buffer.concat(parts))

  const pixels = new Uint8Array(width * height)
  for (let y = 0, at = 0, from = 0; y < height; y++) {
    // undoes the PNG filter of each row: its bytes are differences to predicted values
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

/** PGM, the simplest format that the OCR engine reads. */
export const toPgm = ({ width, height, pixels }: GreyPicture) =>
  Buffer.concat([Buffer.from(`P5\n${width} ${height}\n255\n`), pixels])
