import { useState } from 'react'
import type { Reading } from '@/client/ui/loading/reading'

/**
 * What was read last stays in sight until something newer is here, over a failure too. Every search
 * has its own place in the cache, so the late answer to an older one changes nothing.
 */
export function useKept<Data>(reading: Reading<Data>): Reading<Data> {
  const { data, ...rest } = reading
  const [kept, setKept] = useState(data)
  if (data !== undefined && data !== kept) setKept(data)
  return { ...rest, data: data ?? kept }
}
