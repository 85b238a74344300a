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
import { keepFocus } from './focus'
import * as layouts from './layouts'
import { ProtectedBranch } from './ProtectedBranch'
import { adminPages, mainPages, type Page, publicPages, screenOf } from './routes'
import { type ScreenName, screens } from './screens'
import { useReady } from '@/client/start/useReady'
import { usePlace } from './usePlace'
import { useShownLocation } from '@/client/start/useShownLocation'

const looks = { Waiting: FullPageSpinner }
const GlassmorphicLayout = lazyComponent(layouts.GlassmorphicLayout, looks)
const AdminLayout = lazyComponent(layouts.AdminLayout, looks)
const AppLayout = lazyComponent(layouts.AppLayout, looks)
const lateScreens = Object.fromEntries<ComponentType>(
  Object.entries(screens).map(([name, code]) => [name, lazyComponent<object>(code, looks)]),
) as Record<ScreenName, ComponentType> // the same names

export function AppRoutes() {
  const location = useShownLocation()
  usePlace(location)
  useEffect(keepFocus, [])
  return (
    <Routes location={location}>
      {publicPages.map(route)}
      <Route element={<Guarded />}>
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

/** Without a token there is no session to check. */
function Guarded() {
  if (stored('token')) return <ProtectedBranch />
  return <Navigate to={isSessionOver() ? '/login?error=session_expired' : '/login'} replace />
}

const route = (page: Page) => (
  <Route key={page.path} path={page.path} element={<PageContent page={page} />} />
)

function PageContent({ page }: { page: Page }) {
  const uiMode = useAppSelector((state) => state.uiPreferences.uiMode)
  const { pathname } = useLocation()
  if ('redirect' in page) return <Navigate to={page.redirect} replace />

  const name = screenOf(page, uiMode)
  // another address is another record: nothing typed or failed on the last one may stay
  return <FramedScreen key={`${name} ${pathname}`} name={name} page={page} />
}

function FramedScreen({ name, page }: { name: ScreenName; page: Page }) {
  const { reset, boundary = name, gate } = page
  const isHere = useReady(useLocation().pathname)
  const Screen = lateScreens[name]
  if (!isHere) return <FullPageSpinner />

  const content = gate ? (
    <FeatureGate feature="TEAM_MANAGEMENT" fallback={<FeatureUnavailable message={gate} />}>
      <Screen />
    </FeatureGate>
  ) : (
    <Screen />
  )
  if (!reset) return content
  return (
    <ErrorBoundary name={boundary} onReset={() => loadPage(reset)}>
      {content}
    </ErrorBoundary>
  )
}
