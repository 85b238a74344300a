/** Which pressures a tire runs best with. */

import { anyOf } from '../questions/askingHow'
import type { Tire } from '@/contract/tires'
import { convertPressure } from '@/contract/units'
import { plain } from '../../lib/plainText'
import { isRainTire } from '../../tires/isRainTire'
import type { Answer } from '../answer'
import { type Answering, sessionText, words } from './answerParts'
import { isColdOutside } from './coldTrack'
import { asSession } from './asSession'
import { figureTexts } from './figureTexts'
import { pressuresOnTire } from './pressuresWith'
import { capitalized, type Formatter, plainly, withoutYesOrNo } from '../formatter'
import { topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { averageOf, byPace, isDuring, isTimed, lagOf } from './sessionFigures'
import { alike, catalogued, isSameKind, sessionsOn, tireName, tireOf } from './tireRecords'
import { isOfSomeRides } from './tireRides'
import { tireTexts as texts } from './tireTexts'

const pressureFields = (tire: Tire) =>
  tire.orientation === 'Front'
    ? (['tirePressureIn', 'tirePressureOut'] as const)
    : (['tirePressureRearIn', 'tirePressureRearOut'] as const)

/** The average pressures of the quickest sessions on some tires of one wheel. */
function quickPressures(records: RiderRecords, tire: Tire, ids: string[]) {
  const [cold, hot] = pressureFields(tire)
  const lags = lagOf([...records.sessions(), ...records.recordings().map(asSession)])
  const recorded = records
    .recordings()
    .filter(({ frontTireId, rearTireId }) =>
      ids.some((id) => id === frontTireId || id === rearTireId),
    )
  const entered = sessionsOn(records, ...ids).filter((session) => session[hot] !== null)
  const others = recorded.filter((one) => !entered.some((session) => isDuring(one, session)))
  const quick = [...entered, ...others.map(asSession)]
    .filter((session) => session[hot] !== null && isTimed(session))
    .sort((one, other) => (lags.get(one.id) ?? 1) - (lags.get(other.id) ?? 1))
    .slice(0, 3)
  return { quick, begun: averageOf(quick, cold), warm: averageOf(quick, hot) }
}

/** What a tire is usually ridden with, hot. */
export const hotPressureOf = (records: RiderRecords, tire: Tire) =>
  quickPressures(records, tire, alike(records, tire)).warm

/** What to aim at by the quickest sessions, hot within what the maker gives; undefined for a tire that was never measured. */
export function pressureAims(records: RiderRecords, tire: Tire) {
  const { begun, warm } = quickPressures(records, tire, alike(records, tire))
  const { targetRunningPressureMin: from, targetRunningPressureMax: to } = catalogued(tire) ?? {}
  return begun === undefined || warm === undefined
    ? undefined
    : { cold: begun, hot: Math.min(Math.max(warm, from ?? warm), to ?? warm) }
}

/** "Brennar Monsun (F1): 2.25 bar cold, 2.35 bar hot", or only its name. */
export function pressuresOf(records: RiderRecords, { say, pressure }: Formatter, tire: Tire) {
  const { begun, warm } = quickPressures(records, tire, [tire.id])
  const name = tireName(tire)
  return warm === undefined || begun === undefined
    ? plainly(name)
    : say(texts.bothPressures, { tire: name, cold: pressure(begun), hot: pressure(warm) })
}

/** Pressures for rain are those of a rain tire: a slick has none. */
export function rainPressures(records: RiderRecords, formatter: Formatter, tire: Tire): Answer {
  const { say } = formatter
  const rain = records
    .tires()
    .filter(({ status, orientation }) => status !== 'Retired' && orientation === tire.orientation)
    .filter(isRainTire)
  return {
    isWarning: true,
    head: say(texts.neverInRain, { tire: tireName(tire) }),
    facts: rain.map((one) => pressuresOf(records, formatter, one)),
  }
}

/** Two gauges may differ by this much, in bar. */
const gaugeError = 0.06

/** How far a pressure may lie from the rider's own before it is called wrong, in bar. */
const usualMargin = 0.15

/** A pressure that the question names, in bar: "1.2 bar" has become "1 2 bar" in its words. */
function pressureNamed(text: string) {
  const [, whole, tenths] = /\b([0-4]) (\d\d?)\b/.exec(text) ?? []
  // "0.1 bar" is a step from one pressure to another
  if (whole) return Number(whole) ? Number(`${whole}.${tenths}`) : undefined
  const [, bar] = /\b([0-4]) (?:bar|atm)/.exec(text) ?? []
  if (bar) return Number(bar)
  const [, psi] = /\b(\d\d) psi\b/.exec(text) ?? []
  return psi ? convertPressure(Number(psi), 'psi', 'bar') : undefined
}

const tooMuch = anyOf([
  'too (low|high|little|much)',
  'zu (wenig|viel|niedrig|hoch|tief)',
  '(za|zbyt) (malo|duzo|nisk\\w*|wysok\\w*)',
  '(muy|demasiad[oa]) ?(poc[oa]|baj[oa]|alt[oa]|much[oa])?',
])

/** Whether a named pressure is near one of the rider's own. */
function verdictOn(
  value: number,
  { own, highest = Infinity, asked }: { own: number[]; highest?: number; asked: string },
  { say, pressure }: Formatter,
) {
  const [least, most] = [Math.min(...own), Math.max(...own)]
  const text =
    value < least - usualMargin
      ? texts.tooLow
      : value > most + usualMargin
        ? texts.tooHigh
        : value > highest + gaugeError
          ? texts.nearButHigh
          : texts.asUsual
  const verdict = say(text, { value: pressure(value) })
  // "is 1.2 too low?" gets no "no"
  return tooMuch.test(plain(asked)) ? capitalized(withoutYesOrNo(verdict)) : verdict
}

/** "It says 2.5 hot, let some out?": a pressure beside the usual one in the same state, if they differ. */
function besideUsual(
  value: number,
  { begun, warm, asked }: { begun?: number; warm: number; asked: string },
  { say, pressure }: Formatter,
) {
  const said = topicsIn(asked)
  const isHot = said.has('hot')
  const usual = isHot ? warm : begun
  if (isHot === said.has('cold') || usual === undefined) return undefined
  const gap = value - usual
  if (Math.abs(gap) <= gaugeError) return undefined
  return say(gap > 0 ? texts.overUsual : texts.underUsual, {
    value: pressure(value),
    gap: pressure(Math.abs(gap)),
    usual: pressure(usual),
    state: say(isHot ? figureTexts.hot : figureTexts.cold),
  })
}

const suspected = anyOf([
  '(could|can|might|may) (it|that|this) be (due to |because of |down to |from )?(the |my )?(\\w+ )?pressures?',
  '(is|was) (it|that|this) (due to|because of|down to|from) (the |my )?(\\w+ )?pressures?',
  '(am|vom) (luft|reifen)?druck (liegen|kommen)',
  '(liegt|lag|liegts|kommt)( \\w+){0,2} (am|vom) (luft|reifen)?druck',
  '(puede|podria|pudo) ser (por |cosa de |culpa de )?(la )?presion',
  '(sera|es|fue) (por|culpa de|cosa de) (la )?presion',
  '(moze|mogl[oay])( to| byc| przez| od| wina){0,3} cisnieni\\w*',
  'to (przez|od|wina|kwestia) cisnieni\\w*',
])

/** Whether a message asks if the pressure is to blame for a problem. */
export const suspectsPressure = (text: string) => suspected.test(plain(text))

/** "Could it be the pressure?": the latest one beside the usual one. */
function asCause(
  records: RiderRecords,
  { say, pressure, day }: Formatter,
  { tire, warm }: { tire: Tire; warm: number },
) {
  const [, hot] = pressureFields(tire)
  const recorded = records
    .recordings()
    .filter(({ frontTireId, rearTireId }) => [frontTireId, rearTireId].includes(tire.id))
  const last = [...sessionsOn(records, tire.id), ...recorded.map(asSession)]
    .toSorted((one, other) => other.date.localeCompare(one.date))
    .find((session) => session[hot] !== null)
  if (!last) return undefined
  const value = last[hot]!
  const { targetRunningPressureMin: from, targetRunningPressureMax: to } = catalogued(tire) ?? {}
  const isCatalogued = !!from && !!to
  const [least, most] = isCatalogued
    ? [from - gaugeError, to + gaugeError]
    : [warm - usualMargin, warm + usualMargin]
  const text =
    value < least ? texts.perhapsLow : value > most ? texts.perhapsHigh : texts.hardlyPressure
  return say(text, {
    hot: pressure(value),
    where: `${last.track.name}, ${day(last.day)}`,
    usual: isCatalogued ? `${pressure(from)} – ${pressure(to)}` : pressure(warm),
  })
}

/** "What do I put in before I go out?" looks back at no ride. */
const beforeRiding = anyOf([
  'before (i|we|you|going|riding|heading|the (next|first))',
  'bevor (ich|i|ma|man|wir)|vorm (fahren|rausfahren)|vor (dem|der) (fahren|rausfahren|nachsten|ersten)',
  'zanim|przed (jazda|wyjazdem|sesja|pierwsza)',
  'antes de( que)? (\\w+ )?(salir|salgo|salga|rodar|entrar|entre|la (primera|proxima))',
])

export const bestPressures = ((records, formatter, asked) => {
  const { say, pressure } = formatter
  const message = plain(asked.message ?? asked.text)
  const said = new Set(asked.scope?.said)
  if (beforeRiding.test(message)) said.delete('last')
  const scope = asked.scope && { ...asked.scope, said }
  const tire = tireOf(records, asked.id)
  if (scope && isOfSomeRides(scope)) return pressuresOnTire(records, formatter, { scope, tire })
  const name = tireName(tire)
  const [, hot] = pressureFields(tire)
  const { quick, begun, warm } = quickPressures(records, tire, alike(records, tire))
  const { targetRunningPressureMin: from, targetRunningPressureMax: to } = catalogued(tire) ?? {}
  const window = from && to && say(texts.window, { from: pressure(from), to: pressure(to) })
  const value = pressureNamed(asked.text)
  // a tire that was never ridden has none of its own
  const isOwn = quickPressures(records, tire, [tire.id]).warm !== undefined
  if (warm === undefined || !isOwn) {
    const similar = similarPressures(records, tire)
    const verdict =
      similar && value
        ? verdictOn(
            value,
            { own: [similar.begun, similar.warm], highest: to ?? undefined, asked: asked.text },
            formatter,
          )
        : ''
    const ofSimilar =
      similar &&
      say(texts.bothPressures, {
        tire: similar.name,
        cold: pressure(similar.begun),
        hot: pressure(similar.warm),
      })
    return {
      head: [verdict, say(texts.noPressures, { tire: name }), ofSimilar].filter(Boolean).join(' '),
      facts: [window || undefined],
      next: say(texts.enterHot, { tire: name }),
    }
  }
  const aim = Math.min(Math.max(warm, from ?? warm), to ?? warm)
  const told =
    begun === undefined
      ? say(texts.pressures, { tire: name, hot: pressure(warm) })
      : say(texts.bothPressures, { tire: name, cold: pressure(begun), hot: pressure(warm) })
  const verdict =
    value &&
    (besideUsual(value, { begun, warm, asked: message }, formatter) ??
      verdictOn(
        value,
        { own: [begun ?? warm, warm], highest: to ?? undefined, asked: asked.text },
        formatter,
      ))
  const cause =
    !value && suspectsPressure(asked.message ?? asked.text)
      ? asCause(records, formatter, { tire, warm })
      : undefined
  return {
    head: cause ?? (verdict ? `${verdict} ${told}` : told),
    facts: [
      cause && told,
      window || undefined,
      isColdOutside(plain(asked.message ?? asked.text)) && say(texts.inTheCold),
    ],
    rows: [
      [words.track, words.best, texts.hotPressure].map((word) => say(word)),
      ...byPace(quick).map((session) => [
        plainly(session.track.name),
        plainly(sessionText(session, formatter)),
        pressure(session[hot]!),
      ]),
    ],
    // the rider's own pressure may lie outside of what the tire is made for
    next: say(aim === warm ? texts.measure : texts.measureWithin, {
      tire: name,
      own: pressure(warm),
      hot: pressure(aim),
    }),
  }
}) satisfies Answering

/** "And hot, how much should it be?" */
export const hotPressureAimed: Answering = (records, formatter, asked) => {
  const { say, pressure } = formatter
  const tire = tireOf(records, asked.id)
  const { warm } = quickPressures(records, tire, [tire.id])
  if (warm === undefined) return bestPressures(records, formatter, asked)
  const { targetRunningPressureMin: from, targetRunningPressureMax: to } = catalogued(tire) ?? {}
  const aim = Math.min(Math.max(warm, from ?? warm), to ?? warm)
  return {
    head: say(texts.aimHot, { tire: tireName(tire), hot: pressure(aim) }),
    facts: [
      say(texts.pressures, { tire: tireName(tire), hot: pressure(warm) }),
      !!from && !!to && say(texts.window, { from: pressure(from), to: pressure(to) }),
    ],
  }
}

/** What another tire of the same kind ran, for one that has no pressures of its own. */
const similarPressures = (records: RiderRecords, tire: Tire) =>
  records
    .tires()
    .filter((one) => isSameKind(one, tire) && one.id !== tire.id)
    .flatMap((one) => {
      const { begun, warm } = quickPressures(records, one, [one.id])
      return begun === undefined || warm === undefined ? [] : { name: tireName(one), begun, warm }
    })[0]
