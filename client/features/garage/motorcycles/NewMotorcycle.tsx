import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { LoadingState } from '@/client/ui/LoadingState'
import { PageHeader } from '@/client/ui/PageHeader'
import { useUserSettings } from '@/client/ui/userSettingsService'
import { MotorcycleForm } from './MotorcycleForm'

export default function NewMotorcycle() {
  const { t } = useTranslation('motorcycles')
  const settings = useUserSettings() // the reading is typed in the rider's own unit
  return (
    <Box className="new-motorcycle-glass-container">
      <PageHeader
        title={t('form.title.add', 'Add Motorcycle')}
        subtitle={t('form.subtitle.add', 'Add a new motorcycle to your collection')}
      />
      {settings.isPending ? <LoadingState /> : <MotorcycleForm />}
    </Box>
  )
}
