import { type ComponentType, createElement, lazy, useState } from 'react'
import { loadPage } from '@/client/api/pageLoad'

const reloadedFor = 'reloadedForRelease'

/** The start script that a hosting page names; its name changes with every release. */
const releaseOf = (page: Document) =>
  page.querySelector('script[type="module"][src]')?.getAttribute('src') ?? ''

/** The release on the server, if this page is older. A page that was loaded anew for it is not. */
async function newerRelease() {
  const reply = await fetch('/', { cache: 'no-store' })
  const latest = releaseOf(new DOMParser().parseFromString(await reply.text(), 'text/html'))
  const isNewer = reply.ok && latest && latest !== releaseOf(document)
  return isNewer && sessionStorage.getItem(reloadedFor) !== latest ? latest : undefined
}

/** After a release the files of the old one are gone: a page that misses one starts anew, once. */
export async function recover(error: unknown): Promise<never> {
  const release = await newerRelease().catch(() => undefined) // without a server, the first error counts
  if (!release) throw error
  sessionStorage.setItem(reloadedFor, release)
  loadPage(location.pathname + location.search)
  return new Promise(() => {}) // the sign of loading stays until the new page comes
}

type Load = () => Promise<{ default: ComponentType }>

/** Tries for ten seconds before it gives up: in a paddock, lines break for moments. */
export async function persist<T>(load: () => Promise<T>) {
  for (const pauseMs of [1_000, 3_000, 6_000])
    try {
      return await load()
    } catch (error) {
      await recover(error).catch(() => new Promise((resolve) => setTimeout(resolve, pauseMs)))
    }
  return load().catch((cause) => {
    const advice = 'Check your connection and load the page again.'
    throw new Error(`This screen could not be fetched. ${advice}`, { cause })
  })
}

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
