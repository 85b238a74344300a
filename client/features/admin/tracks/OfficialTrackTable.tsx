/*
 * Lists official tracks with the data they have and how complete they are, as a table or as cards.
 * Completeness is computed from the track on each render, and one threshold colours both the bar
 * in the table and the status of the card. The row actions are shared by the two layouts.
 */
import SatelliteAlt from '@mui/icons-material/SatelliteAlt'
import { Chip, LinearProgress, Stack, Typography } from '@mui/material'
import { env } from '@/client/api/env'
import { hasTrackOutline, trackCompleteness } from '@/client/features/tracks/trackCompleteness'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { Track } from '@/contract/tracks'
import { factColumns } from './factColumns'
import { FactMark } from './FactMark'
import { Named } from './Named'
import { lengthText } from './lengthText'
import { TrackMarks } from './TrackMarks'

/**
 * The caller words the empty message, since only it knows whether filters are in use.
 */
type Props = { tracks: Track[]; empty: string }

/**
 * The card's subtitle drops missing parts before joining, so a track without a country shows just
 * its length, with no stray dot.
 */
export const OfficialTrackTable = ({ tracks, empty }: Props) => (
  <ResponsiveTable
    data={tracks}
    emptyMessage={empty}
    keyExtractor={({ id }) => id}
    enableViewToggle={false}
    columns={[
      {
        id: 'name',
        label: 'Name',
        // The source id goes on the second line, to tell tracks with equal names apart.
        format: (_, { name, sourceId }) => <Named name={name} more={sourceId} />,
      },
      ...factColumns,
      {
        id: 'outline',
        label: 'Outline',
        align: 'center',
        format: (_, track) => <FactMark isKnown={hasTrackOutline(track)} />,
      },
      {
        id: 'sectors',
        label: 'Sectors',
        align: 'center',
        format: (_, { sectors }) => <SectorCount count={sectors.length} />,
      },
      {
        id: 'completeness',
        label: 'Completeness',
        align: 'center',
        format: (_, track) => <Completeness percent={trackCompleteness(track)} />,
      },
      {
        id: 'actions',
        label: 'Actions',
        align: 'right',
        format: (_, track) => <TrackActions track={track} />,
      },
    ]}
    renderCard={(track) => (
      <MobileCard
        title={track.name}
        subtitle={[track.country, lengthText(track)].filter(Boolean).join(' · ')}
        status={{
          label: `${trackCompleteness(track)}%`,
          color: colorOf(trackCompleteness(track)),
        }}
        actions={<TrackActions track={track} />}
      >
        <TrackMarks track={track} />
      </MobileCard>
    )}
  />
)

/**
 * Zero is plain muted text, so that chips stand out as tracks with sectors.
 */
const SectorCount = ({ count }: { count: number }) =>
  count ? <Chip size="small" label={count} /> : <Typography color="textSecondary">0</Typography>

/**
 * The limit is inclusive: 70 gives 'success', 69 gives 'warning'.
 */
const colorOf = (percent: number) => (percent >= 70 ? 'success' : 'warning')

/**
 * Expects a percentage from 0 to 100, the default range of the progress bar.
 */
const Completeness = ({ percent }: { percent: number }) => (
  <Stack direction="row" sx={{ alignItems: 'center', justifyContent: 'center', gap: 1 }}>
    <LinearProgress
      variant="determinate"
      value={percent}
      color={colorOf(percent)}
      aria-label="Completeness"
      sx={{ width: 56 }}
    />
    <span className="num">{percent}%</span>
  </Stack>
)

function TrackActions({ track: { id, latitude, longitude } }: { track: Track }) {
  // The map address is a setting and may be absent; the view action is then left out.
  const { satelliteViewUrlTemplate: address } = env()
  // Puts the coordinates in place of every {lat} and {lng} in the template. If the template is
  // undefined, the optional chain skips both replacements, but the button that calls this is not
  // offered in that case. The window features keep the new page from reaching this one through
  // window.opener and from receiving a referrer.
  const view = () =>
    window.open(
      address?.replaceAll('{lat}', String(latitude)).replaceAll('{lng}', String(longitude)),
      '_blank',
      'noopener,noreferrer',
    )
  return (
    <RowActions
      edit={{ to: `/admin/tracks/${id}/edit`, label: 'Edit Track' }}
      others={
        address && latitude && longitude
          ? [
              {
                label: 'View on Google Maps',
                icon: <SatelliteAlt fontSize="small" />,
                onClick: view,
              },
            ]
          : []
      }
    />
  )
}
