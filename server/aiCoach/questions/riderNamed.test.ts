/*
 * Checks which questions are reworded as the rider's own and which come back unchanged, where the
 * message itself is the expected value. Each call passes true as the last argument, without which
 * a bare "he" would not be reworded.
 */
import { expect, test } from 'vitest'
import { spellRider } from './riderNamed'

test.each([
  ["my girlfriend is flying today, what's her best lap?", "I am flying today, what's my best lap?"],
  ['how many laps did he do?', 'how many laps did I do?'],
  ['wie viele Runden hat mein Mädel gedreht?', 'wie viele Runden habe ich gedreht?'],
  ['ile okrążeń zrobiła moja córka?', 'ile okrążeń zrobiłam ?'],
  ['cuántos puntos lleva mi hija en el campeonato?', 'cuántos puntos llevo en el campeonato?'],
])('"%s" is asked for the rider: "%s"', (message, asked) => {
  expect(spellRider(message, 'progress', true)).toBe(asked)
})

// The first compares with "me", the second asks nothing the records hold, and the others name no
// relative.
test.each([
  'is my brother faster than me?',
  'which bike is my brother bringing?',
  'the guy on the red one passed me, what was his lap time?',
  'how fast is my mate here?',
  'was hat der Typ auf der Gelben für eine Zeit?',
])('"%s" is about somebody else', (message) => {
  expect(spellRider(message, 'progress', true)).toBe(message)
})

test('on the page of a tire, "she" is the tire', () => {
  const message = 'how many laps has she done?'
  expect(spellRider(message, 'tire', true)).toBe(message)
})
