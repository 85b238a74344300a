import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { LoadingState } from '@/client/ui/LoadingState'
import { PageHeader } from '@/client/ui/PageHeader'
import { useMotorcycleSpecs } from '../motorcyclesService'
import { GearingCalculator } from './GearingCalculator'

/** What another sprocket does to every gear. */
export default function Gearing() {
  const { t } = useTranslation('gearing')
  const { pathname } = useLocation()
  const role = useAppSelector(selectUser)?.role
  const isForMechanic = pathname === '/shared/gearing-support' && role === 'MECHANIC'
  const specs = useMotorcycleSpecs()

  return (
    <>
      <PageHeader
        label={isForMechanic ? 'SHARED GARAGE' : t('setups:heroLabelGearing', 'GEARING')}
        title={t('pageTitle', 'Gearing Support')}
        subtitle={t('pageSubtitle', 'Calculate and compare sprocket gearing changes')}
      />
      {specs.isPending && (
        <LoadingState message={t('loadingSpecs', 'Loading motorcycle specs...')} />
      )}
      {specs.isError && (
        <ErrorAlert
          error={t(
            'error.specsLoadWarning',
            'Warning: Could not load general motorcycle specs data. Analysis might be limited. {{error}}',
            { error: specs.error.message },
          )}
          onRetry={specs.refetch}
        />
      )}
      {specs.data && (
        <GearingCalculator
          title={
            isForMechanic
              ? t('label.motorcycle', 'Motorcycle')
              : t('label.gearingCalculator', 'Gearing Calculator')
          }
          specs={specs.data}
        />
      )}
    </>
  )
}
