import { useEffect, useState } from 'react'
import { getReady, isReady } from './ready'

/** Loads an address, and tells when it can be rendered or has failed to load. */
export function useReady(path: string) {
  const [isHere, setHere] = useState(() => isReady(path))
  useEffect(() => {
    if (!isHere) void getReady(path).then(() => setHere(true))
  }, [isHere, path])
  return isHere
}
