import { useState } from 'react'
import { costFilter, type CostPeriod } from './costFilter'

/**
 * Computes the period when it is selected. Computing it on every render would change the query key
 * each time, and the data would never finish loading.
 */
export function useCostChoice(start: CostPeriod) {
  const make = (period: CostPeriod, motorcycleId: string) => ({
    period,
    motorcycleId,
    filter: costFilter(period, motorcycleId),
  })
  const [choice, setChoice] = useState(() => make(start, ''))
  return {
    ...choice,
    choose: (period: CostPeriod, motorcycleId: string) => setChoice(make(period, motorcycleId)),
  }
}
