import { Button } from '@mui/material'
import { useId } from 'react'
import { useTranslation } from 'react-i18next'
import { ResponsiveDialog } from '@/client/ui/ResponsiveDialog'
import type { Document, DocumentDraft } from '@/contract/documents'
import { useCreateDocument, useUpdateDocument } from '../documentService'
import { DocumentFields } from './DocumentFields'

type Props = { open: boolean; onClose: () => void; documentToEdit?: Document }

/** Uploads a new document, or changes one. */
export function DocumentFormDialog({ open, onClose, documentToEdit }: Props) {
  const { t } = useTranslation('documents')
  const formId = useId()
  const create = useCreateDocument()
  const update = useUpdateDocument()
  const isBusy = create.isPending || update.isPending
  const isUploading =
    create.isPending || (update.isPending && update.variables.documentData instanceof FormData)

  function close() {
    if (isBusy) return
    create.reset()
    update.reset()
    onClose()
  }

  async function save(documentData: FormData | DocumentDraft) {
    try {
      if (documentToEdit) await update.mutateAsync({ id: documentToEdit.id, documentData })
      else await create.mutateAsync(documentData as FormData) // there is none without a file
      onClose()
    } catch (error) {
      console.error('Mutation failed:', error)
    }
  }

  return (
    <ResponsiveDialog
      open={open}
      onClose={close}
      maxWidth="xs"
      title={
        documentToEdit
          ? t('form.titleEdit', 'Edit Document')
          : t('form.titleCreate', 'Upload New Document')
      }
      actions={
        <>
          <Button variant="outlined" disabled={isBusy} onClick={close}>
            {t('common:button.cancel', 'Cancel')}
          </Button>
          <Button type="submit" form={formId} variant="contained" loading={isBusy}>
            {documentToEdit
              ? t('form.buttonSaveChanges', 'Save Changes')
              : t('uploadButton', 'Upload New Document')}
          </Button>
        </>
      }
    >
      <DocumentFields
        id={formId}
        documentToEdit={documentToEdit}
        isBusy={isBusy}
        isUploading={isUploading}
        error={create.error ?? update.error}
        onSave={(body) => void save(body)}
      />
    </ResponsiveDialog>
  )
}
