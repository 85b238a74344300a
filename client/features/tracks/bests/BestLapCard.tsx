/*
 * Renders one track as a card with the best lap, the number of laps and sessions, and a medal for
 * the leading places. The whole card acts as a link to the session list filtered by this track.
 * The rank comes from the parent; the card neither sorts nor compares lap times.
 */
import EmojiEvents from '@mui/icons-material/EmojiEvents'
import { Box, Card, Chip, Link, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { TrackStatsRow } from '@/contract/analytics'

/**
 * Colours for places 1 to 3, in this order; the length of the list decides how many places are
 * highlighted.
 */
const podium = ['#FFD700', '#C0C0C0', '#CD7F32']

type Props = {
  row: TrackStatsRow
  /** Rank by lap time, from 1; the first three are highlighted. */
  place?: number
}

/** A track with the rider's best lap; the card is a link to its sessions. */
export function BestLapCard({ row, place = 0 }: Props) {
  const { t, i18n } = useTranslation('analytics')
  const { trackId, trackName, personalBest, totalLaps, sessionCount } = row
  // Place 1 reads index 0. The default 0 reads index -1 and place 4 index 3; both give undefined,
  // which means no medal.
  const medal = podium[place - 1]

  // `personalBest` is null for a track without a timed lap, which then gets a chip instead of a
  // time and no badge. The automatic top margin pushes the figures to the bottom edge, so they
  // line up across cards of equal height even when a long track name wraps.
  return (
    <Card sx={{ ...card, ...(medal && { border: `2px solid ${medal}` }) }}>
      {medal && personalBest !== null && (
        <Box sx={{ ...badge, bgcolor: medal }}>
          <EmojiEvents sx={{ fontSize: 18 }} />
        </Box>
      )}
      <Typography variant="h3" component="h2" sx={{ pr: 4, overflowWrap: 'anywhere' }}>
        <Link
          component={RouterLink}
          to={`/sessions?trackId=${trackId}`}
          underline="none"
          sx={wholeCard}
        >
          {trackName}
        </Link>
      </Typography>
      <Box sx={{ my: 1.5 }}>
        <Typography variant="caption" component="div" color="textSecondary">
          {t('trackPBs.personalBest', 'Personal Best')}
        </Typography>
        {personalBest === null ? (
          <Chip variant="outlined" label={t('trackPBs.noPB', 'No PB yet')} sx={{ mt: 0.5 }} />
        ) : (
          <Typography variant="h2" component="div" className="num" sx={{ fontSize: '2rem' }}>
            {formatLapTime(personalBest, i18n.language)}
          </Typography>
        )}
      </Box>
      <Box sx={{ mt: 'auto', pt: 1.5, borderTop: 1, borderColor: 'divider' }}>
        <StatGrid columns={2}>
          <StatItem value={totalLaps} label={t('trackPBs.laps', 'Laps')} />
          <StatItem value={sessionCount} label={t('trackPBs.sessions', 'Sessions')} />
        </StatGrid>
      </Box>
    </Card>
  )
}

/**
 * `relative` makes the card the frame for the badge and for the link's stretched area. Without it
 * both would be placed against some outer element, and the link could cover more than its card.
 */
const card = { position: 'relative', display: 'flex', flexDirection: 'column', px: 2.5, py: '18px' }
/**
 * Sits in the top right corner; the heading's right padding keeps long track names from running
 * beneath it.
 */
const badge = {
  position: 'absolute',
  top: 12,
  right: 12,
  display: 'grid',
  placeItems: 'center',
  width: 28,
  height: 28,
  borderRadius: '50%',
  color: '#fff',
}
/**
 * The empty pseudo-element stretches the link over the card, so a click anywhere on it opens the
 * sessions. The link's text stays just the track name, which is what a screen reader announces.
 * `content` is required, as `::after` is not rendered without it.
 */
const wholeCard = {
  color: 'inherit',
  '&::after': { content: '""', position: 'absolute', inset: 0 },
}
