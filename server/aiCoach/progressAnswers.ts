/*
 * Tells a rider how his riding develops: lap times, evenness, tracks with the largest gain, the
 * best time of day and air, and how often he rides. The exported functions read rides from the
 * records and return a headline and a next step, mostly with facts or a table; without usable
 * rides they return the shared "nothing" answer. Both comparisons of lap times group the rides by
 * track and run each group through gain. Rides are taken to come newest first, which the split
 * into recent and earlier sessions and the "last" ride depend on.
 */
import { eventText } from './motorcycleAnswers'
import type { RiderRecords } from './riderRecords'
import {
  bandOf,
  clearest,
  closest,
  daysOf,
  groupsOf,
  isTimed,
  lagOf,
  mean,
  placeInDay,
  quickest,
  readLaps,
  type Ride,
} from './rides'
import { plainly, type Speech } from './speech'
import { airRows } from './trackAnswers'
import { progressTexts as texts } from './progressTexts'
import { type Answering, rideText, words } from './wording'

const nothing = ({ say }: Speech) => ({ head: say(texts.nothing), next: say(texts.begin) })

/**
 * The first four characters of the day are the year, and a season is a calendar year.
 */
const seasonOf = ({ day }: Ride) => day.slice(0, 4)

/**
 * Rain slows laps, so a wet day would look like a step back.
 */
const dryOf = (records: RiderRecords) => records.rides().filter(({ isWet }) => !isWet)

/** The tracks with their rides, the most ridden first. */
const tracksOf = (rides: Ride[]) =>
  [...groupsOf(rides.filter(isTimed), ({ trackId }) => trackId).values()].sort(
    (one, other) => other.length - one.length,
  )

/** Season against season where there are two, else first day against best. */
function gain(rides: Ride[]) {
  const seasons = [...new Set(rides.map(seasonOf))].sort()
  // After the reversal the newest season comes first. The one after it is the last earlier season
  // ridden at this track, which need not be the year before.
  const [year = '', before] = seasons.reverse()
  const bestIn = (season: string) =>
    quickest(rides.filter((ride) => seasonOf(ride) === season))?.bestLapTime
  // Positive means quicker now: 112,000 ms then and 110,500 ms now give 1,500. If either season
  // has no time, the difference is 0.
  const [now, then] = [bestIn(year), before && bestIn(before)]
  const [firstDay = ''] = daysOf(rides)
  // The best of the first day is compared with the best of all days, that day included, so timed
  // rides cannot give a negative gain.
  const start = quickest(rides.filter(({ day }) => day === firstDay))?.bestLapTime ?? 0
  const best = quickest(rides)?.bestLapTime ?? 0
  return {
    year,
    before: then ? before : undefined,
    seasonMs: now && then ? then - now : 0,
    firstDay,
    sinceFirstMs: start - best,
    days: daysOf(rides).length,
  }
}

export const lapTimeProgress: Answering = (records, speech) => {
  const { say, lap, seconds } = speech
  const dry = dryOf(records)
  // Falls back to all rides when no dry one has a time, so that somebody who has ridden just in
  // the rain still gets an answer.
  const tracks = tracksOf(dry.some(isTimed) ? dry : records.rides())
  const told = tracks.map((rides) => ({ rides, ...gain(rides) }))
  // Tracks are sorted by number of rides, so each find picks the most ridden one that qualifies:
  // first with an earlier season, then with more than one day, then simply the first.
  const main = told.find(({ before }) => before) ?? told.find(({ days }) => days > 1) ?? told[0]
  const best = main && quickest(main.rides)
  if (!best) return nothing(speech)
  const track = best.track.name
  const known = { track, year: main.year, before: main.before ?? '' }
  return {
    head: main.before
      ? say(main.seasonMs > 0 ? texts.quicker : texts.slower, {
          ...known,
          gap: seconds(main.seasonMs),
        })
      : main.sinceFirstMs > 0
        ? say(texts.withinSeason, { ...known, gap: seconds(main.sinceFirstMs) })
        : say(texts.firstTimes, { ...known, lap: lap(best.bestLapTime) }),
    rows: [
      [words.track, words.best, words.day, words.days].map((word) => say(word)),
      ...told.slice(0, 6).map(({ rides, days }) => {
        const quick = quickest(rides)!
        return [
          plainly(quick.track.name),
          lap(quick.bestLapTime),
          speech.day(quick.day),
          String(days),
        ]
      }),
    ],
    next: say(texts.goBack, { track }),
  }
}

/** So many sessions, the latest, tell how somebody rides now. */
const recentRides = 60

export const consistencyEvolution: Answering = (records, speech) => {
  const { say, percent, day } = speech
  if (!records.rides().some(isTimed)) return nothing(speech)
  // The 60 sessions are cut off before their laps are read, which limits the work; fewer may
  // remain once sessions with too few laps are dropped.
  const told = records
    .rides()
    .filter(isTimed)
    .slice(0, recentRides)
    .flatMap((ride) => {
      const laps = readLaps(records.lapsOf(ride.id))
      // With three clean laps or fewer, the variation says too little about a session.
      return laps && laps.clean > 3 ? [{ ride, variation: laps.variation }] : []
    })
  // A copy is sorted, because told must stay in order of time for the two halves below.
  const even = [...told].sort((one, other) => one.variation - other.variation)
  const [most] = even
  const least = even.at(-1)
  if (!most || !least) return { head: say(texts.noLaps), next: say(texts.begin) }
  // Of 7 sessions the newest 3 are set against the older 4.
  const half = Math.floor(told.length / 2)
  const shareOf = (some: typeof told) => percent(mean(some.map(({ variation }) => variation)), 1)
  const text = ({ ride, variation }: typeof most) =>
    `${ride.track.name} · ${rideText(ride, speech)} · ${percent(variation, 1)}`
  // The halves are compared from four sessions on, so that each has at least two. The day told is
  // that of the oldest session in the newer half, where "now" begins. With a single session, the
  // least even one is the same as the most even and is left out.
  return {
    head:
      half > 1
        ? say(texts.spreadNow, {
            now: shareOf(told.slice(0, half)),
            before: shareOf(told.slice(half)),
            day: day(told[half - 1]!.ride.day),
          })
        : say(texts.spreadOnly, { now: shareOf(told), count: told.length }),
    facts: [
      say(texts.mostEven, { ride: text(most) }),
      most !== least && say(texts.leastEven, { ride: text(least) }),
    ],
    next: say(texts.repeatEven, { track: least.ride.track.name }),
  }
}

export const whereImproved: Answering = (records, speech) => {
  const { say, lap, gap, day, seconds } = speech
  const tracks = tracksOf(dryOf(records)).map((rides) => ({ rides, ...gain(rides) }))
  // Progress can be told just where the rider came back on another day. The largest gain comes
  // first, so the last entry is the track to work on next.
  const returned = tracks
    .filter(({ days }) => days > 1)
    .sort((one, other) => other.sinceFirstMs - one.sinceFirstMs)
  const [most] = returned
  const [any] = tracks
  if (!any) return nothing(speech)
  const nameOf = ({ rides }: typeof any) => rides[0]!.track.name
  if (!most)
    return {
      head: say(texts.noReturn, { track: nameOf(any) }),
      next: say(texts.goBack, { track: nameOf(any) }),
    }
  // The gain is negated for the table, as a quicker lap is a negative gap.
  return {
    head: say(texts.mostImproved, {
      track: nameOf(most),
      gap: seconds(most.sinceFirstMs),
      day: day(most.firstDay),
    }),
    rows: [
      [words.track, words.best, words.gap].map((word) => say(word)),
      ...returned
        .slice(0, 6)
        .map((one) => [
          plainly(nameOf(one)),
          lap(quickest(one.rides)!.bestLapTime),
          gap(-one.sinceFirstMs),
        ]),
    ],
    next: say(returned.length > 1 ? texts.leastImproved : texts.goBack, {
      track: nameOf(returned.at(-1)!),
    }),
  }
}

export const whenPerformBest: Answering = (records, speech) => {
  const { say, percent, temperatures } = speech
  const rides = records.rides()
  const places = placeInDay(rides)
  const sorted = closest(rides, (ride) => places.get(ride.id))
  const best = clearest(sorted)
  // Groups with a single ride are passed over, since one bad session does not make a place in the
  // day bad.
  const worst = sorted.findLast((group) => group.rides.length > 1)
  const air = clearest(closest(rides, bandOf))
  const [any] = tracksOf(rides)
  if (!any) return nothing(speech)
  const lags = lagOf(rides)
  // A ride without a known lag counts as infinitely far behind, so it does not displace one that
  // has a lag.
  const lagOfRide = ({ id }: Ride) => lags.get(id) ?? Infinity
  // The ride with the smallest lag, from the best group if there is one, else from the most ridden
  // track. The check for a track above must come first, since reduce without a start value throws
  // on an empty list.
  const example = (best?.rides ?? any).reduce((one, other) =>
    lagOfRide(other) < lagOfRide(one) ? other : one,
  )
  // The first row of airRows is its heading, which is replaced by a shorter one below.
  const [, ...bands] = airRows(rides, speech)
  const airText = air && say(texts.bestAir, { air: temperatures(air.key) })
  // The air moves up into the headline when no place in the day stands out; the facts then leave
  // it out, so that it is not told twice.
  return {
    head: best ? say(texts.bestWhen, { place: best.key }) : (airText ?? say(texts.tooFew)),
    facts: [
      plainly(`${example.track.name} · ${rideText(example, speech)}`),
      best && airText,
      best && worst && say(texts.worstPlace, { place: worst.key, lag: percent(worst.lag, 1) }),
    ],
    // best laps of several tracks say nothing side by side
    rows: [
      [words.air, words.behind, words.sessions].map((word) => say(word)),
      ...bands.map(([band = '', , lag = '', count = '']) => [band, lag, count]),
    ],
    next: best
      ? best.key === 1
        ? say(texts.saveForFirst)
        : say(texts.saveFor, { place: best.key })
      : say(texts.goBack, { track: example.track.name }),
  }
}

/** The longest time without a ride, and the day that ended it. */
function longestPause(days: string[]) {
  // Because of the slice, index points at the day before: the 1st and the 15th of a month give 14
  // days. The days must be in ascending order.
  const pauses = days.slice(1).map((day, index) => ({
    day,
    days: Math.round((Date.parse(day) - Date.parse(days[index]!)) / 86_400_000),
  }))
  // A single day has no pause, so the result is undefined.
  return pauses.sort((one, other) => other.days - one.days)[0]
}

/**
 * Track lengths are in metres. A track without one adds its laps but 0 km.
 */
const sumOf = (rides: Ride[]) => ({
  days: daysOf(rides).length,
  laps: rides.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0),
  km: rides.reduce(
    (sum, { numberOfLaps, track }) => sum + (numberOfLaps * (track.length ?? 0)) / 1000,
    0,
  ),
})

export const ridingFrequency: Answering = (records, speech) => {
  const { say, distance, day, number } = speech
  const rides = records.rides()
  const [last] = rides
  if (!last) return nothing(speech)
  const seasons = [...groupsOf(rides, seasonOf)].sort(([one], [other]) => other.localeCompare(one))
  const [[year, latest]] = seasons as [[string, Ride[]]] // there is a ride
  const { days, laps, km } = sumOf(latest)
  // Just the latest season is searched, otherwise the winter break would nearly always be the
  // longest pause.
  const pause = longestPause(daysOf(latest))
  const [event] = records.comingEvents()
  // The last heading is the bare unit, cut out of a distance of 0 by dropping its first two
  // characters. The table stops at the five latest seasons, and the next step names a coming event
  // if there is one.
  return {
    head: say(texts.frequency, { year, days, laps, distance: distance(km) }),
    facts: [pause && say(texts.pause, { days: pause.days, day: day(pause.day) })],
    rows: [
      [say(texts.season), say(words.days), say(words.laps), speech.distance(0).slice(2)],
      ...seasons.slice(0, 5).map(([season, ridden]) => {
        const sum = sumOf(ridden)
        return [season, String(sum.days), number(sum.laps), distance(sum.km)]
      }),
    ],
    next: event
      ? say(texts.comeBack, { event: eventText(event, speech) })
      : say(texts.planDay, { day: day(last.day) }),
  }
}
