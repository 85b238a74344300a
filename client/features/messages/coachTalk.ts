/*
 * Tells conversations and messages of the coach from those of other people, and derives a category
 * from a table of signs that names begin with. Account id and address are alternatives for
 * participants, while a sender has only the address to go by.
 */
import { env } from '@/client/api/env'
import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Conversation, Message } from '@/contract/messages'

/** A setting that is missing matches nothing. */
function isCoachAddress(email: string) {
  const { aiCoachEmailPrefix } = env()
  return !!aiCoachEmailPrefix && email.toLowerCase().startsWith(aiCoachEmailPrefix)
}

export const isAiCoachConversation = ({ participants }: Pick<Conversation, 'participants'>) => {
  const { aiCoachAccountId } = env()
  return participants.some(
    ({ user }) =>
      (!!aiCoachAccountId && user.id === aiCoachAccountId) || isCoachAddress(user.email),
  )
}

export const isAiCoachMessage = ({ sender }: Pick<Message, 'sender'>) =>
  isCoachAddress(sender.email)

/** How the names of conversations with the coach begin. Some signs need the selector after them. */
const signs: [AiCoachCategory, string][] = [
  ['motorcycle', '\u{1F3CD}\uFE0F'],
  ['setup', '\u2699\uFE0F'],
  ['track', '\u{1F3DF}\uFE0F'],
  ['tire', '\u{1F6DE}'],
  ['session', '\u{1F4CA}'],
  ['event', '\u{1F4C5}'],
  ['progress', '\u{1F4C8}'],
  ['training', '\u{1F4AA}'],
  ['session', 'AI Analysis:'],
]

/**
 * The first matching entry wins: "AI Analysis: Brno" passes eight signs and gets session from the
 * ninth. With a null name each comparison gives undefined, so the result is other.
 */
export const aiConversationCategory = (channelName: string | null): AiCoachCategory | 'other' =>
  signs.find(([, sign]) => channelName?.startsWith(sign))?.[0] ?? 'other'

/** Whom one talks to. */
export const otherParticipant = (
  { participants }: Pick<Conversation, 'participants'>,
  userId: string | undefined,
) => participants.find(({ user }) => user.id !== userId)?.user
