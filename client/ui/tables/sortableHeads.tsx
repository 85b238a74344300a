import { TableSortLabel } from '@mui/material'
import type { ReactNode } from 'react'
import { nextOrder, type TableOrder } from './tableOrder'

/**
 * Makes the heads of columns that sort when they are pressed. `ariaSort` belongs on the cell around the
 * label: screen readers say it there.
 */
export const sortableHeads =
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
