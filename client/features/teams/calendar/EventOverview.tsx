/*
 * Lists the facts of one event in a grid and leaves out those that have no value, such as the end,
 * the duration or the location. The creator and the two record dates have a place for each event.
 */
import { Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { Panel } from '@/client/ui/screen/Panel'
import type { CalendarEvent } from '@/contract/calendar'
import { durationText } from './durationText'

/**
 * The const assertion keeps the option values as literals; widened to plain strings they would not
 * fit the date format options.
 */
const fullDay = { weekday: 'long', month: 'long', day: 'numeric', year: 'numeric' } as const

export function EventOverview({ event }: { event: CalendarEvent }) {
  const { t, i18n } = useTranslation('calendar')
  const { language } = i18n
  const { startDate, endDate, allDay, track, customLocation, createdBy } = event
  // For an all-day event the hour would say nothing, so only the date is shown; otherwise hour and
  // minute are added to the same options.
  const timeText = (moment: string) =>
    formatDay(
      moment,
      language,
      allDay ? fullDay : { ...fullDay, hour: '2-digit', minute: '2-digit' },
    )
  // The full name needs both parts. With one missing the email is shown, and the first name alone
  // is left for a creator without an email.
  const { firstName, lastName, email } = createdBy

  return (
    <Panel title={t('eventDetail.overview', 'Overview')} sx={{ overflowWrap: 'anywhere' }}>
      {event.description && (
        <Typography sx={{ mb: 2, whiteSpace: 'pre-wrap' }}>{event.description}</Typography>
      )}
      <Box sx={grid}>
        <Fact label={t('eventDetail.fields.date', 'Date')}>
          {timeText(startDate)}
          {endDate && <div>{`${t('navigation.to', 'to')} ${timeText(endDate)}`}</div>}
        </Fact>
        {endDate && (
          <Fact label={t('eventDetail.fields.duration', 'Duration')}>
            {durationText(startDate, endDate)}
          </Fact>
        )}
        {(track || customLocation) && (
          <Fact label={t('eventDetail.fields.location', 'Location')}>
            {track?.name ?? customLocation}
            {track?.location && <Typography color="textSecondary">{track.location}</Typography>}
          </Fact>
        )}
        <Fact label={t('eventDetail.fields.createdBy', 'Created By')}>
          {firstName && lastName ? `${firstName} ${lastName}` : email || firstName}
          <Typography color="textSecondary">{formatDay(event.createdAt, language)}</Typography>
        </Fact>
        <Fact label={t('eventDetail.fields.updatedAt', 'Last Updated')}>
          {formatDay(event.updatedAt, language)}
        </Fact>
        {event.isRecurring && event.recurrenceRule && (
          <Fact label={t('createDialog.fields.recurrenceRule', 'Recurrence Rule')}>
            <code>{event.recurrenceRule}</code>
          </Fact>
        )}
      </Box>
    </Panel>
  )
}

const grid = {
  display: 'grid',
  gap: 2,
  gridTemplateColumns: { xs: '1fr', sm: 'repeat(2, minmax(0, 1fr))' },
}

/**
 * The value is rendered as a div since its children may hold blocks of their own, such as a second
 * Typography, which can't stand inside a paragraph.
 */
const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <div>
    <Typography variant="caption" color="textSecondary">
      {label}
    </Typography>
    <Typography component="div">{children}</Typography>
  </div>
)
