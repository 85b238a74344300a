/*
 * Shows user accounts as a table or as cards, with buttons to edit and delete. The component
 * changes nothing itself: it hands the chosen user to onEdit or onDelete. Role, date and actions
 * come from shared helpers, so a row and a card say the same. The signed-in account is looked up
 * in the store to decide which actions a user gets.
 */
import { Box, Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { AdminUserRow } from '@/contract/admin'
import { userRoles } from './userRoles'

type Props = {
  users: AdminUserRow[]
  onEdit: (user: AdminUserRow) => void
  onDelete: (user: AdminUserRow) => void
}

/**
 * Follows the language of the browser, which can differ from the language chosen for the texts.
 */
const createdOn = (user: AdminUserRow) => formatDay(user.createdAt, navigator.language)

export function UserTable({ users, onEdit, onDelete }: Props) {
  const { t } = useTranslation('admin')
  const ownId = useAppSelector(selectUser)?.id
  // Looks up the text and colour of a role in userRoles. The result has the shape that both the
  // chip in the table and the status of the card take, so it can be passed on as it is.
  const roleOf = ({ role }: AdminUserRow) => {
    const { key, text, color } = userRoles[role]
    return { label: t(key, text), color }
  }

  // Leaving remove undefined takes away just the deletion; the own account can still be edited.
  const actionsOf = (user: AdminUserRow) => (
    <RowActions
      edit={{ onClick: () => onEdit(user), label: t('common:actions.edit', 'Edit') }}
      remove={
        user.id === ownId // administrators can't delete their own account here
          ? undefined
          : { onClick: () => onDelete(user), label: t('common:actions.delete', 'Delete') }
      }
    />
  )

  return (
    <ResponsiveTable
      data={users}
      emptyMessage={t('userManagement.noUsers', 'No users found')}
      keyExtractor={(user) => user.id}
      stickyHeader
      enableViewToggle={false}
      columns={[
        {
          id: 'name',
          label: t('userManagement.fields.name', 'Name'),
          // An empty name shows a dash, as it does in the title of the card.
          format: (_, user) => user.name || '-',
        },
        {
          id: 'email',
          label: t('userManagement.fields.email', 'Email'),
          minWidth: 190,
          // Lets a long address break at any character, so that it does not push the other columns
          // out of view.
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
          // Keeps the date on one line when the column gets narrow.
          format: (_, user) => <Box sx={{ whiteSpace: 'nowrap' }}>{createdOn(user)}</Box>,
        },
        {
          id: 'actions',
          label: t('userManagement.fields.actions', 'Actions'),
          align: 'right',
          // Calls the same helper as the card, so the rule about the own account holds in both
          // layouts.
          format: (_, user) => actionsOf(user),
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
          actions={actionsOf(user)}
        />
      )}
    />
  )
}
