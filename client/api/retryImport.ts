import { mayUnload } from '@/client/ui/forms/unsaved'
import { loadPage } from './pageLoad'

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

/**
 * After a release the files of the old one are gone: a page that misses one starts anew, once, but not
 * over what somebody is entering.
 */
export async function recover(error: unknown): Promise<never> {
  const release = await newerRelease().catch(() => undefined) // without a server, the first error counts
  if (!release || !mayUnload()) throw error
  sessionStorage.setItem(reloadedFor, release)
  loadPage(location.pathname + location.search)
  return new Promise(() => {}) // the sign of loading stays until the new page comes
}

/**
 * Tries for ten seconds before it gives up: in a paddock, lines break for moments. Browsers ask the server
 * again for a module that did not arrive.
 */
export async function retryImport<T>(load: () => Promise<T>) {
  for (const pauseMs of [1_000, 3_000, 6_000])
    try {
      return await load()
    } catch (error) {
      await recover(error).catch(() => new Promise((resolve) => setTimeout(resolve, pauseMs)))
    }
  return load().catch((cause) => {
    const advice = mayUnload() ? '' : ' Save what you entered before you load the page again.'
    throw new Error(`This part could not be loaded. Check your connection.${advice}`, { cause })
  })
}
