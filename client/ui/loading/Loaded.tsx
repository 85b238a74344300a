import { Alert, Card, Skeleton } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Refused } from '@/client/api/call'
import { isBeforeEntry } from '@/client/state/lastEntry'
import { EmptyState, type EmptyStateProps } from './EmptyState'
import { ErrorAlert } from './ErrorAlert'
import { useFailureText } from './failureText'
import type { QueryState } from './queryState'

export type LoadedProps<Data> = {
  reads: QueryState<Data>
  children: (data: Data) => ReactNode
  /** Shown instead of an empty list. */
  empty?: string | EmptyStateProps
  /** A placeholder in the shape of the content, shown while loading. */
  skeleton?: ReactNode
  /** The error text: "Failed to load tracks". */
  failure?: string
  /** The text for a record that does not exist. */
  notFound?: string
  /** Waits for a reply instead of showing cached data, since forms must not edit outdated values. */
  isFresh?: boolean
}

/**
 * Renders the state of a query: loading, error, empty, or the data. If reloading fails, the old data stay
 * visible below the error.
 */
export function Loaded<Data>({ reads, children, ...props }: LoadedProps<Data>) {
  const { empty, skeleton = <ListSkeleton />, isFresh = false } = props
  const { data, error, refetch, isFetching, isFetchedAfterMount } = reads
  const isOutdated = useIsOutdated(reads)
  const failure = error && <Failure {...props} error={error} onRetry={refetch} />

  if (data === undefined) return failure ?? skeleton
  if ((isOutdated || (isFresh && !isFetchedAfterMount)) && !error) return skeleton
  const isEmpty = empty !== undefined && Array.isArray(data) && data.length === 0
  // the first record may just have been created: "No tires yet" would be wrong
  if (isEmpty && isFetching && isBeforeEntry(reads.dataUpdatedAt)) return skeleton
  return (
    <>
      {failure}
      {isEmpty ? (
        <EmptyState {...(typeof empty === 'string' ? { title: empty } : empty)} />
      ) : (
        children(data)
      )}
    </>
  )
}

/**
 * Whether cached data are older than the last write on this device. A record that was just saved would be
 * missing in them, as if it were lost. Data that are already visible stay there during later writes.
 */
function useIsOutdated({ dataUpdatedAt, isFetching, isFetchedAfterMount }: QueryState<unknown>) {
  const [wasBefore, setWasBefore] = useState(() => isBeforeEntry(dataUpdatedAt))
  const isOutdated = wasBefore && isFetching && !isFetchedAfterMount
  if (wasBefore && !isOutdated) setWasBefore(false)
  return isOutdated
}

type FailureProps = Pick<LoadedProps<unknown>, 'failure' | 'notFound'> & {
  error: Error
  onRetry: () => unknown
}

function Failure({ error, failure, notFound, onRetry }: FailureProps) {
  const { t } = useTranslation('common')
  const textOf = useFailureText()
  if (error instanceof Refused && error.status === 404)
    return (
      <Alert severity="warning" sx={{ mb: 2 }}>
        {notFound ?? t('error.notFound', 'Not found')}
      </Alert>
    )
  const what = failure ?? t('error.failedToLoad', 'Failed to load data')
  return <ErrorAlert error={textOf(error, what)} onRetry={onRetry} sx={{ mb: 2 }} />
}

const ListSkeleton = () => (
  <Card sx={{ px: 2.5, py: 1 }} aria-busy="true">
    {[0, 1, 2, 3, 4, 5].map((row) => (
      <Skeleton key={row} height={48} />
    ))}
  </Card>
)
