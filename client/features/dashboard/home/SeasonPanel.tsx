/*
 * Shows the current season's totals as tiles and lets the rider share them as a picture. The
 * statistics query drives the panel: its data fills the tiles and also makes the share link
 * appear, so there is nothing to click before the totals are there. Clicking the link opens the
 * dialog through the state held by useShareDialog. The dialog stands outside the loading wrapper,
 * so it does not depend on what the wrapper currently renders.
 */
import Outbox from '@mui/icons-material/Outbox'
import { Box, Skeleton, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { lazyDialog } from '@/client/ui/dialogs/lazyDialog'
import { AnimatedCounter } from '@/client/ui/figures/AnimatedCounter'
import { useShareDialog } from '@/client/features/pictures/useShareDialog'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import type { DashboardStats } from '@/contract/stats'
import { useDashboardStats } from '../dashboardStatsService'
import { thisSeason } from '../dashboardReads'
import { HeadLink } from './HeadLink'

/** Lazy-loaded, as it needs code to render images. */
const ShareStatsDialog = lazyDialog(() => import('@/client/features/pictures/ShareStatsDialog'))

export function SeasonPanel({ userName }: { userName: string | undefined }) {
  const { t } = useTranslation('dashboard')
  const reads = useDashboardStats(thisSeason())
  const sharing = useShareDialog()
  return (
    <Panel
      title={t('seasonOverviewTitle', 'Season Overview')}
      action={
        reads.data && (
          <HeadLink startIcon={<Outbox />} onClick={sharing.open}>
            {t('shareStats', 'Share Stats')}
          </HeadLink>
        )
      }
    >
      <Loaded
        reads={reads}
        failure={t('seasonError', 'Failed to load your season')}
        skeleton={<Skeleton height={96} aria-busy="true" />}
      >
        {(stats) => <Tiles {...stats} />}
      </Loaded>
      <ShareStatsDialog {...sharing.dialog} userName={userName} />
    </Panel>
  )
}

/**
 * Takes the statistics spread into props, so the names here must match the fields of
 * DashboardStats.
 */
function Tiles({
  totalTracks,
  totalSessions,
  totalDistance,
  totalRaces,
  distanceUnit,
}: DashboardStats) {
  const { t } = useTranslation('dashboard')
  // The label doubles as the React key, so no two tiles may have the same translated label. Only
  // the distance has a unit; the others leave it undefined and the tile then omits the suffix.
  const tiles = [
    { label: t('cardTitleTracks', 'Tracks'), value: totalTracks, accent: 'info.main' },
    { label: t('cardTitleSessions', 'Sessions'), value: totalSessions, accent: 'secondary.main' },
    {
      label: t('cardTitleDistance', 'Distance'),
      value: totalDistance,
      accent: 'success.main',
      unit: distanceUnit,
    },
    { label: t('cardTitleRaces', 'Races'), value: totalRaces, accent: purple },
  ]
  return (
    <Box sx={grid}>
      {tiles.map(({ label, value, accent, unit }) => (
        <Box key={label} sx={{ ...tile, '&::before': { ...bar, bgcolor: accent } }}>
          <Typography variant="h2" component="div" className="num" sx={{ fontSize: '2.125rem' }}>
            <AnimatedCounter value={value} />
            {unit && <Box component="span" sx={unitStyle}>{` ${unit}`}</Box>}
          </Typography>
          <Typography color="textSecondary" variant="caption" component="div">
            {label}
          </Typography>
        </Box>
      ))}
    </Box>
  )
}

/**
 * The other accents are palette paths; bgcolor passes a value that is not in the palette on as a
 * plain CSS colour.
 */
const purple = '#6b3fa0'
const grid = {
  display: 'grid',
  gap: { xs: 1.5, sm: 2 },
  gridTemplateColumns: { xs: 'repeat(2, minmax(0, 1fr))', lg: 'repeat(4, auto)' },
  pt: { lg: 4 },
}
/**
 * The relative position anchors the absolutely placed bar to its own tile. The padding makes room
 * for it: at the left while the bar is a vertical line, and at the top from lg up, where it
 * becomes a short horizontal one. Change the breakpoints of both together.
 */
const tile = { position: 'relative', pl: { xs: 1.75, lg: 0 }, pt: { lg: 1.75 } }
/** Divider beside each number, or above it if they are in one row. */
const bar = {
  content: '""',
  position: 'absolute',
  top: 0,
  left: 0,
  width: { xs: 3, lg: 24 },
  height: { xs: '100%', lg: 3 },
  borderRadius: 1,
}
const unitStyle = { fontFamily: 'fontFamily', fontSize: '1rem', fontWeight: 500, letterSpacing: 0 }
