import { stored } from '@/client/api/stored'
import { AdminLayout, AppLayout, GlassmorphicLayout } from '@/client/app/layouts'
import { adminPages, mainPages, screenOf } from '@/client/app/routes'
import { screens } from '@/client/app/screens'
import type { LazyCode } from '@/client/ui/loading/lazyCode'
import { pageAt } from './pageAt'

/** The lazy-loaded components of an address: its layout and its screen. */
function codeOf(path: string): LazyCode<unknown>[] {
  const page = pageAt(path)
  if (!page) return [AppLayout, GlassmorphicLayout] // unknown addresses redirect to the home page
  if ('redirect' in page) return codeOf(page.redirect)
  return [
    ...(mainPages.includes(page) ? [GlassmorphicLayout] : []),
    ...(adminPages.includes(page) ? [AdminLayout] : []),
    screens[screenOf(page, stored('uiMode'))],
  ]
}

export const hasCode = (path: string) => codeOf(path).every((part) => part.isFetched())

/** Loads all of them. Never rejects: a missing part shows its own error. */
export const fetchCode = (path: string) => Promise.all(codeOf(path).map((part) => part.preload()))
