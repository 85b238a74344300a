/** The smallest picture there is: one transparent point. */
export const png = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
)

/** A document as the page sends it: the file first, the fields after it. */
export function paper(fields: Record<string, string> = {}, file: Uint8Array<ArrayBuffer> = png) {
  const form = new FormData()
  form.append('file', new File([file], 'paper.png', { type: 'image/png' }))
  const all = { title: 'Racing licence', type: 'LICENSE', ...fields }
  for (const [name, value] of Object.entries(all)) form.append(name, value)
  return form
}
