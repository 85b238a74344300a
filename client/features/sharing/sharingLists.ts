import type { AsyncThunkAction } from '@reduxjs/toolkit'
import { useQuery } from '@tanstack/react-query'
import { selectUser } from '@/client/api/authSlice'
import {
  selectMechanicPermissions,
  selectReceivedInvitations,
  selectRiderPermissions,
  selectSentInvitations,
} from '@/client/state/dataSharingSlice'
import type { ServerActionConfig } from '@/client/state/serverAction'
import {
  fetchMechanicPermissions,
  fetchReceivedInvitations,
  fetchRiderPermissions,
  fetchSentInvitations,
} from '@/client/state/sharingActions'
import { useAppDispatch, useAppSelector } from '@/client/state/store'
import { run } from '@/client/state/useServerAction'
import type { QueryState } from '@/client/ui/loading/queryState'

type State = Parameters<typeof selectRiderPermissions>[0]

/**
 * A list that is stored in Redux, with React Query deciding when to refetch it: on mount and after
 * every write.
 */
function useSharingList<Item>(
  read: (() => AsyncThunkAction<Item[], void, ServerActionConfig>) & { typePrefix: string },
  select: (state: State) => Item[],
): QueryState<Item[]> {
  const dispatch = useAppDispatch()
  const userId = useAppSelector(selectUser)?.id
  const list = useAppSelector(select)
  const { data: isRead, ...reading } = useQuery({
    queryKey: ['sharedLists', userId, read.typePrefix],
    meta: { isSameForAllRiders: true },
    queryFn: async () => {
      await run(dispatch, read())
      return true
    },
    enabled: !!userId,
  })
  return { ...reading, data: isRead ? list : undefined }
}

/** Permissions granted by the signed-in rider, pending invitations included. */
export const useGrantsGiven = () => useSharingList(fetchRiderPermissions, selectRiderPermissions)

/** Permissions received by the signed-in mechanic, archived and ended ones included. */
export const useGrantsReceived = () =>
  useSharingList(fetchMechanicPermissions, selectMechanicPermissions)

export const useReceivedInvitations = () =>
  useSharingList(fetchReceivedInvitations, selectReceivedInvitations)

export const useSentInvitations = () => useSharingList(fetchSentInvitations, selectSentInvitations)
