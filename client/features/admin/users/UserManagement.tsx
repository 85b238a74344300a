import Refresh from '@mui/icons-material/Refresh'
import Search from '@mui/icons-material/Search'
import { Button, InputAdornment, Stack, TablePagination, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { TextField } from '@/client/ui/TextField'
import type { AdminUserRow } from '@/contract/admin'
import { useAdminUsers, useDeleteUser, useSaveUser } from '../adminUserService'
import { DeleteUserDialog } from './DeleteUserDialog'
import { EditUserDialog } from './EditUserDialog'
import { UserTable } from './UserTable'

/** Every account, the newest first. */
export function UserManagement() {
  const { t } = useTranslation('admin')
  const [{ page, limit, search }, setFilter] = useState({ page: 0, limit: 10, search: '' })
  const [dialog, setDialog] = useState<{ name: 'edit' | 'delete'; user: AdminUserRow }>()
  const list = useAdminUsers({
    page: page + 1,
    limit,
    search,
    role: '',
    sortBy: 'createdAt',
    sortOrder: 'desc',
  })
  const save = useSaveUser()
  const remove = useDeleteUser()

  // rows deleted meanwhile may have taken the last page with them
  const lastPage = Math.max(0, Math.ceil(list.total / limit) - 1)
  if (page > lastPage && !list.isFetching && !list.error)
    setFilter({ page: lastPage, limit, search })

  const isLoading = list.isFetching || save.isPending || remove.isPending
  const error = isLoading ? null : (save.error ?? remove.error ?? list.error)

  /** What went wrong before is over as soon as something new is asked. */
  function forget() {
    save.reset()
    remove.reset()
  }
  function show(change: Partial<{ page: number; limit: number; search: string }>) {
    forget()
    setFilter({ page: 0, limit, search, ...change })
  }
  function open(name: 'edit' | 'delete', user: AdminUserRow) {
    forget()
    setDialog({ name, user })
  }
  const close = () => setDialog(undefined)

  return (
    <Stack spacing={2}>
      <Stack direction="row" sx={{ justifyContent: 'space-between', alignItems: 'center' }}>
        <Typography variant="h4" component="h2">
          {t('userManagement.title', 'User Management')}
        </Typography>
        <Button
          variant="outlined"
          startIcon={<Refresh />}
          onClick={() => {
            forget()
            void list.refetch()
          }}
        >
          {t('common:actions.refresh', 'Refresh')}
        </Button>
      </Stack>
      <ErrorAlert error={error} />
      <TextField
        label={t('common:actions.search', 'Search')}
        value={search}
        onChange={(event) => show({ search: event.target.value })}
        slotProps={{ input: { startAdornment: magnifier } }}
      />
      <UserTable
        users={list.users}
        isLoading={isLoading}
        onEdit={(user) => open('edit', user)}
        onDelete={(user) => open('delete', user)}
      />
      <TablePagination
        component="div"
        count={list.total}
        page={page}
        rowsPerPage={limit}
        rowsPerPageOptions={[5, 10, 25]}
        labelRowsPerPage={t('common:pagination.rowsPerPage', 'Rows per page')}
        labelDisplayedRows={({ from, to, count }) =>
          `${from}-${to} ${t('common:pagination.of', 'of')} ${count}`
        }
        onPageChange={(_, next) => show({ page: next })}
        onRowsPerPageChange={(event) => show({ limit: Number(event.target.value) })}
      />
      {dialog?.name === 'edit' && (
        <EditUserDialog
          user={dialog.user}
          {...{ isLoading, error }}
          onSave={(user) => save.mutate(user, { onSuccess: close })}
          onClose={close}
        />
      )}
      {dialog?.name === 'delete' && (
        <DeleteUserDialog
          user={dialog.user}
          {...{ isLoading, error }}
          onDelete={() => remove.mutate(dialog.user.id, { onSuccess: close })}
          onClose={close}
        />
      )}
    </Stack>
  )
}

const magnifier = (
  <InputAdornment position="start">
    <Search fontSize="small" />
  </InputAdornment>
)
