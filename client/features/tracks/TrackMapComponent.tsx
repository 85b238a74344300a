import { Box } from '@mui/material'
import { latePart } from '@/client/ui/loading/latePart'
import { LoadingState } from '@/client/ui/loading/LoadingState'

/** A map to display or draw a track. Lazy-loaded, because Leaflet is large. */
export const TrackMapComponent = latePart(async () => (await import('./map/TrackMap')).TrackMap, {
  Waiting: ({ height = 400 }) => (
    <Box sx={{ height, minHeight: 400 }}>
      <LoadingState fullHeight={false} />
    </Box>
  ),
})
