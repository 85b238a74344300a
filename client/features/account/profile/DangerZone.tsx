/*
 * Offers the deletion of the account on a panel marked in red. The button deletes nothing itself:
 * it only opens the dialog, which asks for confirmation and sends the request.
 */
import DeleteForever from '@mui/icons-material/DeleteForever'
import { Button, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import { DeleteAccountDialog } from './DeleteAccountDialog'

export function DangerZone() {
  const { t } = useTranslation('profile')
  // Holds only whether the dialog is open; the dialog keeps its own step. It stays mounted while
  // closed, so its closing transition can finish and reset that step.
  const [isAsking, setAsking] = useState(false)
  return (
    <Panel
      title={
        <Typography component="span" variant="inherit" color="error">
          {t('dangerZone.title', 'Danger Zone')}
        </Typography>
      }
      sx={{ borderColor: 'error.main' }}
    >
      <Typography color="text.secondary" sx={{ mb: 2 }}>
        {t(
          'dangerZone.description',
          'Once you delete your account, there is no going back. All your data will be permanently removed.',
        )}
      </Typography>
      <Button
        variant="outlined"
        color="error"
        startIcon={<DeleteForever />}
        onClick={() => setAsking(true)}
      >
        {t('dangerZone.deleteButton', 'Delete Account')}
      </Button>
      <DeleteAccountDialog open={isAsking} onClose={() => setAsking(false)} />
    </Panel>
  )
}
