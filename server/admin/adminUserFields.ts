import { z } from 'zod'
import { userRoles } from '@/contract/auth'
import { longestName } from '@/contract/users'
import { emailAddress } from '../auth/authFields'

export const userDraft = z.object({
  name: z.string().trim().max(longestName, 'The name is too long'),
  email: emailAddress,
  role: z.enum(userRoles),
})
