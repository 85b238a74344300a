/*
 * Edits the name, email and role of one account in a dialog. The values of the user fill the form,
 * toDraft turns them into the body of the update, and a successful save closes the dialog through
 * the same onClose as Cancel. The roles on offer depend on whether the account is that of the
 * signed-in administrator.
 */
import { Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { z } from 'zod'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import type { AdminUserDraft, AdminUserRow } from '@/contract/admin'
import type { UserRole } from '@/contract/auth'
import { adminUserService } from '../adminUserService'
import { userRoles } from './userRoles'

type Props = { user: AdminUserRow; onClose: () => void }

/**
 * The role is a plain string here, as a select field yields one; toDraft narrows it to UserRole.
 */
const schema = z.object({ name: z.string(), email: z.string(), role: z.string() })

const toDraft = ({ name, email, role }: z.infer<typeof schema>): AdminUserDraft => ({
  name,
  email,
  role: role as UserRole, // the value is one of the options
})

export function EditUserDialog({ user, onClose }: Props) {
  const { t } = useTranslation('admin')
  const isOwn = useAppSelector(selectUser)?.id === user.id
  // An undefined name becomes an empty string, because the schema accepts strings only.
  const { name = '', email, role } = user
  // On the own account the current role remains as the single option, so the field still has an
  // entry that matches its value. For other accounts each role in userRoles is offered.
  const offered = Object.entries(userRoles).filter(([value]) => !isOwn || value === role) // administrators can't change their own role
  // Only these three fields are edited; the whole user goes along as the record that is updated.
  const form = useRecordForm({
    schema,
    record: user,
    fields: { name, email, role },
    toDraft,
    service: { update: adminUserService.update },
    saved: t('userManagement.saved', 'User saved'),
    failed: t('userManagement.saveFailed', 'Failed to update user'),
    onSaved: onClose,
  })

  return (
    <ResponsiveDialog open onClose={onClose} title={t('userManagement.editUser', 'Edit User')}>
      <RecordForm form={form} onCancel={onClose}>
        <Stack spacing={2} sx={{ mb: 2 }}>
          <TextField label={t('userManagement.fields.name', 'Name')} {...form.register('name')} />
          <TextField
            type="email"
            label={t('userManagement.fields.email', 'Email')}
            {...form.register('email')}
          />
          <SelectField
            label={t('userManagement.fields.role', 'Role')}
            options={offered.map(([value, { key, text }]) => ({ value, label: t(key, text) }))}
            {...form.register('role')}
          />
        </Stack>
      </RecordForm>
    </ResponsiveDialog>
  )
}
