import { Box } from '@mui/material'
import { latePart } from '@/client/ui/loading/latePart'
import { LoadingState } from '@/client/ui/loading/LoadingState'

/** A track on a map, to look at or to draw on. The map's code comes when the first one is shown. */
export const TrackMapComponent = latePart(async () => (await import('./map/TrackMap')).TrackMap, {
  Waiting: ({ height = 400 }) => (
    <Box sx={{ height, minHeight: 400 }}>
      <LoadingState fullHeight={false} />
    </Box>
  ),
})
