import {
  hasDigit,
  hasLowercaseLetter,
  hasUppercaseLetter,
  shortestPassword,
} from '@/contract/passwordRules'

/** From 0 to 5: one point for the length and one for each kind of character. */
export const strengthOf = (password: string) =>
  [
    password.length >= shortestPassword,
    hasUppercaseLetter(password),
    hasLowercaseLetter(password),
    hasDigit(password),
    /[^A-Za-z0-9]/.test(password),
  ].filter(Boolean).length
