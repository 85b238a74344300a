import { useEffect, useState } from 'react'
import { getReady, isReady } from './ready'

/** Whether an address can be shown, and nobody need wait any longer. */
export function useReady(path: string) {
  const [isHere, setHere] = useState(() => isReady(path))
  useEffect(() => {
    if (!isHere) void getReady(path).then(() => setHere(true))
  }, [isHere, path])
  return isHere
}
