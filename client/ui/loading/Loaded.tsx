import { Alert, Card, Skeleton } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Refused } from '@/client/api/call'
import { isBeforeEntry } from '@/client/state/lastEntry'
import { EmptyState, type EmptyStateProps } from './EmptyState'
import { ErrorAlert } from './ErrorAlert'
import { useFailureText } from './failure'
import type { Reading } from './reading'

export type LoadedProps<Data> = {
  reads: Reading<Data>
  children: (data: Data) => ReactNode
  /** What a list without entries says. */
  empty?: string | EmptyStateProps
  /** In the shape of what comes. */
  skeleton?: ReactNode
  /** What could not be read: "Failed to load tracks". */
  failure?: string
  /** For a record that is not there. */
  notFound?: string
  /** Waits for what the server says now, as every form does before it opens. */
  isFresh?: boolean
}

/** Shows a read as it stands: waiting, failed, empty, or the data. What was read before stays. */
export function Loaded<Data>({ reads, children, ...props }: LoadedProps<Data>) {
  const { empty, skeleton = <ListSkeleton />, isFresh = false } = props
  const { data, error, refetch, isFetching, isFetchedAfterMount } = reads
  const isOutdated = useIsOutdated(reads)
  const failure = error && <Failure {...props} error={error} onRetry={refetch} />

  if (data === undefined) return failure ?? skeleton
  if ((isOutdated || (isFresh && !isFetchedAfterMount)) && !error) return skeleton
  const isEmpty = empty !== undefined && Array.isArray(data) && data.length === 0
  // "No tires yet" may be over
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
 * A list from before the last entry would lack what was just saved, as if it were lost. What has
 * been shown once stays, whatever is entered later.
 */
function useIsOutdated({ dataUpdatedAt, isFetching, isFetchedAfterMount }: Reading<unknown>) {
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
