import { z } from 'zod'
import { registrationRoles } from '@/contract/auth'
import {
  hasDigit,
  hasLowercaseLetter,
  hasUppercaseLetter,
  shortestPassword,
} from '@/contract/passwordRules'
import { longestName } from '@/contract/users'
import { looksLikeCoach } from '../lib/coachAccount'

/** What people type about their accounts, wherever they do. */

export const emailAddress = z
  .string()
  .trim()
  .max(254, 'The email address is too long')
  .pipe(z.email('Enter an email address'))
  .refine((email) => !looksLikeCoach(email), 'This email address is taken')

export const newPassword = z
  .string()
  .min(shortestPassword, `The password needs at least ${shortestPassword} characters`)
  .max(1000, 'The password is too long')
  .refine(hasUppercaseLetter, 'The password needs an uppercase letter')
  .refine(hasLowercaseLetter, 'The password needs a lowercase letter')
  .refine(hasDigit, 'The password needs a number')

/** To compare with what is stored; the hash would take long over a book. */
export const typedPassword = z.string().max(1000, 'The password is too long')

export const registration = z.object({
  name: z.string().trim().min(1, 'Enter your name').max(longestName, 'The name is too long'),
  email: emailAddress,
  password: newPassword,
  country: z.string().regex(/^[A-Z]{2}$/, 'Choose a country'),
  role: z.enum(registrationRoles, 'Register as a rider or a mechanic'),
})
