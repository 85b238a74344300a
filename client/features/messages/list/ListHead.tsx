/*
 * Forms the top bar of the conversation list, which has two faces. Without a selection it offers
 * the switch between active and archived and a button that starts selecting; with one it shows the
 * selection bar, which moves the chosen conversations and reports the outcome. The selection
 * itself belongs to the parent and is changed through onSelect.
 */
import { Button, Stack, Typography } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useTranslation } from 'react-i18next'
import { useFailureText } from '@/client/ui/loading/failureText'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import { conversationService } from '../messageService'

type Props = {
  isArchived: boolean
  onView: (isArchived: boolean) => void
  /**
   * The ids left after tab and search; "Select All" takes exactly these.
   */
  shownIds: string[]
  isEmpty: boolean
  /** Undefined outside of selection mode. */
  selected: string[] | undefined
  onSelect: (ids: string[] | undefined) => void
  onMoved: () => void
}

/** Switches between active and archived conversations, or archives the selected ones. */
export function ListHead({ isArchived, onView, isEmpty, selected, ...more }: Props) {
  const { t } = useTranslation('messaging')
  // An empty array is truthy, so selection mode holds even with nothing ticked. The rest in more
  // brings shownIds, onSelect and onMoved along.
  if (selected) return <SelectionBar {...{ isArchived, selected, ...more }} />
  return (
    <Stack direction="row" sx={bar}>
      <ToggleChoice
        layout="bare"
        label={t('conversationList', 'Conversations')}
        value={isArchived ? 'archived' : 'active'}
        choices={{ active: t('tabs.active', 'Active'), archived: t('tabs.archived', 'Archived') }}
        onChange={(next) => onView(next === 'archived')}
      />
      {!isEmpty && (
        <Button onClick={() => more.onSelect([])} sx={{ ml: 'auto' }}>
          {t('select', 'Select')}
        </Button>
      )}
    </Stack>
  )
}

/**
 * Shared by both bars, so that the spacing stays the same when one replaces the other.
 */
const bar = { alignItems: 'center', flexWrap: 'wrap', gap: 1, px: 2, py: 1.25 }

/**
 * Here selected is a real array, since the bar is drawn only in selection mode.
 */
type BarProps = Pick<Props, 'isArchived' | 'shownIds' | 'onSelect' | 'onMoved'> & {
  selected: string[]
}

function SelectionBar({ isArchived, shownIds, selected, onSelect, onMoved }: BarProps) {
  const { t } = useTranslation('messaging')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const { mutate, isPending } = useMutation({
    mutationFn: () => moveAll(selected, isArchived),
    // Also runs when moves have failed, because moveAll catches each failure and returns it. If
    // the second of three fails, count is 2 and error is set, so both a success and an error
    // message appear.
    onSuccess({ count, error }) {
      const done = isArchived
        ? t('massUnarchived', '{{count}} conversations restored', { count })
        : t('massArchived', '{{count}} conversations archived', { count })
      if (count) enqueueSnackbar(done, { variant: 'success' })
      const what = isArchived
        ? t('errors.failedToUnarchive', 'Failed to unarchive conversation')
        : t('errors.failedToArchive', 'Failed to archive conversation')
      if (error) enqueueSnackbar(textOf(error, what), { variant: 'error' })
      onSelect(undefined)
      onMoved()
    },
  })
  // Without the check for length, an empty list with nothing selected would compare 0 with 0 and
  // offer "Deselect All".
  const hasAll = shownIds.length > 0 && selected.length === shownIds.length
  return (
    <Stack direction="row" sx={bar}>
      <Typography sx={{ fontWeight: 600 }}>
        {t('selectedCount', '{{count}} selected', { count: selected.length })}
      </Typography>
      <Button onClick={() => onSelect(undefined)} disabled={isPending} sx={{ ml: 'auto' }}>
        {t('cancelSelection', 'Cancel')}
      </Button>
      <Button onClick={() => onSelect(hasAll ? [] : shownIds)} disabled={isPending}>
        {hasAll ? t('deselectAll', 'Deselect All') : t('selectAll', 'Select All')}
      </Button>
      <Button
        variant="contained"
        disabled={!selected.length}
        loading={isPending}
        onClick={() => mutate()}
      >
        {isArchived
          ? t('unarchiveSelected', 'Unarchive Selected')
          : t('archiveSelected', 'Archive Selected')}
      </Button>
    </Stack>
  )
}

/** One after the other. Those that fail stay selected, and the last error is shown. */
async function moveAll(ids: string[], isArchived: boolean) {
  // These can be taken off the service object because they are arrow functions that do not use
  // this.
  const move = isArchived ? conversationService.unarchive : conversationService.archive
  let count = 0
  let error: unknown
  // Awaiting inside the loop keeps the order and sends one request at a time. The second handler
  // of then swallows a rejection, so that the remaining ids still get their turn.
  for (const id of ids)
    await move(id).then(
      () => count++,
      (reason: unknown) => (error = reason),
    )
  return { count, error }
}
