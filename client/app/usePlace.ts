import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { type Location, useNavigationType } from 'react-router'
import { recordHistoryEntry } from '@/client/ui/screen/historyEntries'
import { arrive as arriveAt } from './focus'

/** A new screen opens at its top, its heading has the focus; the way back leads to the place that was left. */
export function usePlace({ key, pathname, search }: Location) {
  const isReturn = useNavigationType() === 'POP'
  const lastPath = useRef(pathname)
  /** How far down each entry of the browser's history was left. */
  const [places] = useState(() => new Map<string, number>())

  const arrive = useEffectEvent(() => {
    recordHistoryEntry({ key, pathname, search })
    const isNew = lastPath.current !== pathname
    if (isNew) arriveAt(isReturn ? lastPath.current : undefined)
    lastPath.current = pathname
    const place = isReturn ? places.get(key) : 0
    if (place) return follow(place)
    if (isReturn || isNew) window.scrollTo(0, 0)
    else places.set(key, window.scrollY) // the same place under a new key
  })

  useLayoutEffect(() => {
    history.scrollRestoration = 'manual' // the browser would look for the place too early
    const stop = arrive()
    const remember = () => void places.set(key, window.scrollY)
    window.addEventListener('scroll', remember, { passive: true })
    return () => {
      stop?.()
      window.removeEventListener('scroll', remember)
    }
  }, [key, places])
}

/** Lists grow as their data come and as one scrolls: follows them until the place is there. */
function follow(top: number) {
  const growth = new ResizeObserver(() => {
    window.scrollTo(0, top)
    if (window.scrollY >= top - 1) stop()
  })
  const hands = ['wheel', 'pointerdown', 'keydown'] // whoever scrolls himself has the last word
  function stop() {
    growth.disconnect()
    for (const hand of hands) window.removeEventListener(hand, stop)
  }
  for (const hand of hands) window.addEventListener(hand, stop, { passive: true })
  growth.observe(document.body)
  return stop
}
