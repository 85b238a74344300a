/*
 * Lists the values measured at one point as label, number and unit, or gives a hint while there is
 * no point. The function reading turns the point into texts with the user's formatters, and the
 * component lays them out in a grid that depends on how many there are.
 */
import { Box, Typography } from '@mui/material'
import { type Formatters, useFormatters } from '@/client/ui/formats/useFormatters'
import type { TrajectoryPoint } from '@/contract/telemetry'

/**
 * Lean has its sign replaced by a side: -12.3 becomes 12.3° L, and 0 counts as R. Distance is
 * converted from metres to kilometres before the user's unit is applied. A heart rate of null
 * drops the entry, leaving six instead of seven.
 */
const reading = (
  { speed, lean, heading, distance, ...point }: TrajectoryPoint,
  { number, signed, ...figures }: Formatters,
) => [
  { label: 'Speed', value: number(figures.inSpeedUnit(speed)), unit: ` ${figures.speedUnit}` },
  { label: 'Lean', value: `${number(Math.abs(lean), 1)}° ${lean < 0 ? 'L' : 'R'}` },
  { label: 'Lat G', value: `${signed(point.gLateral, 2)} G` },
  { label: 'Lon G', value: `${signed(point.gLongitudinal, 2)} G` },
  { label: 'Heading', value: `${number(heading)}°` },
  {
    label: 'Distance',
    value: number(figures.inDistanceUnit(distance / 1000), 2),
    unit: ` ${figures.distanceUnit}`,
  },
  ...(point.heartRateBpm === null
    ? []
    : [{ label: 'HR', value: String(point.heartRateBpm), unit: ' BPM' }]),
]

/**
 * The measured values at one position. Plain HTML elements, since they update ten times a second.
 */
export function SensorReadout({ point }: { point: TrajectoryPoint | undefined }) {
  // Called before the early return, as hooks must run on every render.
  const texts = useFormatters()
  if (!point)
    return (
      <Typography color="textSecondary">
        Hover over speed trace or use playback controls to view sensor data
      </Typography>
    )
  const figures = reading(point, texts)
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

/**
 * Six values fill two rows of three on a narrow screen; seven, marked by the class full, take rows
 * of four and three in smaller type. Digits of equal width keep the numbers from shifting while
 * they change.
 */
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
