/*
 * Provides the form fields for the basic data of a race, used by both the wizard and the edit
 * page. The components hold no values of their own: they read and write the form found through
 * useFormContext, so they must be rendered inside a FormProvider for RaceFields. Two choices in
 * the form, the duration type and the calendar link, decide which further fields are shown.
 * Validation messages come from the form's errors and appear at the field they belong to.
 */
import { FormControlLabel, Switch } from '@mui/material'
import { useFormContext, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import type { RaceTrack } from '@/client/features/teams/useRaceTracks'
import { useCalendarEvents } from '@/client/features/teams/calendarService'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { FormDateField } from '@/client/ui/dates/DateField'
import { FormField } from '@/client/ui/forms/FormField'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import { plannedDates } from '@/contract/dates'
import type { RaceFields } from './raceFields'

/**
 * The caller loads the tracks and hands them over complete; this component has no loading state
 * for them.
 */
type Props = { teamId: string; tracks: RaceTrack[] }

/**
 * Leaves out an empty part together with its dash: a track with a name but no location gives just
 * the name. The review step uses the same text, so a track reads alike in both places.
 */
export const trackText = ({ name, location }: RaceTrack) =>
  [name, location].filter(Boolean).join(' - ')

/** Name, track, date and length of the race. */
export function BasicsFields({ teamId, tracks }: Props) {
  const { t } = useTranslation('sprintRaces')
  const { register, formState } = useFormContext<RaceFields>()
  // React Hook Form tracks which parts of formState are read during render. Reading errors here is
  // what makes the component render again when a message changes.
  const { errors } = formState
  return (
    <>
      <FormField>
        <TextField
          label={t('form.raceName', 'Race Name')}
          placeholder={t('form.raceNamePlaceholder', 'Enter race name')}
          required
          error={errors.raceName?.message}
          {...register('raceName')}
        />
      </FormField>
      <FormField size="half">
        <SelectField
          label={t('common:track', 'Track')}
          placeholder={t('enduranceRaces:createRace.selectTrack', 'Select a track')}
          required
          options={tracks.map((track) => ({ value: track.id, label: trackText(track) }))}
          error={errors.trackId?.message}
          {...register('trackId')}
        />
      </FormField>
      <FormField size="half">
        <FormDateField
          range={plannedDates}
          name="raceDate"
          label={t('form.raceDate', 'Race Date & Time')}
          withTime
          required
        />
      </FormField>
      <LengthFields />
      <CalendarFields teamId={teamId} />
    </>
  )
}

/**
 * Shows either the laps or the minutes field, depending on the chosen type. The two inputs have
 * different keys, so that React mounts a new input on a switch instead of reusing the old one,
 * with its typed text, under another name.
 */
function LengthFields() {
  const { t } = useTranslation('sprintRaces')
  // The toggle is not a registered input, so its value is written with setValue. shouldDirty is
  // needed because setValue does not mark a field as changed by default.
  const { register, setValue, control, formState } = useFormContext<RaceFields>()
  const { errors } = formState
  // Subscribes to the type, so that a click on the toggle renders the matching field. A plain
  // getValues would not cause a new render.
  const durationType = useWatch({ control, name: 'durationType' })
  return (
    <>
      <FormField>
        <ToggleChoice
          label={t('form.raceDurationType', 'Race Duration Type')}
          choices={{
            laps: t('form.numberOfLaps', 'Number of Laps'),
            minutes: t('form.raceDuration', 'Race Duration (minutes)'),
          }}
          value={durationType}
          onChange={(type) => setValue('durationType', type, { shouldDirty: true })}
        />
      </FormField>
      <FormField size="half">
        {durationType === 'laps' ? (
          <TextField
            key="laps"
            label={t('form.numberOfLaps', 'Number of Laps')}
            decimal
            required
            error={errors.numberOfLaps?.message}
            {...register('numberOfLaps')}
          />
        ) : (
          <TextField
            key="minutes"
            label={t('form.raceDuration', 'Race Duration (minutes)')}
            helperText={t('form.raceDurationHelper', 'Choose how the race duration is measured')}
            decimal
            required
            error={errors.raceDuration?.message}
            {...register('raceDuration')}
          />
        )}
      </FormField>
      <FormField size="half">
        <TextField
          label={t('form.qualifyingDuration', 'Qualifying Duration (minutes)')}
          helperText={t(
            'form.qualifyingDurationHelper',
            'Duration of qualifying session in minutes',
          )}
          decimal
          error={errors.qualifyingDuration?.message}
          {...register('qualifyingDuration')}
        />
      </FormField>
    </>
  )
}

/**
 * Offers the team's calendar events once the switch is on. Turning the switch off hides the choice
 * but does not clear calendarEventId here, so code that reads the fields has to look at
 * linkToCalendar first, as the review step does.
 */
function CalendarFields({ teamId }: Pick<Props, 'teamId'>) {
  // The language is needed for the event labels, which join the title and the formatted start day
  // to tell events with the same title apart.
  const { t, i18n } = useTranslation('sprintRaces')
  const { register, setValue, control } = useFormContext<RaceFields>()
  const isLinked = useWatch({ control, name: 'linkToCalendar' })
  // The switch value is handed to the query along with the team. Until events have arrived the
  // default is an empty list, so the select then has just its placeholder.
  const { data: events = [] } = useCalendarEvents({ teamId }, isLinked)
  return (
    <>
      <FormField size="half">
        <FormControlLabel
          label={t('form.linkToCalendarEvent', 'Link to Calendar Event')}
          control={
            <Switch
              checked={isLinked}
              onChange={(_event, isOn) => setValue('linkToCalendar', isOn, { shouldDirty: true })}
            />
          }
        />
      </FormField>
      {isLinked && (
        <FormField size="half">
          <SelectField
            label={t('form.calendarEvent', 'Link to Calendar Event')}
            placeholder={t('common:none', 'None')}
            options={events.map(({ id, title, startDate }) => ({
              value: id,
              label: `${title} - ${formatDay(startDate, i18n.language)}`,
            }))}
            {...register('calendarEventId')}
          />
        </FormField>
      )}
    </>
  )
}
