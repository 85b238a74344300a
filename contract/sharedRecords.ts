import type { UserSummary } from './users'

/** The permissions for a record of another user. A missing flag is off. */
export type SharedRecordPermissions = {
  allowSetups?: boolean
  canWriteSetups?: boolean
  canUpdateAllSetups?: boolean
  canUpdateOwnSetups?: boolean
  canCreateSetups?: boolean
  /** Also allows reading the maintenance records. */
  allowGarage?: boolean
  canWriteGarage?: boolean
  canAddMaintenance?: boolean
}

/** A rider's record with its owner and the mechanic's permissions. */
export type Shared<Item> = Item & {
  rider: UserSummary
  userId: string
  mechanicPermissions: SharedRecordPermissions
}

/** The user's own record, or a shared one, which has its owner and permissions. */
export type AnyOnes<Item> = Item & Partial<Shared<object>>
