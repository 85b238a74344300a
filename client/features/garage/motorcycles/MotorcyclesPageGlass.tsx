/*
 * Lists motorcycles in one screen for two audiences. An ordinary user gets tiles that can be
 * edited and deleted, plus links for adding a motorcycle; a mechanic gets totals, a filter by
 * rider and tiles without actions. The query is handed to Screen together with the skeleton and
 * the empty state, and the cards are built by a function that takes the loaded list. Deleting
 * starts at a tile, which asks the deletion hook, and the hook's question is rendered beside the
 * screen.
 */
import Add from '@mui/icons-material/Add'
import Checklist from '@mui/icons-material/Checklist'
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import { Chip } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate } from 'react-router'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { InfiniteScrollCards } from '@/client/ui/tables/InfiniteScrollCards'
import { Screen } from '@/client/ui/screen/Screen'
import { SelectField } from '@/client/ui/forms/SelectField'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import { type AnyMotorcycle, motorcyclesService, useAnyMotorcycles } from '../motorcyclesService'
import { ownersOf, personName } from '../owners'
import { MotorcycleListSkeleton } from './MotorcycleListSkeleton'
import { MotorcycleTile } from './MotorcycleTile'
import { SharedFigures } from './SharedFigures'

/** The rider's motorcycles, with their oil status; for a mechanic those of all riders. */
export default function MotorcyclesPageGlass() {
  const { t } = useTranslation('motorcycles')
  const navigate = useNavigate()
  const isForMechanic = useIsForMechanic()
  const motorcycles = useAnyMotorcycles()
  // Nothing is deleted by a click on a tile: it passes its motorcycle to ask, and the hook gets
  // the service call, the question and both result texts from here.
  const deletion = useDeletion<AnyMotorcycle>({
    remove: motorcyclesService.delete,
    title: t('common:dialog.confirmDeletionTitle', 'Confirm Deletion'),
    // Renamed because the translated text has the placeholders make and model, while the record
    // says bikeMake and bikeModel.
    message: ({ bikeMake: make, bikeModel: model }) =>
      t('deleteConfirmMessage', 'Are you sure you want to delete the {{make}} {{model}}?', {
        make,
        model,
      }),
    deleted: t('deleteSuccessSnackbar', 'Motorcycle deleted successfully'),
    failed: t('deleteErrorSnackbar', 'Error deleting motorcycle'),
  })

  // The bulk operation is offered to a mechanic only when there is something to work on: before
  // the data arrives the length is undefined, for an empty list it is 0, and both hide the button.
  return (
    <>
      <Screen
        label={isForMechanic ? t('navigation:sharedGarage', 'Shared Garage') : undefined}
        title={t('pageTitle', 'Motorcycles')}
        intro={
          isForMechanic
            ? t('viewingSharedMotorcycles', 'Viewing motorcycles shared with you by riders')
            : t('pageSubtitle', 'Manage your motorcycle collection and maintenance history')
        }
        actionButton={
          isForMechanic
            ? undefined
            : {
                text: t('addMotorcycleButton', 'Add Motorcycle'),
                icon: <Add />,
                component: Link,
                to: '/motorcycles/new',
              }
        }
        secondaryButton={
          isForMechanic && motorcycles.data?.length
            ? {
                text: t('maintenance:bulkOperation', 'Bulk Operation'),
                icon: <Checklist />,
                // navigate may return a promise; void marks it as deliberately not awaited.
                onClick: () => void navigate('/shared/garage'),
              }
            : undefined
        }
        reads={motorcycles}
        skeleton={<MotorcycleListSkeleton />}
        empty={{
          icon: <TwoWheeler />,
          title: t('emptyStateText', "You don't have any motorcycles yet."),
          ...(isForMechanic
            ? {
                actionLabel: t('navigation:myRiders', 'My Riders'), // riders are invited on that page
                onAction: () => void navigate('/mechanic/riders'),
              }
            : {
                actionLabel: t('emptyStateButton', 'Add Your First Motorcycle'),
                onAction: () => void navigate('/motorcycles/new'),
              }),
        }}
      >
        {(all) =>
          isForMechanic ? (
            <SharedMotorcycles all={all} />
          ) : (
            <InfiniteScrollCards items={all}>
              {(motorcycle) => (
                <MotorcycleTile
                  key={motorcycle.id}
                  motorcycle={motorcycle}
                  onDelete={() => deletion.ask(motorcycle)}
                />
              )}
            </InfiniteScrollCards>
          )
        }
      </Screen>
      {deletion.question}
    </>
  )
}

/** The filter is hidden if there is only one rider. */
function SharedMotorcycles({ all }: { all: AnyMotorcycle[] }) {
  const { t } = useTranslation('motorcycles')
  // An empty string stands for all riders, which is also what clearing the filter sets.
  const [riderId, setRiderId] = useState('')
  // Taken from the full list, not from the filtered one. Otherwise choosing a rider would leave a
  // single entry and the filter would vanish, with no way back to all.
  const riders = ownersOf(all)
  // With three motorcycles of one rider and two of another, choosing the first shows three while
  // the filter still offers both riders. The optional chaining drops a motorcycle without a rider
  // as soon as a rider is chosen.
  const shown = all.filter(({ rider }) => !riderId || rider?.id === riderId)
  // The totals, the chip and the cards all use the filtered list, so their counts agree. The tiles
  // get no onDelete, which leaves a mechanic without the edit and delete buttons.
  return (
    <>
      <SharedFigures motorcycleCount={shown.length} />
      {riders.length > 1 && (
        <FilterBar
          inHeader
          activeCount={riderId ? 1 : 0}
          onClear={() => setRiderId('')}
          end={<Chip label={t('count', '{{count}} motorcycles', { count: shown.length })} />}
        >
          <SelectField
            label={t('garage:filterByRider', 'Filter by Rider')}
            placeholder={t('common:all', 'All')}
            options={riders.map((rider) => ({ value: rider.id, label: personName(rider) }))}
            value={riderId}
            onChange={({ target }) => setRiderId(target.value)}
          />
        </FilterBar>
      )}
      {shown.length === 0 && (
        <EmptyState
          icon={<TwoWheeler />}
          title={t('noMotorcyclesForRider', 'No motorcycles match your filter.')}
        />
      )}
      <InfiniteScrollCards items={shown}>
        {(motorcycle) => <MotorcycleTile key={motorcycle.id} motorcycle={motorcycle} />}
      </InfiniteScrollCards>
    </>
  )
}
