/** "Was the front or the rear too high?": the hot pressures of a ride beside the usual ones; no target is recorded. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { namesOnly } from '../questions/namesOnly'
import type { Scope } from '../questions/scope'
import { type Topic, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { asSession } from './asSession'
import { whenRidden } from './partOfDay'
import { noPressuresIn, rideToTell, wheels } from './pressureAnswers'
import { catalogued } from './tireRecords'

/**
 * Judges a hot pressure after the ride, in two ways. asksPressureVerdict recognises a question
 * without a number, and pressureVerdict answers it by comparing the ride with the median of other
 * rides in the same weather, adding what the rider's checklist and the catalogue say.
 * hotPressureJudged takes a number from the message itself and holds it against the catalogue
 * window of the tire on that ride. Both allow for the same gauge error. Both return undefined when
 * they have nothing to compare with, so a caller needs another answer ready.
 */
const texts = {
  usual: {
    en: 'It was as on your other rides. {where}, hot: {wheels}.',
    pl: 'Było tak jak podczas Twoich innych jazd. {where}, na gorąco: {wheels}.',
    de: 'Es war wie auf deinen anderen Fahrten. {where}, heiß: {wheels}.',
    es: 'Fue como en tus otras rodadas. {where}, en caliente: {wheels}.',
  },
  unusual: {
    en: 'It was not as on your other rides. {where}, hot: {wheels}.',
    pl: 'Było inaczej niż podczas Twoich innych jazd. {where}, na gorąco: {wheels}.',
    de: 'Es war anders als auf deinen anderen Fahrten. {where}, heiß: {wheels}.',
    es: 'No fue como en tus otras rodadas. {where}, en caliente: {wheels}.',
  },
  wheel: {
    en: '{wheel} {hot}, usually {usual}',
    pl: '{wheel} {hot}, zwykle {usual}',
    de: '{wheel} {hot}, sonst {usual}',
    es: '{wheel} {hot}, normalmente {usual}',
  },
  window: {
    en: 'The sample catalogue gives {tire} {from} to {to} hot',
    pl: 'Przykładowy katalog podaje dla {tire} od {from} do {to} na gorąco',
    de: 'Der Musterkatalog nennt für {tire} {from} bis {to} heiß',
    es: 'El catálogo de muestra indica para {tire} de {from} a {to} en caliente',
  },
  above: {
    en: '{degree}: {bar} is {gap} above the {from} to {to} hot that the sample catalogue gives for {tire}.',
    pl: '{degree}: {bar} to o {gap} więcej niż {from} do {to} na gorąco, które przykładowy katalog podaje dla {tire}.',
    de: '{degree}: {bar} sind {gap} mehr als die {from} bis {to} heiß, die der Musterkatalog für {tire} nennt.',
    es: '{degree}: {bar} son {gap} más que los {from} a {to} en caliente que indica el catálogo de muestra para {tire}.',
  },
  below: {
    en: '{degree}: {bar} is {gap} below the {from} to {to} hot that the sample catalogue gives for {tire}.',
    pl: '{degree}: {bar} to o {gap} mniej niż {from} do {to} na gorąco, które przykładowy katalog podaje dla {tire}.',
    de: '{degree}: {bar} sind {gap} weniger als die {from} bis {to} heiß, die der Musterkatalog für {tire} nennt.',
    es: '{degree}: {bar} son {gap} menos que los {from} a {to} en caliente que indica el catálogo de muestra para {tire}.',
  },
  within: {
    en: 'No, {bar} fits: the sample catalogue gives {tire} {from} to {to} hot.',
    pl: 'Nie, {bar} jest w porządku: przykładowy katalog podaje dla {tire} od {from} do {to} na gorąco.',
    de: 'Nein, {bar} passen: Der Musterkatalog nennt für {tire} {from} bis {to} heiß.',
    es: 'No, {bar} está bien: el catálogo de muestra indica para {tire} de {from} a {to} en caliente.',
  },
  slightlyHigh: {
    en: 'A little too high',
    pl: 'Trochę za dużo',
    de: 'Ein wenig zu viel',
    es: 'Un poco alta',
  },
  slightlyLow: {
    en: 'A little too low',
    pl: 'Trochę za mało',
    de: 'Ein wenig zu wenig',
    es: 'Un poco baja',
  },
  tooHigh: { en: 'Too high', pl: 'Za dużo', de: 'Zu viel', es: 'Demasiado alta' },
  tooLow: { en: 'Too low', pl: 'Za mało', de: 'Zu wenig', es: 'Demasiado baja' },
  gauges: {
    en: 'Two gauges may differ by as much',
    pl: 'O tyle mogą się różnić dwa manometry',
    de: 'So viel können zwei Messgeräte auseinanderliegen',
    es: 'Dos manómetros pueden diferir en eso',
  },
  listed: {
    en: 'On your checklist: {item}',
    pl: 'Na Twojej liście: {item}',
    de: 'Auf deiner Checkliste: {item}',
    es: 'En tu lista: {item}',
  },
  noTarget: {
    en: 'No target pressure is recorded: what counts is what the maker gives for the hot tire',
    pl: 'Docelowego ciśnienia nie zapisano: liczy się to, co producent podaje dla gorącej opony',
    de: 'Ein Zieldruck ist nicht eingetragen: Es zählt, was der Hersteller für den heißen Reifen angibt',
    es: 'No hay anotada una presión objetivo: cuenta lo que indica el fabricante para el neumático caliente',
  },
} satisfies Record<string, Texts>

/**
 * Words that ask for a judgement, including neutral ones such as "right" or "ok". They are written
 * without accents, so test them on text that went through plain().
 */
const tooMuch = anyOf([
  '(too )?(high|low)|too (much|little)|(right|alright|correct|ok|okay|good|fine|off|wrong)',
  '(zu )?(hoch|niedrig)|zu (viel|wenig|tief)|(richtig|gepasst|falsch|daneben|ok|okay)',
  'wysok\\w*|nisk\\w*|(za|zbyt) (duz\\w*|mal\\w*)|(dobre|zle|ok)',
  '(muy |demasiad[oa] )?(alt[oa]|baj[oa])|(mucha|poca|demasiada)|(bien|mal)',
])
/**
 * Past forms, which keep questions about what to set next from being taken for a verdict on a
 * ride.
 */
const then = anyOf([
  'was|were|did|had',
  'war|waren|hatte|bin|hat|haben',
  'byl[aoy]?|bylo|mial[ae]?m|jechal[ae]?m',
  'era|estaba|iba|llevaba|fue|tenia|estuvo',
])

/** "And the front?" */
const onlyEnds: Topic[] = ['front', 'rear', 'otherEnd', 'frontTire', 'rearTire']
const better = anyOf(['better', 'besser', 'lepi?ej|lepsz\\w*', 'mejor'])
/**
 * Longer messages are not taken for a follow-up, so "and what about the rear?" with its five words
 * still passes.
 */
const mostWords = 5

/** "Was it too high?", but not "is 2.4 too high?" */
export function asksPressureVerdict(text: string, last = ''): boolean {
  const said = plain(text)
  // A follow-up is short and names an end, or asks which was better, without bringing in a topic
  // of its own.
  const isMore =
    said.split(' ').length <= mostWords &&
    topicsIn(text).size > 0 &&
    namesOnly(topicsIn(text), onlyEnds) &&
    (better.test(said) || onlyEnds.some((end) => topicsIn(text).has(end)))
  // The earlier question is tested without one before it, so this looks back a single step: a
  // follow-up to a follow-up isn't recognised.
  if (isMore && last && asksPressureVerdict(last)) return true
  // The word for pressure may come from the message before, as in "was it too high?".
  const isOfPressure = topicsIn(text).has('pressure') || topicsIn(last).has('pressure')
  // A digit rules the question out even in the past tense: "was 2.4 too high?" is about that
  // number, not about the recorded ride.
  return isOfPressure && tooMuch.test(said) && then.test(said) && !/\d/.test(said)
}

/** Two gauges may differ by this much, in bar. */
const gaugeError = 0.055

/**
 * Takes the upper of the two middle values when their count is even: 1.9, 2.0, 2.1 and 2.2 give
 * 2.1. An empty list gives undefined, which callers of usualHot read as "nothing usual known".
 * toSorted leaves the given array alone.
 */
const middle = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]

/** What the hot pressure of a wheel is on other rides in such weather. */
export function usualHot(
  records: RiderRecords,
  hot: (typeof wheels)[number][2],
  { isWet, id }: Pick<Session, 'isWet' | 'id'>,
) {
  // Recordings are brought into the shape of sessions, so the same pressure field can be read from
  // both.
  const others = [...records.sessions(), ...records.recordings().map(asSession)]
  // Rides in the other weather are left out, as is the ride being judged, and a ride without this
  // pressure adds nothing. Track and motorcycle play no part.
  return middle(
    others.flatMap((one) => (one.id !== id && one.isWet === isWet ? (one[hot] ?? []) : [])),
  )
}

/** What the catalogue and the rider's own list say of the pressures of a ride. */
function targets(
  records: RiderRecords,
  { say, pressure }: Formatter,
  { ride, tireIds }: { ride: Session; tireIds: (string | null)[] },
) {
  // An id that is null or belongs to no known tire yields nothing, and neither does a tire for
  // which the catalogue lacks one of the two limits.
  const windows = tireIds.flatMap((id) => {
    const tire = records.tires().find((one) => one.id === id)
    const { targetRunningPressureMin: from, targetRunningPressureMax: to } =
      (tire && catalogued(tire)) ?? {}
    return tire && from && to
      ? say(texts.window, { tire: tire.uniqueID, from: pressure(from), to: pressure(to) })
      : []
  })
  // The first event at the same track whose days include the ride. Dates are compared as strings
  // by their first ten characters, which works only as long as they are written year first. An
  // event without an end lasts one day.
  const event = records
    .events()
    .find(
      ({ trackId, startDate, endDate }) =>
        trackId === ride.trackId &&
        (startDate ?? '').slice(0, 10) <= ride.day &&
        (endDate ?? startDate ?? '').slice(0, 10) >= ride.day,
    )
  // Only items about pressure that hold a decimal number are quoted: "tire pressure 2,1" is,
  // "check tire pressure" isn't.
  const listed = (event ? records.checklistOf(event.id) : [])
    .filter(({ name }) => topicsIn(name).has('pressure') && /\d[.,]\d/.test(name))
    .map(({ name }) => say(texts.listed, { item: name }))
  // The rider's own notes come before the catalogue, and the sentence about a missing target is
  // said only when both are silent.
  const all = [...listed, ...windows]
  return all.length ? all : [say(texts.noTarget)]
}

/** Undefined where no other ride tells what is usual. */
export function pressureVerdict(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Answer | undefined {
  const { say, pressure, list } = formatter
  const { ride, isOther, shown } = rideToTell(records, formatter, scope)
  if (!ride) return undefined
  const isOneEnd = scope.said.has('front') !== scope.said.has('rear')
  // The wheel is recognised by its cold field: tirePressureIn is the front. Without exactly one
  // named end, both wheels are told.
  const told = wheels
    .filter(([, cold]) => !isOneEnd || scope.said.has('front') === (cold === 'tirePressureIn'))
    .flatMap(([wheel, cold, hot]) => {
      // Passing the ride itself hands over its weather and its id, so it is never compared with
      // its own value.
      const usual = usualHot(records, hot, ride)
      // A wheel needs both a measured and a usual value. If one wheel lacks them, the other is
      // still told.
      return ride[hot] === null || usual === undefined
        ? []
        : { wheel: say(wheel), hot: ride[hot], usual, isFront: cold === 'tirePressureIn' }
    })
  if (!told.length) return undefined
  // One wheel beyond the gauge error makes the whole ride unusual. Against a usual 2.00, 2.05 is
  // still as usual and 2.06 is not.
  const isUsual = told.every(({ hot, usual }) => Math.abs(hot - usual) <= gaugeError)
  return {
    head: say(isUsual ? texts.usual : texts.unusual, {
      where: `${ride.track.name}, ${whenRidden(records, ride, formatter)}`,
      wheels: list(
        told.map(({ wheel, hot, usual }) =>
          say(texts.wheel, { wheel, hot: pressure(hot), usual: pressure(usual) }),
        ),
      ),
    }),
    facts: [
      isOther && shown && noPressuresIn(records, formatter, { scope, shown }),
      ...targets(records, formatter, {
        ride,
        tireIds: told.map(({ isFront }) => (isFront ? ride.frontTireId : ride.rearTireId)),
      }),
    ],
  }
}

/**
 * A value from 1.0 to 2.99 with one or two decimals, after a point or comma. The checks on both
 * sides keep it from matching inside something longer: neither "12.5" nor a lap time such as
 * "1:42.3" or "1.42.3" yields a pressure.
 */
const hotValue = /(?<![\d:.,])([12][.,]\d{1,2})(?![.,:]?\d)/
const judging = anyOf([
  'a lot|fine|ok|okay|too much',
  'viel|passt|ok',
  'duzo|malo|ok',
  'much[oa]|poc[oa]|pasad[oa]|bien',
])
/**
 * The catalogue window holds for the hot tire, so a message that speaks of a cold one must not be
 * judged by it.
 */
const coldly = anyOf(['cold|went out', 'kalt\\w*', 'zimn\\w*', 'fri[oa]|en frio'])

/** "The rear came in at 1.82, is that too much?": against what the catalogue gives for the tire of that ride. */
export function hotPressureJudged(
  records: RiderRecords,
  { say, pressure }: Formatter,
  { id, said }: Scope,
  message: string,
): Answer | undefined {
  const text = plain(message)
  // The number is read from the message as typed, with the comma turned into a point: "1,82"
  // becomes 1.82. Without a match this is NaN, which the check on bar below turns away.
  const bar = Number(hotValue.exec(message)?.[1]?.replace(',', '.'))
  const isOneEnd = said.has('front') !== said.has('rear')
  const isJudged = tooMuch.test(text) || judging.test(text)
  // One number can be held against one tire only, so the message has to name exactly one end.
  if (!bar || !isOneEnd || !isJudged || coldly.test(text)) return undefined
  const ride = records.rides().find((one) => one.id === id)
  const tireId = said.has('front') ? ride?.frontTireId : ride?.rearTireId
  const tire = records.tires().find((one) => one.id === tireId)
  const { targetRunningPressureMin: from, targetRunningPressureMax: to } =
    (tire && catalogued(tire)) ?? {}
  if (!tire || !from || !to) return undefined
  // How far the value lies outside the window; zero or less means inside. With 1.7 to 1.9, 1.82
  // gives -0.08 and fits, 1.94 gives 0.04 and is a little too high, 1.98 gives 0.08 and is too
  // high.
  const gap = Math.max(bar - to, from - bar)
  const isSmall = gap <= gaugeError
  // Also worked out for a value that fits, where it means nothing; the text for that case has no
  // place for it.
  const degree =
    bar > to
      ? isSmall
        ? texts.slightlyHigh
        : texts.tooHigh
      : isSmall
        ? texts.slightlyLow
        : texts.tooLow
  return {
    head: say(gap <= 0 ? texts.within : bar > to ? texts.above : texts.below, {
      degree: say(degree),
      bar: pressure(bar),
      gap: pressure(gap),
      from: pressure(from),
      to: pressure(to),
      tire: tire.uniqueID,
    }),
    facts: [gap > 0 && isSmall && say(texts.gauges)],
  }
}
