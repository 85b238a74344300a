/*
 * Renders the event's inputs apart from the track, bound to the form that surrounds them. It holds
 * no values itself: `register` and the date fields connect by name to the `EventFields` in the
 * form context, and validation messages come back through `formState`. It therefore has to be
 * rendered inside a form provider.
 */
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormDateField } from '@/client/ui/dates/DateField'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { type EventStatus, eventStatuses } from '@/contract/events'
import { plannedDates } from '@/contract/dates'
import type { EventFields } from './eventFields'

/** All fields except the track. */
export function DetailFields({ statusLabel }: { statusLabel?: string }) {
  // `statusLabel` does two things: it replaces the label of the status field and makes that field
  // no longer required.
  const { t } = useTranslation('events')
  const { register, formState, watch } = useFormContext<EventFields>()
  const { errors } = formState
  // Typed as a full record, so a status added to the contract fails to compile until it has a
  // label here. The order of the options comes from `eventStatuses`, not from this object.
  const statuses: Record<EventStatus, string> = {
    interested: t('addPage.statusInterested', 'Interested'),
    booked: t('addPage.statusBooked', 'Booked'),
  }
  // Watching the start date renders the fields again when it changes, so the earliest end day
  // follows it. The schema still checks the order of the two days, since a start date moved later
  // can leave an older end date behind. The price stays text while it is edited and becomes a
  // number only in `toDraft`.
  return (
    <>
      <FormSection title={t('addPage.sectionDetails', 'Event Details')} spacing={2}>
        <FormField size="half">
          <TextField
            label={t('addPage.labelOrganizer', 'Organizer')}
            error={errors.organizer?.message}
            {...register('organizer')}
          />
        </FormField>
        <FormField size="half">
          <SelectField
            label={statusLabel ?? t('addPage.labelStatus', 'Status *')}
            required={!statusLabel}
            options={eventStatuses.map((value) => ({ value, label: statuses[value] }))}
            {...register('status')}
          />
        </FormField>
        <FormField size="half">
          <FormDateField
            range={plannedDates}
            name="startDate"
            label={t('remoteDetailPage.labelStartDate', 'Start Date')}
            required
          />
        </FormField>
        <FormField size="half">
          <FormDateField
            range={plannedDates}
            name="endDate"
            label={t('addPage.labelEndDate', 'End Date (Optional)')}
            min={watch('startDate')}
            clearable
          />
        </FormField>
        <FormField size="half">
          <TextField
            label={t('addPage.labelPrice', 'Price (Optional)')}
            decimal
            error={errors.price?.message}
            {...register('price')}
          />
        </FormField>
        <FormField size="half">
          <TextField
            label={t('addPage.labelUrl', 'URL (Optional)')}
            type="url"
            error={errors.url?.message}
            {...register('url')}
          />
        </FormField>
      </FormSection>
      <FormSection title={t('addPage.sectionAdditional', 'Additional Information')} spacing={2}>
        <TextField
          label={t('addPage.labelInfoNotes', 'Info / Notes (Optional)')}
          multiline
          minRows={3}
          {...register('info')}
        />
      </FormSection>
    </>
  )
}
