/** "1:43.250", whatever the reader's language. */
export function lapText(milliseconds: number) {
  const minutes = Math.floor(milliseconds / 60_000)
  const seconds = String(Math.floor(milliseconds / 1000) % 60).padStart(2, '0')
  return `${minutes}:${seconds}.${String(Math.floor(milliseconds) % 1000).padStart(3, '0')}`
}
