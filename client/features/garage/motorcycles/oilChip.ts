import type { NextOilService } from '@/contract/maintenance'

/** The text depends on the distance, the colour on the percentage. Halves are rounded up. */
export const oilChip = ({ distance, percentage, unit }: NextOilService['remaining']) => ({
  text: distance <= 0 ? ('overdue' as const) : ('dueIn' as const),
  values: { distance: Math.abs(Math.round(distance)), unit },
  color:
    percentage <= 0
      ? ('error' as const)
      : percentage <= 20
        ? ('warning' as const)
        : ('primary' as const),
})
