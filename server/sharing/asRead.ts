import type { AnyOnes } from '@/contract/sharedRecords'
import type { AccountStore } from '../auth/accountStore'
import type { Owner } from '../lib/access'
import type { Caller } from '../lib/routes'
import { withRights } from './sharingFlags'

export type AsRead = ReturnType<typeof asRead>

/** Adds the owner and the reader's permissions to a record, if it belongs to somebody else. */
export const asRead =
  (accounts: AccountStore) =>
  <Item extends object>(item: Item, owner: Owner, reader: Caller): AnyOnes<Item> => {
    const other = owner.id === reader.id ? undefined : accounts.get(owner.id)
    if (!other) return item
    const { id, name, email } = other
    return { ...withRights(owner)(item), rider: { id, name, email } }
  }
