/*
 * Draws the fallback menu in a drawer over the page, shown while the caller's `isOpen` is true.
 * The router's current address goes down to the list, and a chosen entry comes back up as a path
 * through `onOpen`. The open state belongs to the caller.
 */
import Close from '@mui/icons-material/Close'
import { Drawer, IconButton, Toolbar, Typography } from '@mui/material'
import { useLocation } from 'react-router'
import { AppLogo } from '@/client/ui/theme/AppLogo'
import type { FallbackEntry } from './fallbackMenu'
import { FallbackMenuList } from './FallbackMenuList'

type Props = {
  isOpen: boolean
  menu: FallbackEntry[]
  onOpen: (path: string) => void
  onClose: () => void
}

export function MobileNavigationDrawer({ isOpen, menu, onOpen, onClose }: Props) {
  const { pathname } = useLocation()
  return (
    <Drawer
      open={isOpen}
      onClose={onClose}
      keepMounted
      slotProps={{ paper: { sx: { width: 280 } } }}
    >
      <Toolbar sx={{ justifyContent: 'space-between' }}>
        <AppLogo />
        <IconButton aria-label="close" onClick={onClose}>
          <Close />
        </IconButton>
      </Toolbar>
      <FallbackMenuList
        menu={menu}
        currentPath={pathname}
        onOpen={(path) => {
          // Opening a path does not close the drawer by itself; without the second call it would
          // stay over the new screen.
          onOpen(path)
          onClose()
        }}
      />
      <Typography variant="caption" sx={{ mt: 'auto', p: 2 }}>
        Dovezido v0.9.47
      </Typography>
    </Drawer>
  )
}
