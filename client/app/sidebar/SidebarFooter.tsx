/*
 * Shows the user's initial and name beside the buttons for profile, settings and logout, and hands
 * each click to the callbacks of the sidebar.
 */
import Logout from '@mui/icons-material/Logout'
import SettingsOutlined from '@mui/icons-material/SettingsOutlined'
import { useTranslation } from 'react-i18next'
import type { User } from '@/contract/auth'
import { usePreload } from './usePreload'

type Props = {
  profile: User | null
  onNavigate: (path: string) => void
  onLogout: () => void
}

export function SidebarFooter({ profile, onNavigate, onLogout }: Props) {
  const { t } = useTranslation('navigation')
  // Without a profile, or with an empty name, the avatar shows "U" and the name reads "Rider". The
  // initial is taken from a spread string, which splits by code point, so an emoji at the start is
  // not cut in half.
  const name = profile?.name
  // Both timers start when the footer mounts; unmounting it within half a second cancels them.
  usePreload('/profile')
  usePreload('/settings')
  return (
    <div className="sidebar-footer">
      <button
        type="button"
        className="sidebar-avatar"
        aria-label={t('profile', 'Profile')}
        onClick={() => onNavigate('/profile')}
      >
        {[...(name || 'U')][0]?.toUpperCase()}
      </button>
      <div className="sidebar-person">
        <span className="sidebar-name">{name || 'Rider'}</span>
        <small>v1.1.390</small>
      </div>
      <button
        type="button"
        className="sidebar-action"
        aria-label={t('settings', 'Settings')}
        onClick={() => onNavigate('/settings')}
      >
        <SettingsOutlined />
      </button>
      <button
        type="button"
        className="sidebar-action"
        aria-label={t('logout', 'Logout')}
        onClick={onLogout}
      >
        <Logout />
      </button>
    </div>
  )
}
