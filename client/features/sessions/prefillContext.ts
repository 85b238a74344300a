/** What the screen that opens the import knows already. */
export type PrefillContext = {
  trackId: string | null
  trackName?: string
  setupId: string | null
  setupName?: string
  frontTireId: string | null
  rearTireId: string | null
  eventId?: string
  /** On the rider's clock: "2026-06-14T10:20". */
  date?: string
}
