import { useTranslation } from 'react-i18next'
import type { Message } from '@/contract/messages'
import { isAiCoachMessage } from './coachConversation'

/** The coach's name is translated; everybody else has the name of the account. */
export function usePersonName() {
  const { t } = useTranslation('aiCoach')
  return (person: Message['sender']) =>
    isAiCoachMessage({ sender: person }) ? t('title', 'AI Racing Coach') : person.name
}
