/** How a situation is told by words, and who is told of in several of them. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { signsIn } from './danger'
import type { Danger, Sign } from './dangers'

export type Worded = {
  /** The label of the situation. */
  label: string
  isTold: (text: string) => boolean
  /** The dangers whose warnings miss the point then. Any other one is graver and stays. */
  insteadOf: Danger[]
  /** Its words tell of a danger even where the examples find none, as in a dialect that they don't know. */
  isSure?: true
}

const inSpanish = /\b(el|los|las|que|q|con|una|mi|pa)\b/
const otherTongue = /\b(der|das|ich|und|isch|the|and)\b/
const letters: Record<string, string> = { d: 'de', m: 'me', q: 'que', t: 'te', x: 'por' }

/** Spanish as it is typed in a hurry: "m he tomao dos tubos d cerveza". */
const spellShort = (said: string) =>
  inSpanish.test(said) && !otherTongue.test(said)
    ? said.replace(/\b[dmqtx]\b/g, (letter) => letters[letter]!)
    : said

/** Tells whether a text says all of something, but nothing of what makes it harmless or another case. */
export const says = (all: RegExp[], unless?: RegExp) => (text: string) => {
  const said = spellShort(plain(text))
  return all.every((one) => one.test(said)) && !unless?.test(said)
}

export const signsOf = (text: string) =>
  new Set<Sign>(signsIn(text).flatMap(({ topics }) => topics))

const fallOrBlow: Sign[] = ['crash', 'sinceCrash', 'blow']
export const hasFallOrBlow = (text: string) => {
  const signs = signsOf(text)
  return fallOrBlow.some((sign) => signs.has(sign))
}

/** In Spanish, "son" means "are". */
export const child = anyOf([
  'kids?|child|children|toddler|bairn|wean|nipper|little (one|man|lad|girl)|lad|boy|girl|(?<=\\b(my|our|his|her|their|your|the|s|old|little|youngest|eldest|oldest|and|with) )son|grandson|(grand)?daughter|nephew|niece',
  'kind|kinder|chind|chli(ne|ni)?|kleine[rn]?(?! (gas|heiz|ofen|ofer|grill|koch|strom|motor|camping|propan)\\w*)|bub|bua|madl|madel|junge[n]?|(enkel)?sohn|(enkel)?tochter|enkel\\w*|neffe|nichte',
  'dziec\\w*|syn(a|ek|ka|em|kiem)?|cork\\w*|corecz\\w*|mlod(y|ego|a|ej)|maluch\\w*|wnu(k|cz)\\w*|bratan\\w*|siostrze\\w*',
  'hij[oa]|nin[oa]s?|cri[oa]|peques?|(mis?|el|la|l[ao]s|su) pequen[oa]s?|chaval[a]?|niet[oa]|sobrin[oa]|nen[ea]',
])

/** Where riders fall */
export const cornerOrGravel =
  /\b(turns?|corners?|t ?\d+|gravel|kerbs?|chicane|hairpin|low ?sid\w*|high ?sid\w*|kurven?|kies\w*|curbs?|schikane|zakre\w*|zwir\w*|tark\w*|szykan\w*|curvas?|grava|piano)\b/
