/*
 * Edits direction and name of an existing corner, or deletes it; number and apex are only
 * displayed. The form starts from the stored corner and hands changes to onSave without closing
 * itself. The parent closes it after a successful save or deletion, so the input survives a
 * failure.
 */
import { Box, Button, Chip, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import type { TrackCorner } from '@/contract/tracks'
import { CornerNameField } from './CornerNameField'
import { DirectionToggle } from './DirectionToggle'
import type { CornerFacts } from './useCornerEditor'

type Props = {
  open: boolean
  corner: Omit<TrackCorner, 'userId'>
  isSaving?: boolean
  onClose: () => void
  onSave: (facts: CornerFacts) => void
  onDelete: () => void
}

export function EditCornerDialog({ open, corner, isSaving, onClose, onSave, onDelete }: Props) {
  // Initial values are read on mount only. The parent's key remounts the dialog when another
  // corner is selected.
  const [direction, setDirection] = useState(corner.direction)
  // A missing name is shown as an empty text, and an empty text is saved as null, so saving an
  // unnamed corner unchanged keeps it unnamed.
  const [name, setName] = useState(corner.cornerName ?? '')
  // Compares with the stored values rather than tracking edits: switching from R to L and back to
  // R counts as unchanged.
  const leave = useUnsavedChanges(
    name !== (corner.cornerName ?? '') || direction !== corner.direction,
    isSaving,
  )

  return (
    <ResponsiveDialog
      open={open}
      maxWidth="xs"
      onClose={() => leave(onClose)}
      title={
        <span>
          Edit corner {corner.cornerNumber}{' '}
          {corner.isOfficial && <Chip label="Official" sx={{ ml: 1 }} />}
        </span>
      }
      actions={
        <>
          <Button color="error" disabled={isSaving} onClick={onDelete}>
            Delete
          </Button>
          <Box sx={{ flex: 1 }} />
          <Button variant="outlined" onClick={onClose}>
            Cancel
          </Button>
          <Button
            variant="contained"
            loading={isSaving}
            onClick={() => onSave({ direction, cornerName: name.trim() || null })}
          >
            Save
          </Button>
        </>
      }
    >
      <Stack sx={{ gap: 2 }}>
        <Typography color="textSecondary" className="num">
          Apex: {corner.apexLat.toFixed(6)}, {corner.apexLng.toFixed(6)}
          <br />
          <em>To reposition apex, drag the marker on the map.</em>
        </Typography>
        <DirectionToggle value={direction} onChange={setDirection} />
        <CornerNameField value={name} onChange={setName} />
      </Stack>
    </ResponsiveDialog>
  )
}
