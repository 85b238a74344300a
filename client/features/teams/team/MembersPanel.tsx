/*
 * Lists the members of the team with their roles and lets a manager remove them. The members come
 * from the shared query, and Loaded hands them to the render function, which draws a row for each
 * or an empty state. A row only reports the click on its remove action; the panel then asks for
 * confirmation and does the removal. Whether the user is a manager is not looked up here but
 * follows from onInvite being passed.
 */
import { Box, Button, Chip, type ChipProps, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { teamService } from '@/client/state/teamService'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { RowActions } from '@/client/ui/tables/RowActions'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { TeamMember, TeamRole } from '@/contract/teams'
import { PersonAvatar } from '../PersonAvatar'
import { useTeamMembers } from '../teamQueries'

type Props = {
  /** Undefined for users who are not managers. Managers can also remove members. */
  onInvite?: () => void
}

export function MembersPanel({ onInvite }: Props) {
  const { t } = useTranslation('team')
  // Undefined without a signed-in user. It is compared with member.userId, not with member.id,
  // which identifies the membership.
  const userId = useAppSelector(selectUser)?.id
  // One deletion serves all rows: a row passes its member to removal.ask, and the question is
  // rendered once, below the list. Without removal.question in the output, the click would have
  // nothing to show.
  const removal = useDeletion<TeamMember>({
    remove: teamService.removeTeamMember,
    title: t('confirmRemoveMember', 'Remove Team Member'),
    // An empty name counts as missing because of ||, so the question then names the email address.
    nameOf: ({ user }) => user.name || user.email,
    message: () => t('member.confirmRemove', 'Are you sure you want to remove this member?'),
    confirm: t('teams:members.removeMember', 'Remove Member'),
    deleted: t('teams:members.success.removed', 'Member removed successfully'),
    failed: t('teams:members.error.removeFailed', 'Failed to remove member'),
  })
  // A row gets onRemove only if the user is a manager and the row is not his own. For a manager
  // with the id 'u1' and the members 'u1' and 'u2', only the second row can be removed.
  return (
    <Panel
      title={t('teamMembers', 'Team Members')}
      action={
        <Button component={Link} to="/team/members" sx={flat}>
          {t('common:actions.viewAll', 'View All')}
        </Button>
      }
    >
      <Loaded reads={useTeamMembers()} failure="Failed to load team members">
        {(members) =>
          members.length === 0 ? (
            <EmptyState
              title={t('members.noMembers', 'No members yet')}
              message={t('members.inviteFirst', 'Invite your first team member')}
            />
          ) : (
            members.map((member) => (
              <Member
                key={member.id}
                member={member}
                onRemove={
                  onInvite && member.userId !== userId ? () => removal.ask(member) : undefined
                }
              />
            ))
          )
        }
      </Loaded>
      {removal.question}
    </Panel>
  )
}

/**
 * Roles without an entry yield undefined, which leaves their chip in the default colour.
 */
const chipColours: Partial<Record<TeamRole, ChipProps['color']>> = {
  OWNER: 'primary',
  ADMIN: 'secondary',
}

function Member({ member, onRemove }: { member: TeamMember; onRemove?: () => void }) {
  const { t } = useTranslation('team')
  // The role is lowercased for the translation key, so OWNER looks up 'role.owner', and the raw
  // role is shown if there is no translation. Inactive members stay in the list, marked by a
  // second chip.
  const { user, role, isActive } = member
  // With minWidth 0 the text column can shrink below its content, so a long address wraps instead
  // of pushing the actions out of the row.
  return (
    <Stack direction="row" sx={row}>
      <PersonAvatar {...user} />
      <Box sx={{ minWidth: 0, flexGrow: 1, overflowWrap: 'anywhere' }}>
        <Typography sx={{ fontWeight: 500 }}>{user.name || user.email}</Typography>
        <Typography variant="body2" color="textSecondary">
          {user.email}
        </Typography>
        <Stack direction="row" sx={{ gap: 0.5, mt: 0.5 }}>
          <Chip
            size="small"
            label={t(`role.${role.toLowerCase()}`, role)}
            color={chipColours[role]}
          />
          {!isActive && (
            <Chip
              size="small"
              variant="outlined"
              label={t('teams:members.terminatedAt', 'Terminated')}
            />
          )}
        </Stack>
      </Box>
      {onRemove && (
        <Box>
          <RowActions
            of={user.name || user.email}
            remove={{ onClick: onRemove, label: t('teams:members.removeMember', 'Remove Member') }}
          />
        </Box>
      )}
    </Stack>
  )
}

/** Not higher than the title beside it. */
const flat = { my: { xs: -1.75, sm: -1.25 }, mr: -1 }
/**
 * Each row draws the line above itself, except the first. The selector goes by element type, so
 * another div before the rows in the same parent would bring that line back.
 */
const row = {
  alignItems: 'center',
  gap: 1.5,
  py: 1.25,
  minHeight: 64,
  borderTop: 1,
  borderColor: 'divider',
  '&:first-of-type': { borderTop: 0 },
}
