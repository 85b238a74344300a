/*
 * Lists corners in an order that the user picks by column header. The order is state of the table,
 * and the rows are sorted from it at each render, while the corners passed in stay the source.
 * Headers come from the column list but cells are written out by hand, so both must keep the same
 * sequence and hide the same columns on phones.
 */
import TurnLeft from '@mui/icons-material/TurnLeft'
import TurnRight from '@mui/icons-material/TurnRight'
import { Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { colours } from '@/client/ui/theme/colours'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { sortableHeaders } from '@/client/ui/tables/sortableHeaders'
import type { TableOrder } from '@/client/ui/tables/tableOrder'
import type { TelemetryCorner } from '@/contract/telemetry'
import { FigureTable } from '../FigureTable'
import { type CornerColumn, sortedCorners } from './cornerOrder'

/** On phones, the wide columns are hidden. */
const columns: { key: CornerColumn; label: string; isWide?: true }[] = [
  { key: 'number', label: 'Corner' },
  { key: 'direction', label: 'Direction', isWide: true },
  { key: 'entrySpeed', label: 'Entry' },
  { key: 'apexSpeed', label: 'Apex' },
  { key: 'exitSpeed', label: 'Exit' },
  { key: 'maxLean', label: 'Max Lean', isWide: true },
  { key: 'maxGLateral', label: 'Max G', isWide: true },
  { key: 'radius', label: 'Radius', isWide: true },
]

/** Corners of the best lap, sortable by column. */
export function CornerTable({ corners }: { corners: TelemetryCorner[] }) {
  // The table starts in the order of the corner numbers, ascending.
  const [order, setOrder] = useState<TableOrder<CornerColumn>>({
    column: 'number',
    isDescending: false,
  })
  const isPhone = useIsPhone()
  // This return must stay below the hooks, since React needs the same hooks to run at each render,
  // with or without corners.
  if (corners.length === 0)
    return <Typography color="textSecondary">No corner data available for this session</Typography>
  const headOf = sortableHeaders(order, setOrder)
  return (
    <FigureTable name="Corners">
      <thead>
        <tr>
          {columns
            .filter(({ isWide }) => !isWide || !isPhone)
            .map(({ key, label: text }) => {
              // The header text becomes the label to show, and the sort state goes to the cell for
              // screen readers.
              const { label, ariaSort } = headOf(key, text)
              return (
                <th key={key} scope="col" aria-sort={ariaSort}>
                  {label}
                </th>
              )
            })}
          {!isPhone && <th scope="col">Delta</th>}
        </tr>
      </thead>
      <tbody>
        {sortedCorners(corners, order).map((corner) => (
          <CornerRow key={corner.id} corner={corner} isPhone={isPhone} />
        ))}
      </tbody>
    </FigureTable>
  )
}

/**
 * Gives four cells on a phone and nine elsewhere: four of the nine come from the wide figures and
 * one from the direction.
 */
function CornerRow({ corner, isPhone }: { corner: TelemetryCorner; isPhone: boolean }) {
  const { entrySpeed, exitSpeed } = corner
  const { speed } = useFormatters()
  return (
    <tr className="pointed">
      <td>
        <strong>{corner.number}</strong>
      </td>
      {!isPhone && <Direction isLeft={corner.direction === 'left'} />}
      <td>{speed(entrySpeed)}</td>
      <td style={{ fontWeight: 600 }}>{speed(corner.apexSpeed)}</td>
      <td>{speed(exitSpeed)}</td>
      {!isPhone && <WideFigures corner={corner} />}
    </tr>
  )
}

const Direction = ({ isLeft }: { isLeft: boolean }) => (
  <td>
    <Stack direction="row" sx={{ alignItems: 'center', justifyContent: 'flex-end', gap: 0.5 }}>
      {isLeft ? <TurnLeft fontSize="small" /> : <TurnRight fontSize="small" />}
      {isLeft ? 'Left' : 'Right'}
    </Stack>
  </td>
)

/**
 * The sign of the lean angle is the side, so -47.3 reads "47.3° L" and is red, being over 45.
 * Exactly 45 is still green, and 0 counts as right.
 */
function WideFigures({ corner }: { corner: TelemetryCorner }) {
  const { maxLean, maxGLateral, radius } = corner
  const { number, signed, inSpeedUnit } = useFormatters()
  // Positive when the corner is left faster than it was entered: 100 in and 120 out make 20 before
  // conversion.
  const delta = inSpeedUnit(corner.exitSpeed - corner.entrySpeed)
  return (
    <>
      <td style={{ color: Math.abs(maxLean) > 45 ? colours.red700 : colours.green700 }}>
        {number(Math.abs(maxLean), 1)}° {maxLean < 0 ? 'L' : 'R'}
      </td>
      <td style={{ color: maxGLateral > 1.2 ? colours.red700 : colours.blue700 }}>
        {number(maxGLateral, 2)} G
      </td>
      <td>{number(radius)} m</td>
      <td style={{ color: delta < 0 ? colours.red700 : colours.green700 }}>{signed(delta)}</td>
    </>
  )
}
