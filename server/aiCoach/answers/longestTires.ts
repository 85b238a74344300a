/** Which tire has lasted the longest: retired ones count too, as most of them have. */

import { tireName } from './tireAnswers'
import type { FigureAnswering } from './figureAnswers'
import { garageTexts } from './garageTexts'
import { tireRows, wheelIn } from './ownedTires'
import type { Texts } from '../../lib/language'

const texts = {
  most: {
    en: 'Most laps so far: {tire}, {laps:lap}.',
    pl: 'Jak dotąd najwięcej: {tire}, {laps:lap}.',
    de: 'Bisher am meisten: {tire}, {laps:lap}.',
    es: 'El que más, hasta ahora: {tire}, {laps:lap}.',
  },
  mostRetired: {
    en: 'Most laps so far: {tire}, {laps:lap}, now retired.',
    pl: 'Jak dotąd najwięcej: {tire}, {laps:lap}, już zużyta.',
    de: 'Bisher am meisten: {tire}, {laps:lap}, inzwischen ausgemustert.',
    es: 'El que más, hasta ahora: {tire}, {laps:lap}, ya retirado.',
  },
  inUse: {
    en: 'Of those in use: {tire}, {laps:lap}.',
    pl: 'Z tych w użyciu: {tire}, {laps:lap}.',
    de: 'Von denen in Gebrauch: {tire}, {laps:lap}.',
    es: 'De los que están en uso: {tire}, {laps:lap}.',
  },
} satisfies Record<string, Texts>

/** In Spanish, "más vueltas" is "more laps" as well as "the most laps": only the latter is said of one among several. */
const whichOne =
  '(cual(es)?|con que|que (neumatico|goma|rueda|cubierta|trasero|delantero|trasera|delantera)s?|(el|la|los|las) que)'

const lasted = new RegExp(
  [
    '(lasted|held up|held out|survived|did|done|has|have|had|got|with) (\\w+ )?(the )?(longest|most (laps|km|miles))',
    'am langsten (\\w+ )?(gehalten|durchgehalten|gefahren)',
    '(die|am) meisten (runden|km|kilometer)',
    'najdluzej (mi )?(wytrzymal|przejechal|przetrwal|sluzyl)\\w*',
    '(wytrzymal|przejechal|przetrwal|sluzyl)\\w* (mi )?najdluzej',
    'najwiecej (okrazen|kolek|km|kilometrow)',
    '(durado|duro|aguantado|aguanto) mas(?! que)',
    'mas (ha |me )*(durado|duro|aguantado|aguanto)',
    `${whichOne} (\\w+ ){0,4}mas (vueltas|km|kilometros)`,
  ]
    .map((way) => `\\b${way}\\b`)
    .join('|'),
)
/** What will last is another question. */
const isAhead = /\b(left|will|noch|wird|jeszcze|zostalo|quedan?|le queda)\b/

export const asksLongest = (text: string) => lasted.test(text) && !isAhead.test(text)

/** The tire with the most laps on the wheel that the question names. */
export const longestTires: FigureAnswering = (records, formatter, scope) => {
  const { say } = formatter
  if (!records.sees('tires')) return { head: say(garageTexts.closed) }
  const wheel = wheelIn(scope.said)
  const ranked = records
    .tires()
    .filter(({ laps, orientation }) => laps > 0 && (!wheel || orientation === wheel))
    .toSorted((one, other) => other.laps - one.laps)
  const [most] = ranked
  if (!most) return { head: say(garageTexts.noneOf, { kind: say(garageTexts.anyTires) }) }
  const inUse = ranked.find(({ status }) => status !== 'Retired')
  const isRetired = most.status === 'Retired'
  return {
    head: [
      say(isRetired ? texts.mostRetired : texts.most, {
        tire: tireName(most),
        laps: most.laps,
      }),
      isRetired && inUse && say(texts.inUse, { tire: tireName(inUse), laps: inUse.laps }),
    ]
      .filter(Boolean)
      .join(' '),
    rows: tireRows(ranked, formatter),
  }
}
