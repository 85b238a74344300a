/*
 * Loads a ready-made comparison of two recordings by their ids and lays it out: both best laps
 * with the total difference between them, warnings, sector chips, the corners with the largest
 * gains and losses, and a table of corner differences. Nothing is recalculated here; values are
 * only formatted, coloured and left out when null or empty. Negative times mean that recording B
 * is faster, so they are green, unlike the deltas computed in lapDeltas, where negative means that
 * the first lap is faster.
 */
import { Alert, Box, Chip, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { Loaded } from '@/client/ui/loading/Loaded'
import { colours } from '@/client/ui/theme/colours'
import { Panel } from '@/client/ui/screen/Panel'
import type { CornerDelta, CornerDriver, TelemetryComparison } from '@/contract/telemetry'
import { FigureTable } from '../FigureTable'
import { useSessionComparison } from '../telemetryService'
import { gapText } from './lapDeltas'

/**
 * The Record type makes the compiler demand a label for each driver, so a new CornerDriver cannot
 * be shown without a text.
 */
const drivers: Record<CornerDriver, string> = {
  apex_speed: 'Apex speed',
  exit_speed: 'Exit/vMin',
  brake_aggression: 'Braking',
  lean_angle: 'Lean angle',
  corner_time: 'Corner time',
}

/** Smaller differences count as equal, in milliseconds. */
const evenMs = 50
/**
 * Both limits are exclusive: -51 is green, 51 is red, and -50, 0 and 50 are amber. The words
 * beside the total have no such tolerance, so a total of -30 reads "B faster" in amber.
 */
const colourOf = (ms: number) =>
  ms < -evenMs ? colours.green700 : ms > evenMs ? colours.red700 : colours.amber700

type Props = { id: string; otherId: string }

/** Compares the best laps of two recordings. */
export const SessionCompareCard = ({ id, otherId }: Props) => (
  <Panel title="Session comparison">
    <Loaded reads={useSessionComparison(id, otherId)} failure="Failed to compare the sessions">
      {(comparison) => <Comparison {...comparison} />}
    </Loaded>
  </Panel>
)

/**
 * The sectorDeltas here are part of the loaded comparison, not the result of the function of that
 * name in lapDeltas.
 */
function Comparison({ totalDeltaMs, warnings, sectorDeltas, ...rest }: TelemetryComparison) {
  const figures = useFormatters()
  // A null total means there is no difference to show, so its block is left out, whereas 0 is a
  // real result and reads "tied".
  const { sessionA, sessionB, topGains, topLosses, cornerDeltas } = rest
  return (
    <>
      <Box sx={head}>
        <BestLap name="SESSION A · best lap" session={sessionA} />
        {totalDeltaMs !== null && (
          <Box sx={{ textAlign: 'center', color: colourOf(totalDeltaMs) }}>
            <Typography component="div" variant="h2" color="inherit" className="num">
              {gapText(totalDeltaMs, figures)}
            </Typography>
            {totalDeltaMs < 0 ? 'B faster' : totalDeltaMs > 0 ? 'B slower' : 'tied'}
          </Box>
        )}
        <BestLap name="SESSION B · best lap" session={sessionB} />
      </Box>
      {warnings.length > 0 && (
        <Alert severity="info" sx={{ my: 1.5 }}>
          {warnings.join(' · ')}
        </Alert>
      )}
      {sectorDeltas.length > 0 && (
        <Box sx={chips}>
          Sector delta
          {sectorDeltas.map(({ sectorNum, deltaMs }) => (
            <Chip
              key={sectorNum}
              variant="outlined"
              label={`S${sectorNum} ${gapText(deltaMs, figures)}`}
              sx={{ '&&': { color: colourOf(deltaMs), borderColor: 'currentColor' } }}
            />
          ))}
        </Box>
      )}
      <Corners title="Top gains (B faster)" corners={topGains} color="success" />
      <Corners title="Top losses (B slower)" corners={topLosses} color="error" />
      {cornerDeltas.length > 0 && <CornerDeltas corners={cornerDeltas} />}
    </>
  )
}

/**
 * Typed after sessionA but used for both recordings, so sessionB has to keep the same shape.
 */
type BestLapProps = { name: string; session: TelemetryComparison['sessionA'] }

/**
 * Copes with a recording that has no best lap: a null time becomes a dash and a null lap number is
 * omitted, while the day is still shown.
 */
function BestLap({ name, session: { date, bestLapTimeMs, bestLapNumber } }: BestLapProps) {
  const { i18n } = useTranslation()
  const { lapTime } = useFormatters()
  return (
    <div>
      <Typography variant="caption" color="textSecondary">
        {name}
      </Typography>
      <Typography component="div" variant="h2" className="num">
        {bestLapTimeMs === null ? '—' : lapTime(bestLapTimeMs)}
      </Typography>
      {formatDay(date, i18n.language)}
      {bestLapNumber !== null && ` · L${bestLapNumber}`}
    </div>
  )
}

type CornersProps = { title: string; corners: CornerDelta[]; color: 'success' | 'error' }

/**
 * Used for gains and for losses; the caller sets the title and the colour, and the sign of the
 * values is not checked here.
 */
function Corners({ title, corners, color }: CornersProps) {
  const figures = useFormatters()
  // Without corners the title goes too, so no heading stands alone.
  if (corners.length === 0) return null
  return (
    <Box sx={chips}>
      <Box component="span" sx={{ color: `${color}.main`, fontWeight: 500 }}>
        {title}
      </Box>
      {corners.map(({ cornerNum, cornerTimeDeltaMs, primaryDriver }) => (
        <Chip
          key={cornerNum}
          color={color}
          label={`T${cornerNum} ${gapText(cornerTimeDeltaMs, figures)} · ${drivers[primaryDriver]}`}
        />
      ))}
    </Box>
  )
}

/**
 * One row per corner with its differences. The units stand in the headings, so apart from the time
 * the cells hold bare signed numbers.
 */
function CornerDeltas({ corners }: { corners: CornerDelta[] }) {
  const figures = useFormatters()
  // The whole figures object is kept as well, because gapText expects it. inSpeedUnit is applied
  // to differences here, which is right only as long as the conversion is a plain factor without
  // an offset.
  const { signed, inSpeedUnit, speedUnit } = figures
  return (
    <FigureTable name="Corners">
      <thead>
        <tr>
          {[
            'Turn',
            'Δ time',
            `Δ apex ${speedUnit}`,
            `Δ vMin ${speedUnit}`,
            'Δ peak brake g',
            'Δ lean °',
          ].map((label) => (
            <th scope="col" key={label}>
              {label}
            </th>
          ))}
          <th scope="col">Primary driver</th>
        </tr>
      </thead>
      <tbody>
        {corners.map((corner) => (
          <tr key={corner.cornerNum}>
            <td>
              T{corner.cornerNum}
              {corner.cornerName && ` · ${corner.cornerName}`}
            </td>
            <td style={{ color: colourOf(corner.cornerTimeDeltaMs) }}>
              {gapText(corner.cornerTimeDeltaMs, figures)}
            </td>
            <td>{signed(inSpeedUnit(corner.apexSpeedDeltaKmh), 1)}</td>
            <td>{signed(inSpeedUnit(corner.vMinDeltaKmh), 1)}</td>
            <td>{signed(corner.peakBrakeDeltaG, 2)}</td>
            <td>{signed(corner.leanAngleDeltaDeg, 1)}</td>
            <td>{drivers[corner.primaryDriver]}</td>
          </tr>
        ))}
      </tbody>
    </FigureTable>
  )
}

const head = { display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', gap: 2 }
/**
 * Shared by the sector chips and both corner lists, so a change of spacing affects all three.
 */
const chips = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1, mt: 1.5 }
