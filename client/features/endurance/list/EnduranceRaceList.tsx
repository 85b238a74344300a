/*
 * Lists the endurance races of the team with a filter bar, a create button and the cards. The
 * request depends only on the archived switch; phase and dates are applied in the browser to the
 * races already loaded, so changing them triggers no request. The races that pass go to the cards,
 * or to an empty state if there are none.
 */
import Add from '@mui/icons-material/Add'
import Timelapse from '@mui/icons-material/Timelapse'
import { Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate } from 'react-router'
import { WithTeam } from '@/client/features/teams/WithTeam'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { InfiniteScrollCards } from '@/client/ui/tables/InfiniteScrollCards'
import { Loaded } from '@/client/ui/loading/Loaded'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import type { EnduranceRaceSummary } from '@/contract/enduranceRaces'
import { useEnduranceRaces } from '../enduranceRaceService'
import { useMayEditRaces } from '@/client/features/teams/useMayEditRaces'
import { EnduranceRaceCard } from './EnduranceRaceCard'
import { noFilter, passes } from './raceFilter'
import { RaceFilterBar } from './RaceFilterBar'
import { useRaceActions } from './useRaceActions'

/** Endurance races of the team. */
export default function EnduranceRaceList() {
  // `RaceList` sits behind a function child, so its hooks, including the request for the races,
  // run only once `WithTeam` renders it.
  const { t } = useTranslation('enduranceRaces')
  return (
    <WithTeam title={t('pageTitle', 'Endurance Race Strategies')}>{() => <RaceList />}</WithTeam>
  )
}

function RaceList() {
  const { t } = useTranslation('enduranceRaces')
  const mayEdit = useMayEditRaces()
  const [filter, setFilter] = useState(noFilter)
  // Kept apart from `filter` because it changes what is requested, not which of the loaded races
  // pass.
  const [withArchived, setWithArchived] = useState(false)
  const reads = useEnduranceRaces(withArchived)
  // Undefined until data has arrived, so the header keeps its create button while loading. `every`
  // is true for an empty list too: with no races, or with three that all fail the filter, the
  // header button gives way to the one in the empty state.
  const isEmpty = reads.data?.every((race) => !passes(race, filter))
  return (
    <>
      <PageHeader
        title={t('pageTitle', 'Endurance Race Strategies')}
        intro={t('pageSubtitle', 'Manage endurance race strategy and team coordination')}
        actionButton={
          mayEdit && !isEmpty
            ? {
                text: t('createButton', 'Create Endurance Race Strategy'),
                icon: <Add />,
                component: Link,
                to: '/endurance-races/new',
              }
            : undefined
        }
      />
      <RaceFilterBar {...{ filter, setFilter, withArchived, setWithArchived }} />
      <Loaded
        reads={reads}
        failure={t('errors.loadRacesFailed', 'Failed to load endurance race strategies')}
      >
        {(races) => (
          <RaceCards races={races.filter((race) => passes(race, filter))} mayEdit={mayEdit} />
        )}
      </Loaded>
    </>
  )
}

type CardsProps = { races: EnduranceRaceSummary[]; mayEdit: boolean }

function RaceCards({ races, mayEdit }: CardsProps) {
  const { t } = useTranslation('enduranceRaces')
  const navigate = useNavigate()
  // Called once for all cards, so they share a single confirmation dialog, rendered below the list
  // as `actions.question`. It must stay above the early return, since hooks have to run in the
  // same order on each render.
  const actions = useRaceActions()
  if (races.length === 0)
    return (
      <EmptyState
        icon={<Timelapse />}
        title={t('noRaces', 'No endurance race strategies found')}
        {...(mayEdit && {
          message: t(
            'createFirstRace',
            'Create your first endurance race strategy to plan and track race performance',
          ),
          actionLabel: t('createButton', 'Create Endurance Race Strategy'),
          onAction: () => void navigate('/endurance-races/new'),
        })}
      />
    )
  return (
    <>
      <Typography variant="h6" component="h2" sx={{ mb: 1 }}>
        {t('racesList', 'Your Races')}
      </Typography>
      <InfiniteScrollCards items={races}>
        {(race) => <EnduranceRaceCard key={race.id} {...{ race, mayEdit, actions }} />}
      </InfiniteScrollCards>
      {actions.question}
    </>
  )
}
