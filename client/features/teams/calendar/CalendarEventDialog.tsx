/*
 * Creates or edits a calendar event in a dialog. With an eventId the stored event is read first
 * and handed to the form; without one the form starts from what toFields gives for no event. The
 * schema checks the input, toDraft turns the fields into what is saved, and useRecordForm ties
 * both to the service and closes the dialog after a save. The form keeps its dates as text.
 */
import { Alert, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { z } from 'zod'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { Loaded } from '@/client/ui/loading/Loaded'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import {
  calendarEventTitle,
  type CalendarEvent,
  calendarEventStatuses,
  calendarEventTypes,
} from '@/contract/calendar'
import { isTooLong, mostEventDays } from '@/contract/dates'
import { calendarService, useCalendarEvent } from '../calendarService'
import { type EventFields, toDraft, toFields } from './eventFields'
import { ColourChoice, Repetition, Times, TrackChoice } from './EventFormParts'

type Props = {
  open: boolean
  onClose: () => void
  teamId: string
  /** Undefined for a new event. */
  eventId?: string
}

export function CalendarEventDialog({ open, eventId, ...props }: Props) {
  const { t } = useTranslation('calendar')
  return (
    <ResponsiveDialog
      open={open}
      onClose={props.onClose}
      title={
        eventId
          ? t('editDialog.title', 'Edit Event')
          : t('createDialog.title', 'Create Calendar Event')
      }
    >
      {eventId ? <StoredEvent eventId={eventId} {...props} /> : <EventForm {...props} />}
    </ResponsiveDialog>
  )
}

/**
 * The presence of event is what tells editing from creating: it chooses the subtitle, the messages
 * and whether the series notice can appear.
 */
type FormProps = Omit<Props, 'open' | 'eventId'> & { event?: CalendarEvent }

/**
 * The key ties the form's state to one event: a different id mounts a new form, so input typed for
 * one event can't be carried over to the next.
 */
function StoredEvent({ eventId, ...props }: FormProps & { eventId: string }) {
  const { t } = useTranslation('calendar')
  return (
    <Loaded
      reads={useCalendarEvent(eventId)}
      isFresh
      failure={t('errors.loadEvent', 'Failed to load event details')}
      skeleton={<LoadingState />}
    >
      {(event) => <EventForm key={event.id} event={event} {...props} />}
    </Loaded>
  )
}

/**
 * Built in a hook since the messages are translated texts; the schema is made anew on each render
 * and so follows the language.
 */
function useSchema() {
  const { t } = useTranslation('calendar')
  const texts = {
    short: t('createDialog.validation.titleMinLength', 'Title must be at least 3 characters'),
    long: t('createDialog.validation.titleMaxLength', 'Title cannot exceed 200 characters'),
    start: t('createDialog.validation.startDateRequired', 'Start date is required'),
    end: t('createDialog.validation.endDateBeforeStart', 'End date cannot be before start date'),
    tooLong: t('common:error.eventTooLong', 'An event can last {{days}} days at most', {
      days: mostEventDays,
    }),
    colour: t(
      'createDialog.validation.invalidColor',
      'Invalid color format (must be hex color like #FF0000)',
    ),
    rule: t('createDialog.validation.ruleRequired', 'Say how the event repeats'),
  }
  // The greatest title length counts the raw text, the least one the text without outer spaces, so
  // with a least of 3 the title "ab " is refused. The colour may be empty or a # with six hex
  // digits: #FF0000 passes, #F00 doesn't. The checks that compare fields sit on the object, and
  // their path puts the message at the field to correct.
  return z
    .object({
      title: z
        .string()
        .max(calendarEventTitle.most, texts.long)
        .refine((title) => title.trim().length >= calendarEventTitle.least, texts.short),
      description: z.string(),
      type: z.enum(calendarEventTypes),
      status: z.enum(calendarEventStatuses),
      allDay: z.boolean(),
      startDate: z.string().regex(/^\d/, texts.start),
      endDate: z.string(),
      trackId: z.string(),
      color: z.string().regex(/^(#[0-9a-f]{6})?$/i, texts.colour),
      isRecurring: z.boolean(),
      recurrenceRule: z.string(),
    })
    .refine(
      ({ startDate, endDate, allDay }) => {
        // For an all-day event only the first 10 characters, the date part, are compared. A start
        // of 2025-03-10T14:00 and an end of 2025-03-10T09:00 then pass, as both become 2025-03-10;
        // for an event with times the whole text is compared and this end is refused.
        const length = allDay ? 10 : undefined
        // Comparing text gives the order in time only while both values have the same year-first,
        // zero-padded form. A missing end date is allowed and skips the check.
        return !endDate || endDate.slice(0, length) >= startDate.slice(0, length)
      },
      { path: ['endDate'], error: texts.end },
    )
    .refine(({ startDate, endDate }) => !endDate || !isTooLong(startDate, endDate), {
      path: ['endDate'],
      error: texts.tooLong,
    })
    .refine(({ isRecurring, recurrenceRule }) => !isRecurring || recurrenceRule.trim(), {
      path: ['recurrenceRule'],
      error: texts.rule,
    })
}

function EventForm({ event, teamId, onClose }: FormProps) {
  const { t, i18n } = useTranslation('calendar')
  const form = useRecordForm({
    schema: useSchema(),
    record: event,
    fields: toFields(event),
    // The team comes from the props and the time zone from the stored event, so both are added
    // here to what the fields hold. A null zone is passed as undefined, just as for a new event.
    toDraft: (fields: EventFields) => ({
      teamId,
      ...toDraft(fields, event?.timeZone ?? undefined),
    }),
    service: calendarService,
    saved: event
      ? t('success.eventUpdated', 'Event updated successfully')
      : t('success.eventCreated', 'Event created successfully'),
    failed: event
      ? t('errors.updateEvent', 'Failed to update event')
      : t('errors.createEvent', 'Failed to create event'),
    onSaved: onClose,
  })
  const { errors } = form.formState
  // The parts without a form prop, such as Times and Repetition, take it from useFormContext and
  // so must stay inside RecordForm.
  return (
    <RecordForm form={form} onCancel={onClose} saveLabel={t('buttons.save', 'Save')}>
      <Stack sx={{ gap: 2, mb: 2 }}>
        <Typography color="textSecondary">
          {event
            ? t('editDialog.subtitle', 'Update event details')
            : t('createDialog.subtitle', 'Add a new event to the team calendar')}
        </Typography>
        {event?.isRecurring && (
          <Alert severity="info">
            {t(
              'editDialog.series',
              'This event repeats: what you change here changes all its dates. The first is {{date}}.',
              { date: formatDay(event.startDate, i18n.language) },
            )}
          </Alert>
        )}
        <TextField
          label={t('createDialog.fields.eventTitle', 'Event Title')}
          placeholder={t('createDialog.fields.eventTitlePlaceholder', 'Enter event title')}
          required
          error={errors.title?.message} // says when it is too long
          slotProps={{ htmlInput: { maxLength: undefined } }}
          {...form.register('title')}
        />
        <TextField
          label={t('createDialog.fields.description', 'Description')}
          placeholder={t('createDialog.fields.descriptionPlaceholder', 'Event details...')}
          multiline
          rows={3}
          {...form.register('description')}
        />
        <Stack direction={{ xs: 'column', sm: 'row' }} sx={{ gap: 2 }}>
          <SelectField
            label={t('createDialog.fields.type', 'Event Type')}
            required
            options={calendarEventTypes.map((value) => ({
              value,
              label: t(`eventTypes.${value}`),
            }))}
            {...form.register('type')}
          />
          <SelectField
            label={t('createDialog.fields.status', 'Status')}
            options={calendarEventStatuses.map((value) => ({
              value,
              label: t(`eventStatus.${value}`),
            }))}
            {...form.register('status')}
          />
        </Stack>
        <Times />
        <TrackChoice teamId={teamId} event={event} />
        <ColourChoice />
        <Repetition />
      </Stack>
    </RecordForm>
  )
}
