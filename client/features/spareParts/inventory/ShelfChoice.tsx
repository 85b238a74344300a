import { useTranslation } from 'react-i18next'
import { useMechanicContext } from '@/client/state/useMechanicContext'
import { SelectField } from '@/client/ui/SelectField'

/** For a mechanic: whose shelf he works with, on this screen and the next. */
export function ShelfChoice() {
  const { t } = useTranslation('spare-parts')
  const { accessibleRiders, selectedRiderId, selectRider } = useMechanicContext()
  if (accessibleRiders.length === 0) return null
  return (
    <SelectField
      slotProps={{ htmlInput: { 'aria-label': t('mechanicContext', 'Mechanic Context') } }}
      placeholder={t('myInventory', 'My Inventory')}
      options={accessibleRiders.map(({ id, name, email }) => ({ value: id, label: name || email }))}
      value={selectedRiderId ?? ''}
      onChange={({ target }) => selectRider(target.value || null)}
      sx={{ width: { xs: '100%', sm: 200 } }}
    />
  )
}
