/*
 * Describes the columns and the card for `ResponsiveTable`, which gets the sessions as rows. A
 * click on a row, the view action and the card lead to the same details path, whose base depends
 * on whether the user is a mechanic. Editing is passed down to the row actions and the card, bound
 * to the session at hand.
 */
import { Chip, Stack } from '@mui/material'
import Person from '@mui/icons-material/Person'
import { formatSessionDate } from '@/client/ui/formats/calendarDay'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { personName } from '@/client/features/garage/owners'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { RowActions } from '@/client/ui/tables/RowActions'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { Session } from '@/contract/sessions'
import { ConditionsChip } from '../ConditionsChip'
import { SessionTypeChip } from '../SessionTypeChip'
import { SessionCard } from './SessionCard'

/**
 * Leave out `onEdit` for a read-only list: the edit action then vanishes from both table and
 * cards.
 */
type Props = { sessions: Session[]; onEdit?: (session: Session) => void }

/** Sessions as a table, on phones as cards. */
export function SessionTable({ sessions, onEdit }: Props) {
  const { t, i18n } = useTranslation('sessions')
  const navigate = useNavigate()
  // Own and shared sessions have separate routes: for the id "a1" a mechanic gets
  // "/shared/sessions/a1", a rider "/sessions/a1".
  const home = useIsForMechanic() ? '/shared/sessions' : '/sessions'
  // `navigate` may return a promise; `void` discards it, so the click handler returns nothing.
  const open = ({ id }: Session) => void navigate(`${home}/${id}`)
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
          label: t('list.header.date', 'Date'),
          // Takes the whole session, as the other `format` functions do; the cell's own value goes
          // unused.
          format: (_value, session) => formatSessionDate(session, i18n.language),
        },
        {
          id: 'track',
          isName: true,
          label: t('list.header.track', 'Track'),
          // A session without `rider` shows the track name alone.
          format: (_value, { track, rider }) => (
            <Stack direction="row" sx={trackStyle}>
              {track.name}
              {rider && <Chip icon={<Person />} label={personName(rider)} />}
            </Stack>
          ),
        },
        {
          id: 'type',
          isName: true,
          label: t('list.header.type', 'Type'),
          tabletHidden: true,
          format: (_value, { type }) => <SessionTypeChip type={type} />,
        },
        {
          id: 'isWet',
          label: t('list.header.weather', 'Weather'),
          tabletHidden: true,
          format: (_value, { isWet }) => <ConditionsChip isWet={isWet} />,
        },
        { id: 'numberOfLaps', label: t('list.header.laps', 'Laps'), align: 'right' },
        {
          id: 'bestLapTime',
          label: t('list.header.bestLap', 'Best Lap'),
          align: 'right',
          // The same formatter as on the card, so a best lap reads alike in both layouts.
          format: (_value, { bestLapTime }) => formatLapTime(bestLapTime, i18n.language),
        },
        {
          id: 'actions',
          label: t('common:label.actions', 'Actions'),
          align: 'right',
          format: (_value, session) => (
            <RowActions
              view={{ to: `${home}/${session.id}`, label: t('list.tooltip.view', 'View Details') }}
              edit={
                onEdit && {
                  onClick: () => onEdit(session),
                  label: t('list.tooltip.edit', 'Edit Session'),
                }
              }
            />
          ),
        },
      ]}
      renderCard={(session) => (
        <SessionCard
          session={session}
          to={`${home}/${session.id}`}
          onEdit={onEdit && (() => onEdit(session))}
        />
      )}
    />
  )
}

/**
 * Wrapping lets the rider's chip move below a long track name. The constant may stand after the
 * component because it is read only on rendering, when the module has been evaluated.
 */
const trackStyle = { flexWrap: 'wrap', alignItems: 'center', gap: 1, fontWeight: 500 }
