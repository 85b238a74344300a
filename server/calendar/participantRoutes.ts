/*
 * Connects the participant routes of a calendar event to the stores behind them. Each handler
 * first looks the event up with the id of the signed-in user. Listing needs no more than that;
 * adding and removing also demand the right to manage the calendar, and an answer must come from
 * the participant. The participants are changed only after these checks.
 */
import type { EventParticipantsApi } from '@/contract/calendar'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { demand, type Memberships } from '../teams/membership'
import { answer, participant } from './calendarFields'
import type { CalendarParticipants } from './calendarParticipants'
import type { CalendarStore } from './calendarStore'
import { texts } from './texts'

type Stores = {
  memberships: Memberships
  calendar: CalendarStore
  participants: CalendarParticipants
}

export const participantRoutes = ({
  memberships,
  calendar,
  participants,
}: Stores): Handlers<EventParticipantsApi> => ({
  'GET /calendar/events/:id/participants': {
    // The list is read with the id of the event that the lookup returned, so the lookup has to
    // succeed first.
    run: ({ user, params }) => ({
      success: true,
      participants: participants.list(calendar.get(user.id, params.id).id),
    }),
  },
  'POST /calendar/events/:id/participants': {
    body: participant,
    run({ user, params, body }) {
      // The result is not used: the call is here so that a lookup that throws ends the request
      // before anything is added.
      calendar.get(user.id, params.id)
      const member = memberships.of(user.id)!
      demand(member, 'canManageCalendar')
      // Somebody without a membership yields undefined here, so they are refused with the same 400
      // as a member of another team.
      if (memberships.of(body.userId)?.teamId !== member.teamId)
        throw new Refusal(400, texts.onlyActiveMembers)
      participants.add(params.id, body)
      return { success: true }
    },
  },
  'PUT /calendar/events/:id/participants/:userId': {
    body: answer,
    run({ user, params, body }) {
      calendar.get(user.id, params.id)
      // The right to manage the calendar makes no difference here: a manager who sends somebody
      // else's id gets 403 too.
      if (params.userId !== user.id) throw new Refusal(403, texts.answerForYourself)
      participants.answer(params.id, user.id, body)
      return { success: true }
    },
  },
  'DELETE /calendar/events/:id/participants/:userId': {
    run({ user, params }) {
      calendar.get(user.id, params.id)
      demand(memberships.of(user.id)!, 'canManageCalendar')
      participants.remove(params.id, params.userId)
      return { success: true }
    },
  },
})
