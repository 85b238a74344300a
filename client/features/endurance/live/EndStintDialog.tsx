import { Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { onlyCreates } from '@/client/features/teams/onlyCreates'
import { FormField } from '@/client/ui/FormField'
import { FormRow } from '@/client/ui/FormRow'
import { RecordForm } from '@/client/ui/RecordForm'
import { ResponsiveDialog } from '@/client/ui/ResponsiveDialog'
import { TextField } from '@/client/ui/TextField'
import { useRecordForm } from '@/client/ui/useRecordForm'
import type { EnduranceRace, StintResults } from '@/contract/enduranceRaces'
import { enduranceRaceService } from '../enduranceRaceService'
import { ResultBox } from './ResultBox'
import { noStintFields, stintSchema, toStintResults } from './resultFields'
import { stintEnd } from './riderMoments'
import { useKeepReply } from './useLiveActions'

type Props = {
  race: EnduranceRace
  /** How long the stint ran when its end was pressed. */
  elapsed: number
  /** What the pit wall counted meanwhile. */
  countedLaps: number
  onClose: () => void
}

export function EndStintDialog(props: Props) {
  const { t } = useTranslation('enduranceRaces')
  return (
    <ResponsiveDialog
      open
      onClose={props.onClose}
      title={t('live.recordStintResults', 'Record Stint Results')}
    >
      <StintForm {...props} />
    </ResponsiveDialog>
  )
}

function StintForm({ race, elapsed, countedLaps, onClose }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const keep = useKeepReply()
  const form = useRecordForm({
    schema: stintSchema({
      laps: t('errors.finalLapCountRequired', 'Final lap count is required'),
      number: t('validation.number', 'Enter a number'),
      lapTime: t('validation.lapTime', 'This is no lap time'),
    }),
    fields: noStintFields,
    toDraft: toStintResults(stintEnd(race, elapsed)),
    service: onlyCreates(async (results: StintResults) =>
      keep(await enduranceRaceService.endStint(race.id, results), {
        currentStintElapsed: 0,
        isOverLimit: false,
      }),
    ),
    failed: t('errors.endStintFailed', 'Failed to end stint'),
    onSaved: onClose,
  })
  const { errors } = form.formState
  const rider = race.riders.find(({ riderId }) => riderId === race.currentRiderId)?.rider.name
  const minutes = t('createRace.minutes', 'min')
  return (
    <RecordForm
      form={form}
      onCancel={onClose}
      saveLabel={t('common:save', 'Save')}
      isDisabled={!form.watch('laps').trim()}
    >
      <ResultBox
        facts={[
          {
            label: t('stintPlanning.stint', 'Stint'),
            value: String(race.currentStintNumber ?? ''),
          },
          {
            label: t('live.duration', 'Duration'),
            value: `${(elapsed / 60).toFixed(1)} ${minutes}`,
          },
          { label: t('live.rider', 'Rider'), value: rider ?? t('common:unknown', 'Unknown') },
        ]}
      />
      <FormRow>
        <FormField>
          <TextField
            label={t('live.finalLapCount', 'Final Lap Count')}
            placeholder="171"
            helperText={t('live.fromTimingScreen', 'From timing screen')}
            required
            decimal
            // eslint-disable-next-line jsx-a11y/no-autofocus -- the dialog was opened to type it
            autoFocus
            error={errors.laps?.message}
            {...form.register('laps')}
          />
          {countedLaps > 0 && (
            <Button
              variant="outlined"
              sx={{ mt: 1 }}
              onClick={() => form.setValue('laps', String(countedLaps), { shouldDirty: true })}
            >
              {t('live.currentLapCount', 'Current Lap Count')}: {countedLaps}
            </Button>
          )}
        </FormField>
        <FormField size="half">
          <TextField
            label={t('live.fuelUsed', 'Fuel Used')}
            placeholder="1.6"
            helperText={t('live.liters', 'Liters')}
            decimal
            error={errors.fuel?.message}
            {...form.register('fuel')}
          />
        </FormField>
        <FormField size="half">
          <TextField
            label={t('live.bestLapTime', 'Best Lap Time')}
            placeholder="1:34.200"
            helperText={t('live.formatMMSSms', 'Format: MM:SS.ms or SS.ms')}
            error={errors.bestLap?.message}
            {...form.register('bestLap')}
          />
        </FormField>
        <FormField sx={{ mb: 2 }}>
          <TextField
            label={t('live.notes', 'Notes')}
            placeholder={t('live.stintNotesPlaceholder', 'Good stint, consistent pace...')}
            multiline
            rows={3}
            {...form.register('notes')}
          />
        </FormField>
      </FormRow>
    </RecordForm>
  )
}
