/*
 * Offers a button with a menu of team members who can still be added to an event, and sends the
 * chosen one to the server. The candidates are worked out on each render from the team's members
 * and the participants prop, so someone just added leaves the menu once the parent passes an
 * updated list.
 */
import PersonAdd from '@mui/icons-material/PersonAdd'
import { Button, Menu, MenuItem } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { EventParticipant } from '@/contract/calendar'
import { calendarService } from '../calendarService'
import { useTeamMembers } from '../teamQueries'
import { useAction } from '../useAction'

type Props = { eventId: string; participants: EventParticipant[] }

/** Adds a team member to the participants. */
export function AddParticipant({ eventId, participants }: Props) {
  const { t } = useTranslation('calendar')
  // Holds the button that was clicked, which both positions the menu and marks it as open; null
  // means closed.
  const [anchor, setAnchor] = useState<HTMLElement | null>(null)
  const adding = useAction(
    (userId: string) => calendarService.addEventParticipant(eventId, { userId }),
    t('participants.addError', 'Failed to add participant'),
  )
  // Empty until the members have loaded, which keeps the button disabled. Of four active members
  // with an email address, one of them already taking part, three are offered.
  const others = (useTeamMembers().data ?? []).filter(
    ({ userId, email, isActive }) =>
      isActive &&
      !!email && // guests have no account to answer with
      !participants.some((one) => one.userId === userId),
  )
  return (
    <>
      <Button
        variant="outlined"
        startIcon={<PersonAdd />}
        disabled={others.length === 0}
        loading={adding.isPending}
        onClick={({ currentTarget }) => setAnchor(currentTarget)}
      >
        {t('participants.addParticipant', 'Add Participant')}
      </Button>
      <Menu anchorEl={anchor} open={!!anchor} onClose={() => setAnchor(null)}>
        {others.map(({ userId, name }) => (
          <MenuItem
            key={userId}
            onClick={() => {
              // Closes the menu at once instead of after the request, whose progress shows on the
              // button.
              setAnchor(null)
              void adding.run(userId)
            }}
          >
            {name}
          </MenuItem>
        ))}
      </Menu>
    </>
  )
}
