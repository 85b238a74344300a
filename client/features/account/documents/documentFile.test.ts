/*
 * Checks `faultOf` at its edges: 3,145,728 bytes pass, one byte more is too large, and an unlisted
 * or empty type is refused even at 10 bytes.
 */
import type { TFunction } from 'i18next'
import { expect, test } from 'vitest'
import { faultOf } from './documentFile'

const t = ((key: string) => key) as TFunction<'documents'> // returns the key instead of the text

test.each([
  ['image/jpeg', 3_145_728, undefined],
  ['application/pdf', 3_145_729, 'form.validation.fileSizeTooLarge'],
  ['image/gif', 10, 'form.validation.fileTypeInvalid'],
  ['', 10, 'form.validation.fileTypeInvalid'],
])('a file of type "%s" with %i bytes: %s', (type, size, fault) =>
  expect(faultOf({ type, size }, t)).toBe(fault),
)
