/*
 * Condenses a ride into a card: the track as title, a line of facts, a wet or dry badge and three
 * figures. Texts and numbers are formatted for the current language or by shared hooks, and the
 * card itself keeps no state.
 */
import Edit from '@mui/icons-material/Edit'
import { formatRidden } from '@/client/ui/formats/calendarDay'
import { useTranslation } from 'react-i18next'
import { personName } from '@/client/features/garage/owners'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ActionButton } from '@/client/ui/tables/RowActions'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import { useFigures } from '@/client/ui/formats/useFigures'
import type { Session } from '@/contract/sessions'
import { useSessionTypeName } from '../useSessionTypeName'

/**
 * Without onEdit, the corner with the edit button stays empty.
 */
type Props = { ride: Session; to: string; onEdit?: () => void }

/** One ride of a list, on phones. */
export function RideCard({ ride, to, onEdit }: Props) {
  const { t, i18n } = useTranslation('sessions')
  const typeName = useSessionTypeName()
  const { temperature } = useFigures()
  // Tested against null further down, because 0 degrees is a real reading and has to be shown. A
  // lap count of 0, in contrast, appears as "-".
  const { airTemperature: air } = ride
  // A rider's name takes the place of the setup's name. Missing facts are filtered out before
  // joining, so no stray separator remains.
  const facts = [
    formatRidden(ride, i18n.language),
    typeName(ride.type),
    ride.rider ? personName(ride.rider) : ride.setup?.name,
  ]
  return (
    <MobileCard
      title={ride.track.name}
      subtitle={facts.filter(Boolean).join(' · ')}
      status={
        ride.isWet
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
          value={formatLapTime(ride.bestLapTime, i18n.language)}
          label={t('list.header.bestLap', 'Best Lap')}
        />
        <StatItem value={ride.numberOfLaps || '-'} label={t('list.header.laps', 'Laps')} />
        <StatItem value={air === null ? '-' : temperature(air)} label={t('detail.air', 'Air')} />
      </StatGrid>
    </MobileCard>
  )
}
