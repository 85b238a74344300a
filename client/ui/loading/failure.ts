import { useTranslation } from 'react-i18next'
import { Refused } from '@/client/api/call'
import { ForeignAnswer, NoLine, Unavailable } from '@/client/api/send'

/** The server's own words for a refusal; a failure without any has none. */
export function saidBy(error: unknown) {
  const reply = error instanceof Refused || error instanceof Unavailable ? error.reply : undefined
  if (typeof reply !== 'object' || !reply) return undefined
  const { message, error: code } = reply as { message?: unknown; error?: unknown }
  return [message, code].find((text): text is string => typeof text === 'string' && text !== '')
}

/** What follows in some texts, like "Please try again.", is another reason. */
const firstSentence = (text: string) => text.trim().split(/[.:](?:\s|$)/)[0]

/** Says in the reader's language what failed, and why if anybody knows; else the text stands as it is. */
export function useFailureText() {
  const { t } = useTranslation('common')
  return (error: unknown, what: string) => {
    const reason =
      saidBy(error) ||
      (error instanceof ForeignAnswer &&
        t(
          'error.foreignAnswer',
          'The answer did not come from our server. Does this Wi-Fi want you to sign in first?',
        )) ||
      (error instanceof NoLine && t('error.noConnection', 'No connection to the server.'))
    return reason ? `${firstSentence(what)}: ${reason}` : what.replace(/:\s*$/, '')
  }
}
