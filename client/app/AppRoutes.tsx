/*
 * Maps each address to a screen and puts the guards, layouts and error boundaries around it.
 * Public pages render directly; the others pass `RequireToken`, then the session check in
 * `ProtectedRoutes`, then the layout of their group. Inside, `PageContent` follows a redirect or
 * picks the screen for the interface mode, and `FramedScreen` waits for its code and adds the
 * feature gate and the error boundary that the page asks for.
 */
import { type ComponentType, useEffect } from 'react'
import { Navigate, Route, Routes, useLocation } from 'react-router'
import { loadPage } from '@/client/api/pageLoad'
import { isSessionOver } from '@/client/api/session'
import { stored } from '@/client/api/stored'
import { useAppSelector } from '@/client/state/store'
import { ErrorBoundary } from '@/client/ui/loading/ErrorBoundary'
import { FullPageSpinner } from '@/client/ui/loading/FullPageSpinner'
import { FeatureGate } from '@/client/ui/screen/FeatureGate'
import { FeatureUnavailable } from '@/client/ui/screen/FeatureUnavailable'
import { lazyComponent } from '@/client/ui/loading/lazyComponent'
import { manageFocus } from './manageFocus'
import * as layouts from './layouts'
import { ProtectedRoutes } from './ProtectedRoutes'
import { adminPages, mainPages, type Page, publicPages, screenOf } from './routes'
import { type ScreenName, screens } from './screens'
import { useReady } from '@/client/start/useReady'
import { useCutPasteNotice } from './useCutPasteNotice'
import { useScrollRestoration } from './useScrollRestoration'
import { useShownLocation } from '@/client/start/useShownLocation'

const looks = { Waiting: FullPageSpinner }
const GlassmorphicLayout = lazyComponent(layouts.GlassmorphicLayout, looks)
const AdminLayout = lazyComponent(layouts.AdminLayout, looks)
const AppLayout = lazyComponent(layouts.AppLayout, looks)
/**
 * Created once, outside any component: a lazy component made during rendering would be a new type
 * each time, and React would remount the screen and lose its state.
 */
const lateScreens = Object.fromEntries<ComponentType>(
  Object.entries(screens).map(([name, code]) => [name, lazyComponent<object>(code, looks)]),
) as Record<ScreenName, ComponentType> // `fromEntries` returns any string as a key

export function AppRoutes() {
  const location = useShownLocation()
  useScrollRestoration(location)
  useEffect(manageFocus, [])
  useCutPasteNotice()
  return (
    <Routes location={location}>
      {publicPages.map(route)}
      <Route element={<RequireToken />}>
        <Route element={<GlassmorphicLayout />}>{mainPages.map(route)}</Route>
        <Route element={<AdminLayout />}>{adminPages.map(route)}</Route>
        <Route element={<AppLayout />}>
          <Route path="/" element={<Navigate to="/dashboard" replace />} />
          <Route path="*" element={<Navigate to="/dashboard" replace />} />
        </Route>
      </Route>
    </Routes>
  )
}

/** Route guard: without a token there is no session to check, so the sign-in page opens at once. */
function RequireToken() {
  // Only the presence of a token counts here. Whether the server still accepts it is found out
  // further down, behind `ProtectedRoutes`.
  if (stored('token')) return <ProtectedRoutes />
  return <Navigate to={isSessionOver() ? '/login?error=session_expired' : '/login'} replace />
}

const route = (page: Page) => (
  <Route key={page.path} path={page.path} element={<PageContent page={page} />} />
)

function PageContent({ page }: { page: Page }) {
  const uiMode = useAppSelector((state) => state.uiPreferences.uiMode)
  const { pathname } = useLocation()
  // The target replaces the whole address, so a query is dropped: `/tires/analytics?tireId=7` ends
  // at `/analytics/tires`. This stands after the hooks, which have to run in the same order on
  // each render.
  if ('redirect' in page) return <Navigate to={page.redirect} replace />

  const name = screenOf(page, uiMode)
  // the key resets the screen for each address: no typed text or error of another record stays
  return <FramedScreen key={`${name} ${pathname}`} name={name} page={page} />
}

function FramedScreen({ name, page }: { name: ScreenName; page: Page }) {
  // `boundary` falls back to the name of the screen, and `gate` is both the switch for the feature
  // check and the message shown while the feature is off.
  const { reset, boundary = name, gate } = page
  const isLoaded = useReady(useLocation().pathname)
  const Screen = lateScreens[name]
  if (!isLoaded) return <FullPageSpinner />

  const content = gate ? (
    <FeatureGate feature="TEAM_MANAGEMENT" fallback={<FeatureUnavailable message={gate} />}>
      <Screen />
    </FeatureGate>
  ) : (
    <Screen />
  )
  // A page without `reset` gets no boundary of its own, so its errors rise to the next one above.
  if (!reset) return content
  return (
    <ErrorBoundary name={boundary} onReset={() => loadPage(reset)}>
      {content}
    </ErrorBoundary>
  )
}
