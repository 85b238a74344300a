import { useSnackbar } from 'notistack'
import { useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { useStoredDraft } from '@/client/ui/forms/unsentData'
import { useFailureText } from '@/client/ui/loading/failureText'
import type { CornerNote } from '@/contract/tracks'
import { useSaveCornerNotes } from '../cornerNotesService'
import {
  type NoteEdits,
  type NoteField,
  type NoteTexts,
  toNotes,
  withCleared,
  withoutSaved,
  withText,
} from './noteEdits'

type Stored = { trackId: string; notes: CornerNote[]; cornerCount: number }

/** The stored notes with unsaved changes applied, which a refetch does not overwrite. */
export function useNoteEdits({ trackId, notes, cornerCount }: Stored) {
  const { t } = useTranslation('tracks')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const [edits, setEdits] = useStoredDraft(`cornerNotes ${trackId}`, noEdits)
  const { mutate, isPending } = useSaveCornerNotes()

  const save = () =>
    mutate(
      { trackId, data: { notes: toNotes(edits, cornerCount) } },
      {
        onSuccess() {
          setEdits((current) => withoutSaved(current, edits))
          enqueueSnackbar(t('cornerNotes.saveSuccess', 'Corner notes saved successfully'), {
            variant: 'success',
          })
        },
        onError: (error) =>
          enqueueSnackbar(
            textOf(error, t('cornerNotes.saveError', 'Failed to save corner notes')),
            {
              variant: 'error',
            },
          ),
      },
    )

  /**
   * Returns the same object until the note changes, so that memoised components of other corners
   * don't re-render.
   */
  function noteOf(corner: number): NoteTexts {
    const stored = notes.find(({ cornerNumber }) => cornerNumber === corner) ?? blank
    return corner in edits ? { ...stored, ...edits[corner] } : stored
  }

  return {
    noteOf,
    isEdited: (cornerNumber: number) => cornerNumber in edits,
    hasUnsaved: Object.keys(edits).some((corner) => Number(corner) <= cornerCount),
    isSaving: isPending,
    change: useCallback(
      (...change: [corner: number, field: NoteField, text: string]) =>
        setEdits((current) => withText(current, ...change)),
      [setEdits],
    ),
    clear: useCallback(
      (corner: number) => setEdits((current) => withCleared(current, corner)),
      [setEdits],
    ),
    save,
  }
}

const blank: NoteTexts = {}
const noEdits: NoteEdits = {}
