import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { complain } from '@/client/api/log'
import { ConfirmationDialog } from '@/client/ui/ConfirmationDialog'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { LoadingState } from '@/client/ui/LoadingState'
import { PageHeader } from '@/client/ui/PageHeader'
import type { Document } from '@/contract/documents'
import { useDeleteDocument, useDocuments } from '../documentService'
import { Section } from '../form/Section'
import { DocumentDetailDialog } from './DocumentDetailDialog'
import { DocumentFormDialog } from './DocumentFormDialog'
import { DocumentGrid } from './DocumentGrid'

export default function Documents() {
  const { t, i18n } = useTranslation('documents')
  const documents = useDocuments()
  const [isFormOpen, setFormOpen] = useState(false)
  const [documentToEdit, setDocumentToEdit] = useState<Document>()
  const [viewed, setViewed] = useState({ id: '', isOpen: false })
  const [idToDelete, setIdToDelete] = useState<string>()
  const title = t('pageTitle', 'My Documents')
  const upload = t('uploadButton', 'Upload New Document').toLocaleUpperCase(i18n.language)

  function openForm(document?: Document) {
    setDocumentToEdit(document)
    setFormOpen(true)
  }

  return (
    <>
      <PageHeader
        label={t('heroLabel', 'DOCUMENTS')}
        title={title}
        subtitle={t(
          'pageSubtitle',
          'Manage your racing licenses, insurance, and registration documents',
        )}
        actionButton={{ text: `+ ${upload}`, onClick: () => openForm() }}
      />
      {documents.isPending ? (
        <LoadingState />
      ) : documents.data ? (
        <Section title={title}>
          <DocumentGrid
            documents={documents.data}
            onView={(id) => setViewed({ id, isOpen: true })}
            onEdit={openForm}
            onDelete={setIdToDelete}
          />
        </Section>
      ) : (
        <ErrorAlert
          error={t('fetchErrorPrefix', 'Error fetching documents: ') + documents.error.message}
          onRetry={documents.refetch}
        />
      )}
      <DocumentFormDialog
        open={isFormOpen}
        onClose={() => setFormOpen(false)}
        documentToEdit={documentToEdit}
      />
      <DocumentDetailDialog
        open={viewed.isOpen}
        documentId={viewed.id}
        onClose={() => setViewed({ ...viewed, isOpen: false })}
      />
      <DeleteDocumentDialog documentId={idToDelete} onClose={() => setIdToDelete(undefined)} />
    </>
  )
}

type DeleteProps = { documentId: string | undefined; onClose: () => void }

function DeleteDocumentDialog({ documentId, onClose }: DeleteProps) {
  const { t } = useTranslation('documents')
  const { enqueueSnackbar } = useSnackbar()
  const remove = useDeleteDocument()

  async function confirm() {
    try {
      await remove.mutateAsync(documentId!)
      enqueueSnackbar(t('deleteSuccess', 'Document deleted successfully'), { variant: 'success' })
    } catch (error) {
      complain('Failed to delete document:', error)
      const reason =
        (error instanceof Error && error.message) ||
        t('common:message.unknownError', 'An unknown error occurred')
      const text = t('deleteErrorPrefix', 'Error deleting document: ') + reason
      enqueueSnackbar(text, { variant: 'error' })
    }
    onClose()
  }

  return (
    <ConfirmationDialog
      open={!!documentId}
      onClose={onClose}
      onConfirm={() => void confirm()}
      title={t('common:dialog.confirmDeletionTitle', 'Confirm Deletion')}
      message={t(
        'deleteConfirmMessage',
        'Are you sure you want to delete this document? This action cannot be undone.',
      )}
      confirmText={t('common:button.delete', 'Delete')}
      isLoading={remove.isPending}
    />
  )
}
