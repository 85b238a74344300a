import { useEffect, useState } from 'react'
import { retryImport } from '@/client/api/retryImport'
import { learnAll } from '@/client/i18n/i18n'
import { hasTexts } from './hasTexts'
import { isFetched, preload } from './preload'

/**
 * Whether the code and the texts behind an address have come, or cannot be had: a screen tells itself
 * that its code is missing, and English texts stand in it.
 */
export function useArrival(path: string) {
  const [isHere, setHere] = useState(() => isFetched(path) && hasTexts(path))
  useEffect(() => {
    if (isHere) return
    const texts = hasTexts(path) || retryImport(learnAll).catch(() => {})
    void Promise.all([preload(path), texts]).then(() => setHere(true))
  }, [isHere, path])
  return isHere
}
