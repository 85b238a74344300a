/*
 * Lists, changes and deletes accounts for administrators, and offers the list as a hook. A changed
 * query gets its own key, so the answer to an older search cannot replace the rows of a newer one.
 */
import { useQuery } from '@tanstack/react-query'
import { accepted, call, deleted } from '@/client/api/call'
import type { AdminUserDraft, AdminUserQuery } from '@/contract/admin'
import { adminKeys } from './adminKeys'
import { usePreviousData } from './usePreviousData'

export const adminUserService = {
  list: async (query: AdminUserQuery) =>
    accepted(await call('GET /admin/users', { query }), 'Failed to fetch users'),

  update: async ({ id, data }: { id: string; data: Partial<AdminUserDraft> }) =>
    accepted(
      await call('PUT /admin/users/:id', { params: { id }, body: data }),
      'Failed to update user',
    ),

  remove: async (id: string) =>
    deleted(await call('DELETE /admin/users/:id', { params: { id } }), 'Failed to delete user'),
}

/** One page of accounts (server-side pagination). */
export function useAdminUsers(query: AdminUserQuery) {
  const list = useQuery({
    queryKey: adminKeys.userList(query),
    // Looks list up on the service object at each call, so a spy placed on that object takes
    // effect here.
    queryFn: () => adminUserService.list(query),
    gcTime: 0,
  })
  return usePreviousData(list)
}
