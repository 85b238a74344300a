import DeleteForever from '@mui/icons-material/DeleteForever'
import { Button, Card, CardContent, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { DeleteAccountDialog } from './DeleteAccountDialog'

export function DangerZone() {
  const { t } = useTranslation('profile')
  const [isAsking, setAsking] = useState(false)
  return (
    <Card component="section" sx={{ borderColor: 'error.main' }}>
      <CardContent>
        <Typography variant="h6" component="h2" color="error" sx={{ mb: 1 }}>
          {t('dangerZone.title', 'Danger Zone')}
        </Typography>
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
      </CardContent>
      <DeleteAccountDialog open={isAsking} onClose={() => setAsking(false)} />
    </Card>
  )
}
