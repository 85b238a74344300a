/*
 * Records or corrects the result of a pit stop in one dialog for three modes: `add` creates an
 * entry, `correct` changes an existing one, and `end` finishes the running stop. The entry is
 * turned into form fields, checked by the schema and turned back into a draft, which goes to the
 * service chosen for the mode. `WorkDone` and `Task` take part in the same form through its
 * context instead of props. After saving or removing, `onClose` is called.
 */
import { Box, Checkbox, FormControlLabel, Stack, Typography } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useController, useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { onlyCreates } from '@/client/features/teams/onlyCreates'
import { FormDateField } from '@/client/ui/dates/DateField'
import { FormField } from '@/client/ui/forms/FormField'
import { FormRow } from '@/client/ui/forms/FormRow'
import { TextField } from '@/client/ui/forms/TextField'
import { numberText } from '@/client/ui/formats/unitFormatters'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import type { PitStopDraft, PitStopFact } from '@/contract/raceFacts'
import { lengthMs } from '@/contract/raceClocks'
import { aheadOf } from '@/contract/raceAhead'
import { enduranceRaceService } from '../enduranceRaceService'
import { type Entry, replacedBy } from './entry'
import { PlannedWork } from './PlannedWork'
import { pitStopEnd } from './presses'
import { RemoveFact } from './RemoveFact'
import { ResultBox } from './ResultBox'
import { ResultDialog } from './ResultDialog'
import { type PitStopFields, pitStopSchema, toPitStopDraft, toPitStopFields } from './resultFields'

/** Saves the result: as a new entry, as a correction, or as the end of the running stop. */
function pitStopService(entry: Entry<PitStopFact>) {
  const { shown, race, atMs } = entry
  if (entry.mode === 'correct')
    return {
      async update({ id, data }: { id: string; data: Partial<PitStopDraft> }) {
        // `was` holds what the changed members replace, worked out from the entry as it was shown.
        // It goes along with the changes so that the request states both the old and the new
        // values.
        const was = replacedBy(data, shown)
        await enduranceRaceService.correctPitStop(race.id, id, { ...data, was })
      },
    }
  if (entry.mode === 'add')
    return onlyCreates((draft: PitStopDraft) => enduranceRaceService.addPitStop(race.id, draft))
  const { press } = entry
  // Uses `atMs`, the same instant against which the dialog measures the duration, instead of
  // reading the clock on saving. Time spent filling in the form is thus not read into the end of
  // the stop here.
  const pressedAt = new Date(atMs).toISOString()
  return onlyCreates((draft: PitStopDraft) => press(pitStopEnd(draft, shown, pressedAt)))
}

/**
 * The box at the top shows the length in whole seconds, cut off and not rounded: 190,900 ms reads
 * 190s. The editable field below takes minutes and seconds, so the same stop is entered as 3:10.
 */
export function EndPitStopDialog(entry: Entry<PitStopFact>) {
  const { t, i18n } = useTranslation('enduranceRaces')
  const { mode, shown, race, atMs, onClose } = entry
  // Computed once, on the first render, and kept in state. The race may be updated while the
  // dialog is open, and the planned tasks must not change under the user. Only `end` has a plan to
  // show; the other modes get undefined, which also hides that section.
  const [planned] = useState(() => (mode === 'end' ? aheadOf(race, atMs).stop : undefined))
  // Only `correct` passes a record, and its service is the one with an `update`. The other modes
  // pass none and use a service built by `onlyCreates`, even in `end`, where the running stop is
  // already at hand as `shown`. Values in `entry.typed`, if a correction brings them, are
  // converted to fields just like the shown entry.
  const form = useRecordForm({
    schema: pitStopSchema({
      number: t('validation.number', 'Enter a number'),
      time: t('validation.time', 'Enter a time'),
      frontTire: t(
        'errors.frontTireIdRequired',
        'Front tire ID is required when front tire change is selected',
      ),
      rearTire: t(
        'errors.rearTireIdRequired',
        'Rear tire ID is required when rear tire change is selected',
      ),
    }),
    record: mode === 'correct' ? shown : undefined,
    fields: toPitStopFields(shown, i18n.language, planned),
    typed:
      mode === 'correct' && entry.typed ? toPitStopFields(entry.typed, i18n.language) : undefined,
    // The shown entry is passed along with the fields, so the draft is not built from the typed
    // text alone.
    toDraft: (fields) => toPitStopDraft(fields, shown),
    service: pitStopService(entry),
    failed: t('errors.endPitStopFailed', 'Failed to end pit stop'),
    onSaved: onClose,
  })
  const { errors } = form.formState
  // Position among the recorded stops, counted from 1. A stop that is not in the list gives −1 + 1
  // = 0, which is falsy and appears as a dash; the third one appears as #3.
  const number = race.facts.pitStops.findIndex(({ id }) => id === shown.id) + 1
  return (
    <ResultDialog
      title={t('live.recordPitStop', 'Record Pit Stop')}
      form={form}
      onClose={onClose}
      actions={
        mode !== 'add' && (
          <RemoveFact
            id={shown.id}
            remove={(id) => enduranceRaceService.removePitStop(race.id, id)}
            onRemoved={onClose}
          />
        )
      }
    >
      <ResultBox
        facts={[
          { label: t('stintPlanning.pitStop', 'Pit Stop'), value: number ? `#${number}` : '–' },
          {
            label: t('live.duration', 'Duration'),
            value: `${Math.floor(lengthMs(shown, atMs) / 1000)}s`,
          },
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
      <FormRow>
        <FormField size="half">
          <FormDateField name="start" label={t('stintPlanning.startTime', 'Start')} withTime />
        </FormField>
        <FormField size="half">
          <TextField
            label={`${t('live.duration', 'Duration')} (${t('live.minutesAndSeconds', 'min:s')})`}
            placeholder="3:10"
            error={errors.duration?.message}
            {...form.register('duration')}
          />
        </FormField>
      </FormRow>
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

/**
 * Has no props and reads the form from context, so it must be rendered inside the form's provider.
 * Refuelling and the two tire changes have a field for details, while brakes and discs are plain
 * ticks.
 */
function WorkDone() {
  const { t, i18n } = useTranslation('enduranceRaces')
  // The type argument is not checked at run time; it has to agree with the form that the dialog
  // creates.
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
          placeholder={numberText(2.8, i18n.language, { least: 1, most: 1 })}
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
  /**
   * Limited to the yes/no fields of the form, so that `field.value` can serve directly as the
   * checked state.
   */
  name: 'refueling' | 'rearTire' | 'frontTire' | 'brakes' | 'discs'
  label: string
  /** Shown when the item is ticked. */
  children?: ReactNode
}

function Task({ name, label, children }: TaskProps) {
  // Controlled rather than registered, because the current value is needed while rendering: it
  // decides whether the detail field below the checkbox appears. Ticking the box renders only this
  // item's controller anew, as `useController` subscribes to the one field.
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
