/*
 * Answers what a rider asks about one of his sessions: how even his laps were, how it ranks, what
 * was on the motorcycle, what to adjust and what the air did. An answer looks up the ride by id
 * first, and those that need a lap time turn to a short reply when the ride has none. The rest
 * measure the ride against its rivals, the rides at the same track in the same weather sorted by
 * pace, whose first entry is taken as the rider's best there. The private adjust compares the ride
 * with that best and supplies the next step for three of the answers. Nothing is stored between
 * calls; each answer reads the records afresh.
 */
import type { Session } from '@/contract/sessions'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { changedSettings, complaintIn, remedyFor, symptomIn } from './handling'
import type { RiderNote } from './riderNotes'
import type { RiderRecords } from './riderRecords'
import {
  bandOf,
  byPace,
  clearest,
  closest,
  isTimed,
  lagOf,
  quickest,
  readLaps,
  type Ride,
  type TimedRide,
} from './rides'
import { notesOn } from './setupAnswers'
import { plainly, type Speech } from './speech'
import { airRows, cornerFacts, ridesAt, trackTips } from './trackAnswers'
import { sessionTexts as texts } from './sessionTexts'
import { tireName } from './tireAnswers'
import { type Answering, bestText, rideText, weatherWord, words } from './wording'

/**
 * An id that is not among the rider's own rides ends in a 404 refusal, so the answers below can
 * use the ride without checking for undefined.
 */
function rideOf(records: RiderRecords, id: string) {
  const ride = records.rides().find((one) => one.id === id)
  if (!ride) throw new Refusal(404, sharedTexts.sessionNotFound)
  return ride
}

/**
 * Stands in for the whole answer when isTimed fails. Ranks, gaps and shares of the best lap cannot
 * be worked out without a time, so callers return this before any of that.
 */
const untimed = ({ track, day }: Ride, speech: Speech) => ({
  head: speech.say(texts.noLaps, { track: track.name, day: speech.day(day) }),
  next: speech.say(texts.enter),
})

/** Rides at the same track in the same weather, the quickest first. */
const rivals = (records: RiderRecords, { trackId, isWet }: Ride) =>
  byPace(ridesAt(records, trackId).filter((other) => other.isWet === isWet))

/**
 * The placeholders that many of the texts share. Callers spread them first and add their own
 * figures after.
 */
const naming = (ride: Ride, speech: Speech) => ({
  track: ride.track.name,
  day: speech.day(ride.day),
  weather: weatherWord(ride, speech),
})

/**
 * The rank is the place in the sorted rivals plus one: the third quickest of eight reads as 3 of
 * 8. The ride has to be in that list itself, as a ride not found would give -1 + 1 = 0, so pass
 * only rides that isTimed has accepted.
 */
function rankHead(records: RiderRecords, ride: TimedRide, speech: Speech) {
  const all = rivals(records, ride)
  return speech.say(texts.best, {
    ...naming(ride, speech),
    lap: speech.lap(ride.bestLapTime),
    rank: all.findIndex(({ id }) => id === ride.id) + 1,
    count: all.length,
  })
}

/** How much quicker the rider has been here, unless this was it. */
function toBest(records: RiderRecords, ride: TimedRide, speech: Speech) {
  // An empty list and a ride that is itself the best both give undefined, so the gap below is
  // measured against another ride.
  const [best] = rivals(records, ride)
  if (!best || best.id === ride.id) return undefined
  const gap = speech.seconds(ride.bestLapTime - best.bestLapTime)
  return speech.say(texts.toBest, { ride: rideText(best, speech), gap })
}

export const analyzeLaps: Answering = (records, speech, { id, corners }) => {
  const { say, meanLap, seconds, gap, list } = speech
  const ride = rideOf(records, id)
  if (!isTimed(ride)) return untimed(ride, speech)
  const read = readLaps(records.lapsOf(id))
  const noted = cornerFacts(records, speech, ride.trackId, corners)
  // Laps that cannot be read leave these neutral values: without a best lap the facts on evenness
  // and slow laps drop out, and zero spread and no fade let the advice fall through to the
  // corners.
  const { best, clean, average, spread, slow, fade } = read ?? {
    best: undefined,
    clean: 0,
    average: 0,
    spread: 0,
    slow: [],
    fade: undefined,
  }
  const lost = fade?.gap ?? 0
  // Differences under 0.4 percent of the best lap are not mentioned. With a best of 100000 that is
  // 400, so a fade of 300 is passed over and one of 500 is told.
  const matters = ride.bestLapTime * 0.004
  // The first reason that applies wins: fading late in the ride, then uneven laps, then a corner
  // from the notes, and last the request to note one. Spread counts from 1.2 percent of the best
  // lap, 1200 for a best of 100000, and the text is given half of it as the gap.
  const next =
    fade && lost > matters
      ? say(texts.doStop, { number: fade.from, gap: seconds(lost) })
      : spread > ride.bestLapTime * 0.012
        ? say(texts.doEven, { gap: seconds(spread / 2) })
        : noted.first === undefined
          ? say(texts.doNote, { track: ride.track.name })
          : say(texts.doCorner, { corner: noted.first })
  // A condition that fails leaves false or undefined in the facts, so the list is not purely text.
  // A positive loss means fading and a negative one getting quicker; since the threshold is above
  // zero, the two lines cannot appear together.
  return {
    head: rankHead(records, ride, speech),
    facts: [
      best &&
        say(texts.even, {
          number: best.lapNumber,
          clean,
          average: meanLap(average),
          spread: seconds(spread),
        }),
      slow.length > 0 &&
        best &&
        say(texts.slow, {
          laps: list(slow.map(({ lapNumber, time }) => `${lapNumber} (${gap(time - best.time)})`)),
        }),
      lost > matters && say(texts.faded, { gap: seconds(lost) }),
      -lost > matters && say(texts.grew, { gap: seconds(lost) }),
      toBest(records, ride, speech),
      ...noted.lines,
    ],
    next,
  }
}

export const compareSessions: Answering = (records, speech, { id }) => {
  const { say, lap, gap, day, temperature } = speech
  const ride = rideOf(records, id)
  if (!isTimed(ride)) return untimed(ride, speech)
  const all = rivals(records, ride)
  // The six quickest, plus the asked ride wherever it stands. A ride in ninth place therefore
  // makes a seventh row, straight after the sixth.
  const shown = all.filter((other, index) => index < 6 || other.id === ride.id)
  // Gaps are taken from the asked ride, not from the best: a rival at 91000 against 92000 gives
  // -1000, a slower one a positive number. The asked ride has a dash there and its day in bold.
  return {
    head: rankHead(records, ride, speech),
    rows: [
      [words.day, words.best, words.gap, words.air, words.setup].map((word) => say(word)),
      ...shown.map((other) => [
        other.id === ride.id ? `**${day(other.day)}**` : day(other.day),
        lap(other.bestLapTime),
        other.id === ride.id ? '–' : gap(other.bestLapTime - ride.bestLapTime),
        other.airTemperature === null ? '–' : temperature(other.airTemperature),
        plainly(other.setup?.name ?? '–'),
      ]),
    ],
    next: adjust(records, ride, speech).next,
  }
}

/** What was on the motorcycle. */
export const riddenWith: Answering = (records, speech, { id }) => {
  // No lap time is needed here, so a ride without one still gets a full answer.
  const { say, temperature } = speech
  const ride = rideOf(records, id)
  // The tires come in the order of the records, not front before rear, and a wheel without a
  // recorded tire adds no line.
  const tires = records
    .tires()
    .filter((tire) => [ride.frontTireId, ride.rearTireId].includes(tire.id))
  const names = naming(ride, speech)
  return {
    head: ride.setup
      ? say(texts.with, { ...names, setup: ride.setup.name })
      : say(texts.noSetup, names),
    facts: [
      ...tires.map((tire) => plainly(tireName(tire))),
      ride.airTemperature !== null && `${say(words.air)}: ${temperature(ride.airTemperature)}`,
    ],
  }
}

/**
 * The front stands first on purpose of order: adjust advises on the first wheel that moved, so
 * swapping these entries changes the advice when both did.
 */
const wheels = [
  ['tirePressureOut', texts.frontHot],
  ['tirePressureRearOut', texts.rearHot],
] as const

/**
 * The smallest pressure difference worth telling, in the unit of the stored values: 1.70 against
 * 1.75 counts, 1.70 against 1.72 does not.
 */
const pressureStep = 0.04

/** What was different on the motorcycle when the rider was quickest here, and what to put back first. */
function adjust(records: RiderRecords, ride: TimedRide, speech: Speech) {
  const { say, lap, pressure } = speech
  const track = ride.track.name
  const [best] = rivals(records, ride)
  if (!best || best.id === ride.id)
    return { facts: [], next: say(texts.repeat, { lap: lap(ride.bestLapTime - 500) }) }

  // A wheel is skipped if either ride lacks its pressure. Here "before" is the pressure of the
  // best ride, even if that ride took place later than this one.
  const moved = wheels.flatMap(([wheel, what]) => {
    const [then, now] = [best[wheel], ride[wheel]]
    if (then === null || now === null || Math.abs(then - now) < pressureStep) return []
    return [{ what, before: pressure(then), now: pressure(now) }]
  })
  // Read once and kept, because the check further down whether both rides used the same setup
  // compares the found objects themselves.
  const sheets = records.setups()
  const sheetOf = ({ setupId }: Session) => sheets.find(({ id }) => id === setupId)
  // From this ride's setup to that of the best, so the listed changes lead towards the quicker
  // one. If either sheet is gone there is nothing to compare and the list stays empty.
  const [from, to] = [sheetOf(ride), sheetOf(best)]
  const changes = from && to ? changedSettings(from, to, speech) : []
  const [corner] = [cornerFacts(records, speech, ride.trackId, []).first]
  const [first] = moved
  // One step at a time, in fixed order: restore the pressure, else take the setup of the best
  // ride, else work on a noted corner if both rides had the same sheet, else leave things as they
  // are.
  const next = first
    ? say(texts.setPressure, { pressure: first.before, wheel: say(first.what) })
    : changes.length && to
      ? say(texts.setSetup, { setup: to.name })
      : corner !== undefined && from && from === to
        ? say(texts.sameThings, { corner })
        : say(texts.leaveIt, { track })
  return {
    facts: [
      ...moved.map(({ what, ...figures }) => say(texts.differs, { what: say(what), ...figures })),
      ...changes.map(({ text }) => text),
    ],
    next,
  }
}

export const compareToBest: Answering = (records, speech, { id }) => {
  const { say, lap, day, seconds, temperature } = speech
  const ride = rideOf(records, id)
  if (!isTimed(ride)) return untimed(ride, speech)
  const [best, second] = rivals(records, ride)
  // Also true when there are no rivals at all. The ride is then held against the second quickest,
  // which may be undefined, and otherwise against the best.
  const isBest = !best || best.id === ride.id
  const other = isBest ? second : best
  const { facts, next } = adjust(records, ride, speech)
  // Either can be undefined or null. The typeof checks below let a temperature of 0 through, which
  // a plain truth test would drop.
  const [then, now] = [other?.airTemperature, ride.airTemperature]
  return {
    head: isBest
      ? say(texts.isBest, { ...naming(ride, speech), lap: lap(ride.bestLapTime) })
      : say(texts.behind, {
          ...naming(ride, speech),
          gap: seconds(ride.bestLapTime - best.bestLapTime),
          best: day(best.day),
        }),
    facts: [
      other &&
        (isBest ? say(texts.second, { ride: rideText(other, speech) }) : bestText(other, speech)),
      typeof then === 'number' &&
        typeof now === 'number' &&
        say(texts.differs, {
          what: say(words.air),
          before: temperature(then),
          now: temperature(now),
        }),
      ...facts,
    ],
    next,
  }
}

export const whatToAdjust: Answering = (records, speech, { id, text, corners }) => {
  const ride = rideOf(records, id)
  if (!isTimed(ride)) return untimed(ride, speech)
  const { facts, next } = adjust(records, ride, speech)
  // The null check matters: without it, a ride outside any event would match every note that has
  // no event either.
  const isAbout = ({ sessionId, eventId }: RiderNote) =>
    sessionId === id || (ride.eventId !== null && eventId === ride.eventId)
  const complaint = complaintIn(records.notes().filter(isAbout), speech, text)
  // What the rider describes in the question goes before what he noted earlier. The complaint is
  // still listed among the facts.
  const found = symptomIn(text) ?? complaint
  const sheet = records.setups().find((setup) => setup.id === ride.setupId)
  const noted = corners.length ? cornerFacts(records, speech, ride.trackId, corners).lines : []
  // Corner lines that contain the complaint's own note are left out, so it is not told twice. A
  // remedy needs both a symptom and the ride's setup sheet, since it starts from the present value
  // of the setting; otherwise the step from adjust is used.
  return {
    head: rankHead(records, ride, speech),
    facts: [
      complaint?.text,
      ...noted.filter((line) => !complaint || !line.includes(plainly(complaint.note))),
      toBest(records, ride, speech),
      ...facts,
    ],
    next:
      found && sheet
        ? remedyFor(found, notesOn(records, ride.motorcycleId), sheet[found.setting], speech)
        : next,
  }
}

export const conditionsEffect: Answering = (records, speech, { id }) => {
  const { say, percent, temperature, temperatures } = speech
  const ride = rideOf(records, id)
  if (!isTimed(ride)) return untimed(ride, speech)
  // Unlike the rivals, these rides are not narrowed down to the same weather here.
  const rides = ridesAt(records, ride.trackId)
  const band = clearest(closest(rides, bandOf))
  const names = naming(ride, speech)
  if (ride.airTemperature === null)
    return { head: say(texts.noAir, names), next: say(texts.enterAir, names) }
  // A ride without a lag gets the text for the air alone; the 0 below merely fills the
  // placeholder.
  const lag = lagOf(rides).get(id)
  const air = { ...names, air: temperature(ride.airTemperature), lag: percent(lag ?? 0, 1) }
  return {
    head: say(lag === undefined ? texts.airOnly : texts.airNow, air),
    facts: [
      band ? say(texts.closestAt, { best: temperatures(band.key) }) : say(words.tooFew),
      bestText(quickest(rides), speech),
    ],
    rows: airRows(rides, speech),
    next: band ? say(texts.inAir, { best: temperatures(band.key) }) : say(texts.rideAgain, names),
  }
}

/**
 * The id of a session comes in and that of its track goes on. It has to follow the spread, or the
 * session's id would overwrite it.
 */
export const sessionTrackTips: Answering = (records, speech, asked) =>
  trackTips(records, speech, { ...asked, id: rideOf(records, asked.id).trackId })
