import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useParams } from 'react-router'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { LoadingState } from '@/client/ui/LoadingState'
import { PageHeader } from '@/client/ui/PageHeader'
import { useUserSettings } from '@/client/ui/userSettingsService'
import { useMotorcycle } from '../motorcyclesService'
import { MotorcycleForm } from './MotorcycleForm'

export default function EditMotorcycle() {
  const { t } = useTranslation('motorcycles')
  return (
    <Box className="edit-motorcycle-glass-container">
      <PageHeader
        title={t('form.title.edit', 'Edit Motorcycle')}
        subtitle={t('form.subtitle.edit', 'Update motorcycle information')}
      />
      <LoadedForm />
    </Box>
  )
}

/** Saving an empty form would wipe the record, and an old one what others changed: it is read first. */
function LoadedForm() {
  const { id } = useParams()
  const motorcycle = useMotorcycle(id)
  const settings = useUserSettings()
  if (motorcycle.isPending || !motorcycle.isFetchedAfterMount || settings.isPending)
    return <LoadingState />
  if (motorcycle.isError)
    return <ErrorAlert error={motorcycle.error} onRetry={motorcycle.refetch} />
  return <MotorcycleForm key={motorcycle.data.id} motorcycle={motorcycle.data} />
}
