/** By which column a table is sorted. */
export type TableOrder<Column extends string> = { column: Column; isDescending: boolean }

/** A second press on the same column turns the order round. */
export const nextOrder = <Column extends string>(
  order: TableOrder<Column>,
  column: Column,
): TableOrder<Column> => ({
  column,
  isDescending: order.column === column && !order.isDescending,
})

/** Equal rows keep their places both ways. */
export const sortRows = <Row>(
  rows: Row[],
  isDescending: boolean,
  compare: (one: Row, other: Row) => number,
) => rows.toSorted((one, other) => (isDescending ? compare(other, one) : compare(one, other)))
