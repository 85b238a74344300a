/*
 * Lists the sessions of a track as a sortable table, or as cards through the same ResponsiveTable.
 * The order is kept here, changed by the column headers and applied by sortSessions before the
 * data is handed over. Rows, the view action and the cards lead to the same session page, and they
 * pass the current path along so that page can know where the rider came from.
 */
import { useState } from 'react'
import { formatSessionDate } from '@/client/ui/formats/calendarDay'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { SessionTypeChip, sessionTypeColours } from '@/client/features/sessions/SessionTypeChip'
import { useSessionTypeName } from '@/client/features/sessions/useSessionTypeName'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { RowActions } from '@/client/ui/tables/RowActions'
import { sortableHeaders } from '@/client/ui/tables/sortableHeaders'
import type { TableOrder } from '@/client/ui/tables/tableOrder'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import type { Session } from '@/contract/sessions'
import { lapText } from '../lapText'
import { type SessionColumn, sortSessions } from './sessionOrder'

export function SessionTable({ sessions }: { sessions: Session[] }) {
  const { t, i18n } = useTranslation('tracks')
  const navigate = useNavigate()
  // Only the path is kept as returnTo, without a query string or hash.
  const { pathname: returnTo } = useLocation()
  // Starts with the newest session, and is forgotten when the table unmounts.
  const [order, setOrder] = useState<TableOrder<SessionColumn>>({
    column: 'date',
    isDescending: true,
  })
  // Spread into a column, its result makes the header sortable. The columns for laps and actions
  // have a plain label instead.
  const headOf = sortableHeaders(order, setOrder)
  // navigate may return a promise in React Router; void marks that nothing waits for it.
  const open = ({ id }: Session) => void navigate(`/sessions/${id}`, { state: { returnTo } })

  return (
    <ResponsiveTable
      data={sortSessions(sessions, order)}
      keyExtractor={({ id }) => id}
      onRowClick={open}
      columns={[
        {
          id: 'date',
          ...headOf('date', t('sessions:list.header.date', 'Date')),
          // The formatter needs the session and not just the cell's value, so the first parameter
          // is unused.
          format: (_value, session) => formatSessionDate(session, i18n.language),
        },
        {
          id: 'type',
          ...headOf('type', t('sessions:list.header.type', 'Type')),
          format: (_value, { type }) => <SessionTypeChip type={type} />,
        },
        {
          id: 'bestLapTime',
          ...headOf('bestLapTime', t('bestLapTime', 'Best Lap Time')),
          align: 'right',
          // Read from the session and formatted in the app's language, the same way as on the
          // cards, so both views show equal texts.
          format: (_value, { bestLapTime }) => lapText(bestLapTime, i18n.language),
        },
        { id: 'numberOfLaps', label: t('sessions:list.header.laps', 'Laps'), align: 'right' },
        {
          id: 'actions',
          label: t('common:label.actions', 'Actions'),
          align: 'right',
          format: (_value, { id }) => (
            <RowActions
              view={{
                to: `/sessions/${id}`,
                state: { returnTo },
                label: t('sessions:list.tooltip.view', 'View Details'),
              }}
            />
          ),
        },
      ]}
      renderCard={(session) => <SessionCard session={session} />}
    />
  )
}

/**
 * Reads the path itself, because renderCard passes only the session. Its link and state must stay
 * the same as those of the table's rows.
 */
function SessionCard({ session }: { session: Session }) {
  const { t, i18n } = useTranslation('tracks')
  const nameOf = useSessionTypeName()
  const { pathname: returnTo } = useLocation()
  const { type, bestLapTime, numberOfLaps } = session
  return (
    <MobileCard
      title={formatSessionDate(session, i18n.language)}
      status={{ label: nameOf(type), color: sessionTypeColours[type] }}
      to={`/sessions/${session.id}`}
      state={{ returnTo }}
    >
      <StatGrid columns={2}>
        <StatItem
          value={lapText(bestLapTime, i18n.language)}
          label={t('bestLapTime', 'Best Lap Time')}
        />
        <StatItem value={numberOfLaps} label={t('sessions:list.header.laps', 'Laps')} />
      </StatGrid>
    </MobileCard>
  )
}
