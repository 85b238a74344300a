/*
 * Draws the image of an event: a coloured status badge, the track, the dates and, if known, the
 * organizer, all inside the common frame. Two local hooks prepare the texts for the dates and the
 * badge, using the same translations as the card.
 */
import { useTranslation } from 'react-i18next'
import { dayText, formatDay } from '@/client/ui/formats/calendarDay'
import type { Event } from '@/contract/events'
import type { ShareImageFormat } from '../image/formats'
import { ink, whiteBox } from './ink'
import { fittingSize } from './lettering'
import { ShareCardBase } from './ShareCardBase'
import { TrackName } from './TrackName'

type Props = { event: Event; format: ShareImageFormat; scale?: number }

/** Image: the rider's next event. */
export function EventShareCard({ event, format, scale }: Props) {
  const { t } = useTranslation('events')
  // Both may be missing. A missing track gets a translated substitute for its name, whereas a
  // missing organizer leaves out the whole box.
  const { track, organizer } = event
  const days = useDaysText(event)
  const badge = useBadge(event)
  return (
    <ShareCardBase {...{ format, scale }} title={t('detailPage.title', 'Event Details')}>
      <div style={{ ...pill, background: badge.colour }}>{badge.text}</div>
      <TrackName name={track?.name || t('unknownTrack', 'Unknown Track')} track={track} />
      <div style={{ ...whiteBox, marginTop: 64, padding: '44px 40px' }}>
        <div style={{ ...caption, textTransform: 'uppercase' }}>
          {t('detailPage.labelDates', 'Dates:')}
        </div>
        <div style={{ fontSize: fittingSize(days, 60, 1700), fontWeight: 700 }}>{days}</div>
      </div>
      {organizer && (
        <div style={{ ...whiteBox, marginTop: 28, padding: '36px 40px' }}>
          <div style={caption}>{t('detailPage.labelOrganizer', 'Organizer:')}</div>
          <div style={{ fontSize: fittingSize(organizer, 52, 856), fontWeight: 600 }}>
            {organizer}
          </div>
        </div>
      )}
    </ShareCardBase>
  )
}

/** "Friday, 26 June 2026 - Sunday, 28 June" */
function useDaysText({ startDate, endDate }: Event) {
  const { t, i18n } = useTranslation('events')
  // Without a start there is no range to show, so an end date is ignored.
  if (!startDate) return t('detailPage.dateNotSet', 'Date not set')
  const day = { weekday: 'long', day: 'numeric', month: 'long' } as const
  const start = formatDay(startDate, i18n.language, { ...day, year: 'numeric' })
  // Compares the results of dayText instead of the raw values, so two different values on the same
  // day make a one-day event. So does a missing end date.
  const isOneDay = !endDate || dayText(startDate) === dayText(endDate)
  return isOneDay ? start : `${start} - ${formatDay(endDate, i18n.language, day)}`
}

/**
 * Picks text and colour by status. There must be an entry for each status, because the card reads
 * both from the result without a check.
 */
function useBadge({ status }: Event) {
  const { t } = useTranslation('events')
  const badges = {
    booked: { text: t('status.booked', 'Booked'), colour: '#15803d' },
    interested: { text: t('status.interested', 'Interested'), colour: ink.steel },
  }
  return badges[status]
}

/**
 * The body of ShareCardBase is a flex column, which would stretch the pill to the full width;
 * alignSelf keeps it as wide as its text.
 */
const pill = {
  alignSelf: 'center',
  marginBottom: 40,
  padding: '12px 44px',
  borderRadius: 100,
  fontSize: 36,
  fontWeight: 700,
  letterSpacing: 2,
  textTransform: 'uppercase',
  color: '#fff',
} as const
const caption = { marginBottom: 8, fontSize: 34, color: ink.grey }
