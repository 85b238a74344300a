/*
 * Lets a manager change the role and the single permissions of one member. The dialog looks the
 * member up in the team's member list and shows either a read-only view for a manager or a form
 * for the others. The form remembers the permissions it started with, and a save sends the
 * difference from that snapshot, so role and flags travel together but untouched flags stay out of
 * the request. Choosing a role overwrites the flags with that role's defaults, after which they
 * can be adjusted one by one.
 */
import { Alert, Button, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { useController } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { z } from 'zod'
import { teamService } from '@/client/state/teamService'
import { Loaded } from '@/client/ui/loading/Loaded'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { SelectField } from '@/client/ui/forms/SelectField'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import {
  countOn,
  flagsOf,
  givenRoles,
  type MemberRights,
  rolePermissions,
  type TeamMember,
} from '@/contract/teams'
import { useTeamMembers } from '../teamQueries'
import { isRole, permissionField } from './memberFields'
import { PermissionEditor } from './PermissionEditor'
import { changedFlags } from './permissions'

type Props = { open: boolean; onClose: () => void; teamId: string; memberId: string }

/** Edits role and permissions of a member. Managers always have all permissions. */
export function EditMemberPermissionsDialog({ open, onClose, ...of }: Props) {
  const { t } = useTranslation('teams')
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      title={t('permissions.updatePermissions', 'Update Permissions')}
    >
      <MemberRightsOf {...of} onClose={onClose} />
    </ResponsiveDialog>
  )
}

/**
 * The forms mount inside `Loaded`, so they can take their starting values from a member that is
 * already there.
 */
function MemberRightsOf({ memberId, ...props }: Omit<Props, 'open'>) {
  return (
    <Loaded reads={useTeamMembers()} isFresh failure="Failed to load team members">
      {(members) => {
        // An id that matches nobody, such as the empty one passed while no member is chosen,
        // leaves the dialog body empty.
        const member = members.find(({ id }) => id === memberId)
        if (!member) return null
        // The `key` remounts the form for another member. Without it, the snapshot and the edited
        // fields of the previous member would stay in place.
        return member.role === 'MANAGER' ? (
          <ManagerRights member={member} onClose={props.onClose} />
        ) : (
          <RightsForm key={member.id} member={member} {...props} />
        )
      }}
    </Loaded>
  )
}

const Person = ({ member }: { member: TeamMember }) => (
  <div>
    <Typography sx={{ fontWeight: 500 }}>{member.name}</Typography>
    <Typography color="textSecondary">{member.email}</Typography>
  </div>
)

/**
 * Reuses the editor as a display: it is disabled and its `onChange` does nothing, so this branch
 * has no form and no save.
 */
function ManagerRights({ member, onClose }: { member: TeamMember; onClose: () => void }) {
  const { t } = useTranslation('team')
  return (
    <Stack sx={{ gap: 2 }}>
      <Alert severity="info">
        {t(
          'permissions.managerFullAccess',
          'Managers have full access to all team features. Their permissions cannot be modified.',
        )}
      </Alert>
      <Person member={member} />
      <PermissionEditor flags={flagsOf(member)} onChange={() => {}} disabled />
      <Button variant="outlined" onClick={onClose} sx={{ alignSelf: 'flex-end' }}>
        {t('common.close', 'Close')}
      </Button>
    </Stack>
  )
}

type FormProps = { member: TeamMember; teamId: string; onClose: () => void }

/**
 * Builds the form state for one member. Create and update both end in `send`, since either way the
 * request updates an existing member.
 */
function useRightsForm({ member, teamId, onClose }: FormProps) {
  const { t } = useTranslation('teams')
  // The initializer runs on the first render alone, so a refetch of the members doesn't move the
  // baseline. Suppose `canManageTasks` was false at opening, another manager grants it, and the
  // user then enables `canEditMotorcycles`. Compared with this snapshot, just the motorcycle flags
  // differ; compared with the refetched member, `canManageTasks: false` would be sent too and undo
  // the other change.
  const [opened] = useState(() => flagsOf(member))
  // Both parts are optional. If `permissions` is absent, the spread adds no key at all; if
  // present, it is reduced to the flags that differ from `opened`.
  const send = ({ permissions, ...data }: Partial<MemberRights>) =>
    teamService.updateMemberPermissions(teamId, member.id, {
      ...data,
      ...(permissions && { permissions: changedFlags(opened, permissions) }),
    })
  // A stored role that `isRole` doesn't know starts as RIDER, so the select has a valid value. The
  // permissions still start from the member's own flags, not from the RIDER defaults.
  return useRecordForm({
    schema: z.object({
      role: z.enum(givenRoles),
      permissions: permissionField(
        t('permissions.atLeastOne', 'At least one permission must be granted'),
      ),
    }),
    record: member,
    fields: {
      role: isRole(member.role) ? member.role : ('RIDER' as const),
      permissions: opened,
    },
    // The fields already have the shape that `send` takes, so nothing is converted.
    toDraft: (fields) => fields,
    service: { create: send, update: ({ data }) => send(data) },
    saved: t('members.success.permissionsUpdated', 'Permissions updated successfully'),
    failed: t('members.error.permissionsUpdateFailed', 'Failed to update permissions'),
    onSaved: onClose,
  })
}

function RightsForm(props: FormProps) {
  const { t } = useTranslation('teams')
  const form = useRightsForm(props)
  const role = useController({ control: form.control, name: 'role' })
  const { field } = useController({ control: form.control, name: 'permissions' })
  // guests can't sign in, so they can't become managers
  const roles = givenRoles.filter((value) => value !== 'MANAGER' || props.member.email)

  // Sets the role and its default permissions together, discarding flags toggled before. The
  // defaults button calls it with the current role, which resets the flags and keeps the role.
  function choose(next: string) {
    // The select hands over a plain string; this narrows it, so that the lookup in
    // `rolePermissions` can't come back undefined.
    if (!isRole(next)) return
    role.field.onChange(next)
    field.onChange(rolePermissions[next])
  }

  return (
    <RecordForm form={form} onCancel={props.onClose}>
      <Stack sx={{ gap: 2, mb: 2 }}>
        <Person member={props.member} />
        <SelectField
          label={t('members.role', 'Role')}
          value={role.field.value}
          disabled={form.isSaving}
          onChange={({ target }) => choose(target.value)}
          options={roles.map((value) => ({ value, label: t(`roles.${value}`) }))}
        />
        <Stack direction="row" sx={{ alignItems: 'center', justifyContent: 'space-between' }}>
          <Typography variant="h6" component="h3">
            {`${t('permissions.title', 'Permissions')} (${countOn(field.value)})`}
          </Typography>
          <Button onClick={() => choose(role.field.value)}>
            {t('team:permissions.useRoleDefaults', 'Use Role Defaults')}
          </Button>
        </Stack>
        <PermissionEditor
          flags={field.value}
          onChange={field.onChange}
          disabled={form.isSaving}
          error={form.formState.errors.permissions?.message}
        />
      </Stack>
    </RecordForm>
  )
}
