import { z } from 'zod'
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
  .min(8, 'The password needs at least 8 characters')
  .max(1000, 'The password is too long')
  .regex(/[A-Z]/, 'The password needs an uppercase letter')
  .regex(/[a-z]/, 'The password needs a lowercase letter')
  .regex(/[0-9]/, 'The password needs a number')

/** To compare with what is stored; the hash would take long over a book. */
export const typedPassword = z.string().max(1000, 'The password is too long')
