/** "Which bike is Dave bringing?", "what does my brother pay?": what others ride and pay is in no record of the rider. */

import { plain } from '../../lib/plainText'
import { knows, nuancesIn, topicsIn } from '../questions/topics'
import type { FigureAnswering } from './figureAnswers'
import { lapTexts } from './lapTexts'
import { namesStranger, relatives } from './strangers'

/** The one who rides or pays follows as the first group. */
const asked = [
  '(?:which|what) (?:(?:motor)?(?:bike|cycle)|t[iy]res?) (?:is|s|will|does|did|was) (.+?) (?:be )?(?:rid(?:e|ing)|bring(?:ing)?|tak(?:e|ing)|us(?:e|ing)|rac(?:e|ing))',
  '(?:how much|what) (?:is|will|does|did) (.+?) (?:have to )?pay(?:ing)?',
  '(?:welches?|was fur(?: eine?| a)?) (?:motorrad|bike|mopp?ed|maschine|reifen) (?:fahrt|fuhr|nimmt|bringt|hat) (.+)',
  '(?:wie ?viel|was) (?:be)?zahlt (.+)',
  '(?:jakim|ktorym|na (?:jakim|jakich|czym)|czym|jaki|jakie) (?:moto\\w* |sprzet\\w* |opon\\w* )?(?:bedzie )?(?:po|przy)?(?:jechal|jedzie|jezdzi|startuje|wiezie|bierze) (.+)',
  'ile (?:za)?placi (.+)',
  '(?:que|q|cual) (?:moto|neumaticos|gomas) (?:lleva|trae|usa|monta|corre|va a (?:llevar|traer|usar|montar|correr)) (.+)',
  'cuanto (?:paga|pagara|va a pagar) (.+)',
].map((way) => new RegExp(`^(?:(?:and|und|a|i|y|so) )?${way}\\b`))

const article =
  /^(?:the|that|this|my|der|die|dieser?|mein|meine|da|ten|ta|tamten|moj|moja|el|la|ese|esa|mi) /
const relative = new RegExp(
  `^(?:my|mein|meine|moj|moja|mi) (?:${[relatives.en, relatives.de, relatives.pl, relatives.es].join('|')})\\b`,
)

/** Shorter words that the coach doesn't know are seldom names. */
const isName = (word: string) =>
  topicsIn(word).has('otherRider') || (word.length > 3 && !knows(word) && !nuancesIn(word).size)

/** Whether a question is about what another person rides, fits or pays. */
export function asksBikeOfOther(text: string) {
  const said = plain(text)
  const who = asked.flatMap((way) => way.exec(said)?.[1] ?? [])[0]
  if (!who) return false
  const names = who.replace(article, '').split(' ')
  return (
    relative.test(who) ||
    namesStranger.test(who) ||
    topicsIn(who).has('otherRider') ||
    names.slice(0, article.test(who) ? 2 : 1).some(isName)
  )
}

export const bikeOfOther: FigureAnswering = (_, { say }) => ({ head: say(lapTexts.onlyOwn) })
