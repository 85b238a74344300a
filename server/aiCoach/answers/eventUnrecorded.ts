/** What riders ask about a track day that no record holds: each is said to be unknown by its name. */

import type { Event } from '@/contract/events'
import { isOver, type Scope } from '../questions/scope'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { plannedLitres } from '../fuelAsked'
import { anyOf } from '../questions/askingHow'
import { nuancesIn, topicsIn } from '../questions/topics'
import {
  asksEmergencyContact,
  asksFuelBought,
  asksFuelThere,
  asksLatestArrival,
  asksLodging,
  asksMealTime,
  asksWhoShares,
  bookingNumber,
  budget,
  eaten,
  tellsEmergency,
  wifi,
} from '../questions/unrecordedWords'
import type { RiderRecords } from '../riderRecords'
import { calendarTexts } from './calendarTexts'
import { asPlanned, eventAsked } from './eventAsked'
import { onDaysNamed } from './eventFigures'
import { priceOf } from './eventPrices'
import { eventTexts } from './eventTexts'
import { type Thing, thingsAround } from './eventThings'
import type { FigureAnswering } from './figureAnswers'
import { capitalized, type Formatter } from '../formatter'
import { hasClock, organizerToAsk, sentencesOf } from './infoText'
import { asksOwnNoise, ownNoise } from './ownNoise'
import { eventText } from './recordNames'
import { isForTeam, kmOf } from './rides'
import { asksWhenToLeave, whenToLeave } from './wayThere'

/** The fuel on the rider's list for an event to come. */
function fuelOnList(records: RiderRecords, { say, list }: Formatter, event: Event<string>) {
  // An empty list adds nothing when fuelThere spreads it, so a past event keeps just the estimate
  // from its rides.
  if (isOver(event, records.today)) return []
  // The usual checklist steps in when the event has no items at all. A list of its own that names
  // no fuel does not fall back to it, and then no fuel is mentioned.
  const own = records.checklistOf(event.id)
  const items = (own.length ? own : records.usualChecklist()).filter(({ name }) =>
    topicsIn(name).has('fuel'),
  )
  // Splits the fuel items by whether they are ticked off; a side without names should give an
  // empty text, which drops its fact below.
  const namesOf = (isDone: boolean) =>
    list(items.filter(({ isChecked }) => isChecked === isDone).map(({ name }) => name))
  const [open, done] = [namesOf(false), namesOf(true)]
  // Open items are worded differently when they come from the usual list, as nobody has put them
  // down for this event. Empty texts become false, the mark for a fact that is left out.
  return [
    open && say(own.length ? eventTexts.open : eventTexts.usualOpen, { items: open }),
    done && say(eventTexts.packed, { items: done }),
  ].map((fact) => fact || false)
}

const aboutLitres: Texts = {
  en: 'By the {distance} that you rode there, at {use} l/100 km: about {litres} litres',
  pl: 'Licząc przejechane tam {distance} przy {use} l/100 km: około {litres} l',
  de: 'Nach den {distance}, die du dort gefahren bist, bei {use} l/100 km: etwa {litres} Liter',
  es: 'Por los {distance} que rodaste allí, a {use} l/100 km: unos {litres} litros',
}

/** What the rides of an event are likely to have burned, beside the fuel on the rider's list. */
const fuelThere: NonNullable<Thing['facts']> = (records, formatter, event) => {
  const { say, number, distance } = formatter
  // Without access to the sessions there is no consumption to reckon with, and the estimate is
  // dropped while the fuel on the list is still told.
  const use = records.sees('sessions') ? plannedLitres(records) : undefined
  // Rides for the team are left out, so the litres stand for the rider's own laps. An event
  // without rides sums to 0 km.
  const km = records
    .rides()
    .filter((ride) => ride.eventId === event.id && !isForTeam(ride))
    .reduce((sum, ride) => sum + kmOf(ride), 0)
  // Rounded up to whole litres: 130 km at 7.5 l/100 km is 9.75, told as 10. The 0 for an unknown
  // consumption is not shown, because the check below drops the sentence.
  const known = { distance: distance(km), litres: Math.ceil(((use ?? 0) * km) / 100) }
  // A consumption of 7.5 keeps one decimal and 8 gets none. An unknown or zero consumption, or no
  // distance, leaves the estimate out.
  return [
    !!use && km > 0 && say(aboutLitres, { ...known, use: number(use, use % 1 ? 1 : 0) }),
    ...fuelOnList(records, formatter, event),
  ]
}

/** "Sign on until 8:00", but not "paddock opens at 7:00" */
const tellsLatest = (sentence: string) =>
  hasClock(sentence) &&
  /\b(until|till?|by|latest|bis|spatestens|najpozniej|hasta)\b/.test(plain(sentence))

/** "Did I get my money back?", but not "do I get it back if I cancel?" */
const gotBack = anyOf([
  '(did|have|has) (i|we|they|he|she) (\\w+ ){0,5}(back|refund\\w*)|(was|were|been) (i |we )?refunded',
  '(hab|habe|hob|haben) (\\w+ ){0,6}(zuruck ?(bekommen|gekriegt|gezahlt|uberwiesen)|erstattet)',
  '(dostal|odzyskal|zwrocil|oddal)\\w* (\\w+ ){0,4}(zwrot|pieniadze|kase|wpisowe)',
  '(devolvieron|reembolsaron|recupere|(han|he) (devuelto|reembolsado|recuperado))',
])

/**
 * The things from eventThings.ts are tried first, so a question that fits both lists gets their
 * answer. A new entry with broad patterns belongs behind the narrower ones.
 */
const things: Thing[] = [
  ...thingsAround,
  {
    text: {
      en: '{event}: whether you got money back is not recorded.',
      pl: '{event}: nie zapisano, czy pieniądze zostały zwrócone.',
      de: '{event}: Ob du Geld zurückbekommen hast, ist nicht eingetragen.',
      es: '{event}: no está anotado si te devolvieron dinero.',
    },
    isAsked: (text) => gotBack.test(text),
  },
  {
    text: {
      en: '{event}: by when you must be there is not recorded.',
      pl: '{event}: nie zapisano, do kiedy najpóźniej musisz tam być.',
      de: '{event}: Bis wann du spätestens da sein musst, ist nicht eingetragen.',
      es: '{event}: no está anotado a qué hora tienes que estar como muy tarde.',
    },
    isAsked: asksLatestArrival,
    inInfo: tellsLatest,
    isOrganized: true,
    // Reached when no sentence passed tellsLatest. Sentences with any time of day are then quoted
    // as a hint: "paddock opens at 7:00" names no latest arrival, but helps to judge it.
    facts(_, { say }, { info }) {
      const clocks = sentencesOf(info).filter(hasClock)
      return [clocks.length > 0 && say(calendarTexts.noted, { info: clocks.join('; ') })]
    },
  },
  {
    text: {
      en: 'No emergency contact is recorded. In an emergency, call 112.',
      pl: 'Nie zapisano kontaktu na wypadek nagłego zdarzenia. W nagłym wypadku dzwoń pod 112.',
      de: 'Kein Notfallkontakt ist eingetragen. Im Notfall: 112.',
      es: 'No hay ningún contacto de emergencia anotado. En una emergencia, llama al 112.',
    },
    isAsked: asksEmergencyContact,
    // A sentence found here replaces the whole text above, the number 112 included.
    inInfo: (sentence) => tellsEmergency.test(plain(sentence)),
  },
  {
    text: {
      en: '{event}: no place to stay is recorded.',
      pl: '{event}: nie zapisano noclegu.',
      de: '{event}: Keine Unterkunft ist eingetragen.',
      es: '{event}: no hay ningún alojamiento anotado.',
    },
    isAsked: asksLodging,
    // Relies on the nuances that questions are read with, so words for lodging are kept in one
    // place. The sentence goes in as written, without plain.
    inInfo: (sentence) => nuancesIn(sentence).has('lodging'),
  },
  {
    text: {
      en: '{event}: who shares your garage is not recorded.',
      pl: '{event}: nie zapisano, kto dzieli z Tobą boks.',
      de: '{event}: Mit wem du die Box teilst, ist nicht eingetragen.',
      es: '{event}: no está anotado con quién compartes el box.',
    },
    isAsked: asksWhoShares,
  },
  {
    text: {
      en: '{event}: no mealtimes are recorded.',
      pl: '{event}: godziny posiłków nie są zapisane.',
      de: '{event}: Keine Essenszeiten sind eingetragen.',
      es: '{event}: no hay horas de comidas anotadas.',
    },
    isAsked: asksMealTime,
    inInfo: (sentence) => nuancesIn(sentence).has('catering'),
    isOrganized: true,
  },
  {
    text: {
      en: '{event}: what you ate is not recorded.',
      pl: '{event}: posiłki nie są zapisane.',
      de: '{event}: Was du gegessen hast, ist nicht eingetragen.',
      es: '{event}: no está anotado lo que comiste.',
    },
    isAsked: (text) => eaten.test(text),
  },
  {
    text: {
      en: '{event}: how much fuel you bought and what it cost is not recorded.',
      pl: '{event}: nie zapisano, ile paliwa kupiono i ile kosztowało.',
      de: '{event}: Wie viel Sprit du gekauft hast und was er gekostet hat, ist nicht eingetragen.',
      es: '{event}: no está anotado cuánta gasolina compraste ni lo que costó.',
    },
    isAsked: asksFuelBought,
    facts: fuelThere,
  },
  {
    text: {
      en: '{event}: no budget is recorded.',
      pl: '{event}: nie zapisano budżetu.',
      de: '{event}: Kein Budget ist eingetragen.',
      es: '{event}: no hay ningún presupuesto anotado.',
    },
    isAsked: (text) => budget.test(text),
    // The fee is the nearest thing to a budget that is on record; for an event without a price
    // this says that no fee is noted.
    facts: (_, formatter, event) => [priceOf(event, formatter).head],
  },
  {
    text: {
      en: '{event}: no Wi-Fi password is recorded.',
      pl: '{event}: hasło do Wi-Fi nie jest zapisane.',
      de: '{event}: Kein WLAN-Passwort ist eingetragen.',
      es: '{event}: no hay ninguna clave del wifi anotada.',
    },
    isAsked: (text) => wifi.test(text),
    // The sentence that names the Wi-Fi is quoted whole, so a password written in it is told along
    // with it.
    inInfo: (sentence) => wifi.test(plain(sentence)),
    isOrganized: true,
  },
  {
    text: {
      en: '{event}: no booking number is recorded.',
      pl: '{event}: nie zapisano numeru rezerwacji.',
      de: '{event}: Keine Buchungsnummer ist eingetragen.',
      es: '{event}: no hay ningún número de reserva anotado.',
    },
    isAsked: (text) => bookingNumber.test(text),
    inInfo: (sentence) => bookingNumber.test(plain(sentence)),
  },
]

/**
 * Builds the answer for one thing, in this order: no access to events, then the info text, then
 * the admission that nothing is recorded.
 */
const toldOf =
  ({ text, advice, inInfo, isOrganized, facts }: Thing): FigureAnswering =>
  (records, formatter, scope) => {
    const { say } = formatter
    // Comes before any lookup, so that a rider who may not see events learns neither the name nor
    // the info text of one.
    if (!records.sees('events')) return { head: say(calendarTexts.closed) }
    // "where did I sleep in Poznań?" names no day
    const isOfAny = scope.category === 'progress' && !scope.past && !scope.coming
    // Without a day in the question, a general page settles on no event; the answer then names the
    // place, if there is one, and leaves out facts and organiser.
    const asked = isOfAny ? undefined : eventAsked(records, scope)
    const event = asked && asPlanned(records, asked)
    const name = event
      ? eventText(onDaysNamed(event, scope.coming), formatter)
      : (scope.places[0]?.name ?? '')
    // A thing without inInfo makes the test undefined, which filters out every sentence and leads
    // on to the text. No event counts as an empty info text.
    const info = sentencesOf(event?.info ?? null).filter((sentence) => inInfo?.(sentence))
    if (info.length)
      return {
        head: say(calendarTexts.info, { event: name, info: info.join('; ') }),
        isOfAll: true,
      }
    // False as well when no event is meant, so the advice is still given then.
    const isThen = !!event && isOver(event, records.today)
    // With no event and no place the name is empty and "{event}: no place to stay is recorded."
    // would start with ": ". That is cut off and the rest capitalized: "No place to stay is
    // recorded."
    return {
      head: [
        capitalized(say(text, { event: name }).replace(/^: /, '')),
        !isThen && advice && say(advice),
      ]
        .filter(Boolean)
        .join(' '),
      facts: event && facts?.(records, formatter, event),
      next: event && isOrganized ? organizerToAsk(records, formatter, event) : undefined,
      isOfAll: true,
    }
  }

/** "The latest I can turn up" and "or do I fill up before?" name no event that is over. */
const ofShown =
  (answer: FigureAnswering): FigureAnswering =>
  (records, formatter, { said, nuances, ...asked }) =>
    answer(records, formatter, {
      ...asked,
      said: new Set([...said].filter((one) => one !== 'last')),
      nuances: new Set([...nuances].filter((one) => one !== 'sessionBefore')),
    })

/**
 * Words that point to an earlier visit. They keep a question about fuel on that visit instead of
 * the event shown.
 */
const lastTime =
  /\b(last (time|year)|letztes? (mal|jahr)|ostatni\w*|(la )?ultima vez|ano pasado|zeszlym)\b/

/** The answer to a question about what no record of a track day holds. */
export function unrecordedOfEvent(scope: Scope, text: string): FigureAnswering | undefined {
  // Leaving and the bike's own noise have answers worked out elsewhere, so they are tested before
  // the things that are merely said to be unknown.
  if (asksWhenToLeave(text)) return ofShown(whenToLeave)
  if (asksOwnNoise(text)) return ownNoise
  const thing = things.find(({ isAsked }) => isAsked(text, scope))
  const told = thing && toldOf(thing)
  // The latest arrival drops "last" from the scope in any case, as the word belongs to "latest".
  // Fuel at the track drops it unless the text looks back: "was there fuel last time?" keeps it
  // and can reach the earlier event.
  const isOfShown = asksLatestArrival(text) || (asksFuelThere(text, scope) && !lastTime.test(text))
  // Undefined if no thing matched, which tells the caller that the question is not one of these.
  return told && isOfShown ? ofShown(told) : told
}
