/** The smallest PNG: one transparent pixel. */
export const png = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
)

/** A multipart form for a document, like that of the client: the file first, then the fields. */
export function documentForm(
  fields: Record<string, string> = {},
  file: Uint8Array<ArrayBuffer> = png,
) {
  const form = new FormData()
  form.append('file', new File([file], 'paper.png', { type: 'image/png' }))
  const all = { title: 'Racing licence', type: 'LICENSE', ...fields }
  for (const [name, value] of Object.entries(all)) form.append(name, value)
  return form
}
