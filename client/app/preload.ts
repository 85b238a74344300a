import { matchRoutes } from 'react-router'
import { store } from '@/client/state/store'
import { AdminLayout, AppLayout, GlassmorphicLayout } from './layouts'
import type { onDemand } from './onDemand'
import { adminPages, mainPages, type Page, publicPages, screenOf } from './routes'
import { screens } from './screens'

type Part = ReturnType<typeof onDemand>

const pages = [...publicPages, ...mainPages, ...adminPages]

/** What has to be fetched before an address can be shown. */
function codeOf(path: string): Part[] {
  const page: Page | undefined = matchRoutes(pages, path)?.[0]?.route
  if (!page) return [AppLayout, GlassmorphicLayout] // it leads home
  if ('redirect' in page) return codeOf(page.redirect)
  const screen = screens[screenOf(page, store.getState().uiPreferences.uiMode)]
  return [
    ...(mainPages.includes(page) ? [GlassmorphicLayout] : []),
    ...(adminPages.includes(page) ? [AdminLayout] : []),
    ...('preload' in screen ? [screen] : []),
  ]
}

export const isFetched = (path: string) => codeOf(path).every((part) => part.isFetched())

/** Fetches the code behind an address before somebody has to wait for it. */
export const preload = (path: string) => Promise.all(codeOf(path).map((part) => part.preload()))
