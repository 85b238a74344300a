import type { Conversation } from '@/contract/messages'
import { otherParticipant } from '../coachConversation'

/** Title of a conversation in the list. */
export function nameOf(conversation: Conversation, userId: string) {
  const other = otherParticipant(conversation, userId)
  return conversation.channelName || other?.name || other?.email || 'Unknown'
}

/** "Jan Kowal" gives "JK". */
export const initialsOf = (name: string) =>
  name
    .split(/\s+/)
    .slice(0, 2)
    .map((word) => word.charAt(0).toUpperCase())
    .join('')

/** Searches name, last message and subject, ignoring capitals. */
export function matches(conversation: Conversation, userId: string, text: string) {
  if (text.trim() === '') return true
  const { lastMessagePreview, channelName } = conversation
  const words = [otherParticipant(conversation, userId)?.name, lastMessagePreview, channelName]
  return words.some((word) => word?.toLowerCase().includes(text.toLowerCase()))
}

const dayMs = 86_400_000

/** The time for today, then "Yesterday", the weekday, and after a week the date. */
export function timeText(
  moment: string | null,
  { now = Date.now(), locale, yesterday }: { now?: number; locale: string; yesterday: string },
) {
  if (!moment) return ''
  const days = Math.floor((now - Date.parse(moment)) / dayMs)
  const write = (options: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(locale, options).format(new Date(moment))
  if (days < 1) return write({ hour: '2-digit', minute: '2-digit' })
  if (days === 1) return yesterday
  return days < 7 ? write({ weekday: 'short' }) : write({ month: 'short', day: 'numeric' })
}
