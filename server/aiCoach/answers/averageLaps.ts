/** Answers about the average of the laps, and how even they were. */

import type { Session } from '@/contract/sessions'
import { weatherWord, words } from './answerParts'
import { comparedFigure } from './comparedFigures'
import { comparedTimes } from './comparedTimes'
import { ofSessions, whereText, withRides } from './figureAnswers'
import { capitalized, type Formatter, withoutYesOrNo } from '../formatter'
import { everBest } from './lapFacts'
import { lapsThere } from './lapsThere'
import { lapTexts as texts } from './lapTexts'
import { noTimes } from './noTimes'
import { whenRidden } from './partOfDay'
import { isForTeam } from './rides'
import { type Laps, ridesWithLaps } from './ridesWithLaps'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { isTimed, type LapFade, lateLaps, mean, quickest, readLaps } from './sessionFigures'
import { sessionTexts } from './sessionTexts'
import { noLaps, sessionName, sessionsWithLaps } from './singleLaps'
import { sessionsAt } from './trackAnswers'

/** Only the laps of this many latest sessions are read for an average. */
const recentSessions = 20

/** The session with the quickest average: asked "here", of all sessions at the track. */
function bestAverage(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { category, place, said, sessions } = scope
  const isOfTrack = category === 'session' && !!place?.id && said.has('here')
  const all = isOfTrack ? sessionsAt(records, place.id!) : sessions.filter(isTimed)
  const there = all.filter(({ trackId }) => trackId === all[0]?.trackId)
  const [best] = there
    .flatMap((session) => {
      const read = readLaps(records.lapsOf(session.id))
      return read?.clean ? { session, ...read } : []
    })
    .toSorted((one, other) => one.average - other.average)
  return (
    best && {
      head: formatter.say(texts.bestAverage, {
        where: best.session.track.name,
        lap: formatter.meanLap(best.average),
        day: formatter.day(best.session.day),
        laps: best.clean,
      }),
    }
  )
}

/** Of the team's races there, not all laps are recorded. */
function racesLeftOut(records: RiderRecords, formatter: Formatter, scope: Scope, trackId: string) {
  const meant = new Set(withRides(records, formatter, scope).sessions.map(({ id }) => id))
  const races = records
    .rides()
    .filter((ride) => meant.has(ride.id) && ride.trackId === trackId && isForTeam(ride))
  const count = new Set(races.map(({ teamRace }) => teamRace)).size
  return count > 0 && formatter.say(texts.withoutRaces, { races: count })
}

/** "The average of my last three laps", "of my three quickest": of all of them, with the laps one by one. */
function averageOfSome(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say, lap, meanLap } = formatter
  const [found] = scope.laps.some ? sessionsWithLaps(records, scope) : []
  const { count = 0, which } = scope.laps.some ?? {}
  const all = which === 'quickest' ? found?.laps.toSorted((a, b) => a.time - b.time) : found?.laps
  const laps = which === 'last' ? all?.slice(-count) : all?.slice(0, count)
  const [first, last] = [laps?.[0], laps?.at(-1)]
  return found && laps && first && last
    ? {
        head: say(which === 'quickest' ? texts.quickestLaps : texts.someLaps, {
          count: laps.length,
          where: sessionName(records, found.session, formatter),
          lap: meanLap(mean(laps.map(({ time }) => time))),
          first: first.lapNumber,
          last: last.lapNumber,
        }),
        rows: [
          [say(texts.lap), say(texts.time)],
          ...laps.map(({ lapNumber, time }) => [String(lapNumber), lap(time)]),
        ],
      }
    : undefined
}

/** "The average of my three quickest laps here", whatever day they were ridden on. */
async function averageOfQuickest(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { some } = scope.laps
  if (some?.which !== 'quickest' || scope.category === 'session') return undefined
  const { say, lap, meanLap, day } = formatter
  const { track, laps: all, races } = await lapsThere(records, formatter, scope)
  const laps = all.slice(0, some.count)
  return laps.length
    ? {
        head: say(texts.quickestLaps, {
          count: laps.length,
          where: scope.place ? whereText(scope, formatter) : track,
          lap: meanLap(mean(laps.map(({ time }) => time))),
        }),
        facts: [races > 0 && say(texts.withoutRaces, { races })],
        rows: [
          [texts.time, texts.lap, words.day].map((word) => say(word)),
          ...laps.map(({ time, lapNumber, ride }) => [lap(time), String(lapNumber), day(ride.day)]),
        ],
      }
    : undefined
}

/** "How much quicker than the average?" of the session with the best lap. */
export function bestToAverage(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say, lap, meanLap, seconds } = formatter
  const isAsked = scope.nuances.has('thanAverage') && !scope.times.length && !scope.compared
  const best = isAsked ? quickest(scope.sessions) : undefined
  const laps = best ? records.lapsOf(best.id) : []
  const read = readLaps(laps)
  return best && read && read.clean > 1
    ? {
        head: say(texts.toAverage, {
          where: sessionName(records, best, formatter),
          lap: lap(read.best.time),
          number: read.best.lapNumber,
          gap: seconds(read.average - read.best.time),
          average: meanLap(read.average),
          laps: read.clean,
          all: laps.length,
        }),
        facts: [everBest(records, best, formatter)],
      }
    : undefined
}

/** The average of the clean laps, because laps through the pit lane would distort it. */
export const averageLap = ofSessions(async (records, formatter, scope) => {
  const compared =
    bestToAverage(records, formatter, scope) ?? comparedFigure(records, formatter, scope)
  if (compared) return compared
  const ofSome =
    (await averageOfQuickest(records, formatter, scope)) ?? averageOfSome(records, formatter, scope)
  if (ofSome) return ofSome
  const quickestOfAll = scope.nuances.has('bestAverage') && bestAverage(records, formatter, scope)
  if (quickestOfAll) return quickestOfAll
  const [latest] = scope.sessions.filter(isTimed)
  if (!latest) {
    const known = noTimes(records, formatter, scope)
    // the best lap of a recording is no average
    return 'facts' in known ? { ...noLaps(scope, formatter), facts: [known.head] } : known
  }
  const there = scope.sessions.filter(({ trackId }) => trackId === latest.trackId)
  const skies = [false, true].map((isWet) => there.filter((one) => one.isWet === isWet))
  const [told, ...others] = skies.flatMap(
    (sessions) => averageTold(records, formatter, { ...scope, sessions }, there) ?? [],
  )
  const meant = new Set(withRides(records, formatter, scope).sessions.map(({ id }) => id))
  const rides = records
    .rides()
    .filter(({ id, trackId }) => meant.has(id) && trackId === latest.trackId)
  const recordings = rides.filter(({ isRecording }) => isRecording)
  // a single one would be missed among "all laps" of that day
  const [recorded, ...more] = recordings
  const withoutIt =
    recorded &&
    !more.length &&
    formatter.say(texts.withoutOnlyRecording, { rides: whenRidden(records, recorded, formatter) })
  const withoutRaces = racesLeftOut(records, formatter, scope, latest.trackId)
  return told
    ? {
        ...told,
        // where the best lap is one of the team, the average would seem to be so too
        head: [told.head, withoutRaces && `${withoutRaces}.`, withoutIt].filter(Boolean).join(' '),
        facts: [
          ...others.map(({ head }) => head),
          ...told.facts,
          more.length > 0 &&
            formatter.say(texts.withoutRecordings, { recordings: recordings.length }),
        ],
      }
    : noLaps(scope, formatter)
})

/** The average of the clean laps of the latest sessions among these, and their best. */
export function averageOf(records: RiderRecords, all: Session[]) {
  const sessions = all.filter(isTimed).slice(0, recentSessions)
  const single = sessions.map(({ id }) => records.lapsOf(id))
  const read = single.flatMap((some) => readLaps(some) ?? [])
  const laps = read.reduce((sum, { clean }) => sum + clean, 0)
  const best = quickest(sessions)
  if (!laps || !best) return undefined
  const average = read.reduce((sum, one) => sum + one.average * one.clean, 0) / laps
  const times = single.flat().map(({ time }) => time)
  return { sessions, best, average, laps, all: times.length, averageOfAll: mean(times) }
}

/** The average of sessions in the same weather, which is named where `all` had another one too. */
function averageTold(records: RiderRecords, formatter: Formatter, scope: Scope, all: Session[]) {
  const { say, lap, meanLap, day } = formatter
  const read = averageOf(records, scope.sessions)
  if (!read) return undefined
  const { sessions, best } = read
  const isMixed = all.some(({ isWet }) => isWet !== best.isWet)
  const told = say(texts.average, {
    where: [
      scope.place ? whereText({ ...scope, sessions }, formatter) : best.track.name,
      ...(scope.place ? [] : [scope.name, scope.part]),
      isMixed ? weatherWord(best, formatter) : '',
    ]
      .filter(Boolean)
      .join(', '),
    lap: meanLap(read.average),
    laps: read.laps,
    all: read.all,
  })
  // "my average over all laps"
  const isOfAll = scope.said.has('each') && scope.said.has('lap') && read.all > read.laps
  const ofAll =
    isOfAll && say(texts.averageOfAll, { all: read.all, lap: meanLap(read.averageOfAll) })
  return {
    head: [told, ofAll].filter(Boolean).join(' '),
    facts: [
      say(texts.bestOfThese, { lap: lap(best.bestLapTime), day: day(best.day) }),
      everBest(records, best, formatter),
    ],
  }
}

/** As shares of the lap time, for the standard deviation of the clean laps. */
const veryEven = 0.004
const even = 0.009
export const isEven = ({ variation }: { variation: number }) => variation < even
/** Smaller changes of the pace mean nothing. */
export const noticeable = 0.003

/** More would fill the screen of a phone. */
const mostOthers = 3

/** Whether the rider got slower towards the end, as an answer and as a fact beside another one. */
function paceAtEnd(
  { from: number, gap, lateGap }: LapFade,
  { smallest, clean }: { smallest: number; clean: number },
  { say, seconds }: Formatter,
) {
  if (lateGap <= smallest)
    return { isSlower: false, answer: say(texts.steady), fact: say(texts.keptUp) }
  const isFading = gap > smallest
  const told = { gap: seconds(lateGap), number, laps: lateLaps(clean) }
  return {
    isSlower: true,
    answer: say(isFading ? texts.faded : texts.fadedLate, told),
    fact: say(sessionTexts.faded, told),
  }
}

/** Of few clean laps, the single times after the best one tell how the pace went. */
function afterBest(laps: Laps, where: string, { say, lap, list }: Formatter) {
  const read = readLaps(laps)
  const later = laps.filter(
    ({ lapNumber, time }) => !!read && lapNumber > read.best.lapNumber && time <= read.slowFrom,
  )
  if (!read || later.length < 2) return undefined
  const isFalling = later.every(({ time }, at) => !at || time > later[at - 1]!.time)
  const answer = say(isFalling ? texts.slowerEachTime : texts.afterBest, {
    where,
    number: read.best.lapNumber,
    lap: lap(read.best.time),
    laps: list(later.map(({ time }) => lap(time))),
  })
  return { answer, isSlower: isFalling }
}

/** "Did I get slower towards the end?" */
const ofEnd: Topic[] = ['fading', 'end', 'slow', 'lose']

/** How even the laps of a session were, and whether the rider got slower towards the end. */
export const evenness = ofSessions(async (records, formatter, scope) => {
  const { say, seconds, list, lap, meanLap } = formatter
  const compared = comparedFigure(records, formatter, scope)
  if (compared) return compared
  const isEnd = ofEnd.some((topic) => scope.said.has(topic))
  // "my times fell off after August" is about the days since, "did I fade in July?" about a session
  const isSince = scope.past?.to === records.today && scope.past.from !== records.today
  const ofTimes = isEnd && isSince && comparedTimes(records, formatter, scope)
  if (ofTimes) return { ...ofTimes, isOfAll: true }
  const all = await ridesWithLaps(records, formatter, scope)
  if (all.length && scope.said.has('clean') && scope.said.has('count'))
    return {
      head: say(texts.cleanOfAll, {
        where: whereText(scope, formatter),
        all: all.flatMap(({ laps }) => laps).length,
        clean: all.reduce((sum, { laps }) => sum + (readLaps(laps)?.clean ?? 0), 0),
      }),
    }
  const [found, ...others] = all
  const read = found && readLaps(found.laps)
  if (!found || !read) return noLaps(scope, formatter)
  const where = sessionName(records, found.session, formatter)
  if (read.clean < 3) return { head: say(texts.fewLaps, { where }) }
  const { fade, variation, spread, clean, average, slow } = read
  const evenText =
    variation < veryEven ? texts.veryEven : variation < even ? texts.even : texts.uneven
  const evenLine = say(evenText, { laps: clean, spread: seconds(spread) })
  const ending = fade && paceAtEnd(fade, { smallest: average * noticeable, clean }, formatter)
  const { slowLast } = read
  const isOnlyLast = isEnd && !!slowLast && !!ending && !ending.isSlower
  const answer = isOnlyLast ? say(texts.steadyButLast, { lap: lap(slowLast.time) }) : ending?.answer
  // "how even were they?" can't be answered with yes
  const openly = capitalized(withoutYesOrNo(evenLine))
  const isOpen = scope.said.has('which')
  const paceTold = ((isEnd && answer) || (isOpen ? openly : evenLine)).replace(
    /\.$/,
    ` (${where}).`,
  )
  // "was it the tires?"
  const blamesTires = isEnd && (scope.said.has('tire') || scope.said.has('tires'))
  const few = isEnd && !ending ? afterBest(found.laps, where, formatter) : undefined
  const told = blamesTires
    ? `${say(texts.perhapsTires)} ${capitalized(withoutYesOrNo(paceTold))}`
    : paceTold
  const lastLine = slowLast && say(texts.withoutLast, { lap: lap(slowLast.time) })
  const isOfHalf = scope.nuances.has('morning') !== scope.nuances.has('afternoon')
  return {
    // the hour of the ride says that it was in the morning
    isOfAll: isOfHalf || undefined,
    head:
      isEnd && !ending
        ? [
            blamesTires && few && say(texts.perhapsTires),
            few?.answer ?? say(texts.fewLaps, { where }),
          ]
            .filter(Boolean)
            .join(' ')
        : [told, isEnd && !isOnlyLast && lastLine].filter(Boolean).join(' '),
    facts: [
      !isEnd && lastLine,
      isEnd && scope.said.has('why') && (ending ?? few)?.isSlower && say(texts.whyFaded),
      isEnd ? openly : ending?.fact,
      say(texts.average, { where, lap: meanLap(average), laps: clean, all: found.laps.length }),
      slow.length > 0 &&
        say(texts.slowLaps, {
          laps: list(slow.map(({ lapNumber, time }) => `${lapNumber} (${lap(time)})`)),
        }),
      ...others.slice(0, mostOthers).flatMap(({ session, laps }) => {
        const other = readLaps(laps)
        const values = other && { laps: other.clean, spread: seconds(other.spread) }
        return values
          ? say(texts.evenOther, { ...values, where: sessionName(records, session, formatter) })
          : []
      }),
    ],
  }
})
