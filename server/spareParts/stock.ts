import type { Database } from 'better-sqlite3'
import { Refusal } from '../lib/refusal'
import { texts } from './texts'

/** Derives the status from the quantity, unless it is one that only a person can set. */
const settledStatus = `CASE
  WHEN status IN ('ORDERED', 'INSTALLED', 'RESERVED') THEN status
  WHEN quantity = 0 THEN 'OUT_OF_STOCK'
  WHEN quantity <= minQuantity THEN 'LOW_STOCK'
  ELSE 'AVAILABLE' END`

/**
 * SQL conditions on a `sparePart` row; at most one of them is true. They also recognise low stock
 * when the stored status was not updated.
 */
export const isOutOfStock = `(status = 'OUT_OF_STOCK' OR quantity = 0 AND status IN ('AVAILABLE', 'LOW_STOCK'))`
export const isLowOnStock = `(quantity > 0 AND (status = 'LOW_STOCK' OR quantity < minQuantity AND status = 'AVAILABLE'))`

export type Stock = ReturnType<typeof stock>

/**
 * The only place that changes the stock of spare parts. `move` must run in the transaction that
 * records the use.
 */
export function stock(database: Database) {
  const add = database.prepare(
    'UPDATE sparePart SET quantity = quantity + @units WHERE id = @id AND quantity + @units >= 0',
  )
  const settle = database.prepare(`UPDATE sparePart SET status = ${settledStatus} WHERE id = ?`)
  const left = database
    .prepare<[string], number>('SELECT quantity FROM sparePart WHERE id = ?')
    .pluck()

  return {
    /** Adds units; a negative number removes them. Units of a deleted part are not put back. */
    move(id: string, units: number) {
      if (!add.run({ id, units }).changes) {
        const available = left.get(id)
        if (available === undefined) return
        throw new Refusal(400, texts.tooFewLeft(available, -units))
      }
      settle.run(id)
    },

    settle: (id: string) => void settle.run(id),
  }
}
