/**
 * "1:23.456", in every language alike; with two digits "1:23.45", with none "1:23". What is left out is
 * cut off, never rounded to a time that nobody rode. Minutes never turn into hours.
 */
export function clockText(ms: number, digits = 3) {
  const seconds = String(Math.floor(ms / 1000) % 60).padStart(2, '0')
  const thousandths = String(Math.floor(ms) % 1000).padStart(3, '0')
  const fraction = digits ? `.${thousandths.slice(0, digits)}` : ''
  return `${Math.floor(ms / 60_000)}:${seconds}${fraction}`
}
