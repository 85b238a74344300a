/** "When did I last change something on this setup, and what?" asks for what was changed in one setup, and not how it differs from another. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { namesOnly } from './namesOnly'
import type { Scope } from './scope'
import { kindsNamed } from './setupsNamed'
import type { Topic } from './topics'

/** "What did I change last?", but not "what did I change from the last one?" */
const lastChange = anyOf([
  '(chang|adjust|alter|tweak)\\w* (\\w+ )?(last(?! (one|setup|sheet))|latest|most recently)',
  '(last|latest|most recent) (change|adjustment|tweak)s?|(last|recently) (chang|adjust|tweak)\\w*|(chang|adjust|alter|tweak)\\w* (\\w+ ){0,3}(lately|recently)',
  'zuletzt (\\w+ ){0,4}(geandert|verandert|verstellt|umgestellt|gedreht)|letzte (anderung|verstellung)',
  'ostatnio (\\w+ ){0,4}(zmien|przestaw|ruszal|krecil)\\w*|(zmien|przestaw|krecil)\\w* (\\w+ ){0,2}ostatnio|ostatnia zmiana',
  '(cambie|he cambiado|toque|ajuste) (\\w+ ){0,3}(la ultima vez|ultimamente|por ultimo)|(la ultima vez|lo ultimo) que (\\w+ )?(cambie|toque|ajuste|movi)|ultimo cambio',
])

/**
 * Any talk of changing, with up to four words in between, as in "did we ever really change". It
 * says nothing of when or where, so it counts only together with `inThis`.
 */
const changed = anyOf([
  '(did|have|has|was|were|been|ve|s|anything|something|nothing|what) (\\w+ ){0,4}(chang|adjust|alter|tweak|touch|fiddl|mess)(ed?|s)?|(changes|adjustments|tweaks) (have|did|were|has) (\\w+ )?(i|we|made|anyone)',
  '(ge|ver)andert|verandert|verstellt|umgestellt|rumgedreht|gedreht|angefasst|anderung(en)?',
  '(z|po)?(mien|przestaw|krec|rusz)\\w*l[aei]?m?|zmieni(on|an)\\w*|zmian[ay]?',
  'cambie|(he|ha|hemos) (cambiado|tocado|ajustado|movido)|toque|movi|modifique|cambios?',
])
/** In this setup, or since some day. */
const inThis = anyOf([
  '(on|in|to|with|about) (this|it|here)( (setup|sheet|one))?|this (setup|sheet|one)|since|ever|when',
  '(an|in|bei|am) (dem|diesem|der|dieser|dies\\w*)( \\w*(setup|abstimmung|einstellung\\w*))?|daran|dran|seit\\w*|wann|schon ?mal|jemals',
  '(w|przy|na) (tym|tych|nim|tej)( \\w+)?|od|kiedy|kiedykolwiek',
  '(en|a) (est[aeo]s?|el|ella)( \\w+)?|le|desde|cuando|alguna vez',
])
/** Then another setup is meant. */
const withOther = anyOf([
  'from|than|against|compared|versus|vs|other|previous|before|between|difference|different',
  'als|gegenuber|verglichen|vergleich|ander(e|en|er|es|em)|vorherige\\w*|zwischen|unterschied\\w*',
  'niz|wzgledem|porownani\\w+|drug\\w+|inn(y|e|ego|ych)|poprzedni\\w*|miedzy|rozni\\w*',
  'respecto|comparad[oa]|frente a|otr[oa]|anterior|entre|diferen\\w*|distint\\w*',
])

/**
 * The topics that a question about a setup's own changes may touch, handed to `namesOnly` as the
 * last condition of `asksOwnChange`.
 */
const ofSetups: Topic[] = [
  ...(['setup', 'setups', 'suspension', 'change', 'touched', 'adjust', 'replace', 'own'] as const),
  ...(['which', 'done', 'bike', 'generate', 'others', 'count', 'track', 'amount'] as const),
]

/**
 * The patterns are written without accents ("geandert"), so the text has to go through `plain`
 * first.
 */
export const asksLastChange = (text: string) => lastChange.test(plain(text))

export function asksOwnChange({ said, nuances, named, id }: Scope, text: string) {
  const words = plain(text)
  // Naming a setup does no harm if it is the very one with this `id`.
  const isOfOther = !!named.setup && named.setup !== id
  return (
    (asksLastChange(text) || (changed.test(words) && inThis.test(words))) &&
    !isOfOther &&
    !withOther.test(words) &&
    !kindsNamed(text, true).size &&
    !nuances.has('whoDoes') &&
    !nuances.has('mustI') &&
    namesOnly(said, ofSetups)
  )
}

/**
 * Kept as a string because two patterns with different anchors are built from it. Its alternatives
 * are joined by a bare "|", so each of them has to wrap it in a group, or the anchors would bind
 * only the first and last alternative.
 */
const didItHelp = [
  '(did|has) (it|that|this) (help(ed)?|work(ed)?|(do|did|done|bring|brought) (any ?thing|any good)|make me (quicker|faster))( at all)?',
  '(hat ?(es|das|s)|hats) (denn |auch )?(et)?(was|wos) (ge)?(bracht|brocht|holfen)|(hat ?(es|das)|hats) geholfen',
  '(czy )?(to )?(cos )?(to )?(dalo|pomoglo)( to)?( cos)?',
  '(eso |me )?(sirvio|ayudo|funciono)( de (algo|mucho)| algo)?',
].join('|')
/**
 * Anchored at both ends: the whole message may be no more than this, after one opening word at
 * most. "So did it help" passes, "did it help on this track" doesn't.
 */
const onlyIfItHelped = new RegExp(`^(?:(?:and|so|und|a|i|y) )?(?:${didItHelp})$`)
/**
 * Anchored at the end only, so that another question can come first, but the "and" is required. A
 * message of just "and did it help" matches both patterns, so a caller can't take them as
 * exclusive.
 */
const alsoIfItHelped = new RegExp(`\\b(?:and|und|i|a|y) (?:${didItHelp})$`)

/** "What did I change last?", "did it help?" */
export const asksIfItHelped = (text: string) => onlyIfItHelped.test(plain(text))
/** "What did I change last, and did it help?" */
export const alsoAsksIfItHelped = (text: string) => alsoIfItHelped.test(plain(text))
