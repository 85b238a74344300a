import { Box, Checkbox, FormControlLabel, Stack, Typography } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useController, useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { newId } from '@/client/api/newId'
import { onlyCreates } from '@/client/features/teams/onlyCreates'
import { TextField } from '@/client/ui/forms/TextField'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import type { PitStopResults, PlannedPitStop } from '@/contract/enduranceRaces'
import { isSlip } from '@/contract/pitWall'
import { enduranceRaceService } from '../enduranceRaceService'
import { currentStintOf, plannedStopOf } from './nextAction'
import { PlannedWork } from './PlannedWork'
import { ResultBox } from './ResultBox'
import { ResultDialog } from './ResultDialog'
import {
  type Ending,
  plannedFields,
  type PitStopFields,
  pitStopSchema,
  toPitStopResults,
} from './resultFields'
import { useKeepReply } from './useLiveActions'

type Props = Omit<Ending, 'what'> & {
  pitStops: PlannedPitStop[] | undefined
  onClose: () => void
}

/** What the plan had for this stop, if it is that one: not a mishap early in the stint, nor a slip. */
function plannedWork({ race, pitStops, elapsed }: Props) {
  const halfSeconds = (currentStintOf(race)?.plannedDurationMinutes ?? 0) * 30
  const isMishap = elapsed.stint > 0 && elapsed.stint - elapsed.pitStop < halfSeconds
  return isMishap || isSlip(elapsed.pitStop) ? undefined : plannedStopOf(race, pitStops)
}

export function EndPitStopDialog(props: Props) {
  const { t } = useTranslation('enduranceRaces')
  const { race, onClose } = props
  const keep = useKeepReply()
  const [formId] = useState(newId) // so that it may send its results again, and corrected
  const pitStopNumber = race.actualPitStops.length + 1
  const actualDurationSeconds = props.elapsed.pitStop
  const [planned] = useState(() => plannedWork(props))
  const form = useRecordForm({
    schema: pitStopSchema({
      number: t('validation.number', 'Enter a number'),
      frontTire: t(
        'errors.frontTireIdRequired',
        'Front tire ID is required when front tire change is selected',
      ),
      rearTire: t(
        'errors.rearTireIdRequired',
        'Rear tire ID is required when rear tire change is selected',
      ),
    }),
    fields: plannedFields(planned),
    toDraft: toPitStopResults({ pitStopNumber, actualDurationSeconds }),
    service: onlyCreates(async (results: PitStopResults) =>
      keep(await enduranceRaceService.endPitStop(race.id, { ...results, form: formId }), {
        currentPitStopElapsed: 0,
      }),
    ),
    failed: t('errors.endPitStopFailed', 'Failed to end pit stop'),
    onSaved: onClose,
  })
  return (
    <ResultDialog title={t('live.recordPitStop', 'Record Pit Stop')} form={form} onClose={onClose}>
      <ResultBox
        facts={[
          {
            label: t('stintPlanning.pitStop', 'Pit Stop'),
            value: `#${pitStopNumber}`,
          },
          { label: t('live.duration', 'Duration'), value: `${actualDurationSeconds}s` },
        ]}
      />
      {planned && (
        <Box sx={{ mb: 2 }}>
          <Typography variant="subtitle2" component="h3" sx={{ mb: 0.5 }}>
            {t('live.plannedTasks', 'Planned Tasks')}
          </Typography>
          <PlannedWork stop={planned} />
        </Box>
      )}
      <WorkDone />
      <Stack sx={{ gap: 2, my: 2 }}>
        <TextField
          label={t('live.customTasks', 'Custom Tasks')}
          placeholder={t('live.customTasksPlaceholder', 'Chain adjustment, windscreen cleaned...')}
          helperText={t('live.separateWithCommas', 'Separate with commas')}
          {...form.register('tasks')}
        />
        <TextField
          label={t('live.notes', 'Notes')}
          placeholder={t('live.pitStopNotesPlaceholder', 'All good, no issues...')}
          multiline
          rows={2}
          {...form.register('notes')}
        />
        <TextField
          label={t('live.issues', 'Issues/Problems')}
          placeholder={t('live.issuesPlaceholder', 'Tire change slower than planned...')}
          helperText={t('live.problemsEncountered', 'Problems encountered during pit stop')}
          multiline
          rows={2}
          {...form.register('issues')}
        />
      </Stack>
    </ResultDialog>
  )
}

function WorkDone() {
  const { t } = useTranslation('enduranceRaces')
  const { register, formState } = useFormContext<PitStopFields>()
  const { errors } = formState
  const uniqueId = t('live.enterTireUniqueId', 'Enter tire uniqueID')
  return (
    <>
      <Typography variant="subtitle2" component="h3">
        {t('live.tasksPerformed', 'Tasks Performed (check all)')}
      </Typography>
      <Task name="refueling" label={t('live.refueling', 'Refueling')}>
        <TextField
          label={t('live.refuelAmount', 'Refuel Amount')}
          placeholder="2.8"
          helperText={t('live.liters', 'Liters')}
          decimal
          error={errors.refuelAmount?.message}
          {...register('refuelAmount')}
        />
      </Task>
      <Task name="rearTire" label={t('live.rearTireChange', 'Rear Tire Change')}>
        <TextField
          label={t('live.newRearTireId', 'New Rear Tire ID')}
          placeholder="R001"
          helperText={uniqueId}
          required
          error={errors.rearTireId?.message}
          {...register('rearTireId')}
        />
      </Task>
      <Task name="frontTire" label={t('live.frontTireChange', 'Front Tire Change')}>
        <TextField
          label={t('live.newFrontTireId', 'New Front Tire ID')}
          placeholder="F001"
          helperText={uniqueId}
          required
          error={errors.frontTireId?.message}
          {...register('frontTireId')}
        />
      </Task>
      <Task name="brakes" label={t('live.brakeService', 'Brake Service')} />
      <Task name="discs" label={t('live.discChange', 'Disc Change')} />
    </>
  )
}

type TaskProps = {
  name: 'refueling' | 'rearTire' | 'frontTire' | 'brakes' | 'discs'
  label: string
  /** What there is to say about it, once it was done. */
  children?: ReactNode
}

function Task({ name, label, children }: TaskProps) {
  const { field } = useController<PitStopFields, typeof name>({ name })
  return (
    <>
      <FormControlLabel
        control={<Checkbox {...field} checked={field.value} />}
        label={label}
        sx={{ display: 'flex' }}
      />
      {field.value && children && <div style={{ margin: '8px 0 12px 32px' }}>{children}</div>}
    </>
  )
}
