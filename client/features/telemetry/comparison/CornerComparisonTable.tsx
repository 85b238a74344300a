/*
 * Renders a table with one row per corner, pairing the corners of two recordings by number through
 * pairedCorners, so a corner that only one of them has still gets a row. Each row hands the entry,
 * apex and exit speeds to Speeds, which colours the two cells by comparing them. Headings and body
 * cells are built from the same speeds list and the same phone check, which keeps the columns
 * aligned.
 */
import { Typography } from '@mui/material'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import type { TelemetryCorner } from '@/contract/telemetry'
import { FigureTable } from '../FigureTable'
import { fasterOf, lapInk, pairedCorners } from './lapDeltas'

type Props = { a: TelemetryCorner[]; b: TelemetryCorner[] }

/**
 * Heading text with the corner member it shows. The const assertion keeps the member names as
 * literal types, so they can index a TelemetryCorner directly.
 */
const speeds = [
  ['Entry', 'entrySpeed'],
  ['Apex', 'apexSpeed'],
  ['Exit', 'exitSpeed'],
] as const

/**
 * Drops the sign, which would otherwise show for one leaning side: -47.6 gives "48°". A corner
 * missing from one recording gives "-".
 */
const lean = (corner: TelemetryCorner | undefined) =>
  corner ? `${Math.abs(corner.maxLean).toFixed(0)}°` : '-'

/** Speeds of both recordings in every corner; the higher one is highlighted. */
export function CornerComparisonTable({ a, b }: Props) {
  // On a phone the direction and lean columns go, leaving seven of nine. A column hidden in the
  // head must be hidden in the body too.
  const isPhone = useIsPhone()
  const { speedUnit } = useFormatters()
  return (
    <>
      <Typography variant="h6" component="h3" sx={{ mt: 2.5 }}>
        Corner Comparison ({speedUnit})
      </Typography>
      <FigureTable name="Corner Comparison">
        <thead>
          <tr>
            <th scope="col">#</th>
            {!isPhone && <th scope="col">Dir</th>}
            {speeds.map(([name]) => [
              <th key={`${name} A`} scope="col" style={{ color: lapInk.a }}>
                {name} A
              </th>,
              <th key={`${name} B`} scope="col" style={{ color: lapInk.b }}>
                {name} B
              </th>,
            ])}
            {!isPhone && <th scope="col">Lean A/B</th>}
          </tr>
        </thead>
        <tbody>
          {pairedCorners(a, b).map((corner) => (
            <tr key={corner.number}>
              <td>{corner.number}</td>
              {!isPhone && <td>{(corner.a ?? corner.b)?.direction === 'left' ? 'L' : 'R'}</td>}
              {speeds.map(([name, member]) => (
                <Speeds key={name} a={corner.a?.[member]} b={corner.b?.[member]} />
              ))}
              {!isPhone && (
                <td>
                  {lean(corner.a)} / {lean(corner.b)}
                </td>
              )}
            </tr>
          ))}
        </tbody>
      </FigureTable>
    </>
  )
}

/** The higher speed is blue and the lower one orange, regardless of the recording. */
function Speeds(both: { a: number | undefined; b: number | undefined }) {
  // Compares the unconverted values, so the 0.5 threshold does not change with the displayed unit.
  // With 98 and 104, a turns orange and b blue; with 142 and 141.6, or with one speed missing, the
  // result is undefined and neither cell is styled.
  const faster = fasterOf(both.a, both.b)
  const { number, inSpeedUnit } = useFormatters()
  return (['a', 'b'] as const).map((side) => (
    <td
      key={side}
      style={faster && { color: side === faster ? lapInk.a : lapInk.b, fontWeight: 600 }}
    >
      {both[side] === undefined ? '-' : number(inSpeedUnit(both[side]))}
    </td>
  ))
}
