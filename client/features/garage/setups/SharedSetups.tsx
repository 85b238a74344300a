/*
 * Lists the setups shared with a mechanic, with counts above and filters over the table.
 * SharedSetups makes the one read and passes its result down: the counts take the whole list,
 * FilteredSetups narrows its own view of it, and the permissions on the setups decide whether
 * adding is offered and for which motorcycles. Adding and editing share one dialog state, whose
 * form is rendered at the end whatever the state of the read.
 */
import Add from '@mui/icons-material/Add'
import CompareArrows from '@mui/icons-material/CompareArrows'
import People from '@mui/icons-material/People'
import Tune from '@mui/icons-material/Tune'
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import { Box, Chip } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { tileGrid } from '@/client/ui/cardGrid'
import { EmptyState } from '@/client/ui/EmptyState'
import { PageHeader } from '@/client/ui/PageHeader'
import { SummaryStatTile } from '@/client/ui/SummaryStatTile'
import type { Setup } from '@/contract/setups'
import type { Shared } from '@/contract/sharing'
import { FilterBar } from '../FilterBar'
import { useSharedMotorcycles } from '../motorcyclesService'
import { SetupFormGlass } from '../SetupFormGlass'
import { canEditSharedSetup, useSharedSetups } from '../setupService'
import {
  allSetups,
  motorcyclesOf,
  passes,
  ridersOf,
  SetupFilters,
  type SetupFilter,
} from './SetupFilters'
import { ListReadFailure } from './setupNotices'
import { SetupTable, SetupTableSkeleton } from './SetupTable'
import { useSetupDialog } from './useSetupDialog'

/** The sheets that riders let the signed-in mechanic see. */
export function SharedSetups() {
  const { t } = useTranslation('setups')
  const navigate = useNavigate()
  const shared = useSharedSetups()
  const dialog = useSetupDialog()
  // An empty list stands in until the read succeeds, so the hook and the counts below can run on
  // every render.
  const setups = shared.data ?? []
  const creatable = useCreatableMotorcycles(setups)
  // One setup that grants the right is enough to show the add button; the form then offers only
  // the motorcycles in `creatable`.
  const canCreate = setups.some(({ mechanicPermissions }) => mechanicPermissions?.canCreateSetups)

  return (
    <>
      <PageHeader
        label="SHARED GARAGE"
        title={t('pageTitle', 'Motorcycle Setups')}
        subtitle={t('viewingSharedSetups', 'Viewing setups shared with you by riders')}
        actionButton={
          canCreate
            ? { text: t('addSetupButton', 'Add Setup'), icon: <Add />, onClick: dialog.add }
            : undefined
        }
        secondaryButton={{
          text: t('comparison.compareSetups', 'Compare Setups'),
          icon: <CompareArrows />,
          onClick: () => void navigate('/shared/setups/compare'),
        }}
      />
      <Figures setups={setups} isLoading={shared.isPending} />
      {shared.isPending && <SetupTableSkeleton />}
      {shared.isError && <ListReadFailure error={shared.error} onRetry={shared.refetch} />}
      {shared.data && <FilteredSetups setups={shared.data} onEdit={dialog.edit} />}
      <SetupFormGlass {...dialog.props} sharedMotorcycles={creatable} />
    </>
  )
}

/** A right to create is known only from the sheets that say so. */
function useCreatableMotorcycles(setups: Shared<Setup>[]) {
  // Joins two reads: the permissions come with the setups, the motorcycles from their own query.
  // The result stays empty until both have arrived.
  const motorcycles = useSharedMotorcycles()
  // If setups on motorcycles 1 and 2 grant the right and one on 3 does not, the set is {1, 2} and
  // motorcycle 3 is left out. A setup without a motorcycle adds only undefined, which matches no
  // motorcycle's id.
  const granted = new Set(
    setups
      .filter(({ mechanicPermissions }) => mechanicPermissions?.canCreateSetups)
      .map(({ motorcycle }) => motorcycle?.id),
  )
  return (motorcycles.data ?? []).filter(({ id }) => granted.has(id))
}

/** All that is shared, whatever the filters below show. */
function Figures({ setups, isLoading }: { setups: Shared<Setup>[]; isLoading: boolean }) {
  const { t } = useTranslation('setups')
  return (
    <Box sx={tileGrid}>
      <SummaryStatTile
        label={t('totalSetups', 'Total Setups')}
        value={setups.length}
        icon={<Tune />}
        isLoading={isLoading}
      />
      <SummaryStatTile
        label={t('riders', 'Riders')}
        value={ridersOf(setups).length}
        icon={<People />}
        isLoading={isLoading}
      />
      <SummaryStatTile
        label={t('motorcycles', 'Motorcycles')}
        value={motorcyclesOf(setups).length}
        icon={<TwoWheeler />}
        isLoading={isLoading}
      />
    </Box>
  )
}

/**
 * `setups` is the unfiltered list; the choices in the filter bar are drawn from it, so it must not
 * be narrowed beforehand.
 */
type ListProps = { setups: Shared<Setup>[]; onEdit: (setup: Setup) => void }

/**
 * Keeps the chosen filter and derives the rest from it on each render, so a fresh read of the
 * setups is filtered at once without resetting the choice.
 */
function FilteredSetups({ setups, onEdit }: ListProps) {
  const { t } = useTranslation('setups')
  const userId = useAppSelector(selectUser)?.id
  const [filter, setFilter] = useState<SetupFilter>(allSetups)
  // The table and the chip both use this list, so the chip counts all matches, even those the
  // growing table has yet to draw. The motorcycle choices use a second filtering with
  // `motorcycleId` cleared, so that a chosen motorcycle does not shrink its own list of choices.
  const shown = setups.filter(passes(filter))
  return (
    <>
      {ridersOf(setups).length > 0 && (
        <FilterBar>
          <SetupFilters
            setups={setups}
            ofMotorcycles={setups.filter(passes({ ...filter, motorcycleId: '' }))}
            filter={filter}
            onChange={setFilter}
          />
          <Chip
            label={t('comparison.showingSetups', 'Showing {{count}} setups', {
              count: shown.length,
            })}
            sx={{ ml: { sm: 'auto' } }}
          />
        </FilterBar>
      )}
      {shown.length === 0 ? (
        <EmptyState icon={<Tune />} title={t('emptyTable', 'No setups found.')} />
      ) : (
        <SetupTable
          key={filter.riderId + filter.motorcycleId} // each choice begins at its top
          setups={shown}
          home="/shared/setups"
          onEdit={onEdit}
          canEdit={(setup) => canEditSharedSetup(setup, userId)}
        />
      )}
    </>
  )
}
