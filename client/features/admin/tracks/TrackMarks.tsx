import { Stack } from '@mui/material'
import { hasStartFinishLine, hasTrackOutline } from '@/client/features/tracks/trackCompleteness'
import type { Track } from '@/contract/tracks'
import { FactMark } from './FactMark'

/** Which parts of the geometry a track has, for its card. */
export const TrackMarks = ({ track }: { track: Track }) => (
  <Stack direction="row" sx={{ flexWrap: 'wrap', columnGap: 2, rowGap: 0.5 }}>
    {[
      { label: 'S/F Line', isKnown: hasStartFinishLine(track) },
      { label: 'Outline', isKnown: hasTrackOutline(track) },
      { label: 'Sectors', isKnown: track.sectors.length > 0 },
    ].map(({ label, isKnown }) => (
      <Stack key={label} direction="row" sx={{ alignItems: 'center', gap: 0.5 }}>
        <FactMark isKnown={isKnown} />
        {label}
      </Stack>
    ))}
  </Stack>
)
