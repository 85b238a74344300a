const beginnings = {
  'image/jpeg': [0xff, 0xd8, 0xff],
  'image/png': [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a],
  'application/pdf': [0x25, 0x50, 0x44, 0x46, 0x2d],
}

/**
 * The media type (MIME type) of a file by its magic bytes. The file name and the type given by the
 * client are not trusted.
 */
export const mediaTypeOf = (bytes: Buffer) =>
  Object.entries(beginnings).find(([, beginning]) =>
    beginning.every((byte, index) => bytes[index] === byte),
  )?.[0]
