/*
 * Lays out what is known about a track in a grid: picture, statistics, general facts, weather,
 * description and a line for sharing. The track is already there when the tab renders, while the
 * sessions may still be loading, so just the statistics and the share line depend on them. The
 * figures come from trackStatistics and are turned into text here, in the user's language and
 * units.
 */
import { Alert, AlertTitle, Box, Button, Skeleton } from '@mui/material'
import { type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { lazyDialog } from '@/client/ui/dialogs/lazyDialog'
import { Link } from 'react-router'
import { TrackConditionForecast } from '@/client/features/events/TrackConditionForecast'
import { ShareLine } from '@/client/features/pictures/ShareLine'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { CardRow } from '@/client/ui/tables/CardRow'
import { countryName } from '@/client/ui/formats/countryName'
import { Loaded } from '@/client/ui/loading/Loaded'
import type { QueryState } from '@/client/ui/loading/queryState'
import { StatItem } from '@/client/ui/figures/StatItem'
import { formatDistance } from '@/client/ui/formats/unitFormatters'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { Session } from '@/contract/sessions'
import type { Track } from '@/contract/tracks'
import { lapText } from '../lapText'
import { Panel } from '@/client/ui/screen/Panel'
import { trackStatistics } from './trackFigures'

/**
 * The import stands inside a function, so the module is requested when that function is called and
 * not together with this tab.
 */
const TrackStatsShareModal = lazyDialog(
  () => import('@/client/features/pictures/TrackStatsShareModal'),
)

type Props = {
  track: Track
  /** The sessions at the track. Location and forecast are shown before they have loaded. */
  reads: QueryState<Session[]>
}

export function TrackInfoTab({ track, reads }: Props) {
  const { t } = useTranslation('tracks')
  const { imageUrl, name, description } = track
  // Undefined until the sessions have loaded, which keeps the share line hidden. An empty list is
  // truthy, so a track without sessions does get the line.
  const sessions = reads.data
  return (
    <Box sx={columns}>
      {imageUrl && (
        <Box
          component="img"
          src={imageUrl}
          alt={t('list.imageAlt', '{{trackName}} map/logo', { trackName: name })}
          sx={picture}
        />
      )}
      <Box sx={{ gridColumn: '1 / -1' }}>
        <Loaded reads={reads} skeleton={<Skeleton variant="rounded" height={140} />}>
          {(list) => <Statistics track={track} sessions={list} />}
        </Loaded>
      </Box>
      <GeneralInformation track={track} />
      <Weather track={track} />
      {description && (
        <Panel title={t('form.label.description', 'Description')}>
          <Box sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>{description}</Box>
        </Panel>
      )}
      {sessions && (
        <Box sx={{ gridColumn: '1 / -1' }}>
          <ShareLine>
            {(dialog) => <TrackStatsShareModal {...dialog} {...{ track, sessions }} />}
          </ShareLine>
        </Box>
      )}
    </Box>
  )
}

/**
 * One column on phones, two from md upwards. The minimum of 0 lets a column become narrower than
 * its content, so that a long word cannot widen the grid. Children with gridColumn '1 / -1' span
 * the full width in both layouts.
 */
const columns = {
  display: 'grid',
  gap: 2,
  alignItems: 'start',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}
const picture = {
  gridColumn: '1 / -1',
  justifySelf: 'center',
  maxWidth: '100%',
  maxHeight: 400,
  objectFit: 'contain',
}

function GeneralInformation({ track }: { track: Track }) {
  const { t, i18n } = useTranslation('tracks')
  const { distanceUnit } = useUnits()
  // The length is in metres, but formatDistance is given kilometres: 4500 becomes 4.5. A length of
  // null or 0 is passed on as it is, without the division.
  const { location, country, length, layout } = track
  const missing = t('common:value.notAvailable', 'Not available')
  // Empty texts count as missing because of ||. Location and country then show the fallback text,
  // whereas the layout row is left out altogether.
  return (
    <Panel title={t('detail.generalInfo', 'General Information')}>
      <CardRow label={t('list.header.location', 'Location')} value={location || missing} />
      <CardRow
        label={t('list.header.country', 'Country')}
        value={countryName(country, i18n.language) || missing}
      />
      <CardRow
        label={t('list.header.length', 'Length')}
        value={formatDistance(length && length / 1000, distanceUnit, i18n.language)}
      />
      {layout && <CardRow label={t('list.layout', 'Layout')} value={layout} />}
    </Panel>
  )
}

function Statistics({ track, sessions }: { track: Track; sessions: Session[] }) {
  const { t, i18n } = useTranslation('tracks')
  const { speed } = useFormatters()
  // The rest object keeps sessionCount and lastVisit, the two figures that need no lap time.
  const { bestLap, averageLap, speedKmh, ...visits } = trackStatistics(sessions, track.length)
  // The order matters: the style below gives the first entry a row of its own on phones, which
  // leaves four entries for two rows of two. The labels are also the React keys, so they must
  // differ from one another. Dashes stand for a speed that cannot be computed, because the length
  // or a lap time is missing, and for the last visit when there are no sessions.
  const facts: [string, ReactNode][] = [
    [t('bestLapTime', 'Best Lap Time'), lapText(bestLap, i18n.language)],
    [t('averageLapTime', 'Average Best Lap'), lapText(averageLap, i18n.language)],
    [t('averageSpeed', 'Average Speed'), speedKmh ? speed(speedKmh, 1) : '---'],
    [t('totalSessions', 'Total Sessions'), visits.sessionCount],
    [
      t('lastVisited', 'Last Visited'),
      visits.lastVisit ? formatDay(visits.lastVisit, i18n.language) : '---',
    ],
  ]
  return (
    <Panel title={t('detail.statistics', 'Track Statistics')}>
      <Box sx={figures}>
        {facts.map(([label, value]) => (
          <StatItem key={label} label={label} value={value} />
        ))}
      </Box>
    </Panel>
  )
}

/** On phones, the best lap has its own row. */
const figures = {
  display: 'grid',
  gap: 2.5,
  py: 1.5,
  hyphens: 'auto',
  gridTemplateColumns: {
    xs: 'repeat(2, minmax(0, 1fr))',
    sm: 'repeat(auto-fit, minmax(140px, 1fr))',
  },
  '& > :first-of-type': { gridColumn: { xs: 'span 2', sm: 'auto' } },
}

/** Forecast for the track. Without coordinates, a notice explains how to add them. */
function Weather({ track }: { track: Track }) {
  const { t } = useTranslation('tracks')
  const { id, latitude, longitude, isArchived, isRemote } = track
  if (latitude && longitude)
    return (
      <Box sx={{ gridColumn: '1 / -1' }}>
        <TrackConditionForecast trackId={id} />
      </Box>
    )
  // The hint asks the user to edit the track, which makes no sense for one that is read-only. This
  // is the same condition as in mayEditTrack, negated.
  if (isArchived || isRemote) return null
  return (
    <Alert
      severity="info"
      sx={{ gridColumn: '1 / -1' }}
      action={
        <Button component={Link} to={`/tracks/${id}/edit`}>
          {t('common:edit', 'Edit')}
        </Button>
      }
    >
      <AlertTitle>
        {t('detail.weatherHint', 'Add exact location to enable weather forecasts')}
      </AlertTitle>
      {t(
        'detail.weatherHintDescription',
        'Edit this track and use "Find Coordinates" to get weather predictions for your track days.',
      )}
    </Alert>
  )
}
