/** Parses the integer at the start of a text: 0 for an empty field, undefined if there is none. */
export function readTeeth(text: string) {
  if (text.trim() === '') return 0
  const [digits] = /^\s*\d+/.exec(text) ?? []
  return digits === undefined ? undefined : Number(digits)
}
