import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { type Location, useNavigationType } from 'react-router'
import { recordHistoryEntry } from '@/client/ui/screen/historyEntries'
import { focusNewScreen } from './manageFocus'

/**
 * Scrolls a new screen to its top and focuses its heading. Going back in the browser's history
 * restores the scroll position.
 */
export function useScrollRestoration({ key, pathname, search }: Location) {
  const isReturn = useNavigationType() === 'POP'
  const lastPath = useRef(pathname)
  /** The scroll position of each history entry, by its key. */
  const [positions] = useState(() => new Map<string, number>())

  const arrive = useEffectEvent(() => {
    recordHistoryEntry({ key, pathname, search })
    const isNew = lastPath.current !== pathname
    if (isNew) focusNewScreen(isReturn ? lastPath.current : undefined)
    lastPath.current = pathname
    const position = isReturn ? positions.get(key) : 0
    if (position) return scrollOnceTallEnough(position)
    if (isReturn || isNew) window.scrollTo(0, 0)
    else positions.set(key, window.scrollY) // the same screen with another query: it does not scroll
  })

  useLayoutEffect(() => {
    history.scrollRestoration = 'manual' // the browser would scroll before the page has its height
    const stop = arrive()
    const remember = () => void positions.set(key, window.scrollY)
    window.addEventListener('scroll', remember, { passive: true })
    return () => {
      stop?.()
      window.removeEventListener('scroll', remember)
    }
  }, [key, positions])
}

/**
 * Lists grow while their data load and as the user scrolls. This scrolls again after each growth,
 * until the position is reached.
 */
function scrollOnceTallEnough(top: number) {
  const growth = new ResizeObserver(() => {
    window.scrollTo(0, top)
    if (window.scrollY >= top - 1) stop()
  })
  const inputs = ['wheel', 'pointerdown', 'keydown'] // the user may want to be elsewhere: stop
  function stop() {
    growth.disconnect()
    for (const input of inputs) window.removeEventListener(input, stop)
  }
  for (const input of inputs) window.addEventListener(input, stop, { passive: true })
  growth.observe(document.body)
  return stop
}
