/** How far the rider is from the lap times that he set himself for the races of his team. */

import { aimThen, dayNamed } from './aimsThen'
import { bestText } from './answerParts'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { figureTexts, partTexts } from './figureTexts'
import type { Formatter } from '../formatter'
import { goalTexts as texts } from './goalTexts'
import type { DateRange } from '../questions/dateRanges'
import type { Scope } from '../questions/scope'
import { seasonGoals } from './seasonGoals'
import { trackCalled } from '../questions/namedRecords'
import type { RiderRecords } from '../riderRecords'
import { groupsOf, quickest } from './sessionFigures'
import { tireTexts } from './tireTexts'

type Goal = {
  race: string
  day: string
  track: string
  trackId?: string
  goalMs: number
  /** The best lap at the track, in that race or in any ride. */
  lapMs: number
  /** The race is still to come. */
  isAhead: boolean
}

const aheadFirst = (one: Goal, other: Goal) => Number(other.isAhead) - Number(one.isAhead)

const toMs = (seconds: number) => Math.round(seconds * 1000)
const least = (times: (number | null | undefined)[]) =>
  Math.min(...times.flatMap((time) => time ?? []))

/**
 * The hardest goal at each track: of a race to come, if there is one. Those come first, and among them the track where
 * the rider is closest to his goal.
 */
function goalsOf(records: RiderRecords, days?: DateRange): Goal[] {
  const tracks = records.tracks()
  const goals = records.raceResults().flatMap(({ race, day, track, ...times }): Goal[] => {
    const goal = least([times.qualifyingGoal, times.raceGoal])
    const isThen = !days || (day >= days.from && day <= days.to)
    if (!Number.isFinite(goal) || !isThen) return []
    const place = track ? trackCalled(tracks, track) : undefined
    const driven = least([times.qualifyingLap, times.raceLap])
    const best = quickest(records.rides().filter(({ trackId }) => trackId === place?.id))
    const lapMs = least([toMs(driven), best?.bestLapTime])
    const name = place?.name ?? track ?? race
    const isAhead = day >= records.today
    return [{ race, day, track: name, trackId: place?.id, goalMs: toMs(goal), lapMs, isAhead }]
  })
  return [...groupsOf(goals, ({ track }) => track).values()]
    .map((group) => {
      const [hardest] = group.toSorted(
        (one, other) => aheadFirst(one, other) || one.goalMs - other.goalMs,
      )
      return { ...hardest!, lapMs: least(group.map(({ lapMs }) => lapMs)) } // no group is empty
    })
    .toSorted(
      (one, other) => aheadFirst(one, other) || one.lapMs / one.goalMs - other.lapMs / other.goalMs,
    )
}

function goalText({ goalMs, lapMs, ...goal }: Goal, { say, lap, day, seconds }: Formatter) {
  const isDriven = Number.isFinite(lapMs)
  const text = !isDriven ? texts.noLap : lapMs <= goalMs ? texts.reached : texts.missing
  return say(text, {
    race: goal.race,
    track: goal.track,
    day: day(goal.day),
    goal: lap(goalMs),
    lap: isDriven ? lap(lapMs) : '',
    gap: isDriven ? seconds(lapMs - goalMs) : '',
  })
}

/** Each lap time that the rider aimed at and rode in a race of his team, the one that he missed by most first. */
function aimedAt(records: RiderRecords) {
  const tracks = records.tracks()
  const nameOf = (track: string) => trackCalled(tracks, track)?.name ?? track
  return records
    .raceResults()
    .flatMap(({ race, day, track, ...times }) =>
      [
        { goal: times.qualifyingGoal, driven: times.qualifyingLap, kind: partTexts.qualifying },
        { goal: times.raceGoal, driven: times.raceLap, kind: partTexts.race },
      ].flatMap(({ goal, driven, kind }) =>
        goal && driven
          ? {
              race,
              day,
              track: nameOf(track ?? race),
              kind,
              goalMs: toMs(goal),
              lapMs: toMs(driven),
            }
          : [],
      ),
    )
    .toSorted((one, other) => other.lapMs / other.goalMs - one.lapMs / one.goalMs)
}

/** "At which track am I slowest compared to my own target?" Where all goals are reached, the smallest margin tells. */
export const furthestFromGoal: FigureAnswering = (records, formatter, scope) => {
  const { say, lap, seconds, day } = formatter
  const told = aimedAt(records).map(({ goalMs, lapMs, kind, ...one }) => ({
    isMissed: lapMs > goalMs,
    text: say(lapMs > goalMs ? texts.missed : texts.beaten, {
      ...one,
      day: day(one.day),
      kind: say(kind),
      goal: lap(goalMs),
      lap: lap(lapMs),
      gap: seconds(Math.abs(lapMs - goalMs)),
    }),
  }))
  const margin = ({ goalMs, lapMs }: Goal) => goalMs - lapMs
  const goals = goalsOf(records).toSorted((one, other) => margin(one) - margin(other))
  const [closest] = goals
  if (closest && margin(closest) >= 0) {
    const missed = told.filter(({ isMissed }) => isMissed).map(({ text }) => text)
    const ofGoals = goals.map((goal) => goalText(goal, formatter))
    if (goals.length === 1) return { head: ofGoals[0]!, facts: missed }
    const gap = seconds(margin(closest))
    return {
      head: say(texts.leastMargin, { track: closest.track, gap }),
      facts: [...missed, ...ofGoals],
    }
  }
  const [worst, ...others] = told.map(({ text }) => text)
  return worst ? { head: worst, facts: others } : toOwnGoal(records, formatter, scope)
}

/** "Have I done it yet?", of the goal at a track, or of the one that is closest. */
export const reachedGoal: FigureAnswering = async (records, formatter, scope) => {
  const { place } = scope
  const [goal] = goalsOf(records, dayNamed(scope, records.today)).filter(
    ({ trackId }) => !place || trackId === place.id,
  )
  const told = await toOwnGoal(records, formatter, scope)
  if (!goal) return told
  const verdict = formatter.say(goal.lapMs <= goal.goalMs ? tireTexts.yes : tireTexts.notYet)
  return { ...told, head: `${verdict} ${goalText(goal, formatter)}` }
}

/** "What is my goal for next season?", but not "have I reached my goal this season?" */
const asksOfSpan = ({ said, coming }: Scope, today: string) =>
  said.has('periods') || (said.has('season') && !!coming && coming.from > today)

export const toOwnGoal = ofRides((records, formatter, scope) => {
  const { say } = formatter
  const { place } = scope
  if (!place && asksOfSpan(scope, records.today)) return seasonGoals(records, formatter, scope)
  const where = place?.name ?? say(figureTexts.everywhere)
  const days = dayNamed(scope, records.today)
  const [first, ...others] = goalsOf(records, days).filter(
    ({ trackId }) => !place || trackId === place.id,
  )
  if (first)
    return {
      head: [
        !first.isAhead && say(place ? texts.noneAheadThere : texts.noneAhead, { where }),
        goalText(first, formatter),
      ]
        .filter(Boolean)
        .join(' '),
      facts: others.map((one) => goalText(one, formatter)),
    }
  // the target of another race is none for that day
  if (days) return aimThen(records, formatter, scope)
  const there = records.rides().filter(({ trackId }) => trackId === place?.id)
  return {
    head: say(texts.none, { where }),
    facts: [bestText(quickest(there), formatter)],
    next: say(texts.writeDown),
  }
})
