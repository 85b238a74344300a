/*
 * Tells the rider what marked corners would add and links to the editor in its corner mode. The
 * track id is encoded because it is one segment of the path: a slash or question mark in it would
 * otherwise change the address. Without a name, the text says "this track" instead.
 */
import { Button, Typography } from '@mui/material'
import { Link } from 'react-router'
import { Panel } from '@/client/ui/screen/Panel'

type Props = { trackId: string; trackName?: string }

/** Link to the track editor, for tracks without marked corners. */
export const CornerSetupPrompt = ({ trackId, trackName }: Props) => (
  <Panel
    title="Mark your apexes to unlock per-corner analytics"
    action={
      <Button
        variant="outlined"
        component={Link}
        to={`/tracks/${encodeURIComponent(trackId)}/edit?editMode=corner`}
      >
        Set up corners
      </Button>
    }
    sx={{ border: '2px dashed', borderColor: 'warning.main' }}
  >
    <Typography sx={{ mb: 1 }}>
      Per-corner Top Issues and Corner Analysis need apex locations for{' '}
      <strong>{trackName ?? 'this track'}</strong>. Sector splits, theoretical best, and consistency
      stats are already available — they don't require apex marking.
    </Typography>
    <Typography color="textSecondary">
      Open the track editor and drop a marker on each corner apex. We'll suggest positions from your
      most recent session so you only need to confirm or reposition.
    </Typography>
  </Panel>
)
