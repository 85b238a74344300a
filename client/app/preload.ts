import { stored } from '@/client/api/stored'
import { AdminLayout, AppLayout, GlassmorphicLayout } from './layouts'
import type { OnDemand } from '@/client/ui/loading/onDemand'
import { pageAt } from './pageAt'
import { adminPages, mainPages, screenOf } from './routes'
import { screens } from './screens'

/** What has to be fetched before an address can be shown. */
function codeOf(path: string): OnDemand<unknown>[] {
  const page = pageAt(path)
  if (!page) return [AppLayout, GlassmorphicLayout] // it leads home
  if ('redirect' in page) return codeOf(page.redirect)
  return [
    ...(mainPages.includes(page) ? [GlassmorphicLayout] : []),
    ...(adminPages.includes(page) ? [AdminLayout] : []),
    screens[screenOf(page, stored('uiMode'))],
  ]
}

export const isFetched = (path: string) => codeOf(path).every((part) => part.isFetched())

/** Fetches the code behind an address before somebody has to wait for it. */
export const preload = (path: string) => Promise.all(codeOf(path).map((part) => part.preload()))
