/**
 * Repairs Markdown mistakes of text models; the order matters. `\s` is meant to match line breaks,
 * too, and only unaccented capitals are matched.
 */
const steps: [RegExp, string][] = [
  [/\s*\[CITABLE:\s*[^\]]+\]/g, ''],
  [/\s*\[DO NOT CITE\]/g, ''],
  // headings, numbered steps and list items that are not on a line of their own
  [/(?<=\S)\s+(?=#{1,6}\s)|(?<=[^\s#])(?=#{1,6}\s)/g, '\n\n'],
  [/(?<=\S)\s+(?=\d+\.\s+\*{0,2}[A-Z])/g, '\n\n'],
  [/(?<=\S)\s+(?=[*-]\s+\*{0,2}[A-Z])/g, '\n'],
  [/(?<=[.!?])\s+(?=\*\*[A-Z][^*]+:\*\*)/g, '\n\n'],
  [/\n{3,}/g, '\n\n'],
]

/** Cleans up an answer: separates its blocks and removes source references. */
export const cleanAnswer = (answer: string) =>
  steps.reduce((text, [found, put]) => text.replace(found, put), answer).trim()
