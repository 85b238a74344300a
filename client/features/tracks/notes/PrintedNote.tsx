import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { CornerNote, CornerNoteType } from '@/contract/tracks'
import { useNoteSections } from './useNoteSections'

type Props = { note: CornerNote; noteType: CornerNoteType | null }

/** Large print, without page breaks inside a note. */
export function PrintedNote({ note, noteType }: Props) {
  const { t } = useTranslation('tracks')
  const sections = useNoteSections()
  return (
    <Box component="section" sx={block}>
      <Typography component="h3" sx={title}>
        {t('cornerNotes.corner', 'Corner')} {note.cornerNumber}
        {note.cornerName && (
          <Typography component="span" color="textSecondary" sx={{ fontSize: 'inherit' }}>
            {' '}
            - {note.cornerName}
          </Typography>
        )}
      </Typography>
      {noteType === 'simple' ? (
        note.notes && <Typography sx={text}>{note.notes}</Typography>
      ) : (
        <Box sx={parts}>
          {sections.map(
            ({ field, label, colour, tint }) =>
              note[field] && (
                <Box key={field} sx={{ ...part, bgcolor: tint, borderColor: colour }}>
                  <Typography variant="caption" component="h4" sx={partName}>
                    {label}
                  </Typography>
                  <Typography sx={text}>{note[field]}</Typography>
                </Box>
              ),
          )}
        </Box>
      )}
    </Box>
  )
}

const block = { breakInside: 'avoid', pb: 1.25 }
const title = {
  fontSize: '1.5rem',
  fontWeight: 700,
  color: 'primary.dark',
  mb: 0.5,
  lineHeight: 1.3,
}
const text = {
  fontSize: '1.25rem',
  lineHeight: 1.25,
  whiteSpace: 'pre-wrap',
  overflowWrap: 'anywhere',
}
const parts = {
  display: 'grid',
  gap: 0.75,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', sm: 'repeat(2, minmax(0, 1fr))' },
}
const part = {
  px: 1.5,
  py: 0.5,
  borderLeft: '5px solid',
  borderRadius: 1,
  printColorAdjust: 'exact',
}
const partName = {
  lineHeight: 1.4,
  fontWeight: 700,
  letterSpacing: '.05em',
  textTransform: 'uppercase',
}
