import { z } from 'zod'
import { message } from '../lib/checked'
import { looksLikeCoach } from '../lib/coachAccount'
import { texts } from './texts'

/** What people type about their accounts, wherever they do. */

export const emailAddress = z
  .string()
  .trim()
  .max(254, message(texts.emailTooLong))
  .pipe(z.email(message(texts.enterEmail)))
  .refine((email) => !looksLikeCoach(email), message(texts.emailTaken))

export const newPassword = z
  .string()
  .min(8, message(texts.passwordTooShort))
  .max(1000, message(texts.passwordTooLong))
  .regex(/[A-Z]/, message(texts.passwordNeedsUppercase))
  .regex(/[a-z]/, message(texts.passwordNeedsLowercase))
  .regex(/[0-9]/, message(texts.passwordNeedsNumber))

/** To compare with what is stored; the hash would take long over a book. */
export const typedPassword = z.string().max(1000, message(texts.passwordTooLong))
