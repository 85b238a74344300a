import type { AdminUserQuery } from '@/contract/admin'

export const adminKeys = {
  all: ['admin'] as const,
  userLists: () => [...adminKeys.all, 'users'] as const,
  userList: (query: AdminUserQuery) => [...adminKeys.userLists(), query] as const,
}
