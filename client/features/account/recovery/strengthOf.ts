import {
  hasDigit,
  hasLowercaseLetter,
  hasUppercaseLetter,
  shortestPassword,
} from '@/contract/passwordRules'

/** A point for length, and one for each kind of character: up to 5. */
export const strengthOf = (password: string) =>
  [
    password.length >= shortestPassword,
    hasUppercaseLetter(password),
    hasLowercaseLetter(password),
    hasDigit(password),
    /[^A-Za-z0-9]/.test(password),
  ].filter(Boolean).length
