/*
 * Lists accounts page by page, with search, editing and deletion. The place in the list lives in
 * useServerPagination and feeds the query, so a new search or page leads to a new request. A
 * deleted account is hidden at once through drop and left, before the list is read again.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Loaded } from '@/client/ui/loading/Loaded'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { AdminUserRow } from '@/contract/admin'
import { adminUserService, useAdminUsers } from '../adminUserService'
import { ListHead } from '../ListHead'
import { Pager, useServerPagination } from '../useServerPagination'
import { EditUserDialog } from './EditUserDialog'
import { UserTable } from './UserTable'

/** All accounts, newest first. */
export default function UserManagement() {
  const { t } = useTranslation('admin')
  const pages = useServerPagination()
  // The user in the edit dialog; undefined means closed. The dialog is keyed by the id, so another
  // user starts with a fresh form.
  const [edited, setEdited] = useState<AdminUserRow>()
  // The request counts pages from 1, hence the added one.
  const list = useAdminUsers({
    page: pages.page + 1,
    limit: pages.limit,
    search: pages.search,
    role: '',
    sortBy: 'createdAt',
    sortOrder: 'desc',
  })
  const deletion = useDeletion<AdminUserRow>({
    remove: adminUserService.remove,
    title: t('userManagement.deleteUser', 'Delete User'),
    // Accounts without a name are called by their email.
    message: ({ name, email }) =>
      t('userManagement.deleteConfirmation', {
        defaultValue: 'Are you sure you want to delete user {{name}}?',
        name: name || email,
      }),
    deleted: t('userManagement.deleted', 'User deleted'),
    failed: t('userManagement.deleteFailed', 'Failed to delete user'),
    onDeleted: pages.drop,
  })
  // Waits for a finished read, as a total from before a deletion would be out of date. With 10 per
  // page, a total that drops from 21 to 20 makes index 1 the last page, so index 2 moves back to
  // it. The state changes during rendering, which ends because stayWithin acts only when the page
  // is too high.
  if (list.data && !list.isFetching) pages.stayWithin(list.data.pagination.total)

  return (
    <>
      <ListHead
        title={t('userManagement.title', 'User Management')}
        searchLabel={t('common:actions.search', 'Search')}
        pages={pages}
        reads={list}
      />
      <Loaded reads={list} failure={t('userManagement.loadFailed', 'Failed to fetch users')}>
        {({ users, pagination }) => (
          <>
            <UserTable users={pages.left(users)} onEdit={setEdited} onDelete={deletion.ask} />
            <Pager pages={pages} total={pagination.total} />
          </>
        )}
      </Loaded>
      {deletion.question}
      {edited && (
        <EditUserDialog key={edited.id} user={edited} onClose={() => setEdited(undefined)} />
      )}
    </>
  )
}
