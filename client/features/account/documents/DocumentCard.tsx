import Delete from '@mui/icons-material/DeleteOutlined'
import Edit from '@mui/icons-material/EditOutlined'
import Visibility from '@mui/icons-material/VisibilityOutlined'
import { Card, Chip, IconButton, Stack, Tooltip, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { Document } from '@/contract/documents'
import { chipColours } from './chipColours'

type Props = {
  document: Document
  onView: (id: string) => void
  onEdit: (document: Document) => void
  onDelete: (id: string) => void
}

export function DocumentCard({ document, onView, onEdit, onDelete }: Props) {
  const { t } = useTranslation('documents')
  const { id, title, type } = document
  const unknown = t('common:value.unknown', 'Unknown')
  return (
    <Card sx={{ height: '100%', px: 2, py: 1.5 }}>
      <Tooltip title={title}>
        <Typography variant="h6" component="h3" noWrap>
          {title}
        </Typography>
      </Tooltip>
      <Stack direction="row" sx={{ mt: 1, alignItems: 'center' }}>
        <Chip
          size="small"
          color={chipColours[type]}
          label={type ? t(`types.${type}`, type) : unknown}
          sx={{ mr: 'auto' }}
        />
        <IconButton
          size="small"
          aria-label={t('common:ariaLabel.view', 'View details')}
          onClick={() => onView(id)}
        >
          <Visibility fontSize="small" />
        </IconButton>
        <IconButton
          size="small"
          aria-label={t('common:ariaLabel.edit', 'Edit item')}
          onClick={() => onEdit(document)}
        >
          <Edit fontSize="small" />
        </IconButton>
        <IconButton
          size="small"
          color="error"
          aria-label={t('common:ariaLabel.delete', 'Delete item')}
          onClick={() => onDelete(id)}
        >
          <Delete fontSize="small" />
        </IconButton>
      </Stack>
    </Card>
  )
}
