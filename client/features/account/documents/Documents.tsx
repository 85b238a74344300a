/*
 * Lists the documents as cards and holds the state of the dialogs around them. `useDocuments`
 * feeds `Screen`, which passes the loaded documents to the render function below it. A card only
 * reports a click through its callbacks; these set the state here, and the form, the detail view
 * and the deletion question follow it. The form and the detail view stay mounted beside the list
 * even while they are closed.
 */
import FolderOpen from '@mui/icons-material/FolderOpen'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { InfiniteScrollCards } from '@/client/ui/tables/InfiniteScrollCards'
import { Screen } from '@/client/ui/screen/Screen'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { Document } from '@/contract/documents'
import { documentService, useDocuments } from '../documentService'
import { DocumentCard } from './DocumentCard'
import { DocumentDetailDialog } from './DocumentDetailDialog'
import { DocumentFormDialog } from './DocumentFormDialog'

export default function Documents() {
  const { t, i18n } = useTranslation('documents')
  // With a `document` the form edits it, without one it uploads a new one. Closing changes only
  // `isOpen`, so the form keeps its document while it disappears. The upload buttons set a new
  // object, which drops a document edited before.
  const [form, setForm] = useState<{ isOpen: boolean; document?: Document }>({ isOpen: false })
  // The id is '' until a first card is viewed, so the detail dialog must cope with an empty id
  // while it is closed.
  const [viewed, setViewed] = useState({ id: '', isOpen: false })
  const deletion = useDeletion<Document>({
    remove: documentService.delete,
    title: t('common:dialog.confirmDeletionTitle', 'Confirm Deletion'),
    nameOf: ({ title }) => title,
    message: () =>
      t(
        'deleteConfirmMessage',
        'Are you sure you want to delete this document? This action cannot be undone.',
      ),
    deleted: t('deleteSuccess', 'Document deleted successfully'),
    failed: t('deleteErrorPrefix', 'Error deleting document: '),
  })
  // Uppercase depends on the language: in Turkish "i" becomes "İ", not "I".
  const upload = t('uploadButton', 'Upload New Document').toLocaleUpperCase(i18n.language)

  return (
    <>
      <Screen
        title={t('pageTitle', 'My Documents')}
        intro={t(
          'pageSubtitle',
          'Manage your racing licenses, insurance, and registration documents',
        )}
        actionButton={{ text: `+ ${upload}`, onClick: () => setForm({ isOpen: true }) }}
        reads={useDocuments()}
        failure={t('fetchErrorPrefix', 'Error fetching documents: ')}
        empty={{
          icon: <FolderOpen />,
          title: t('emptyGrid', "You haven't uploaded any documents yet."),
          actionLabel: `+ ${upload}`,
          onAction: () => setForm({ isOpen: true }),
        }}
      >
        {(documents) => (
          <InfiniteScrollCards items={documents}>
            {(document) => (
              <DocumentCard
                key={document.id}
                document={document}
                onView={(id) => setViewed({ id, isOpen: true })}
                onEdit={() => setForm({ isOpen: true, document })}
                onDelete={deletion.ask}
              />
            )}
          </InfiniteScrollCards>
        )}
      </Screen>
      {deletion.question}
      <DocumentFormDialog
        open={form.isOpen}
        onClose={() => setForm({ ...form, isOpen: false })}
        documentToEdit={form.document}
      />
      <DocumentDetailDialog
        open={viewed.isOpen}
        documentId={viewed.id}
        onClose={() => setViewed({ ...viewed, isOpen: false })}
      />
    </>
  )
}
