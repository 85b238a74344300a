import Refresh from '@mui/icons-material/Refresh'
import { Button, Stack, TablePagination, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FilterBar } from '@/client/ui/FilterBar'
import { Loaded } from '@/client/ui/Loaded'
import { useDeletion } from '@/client/ui/useDeletion'
import type { AdminUserRow } from '@/contract/admin'
import { adminUserService, useAdminUsers } from '../adminUserService'
import { EditUserDialog } from './EditUserDialog'
import { UserTable } from './UserTable'

/** Every account, the newest first. */
export function UserManagement() {
  const { t } = useTranslation('admin')
  const [{ page, limit, search }, setFilter] = useState({ page: 0, limit: 10, search: '' })
  const [edited, setEdited] = useState<AdminUserRow>()
  const list = useAdminUsers({
    page: page + 1,
    limit,
    search,
    role: '',
    sortBy: 'createdAt',
    sortOrder: 'desc',
  })
  const deletion = useDeletion<AdminUserRow>({
    remove: adminUserService.remove,
    title: t('userManagement.deleteUser', 'Delete User'),
    message: ({ name, email }) =>
      t('userManagement.deleteConfirmation', {
        defaultValue: 'Are you sure you want to delete user {{name}}?',
        name: name || email,
      }),
    deleted: t('userManagement.deleted', 'User deleted'),
    failed: t('userManagement.deleteFailed', 'Failed to delete user'),
  })

  // rows deleted meanwhile may have taken the last page with them
  const total = list.data?.pagination.total ?? 0
  const lastPage = Math.max(0, Math.ceil(total / limit) - 1)
  if (page > lastPage && list.data && !list.isFetching) setFilter({ page: lastPage, limit, search })
  const show = (change: Partial<{ page: number; limit: number; search: string }>) =>
    setFilter({ page: 0, limit, search, ...change })

  return (
    <>
      <Stack direction="row" sx={{ justifyContent: 'space-between', alignItems: 'center', mb: 2 }}>
        <Typography variant="h4" component="h2">
          {t('userManagement.title', 'User Management')}
        </Typography>
        <Button
          variant="outlined"
          startIcon={<Refresh />}
          loading={list.isFetching}
          loadingPosition="start"
          onClick={() => void list.refetch()}
        >
          {t('common:actions.refresh', 'Refresh')}
        </Button>
      </Stack>
      <FilterBar
        search={{
          label: t('common:actions.search', 'Search'),
          value: search,
          onChange: (text) => show({ search: text }),
        }}
      />
      <Loaded reads={list} failure={t('userManagement.loadFailed', 'Failed to fetch users')}>
        {({ users }) => (
          <>
            <UserTable users={users} onEdit={setEdited} onDelete={deletion.ask} />
            <TablePagination
              component="div"
              count={total}
              page={Math.min(page, lastPage)}
              rowsPerPage={limit}
              rowsPerPageOptions={[5, 10, 25]}
              labelRowsPerPage={t('common:pagination.rowsPerPage', 'Rows per page')}
              labelDisplayedRows={({ from, to, count }) =>
                `${from}-${to} ${t('common:pagination.of', 'of')} ${count}`
              }
              onPageChange={(_, next) => show({ page: next })}
              onRowsPerPageChange={(event) => show({ limit: Number(event.target.value) })}
            />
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
