/*
 * Shows an empty setup form under a page header; saving and cancelling share one way out.
 */
import { useTranslation } from 'react-i18next'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { useLeaveForm } from '@/client/ui/screen/returnPath'
import { SetupForm } from './SetupForm'

export default function NewSetup() {
  const { t } = useTranslation('setups')
  // Unlike EditSetup, the way out comes from a hook, which is given the list's address.
  const leave = useLeaveForm('/setups')
  return (
    <>
      <PageHeader
        title={t('page.createNewSetup', 'Create New Setup')}
        intro={t('form.subtitle.add', 'Create a new setup configuration for your track sessions')}
      />
      <SetupForm onSaved={leave} onCancel={leave} />
    </>
  )
}
