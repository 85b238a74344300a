const length = 120

/** The words of a Markdown text without its signs. */
const wordsOf = (markdown: string) =>
  markdown
    .replace(/^\s*([-*#>]+|\|[-| ]*\|$)/gm, ' ')
    .replace(/(?<!\\)[*_`|]/g, '')
    .replace(/\\(?=[^\w\s])/g, '')

/** How a message begins, on one line. */
export function previewOf(content: string, isMarkdown: boolean) {
  const text = (isMarkdown ? wordsOf(content) : content).replace(/\s+/g, ' ').trim()
  return text.length > length ? `${text.slice(0, length).trimEnd()}…` : text
}
