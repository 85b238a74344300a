/*
 * Puts a delete button into a dialog and leaves the question, the messages and the call of
 * `remove` to `useDeletion`.
 */
import { Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'

type Props = { id: string; remove: (id: string) => Promise<unknown>; onRemoved: () => void }

/** Deletes an entry that was made by mistake. */
export function RemoveFact({ id, remove, onRemoved }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const deletion = useDeletion({
    remove,
    title: t('common:confirmDelete', 'Confirm Delete'),
    message: () =>
      t(
        'common:deleteWarning',
        'Are you sure you want to delete this item? This action cannot be undone.',
      ),
    deleted: t('live.entryDeleted', 'Entry deleted'),
    failed: t('live.deleteEntryFailed', 'Failed to delete entry'),
    onDeleted: onRemoved,
  })
  // The hook returns its question as an element, which appears only if it is rendered here. The
  // automatic margin keeps the button apart from those that follow in the row.
  return (
    <>
      <Button color="error" onClick={() => deletion.ask({ id })} sx={{ mr: 'auto' }}>
        {t('common:delete', 'Delete')}
      </Button>
      {deletion.question}
    </>
  )
}
