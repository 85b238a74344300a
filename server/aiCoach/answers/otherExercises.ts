/** Common exercises by the names that riders use, beside those of the plans. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'

/**
 * Finds which common exercise a text names, such as planks or squats, and gives its name in four
 * languages. The patterns are spelt without accents because everydayExercise tests them against
 * what plain makes of the text, so a new entry must be spelt that way too.
 */
const exercises: { name: Texts; said: RegExp }[] = [
  {
    name: { en: 'Plank', pl: 'Deska', de: 'Unterarmstütz', es: 'Plancha' },
    said: anyOf([
      'planks?|planking',
      'unterarmstutz\\w*|planken',
      'desk[aei]|plank[aiu]',
      'planchas?',
    ]),
  },
  {
    name: { en: 'Push-ups', pl: 'Pompki', de: 'Liegestütze', es: 'Flexiones' },
    said: anyOf([
      '(push|press) ?ups?',
      'liegestutz\\w*',
      'pompk\\w+|pompek',
      'flexion(es)?|lagartijas',
    ]),
  },
  {
    name: { en: 'Squats', pl: 'Przysiady', de: 'Kniebeugen', es: 'Sentadillas' },
    said: anyOf(['squats?', 'kniebeugen?', 'przysiad\\w*', 'sentadillas?']),
  },
  {
    name: { en: 'Sit-ups', pl: 'Brzuszki', de: 'Sit-ups', es: 'Abdominales' },
    said: anyOf(['sit ?ups?|crunch(es)?', 'brzuszk(i|ow)', 'abdominales']),
  },
  {
    name: { en: 'Lunges', pl: 'Wykroki', de: 'Ausfallschritte', es: 'Zancadas' },
    said: anyOf(['lunges?|split squats?', 'ausfallschritte?', 'wykro(k|cz)\\w*', 'zancadas?']),
  },
]

/**
 * The first entry that matches wins: "squats and planks" gives the plank, which stands before the
 * squats in the list. The result is undefined if no exercise is named.
 */
export const everydayExercise = (text: string) =>
  exercises.find(({ said }) => said.test(plain(text)))
