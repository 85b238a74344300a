import { Button, Stack } from '@mui/material'
import { useId } from 'react'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { ResponsiveDialog } from '@/client/ui/ResponsiveDialog'
import { SelectField } from '@/client/ui/SelectField'
import { TextField } from '@/client/ui/TextField'
import type { AdminUserDraft, AdminUserRow } from '@/contract/admin'
import { userRoles } from './userRoles'

type Props = {
  user: AdminUserRow
  isLoading: boolean
  error: Error | null
  onSave: (user: AdminUserDraft & { id: string }) => void
  onClose: () => void
}

export function EditUserDialog({ user, isLoading, error, onSave, onClose }: Props) {
  const { t } = useTranslation('admin')
  const formId = useId()
  const { id, name = '', email, role } = user
  const form = useForm<AdminUserDraft>({ defaultValues: { name, email, role } })
  const submit = form.handleSubmit((fields) => onSave({ id, ...fields }))

  return (
    <ResponsiveDialog
      open
      onClose={onClose}
      title={t('userManagement.editUser', 'Edit User')}
      actions={
        <>
          <Button variant="outlined" onClick={onClose}>
            {t('common:actions.cancel', 'Cancel')}
          </Button>
          <Button type="submit" form={formId} variant="contained" loading={isLoading}>
            {t('common:actions.save', 'Save')}
          </Button>
        </>
      }
    >
      <form id={formId} onSubmit={(event) => void submit(event)}>
        <Stack spacing={2}>
          <ErrorAlert error={error} />
          <TextField label={t('userManagement.fields.name', 'Name')} {...form.register('name')} />
          <TextField
            type="email"
            label={t('userManagement.fields.email', 'Email')}
            {...form.register('email')}
          />
          <SelectField
            label={t('userManagement.fields.role', 'Role')}
            options={Object.entries(userRoles).map(([value, { key, text }]) => ({
              value,
              label: t(key, text),
            }))}
            {...form.register('role')}
          />
        </Stack>
      </form>
    </ResponsiveDialog>
  )
}
