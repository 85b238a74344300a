/*
 * Shows a mechanic the motorcycles shared by riders, with totals above and a filter by rider. The
 * chosen rider is kept in the page, because the count, the filter and the cards all depend on it.
 * The full list feeds the choices of the filter, and the filtered one feeds everything that is
 * counted or shown. The other two totals come from queries of their own and do not follow the
 * filter.
 */
import Build from '@mui/icons-material/Build'
import OilBarrel from '@mui/icons-material/OilBarrel'
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import { Box, Button, Chip } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useSharingPermissions } from '@/client/features/sharing/sharingService'
import { tileGrid } from '@/client/ui/cardGrid'
import { EmptyState } from '@/client/ui/EmptyState'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { PageHeader } from '@/client/ui/PageHeader'
import { SelectField } from '@/client/ui/SelectField'
import { SummaryStatTile } from '@/client/ui/SummaryStatTile'
import type { SharedMotorcycle } from '@/contract/sharing'
import { FilterBar } from '@/client/ui/FilterBar'
import { useMaintenanceOverview } from '../garageOverviewService'
import { GrowingCards } from '@/client/ui/GrowingCards'
import { useSharedMotorcycles } from '../motorcyclesService'
import { MotorcycleListSkeleton } from './MotorcycleListSkeleton'
import { ownersOf, personName } from '../owners'
import { SharedMotorcycleCard } from './SharedMotorcycleCard'

/** All motorcycles that riders let the signed-in mechanic see. */
export function SharedMotorcycles() {
  const { t } = useTranslation('motorcycles')
  const shared = useSharedMotorcycles()
  const [riderId, setRiderId] = useState('')
  // Only the pending state returns early. After an error the page is still drawn, with the alert
  // and its retry in place.
  if (shared.isPending) return <MotorcycleListSkeleton />

  // Without data, as after a failed first load, an empty list lets the rest run unchanged.
  const all = shared.data ?? []
  // An empty riderId lets everything pass. With one chosen, a motorcycle without a rider is left
  // out, as undefined equals no id.
  const shown = all.filter(({ rider }) => !riderId || rider?.id === riderId)
  // A filter that matches nothing needs another text than a garage with nothing in it.
  const empty = riderId
    ? t('noMotorcyclesForRider', 'No motorcycles match your filter.')
    : t('emptyStateText', "You don't have any motorcycles yet.")

  // The empty state is held back while there is an error; otherwise a failed load would claim that
  // there are no motorcycles.
  return (
    <Box className="motorcycles-glass-container">
      <PageHeader
        label={t('navigation:sharedGarage', 'Shared Garage')}
        title={t('pageTitle', 'Motorcycles')}
        subtitle={t('viewingSharedMotorcycles', 'Viewing motorcycles shared with you by riders')}
      />
      <Figures motorcycleCount={shown.length} />
      <RiderFilter all={all} count={shown.length} riderId={riderId} onChange={setRiderId} />
      <ErrorAlert error={shared.error} onRetry={shared.refetch} />
      {shown.length === 0 && !shared.error && <EmptyState icon={<TwoWheeler />} title={empty} />}
      <GrowingCards items={shown}>
        {(motorcycle) => <SharedMotorcycleCard key={motorcycle.id} motorcycle={motorcycle} />}
      </GrowingCards>
    </Box>
  )
}

function Figures({ motorcycleCount }: { motorcycleCount: number }) {
  const { t } = useTranslation('mechanic')
  const grants = useSharingPermissions()
  const overview = useMaintenanceOverview()

  // Counts motorcycles, not grants: accepted, unarchived grants that allow setups, with 2 and 1
  // motorcycles, give 3. One listed in two such grants counts twice. Before the data arrives the
  // sum is 0, so the tile also gets isLoading.
  const activeSetups = (grants.data ?? [])
    .filter(({ status, isArchived, permissions }) => {
      return status === 'ACCEPTED' && !isArchived && permissions.allowSetups
    })
    .reduce((sum, { motorcycles }) => sum + motorcycles.length, 0)
  // The overview is an object, of which just the values matter here. An entry without a
  // nextOilService is not counted, because undefined is not "high".
  const dueOilService = Object.values(overview.data ?? {}).filter(
    ({ nextOilService }) => nextOilService?.priority === 'high',
  ).length

  return (
    <Box sx={tileGrid}>
      <SummaryStatTile
        label={t('motorcycles', 'Motorcycles')}
        value={motorcycleCount}
        icon={<TwoWheeler />}
      />
      <SummaryStatTile
        label={t('activeSetups', 'Active Setups')}
        value={activeSetups}
        icon={<Build />}
        isLoading={grants.isPending}
      />
      <SummaryStatTile
        label={t('dueOilService', 'Due Oil Service')}
        value={dueOilService}
        icon={<OilBarrel />}
        accent="red"
        isLoading={overview.isPending}
      />
    </Box>
  )
}

type FilterProps = {
  /**
   * Must be the unfiltered list, or choosing a rider would reduce the choices to one and hide the
   * filter.
   */
  all: SharedMotorcycle[]
  /** How many motorcycles pass. */
  count: number
  /**
   * Empty while no rider is chosen; the clear button reports the same empty value.
   */
  riderId: string
  onChange: (riderId: string) => void
}

/** There is nothing to choose while one rider shares. */
function RiderFilter({ all, count, riderId, onChange }: FilterProps) {
  const { t } = useTranslation('common')
  const riders = ownersOf(all)
  // Covers no riders as well as one. The return comes after the translation hook, which has to run
  // on each render.
  if (riders.length < 2) return null
  return (
    <FilterBar>
      <SelectField
        label={t('mechanic:filterByRider', 'Filter by Rider')}
        placeholder={t('all', 'All')}
        options={riders.map((rider) => ({ value: rider.id, label: personName(rider) }))}
        value={riderId}
        onChange={({ target }) => onChange(target.value)}
        sx={{ maxWidth: { sm: 320 } }}
      />
      {riderId && <Button onClick={() => onChange('')}>{t('clear', 'Clear')}</Button>}
      <Chip
        label={t('motorcycles:count', '{{count}} motorcycles', { count })}
        sx={{ ml: 'auto' }}
      />
    </FilterBar>
  )
}
