/*
 * Shows the shared checklists below each other and, if there are several, a filter by rider. The
 * chosen rider is the only state here, and filtering happens while rendering, without another
 * request. The options are derived from the same loaded checklists that the filter is applied to.
 */
import ListIcon from '@mui/icons-material/FormatListBulleted'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ownersOf, personName } from '@/client/features/garage/owners'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { Screen } from '@/client/ui/screen/Screen'
import { SelectField } from '@/client/ui/forms/SelectField'
import { useSharedChecklists } from '../checklistService'
import { RiderChecklist } from '../RiderChecklist'

/** Checklists of the riders who share theirs with the mechanic. */
export default function SharedChecklists() {
  const { t } = useTranslation('checklists')
  // The id of the chosen rider, falsy for all riders. Then the filter lets every checklist through
  // and the bar counts 0 active filters; with an id it counts 1, and only the checklist with that
  // rider.id remains.
  const [riderId, setRiderId] = useState('')
  // The rider's id is the key of a checklist, so a rider may occur only once in the list. All
  // fields of a checklist are passed on as props.
  return (
    <Screen
      label={t('navigation:sharedGarage', 'Shared Garage')}
      title={t('pageTitle', 'Track Day Checklist')}
      intro={t('sharedChecklistsSubtitle', 'View and manage checklists shared with you by riders')}
      reads={useSharedChecklists()}
      empty={{
        icon: <ListIcon />,
        title: t(
          'emptySharedChecklists',
          'No shared checklists found. Riders need to grant you checklist access in their sharing settings.',
        ),
      }}
    >
      {(checklists) => (
        <>
          {checklists.length > 1 && (
            <FilterBar activeCount={riderId ? 1 : 0} onClear={() => setRiderId('')}>
              <SelectField
                label={t('dataSharing:filterByRider', 'Filter by Rider')}
                placeholder={t('dataSharing:allRiders', 'All Riders')}
                options={ownersOf(checklists).map((rider) => ({
                  value: rider.id,
                  label: personName(rider),
                }))}
                value={riderId}
                onChange={({ target }) => setRiderId(target.value)}
              />
            </FilterBar>
          )}
          {checklists
            .filter(({ rider }) => !riderId || rider.id === riderId)
            .map((checklist) => (
              <RiderChecklist key={checklist.rider.id} {...checklist} />
            ))}
        </>
      )}
    </Screen>
  )
}
