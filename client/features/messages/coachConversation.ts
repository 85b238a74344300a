/*
 * Recognises the coach among participants and senders, and sorts conversations by the sign their
 * name starts with. Participants match by account id or address, senders by address alone.
 */
import { env } from '@/client/api/env'
import {
  aiCoachCategories,
  type AiCoachCategory,
  analysisSign,
  topicSigns,
} from '@/contract/aiCoach'
import type { Conversation, Message } from '@/contract/messages'

/** If no coach account is configured, nothing matches. */
function isCoachAddress(email: string) {
  const { aiCoachEmailPrefix } = env()
  // Every string starts with an empty prefix, so without the first check everybody would be the
  // coach. Only the address is lower-cased here, so the setting must already be in lower case.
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

/**
 * The analysis sign is tried before the topics. If no sign fits, the result is undefined, which
 * the caller turns into other.
 */
const categoryOf = (name: string) =>
  name.startsWith(analysisSign)
    ? 'session'
    : aiCoachCategories.find((category) => name.startsWith(topicSigns[category]))

export const aiConversationCategory = (channelName: string | null): AiCoachCategory | 'other' =>
  categoryOf(channelName ?? '') ?? 'other'

/** The other person in the conversation. */
export const otherParticipant = (
  { participants }: Pick<Conversation, 'participants'>,
  userId: string | undefined,
) => participants.find(({ user }) => user.id !== userId)?.user
