/** "How cold is it out there?": the latest that the rider measured today with its hour, as nothing tells what it is now. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { isOver, type Scope } from '../questions/scope'
import { namesOnly } from '../questions/namesOnly'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { eventAsked } from './eventAsked'
import { daysUntil } from './eventFigures'
import type { FigureAnswering } from './figureAnswers'
import type { Formatter } from '../formatter'
import { isWholeDay } from './rides'
import { weather } from './weatherAnswers'

/**
 * Recognizes questions about the warmth outside at this moment and answers them with the newest
 * temperature recorded today at one track. `asksAirNow` decides from the wording and the topics
 * whether a question belongs here. `airNow` then fetches the ordinary weather answer, settles on a
 * track and lets `measuredToday` look through recordings and sessions. A reading found there
 * becomes the head and the weather moves down to a fact; without one, the weather answer goes out
 * unchanged.
 */
const texts = {
  measured: {
    en: '{track}: at {hour} today you recorded {values}. What it is right now is not recorded.',
    pl: '{track}: dziś o {hour} zapisano {values}. Ile jest teraz, nie wiadomo.',
    de: '{track}: Heute um {hour} Uhr hast du {values} aufgezeichnet. Wie es jetzt gerade ist, ist nicht eingetragen.',
    es: '{track}: hoy a las {hour} registraste {values}. Lo que hace ahora mismo no está anotado.',
  },
  air: {
    en: '{value} in the air',
    pl: '{value} w powietrzu',
    de: '{value} in der Luft',
    es: '{value} en el aire',
  },
  asphalt: {
    en: '{value} on the asphalt',
    pl: '{value} na asfalcie',
    de: '{value} am Asphalt',
    es: '{value} en el asfalto',
  },
} satisfies Record<string, Texts>

/**
 * One pattern per language: English, German, Polish, Spanish. Words are spelled without accents or
 * umlauts, as in `cieplo`. The English alternative for a bare "temperature" is anchored at both
 * ends, so it takes "track temp right now" but no longer sentence that merely contains the word.
 */
const now = anyOf([
  'how (cold|hot|warm|chilly|freezing) (is|s) (it|the (air|track|asphalt|tarmac))|how many degrees|(what|whats)\\b.*\\b(temp(erature)?|degrees)|^(air |track )?temp(erature)?s?( (right )?now| today| outside| out there)*$|(is|s) it (\\w+ )?(cold|hot|warm|freezing) (out|outside|now|right now|today)',
  'wi[ea] (\\w+ )?(kalt|warm|heiss|frisch|hoass) (\\w+ )?(ist?|isch|isn|issn|hats|hat) ?(s|es|des|das|die|der)?|wi[ea] ?(viele?|vui) ?grad|temperatur|ist? (es|s|des) (\\w+ ){0,2}(kalt|warm|heiss)',
  'ile (\\w+ )?(jest )?stopni|jak (\\w+ )?(zimno|cieplo|goraco)|jaka (\\w+ )?temperatura|(jest|teraz) (\\w+ )?(zimno|cieplo|goraco)',
  '(que|q|cuanto|k) (\\w+ )?(frio|calor|temperatura)|(cuantos|que) grados|temperatura|hace (\\w+ )?(frio|calor)',
])
/** "How warm was it?", "how cold will it get?" */
const otherTime = anyOf([
  'was (it|the|that)|were|did|will|gonna|going to|usual\\w*|get|gets',
  'war|wars|hatte\\w*|wird\\w*|werden|gibts?|ublich\\w*|normal\\w*',
  'byl[aoy]?|bedzie|zwykle|zazwyczaj',
  'hizo|hacia|hara|va a|hubo|fue|suele|estaba|habra',
])
/**
 * The topics that `asksAirNow` hands to `namesOnly`. `as const` keeps the strings as literals, so
 * that they fit `Topic[]`.
 */
const ofAir: Topic[] = [
  ...(['temperature', 'hot', 'cold', 'weather', 'asphalt', 'here', 'track', 'event'] as const),
  ...(['day', 'today', 'details', 'tooCold', 'warmEnough', 'rate'] as const),
]

/** "Ahora mismo" is also "the last time". */
const ofRidden: Topic[] = ['last', 'rode']

/** Whether a question asks how warm it is now, and not how warm the tires should be. */
export const asksAirNow = ({ said, coming }: Scope, text: string) =>
  now.test(text) &&
  !otherTime.test(text) &&
  namesOnly(said, ofAir) &&
  (!coming || said.has('today'))

/** What was measured last today at one track. */
function measuredToday(records: RiderRecords, formatter: Formatter, trackId: string) {
  const { say, temperature } = formatter
  // Shared by both lists below. A recording without a track has `null` here, which equals no track
  // id, so it drops out.
  const isThen = (one: { trackId: string | null; day: string }) =>
    one.trackId === trackId && one.day === records.today
  // Without access to a kind of record its list is simply empty, and the other kind can still give
  // the answer.
  const recordings = records.sees('telemetry') ? records.recordings().filter(isThen) : []
  const sessions = records.sees('sessions') ? records.sessions().filter(isThen) : []
  // Both kinds are brought to one shape, sorted newest first, and only the first is kept. Checking
  // for a number instead of truthiness lets 0 °C count, and `??` keeps a recording that has only
  // the asphalt. With asphalt at 9:10 and a session with air at 11:40, the session wins and only
  // the air is told. Whole-day sessions are left out because the text names an hour.
  const [last] = [
    ...recordings.map(({ date, airTemperature: air, trackTemperature: asphalt }) => ({
      date,
      air,
      asphalt,
    })),
    ...sessions
      .filter((one) => !isWholeDay(one))
      .map(({ date, airTemperature: air }) => ({ date, air, asphalt: undefined })),
  ]
    .filter(({ air, asphalt }) => typeof (air ?? asphalt) === 'number')
    .toSorted((one, other) => other.date.localeCompare(one.date))
  const track = records.tracks().find(({ id }) => id === trackId)
  // The caller takes `undefined` as "nothing measured" and falls back to the weather.
  if (!last || !track) return undefined
  const { air, asphalt, date } = last
  // At least one value remains, as the filter above let through only entries with a number in one
  // of the two.
  const values = [
    typeof air === 'number' && say(texts.air, { value: temperature(air) }),
    typeof asphalt === 'number' && say(texts.asphalt, { value: temperature(asphalt) }),
  ].filter((value) => value !== false)
  return say(texts.measured, {
    track: track.name,
    hour: records.clocks().timeOf({ date, track }),
    values: formatter.list(values),
  })
}

export const airNow: FigureAnswering = async (records, formatter, scope) => {
  // A new set, so the caller's scope stays as it was. Both `weather` and `eventAsked` get the
  // reduced topics.
  const said = new Set([...scope.said].filter((topic) => !ofRidden.includes(topic)))
  const asked = { ...scope, said }
  // Needed in either case: as the whole answer, or for its head as a fact below the measurement.
  const usual = await weather(records, formatter, asked)
  const event = records.sees('events') ? eventAsked(records, asked) : undefined
  // on the page of another event, its own days are meant
  const isOther =
    scope.category === 'event' &&
    !!event &&
    (daysUntil(event, records.today) > 0 || isOver(event, records.today))
  // A place from the question goes before the track of the event, and that before the track of the
  // first ride in the list. A rider with none of these gets the weather answer.
  const trackId = scope.place?.id ?? event?.trackId ?? records.rides()[0]?.trackId
  const measured = isOther || !trackId ? undefined : measuredToday(records, formatter, trackId)
  return measured ? { head: measured, facts: [usual.head], isOfAll: true } : usual
}
