/*
 * Shows an event's notes for one phase and lets the user add, edit and delete them. The query
 * reads the notes of the event, and notesOf picks those of the phase. The add button and the
 * notes' edit actions set one piece of state that opens the dialog, while deleting goes through
 * the question of useDeletion.
 */
import Add from '@mui/icons-material/Add'
import Note from '@mui/icons-material/StickyNote2Outlined'
import { Button, Skeleton, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { lazyDialog } from '@/client/ui/dialogs/lazyDialog'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { EventNote, EventPhase } from '@/contract/events'
import { eventNoteService, useEventNotes } from '../eventNoteService'
import { NoteItem } from './NoteItem'
import { notesOf } from './notesOf'

/**
 * The import sits in a callback, so the dialog's code is not part of this module's own imports.
 * The component is picked by name because lazy loading works on a single component, not on a
 * module.
 */
const NoteDialog = lazyDialog(async () => (await import('./NoteDialog')).NoteDialog)

type Props = { eventId: string; phase: EventPhase }

/** The notes for one phase of the event. */
export function EventNotesPanel({ eventId, phase }: Props) {
  const { t } = useTranslation('events')
  // Holds the whole state of the dialog: undefined is closed, 'new' is an empty form, and a note
  // is that note being edited. Closing unmounts the dialog, so the next opening starts with fresh
  // fields.
  const [edited, setEdited] = useState<EventNote | 'new'>()
  const deletion = useDeletion<EventNote>({
    remove: eventNoteService(eventId).delete,
    title: t('detailPage.deleteNoteTitle', 'Delete Note'),
    // A note may have no title, and the name must be a string.
    nameOf: ({ title }) => title ?? '',
    message: () => t('detailPage.deleteNoteConfirm', 'Are you sure you want to delete this note?'),
    deleted: t('detailPage.noteDeleted', 'Note deleted'),
    failed: t('detailPage.noteDeleteError', 'Failed to delete note'),
  })
  return (
    <Panel
      title={t('detailPage.eventNotes', 'Event Notes & Insights')}
      action={
        <Button startIcon={<Add />} onClick={() => setEdited('new')} sx={{ my: -1, mr: -1 }}>
          {t('detailPage.addNote', 'Add Note')}
        </Button>
      }
    >
      <Loaded reads={useEventNotes(eventId)} skeleton={<Skeleton variant="rounded" height={101} />}>
        {(all) => {
          // Narrowed before the check for emptiness, so a phase without notes shows the empty text
          // even if other phases have some.
          const notes = notesOf(phase, all)
          if (notes.length === 0)
            return (
              <Typography color="textSecondary" sx={{ py: 2, textAlign: 'center' }}>
                <Note sx={{ display: 'block', mx: 'auto', mb: 1, fontSize: 40 }} />
                {t('detailPage.noNotes', 'No notes yet for this phase')}
              </Typography>
            )
          return notes.map((note) => (
            <NoteItem
              key={note.id}
              eventId={eventId}
              note={note}
              onEdit={() => setEdited(note)}
              onDelete={() => deletion.ask(note)}
            />
          ))
        }}
      </Loaded>
      {edited && (
        <NoteDialog
          open
          eventId={eventId}
          phase={phase}
          note={edited === 'new' ? undefined : edited}
          onClose={() => setEdited(undefined)}
        />
      )}
      {deletion.question}
    </Panel>
  )
}
