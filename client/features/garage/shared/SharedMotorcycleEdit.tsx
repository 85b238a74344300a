/*
 * Lets a mechanic edit a rider's motorcycle in the form also used for motorcycles, marked as
 * shared. The form is rendered only once the motorcycle and the user settings have loaded and the
 * write permission is confirmed.
 */
import { useTranslation } from 'react-i18next'
import { useParams } from 'react-router'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { PageHeader } from '@/client/ui/PageHeader'
import { useUserSettings } from '@/client/ui/userSettingsService'
import { MotorcycleForm } from '../motorcycles/MotorcycleForm'
import { useSharedMotorcycle } from '../motorcyclesService'
import { OwnerChip, PermissionDenied, SharedSkeleton } from './SharedMotorcycleDetail'

export default function SharedMotorcycleEdit() {
  const { t } = useTranslation('motorcycles')
  const { id } = useParams()
  const motorcycle = useSharedMotorcycle(id)
  const settings = useUserSettings()

  // A cached motorcycle is not enough: waiting for a fetch after mounting keeps the form from
  // starting with outdated values or an outdated permission. A failed fetch also ends the wait and
  // leads to the error below.
  if (motorcycle.isPending || !motorcycle.isFetchedAfterMount || settings.isPending)
    return <SharedSkeleton />
  if (motorcycle.isError)
    return <ErrorAlert error={motorcycle.error} onRetry={motorcycle.refetch} />
  if (!motorcycle.data.mechanicPermissions?.canWriteGarage) return <PermissionDenied />
  return (
    <>
      <PageHeader
        title={t('form.title.edit', 'Edit Motorcycle')}
        subtitle={t('form.subtitle.edit', 'Update motorcycle information')}
      >
        <OwnerChip motorcycle={motorcycle.data} />
      </PageHeader>
      <MotorcycleForm key={id} motorcycle={motorcycle.data} isShared />
    </>
  )
}
