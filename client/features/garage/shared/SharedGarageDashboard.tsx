import EventNote from '@mui/icons-material/EventNote'
import OilBarrel from '@mui/icons-material/OilBarrel'
import People from '@mui/icons-material/People'
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import { Box, Button, Chip } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { tileGrid } from '@/client/ui/cardGrid'
import { EmptyState } from '@/client/ui/EmptyState'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { LoadingState } from '@/client/ui/LoadingState'
import { PageHeader } from '@/client/ui/PageHeader'
import { SelectField } from '@/client/ui/SelectField'
import { SummaryStatTile } from '@/client/ui/SummaryStatTile'
import { FilterBar } from '@/client/ui/FilterBar'
import { useMaintenanceOverview } from '../garageOverviewService'
import { GrowingCards } from '@/client/ui/GrowingCards'
import { useSharedMotorcycles } from '../motorcyclesService'
import { ownersOf, personName } from '../owners'
import { BulkMaintenanceDialog } from './BulkMaintenanceDialog'
import { GarageCard } from './GarageCard'
import type { GarageEntry } from './garageEntry'

/** Everything a mechanic looks after: what is due, and the same job for many motorcycles in one go. */
export default function SharedGarageDashboard() {
  const { t } = useTranslation('dataSharing')
  const motorcycles = useSharedMotorcycles()
  const overview = useMaintenanceOverview()
  if (motorcycles.isPending || overview.isPending) return <LoadingState />

  const error = motorcycles.error ?? overview.error
  const retry = () => Promise.all([motorcycles.refetch(), overview.refetch()])
  const entries = (motorcycles.data ?? []).map((motorcycle) => ({
    ...motorcycle,
    maintenanceStatus: overview.data?.[motorcycle.id] ?? {},
  }))
  return (
    <>
      <ErrorAlert error={error} onRetry={retry} sx={{ mb: 2 }} />
      <Garage entries={entries} />
      {!error && entries.length === 0 && (
        <EmptyState
          icon={<TwoWheeler />}
          title={t('noDataShared', 'No data has been shared with you yet')}
        />
      )}
    </>
  )
}

function Garage({ entries }: { entries: GarageEntry[] }) {
  const { t } = useTranslation('garage')
  const [picked, setSelected] = useState<string[]>([])
  const selected = picked.filter((id) => entries.some((entry) => entry.id === id)) // a rider may end it
  const [riderId, setRiderId] = useState('')
  const [isBulkOpen, setIsBulkOpen] = useState(false)
  const shown = entries.filter(({ rider }) => !riderId || rider?.id === riderId)
  const toggle = (id: string) =>
    setSelected(
      selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id],
    )

  return (
    <>
      <PageHeader
        title={t('sharedGarage', 'Shared Garage')}
        actionButton={{
          text: t('maintenance:bulkOperation', 'Bulk Operation'),
          disabled: selected.length === 0,
          onClick: () => setIsBulkOpen(true),
        }}
      />
      <Figures entries={entries} />
      <FilterBar>
        <SelectField
          label={t('filterByRider', 'Filter by Rider')}
          placeholder={t('common:all', 'All')}
          options={ownersOf(entries).map((rider) => ({
            value: rider.id,
            label: personName(rider),
          }))}
          value={riderId}
          onChange={({ target }) => setRiderId(target.value)}
          sx={{ maxWidth: { sm: 320 } }}
        />
        <Button
          variant="outlined"
          onClick={() =>
            setSelected(selected.length === shown.length ? [] : shown.map(({ id }) => id))
          }
        >
          {selected.length === shown.length
            ? t('common:deselectAll', 'Deselect All')
            : t('common:selectAll', 'Select All')}
        </Button>
        {selected.length > 0 && (
          <Chip
            color="primary"
            label={t('selectedCount', '{{count}} selected', { count: selected.length })}
            onDelete={() => setSelected([])}
          />
        )}
      </FilterBar>
      <GrowingCards items={shown}>
        {(entry) => (
          <GarageCard
            key={entry.id}
            entry={entry}
            isSelected={selected.includes(entry.id)}
            onToggle={() => toggle(entry.id)}
          />
        )}
      </GrowingCards>
      <BulkMaintenanceDialog
        open={isBulkOpen}
        motorcycles={entries.filter(({ id }) => selected.includes(id))}
        onSaved={(ids) => setSelected(selected.filter((id) => !ids.includes(id)))}
        onClose={() => setIsBulkOpen(false)}
      />
    </>
  )
}

function Figures({ entries }: { entries: GarageEntry[] }) {
  const { t } = useTranslation('garage')
  const states = entries.map(({ maintenanceStatus }) => maintenanceStatus)
  const needsOil = states.filter(({ nextOilService }) => nextOilService?.priority === 'high').length
  const tasks = states.reduce(
    (sum, { upcomingMaintenance = [] }) => sum + upcomingMaintenance.length,
    0,
  )
  return (
    <Box sx={tileGrid}>
      <SummaryStatTile
        label={t('totalMotorcycles', 'Total Motorcycles')}
        value={entries.length}
        icon={<TwoWheeler />}
      />
      <SummaryStatTile
        label={t('totalRiders', 'Total Riders')}
        value={ownersOf(entries).length}
        icon={<People />}
      />
      <SummaryStatTile
        label={t('maintenance:needsOilService', 'Needs Oil Service')}
        value={needsOil}
        icon={<OilBarrel />}
        accent="red"
      />
      <SummaryStatTile
        label={t('maintenance:upcomingTasks', 'Upcoming Tasks')}
        value={tasks}
        icon={<EventNote />}
        accent="orange"
      />
    </Box>
  )
}
