/*
 * Loads the motorcycle named in the route and opens it in the form, or shows an error if the user
 * may not edit it. The permission is checked on the loaded motorcycle, so the check has to wait
 * until the data is there. Saving and cancelling both end in the same navigation.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { combineQueries } from '@/client/ui/loading/queryState'
import { RiderChip } from '@/client/ui/tables/RiderChip'
import { Screen } from '@/client/ui/screen/Screen'
import { useUserSettings } from '@/client/ui/formats/userSettingsService'
import { useAnyMotorcycle } from '../motorcyclesService'
import { mayEditMotorcycle } from './mayEditMotorcycle'
import { MotorcycleForm } from './MotorcycleForm'

/** Edits a motorcycle, for its rider or a mechanic with permission. */
export default function EditMotorcycle() {
  const { t } = useTranslation('motorcycles')
  const { id } = useParams()
  const navigate = useNavigate()
  const isForMechanic = useIsForMechanic()
  const motorcycle = useAnyMotorcycle(id)
  // Mechanics return to the page of this shared motorcycle, riders to their own list.
  const leave = () => void navigate(isForMechanic ? `/shared/motorcycles/${id}` : '/motorcycles')
  // The form is keyed by id, so switching to another motorcycle mounts a new form instead of
  // keeping the entries of the previous one. The user settings are read along with the motorcycle,
  // though only the motorcycle is used here.
  return (
    <Screen
      title={t('form.title.edit', 'Edit Motorcycle')}
      intro={t('form.subtitle.edit', 'Update motorcycle information')}
      aside={<RiderChip rider={motorcycle.data?.rider} />}
      reads={combineQueries(motorcycle, useUserSettings())}
      isFresh
    >
      {([stored]) =>
        mayEditMotorcycle(stored) ? (
          <MotorcycleForm key={stored.id} motorcycle={stored} onSaved={leave} onCancel={leave} />
        ) : (
          <ErrorAlert
            error={t(
              'dataSharing:permissionDenied',
              "You don't have permission to access this resource",
            )}
          />
        )
      }
    </Screen>
  )
}
