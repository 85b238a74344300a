import { formatLapTime } from '@/client/ui/formats/unitFormatters'

/** Formats a lap time for the track screens; 0 means unknown. */
export const lapText = (lapMs: number | null | undefined, locale: string) =>
  lapMs ? formatLapTime(lapMs, locale) : '---'
