/*
 * Shows one of the user's own motorcycles with links to its page and its edit form, and a delete
 * button. The card deletes nothing itself: it reports the click, and the caller confirms, deletes
 * and tells it through isDeleting when to lock the button.
 */
import Delete from '@mui/icons-material/Delete'
import Edit from '@mui/icons-material/Edit'
import { CircularProgress, IconButton, Tooltip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import type { Motorcycle } from '@/contract/motorcycles'
import { MotorcycleCard } from '../MotorcycleCard'
import { useCardFigures } from './useCardFigures'

/**
 * isDeleting concerns this motorcycle alone; a flag shared by the list would put a spinner on each
 * card.
 */
type Props = { motorcycle: Motorcycle; isDeleting: boolean; onDelete: () => void }

export function OwnMotorcycleCard({ motorcycle, isDeleting, onDelete }: Props) {
  const { t } = useTranslation('common')
  const figures = useCardFigures(motorcycle)
  // The span around the delete button is needed by the tooltip: a disabled button fires no mouse
  // events, so the tooltip listens on the span instead. Both buttons consist of an icon alone, so
  // the aria-label gives them their name for screen readers.
  return (
    <MotorcycleCard
      {...figures}
      nickname={motorcycle.nickname}
      make={motorcycle.bikeMake}
      model={motorcycle.bikeModel}
      year={motorcycle.productionYear}
      variant={motorcycle.variant}
      navigateTo={`/motorcycles/${motorcycle.id}`}
      actions={
        <>
          <Tooltip title={t('tooltip.edit', 'Edit')}>
            <IconButton
              component={Link}
              to={`/motorcycles/${motorcycle.id}/edit`}
              aria-label={t('ariaLabel.edit', 'Edit item')}
            >
              <Edit fontSize="small" />
            </IconButton>
          </Tooltip>
          <Tooltip title={t('tooltip.delete', 'Delete')}>
            <span>
              <IconButton
                color="error"
                onClick={onDelete}
                disabled={isDeleting}
                aria-label={t('ariaLabel.delete', 'Delete item')}
              >
                {isDeleting ? <CircularProgress size={20} /> : <Delete fontSize="small" />}
              </IconButton>
            </span>
          </Tooltip>
        </>
      }
    />
  )
}
