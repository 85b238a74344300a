/*
 * Opens the wizard on an existing race, filled with the data that raceToWizardData derives from
 * it. The race is loaded by the id in the route, and the wizard appears only while the phase is
 * PLANNING; in any other phase an error message takes its place. Saving, cancelling and going back
 * lead to the page of the race.
 */
import { Alert } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { Screen } from '@/client/ui/screen/Screen'
import { useEnduranceRace } from '../enduranceRaceService'
import { EditorsOnly } from '@/client/features/teams/EditorsOnly'
import { EnduranceStrategyWizard } from './EnduranceStrategyWizard'
import { raceToWizardData } from './wizardData'

/** A race can be edited until it has a plan. */
export default function EnduranceRaceEdit() {
  const { t } = useTranslation('enduranceRaces')
  const { id = '' } = useParams()
  const navigate = useNavigate()
  const leave = () => void navigate(`/endurance-races/${id}`)
  // The key ties the wizard to one race: if the id in the route changes, React mounts a new
  // wizard, so nothing entered for the former race carries over.
  return (
    <Screen
      title={t('editRace.title', 'Edit Endurance Race Strategy')}
      onBack={leave}
      reads={useEnduranceRace(id)}
      isFresh
      failure={t('errors.loadRaceFailed', 'Failed to load race strategy details')}
    >
      {(race) =>
        race.phase === 'PLANNING' ? (
          <EditorsOnly>
            <EnduranceStrategyWizard
              key={id}
              raceId={id}
              initialData={raceToWizardData(race)}
              onSubmitSuccess={leave}
              onCancel={leave}
            />
          </EditorsOnly>
        ) : (
          <Alert severity="error">
            {t('errors.cannotEditAfterPlanning', 'Cannot edit race after planning phase')}
          </Alert>
        )
      }
    </Screen>
  )
}
