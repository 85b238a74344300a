import { retryImport } from '@/client/api/retryImport'
import { isPublic } from '@/client/app/routes'
import { hasAllTexts, learn, learnAll } from '@/client/i18n/i18n'
import { pageAt } from './pageAt'
import { fetchCode, hasCode } from './screenCode'

/** Whether the code and the texts of an address have been loaded. */
export const isReady = (path: string) => hasCode(path) && (isPublic(pageAt(path)) || hasAllTexts())

/**
 * Loads the code and the texts of an address. Also resolves when that fails: the screen then shows
 * an error for missing code, and English for missing texts.
 */
export async function getReady(path: string) {
  const texts = retryImport(isPublic(pageAt(path)) ? learn : learnAll)
  await Promise.all([fetchCode(path), texts.catch(() => {})])
}
