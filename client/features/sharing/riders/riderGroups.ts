/*
 * Splits permissions by status and archive flag; an archived permission that was revoked counts as
 * ended, and one with any other status lands in no group.
 */
import type { SharingPermission } from '@/contract/sharing'

/** Groups a mechanic's riders into active, archived and ended. */
export const riderGroups = (permissions: SharingPermission[]) => ({
  active: permissions.filter(({ status, isArchived }) => status === 'ACCEPTED' && !isArchived),
  archived: permissions.filter(({ status, isArchived }) => status === 'ACCEPTED' && isArchived),
  ended: permissions.filter(({ status }) => status === 'REVOKED'),
})

export type RiderGroup = keyof ReturnType<typeof riderGroups>
