import { canUnload } from '@/client/ui/forms/unsavedChanges'
import { loadPage } from './pageLoad'

const reloadedFor = 'reloadedForRelease'

/** The URL of the start script in an `index.html`. It contains a hash that changes with every release. */
const releaseOf = (page: Document) =>
  page.querySelector('script[type="module"][src]')?.getAttribute('src') ?? ''

/**
 * The release on the server, if it is newer than this page. Undefined if the page has already been
 * reloaded for it.
 */
async function newerRelease() {
  const reply = await fetch('/', { cache: 'no-store' })
  const latest = releaseOf(new DOMParser().parseFromString(await reply.text(), 'text/html'))
  const isNewer = reply.ok && latest && latest !== releaseOf(document)
  return isNewer && sessionStorage.getItem(reloadedFor) !== latest ? latest : undefined
}

/**
 * After a release, the files of the old one are gone. If an import fails for this reason, the page is
 * reloaded, once and only without unsaved changes.
 */
export async function recover(error: unknown): Promise<never> {
  // without a connection, the first error is thrown
  const release = await newerRelease().catch(() => undefined)
  if (!release || !canUnload()) throw error
  sessionStorage.setItem(reloadedFor, release)
  loadPage(location.pathname + location.search)
  return new Promise(() => {}) // never resolves: the loading indicator stays until the page is reloaded
}

/**
 * Retries a dynamic import for ten seconds, since connections in a paddock often break for a moment.
 * Browsers request a module again after a failure.
 */
export async function retryImport<T>(load: () => Promise<T>) {
  for (const pauseMs of [1_000, 3_000, 6_000])
    try {
      return await load()
    } catch (error) {
      await recover(error).catch(() => new Promise((resolve) => setTimeout(resolve, pauseMs)))
    }
  return load().catch((cause) => {
    const advice = canUnload() ? '' : ' Save what you entered before you load the page again.'
    throw new Error(`This part could not be loaded. Check your connection.${advice}`, { cause })
  })
}
