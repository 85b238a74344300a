/**
 * Formats a lap time like "1:23.456", the same in all languages; with two digits "1:23.45", with none
 * "1:23". Digits are cut off, not rounded, and minutes go beyond 60.
 */
export function clockText(ms: number, digits = 3) {
  const seconds = String(Math.floor(ms / 1000) % 60).padStart(2, '0')
  const thousandths = String(Math.floor(ms) % 1000).padStart(3, '0')
  const fraction = digits ? `.${thousandths.slice(0, digits)}` : ''
  return `${Math.floor(ms / 60_000)}:${seconds}${fraction}`
}
