import { type ComponentType, lazy } from 'react'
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

/** A component whose code is fetched when it is first shown, or ahead of that by `preload`. */
export function onDemand(load: () => Promise<{ default: ComponentType }>) {
  const preload = () => void load().catch(() => {}) // it is asked for again once it is needed
  return Object.assign(
    lazy(() => load().catch(recover)),
    { preload },
  )
}
