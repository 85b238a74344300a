/*
 * Checks asksToWrite against messages in English, German, Polish and Spanish: true where an entry
 * is all that is asked for, false where something else is.
 */
import { expect, test } from 'vitest'
import { asksToWrite } from './writingAsked'

// A clause asking where to write wins even beside another question ("how was lap 3?"), while a
// command like "zapisz to" loses to one. "Add my best sectors up" fails on "up", which marks a
// sum.
test.each([
  ['new rear is on, put it in the log', true],
  ['can you delete the last lap?', true],
  ['trag 1:46,8 für Turn 3 ein', true],
  ['wykasuj ostatni wpis, podwójnie poszedł', true],
  ['pastillas nuevas, apúntalo', true],
  ['ayer cambie las pastillas de freno y purgue, la maneta quedo dura. donde lo apunto?', true],
  ['sturzpads sind gekommen, wo trag ich die ein', true],
  ['how was lap 3? changed the pads, where can i log that', true],
  ['where did i note it?', false],
  ['gdzie zapisałem punkt hamowania', false],
  ['add my best sectors up', false],
  ['put the ride height sheet up for me', false],
  ['zapisz to, a ile okrążeń zrobiłem?', false],
])('"%s" asks for an entry only: %s', (text, isEntry) => expect(asksToWrite(text)).toBe(isEntry))
