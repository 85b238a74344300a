/** "When is the next service, and what will it cost?", "what has to be done then?": as the last one of its kind tells. */

import type { MaintenanceType } from '@/contract/maintenance'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { namesOf } from '../questions/namedRecords'
import { parseQuestion, topicsOf } from '../questions/parsedQuestion'
import { scopeOf } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { CoachQuestion } from './answerParts'
import { ofTire } from './garageChoices'
import { jobPrices } from './jobPrices'
import { jobsMeant, partKindsIn } from './partAnswers'
import { workAhead } from './workDue'

/**
 * Stands before the price of the last job and makes sense only with one, so `serviceAhead` adds it
 * only when that price holds a number.
 */
const asLastTime: Texts = {
  en: 'Reckon with what the last one cost.',
  pl: 'Licz tyle, ile kosztował ostatni raz.',
  de: 'Rechne mit dem, was das letzte Mal gekostet hat.',
  es: 'Cuenta con lo que costó la última vez.',
}

/**
 * `other` is the fallback for every kind of work that has no entry in `kinds`. These texts are
 * joined after a date and a price, so each has to stand as sentences of its own.
 */
const steps = {
  oil: {
    en: 'Change the engine oil and its filter, with a new sealing washer. While you are at it, look at brake pads and brake fluid, and at the chain: slack, wear, lube.',
    pl: 'Wymienić olej silnikowy i filtr, z nową podkładką korka. Przy okazji obejrzyj klocki i płyn hamulcowy oraz łańcuch: luz, zużycie, smarowanie.',
    de: 'Motoröl und Ölfilter wechseln, mit neuem Dichtring. Schau bei der Gelegenheit nach Bremsbelägen und Bremsflüssigkeit und nach der Kette: Durchhang, Verschleiß, Schmierung.',
    es: 'Cambiar el aceite del motor y su filtro, con arandela nueva. De paso, mira las pastillas y el líquido de frenos, y la cadena: holgura, desgaste y engrase.',
  },
  brakes: {
    en: 'Check the brake pads and discs, change the fluid and bleed the brakes, and clean the calipers. The lever must be firm before you ride.',
    pl: 'Sprawdzić klocki i tarcze, wymienić płyn i odpowietrzyć hamulce, wyczyścić zaciski. Przed jazdą klamka musi być twarda.',
    de: 'Bremsbeläge und Scheiben prüfen, Bremsflüssigkeit wechseln und entlüften, Bremssättel reinigen. Vor dem Fahren muss der Hebel fest sein.',
    es: 'Revisar pastillas y discos, cambiar el líquido y purgar los frenos, y limpiar las pinzas. La maneta tiene que estar firme antes de rodar.',
  },
  chain: {
    en: 'Clean and lube the chain, set its slack to the value in the manual, and look at the teeth of both sprockets.',
    pl: 'Wyczyścić i nasmarować łańcuch, ustawić luz według instrukcji i obejrzeć zęby obu zębatek.',
    de: 'Kette reinigen und schmieren, den Durchhang nach Handbuch einstellen und die Zähne beider Ritzel ansehen.',
    es: 'Limpiar y engrasar la cadena, ajustar la holgura según el manual y mirar los dientes de piñón y corona.',
  },
  other: {
    en: 'What the manual lists for it; in any case fresh oil with its filter, and a look at brakes, chain, coolant and bolts.',
    pl: 'To, co wymienia instrukcja; w każdym razie świeży olej z filtrem oraz przegląd hamulców, łańcucha, płynu chłodzącego i śrub.',
    de: 'Was das Handbuch dafür nennt; auf jeden Fall frisches Öl mit Filter und ein Blick auf Bremsen, Kette, Kühlmittel und Schrauben.',
    es: 'Lo que indique el manual; en todo caso, aceite nuevo con su filtro y un repaso a frenos, cadena, refrigerante y tornillos.',
  },
} satisfies Record<string, Texts>

/** How each kind of work is named in a question for its price, and what belongs to it. */
const kinds: Partial<Record<MaintenanceType, { topic: Topic; steps: Texts }>> = {
  OIL_CHANGE: { topic: 'oilChange', steps: steps.oil },
  BRAKE_SERVICE: { topic: 'brakes', steps: steps.brakes },
  CHAIN_ADJUSTMENT: { topic: 'chainSlack', steps: steps.chain },
}

/**
 * Has one pattern per language, written in lower case and without accents, so it must be tested on
 * text that went through `plain`. The gaps allow a few words between: "next big service" fits, and
 * so does "service is due".
 */
const nextService = anyOf([
  'next (\\w+ )?(service|servicing|maintenance|oil change)|(service|servicing|maintenance|oil change) (\\w+ ){0,4}(due|next|coming up)|due (\\w+ ){0,4}(service|maintenance)',
  '(nachste\\w*|naxte\\w*) (\\w+ )?(\\w*service|inspektion|wartung|olwechsel|kundendienst)|(service|inspektion|wartung|olwechsel|kundendienst) (\\w+ ){0,4}(fallig|dran|an)',
  '(nastepn|kolejn|najblizsz)\\w* (\\w+ )?(serwis\\w*|przeglad\\w*|wymian\\w*)|(serwis|przeglad) (\\w+ ){0,3}(nastepn\\w*|kolejn\\w*|wypada)|kiedy (\\w+ ){0,3}(serwis|przeglad)',
  '(proxim|siguiente)\\w* (\\w+ )?(revision|servicio|mantenimiento|cambio de aceite)|cuando (\\w+ ){0,4}(revision|mantenimiento|cambio de aceite)|toca (\\w+ ){0,3}(revision|mantenimiento)',
])
/**
 * Tells whether the date belongs in the answer. It is separate from `nextService`, since "what
 * will the next service cost?" names the service without asking when.
 */
const asksWhen = /\b(when|wann|wonn|kiedy|cuando)\b/
/**
 * Finds a question for a price, but not whether it lies ahead: "what did the last service cost"
 * fits too. `serviceAhead` therefore also requires that `paidThen` does not match.
 */
export const priceAhead = anyOf([
  '(what|how much|whats) (\\w+ ){0,7}(costs?|set me back|run me|pay|price|charge)|price of',
  '(was|wos|wie ?viel|wie teuer) (\\w+ ){0,6}(kost\\w*|zahl\\w*|teuer|preis)|wie teuer',
  '(ile|jaki) (\\w+ ){0,5}(koszt\\w*|zaplac\\w*|wyjdzie|wyniesie|cena)|po ile',
  '(cuanto|que|precio) (\\w+ ){0,5}(cuesta\\w*|costar\\w*|vale|valen|sale|saldr\\w*|precio)|a cuanto',
])
/** These ask for what was paid. */
export const paidThen = anyOf([
  'did|last|(what|how much) (was|were)|have i|has it',
  'gekostet|letzte\\w*|hat|hab|habe|war|bezahlt',
  '(?<!\\b(?:bedzie|beda|bedzie mnie) )kosztowal[aoy]?|ostatni\\w*|zaplacil\\w*|byl[aoy]?',
  'costo|ultim[oa]|pague|fue|ha costado',
])
const asksSteps = anyOf([
  '(what|whats) (\\w+ ){0,5}(done|do|changed|included|involved|checked)( (then|there|at that|for (it|that)|on it|to it))?$',
  '(was|wos) (\\w+ ){0,5}(gemacht|machen|tun|getan|tauschen|getauscht|gewechselt|wechseln|gmocht|dazu)( (werden|wern|da|dann|dabei))*$',
  'co (\\w+ ){0,5}(zrobic|robic|wymienic|zrobienia|robi|wymienia|obejmuje)( (wtedy|przy nim|przy tym))?',
  'que (\\w+ ){0,5}(hacer(le)?|hace|hacen|cambiar(le)?|cambia|incluye|mirar)( (entonces|ahi|en ella))?$',
])

/** A follow-up says little beside what it asks. */
const mostWords = 9
/** "And what does a set of tires cost?" is about no service. */
const ofOthers: Topic[] = [
  ...(['setup', 'track', 'event', 'day', 'train', 'fuel', 'session', 'lap'] as const),
]

/**
 * Answers only if the question is about a coming service and asks for its price or its work.
 * Undefined in all other cases means that this answer doesn't apply. `last` is the text that a
 * short follow-up leans on; without it only a question that names the service itself can be
 * answered.
 */
export async function serviceAhead(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  last = '',
): Promise<Answer | undefined> {
  const said = plain(question.text).trim()
  const known = namesOf(records)
  const parsed = parseQuestion(known, question.text)
  const isNamed = nextService.test(said)
  // A follow-up counts only if `last` was about the next service, the question is short, and
  // nothing in it points elsewhere: no place, tires, other topic or part. "And what will it cost"
  // passes with its five words.
  const isMore =
    nextService.test(plain(last)) &&
    said.split(' ').length <= mostWords &&
    !parsed.named.place &&
    !ofTire.test(said) &&
    !ofOthers.some((topic) => topicsOf(parsed).has(topic)) &&
    !partKindsIn(question.text).length
  const isPrice = priceAhead.test(said) && !paidThen.test(said)
  const isOfSteps = asksSteps.test(said)
  // Also stops where the maintenance records can't be seen, before anything is read from them.
  if (!(isNamed || isMore) || !(isPrice || isOfSteps) || !records.sees('maintenance'))
    return undefined
  // A follow-up seldom repeats the motorcycle, so the names in `last` are taken over. If the
  // question names the service itself, it stands on its own and nothing is carried along.
  const ofBefore = isNamed ? {} : parseQuestion(known, last).named
  // The names in the question come last in the spread and so win over those from before.
  const scope = scopeOf(records, formatter, question, {
    ...parsed,
    named: { ...ofBefore, ...parsed.named },
  })
  // What is due is worked out for one motorcycle, so without one there is nothing to tell.
  const id = scope.related.motorcycle
  if (!id) return undefined
  const { text, type } = workAhead(records, formatter, id)
  // "what will the next brake service cost?", while the oil is due first
  const [named] = isNamed ? jobsMeant(topicsOf(parsed)) : []
  // A job named in the question goes before the one that is due first. In a follow-up `named`
  // stays undefined, and the work that is due decides.
  const job = named ?? type
  // `text` tells when the work that is due first comes up. If the question asks when another job
  // is due, that date would be wrong for it, so no answer is given here.
  if (job !== type && asksWhen.test(said)) return undefined
  const kind = job && kinds[job]
  // A follow-up doesn't get the date again; it asks only for the price or the work.
  const when = isNamed && asksWhen.test(said) ? text : ''
  // A type without an entry in `kinds`, or no type at all, gets the general list.
  const todo = isOfSteps ? formatter.say(kind?.steps ?? steps.other) : ''
  if (!isPrice) return { head: [when, todo].filter(Boolean).join(' '), isOfAll: true }
  // Rewrites the question as one for what the last job of this kind cost. For an oil change the
  // topics are "oilChange", "last" and "fee"; without a kind, "service" takes the first place.
  const topics = new Set<Topic>([kind?.topic ?? 'service', 'last', 'fee'])
  // The nuances and the time in the question belong to the service ahead. Left in, they would go
  // along into the search for the price of a past one.
  const ofLast = { ...scope, said: topics, nuances: new Set<never>(), past: undefined }
  const price = await jobPrices(records, formatter, ofLast)
  // A digit in the sentence is taken as the sign that a price was found. If the wording of
  // `jobPrices` for an unknown price ever held a number, this test would misread it.
  const isKnown = /\d/.test(price.head)
  const told = isKnown ? `${formatter.say(asLastTime)} ${price.head}` : price.head
  // The order is date, price, work, and empty parts are dropped so that no double spaces appear.
  // The facts of `jobPrices` are passed on only when there is no price.
  return {
    head: [when, told, todo].filter(Boolean).join(' '),
    facts: isKnown ? [] : price.facts,
    isOfAll: true,
  }
}
