/*
 * Shows one document as a card with its title, a chip for its type and the row actions. The card
 * keeps no state: a click goes straight to the handlers of its parent.
 */
import { Card, Chip, Stack, Tooltip, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { Document } from '@/contract/documents'
import { chipColours } from './chipColours'

/**
 * Viewing needs just the id, while editing and deleting get the whole document.
 */
type Props = {
  document: Document
  onView: (id: string) => void
  onEdit: (document: Document) => void
  onDelete: (document: Document) => void
}

export function DocumentCard({ document, onView, onEdit, onDelete }: Props) {
  const { t } = useTranslation('documents')
  const { id, title, type } = document
  // Stands in for an empty type. A type without a translation is shown as it is, since it is also
  // the default text passed to t.
  const unknown = t('common:value.unknown', 'Unknown')
  return (
    <Card sx={{ height: '100%', px: 2, py: 1.5 }}>
      <Tooltip title={title}>
        <Typography variant="h6" component="h2" noWrap>
          {title}
        </Typography>
      </Tooltip>
      <Stack direction="row" sx={{ mt: 1.5, alignItems: 'center' }}>
        <Chip
          size="small"
          color={chipColours[type]}
          label={type ? t(`types.${type}`, type) : unknown}
          sx={{ mr: 'auto' }}
        />
        <RowActions
          of={title}
          view={{ onClick: () => onView(id) }}
          edit={{ onClick: () => onEdit(document) }}
          remove={{ onClick: () => onDelete(document) }}
        />
      </Stack>
    </Card>
  )
}
