/*
 * Shows a mechanic the sessions that riders share. The query goes to `Screen`, whose child
 * function receives the loaded rides and renders the totals above the filtered list. The filter's
 * state is held here and handed to `FilteredRides` together with its setter.
 */
import Timer from '@mui/icons-material/TimerOutlined'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ownersOf } from '@/client/features/garage/owners'
import { Figures } from '@/client/ui/figures/Figures'
import { Screen } from '@/client/ui/screen/Screen'
import { useRides } from '../sessionService'
import { FilteredRides } from './FilteredRides'
import { allRides, tracksOf } from './rideFilter'

/** What riders share with their mechanic, to look at. */
export function SharedRides() {
  const { t } = useTranslation('sessions')
  // Begins with the filter whose members are all empty, so every ride passes at first.
  const [filter, setFilter] = useState(allRides)
  // Tracks are counted by name: if two riders each have a record called "Brno", the figure goes up
  // by one, not two.
  return (
    <Screen
      label={t('navigation:sharedGarage', 'Shared Garage')}
      title={t('list.sharedTitle', 'Sessions')}
      intro={t('list.sharedSubtitle', 'Viewing sessions shared with you by riders')}
      reads={useRides({})}
      failure={t('list.errorLoadFallback', 'Failed to load sessions')}
      empty={{
        icon: <Timer />,
        title: t(
          'list.emptyShared',
          'No shared sessions found. Riders need to share their motorcycles with session access enabled.',
        ),
      }}
    >
      {(rides) => (
        <>
          <Figures // of all that is shared, whatever the filters below show
            figures={[
              { label: t('common:totalSessions', 'Total Sessions'), value: rides.length },
              { label: t('common:riders', 'Riders'), value: ownersOf(rides).length },
              { label: t('common:tracks', 'Tracks'), value: tracksOf(rides).length },
            ]}
          />
          <FilteredRides rides={rides} filter={filter} onFilter={setFilter} />
        </>
      )}
    </Screen>
  )
}
