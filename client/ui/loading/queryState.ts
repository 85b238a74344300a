import type { UseQueryResult } from '@tanstack/react-query'
import { useEffect, useState } from 'react'

/** The part of a query's result that components like `Loaded` need. */
export type QueryState<Data> = Pick<
  UseQueryResult<Data>,
  'data' | 'error' | 'isFetching' | 'isFetchedAfterMount'
> & { refetch: () => unknown; dataUpdatedAt?: number }

type DataOf<Queries> = {
  [Index in keyof Queries]: Queries[Index] extends QueryState<infer Data> ? Data : never
}

/** Combines several queries into one, which has data when all of them have. */
export function combineQueries<Queries extends QueryState<unknown>[]>(
  ...queries: Queries
): QueryState<DataOf<Queries>> {
  const hasAll = queries.every(({ data }) => data !== undefined)
  return {
    // `hasAll` excludes undefined
    data: hasAll ? (queries.map(({ data }) => data) as DataOf<Queries>) : undefined,
    error: queries.find(({ error }) => error)?.error ?? null,
    isFetching: queries.some(({ isFetching }) => isFetching),
    isFetchedAfterMount: queries.every(({ isFetchedAfterMount }) => isFetchedAfterMount),
    dataUpdatedAt: Math.min(...queries.map(({ dataUpdatedAt = Infinity }) => dataUpdatedAt)),
    refetch: () =>
      Promise.all(queries.filter(({ error }) => error).map(({ refetch }) => refetch())),
  }
}

/** For data that a screen can do without: null after an error, or if they are not wanted. */
export const optionalQuery = <Data>(
  query: QueryState<Data>,
  isWanted = true,
): QueryState<Data | null> => ({
  ...query,
  data: query.data ?? (query.error || !isWanted ? null : undefined),
  error: null,
  isFetchedAfterMount: query.isFetchedAfterMount || !isWanted,
})

/** For data that a screen does not wait for: null until the server has replied. */
export const nonBlockingQuery = <Data>(query: QueryState<Data>): QueryState<Data | null> => ({
  ...query,
  data: (query.isFetchedAfterMount && query.data) || null,
  isFetchedAfterMount: true,
})

export const isPending = ({ data, error }: Pick<QueryState<unknown>, 'data' | 'error'>) =>
  data === undefined && !error

const maxWaitMs = 1000

/**
 * Prevents a layout shift: true while the data of components further up are loading, which would push down
 * the content below just when the user taps it. After one second the content is shown anyway.
 */
export function useIsWaitingFor(...queries: Parameters<typeof isPending>[0][]) {
  const [isOver, setOver] = useState(false)
  const isWaiting = !isOver && queries.some(isPending)
  useEffect(() => {
    if (!isWaiting) return
    const timer = setTimeout(() => setOver(true), maxWaitMs)
    return () => clearTimeout(timer)
  }, [isWaiting])
  return isWaiting
}

/** Treats a query as loading while `useIsWaitingFor` waits for the others. */
export const useDelayedQuery = <Data>(
  query: QueryState<Data>,
  ...others: Parameters<typeof useIsWaitingFor>
) => (useIsWaitingFor(...others) ? { ...query, data: undefined } : query)
