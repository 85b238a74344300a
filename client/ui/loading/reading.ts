import type { UseQueryResult } from '@tanstack/react-query'
import { useEffect, useState } from 'react'

/** What the parts of a screen need to know of a read; every query gives it. */
export type Reading<Data> = Pick<
  UseQueryResult<Data>,
  'data' | 'error' | 'isFetching' | 'isFetchedAfterMount'
> & { refetch: () => unknown; dataUpdatedAt?: number }

type DataOf<Readings> = {
  [Index in keyof Readings]: Readings[Index] extends Reading<infer Data> ? Data : never
}

/** Several reads as one, for what can be shown only when all have come. */
export function together<Readings extends Reading<unknown>[]>(
  ...readings: Readings
): Reading<DataOf<Readings>> {
  const hasAll = readings.every(({ data }) => data !== undefined)
  return {
    // each was looked at a line above
    data: hasAll ? (readings.map(({ data }) => data) as DataOf<Readings>) : undefined,
    error: readings.find(({ error }) => error)?.error ?? null,
    isFetching: readings.some(({ isFetching }) => isFetching),
    isFetchedAfterMount: readings.every(({ isFetchedAfterMount }) => isFetchedAfterMount),
    dataUpdatedAt: Math.min(...readings.map(({ dataUpdatedAt = Infinity }) => dataUpdatedAt)),
    refetch: () =>
      Promise.all(readings.filter(({ error }) => error).map(({ refetch }) => refetch())),
  }
}

/** A read that one can do without, or that isn't wanted: a failed one counts as nothing. */
export const optional = <Data>(reading: Reading<Data>, isWanted = true): Reading<Data | null> => ({
  ...reading,
  data: reading.data ?? (reading.error || !isWanted ? null : undefined),
  error: null,
  isFetchedAfterMount: reading.isFetchedAfterMount || !isWanted,
})

/** A read that the others don't wait for: null until it says what the server says now. */
export const following = <Data>(reading: Reading<Data>): Reading<Data | null> => ({
  ...reading,
  data: (reading.isFetchedAfterMount && reading.data) || null,
  isFetchedAfterMount: true,
})

export const isPending = ({ data, error }: Pick<Reading<unknown>, 'data' | 'error'>) =>
  data === undefined && !error

const patienceMs = 1000

/**
 * Whether what stands below these reads is held back for them: when they come, they would push it away
 * under a finger. A second at most, for one without an answer never hides the others.
 */
export function useIsHeldFor(...readings: Parameters<typeof isPending>[0][]) {
  const [isOver, setOver] = useState(false)
  const isAwaited = !isOver && readings.some(isPending)
  useEffect(() => {
    if (!isAwaited) return
    const timer = setTimeout(() => setOver(true), patienceMs)
    return () => clearTimeout(timer)
  }, [isAwaited])
  return isAwaited
}

/** The same for a read whose own screen they add to. */
export const useHeldFor = <Data>(
  reading: Reading<Data>,
  ...others: Parameters<typeof useIsHeldFor>
) => (useIsHeldFor(...others) ? { ...reading, data: undefined } : reading)
