/*
 * Page around the wizard for a new sprint race: it waits for the team, lets only editors reach the
 * form and goes to the race list after success. Replacing the history entry keeps the finished
 * wizard out of the way back.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { EditorsOnly } from '@/client/features/teams/EditorsOnly'
import { WithTeam } from '@/client/features/teams/WithTeam'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { SprintRaceWizardForm } from './SprintRaceWizardForm'

export default function SprintRaceWizard() {
  const { t } = useTranslation('sprintRaces')
  const navigate = useNavigate()
  // Used twice, by WithTeam and by the header inside it, so the page keeps one name.
  const title = t('wizard.pageTitle', 'New Sprint Race Strategy')
  return (
    <WithTeam title={title}>
      {({ id }) => (
        <>
          <PageHeader title={title} />
          <EditorsOnly>
            <SprintRaceWizardForm
              teamId={id}
              onSubmitSuccess={() => void navigate('/team/sprint-races', { replace: true })}
            />
          </EditorsOnly>
        </>
      )}
    </WithTeam>
  )
}
