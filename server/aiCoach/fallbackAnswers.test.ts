/*
 * Checks two promises about what the rider reads: withHead gives an answer a first line even if
 * its own is blank, and joined doesn't repeat in a fact what another answer's first line tells.
 */
import { expect, test } from 'vitest'
import { standardSettings } from '@/contract/settings'
import type { Answer } from './answer'
import { joined, withHead } from './fallbackAnswers'
import { formatter } from './formatter'

test.each<[Answer, string[]]>([
  [{ head: 'Rear spring: 100.' }, ['Rear spring: 100.']],
  // of several answers, those without a first line are left out
  [{ head: '', also: [{ head: 'Rear spring: 100.' }] }, ['Rear spring: 100.']],
  [{ head: 'Rear spring: 100.', also: [{ head: ' ' }] }, ['Rear spring: 100.']],
  [{ head: '', facts: ['a fact'] }, ['I have no answer to that. Ask it in other words.']],
])('%j never begins with nothing', (answer, heads) => {
  const { head, also = [] } = withHead(answer, formatter('en', standardSettings))
  expect([head, ...also.map((one) => one.head)]).toEqual(heads)
})

test('a list that two answers give is told once', () => {
  const missing = 'Brake pads, front: 1 (at least 2) and Oil filter: 0 (at least 1)'
  // The list is longer than 30 characters, so it is recognized although different words stand
  // before it; the first answer's other fact stays.
  const told = joined([
    { head: 'In stock: Brake pads, front: 1.', facts: [`Running low: ${missing}`, 'Worth 80 EUR'] },
    { head: `Still to buy: ${missing}` },
  ])
  expect(told.facts).toEqual(['Worth 80 EUR'])
})
