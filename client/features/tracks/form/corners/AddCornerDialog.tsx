/*
 * Collects the number, direction and optional name of a new corner whose apex was chosen
 * beforehand, by a click on the map or by detection. The inputs live in local state as typed, and
 * confirm turns them into the values that onConfirm receives. Confirming doesn't close anything
 * here: the parent unmounts the dialog once the save has succeeded, so a failed save leaves the
 * input in place.
 */
import { Alert, Button, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import type { CornerDirection } from '@/contract/tracks'
import { CornerNameField } from './CornerNameField'
import { numberError, readNumber } from './cornerNumbers'
import { DirectionToggle } from './DirectionToggle'
import type { CornerFacts } from './useCornerEditor'

type Props = {
  open: boolean
  apexLat: number
  apexLng: number
  suggestedNumber: number
  /**
   * Numbers in use on this track. With [1, 2, 4], typing 4 shows an error and disables the confirm
   * button, while 3 is accepted.
   */
  takenNumbers: number[]
  /** Whether the corner was detected in a recording and only needs confirmation. */
  isSuggestionConfirm?: boolean
  isSaving?: boolean
  onClose: () => void
  onConfirm: (corner: CornerFacts & { cornerNumber: number }) => void
}

export function AddCornerDialog({ isSuggestionConfirm = false, isSaving, ...props }: Props) {
  // Kept as text so that the field can be empty or half typed. The suggestion is read on mount
  // only; a later change of the prop doesn't overwrite the input.
  const [number, setNumber] = useState(String(props.suggestedNumber))
  const [direction, setDirection] = useState<CornerDirection>('R')
  const [name, setName] = useState('')
  const leave = useUnsavedChanges(name !== '', isSaving)
  // No check runs while saving: the new number may join takenNumbers before the dialog closes and
  // would then be reported as a duplicate of itself.
  const error = isSaving ? undefined : numberError(number, props.takenNumbers)

  // readNumber yields 0 for invalid text, but the button is disabled while numberError objects, so
  // 0 isn't sent. A blank name becomes null.
  const confirm = () =>
    props.onConfirm({
      cornerNumber: readNumber(number),
      direction,
      cornerName: name.trim() || null,
    })
  return (
    <ResponsiveDialog
      open={props.open}
      maxWidth="xs"
      onClose={() => leave(props.onClose)}
      title={isSuggestionConfirm ? 'Confirm corner apex (Dizuzo suggestion)' : 'Add corner apex'}
      actions={
        <>
          <Button variant="outlined" onClick={props.onClose}>
            Cancel
          </Button>
          <Button
            variant="contained"
            disabled={Boolean(error)}
            loading={isSaving}
            onClick={confirm}
          >
            {isSuggestionConfirm ? 'Confirm suggestion' : 'Add corner'}
          </Button>
        </>
      }
    >
      <Stack sx={{ gap: 2 }}>
        {isSuggestionConfirm && (
          <Alert severity="info">
            This apex was auto-detected from your most recent session on this track. Adjust
            direction/name as needed before confirming.
          </Alert>
        )}
        <Typography color="textSecondary" className="num">
          Position: {props.apexLat.toFixed(6)}, {props.apexLng.toFixed(6)}
        </Typography>
        <TextField
          label="Corner number"
          value={number}
          onChange={({ target }) => setNumber(target.value)}
          error={error}
          helperText="1-99"
          slotProps={{ htmlInput: { inputMode: 'numeric', maxLength: 3 } }}
        />
        <DirectionToggle value={direction} onChange={setDirection} />
        <CornerNameField value={name} onChange={setName} />
      </Stack>
    </ResponsiveDialog>
  )
}
