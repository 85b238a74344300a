import { useEffect } from 'react'
import { fetchAhead } from '@/client/start/fetchAhead'

/**
 * Preloads the screen of a menu entry that has been visible for a while, since it may be opened
 * next.
 */
export function usePreload(path: string | undefined) {
  useEffect(() => {
    if (!path) return
    const timer = setTimeout(() => void fetchAhead(path), 500)
    return () => clearTimeout(timer)
  }, [path])
}
