/*
 * Describes what an administrator may set on an account; the name is trimmed before its length is
 * checked, so outer blanks do not count.
 */
import { z } from 'zod'
import { userRoles } from '@/contract/auth'
import { longestName } from '@/contract/users'
import { emailAddress } from '../auth/authFields'
import { message } from '../lib/checked'
import { sharedTexts } from '../lib/sharedTexts'

export const userDraft = z.object({
  name: z.string().trim().max(longestName, message(sharedTexts.nameTooLong)),
  email: emailAddress,
  role: z.enum(userRoles),
})
