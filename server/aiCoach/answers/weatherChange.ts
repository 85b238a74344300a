/** "Colder than in July, how many seconds does that cost?", "should I run other pressures for it?" */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { dateRangeText, type Scope } from '../questions/scope'
import { namesOnly } from '../questions/namesOnly'
import { type Topic, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { asSession } from './asSession'
import { isColdOutside } from './coldTrack'
import { wheels } from './pressureAnswers'
import { usualHot } from './pressureVerdict'
import { pressureAims } from './tirePressures'
import { quickest } from './sessionFigures'

/**
 * Turns a difference in air temperature into a comparison of lap times or into advice on tire
 * pressure. Messages are first matched against word lists in four languages: airForPressure and
 * pressureForChange yield 'colder', 'warmer' or undefined, asksCostOfWeather a yes or no.
 * costOfWeather sets the quickest dry lap of the latest day at a track against that of an earlier
 * range, while pressureAfterChange takes a direction and words the rule for it. Nothing is kept
 * between calls, so a follow-up such as "and by how much?" needs the message before it handed in
 * as last.
 */
const texts = {
  quicker: {
    en: '{where}: {now} on {day}, against {old} then ({past}), and you were {gap} quicker all the same ({lap} against {other}).',
    pl: '{where}: {now} ({day}) wobec {old} wtedy ({past}), a mimo to jazda była o {gap} szybsza ({lap} wobec {other}).',
    de: '{where}: {now} am {day}, gegen {old} damals ({past}), und du warst trotzdem {gap} schneller ({lap} gegen {other}).',
    es: '{where}: {now} el {day}, frente a {old} entonces ({past}), y aun así rodaste {gap} más rápido ({lap} frente a {other}).',
  },
  slower: {
    en: '{where}: {now} on {day}, against {old} then ({past}), and you were {gap} slower ({lap} against {other}).',
    pl: '{where}: {now} ({day}) wobec {old} wtedy ({past}), a jazda była o {gap} wolniejsza ({lap} wobec {other}).',
    de: '{where}: {now} am {day}, gegen {old} damals ({past}), und du warst {gap} langsamer ({lap} gegen {other}).',
    es: '{where}: {now} el {day}, frente a {old} entonces ({past}), y rodaste {gap} más lento ({lap} frente a {other}).',
  },
  alone: {
    en: 'What the weather alone costs can’t be told from your records.',
    pl: 'Ile kosztuje sama pogoda, tego nie widać w Twoich zapisach.',
    de: 'Was das Wetter allein kostet, verraten deine Aufzeichnungen nicht.',
    es: 'Lo que cuesta solo el tiempo que hace no se ve en tus registros.',
  },
  noAir: {
    en: 'no temperature recorded',
    pl: 'temperatury nie zapisano',
    de: 'keine Temperatur eingetragen',
    es: 'sin temperatura anotada',
  },
  colder: {
    en: 'The hot pressure stays the same{hot}. In colder air it rises less, so begin a little higher when cold, by about {least} to {most}.',
    pl: 'Ciśnienie na gorąco zostaje to samo{hot}. W chłodniejszym powietrzu rośnie mniej, więc na zimno zacznij trochę wyżej, o około {least} do {most}.',
    de: 'Der heiße Druck bleibt gleich{hot}. In kälterer Luft steigt er weniger, also fang kalt etwas höher an, um rund {least} bis {most}.',
    es: 'La presión en caliente sigue igual{hot}. Con aire más frío sube menos, así que empieza en frío un poco más alto, entre {least} y {most}.',
  },
  warmer: {
    en: 'The hot pressure stays the same{hot}. In warmer air it rises more, so begin a little lower when cold, by about {least} to {most}.',
    pl: 'Ciśnienie na gorąco zostaje to samo{hot}. W cieplejszym powietrzu rośnie bardziej, więc na zimno zacznij trochę niżej, o około {least} do {most}.',
    de: 'Der heiße Druck bleibt gleich{hot}. In wärmerer Luft steigt er stärker, also fang kalt etwas tiefer an, um rund {least} bis {most}.',
    es: 'La presión en caliente sigue igual{hot}. Con aire más cálido sube más, así que empieza en frío un poco más bajo, entre {least} y {most}.',
  },
  coldNow: {
    en: 'That makes {least} to {most} cold instead of {usual}.',
    pl: 'To daje na zimno od {least} do {most} zamiast {usual}.',
    de: 'Das macht kalt {least} bis {most} statt {usual}.',
    es: 'Eso da en frío de {least} a {most} en vez de {usual}.',
  },
  correct: {
    en: 'Measure right after the first session and correct by the difference.',
    pl: 'Zmierz zaraz po pierwszej sesji i skoryguj o różnicę.',
    de: 'Miss gleich nach der ersten Session und korrigiere um die Differenz.',
    es: 'Mide justo después de la primera tanda y corrige la diferencia.',
  },
} satisfies Record<string, Texts>

/**
 * One string per language, spelled without accents because airChanged tests them on plain(text).
 */
const colder = anyOf([
  'colder|cooler|chillier',
  'kalter|kuhler',
  'zimniej\\w*|chlodniej\\w*',
  '(mas|menos) (frio|fria|fresco|fresca)',
])
const warmer = anyOf([
  'warmer|hotter',
  'warmer|heisser',
  'cieplej\\w*|gorecej|goretsz\\w*',
  'mas (calor|caliente|caluros\\w*)',
])
const seconds = anyOf([
  'seconds?|secs?|tenths?|lap ?times?',
  'sekunden?|sek|zehntel|rundenzeit\\w*',
  'sekund\\w*|dziesiat\\w*',
  'segundos?|decimas?',
])
const costing = anyOf([
  'costs?|los(e|ing)|slower',
  'kost\\w*|verlier\\w*|langsamer',
  'koszt\\w*|trac\\w*|wolniej',
  'cuestan?|pierd\\w*|lent[oa]',
])
const other = anyOf([
  'different|change|adjust|other|more|less|higher|lower|up|down|same',
  'ander\\w*|ander[enst]+|anpassen|mehr|weniger|hoher|niedriger|rauf|runter|gleich\\w*',
  'inn\\w+|zmieni\\w*|wiecej|mniej|wyzsz\\w*|nizsz\\w*|podnies\\w*|obniz\\w*',
  'otr[ao]s?|cambi\\w*|distint\\w*|mas|menos|sub\\w+|baj\\w+|igual',
])

/**
 * Anchored at both ends: "and by how much more" matches, but "how much does it cost" does not, as
 * that sentence can stand without the message before it.
 */
const howMuch =
  /^(and |und |a |i |y )?((by )?how much|(um )?wie ?viel|(o )?ile|(en )?cuanto)( (more|less|mehr|weniger|wiecej|mniej|mas|menos|roughly|ungefahr|mniej wiecej))*$/

/**
 * In English a bare "cold" is not enough here, since a tire pressure can be cold as well; it takes
 * a neighbor such as "the" or "weather".
 */
const coldOut = anyOf([
  '(the|this|such|that) cold|cold (weather|days?|mornings?|conditions|air|outside)|freezing|frost|winter|chilly',
  '(der|dieser|solche[rn]?|so) (\\w+ )?kalte|kalte[mnrs]? (\\w+ )?(wetter|tag\\w*|morgen|luft)|frost|minusgrad\\w*|winter',
  'ziab|zimn(ic|o|ej|y|a)\\w*|mroz\\w*|zim(a|e|ie)|chlod\\w*',
  '(el|este|tanto|con|para) frio|helad\\w*|invierno',
])
const hotOut = anyOf([
  '(the|this|such|that) heat|hot (weather|days?|conditions|air|outside)|summer|(if|when) (it|its|it s|it is) (\\w+ )?hot',
  '(der|dieser|solche[rn]?|so) (\\w+ )?hitze|heisse[mnrs]? (\\w+ )?(wetter|tag\\w*|luft)|sommer|wenns (\\w+ )?heiss',
  'upal\\w*|(jak|gdy|jest) (\\w+ )?goraco|lato|latem',
  '(el|este|tanto|con|para) calor|verano',
])
const judged = anyOf([
  'ok|okay|fine|good|right|alright|enough|too (low|high|much|little)|works?|do',
  'ok|passt|gut|richtig|reicht|geht|zu (hoch|niedrig|viel|wenig)',
  'ok|dobr\\w*|pasuj\\w*|w porzadku|starczy|wystarczy|(za|zbyt) (nisk|wysok|mal|duz)\\w*|nada\\w*',
  'ok|bien|vale|sirve|correct[oa]|buen[oa]|va|suficiente|(muy|demasiad[oa]) (alt|baj|poc|much)\\w*',
])
/**
 * Needs the conjunction at the start and a word after it, as in "and if it's freezing?".
 */
const ifSo =
  /^(and |but |und |aber |a |i |ale |y |pero )?(if|when|wenns?|bei|jak|gdy|przy|si|cuando|con) /
/** What else such a question may name: "ok" and "today", but no setup and no tires. */
const besidePressure: Topic[] = [
  ...(['pressure', 'cold', 'hot', 'tooCold', 'temperature', 'weather', 'good', 'fit'] as const),
  ...(['amount', 'condition', 'day', 'today'] as const),
]

/** "Is 2.1 ok for cold weather?" */
const bar = /(?<![\d:.,])[12][.,]\d{1,2}(?![.,:]?\d)( bar)?/
/** "Which pressures work in the cold?" asks for figures. */
const asksFigure = anyOf([
  'what|which|how',
  'was|welche\\w*|wie',
  'jaki\\w*|ile|co',
  'que|cual\\w*|cuant\\w*',
])

/** "What pressure did I go out with?", "is that ok for cold weather?" */
export function airForPressure(text: string, last = '') {
  // The pressure figure is taken out first, so that its digits don't trip the check for digits
  // below. Just the first one goes: "is 2.1 or 2.2 ok" keeps a digit and is turned down. A lap
  // time like 1.45.3 doesn't pass as a pressure, because bar refuses a further separator and
  // digit.
  const said = plain(text.replace(bar, ' ')).trim()
  // After a question about pressure, "and if it's cold?" is understood without a word of judgment
  // such as "ok".
  const isOfIt = topicsIn(last).has('pressure') && ifSo.test(said)
  const isOfPressure = bar.test(text) || [last, text].some((one) => topicsIn(one).has('pressure'))
  // Outside such a follow-up the message must judge a pressure and not ask for one, so "which
  // pressures work in the cold?" fails. Any topic beyond besidePressure rules it out as well.
  const isMeant =
    isOfPressure &&
    (isOfIt || (judged.test(said) && !asksFigure.test(said))) &&
    namesOnly(topicsIn(text), besidePressure) &&
    !/\d/.test(said)
  const isCold = coldOut.test(said) || isColdOutside(said)
  // Equal flags mean that neither cold nor heat was named, or both were; no direction can be given
  // then.
  return !isMeant || isCold === hotOut.test(said) ? undefined : isCold ? 'colder' : 'warmer'
}

const airChanged = (text: string) => {
  const said = plain(text)
  // "Colder or warmer?" matches both lists and gives undefined, just like a message that matches
  // neither.
  return colder.test(said) === warmer.test(said)
    ? undefined
    : colder.test(said)
      ? 'colder'
      : 'warmer'
}

/** "How many seconds does the cold cost?", which is no price. */
export const asksCostOfWeather = (text: string) =>
  !!airChanged(text) && seconds.test(plain(text)) && costing.test(plain(text))

/** The latest day at a track against the time that a question names; undefined if there is nothing to compare. */
export function costOfWeather(
  records: RiderRecords,
  formatter: Formatter,
  { place, times }: Scope,
): Answer | undefined {
  // Renamed because seconds is already the word list above.
  const { say, day, lap, seconds: gapText, temperature } = formatter
  // Wet rides stay out, or the gap in lap time would show the rain rather than the temperature.
  const there = records.rides().filter((ride) => ride.trackId === place?.id && !ride.isWet)
  const lastDay =
    there
      .map((ride) => ride.day)
      .toSorted()
      .at(-1) ?? ''
  // "today" may be named, too
  const past = times.find(({ to }) => to < lastDay)
  // Without a dry ride here lastDay is empty, and as no text sorts before an empty one, past is
  // undefined too.
  if (!place || !past) return undefined
  const before = there.filter((ride) => ride.day >= past.from && ride.day <= past.to)
  const now = there.filter((ride) => ride.day === lastDay)
  const [best, then] = [quickest(now), quickest(before)]
  // The named range may hold no ride at this track, which leaves nothing to compare with.
  if (!best || !then || best.day === then.day) return undefined
  const recordings = records.recordings().map(asSession)
  // Gathers the air temperatures of all days in the given rides, from the rides and from
  // recordings made at this track on those days. The range therefore covers the whole period, not
  // just the day of the quickest lap.
  const airOf = (rides: Session[]) => {
    const days = new Set(rides.map((ride) => ride.day))
    const air = [...rides, ...recordings.filter((one) => one.trackId === place.id)].flatMap((one) =>
      days.has(one.day) ? (one.airTemperature ?? []) : [],
    )
    // The Set merges equal ends: 18 and 18 show as one value, 14 and 21 as a range. With no values
    // Math.min gives Infinity, hence the check of air.length before the range is used.
    const range = [...new Set([Math.min(...air), Math.max(...air)])]
    return air.length ? range.map(temperature).join(' – ') : say(texts.noAir)
  }
  // Latest minus earlier, so a positive gap means slower: 102 against 101 gives 1 and picks the
  // slower text.
  const gap = best.bestLapTime - then.bestLapTime
  return {
    head: say(gap > 0 ? texts.slower : texts.quicker, {
      where: place.name,
      now: airOf(now),
      day: day(best.day),
      old: airOf(before),
      past: dateRangeText(past, formatter),
      gap: gapText(gap),
      lap: lap(best.bestLapTime),
      other: lap(then.bestLapTime),
    }),
    facts: [say(texts.alone)],
  }
}

/** Which way the air changed, if a message asks for other pressures; the question before it may have told. */
export function pressureForChange(text: string, last = ''): 'colder' | 'warmer' | undefined {
  const said = plain(text)
  // A decimal figure such as 2.1 keeps the message out of here; airForPressure is the one that
  // accepts it.
  const isAsked = topicsIn(text).has('pressure') && other.test(said) && !/\d[.,]\d/.test(text)
  // "and by how much?"
  if (howMuch.test(said.trim()) && last) return pressureForChange(last)
  // The direction in the message itself wins over the one in the message before.
  return isAsked ? (airChanged(text) ?? airChanged(last)) : undefined
}

/** By so much the cold pressure changes with the air, in bar. */
const [leastStep, mostStep] = [0.05, 0.1]

/**
 * Gives the general rule for the hot pressure and, if a cold aim is known for the tire, the new
 * cold range as well. Without a matching tire the rule names both wheels, as far as their usual
 * hot pressures are known.
 */
export function pressureAfterChange(
  records: RiderRecords,
  { say, pressure, list }: Formatter,
  { air, tireId }: { air: 'colder' | 'warmer'; tireId?: string },
): Answer {
  const tire = records.tires().find(({ id }) => id === tireId)
  const end = tire?.orientation
  const begun = tire && pressureAims(records, tire)?.cold
  // Ordered so that the lower pressure comes first either way: from 2.1, colder gives 2.15 to 2.2
  // and warmer 2.0 to 2.05.
  const steps = air === 'colder' ? [leastStep, mostStep] : [-mostStep, -leastStep]
  const [least = '', most = ''] = steps.map((step) => pressure((begun ?? 0) + step))
  // Here least and most are whole pressures, whereas in the rule below they are the bare steps.
  // Without begun they would be steps from zero, so the sentence is dropped.
  const coldNow = begun ? say(texts.coldNow, { least, most, usual: pressure(begun) }) : ''
  const usual = wheels.flatMap(([wheel, cold, hot]) => {
    const isFront = cold === 'tirePressureIn'
    const bar = usualHot(records, hot, { isWet: false, id: '' })
    // With a known tire the other wheel is skipped; with no orientation both stay.
    const isOther = end && isFront !== (end === 'Front')
    return bar === undefined || isOther ? [] : `${say(wheel)} ${pressure(bar)}`
  })
  // The steps go in without a sign, because the chosen text already says higher or lower.
  const rule = say(texts[air], {
    hot: usual.length ? ` (${list(usual)})` : '',
    least: pressure(leastStep),
    most: pressure(mostStep),
  })
  return {
    head: [rule, coldNow].filter(Boolean).join(' '),
    next: say(texts.correct),
  }
}
