/*
 * Draws a fixed navigation around the current route: a side menu and bar from 900 pixels on,
 * otherwise a bar with a drawer. Both variants share the menu, the title and the anchor of the
 * user menu. Two hooks work beside the markup: one turns the team features on and asks the server
 * for them, the other waits for that answer in the store before it loads the invitations and shows
 * their banner.
 */
import { Box, useMediaQuery } from '@mui/material'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Outlet, useLocation, useNavigate } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { logger } from '@/client/api/log'
import { useAuth } from '@/client/api/useAuth'
import { TeamInvitationBanner } from '@/client/features/teams/TeamInvitationBanner'
import { useFeatureFlag } from '@/client/state/featureFlags'
import { useAppDispatch, useAppSelector } from '@/client/state/store'
import {
  detectTeamFeatures,
  selectTeamFeaturesChecked,
  setFeatureFlag,
} from '@/client/state/systemSlice'
import { fetchUserInvitations } from '@/client/state/teamSlice'
import { useTeam } from '@/client/state/useTeam'
import { ErrorBoundary } from '@/client/ui/loading/ErrorBoundary'
import { fallbackMenu, titleAt } from './fallbackMenu'
import { displayNameOf, initialsOf } from './initials'
import { MobileAppBar } from './MobileAppBar'
import { MobileNavigationDrawer } from './MobileNavigationDrawer'
import { UserMenu } from './UserMenu'
import { WideNavigation } from './WideNavigation'

const log = logger('AppLayout')

/**
 * The layout of `/` and of unknown addresses. Both redirect at once, so it is hardly visible, but
 * it also detects which team features the server has.
 */
export default function AppLayout() {
  const { t } = useTranslation('navigation')
  const { user } = useAuth()
  const { pathname } = useLocation()
  const navigate = useNavigate()
  const isWide = useMediaQuery('(min-width: 900px)')
  const hasTeams = useFeatureFlag('TEAM_MANAGEMENT')
  const hasBanner = useBanner(hasTeams)
  useTeamFeatureDetection()
  const [isDrawerOpen, setDrawerOpen] = useState(false)
  // The clicked avatar doubles as the open state of the user menu: null means closed.
  const [menuAnchor, setMenuAnchor] = useState<HTMLElement | null>(null)

  const menu = fallbackMenu(user?.role, t, hasTeams)
  const title = titleAt(menu, pathname)
  const open = (path: string) => void navigate(path)
  // Without a display name the wide bar shows `D`; the narrow one leaves a missing name to
  // `initialsOf`.
  const wideInitials = displayNameOf(user) ? initialsOf(displayNameOf(user)) : 'D'
  return (
    <>
      {isWide ? (
        <WideNavigation
          title={title}
          initials={wideInitials}
          menu={menu}
          onOpen={open}
          onAvatar={setMenuAnchor}
        />
      ) : (
        <>
          <MobileAppBar
            title={title}
            initials={initialsOf(user?.name)}
            onMenu={() => setDrawerOpen(true)}
            onAvatar={setMenuAnchor}
          />
          <MobileNavigationDrawer
            isOpen={isDrawerOpen}
            menu={menu}
            onOpen={open}
            onClose={() => setDrawerOpen(false)}
          />
        </>
      )}
      <UserMenu anchor={menuAnchor} onClose={() => setMenuAnchor(null)} />
      <Box component="main" sx={{ pt: 8, pl: isWide ? '240px' : 0 }}>
        {hasBanner && (
          <ErrorBoundary name="TeamBanner">
            <TeamInvitationBanner />
          </ErrorBoundary>
        )}
        <ErrorBoundary name="MainContent">
          <Outlet />
        </ErrorBoundary>
      </Box>
    </>
  )
}

/** Whether to show the banner for team invitations. If so, the invitations are loaded again. */
function useBanner(hasTeams: boolean) {
  const { isAuthenticated } = useAuth()
  const { apiStatus } = useTeam()
  const user = useAppSelector(selectUser)
  const isChecked = useAppSelector(selectTeamFeaturesChecked)
  // Either source is enough to hide the banner: the team slice in the store or the status from the
  // team context.
  const isMissing = useAppSelector((state) => state.team.apiNotFound) || apiStatus === 'not-found'
  const dispatch = useAppDispatch()
  // `isChecked` keeps the banner back until the detection has finished, so that no invitations are
  // requested from a server whose features are still unknown.
  const hasBanner = isAuthenticated && hasTeams && isChecked && !isMissing

  // `user` is a dependency, so another user object in the store loads the invitations again while
  // the banner is shown.
  useEffect(() => {
    if (!hasBanner || !user) return
    logger('TeamInvitationBanner').info('Reading the team invitations')
    void dispatch(fetchUserInvitations())
  }, [hasBanner, user, dispatch])
  return hasBanner
}

/** Turns the team features on, and asks the server once per page load which of them it has. */
function useTeamFeatureDetection() {
  const { isAuthenticated, isInitialized } = useAuth()
  const isChecked = useAppSelector(selectTeamFeaturesChecked)
  const dispatch = useAppDispatch()

  useEffect(() => {
    log.info('Turning team management on')
    // The flag is kept twice, in the global object and in the store, and both have to change
    // together. This also overrides a flag that was switched off before: with a stored
    // `{"TEAM_MANAGEMENT":false}` it is on after an unknown address was opened.
    if (window.__FEATURE_FLAGS) window.__FEATURE_FLAGS['TEAM_MANAGEMENT'] = true
    dispatch(setFeatureFlag({ path: ['teamFeatures', 'enabled'], value: true }))
  }, [dispatch])

  useEffect(() => {
    // The mark lies in the store, not in this component, so it outlasts the redirect that removes
    // the layout, and a later visit does not ask again.
    if (!isAuthenticated || !isInitialized || isChecked) return
    log.info('Looking for team features')
    void dispatch(detectTeamFeatures())
  }, [isAuthenticated, isInitialized, isChecked, dispatch])
}
