import extended from '@fontsource-variable/roboto/files/roboto-latin-ext-wght-normal.woff2?url'
import latin from '@fontsource-variable/roboto/files/roboto-latin-wght-normal.woff2?url'

/** Letters like "ł", which only the second file has. */
const isExtended = /[\u0100-\u02ba\u1e00-\u1e9f\u20a0-\u20c0]/

/** A picture sees nothing of the page around it: the page's letters, as far as its text needs them. */
export async function pictureFonts(text: string) {
  // the last one serves whatever both have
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
