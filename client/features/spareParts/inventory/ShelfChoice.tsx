import { useTranslation } from 'react-i18next'
import { useMechanicContext } from '@/client/state/useMechanicContext'
import { SelectField } from '@/client/ui/forms/SelectField'

/** Lets a mechanic select an inventory. The choice applies to all screens. */
export function ShelfChoice() {
  const { t } = useTranslation('spare-parts')
  const { accessibleRiders, selectedRiderId, selectRider, isLoading } = useMechanicContext()
  const riders = accessibleRiders.map(({ id, name, email, permissions }) => ({
    value: id,
    label: name || email,
    disabled: !permissions.allowGarage, // this rider does not share the inventory
  }))
  // a selected rider who has stopped sharing must stay in the options, so that the user can leave
  // this choice
  if (selectedRiderId && !isLoading && !riders.some(({ value }) => value === selectedRiderId))
    riders.push({
      value: selectedRiderId,
      label: t('dataSharing:mechanic.accessEnded', 'Access Ended'),
      disabled: true,
    })
  if (riders.length === 0) return null
  return (
    <SelectField
      slotProps={{ htmlInput: { 'aria-label': t('mechanicContext', 'Mechanic Context') } }}
      placeholder={t('myInventory', 'My Inventory')}
      options={riders}
      value={selectedRiderId ?? ''}
      onChange={({ target }) => selectRider(target.value || null)}
      sx={{ width: { sm: 200 }, flex: { xs: '1 1 120px', sm: 'none' } }}
    />
  )
}
