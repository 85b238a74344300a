import type { Participant } from '@/contract/messages'

/**
 * Who answers as the coach. There is no row for it among the users, so it can't be found, counted,
 * invited or deleted; pages know it by its id and address, which nobody else may have.
 */
export const coachAccount: Participant['user'] = {
  id: 'c0ac4000-0000-4000-8000-0000000c0ac4',
  name: 'AI Racing Coach',
  email: 'ai-coach@dovezido.invalid',
  role: 'RIDER',
}

export const looksLikeCoach = (email: string) => email.toLowerCase().startsWith(coachAccount.email)
