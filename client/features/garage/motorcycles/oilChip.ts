import type { NextOilService } from '@/contract/maintenance'

/** Text and colour are decided apart, each from its own figure; halves are rounded upward. */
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
