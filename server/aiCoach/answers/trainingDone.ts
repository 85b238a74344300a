/** Answers about what the rider has trained: the exercises that are ticked off in his plans. */

import type { TrainingCategory, TrainingExercise, TrainingPlan } from '@/contract/raceReady'
import { inLanguage, type Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { phaseRules, weekdayName } from '../../raceReady/planner'
import { exerciseIn, exerciseNamed } from '../../raceReady/translatePlan'
import { asSentence, capitalized, type Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { DateRange } from '../questions/dateRanges'
import { dateRangeText } from '../questions/scope'
import { nuancesIn, type Topic, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { Answering } from './answerParts'
import { type DayTrained, daysWith, isAhead, isDone, isDuring, sumOf } from './daysTrained'
import { everydayExercise } from './otherExercises'
import { namesOf, nextTraining } from './practiceAnswers'
import { practiceTexts as texts } from './practiceTexts'
import { lastRide } from './resultAnswers'
import { nextExercise } from './trainingPlan'
import { sportDone } from './sportDone'
import { sportIn } from './sports'
import { partsText, partsToTrain } from './suitedExercises'
import { phaseHead, phases } from './trainingPhases'
import { trainingTexts } from './trainingTexts'

const dayMs = 86_400_000

type Kind = { topic: Topic; categories: TrainingCategory[]; name: Texts }

/** The kinds of training that a question may be restricted to. */
export const kinds: Kind[] = [
  {
    topic: 'mobility',
    categories: ['mobility', 'recovery'],
    name: { en: 'Mobility', pl: 'Mobilność', de: 'Beweglichkeit', es: 'Movilidad' },
  },
  {
    topic: 'strength',
    categories: ['strength', 'sport_specific'],
    name: { en: 'Strength', pl: 'Siła', de: 'Kraft', es: 'Fuerza' },
  },
  {
    topic: 'conditioning',
    categories: ['cardio', 'hiit'],
    name: { en: 'Endurance', pl: 'Kondycja', de: 'Ausdauer', es: 'Resistencia' },
  },
  {
    topic: 'mental',
    categories: ['mental'],
    name: { en: 'Mental training', pl: 'Trening mentalny', de: 'Mentales', es: 'Entreno mental' },
  },
]

const lastRun = /\blast runs?\b/
const gym = anyOf(['gym', 'fitnessstudio|fitnesscenter|muckibude', 'silown\\w*', 'gimnasio|gym'])
const anything = anyOf(['any\\w*', 'irgend\\w*|uberhaupt', 'jakie\\w*|cokolwiek', 'algo|algun\\w*'])

/** The kinds of training that a text names by what is done for them, or where. */
function kindsSaid(text: string) {
  const said = topicsIn(text)
  const words = plain(text)
  return new Set<Topic>([
    ...said,
    ...(gym.test(words) && !anything.test(words) ? (['strength'] as const) : []),
  ])
}

/** What a question is restricted to, as in "how often did I train my legs?" or "did I do my push-ups?". */
function onlyOf(text: string, formatter: Formatter) {
  const exercise = exerciseIn(text)
  if (exercise)
    return {
      name: inLanguage(formatter.tag, exercise.name),
      isExercise: true,
      isMeant: ({ name }: TrainingExercise) => exerciseNamed(name) === exercise,
    }
  const everyday = everydayExercise(text)
  if (everyday)
    return {
      name: formatter.say(everyday.name),
      isExercise: true,
      isMeant: ({ name }: TrainingExercise) => everyday.said.test(plain(name)),
    }
  const parts = partsToTrain(text)
  if (parts.length)
    return {
      name: capitalized(partsText(parts, formatter).parts),
      isExercise: false,
      isMeant: ({ name }: TrainingExercise) =>
        !!exerciseNamed(name)?.trains?.some((part) => parts.includes(part)),
    }
  const said = kindsSaid(text)
  const kind = kinds.find(({ topic }) => said.has(topic))
  return (
    kind && {
      name: formatter.say(kind.name),
      isExercise: false,
      isMeant: ({ category }: TrainingExercise) => kind.categories.includes(category),
    }
  )
}

/** Whether a question is about some exercises only. */
export const namesTraining = (text: string) =>
  !!exerciseIn(text) ||
  partsToTrain(text).length > 0 ||
  kinds.some(({ topic }) => topicsIn(text).has(topic))

const altogether: Texts = {
  en: 'Altogether',
  pl: 'Łącznie',
  de: 'Insgesamt',
  es: 'En total',
}

/** The latest day up to today: what is ticked off for a day to come was done before it, but nobody knows when. */
const latestOf = (records: RiderRecords, done: DayTrained[]) =>
  done.find((one) => !isAhead(records, one)) ?? done[0]

const lastText = (records: RiderRecords, done: DayTrained, formatter: Formatter) =>
  formatter.say(isAhead(records, done) ? texts.lastTicked : texts.lastTraining, {
    day: formatter.day(done.date),
    exercises: namesOf(done.exercises, formatter),
  })

export function weekSoFar({ days, completedCount, totalCount }: TrainingPlan, { say }: Formatter) {
  const skipped = days.flatMap(({ exercises }) => exercises).filter((one) => one.skipped).length
  const open = totalCount - completedCount - skipped
  return say(texts.weekSoFar, { done: completedCount, total: totalCount, open, skipped })
}

/** How much is ticked off for some days, and whether any of it is for strength. */
export function trainedIn(records: RiderRecords, formatter: Formatter, range: DateRange) {
  const done = daysWith(records, formatter, isDone).filter((one) => isDuring(records, range, one))
  const when = capitalized(dateRangeText(range, formatter))
  const isUnplanned = range.to < records.today && !records.training().hasPlanFor(range)
  const none = isUnplanned ? texts.noPlanThen : texts.notTrainedThen
  const ofStrength = kinds.find(({ topic }) => topic === 'strength')?.categories
  return {
    text: done.length ? sumOf(done, when, formatter) : formatter.say(none, { when }),
    isAny: done.length > 0,
    isStrength: done.some(({ exercises }) =>
      exercises.some(({ category }) => ofStrength?.includes(category)),
    ),
  }
}

/** What was trained in the time that a question names, or last, and how far this week is done. */
export const lastTraining: Answering = (records, formatter, asked) => {
  const { scope, text } = asked
  const { say } = formatter
  const range = scope?.past
  const sport = sportIn(text)
  if (sport) return sportDone(sport, text)(records, formatter, { past: range })
  // "what's next?" after a question about what is done
  if (range && range.from > records.today) return nextTraining(records, formatter, asked)
  const all = daysWith(records, formatter, isDone)
  const only = onlyOf(text, formatter)
  const isThen = (one: DayTrained) => !range || isDuring(records, range, one)
  const done = all
    .filter(isThen)
    .map(({ date, exercises }) => ({
      date,
      exercises: only ? exercises.filter(only.isMeant) : exercises,
    }))
    .filter(({ exercises }) => exercises.length)
  const isCounted = done.length > 0 && !!scope?.said.has('count')
  const when =
    [only?.name, range && dateRangeText(range, formatter)].filter(Boolean).join(', ') ||
    (isCounted ? say(altogether) : '')
  const [latest, last] = [all, done].map((days) => latestOf(records, days))
  if (when && !last) {
    const isOver = !!range && range.to < records.today
    const isUnplanned = isOver && !records.training().hasPlanFor(range)
    const isPlanned = !!only && daysWith(records, formatter, only.isMeant).some(isThen)
    const ofOne = isPlanned ? texts.plannedOnly : texts.notPlannedThen
    const notDone = range && only?.isExercise ? ofOne : texts.notTrainedThen
    return {
      head: say(isUnplanned ? texts.noPlanThen : notDone, { when }),
      facts: [latest && lastText(records, latest, formatter)],
    }
  }
  const plan = records.training().current(formatter.tag)
  const next = plan && nextExercise(plan, records, formatter)
  const told = last && lastText(records, last, formatter)
  const inTime = !!when && sumOf(done, when, formatter)
  const soFar = !!plan && weekSoFar(plan, formatter)
  // "have I done everything this week?", "did I skip anything?"
  // "how often did I train this month? I think I skipped too much" asks for the month
  const isOfOther = isCounted && !!range && !scope?.said.has('week')
  const isForAll =
    soFar &&
    !isOfOther &&
    (scope?.said.has('left') ||
      scope?.nuances.has('skipped') ||
      (scope?.said.has('week') && scope.said.has('altogether')))
  const isForDay = told && scope?.said.has('when')
  return {
    head: (isForAll && soFar) || (isForDay && told) || inTime || (told ?? say(texts.neverTrained)),
    facts: [isForDay ? inTime : inTime && told, !isForAll && soFar, phaseHead(records, formatter)],
    next: next
      ? say(trainingTexts.today, { exercise: next.exercise, day: next.name })
      : plan
        ? undefined
        : say(trainingTexts.planFirst),
  }
}

/** By itself, this asks for no days that are over. */
export const howOftenAWeek = anyOf([
  '^(and )?how (often|many times|many days) (a|per|each|every|in a|the) week$',
  '^(und )?(wie ?oft|wie ?viele? ?(mal|tage)) (die|pro|in der|jede|a|de) woche?n?$',
  '^(a |i )?(ile (razy|dni)|jak czesto) (w|na) (tygodniu|tydzien)$',
  '^(y )?cuant[ao]s (veces|dias) (a|por|en) (la )?semana$',
])

export const trainingFrequency: Answering = (records, formatter, asked) => {
  const { scope } = asked
  const isOver = !!scope?.past && scope.past.to <= records.today
  // the plan only tells of this week
  const isLonger =
    !!scope?.past &&
    !scope.nuances.has('mustI') &&
    Date.parse(scope.past.to) - Date.parse(scope.past.from) > 7 * dayMs
  if (isOver || isLonger || scope?.nuances.has('trained'))
    return lastTraining(records, formatter, asked)
  const { say, list } = formatter
  const { planned, profile } = records.training()
  const { days, phase } = planned(formatter.tag)
  const training = days.flatMap(({ isRestDay }, at) => (isRestDay ? [] : at))
  const usual = profile.trainingDaysPerWeek
  return {
    head: say(texts.howOften, {
      count: training.length,
      days: list(training.map((at) => weekdayName(at, formatter.tag))),
    }),
    facts: [
      training.length < usual && say(texts.whyFewer, { count: usual, phase: say(phases[phase]) }),
      say(texts.minutesADay, {
        minutes: Math.floor(profile.sessionDurationMinutes * phaseRules[phase].volume),
      }),
      phaseHead(records, formatter),
    ],
  }
}

/** How often a week the rider wants to train, also where this week's plan holds back. */
export const trainingPerWeek: Answering = async (records, formatter, asked) => {
  const told = await trainingFrequency(records, formatter, { ...asked, scope: undefined })
  const [usual, ...others] = told.facts ?? []
  return usual ? { ...told, head: asSentence(usual), facts: [told.head, ...others] } : told
}

/** "When was my last run?" means a ride, unless it is asked on the page of the training. */
export const orRide =
  (answer: Answering): Answering =>
  (records, formatter, asked) =>
    asked.scope && asked.scope.category !== 'training' && lastRun.test(plain(asked.text))
      ? lastRide(records, formatter, asked.scope)
      : answer(records, formatter, asked)

/** What was done, where a question asks for that, as in "did I do my warm-up today?". */
export const orDone =
  (answer: Answering): Answering =>
  (records, formatter, asked) =>
    (nuancesIn(asked.text).has('trained') ? lastTraining : answer)(records, formatter, asked)
