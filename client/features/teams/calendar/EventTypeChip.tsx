/*
 * Shows an event's type, translated, on the event's colour.
 */
import { Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { CalendarEvent } from '@/contract/calendar'
import { colourOf, textOn } from './eventColours'

/** Event type as a coloured chip. */
export function EventTypeChip({ event }: { event: CalendarEvent }) {
  const { t } = useTranslation('calendar')
  // The text colour is derived from the background, so both must come from this one value.
  const colour = colourOf(event)
  return (
    <Chip
      size="small"
      label={t(`eventTypes.${event.type}`)}
      sx={{ bgcolor: colour, color: textOn(colour) }}
    />
  )
}
