/** Removes records with the same id, and keeps the order. */
export const distinct = <Item extends { id: string }>(items: Item[]) => [
  ...new Map(items.map((item) => [item.id, item])).values(),
]
