import type { UserSummary } from './users'

/** What the reader may do with one record that is not his own; an absent flag is off. */
export type SharedRecordPermissions = {
  allowSetups?: boolean
  canWriteSetups?: boolean
  canUpdateAllSetups?: boolean
  canUpdateOwnSetups?: boolean
  canCreateSetups?: boolean
  /** The work done on a motorcycle is in sight too. */
  allowGarage?: boolean
  canWriteGarage?: boolean
  canAddMaintenance?: boolean
}

/** A record of a rider as his mechanic reads it. */
export type Shared<Item> = Item & {
  rider: UserSummary
  userId: string
  mechanicPermissions: SharedRecordPermissions
}

/** One's own record, or that of somebody who shows it: then it says whose it is. */
export type AnyOnes<Item> = Item & Partial<Shared<object>>
