/*
 * Edits the name and description of one team in a dialog. The row from the list fills the form,
 * and the form hook gets the schema, the conversion to a draft and the update call. Cancel,
 * dismissal and a successful save all end in the same onClose, so the parent decides when the
 * dialog goes away.
 */
import { Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { z } from 'zod'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { TextField } from '@/client/ui/forms/TextField'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import type { AdminTeamRow } from '@/contract/admin'
import { longestDescription } from '@/contract/lengths'
import type { TeamDraft } from '@/contract/teams'
import { adminTeamService } from '../adminTeamService'

type Props = { team: AdminTeamRow; onClose: () => void }

/**
 * Both fields are plain strings with no minimum length, so an empty description passes and is
 * dealt with in toDraft.
 */
const schema = z.object({ name: z.string(), description: z.string() })

/**
 * An emptied text field yields '', which is sent as null; 'Evening group' is sent unchanged.
 */
const toDraft = ({ name, description }: z.infer<typeof schema>): TeamDraft => ({
  name,
  description: description || null,
})

export function EditTeamDialog({ team, onClose }: Props) {
  const { t } = useTranslation('admin')
  // The default replaces only an undefined description, so that the text field starts with a
  // string.
  const { name, description = '' } = team
  const form = useRecordForm({
    schema,
    record: team,
    fields: { name, description },
    toDraft,
    service: { update: adminTeamService.update },
    saved: t('teamManagement.saved', 'Team saved'),
    failed: t('teamManagement.saveFailed', 'Failed to update team'),
    onSaved: onClose,
  })

  return (
    <ResponsiveDialog open onClose={onClose} title={t('teamManagement.editTeam', 'Edit Team')}>
      <RecordForm form={form} onCancel={onClose}>
        <Stack spacing={2} sx={{ mb: 2 }}>
          <TextField
            label={t('teamManagement.fields.name', 'Team Name')}
            slotProps={{ htmlInput: { maxLength: 100 } }}
            {...form.register('name')}
          />
          <TextField
            label={t('teamManagement.fields.description', 'Description')}
            multiline
            rows={3}
            slotProps={{ htmlInput: { maxLength: longestDescription } }}
            {...form.register('description')}
          />
        </Stack>
      </RecordForm>
    </ResponsiveDialog>
  )
}
