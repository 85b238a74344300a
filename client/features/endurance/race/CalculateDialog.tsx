/*
 * Starts the calculation of stints for one race. The code supplies the texts and the service call,
 * and ActionDialog forms the frame around them. The call sends the race id alone, while RaceView's
 * replanning uses the same service method with weather conditions added.
 */
import { Alert } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { SelectField } from '@/client/ui/forms/SelectField'
import { enduranceRaceService } from '../enduranceRaceService'
import { ActionDialog } from '@/client/ui/dialogs/ActionDialog'

type Props = { raceId: string; open: boolean; onClose: () => void }

/**
 * The rest pattern keeps raceId out of the props spread onto ActionDialog. The parent's onClose is
 * passed on twice, as itself and as onDone, so a finished calculation ends the same way as a
 * cancelled one.
 */
export function CalculateDialog({ raceId, ...dialog }: Props) {
  const { t } = useTranslation('enduranceRaces')
  return (
    <ActionDialog
      {...dialog}
      title={t('stintPlanning.calculateStints', 'Calculate Stints')}
      intro={t(
        'stintPlanning.calculateDescription',
        'Generate stint rotation plan based on rider configurations and race duration',
      )}
      action={t('stintPlanning.calculate', 'Calculate')}
      act={() => enduranceRaceService.calculateStints(raceId)}
      failed={t('errors.calculateStintsFailed', 'Failed to calculate stints')}
      onDone={dialog.onClose}
    >
      <SelectField
        label={t('stintPlanning.benchmarkSession', 'Benchmark Session (Optional)')}
        options={[{ value: '', label: t('common:none', 'None') }]}
      />
      <Alert severity="info">
        {t(
          'stintPlanning.benchmarkOptional',
          'Benchmark session is optional. If not provided, stints will be calculated using rider average lap times.',
        )}
      </Alert>
    </ActionDialog>
  )
}
