import { retryImport } from '@/client/api/retryImport'
import { isPublic } from '@/client/app/routes'
import { hasAllTexts, learn, learnAll } from '@/client/i18n/i18n'
import { pageAt } from './pageAt'
import { fetchCode, hasCode } from './screenCode'

/** Whether an address can be shown: its code and its texts are here. */
export const isReady = (path: string) => hasCode(path) && (isPublic(pageAt(path)) || hasAllTexts())

/**
 * Settles when an address can be shown, or what it lacks cannot be had: a screen says itself that its code
 * is missing, and without texts it speaks English.
 */
export async function getReady(path: string) {
  const texts = retryImport(isPublic(pageAt(path)) ? learn : learnAll)
  await Promise.all([fetchCode(path), texts.catch(() => {})])
}
