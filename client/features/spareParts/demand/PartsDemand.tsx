/*
 * Connects the query for a mechanic's predictions to the page frame. `Screen` receives the query
 * as `reads` and hands the predictions to the child function, so the panel gets plain data and
 * deals with no query state.
 */
import { useTranslation } from 'react-i18next'
import { Screen } from '@/client/ui/screen/Screen'
import { useMechanicSparePartPredictions } from '../sparePartsService'
import { MechanicPredictionsPanel } from './MechanicPredictionsPanel'

/** Spare parts that a mechanic's riders will need for their next events. */
export default function PartsDemand() {
  const { t } = useTranslation('spare-parts')
  return (
    <Screen
      title={t('partsDemand.title', 'Parts Demand')}
      label={t('pageLabel', 'Spare Parts')}
      intro={t('partsDemand.subtitle', 'Parts usage and demand prognosis for your riders')}
      reads={useMechanicSparePartPredictions()}
    >
      {(predictions) => <MechanicPredictionsPanel predictions={predictions} />}
    </Screen>
  )
}
