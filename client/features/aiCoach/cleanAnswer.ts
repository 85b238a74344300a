/**
 * What text models do to Markdown, in the order in which it is mended. `\s` means line breaks too,
 * and only plain capitals count.
 */
const steps: [RegExp, string][] = [
  [/\s*\[CITABLE:\s*[^\]]+\]/g, ''],
  [/\s*\[DO NOT CITE\]/g, ''],
  // headings, numbered steps and points that run on in one line
  [/(?<=\S)\s+(?=#{1,6}\s)|(?<=[^\s#])(?=#{1,6}\s)/g, '\n\n'],
  [/(?<=\S)\s+(?=\d+\.\s+\*{0,2}[A-Z])/g, '\n\n'],
  [/(?<=\S)\s+(?=[*-]\s+\*{0,2}[A-Z])/g, '\n'],
  [/(?<=[.!?])\s+(?=\*\*[A-Z][^*]+:\*\*)/g, '\n\n'],
  [/\n{3,}/g, '\n\n'],
]

/** An answer of the coach with its blocks apart, and without the marks of its sources. */
export const cleanAnswer = (answer: string) =>
  steps.reduce((text, [found, put]) => text.replace(found, put), answer).trim()
