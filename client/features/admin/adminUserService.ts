import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { accepted, call, deleted } from '@/client/api/call'
import { complain } from '@/client/api/log'
import type { AdminUserDraft, AdminUserQuery, AdminUsersApi } from '@/contract/admin'
import { adminKeys } from './adminKeys'

type UserPage = AdminUsersApi['GET /admin/users']['reply']

/** Leaves a line about a failure on the console and passes it on. */
const noted = (text: string) => (failure: unknown) => {
  complain(text, failure)
  throw failure
}

export const adminUserService = {
  list: async (query: AdminUserQuery) =>
    accepted(await call('GET /admin/users', { query }), 'Failed to fetch users'),

  save: async ({ id, ...body }: AdminUserDraft & { id: string }) =>
    accepted(await call('PUT /admin/users/:id', { params: { id }, body }), 'Failed to update user'),

  remove: async (id: string) =>
    deleted(await call('DELETE /admin/users/:id', { params: { id } }), 'Failed to delete user'),
}

/** One page of accounts, read afresh whenever it is shown. The last one stays until the next is here. */
export function useAdminUsers(query: AdminUserQuery) {
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: adminKeys.userList(query),
    queryFn: () => adminUserService.list(query).catch(noted('Error fetching users:')),
    staleTime: 0,
    gcTime: 0,
    retry: false,
  })
  const [last, setLast] = useState(data)
  if (data && data !== last) setLast(data)
  const { users = [], pagination } = data ?? last ?? {}
  return { users, total: pagination?.total ?? 0, error, isFetching, refetch }
}

/** Done once the list shows the change. */
export function useSaveUser() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: (user: AdminUserDraft & { id: string }) =>
      adminUserService.save(user).catch(noted('Error updating user:')),
    onSuccess: () => cache.invalidateQueries({ queryKey: adminKeys.userLists() }),
  })
}

/** The row goes from the page shown, whose neighbours stay where they are. */
export function useDeleteUser() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: (id: string) => adminUserService.remove(id).catch(noted('Error deleting user:')),
    onSuccess: (_, id) =>
      cache.setQueriesData<UserPage>(
        { queryKey: adminKeys.userLists() },
        (page) => page && { ...page, users: page.users.filter((user) => user.id !== id) },
      ),
  })
}
