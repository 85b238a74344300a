/*
 * Shows the note of one corner as a panel that opens to its text fields. The texts belong to the
 * caller: each edit goes up through onChange with the corner number, and the new note comes back
 * as a prop. A corner with content also gets marks over its heading, with a button to clear it if
 * the caller allows that.
 */
import Clear from '@mui/icons-material/Clear'
import ExpandMore from '@mui/icons-material/ExpandMore'
import TurnRight from '@mui/icons-material/TurnRight'
import {
  Accordion,
  AccordionDetails,
  AccordionSummary,
  Box,
  Chip,
  IconButton,
  Stack,
  Tooltip,
  Typography,
} from '@mui/material'
import { memo } from 'react'
import { useTranslation } from 'react-i18next'
import type { CornerNoteType } from '@/contract/tracks'
import { CornerNoteFields } from './CornerNoteFields'
import { hasContent, type NoteField, type NoteTexts } from './noteEdits'

type Props = {
  cornerNumber: number
  note: NoteTexts
  noteType: CornerNoteType
  /**
   * Takes the corner number so that one function can serve all corners. A separate closure for
   * each would be new on every render and defeat memo.
   */
  onChange: (cornerNumber: number, field: NoteField, text: string) => void
  /**
   * Without it, the mark for an existing note is shown but no clear button.
   */
  onClear?: (cornerNumber: number) => void
  /**
   * Read when the panel is first mounted; later changes do not open or close it.
   */
  defaultExpanded?: boolean
}

/** The note of one corner. */
export const CornerNoteAccordion = memo(function CornerNoteAccordion({
  cornerNumber,
  note,
  noteType,
  ...props
}: Props) {
  const { t } = useTranslation('tracks')
  const { onChange, onClear, defaultExpanded } = props
  // Controls both the marks and the room kept free for them in the heading.
  const isNoted = hasContent(note)

  // The marks are a sibling of the accordion, placed over it by this relative box. The fields of a
  // closed panel are unmounted, which loses no text because the note lives with the caller.
  return (
    <Box sx={{ position: 'relative' }}>
      <Accordion
        disableGutters
        defaultExpanded={defaultExpanded}
        slotProps={{ transition: { unmountOnExit: true }, heading: { component: 'h2' } }}
      >
        <AccordionSummary
          id={`corner-${cornerNumber}`}
          aria-controls={`corner-${cornerNumber}-notes`}
          expandIcon={<ExpandMore />}
          sx={{ px: { xs: 2, sm: 2.5 }, minHeight: 56 }}
        >
          <Stack direction="row" component="span" sx={isNoted ? nameBesideMarks : name}>
            <TurnRight fontSize="small" sx={{ color: 'text.secondary' }} />
            <Typography component="span" sx={{ overflowWrap: 'anywhere' }}>
              <Typography variant="h6" component="span">
                {t('cornerNotes.corner', 'Corner')} {cornerNumber}
              </Typography>
              {note.cornerName && (
                <Typography component="span" color="textSecondary">
                  {' '}
                  - {note.cornerName}
                </Typography>
              )}
            </Typography>
          </Stack>
        </AccordionSummary>
        <AccordionDetails sx={{ px: { xs: 2, sm: 2.5 }, pt: 0.5, pb: 2.5 }}>
          <CornerNoteFields
            note={note}
            noteType={noteType}
            onChange={(field, text) => onChange(cornerNumber, field, text)}
          />
        </AccordionDetails>
      </Accordion>
      {isNoted && <Marks onClear={onClear && (() => onClear(cornerNumber))} />}
    </Box>
  )
})

/** These buttons lie above the heading, which is a button itself, and must not toggle the panel. */
function Marks({ onClear }: { onClear?: () => void }) {
  const { t } = useTranslation('tracks')
  // Serves as tooltip and as accessible name, since the button holds just an icon.
  const clear = t('cornerNotes.clearCorner', "Clear this corner's notes")
  return (
    <Stack direction="row" sx={marks}>
      <Chip variant="outlined" label={t('cornerNotes.hasNotes', 'Has notes')} />
      {onClear && (
        <Tooltip title={clear}>
          <IconButton size="small" color="error" aria-label={clear} onClick={onClear}>
            <Clear fontSize="small" />
          </IconButton>
        </Tooltip>
      )}
    </Stack>
  )
}

const name = { alignItems: 'center', gap: 1 }
/**
 * Keeps the right side free, so a long corner name wraps instead of running under the marks.
 */
const nameBesideMarks = { ...name, pr: '150px' }
/**
 * The height equals the minimum height of the heading, which centres the marks on a heading of one
 * line. The distance on the right leaves the expand icon free.
 */
const marks = {
  position: 'absolute',
  top: 0,
  right: 48,
  height: 56,
  alignItems: 'center',
  gap: 0.5,
}
