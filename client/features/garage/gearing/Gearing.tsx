/*
 * Loads the motorcycle specs and shows the sprocket calculator with them. The query goes to
 * `Screen` together with the texts for loading and failure, and the function inside `Screen`
 * builds the calculator from the specs it is given.
 */
import { useTranslation } from 'react-i18next'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { Screen } from '@/client/ui/screen/Screen'
import { useMotorcycleSpecs } from '../motorcyclesService'
import { ApproximateFigures } from './ApproximateFigures'
import { GearingCalculator } from './GearingCalculator'

/** Compares two combinations of sprockets. */
export default function Gearing() {
  const { t } = useTranslation('gearing')
  // Changes only wording: a mechanic sees the label of the shared garage and a different heading
  // on the form. The calculator gets the same specs either way.
  const isForMechanic = useIsForMechanic()
  return (
    <Screen
      label={isForMechanic ? t('navigation:sharedGarage', 'Shared Garage') : undefined}
      title={t('pageTitle', 'Gearing Support')}
      intro={t('pageSubtitle', 'Calculate and compare sprocket gearing changes')}
      reads={useMotorcycleSpecs()}
      skeleton={<LoadingState message={t('loadingSpecs', 'Loading motorcycle specs...')} />}
      failure={t('error.specsFailed', 'The motorcycle specifications could not be loaded')}
    >
      {(specs) => (
        <>
          <GearingCalculator
            title={
              isForMechanic
                ? t('label.motorcycle', 'Motorcycle')
                : t('label.gearingCalculator', 'Gearing Calculator')
            }
            specs={specs}
          />
          <ApproximateFigures />
        </>
      )}
    </Screen>
  )
}
