/*
 * Answers questions about a single tire: its life, use, price and replacement, its pressures, the
 * air it works in and how it compares with others. The handlers look the tire up by its id first,
 * which ends in a refusal if there is none, and then draw on the rider's tires and rides. Life and
 * verdicts rest on tireState, which goes by the laps of earlier tires and turns to lap pace only
 * without them. Pressures and air temperatures pool the rides of all alike tires instead, since
 * one tire alone often has few.
 */
import type { Tire } from '@/contract/tires'
import { Refusal } from '../lib/refusal'
import type { Texts } from '../lib/language'
import { sharedTexts } from '../lib/sharedTexts'
import { officialTires } from '../tires/officialTires'
import type { RiderRecords } from './riderRecords'
import {
  averageOf,
  bandOf,
  byPace,
  clearest,
  closest,
  daysOf,
  isTimed,
  lagOf,
  mean,
  quickest,
  type Ride,
} from './rides'
import { plainly, type Speech } from './speech'
import { tireTexts as texts } from './tireTexts'
import { type Answering, bestText, rideText, words } from './wording'

/**
 * The ID in parentheses tells two tires of the same make and model apart. A missing compound
 * leaves no gap.
 */
export const tireName = ({ uniqueID, make, model, compound }: Tire) =>
  `${make} ${model}${compound ? ` ${compound}` : ''} (${uniqueID})`

/**
 * Throws instead of returning undefined, so the callers can use the tire without a check.
 */
function tireOf(records: RiderRecords, id: string) {
  const tire = records.tires().find((one) => one.id === id)
  if (!tire) throw new Refusal(404, sharedTexts.tireNotFound)
  return tire
}

/**
 * Either wheel counts, and a ride that has two of the given tires is still listed once.
 */
const ridesOn = (records: RiderRecords, ...ids: string[]) =>
  records
    .rides()
    .filter(
      ({ frontTireId, rearTireId }) =>
        ids.includes(frontTireId ?? '') || ids.includes(rearTireId ?? ''),
    )

/**
 * Make and model play no part: a rear slick is measured by all earlier rear slicks.
 */
const isSameKind = (one: Tire, other: Tire) =>
  one.orientation === other.orientation && one.type === other.type

/** How many laps the rider's retired tires of a kind had come to. */
function usualLaps(records: RiderRecords, tire: Tire) {
  // Tires retired without laps would pull the mean down, and a retired tire must not be its own
  // yardstick.
  const retired = records
    .tires()
    .filter(({ status, laps }) => status === 'Retired' && laps > 0)
    .filter((other) => isSameKind(other, tire) && other.id !== tire.id)
  // Undefined says that there is nothing to go by. Two retired tires with 120 and 151 laps give
  // 135.5, rounded to 136.
  return retired.length ? Math.round(mean(retired.map(({ laps }) => laps))) : undefined
}

/** By how much the last rides on a tire fell behind the first ones, measured by the rider's bests. */
function lagSince(records: RiderRecords, rides: Ride[]) {
  // Taken from all rides, not just those on this tire, so that a tire that was slow from its first
  // day is not compared with itself alone.
  const lags = lagOf(records.rides())
  // The sort by date must come before the slices below, which take the first and last entries for
  // the oldest and newest. Rides without a lag drop out.
  const timed = byPace(rides)
    .sort((one, other) => one.date.localeCompare(other.date))
    .flatMap(({ id }) => lags.get(id) ?? [])
  // Four are needed to keep the first two and the last two apart. Lags of 0.01, 0.02, 0.03 and
  // 0.05 give 0.04 - 0.015 = 0.025; above zero means slower than at first.
  return timed.length < 4 ? undefined : mean(timed.slice(-2)) - mean(timed.slice(0, 2))
}

/**
 * Zero without rides avoids a division by zero; callers that divide by the result have to check
 * for it.
 */
const lapsPerDay = (rides: Ride[]) =>
  rides.length
    ? rides.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0) / daysOf(rides).length
    : 0

/** How much life a tire has left, from the rider's earlier tires or from his pace on this one. */
export function tireState(records: RiderRecords, tire: Tire) {
  const rides = ridesOn(records, tire.id)
  const usual = usualLaps(records, tire)
  const lag = lagSince(records, rides)
  const left = usual === undefined ? undefined : usual - tire.laps
  // Known laps decide alone: with usual 140 and 150 laps run, left is -10 and the tire is worn,
  // however quick it still is. Only without them does a lag above 0.01 count as wear, and an
  // unknown lag does not.
  return { rides, usual, lag, left, isWorn: left !== undefined ? left <= 0 : (lag ?? 0) > 0.01 }
}

/**
 * Goes from the surest ground to the weakest: retired, then laps against earlier tires, then pace,
 * then too little to tell.
 */
function lifeHead(tire: Tire, state: ReturnType<typeof tireState>, { say, percent }: Speech) {
  const { usual, left, lag } = state
  const known = { tire: tireName(tire), laps: tire.laps }
  if (tire.status === 'Retired') return say(texts.retired, known)
  if (usual !== undefined && left !== undefined)
    return left <= 0 ? say(texts.worn, { ...known, usual }) : say(texts.good, { ...known, left })
  if (lag === undefined) return say(quickest(state.rides) ? texts.tooFew : texts.unridden, known)
  // The same limit as for isWorn in tireState. If only one of them changed, this sentence and the
  // verdict put before it could contradict each other.
  return lag > 0.01
    ? say(texts.slower, { ...known, lag: percent(lag, 1) })
    : say(texts.steady, known)
}

export const tireLife: Answering = (records, speech, { id }) => {
  const { say, number, day } = speech
  const tire = tireOf(records, id)
  const state = tireState(records, tire)
  const [event] = records.comingEvents()
  // Counts all of the rider's rides, on whatever tire, as his usual day.
  const perDay = lapsPerDay(records.rides())
  // With 100 laps left and 45 a day, the facts tell 2 full days. Bringing a new tire is advised
  // only for a booked event with a track and a date, when this one is worn or has less than one
  // such day left. An unknown remainder counts as endless there, so then wear alone decides.
  const { left } = state
  return {
    head: lifeHead(tire, state, speech),
    facts: [
      left === undefined && say(texts.noRetired),
      left !== undefined &&
        left > 0 &&
        perDay > 0 &&
        say(texts.perDay, { laps: number(perDay), days: Math.floor(left / perDay) }),
      bestText(quickest(state.rides), speech),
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

/** As the tire's own record counts it, with what it had run before. */
export const tireUsage: Answering = (records, speech, { id }) => {
  const { say, distance } = speech
  const tire = tireOf(records, id)
  const { usual } = tireState(records, tire)
  return {
    head: say(texts.usage, {
      tire: tireName(tire),
      laps: tire.laps,
      distance: distance(tire.distance),
    }),
    facts: [usual !== undefined && say(texts.usual, { usual })],
  }
}

export const tirePrice: Answering = (records, { say, number }, { id }) => {
  // Only null means that no price was entered; a price of 0 is told as one. Whole prices go
  // without decimals, others with two: 180, but 179.50.
  const tire = tireOf(records, id)
  const [name, price] = [tireName(tire), tire.purchasePrice]
  return {
    head:
      price === null
        ? say(texts.noPrice, { tire: name })
        : say(texts.price, { tire: name, price: number(price, price % 1 ? 2 : 0) }),
  }
}

/** Without earlier tires to go by it is unsure how long one lasts. */
type Verdicts = Record<'done' | 'nearly' | 'good' | 'unsure', Texts>

/** The same, after a plain yes or no. */
const judged =
  (verdicts: Verdicts): Answering =>
  async (records, speech, asked) => {
    const tire = tireOf(records, asked.id)
    const { isWorn, left } = tireState(records, tire)
    // A retired tire is done, whatever its laps say.
    const isDone = isWorn || tire.status === 'Retired'
    // Good means enough for one more usual day: 30 laps left at 45 a day is only "nearly". Without
    // earlier tires, just an unused tire is good.
    const isGood = left === undefined ? tire.laps === 0 : left >= lapsPerDay(records.rides())
    // The full answer on its life is reused, with the verdict set before its head. An Answering
    // may return a promise, hence the await.
    const life = await tireLife(records, speech, asked)
    const isUnsure = left === undefined && !isGood
    // The order matters: a tire that is worn by its pace has no known remainder either, and must
    // be told as done before it could pass for unsure.
    const verdict = speech.say(
      verdicts[isDone ? 'done' : isUnsure ? 'unsure' : isGood ? 'good' : 'nearly'],
    )
    return {
      ...life,
      head: `${verdict} ${life.head}`,
      facts: [!isDone && speech.say(texts.tread), ...(life.facts ?? [])],
    }
  }

/**
 * The states are the same as for stillGood, but the questions are opposite: "done" is a yes here
 * and a no there.
 */
export const shouldReplace = judged({
  done: texts.yes,
  nearly: texts.notYet,
  good: texts.no,
  unsure: texts.notYet,
})

/** Whether one may ride on with it. */
export const stillGood = judged({
  done: texts.no,
  nearly: texts.notForLong,
  good: texts.byItsLaps,
  unsure: texts.lookFirst,
})

/**
 * Matched by exact spelling. The catalogue may leave the compound out where the rider's tire has
 * null, so both are brought to null first. Callers have to cope with a tire that is not listed.
 */
const catalogued = ({ make, model, compound, orientation }: Tire) =>
  officialTires.find(
    (known) =>
      known.manufacturer === make &&
      known.model === model &&
      (known.compound ?? null) === compound &&
      known.orientation === orientation,
  )

/** All tires of one make, model and compound on the same wheel are one experience. */
const alike = (records: RiderRecords, tire: Tire) =>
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

export const bestPressures: Answering = (records, speech, { id }) => {
  const { say, pressure } = speech
  const tire = tireOf(records, id)
  const name = tireName(tire)
  const isFront = tire.orientation === 'Front'
  // Picks the fields of a ride for the wheel that the tire belongs to; as const keeps the names
  // exact, so they can index a ride below.
  const [cold, hot] = isFront
    ? (['tirePressureIn', 'tirePressureOut'] as const)
    : (['tirePressureRearIn', 'tirePressureRearOut'] as const)
  const lags = lagOf(records.rides())
  // The three rides closest to the rider's bests that have a hot pressure. One without a lag
  // counts as 1, which puts it behind the usual small lags.
  const quick = ridesOn(records, ...alike(records, tire))
    .filter((ride) => ride[hot] !== null && isTimed(ride))
    .sort((one, other) => (lags.get(one.id) ?? 1) - (lags.get(other.id) ?? 1))
    .slice(0, 3)
  const [warm, begun] = [averageOf(quick, hot), averageOf(quick, cold)]
  const { targetRunningPressureMin: from, targetRunningPressureMax: to } = catalogued(tire) ?? {}
  // Told only if the catalogue has both ends of the range.
  const window = from && to && say(texts.window, { from: pressure(from), to: pressure(to) })
  // No ride with a hot pressure was left, so the catalogue's range is all there is to tell.
  if (warm === undefined)
    return {
      head: say(texts.noPressures, { tire: name }),
      facts: [window || undefined],
      next: say(texts.enterHot, { tire: name }),
    }
  // The rows show the very rides that the averages come from. Their hot pressure cannot be null,
  // as the filter above dropped those without one.
  return {
    head:
      begun === undefined
        ? say(texts.pressures, { tire: name, hot: pressure(warm) })
        : say(texts.bothPressures, { tire: name, cold: pressure(begun), hot: pressure(warm) }),
    facts: [window || undefined],
    rows: [
      [say(words.track), say(words.best), say(texts.tire)],
      ...byPace(quick).map((ride) => [
        plainly(ride.track.name),
        plainly(rideText(ride, speech)),
        pressure(ride[hot]!),
      ]),
    ],
    next: say(texts.measure, { tire: name, hot: pressure(warm) }),
  }
}

export const compoundConditions: Answering = (records, speech, { id }) => {
  const { say, percent, temperature, temperatures } = speech
  const tire = tireOf(records, id)
  const name = tireName(tire)
  const ids = new Set(ridesOn(records, ...alike(records, tire)).map((ride) => ride.id))
  // All rides are handed over, but only those on alike tires get a band.
  const bands = closest(records.rides(), (ride) => (ids.has(ride.id) ? bandOf(ride) : undefined))
  const { trackTemperatureMin: from, trackTemperatureMax: to } = catalogued(tire) ?? {}
  const asphalt =
    from !== undefined &&
    to !== undefined &&
    say(texts.asphalt, { from: temperature(from), to: temperature(to) })
  // Two cases lack a clear band: some rides have one but too little stands out, or no ride has one
  // at all. Each has its own head, and both ask for the air temperature to be entered.
  const band = clearest(bands)
  if (!band && bands.length)
    return {
      head: say(texts.fewRides, { tire: name }),
      facts: [asphalt],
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
      [words.air, words.behind, words.sessions].map((word) => say(word)),
      ...bands.map(({ key, lag, rides }) => [
        temperatures(key),
        percent(lag, 1),
        String(rides.length),
      ]),
    ],
    next: say(texts.useAt, { air }),
  }
}

export const compareTires: Answering = (records, speech, { id }) => {
  const { say, number, percent } = speech
  const tire = tireOf(records, id)
  // At most five others for the same wheel that are still in use, in the order of the records. The
  // tire asked about comes first and is kept even if retired.
  const others = records
    .tires()
    .filter((other) => other.orientation === tire.orientation && !other.isArchived)
    .filter((other) => other.id !== id && other.status !== 'Retired')
    .slice(0, 5)
  const tires = [tire, ...others]
  const lags = lagOf(records.rides())
  const rivals = tires.filter(({ type }) => type === tire.type) // a rain tire is always the freshest
  // The list holds at least the tire itself, so reduce needs no start value. On equal laps the
  // earlier one stays, which favors the tire asked about.
  const freshest = rivals.reduce((few, other) => (other.laps < few.laps ? other : few))
  return {
    head: say(others.length ? texts.compared : texts.alone, { tire: tireName(tire) }),
    rows: [
      [texts.tire, words.laps, words.behind].map((word) => say(word)),
      ...tires.map((one) => {
        const rides = ridesOn(records, one.id)
        const own = rides.flatMap((ride) => lags.get(ride.id) ?? [])
        // A dash means never ridden; rides without any lag are told as too few.
        const lag = own.length ? percent(mean(own), 1) : rides.length ? say(words.tooFew) : '–'
        return [plainly(tireName(one)), number(one.laps), lag]
      }),
    ],
    next: say(rivals.length > 1 ? texts.freshest : texts.retire, { tire: tireName(freshest) }),
  }
}
