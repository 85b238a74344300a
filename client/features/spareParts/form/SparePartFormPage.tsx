/*
 * Loads what the wizard needs and shows it, either empty or filled with the part whose id is in
 * the route. Screen waits on the part and the user settings and hands both to the wizard. Saving
 * and cancelling end in the same function.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { useMechanicContext } from '@/client/state/useMechanicContext'
import { RiderChip } from '@/client/ui/tables/RiderChip'
import { Screen } from '@/client/ui/screen/Screen'
import { optionalQuery, combineQueries } from '@/client/ui/loading/queryState'
import { useUserSettings } from '@/client/ui/formats/userSettingsService'
import { useSparePart } from '../sparePartsService'
import { useShelfRights } from '../useShelfRights'
import { SparePartWizard } from './SparePartWizard'

/** Adds or edits a spare part. */
export default function SparePartFormPage() {
  const { t } = useTranslation('spare-parts')
  const { id } = useParams()
  const navigate = useNavigate()
  const part = useSparePart(id)
  const { selectedRiderId, selectRider } = useMechanicContext()
  // An existing part belongs to its owner, whichever rider is selected now; a new one goes to the
  // selected rider.
  const { rider } = useShelfRights(id ? part.data?.ownerId : selectedRiderId)
  /** Goes back to the inventory that contains the part. */
  function leave() {
    // The list shows the selected rider's inventory, so the selection moves to the rider of this
    // part. Without a rider it stays as it is.
    if (rider) selectRider(rider.id)
    void navigate('/spare-parts')
  }
  // The wizard takes its starting values on mount, hence the key: another id mounts a new wizard.
  return (
    <Screen
      title={id ? t('form.titleEdit', 'Edit Spare Part') : t('form.titleAdd', 'Add Spare Part')}
      intro={
        id
          ? t('form.subtitle.edit', 'Update spare part information using the wizard below')
          : t('form.subtitle.add', 'Add a new spare part to your inventory using the wizard below')
      }
      aside={<RiderChip rider={rider} />}
      reads={combineQueries(
        id ? part : optionalQuery(part, false),
        optionalQuery(useUserSettings()),
      )}
      isFresh
      failure={t('fetchErrorPrefix', 'Error loading spare part:')}
    >
      {([stored, settings]) => (
        <SparePartWizard
          key={id}
          riderId={rider?.id}
          initialData={stored ?? undefined}
          currency={settings?.displayCurrency ?? 'EUR'}
          onSuccess={leave}
          onCancel={leave}
        />
      )}
    </Screen>
  )
}
