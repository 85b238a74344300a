/*
 * Shows an icon and a label with a spinner, a dash or an animated count, in that order of
 * precedence. With `navigateTo` the whole card also acts as a link, for mouse and keyboard, and
 * passes the tab to the target in the router's state instead of the address.
 */
import { Box, Card, CircularProgress, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useNavigate } from 'react-router'
import { AnimatedCounter } from './AnimatedCounter'

/**
 * The keys are also the permitted values of `accent`, so a new entry here extends the prop.
 */
const accents = {
  blue: { color: 'info.main', bgcolor: 'info.light' },
  red: { color: 'error.main', bgcolor: 'error.light' },
  green: { color: 'success.main', bgcolor: 'success.light' },
  purple: { color: 'primary.main', bgcolor: 'primary.light' },
  orange: { color: 'warning.main', bgcolor: 'warning.light' },
}

type Props = {
  label: string
  /** Undefined if it could not be loaded: the tile shows a dash. */
  value: number | undefined
  icon: ReactNode
  accent?: keyof typeof accents
  isLoading?: boolean
  /** Makes the tile a link to this address. */
  navigateTo?: string
  /** The tab to open there. */
  tab?: string
}

/** A card with an animated count, for the top of a screen. */
export function SummaryStatTile({ accent = 'blue', isLoading = false, ...props }: Props) {
  const { label, value, icon, navigateTo, tab } = props
  const navigate = useNavigate()
  const open = (address: string) => void navigate(address, { state: tab && { tab } })
  // Without an address this is not an object, and spreading it adds nothing: the card then has no
  // role, tab stop or handlers.
  const link = navigateTo && {
    role: 'link',
    tabIndex: 0,
    onClick: () => open(navigateTo),
    // A card has no keyboard behaviour of its own, so Enter, which follows a real link, is handled
    // here.
    onKeyDown: ({ key }: { key: string }) => {
      if (key === 'Enter') open(navigateTo)
    },
  }

  // Only `undefined` gives the dash; a count of 0 is shown as a number. The spinner replaces the
  // counter, which loses its state and so counts up from 0 after each loading.
  return (
    <Card {...link} className={`summary-stat-tile ${navigateTo ? 'clickable' : ''}`} sx={tile}>
      <Box className={`stat-icon-${accent}`} sx={{ ...badge, ...accents[accent] }}>
        {icon}
      </Box>
      <Box sx={{ minWidth: 0 }}>
        <Typography variant="caption" component="div" sx={labelStyle}>
          {label}
        </Typography>
        <Typography variant="h2" component="div" className="num" sx={{ fontSize: '2rem' }}>
          {isLoading ? (
            <CircularProgress size={32} aria-label={label} sx={{ display: 'block' }} />
          ) : value === undefined ? (
            '–'
          ) : (
            <AnimatedCounter value={value} />
          )}
        </Typography>
      </Box>
    </Card>
  )
}

/**
 * The `clickable` rules apply only to tiles with `navigateTo`, which get that class above.
 */
const tile = {
  display: 'flex',
  alignItems: 'center',
  gap: { xs: 1.25, sm: 2 },
  px: { xs: 1.25, sm: '18px' },
  py: { xs: 1, sm: 2 },
  '&.clickable': { cursor: 'pointer', transition: 'transform .15s' },
  '&.clickable:hover': { transform: 'translateY(-2px)' },
}
const badge = {
  display: 'grid',
  placeItems: 'center',
  flexShrink: 0,
  width: { xs: 36, sm: 44 },
  height: { xs: 36, sm: 44 },
  borderRadius: '50%',
}
const labelStyle = { fontWeight: 500, color: 'text.secondary' }
