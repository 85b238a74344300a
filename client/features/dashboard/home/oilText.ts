import type { OilDue } from '@/contract/stats'

type Remaining = OilDue['remaining']

/** Blue while there is time, amber for the last fifth of the interval, red when it is over. */
export const oilColour = ({ percentage }: Remaining) =>
  percentage <= 0 ? 'error.main' : percentage <= 20 ? 'warning.main' : 'info.main'

/** For texts: how far, without its sign. */
export const wholeDistance = ({ distance, unit }: Remaining) => ({
  distance: Math.abs(Math.round(distance)),
  unit,
})
