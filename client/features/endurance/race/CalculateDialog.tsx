import { Alert, Button, Stack, Typography } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { useFailureText } from '@/client/ui/failure'
import { ResponsiveDialog } from '@/client/ui/ResponsiveDialog'
import { SelectField } from '@/client/ui/SelectField'
import { enduranceRaceService } from '../enduranceRaceService'

type Props = { raceId: string; open: boolean; onClose: () => void }

export function CalculateDialog({ raceId, open, onClose }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const textOf = useFailureText()
  const { mutate, isPending, error } = useMutation({
    mutationFn: () => enduranceRaceService.calculateStints(raceId),
    onSuccess: onClose,
  })
  return (
    <ResponsiveDialog
      open={open}
      onClose={() => !isPending && onClose()}
      title={t('stintPlanning.calculateStints', 'Calculate Stints')}
      actions={
        <>
          <Button variant="outlined" onClick={onClose} disabled={isPending}>
            {t('common:cancel', 'Cancel')}
          </Button>
          <Button variant="contained" loading={isPending} onClick={() => mutate()}>
            {t('stintPlanning.calculate', 'Calculate')}
          </Button>
        </>
      }
    >
      <Stack sx={{ gap: 2 }}>
        <Typography>
          {t(
            'stintPlanning.calculateDescription',
            'Generate stint rotation plan based on rider configurations and race duration',
          )}
        </Typography>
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
        <ErrorAlert
          error={
            error && textOf(error, t('errors.calculateStintsFailed', 'Failed to calculate stints'))
          }
        />
      </Stack>
    </ResponsiveDialog>
  )
}
