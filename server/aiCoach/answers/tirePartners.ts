/** Which tire was on the other wheel: "what rear was on with it?" */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { FigureAnswering } from './figureAnswers'
import { groupsOf } from './sessionFigures'
import { usageOf } from './tireAnswers'
import { partnerOf } from './tireMeant'
import { ridesOn, tireName, tireOf } from './tireRecords'
import { tireTexts } from './tireTexts'

/**
 * `rides` is only a part, set behind the name of each partner. As a comma already parts name and
 * rides, the partners themselves are parted by semicolons.
 */
const texts = {
  rides: { en: '{rides:ride}', pl: '{rides:ride}', de: '{rides:ride}', es: '{rides:ride}' },
  // names only the other one, so that "how many laps has that one?" means it
  ridden: {
    en: 'On the other wheel: {partners}.',
    pl: 'Na drugim kole: {partners}.',
    de: 'Am anderen Rad: {partners}.',
    es: 'En la otra rueda: {partners}.',
  },
  alike: {
    en: 'The same kind for the other wheel: {partner}.',
    pl: 'Taka sama na drugie koło: {partner}.',
    de: 'Derselbe fürs andere Rad: {partner}.',
    es: 'El mismo para la otra rueda: {partner}.',
  },
} satisfies Record<string, Texts>

/**
 * Most alternatives want a wheel, or "other", and later a word for "with it": "what rear was on
 * with it". Some begin with the preposition instead, as "mit welchem hinterreifen bin ich den
 * gefahren". Those that end in `$` match only if the question stops there, so the text must come
 * without closing punctuation.
 */
const withIt = anyOf([
  '(what|which) (\\w+ )?(rear|front|back)\\b.*\\b((with|alongside|beside|next to) (it|this|that|them)( one)?|(it|this|that)( one)? with|go(es)? with( it)?)|(what|which) other (tire|tyre|one)\\b.*\\bwith (it|this|that)( one)?',
  '(welche[rnms]?|was fur ein\\w*|was) (\\w+ ){0,4}(hint\\w+|vorder\\w*|vorne?)\\b.*\\b(dazu|damit|dabei|mit (ihm|dem|diesem)|zusammen)|welche[rnm]? ander\\w+ (reifen )?(\\w+ ){0,4}(dazu|damit|mit (ihm|dem|diesem))',
  'mit (welche[mn]|was fur einem) (hint\\w+|vorder\\w*) (\\w+ ){0,4}(den|ihn|diesen)',
  '(jak|ktor)\\w+ (\\w+ )?(tyl\\w*|przod\\w*|przedni\\w*)\\b.*\\b(z (nia|nim|ta|tym)|do (niej|niego|tej|tego|kompletu)|razem|w parze)|(jak|ktor)\\w+ (drug|inn)\\w+ (opon\\w* )?(\\w+ ){0,4}z (nia|nim|ta|tym)',
  'z (jak|ktor)\\w+ (tylem|przodem|tyln\\w+|przedni\\w+) (\\w+ )?(ja|jezdzil\\w*|jechal\\w*|byla?|lata\\w*)$',
  '(que|q|cual) (\\w+ )?(traser[oa]|delanter[oa])\\b.*\\b(con (ell?[ao]?|est[ea]|es[ea])|junto|a juego|de pareja)|(que|q|cual) otr[oa] (neumatico |goma )?(\\w+ ){0,4}con (el|ella|est[ea])',
  'con (que|q|cual) (traser[oa]|delanter[oa]) (la|lo) \\w+$',
])
/**
 * One of these topics is enough to turn a question away, even if `withIt` matches: it then asks
 * for a figure, and a list of partners would not answer it.
 */
const ofFigures: Topic[] = [
  ...(['count', 'howMuch', 'left', 'lap', 'km', 'pressure', 'fee', 'priced'] as const),
  ...(['best', 'record', 'fast', 'time', 'when'] as const),
]

/** "Which rear did I run it with?", but not "how many laps has the front done that is on with it?" */
export const asksPartner = ({ said }: Pick<Scope, 'said'>, text: string) =>
  withIt.test(text) && !ofFigures.some((topic) => said.has(topic))

/** The tires that were ridden on the other wheel, with the number of their rides, the most first. */
function riddenBeside(records: RiderRecords, { id }: Tire) {
  // The id on the other wheel: for a ride with front 7 and rear 9, tire 7 gives 9 and tire 9 gives
  // 7. This holds only for rides that have the tire on one of the wheels, as any other would give
  // its front tire.
  const idOf = ({ frontTireId, rearTireId }: ReturnType<typeof ridesOn>[number]) =>
    (frontTireId === id ? rearTireId : frontTireId) ?? ''
  // One group for each partner, its size being the number of rides together. Rides with no entry
  // for the other wheel share one group.
  return [...groupsOf(ridesOn(records, id), idOf)]
    .flatMap(([other, rides]) => {
      // A group whose id belongs to no tire in the records gives an empty list, which `flatMap`
      // drops, so such rides are not counted for anyone.
      const tire = records.tires().find((one) => one.id === other)
      return tire ? { tire, rides: rides.length } : []
    })
    .toSorted((one, other) => other.rides - one.rides)
}

export const tirePartners: FigureAnswering = (records, formatter, { related }) => {
  const { say } = formatter
  const tire = tireOf(records, related.tire ?? '')
  const known = { tire: tireName(tire) }
  const partners = riddenBeside(records, tire).map(
    (one) => `${tireName(one.tire)}, ${say(texts.rides, { rides: one.rides })}`,
  )
  // The head names only the partners, so the usage of the tire asked about goes into the facts.
  if (partners.length)
    return {
      head: say(texts.ridden, { partners: partners.join('; ') }),
      facts: [usageOf(tire, formatter)],
    }
  // No partners does not mean no rides: the other wheel may have had no entry, or a tire that is
  // not among the records. So the rides are looked at again to choose between `noPartner` and
  // `neverOn`.
  const isRidden = ridesOn(records, tire.id).length > 0
  // May find nothing; the filter below then drops the second sentence.
  const alike = partnerOf(records, tire)
  return {
    head: [
      say(isRidden ? tireTexts.noPartner : tireTexts.neverOn, known),
      alike && say(texts.alike, { partner: tireName(alike) }),
    ]
      .filter(Boolean)
      .join(' '),
  }
}
