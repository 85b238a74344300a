/** By which column a table is sorted. */
export type TableOrder<Column extends string> = { column: Column; isDescending: boolean }

/** A second click on the same column reverses the order. */
export const nextOrder = <Column extends string>(
  order: TableOrder<Column>,
  column: Column,
): TableOrder<Column> => ({
  column,
  isDescending: order.column === column && !order.isDescending,
})

/** A stable sort: equal rows keep their order in both directions. */
export const sortRows = <Row>(
  rows: Row[],
  isDescending: boolean,
  compare: (one: Row, other: Row) => number,
) => rows.toSorted((one, other) => (isDescending ? compare(other, one) : compare(one, other)))
