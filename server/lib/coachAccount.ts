import type { Participant } from '@/contract/messages'

/**
 * The sender of the coach's messages. It has no row in the `user` table, so it can't be found, counted,
 * invited or deleted. Clients know it by its id and address.
 */
export const coachAccount: Participant['user'] = {
  id: 'c0ac4000-0000-4000-8000-0000000c0ac4',
  name: 'AI Racing Coach',
  email: 'ai-coach@dovezido.invalid',
  role: 'RIDER',
}

export const looksLikeCoach = (email: string) => email.toLowerCase().startsWith(coachAccount.email)
