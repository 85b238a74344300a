import { formatLapTime } from '@/client/ui/formats/unitFormatters'

/** A lap time as the track screens write it; a time of 0 is none. */
export const lapText = (lapMs: number | null | undefined, locale: string) =>
  lapMs ? formatLapTime(lapMs, locale) : '---'
