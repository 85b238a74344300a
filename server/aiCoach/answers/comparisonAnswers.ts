/** Answers that compare lap times: with another session or season, or between tracks. */

import type { Session } from '@/contract/sessions'
import { ridden } from './amountAnswers'
import { mostRidden, riddenAtEach } from './mostRidden'
import { type Answering, words, weatherWord } from './answerParts'
import { isOfKindBefore } from './comparedInDay'
import { comparedTimes, quickerText } from './comparedTimes'
import { comparisonTexts as texts } from './comparisonTexts'
import { ofRides, whereText } from './figureAnswers'
import { figureTexts } from './figureTexts'
import { keyCorners } from './cornerAnswers'
import { toOwnGoal } from './goalAnswers'
import { noTimes } from './noTimes'
import { withReasons } from './rideDifferences'
import { capitalized, plainly } from '../formatter'
import { dateRangeText } from '../questions/scope'
import { isComparing } from '../questions/figureSaid'
import type { Topic } from '../questions/topics'
import { byPace, daysOf, groupsOf, quickest, type TimedSession } from './sessionFigures'
import { withBestsOfTeam } from './teamLaps'
import { sinceLastVisit } from './visitGains'
import { sessionName } from './singleLaps'
import { yesOrNo } from './yesOrNo'
import { gainRows, gainsIn, gainsText, monthsOfSpan } from './trackGains'
import { baseOf, inOtherWeather, rivalOf } from './rivalSession'
import { paceTopics } from './quickestWith'

/** Compares a session with the one before, the qualifying, the morning or the rider's best. */
export const comparedSessions = ofRides((records, formatter, scope) => {
  const { say, lap, seconds, day } = formatter
  const isPace = scope.nuances.has('quicker') || scope.nuances.has('slower')
  // "More or less" without a word for pace asks how much was ridden, so it leaves before any lap
  // times are compared.
  if (scope.nuances.has('moreOrLess') && !isPace) return ridden(records, formatter, scope)
  const ofTimes = comparedTimes(records, formatter, scope)
  if (ofTimes) return ofTimes
  // "have I improved in June"
  const isWithin = !!scope.past && !scope.nuances.has('than') && scope.category !== 'session'
  if (isWithin && gainsIn(scope.sessions).length) return gained(records, formatter, scope)
  const now = baseOf(records, scope)
  if (!now) return noTimes(records, formatter, scope)
  // "have I got better in the wet?"
  const isOfPage = scope.category === 'session' || scope.category === 'event'
  if (scope.sky && scope.nuances.has('gotBetter') && !isOfPage)
    return gained(records, formatter, scope)
  // A session in other weather is tried first, and rivalOf only if there is none.
  const found = inOtherWeather(records, scope) ?? rivalOf(records, now, scope)
  const where = now.track.name
  // The session to start from may lie outside the period asked about. Without a rival, the answer
  // is then that the period has no times, rather than something about a day the rider didn't mean.
  // Both ends of the period count as inside.
  if (!found && scope.past && (now.day < scope.past.from || now.day > scope.past.to)) {
    const span = dateRangeText(scope.past, formatter)
    return { head: say(figureTexts.noTimes, { where: `${where}, ${span}` }) }
  }
  const isOfVisits = scope.said.has('last') || scope.nuances.has('sessionBefore')
  // Looks at all rides at the track, with or without lap times, so "no day before" is said only if
  // there really was none.
  const isFirstDay = !records
    .rides()
    .some(({ trackId, day: ridden }) => trackId === now.trackId && ridden < now.day)
  if (!found && isOfVisits && isFirstDay)
    return { head: say(texts.noDayBefore, { where, day: day(now.day) }) }
  // The replies for a missing rival go from the narrow to the general: first visit, first race or
  // qualifying, then nothing before. Moving the general one up would hide the others.
  if (!found && isOfKindBefore(now, scope))
    return {
      head: say(now.type === 'race' ? texts.firstRace : texts.firstQualifying, {
        where: `${where}, ${day(now.day)}`,
      }),
    }
  if (!found) return { head: say(texts.nothingBefore, { where: `${where}, ${day(now.day)}` }) }
  // The search may settle on another session than the one it started from, so the texts below use
  // meant and no longer now.
  const { now: meant, before, other } = found
  // Below zero is quicker: 101,200 ms after 102,000 gives -800. A gap of 0 also gets the text for
  // quicker.
  const gapMs = meant.bestLapTime - before.bestLapTime
  const answer = yesOrNo(gapMs, scope)
  // The weather is added to the session's name only when the two differ in it.
  const result = capitalized(
    say(gapMs > 0 ? texts.slower : texts.quicker, {
      answer: answer ? say(answer) : '',
      gap: seconds(gapMs),
      lap: lap(meant.bestLapTime),
      now: [
        sessionName(records, meant, formatter),
        meant.isWet !== before.isWet && weatherWord(meant, formatter),
      ]
        .filter(Boolean)
        .join(', '),
      past: lap(before.bestLapTime),
      other: say(other, { day: day(before.day), hour: records.clocks().timeOf(before) }),
    }),
  )
  // Tests for the very same text object, so rivalOf has to hand over the entry of comparisonTexts
  // itself and not a copy. If the rival is the second best lap, the head says that this one is the
  // best and the comparison moves to the facts.
  const isBest = other === texts.secondBest
  const told = {
    head: isBest ? say(texts.isBest, { where, lap: lap(meant.bestLapTime) }) : result,
    facts: [
      isBest && result,
      before.isWet && !meant.isWet && say(texts.wasWet),
      meant.isWet && !before.isWet && say(texts.isWet),
    ],
  }
  return withReasons(records, formatter, { told, pair: { now: meant, before }, scope })
})

/** Wraps an answer about conditions: "what does the wet cost me?" compares lap times. */
export const orComparedSkies =
  (answer: Answering): Answering =>
  (records, formatter, asked) =>
    asked.scope && (asked.scope.said.has('wet') || asked.scope.said.has('dry'))
      ? comparedSessions(records, formatter, asked.scope)
      : answer(records, formatter, asked)

/** Whether the rider is getting quicker, and by how much. */
export const gained = ofRides((records, formatter, scope) => {
  const { say, lap } = formatter
  const compared = comparedTimes(records, formatter, scope)
  if (compared) return compared
  // Months are told on their own, before any gains per track are worked out.
  const months = monthsOfSpan(scope)
  if (months) return { head: quickerText(months, formatter) }
  const { category, place, said } = scope
  // one day, as in "last time", can't show what was gained
  const all =
    category === 'session' || category === 'event'
      ? records.rides().filter(({ trackId }) => trackId === place?.id)
      : scope.past
        ? scope.sessions
        : scope.whenever
  // On the page of a session or an event the rides come from the whole history of the track, not
  // just from the period. Elsewhere the sessions of the period are used, or all in scope if no
  // period was named.
  const gains = gainsIn(all)
  const [most] = gains
  const where = whereText(scope, formatter)
  if (!most) {
    const best = quickest(all)
    if (best && scope.past) return comparedSessions(records, formatter, scope)
    return best
      ? { head: say(texts.oneDay, { where: best.track.name }) }
      : { head: say(figureTexts.noTimes, { where }) }
  }
  // "am I getting slower?" gets neither yes nor no, as the figures say it better
  // nor does "he says I'm not getting faster, is that so?"
  const otherwise: Topic[] = ['count', 'where', 'far', 'slow', 'not']
  // nor "my mate says I'm treading water", but "am I quicker, or stuck?" does
  const isStuck = scope.nuances.has('stuck') && !scope.nuances.has('quicker')
  // Changes only the wording, whether the answer opens like a reply to the question; the figures
  // stay the same.
  const isAsked = !isStuck && !otherwise.some((topic) => said.has(topic))
  // Checks whether the first ride counted was also the rider's first day at that track. If older
  // rides exist, the answer sets the first lap against the best one instead of telling it as a
  // gain since the start.
  const isFirstDay = !records
    .rides()
    .some(({ trackId, day }) => trackId === most.first.trackId && day < most.first.day)
  const isOfLaps = said.has('best') && scope.nuances.has('ever')
  if (!isFirstDay || scope.times.length || isOfLaps)
    return {
      head: quickerText([most.first, most.best], formatter),
      rows: gainRows(gains, formatter),
    }
  const bests = gains.map(({ best }) => best)
  // The sign is the other way round than in comparedSessions: in these gains a positive gap means
  // time won.
  if (scope.past && most.gapMs > 0) {
    const gainedThen = say(texts.gainedThen, {
      answer: isAsked && scope.nuances.has('quicker') ? say(texts.yes) : '',
      when: dateRangeText(scope.past, formatter),
      tracks: gainsText(gains, formatter),
    })
    return {
      head: withBestsOfTeam(gainedThen, bests, formatter),
      rows: gainRows(gains, formatter),
    }
  }
  const told =
    most.gapMs > 0
      ? say(isAsked ? texts.gained : texts.gainedOnce, { tracks: gainsText(gains, formatter) })
      : say(texts.notGained, { track: most.best.track.name, lap: lap(most.best.bestLapTime) })
  return {
    head: withBestsOfTeam(told, bests, formatter),
    rows: gainRows(gains, formatter),
  }
})

/** Topics of questions that compare how much was ridden, not how fast. */
const amounts: Topic[] = ['count', 'km', 'most', 'event', 'day', 'session', 'rode']

/** One season against the one before, or against the one that the question names. */
export const comparedSeasons = ofRides((records, formatter, scope) => {
  const { say, lap, gap, seconds } = formatter
  const { said, nuances, sky } = scope
  const isPace = nuances.has('quicker') || nuances.has('slower')
  const ofTimes = isPace && comparedTimes(records, formatter, scope)
  if (ofTimes) return ofTimes
  // "than at the beginning of the season" compares within this one
  const isWithin = said.has('first') && !said.has('last') && !scope.isOfFirstSeason
  if (isPace && isWithin) return gained(records, formatter, scope)
  const year = records.today.slice(0, 4)
  // The last entry of rides() is taken as the first season, which relies on the rides being
  // ordered from newest to oldest.
  const named = scope.isOfFirstSeason
    ? records.rides().at(-1)?.day.slice(0, 4)
    : scope.past?.from.slice(0, 4)
  // "have I got quicker this year?" names no other one, unlike "this year or last?" and "which year was the best?"
  const isOfYears =
    (isComparing(nuances) && !nuances.has('stuck')) || // "or am I treading water?"
    said.has('last') ||
    (said.has('which') && said.has('best') && !said.has('track'))
  if (isPace && named === year && !isOfYears) return gained(records, formatter, scope)
  // Today in 2025, a question naming 2023 compares with 2023. One that names 2025, or no year,
  // compares with 2024.
  const other = named && named !== year ? named : String(Number(year) - 1)
  const isOfThing = ['motorcycle', 'setup', 'tire'].includes(scope.category)
  // On the page of a motorcycle, setup or tire only the rides in its scope count, elsewhere all of
  // the rider's. If a sky was named, a question without "wet" keeps the dry rides.
  const there = (isOfThing ? scope.whenever : records.rides())
    .filter(({ trackId }) => !scope.place || trackId === scope.place.id)
    .filter(({ isWet }) => !sky || isWet === said.has('wet'))
  const ofYear = (one: string) => there.filter(({ day }) => day.startsWith(one))
  const [now, then] = [ofYear(year), ofYear(other)]
  // Amounts need no lap times and no common track, so they are told before the checks below. A
  // year without rides gets its own sentence instead of zeros.
  if (!isPace && (nuances.has('moreOrLess') || amounts.some((topic) => said.has(topic)))) {
    const amountOf = (sessions: Session[]) => ({
      days: daysOf(sessions).length,
      sessions: sessions.length,
      laps: sessions.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0),
    })
    const textOf = (one: string, sessions: Session[]) =>
      say(sessions.length ? texts.riddenIn : texts.notRiddenIn, {
        year: one,
        ...amountOf(sessions),
      })
    return { head: `${textOf(year, now)} ${textOf(other, then)}` }
  }
  // The other year is checked first, so it is the one reported when both are empty.
  const missing = !then.length ? other : !now.length ? year : undefined
  if (missing) {
    // Inside this block the name hides the answer gained above. The list covers this year alone:
    // if this year is the missing one it is empty, and the fact is dropped.
    const gained = gainsIn(now)
    const gains = gainsText(gained, formatter)
    const bests = gained.map(({ best }) => best)
    const within = say(texts.within, { year, tracks: gains })
    return {
      head: say(texts.noYear, {
        year: sky ? `${missing} (${sky})` : missing,
        other: missing === year ? other : year,
      }),
      facts: [gains !== '' && withBestsOfTeam(`${within}.`, bests, formatter)],
    }
  }
  // Grouped by track and weather together, so a wet lap is never set against a dry one. byPace
  // puts the quickest first, which makes the first of a group its best.
  const bests = [...groupsOf(byPace(now), ({ trackId, isWet }) => `${trackId} ${isWet}`).values()]
    .flatMap(([best]) => {
      const before = quickest(
        then.filter(({ trackId, isWet }) => trackId === best!.trackId && isWet === best!.isWet),
      )
      // A track without a time in the other year, in the same weather, drops out here.
      return before ? [{ best: best!, before, gapMs: best!.bestLapTime - before.bestLapTime }] : []
    })
    .sort((one, two) => one.gapMs - two.gapMs)
  const [most] = bests
  // Both years have rides, but no track and weather in common.
  if (!most) return { head: say(texts.noCommon, { year, other }) }
  const answer = yesOrNo(most.gapMs, scope)
  return {
    head: capitalized(
      say(most.gapMs > 0 ? texts.slower : texts.quicker, {
        answer: answer ? say(answer) : '',
        gap: seconds(most.gapMs),
        lap: lap(most.best.bestLapTime),
        now: year,
        past: lap(most.before.bestLapTime),
        other: `${most.best.track.name}, ${other}`,
      }),
    ),
    rows: [
      [say(words.track), other, year, say(texts.change)],
      ...bests.map(({ best, before, gapMs }) => [
        plainly(best.track.name),
        lap(before.bestLapTime),
        lap(best.bestLapTime),
        gap(gapMs),
      ]),
    ],
  }
})

/** The average speed over the best lap of a ride. */
export const kmh = ({ track, bestLapTime }: TimedSession) =>
  ((track.length ?? 0) / bestLapTime) * 3600

/** The tracks by the average speed of the best lap, as lap times can't be compared between them. */
export const rankedTracks = ofRides((records, formatter, scope) => {
  const { say, speed, lap } = formatter
  // Goals and the last visit are answered first; the ranking by speed is for what remains.
  if (scope.nuances.has('ownGoal')) return toOwnGoal(records, formatter, scope)
  const sinceLast = sinceLastVisit(records, formatter, scope)
  if (sinceLast) return sinceLast
  const { home, place, places, said } = scope
  // "compare Brno and Poznań, days and laps"
  const isOfAmount = said.has('day') || said.has('km') || (said.has('lap') && !said.has('time'))
  // "Laps" counts as an amount only without "time", and a word about pace overrules it, so that
  // "quickest lap" still reaches the ranking.
  if (isOfAmount && !paceTopics.some((topic) => said.has(topic))) {
    if (places.length > 1) return riddenAtEach(records, formatter, scope)
    // "where did I do more laps, Poland or Czechia?"
    if (!places.length && !home && said.has('where'))
      return mostRidden(records, formatter, {
        ...scope,
        said: new Set([...said, 'track' as const]),
      })
  }
  // "where am I slowest here?" is about the corners
  const isWithin = !places.length && said.has('here') && said.has('where') && !said.has('track')
  // Without a track of the page there are no corners to show, and the ranking goes on.
  if (isWithin && home?.id)
    return keyCorners(records, formatter, { id: home.id, corners: [], text: '', scope })
  // "here or at Brno", "at Brno or at Poznań"
  const between = home && home.id !== place?.id ? [home, ...places] : places
  const isBetween = between.length > 1
  // With a single place and "speed" the table shrinks to that track. Without "speed" a single
  // named place doesn't narrow the ranking.
  const isThere = said.has('speed') && !!place && !isBetween
  const isOfThing = ['motorcycle', 'setup', 'tire'].includes(scope.category)
  const all = (isOfThing ? scope.withRecordings().whenever : records.rides())
    .filter(({ day }) => !scope.past || (day >= scope.past.from && day <= scope.past.to))
    .filter(({ isWet }) => !scope.sky || isWet === said.has('wet'))
  // The best lap per track, fastest average first. A track of 4,500 m lapped in 90,000 ms gives
  // 0.05 × 3,600 = 180 km/h. Tracks without a length are dropped, as they would come out at 0 and
  // be ranked last.
  const bests = [...groupsOf(byPace(all), ({ trackId }) => trackId).values()]
    .map(([best]) => best!)
    .filter(({ track }) => track.length)
    .filter(({ trackId }) => !isBetween || between.some(({ id }) => id === trackId))
    .filter(({ trackId }) => !isThere || trackId === place.id)
    .sort((one, other) => kmh(other) - kmh(one))
  // "Slowest" needs at least two tracks; with one left, its speed is simply stated.
  const isSlowest = (said.has('worst') || said.has('slow')) && bests.length > 1
  const top = isSlowest ? bests.at(-1) : bests[0]
  if (!top) return noTimes(records, formatter, scope)
  // The text must follow the same choice as top above, or the first track would be called the
  // last.
  const rankText = isSlowest ? texts.rankedLast : bests.length > 1 ? texts.ranked : texts.speedThere
  return {
    head: say(rankText, {
      track: top.track.name,
      speed: speed(kmh(top)),
    }),
    facts: [bests.length > 1 && say(texts.lapsDiffer)],
    rows: [
      [words.track, words.best, texts.speed].map((word) => say(word)),
      ...bests.map((best) => [plainly(best.track.name), lap(best.bestLapTime), speed(kmh(best))]),
    ],
  }
})
