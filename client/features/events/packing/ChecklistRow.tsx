/*
 * Shows one checklist item as a row that can be ticked, marks it if it was suggested by AI and,
 * where allowed, offers to delete it. Ticking is handed to `TickRow` as a function bound to this
 * item, while deletion runs in a mutation here that reports failures in a snackbar.
 */
import { Chip, Tooltip } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useTranslation } from 'react-i18next'
import { useFailureText } from '@/client/ui/loading/failureText'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { EventChecklistItem } from '@/contract/events'
import { TickRow } from '../checklist/TickRow'
import { eventChecklistService } from './eventChecklistService'

type Props = { eventId: string; item: EventChecklistItem; canDelete: boolean }

export function ChecklistRow({ eventId, item, canDelete }: Props) {
  const { t } = useTranslation('packing')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const service = eventChecklistService(eventId)
  // Belongs to this row alone, so a pending deletion disables only this item's button.
  const deletion = useMutation({
    mutationFn: service.delete,
    onError: (error) =>
      enqueueSnackbar(textOf(error, t('checklists:deleteErrorPrefix', 'Failed to delete item: ')), {
        variant: 'error',
      }),
  })
  // `tick` passes the wanted state on, not just a click. The service needs it to notice a toggle
  // that went the wrong way: if true is wanted and the reply says false, it toggles again.
  return (
    <TickRow item={item} tick={(isChecked) => service.tick(item.id, isChecked)}>
      {item.isAiGenerated && (
        <Tooltip title={t('aiBadgeTooltip', 'Suggested by AI')}>
          <Chip size="small" color="info" label={t('aiBadge', 'AI')} sx={{ mr: 1 }} />
        </Tooltip>
      )}
      {canDelete && (
        <RowActions
          of={item.name}
          remove={{ onClick: () => deletion.mutate(item.id), disabled: deletion.isPending }}
        />
      )}
    </TickRow>
  )
}
