/** The days of the training plans, and what the rider did on them. */

import type { TrainingExercise } from '@/contract/raceReady'
import type { Formatter } from '../formatter'
import type { DateRange } from '../questions/dateRanges'
import type { RiderRecords } from '../riderRecords'
import { practiceTexts as texts } from './practiceTexts'

const dayMs = 86_400_000

export type DayTrained = { date: string; exercises: TrainingExercise[] }

export const isAhead = ({ today }: RiderRecords, { date }: DayTrained) => date.slice(0, 10) > today

export const isDone = ({ completed, skipped }: TrainingExercise) => !!completed && !skipped

/** The days with such exercises, the latest first. */
export const daysWith = (
  records: RiderRecords,
  { tag }: Formatter,
  isMeant: (exercise: TrainingExercise) => boolean,
): DayTrained[] =>
  records
    .training()
    .past(tag)
    .flatMap(({ weekStartDate, days }) =>
      days.map(({ exercises }, at) => ({
        date: new Date(Date.parse(weekStartDate) + at * dayMs).toISOString(),
        exercises: exercises.filter(isMeant),
      })),
    )
    .filter(({ exercises }) => exercises.length)
    .toSorted((one, other) => other.date.localeCompare(one.date))

export const sumOf = (done: DayTrained[], when: string, { say }: Formatter) =>
  say(texts.trainedThen, {
    when,
    exercises: done.reduce((sum, { exercises }) => sum + exercises.length, 0),
    days: done.length,
    minutes: done
      .flatMap(({ exercises }) => exercises)
      .reduce((sum, { duration }) => sum + (duration ?? 0), 0),
  })

/** What is ticked off for a day to come was done by today, so it belongs to "the last two weeks", but maybe not to today. */
export function isDuring(records: RiderRecords, { from, to }: DateRange, done: DayTrained) {
  const day =
    isAhead(records, done) && from < records.today ? records.today : done.date.slice(0, 10)
  return day >= from && day <= to
}
