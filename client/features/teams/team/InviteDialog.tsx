/*
 * Asks for an email address and sends an invitation to the team. The outer component supplies the
 * dialog, and the inner one holds the field and the request. A successful save closes the dialog
 * through onClose, as cancelling does. The member list is not refetched here, because an invited
 * person joins only by accepting.
 */
import { Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { z } from 'zod'
import { teamService } from '@/client/state/teamService'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { TextField } from '@/client/ui/forms/TextField'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import { onlyCreates } from '../onlyCreates'

type Props = { open: boolean; onClose: () => void }

/** Invites a rider with default permissions; only the email address is needed. */
export function InviteDialog({ open, onClose }: Props) {
  const { t } = useTranslation('team')
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      title={t('invite.title', 'Invite Team Member')}
      maxWidth="xs"
    >
      <InviteForm onClose={onClose} />
    </ResponsiveDialog>
  )
}

function InviteForm({ onClose }: Pick<Props, 'onClose'>) {
  const { t } = useTranslation('team')
  // The schema requires only that the address is not blank; it does not check its form. The
  // service is wrapped by onlyCreates, since an invitation has no update to go with it.
  const form = useRecordForm({
    schema: z.object({
      email: z.string().trim().min(1, t('invite.emailRequired', 'Email is required')),
    }),
    fields: { email: '' },
    // The role is fixed, as the form has no field for it. Without "as const" its type would widen
    // to string.
    toDraft: ({ email }) => ({ email: email.trim(), role: 'RIDER' as const }),
    service: onlyCreates(teamService.inviteTeamMember),
    saved: t('teams:invitations.success.sent', 'Invitation sent successfully'),
    failed: t('invite.failed', 'Failed to send invitation'),
    onSaved: onClose,
  })
  return (
    <RecordForm
      form={form}
      onCancel={onClose}
      saveLabel={t('teams:invitations.inviteButton', 'Send Invitation')}
      isDisabled={!form.watch('email')}
    >
      <Stack sx={{ gap: 2, mb: 2 }}>
        <Typography color="textSecondary">
          {t('invite.description', 'Enter the email address of the person you want to invite')}
        </Typography>
        <TextField
          type="email"
          label={t('invite.emailLabel', 'Email Address')}
          // eslint-disable-next-line jsx-a11y/no-autofocus -- the dialog was opened to type it
          autoFocus
          error={form.formState.errors.email?.message}
          {...form.register('email')}
        />
      </Stack>
    </RecordForm>
  )
}
