/*
 * Holds the parts of the event form that need more than a plain registered field: the dates with
 * their all-day switch, the track, the colour and the repetition. They share one react-hook-form
 * state through context, so they work only inside a form provider. Two switches steer what is
 * shown: allDay decides whether the dates have a time, isRecurring whether a rule can be typed.
 */
import { Box, ButtonBase, FormControlLabel, Stack, Switch, Typography } from '@mui/material'
import { Controller, useFormContext, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormDateField } from '@/client/ui/dates/DateField'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import type { CalendarEvent } from '@/contract/calendar'
import { plannedDates } from '@/contract/dates'
import { useTeamResources } from '../teamQueries'
import { typeColours } from './eventColours'
import type { EventFields } from './eventFields'

/**
 * A switch holds its state in checked, not in value, so value is taken out of field and passed on
 * under that name. The ref goes to the inner input, where react-hook-form needs it to set the
 * focus. For a checkbox event the library stores checked, so the field stays a boolean.
 */
function FormSwitch({ name, label }: { name: 'allDay' | 'isRecurring'; label: string }) {
  const { control } = useFormContext<EventFields>()
  return (
    <Controller
      control={control}
      name={name}
      render={({ field: { value, ref, ...field } }) => (
        <FormControlLabel
          control={<Switch {...field} checked={value} slotProps={{ input: { ref } }} />}
          label={label}
        />
      )}
    />
  )
}

export function Times() {
  const { t } = useTranslation('calendar')
  // Watched rather than read once, so that both date fields gain or lose their time as soon as the
  // switch is moved.
  const withTime = !useWatch<EventFields, 'allDay'>({ name: 'allDay' })
  return (
    <>
      <FormSwitch name="allDay" label={t('createDialog.fields.allDay', 'All Day Event')} />
      <Stack direction={{ xs: 'column', sm: 'row' }} sx={{ gap: 2 }}>
        <FormDateField
          range={plannedDates}
          name="startDate"
          label={t('createDialog.fields.startDate', 'Start Date')}
          required
          withTime={withTime}
        />
        <FormDateField
          range={plannedDates}
          name="endDate"
          label={t('createDialog.fields.endDate', 'End Date (Optional)')}
          withTime={withTime}
          clearable
        />
      </Stack>
    </>
  )
}

type TrackProps = { teamId: string; event?: Pick<CalendarEvent, 'trackId' | 'track'> }

export function TrackChoice({ teamId, event }: TrackProps) {
  const { t } = useTranslation('calendar')
  const { register } = useFormContext<EventFields>()
  const resources = useTeamResources(teamId)
  const shown = resources.data?.tracks ?? []
  const { trackId: id, track } = event ?? {}
  // keeps the current track in the options, even if it is no longer shared with the team
  const isMissing = id && track && !shown.some((one) => one.id === id)
  // With tracks 1 and 2 shared and the event on track 9, the options are 9, 1, 2. While the
  // resources load, shown is empty and the event's own track is the one option; once the list has
  // it, it isn't added twice.
  const tracks = isMissing ? [{ id, ...track }, ...shown] : shown
  // Loading is tested first, so the list isn't called empty before the answer is there.
  const placeholder = resources.isPending
    ? t('createDialog.fields.loadingTracks', 'Loading tracks...')
    : tracks.length
      ? t('createDialog.fields.selectTrack', 'Select a track')
      : t(
          'createDialog.fields.noTracks',
          'No tracks available. Add tracks to team resources first.',
        )
  return (
    <SelectField
      label={t('createDialog.fields.track', 'Track')}
      placeholder={placeholder}
      options={tracks.map(({ id, name, location }) => ({
        value: id,
        label: `${name} - ${location}`,
      }))}
      {...register('trackId')}
    />
  )
}

export function ColourChoice() {
  const { t } = useTranslation('calendar')
  const { register, setValue, formState } = useFormContext<EventFields>()
  // Swatches and text field edit the same color value: a click fills the input, and a typed value
  // equal to a swatch marks that swatch. setValue needs both options, since by default it neither
  // marks the form as changed nor checks the value.
  const chosen = useWatch<EventFields, 'color'>({ name: 'color' })
  return (
    <Box>
      <Typography variant="subtitle2">{t('createDialog.fields.color', 'Event Color')}</Typography>
      <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1, my: 1 }}>
        {Object.values(typeColours).map((colour) => (
          <ButtonBase
            key={colour}
            aria-label={colour}
            aria-pressed={colour === chosen}
            onClick={() => setValue('color', colour, { shouldDirty: true, shouldValidate: true })}
            sx={{
              width: { xs: 44, sm: 40 }, // small enough for a single row
              height: { xs: 48, sm: 40 },
              borderRadius: 1,
              bgcolor: colour,
              outline: colour === chosen ? '3px solid var(--navy-800)' : undefined,
              outlineOffset: 2,
            }}
          />
        ))}
      </Stack>
      <TextField
        placeholder="#FF0000"
        slotProps={{
          htmlInput: { 'aria-label': t('createDialog.fields.color', 'Event Color') },
        }}
        error={formState.errors.color?.message}
        {...register('color')}
      />
    </Box>
  )
}

export function Repetition() {
  const { t } = useTranslation('calendar')
  const { register, formState } = useFormContext<EventFields>()
  // The schema asks for a rule only when this is on, so the field and its error appear under the
  // same condition.
  const isRecurring = useWatch<EventFields, 'isRecurring'>({ name: 'isRecurring' })
  return (
    <>
      <FormSwitch
        name="isRecurring"
        label={t('createDialog.fields.recurring', 'Recurring Event')}
      />
      {isRecurring && (
        <TextField
          label={t('createDialog.fields.recurrenceRule', 'Recurrence Rule')}
          placeholder={t(
            'createDialog.fields.recurrencePlaceholder',
            'e.g., FREQ=WEEKLY;BYDAY=MO,WE,FR',
          )}
          helperText="RRULE format (e.g., FREQ=WEEKLY;BYDAY=MO,WE,FR)"
          error={formState.errors.recurrenceRule?.message}
          {...register('recurrenceRule')}
        />
      )}
    </>
  )
}
