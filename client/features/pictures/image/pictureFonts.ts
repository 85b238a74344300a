import extended from '@fontsource-variable/roboto/files/roboto-latin-ext-wght-normal.woff2?url'
import latin from '@fontsource-variable/roboto/files/roboto-latin-wght-normal.woff2?url'

/** Characters such as "ł", which are only in the extended font file. */
const isExtended = /[\u0100-\u02ba\u1e00-\u1e9f\u20a0-\u20c0]/

/**
 * An exported image can't use the fonts of the page, so the font files that its text needs are
 * embedded.
 */
export async function pictureFonts(text: string) {
  // the last file is used for characters that are in both
  const files = isExtended.test(text) ? [extended, latin] : [latin]
  const sources = await Promise.all(files.map(asDataUrl))
  return sources
    .map((source) => `@font-face{font-family:Roboto;font-weight:100 900;src:url(${source})}`)
    .join('')
}

async function asDataUrl(address: string) {
  const reply = await fetch(address)
  if (!reply.ok) throw new Error(`No letters for the picture: ${reply.status}`)
  const bytes = new Uint8Array(await reply.arrayBuffer())
  const text = Array.from(bytes, (byte) => String.fromCharCode(byte)).join('')
  return `data:font/woff2;base64,${btoa(text)}`
}
