import { type ComponentType, createElement, lazy, useState } from 'react'
import { persist } from '@/client/api/persist'

type Load = () => Promise<{ default: ComponentType }>

/**
 * A component whose code is fetched when it is first shown, or ahead of that by `preload`. Then it
 * shows at once: a lazy one would still put up the sign of loading, and that for a third of a second.
 */
export function onDemand(load: Load) {
  let fetched: ComponentType | undefined
  async function fetchCode() {
    const module = await load()
    fetched = module.default
    return module
  }
  const Awaited = lazy(() => persist(fetchCode))

  /** Stays what it was when it came on screen, or its state would be lost. */
  function OnDemand() {
    const [Content] = useState(() => fetched ?? Awaited)
    return createElement(Content)
  }
  return Object.assign(OnDemand, {
    isFetched: () => !!fetched,
    preload: () => fetchCode().catch(() => {}), // it is asked for again once it is needed
  })
}
