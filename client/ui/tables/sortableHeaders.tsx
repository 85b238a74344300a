import { TableSortLabel } from '@mui/material'
import type { ReactNode } from 'react'
import { nextOrder, type TableOrder } from './tableOrder'

/**
 * Returns a function that creates clickable column headers for sorting. `ariaSort` is for the table cell
 * around the label, since screen readers ignore it elsewhere.
 */
export const sortableHeaders =
  <Column extends string>(
    order: TableOrder<Column>,
    onOrder: (order: TableOrder<Column>) => void,
  ) =>
  (column: Column, text: ReactNode) => {
    const isSorted = order.column === column
    const direction = isSorted && order.isDescending ? 'desc' : 'asc'
    return {
      ariaSort: isSorted ? (`${direction}ending` as const) : undefined,
      label: (
        <TableSortLabel
          active={isSorted}
          direction={direction}
          onClick={() => onOrder(nextOrder(order, column))}
        >
          {text}
        </TableSortLabel>
      ),
    }
  }
