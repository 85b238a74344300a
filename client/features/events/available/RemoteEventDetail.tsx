/*
 * Shows an available event for reading and switches to an editable form when the rider decides to
 * take it over. The event comes from the router's location state and not from a request, so
 * opening the address directly leads to the error message. The isTaken flag selects between Offer
 * and TakeOver; nothing here sets it back, and the form is left through its own link or by saving.
 */
import Edit from '@mui/icons-material/Edit'
import { Alert, Button } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useLocation } from 'react-router'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { CardRow } from '@/client/ui/tables/CardRow'
import { formatCurrency } from '@/client/ui/formats/currencyFormat'
import { FormActions } from '@/client/ui/forms/FormActions'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { Panel } from '@/client/ui/screen/Panel'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { AvailableEvent } from '@/contract/events'
import { offersPath } from '../offersPath'
import { WebAddress } from '../WebAddress'
import { TakeOver } from './TakeOver'

/** The event is passed as router state, which the browser keeps on reload. */
const isOffer = (state: unknown): state is AvailableEvent =>
  typeof state === 'object' && state !== null && 'trackName' in state

/** An available event from a provider, which the rider can add to their own events. */
export default function RemoteEventDetail() {
  const { t } = useTranslation('events')
  // Typed as unknown so that the compiler insists on the isOffer check before any field is read.
  // That check looks for trackName alone, so whoever navigates here has to pass the complete
  // event. Browsers store history state as a structured clone, which keeps Date objects, so the
  // start and end dates are still dates after a reload.
  const offer: unknown = useLocation().state
  const [isTaken, setTaken] = useState(false)
  const title = t('remoteDetailPage.title', 'Available Event Details')
  if (!isOffer(offer))
    return (
      <>
        <PageHeader title={title} />
        <Alert severity="error">
          {t(
            'remoteDetailPage.dataNotFound',
            'Event data not found. Please go back to the events list.',
          )}
        </Alert>
      </>
    )
  // Using || also replaces an empty organizer, which ?? would let through; the subtitle then
  // reads, for example, "Brno - Unknown Organizer".
  const organizer = offer.organizer || t('remoteDetailPage.unknownOrganizer', 'Unknown Organizer')
  return (
    <>
      <PageHeader title={title} subtitle={`${offer.trackName} - ${organizer}`} />
      {isTaken ? <TakeOver offer={offer} /> : <Offer {...offer} onTake={() => setTaken(true)} />}
    </>
  )
}

/**
 * Taking onTake out of the props leaves an object with just the event's fields. Missing values are
 * treated in two ways: dates and the price keep their row and show a substitute text, while the
 * rows for the URL and the notes are left out. The price is compared with null, so 0 is formatted
 * as an amount and does not turn into "N/A".
 */
function Offer({ onTake, ...offer }: AvailableEvent & { onTake: () => void }) {
  const { t, i18n } = useTranslation('events')
  const { displayCurrency } = useUnits()
  // Without "as const" the values would widen to plain strings, which the Intl date options do not
  // accept.
  const longDay = { year: 'numeric', month: 'long', day: 'numeric' } as const
  // Formats in the language of the interface, so the text follows a language change on the next
  // render.
  const dayOf = (day: Date | null) =>
    day ? formatDay(day, i18n.language, longDay) : t('detailPage.dateNotSet', 'Date not set')
  return (
    <>
      {offer.isSample && (
        <Alert severity="info" sx={{ mb: 2 }}>
          {t('sampleEvents', 'Sample events: made up, so that you can try the list.')}
        </Alert>
      )}
      <Panel sx={{ mb: 2 }}>
        <CardRow label={t('addPage.labelOrganizer', 'Organizer')} value={offer.organizer} />
        <CardRow
          label={t('remoteDetailPage.labelTrackName', 'Track Name')}
          value={offer.trackName}
        />
        <CardRow
          label={t('remoteDetailPage.labelStartDate', 'Start Date')}
          value={dayOf(offer.startDate)}
        />
        <CardRow
          label={t('remoteDetailPage.labelEndDate', 'End Date')}
          value={dayOf(offer.endDate)}
        />
        <CardRow
          label={t('remoteDetailPage.labelPrice', 'Price')}
          value={
            offer.price === null
              ? t('detailPage.priceNotAvailable', 'N/A')
              : formatCurrency(offer.price, displayCurrency)
          }
        />
        {offer.url && (
          <CardRow
            label={t('remoteDetailPage.labelUrl', 'URL')}
            value={<WebAddress url={offer.url} />}
          />
        )}
        {offer.info && (
          <CardRow
            label={t('remoteDetailPage.labelInfoNotes', 'Info / Notes')}
            value={<span style={{ whiteSpace: 'pre-line' }}>{offer.info}</span>}
          />
        )}
      </Panel>
      <FormActions>
        <Button variant="outlined" component={Link} to={offersPath}>
          {t('remoteDetailPage.buttonBackToList', 'Back to List')}
        </Button>
        <Button
          variant="contained"
          startIcon={<Edit />}
          onClick={onTake}
          sx={{ whiteSpace: 'normal' }} // the German text is long and has to wrap
        >
          {t('remoteDetailPage.buttonEditAndSave', 'Edit & Save to My Events')}
        </Button>
      </FormActions>
    </>
  )
}
