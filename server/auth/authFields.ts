import { z } from 'zod'
import { registrationRoles } from '@/contract/auth'
import {
  hasDigit,
  hasLowercaseLetter,
  hasUppercaseLetter,
  shortestPassword,
} from '@/contract/passwordRules'
import { longestName } from '@/contract/users'
import { message } from '../lib/checked'
import { looksLikeCoach } from '../lib/coachAccount'
import { texts } from './texts'
import { sharedTexts } from '../lib/sharedTexts'

/** Schemas for the account fields of all forms. */

export const emailAddress = z
  .string()
  .trim()
  .max(254, message(texts.emailTooLong))
  .pipe(z.email(message(texts.enterEmail)))
  .refine((email) => !looksLikeCoach(email), message(texts.emailTaken))

export const newPassword = z
  .string()
  .min(shortestPassword, message(texts.passwordTooShort(shortestPassword)))
  .max(1000, message(texts.passwordTooLong))
  .refine(hasUppercaseLetter, message(texts.passwordNeedsUppercase))
  .refine(hasLowercaseLetter, message(texts.passwordNeedsLowercase))
  .refine(hasDigit, message(texts.passwordNeedsNumber))

/** A password to check. The limit keeps the hash function from running for long. */
export const typedPassword = z.string().max(1000, message(texts.passwordTooLong))

/** What a mail or an earlier answer gave somebody to come back with. */
export const ticket = z.string().max(1000)

export const registration = z.object({
  name: z
    .string()
    .trim()
    .min(1, message(sharedTexts.enterYourName))
    .max(longestName, message(sharedTexts.nameTooLong)),
  email: emailAddress,
  password: newPassword,
  country: z.string().regex(/^[A-Z]{2}$/, message(texts.chooseCountry)),
  role: z.enum(registrationRoles, message(texts.chooseRole)),
})
