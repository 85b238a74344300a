/*
 * Wraps event creation so that a duplicate is reported in the user's language.
 */
import { useTranslation } from 'react-i18next'
import { Refused } from '@/client/api/call'
import type { NewEvent } from '@/contract/events'
import { eventService } from '../eventService'

/** Replaces the server's technical message when the event exists already. */
export function useCreateEvent() {
  const { t } = useTranslation('events')
  return async (event: NewEvent) => {
    try {
      // The `await` matters: without it, a rejected request would bypass the catch below.
      return await eventService.create(event)
    } catch (error) {
      // Other errors pass through unchanged.
      if (!(error instanceof Refused) || error.message !== 'duplicateEvent') throw error
      const message = t(
        'addPage.duplicateEventError',
        'You already have an event with this track, date, and organizer.',
      )
      // Stays a `Refused` with the same status, so callers can handle it like the original.
      throw new Refused(message, { status: error.status, data: { message } })
    }
  }
}
