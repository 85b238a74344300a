import type { Database } from 'better-sqlite3'
import { Refusal } from '../lib/refusal'
import { texts } from './texts'

/** Follows from the figures, unless it says something that they cannot. */
const settledStatus = `CASE
  WHEN status IN ('ORDERED', 'INSTALLED', 'RESERVED') THEN status
  WHEN quantity = 0 THEN 'OUT_OF_STOCK'
  WHEN quantity <= minQuantity THEN 'LOW_STOCK'
  ELSE 'AVAILABLE' END`

/** Conditions on a row of `sparePart`, of which one holds at most. Nobody has to set the status for them. */
export const isOutOfStock = `(status = 'OUT_OF_STOCK' OR quantity = 0 AND status IN ('AVAILABLE', 'LOW_STOCK'))`
export const isLowOnStock = `(quantity > 0 AND (status = 'LOW_STOCK' OR quantity < minQuantity AND status = 'AVAILABLE'))`

export type Stock = ReturnType<typeof stock>

/** The ledger of all shelves. What is used up or put back goes through `move`, in the transaction of the use. */
export function stock(database: Database) {
  const add = database.prepare(
    'UPDATE sparePart SET quantity = quantity + @units WHERE id = @id AND quantity + @units >= 0',
  )
  const settle = database.prepare(`UPDATE sparePart SET status = ${settledStatus} WHERE id = ?`)
  const left = database
    .prepare<[string], number>('SELECT quantity FROM sparePart WHERE id = ?')
    .pluck()

  return {
    /** Units that come back, or with a minus leave. A part that is gone takes none back. */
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
