/*
 * Edits a note or writes a new one in a dialog. NoteDialog supplies the frame and the title, and
 * NoteForm holds the fields, turns them into a draft and saves it through the note service of the
 * event. Whether a note is given decides between the two cases, and both a save and a cancel end
 * by closing the dialog.
 */
import { Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { z } from 'zod'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { TextField } from '@/client/ui/forms/TextField'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import type { EventNote, EventNoteDraft, EventPhase } from '@/contract/events'
import { eventNoteService } from '../eventNoteService'

/**
 * Accepts empty strings in both fields; the rule that content is needed is kept by isBlank in the
 * form.
 */
const schema = z.object({ title: z.string(), content: z.string() })

type Props = {
  eventId: string
  phase: EventPhase
  /** The note to edit; undefined for a new one. */
  note?: EventNote
  open: boolean
  onClose: () => void
}

export function NoteDialog({ open, onClose, ...props }: Props) {
  const { t } = useTranslation('events')
  const title = props.note
    ? t('detailPage.editNote', 'Edit Note')
    : t('detailPage.addNote', 'Add Note')
  return (
    <ResponsiveDialog open={open} title={title} onClose={onClose}>
      <NoteForm {...props} onDone={onClose} />
    </ResponsiveDialog>
  )
}

/**
 * The form doesn't know about the dialog: it gets one callback for being finished, whether saved
 * or cancelled.
 */
type FormProps = Omit<Props, 'open' | 'onClose'> & { onDone: () => void }

function NoteForm({ eventId, phase, note, onDone }: FormProps) {
  const { t } = useTranslation('events')
  const form = useRecordForm({
    schema,
    record: note,
    fields: { title: note?.title ?? '', content: note?.content ?? '' },
    // Spaces around the texts are cut off: " Tyres " is stored as "Tyres", and a title of spaces
    // becomes null. The phase comes from the props, since the form has no field for it.
    toDraft: ({ title, content }): EventNoteDraft => ({
      phase,
      type: 'user_note',
      title: title.trim() || null,
      content: content.trim(),
    }),
    service: eventNoteService(eventId),
    saved: note
      ? t('detailPage.noteUpdated', 'Note updated')
      : t('detailPage.noteAdded', 'Note added'),
    failed: t('detailPage.noteError', 'Failed to save note'),
    onSaved: onDone,
  })
  // Watching the field renders the form again as the user types, so the disabled state follows the
  // text. Content of nothing but spaces counts as blank, even with a title.
  const isBlank = !form.watch('content').trim()
  return (
    <RecordForm form={form} isDisabled={isBlank} onCancel={onDone}>
      <Stack sx={{ gap: 2, mb: 1 }}>
        <TextField
          label={t('detailPage.noteTitle', 'Title (optional)')}
          // eslint-disable-next-line jsx-a11y/no-autofocus -- the dialog was opened to write
          autoFocus
          {...form.register('title')}
        />
        <TextField
          label={t('detailPage.noteContent', 'Content')}
          multiline
          rows={4}
          {...form.register('content')}
        />
      </Stack>
    </RecordForm>
  )
}
