import type { ReactNode } from 'react'

export type TableColumn<Row> = {
  /** The path of the value in a row, like `track.name`. */
  id: string
  label: ReactNode
  /** The column contains the record's name, which its buttons are labelled with. Default: the first column. */
  isName?: boolean
  /** Set for the sorted column. `sortableHeaders` returns it together with the label. */
  ariaSort?: 'ascending' | 'descending'
  align?: 'left' | 'center' | 'right'
  minWidth?: number
  /** For columns that should not grow in a wide table. */
  width?: number
  format?: (value: unknown, row: Row) => ReactNode
  mobileHidden?: boolean
  tabletHidden?: boolean
}

/** The value at a path like `track.name`; undefined if a part of the path is missing. */
export const valueAt = (row: unknown, id: string) =>
  id.split('.').reduce<unknown>(
    (record, field) => (record as Record<string, unknown> | null | undefined)?.[field], // rows can have any type
    row,
  )

/** The content of a cell without `format`. */
export const cellText = (value: unknown): ReactNode =>
  typeof value === 'string' || typeof value === 'number' ? value : null
