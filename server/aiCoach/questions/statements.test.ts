import { expect, test } from 'vitest'
import { nothingKnown } from './features'
import { onlyTells } from './statements'

test.each([
  "this tyre is sick, grips like death, best one I've ever had",
  'the wife will kill me when she sees what the new exhaust cost lol',
  'Die Batterie ist mausetot, hab schon eine neue bestellt',
  'kolega płakał jak go wyprzedziłem w ostatnim zakręcie',
  'żona mnie zabije za te nowe opony',
  'los maté a todos en la salida, jajaja, qué carrera',
])('"%s" asks nothing', (text) => expect(onlyTells(nothingKnown, text)).toBe(true))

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
])('"%s" asks something', (text) => expect(onlyTells(nothingKnown, text)).toBe(false))
