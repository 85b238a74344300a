import { TableBody, TableCell, TableHead, TableRow, Typography } from '@mui/material'
import type { TelemetryCorner } from '@/contract/telemetry'
import { FigureTable } from '../FigureTable'
import { fasterOf, lapInk, pairedCorners } from './lapDeltas'

type Props = { a: TelemetryCorner[]; b: TelemetryCorner[] }

const speeds = [
  ['Entry', 'entrySpeed'],
  ['Apex', 'apexSpeed'],
  ['Exit', 'exitSpeed'],
] as const

const lean = (corner: TelemetryCorner | undefined) =>
  corner ? `${Math.abs(corner.maxLean).toFixed(0)}°` : '-'

/** Every corner as both rides had it, the higher speed marked. */
export const CornerComparisonTable = ({ a, b }: Props) => (
  <>
    <Typography variant="h6" component="h3" sx={{ mt: 2.5 }}>
      Corner Comparison
    </Typography>
    <FigureTable>
      <TableHead>
        <TableRow>
          <TableCell>#</TableCell>
          <TableCell className="wide-only">Dir</TableCell>
          {speeds.map(([name]) => [
            <TableCell key={`${name} A`} sx={{ '&&': { color: lapInk.a } }}>
              {name} A
            </TableCell>,
            <TableCell key={`${name} B`} sx={{ '&&': { color: lapInk.b } }}>
              {name} B
            </TableCell>,
          ])}
          <TableCell className="wide-only">Lean A/B</TableCell>
        </TableRow>
      </TableHead>
      <TableBody>
        {pairedCorners(a, b).map((corner) => (
          <TableRow key={corner.number}>
            <TableCell>{corner.number}</TableCell>
            <TableCell className="wide-only">
              {(corner.a ?? corner.b)?.direction === 'left' ? 'L' : 'R'}
            </TableCell>
            {speeds.map(([name, member]) => (
              <Speeds key={name} a={corner.a?.[member]} b={corner.b?.[member]} />
            ))}
            <TableCell className="wide-only">
              {lean(corner.a)} / {lean(corner.b)}
            </TableCell>
          </TableRow>
        ))}
      </TableBody>
    </FigureTable>
  </>
)

/** The higher speed is blue and the lower one orange, whosever it is. */
function Speeds(both: { a: number | undefined; b: number | undefined }) {
  const faster = fasterOf(both.a, both.b)
  return (['a', 'b'] as const).map((side) => (
    <TableCell
      key={side}
      sx={faster && { color: side === faster ? lapInk.a : lapInk.b, fontWeight: 600 }}
    >
      {both[side]?.toFixed(0) ?? '-'}
    </TableCell>
  ))
}
