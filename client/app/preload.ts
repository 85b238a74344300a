import { matchRoutes } from 'react-router'
import { GlassmorphicLayout } from './layouts'
import { mainPages } from './routes'
import { screens } from './screens'

/** Fetches the code behind an address before somebody has to wait for it. */
export function preload(path: string) {
  const page = matchRoutes(mainPages, path === '/' ? '/dashboard' : path)?.[0]?.route
  if (!page) return
  GlassmorphicLayout.preload()
  const screen = 'screen' in page && screens[page.screen]
  if (screen && 'preload' in screen) screen.preload()
}
