import { Box } from '@mui/material'
import { useQuery } from '@tanstack/react-query'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import type { TrackMapProps } from './map/TrackMap'

/**
 * A track on a map, to look at or to draw on. The map's code comes when the first one is shown; if
 * that fails, it can be asked for again without losing what was typed around it.
 */
export function TrackMapComponent(props: TrackMapProps) {
  const code = useQuery({
    queryKey: ['code', 'TrackMap'],
    meta: { isSameForAllRiders: true },
    queryFn: () => import('./map/TrackMap'),
    staleTime: Infinity,
  })
  if (code.isPending)
    return (
      <Box sx={{ height: props.height ?? 400, minHeight: 400 }}>
        <LoadingState fullHeight={false} />
      </Box>
    )
  if (code.isError) return <ErrorAlert error={code.error} onRetry={code.refetch} />
  const { TrackMap } = code.data
  return <TrackMap {...props} />
}
