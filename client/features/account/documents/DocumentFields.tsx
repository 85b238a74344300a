/*
 * Holds the fields of a document in local state and hands them to onSave as one body built by
 * toBody. A file passes through choose, which checks it at once, and submit does the last checks
 * before saving. The request belongs to the parent, which reports back through isBusy, isUploading
 * and error.
 */
import { Stack } from '@mui/material'
import { type FormEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { SelectField } from '@/client/ui/SelectField'
import { TextField } from '@/client/ui/TextField'
import type { Document, DocumentDraft, DocumentType } from '@/contract/documents'
import { faultOf, toBody } from './documentFile'
import { FileChoice } from './FileChoice'

type Props = {
  /**
   * The id of the form element, by which a button outside of it can submit it through its form
   * attribute.
   */
  id: string
  documentToEdit?: Document
  isBusy: boolean
  isUploading: boolean
  /** Why the last attempt to save failed. */
  error: Error | null
  onSave: (body: FormData | DocumentDraft) => void
}

export function DocumentFields({ id, documentToEdit, isBusy, isUploading, error, onSave }: Props) {
  const { t } = useTranslation('documents')
  // The document only gives the initial values. Another document passed to a mounted form would
  // not change the fields, so the form has to be mounted anew for each one.
  const [title, setTitle] = useState(documentToEdit?.title ?? '')
  // The empty string stands for no choice yet and selects the disabled placeholder option.
  const [type, setType] = useState<DocumentType | ''>(documentToEdit?.type ?? '')
  const [notes, setNotes] = useState(documentToEdit?.notes ?? '')
  const [file, setFile] = useState<File>()
  const [fileError, setFileError] = useState<string>()

  // Keeps either a file or the reason against it, never both. A refused file also clears one
  // chosen earlier, so the form cannot save a file that is no longer shown; choosing nothing
  // clears both.
  function choose(chosen: File | undefined) {
    const fault = chosen && faultOf(chosen, t)
    setFileError(fault)
    setFile(fault ? undefined : chosen)
  }

  function submit(event: FormEvent) {
    // Without this the browser would submit the form itself and load the page again.
    event.preventDefault()
    setFileError(undefined)
    if (!title.trim() || !type) return console.log('Title and Type are required.')
    // Only a new document must have a file. When editing, toBody gets undefined for it and the
    // other fields are saved alone.
    if (!documentToEdit && !file)
      return setFileError(t('form.validation.fileRequired', 'Please select a file to upload.'))
    onSave(toBody({ title, type, notes }, file))
  }

  // Used when an error has an empty message, which would otherwise leave the bare prefix "Error:
  // ".
  const unknown = t('common:message.unknownError', 'An unknown error occurred')
  return (
    <Stack component="form" id={id} onSubmit={submit} sx={{ gap: 2 }}>
      <ErrorAlert error={error && t('form.errorPrefix', 'Error: ') + (error.message || unknown)} />
      <TextField
        label={t('form.labelTitle', 'Document Title')}
        required
        disabled={isBusy}
        value={title}
        onChange={({ target }) => setTitle(target.value)}
      />
      <SelectField
        label={t('form.labelType', 'Document Type')}
        required
        disabled={isBusy || !!documentToEdit}
        helperText={
          documentToEdit &&
          t('form.typeChangeDisabledHelper', 'Document type cannot be changed after creation.')
        }
        options={[
          { value: '', label: t('form.selectTypePlaceholder', 'Select Type...'), disabled: true },
          { value: 'LICENSE', label: t('types.LICENSE', 'License') },
          { value: 'INSURANCE', label: t('types.INSURANCE', 'Insurance') },
          { value: 'REGISTRATION', label: t('types.REGISTRATION', 'Registration') },
        ]}
        value={type}
        onChange={({ target }) => setType(target.value as DocumentType)} // one of the options
      />
      <TextField
        label={t('form.labelNotes', 'Notes (Optional)')}
        multiline
        rows={3}
        disabled={isBusy}
        value={notes}
        onChange={({ target }) => setNotes(target.value)}
      />
      <FileChoice
        isReplacing={!!documentToEdit}
        isBusy={isBusy}
        isUploading={isUploading}
        file={file}
        error={fileError}
        onChoose={choose}
      />
    </Stack>
  )
}
