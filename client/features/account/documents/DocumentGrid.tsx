/*
 * Lays the documents out as cards, or shows a hint if there are none. The handlers are collected
 * in actions and spread onto each card, so their names must match the props of DocumentCard.
 */
import FolderOpen from '@mui/icons-material/FolderOpen'
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/EmptyState'
import type { Document } from '@/contract/documents'
import { DocumentCard } from './DocumentCard'

type Props = {
  documents: Document[]
  onView: (id: string) => void
  onEdit: (document: Document) => void
  onDelete: (id: string) => void
}

export function DocumentGrid({ documents, ...actions }: Props) {
  const { t } = useTranslation('documents')
  if (documents.length === 0)
    return (
      <EmptyState
        icon={<FolderOpen />}
        title={t('emptyGrid', "You haven't uploaded any documents yet.")}
      />
    )
  return (
    <Box sx={grid}>
      {documents.map((document) => (
        <DocumentCard key={document.id} document={document} {...actions} />
      ))}
    </Box>
  )
}

/**
 * The minimum of 0 lets a column become narrower than its content; otherwise a long title, which
 * does not wrap, would widen it instead of being cut off.
 */
const grid = {
  display: 'grid',
  gridTemplateColumns: {
    xs: '100%',
    sm: 'repeat(2, minmax(0, 1fr))',
    md: 'repeat(3, minmax(0, 1fr))',
  },
  gap: 3,
}
