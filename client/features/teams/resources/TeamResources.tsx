/*
 * Shows the records shared with a team as cards under tabs by type, together with a block of
 * totals. The team id from the route feeds two separate queries: one brings the resource lists,
 * the other the totals. The lists are flattened into entries of one common shape, filtered by the
 * chosen tab and drawn as one card each. The chosen tab is kept in the address rather than in
 * component state, and each card hands that address on to the record it opens.
 */
import FolderShared from '@mui/icons-material/FolderShared'
import { Box, Button, Card, Chip, Stack, Tab, Tabs, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useLocation, useParams, useSearchParams } from 'react-router'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { Figures } from '@/client/ui/figures/Figures'
import { InfiniteScrollCards } from '@/client/ui/tables/InfiniteScrollCards'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Screen } from '@/client/ui/screen/Screen'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import type { TeamResourceLists } from '@/contract/teams'
import { useMayInTeam, useTeamResources, useTeamResourceStats } from '../teamQueries'
import { AddResources } from './AddResources'
import { entriesOf, kinds, type ResourceEntry } from './resourceEntries'

/** Records that members share with the team. */
export default function TeamResources() {
  const { t } = useTranslation('team')
  // Without the parameter in the route the id is an empty string, so the hooks and links below
  // still receive a string.
  const { teamId = '' } = useParams()
  const isPhone = useIsPhone()
  // The totals come first on a wide screen. On a phone they go below the cards, so that the
  // records are reached without scrolling past them.
  return (
    <Screen
      title={t('resources.shared', 'Team Resources')}
      reads={useTeamResources(teamId)}
      failure={t('teams:error.fetchFailed', 'Failed to load team data')}
      notFound={t('teams:error.notFound', 'Team not found')}
    >
      {(resources) => (
        <>
          {!isPhone && <Counts teamId={teamId} />}
          <Resources resources={resources} teamId={teamId} />
          {isPhone && (
            <Box sx={{ mt: 3 }}>
              <Counts teamId={teamId} />
            </Box>
          )}
        </>
      )}
    </Screen>
  )
}

/**
 * Reads its own query, apart from the one for the lists, so the cards do not wait for the totals.
 * The skeleton box reserves a height of 118 pixels, which keeps the content after it from jumping
 * by that much.
 */
function Counts({ teamId }: { teamId: string }) {
  const { t } = useTranslation('team')
  return (
    <Loaded
      reads={useTeamResourceStats(teamId)}
      failure={t('teams:error.fetchFailed', 'Failed to load team data')}
      skeleton={<Box sx={{ height: 118 }} />}
    >
      {(stats) => (
        <>
          <Typography variant="h5" component="h2" sx={{ mb: 1.5 }}>
            {t('resources.statistics', 'Statistics')}
          </Typography>
          <Figures
            figures={[
              {
                label: t('teamMembers', 'Team Members'),
                value: stats.activeMembers,
                note: t('teams:members.active', 'Active Members'),
                noteColor: 'text.secondary',
              },
              { label: t('kinds.motorcycles', 'Motorcycles'), value: stats.totalMotorcycles },
              { label: t('kinds.setups', 'Setups'), value: stats.totalSetups },
              { label: t('kinds.tires', 'Tires'), value: stats.totalTires },
              { label: t('kinds.spareParts', 'Spare Parts'), value: stats.totalSpareParts },
              { label: t('kinds.tracks', 'Tracks'), value: stats.totalTracks },
            ]}
          />
        </>
      )}
    </Loaded>
  )
}

function Resources({ resources, teamId }: { resources: TeamResourceLists; teamId: string }) {
  const { t } = useTranslation('team')
  // the type is in the address, so that going back from a record restores it
  const [search, setSearch] = useSearchParams()
  // Accepts only a value listed in kinds: ?kind=tires gives 'tires', while a missing or unknown
  // value such as ?kind=boats gives 'all'. The All tab writes kind=all, which is not in kinds
  // either and so ends at the same default.
  const tab = kinds.find((kind) => kind === search.get('kind')) ?? 'all'
  // Built from all types at once, because the empty state below depends on the whole list and not
  // on the chosen tab.
  const entries = entriesOf(resources)
  const mayAdd = useMayInTeam('canManageResources')
  // Choosing a tab replaces the current history entry, so going back leaves the screen instead of
  // stepping through the tabs. It also replaces the whole query string, not just kind. With the
  // tab as its key the card list is mounted anew for each type, so it keeps no state from the
  // previous one.
  return (
    <>
      <Tabs
        value={tab}
        onChange={(_, kind: typeof tab) => setSearch({ kind }, { replace: true })}
        variant="scrollable"
        scrollButtons={false}
        aria-label={t('resources.shared', 'Team Resources')}
        sx={{ mb: 1.5 }}
      >
        <Tab value="all" label={t('resources.all', 'All')} />
        {kinds.map((kind) => (
          <Tab key={kind} value={kind} label={t(`kinds.${kind}`)} />
        ))}
      </Tabs>
      <Typography color="textSecondary" sx={{ mb: 1.5 }}>
        {t(
          'dataSharing:teamSees.resources',
          'The team sees the motorcycles, setups, tires, spare parts and tracks of its founder. Of everybody else it sees only what they add here.',
        )}
      </Typography>
      {mayAdd && <AddResources kind={tab} teamId={teamId} />}
      {entries.length === 0 ? (
        <EmptyState
          icon={<FolderShared />}
          title={t('resources.noResources', 'No team resources yet')}
          message={t(
            'resources.noResourcesHint',
            'Team Manager can create resources from their garage',
          )}
        />
      ) : (
        <InfiniteScrollCards
          key={tab}
          items={entries.filter(({ kind }) => tab === 'all' || kind === tab)}
        >
          {(entry) => (
            <ResourceCard key={entry.id} {...{ entry, teamId }} isNamed={tab === 'all'} />
          )}
        </InfiniteScrollCards>
      )}
    </>
  )
}

/**
 * isNamed is true only in the All tab, where the types are mixed and a chip has to tell them
 * apart.
 */
type CardProps = { entry: ResourceEntry; teamId: string; isNamed: boolean }

function ResourceCard({ entry, teamId, isNamed }: CardProps) {
  const { t } = useTranslation('team')
  // search includes its leading question mark, so pathname + search is the full way back, chosen
  // tab included. It travels in the link state as returnTo, while the team id goes into the
  // address: a tire with id 5 seen in team 7 opens /tires/5?teamId=7.
  const { pathname, search } = useLocation()
  return (
    <Card sx={{ px: 2, py: 1.5 }}>
      {isNamed && <Chip size="small" label={t(`kind.${entry.kind}`)} />}
      <Typography variant="h6" component="h2" noWrap title={entry.name}>
        {entry.name}
      </Typography>
      <Stack direction="row" sx={{ alignItems: 'center', justifyContent: 'space-between' }}>
        <Typography color="textSecondary">
          {`${t('resources.owner', 'Owner')}: ${entry.owner || 'Team Manager'}`}
        </Typography>
        <Button
          component={Link}
          to={`${entry.path}?teamId=${teamId}`}
          state={{ returnTo: pathname + search }}
        >
          {t('common:actions.view', 'View')}
        </Button>
      </Stack>
    </Card>
  )
}
