const length = 120

/** Strips the Markdown formatting from a text. */
const wordsOf = (markdown: string) =>
  markdown
    .replace(/^\s*([-*#>]+|\|[-| ]*\|$)/gm, ' ')
    .replace(/(?<!\\)[*_`|]/g, '')
    .replace(/\\(?=[^\w\s])/g, '')

/** The beginning of a message on one line. */
export function previewOf(content: string, isMarkdown: boolean) {
  const text = (isMarkdown ? wordsOf(content) : content).replace(/\s+/g, ' ').trim()
  return text.length > length ? `${text.slice(0, length).trimEnd()}…` : text
}
