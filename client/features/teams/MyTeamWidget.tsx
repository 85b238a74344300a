/*
 * Shows the user's team as a panel with key figures, active members and links to the team's
 * screens, or an invitation to create a team if there is none. The team comes from the store,
 * while members and figures come from separate queries that start once TeamCard is rendered.
 * Refreshing therefore has to reach all three sources. People receives the active members and
 * draws a strip of avatars followed by a few detailed rows.
 */
import { Box, Button, Chip, Divider, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { useAppDispatch } from '@/client/state/store'
import { fetchTeam } from '@/client/state/teamSlice'
import { useTeam } from '@/client/state/useTeam'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { StatItem } from '@/client/ui/figures/StatItem'
import type { Team, TeamMember } from '@/contract/teams'
import { RefreshButton } from './MyTasksWidget'
import { PersonAvatar } from './PersonAvatar'
import { useTeamMembers, useTeamStats } from './teamQueries'

/**
 * The rows are taken from the people already picked for the avatars, so mostRows has to stay below
 * mostAvatars to have an effect.
 */
const [mostAvatars, mostRows] = [8, 3]

/** The user's team and its members. */
export function MyTeamWidget() {
  const { t } = useTranslation('teams')
  const { team, apiError } = useTeam()
  const dispatch = useAppDispatch()
  const refresh = <RefreshButton onClick={() => void dispatch(fetchTeam())} />
  // TeamCard is a component of its own because its queries need a team id and hooks can't be
  // called conditionally.
  if (team) return <TeamCard team={team} />
  // A failed fetch ends up here as well as a missing team; the error text then replaces the hint.
  return (
    <Panel title={t('dashboard.myTeam', 'My Team')} action={refresh}>
      <Typography color="textSecondary" sx={{ mb: 2 }}>
        {apiError ?? t('dashboard.noTeam', "You don't have a team yet")}
      </Typography>
      <Button component={Link} to="/team" variant="outlined">
        {t('actions.createTeam', 'Create Team')}
      </Button>
    </Panel>
  )
}

function TeamCard({ team }: { team: Team }) {
  const { t } = useTranslation('teams')
  const members = useTeamMembers()
  const stats = useTeamStats(team.id)
  const dispatch = useAppDispatch()
  // Reloads the team, the members and the figures together, so that the card doesn't mix new and
  // old data. The three requests run side by side and none is waited for.
  function refresh() {
    void dispatch(fetchTeam())
    void members.refetch()
    void stats.refetch()
  }
  // The figures are optional: until they arrive, or if they fail, they and their divider are left
  // out without a message. The members go through Loaded instead, which is given a text for
  // failure.
  return (
    <Panel
      title={team.name}
      action={
        <Stack direction="row" sx={{ my: -1.25, mr: -1 }}>
          <RefreshButton onClick={refresh} />
          <Button component={Link} to="/team">
            {t('common:actions.viewAll', 'View All')}
          </Button>
        </Stack>
      }
    >
      {team.description && (
        <Typography color="textSecondary" sx={{ mb: 1.5 }}>
          {team.description}
        </Typography>
      )}
      {stats.data && (
        <>
          <Box sx={figures}>
            <StatItem
              label={t('members.active', 'Active Members')}
              value={stats.data.activeMembers}
            />
            <StatItem
              label={t('resources.motorcycles', 'Motorcycles')}
              value={stats.data.totalMotorcycles}
            />
            <StatItem
              label={t('dashboard.activeTasks', 'Active Tasks')}
              value={stats.data.activeTasks}
            />
          </Box>
          <Divider sx={{ my: 2 }} />
        </>
      )}
      <Typography variant="subtitle2" component="h3">
        {t('members.title', 'Team Members')}
      </Typography>
      <Loaded reads={members} failure="Failed to load team members">
        {(all) => <People members={all.filter(({ isActive }) => isActive)} />}
      </Loaded>
      <Divider sx={{ my: 2 }} />
      <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1 }}>
        {team.isManager && (
          <Button component={Link} to="/team" variant="outlined">
            {t('members.inviteMember', 'Invite Member')}
          </Button>
        )}
        <Button component={Link} to={`/teams/${team.id}/resources`} variant="outlined">
          {t('resources.viewResources', 'View Resources')}
        </Button>
      </Stack>
    </Panel>
  )
}

/**
 * The minimum of 0 lets the three columns stay equally wide. With a plain 1fr, a long label could
 * widen its own column and squeeze the others.
 */
const figures = { display: 'grid', gridTemplateColumns: 'repeat(3, minmax(0, 1fr))', gap: 1 }

function People({ members }: { members: TeamMember[] }) {
  const { t } = useTranslation('teams')
  // Inactive members were removed by the caller, so a team with nobody active counts as empty
  // here.
  if (members.length === 0)
    return (
      <Typography color="textSecondary">{t('members.noMembers', 'No team members yet')}</Typography>
    )
  // With five active members, all five get an avatar, the first three also get a row, and the line
  // below reads "+2 more".
  const shown = members.slice(0, mostAvatars)
  // An avatar in the strip carries the name as its title because no text stands beside it. In the
  // rows the title is left out, which makes PersonAvatar hide itself from screen readers, so the
  // name isn't read twice. A role without a translation is shown as it is.
  return (
    <>
      <Stack direction="row" sx={{ gap: 0.5, my: 1 }}>
        {shown.map(({ id, name }) => (
          <PersonAvatar key={id} name={name} title={name} size={32} />
        ))}
      </Stack>
      {shown.slice(0, mostRows).map(({ id, name, role }) => (
        <Stack key={id} direction="row" sx={{ alignItems: 'center', gap: 1.5, py: 0.75 }}>
          <PersonAvatar name={name} size={32} />
          <Typography sx={{ flexGrow: 1, minWidth: 0, overflowWrap: 'anywhere' }}>
            {name}
          </Typography>
          <Chip size="small" label={t(`roles.${role}`, role)} />
        </Stack>
      ))}
      {shown.length > mostRows && (
        <Typography variant="body2" color="textSecondary">
          {`+${shown.length - mostRows} ${t('members.more', 'more')}`}
        </Typography>
      )}
    </>
  )
}
