/*
 * Draws the icon buttons to view, edit and delete a track. The first two are links; deleting is
 * handed to the deletion object of the caller.
 */
import Delete from '@mui/icons-material/Delete'
import Edit from '@mui/icons-material/Edit'
import Visibility from '@mui/icons-material/Visibility'
import { CircularProgress, IconButton, Stack, Tooltip } from '@mui/material'
import { Link } from 'react-router'
import type { Track } from '@/contract/tracks'
import type { Deletion } from './useDeletion'

type Props = {
  track: Track
  deletion: Deletion
  /**
   * Used as tooltip and as accessible label, since the buttons show just an icon.
   */
  names: Record<'view' | 'edit' | 'delete', string>
}

/**
 * Remote tracks get no delete button. The span around that button is needed for the tooltip,
 * because a disabled button fires no pointer events.
 */
export function TrackActions({ track: { id, isRemote }, deletion, names }: Props) {
  // While pending, a spinner replaces the icon and the button is disabled, which prevents a second
  // click.
  const { run, isPending } = deletion
  return (
    <Stack direction="row" sx={{ justifyContent: 'center', my: -0.5 }}>
      <Tooltip title={names.view}>
        <IconButton component={Link} to={`/tracks/${id}`} aria-label={names.view}>
          <Visibility fontSize="small" />
        </IconButton>
      </Tooltip>
      <Tooltip title={names.edit}>
        <IconButton component={Link} to={`/tracks/${id}/edit`} aria-label={names.edit}>
          <Edit fontSize="small" />
        </IconButton>
      </Tooltip>
      {!isRemote && (
        <Tooltip title={names.delete}>
          <span>
            <IconButton
              color="error"
              onClick={() => run(id)}
              disabled={isPending}
              aria-label={names.delete}
            >
              {isPending ? <CircularProgress size={20} /> : <Delete fontSize="small" />}
            </IconButton>
          </span>
        </Tooltip>
      )}
    </Stack>
  )
}
