import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { ActualStint } from '@/contract/enduranceRaces'

/** "1:35.43"; undefined without a lap time. */
export const lapText = (lapMs: number | null | undefined, locale: string) =>
  lapMs ? formatLapTime(lapMs, locale, 2) : undefined

const inParts = (small: number, [large, unit]: [string, string]) => {
  const whole = Math.floor(small / 60)
  const rest = Math.floor(small % 60)
  return whole > 0 ? `${whole}${large} ${rest}${unit}` : `${rest}${unit}`
}

/** 725 becomes "12h 5m". */
export const hoursText = (minutes: number) => inParts(minutes, ['h', 'm'])

/** 95 becomes "1m 35s". */
export const minutesText = (seconds: number) => inParts(seconds, ['m', 's'])

/** Minutes by which a stint exceeded its plan; undefined if it was not planned. */
export const overrunOf = ({ actualDurationMinutes, plannedDurationMinutes }: ActualStint) =>
  plannedDurationMinutes && actualDurationMinutes !== null
    ? actualDurationMinutes - plannedDurationMinutes
    : undefined
