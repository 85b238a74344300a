/*
 * Shows the bar for narrow screens, with the menu button, the title and the avatar; it holds no
 * state and reports both clicks to the layout.
 */
import MenuIcon from '@mui/icons-material/Menu'
import { AppBar, IconButton, Toolbar, Typography } from '@mui/material'
import { AvatarButton } from './AvatarButton'

type Props = {
  title: string
  initials: string
  onMenu: () => void
  onAvatar: (anchor: HTMLElement) => void
}

/**
 * The title takes all the free width, which keeps the avatar at the far end.
 */
export const MobileAppBar = ({ title, initials, onMenu, onAvatar }: Props) => (
  <AppBar>
    <Toolbar>
      <IconButton color="inherit" aria-label="menu" onClick={onMenu}>
        <MenuIcon />
      </IconButton>
      <Typography variant="h6" component="span" sx={{ flex: 1, color: 'inherit' }}>
        {title}
      </Typography>
      <AvatarButton initials={initials} onClick={onAvatar} />
    </Toolbar>
  </AppBar>
)
