/*
 * Asks for a name and creates a guest rider with it in the given team. The outer component
 * supplies the dialog around an inner form, which does the validation and saving. After a
 * successful save the caller is told first and then the dialog closes; cancelling just closes it.
 */
import { Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { z } from 'zod'
import { teamService } from '@/client/state/teamService'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { TextField } from '@/client/ui/forms/TextField'
import { longestName } from '@/contract/users'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import { onlyCreates } from './onlyCreates'

/**
 * onGuestCreated is optional; GuestRiderButton, for one, leaves it out.
 */
type Props = { open: boolean; onClose: () => void; onGuestCreated?: () => void; teamId: string }

/** Adds a guest rider: a team member without an account. */
export function GuestRiderDialog({ open, onClose, onGuestCreated, teamId }: Props) {
  const { t } = useTranslation('enduranceRaces')
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      title={t('guestRider.createTitle', 'Create Guest Rider')}
      maxWidth="xs"
    >
      <GuestForm {...{ onClose, onGuestCreated, teamId }} />
    </ResponsiveDialog>
  )
}

/**
 * The form's state lives here, inside the dialog's content, and so lasts only as long as that
 * content stays mounted.
 */
function GuestForm({ onClose, onGuestCreated, teamId }: Omit<Props, 'open'>) {
  const { t } = useTranslation('enduranceRaces')
  // The schema trims before it measures, so a name of nothing but spaces is refused like an empty
  // one. The service has only a create call, since this form never edits an existing guest.
  const form = useRecordForm({
    schema: z.object({
      name: z
        .string()
        .trim()
        .min(1, t('guestRider.validation.nameRequired', 'Rider name is required')),
    }),
    fields: { name: '' },
    // Trims by itself, so the draft is the same for typed and for parsed values: " abc " becomes
    // "abc" either way.
    toDraft: ({ name }) => ({ name: name.trim() }),
    service: onlyCreates((draft: { name: string }) => teamService.createGuestRider(teamId, draft)),
    failed: t('guestRider.error.createFailed', 'Failed to create guest rider'),
    // Runs after a successful save. onGuestCreated comes before onClose, so a caller can react
    // before it is asked to close the dialog.
    onSaved() {
      onGuestCreated?.()
      onClose()
    },
  })
  return (
    <RecordForm
      form={form}
      onCancel={onClose}
      saveLabel={t('guestRider.createButton', 'Create Guest Rider')}
    >
      <Stack sx={{ gap: 2, mb: 2 }}>
        <Typography color="textSecondary">
          {t(
            'guestRider.description',
            'Create a temporary guest rider for one-off or substitute participation. Guest riders cannot log in but can be assigned to race strategies.',
          )}
        </Typography>
        <TextField
          label={t('guestRider.nameLabel', 'Rider Name')}
          placeholder={t('guestRider.namePlaceholder', 'e.g., John Substitute')}
          helperText={t('guestRider.nameHelp', 'Full name of the guest rider')}
          required
          // eslint-disable-next-line jsx-a11y/no-autofocus -- the dialog was opened to type it
          autoFocus
          slotProps={{ htmlInput: { maxLength: longestName } }}
          error={form.formState.errors.name?.message}
          {...form.register('name')}
        />
      </Stack>
    </RecordForm>
  )
}
