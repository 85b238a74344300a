/*
 * Lists recordings in a table that turns into cards on phones. ResponsiveTable receives the rows,
 * the column definitions and a function that renders a card, and this code supplies the formatting
 * and the links. Rows, action buttons and cards lead to the same detail page, built from one base
 * path. Both layouts share the formatter hooks, so a figure reads the same in either. The sessions
 * come in as a prop; loading them is up to the caller.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { ConditionsChip } from '@/client/features/sessions/ConditionsChip'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { RowActions } from '@/client/ui/tables/RowActions'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import type { TelemetrySummary } from '@/contract/telemetry'
import { useMeasuredFigures } from '../useMeasuredFigures'

type Props = { sessions: TelemetrySummary[] }

/**
 * Base of the links in rows, actions and cards. The detail and edit pages navigate to paths of the
 * same form, so a change here must be made there and in the routes as well.
 */
const home = '/telemetry/sessions'

/** Recordings as a table, on phones as cards. */
export function RecordingTable({ sessions }: Props) {
  const { t, i18n } = useTranslation('telemetry')
  const navigate = useNavigate()
  const { distance, speed } = useMeasuredFigures()
  const notAvailable = t('sessions:list.notAvailable', 'N/A')
  // Takes the clicked row and needs only its id. `void` drops the promise that navigate may
  // return.
  const open = ({ id }: TelemetrySummary) => void navigate(`${home}/${id}`)
  return (
    <ResponsiveTable
      data={sessions}
      keyExtractor={({ id }) => id}
      enableViewToggle={false}
      stickyHeader
      onRowClick={open}
      columns={[
        {
          id: 'date',
          isName: true,
          label: t('sessions:list.header.date', 'Date'),
          // The formatters in this table ignore the cell value and read the whole row instead,
          // where each field has its own type.
          format: (_value, { date }) => formatDateTime(date, i18n.language),
        },
        {
          id: 'track',
          isName: true,
          label: t('sessions:list.header.track', 'Track'),
          // A recording can lack a track, and the cell then says so rather than staying blank,
          // since the track is one of the two columns marked as the row's name.
          format: (_value, { track }) => track?.name ?? notAvailable,
        },
        {
          id: 'isWet',
          label: t('sessions:list.header.weather', 'Weather'),
          tabletHidden: true,
          format: (_value, { isWet }) => <ConditionsChip isWet={isWet} />,
        },
        {
          id: 'totalLaps',
          label: t('sessions:list.header.laps', 'Laps'),
          align: 'right',
        },
        {
          id: 'bestLapTimeMs',
          label: t('sessions:list.header.bestLap', 'Best Lap'),
          align: 'right',
          // A missing best lap is passed on as it is; formatLapTime accepts null as well and
          // decides what to show.
          format: (_value, { bestLapTimeMs }) => formatLapTime(bestLapTimeMs, i18n.language),
        },
        {
          id: 'totalDistance',
          label: t('distance', 'Distance'),
          align: 'right',
          tabletHidden: true,
          format: (_value, { totalDistance }) => distance(totalDistance),
        },
        {
          id: 'maxSpeedKmh',
          label: t('maxSpeed', 'Max Speed'),
          align: 'right',
          tabletHidden: true,
          // The stored number goes to the same function that the card and the detail page use, so
          // speeds are written alike in all of them.
          format: (_value, { maxSpeedKmh }) => speed(maxSpeedKmh),
        },
        {
          id: 'actions',
          label: t('common:label.actions', 'Actions'),
          align: 'right',
          // No field of the session is called "actions", so the cell's content comes from this
          // function alone. The view link repeats the target of a click on the row.
          format: (_value, { id }) => (
            <RowActions
              view={{
                to: `${home}/${id}`,
                label: t('sessions:list.tooltip.view', 'View Details'),
              }}
              edit={{
                to: `${home}/${id}/edit`,
                label: t('sessions:list.tooltip.edit', 'Edit Session'),
              }}
            />
          ),
        },
      ]}
      renderCard={(session) => <RecordingCard session={session} />}
    />
  )
}

/**
 * One recording on a phone. It shows some details that the table has no column for: the setup, the
 * lean angle and the air temperature. The whole card links to the detail page, and unlike the
 * table row it offers no edit link of its own.
 */
function RecordingCard({ session }: { session: TelemetrySummary }) {
  const { t, i18n } = useTranslation('telemetry')
  const { distance, speed, degrees } = useMeasuredFigures()
  const { temperature } = useFormatters()
  // Missing values are treated by kind. A setup without a name leaves the subtitle along with its
  // separator, and 0 laps become a dash. The air temperature is tested against null, so 0 °C is
  // still shown.
  const { track, date, setup, isWet, airTemperature } = session
  return (
    <MobileCard
      title={track?.name ?? t('sessions:list.notAvailable', 'N/A')}
      subtitle={[formatDateTime(date, i18n.language), setup?.name].filter(Boolean).join(' · ')}
      status={
        isWet
          ? { label: t('sessions:conditions.wet', 'Wet'), color: 'info' }
          : { label: t('sessions:conditions.dry', 'Dry'), color: 'success' }
      }
      to={`${home}/${session.id}`}
    >
      <StatGrid>
        <StatItem
          value={formatLapTime(session.bestLapTimeMs, i18n.language)}
          label={t('sessions:list.header.bestLap', 'Best Lap')}
        />
        <StatItem value={session.totalLaps || '-'} label={t('sessions:list.header.laps', 'Laps')} />
        <StatItem value={distance(session.totalDistance)} label={t('distance', 'Distance')} />
        <StatItem value={speed(session.maxSpeedKmh)} label={t('maxSpeed', 'Max Speed')} />
        <StatItem value={degrees(session.maxLeanAngle)} label={t('maxLean', 'Max Lean Angle')} />
        <StatItem
          value={airTemperature === null ? '-' : temperature(airTemperature)}
          label={t('sessions:list.header.weather', 'Weather')}
        />
      </StatGrid>
    </MobileCard>
  )
}
