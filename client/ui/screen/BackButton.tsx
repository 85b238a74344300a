/*
 * Renders a back control as an icon or a labelled button. A press passes through `leave`, which
 * receives either the caller's `onClick` or the default navigation. That default prefers
 * `returnTo` to the parent path, and steps back in the history where this reaches the same
 * address.
 */
import ArrowBack from '@mui/icons-material/ArrowBack'
import ChevronLeft from '@mui/icons-material/ChevronLeft'
import { Button, IconButton, type SxProps, type Theme } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { parentPath } from './parentPath'
import { useReturnPath } from './returnPath'
import { isPreviousEntry } from './historyEntries'
import { leave } from '../forms/unsavedChanges'

type Props = {
  variant?: 'icon' | 'button'
  text?: string
  onClick?: () => void
  sx?: SxProps<Theme>
}

/** Goes to the address in `returnTo`, or else one level up. Asks first if there are unsaved changes. */
export function BackButton({ variant = 'icon', text, onClick, sx }: Props) {
  const { t } = useTranslation('common')
  const goBack = useGoBack()
  const go = () => leave(onClick ?? goBack)
  const label = text ?? t('back', 'Back')

  if (variant === 'button')
    return (
      <Button startIcon={<ArrowBack />} onClick={go} sx={sx}>
        {label}
      </Button>
    )
  return (
    <IconButton
      color="inherit"
      aria-label={label}
      onClick={go}
      sx={[round, ...(Array.isArray(sx) ? sx : [sx])]}
    >
      <ChevronLeft />
    </IconButton>
  )
}

/**
 * First in the `sx` array, so that the caller's styles can override it.
 */
const round = {
  width: 40,
  height: 40,
  bgcolor: 'rgba(255,255,255,.7)',
  '&:hover': { bgcolor: '#fff' },
}

function useGoBack() {
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const returnTo = useReturnPath()
  const parent = parentPath(pathname)
  return () => {
    const goal = returnTo ?? parent
    // `/dashboard` is its own parent, so navigating to the goal would stay on the page; one step
    // back is taken instead.
    const isHere = !returnTo && parent === pathname.replace(/\/$/, '')
    // A previous entry `/sessions?tab=2` also matches the goal `/sessions`, and going back keeps
    // its query.
    void (isHere || isPreviousEntry(goal) ? navigate(-1) : navigate(goal))
  }
}
