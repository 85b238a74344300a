/*
 * Tests the field checks without rendering a form, and the order and codes of the country list.
 * The translation function is replaced by one that returns keys, so the expectations do not depend
 * on wording.
 */
import type { TFunction } from 'i18next'
import { expect, test } from 'vitest'
import { countryList } from './countryList'
import { emptyFields, faultsOf } from './registration'

const t = ((key: string) => key.replace('validation.', '')) as TFunction<'auth'> // returns the key instead of the text

/**
 * Passes all checks. The other cases change a field or two of it, so that a reported fault can
 * come only from that change.
 */
const right = {
  name: 'Mira Lang',
  email: 'mira@example.com',
  password: 'Paddock1',
  confirmPassword: 'Paddock1',
  country: 'PL',
  role: 'RIDER',
} as const

test('each field tells the first thing that is wrong with it', () => {
  expect(faultsOf(right, t)).toEqual({})
  // `role` is missing here because the empty form already has RIDER chosen.
  expect(faultsOf(emptyFields, t)).toEqual({
    name: 'nameRequired',
    email: 'emailInvalid',
    password: 'passwordMinLength',
    confirmPassword: 'confirmPasswordRequired',
    country: 'countryRequired',
  })
  expect(faultsOf({ ...right, confirmPassword: 'paddock1' }, t)).toEqual({
    confirmPassword: 'passwordsNoMatch',
  })
})

// "paddocks" lacks both an uppercase letter and a digit, yet only the first fault is reported.
// "Łpaddock1" shows that Ł does not count as an uppercase letter.
test.each([
  ['paddocks', 'passwordUppercase'],
  ['Łpaddock1', 'passwordUppercase'],
  ['PADDOCK1', 'passwordLowercase'],
  ['Paddock!', 'passwordNumber'],
])('the password %s: %s', (password, fault) =>
  expect(faultsOf({ ...right, password, confirmPassword: password }, t)).toEqual({
    password: fault,
  }),
)

test('the countries stand in the order of their English names', () => {
  const names = countryList.map(({ name }) => name)
  expect(names).toHaveLength(197)
  // `toSorted` returns a copy, so the original order is compared with the sorted one.
  expect(names).toEqual(names.toSorted((a, b) => a.localeCompare(b, 'en')))
  // Comparing the offending entries with an empty list, rather than a boolean, makes a failure
  // show which codes are wrong.
  expect(countryList.filter(({ code }) => !/^[A-Z]{2}$/.test(code))).toEqual([])
})
