/*
 * Shows an event in short form: a name, the days and place, and a link. The frame around it opens
 * the same page as the link.
 */
import { Box, Link, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { countryName } from '@/client/ui/formats/countryName'
import { touchScreen } from '@/client/ui/theme/breakpoints'
import type { NextEvent } from '@/contract/stats'
import { EventFrame } from './EventFrame'
import { daysText } from './hubEvents'

/** Small card of the second and third event. */
export function LaterEventCard({ event }: { event: NextEvent }) {
  const { t, i18n } = useTranslation('dashboard')
  const { track, organizer } = event
  const country = countryName(track?.country, i18n.language)
  const place = [track?.location, country].filter(Boolean).join(', ')
  // The place is shown only if the track has a location, so a country never stands alone. A
  // location without a known country appears without a comma, and `filter(Boolean)` drops whatever
  // is missing together with its separator.
  const facts = [daysText(event, i18n.language), track?.location && place]
  return (
    <EventFrame event={event}>
      <Box sx={card}>
        <Typography variant="h5" component="h3">
          {track?.name || organizer || '—'}
        </Typography>
        <Typography color="textSecondary" className="facts">
          {facts.filter(Boolean).join(' · ')}
        </Typography>
        <Link component={RouterLink} to={`/events/${event.id}`} underline="none" sx={way}>
          {t('eventHub.viewEvent', 'View event')} →
        </Link>
      </Box>
    </EventFrame>
  )
}

/** On phones the link is beside the name. */
const card = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr) auto', sm: 'minmax(0, 1fr)' },
  columnGap: 2,
  rowGap: { sm: 0.25 },
  '& > .facts': { gridRow: { xs: 2, sm: 'auto' }, fontSize: { xs: '0.75rem', sm: '0.875rem' } },
}
const way = {
  alignSelf: 'center',
  gridRow: { xs: '1 / 3', sm: 'auto' },
  fontWeight: 600,
  [touchScreen]: { py: 1.75, my: -1.75 }, // a full touch target without extra space
}
