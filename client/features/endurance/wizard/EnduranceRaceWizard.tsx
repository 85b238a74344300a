/*
 * Offers the wizard for a new race, inside the wrappers for team and editing rights. It passes
 * neither a race id nor initial data, in contrast to editing.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { WithTeam } from '@/client/features/teams/WithTeam'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { EditorsOnly } from '@/client/features/teams/EditorsOnly'
import { EnduranceStrategyWizard } from './EnduranceStrategyWizard'

export default function EnduranceRaceWizard() {
  const { t } = useTranslation('enduranceRaces')
  const navigate = useNavigate()
  const title = t('createRace.title', 'Create Endurance Race Strategy')
  // After creation the new race replaces the wizard in the browser history, so going back doesn't
  // return to the form. Cancelling adds an ordinary entry instead.
  return (
    <WithTeam title={title}>
      {() => (
        <>
          <PageHeader title={title} />
          <EditorsOnly>
            <EnduranceStrategyWizard
              onSubmitSuccess={(id) => void navigate(`/endurance-races/${id}`, { replace: true })}
              onCancel={() => void navigate('/endurance-races')}
            />
          </EditorsOnly>
        </>
      )}
    </WithTeam>
  )
}
