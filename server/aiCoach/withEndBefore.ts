/** "The front dives on the brakes", "and if it then bounces in the corners?": the second problem is at the same end. */

import type { Language } from '@/contract/languages'
import { plain } from '../lib/plainText'
import { symptomIn } from './answers/handling'
import { languageIn, topicsIn } from './questions/topics'

const ends: Record<'front' | 'rear', Record<Language, string>> = {
  front: { en: 'front', pl: 'przód', de: 'vorne', es: 'delante' },
  rear: { en: 'rear', pl: 'tył', de: 'hinten', es: 'detrás' },
}

const goesOn = /^(and|but|what if|if|und|aber|wenn|falls|a|i|ale|jak|jesli|y|pero|e|si|luego) /
/** "And if I lose time there?" */
const ofRider = /\b(i|ich|ja|yo)\b/

/** The message with the end that the problem before it was at; undefined if it tells of none there. */
export function withEndBefore(text: string, last = '') {
  const said = plain(text)
  const end = goesOn.test(said) ? symptomIn(last)?.end : undefined
  const topics = topicsIn(text)
  if (!end || topics.has('front') || topics.has('rear') || topics.has('bothEnds')) return undefined
  if (ofRider.test(said.replace(goesOn, ''))) return undefined
  const spelled = `${text.replace(/[\s.?!]+$/, '')} ${ends[end][languageIn(text) ?? 'en']}?`
  const there = symptomIn(spelled)
  return there?.end === end && there.name !== symptomIn(text)?.name ? spelled : undefined
}
