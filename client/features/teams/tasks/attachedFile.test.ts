/*
 * Checks the size texts, the upload rules and the mapping from file type to icon kind.
 */
import type { TFunction } from 'i18next'
import { expect, test } from 'vitest'
import { faultOf, fileTypes, kindOf, largestFile, sizeText } from './attachedFile'

const t = ((key: string) => key) as TFunction<'tasks'> // returns the key instead of the text

test.each([
  [0, '0 Bytes'],
  [1000, '1000 Bytes'],
  [1536, '1.5 KB'],
  [1_048_576, '1 MB'],
])('%s bytes read %s', (bytes, text) => expect(sizeText(bytes)).toBe(text))

// The limit itself still passes and one byte more fails. The second file has an unlisted type too,
// so that row also pins the order: size is reported before type.
test.each([
  [largestFile, 'image/png', undefined],
  [largestFile + 1, 'image/bmp', 'attachments.error.fileTooLarge'],
  [5, '', 'attachments.error.invalidFileType'],
])('a file of %s bytes of type %j', (size, type, fault) =>
  expect(faultOf({ size, type }, t)).toBe(fault),
)

// The expected words follow the order of `fileTypes`, so adding or moving a type there changes
// this string.
test('files look like what they are', () => {
  expect(fileTypes.map(kindOf).join(' ')).toBe(
    'image image image image pdf document document file document document file archive archive',
  )
})
