/*
 * Lists a team's members in two tabs, active and terminated, and hosts the dialogs to invite, edit
 * and remove them. `MembersPage` holds a single pending action: the add button and the row buttons
 * set it, each dialog compares its own name with it, and closing clears it. Users who can't manage
 * the team get neither the add button nor row callbacks, and the terminated tab has no row
 * callbacks for anyone.
 */
import PersonAdd from '@mui/icons-material/PersonAdd'
import { Tab, Tabs } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useTeam } from '@/client/state/useTeam'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { Screen } from '@/client/ui/screen/Screen'
import { leads, type Team } from '@/contract/teams'
import { useTeamMembers } from '../teamQueries'
import { WithTeam } from '../WithTeam'
import { EditMemberPermissionsDialog } from './EditMemberPermissionsDialog'
import { InviteTeamMemberDialog } from './InviteTeamMemberDialog'
import { TeamMembersTable } from './TeamMembersTable'
import { TerminateMemberDialog } from './TerminateMemberDialog'

/** Current and former members. Managers can edit their permissions. */
export default function TeamMembers() {
  const { t } = useTranslation('teams')
  return (
    <WithTeam title={t('members.title', 'Team Members')}>
      {(team) => <MembersPage team={team} />}
    </WithTeam>
  )
}

/**
 * Each name belongs to one dialog; `dialog` compares it with the pending action.
 */
type Action = 'invite' | 'permissions' | 'terminate'

function MembersPage({ team }: { team: Team }) {
  const { t } = useTranslation('teams')
  const { canManageTeam } = useTeam()
  const ownId = useAppSelector(selectUser)?.id
  // Also the `key` of the table, so changing the tab remounts it and drops state the table held
  // for the other list.
  const [tab, setTab] = useState<'active' | 'terminated'>('active')
  // One value for three dialogs, so two can't be open at once. Undefined means that all are
  // closed.
  const [action, setAction] = useState<{ name: Action; memberId: string }>()
  const close = () => setAction(undefined)
  // Takes the name first and the member later: `open('permissions')` is a function of the member
  // id, which is what the table expects as `onEdit`.
  const open = (name: Action) => (memberId: string) => setAction({ name, memberId })
  const dialog = (name: Action) => ({ open: action?.name === name, onClose: close })
  // Closing empties the id along with the action. Both member dialogs then find no match, so their
  // forms unmount and start afresh next time.
  const of = { teamId: team.id, memberId: action?.memberId ?? '' }
  const add = {
    text: t('members.addMember', 'Add Member'),
    icon: <PersonAdd />,
    // An invitation concerns no existing member, hence the empty id.
    onClick: () => open('invite')(''),
  }

  return (
    <>
      <Screen
        title={t('members.title', 'Team Members')}
        subtitle={team.name}
        actionButton={canManageTeam ? add : undefined}
        reads={useTeamMembers()}
        failure="Failed to load team members"
      >
        {(members) => (
          <>
            <Tabs
              value={tab}
              onChange={(_, next: typeof tab) => setTab(next)}
              aria-label={t('members.title', 'Team Members')}
              sx={{ mb: 2 }}
            >
              <Tab value="active" label={t('members.active', 'Active Members')} />
              <Tab value="terminated" label={t('members.terminated', 'Terminated Members')} />
            </Tabs>
            <TeamMembersTable
              key={tab}
              members={members.filter(({ isActive }) => isActive === (tab === 'active'))}
              isTerminated={tab === 'terminated'}
              {...(canManageTeam &&
                tab === 'active' && {
                  onEdit: open('permissions'),
                  onTerminate: open('terminate'),
                  ownId,
                  mayLeave: members.filter(leads).length > 1,
                })}
            />
          </>
        )}
      </Screen>
      <InviteTeamMemberDialog {...dialog('invite')} />
      <EditMemberPermissionsDialog {...dialog('permissions')} {...of} />
      <TerminateMemberDialog {...dialog('terminate')} {...of} />
    </>
  )
}
