import { type ComponentType, createElement, lazy, useState } from 'react'
import { persist } from '@/client/api/persist'

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>

const fail = (error: Error): never => {
  throw error
}

/**
 * A component whose code is fetched when it is first shown, or ahead of that by `preload`. Then it
 * shows at once: a lazy one would still put up the sign of loading, and that for a third of a second.
 * `onLoss` gives what stands there if the code cannot be had.
 */
export function onDemand<Props extends object>(
  load: Load<Props>,
  onLoss: (error: Error) => ComponentType<Props> = fail,
) {
  let fetched: ComponentType<Props> | undefined
  async function fetchCode() {
    const module = await load()
    fetched = module.default
    return module
  }
  const Awaited = lazy(() =>
    persist(fetchCode).catch((error: Error) => ({ default: onLoss(error) })),
  )

  /** Stays what it was when it came on screen, or its state would be lost. */
  function OnDemand(props: Props) {
    const [Content] = useState(() => fetched ?? Awaited)
    return createElement(Content, props)
  }
  return Object.assign(OnDemand, {
    isFetched: () => !!fetched,
    preload: () => fetchCode().catch(() => {}), // it is asked for again once it is needed
  })
}
