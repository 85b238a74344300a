/*
 * Hosts the motorcycle form without a record, which makes it create one. Saving and cancelling
 * leave the page the same way.
 */
import { useTranslation } from 'react-i18next'
import { useLeaveForm } from '@/client/ui/screen/returnPath'
import { Screen } from '@/client/ui/screen/Screen'
import { useUserSettings } from '@/client/ui/formats/userSettingsService'
import { MotorcycleForm } from './MotorcycleForm'

export default function NewMotorcycle() {
  const { t } = useTranslation('motorcycles')
  const leave = useLeaveForm('/motorcycles')
  // The form is given as a function, so it does not mount before Screen calls it. It fixes its
  // unit at its first render and would ignore one that came later.
  return (
    <Screen
      title={t('form.title.add', 'Add Motorcycle')}
      intro={t('form.subtitle.add', 'Add a new motorcycle to your collection')}
      reads={useUserSettings()} // the odometer is typed in the user's unit
    >
      {() => <MotorcycleForm onSaved={leave} onCancel={leave} />}
    </Screen>
  )
}
