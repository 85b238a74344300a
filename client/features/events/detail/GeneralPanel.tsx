/*
 * Lists the basic facts of an event as rows, and offers the free text in two ways. For the rider
 * it is the last row of GeneralPanel; for a mechanic that row is left out, and EventInfo shows the
 * text in a separate panel. Both go through OwnLines, so the text looks alike in either place.
 */
import { useTranslation } from 'react-i18next'
import { CardRow } from '@/client/ui/tables/CardRow'
import { formatCurrency } from '@/client/ui/formats/currencyFormat'
import { Panel } from '@/client/ui/screen/Panel'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { Event } from '@/contract/events'
import { useEventDaysText } from '../useEventDaysText'
import { WebAddress } from '../WebAddress'

type Props = { event: Event; isForMechanic: boolean }

export function GeneralPanel({ event, isForMechanic }: Props) {
  const { t } = useTranslation('events')
  // Supplies the currency in which the price is written; only a price of `null` counts as unknown,
  // so a free event shows an amount of 0.
  const { displayCurrency } = useUnits()
  const daysText = useEventDaysText({ isLong: true })
  const { organizer, price, url, info } = event
  return (
    <Panel title={t('detailPage.generalInfo', 'General Information')}>
      <CardRow
        label={t('detailPage.labelOrganizer', 'Organizer:')}
        value={organizer || t('common:value.notAvailable', 'Not available')}
      />
      <CardRow label={t('detailPage.labelDates', 'Dates:')} value={daysText(event)} />
      <CardRow
        label={t('detailPage.labelPrice', 'Price:')}
        value={
          price === null
            ? t('detailPage.priceNotAvailable', 'N/A')
            : formatCurrency(price, displayCurrency)
        }
      />
      {url && <CardRow label={t('detailPage.labelUrl', 'URL:')} value={<WebAddress url={url} />} />}
      {info && !isForMechanic && (
        <CardRow
          label={t('detailPage.labelInfoNotes', 'Info / Notes:')}
          value={<OwnLines text={info} />}
        />
      )}
    </Panel>
  )
}

/** The rider's description; a mechanic sees it in a panel of its own. */
export function EventInfo({ event }: { event: Event }) {
  const { t } = useTranslation('events')
  // Avoids a panel with a title and nothing in it.
  if (!event.info) return null
  return (
    <Panel title={t('detailPage.notesTitle', 'Notes')} sx={{ mt: 2 }}>
      <OwnLines text={event.info} />
    </Panel>
  )
}

/**
 * `pre-line` keeps the line breaks the rider typed, and `anywhere` lets a long address or word
 * break instead of widening the panel.
 */
const OwnLines = ({ text }: { text: string }) => (
  <span style={{ whiteSpace: 'pre-line', overflowWrap: 'anywhere' }}>{text}</span>
)
