/** "It runs wide on the gas, what do I change on the fork?": the cure may be at the other end than the rider thinks. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { Symptom } from './symptoms'

const asking = [
  'what (\\w+ ){0,5}(on|at|in|to) (the |my )?',
  'was (\\w+ ){0,4}(an|am|bei|beim) (der |dem |meiner )?',
  'co (\\w+ ){0,4}(w|na|przy|z) ',
  '(que|q|k) (\\w+ ){0,4}(de|en|a) (la |el )?|(que|q|k) (\\w+ ){0,4}del ',
]
const ends = {
  front: [
    'forks?|front( end)?',
    'gabel|front|vorderbau',
    'widelc\\w+|przod\\w+|lagach',
    'horquilla|delantera?',
  ],
  rear: [
    'shock|rear|back',
    'federbein|heck|hinterbau',
    'amortyzator\\w+|tyle|tylu',
    'amortiguador|trasera?',
  ],
}
const askedAt = (names: string[]) =>
  anyOf(asking.map((question, at) => `(?:${question})(?:${names[at]})`))
const atFront = askedAt(ends.front)
const atRear = askedAt(ends.rear)

const texts = {
  front: {
    en: 'For this, begin at the front, not at the rear.',
    pl: 'Tu zacznij od przodu, nie od tyłu.',
    de: 'Fang dafür vorne an, nicht hinten.',
    es: 'Para esto, empieza por delante, no por detrás.',
  },
  rear: {
    en: 'For this, begin at the rear, not at the front.',
    pl: 'Tu zacznij od tyłu, nie od przodu.',
    de: 'Fang dafür hinten an, nicht vorne.',
    es: 'Para esto, empieza por detrás, no por delante.',
  },
} satisfies Record<string, Texts>

/** What to say first if the rider asks what to change at one end, and the setting is at the other. */
export function otherEndFirst({ setting }: Symptom, text: string): Texts | undefined {
  const said = plain(text)
  if (atFront.test(said) === atRear.test(said)) return undefined
  const end = setting.startsWith('front') ? 'front' : 'rear'
  return atFront.test(said) === (end === 'front') ? undefined : texts[end]
}
