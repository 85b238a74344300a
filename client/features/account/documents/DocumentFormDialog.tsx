/*
 * Creates or edits a document in a dialog; whether a document is passed decides which. The values
 * go from the fields through the schema, which checks them, and through toDraft, which shapes them
 * for documentService. useRecordForm ties these together and gets onClose as its onSaved, while
 * the file has a controller of its own because FileChoice is not a registered input.
 */
import { Stack } from '@mui/material'
import { useController } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { z } from 'zod'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import { type Document, type DocumentType, documentTypes } from '@/contract/documents'
import { documentService } from '../documentService'
import { faultOf } from './documentFile'
import { FileChoice } from './FileChoice'

type Props = { open: boolean; onClose: () => void; documentToEdit?: Document }

export function DocumentFormDialog({ open, onClose, documentToEdit }: Props) {
  const { t } = useTranslation('documents')
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      maxWidth="xs"
      title={
        documentToEdit
          ? t('form.titleEdit', 'Edit Document')
          : t('form.titleCreate', 'Upload New Document')
      }
    >
      <DocumentForm document={documentToEdit} onClose={onClose} />
    </ResponsiveDialog>
  )
}

/**
 * The values as the fields hold them: type may still be empty, and notes are text even where the
 * document has null.
 */
type Fields = { title: string; type: string; notes: string; file?: File }

/**
 * Notes of blanks only become null, so "  " is stored as no notes. The file stays undefined if
 * none was chosen, and documentService then sends JSON instead of FormData.
 */
const toDraft = ({ title, type, notes, file }: Fields) => ({
  title: title.trim(),
  type: type as DocumentType, // `documentType` is one of the options: the schema has checked it
  notes: notes.trim() || null,
  file,
})

/**
 * The schema is built within a hook because its messages are translated. isNew decides whether a
 * missing file is an error.
 */
function useSchema(isNew: boolean): z.ZodType<Fields, Fields> {
  const { t } = useTranslation('documents')
  const missing = t('form.validation.fileRequired', 'Please select a file to upload.')
  return z.object({
    title: z.string().trim().min(1, t('form.validation.titleRequired', 'Title is required.')),
    type: z.string().min(1, t('form.validation.typeRequired', 'Document Type is required.')),
    notes: z.string(),
    file: z
      .instanceof(File)
      .optional()
      .superRefine((file, check) => {
        // A chosen file is checked in both cases. Without one, a new document gets the message
        // about the missing file, while an existing one passes, as it can be saved without a new
        // file.
        const message = file ? faultOf(file, t) : isNew ? missing : undefined
        if (message) check.addIssue({ code: 'custom', message })
      }),
  })
}

function DocumentForm({ document, onClose }: { document?: Document; onClose: () => void }) {
  const { t } = useTranslation('documents')
  // The record is undefined for a new document; the same condition selects the schema, the message
  // for a failure and the label of the button.
  const form = useRecordForm({
    schema: useSchema(!document),
    record: document,
    fields: {
      title: document?.title ?? '',
      type: document?.type ?? '',
      notes: document?.notes ?? '',
    },
    toDraft,
    service: documentService,
    saved: t('saveSuccess', 'Document saved'),
    failed: document
      ? t('form.updateFailed', 'Failed to update document')
      : t('form.createFailed', 'Failed to create document'),
    onSaved: onClose,
  })
  const { errors } = form.formState
  const file = useController({ control: form.control, name: 'file' })

  // Stores the choice first and then validates that field alone, so a fault shows at once and not
  // only on saving. In the other order the previous file would be checked.
  function choose(chosen: File | undefined) {
    file.field.onChange(chosen)
    void form.trigger('file')
  }

  // The type of an existing document is shown from the record and not registered, so the select
  // cannot change the form's value. A refused file is hidden from FileChoice, but the form still
  // holds it, so the validation goes on failing until another choice is made.
  return (
    <RecordForm
      form={form}
      onCancel={onClose}
      saveLabel={
        document
          ? t('form.buttonSaveChanges', 'Save Changes')
          : t('uploadButton', 'Upload New Document')
      }
    >
      <Stack sx={{ gap: 2, mb: 2 }}>
        <TextField
          label={t('form.labelTitle', 'Document Title')}
          required
          error={errors.title?.message}
          {...form.register('title')}
        />
        <SelectField
          label={t('form.labelType', 'Document Type')}
          required
          error={errors.type?.message}
          helperText={
            document &&
            t('form.typeChangeDisabledHelper', 'Document type cannot be changed after creation.')
          }
          options={[
            { value: '', label: t('form.selectTypePlaceholder', 'Select Type...'), disabled: true },
            ...documentTypes.map((type) => ({ value: type, label: t(`types.${type}`) })),
          ]}
          {...(document ? { value: document.type, disabled: true } : form.register('type'))}
        />
        <TextField
          label={t('form.labelNotes', 'Notes (Optional)')}
          multiline
          rows={3}
          {...form.register('notes')}
        />
        <FileChoice
          isReplacing={!!document}
          isUploading={form.isSaving && !!file.field.value}
          file={errors.file ? undefined : file.field.value}
          error={errors.file?.message}
          onChoose={choose}
        />
      </Stack>
    </RecordForm>
  )
}
