/*
 * Lets the user change the text of an existing note. The typed text is kept as it is for the
 * field, and a trimmed copy is used for the checks and for saving. The dialog closes itself only
 * after the update has succeeded, so a failed save leaves the text in place for another try.
 */
import { Button } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { type TaskNote, longestTaskNote } from '@/contract/tasks'
import { taskNoteService } from '../taskService'
import { useAction } from '../useAction'

type Props = { taskId: string; note: TaskNote; onClose: () => void }

export function EditNoteDialog({ taskId, note, onClose }: Props) {
  const { t } = useTranslation('tasks')
  // note.content is only the starting value. If the note changes while the dialog is mounted, the
  // typed text is not overwritten.
  const [text, setText] = useState(note.content)
  const content = text.trim()
  // The limit applies to the trimmed text, which is what gets sent. Blank text shows no error but
  // disables Save.
  const isLong = content.length > longestTaskNote
  const saving = useAction(
    () => taskNoteService(taskId).update(note.id, content),
    t('notes.error.updateFailed', 'Failed to update note'),
  )
  // Compares the untrimmed text, so even an added space counts as a change when the dialog is
  // closed through its own onClose.
  const leave = useUnsavedChanges(text !== note.content, saving.isPending)
  return (
    <ResponsiveDialog
      open
      onClose={() => leave(onClose)}
      title={t('notes.editNote', 'Edit Note')}
      actions={
        <>
          <Button variant="outlined" onClick={onClose} disabled={saving.isPending}>
            {t('common:button.cancel', 'Cancel')}
          </Button>
          <Button
            variant="contained"
            disabled={!content || isLong}
            loading={saving.isPending}
            onClick={() => void saving.run(undefined).then((isDone) => isDone && onClose())}
          >
            {t('actions.save', 'Save')}
          </Button>
        </>
      }
    >
      <TextField
        label={t('notes.noteContent', 'Note Content')}
        multiline
        rows={6}
        value={text}
        onChange={({ target }) => setText(target.value)}
        error={isLong ? t('notes.maxLength', 'Maximum 5000 characters') : undefined}
        helperText={t('notes.maxLength', 'Maximum 5000 characters')}
      />
    </ResponsiveDialog>
  )
}
