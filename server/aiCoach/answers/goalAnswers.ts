/** How far the rider is from the lap times that he set himself for the races of his team. */

import { bestText } from './answerParts'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { figureTexts, partTexts } from './figureTexts'
import type { Formatter } from '../formatter'
import { goalTexts as texts } from './goalTexts'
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
}

const toMs = (seconds: number) => Math.round(seconds * 1000)
const least = (times: (number | null | undefined)[]) =>
  Math.min(...times.flatMap((time) => time ?? []))

/** The hardest goal at each track, the track where the rider is closest to it first. */
function goalsOf(records: RiderRecords): Goal[] {
  const tracks = records.tracks()
  const goals = records.raceResults().flatMap(({ race, day, track, ...times }): Goal[] => {
    const goal = least([times.qualifyingGoal, times.raceGoal])
    if (!Number.isFinite(goal)) return []
    const place = track ? trackCalled(tracks, track) : undefined
    const driven = least([times.qualifyingLap, times.raceLap])
    const best = quickest(records.rides().filter(({ trackId }) => trackId === place?.id))
    const lapMs = least([toMs(driven), best?.bestLapTime])
    const name = place?.name ?? track ?? race
    return [{ race, day, track: name, trackId: place?.id, goalMs: toMs(goal), lapMs }]
  })
  return [...groupsOf(goals, ({ track }) => track).values()]
    .map((group) => {
      const [hardest] = group.toSorted((one, other) => one.goalMs - other.goalMs)
      return { ...hardest!, lapMs: least(group.map(({ lapMs }) => lapMs)) } // no group is empty
    })
    .toSorted((one, other) => one.lapMs / one.goalMs - other.lapMs / other.goalMs)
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

/** "At which track am I slowest compared to my own target?" A goal that was reached since tells of no weakness. */
export const furthestFromGoal: FigureAnswering = (records, formatter, scope) => {
  const { say, lap, seconds, day } = formatter
  const goals = goalsOf(records)
  if (goals.length && goals.every(({ lapMs, goalMs }) => lapMs <= goalMs))
    return {
      head: say(texts.allReached),
      facts: goals.toReversed().map((goal) => goalText(goal, formatter)),
    }
  const [worst, ...others] = aimedAt(records).map(({ goalMs, lapMs, kind, ...one }) =>
    say(lapMs > goalMs ? texts.missed : texts.beaten, {
      ...one,
      day: day(one.day),
      kind: say(kind),
      goal: lap(goalMs),
      lap: lap(lapMs),
      gap: seconds(Math.abs(lapMs - goalMs)),
    }),
  )
  return worst ? { head: worst, facts: others } : toOwnGoal(records, formatter, scope)
}

/** "Have I done it yet?", of the goal at a track, or of the one that is closest. */
export const reachedGoal: FigureAnswering = async (records, formatter, scope) => {
  const { place } = scope
  const [goal] = goalsOf(records).filter(({ trackId }) => !place || trackId === place.id)
  const told = await toOwnGoal(records, formatter, scope)
  const verdict =
    goal && formatter.say(goal.lapMs <= goal.goalMs ? tireTexts.yes : tireTexts.notYet)
  return { ...told, head: [verdict, told.head].filter(Boolean).join(' ') }
}

export const toOwnGoal = ofRides((records, formatter, { place }) => {
  const { say } = formatter
  const [first, ...others] = goalsOf(records).filter(
    ({ trackId }) => !place || trackId === place.id,
  )
  if (first)
    return {
      head: goalText(first, formatter),
      facts: others.map((one) => goalText(one, formatter)),
    }
  const there = records.rides().filter(({ trackId }) => trackId === place?.id)
  return {
    head: say(texts.none, { where: place?.name ?? say(figureTexts.everywhere) }),
    facts: [bestText(quickest(there), formatter)],
    next: say(texts.writeDown),
  }
})
