/*
 * Shows the notes and events of a task merged into one list, below a field for a new note. Notes
 * and events come from two queries that are combined, so the list waits for both. Editing and
 * deleting start from an entry but are handled by dialogs at the level of the panel, which
 * remember the note concerned.
 */
import { Button, Divider, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { combineQueries } from '@/client/ui/loading/queryState'
import { TextField } from '@/client/ui/forms/TextField'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { type TaskNote, longestTaskNote } from '@/contract/tasks'
import { taskNoteService, useTaskEvents, useTaskNotes } from '../taskService'
import { useAction } from '../useAction'
import { EditNoteDialog } from './EditNoteDialog'
import { EventEntry } from './EventEntry'
import { NoteEntry } from './NoteEntry'
import { timelineOf } from './timeline'

/** Comments and status changes of a task in one timeline. */
export function TaskNotesTimeline({ taskId }: { taskId: string }) {
  const { t } = useTranslation('tasks')
  // The note being edited, or undefined while the edit dialog is closed. The dialog is mounted
  // only while this is set and is keyed by the note's id, so each note starts with fresh dialog
  // state.
  const [edited, setEdited] = useState<TaskNote>()
  const deletion = useDeletion<TaskNote>({
    remove: taskNoteService(taskId).delete,
    title: t('notes.deleteNote', 'Delete Note'),
    nameOf: ({ content }) => content,
    message: () => t('notes.deleteConfirm', 'Are you sure you want to delete this note?'),
    confirm: t('actions.delete', 'Delete'),
    deleted: t('notes.success.deleted', 'Note deleted successfully'),
    failed: t('notes.error.deleteFailed', 'Failed to delete note'),
  })
  // `NewNote` stands outside `Loaded`, so a note can be written while the list is loading or has
  // failed. The two query hooks are called inside the `reads` prop, which is allowed because it is
  // evaluated on every render; they must not move behind a condition.
  return (
    <Panel title={t('notes.title', 'Task Notes')}>
      <NewNote taskId={taskId} />
      <Divider sx={{ my: 2 }} />
      <Loaded
        reads={combineQueries(useTaskNotes(taskId), useTaskEvents(taskId))}
        failure={t('notes.error.fetchFailed', 'Failed to load notes')}
      >
        {([notes, events]) => {
          const entries = timelineOf(notes, events)
          if (entries.length === 0)
            return <Typography color="textSecondary">{t('notes.empty', 'No notes yet')}</Typography>
          // An entry carries either a note or an event. Only notes get edit and delete; events are
          // shown without actions.
          return entries.map(({ note, event }) =>
            note ? (
              <NoteEntry
                key={note.id}
                note={note}
                onEdit={() => setEdited(note)}
                onDelete={() => deletion.ask(note)}
              />
            ) : (
              <EventEntry key={event.id} event={event} />
            ),
          )
        }}
      </Loaded>
      {deletion.question}
      {edited && (
        <EditNoteDialog
          key={edited.id}
          taskId={taskId}
          note={edited}
          onClose={() => setEdited(undefined)}
        />
      )}
    </Panel>
  )
}

function NewNote({ taskId }: { taskId: string }) {
  const { t } = useTranslation('tasks')
  const [text, setText] = useState('')
  // The trimmed text is what gets measured, checked for emptiness and sent, while the field keeps
  // the raw `text`. Three spaces thus leave the button disabled, and trailing blanks don't count
  // towards the limit.
  const content = text.trim()
  const isLong = content.length > longestTaskNote
  const adding = useAction(
    () => taskNoteService(taskId).create({ content }),
    t('notes.error.createFailed', 'Failed to add note'),
  )
  // Typed blanks alone don't count as unsaved changes, since they could not be sent anyway.
  useUnsavedChanges(content !== '', adding.isPending)
  // The field is emptied only after success, so a failed note stays there for another try. `run`
  // gets undefined because the action takes its content from the closure.
  async function add() {
    if (await adding.run(undefined)) setText('')
  }
  return (
    <>
      <TextField
        placeholder={t('notes.notePlaceholder', 'Add a note to the conversation...')}
        slotProps={{ htmlInput: { 'aria-label': t('notes.addNote', 'Add Note') } }}
        multiline
        rows={3}
        value={text}
        onChange={({ target }) => setText(target.value)}
        disabled={adding.isPending}
        error={isLong ? t('notes.maxLength', 'Maximum 5000 characters') : undefined}
        helperText={t('notes.maxLength', 'Maximum 5000 characters')}
      />
      <Button
        variant="outlined"
        sx={{ mt: 1 }}
        disabled={!content || isLong}
        loading={adding.isPending}
        onClick={() => void add()}
      >
        {t('notes.addNote', 'Add Note')}
      </Button>
    </>
  )
}
