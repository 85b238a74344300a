/*
 * Frames the administrators' screens with a bar that stays at the top while scrolling, and renders
 * the current route below it. The guard for unsaved input encloses both the bar and the screen.
 */
import Logout from '@mui/icons-material/Logout'
import { AppBar, Box, IconButton, Toolbar, Tooltip, Typography, useMediaQuery } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Outlet } from 'react-router'
import { UnsavedGuard } from '@/client/ui/forms/UnsavedGuard'
import { useSignOut } from '../signOut'

/** The layout of the screens for administrators: a title and a sign-out button. */
export default function AdminLayout() {
  // `Frame` is a component of its own so that its hooks run below `UnsavedGuard`, not beside it.
  return (
    <UnsavedGuard>
      <Frame />
    </UnsavedGuard>
  )
}

function Frame() {
  const { t } = useTranslation()
  const isSlim = useMediaQuery('(max-width: 600px)')

  const label = t('common:logout', 'Logout')
  // `useSignOut()` in the markup is a hook call that runs on each render and returns the click
  // handler, so that button must not become conditional.
  return (
    <>
      <AppBar position="sticky" sx={{ bgcolor: 'var(--navy-900)' }}>
        <Toolbar variant={isSlim ? 'dense' : 'regular'}>
          <Typography
            variant={isSlim ? 'subtitle1' : 'h6'}
            component="span"
            sx={{ flex: 1, color: 'inherit' }}
          >
            Dovezido Admin
          </Typography>
          <Tooltip title={label}>
            <IconButton color="inherit" aria-label={label} onClick={useSignOut()}>
              <Logout />
            </IconButton>
          </Tooltip>
        </Toolbar>
      </AppBar>
      <Box component="main">
        <Outlet />
      </Box>
    </>
  )
}
