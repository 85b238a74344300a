import { Box, Typography } from '@mui/material'
import type { TrajectoryPoint } from '@/contract/telemetry'

const signed = (value: number) => `${value < 0 ? '−' : '+'}${Math.abs(value).toFixed(2)}`

const reading = ({ speed, lean, heading, distance, ...point }: TrajectoryPoint) => [
  { label: 'Speed', value: speed.toFixed(0), unit: ' km/h' },
  { label: 'Lean', value: `${Math.abs(lean).toFixed(1)}° ${lean < 0 ? 'L' : 'R'}` },
  { label: 'Lat G', value: `${signed(point.gLateral)} G` },
  { label: 'Lon G', value: `${signed(point.gLongitudinal)} G` },
  { label: 'Heading', value: `${heading.toFixed(0)}°` },
  { label: 'Distance', value: (distance / 1000).toFixed(2), unit: ' km' },
  ...(point.heartRateBpm === null
    ? []
    : [{ label: 'HR', value: String(point.heartRateBpm), unit: ' BPM' }]),
]

/** What the phone measured at one place. Plain elements: they change ten times a second. */
export function SensorReadout({ point }: { point: TrajectoryPoint | undefined }) {
  if (!point)
    return (
      <Typography color="textSecondary">
        Hover over speed trace or use playback controls to view sensor data
      </Typography>
    )
  const figures = reading(point)
  return (
    <Box component="dl" className={figures.length > 6 ? 'full' : undefined} sx={readout}>
      {figures.map(({ label, value, unit }) => (
        <div key={label}>
          <dt>{label}</dt>
          <dd>
            {value}
            <small>{unit}</small>
          </dd>
        </div>
      ))}
    </Box>
  )
}

const readout = {
  display: 'grid',
  gridTemplateColumns: { xs: 'repeat(3, 1fr)', sm: 'repeat(6, auto)' },
  '&.full': { gridTemplateColumns: { xs: 'repeat(4, auto)', sm: 'repeat(7, auto)' } },
  '&.full dd': { fontSize: '1.3rem' },
  justifyContent: 'space-between',
  columnGap: 1,
  rowGap: 1,
  mt: 2,
  mb: 0,
  '& dt': { fontSize: 12, color: 'text.secondary' },
  '& dd': {
    m: 0,
    typography: 'h2',
    fontSize: '1.6rem',
    lineHeight: 1.15,
    color: 'primary.dark',
    fontVariantNumeric: 'tabular-nums',
    whiteSpace: 'nowrap',
  },
  '& small': {
    fontFamily: 'fontFamily',
    fontSize: '.5em',
    fontWeight: 500,
    color: 'text.secondary',
  },
}
