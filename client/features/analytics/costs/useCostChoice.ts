import { useState } from 'react'
import { costFilter, type CostPeriod } from './costFilter'

/** The bounds of a period are worked out when it is chosen: anew at each drawing, they would never be read. */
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
