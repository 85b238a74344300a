import type { Session } from '@/contract/sessions'
import type { Tire } from '@/contract/tires'
import { Refusal } from '../../lib/refusal'
import type { Texts } from '../../lib/language'
import { sharedTexts } from '../../lib/sharedTexts'
import { officialTires } from '../../tires/officialTires'
import { riddenSince } from './riddenSince'
import type { RiderRecords } from '../riderRecords'
import {
  bandOf,
  byPace,
  clearest,
  closest,
  daysOf,
  isTimed,
  lagOf,
  mean,
  quickest,
} from './sessionFigures'
import { capitalized, plainly, type Formatter } from '../formatter'
import { tireTexts as texts } from './tireTexts'
import { nuancesIn } from '../questions/topics'
import { type Answering, bestText, saidIn, sessionText, words } from './answerParts'
import { asSession } from './asSession'

export const tireName = ({ uniqueID, make, model, compound }: Tire) =>
  `${make} ${model}${compound ? ` ${compound}` : ''} (${uniqueID})`

/** A sentence about a tire that follows another one about it. */
export const withoutName = (text: string, tire: Tire) =>
  capitalized(text.replace(`${plainly(tireName(tire))}: `, ''))

export function tireOf(records: RiderRecords, id: string) {
  const tire = records.tires().find((one) => one.id === id)
  if (!tire) throw new Refusal(404, sharedTexts.tireNotFound)
  return tire
}

const isOn =
  (ids: string[]) =>
  ({ frontTireId, rearTireId }: Session) =>
    ids.includes(frontTireId ?? '') || ids.includes(rearTireId ?? '')

export const sessionsOn = (records: RiderRecords, ...ids: string[]) =>
  records.sessions().filter(isOn(ids))

const ridesOn = (records: RiderRecords, ...ids: string[]) => records.rides().filter(isOn(ids))

export const isSameKind = (one: Tire, other: Tire) =>
  one.orientation === other.orientation && one.type === other.type

/** The average number of laps on the rider's retired tires of the same kind. */
function usualLaps(records: RiderRecords, tire: Tire) {
  const retired = records
    .tires()
    .filter(({ status, laps }) => status === 'Retired' && laps > 0)
    .filter((other) => isSameKind(other, tire) && other.id !== tire.id)
  return retired.length ? Math.round(mean(retired.map(({ laps }) => laps))) : undefined
}

/**
 * How much slower the rider was in the last two rides on a tire than in the first two, compared
 * with his best laps.
 */
function lagSince(records: RiderRecords, rides: Session[]) {
  const lags = lagOf(records.rides())
  const timed = byPace(rides)
    .sort((one, other) => one.date.localeCompare(other.date))
    .flatMap(({ id }) => lags.get(id) ?? [])
  return timed.length < 4 ? undefined : mean(timed.slice(-2)) - mean(timed.slice(0, 2))
}

const lapsPerDay = (sessions: Session[]) =>
  sessions.length
    ? sessions.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0) / daysOf(sessions).length
    : 0

/**
 * How much life a tire has left, estimated from the rider's retired tires or, if there are none,
 * from his lap times on this tire.
 */
export function tireState(records: RiderRecords, tire: Tire) {
  const sessions = sessionsOn(records, tire.id)
  const rides = ridesOn(records, tire.id)
  const usual = usualLaps(records, tire)
  const lag = lagSince(records, rides)
  const left = usual === undefined ? undefined : usual - tire.laps
  return {
    sessions,
    rides,
    usual,
    lag,
    left,
    isWorn: left !== undefined ? left <= 0 : (lag ?? 0) > 0.01,
  }
}

function lifeHead(tire: Tire, state: ReturnType<typeof tireState>, { say, percent }: Formatter) {
  const { usual, left, lag } = state
  const known = { tire: tireName(tire), laps: tire.laps }
  if (usual !== undefined && left !== undefined)
    return left <= 0 ? say(texts.worn, { ...known, usual }) : say(texts.good, { ...known, left })
  if (lag === undefined) return say(quickest(state.rides) ? texts.tooFew : texts.unridden, known)
  return lag > 0.01
    ? say(texts.slower, { ...known, lag: percent(lag, 1) })
    : say(texts.steady, known)
}

const lifeOf: Answering = (records, formatter, { id }) => {
  const { say, number, day } = formatter
  const tire = tireOf(records, id)
  const state = tireState(records, tire)
  const [event] = records.eventsToRide()
  const perDay = lapsPerDay(records.sessions())
  const { left } = state
  return {
    head: lifeHead(tire, state, formatter),
    facts: [
      left === undefined && say(texts.noRetired),
      left !== undefined &&
        left > 0 &&
        perDay > 0 &&
        say(texts.perDay, { laps: number(perDay), days: Math.floor(left / perDay) }),
      bestText(quickest(state.rides), formatter),
    ],
    next:
      event?.track &&
      event.startDate &&
      !event.isUnbooked &&
      (state.isWorn || (left ?? Infinity) < perDay)
        ? say(texts.bring, { track: event.track.name, day: day(event.startDate) })
        : say(texts.retire, { tire: tireName(tire) }),
  }
}

/** Why a tire has more laps than the sessions on it. */
export function lapsElsewhere({ laps }: Tire, sessions: Session[], { say }: Formatter) {
  const inSessions = sessions.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  if (laps > 0 && !inSessions) return say(texts.allElsewhere)
  return (
    laps > inSessions &&
    say(texts.elsewhere, { laps, inSessions, others: laps - inSessions, count: sessions.length })
  )
}

export function priceOf(tire: Tire, { say, money }: Formatter) {
  const { purchasePrice: price, currency } = tire
  return price === null
    ? say(texts.noPrice, { tire: tireName(tire) })
    : say(texts.price, { tire: tireName(tire), price: money(price, currency) })
}

/** "What did a lap on it cost me?" */
export function pricePerLap(tire: Tire, { say, money }: Formatter) {
  const { purchasePrice: price, currency, laps } = tire
  const amount = money(Math.round((100 * (price ?? 0)) / laps) / 100, currency)
  return price && laps ? say(texts.perLap, { tire: tireName(tire), amount }) : undefined
}

export const usageOf = (tire: Tire, { say, distance }: Formatter) =>
  say(texts.usage, {
    tire: tireName(tire),
    laps: tire.laps,
    distance: distance(tire.distance),
  })

/** All rides on a tire; undefined if it has laps that belong to none, because then nobody can count them. */
export function ridesCounted(records: RiderRecords, { id, laps }: Tire) {
  const rides = ridesOn(records, id)
  return rides.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0) < laps ? undefined : rides
}

/** The laps and distance of a tire, including its usage before it was entered. */
export const tireUsage: Answering = (records, formatter, { id, text, scope }) => {
  const { say } = formatter
  const tire = tireOf(records, id)
  const { usual, sessions } = tireState(records, tire)
  const usage = usageOf(tire, formatter)
  const said = saidIn({ id, text, scope, corners: [] })
  const isPriced = said.has('fee') || said.has('priced') || said.has('spent')
  const isOfHeat = (scope?.nuances ?? nuancesIn(text)).has('heatCycles')
  const rides = ridesCounted(records, tire)
  const known = { tire: tireName(tire), laps: tire.laps, rides: rides?.length ?? 0 }
  return {
    head: isOfHeat
      ? say(rides ? texts.noHeatCycles : texts.noHeatCyclesOrRides, known)
      : isPriced
        ? `${usage} ${withoutName(priceOf(tire, formatter), tire)}`
        : usage,
    facts: [
      isOfHeat && usage,
      lapsElsewhere(tire, sessions, formatter),
      usual !== undefined && say(texts.usual, { usual }),
    ],
  }
}

/** The possible verdicts on a tire. `unsure` is for riders without retired tires to compare with. */
type Verdicts = Record<'done' | 'nearly' | 'good' | 'unsure', Texts>

/** Answers a yes-or-no question about a tire: gives the verdict, then the same answer as `lifeOf`. */
const judged =
  (verdicts: Verdicts): Answering =>
  async (records, formatter, asked) => {
    const tire = tireOf(records, asked.id)
    const { isWorn, left } = tireState(records, tire)
    const isGood = left === undefined ? tire.laps === 0 : left >= lapsPerDay(records.sessions())
    const life = await lifeOf(records, formatter, asked)
    const isUnsure = left === undefined && !isGood
    const verdict = formatter.say(
      verdicts[isWorn ? 'done' : isUnsure ? 'unsure' : isGood ? 'good' : 'nearly'],
    )
    return {
      ...life,
      head: `${verdict} ${life.head}`,
      facts: [!isWorn && formatter.say(texts.tread), ...(life.facts ?? [])],
    }
  }

export const shouldReplace = judged({
  done: texts.yes,
  nearly: texts.notYet,
  good: texts.no,
  unsure: texts.lookFirst,
})

/** Whether the rider can continue to use the tire. */
export const stillGood = judged({
  done: texts.no,
  nearly: texts.notForLong,
  good: texts.byItsLaps,
  unsure: texts.lookFirst,
})

/** "How many laps are left?" asks for a figure, "will it last another day?" for yes or no. */
export const tireLife: Answering = (records, formatter, asked) => {
  const said = saidIn(asked)
  // without worn-out tires to compare with, there is no figure
  const isKnown = tireState(records, tireOf(records, asked.id)).left !== undefined
  const isFigure = said.has('count') || said.has('long') || said.has('far') || !said.has('endure')
  return isFigure && isKnown
    ? lifeOf(records, formatter, asked)
    : stillGood(records, formatter, asked)
}

export const catalogued = ({ make, model, compound, orientation }: Tire) =>
  officialTires.find(
    (known) =>
      known.manufacturer === make &&
      known.model === model &&
      (known.compound ?? null) === compound &&
      known.orientation === orientation,
  )

/**
 * The ids of all tires of the same make, model, compound and wheel. Their sessions are evaluated
 * together.
 */
export const alike = (records: RiderRecords, tire: Tire) =>
  records
    .tires()
    .filter(
      (other) =>
        isSameKind(other, tire) &&
        other.make === tire.make &&
        other.model === tire.model &&
        other.compound === tire.compound,
    )
    .map(({ id }) => id)

export const compoundConditions: Answering = (records, formatter, { id }) => {
  const { say, percent, temperature, temperatures } = formatter
  const tire = tireOf(records, id)
  const name = tireName(tire)
  const ids = new Set(ridesOn(records, ...alike(records, tire)).map((ride) => ride.id))
  const bands = closest(records.rides(), (session) =>
    ids.has(session.id) ? bandOf(session) : undefined,
  )
  const { trackTemperatureMin: from, trackTemperatureMax: to } = catalogued(tire) ?? {}
  const asphalt =
    from !== undefined &&
    to !== undefined &&
    say(texts.asphalt, { from: temperature(from), to: temperature(to) })
  const band = clearest(bands)
  const known = records
    .rides()
    .filter((session) => ids.has(session.id) && session.airTemperature !== null)
  if (!band && known.length)
    return {
      head: say(texts.fewSessions, { tire: name }),
      facts: [
        ...known
          .slice(0, 4)
          .map((session) =>
            plainly(
              [session.track.name, isTimed(session) && sessionText(session, formatter)]
                .filter(Boolean)
                .join(': '),
            ),
          ),
        asphalt,
      ],
      next: say(texts.enterAir, { tire: name }),
    }
  if (!band)
    return {
      head: say(texts.noAir, { tire: name, laps: tire.laps }),
      facts: [asphalt],
      next: say(texts.enterAir, { tire: name }),
    }
  const air = temperatures(band.key)
  return {
    head: say(texts.air, { tire: name, air }),
    facts: [asphalt],
    rows: [
      [words.air, words.behind, words.rides].map((word) => say(word)),
      ...bands.map(({ key, lag, sessions }) => [
        temperatures(key),
        percent(lag, 1),
        String(sessions.length),
      ]),
    ],
    next: say(texts.useAt, { air }),
  }
}

export const compareTires: Answering = (records, formatter, asked) => {
  const { id } = asked
  const { say, number, percent } = formatter
  const tire = tireOf(records, id)
  const others = records
    .tires()
    .filter((other) => other.orientation === tire.orientation && !other.isArchived)
    .filter((other) => other.id !== id && other.status !== 'Retired')
    .slice(0, 5)
  const lags = lagOf(records.rides())
  const tires = [tire, ...others].map((one) => {
    const sessions = ridesOn(records, one.id)
    const own = sessions.flatMap((session) => lags.get(session.id) ?? [])
    return { one, sessions, lag: own.length ? mean(own) : undefined }
  })
  // rain tires can't replace slicks
  const rivals = tires.filter(({ one }) => one.type === tire.type)
  const freshest = rivals.reduce((few, other) => (other.one.laps < few.one.laps ? other : few))
  const [first, second] = rivals
    .flatMap(({ one, lag }) => (lag === undefined ? [] : [{ one, lag }]))
    .toSorted((one, other) => one.lag - other.lag)
  const name = tireName(tire)
  const isRidden = tires[0]!.sessions.length > 0
  const unridden =
    !isRidden && say(tire.laps ? texts.neverTimed : texts.neverRidden, { tire: name })
  const best =
    first &&
    second &&
    say(texts.quickest, { tire: tireName(first.one), other: tireName(second.one) })
  // "on which tire was I quickest?" isn't about this one
  const isOfAll = !!best && saidIn(asked).has('which')
  return {
    head: !others.length
      ? say(texts.alone, { tire: name })
      : isOfAll
        ? best
        : [unridden, best].filter(Boolean).join(' ') || say(texts.compared, { tire: name }),
    facts: [isOfAll && unridden],
    rows: [
      [words.tire, words.laps, words.behind].map((word) => say(word)),
      ...tires.map(({ one, sessions, lag }) => [
        plainly(tireName(one)),
        number(one.laps),
        lag === undefined ? (sessions.length ? say(words.tooFew) : '–') : percent(lag, 1),
      ]),
    ],
    next: say(rivals.length > 1 ? texts.freshest : texts.retire, { tire: tireName(freshest.one) }),
  }
}

export const tireSince = riddenSince((records, id) => ({
  thing: tireName(tireOf(records, id)),
  sessions: [
    ...sessionsOn(records, id),
    ...records
      .recordings()
      .filter(({ frontTireId, rearTireId }) => frontTireId === id || rearTireId === id)
      .map(asSession),
  ].sort((one, other) => other.date.localeCompare(one.date)),
}))
