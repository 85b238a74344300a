/*
 * Shows the form for a stint's result, whether the running stint is being ended, a missing one
 * added or a stored one corrected. On each change the typed fields become a draft that is laid
 * over the shown stint, and the laps this implies decide how the typed lap number is read.
 * Duration, lap reading and the state of the save button therefore follow the typing. Saving
 * converts the fields the same way and hands the draft to a service chosen by `mode`.
 */
import { Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { onlyCreates } from '@/client/features/teams/onlyCreates'
import { FormDateField } from '@/client/ui/dates/DateField'
import { FormField } from '@/client/ui/forms/FormField'
import { FormRow } from '@/client/ui/forms/FormRow'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { formatLapTime, numberText } from '@/client/ui/formats/unitFormatters'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import type { StintDraft, StintFact } from '@/contract/raceFacts'
import { minuteMs, riddenMs } from '@/contract/raceClocks'
import { enduranceRaceService } from '../enduranceRaceService'
import { type Entry, replacedBy } from './entry'
import { LapReading } from './LapReading'
import { stintEnd } from './presses'
import { RemoveFact } from './RemoveFact'
import { ResultBox } from './ResultBox'
import { ResultDialog } from './ResultDialog'
import { lapsOf, type StintFields, stintSchema, toStintDraft, toStintFields } from './resultFields'
import { readLaps, riddenIn } from './stintLaps'

/**
 * `mode` decides what else may be read from the entry: `typed` when correcting, `press` when
 * ending. Check it before touching either.
 */
type Props = Entry<StintFact> & {
  /** Laps counted by hand during the stint. */
  countedLaps?: number
}

/** Saves the result: as a new entry, as a correction, or as the end of the running stint. */
function stintService(entry: Entry<StintFact>) {
  const { shown, race, atMs } = entry
  if (entry.mode === 'correct')
    return {
      async update({ id, data }: { id: string; data: Partial<StintDraft> }) {
        // `data` may hold just some of the fields. `was` is worked out from those changes and the
        // stint as displayed, not from a fresh read, so it reflects what the user had in view.
        const was = replacedBy(data, shown)
        await enduranceRaceService.correctStint(race.id, id, { ...data, was })
      },
    }
  if (entry.mode === 'add')
    return onlyCreates((draft: StintDraft) => enduranceRaceService.addStint(race.id, draft))
  // Can be read only here, after the two other modes have returned.
  const { press } = entry
  // The moment handed in as `atMs`, not the moment of saving, so time spent filling in the form
  // does not shift it.
  const pressedAt = new Date(atMs).toISOString()
  // Ending goes through `press`, like the buttons of the live screen, while the two other modes
  // call the service directly.
  return onlyCreates((draft: StintDraft) => press(stintEnd(draft, shown, pressedAt)))
}

export function EndStintDialog({ countedLaps = 0, ...entry }: Props) {
  const { t, i18n } = useTranslation('enduranceRaces')
  const { mode, shown, race, atMs, onClose } = entry
  // Works out the stint as it would be with the typed rider and times. Converting the fields needs
  // lap figures, and the lap figures need a converted stint; `noLaps` breaks that circle by
  // standing in for the first conversion. It reads `opening`, so it must not be called before that
  // is set below.
  const riddenWith = ({ riderId, start, end }: StintFields) => {
    const draft = toStintDraft({ ...opening, riderId, start, end }, shown, noLaps)
    return { stint: { ...shown, ...draft }, ...riddenIn({ ...shown, ...draft }, race, atMs) }
  }
  // Text in the user's language, used both as the initial field values and as the base in
  // `riddenWith` for everything except rider, start and end.
  const opening = toStintFields(shown, i18n.language)
  // A `record` is passed only for a correction, which is also the only mode whose service has an
  // `update`; the others just create.
  const form = useRecordForm({
    schema: stintSchema({
      laps: t('errors.finalLapCountRequired', 'Final lap count is required'),
      number: t('validation.number', 'Enter a number'),
      lapTime: t('validation.lapTime', 'This is no lap time'),
      time: t('validation.time', 'Enter a time'),
    }),
    record: mode === 'correct' ? shown : undefined,
    fields: opening,
    typed:
      mode === 'correct' && entry.typed ? toStintFields(entry.typed, i18n.language) : undefined,
    // Recalculates the lap figures from the submitted fields, so the saved laps match the rider
    // and times being saved.
    toDraft: (fields) => toStintDraft(fields, shown, riddenWith(fields)),
    service: stintService(entry),
    failed: t('errors.endStintFailed', 'Failed to end stint'),
    onSaved: onClose,
  })
  const { errors } = form.formState
  // Watches all fields, so each change renders again and refreshes the values derived below.
  const fields = form.watch()
  // `stint` serves the duration only; the remaining lap figures go to both calls below, so that
  // the offered choices and the number to save rest on the same basis.
  const { stint, ...ridden } = riddenWith(fields)
  const reading = readLaps(fields.laps, ridden)
  const storedLaps = lapsOf(fields, ridden)
  // A stint that is not among the facts yet gives −1 + 1 = 0, which is displayed as a dash. The
  // third stint gives 2 + 1 = 3.
  const number = race.facts.stints.findIndex(({ id }) => id === shown.id) + 1
  // Based on the typed times rather than the stored ones. Both limits are 1, so 45 and a half
  // minutes reads 45.5 and 45 minutes reads 45.0 in English.
  const minutes = numberText(riddenMs(stint, race.facts, atMs) / minuteMs, i18n.language, {
    least: 1,
    most: 1,
  })
  // Feeds both the summary and the choice of riders. If the stint's rider is not in the race, the
  // select gets a dash as placeholder.
  const names = new Map(race.riders.map(({ riderId, rider }) => [riderId, rider.name]))
  const unknown = t('common:unknown', 'Unknown')
  // With an end time, saving is blocked while there is no lap number to store and the field is
  // either blank or waiting for a choice between readings. Text that yields no reading leaves the
  // button enabled, so that the form can report the error. Without an end time no laps are
  // demanded. Removal is not offered in `add` mode, where nothing is stored yet.
  return (
    <ResultDialog
      title={t('live.recordStintResults', 'Record Stint Results')}
      form={form}
      onClose={onClose}
      isDisabled={
        fields.end ? storedLaps === undefined && (!fields.laps.trim() || !!reading) : false
      }
      actions={
        mode !== 'add' && (
          <RemoveFact
            id={shown.id}
            remove={(id) => enduranceRaceService.removeStint(race.id, id)}
            onRemoved={onClose}
          />
        )
      }
    >
      <ResultBox
        facts={[
          { label: t('stintPlanning.stint', 'Stint'), value: String(number || '–') },
          {
            label: t('live.duration', 'Duration'),
            value: `${minutes} ${t('createRace.minutes', 'min')}`,
          },
          { label: t('live.rider', 'Rider'), value: names.get(fields.riderId) ?? unknown },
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
            autoFocus={mode === 'end'}
            error={errors.laps?.message}
            {...form.register('laps')}
          />
          <LapReading
            reading={reading}
            value={storedLaps}
            onChange={(chosen) =>
              form.setValue('chosenLaps', String(chosen), { shouldDirty: true })
            }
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
          <FormDateField name="start" label={t('stintPlanning.startTime', 'Start')} withTime />
        </FormField>
        <FormField size="half">
          <FormDateField
            name="end"
            label={t('stintPlanning.endTime', 'End')}
            withTime
            clearable={mode === 'correct'} // clearing the end time resumes a stint that was ended by mistake
          />
        </FormField>
        <FormField>
          <SelectField
            label={t('live.rider', 'Rider')}
            placeholder={names.has(shown.riderId) ? undefined : '–'}
            options={[...names].map(([value, label]) => ({ value, label }))}
            {...form.register('riderId')}
          />
        </FormField>
        <FormField size="half">
          <TextField
            label={t('live.fuelUsed', 'Fuel Used')}
            placeholder={numberText(1.6, i18n.language, { least: 1, most: 1 })}
            helperText={t('live.liters', 'Liters')}
            decimal
            error={errors.fuel?.message}
            {...form.register('fuel')}
          />
        </FormField>
        <FormField size="half">
          <TextField
            label={t('live.bestLapTime', 'Best Lap Time')}
            placeholder={formatLapTime(94_200, i18n.language)}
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

/**
 * Has the same two figures that `riddenIn` supplies, so it can take their place in `toStintDraft`.
 */
const noLaps = { expectedLaps: 0, lapsBefore: 0 }
