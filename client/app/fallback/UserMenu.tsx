/*
 * Shows a small account menu at the element that the caller passes, and leads to the profile, the
 * settings or, after signing out, the login screen.
 */
import { Menu, MenuItem } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { signOut } from '../signOut'

/**
 * `anchor` is also the open state: null means closed, so `onClose` has to reset it.
 */
type Props = { anchor: HTMLElement | null; onClose: () => void }

export function UserMenu({ anchor, onClose }: Props) {
  const { t } = useTranslation('navigation')
  const navigate = useNavigate()

  // The menu closes first. Signing out gets here only once its promise has resolved.
  const open = (path: string) => {
    onClose()
    void navigate(path)
  }

  return (
    <Menu open={!!anchor} anchorEl={anchor} onClose={onClose}>
      <MenuItem onClick={() => open('/profile')}>{t('userMenu.profile', 'Profile')}</MenuItem>
      <MenuItem onClick={() => open('/settings')}>{t('userMenu.settings', 'Settings')}</MenuItem>
      <MenuItem onClick={() => void signOut('Logout failed from menu:').then(() => open('/login'))}>
        {t('userMenu.logout', 'Logout')}
      </MenuItem>
    </Menu>
  )
}
