/*
 * Renders chosen facts about one track as rows of a label and a value. The caller passes keys in
 * facts, each key picks a label and a function from the rows table, and the rows appear in the
 * order of the keys.
 */
import { Box } from '@mui/material'
import { hasStartFinishLine } from '@/client/features/tracks/trackCompleteness'
import { CardRow } from '@/client/ui/tables/CardRow'
import type { ReviewedTrack } from './TrackList'
import { lengthText } from './lengthText'

/**
 * The check with satisfies keeps the exact keys, so Props can offer them as the allowed facts. A
 * new entry here is at once a valid fact.
 */
const rows = {
  country: ['Country', ({ country }) => country || 'Not set'],
  length: ['Length', (track) => lengthText(track) ?? 'Not set'],
  startFinish: ['S/F Line', (track) => (hasStartFinishLine(track) ? 'Yes' : 'No')],
  sectors: ['Sectors', ({ sectors }) => sectors.length],
  outline: ['Outline', ({ outlinePoints }) => (outlinePoints ? `${outlinePoints} points` : 'None')],
  creator: ['Creator', ({ user }) => user?.email || 'Unknown'],
} satisfies Record<string, [label: string, value: (track: ReviewedTrack) => string | number]>

type Props = { track: ReviewedTrack; facts: (keyof typeof rows)[] }

/** Facts about a track, for its card. */
export const TrackSummary = ({ track, facts }: Props) => (
  <Box sx={{ mt: 1 }}>
    {facts.map((fact) => {
      const [label, valueOf] = rows[fact]
      return <CardRow key={fact} label={label} value={valueOf(track)} />
    })}
  </Box>
)
