/*
 * Builds the menu of a team manager: its own team and racing groups, followed by the analytics and
 * tools groups that riders see. The id of the team only affects where the Resources entries lead.
 */
import type { Menu, MenuData, MenuGroup } from './menu'
import { analytics, events, tools } from './riderMenu'

export const teamManagerMenu = (data: MenuData): Menu => ({
  standalone: [
    { id: 'dashboard', label: data.t('dashboard', 'Dashboard'), path: '/team-manager/dashboard' },
  ],
  groups: [team(data), racing(data), analytics(data), tools(data)],
})

/**
 * With team id `7` this gives `/teams/7/resources`. Without one it gives `/team`, the path of Team
 * Overview, and all entries with that path are highlighted together.
 */
const resourcesPath = (teamId?: string) => (teamId ? `/teams/${teamId}/resources` : '/team')

const team = ({ t, teamId }: MenuData): MenuGroup => ({
  id: 'team',
  label: t('myTeam', 'My Team'),
  items: [
    { id: 'team-overview', label: t('teamOverview', 'Team Overview'), path: '/team' },
    { id: 'team-members', label: t('teamMembers', 'Members'), path: '/team/members' },
    {
      id: 'team-invitations',
      label: t('teamInvitations', 'Invitations'),
      path: '/team/invitations',
    },
    {
      id: 'team-resources-page',
      label: t('teamResources', 'Resources'),
      path: resourcesPath(teamId),
    },
    { id: 'tasks', label: t('tasks', 'Tasks'), path: '/tasks' },
    { id: 'calendar', label: t('calendar', 'Calendar'), path: '/team/calendar' },
  ],
})

/**
 * Differs from the rider's group of the same id, but reuses its events entry. Resources repeats
 * the link of the team group under another id, so opening that screen expands both groups.
 */
const racing = ({ t, teamId }: MenuData): MenuGroup => ({
  id: 'racing',
  label: t('racing', 'Racing'),
  items: [
    {
      id: 'sprint-races',
      label: t('sprintRaces', 'Sprint Race Strategies'),
      path: '/team/sprint-races',
    },
    {
      id: 'endurance-races',
      label: t('enduranceRaces', 'Endurance Race Strategies'),
      path: '/endurance-races',
    },
    { id: 'team-resources', label: t('teamResources', 'Resources'), path: resourcesPath(teamId) },
    events(t),
  ],
})
