/*
 * Shows the notes of a track, one accordion for each corner, and saves the edits with a single
 * button. Edits live in useNoteEdits: the accordions read through noteOf and write through change
 * and clear, and save sends what has gathered. This component itself holds just the filter for
 * empty corners and whether the settings dialog is open. The warning, the enabled button and its
 * sticky position all follow from hasUnsaved.
 */
import InfoOutlined from '@mui/icons-material/InfoOutlined'
import Print from '@mui/icons-material/Print'
import Settings from '@mui/icons-material/Settings'
import {
  Alert,
  Button,
  CircularProgress,
  FormControlLabel,
  Stack,
  Switch,
  Typography,
} from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { stickyFooter } from '@/client/ui/theme/breakpoints'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import type { CornerNotes } from '@/contract/tracks'
import { CornerNoteAccordion } from './CornerNoteAccordion'
import { cornersUpTo, hasContent } from './noteEdits'
import { ReconfigureNotes } from './ReconfigureNotes'
import { useNoteEdits } from './useNoteEdits'

/**
 * The number of corners comes separately from the notes, so corners without a note get a panel
 * too.
 */
type Props = CornerNotes & { trackId: string; cornerCount: number }

/** Edits the notes of all corners. Changes are saved together with one button. */
export function CornerNotesEditor({ trackId, track, notes, cornerCount }: Props) {
  const { t } = useTranslation('tracks')
  // Affects the view and not the notes. With it on, if corner 1 has a note, 2 is empty and 3 was
  // cleared but not saved, corners 1 and 3 are shown.
  const [isHidingEmpty, setHidingEmpty] = useState(false)
  const [isSettingUp, setSettingUp] = useState(false)
  // The accordions are memoised, so change and clear are handed to them as they are, without a
  // wrapper for each corner.
  const { noteOf, isEdited, hasUnsaved, isSaving, change, clear, save } = useNoteEdits({
    trackId,
    notes,
    cornerCount,
  })
  // A track without a chosen type is treated as simple, here and in the settings dialog.
  const noteType = track.cornerNoteType ?? 'simple'
  // a corner whose note is being deleted must stay visible
  const shown = cornersUpTo(cornerCount).filter(
    (corner) => !isHidingEmpty || hasContent(noteOf(corner)) || isEdited(corner),
  )

  // The first three corners start open. A corner that the filter hides is unmounted, so when it
  // returns its panel starts from that default again, while its texts come from noteOf. The save
  // button is also disabled during saving, which prevents a second request.
  return (
    <>
      <PageHeader
        title={track.name}
        actionButton={{
          text: t('cornerNotes.printableVersion', 'Printable Version'),
          icon: <Print />,
          // Opens in a new tab, so unsaved edits on this page stay in place.
          onClick: () => window.open(`/tracks/${trackId}/notes/print`, '_blank'),
        }}
        secondaryButton={{
          text: t('cornerNotes.reconfigure', 'Settings'),
          icon: <Settings />,
          // The dialog gets the current type and number of corners as its props.
          onClick: () => setSettingUp(true),
        }}
      />
      <Stack direction="row" sx={facts}>
        <Typography color="textSecondary" sx={{ display: 'flex', gap: 1, alignItems: 'center' }}>
          <InfoOutlined fontSize="small" />
          {noteType === 'advanced'
            ? t('cornerNotes.advancedModeActive', 'Advanced mode')
            : t('cornerNotes.simpleModeActive', 'Simple mode')}
          {' - '}
          {t('cornerNotes.cornersCount', '{{count}} corners', { count: cornerCount })}
        </Typography>
        <FormControlLabel
          control={<Switch checked={isHidingEmpty} />}
          onChange={(_event, next) => setHidingEmpty(next)}
          label={t('cornerNotes.hideEmpty', 'Hide empty corners')}
        />
      </Stack>
      {hasUnsaved && (
        <Alert severity="warning" sx={{ mb: 2 }}>
          {t(
            'cornerNotes.unsavedChanges',
            "You have unsaved changes. Don't forget to save before leaving.",
          )}
        </Alert>
      )}
      <Stack sx={{ gap: 1 }}>
        {shown.map((corner) => (
          <CornerNoteAccordion
            key={corner}
            cornerNumber={corner}
            note={noteOf(corner)}
            noteType={noteType}
            onChange={change}
            onClear={clear}
            defaultExpanded={corner <= 3}
          />
        ))}
      </Stack>
      {shown.length === 0 && (
        <Alert severity="info">
          {t(
            'cornerNotes.allEmpty',
            "All corners are empty. Disable 'Hide empty corners' to see all corners.",
          )}
        </Alert>
      )}
      <Button
        variant="contained"
        size="large"
        fullWidth
        disabled={isSaving || !hasUnsaved}
        onClick={save}
        sx={hasUnsaved ? { ...saveButton, ...atHand } : saveButton}
      >
        {isSaving && <CircularProgress size={16} color="inherit" sx={{ mr: 1 }} />}
        {isSaving ? t('common:button.saving', 'Saving...') : t('common:save', 'Save')}
      </Button>
      <ReconfigureNotes
        trackId={trackId}
        trackName={track.name}
        cornerCount={cornerCount}
        noteType={noteType}
        open={isSettingUp}
        onClose={() => setSettingUp(false)}
      />
    </>
  )
}

/**
 * On a narrow screen the switch wraps below the facts instead of squeezing them.
 */
const facts = {
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  columnGap: 2,
  mb: 1,
}
/**
 * The plain look at the end of the list; atHand is added to it as long as something is unsaved.
 */
const saveButton = { mt: 2 }
/** Sticky at the bottom while there are unsaved changes. */
const atHand = { ...stickyFooter, bottom: 16, zIndex: 2 }
