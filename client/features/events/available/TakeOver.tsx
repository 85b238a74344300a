/*
 * Lets the rider complete an available event and save it as their own. TrackChooser edits the
 * three track fields and DetailFields the remaining ones, all in the one form that useRecordForm
 * sets up from the offer. Saving needs the schema to pass; toOwnDraft then shapes the values for
 * the service, and after success the rider lands on the events list.
 */
import { Button } from '@mui/material'
import { useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate } from 'react-router'
import { z } from 'zod'
import { dayText } from '@/client/ui/formats/calendarDay'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import type { AvailableEvent } from '@/contract/events'
import { DetailFields } from '../form/DetailFields'
import {
  type EventFields,
  eventSchema,
  toDraft,
  toFields,
  useEventMessages,
} from '../form/eventFields'
import { useCreateEvent } from '../form/useCreateEvent'
import { eventService } from '../eventService'
import { offersPath } from '../offersPath'
import { type TrackChoice, TrackChooser } from './TrackChooser'

/**
 * The draft names its track in one way only: officialTrackData if an official circuit was
 * selected, otherwise trackId. The schema's refinement makes sure that trackId is not empty in the
 * second case. The typed trackName is dropped, as it serves only to find a track.
 */
const toOwnDraft = ({
  trackName: _name,
  trackId,
  circuit,
  ...fields
}: EventFields & TrackChoice) => ({
  ...toDraft(fields),
  ...(circuit ? { officialTrackData: circuit } : { trackId }),
})

/** Adds an available event to the rider's own events. */
export function TakeOver({ offer }: { offer: AvailableEvent }) {
  const { t } = useTranslation('events')
  const navigate = useNavigate()
  const messages = useEventMessages()
  const trackMissing = t(
    'remoteDetailPage.validation.trackSelectionRequired',
    'Track not found. Either add it to your tracks first (Tracks → Add Track), or select from the official FIM homologated list below.',
  )
  // The form starts without a selected track, so it cannot be saved until the rider picks one,
  // even if the offer's name equals one of their tracks. The error is attached to trackName
  // because that is the field where TrackChooser displays it. In the initial values, startDate has
  // to follow the spread to replace the value from toFields, and a price of 0 is passed on as
  // null.
  const form = useRecordForm({
    schema: eventSchema(messages)
      .safeExtend({
        trackName: z.string(),
        trackId: z.string(),
        circuit: z.custom<TrackChoice['circuit']>(),
      })
      .refine(({ trackId, circuit }) => trackId || circuit, {
        error: trackMissing,
        path: ['trackName'],
      }),
    fields: {
      ...toFields({ ...offer, price: offer.price || null }),
      startDate: dayText(offer.startDate),
      trackName: offer.trackName,
      trackId: '',
      circuit: null,
    },
    toDraft: toOwnDraft,
    service: { create: useCreateEvent(), update: eventService.update },
    onSaved: () => void navigate('/events'),
  })
  // Subscribes to the status, so the label of the save button changes as soon as another status is
  // selected.
  const status = useWatch({ control: form.control, name: 'status' })
  return (
    <RecordForm
      form={form}
      saveLabel={t('remoteDetailPage.buttonSaveAs', 'Save as {{status}}', {
        status: t(`status.${status}`),
      })}
      actions={
        <Button variant="outlined" component={Link} to={offersPath}>
          {t('remoteDetailPage.buttonCancelEdit', 'Cancel Edit')}
        </Button>
      }
    >
      <TrackChooser />
      <DetailFields statusLabel={t('remoteDetailPage.labelSaveAs', 'Save As:')} />
    </RecordForm>
  )
}
