/** "Do any of my dates clash?": events and races of which the rider can only ride one. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { dateRangeText, type Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { calendarTexts } from './calendarTexts'
import { type Occasion, occasionsOf } from './occasions'

const texts = {
  some: {
    en: 'Yes: {pairs}.',
    pl: 'Tak: {pairs}.',
    de: 'Ja: {pairs}.',
    es: 'Sí: {pairs}.',
  },
  pair: {
    en: '{one} clashes with {other}',
    pl: '{one} pokrywa się z: {other}',
    de: '{one} überschneidet sich mit {other}',
    es: '{one} coincide con {other}',
  },
  none: {
    en: 'No, nothing in your calendar overlaps ({when}).',
    pl: 'Nie, w Twoim kalendarzu nic się nie pokrywa ({when}).',
    de: 'Nein, in deinem Kalender überschneidet sich nichts ({when}).',
    es: 'No, en tu calendario no coincide nada ({when}).',
  },
} satisfies Record<string, Texts>

/**
 * Tested on the text just as asksIfDatesClash receives it. The patterns have no accents, so the
 * caller has to pass text that is already plain, or "überschneiden" won't match.
 */
const clashing = anyOf([
  'clash\\w*|overlap\\w*|conflict\\w*|double ?book\\w*|(two|both|several) (\\w+ ){0,4}same (day|time|weekend)',
  'uberschneid\\w*|kollidier\\w*|kollision\\w*|doppelt (gebucht|belegt|verplant)|fallen (\\w+ ){0,3}zusammen|(zwei|beide) (\\w+ ){0,5}(selben|gleichen) (tag|zeit|wochenende)',
  'kolid\\w+|koliz\\w+|pokryw\\w+|naklada\\w*|(dwa|dwie|dwoch) (\\w+ ){0,5}(tego samego dnia|tym samym czasie|ten sam (dzien|weekend))',
  'coincid\\w*|choca\\w*|solap\\w+|se (me )?pisan|dos (\\w+ ){0,5}mism[oa] (dia|fin|tiempo|hora)',
])
const severalDates = anyOf([
  'dates|events|bookings|races|track ?days|calendar|diary|schedule',
  'termine\\w*|events|trackdays|rennen|kalender|buchungen',
  'termin(y|ow)|wydarze\\w+|wyscigi|zawody|kalendarz\\w*|plany',
  'fechas|eventos|carreras|rodadas|calendario|agenda',
])
/**
 * Much looser words, down to a bare "i". They count only beside a clashing word and in the
 * category progress, where no single event is the subject.
 */
const anything = anyOf([
  'anything|something|weekend|(a|any) (clash|conflict|overlap)|clashes|conflicts|i',
  'was|etwas|wochenende|ich',
  'cos|weekend\\w*|jakas|jakies',
  'algo|fin de semana|alguna',
])

/** On the page of an event, "does anything clash with it?" is about that one. */
export const asksIfDatesClash = ({ category }: Pick<Scope, 'category'>, text: string) =>
  clashing.test(text) &&
  (severalDates.test(text) || (category === 'progress' && anything.test(text)))

/** A race can be ridden beside a track day at the same track, but not beside another race at the same hour. */
function isClash(one: Occasion, other: Occasion) {
  // Both ends are inclusive: an event that ends on the day another begins overlaps with it.
  if (one.from > other.to || other.from > one.to) return false
  const [first, second] = [one.race, other.race]
  // Two races at different places clash as soon as their days overlap. At the same place their own
  // start and end decide, so a morning race and an afternoon race there don't clash.
  if (first && second)
    return (
      first.place?.id !== second.place?.id ||
      (first.startDate <= second.until && second.startDate <= first.until)
    )
  // The place of a race comes first, then the track of the event. If neither is known this is
  // undefined, which differs from any known place.
  const placeOf = ({ race, event }: Occasion) => race?.place?.id ?? event?.trackId
  // Two events without a race clash even at one track. A race and an event clash only if their
  // places differ, and two unknown places count as the same.
  return (!first && !second) || placeOf(one) !== placeOf(other)
}

export function datesClashing(
  records: RiderRecords,
  formatter: Formatter,
  { coming }: Pick<Scope, 'coming'>,
): Answer {
  const { say, day } = formatter
  const nameOf = ({ race, name, from: then }: Occasion) =>
    race ? `${race.title} (${day(then)})` : name
  // Without a time asked about, the search starts today and has no end.
  const [from, to] = [coming?.from ?? records.today, coming?.to]
  const now = records.now.toISOString()
  // Occasions with neither event nor race drop out, and so does a race that has already ended
  // today. One without a race compares now with itself and passes.
  const ahead = occasionsOf(records, formatter).filter(
    ({ event, race, ...days }) =>
      (event ?? race) && days.to >= from && (!to || days.from <= to) && (race?.until ?? now) >= now,
  )
  // Each occasion is compared only with those after it, so a pair is told once and nothing clashes
  // with itself. Three that all overlap give three pairs.
  const pairs = ahead.flatMap((one, at) =>
    ahead
      .slice(at + 1)
      .filter((other) => isClash(one, other))
      .map((other) => say(texts.pair, { one: nameOf(one), other: nameOf(other) })),
  )
  const when = coming ? dateRangeText(coming, formatter) : say(calendarTexts.ahead)
  return {
    head: pairs.length ? say(texts.some, { pairs: pairs.join('; ') }) : say(texts.none, { when }),
    isOfAll: true,
  }
}
