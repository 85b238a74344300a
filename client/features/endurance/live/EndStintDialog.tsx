import { Button } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { newId } from '@/client/api/newId'
import { onlyCreates } from '@/client/features/teams/onlyCreates'
import { FormField } from '@/client/ui/forms/FormField'
import { FormRow } from '@/client/ui/forms/FormRow'
import { TextField } from '@/client/ui/forms/TextField'
import { numberText } from '@/client/ui/formats/unitFormatters'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import type { StintResults } from '@/contract/enduranceRaces'
import { runningStint } from '@/contract/pitWall'
import { enduranceRaceService } from '../enduranceRaceService'
import { LapReading } from './LapReading'
import { ResultBox } from './ResultBox'
import { ResultDialog } from './ResultDialog'
import { type Ending, lapsOf, noStintFields, stintSchema, toStintResults } from './resultFields'
import { stintEnd } from './riderMoments'
import { readLaps, riddenSoFar } from './stintLaps'
import { useKeepReply } from './useLiveActions'

type Props = Omit<Ending, 'what'> & {
  /** What the pit wall counted meanwhile. */
  countedLaps: number
  onClose: () => void
}

export function EndStintDialog({ race, elapsed, countedLaps, onClose }: Props) {
  const { t, i18n } = useTranslation('enduranceRaces')
  const keep = useKeepReply()
  const [formId] = useState(newId) // so that it may send its results again, and corrected
  const stintNumber = runningStint(race)?.stintNumber ?? race.currentStintNumber ?? undefined
  const ridden = riddenSoFar(race, elapsed.stint, elapsed.pitStop)
  const form = useRecordForm({
    schema: stintSchema({
      laps: t('errors.finalLapCountRequired', 'Final lap count is required'),
      number: t('validation.number', 'Enter a number'),
      lapTime: t('validation.lapTime', 'This is no lap time'),
    }),
    fields: noStintFields,
    toDraft: toStintResults({
      stintNumber,
      ridden,
      endTime: stintEnd(race, elapsed.stint, elapsed.pitStop),
    }),
    service: onlyCreates(async (results: StintResults) => {
      const reply = await enduranceRaceService.endStint(race.id, { ...results, form: formId })
      // sent again after a lost reply, it may come while the next stint runs
      keep(reply, reply.currentRiderId ? {} : { currentStintElapsed: 0, isOverLimit: false })
    }),
    failed: t('errors.endStintFailed', 'Failed to end stint'),
    onSaved: onClose,
  })
  const { errors } = form.formState
  const rider = race.riders.find(({ riderId }) => riderId === race.currentRiderId)?.rider.name
  const minutes = t('createRace.minutes', 'min')
  const [laps, chosenLaps] = form.watch(['laps', 'chosenLaps'])
  const storedLaps = lapsOf({ laps, chosenLaps }, ridden)
  return (
    <ResultDialog
      title={t('live.recordStintResults', 'Record Stint Results')}
      form={form}
      onClose={onClose}
      isDisabled={!laps.trim() || (!!readLaps(laps, ridden) && storedLaps === undefined)}
    >
      <ResultBox
        facts={[
          {
            label: t('stintPlanning.stint', 'Stint'),
            value: String(stintNumber ?? ''),
          },
          {
            label: t('live.duration', 'Duration'),
            value: `${numberText(elapsed.stint / 60, i18n.language, { least: 1, most: 1 })} ${minutes}`,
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
          <LapReading
            reading={readLaps(laps, ridden)}
            value={storedLaps}
            onChange={(chosen) => form.setValue('chosenLaps', String(chosen))}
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
    </ResultDialog>
  )
}
