import { useEffect } from 'react'
import { fetchAhead } from '@/client/start/fetchAhead'

/** Fetches the screen behind a button that has been in sight for a while: it may well come next. */
export function usePreload(path: string | undefined) {
  useEffect(() => {
    if (!path) return
    const inSight = setTimeout(() => void fetchAhead(path), 500)
    return () => clearTimeout(inSight)
  }, [path])
}
