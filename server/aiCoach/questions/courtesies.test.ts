/*
 * Gives isCourtesy two real thank-yous, then sixty repeated ones ending in a word that doesn't
 * fit, which a backtracking pattern could take very long to refuse.
 */
import { expect, test } from 'vitest'
import { isCourtesy } from './courtesies'

test('thanks are recognised, and long ones take no time', () => {
  expect(isCourtesy('Alles klar, vielen Dank')).toBe(true)
  expect(isCourtesy('thanks mate, got it')).toBe(true)
  expect(isCourtesy(`${'Dankeschön '.repeat(60)}Kumpel`)).toBe(false)
})
