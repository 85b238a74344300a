import { Checkbox, FormControlLabel, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useController, useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { onlyCreates } from '@/client/features/teams/onlyCreates'
import { RecordForm } from '@/client/ui/RecordForm'
import { ResponsiveDialog } from '@/client/ui/ResponsiveDialog'
import { TextField } from '@/client/ui/TextField'
import { useRecordForm } from '@/client/ui/useRecordForm'
import type { EnduranceRace, PitStopResults } from '@/contract/enduranceRaces'
import { enduranceRaceService } from '../enduranceRaceService'
import { ResultBox } from './ResultBox'
import {
  noPitStopFields,
  type PitStopFields,
  pitStopSchema,
  toPitStopResults,
} from './resultFields'
import { useKeepReply } from './useLiveActions'

type Props = {
  race: EnduranceRace
  /** How long the stop took when its end was pressed. */
  elapsed: number
  onClose: () => void
}

export function EndPitStopDialog(props: Props) {
  const { t } = useTranslation('enduranceRaces')
  return (
    <ResponsiveDialog
      open
      onClose={props.onClose}
      title={t('live.recordPitStop', 'Record Pit Stop')}
    >
      <PitStopForm {...props} />
    </ResponsiveDialog>
  )
}

function PitStopForm({ race, elapsed, onClose }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const keep = useKeepReply()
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
    fields: noPitStopFields,
    toDraft: toPitStopResults(elapsed),
    service: onlyCreates(async (results: PitStopResults) =>
      keep(await enduranceRaceService.endPitStop(race.id, results), { currentPitStopElapsed: 0 }),
    ),
    failed: t('errors.endPitStopFailed', 'Failed to end pit stop'),
    onSaved: onClose,
  })
  return (
    <RecordForm form={form} onCancel={onClose} saveLabel={t('common:save', 'Save')}>
      <ResultBox
        facts={[
          {
            label: t('stintPlanning.pitStop', 'Pit Stop'),
            value: `#${race.actualPitStops.length + 1}`,
          },
          { label: t('live.duration', 'Duration'), value: `${elapsed}s` },
        ]}
      />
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
    </RecordForm>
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
