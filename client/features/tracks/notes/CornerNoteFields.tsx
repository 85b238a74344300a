/*
 * Renders the fields for the note of one corner, without any state of its own. The corner name is
 * there in both note types; below it comes either the single notes field or the list from
 * useNoteSections. All fields get their value and handler from the same helper, so an edit always
 * reports the field name with the full new text.
 */
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { TextField } from '@/client/ui/forms/TextField'
import type { CornerNoteType } from '@/contract/tracks'
import type { NoteField, NoteTexts } from './noteEdits'
import { useNoteSections } from './useNoteSections'

type Props = {
  note: NoteTexts
  noteType: CornerNoteType
  onChange: (field: NoteField, text: string) => void
}

/** One text field for simple notes, one for each section of advanced notes. */
export function CornerNoteFields({ note, noteType, onChange }: Props) {
  const { t } = useTranslation('tracks')
  const sections = useNoteSections()
  // Returns the props that tie an input to one entry of the note. The empty string for a missing
  // text keeps the input controlled from the start.
  const field = (name: NoteField) => ({
    value: note[name] ?? '',
    onChange: ({ target }: { target: { value: string } }) => onChange(name, target.value),
  })

  return (
    <Box sx={fields}>
      <TextField
        label={t('cornerNotes.fields.cornerName', 'Corner Name (optional)')}
        placeholder={t('cornerNotes.placeholders.cornerName', 'e.g., Hairpin, T1, Copse')}
        sx={wide}
        {...field('cornerName')}
      />
      {noteType === 'simple' ? (
        <TextField
          label={t('cornerNotes.fields.notes', 'Notes')}
          placeholder={t('cornerNotes.placeholders.notes', 'Enter your notes for this corner...')}
          multiline
          minRows={3}
          maxRows={10}
          sx={wide}
          {...field('notes')}
        />
      ) : (
        sections.map(({ field: name, label, placeholder, tint }) => (
          <TextField
            key={name}
            label={label}
            placeholder={placeholder}
            multiline
            minRows={2}
            maxRows={6}
            sx={{ '& .MuiInputBase-root': { bgcolor: tint } }}
            {...field(name)}
          />
        ))
      )}
    </Box>
  )
}

/**
 * One column on small screens and two from md upwards. The minimum of 0 lets columns shrink below
 * the width of their content.
 */
const fields = {
  display: 'grid',
  gap: 2,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}
/**
 * Spans the whole row in either layout, so the sections start on a row below the corner name.
 */
const wide = { gridColumn: '1 / -1' }
