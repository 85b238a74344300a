/*
 * Renders the status chip for everyone, then branches by reader. A mechanic sees whose event it is
 * and gets no buttons; the rider sees the phase and can edit the event. The button for adding a
 * session joins them as soon as the phase is no longer `preparation`, so it is there during and
 * after the event.
 */
import Edit from '@mui/icons-material/Edit'
import { Button, Chip, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { RiderChip } from '@/client/ui/RiderChip'
import type { Event, EventPhase } from '@/contract/events'
import { AddSessionButton } from '../hub/AddSessionButton'

const phaseColours = { preparation: 'warning', active: 'success', completed: 'info' } as const

/**
 * `phase` comes from the caller and has an effect only in the rider's branch.
 */
type Props = { event: Event; phase: EventPhase; isForMechanic: boolean }

/** How the event stands, and what its rider does next; beside the title, on phones under it. */
export function EventHeader({ event, phase, isForMechanic }: Props) {
  const { t } = useTranslation('events')
  return (
    <>
      <Chip
        color={event.status === 'booked' ? 'success' : 'info'}
        label={t(`status.${event.status}`)}
      />
      {isForMechanic ? (
        <RiderChip rider={event.rider} />
      ) : (
        <>
          <Chip
            variant="outlined"
            color={phaseColours[phase]}
            label={t(`detailPage.phase.${phase}`)}
          />
          <Stack sx={buttons}>
            {phase !== 'preparation' && <AddSessionButton eventId={event.id} variant="contained" />}
            <Button
              component={Link}
              to={`/events/${event.id}/edit`}
              variant="outlined"
              startIcon={<Edit />}
            >
              {t('detailPage.editEvent', 'Edit Event')}
            </Button>
          </Stack>
        </>
      )}
    </>
  )
}

/**
 * On phones the buttons are stacked across the full width; from `sm` on they share a row that is
 * as wide as they need.
 */
const buttons = {
  flexDirection: { xs: 'column', sm: 'row' },
  gap: { xs: 1, sm: 2 },
  width: { xs: '100%', sm: 'auto' },
}
