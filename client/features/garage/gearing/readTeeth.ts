/** The whole number that a text begins with, 0 for an emptied field; undefined when there is none. */
export function readTeeth(text: string) {
  if (text.trim() === '') return 0
  const [digits] = /^\s*\d+/.exec(text) ?? []
  return digits === undefined ? undefined : Number(digits)
}
