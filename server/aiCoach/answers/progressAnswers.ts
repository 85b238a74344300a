/*
 * Answers a rider's questions about progress: lap times gained, evenness of laps, tracks improved
 * at, the best time of day or weather, and how often he rides. Each answer takes the rider's
 * records and a formatter and returns a head, mostly with facts, table rows and a next step. The
 * answers on gains group timed sessions by track and measure each group with the same helper,
 * while the others hand narrower questions to neighbouring modules before working out their own.
 * Without usable sessions they share one fallback text. Nothing is kept between calls.
 */
import type { Session } from '@/contract/sessions'
import { isEven } from './averageLaps'
import { isAMonth, riddenPer } from './riddenPer'
import { ridden } from './amountAnswers'
import { sumOf } from './rideSums'
import { betterHalf } from './halvesOfDay'
import { eventText } from './recordNames'
import type { Topic } from '../questions/topics'
import { dateRangeText, type Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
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
} from './sessionFigures'
import { comparisonTexts } from './comparisonTexts'
import { plainly, type Formatter } from '../formatter'
import { airRows, ridesAt, trackProgress } from './trackAnswers'
import { isForTeam } from './rides'
import type { FigureAnswering } from './figureAnswers'
import { withBestsOfTeam } from './teamLaps'
import { progressTexts as texts } from './progressTexts'
import { type Answering, sessionText, words } from './answerParts'
import { sinceLastVisit } from './visitGains'

const nothing = ({ say }: Formatter) => ({ head: say(texts.nothing), next: say(texts.begin) })

/**
 * Needs a day that begins with a four-digit year: "2024-05-03" gives "2024". Such seasons sort
 * correctly as plain text, which the callers rely on.
 */
const seasonOf = ({ day }: Session) => day.slice(0, 4)

const dryOf = (records: RiderRecords) => records.rides().filter(({ isWet }) => !isWet)

/** The sessions of each track, the most ridden track first. */
const tracksOf = (sessions: Session[]) =>
  [...groupsOf(sessions.filter(isTimed), ({ trackId }) => trackId).values()].sort(
    (one, other) => other.length - one.length,
  )

/**
 * How much quicker the rider became at one track: `seasonMs` compares the last two seasons,
 * `sinceFirstMs` his first day with his best lap.
 */
function gain(sessions: Session[]) {
  // Sorted oldest first and then reversed, so rides in 2022, 2024 and 2025 give 2025 as `year` and
  // 2024 as `before`. The season before is the last one ridden at this track, not necessarily the
  // previous calendar year.
  const seasons = [...new Set(sessions.map(seasonOf))].sort()
  const [year = '', before] = seasons.reverse()
  const bestIn = (season: string) =>
    quickest(sessions.filter((session) => seasonOf(session) === season))?.bestLapTime
  const [now, then] = [bestIn(year), before && bestIn(before)]
  // The first entry is taken as the earliest day, so this depends on `daysOf` running from old to
  // new.
  const [firstDay = ''] = daysOf(sessions)
  const start = quickest(sessions.filter(({ day }) => day === firstDay))?.bestLapTime ?? 0
  const best = quickest(sessions)?.bestLapTime ?? 0
  // Positive numbers mean quicker. A best of 104000 ms last season and 103200 ms this season give
  // a `seasonMs` of 800; a first day at 105000 ms and an overall best of 102500 ms give a
  // `sinceFirstMs` of 2500. The latter is 0 when the first day still holds the best lap. With no
  // sessions at all, both gains are 0 and `firstDay` is empty.
  return {
    year,
    before: then ? before : undefined,
    seasonMs: now && then ? then - now : 0,
    firstDay,
    sinceFirstMs: start - best,
    days: daysOf(sessions).length,
  }
}

export const lapTimeProgress: Answering = (records, formatter) => {
  const { say, lap, seconds } = formatter
  const dry = dryOf(records)
  // Wet laps would distort a gain, so they count only when the rider has no timed dry ride at all.
  const tracks = tracksOf(dry.some(isTimed) ? dry : records.rides())
  const told = tracks.map((sessions) => ({ sessions, ...gain(sessions) }))
  // Tracks come most ridden first, so each `find` picks the most ridden one that qualifies: first
  // one with two seasons to compare, then one visited on more than a day, and otherwise simply the
  // most ridden.
  const main = told.find(({ before }) => before) ?? told.find(({ days }) => days > 1) ?? told[0]
  const best = main && quickest(main.sessions)
  if (!best) return nothing(formatter)
  const track = best.track.name
  const known = { track, year: main.year, before: main.before ?? '' }
  const gained = main.before
    ? say(main.seasonMs > 0 ? texts.quicker : texts.slower, {
        ...known,
        gap: seconds(main.seasonMs),
      })
    : main.sinceFirstMs > 0
      ? say(texts.withinSeason, { ...known, gap: seconds(main.sinceFirstMs) })
      : say(texts.firstTimes, { ...known, lap: lap(best.bestLapTime) })
  return {
    head: withBestsOfTeam(gained, [best], formatter),
    rows: [
      [words.track, words.best, words.day, words.days].map((word) => say(word)),
      ...told.slice(0, 6).map(({ sessions, days }) => {
        // Can't be missing: `tracksOf` keeps timed sessions only and a group holds at least one.
        const quick = quickest(sessions)!
        return [
          plainly(quick.track.name),
          lap(quick.bestLapTime),
          formatter.day(quick.day),
          String(days),
        ]
      }),
    ],
    next: say(texts.goBack, { track }),
  }
}

/**
 * Only this many of the latest sessions are analysed: older ones don't show how the rider rides
 * now.
 */
const recentSessions = 60

export const consistencyEvolution: Answering = (records, formatter, { scope }) => {
  const { say, percent, day } = formatter
  if (!records.sessions().some(isTimed)) return nothing(formatter)
  const isOfAll = scope?.category !== 'progress'
  // A named period uses its own sessions, and a progress question without one uses `whenever`.
  // Questions of another category, or without a scope, look at the whole history.
  const inTime = isOfAll ? records.sessions() : scope.past ? scope.sessions : scope.whenever
  // Set only when the period asked about has no timed session. The figures then come from all
  // sessions, and the head must say so first, or they would pass for that period's.
  const noneThen = !isOfAll && scope.past && !inTime.some(isTimed) ? scope.past : undefined
  const told = (noneThen ? records.sessions() : inTime)
    .filter(isTimed)
    .slice(0, recentSessions)
    .flatMap((session) => {
      // Under four clean laps say too little about evenness, so such sessions drop out. `told` can
      // therefore end up empty even though timed sessions exist, which the check on `most`
      // catches.
      const laps = readLaps(records.lapsOf(session.id))
      return laps && laps.clean > 3 ? [{ session, variation: laps.variation }] : []
    })
  // Sorts a copy, because `told` must stay in order of time for the split into halves below.
  const even = [...told].sort((one, other) => one.variation - other.variation)
  const [most] = even
  const least = even.at(-1)
  if (!most || !least) return { head: say(texts.noLaps), next: say(texts.begin) }
  // Seven sessions split into the latest three and the four before them. Two in each half are the
  // minimum, so with fewer than four sessions there is no comparison over time and the verdict
  // covers them all.
  const half = Math.floor(told.length / 2)
  const latest = half > 1 ? told.slice(0, half) : told
  const meanOf = (some: typeof told) => mean(some.map(({ variation }) => variation))
  const shareOf = (some: typeof told) => percent(meanOf(some), 1)
  const verdict = say(isEven({ variation: meanOf(latest) }) ? texts.isEven : texts.isUneven)
  // The day named is that of the oldest session in the latest half, where the "now" figure begins.
  // This holds as long as sessions come newest first, as the cut to the recent ones also assumes.
  const spread =
    half > 1
      ? say(texts.spreadNow, {
          now: shareOf(latest),
          before: shareOf(told.slice(half)),
          day: day(told[half - 1]!.session.day),
        })
      : say(texts.spreadOnly, { now: shareOf(told), count: told.length })
  const text = ({ session, variation }: typeof most) =>
    `${session.track.name} · ${sessionText(session, formatter)} · ${percent(variation, 1)}`
  return {
    head: [
      noneThen && say(texts.noLapsThen, { when: dateRangeText(noneThen, formatter) }),
      verdict,
      spread,
    ]
      .filter(Boolean)
      .join(' '),
    facts: [
      say(texts.mostEven, { session: text(most) }),
      most !== least && say(texts.leastEven, { session: text(least) }),
    ],
    next: say(texts.repeatEven, { track: least.session.track.name }),
  }
}

/** "On which track did I gain most since I started there?" is about no certain one. */
const ofAnyTrack = (scope: Scope): Scope =>
  scope.said.has('which') && scope.said.has('track') && !scope.places.length && !scope.home
    ? { ...scope, place: undefined }
    : scope

/** "Since I started there" is no last time. */
const sinceStart = /\b(started|began|angefangen|begonnen|zacz(al|el)\w*|empec\w+|comenc\w+)\b/

export const whereImproved: Answering = (records, formatter, asked) => {
  const scope = asked.scope && ofAnyTrack(asked.scope)
  const { say, lap, gap, day, seconds } = formatter
  // Tried first, since a question about progress may mean the last visit. A question that says
  // "started" skips this and is measured from the first day instead.
  const sinceLast =
    scope && !sinceStart.test(asked.text) && sinceLastVisit(records, formatter, scope)
  if (sinceLast) return sinceLast
  // "and at Brno?"
  if (scope?.place?.id && !scope.home)
    return trackProgress(records, formatter, { ...asked, id: scope.place.id })
  const tracks = tracksOf(dryOf(records)).map((sessions) => ({ sessions, ...gain(sessions) }))
  // One day at a track shows no gain, so only tracks with a second day are ranked, largest gain
  // first. `filter` makes a new array, so `tracks` stays ordered by number of sessions.
  const returned = tracks
    .filter(({ days }) => days > 1)
    .sort((one, other) => other.sinceFirstMs - one.sinceFirstMs)
  const isWorst = (['least', 'slower', 'stuck'] as const).some((one) => scope?.nuances.has(one))
  // With gains of 2500, 1200 and 300 ms, a question about the least picks 300. A single track
  // can't be both most and least, so it is told as the most improved.
  const isLeast = isWorst && returned.length > 1
  const most = isLeast ? returned.at(-1) : returned[0]
  const [any] = tracks
  if (!any) return nothing(formatter)
  const nameOf = ({ sessions }: typeof any) => sessions[0]!.track.name
  if (!most)
    return {
      head: say(texts.noReturn, { track: nameOf(any) }),
      next: say(texts.goBack, { track: nameOf(any) }),
    }
  // Measured again without the rides for a team, so the gain on the rider's own entries can be
  // told apart when the best lap was ridden for a team. The list may be empty here, which gives a
  // gain of 0 and leaves the fact out.
  const entered = gain(most.sessions.filter((ride) => !isForTeam(ride)))
  const told = say(isLeast ? texts.leastGained : texts.mostImproved, {
    track: nameOf(most),
    gap: seconds(most.sinceFirstMs),
    day: day(most.firstDay),
  })
  return {
    head: withBestsOfTeam(told, [quickest(most.sessions)!], formatter),
    facts: [
      isForTeam(quickest(most.sessions)!) &&
        entered.sinceFirstMs > 0 &&
        say(texts.gainedEntered, { gap: seconds(entered.sinceFirstMs) }),
    ],
    rows: [
      [words.track, words.best, comparisonTexts.change].map((word) => say(word)),
      ...returned
        .slice(0, 6)
        .map((one) => [
          plainly(nameOf(one)),
          lap(quickest(one.sessions)!.bestLapTime),
          gap(-one.sinceFirstMs),
        ]),
    ],
    next: say(returned.length > 1 ? texts.leastImproved : texts.goBack, {
      track: nameOf(returned.at(-1)!),
    }),
  }
}

/** "On which track do I make the least progress?" */
export const leastImproved: FigureAnswering = (records, formatter, scope) =>
  whereImproved(records, formatter, {
    id: '',
    corners: [],
    text: '',
    scope: { ...scope, nuances: new Set([...scope.nuances, 'least' as const]) },
  })

/**
 * Naming one of these topics puts the finding on temperature ahead of the one on place in the day.
 */
const ofAir: Topic[] = ['temperature', 'weather', 'hot', 'cold', 'condition']

export const whenPerformBest: Answering = (records, formatter, { scope }) => {
  const { say, percent, temperatures } = formatter
  const rides = scope?.place ? ridesAt(records, scope.place.id ?? '') : records.rides()
  // on another motorcycle, a lap says nothing of the time of day or the weather
  const sessions = rides.filter((ride) => !isForTeam(ride))
  const half = scope && betterHalf(records, formatter, sessions, scope)
  if (half) return half
  const places = placeInDay(sessions)
  const sorted = closest(sessions, (session) => places.get(session.id))
  const best = clearest(sorted)
  // Searching from the end takes the groups as ordered from the closest to the furthest behind. A
  // group of one session is passed over as chance.
  const worst = sorted.findLast((group) => group.sessions.length > 1)
  const air = clearest(closest(sessions, bandOf))
  const [any] = tracksOf(sessions)
  if (!any) return nothing(formatter)
  const lags = lagOf(sessions)
  // A session without a known lag counts as infinitely far behind, so it becomes the example only
  // if no other has one.
  const lagOfSession = ({ id }: Session) => lags.get(id) ?? Infinity
  const example = (best?.sessions ?? any).reduce((one, other) =>
    lagOfSession(other) < lagOfSession(one) ? other : one,
  )
  const [, ...bands] = airRows(sessions, formatter)
  const airText = air && say(texts.bestAir, { air: temperatures(air.key) })
  const placeText = best && say(texts.bestWhen, { place: best.key })
  const told = [placeText, airText].filter((text) => text !== undefined)
  const isForAir = ofAir.some((topic) => scope?.said.has(topic))
  // Either finding may be missing. The one that exists becomes the head whichever way round they
  // are, and with neither the head says there are too few rides.
  const [head = say(texts.tooFew), other] = isForAir ? told.toReversed() : told
  return {
    head,
    facts: [
      plainly(`${example.track.name} · ${sessionText(example, formatter)}`),
      other,
      best && worst && say(texts.worstPlace, { place: worst.key, lag: percent(worst.lag, 1) }),
    ],
    // without the best laps, which can't be compared between tracks
    rows: [
      [words.air, words.behind, words.rides].map((word) => say(word)),
      ...bands.map(([band = '', , lag = '', count = '']) => [band, lag, count]),
    ],
    next: best
      ? best.key === 1
        ? say(texts.saveForFirst)
        : say(texts.saveFor, { place: best.key })
      : say(texts.goBack, { track: example.track.name }),
  }
}

/** Whether a question names some of the rides: "how often in the wet?" */
const isOfSome = ({ sky, past, place, named }: Scope) =>
  !!(sky || past || place || named.motorcycle || named.setup || named.tire)

/** The longest break between two riding days, and the day that ended it. */
function longestPause(days: string[]) {
  // `slice(1)` shifts the indexes by one, so `days[index]` is the riding day before `day`. From
  // "2024-04-01" to "2024-04-15" makes a pause of 14 days, stored with the day that ended it.
  const pauses = days.slice(1).map((day, index) => ({
    day,
    days: Math.round((Date.parse(day) - Date.parse(days[index]!)) / 86_400_000),
  }))
  // Undefined with fewer than two riding days, so the caller leaves the fact out.
  return pauses.sort((one, other) => other.days - one.days)[0]
}

export const ridingFrequency: Answering = (records, formatter, { scope }) => {
  // Order matters: a question about a month goes to `riddenPer` even if it also names a track or a
  // motorcycle, which would otherwise send it to `ridden`.
  if (scope && isAMonth(scope)) return riddenPer(records, formatter, scope)
  if (scope && isOfSome(scope)) return ridden(records, formatter, scope)
  const { say, day, number } = formatter
  const sessions = records.rides()
  const [last] = sessions
  if (!last) return nothing(formatter)
  const seasons = [...groupsOf(sessions, seasonOf)].sort(([one], [other]) =>
    other.localeCompare(one),
  )
  const [[year, latest]] = seasons as [[string, Session[]]] // there is at least one session
  const sum = sumOf(latest, formatter)
  // Looks at the latest season only, so the winter between two seasons never counts as a pause.
  const pause = longestPause(daysOf(latest))
  const [event] = records.eventsToRide()
  return {
    head: say(texts.frequency, { year, ...sum }),
    facts: [pause && say(texts.pause, { days: pause.days, day: day(pause.day) })],
    rows: [
      [say(texts.season), say(words.days), say(words.laps), formatter.distance(0).slice(2)],
      ...seasons.slice(0, 5).map(([season, ridden]) => {
        // `ridden` is this season's sessions here and hides the imported function of that name.
        const { days, laps, distance } = sumOf(ridden, formatter)
        return [season, String(days), number(laps), distance]
      }),
    ],
    next: event
      ? say(texts.comeBack, { event: eventText(event, formatter) })
      : say(texts.planDay, { day: day(last.day) }),
  }
}
