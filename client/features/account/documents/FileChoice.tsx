/*
 * Lets the user pick one file and shows the choice, the progress of the upload and an error. The
 * choice is not kept here: it goes up through `onChoose` and comes back as `file`, so the parent
 * decides what is displayed. The browser's own input is hidden, and the visible button opens it
 * through a ref.
 */
import AttachFile from '@mui/icons-material/AttachFile'
import { Button, LinearProgress, Stack, Typography } from '@mui/material'
import { type ChangeEvent, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { largestDocument } from '@/contract/documents'
import { ALLOWED_DOCUMENT_MIME_TYPES } from './documentFile'

type Props = {
  /** Whether a stored file will be replaced. */
  isReplacing: boolean
  /**
   * Blocks the button, and shows a progress bar in place of the file's name and size.
   */
  isUploading: boolean
  file: File | undefined
  /**
   * Shown whether or not there is a `file`, so a refused choice can be explained without keeping
   * it.
   */
  error: string | undefined
  /**
   * Receives undefined when the input holds no file, so the parent must accept an empty choice.
   */
  onChoose: (file: File | undefined) => void
}

export function FileChoice({ isReplacing, isUploading, file, error, onChoose }: Props) {
  const { t } = useTranslation('documents')
  const picker = useRef<HTMLInputElement>(null)
  // Also the accessible name of the hidden input, by which the tests find it.
  const title = isReplacing
    ? t('form.fileSectionTitleEdit', 'Replace File (Optional)')
    : t('form.fileSectionTitleCreate', 'Upload File *')

  function choose({ target }: ChangeEvent<HTMLInputElement>) {
    // Must come before the reset below, which empties `files`. The `File` handed on stays usable.
    onChoose(target.files?.[0])
    target.value = '' // otherwise choosing the same file again fires no event
  }

  return (
    <Stack sx={{ gap: 1 }}>
      <Typography variant="subtitle2" component="p">
        {title}
      </Typography>
      <input
        ref={picker}
        type="file"
        hidden
        aria-label={title}
        accept={ALLOWED_DOCUMENT_MIME_TYPES.join(',')}
        onChange={choose}
      />
      <Button
        variant="outlined"
        startIcon={<AttachFile />}
        disabled={isUploading}
        onClick={() => picker.current?.click()}
      >
        {isUploading
          ? t('form.buttonProcessing', 'Uploading...')
          : file
            ? t('form.buttonChangeFile', 'Change File')
            : t('form.buttonSelectFile', 'Select File')}
      </Button>
      {isUploading && <LinearProgress aria-label={t('form.buttonProcessing', 'Uploading...')} />}
      {file && !isUploading && (
        <Typography sx={{ overflowWrap: 'anywhere' }}>
          {t('form.selectedFileText', 'Selected: {{fileName}} ({{fileSizeMB}} MB)', {
            fileName: file.name,
            fileSizeMB: (file.size / 1024 / 1024).toFixed(2),
          })}
        </Typography>
      )}
      {error && (
        <Typography role="alert" color="error">
          {error}
        </Typography>
      )}
      <Typography variant="caption" color="text.secondary">
        {isReplacing
          ? t(
              'form.helperTextEdit',
              'Optional. Select a new file to replace the existing one. Max {{maxSize}}MB. Allowed types: JPG, PNG, PDF.',
              { maxSize: largestDocument },
            )
          : t(
              'form.helperTextCreate',
              'Required. Max {{maxSize}}MB. Allowed types: JPG, PNG, PDF.',
              { maxSize: largestDocument },
            )}
      </Typography>
    </Stack>
  )
}
