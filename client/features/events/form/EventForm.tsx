/*
 * Joins the track field and the detail fields into one form that creates or updates an event,
 * depending on whether `event` is given.
 */
import { useTranslation } from 'react-i18next'
import { z } from 'zod'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import type { Event } from '@/contract/events'
import { useUpdateEvent } from '../eventService'
import { DetailFields } from './DetailFields'
import { eventSchema, toDraft, toFields, useEventMessages } from './eventFields'
import { TrackField } from './TrackField'
import { useCreateEvent } from './useCreateEvent'

type Props = {
  /** The event to edit, freshly loaded; undefined for a new event. */
  event?: Event
  /**
   * Runs after saving and also on cancel, so it must not assume that anything was stored.
   */
  onDone: () => void
}

export function EventForm({ event, onDone }: Props) {
  const { t } = useTranslation('events')
  const messages = useEventMessages()
  const trackMissing = event
    ? t('addPage.validation.trackIdInvalid', 'Please select a valid track.')
    : t('addPage.validation.trackMissing', 'Please select a track.')
  // `safeExtend` keeps the date rules of the base schema. A new event starts with an empty
  // `trackId`, which is no UUID, so saving without a choice shows `trackMissing`.
  const form = useRecordForm({
    schema: eventSchema(messages).safeExtend({ trackId: z.uuid(trackMissing) }),
    record: event,
    fields: { ...toFields(event), trackId: event?.trackId ?? '' },
    // The track needs no conversion, so it goes around `toDraft`, which knows only the other
    // fields.
    toDraft: ({ trackId, ...fields }) => ({ trackId, ...toDraft(fields) }),
    service: { create: useCreateEvent(), update: useUpdateEvent() },
    onSaved: onDone,
  })
  // An existing event can be saved only after a change; a new one can be saved with its default
  // values.
  return (
    <RecordForm
      form={form}
      saveLabel={
        event
          ? t('editPage.updateButton', 'Update Event')
          : t('addEventButton', 'Create Custom Event')
      }
      isDisabled={!form.isNew && !form.formState.isDirty}
      onCancel={onDone}
    >
      <TrackField current={event?.track} />
      <DetailFields />
    </RecordForm>
  )
}
