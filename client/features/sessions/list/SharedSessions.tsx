/*
 * Presents the shared sessions to a mechanic, with totals on top and a filterable list beneath.
 * `Screen` gets the query along with the texts for failure and emptiness, and calls the child
 * function with the sessions. That function passes them on whole; narrowing them is left to
 * `FilteredSessions`.
 */
import Timer from '@mui/icons-material/TimerOutlined'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ownersOf } from '@/client/features/garage/owners'
import { Figures } from '@/client/ui/figures/Figures'
import { Screen } from '@/client/ui/screen/Screen'
import { useAnySessions } from '../sessionService'
import { FilteredSessions } from './FilteredSessions'
import { allSessions, tracksOf } from './sessionFilter'

/** Sessions that riders share with the mechanic; read-only. */
export function SharedSessions() {
  const { t } = useTranslation('sessions')
  // Belongs to the component and not to the child function, where hooks must not be called.
  const [filter, setFilter] = useState(allSessions)
  // `useAnySessions` is a hook too, although it is called among the props, so it has to run on
  // every render and can't be put behind a condition.
  return (
    <Screen
      label={t('navigation:sharedGarage', 'Shared Garage')}
      title={t('list.sharedTitle', 'Sessions')}
      intro={t('list.sharedSubtitle', 'Viewing sessions shared with you by riders')}
      reads={useAnySessions({})}
      failure={t('list.errorLoadFallback', 'Failed to load sessions')}
      empty={{
        icon: <Timer />,
        title: t(
          'list.emptyShared',
          'No shared sessions found. Riders need to share their motorcycles with session access enabled.',
        ),
      }}
    >
      {(sessions) => (
        <>
          <Figures // counts all shared sessions, regardless of the filters
            figures={[
              { label: t('common:totalSessions', 'Total Sessions'), value: sessions.length },
              { label: t('common:riders', 'Riders'), value: ownersOf(sessions).length },
              { label: t('common:tracks', 'Tracks'), value: tracksOf(sessions).length },
            ]}
          />
          <FilteredSessions sessions={sessions} filter={filter} onFilter={setFilter} />
        </>
      )}
    </Screen>
  )
}
