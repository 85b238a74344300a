/*
 * Checks how `previewOf` tells PDFs from pictures, and which source it builds from a data URL or
 * bare base64.
 */
import { expect, test } from 'vitest'
import { previewOf } from './preview'

const png = 'data:image/png;base64,iVBORw0KGgo='

test.each([
  ['a picture with its type stays as it is', 'Licence', png, png, false],
  [
    'a bare one is taken for a JPEG',
    'Licence',
    '/9j/4AAQ',
    'data:image/jpeg;base64,/9j/4AAQ',
    false,
  ],
  ['line breaks go', 'Licence', '/9j/\r\n4AAQ\n', 'data:image/jpeg;base64,/9j/4AAQ', false],
  ['a bare PDF', 'Insurance', 'JVBERi0xLjQ=', undefined, true],
  ['a PDF by its type', 'Insurance', 'data:application/pdf;base64,AAAA', undefined, true],
  ['a PDF by its name', 'Insurance.PDF', png, undefined, true],
])('%s', (_, title, imageData, source, isPdf) => {
  // `source` is compared only where a case names one; spreading undefined adds nothing to the
  // expected object.
  expect(previewOf({ title, imageData })).toMatchObject({ isPdf, ...(source && { source }) })
})
