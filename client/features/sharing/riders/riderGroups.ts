import type { SharingPermission } from '@/contract/sharing'

/** A mechanic's riders: those he works for, those he has put aside, those who ended it. */
export const riderGroups = (permissions: SharingPermission[]) => ({
  active: permissions.filter(({ status, isArchived }) => status === 'ACCEPTED' && !isArchived),
  archived: permissions.filter(({ status, isArchived }) => status === 'ACCEPTED' && isArchived),
  ended: permissions.filter(({ status }) => status === 'REVOKED'),
})

export type RiderGroup = keyof ReturnType<typeof riderGroups>
