/** The exercises of his plans that the rider skipped or left undone. */

import type { TrainingExercise } from '@/contract/raceReady'
import type { Texts } from '../../lib/language'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { DateRange } from '../questions/dateRanges'
import { dateRangeText } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { type DayTrained, daysWith, isDone } from './daysTrained'
import type { FigureAnswering } from './figureAnswers'
import { namesOf } from './practiceAnswers'
import { practiceTexts } from './practiceTexts'

const dayMs = 86_400_000

const texts = {
  lately: {
    en: 'In your latest plans',
    pl: 'W ostatnich planach',
    de: 'In deinen letzten Plänen',
    es: 'En tus últimos planes',
  },
  none: {
    en: '{when}: no exercise skipped, {done} of {total} done.',
    pl: '{when}: żadne ćwiczenie nie jest pominięte, zrobione {done} z {total}.',
    de: '{when}: Keine Übung ausgelassen, {done} von {total} erledigt.',
    es: '{when}: ningún ejercicio omitido, {done} de {total} hechos.',
  },
  some: {
    en: '{when}: {count:exercise} of {total} not done.',
    pl: '{when}: {count:exercise} z {total} bez wykonania.',
    de: '{when}: {count:exercise} von {total} nicht gemacht.',
    es: '{when}: {count:exercise} de {total} sin hacer.',
  },
  undone: {
    en: 'Neither ticked off nor skipped: {exercises}',
    pl: 'Ani odhaczone, ani pominięte: {exercises}',
    de: 'Weder abgehakt noch ausgelassen: {exercises}',
    es: 'Ni marcados ni omitidos: {exercises}',
  },
  onlyThen: {
    en: 'There was a plan only for {weeks}.',
    pl: 'Plan był tylko na {weeks}.',
    de: 'Einen Plan gab es nur für {weeks}.',
    es: 'Solo había plan para {weeks}.',
  },
} satisfies Record<string, Texts>

const leaving = {
  en: '(?:skip|miss?|drop|ditch)(?:ped|ed)?|bunk(?:ed)? off|bl(?:e|o)wn? off|(?:left|(?<=\\bi )leave) (?:out|undone)',
  de: 'ausgelassen|aus(?:fallen)? ?(?:ge)?lass\\w*|ausgfallen|ausgefallen|geschwanzt|gschwanzt|versaumt|verpasst|ubersprungen|weggelassen|sausen (?:ge)?lassen|nicht gemacht|ned gmacht',
  pl: '(?:o|od)pusci\\w+|(?:o|od)puszcz\\w+|pomin\\w+|ominal\\w*|ominel\\w*|przegapi\\w+|zawali\\w+|nie zrobi\\w+',
  es: 'me salte|me he saltado|omiti(?:do)?|me perdi (?:algun\\w*|el|la|l[ao]s|un[oa]?|much\\w+|vari\\w+|entren\\w+|ejercicio\\w*)|(?:que|cual\\w*|cuant\\w+|algun\\w*)(?: \\w+){0,3} me perdi|he perdido|falte|he faltado|deje (?:\\w+ )?(?:sin|de) hacer|he dejado (?:\\w+ )?(?:sin|de) hacer|no (?:hice|he hecho)',
}
/** "How often did I train? I think I skipped too much" asks for what was done. */
const skipping = anyOf([
  `(?:did|have|was there|were there|which|what|how many)\\b(?:(?! i think| i fear| i guess| afraid) \\w+){0,7} (?:${leaving.en})`,
  `(?:hab|habe|was|welche|wie ?viele?)\\b(?:(?! ich glaub| ich furcht| ich denk) \\w+){0,7} (?:${leaving.de})`,
  `(?:czy|co|cos|ile|jaki\\w*|ktor\\w+)\\b(?:(?! chyba| boje) \\w+){0,6} (?:${leaving.pl})`,
  `(?<!creo que |creo q )(?:${leaving.es})`,
])
/** "Am I sticking to the plan?" */
const keepingTo = anyOf([
  '(?:am|have|did|do) i (?:\\w+ ){0,3}(?:stick(?:ing)?|stuck|keep(?:ing)?|kept|follow(?:ing|ed)?) (?:to |up with )?(?:the|my) (?:\\w+ )?plan',
  '(?:zieh|ziehe|halt|halte|hab|habe) (?:ich|i) (?:\\w+ ){0,2}(?:den|meinen|am|an den|mich an den) (?:\\w+ )?(?:trainings)?plan (?:\\w+ )?(?:durch\\w*|ein\\w*)|halte? (?:ich|i) mich an (?:den|meinen) (?:trainings)?plan',
  '(?:trzymam|trzymalem|trzymalam) sie (?:\\w+ )?planu|realizuje (?:\\w+ )?plan',
  '(?:cumplo|cumpliendo|sigo|siguiendo|he cumplido) (?:\\w+ ){0,2}(?:el|mi|con el|con mi) plan',
  // "have I done my share?"
  '(?:have|did) i (?:\\w+ ){0,2}(?:my|the) (?:\\w+ )?(?:share|quota|workload)',
  '(?:hab|habe) (?:ich|i) (?:\\w+ ){0,4}(?:pensum|soll|wochenziel|trainingsziel)',
  '(?:wyrobil|wykonal|zrobil)\\w+ (?:\\w+ ){0,2}norm\\w+',
  '(?:he cumplido|cumpli) (?:\\w+ ){0,3}(?:cuota|cupo)',
])
/** "I skipped a lot, what do I have to train this week?" asks for what is ahead. */
const asksDue = anyOf([
  'what (?:do|should|must) i (?:\\w+ ){0,3}(?:do|train)|what(?: ?s| is) (?:\\w+ )?(?:left|next|due|on)',
  '(?:was|wos) (?:muss|soll|steht|kommt|ist) (?:\\w+ ){0,5}(?:an|dran|trainieren|machen|tun)',
  'co (?:mam|musze|powin\\w+) (?:\\w+ ){0,3}(?:trenowac|cwiczyc|robic|zrobic)|co (?:mi )?(?:jeszcze )?zostalo',
  'que (?:me )?(?:toca|queda)|que (?:tengo que|debo) (?:entrenar|hacer)',
])
const ofOther = anyOf([
  'laps?|corners?|race|track ?days?|apex|gear|payment',
  'runden?|kurven?|rennen|trackday\\w*|gang',
  'okrazen\\w*|zakret\\w*|wyscig\\w*|bieg',
  'vueltas?|curvas?|carreras?|marcha',
])

/** "Did I skip any training this month?" */
export const asksSkipped = (text: string) =>
  (skipping.test(text) || keepingTo.test(text)) && !ofOther.test(text) && !asksDue.test(text)

/** The planned days up to today; what is left of today is not skipped yet. */
function plannedIn(records: RiderRecords, formatter: Formatter, range: DateRange | undefined) {
  const isOpen = (one: TrainingExercise) => !one.completed && !one.skipped
  return daysWith(records, formatter, () => true)
    .map(({ date, exercises }) => ({
      date,
      exercises:
        date.slice(0, 10) < records.today ? exercises : exercises.filter((one) => !isOpen(one)),
    }))
    .filter(
      ({ date, exercises }) =>
        exercises.length > 0 &&
        (!range || (date.slice(0, 10) >= range.from && date.slice(0, 10) <= range.to)),
    )
}

const dayText = (at: number) => new Date(at).toISOString().slice(0, 10)

/** Of a longer time only the latest plans are read. */
function spanRead(
  { weeks, hasPlanFor }: { weeks: DateRange[]; hasPlanFor: (range: DateRange) => boolean },
  range: DateRange,
) {
  const first = weeks.at(-1)?.from
  const isLonger =
    !!first &&
    range.from < first &&
    hasPlanFor({ from: range.from, to: dayText(Date.parse(first) - dayMs) })
  return isLonger ? { ...range, from: first } : range
}

/** The weeks with a plan in a time that has days up to today without any. */
function weeksPlanned(all: DateRange[], { from, to }: DateRange, { day, list }: Formatter) {
  const weeks = all.filter((week) => week.to >= from && week.from <= to).toReversed()
  const isPlanned = (at: number) =>
    weeks.some((week) => dayText(at) >= week.from && dayText(at) <= week.to)
  const days = (Date.parse(to) - Date.parse(from)) / dayMs + 1
  const isWhole = Array.from({ length: days }, (_, at) => Date.parse(from) + at * dayMs).every(
    isPlanned,
  )
  return isWhole ? '' : list(weeks.map((week) => `${day(week.from)} – ${day(week.to)}`))
}

const textOf = (days: DayTrained[], formatter: Formatter) =>
  days
    .filter(({ exercises }) => exercises.length)
    .map(({ date, exercises }) => `${namesOf(exercises, formatter)} – ${formatter.day(date)}`)
    .join('; ')

const countOf = (days: DayTrained[]) =>
  days.reduce((sum, { exercises }) => sum + exercises.length, 0)

export const skippedTraining: FigureAnswering = (records, formatter, { past }) => {
  const { say, tag } = formatter
  const training = records.training()
  const weeks = training.past(tag).map(({ weekStartDate }) => ({
    from: weekStartDate.slice(0, 10),
    to: dayText(Date.parse(weekStartDate) + 6 * dayMs),
  }))
  const range = past && spanRead({ weeks, hasPlanFor: training.hasPlanFor }, past)
  const when = range ? dateRangeText(range, formatter) : say(texts.lately)
  const days = plannedIn(records, formatter, range)
  const total = countOf(days)
  if (!total) {
    const isPlanned = !range || training.hasPlanFor(range)
    return {
      head: say(isPlanned ? practiceTexts.notTrainedThen : practiceTexts.noPlanThen, { when }),
    }
  }
  const only = (isMeant: (exercise: TrainingExercise) => boolean) =>
    days.map(({ date, exercises }) => ({ date, exercises: exercises.filter(isMeant) }))
  const done = countOf(only(isDone))
  const until = range && range.to < records.today ? range.to : records.today
  const planned = range && weeksPlanned(weeks, { ...range, to: until }, formatter)
  const skipped = textOf(
    only((one) => !!one.skipped),
    formatter,
  )
  const undone = textOf(
    only((one) => !one.skipped && !one.completed),
    formatter,
  )
  return {
    head: [
      say(done === total ? texts.none : texts.some, { when, done, total, count: total - done }),
      planned && say(texts.onlyThen, { weeks: planned }),
    ]
      .filter(Boolean)
      .join(' '),
    facts: [
      skipped && say(practiceTexts.skippedOnes, { exercises: skipped }),
      undone && say(texts.undone, { exercises: undone }),
    ],
  }
}
