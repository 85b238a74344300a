/** "1h 30m", "2h", "45m" */
export function durationText(startDate: string, endDate: string) {
  const minutes = Math.floor((Date.parse(endDate) - Date.parse(startDate)) / 60_000)
  // 90 minutes give 1 and 30, while 120 give 2 and 0.
  const [h, m] = [Math.floor(minutes / 60), minutes % 60]
  if (h > 0 && m > 0) return `${h}h ${m}m`
  return h > 0 ? `${h}h` : `${m}m`
}
