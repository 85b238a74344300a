/** Data that the calling screen passes to the import. */
export type PrefillContext = {
  trackId: string | null
  trackName?: string
  setupId: string | null
  setupName?: string
  frontTireId: string | null
  rearTireId: string | null
  eventId?: string
  /** In local time, like "2026-06-14T10:20". */
  date?: string
}
