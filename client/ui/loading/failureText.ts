import { useTranslation } from 'react-i18next'
import { Refused } from '@/client/api/call'
import { ForeignAnswer, NoLine, Unavailable } from '@/client/api/send'

/** The reason that the server gave for a failed request, if any. */
export function serverMessage(error: unknown) {
  const reply = error instanceof Refused || error instanceof Unavailable ? error.reply : undefined
  if (typeof reply !== 'object' || !reply) return undefined
  const { message, error: code } = reply as { message?: unknown; error?: unknown }
  return [message, code].find((text): text is string => typeof text === 'string' && text !== '')
}

/** Removes further sentences like "Please try again.", so that the reason can follow. */
const firstSentence = (text: string) => text.trim().split(/[.:](?:\s|$)/)[0]

/**
 * Returns a function that adds the reason to an error text: "Failed to save tire: No connection to the
 * server." If the reason is unknown, the text stays as it is.
 */
export function useFailureText() {
  const { t } = useTranslation('common')
  return (error: unknown, what: string) => {
    const reason =
      serverMessage(error) ||
      (error instanceof ForeignAnswer &&
        t(
          'error.foreignAnswer',
          'The answer did not come from our server. Does this Wi-Fi want you to sign in first?',
        )) ||
      (error instanceof NoLine && t('error.noConnection', 'No connection to the server.'))
    return reason ? `${firstSentence(what)}: ${reason}` : what.replace(/:\s*$/, '')
  }
}
