/*
 * Checks avatar initials and display names against tables of input and expected result, including
 * missing names.
 */
import { expect, test } from 'vitest'
import { displayNameOf, initialsOf } from './initials'

test.each([
  [undefined, 'U'],
  ['Mira', 'M'],
  ['mira van lang', 'ML'],
  ['Mira ', 'M'],
])('the initials of %s are %s', (name, initials) => expect(initialsOf(name)).toBe(initials))

// In the third case `id` is skipped by its key and `mfaEnabled` because it isn't a string.
test.each([
  [{ id: '7', role: 'MECHANIC' }, 'MECHANIC'],
  [{ email: 'mira@example.com', role: 'RIDER' }, 'mira'],
  [{ id: '7', mfaEnabled: true }, undefined],
  [null, undefined],
])('the display name of %j is %s', (user, name) => expect(displayNameOf(user)).toBe(name))
