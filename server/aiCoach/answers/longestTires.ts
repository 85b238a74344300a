/** Which tire has lasted the longest: retired ones count too, as most of them have. */

import { isRainTire } from '../../tires/isRainTire'
import { anyOf } from '../questions/askingHow'
import { tireName } from './tireRecords'
import type { FigureAnswering } from './figureAnswers'
import { garageTexts } from './garageTexts'
import { tireRows, wheelIn } from './ownedTires'
import type { Texts } from '../../lib/language'
import type { Scope } from '../questions/scope'
import { beside, partsOf, type Topic } from '../questions/topics'

/**
 * The names in braces are filled from the values passed to say, so renaming one means changing all
 * four languages and the call. Since satisfies checks each entry without widening the keys, a
 * mistyped key still fails to compile.
 */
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
  fewest: {
    en: 'Fewest laps so far: {tire}, {laps:lap}.',
    pl: 'Jak dotąd najmniej: {tire}, {laps:lap}.',
    de: 'Bisher am wenigsten: {tire}, {laps:lap}.',
    es: 'El que menos, hasta ahora: {tire}, {laps:lap}.',
  },
  fewestRetired: {
    en: 'Fewest laps: {tire}, {laps:lap}, now retired.',
    pl: 'Najmniej: {tire}, {laps:lap}, już zużyta.',
    de: 'Am wenigsten: {tire}, {laps:lap}, inzwischen ausgemustert.',
    es: 'El que menos: {tire}, {laps:lap}, ya retirado.',
  },
  inDry: {
    en: 'That is a rain tire; for the dry: {tire}, {laps:lap}.',
    pl: 'To opona deszczowa; na suchy tor: {tire}, {laps:lap}.',
    de: 'Das ist ein Regenreifen; fürs Trockene: {tire}, {laps:lap}.',
    es: 'Es un neumático de lluvia; para seco: {tire}, {laps:lap}.',
  },
  unridden: {
    en: 'Not ridden yet: {tires}.',
    pl: 'Jeszcze bez jazdy: {tires}.',
    de: 'Noch nicht gefahren: {tires}.',
    es: 'Aún sin rodar: {tires}.',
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
  '(cual(es)?|con que|(que|q) (neumatico|goma|rueda|cubierta|trasero|delantero|trasera|delantera)s?|(el|la|los|las) que)'

/**
 * The patterns are written without accents and expect text that has lost them too. Those ending in
 * $ have no unit to go by, so they match only at the end: "which tire has the most" is about laps,
 * but "which has the most grip" is not. In Spanish, "mas que" after the verb is left out, since it
 * compares two tires instead of asking for the best of all.
 */
const lasted = anyOf([
  '(lasted|held up|held out|survived|did|done|has|have|had|got|with) (\\w+ )?(the )?(longest|most (laps|km|miles))',
  'am langsten (\\w+ )?(gehalten|durchgehalten|gefahren)',
  '(die|am) meisten (runden|km|kilometer)',
  'najdluzej (mi )?(wytrzymal|przejechal|przetrwal|sluzyl)\\w*',
  '(wytrzymal|przejechal|przetrwal|sluzyl)\\w* (mi )?najdluzej',
  'najwiecej (okrazen|kolek|km|kilometrow)',
  '(durado|duro|aguantado|aguanto) mas(?! que)',
  'mas (ha |me )*(durado|duro|aguantado|aguanto)',
  `${whichOne} (\\w+ ){0,4}mas (vueltas|km|kilometros)`,
  '(has|have|had|got|did|done) (\\w+ )?(the )?most( on it)?$',
  '(hat|hatte) (\\w+ )?am meisten( drauf| runter| weg)?$',
  'am meisten (drauf )?hat(te)?$',
  '(ma|mial[ao]?|zrobil[ao]?|przejechal[ao]?|przelatal[ao]?) najwiecej( nabite)?$',
  'najwiecej (ma|mial[ao]?|zrobil[ao]?|przejechal[ao]?|przelatal[ao]?|nabil[ao]?)$',
  'am meisten (gefahren|gelaufen)( ist)?$',
  `${whichOne} (\\w+ ){0,4}(rodado|corrido) mas$`,
  `${whichOne} (\\w+ ){0,4}(tiene|lleva|llevaba) mas( encima)?$`,
])
/** What will last is another question. */
const isAhead = /\b(left|will|noch|wird|jeszcze|zostalo|quedan?|le queda)\b/

/**
 * "Which one has the most laps left?" matches lasted through "has the most laps", but "left" turns
 * it away.
 */
export const asksLongest = (text: string) => lasted.test(text) && !isAhead.test(text)

/**
 * Topics that may stand beside "least" in a question about tire use. Any other topic passes too,
 * unless partsOf finds a 'thing' in it, as the question is then about something else. With no
 * topic at all, "least" alone is enough.
 */
const ofUse: Topic[] = beside(
  'tire tires front rear frontTire rearTire lap km use rode ride endure long',
)

/** "And which one has the fewest?" */
export const asksShortest = ({ said, nuances }: Pick<Scope, 'said' | 'nuances'>) =>
  nuances.has('least') &&
  [...said].every((topic) => ofUse.includes(topic) || !partsOf([topic]).includes('thing'))

/**
 * The nested lookahead at the end tells two uses of Spanish "que" apart: "mas nuevo que el otro"
 * compares and is refused, while "mas nuevo que tengo" asks for the newest of his own and is kept.
 */
const newest = anyOf([
  '(which|whats?) (\\w+ ){0,6}(newest|freshest|least (worn|used)|(in )?(the )?best (shape|nick|condition|state))',
  '(welche[rns]?|was (ist|is|war)) (\\w+ ){0,6}(neue?ste[nrs]?|frischeste[nrs]?|besten (bei(n|ein)and\\w*|erhalten\\w*|in schuss|in form|zustand)|wenigsten (abgefahren|abgenutzt|verschlissen))',
  '(ktor|jak)\\w+ (\\w+ ){0,5}(najnowsz\\w+|najswiezsz\\w+|(w )?najlepszym stanie|najmniej (zuzyt|zjechan|zjezdzon|start)\\w+)',
  `${whichOne} (\\w+ ){0,5}(mas (nuev|fresc|enter)(it)?[oa]s?|menos (gastad|desgastad|usad)[oa]s?|(en )?mejor estado)(?! que(?! (tengo|hay|me queda)\\b))`,
])

/** "Which of the rears is the newest?" */
export const asksNewest = (text: string) => newest.test(text)

/**
 * The tire with the fewest laps on the wheel that the question names. One that is new hasn't lasted at all, and one
 * that is retired isn't fresh.
 */
const ofFewestLaps =
  (isForFresh: boolean): FigureAnswering =>
  (records, formatter, { said }) => {
    const { say, list } = formatter
    if (!records.sees('tires')) return { head: say(garageTexts.closed) }
    const wheel = wheelIn(said)
    // With no wheel named, both front and rear count. Archived tires are left out in either case,
    // retired ones only when a fresh tire is wanted. The ascending order matters below, where find
    // has to hit the lowest number of laps first.
    const all = records
      .tires()
      .filter(({ isArchived, orientation }) => !isArchived && (!wheel || orientation === wheel))
      .filter(({ status }) => !isForFresh || status !== 'Retired')
      .toSorted((one, other) => one.laps - other.laps)
    if (!all.length) return { head: say(garageTexts.noneOf, { kind: say(garageTexts.anyTires) }) }
    // Unridden tires come first in the order, so they are skipped here and named apart. With laps
    // of 0, 0, 40 and 120, least is the one with 40, and unridden holds two names. If none has
    // been ridden, least is undefined and only the unridden are told.
    const least = all.find(({ laps }) => laps > 0)
    const unridden = all.filter(({ laps }) => !laps).map(tireName)
    // The retired wording can only come up for shortestTires, as the filter has already removed
    // retired tires for newestTires.
    const fewest =
      least &&
      say(least.status === 'Retired' ? texts.fewestRetired : texts.fewest, {
        tire: tireName(least),
        laps: least.laps,
      })
    const isNew = unridden.length > 0 && say(texts.unridden, { tires: list(unridden) })
    // whoever looks for a fresh one shouldn't take a rain tire for a slick
    const isForRain =
      !!least && isRainTire(least) && all.every((one) => one.laps || isRainTire(one))
    // A dry tire is added only if the least used is a rain tire and no unridden dry one exists,
    // since that one would already be named among the unridden. With a rain tire at 30 laps and
    // slicks at 80 and 200, the slick with 80 is told as well.
    const dry = isForRain && all.find((one) => !isRainTire(one) && one.status !== 'Retired')
    const inDry = !!dry && say(texts.inDry, { tire: tireName(dry), laps: dry.laps })
    // Whoever wants a fresh tire hears of the unridden first; whoever asks for the fewest laps
    // hears of a ridden one first. Parts that don't apply are false or undefined and drop out
    // before joining.
    return {
      head: (isForFresh ? [isNew, fewest, inDry] : [fewest, inDry, isNew])
        .filter(Boolean)
        .join(' '),
      rows: tireRows(all, formatter),
    }
  }

/**
 * The flag decides both whether retired tires may win and which sentence leads the answer.
 */
export const shortestTires = ofFewestLaps(false)
export const newestTires = ofFewestLaps(true)

/** The tire with the most laps on the wheel that the question names. */
export const longestTires: FigureAnswering = (records, formatter, scope) => {
  const { say } = formatter
  if (!records.sees('tires')) return { head: say(garageTexts.closed) }
  const wheel = wheelIn(scope.said)
  // Unridden tires can't have lasted, so they are left out of the rows as well. Neither retirement
  // nor the archive excludes a tire here, unlike in ofFewestLaps.
  const ranked = records
    .tires()
    .filter(({ laps, orientation }) => laps > 0 && (!wheel || orientation === wheel))
    .toSorted((one, other) => other.laps - one.laps)
  const [most] = ranked
  if (!most) return { head: say(garageTexts.noneOf, { kind: say(garageTexts.anyTires) }) }
  // The first that isn't retired has the most laps among those in use. With a retired tire at 410
  // laps and others at 260 and 90, the answer tells 410 and then 260. If the leader isn't retired,
  // this would be the same tire, so the second sentence is dropped.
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
