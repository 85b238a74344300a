/*
 * Shows the sprint races of the user's team, filtered by phase and track and grouped by progress.
 * WithTeam supplies the team id, and the filter lives in the state of RaceList, which turns it
 * into the query. The loaded races then feed both the groups and the choice of tracks in the
 * filter bar. An empty result is told apart by its cause: a filter that fits nothing, or a team
 * without races, which gets an invitation to create one if the user may edit.
 */
import Add from '@mui/icons-material/Add'
import SportsScore from '@mui/icons-material/SportsScore'
import { Box, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate } from 'react-router'
import { useMayEditRaces } from '@/client/features/teams/useMayEditRaces'
import { WithTeam } from '@/client/features/teams/WithTeam'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { InfiniteScrollCards } from '@/client/ui/tables/InfiniteScrollCards'
import { Loaded } from '@/client/ui/loading/Loaded'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { SelectField } from '@/client/ui/forms/SelectField'
import { type SprintRacePhase, sprintRacePhases } from '@/contract/sprintRaces'
import { useSprintRaces } from '../sprintRaceService'
import { type ListedRace, SprintRaceCard } from './SprintRaceCard'

/** Sprint races of the team. */
export default function SprintRaceList() {
  const { t } = useTranslation('sprintRaces')
  return (
    <WithTeam title={t('list.pageTitle', 'Sprint Race Strategies')}>
      {({ id }) => <RaceList teamId={id} />}
    </WithTeam>
  )
}

/**
 * The track's name is kept beside its id so that the filter can still label the track when no
 * loaded race mentions it. It isn't sent with the query.
 */
const noFilter = { phase: '', trackId: '', trackName: '' }

function RaceList({ teamId }: { teamId: string }) {
  const { t } = useTranslation('sprintRaces')
  const navigate = useNavigate()
  const mayEdit = useMayEditRaces()
  const [filter, setFilter] = useState(noFilter)
  const { phase, trackId } = filter
  // Unset filters are left out altogether instead of being sent as empty strings.
  const reads = useSprintRaces({
    teamId,
    ...(phase && { phase }),
    ...(trackId && { trackId }),
  })
  const isFiltered = !!(phase || trackId)
  // True only once an unfiltered read has come back empty. While loading, data is undefined and
  // this is false, so the header button and the filter bar are there from the start. In an empty
  // list they give way to the button of the empty state.
  const hasNone = reads.data?.length === 0 && !isFiltered
  // a race in progress has the main button
  const isRacing = reads.data?.some((race) => race.phase === 'RACE')
  // With a race in progress the button for a new race is merely outlined, so that it doesn't
  // compete with the filled button on that race's card.
  return (
    <>
      <PageHeader
        title={t('list.pageTitle', 'Sprint Race Strategies')}
        actionButton={
          mayEdit && !hasNone
            ? {
                text: t('buttons.newRace', 'New Sprint Race Strategy'),
                icon: <Add />,
                variant: isRacing ? 'outlined' : 'contained',
                component: Link,
                to: '/team/sprint-races/new',
              }
            : undefined
        }
      />
      {!hasNone && <RaceFilters {...{ filter, setFilter }} races={reads.data ?? []} />}
      <Loaded
        reads={reads}
        failure={t('messages.fetchError', 'Failed to fetch sprint race strategies')}
        empty={
          isFiltered
            ? t('list.noneFound', 'No race fits these filters')
            : {
                icon: <SportsScore />,
                title: t('list.emptyState.title', 'No sprint race strategies yet'),
                ...(mayEdit && {
                  message: t(
                    'list.emptyState.description',
                    'Create your first sprint race strategy to plan and track race performance',
                  ),
                  actionLabel: t('buttons.createFirst', 'Create First Sprint Race Strategy'),
                  onAction: () => void navigate('/team/sprint-races/new'),
                }),
              }
        }
      >
        {(races) => <RaceGroups races={races} mayEdit={mayEdit} />}
      </Loaded>
    </>
  )
}

/**
 * The setter takes a complete filter, not an update of some members, so each field spreads the
 * current one before changing its own.
 */
type FilterProps = {
  filter: typeof noFilter
  setFilter: (filter: typeof noFilter) => void
  races: ListedRace[]
}

function RaceFilters({ filter, setFilter, races }: FilterProps) {
  const { t } = useTranslation('sprintRaces')
  // Maps track ids to names, which lists a track once even if several races take place there. The
  // first name found is kept, and the options follow the order of the races. As they come from the
  // loaded races, a phase filter narrows them too.
  const tracks = new Map<string, string>()
  for (const { trackId, track } of races)
    if (track && !tracks.has(trackId)) tracks.set(trackId, track.name)
  // otherwise the select field would show "All" when no race is left at the filtered track
  if (filter.trackId) tracks.set(filter.trackId, filter.trackName)
  return (
    <FilterBar
      activeCount={[filter.phase, filter.trackId].filter(Boolean).length}
      onClear={() => setFilter(noFilter)}
    >
      <SelectField
        label={t('filters.phase', 'Phase')}
        placeholder={t('common:all', 'All')}
        options={sprintRacePhases.map((phase) => ({ value: phase, label: t(`phases.${phase}`) }))}
        value={filter.phase}
        onChange={({ target }) => setFilter({ ...filter, phase: target.value })}
      />
      <SelectField
        label={t('common:track', 'Track')}
        placeholder={t('common:all', 'All')}
        options={[...tracks].map(([value, label]) => ({ value, label }))}
        value={filter.trackId}
        onChange={({ target: { value } }) =>
          setFilter({ ...filter, trackId: value, trackName: tracks.get(value) ?? '' })
        }
      />
    </FilterBar>
  )
}

/**
 * Splits the races into upcoming, running and completed ones. Within a group they keep the order
 * in which they were loaded.
 */
function RaceGroups({ races, mayEdit }: { races: ListedRace[]; mayEdit: boolean }) {
  const { t } = useTranslation('sprintRaces')
  // Each phase has to appear in exactly one group: a race whose phase is in none would not be
  // shown, and one in two would be shown twice.
  const groups: { title: string; phases: SprintRacePhase[] }[] = [
    {
      title: t('list.upcomingRaces', 'Upcoming Races'),
      phases: ['PREPARATION', 'QUALIFYING', 'GRID_FORMATION'],
    },
    { title: t('list.inProgressRaces', 'Races in Progress'), phases: ['RACE'] },
    { title: t('list.completedRaces', 'Completed Races'), phases: ['COMPLETED'] },
  ]
  return groups.map(({ title, phases }) => {
    const own = races.filter(({ phase }) => phases.includes(phase))
    // An empty group loses its heading too. Of 4 races with 3 in preparation and 1 completed, two
    // sections remain, with the counts 3 and 1.
    if (own.length === 0) return null
    // Each section scrolls its own cards, while the count in the heading covers the whole group.
    return (
      <Box component="section" key={title} sx={{ mb: 3 }}>
        <Typography variant="h6" component="h2" sx={{ mb: 1 }}>
          {title} ({own.length})
        </Typography>
        <InfiniteScrollCards items={own}>
          {(race) => <SprintRaceCard key={race.id} race={race} mayEdit={mayEdit} />}
        </InfiniteScrollCards>
      </Box>
    )
  })
}
