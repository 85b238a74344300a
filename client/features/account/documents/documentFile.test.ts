import type { TFunction } from 'i18next'
import { expect, test } from 'vitest'
import { faultOf, toBody } from './documentFile'

const t = ((key: string) => key) as TFunction<'documents'> // the keys will do

test.each([
  ['image/jpeg', 3_145_728, undefined],
  ['application/pdf', 3_145_729, 'form.validation.fileSizeTooLarge'],
  ['image/gif', 10, 'form.validation.fileTypeInvalid'],
  ['', 10, 'form.validation.fileTypeInvalid'],
])('a file of type "%s" with %i bytes: %s', (type, size, fault) =>
  expect(faultOf({ type, size }, t)).toBe(fault),
)

test('emptied notes are left out, with a file or without', () => {
  const fields = { title: ' Racing licence ', type: 'LICENSE', notes: '  ' } as const
  const draft = { title: 'Racing licence', type: 'LICENSE' }
  expect(toBody(fields)).toEqual(draft)
  const file = new File(['x'], 'licence.pdf')
  expect([...(toBody(fields, file) as FormData)]).toEqual([
    ['file', file],
    ...Object.entries(draft),
  ])
})
