import type { UseQueryResult } from '@tanstack/react-query'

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

/** A read held back until others have come or failed: what they add would push the page away under a finger. */
export const heldFor = <Data>(
  reading: Reading<Data>,
  ...others: Pick<Reading<unknown>, 'data' | 'error'>[]
) => (others.some(isPending) ? { ...reading, data: undefined } : reading)

export const isPending = ({ data, error }: Pick<Reading<unknown>, 'data' | 'error'>) =>
  data === undefined && !error
