/*
 * Collects an email address, a role and permissions, and sends them as an invitation. The form
 * starts as a RIDER with that role's default permissions; picking another role replaces the
 * permissions, and the checkboxes can then refine them. Validation asks for an `@` in the address
 * and at least one permission. The service is wrapped by `onlyCreates`, as an invitation is sent
 * from here but not edited, and the dialog's `onClose` doubles as the form's save callback.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import {
  Accordion,
  AccordionDetails,
  AccordionSummary,
  Chip,
  Stack,
  Typography,
} from '@mui/material'
import { useController } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { z } from 'zod'
import { teamService } from '@/client/state/teamService'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import { countOn, invitedRoles, rolePermissions } from '@/contract/teams'
import { onlyCreates } from '../onlyCreates'
import { permissionField } from './memberFields'
import { PermissionEditor } from './PermissionEditor'

type Props = { open: boolean; onClose: () => void }

/** Invites a member by email, with role and permissions. */
export function InviteTeamMemberDialog({ open, onClose }: Props) {
  const { t } = useTranslation('teams')
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      title={t('invitations.inviteMember', 'Invite Member')}
    >
      <InvitationForm onClose={onClose} />
    </ResponsiveDialog>
  )
}

/**
 * Takes the dialog's `onClose` as `onSaved`. Validation messages are translated here, inside the
 * hook, because the schema needs `t` and therefore can't be a module constant.
 */
function useInvitationForm(onSaved: () => void) {
  const { t } = useTranslation('teams')
  // The address is trimmed before the check, so blanks alone count as missing: three spaces become
  // an empty text without an `@` and give the "required" message. The role has to be one of
  // `invitedRoles`, and the starting permissions have to match the starting role, as `choose` runs
  // on a change of role and not at the start.
  return useRecordForm({
    schema: z.object({
      email: z
        .string()
        .trim()
        .includes('@', {
          error: t('invitations.error.emailRequired', 'Email address is required'),
        }),
      role: z.enum(invitedRoles),
      permissions: permissionField(
        t('permissions.atLeastOne', 'At least one permission must be granted'),
      ),
    }),
    fields: { email: '', role: 'RIDER' as const, permissions: rolePermissions.RIDER },
    // Trims the address once more, so that the request doesn't depend on whether the form passes
    // on raw or validated values: " rider@team " is sent as "rider@team". Role and permissions
    // pass through unchanged.
    toDraft: ({ email, ...rights }) => ({ email: email.trim(), ...rights }),
    service: onlyCreates(teamService.inviteTeamMember),
    saved: t('invitations.success.sent', 'Invitation sent successfully'),
    failed: t('invitations.error.sendFailed', 'Failed to send invitation'),
    onSaved,
  })
}

function InvitationForm({ onClose }: Pick<Props, 'onClose'>) {
  const { t } = useTranslation('teams')
  const form = useInvitationForm(onClose)
  const { errors } = form.formState
  // Role and permissions are controlled fields, because `choose` sets both from code and the
  // permissions are an object edited through many checkboxes. The email is a single native input,
  // so `register` is enough for it.
  const role = useController({ control: form.control, name: 'role' })
  const permissions = useController({ control: form.control, name: 'permissions' })

  // Keeps role and permissions in step. Picking a role after ticking single permissions replaces
  // those ticks with the role's defaults.
  function choose(next: string) {
    // `find` turns the select's plain string into a typed role. A value outside `invitedRoles`
    // leaves both fields as they are.
    const known = invitedRoles.find((one) => one === next)
    if (!known) return
    role.field.onChange(known)
    permissions.field.onChange(rolePermissions[known])
  }

  return (
    <RecordForm
      form={form}
      onCancel={onClose}
      saveLabel={t('invitations.inviteButton', 'Send Invitation')}
    >
      <Stack sx={{ gap: 2, mb: 2 }}>
        <TextField
          type="email"
          required
          label={t('invitations.email', 'Email Address')}
          // eslint-disable-next-line jsx-a11y/no-autofocus -- the dialog was opened to type it
          autoFocus
          error={errors.email?.message}
          {...form.register('email')}
        />
        <SelectField
          label={t('invitations.role', 'Role')}
          value={role.field.value}
          onChange={({ target }) => choose(target.value)}
          options={invitedRoles.map((value) => ({ value, label: t(`roles.${value}`) }))}
          helperText={t(`roles.descriptions.${role.field.value}`)}
        />
        <Accordion defaultExpanded disableGutters variant="outlined">
          <AccordionSummary expandIcon={<ExpandMore />}>
            <Typography sx={{ mr: 1 }}>{t('permissions.title', 'Permissions')}</Typography>
            <Chip
              size="small"
              label={`${countOn(permissions.field.value)} ${t('common.selected', 'selected')}`}
            />
          </AccordionSummary>
          <AccordionDetails>
            <PermissionEditor
              flags={permissions.field.value}
              onChange={permissions.field.onChange}
              disabled={form.isSaving}
              hasDescriptions
              error={errors.permissions?.message}
            />
          </AccordionDetails>
        </Accordion>
      </Stack>
    </RecordForm>
  )
}
