/*
 * Asks for confirmation before a user is deleted. The dialog keeps no state: onDelete tells the
 * caller to start, and the caller passes progress and failure back in through isLoading and error.
 */
import { Button, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { ResponsiveDialog } from '@/client/ui/ResponsiveDialog'
import type { AdminUserRow } from '@/contract/admin'

type Props = {
  user: AdminUserRow
  isLoading: boolean
  /**
   * Shown above the question, so the reason is in sight while the buttons can still be used for
   * another try.
   */
  error: Error | null
  onDelete: () => void
  onClose: () => void
}

/**
 * The dialog is open for as long as it is rendered, so the caller closes it by no longer rendering
 * it. An account without a name is called by its email in the question.
 */
export function DeleteUserDialog({ user, isLoading, error, onDelete, onClose }: Props) {
  const { t } = useTranslation('admin')
  return (
    <ResponsiveDialog
      open
      fullScreen={false}
      maxWidth="xs"
      onClose={onClose}
      title={t('userManagement.deleteUser', 'Delete User')}
      actions={
        <>
          <Button variant="outlined" onClick={onClose}>
            {t('common:actions.cancel', 'Cancel')}
          </Button>
          <Button variant="contained" color="error" onClick={onDelete} loading={isLoading}>
            {t('common:actions.delete', 'Delete')}
          </Button>
        </>
      }
    >
      <ErrorAlert error={error} sx={{ mb: 2 }} />
      <Typography sx={{ overflowWrap: 'anywhere' }}>
        {t('userManagement.deleteConfirmation', {
          defaultValue: 'Are you sure you want to delete user {{name}}?',
          name: user.name || user.email,
        })}
      </Typography>
    </ResponsiveDialog>
  )
}
