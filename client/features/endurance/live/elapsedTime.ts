/** "01:02:05"; more than 99 hours are possible. */
export function formatElapsedTime(seconds: number) {
  const parts = [seconds / 3600, (seconds % 3600) / 60, seconds % 60]
  return parts.map((part) => String(Math.floor(part)).padStart(2, '0')).join(':')
}
