/*
 * Shows members as table rows or, in the compact layout, as cards, with the same date, role, chips
 * and actions in both. The small helpers at the top turn a member into those pieces, so that
 * `columns` and `renderCard` can't drift apart. The table filters nothing by status:
 * `isTerminated` selects wording and date, and the caller has to pass matching members. Row
 * actions depend on the callbacks, which the caller leaves out for users without the right to
 * manage.
 */
import ManageAccounts from '@mui/icons-material/ManageAccounts'
import PersonRemove from '@mui/icons-material/PersonRemove'
import { Chip, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { TeamFlag, TeamMember } from '@/contract/teams'
import { englishDay } from '../teamDates'

type Props = {
  members: TeamMember[]
  /**
   * Switches the date column and the empty message between joining and leaving.
   */
  isTerminated: boolean
  /** Undefined for users who are not managers. */
  onEdit?: (id: string) => void
  /**
   * Needed together with `onEdit`: the actions column appears for `onEdit`, but its buttons
   * require both.
   */
  onTerminate?: (id: string) => void
  /**
   * The user's id, compared with a member's `userId` and not with the member's own `id`.
   */
  ownId?: string
  /** Whether the user may leave: there must be another manager. */
  mayLeave?: boolean
}

/**
 * `own` gathers `ownId` and `mayLeave`, which matter just for the user's own row.
 */
export function TeamMembersTable({ members, isTerminated, onEdit, onTerminate, ...own }: Props) {
  const { t } = useTranslation('teams')
  const dateLabel = isTerminated
    ? t('members.terminatedAt', 'Terminated')
    : t('members.joinedAt', 'Joined')
  const dateOf = ({ terminatedAt, joinedAt }: TeamMember) =>
    englishDay(isTerminated ? terminatedAt : joinedAt)
  // The raw role is the fallback text, so a role without a translation still shows something.
  const roleOf = ({ role }: TeamMember) => <Chip size="small" label={t(`roles.${role}`, role)} />
  const isOwn = ({ userId }: TeamMember) => userId === own.ownId
  // Returns no buttons unless both callbacks are given. Removing is offered on each row except the
  // user's own when `mayLeave` is false. With a single manager, `mayLeave` is 1 > 1, so false:
  // that manager's row keeps "Edit Permissions" alone, while other rows also get "Terminate
  // Member". With two managers, the own row gets "Leave Team".
  const actionsOf = (member: TeamMember) =>
    onEdit &&
    onTerminate && (
      <RowActions
        others={[
          {
            label: t('members.editPermissions', 'Edit Permissions'),
            icon: <ManageAccounts fontSize="small" />,
            onClick: () => onEdit(member.id),
          },
        ]}
        remove={
          isOwn(member) && !own.mayLeave
            ? undefined
            : {
                label: isOwn(member)
                  ? t('leaveTeam', 'Leave Team')
                  : t('members.terminateMember', 'Terminate Member'),
                icon: <PersonRemove fontSize="small" />,
                // Leaving and terminating share this callback; the dialog it opens tells them
                // apart again by the user's id.
                onClick: () => onTerminate(member.id),
              }
        }
      />
    )

  return (
    <ResponsiveTable
      data={members}
      keyExtractor={({ id }) => id}
      enableViewToggle={false}
      emptyMessage={
        isTerminated
          ? t('empty.noTerminated', 'Nobody has left the team')
          : t('empty.noMembers', 'No team members found')
      }
      columns={[
        { id: 'name', label: t('members.name', 'Name') },
        { id: 'email', label: t('members.email', 'Email') },
        { id: 'role', label: t('members.role', 'Role'), format: (_, member) => roleOf(member) },
        { id: 'date', label: dateLabel, format: (_, member) => dateOf(member) },
        {
          id: 'permissions',
          label: t('members.permissions', 'Permissions'),
          tabletHidden: true,
          // Ignores the cell value, as the chips draw on several flags of the member.
          format: (_, member) => <PermissionChips member={member} />,
        },
        ...(onEdit
          ? [
              {
                id: 'actions',
                label: t('common.actions', 'Actions'),
                align: 'right' as const,
                format: (_: unknown, member: TeamMember) => actionsOf(member),
              },
            ]
          : []),
      ]}
      renderCard={(member) => (
        <MobileCard
          title={member.name}
          subtitle={member.email}
          status={{ label: t(`roles.${member.role}`, member.role) }}
          actions={actionsOf(member)}
        >
          {`${dateLabel}: ${dateOf(member)}`}
          <PermissionChips member={member} />
        </MobileCard>
      )}
    />
  )
}

/** The most informative permissions come first, as only three are shown. */
const summary: [TeamFlag, string][] = [
  ['canViewSessions', 'Sessions'],
  ['canViewMotorcycles', 'Motorcycles'],
  ['canManageTasks', 'Tasks'],
  ['canManageCalendar', 'Calendar'],
  ['canViewRaceStrategy', 'Strategy'],
]

/**
 * Filters before it cuts, so a missing permission makes room for the next one. With all five
 * granted, the chips are Sessions, Motorcycles and Tasks; without `canViewMotorcycles`, they are
 * Sessions, Tasks and Calendar. Further permissions are not hinted at, and a member with none of
 * the five gets no chips.
 */
const PermissionChips = ({ member }: { member: TeamMember }) => (
  <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 0.5, my: 0.5 }}>
    {summary
      .filter(([flag]) => member[flag])
      .slice(0, 3)
      .map(([flag, label]) => (
        <Chip key={flag} size="small" variant="outlined" label={label} />
      ))}
  </Stack>
)
