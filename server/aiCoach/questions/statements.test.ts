/*
 * Checks in four languages that statements and exclamations are told from questions typed without
 * a question mark. No sample contains one, so wording alone decides each result. The first two
 * tables hold onlyTells to opposite answers, and the last gives onlyExclaims both.
 */
import { expect, test } from 'vitest'
import { nothingKnown } from './features'
import { onlyExclaims, onlyTells } from './statements'

// "love this setup" is below the four-word minimum and passes only because surelyStates matches
// it, which skips the length and likelihood checks.
test.each([
  "this tyre is sick, grips like death, best one I've ever had",
  'the wife will kill me when she sees what the new exhaust cost lol',
  'Die Batterie ist mausetot, hab schon eine neue bestellt',
  'kolega płakał jak go wyprzedziłem w ostatnim zakręcie',
  'żona mnie zabije za te nowe opony',
  'los maté a todos en la salida, jajaja, qué carrera',
  'went up two clicks on the rebound this morning',
  'hab grad s Öl nachgschaut, passt',
  'le he dado dos clics al rebote',
  'love this setup',
])('"%s" asks nothing', (text) => expect(onlyTells(nothingKnown, text)).toBe(true))

// Several look like statements until one detail: "oder was" and "or not" are caught at the end,
// "dime" as a request.
test.each([
  'i wanna know how many laps i did',
  'the wife thinks i spend too much, what did i spend this year',
  'i was quicker this morning than yesterday',
  'i finally beat my may timing or not',
  'my mate says i am slow, is that true',
  'what a day, best lap at brno',
  'reifen noch gut oder was',
  'mam jeszcze klocki',
  'no to za co sie teraz biore najpierw, szefie',
  'dime mi mejor vuelta',
  'changed the oil when',
  'hab ich das Öl schon gewechselt',
])('"%s" asks something', (text) => expect(onlyTells(nothingKnown, text)).toBe(false))

// "qué nervios" is joy, but the clause after it asks, and one asking clause is enough for false.
test.each([
  ['qué ganas de una cerveza cuando acabemos', true],
  ['wie schön das Wetter heute ist', true],
  ['jak idzie, to idzie', true],
  ['finally braking where the instructor told me to', true],
  ['qué nervios, cuántas vueltas llevo', false],
  ['wie schnell das Wetter umschlägt', false],
  ['when does it start', false],
])('"%s" only exclaims: %s', (text, isJoy) => expect(onlyExclaims(text)).toBe(isJoy))
