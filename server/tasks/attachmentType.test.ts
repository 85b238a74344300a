/*
 * One table of file names and first bytes goes through `attachmentTypeOf`, which pins down both
 * the accepted media types and the pairs that must give undefined.
 */
import { expect, test } from 'vitest'
import { attachmentTypeOf } from './attachmentType'

const zip = 'PK\x03\x04'

test.each([
  ['fairing.jpg', '\xff\xd8\xff\xe0', 'image/jpeg'],
  ['fairing.jpg', '<html><script>alert(1)</script>', undefined],
  ['page.html', '<html>', undefined],
  ['notes.txt', '<html>', 'text/plain'],
  ['laps.CSV', 'lap;time\n1;1:23.4', 'text/csv'],
  ['laps.csv', 'MZ\x00\x01', undefined],
  ['anim.webp', 'RIFF\x00\x00\x00\x00WEBPVP8 ', 'image/webp'],
  ['plan.docx', zip, expect.stringContaining('wordprocessingml')],
  ['plan.zip', zip, 'application/zip'],
  ['app.jar', zip, undefined],
  ['old.xls', '\xd0\xcf\x11\xe0\xa1\xb1\x1a\xe1', 'application/vnd.ms-excel'],
  ['constructor', zip, undefined],
  ['invoice', '%PDF-1.7', 'application/pdf'],
])('%s that begins with %j', (name, beginning, type) => {
  // With `latin1` each character becomes exactly one byte; in UTF-8 `\xff` would turn into two,
  // and the signatures would no longer match.
  expect(attachmentTypeOf({ name, bytes: Buffer.from(beginning, 'latin1') })).toEqual(type)
})
