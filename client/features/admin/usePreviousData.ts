import { useState } from 'react'
import type { QueryState } from '@/client/ui/loading/queryState'

/**
 * Keeps showing the previous data while new data is loading or has failed to load. Each search has
 * its own cache entry, so a late reply to an earlier search changes nothing.
 */
export function usePreviousData<Data>(reading: QueryState<Data>): QueryState<Data> {
  const { data, ...rest } = reading
  const [kept, setKept] = useState(data)
  if (data !== undefined && data !== kept) setKept(data)
  return { ...rest, data: data ?? kept }
}
