/** "So do I order a new one for the next trip?", of one tire: yes or no, by what else there is for its wheel. */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { isRainTire } from '../../tires/isRainTire'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { namesOf } from '../questions/namedRecords'
import { parseQuestion } from '../questions/parsedQuestion'
import { dateRangeText, scopeOf } from '../questions/scope'
import { asksIfItLasts } from '../questions/tireLasts'
import { topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { CoachQuestion } from './answerParts'
import { isOnDays } from './eventAsked'
import { eventText } from './recordNames'
import { withUse } from './spareTires'
import { tireName } from './tireRecords'

/**
 * Decides between a few ready sentences on whether to replace or keep one tire, using its laps and
 * the laps of the others for the same wheel. The question is first sorted by patterns into
 * ordering or keeping, and anything else is left unanswered by returning undefined. Then the tire
 * is looked up, the coming days are read from the question, and the freshest alternative is
 * sought. Laps are the sole measure of wear available, which is why the answers also send the
 * rider to look at the wear marks.
 */
const texts = {
  isNew: {
    en: 'No: {tire} is still new.',
    pl: 'Nie: {tire} jest jeszcze nowa.',
    de: 'Nein: {tire} ist noch neu.',
    es: 'No: {tire} todavía está nuevo.',
  },
  spare: {
    en: 'No, not for the next trip: if {tire} is finished, you still have a fresher one for this wheel. {spare}.',
    pl: 'Nie, na następny wyjazd nie trzeba: jeśli {tire} jest do wymiany, masz jeszcze świeższą na to koło. {spare}.',
    de: 'Nein, fürs nächste Mal nicht: Ist {tire} fertig, hast du für dieses Rad noch einen frischeren. {spare}.',
    es: 'No, para la próxima salida no hace falta: si {tire} está acabado, te queda otro más nuevo para esta rueda. {spare}.',
  },
  none: {
    en: 'Yes, order one: {tire} has {laps:lap}, and you have no fresher one of its kind for this wheel.',
    pl: 'Tak, zamów: {tire} ma {laps:lap}, a świeższej tego rodzaju na to koło nie masz.',
    de: 'Ja, bestell einen: {tire} hat {laps:lap}, und einen frischeren dieser Art hast du für dieses Rad nicht.',
    es: 'Sí, pide uno: {tire} lleva {laps:lap} y no tienes otro más nuevo de su tipo para esta rueda.',
  },
  keep: {
    en: '{tire} has {laps:lap}: worth keeping for {when} if its wear marks are still deep and the tread is even. Otherwise get a fresh one.',
    pl: '{tire} ma {laps:lap}: warto ją zostawić na {when}, jeśli wskaźniki zużycia są jeszcze głębokie, a bieżnik równy. Jeśli nie, weź świeżą.',
    de: '{tire} hat {laps:lap}: Aufheben für {when} lohnt sich, wenn die Verschleißmarken noch tief sind und die Lauffläche eben ist. Sonst besorg einen frischen.',
    es: '{tire} lleva {laps:lap}: merece la pena guardarlo para {when} si los testigos de desgaste aún son profundos y la banda está pareja. Si no, consigue uno nuevo.',
  },
  nextTrip: {
    en: 'the next trip',
    pl: 'następny wyjazd',
    de: 'das nächste Mal',
    es: 'la próxima salida',
  },
  instead: {
    en: 'Fresher for this wheel: {spare}',
    pl: 'Świeższa na to koło: {spare}',
    de: 'Frischer für dieses Rad: {spare}',
    es: 'Más nuevo para esta rueda: {spare}',
  },
  look: {
    en: 'Look at the wear marks before you decide: no record tells how much rubber is left',
    pl: 'Przed decyzją obejrzyj wskaźniki zużycia: ile gumy zostało, nie mówi żaden zapis',
    de: 'Sieh dir vorher die Verschleißmarken an: Wie viel Gummi noch drauf ist, steht in keiner Aufzeichnung',
    es: 'Antes de decidir, mira los testigos de desgaste: cuánta goma queda no lo dice ningún registro',
  },
} satisfies Record<string, Texts>

const orderNew = anyOf([
  '(order|buy|get|need) (\\w+ ){0,2}(new|another|fresh|replacement)( (one|tire|tyre|front|rear))?( (for|before|now|yet|already|then|soon)( \\w+){0,4})?$',
  '(neue[rns]?|frischen) (\\w+ ){0,6}(bestell|kauf|besorg)\\w*|(bestell|kauf|besorg)\\w* (\\w+ ){0,3}(neue[rns]?|frischen)|(neu|nach) ?(kaufen|bestellen)|brauch\\w* (\\w+ ){0,3}neuen( reifen)?$',
  '(zamaw|zamow|kup)\\w* (\\w+ ){0,2}(now|swiez)\\w+|(now|swiez)\\w+ (\\w+ ){0,2}(zamaw|zamow|kup)\\w*',
  '(pedir|pido|comprar|compro|encargar|encargo) (\\w+ ){0,2}(nuev|otr)[oa]|necesito (uno|una) nuev[oa]',
])
/** Past purchases, shops, prices and other kinds of tires. */
const otherwise = anyOf([
  'did i|when|where|which|what|why|how|price|costs?|cheap\\w*|set|softer|harder|rain|wets?',
  'hab|habe|wann|wo|welche\\w*|was|warum|wie|preis|kost\\w*|satz|weicher\\w*|harter\\w*|regen\\w*',
  'kupil\\w*|kiedy|gdzie|jak\\w*|ktor\\w*|ile|dlaczego|cen\\w*|koszt\\w*|komplet|deszcz\\w*',
  'compre|cuando|donde|cual|que|cuanto|precio|cuesta|barat\\w*|juego|lluvia',
])

/** "Is it worth keeping for January?" */
const keepIt = anyOf([
  'worth (\\w+ ){0,3}(keeping|saving|holding|hanging)|(keep|save|hang on to) (it|this|this one) (\\w+ ){0,5}or',
  '(lohn|rentier)\\w* (\\w+ ){0,9}(auf(zu)?(heb|spar|bewahr)\\w*|behalten)|(aufheben|behalten|aufsparen) (\\w+ ){0,3}oder',
  '(warto|oplaca sie|jest sens) (\\w+ ){0,6}(trzymac|zatrzymac|zostawi\\w+|zachowac|odlozyc)|(zostawic|zachowac|trzymac) (\\w+ ){0,5}czy',
  '((merece|vale) la pena|compensa) (\\w+ ){0,4}(guardar|conservar|reservar)\\w*|(guardo|guardar|conservar|reservar)(lo|la)? (\\w+ ){0,6}o',
])

/** The coming event or day that a question names. */
function daysMeant(records: RiderRecords, formatter: Formatter, question: CoachQuestion) {
  // The names in the rider's records are handed to the parser first, so that the scope can be
  // worked out from them along with the dates.
  const parsed = parseQuestion(namesOf(records), question.text)
  const { coming } = scopeOf(records, formatter, question, parsed)
  // A known event is preferred, since its own text says more than a range of dates. If no event
  // falls on those days, the range is written out, and if the question names no coming days the
  // result is undefined.
  const event = coming && records.comingEvents().find((one) => isOnDays(one, coming))
  return event ? eventText(event, formatter) : coming && dateRangeText(coming, formatter)
}

/** The freshest of the other tires of its kind for the same wheel. */
const fresherThan = (records: RiderRecords, tire: Tire) =>
  records
    .tires()
    .filter((one) => one.id !== tire.id && one.status !== 'Retired' && !one.isArchived)
    .filter((one) => one.orientation === tire.orientation && isRainTire(one) === isRainTire(tire))
    .filter(({ laps }) => laps < tire.laps)
    .toSorted((one, other) => one.laps - other.laps)
    .at(0)

/**
 * Returns undefined for a question that isn't its own, so a caller can tell that from an answer.
 * Wording is checked before any tire is read, and the case of an unused tire comes before the
 * search for a spare, as nothing can have fewer laps than zero.
 */
export function orderingTire(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
): Answer | undefined {
  const { category, id, text } = question
  const said = plain(text)
  const isToKeep = keepIt.test(said)
  // A single word from `otherwise` vetoes both kinds of question. "Where do i order a new one"
  // fits `orderNew`, but "where" asks for a shop, not for a yes or no.
  const isAsked = category === 'tire' && (isToKeep || orderNew.test(said)) && !otherwise.test(said)
  // "will it do another weekend, or do I need a new one?" asks for the state of the tire first
  const isOfState = !isToKeep && asksIfItLasts(topicsIn(text), said)
  if (!isAsked || isOfState || !records.sees('tires')) return undefined
  const { say } = formatter
  const tire = records.tires().find((one) => one.id === id)
  // A retired tire is no longer a candidate for keeping, but asking for a replacement of it still
  // makes sense, so it is turned away for the first kind alone.
  if (!tire || (isToKeep && tire.status === 'Retired')) return undefined
  const known = { tire: tireName(tire), laps: tire.laps }
  const when = daysMeant(records, formatter, question)
  // Zero laps settles an order question at once. A question about keeping goes on, because it gets
  // the advice on wear marks whatever the count.
  if (!tire.laps && !isToKeep) return { head: say(texts.isNew, known), facts: [when] }
  // Fresher means strictly fewer laps, on the same wheel, with rain tires compared to rain tires
  // alone, and with retired or archived ones left out. For a tire with 40 laps and others with 40,
  // 25 and 10, the one with 10 is chosen. If just the one with 40 were there, the result would be
  // undefined.
  const spare = fresherThan(records, tire)
  // The advice on keeping doesn't depend on a spare, which is merely added as a fact. Without a
  // named day, the sentence falls back to "the next trip", as its placeholder needs some words.
  if (isToKeep)
    return {
      head: say(texts.keep, { ...known, when: when ?? say(texts.nextTrip) }),
      facts: [spare && say(texts.instead, { spare: withUse(spare, formatter) })],
    }
  // The spare alone decides between no and yes: 40 laps against a spare with 10 gives "No", and 40
  // against nothing fresher gives "Yes, order one". No number of laps is treated as worn out,
  // hence the fact about the wear marks in both cases.
  return {
    head: spare
      ? say(texts.spare, { ...known, spare: withUse(spare, formatter) })
      : say(texts.none, known),
    facts: [when, say(texts.look)],
  }
}
