import { expect, test } from 'vitest'
import { asksToWrite } from './writingAsked'

test.each([
  ['new rear is on, put it in the log', true],
  ['can you delete the last lap?', true],
  ['trag 1:46,8 für Turn 3 ein', true],
  ['wykasuj ostatni wpis, podwójnie poszedł', true],
  ['pastillas nuevas, apúntalo', true],
  ['add my best sectors up', false],
  ['put the ride height sheet up for me', false],
  ['zapisz to, a ile okrążeń zrobiłem?', false],
])('"%s" asks for an entry only: %s', (text, isEntry) => expect(asksToWrite(text)).toBe(isEntry))
