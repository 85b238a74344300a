import type { OilDue } from '@/contract/stats'

type Remaining = OilDue['remaining']

/** Blue by default, amber in the last fifth of the interval, red when it is exceeded. */
export const oilColour = ({ percentage }: Remaining) =>
  percentage <= 0 ? 'error.main' : percentage <= 20 ? 'warning.main' : 'info.main'

/** Values for a text: the distance, rounded and without its sign. */
export const wholeDistance = ({ distance, unit }: Remaining) => ({
  distance: Math.abs(Math.round(distance)),
  unit,
})
