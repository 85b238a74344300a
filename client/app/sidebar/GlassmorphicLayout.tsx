/*
 * Draws the frame around the signed-in screens: a sidebar, a bar with a menu button for narrow
 * windows, invitation banners and the current route in the `Outlet`. `Frame` gathers the user, the
 * team and the invitation count, has `menuFor` turn them into menu entries and passes these to
 * `Sidebar`, whose clicks come back through `open`. One state, `isDrawerOpen`, controls the class
 * of the frame, the backdrop and the inert page, and `useDrawer` ties it to the keyboard, the
 * history and the window width.
 */
import Close from '@mui/icons-material/Close'
import MenuIcon from '@mui/icons-material/Menu'
import { Backdrop } from '@mui/material'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Outlet, useLocation, useNavigate } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { env } from '@/client/api/env'
import { useAppSelector } from '@/client/state/store'
import { useTeam } from '@/client/state/useTeam'
import { useReceivedInvitations } from '@/client/features/sharing/sharingLists'
import { SharingInvitationBanner } from '@/client/features/sharing/SharingInvitationBanner'
import { TeamInvitationBanner } from '@/client/features/teams/TeamInvitationBanner'
import { ErrorBoundary } from '@/client/ui/loading/ErrorBoundary'
import { Logo } from '@/client/ui/theme/Logo'
import { UnsavedGuard } from '@/client/ui/forms/UnsavedGuard'
import type { User } from '@/contract/auth'
import { focusHeading } from '../manageFocus'
import { useSignOut } from '../signOut'
import { menuFor } from './menuFor'
import { Sidebar } from './Sidebar'
import './sidebar.css'
import { useFooterProfile } from './useFooterProfile'

/** The sidebar layout, around all screens of riders, mechanics and team managers. */
export default function GlassmorphicLayout() {
  // `Frame` is a component of its own so that its hooks, such as `useNavigate`, run below
  // `UnsavedGuard` and not beside it.
  return (
    <UnsavedGuard>
      <Frame />
    </UnsavedGuard>
  )
}

function Frame() {
  const { t } = useTranslation('navigation')
  const user = useAppSelector(selectUser)
  const { team } = useTeam()
  const { pathname } = useLocation()
  const navigate = useNavigate()
  const [isDrawerOpen, setDrawerOpen] = useState(false)
  const profile = useFooterProfile(user)
  // Counts as zero until the list has arrived or if it can't be loaded, so the menu is drawn
  // without waiting for it.
  const invitationCount = useReceivedInvitations().data?.length ?? 0
  // The role is undefined without a user, and the team id is undefined without a team, so
  // `menuFor` has to cope with both.
  const menu = menuFor(user?.role, {
    t,
    invitationCount,
    isPreviewUser: isPreviewUser(user),
    teamId: team?.id,
  })
  const drawerButton = useRef<HTMLButtonElement>(null)
  // Runs for Escape, the back button and a width change. Focus returns to the button that opened
  // the drawer, as it may be on a menu entry that is about to be hidden. Choosing an entry or
  // clicking the backdrop closes the drawer without this step.
  useDrawer(isDrawerOpen, () => {
    setDrawerOpen(false)
    drawerButton.current?.focus()
  })

  // Closes the drawer explicitly because this layout stays mounted when the route changes, so the
  // state would survive the navigation. On a wide window the drawer is already closed and the
  // first call changes nothing.
  function open(path: string) {
    setDrawerOpen(false)
    void navigate(path)
  }

  return (
    <div className={isDrawerOpen ? 'framed drawer-open' : 'framed'}>
      <a
        href="#content"
        className="skip-link"
        onClick={(event) => {
          // Keeps `#content` out of the address and the history; `focusHeading` takes over what
          // the link's jump would do.
          event.preventDefault()
          focusHeading()
        }}
      >
        {t('skipMenu', 'Skip the menu')}
      </a>
      <header className="phone-bar">
        <button
          type="button"
          ref={drawerButton}
          aria-label={t('ariaLabel.openDrawer', 'open drawer')}
          aria-expanded={isDrawerOpen}
          onClick={() => setDrawerOpen(!isDrawerOpen)}
        >
          {isDrawerOpen ? <Close /> : <MenuIcon />}
        </button>
        <Logo />
      </header>
      <aside className="sidebar">
        <Sidebar
          {...menu}
          profile={profile}
          currentPath={pathname}
          onNavigate={open}
          onLogout={useSignOut()}
        />
      </aside>
      <Backdrop
        className="drawer-overlay"
        open={isDrawerOpen}
        onClick={() => setDrawerOpen(false)}
      />
      <main id="content" className="content" inert={isDrawerOpen}>
        <ErrorBoundary name="TeamBanner">
          <SharingInvitationBanner />
          <TeamInvitationBanner />
        </ErrorBoundary>
        <Outlet />
      </main>
    </div>
  )
}

/** Preview users see features that have not been released yet. */
const isPreviewUser = (user: User | null) =>
  !!user?.email && !!env().previewUserEmails?.includes(user.email.toLowerCase())

/**
 * While the drawer is open, the page behind it does not scroll. Escape, the browser's back button
 * and a wide window close it: when a tablet is turned to landscape, the sidebar is always visible.
 */
function useDrawer(isOpen: boolean, close: () => void) {
  // Effect events call the `close` of the latest render. The caller passes a new function each
  // time, so as a dependency it would detach and attach the listeners on every render while the
  // drawer is open.
  const onEscape = useEffectEvent(({ key }: KeyboardEvent) => key === 'Escape' && close())
  const onBack = useEffectEvent(close)
  const onResize = useEffectEvent(close)
  useEffect(() => {
    // A closed drawer has no listeners, so Escape or the back button does not pull focus to the
    // menu button then.
    if (!isOpen) return
    document.body.classList.add('sidebar-open')
    window.addEventListener('keydown', onEscape)
    window.addEventListener('popstate', onBack)
    // The event fires when the window crosses 1024 pixels, not on each resize: going from 820 to
    // 1180 closes the drawer, going from 820 to 900 does not.
    const narrow = window.matchMedia('(max-width: 1024px)')
    narrow.addEventListener('change', onResize)
    // Runs on closing and also when the layout unmounts, for example after signing out with the
    // drawer open. Otherwise the class would stay on the body and keep affecting the next page.
    return () => {
      document.body.classList.remove('sidebar-open')
      window.removeEventListener('keydown', onEscape)
      window.removeEventListener('popstate', onBack)
      narrow.removeEventListener('change', onResize)
    }
  }, [isOpen])
}
