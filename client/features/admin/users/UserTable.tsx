import Delete from '@mui/icons-material/Delete'
import Edit from '@mui/icons-material/Edit'
import { Box, Button, Chip, IconButton } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/calendarDay'
import { MobileCard } from '@/client/ui/MobileCard'
import { ResponsiveTable } from '@/client/ui/ResponsiveTable'
import type { AdminUserRow } from '@/contract/admin'
import { userRoles } from './userRoles'

type Props = {
  users: AdminUserRow[]
  isLoading: boolean
  onEdit: (user: AdminUserRow) => void
  onDelete: (user: AdminUserRow) => void
}

const createdOn = (user: AdminUserRow) => formatDay(user.createdAt, navigator.language)

export function UserTable({ users, isLoading, ...actions }: Props) {
  const { t } = useTranslation('admin')
  const roleOf = ({ role }: AdminUserRow) => {
    const { key, text, color } = userRoles[role]
    return { label: t(key, text), color }
  }

  return (
    <Box sx={{ '& .MuiTableContainer-root': { maxHeight: 440 } }}>
      <ResponsiveTable
        data={users}
        loading={isLoading && users.length === 0}
        emptyMessage={t('userManagement.noUsers', 'No users found')}
        keyExtractor={(user) => user.id}
        stickyHeader
        enableViewToggle={false}
        columns={[
          {
            id: 'name',
            label: t('userManagement.fields.name', 'Name'),
            format: (_, user) => user.name || '-',
          },
          {
            id: 'email',
            label: t('userManagement.fields.email', 'Email'),
            minWidth: 190,
            format: (_, { email }) => <Box sx={{ overflowWrap: 'anywhere' }}>{email}</Box>,
          },
          {
            id: 'role',
            label: t('userManagement.fields.role', 'Role'),
            format: (_, user) => <Chip {...roleOf(user)} />,
          },
          { id: 'country', label: t('userManagement.fields.country', 'Country') },
          {
            id: 'createdAt',
            label: t('userManagement.fields.createdAt', 'Created At'),
            format: (_, user) => <Box sx={{ whiteSpace: 'nowrap' }}>{createdOn(user)}</Box>,
          },
          {
            id: 'actions',
            label: t('userManagement.fields.actions', 'Actions'),
            align: 'center',
            format: (_, user) => <Actions user={user} {...actions} />,
          },
        ]}
        renderCard={(user) => (
          <MobileCard
            title={user.name || '-'}
            subtitle={
              <>
                {user.email}
                <br />
                {user.country} · {createdOn(user)}
              </>
            }
            status={roleOf(user)}
            actions={<CardActions user={user} {...actions} />}
          />
        )}
      />
    </Box>
  )
}

type ActionProps = Pick<Props, 'onEdit' | 'onDelete'> & { user: AdminUserRow }

function Actions({ user, onEdit, onDelete }: ActionProps) {
  const { t } = useTranslation('common')
  return (
    <Box sx={{ whiteSpace: 'nowrap' }}>
      <IconButton
        size="small"
        color="primary"
        aria-label={t('actions.edit', 'Edit')}
        onClick={() => onEdit(user)}
      >
        <Edit fontSize="small" />
      </IconButton>
      <IconButton
        size="small"
        color="error"
        aria-label={t('actions.delete', 'Delete')}
        onClick={() => onDelete(user)}
      >
        <Delete fontSize="small" />
      </IconButton>
    </Box>
  )
}

/** Words are easier to hit than signs. */
function CardActions({ user, onEdit, onDelete }: ActionProps) {
  const { t } = useTranslation('common')
  return (
    <>
      <Button onClick={() => onEdit(user)}>{t('actions.edit', 'Edit')}</Button>
      <Button color="error" onClick={() => onDelete(user)}>
        {t('actions.delete', 'Delete')}
      </Button>
    </>
  )
}
