/*
 * Condenses one session into a card that leads to the path in `to`: the track as title, a line of
 * facts under it, a wet or dry status and three figures. The parent decides on editing: without
 * `onEdit` the corner stays empty.
 */
import Edit from '@mui/icons-material/Edit'
import { formatSessionDate } from '@/client/ui/formats/calendarDay'
import { useTranslation } from 'react-i18next'
import { personName } from '@/client/features/garage/owners'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ActionButton } from '@/client/ui/tables/RowActions'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import type { Session } from '@/contract/sessions'
import { useSessionTypeName } from '../useSessionTypeName'

type Props = { session: Session; to: string; onEdit?: () => void }

/** A session in a list, on phones. */
export function SessionCard({ session, to, onEdit }: Props) {
  const { t, i18n } = useTranslation('sessions')
  const typeName = useSessionTypeName()
  const { temperature } = useFormatters()
  // Checked against null further down, so a temperature of 0 is still shown. The laps work the
  // other way: a count of 0 turns into "-".
  const { airTemperature: air } = session
  // The third fact is the rider, or the setup's name if the session has no rider. Lacking both, it
  // is undefined and gets dropped before joining, so date and type are left with a single dot
  // between them.
  const facts = [
    formatSessionDate(session, i18n.language),
    typeName(session.type),
    session.rider ? personName(session.rider) : session.setup?.name,
  ]
  return (
    <MobileCard
      title={session.track.name}
      subtitle={facts.filter(Boolean).join(' · ')}
      status={
        session.isWet
          ? { label: t('conditions.wet', 'Wet'), color: 'info' }
          : { label: t('conditions.dry', 'Dry'), color: 'success' }
      }
      corner={
        onEdit && (
          <ActionButton label={t('list.tooltip.edit', 'Edit Session')} onClick={onEdit}>
            <Edit fontSize="small" />
          </ActionButton>
        )
      }
      to={to}
    >
      <StatGrid>
        <StatItem
          value={formatLapTime(session.bestLapTime, i18n.language)}
          label={t('list.header.bestLap', 'Best Lap')}
        />
        <StatItem value={session.numberOfLaps || '-'} label={t('list.header.laps', 'Laps')} />
        <StatItem value={air === null ? '-' : temperature(air)} label={t('detail.air', 'Air')} />
      </StatGrid>
    </MobileCard>
  )
}
