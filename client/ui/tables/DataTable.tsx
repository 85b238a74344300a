import {
  Card,
  type SxProps,
  Table,
  TableBody,
  TableCell,
  TableContainer,
  TableHead,
  TableRow,
  type Theme,
} from '@mui/material'
import { type ReactNode, useId } from 'react'
import { pressable } from '../theme/pressable'
import { RecordName } from './recordName'
import { cellText, type TableColumn, valueAt } from './tableColumn'

type Props<Row> = {
  data: Row[]
  columns: TableColumn<Row>[]
  keyExtractor: (row: Row, index: number) => string | number
  /** For clicks anywhere in the row. For keyboard users it must also contain a link or button for this. */
  onRowClick?: (row: Row) => void
  elevation: number
  stickyHeader?: boolean
  rowSx?: (row: Row) => SxProps<Theme>
  /** The details below an expanded row; null for all other rows. */
  detailOf?: (row: Row) => ReactNode
}

/** The table inside `ResponsiveTable`. Screens use that component, not this one. */
export const DataTable = <Row,>({ data, columns, stickyHeader = false, ...props }: Props<Row>) => (
  <TableContainer component={Card} elevation={props.elevation} sx={stickyHeader ? sticky : panel}>
    <Table stickyHeader={stickyHeader}>
      <TableHead>
        <TableRow>
          {columns.map(({ id, label, ariaSort, align, minWidth, width }) => (
            <TableCell key={id} aria-sort={ariaSort} align={align} sx={{ minWidth, width }}>
              {label}
            </TableCell>
          ))}
        </TableRow>
      </TableHead>
      <TableBody>
        {data.map((row, index) => (
          <DataRow key={props.keyExtractor(row, index)} {...{ row, columns }} {...props} />
        ))}
      </TableBody>
    </Table>
  </TableContainer>
)

const panel = {
  overflow: 'auto', // a card would hide the overflow instead of scrolling
  '& th': { bgcolor: 'background.default', fontWeight: 700 },
  '& th:first-of-type, & td:first-of-type': { pl: 2.5 },
  '& th:last-of-type, & td:last-of-type': { pr: 2.5 },
  '& tbody tr:last-of-type td': { borderBottom: 0 },
}
/** A sticky header works only without a scroll container, so only where all columns fit. */
const sticky = { ...panel, overflow: { xs: 'auto', lg: 'visible' } }

type RowProps<Row> = Pick<Props<Row>, 'columns' | 'onRowClick' | 'rowSx' | 'detailOf'> & {
  row: Row
}

function DataRow<Row>({ row, columns, onRowClick, rowSx, detailOf }: RowProps<Row>) {
  const style = rowSx?.(row)
  const detail = detailOf?.(row)
  const rowId = useId()
  const names = columns.filter(({ isName }) => isName)
  const nameIds = (names.length ? names : columns.slice(0, 1)).map(({ id }) => `${rowId}${id}`)
  return (
    <RecordName value={{ ids: nameIds.join(' ') }}>
      <TableRow
        hover
        {...pressable(onRowClick && (() => onRowClick(row)))}
        sx={[onRowClick ? { cursor: 'pointer' } : {}, ...(Array.isArray(style) ? style : [style])]}
      >
        {columns.map(({ id, label, align, format }) => {
          const value = valueAt(row, id)
          return (
            <TableCell
              key={id}
              id={`${rowId}${id}`}
              align={align}
              // otherwise screen readers read all buttons of the cell, each with the record's name
              aria-label={id === 'actions' && typeof label === 'string' ? label : undefined}
            >
              {format ? format(value, row) : cellText(value)}
            </TableCell>
          )
        })}
      </TableRow>
      {detail && (
        <TableRow>
          <TableCell colSpan={columns.length}>{detail}</TableCell>
        </TableRow>
      )}
    </RecordName>
  )
}
