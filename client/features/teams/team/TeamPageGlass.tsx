/*
 * Shows the page of the user's team, or an invitation to create one if there is none. WithTeam
 * makes this choice and passes the team down, so the components below it need not handle a missing
 * team. Each of the two branches keeps the open flag of its own dialog. For managers, the header
 * button and the members panel lead to the same invitation dialog or depend on the same right.
 */
import CalendarMonth from '@mui/icons-material/CalendarMonth'
import FolderShared from '@mui/icons-material/FolderShared'
import Groups from '@mui/icons-material/Groups'
import PersonAdd from '@mui/icons-material/PersonAdd'
import TaskAlt from '@mui/icons-material/TaskAlt'
import { Button, Stack } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { useTeam } from '@/client/state/useTeam'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { CardRow } from '@/client/ui/tables/CardRow'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { Panel } from '@/client/ui/screen/Panel'
import type { Team } from '@/contract/teams'
import { useTeamMembers } from '../teamQueries'
import { WithTeam } from '../WithTeam'
import { CreateTeamDialog } from './CreateTeamDialog'
import { InviteDialog } from './InviteDialog'
import { MembersPanel } from './MembersPanel'

/** Overview of the user's team, or links to create or join one. */
export default function TeamPageGlass() {
  const { t } = useTranslation('team')
  return (
    <WithTeam
      title={t('pageTitle', 'Team Management')}
      intro={t('noTeamSubtitle', 'Create or join a team to collaborate')}
      without={<NoTeam />}
    >
      {(team) => <TeamPage team={team} />}
    </WithTeam>
  )
}

function NoTeam() {
  const { t } = useTranslation('team')
  // The flag only opens and closes the dialog. The change to the team page comes from WithTeam,
  // once there is a team.
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <EmptyState
        icon={<Groups />}
        title={t('noTeam.title', "You're not part of a team yet")}
        message={t('noTeam.description', 'Create a team to collaborate with others and share data')}
        actionLabel={t('createTeam', 'Create Team')}
        onAction={() => setOpen(true)}
      />
      <CreateTeamDialog open={isOpen} onClose={() => setOpen(false)} />
    </>
  )
}

function TeamPage({ team }: { team: Team }) {
  const { t } = useTranslation('team')
  // This right decides about the header button and about onInvite. MembersPanel takes onInvite as
  // the sign of a manager, so passing it to everybody would offer them the removal of members,
  // too.
  const { canManageTeam } = useTeam()
  const [isInviting, setInviting] = useState(false)
  const invite = { text: t('inviteMember', 'Invite Member'), icon: <PersonAdd /> }
  return (
    <>
      <PageHeader
        title={t('pageTitle', 'Team Management')}
        subtitle={team.name}
        actionButton={canManageTeam ? { ...invite, onClick: () => setInviting(true) } : undefined}
      />
      <TeamDetails team={team} />
      <MembersPanel onInvite={canManageTeam ? () => setInviting(true) : undefined} />
      <InviteDialog open={isInviting} onClose={() => setInviting(false)} />
    </>
  )
}

function TeamDetails({ team }: { team: Team }) {
  const { t, i18n } = useTranslation('team')
  // MembersPanel reads the same query key, so both share one cache entry, and the count here
  // changes together with the list there.
  const members = useTeamMembers()
  // The address also serves as the React key of its button, so no two entries may have the same
  // one.
  const ways = [
    { to: '/tasks', text: t('navigation:tasks', 'Tasks'), icon: <TaskAlt /> },
    { to: '/team/calendar', text: t('navigation:calendar', 'Calendar'), icon: <CalendarMonth /> },
    {
      to: `/teams/${team.id}/resources`,
      text: t('viewTeamResources', 'View Team Resources'),
      icon: <FolderShared />,
    },
  ]
  // The dash stands for a count that is not known, while the members are loading or after their
  // first read failed. The check is on data rather than on its length, so an empty list shows 0.
  return (
    <Panel title={t('details.title', 'Team Details')} sx={{ mb: 2 }}>
      <CardRow label={t('teams:teamName', 'Team Name')} value={team.name} />
      <CardRow
        label={t('details.createdAt', 'Created')}
        value={formatDay(team.createdAt, i18n.language)}
      />
      <CardRow
        label={t('details.memberCount', 'Members')}
        value={members.data ? members.data.length : '–'}
      />
      <Stack direction="row" sx={links}>
        {ways.map(({ to, text, icon }) => (
          <Button key={to} component={Link} to={to} variant="outlined" startIcon={icon}>
            {text}
          </Button>
        ))}
      </Stack>
    </Panel>
  )
}

/**
 * On narrow screens the buttons grow to fill their line; from sm on they keep their natural width.
 */
const links = { flexWrap: 'wrap', gap: 1, mt: 2, '& > *': { flexGrow: { xs: 1, sm: 0 } } }
