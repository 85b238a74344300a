/*
 * Defines the fields of the registration form and the checks on them. `faultsOf` first lists the
 * possible faults of each field in order of priority, then reduces each list to its first real
 * one. It keeps no state and takes the translation function as an argument, so it can be called on
 * each render and tested without a page.
 */
import type { TFunction } from 'i18next'
import type { Registration } from '@/contract/auth'
import {
  hasDigit,
  hasLowercaseLetter,
  hasUppercaseLetter,
  shortestPassword,
} from '@/contract/passwordRules'

export type Fields = Registration & { confirmPassword: string }

export const emptyFields: Fields = {
  name: '',
  email: '',
  password: '',
  confirmPassword: '',
  country: '',
  role: 'RIDER',
}

/** The first error of each field. */
export function faultsOf(fields: Fields, t: TFunction<'auth'>) {
  const { name, email, password, confirmPassword, country, role } = fields
  const isAddress = /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)
  const tooShort = 'Password must be at least {{count}} characters'
  const noUppercase = 'Password must contain an uppercase letter'
  const noLowercase = 'Password must contain a lowercase letter'

  // The order within a list decides which fault is shown, and the order of the keys decides which
  // field gets the focus first. A condition that does not apply leaves `false`.
  const faults: Record<keyof Fields, (string | false)[]> = {
    name: [!name && t('validation.nameRequired', 'Name is required')],
    email: [!isAddress && t('validation.emailInvalid', 'Invalid email address')],
    password: [
      password.length < shortestPassword &&
        t('validation.passwordMinLength', tooShort, { count: shortestPassword }),
      !hasUppercaseLetter(password) && t('validation.passwordUppercase', noUppercase),
      !hasLowercaseLetter(password) && t('validation.passwordLowercase', noLowercase),
      !hasDigit(password) && t('validation.passwordNumber', 'Password must contain a number'),
    ],
    confirmPassword: [
      !confirmPassword && t('validation.confirmPasswordRequired', 'Please confirm your password'),
      confirmPassword !== password && t('validation.passwordsNoMatch', "Passwords don't match"),
    ],
    country: [!country && t('validation.countryRequired', 'Country is required')],
    role: [!role && t('validation.roleRequired', 'Role is required')],
  }
  // Drops fields without a fault altogether, so that an empty object means the form is valid. For
  // the password "paddocks", the list false, uppercase, false, number becomes one entry with the
  // uppercase text.
  const broken = Object.entries(faults).flatMap(([field, texts]) => {
    const text = texts.find((text) => text !== false)
    return text ? [[field, text]] : []
  })
  return Object.fromEntries(broken) as Partial<Record<keyof Fields, string>> // the keys are those of the fields above
}
