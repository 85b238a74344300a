import { useState } from 'react'
import type { Reading } from '@/client/ui/loading/reading'

/**
 * Keeps showing the previous data while new data is loading or has failed to load. Each search has
 * its own cache entry, so a late reply to an earlier search changes nothing.
 */
export function usePreviousData<Data>(reading: Reading<Data>): Reading<Data> {
  const { data, ...rest } = reading
  const [kept, setKept] = useState(data)
  if (data !== undefined && data !== kept) setKept(data)
  return { ...rest, data: data ?? kept }
}
