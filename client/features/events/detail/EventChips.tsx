/*
 * Shows the booking status next to a second chip that depends on the reader: a mechanic gets the
 * rider, the rider gets the phase. The phase is derived from the event on every render, so the
 * caller passes none.
 */
import { Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { RiderChip } from '@/client/ui/tables/RiderChip'
import type { Event } from '@/contract/events'
import { phaseOf } from '../eventDays'

/**
 * `as const` keeps the literal colour names, which the `color` prop of Chip requires.
 */
const phaseColours = { preparation: 'warning', active: 'success', completed: 'info' } as const

type Props = { event: Event; isForMechanic: boolean }

/** Status of the event and, for a mechanic, its rider. */
export function EventChips({ event, isForMechanic }: Props) {
  const { t } = useTranslation('events')
  const phase = phaseOf(event)
  return (
    <>
      <Chip
        color={event.status === 'booked' ? 'success' : 'info'}
        label={t(`status.${event.status}`)}
      />
      {isForMechanic ? (
        <RiderChip rider={event.rider} />
      ) : (
        <Chip
          variant="outlined"
          color={phaseColours[phase]}
          label={t(`detailPage.phase.${phase}`)}
          sx={{ bgcolor: 'background.paper' }} // amber has too little contrast on the page's background
        />
      )}
    </>
  )
}
