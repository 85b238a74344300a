/*
 * Draws one bar per sector that both laps have a time for, growing from the middle towards the
 * side of the faster lap. The differences come from sectorDeltas as first lap minus second, and
 * are scaled to the largest of them, so the longest bar fills its half exactly. Bar turns such a
 * share between -1 and 1 into a margin and a width.
 */
import { Box, Typography } from '@mui/material'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import type { TelemetryLap } from '@/contract/telemetry'
import { gapText, lapInk, sectorDeltas } from './lapDeltas'

type Props = { a: TelemetryLap; b: TelemetryLap; labels: { a: string; b: string } }

/**
 * Time difference by sector: a bar to the left if the first lap was faster, to the right if the
 * second was.
 */
export function SectorDeltaBars({ a, b, labels }: Props) {
  const figures = useFormatters()
  // With deltas of -400 and 300 ms the shares are -1 and 0.75: the first bar has margin 0% and
  // width 50%, the second margin 50% and width 37.5%.
  const deltas = sectorDeltas(a, b)
  // The leading 0 covers an empty list, for which Math.max alone would return -Infinity.
  const most = Math.max(0, ...deltas.map(({ deltaMs }) => Math.abs(deltaMs)))
  // Hides the section when no sector is shared or all shared ones are equal, which also keeps the
  // division by this value below from being 0 / 0.
  if (most === 0) return null
  return (
    <Box component="section" sx={{ mt: 2.5 }}>
      <Typography variant="h6" component="h3">
        Sector Deltas
      </Typography>
      <Box sx={legend}>
        <span style={{ color: lapInk.a }}>■ {labels.a} faster</span>
        <span style={{ color: lapInk.b }}>■ {labels.b} faster</span>
      </Box>
      {deltas.map(({ number, deltaMs }) => (
        <Box key={number} sx={row}>
          <strong>S{number}</strong>
          <Bar share={deltaMs / most} />
          <span className="num" style={{ color: lapInk[deltaMs < 0 ? 'a' : 'b'] }}>
            {gapText(deltaMs, figures)}
          </span>
        </Box>
      ))}
    </Box>
  )
}

/** A bar that starts in the middle; -1 fills the left half. */
const Bar = ({ share }: { share: number }) => (
  <Box sx={track}>
    <Box
      sx={{ height: '100%', bgcolor: lapInk[share < 0 ? 'a' : 'b'] }}
      style={{
        marginLeft: `${share < 0 ? 50 + share * 50 : 50}%`,
        width: `${Math.abs(share) * 50}%`,
      }}
    />
  </Box>
)

const legend = { display: 'flex', flexWrap: 'wrap', columnGap: 2, mb: 1, fontSize: 13 }
/**
 * Fixed outer columns give the bars of all rows the same width and middle, so their lengths can be
 * compared.
 */
const row = {
  display: 'grid',
  gridTemplateColumns: '28px minmax(0, 1fr) 64px',
  alignItems: 'center',
  gap: 1,
  py: 0.5,
  '& > :last-child': { textAlign: 'right', fontWeight: 600 },
}
/**
 * The gradient paints a thin line at 50%, the zero point from which the bars grow.
 */
const track = {
  height: 14,
  borderRadius: 0.5,
  overflow: 'hidden',
  background:
    'linear-gradient(90deg, transparent calc(50% - 1px), var(--edge) 50%, transparent calc(50% + 1px)), var(--navy-50)',
}
