/*
 * Sums up a mechanic's work in three numbers. The motorcycle count comes from the caller and so
 * follows its filter, while the other two are computed from their own queries and cover all
 * riders.
 */
import { useTranslation } from 'react-i18next'
import { useSharingPermissions } from '@/client/features/sharing/sharingService'
import { Figures } from '@/client/ui/figures/Figures'
import { useMaintenanceOverview } from '../garageOverviewService'

/** Totals for a mechanic. A number that failed to load is shown as a dash. */
export function SharedFigures({ motorcycleCount }: { motorcycleCount: number }) {
  const { t } = useTranslation('dataSharing')
  const grants = useSharingPermissions()
  const overview = useMaintenanceOverview()

  // Without data the optional chaining skips the whole chain and leaves undefined, which becomes
  // the dash. Loaded grants without a match give 0, and the ?? below keeps that. Two matching
  // grants with 2 and 3 motorcycles give 5.
  const activeSetups = grants.data
    ?.filter(
      ({ status, isArchived, permissions }) =>
        status === 'ACCEPTED' && !isArchived && permissions.allowSetups,
    )
    .reduce((sum, { motorcycles }) => sum + motorcycles.length, 0)
  // Undefined data passes through && and ends as a dash too, also while loading.
  const dueOilService =
    overview.data &&
    Object.values(overview.data).filter(({ nextOilService }) => nextOilService?.priority === 'high')
      .length

  return (
    <Figures
      figures={[
        { label: t('mechanic.motorcycles', 'Motorcycles'), value: motorcycleCount },
        { label: t('mechanic.activeSetups', 'Active Setups'), value: activeSetups ?? '–' },
        { label: t('mechanic.dueOilService', 'Due Oil Service'), value: dueOilService ?? '–' },
      ]}
    />
  )
}
