import { Box } from '@mui/material'
import { lazyComponent } from '@/client/ui/loading/lazyComponent'
import { LoadingState } from '@/client/ui/loading/LoadingState'

/** A map to display or draw a track. Lazy-loaded, because Leaflet is large. */
export const TrackMapComponent = lazyComponent(
  async () => (await import('./map/TrackMap')).TrackMap,
  {
    Waiting: ({ height = 400 }) => (
      <Box sx={{ height, minHeight: 400 }}>
        <LoadingState fullHeight={false} />
      </Box>
    ),
  },
)
