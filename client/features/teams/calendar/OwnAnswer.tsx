/*
 * Shows the signed-in user's answer to an event and lets them change it in a dialog. The user's id
 * from the store picks their entry out of the participants, and the chosen answer is sent through
 * the calendar service. The displayed status comes from the props, so it changes when the parent
 * passes a new list, not when a button is pressed.
 */
import { Button, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { type EventParticipant, type RsvpAnswer, rsvpAnswers } from '@/contract/calendar'
import { calendarService } from '../calendarService'
import { useAction } from '../useAction'
import { AnswerChip } from './AnswerChip'

type Props = { eventId: string; participants: EventParticipant[] }

/** Lets an invited user accept or decline. */
export function OwnAnswer({ eventId, participants }: Props) {
  const { t } = useTranslation('calendar')
  const userId = useAppSelector(selectUser)?.id ?? ''
  // Undefined for a user who is not on the list, who then sees nothing at all.
  const own = participants.find((participant) => participant.userId === userId)
  const [isOpen, setOpen] = useState(false)
  // The buttons share this action, so one pending request disables them all. The dialog closes
  // after a truthy result and otherwise stays open for another try.
  const answering = useAction(
    (status: RsvpAnswer) => calendarService.updateEventRsvp(eventId, userId, status),
    t('participants.updateError', 'Failed to update RSVP'),
  )
  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (!own) return null
  return (
    <Stack direction="row" sx={{ flexWrap: 'wrap', alignItems: 'center', gap: 1.5, mb: 1.5 }}>
      <Typography sx={{ fontWeight: 500 }}>
        {t('participants.yourResponse', 'Your Response')}
      </Typography>
      <AnswerChip status={own.status} />
      <Button variant="outlined" onClick={() => setOpen(true)}>
        {t('participants.updateRsvp', 'Update RSVP')}
      </Button>
      <ResponsiveDialog
        open={isOpen}
        onClose={() => setOpen(false)}
        maxWidth="xs"
        fullScreen={false}
        title={t('participants.updateRsvp', 'Update RSVP')}
      >
        <Stack sx={{ gap: 1.5 }}>
          {rsvpAnswers.map((status) => (
            <Button
              key={status}
              variant="outlined"
              disabled={answering.isPending}
              onClick={() => void answering.run(status).then((isDone) => isDone && setOpen(false))}
            >
              {t(`rsvpStatus.${status}`)}
            </Button>
          ))}
          <Button disabled={answering.isPending} onClick={() => setOpen(false)}>
            {t('buttons.cancel', 'Cancel')}
          </Button>
        </Stack>
      </ResponsiveDialog>
    </Stack>
  )
}
