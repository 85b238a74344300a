/*
 * Lays out the permanent navigation: a bar with title and avatar, and a drawer with logo and menu.
 * It keeps no state; choices in the menu leave through `onOpen`, and a press on the avatar through
 * `onAvatar`, which receives an element that a popup can be anchored to. The bar's left padding
 * and the drawer's width are both 240 pixels and have to change together, or the drawer would
 * cover the title.
 */
import { AppBar, Divider, Drawer, Toolbar, Typography } from '@mui/material'
import { AppLogo } from '@/client/ui/theme/AppLogo'
import { AvatarButton } from './AvatarButton'
import type { FallbackEntry } from './fallbackMenu'
import { FallbackMenuList } from './FallbackMenuList'

type Props = {
  title: string
  initials: string
  menu: FallbackEntry[]
  onOpen: (path: string) => void
  onAvatar: (anchor: HTMLElement) => void
}

/** For wide windows: a bar at the top, and a menu that is always visible. */
export const WideNavigation = ({ title, initials, menu, onOpen, onAvatar }: Props) => (
  <>
    <AppBar sx={{ pl: '240px' }}>
      <Toolbar>
        <Typography variant="h6" component="span" sx={{ flex: 1, color: 'inherit' }}>
          {title}
        </Typography>
        <AvatarButton initials={initials} onClick={onAvatar} />
      </Toolbar>
    </AppBar>
    <Drawer variant="permanent" slotProps={{ paper: { sx: { width: 240 } } }}>
      <Toolbar>
        <AppLogo />
      </Toolbar>
      <Divider />
      <FallbackMenuList menu={menu} onOpen={onOpen} />
    </Drawer>
  </>
)
