/*
 * Shows what has been drawn for a track: a fixed satellite map of the start/finish line next to a
 * text list of line, sectors and outline. Whether the line exists is decided once, and both the
 * map and the text follow that decision. Every part has a fallback text, so a track with no data
 * still gives a complete panel.
 */
import { Alert, Box, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { hasStartFinishLine } from '@/client/features/tracks/trackCompleteness'
import { midpointOf, startFinishOf } from '@/client/features/tracks/trackGeometry'
import { TrackMapComponent } from '@/client/features/tracks/TrackMapComponent'
import type { Track } from '@/contract/tracks'

/** A preview of the start/finish line and sectors, and a list of their coordinates. */
export function DrawnOnTrack({ track }: { track: Track }) {
  // Undefined unless the check passes, so the geometry is read only from tracks that have a line.
  const line = hasStartFinishLine(track) ? startFinishOf(track) : undefined
  const { sectors, outlinePoints, trackDirection } = track
  // Points of the line are shown with six decimals, 47.1234567 as 47.123457, and sector ends with
  // five. A sector with number 2 and the name 'Esses' starts with "S2 (Esses): ", one without a
  // name with "S2: ". The sector number is also the React key, so it has to be unique within a
  // track. An outline count of 0 reads as no outline.
  return (
    <Box sx={columns}>
      {line ? (
        <TrackMapComponent
          center={midpointOf(line)}
          zoom={17}
          satellite
          height={300}
          editable={false}
          startFinishLine={line}
        />
      ) : (
        <Alert severity="warning" sx={{ alignSelf: 'start' }}>
          No GPS coordinates available for this track.
        </Alert>
      )}
      <Stack spacing={2}>
        <Part title="Start/Finish Line Coordinates">
          {line ? (
            <>
              {[line.point1, line.point2].map(({ lat, lng }, index) => (
                <code
                  key={index}
                >{`Point ${index + 1}: ${lat.toFixed(6)}, ${lng.toFixed(6)}`}</code>
              ))}
              {trackDirection && <span>{`Direction: ${trackDirection}`}</span>}
            </>
          ) : (
            'No S/F line defined'
          )}
        </Part>
        <Part title={`Sectors (${sectors.length})`}>
          {sectors.length
            ? sectors.map(({ sectorNumber, name, ...ends }) => (
                <code key={sectorNumber}>
                  {`S${sectorNumber}${name ? ` (${name})` : ''}: `}
                  {`${ends.lat1.toFixed(5)},${ends.lng1.toFixed(5)} → `}
                  {`${ends.lat2.toFixed(5)},${ends.lng2.toFixed(5)}`}
                </code>
              ))
            : 'No sectors defined'}
        </Part>
        <Part title="Track Outline">
          {outlinePoints ? (
            <Box component="span" sx={{ color: 'success.main' }}>
              {`${outlinePoints} points defined`}
            </Box>
          ) : (
            'No outline defined'
          )}
        </Part>
      </Stack>
    </Box>
  )
}

/**
 * Children may be plain text or several elements; the stack puts each element on a line of its
 * own.
 */
const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <div>
    <Typography variant="subtitle2" component="h2">
      {title}
    </Typography>
    <Stack sx={{ color: 'text.secondary', overflowWrap: 'anywhere' }}>{children}</Stack>
  </div>
)

const columns = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
  gap: 2,
  py: 1,
}
