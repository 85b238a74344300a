import type { ReactNode } from 'react'

export type TableColumn<Row> = {
  /** The field of the row to show; `track.name` reads on inside `track`. */
  id: string
  label: ReactNode
  /** It tells a record from the others, and names the buttons of its row; else the first column does. */
  isName?: boolean
  /** Of the column that the table is sorted by; `sortableHeads` gives it with the label. */
  ariaSort?: 'ascending' | 'descending'
  align?: 'left' | 'center' | 'right'
  minWidth?: number
  /** For a column that gains nothing from the room that a wide table has to share out. */
  width?: number
  format?: (value: unknown, row: Row) => ReactNode
  mobileHidden?: boolean
  tabletHidden?: boolean
}

/** What a row holds under a column's id; nothing where a step is missing. */
export const valueAt = (row: unknown, id: string) =>
  id.split('.').reduce<unknown>(
    (record, field) => (record as Record<string, unknown> | null | undefined)?.[field], // any record may lie on the way
    row,
  )

/** A cell without a format of its own. */
export const cellText = (value: unknown): ReactNode =>
  typeof value === 'string' || typeof value === 'number' ? value : null
