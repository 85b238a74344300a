import type { AnyOnes } from '@/contract/sharedRecords'
import type { AccountStore } from '../auth/accountStore'
import type { Owner } from '../lib/access'
import type { Caller } from '../lib/routes'
import { withRights } from './flags'

export type AsRead = ReturnType<typeof asRead>

/** Gives a record as its reader gets it: of somebody else's he learns whose it is and what he may do. */
export const asRead =
  (accounts: AccountStore) =>
  <Item extends object>(item: Item, owner: Owner, reader: Caller): AnyOnes<Item> => {
    const other = owner.id === reader.id ? undefined : accounts.get(owner.id)
    if (!other) return item
    const { id, name, email } = other
    return { ...withRights(owner)(item), rider: { id, name, email } }
  }
