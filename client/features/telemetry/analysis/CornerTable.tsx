import TurnLeft from '@mui/icons-material/TurnLeft'
import TurnRight from '@mui/icons-material/TurnRight'
import {
  Stack,
  TableBody,
  TableCell,
  TableHead,
  TableRow,
  TableSortLabel,
  Typography,
} from '@mui/material'
import { useState } from 'react'
import type { TelemetryCorner } from '@/contract/telemetry'
import { FigureTable } from '../FigureTable'
import { type CornerSortKey, nextOrder, sortedCorners } from './cornerOrder'

/** Phones show those that fit. */
const columns: { key: CornerSortKey; label: string; isWide?: true }[] = [
  { key: 'number', label: 'Corner' },
  { key: 'direction', label: 'Direction', isWide: true },
  { key: 'entrySpeed', label: 'Entry' },
  { key: 'apexSpeed', label: 'Apex' },
  { key: 'exitSpeed', label: 'Exit' },
  { key: 'maxLean', label: 'Max Lean', isWide: true },
  { key: 'maxGLateral', label: 'Max G', isWide: true },
  { key: 'radius', label: 'Radius', isWide: true },
]

const speed = (value: number) => `${value.toFixed(0)} km/h`

/** The corners as the best lap had them, in any order. */
export function CornerTable({ corners }: { corners: TelemetryCorner[] }) {
  const [order, setOrder] = useState({ by: 'number' as CornerSortKey, isDescending: false })
  if (corners.length === 0)
    return <Typography color="textSecondary">No corner data available for this session</Typography>
  return (
    <FigureTable>
      <TableHead>
        <TableRow>
          {columns.map(({ key, label, isWide }) => (
            <TableCell
              key={key}
              className={isWide && 'wide-only'}
              sortDirection={order.by === key && direction(order.isDescending)}
            >
              <TableSortLabel
                active={order.by === key}
                direction={order.by === key ? direction(order.isDescending) : 'asc'}
                onClick={() => setOrder(nextOrder(order, key))}
              >
                {label}
              </TableSortLabel>
            </TableCell>
          ))}
          <TableCell className="wide-only">Delta</TableCell>
        </TableRow>
      </TableHead>
      <TableBody>
        {sortedCorners(corners, order).map((corner) => (
          <CornerRow key={corner.id} corner={corner} />
        ))}
      </TableBody>
    </FigureTable>
  )
}

const direction = (isDescending: boolean) => (isDescending ? 'desc' : 'asc')

function CornerRow({ corner }: { corner: TelemetryCorner }) {
  const { maxLean, maxGLateral, entrySpeed, exitSpeed } = corner
  const isLeft = corner.direction === 'left'
  const delta = exitSpeed - entrySpeed
  return (
    <TableRow hover>
      <TableCell>
        <strong>{corner.number}</strong>
      </TableCell>
      <TableCell className="wide-only">
        <Stack direction="row" sx={{ alignItems: 'center', justifyContent: 'flex-end', gap: 0.5 }}>
          {isLeft ? <TurnLeft fontSize="small" /> : <TurnRight fontSize="small" />}
          {isLeft ? 'Left' : 'Right'}
        </Stack>
      </TableCell>
      <TableCell>{speed(entrySpeed)}</TableCell>
      <TableCell sx={{ fontWeight: 600 }}>{speed(corner.apexSpeed)}</TableCell>
      <TableCell>{speed(exitSpeed)}</TableCell>
      <TableCell
        className="wide-only"
        sx={{ color: Math.abs(maxLean) > 45 ? 'error.main' : 'success.main' }}
      >
        {Math.abs(maxLean).toFixed(1)}° {maxLean < 0 ? 'L' : 'R'}
      </TableCell>
      <TableCell
        className="wide-only"
        sx={{ color: maxGLateral > 1.2 ? 'error.main' : 'info.main' }}
      >
        {maxGLateral.toFixed(2)} G
      </TableCell>
      <TableCell className="wide-only">{corner.radius.toFixed(0)} m</TableCell>
      <TableCell className="wide-only" sx={{ color: delta < 0 ? 'error.main' : 'success.main' }}>
        {delta < 0 ? '−' : '+'}
        {Math.abs(delta).toFixed(0)}
      </TableCell>
    </TableRow>
  )
}
