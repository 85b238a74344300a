/*
 * Shows a dialog whose form creates a team. The outer component supplies the frame and title, and
 * the inner one holds the input, its rules and the saving. After a save, the team is fetched into
 * the store again and onClose is called, while cancelling only calls onClose. The parent owns the
 * open flag.
 */
import { Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { z } from 'zod'
import { useAppDispatch } from '@/client/state/store'
import { teamService } from '@/client/state/teamService'
import { fetchTeam } from '@/client/state/teamSlice'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { TextField } from '@/client/ui/forms/TextField'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import { longestDescription } from '@/contract/lengths'

type Props = { open: boolean; onClose: () => void }

export function CreateTeamDialog({ open, onClose }: Props) {
  const { t } = useTranslation('team')
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      title={t('create.title', 'Create New Team')}
      maxWidth="xs"
    >
      <TeamForm onClose={onClose} />
    </ResponsiveDialog>
  )
}

function TeamForm({ onClose }: Pick<Props, 'onClose'>) {
  const { t } = useTranslation('team')
  const dispatch = useAppDispatch()
  // The name is trimmed before its length is checked, so a name of spaces counts as missing, and
  // outer spaces don't count towards the 100 characters. The limit for the description is set on
  // its input instead.
  const form = useRecordForm({
    schema: z.object({
      name: z
        .string()
        .trim()
        .min(1, t('create.nameRequired', 'Team name is required'))
        .max(
          100,
          t('teams:validation.teamNameTooLong', 'Team name must be at most 100 characters'),
        ),
      description: z.string(),
    }),
    fields: { name: '', description: '' },
    // A name typed as ' Night Shift ' becomes 'Night Shift', and a description of nothing but
    // spaces becomes null rather than an empty text.
    toDraft: ({ name, description }) => ({
      name: name.trim(),
      description: description.trim() || null,
    }),
    service: { create: teamService.createTeam, update: teamService.updateTeam },
    failed: t('create.failed', 'Failed to create team'),
    // The fetch is not awaited, so onClose is called while the team is still being read.
    onSaved() {
      void dispatch(fetchTeam())
      onClose()
    },
  })
  // Watching the name renders the form again as it changes, which enables the button at the first
  // character that is not a space.
  return (
    <RecordForm
      form={form}
      onCancel={onClose}
      saveLabel={t('create.button', 'Create Team')}
      isDisabled={!form.watch('name').trim()}
    >
      <Stack sx={{ gap: 2, mb: 2 }}>
        <Typography color="textSecondary">
          {t('create.description', 'Enter the details for your new team')}
        </Typography>
        <TextField
          label={t('teams:teamName', 'Team Name')}
          required
          // eslint-disable-next-line jsx-a11y/no-autofocus -- the dialog was opened to type it
          autoFocus
          error={form.formState.errors.name?.message}
          {...form.register('name')}
        />
        <TextField
          label={t('create.descriptionLabel', 'Description (optional)')}
          multiline
          rows={3}
          slotProps={{ htmlInput: { maxLength: longestDescription } }}
          {...form.register('description')}
        />
        <Typography color="textSecondary">
          {t(
            'dataSharing:teamSees.founding',
            'Your team will see your motorcycles, setups, tires, spare parts and tracks.',
          )}
        </Typography>
      </Stack>
    </RecordForm>
  )
}
