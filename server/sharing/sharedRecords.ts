import type { AccountStore } from '../auth/accountStore'
import type { FamilyName, Owner } from '../lib/access'
import { gathered, type LongList } from '../lib/longList'
import { Refusal } from '../lib/refusal'
import type { Caller } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import type { Sharing } from './sharing'

export type SharedRecords = ReturnType<typeof sharedRecords>

/** For the lists of mechanics: records of their riders, each with its `rider`. */
export const sharedRecords = (sharing: Sharing, accounts: AccountStore) => ({
  /** The records of all riders who share this family, not only of the chosen one. */
  all: <Item extends object>(
    user: Caller,
    family: FamilyName,
    list: (owner: Owner) => LongList<Item> | Item[],
  ) =>
    gathered(
      sharing.ridersOf(user, family).map(({ rider, grant }) => {
        const toShared = (item: Item) => ({ ...item, rider })
        const items = list({ id: rider.id, grant })
        return Array.isArray(items) ? items.map(toShared) : items.map(toShared)
      }),
    ),

  /** A single record. For mechanics only: others get 404 before `work` runs. */
  one<Item extends object>({ id, grant }: Owner, work: () => Item) {
    const rider = accounts.get(id)
    if (!rider || !grant) throw new Refusal(404, sharedTexts.notFound)
    const { name, email } = rider
    return { ...work(), rider: { id, name, email } }
  },
})
