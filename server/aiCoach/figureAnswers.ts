/*
 * Turns the rides, events, setups and recordings that a question is about into a short answer: a
 * head, and where there is more to tell, facts, table rows or what to do next. Each answering
 * function takes the same records, speech and scope, so that a table of meanings can hold them
 * side by side. The scope has already narrowed the rides; ofRides stands before the answers on
 * laps, days and pressures and replies that sessions are closed to whoever may not see them.
 * Several answers take the first ride as the latest, so the order of the rides matters.
 */
import type { Answer } from './answer'
import { daysUntil } from './eventAnswers'
import { eventTexts } from './eventTexts'
import { figureTexts as texts } from './figureTexts'
import { eventText } from './motorcycleAnswers'
import type { RiderRecords } from './riderRecords'
import { byPace, daysOf, groupsOf, isTimed, quickest, readLaps, type Ride } from './rides'
import { isOver, type Scope } from './scope'
import { plainly, type Speech } from './speech'
import { dayRows, ridesAt } from './trackAnswers'
import { trackTexts } from './trackTexts'
import { bestText, rideText, weatherWord, words } from './wording'

/** From the rides and events that a question is about. */
export type FigureAnswering = (
  records: RiderRecords,
  speech: Speech,
  scope: Scope,
) => Answer | Promise<Answer>

const whereText = ({ name }: Scope, { say }: Speech) => name || say(texts.everywhere)

/**
 * For visits still to come, which the scope names apart from past rides; only noVisit uses it.
 */
const comingText = ({ comingName }: Scope, { say }: Speech) => comingName || say(texts.everywhere)

/** What is closed to a mechanic is not the same as nothing. */
const ofRides =
  (answer: FigureAnswering): FigureAnswering =>
  (records, speech, scope) =>
    records.sees('sessions') ? answer(records, speech, scope) : { head: speech.say(texts.closed) }

/** The best lap of each track, that of the most ridden one first. */
export const bestLap = ofRides((_, speech, scope) => {
  const { say, lap, day } = speech
  const { rides, sky } = scope
  // Grouping after sorting by pace leaves the quickest ride first in its group. The groups are
  // then sorted by their number of rides, not by time: three rides at one track come before a
  // single one at a shorter track, whatever the lap times.
  const tracks = [...groupsOf(byPace(rides), ({ trackId }) => trackId).values()].sort(
    (one, other) => other.length - one.length,
  )
  const best = tracks[0]?.[0]
  if (!best)
    return {
      head: say(texts.noTimes, { where: whereText(scope, speech) }),
      next: say(texts.enterRide),
    }
  const rows = tracks.map(([first]) => [
    plainly(first!.track.name),
    lap(first!.bestLapTime),
    day(first!.day),
  ])
  // With one track only, the head has already told its best lap, so the table is left out.
  return {
    head: say(trackTexts.tips, {
      track: [best.track.name, sky].filter(Boolean).join(', '),
      ride: rideText(best, speech),
    }),
    rows:
      rows.length > 1
        ? [[words.track, words.best, words.day].map((word) => say(word)), ...rows]
        : [],
  }
})

/** So many sessions, the latest, are read lap by lap. */
const recentRides = 20

/** Of the clean laps: the way out of the pits says nothing. */
export const averageLap = ofRides((records, speech, scope) => {
  const { say } = speech
  const timed = scope.rides.filter(isTimed)
  const [latest] = timed
  // Lap times of different tracks make no common average, so only the track of the latest timed
  // ride counts. The filter comes before the slice: the 20 are rides at this track, not what is
  // left of the last 20 anywhere.
  const rides = timed.filter(({ trackId }) => trackId === latest?.trackId).slice(0, recentRides)
  // A session whose laps can't be read adds nothing, instead of ending the answer.
  const read = rides.flatMap(({ id }) => readLaps(records.lapsOf(id)) ?? [])
  const laps = read.reduce((sum, { clean }) => sum + clean, 0)
  // Zero laps must end here, as the average below divides by them. The head tells apart a best
  // time without single laps from no time at all.
  if (!latest || !laps)
    return {
      head: say(latest ? texts.noSingleLaps : texts.noTimes, { where: whereText(scope, speech) }),
      next: say(texts.enterRide),
    }
  // Weighted by clean laps, so a short session doesn't count as much as a long one: 10 laps
  // averaging 100 s and 5 averaging 103 s make 1515 / 15 = 101 s, and not 101.5 s.
  const average = read.reduce((sum, one) => sum + one.average * one.clean, 0) / laps
  return {
    head: say(texts.average, { track: latest.track.name, lap: speech.meanLap(average), laps }),
    facts: [bestText(quickest(rides), speech)],
  }
})

const trackRows = (rides: Ride[], { say }: Speech) => [
  [words.track, words.days, words.laps].map((word) => say(word)),
  ...[...groupsOf(rides, ({ trackId }) => trackId).values()].map((group) => [
    plainly(group[0]!.track.name),
    String(daysOf(group).length),
    String(lapsOf(group)),
  ]),
]

const lapsOf = (rides: Ride[]) => rides.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)

export const ridden = ofRides((_, speech, scope) => {
  const { say, distance } = speech
  const { rides } = scope
  const where = whereText(scope, speech)
  if (!rides.length) return { head: say(texts.noRides, { where }), next: say(texts.enterRide) }
  // A track without a length adds no metres, though its laps still count in the head. Ten laps of
  // 4423 m are 44,230 m, told as 44.23 km before any rounding.
  const metres = rides.reduce((sum, ride) => sum + ride.numberOfLaps * (ride.track.length ?? 0), 0)
  // At one place the rows go by day and the best lap is told; over several tracks a single best
  // lap would compare unlike things, so the rows go by track.
  return {
    head: say(texts.ridden, {
      where,
      days: daysOf(rides).length,
      sessions: rides.length,
      laps: lapsOf(rides),
      distance: distance(metres / 1000),
    }),
    facts: [scope.place && bestText(quickest(rides), speech)],
    rows: scope.place ? dayRows(rides, speech) : trackRows(rides, speech),
  }
})

/** At the place, where there is one: a session is not asked when it was. */
const ridesThere = (records: RiderRecords, { place, rides }: Scope) =>
  place ? records.rides().filter(({ trackId }) => trackId === place.id) : rides

export const lastRide = ofRides((records, speech, scope) => {
  const { say, day } = speech
  const rides = ridesThere(records, scope)
  const [last] = rides
  if (!last)
    return {
      head: say(texts.noRides, { where: whereText(scope, speech) }),
      next: say(texts.enterRide),
    }
  // The best lap is that of the whole day, not just of its latest session.
  return {
    head: say(texts.lastDay, { track: last.track.name, day: day(last.day) }),
    facts: [bestText(quickest(rides.filter((ride) => ride.day === last.day)), speech)],
  }
})

const noVisit = (records: RiderRecords, speech: Speech, scope: Scope): Answer => {
  const { say } = speech
  const [next] = records.comingEvents()
  // Without a coming event days is undefined, but then the fact is left out as well; the 0 below
  // only satisfies the type.
  const days = next && daysUntil(next, records.today)
  return {
    head: say(texts.noVisit, { where: comingText(scope, speech) }),
    facts: [next && say(eventTexts.daysLeft, { event: eventText(next, speech), days: days ?? 0 })],
    next: say(texts.planVisit),
  }
}

export const nextRide: FigureAnswering = (records, speech, scope) => {
  const { say } = speech
  const { event } = scope
  if (!event) return noVisit(records, speech, scope)
  const name = eventText(event, speech)
  if (isOver(event, records.today)) return { head: say(eventTexts.over, { event: name }) }
  // Zero days means that the event is running, since one that is over has returned above. Only
  // then is a later one looked for, and its own count must not be zero, which skips this event and
  // others already running.
  const days = daysUntil(event, records.today)
  const later = days
    ? undefined
    : records.comingEvents().find((one) => daysUntil(one, records.today))
  return {
    head: say(days ? eventTexts.daysLeft : eventTexts.running, { event: name, days }),
    facts: [
      later &&
        say(eventTexts.daysLeft, {
          event: eventText(later, speech),
          days: daysUntil(later, records.today),
        }),
      bestText(quickest(ridesAt(records, event.trackId)), speech),
    ],
  }
}

/** Of an event that is over the rider's own sessions know more than any forecast. */
function weatherThen({ rides }: Scope, event: string, { say, temperature, list }: Speech): Answer {
  // Only missing temperatures drop out; 0 degrees stays. From an empty list Math.min gives
  // Infinity and Math.max -Infinity, so the length is checked before the first is written, and the
  // second fails its comparison. Readings of 18, 24 and 21 give 18 – 24, a single 18 is written
  // once.
  const air = rides.flatMap(({ airTemperature }) => airTemperature ?? [])
  const [least, most] = [Math.min(...air), Math.max(...air)]
  const known = [
    ...(air.length ? [temperature(least)] : []),
    ...(most > least ? [temperature(most)] : []),
  ].join(' – ')
  const skies = new Set(rides.map((ride) => weatherWord(ride, { say })))
  if (!rides.length) return { head: say(texts.noWeather, { event }) }
  return { head: say(texts.weatherThen, { event, air: known || '–', weather: list([...skies]) }) }
}

export const weather: FigureAnswering = async (records, speech, scope) => {
  const { say } = speech
  const { event, category, said, rides } = scope
  const isRidden = category === 'session' || said.has('rode') || said.has('last')
  // "in July" was the last one, where none is planned for the next
  const isPast = isRidden || (!event && rides.length > 0 && scope.name !== '')
  // "Next" outweighs every sign of the past, so a question asked from a session can still get a
  // forecast.
  if (isPast && !said.has('next')) return weatherThen(scope, whereText(scope, speech), speech)
  if (!event) return noVisit(records, speech, scope)
  const name = eventText(event, speech)
  if (isOver(event, records.today)) return weatherThen(scope, name, speech)
  const sky = await records.weatherOf(event)
  if (!sky) return { head: say(texts.noWeather, { event: name }) }
  // Compared as written, so that two temperatures that read alike are not told as a range.
  const [from, to] = [speech.temperature(sky.minC), speech.temperature(sky.maxC)]
  // Rain goes before waiting: at 40 % five days ahead the advice is to pack for it, at 10 % to
  // look again, and at 10 % on the day before there is none.
  return {
    head: say(sky.isEstimate ? texts.estimate : texts.forecast, {
      event: name,
      air: from === to ? to : `${from} – ${to}`,
      rain: sky.rainPercent,
    }),
    next:
      sky.rainPercent >= 30
        ? say(texts.packRain)
        : daysUntil(event, records.today) > 1
          ? say(texts.lookAgain)
          : undefined,
  }
}

/**
 * Each row is the wheel, then its cold and its hot field; pressures takes them apart by position.
 * The const assertion keeps the field names literal, so that they can index a ride.
 */
const wheels = [
  [texts.front, 'tirePressureIn', 'tirePressureOut'],
  [texts.rear, 'tirePressureRearIn', 'tirePressureRearOut'],
] as const

export const pressures = ofRides((_, speech, scope) => {
  const { say, list, pressure } = speech
  const where = whereText(scope, speech)
  const named = scope.rides.filter((ride) =>
    wheels.some(([, ...names]) => names.some((name) => ride[name])),
  )
  // A dry ride comes before a quicker wet one, then any timed one, and last the first that has a
  // pressure at all, even without a lap time.
  const best = quickest(named.filter(({ isWet }) => !isWet)) ?? quickest(named) ?? named[0]
  if (!best) return { head: say(texts.noPressures, { where }), next: say(texts.measure) }
  // A wheel with one of its two values shows a dash for the other; a wheel with neither is left
  // out below.
  const textOf = (bar: number | null) => (bar === null ? '–' : pressure(bar))
  const told = wheels
    .filter(([, cold, hot]) => best[cold] !== null || best[hot] !== null)
    .map(([wheel, cold, hot]) => `${say(wheel)} ${textOf(best[cold])} → ${textOf(best[hot])}`)
  // one session alone, or a quicker one without pressures, makes it no record
  const isRecord = scope.rides.length > 1 && best === quickest(scope.rides)
  const ride = isTimed(best) && rideText(best, speech)
  return {
    head: say(texts.pressures, { where, wheels: list(told) }),
    facts: [ride && say(isRecord ? texts.thatDay : texts.thatRide, { ride })],
    next: say(texts.measure),
  }
})

export const gearing: FigureAnswering = (records, speech, scope) => {
  const { say } = speech
  const where = whereText(scope, speech)
  const sheets = records.setups()
  const best = byPace(scope.rides).find(({ setupId }) => sheets.some(({ id }) => id === setupId))
  const isOwn = scope.category === 'setup' && !scope.sky
  // in other weather than the rider has ridden in, no sheet is the one he means
  const related = scope.sky ? undefined : scope.related.setup
  // On a setup's own page, with no weather named, that sheet is told even if another was quicker.
  // Elsewhere the sheet of the quickest ride wins, and the related one only fills in.
  const setupId = isOwn ? related : (best?.setupId ?? related)
  const sheet = sheets.find(({ id }) => id === setupId)
  if (!sheet) return { head: say(texts.noGearing, { where }), next: say(texts.nameSetup) }
  // The ride is told only if it was ridden on this very sheet; otherwise its time would seem to
  // belong to the wrong gearing.
  return {
    head: say(texts.gearing, {
      where,
      teeth: `${sheet.sprocketFront}/${sheet.sprocketRear}`,
      setup: sheet.name,
    }),
    facts: [
      best?.setupId === sheet.id && plainly(`${best.track.name} · ${rideText(best, speech)}`),
    ],
    next: say(texts.checkGearing),
  }
}

/** The highest of the phone's recordings: lap times alone know no speed. */
export const ofRecordings =
  (highest: 'maxSpeedKmh' | 'maxLeanAngle'): FigureAnswering =>
  (records, speech, scope) => {
    const { say, speed, number, day } = speech
    const where = whereText(scope, speech)
    const { place, category, related } = scope
    // The filters make a new array, so sorting in place leaves the records' own list as it was.
    // The motorcycle counts only when it is what the question was asked from.
    const recorded = records
      .recordings()
      .filter(({ trackId }) => !place || trackId === place.id)
      .filter(
        ({ motorcycle }) => category !== 'motorcycle' || motorcycle?.id === related.motorcycle,
      )
      .sort((one, other) => other[highest] - one[highest])
    const [top] = recorded
    if (!top) return { head: say(texts.noRecording, { where }), next: say(texts.record) }
    const isSpeed = highest === 'maxSpeedKmh'
    return {
      head: say(isSpeed ? texts.topSpeed : texts.topLean, {
        where: top.track?.name ?? where,
        value: isSpeed ? speed(top.maxSpeedKmh) : `${number(top.maxLeanAngle)}°`,
        day: day(top.date),
      }),
      facts: [say(texts.ofRecordings, { count: recorded.length })],
    }
  }
