import {
  standardProfile,
  type TrainingCategory,
  type TrainingPhaseName,
  type TrainingPlan,
} from '@/contract/raceReady'
import { inLanguage, type Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { arm, type BodyPart, everyJoint, leg, partsIn } from '../../raceReady/bodyParts'
import { painIn } from '../../raceReady/painIn'
import { phaseStartDays } from '../../raceReady/trainingPhase'
import { detailsOf, phaseRules, weekdayName } from '../../raceReady/planner'
import { exclusionsIn, suitableExercises } from '../../raceReady/suitableExercises'
import { ridingDayIn } from './eventFigures'
import { eventText } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import { byPace, daysOf, quickest, readLaps, type TimedSession } from './sessionFigures'
import { ridesAt } from './trackAnswers'
import { plainly, type Formatter } from '../formatter'
import { cornerFacts } from './cornerAnswers'
import { practiceTexts } from './practiceTexts'
import { anyOf } from '../questions/askingHow'
import { topicsIn } from '../questions/topics'
import { isAtHome } from './ridingSkills'
import { partNames, trainingTexts as texts } from './trainingTexts'
import type { Answering } from './answerParts'

export const phases: Record<TrainingPhaseName, Texts> = {
  base: {
    en: 'base building',
    pl: 'budowa bazy',
    de: 'Grundlagenaufbau',
    es: 'construcción de base',
  },
  build: { en: 'pre-season build', pl: 'budowa formy', de: 'Aufbau', es: 'construcción de forma' },
  taper: { en: 'taper', pl: 'taper', de: 'Taper', es: 'taper' },
  race_week: { en: 'race week', pl: 'tydzień wyścigowy', de: 'Rennwoche', es: 'semana de carrera' },
  recovery: { en: 'recovery', pl: 'regeneracja', de: 'Erholung', es: 'recuperación' },
}

const dayMs = 86_400_000

/** The event that the training phases lead up to: the nearest one, booked or not. */
const phaseEvent = (records: RiderRecords) =>
  records
    .comingEvents()
    .toSorted((one, other) => (one.startDate ?? '').localeCompare(other.startDate ?? ''))[0]

export const phaseHead = (records: RiderRecords, formatter: Formatter) => {
  const { say } = formatter
  const { phase, daysToEvent } = records.training().phase
  const event = phaseEvent(records)
  const known = { phase: say(phases[phase]) }
  if (!event) return say(texts.noEvent, known)
  const ahead = { event: eventText(event, formatter), days: daysToEvent ?? 0, ...known }
  return say(ahead.days ? texts.daysTo : texts.daysNow, ahead)
}

type Wish = {
  count?: number
  /** Body parts to spare, in addition to those in the rider's notes. */
  hurting?: BodyPart[]
  /**
   * Body parts that the rider wants to train. If no exercise trains them, all suitable ones are
   * offered.
   */
  wanted?: BodyPart[]
  /** If no exercise trains these parts, none is offered. */
  isOnlyWanted?: boolean
}

/**
 * The rider's training profile. It is never shared with mechanics, who get answers for the standard
 * profile.
 */
export const profileOf = (records: RiderRecords) =>
  records.owner.grant ? standardProfile : records.training().profile

export const notedParts = (records: RiderRecords) =>
  exclusionsIn(profileOf(records).permanentNotes).parts

/** Exercises of the given categories that suit this rider. */
export function suitedFacts(
  records: RiderRecords,
  { say, tag }: Formatter,
  categories: TrainingCategory[],
  { count = 3, hurting = [], wanted = [], isOnlyWanted = false }: Wish = {},
) {
  const [event] = records.eventsToRide()
  const track = event?.track?.name ?? records.sessions()[0]?.track.name
  const suited = suitableExercises(profileOf(records), hurting).filter(({ category }) =>
    categories.includes(category),
  )
  const fitting = suited.filter(({ trains }) => trains?.some((part) => wanted.includes(part)))
  return (fitting.length || isOnlyWanted ? fitting : suited).slice(0, count).map((exercise) => ({
    name: inLanguage(tag, exercise.name),
    minutes: exercise.minutes[0],
    text: say(texts.exercise, {
      name: inLanguage(tag, exercise.name),
      minutes: exercise.minutes[0],
      details: detailsOf(exercise, { locale: tag, track }),
    }),
  }))
}

/** How the rider's pace changed during his latest session with enough laps to tell. */
function staying(records: RiderRecords) {
  for (const session of records.sessions().slice(0, 10)) {
    const fade = readLaps(records.lapsOf(session.id))?.fade
    if (fade) return { session, fade }
  }
  return undefined
}

/** Says whether the rider held his pace in that session. */
function stayingFact(records: RiderRecords, { say, day, seconds }: Formatter) {
  const told = staying(records)
  if (!told) return undefined
  const { session, fade } = told
  const known = { track: session.track.name, day: day(session.day) }
  return fade.gap > (session.bestLapTime ?? 0) * 0.004
    ? say(texts.fades, { ...known, gap: seconds(fade.gap), number: fade.from })
    : say(texts.holds, known)
}

/** The riding time of a session. */
const rodeMs = ({ lapStats: { avg, count }, bestLapTime, numberOfLaps }: TimedSession) =>
  avg ? avg * count : bestLapTime * numberOfLaps

/** The average riding time and number of sessions per riding day. */
function usualDay(records: RiderRecords) {
  const sessions = byPace(records.sessions())
  const days = daysOf(sessions).length
  if (!days) return undefined
  const minutes = sessions.reduce((sum, session) => sum + rodeMs(session), 0) / 60_000 / days
  return { minutes, sessions: Math.max(1, Math.round(sessions.length / days)) }
}

const usualFact = (records: RiderRecords, { say, number }: Formatter) => {
  const usual = usualDay(records)
  return usual && say(texts.stints, { minutes: number(usual.minutes), count: usual.sessions })
}

/** The next exercise from today on that is neither completed nor skipped. */
export function nextExercise(plan: TrainingPlan, records: RiderRecords, { tag }: Formatter) {
  const today = (records.now.getUTCDay() + 6) % 7
  const open = plan.days.flatMap(({ exercises }, day) =>
    exercises
      .filter(({ completed, skipped }) => !completed && !skipped)
      .map((exercise) => ({ day, name: weekdayName(day, tag), exercise: exercise.name })),
  )
  return open.find(({ day }) => day >= today)
}

const sundayOf = ({ weekStartDate }: TrainingPlan) =>
  new Date(Date.parse(weekStartDate) + 6 * dayMs).toISOString().slice(0, 10)

export const weeklyPlan: Answering = (records, formatter, { scope }) => {
  const { say, list } = formatter
  const plan = records.training().planned(formatter.tag)
  const next = nextExercise(plan, records, formatter)
  const days = plan.days.flatMap(({ isRestDay }, at) =>
    isRestDay ? [] : weekdayName(at, formatter.tag),
  )
  const thisWeek = say(texts.week, {
    phase: say(phases[plan.phase]),
    days: list(days),
    done: plan.completedCount,
    total: plan.totalCount,
  })
  const isLater = !!scope?.coming && scope.coming.from > sundayOf(plan)
  return {
    head: isLater ? say(texts.laterWeek) : thisWeek,
    facts: [isLater && thisWeek, phaseHead(records, formatter)],
    rows: [
      [say(texts.day), say(texts.exercises)],
      ...plan.days.map(({ isRestDay, exercises }, day) => [
        weekdayName(day, formatter.tag), // the plan itself may be in another language
        isRestDay
          ? say(texts.rest)
          : exercises
              .map((exercise) => plainly(`${exercise.name} (${exercise.duration ?? 0} min)`))
              .join(', '),
      ]),
    ],
    next: next
      ? say(texts.today, { exercise: next.exercise, day: next.name })
      : say(texts.weekDone),
  }
}

/** Says how often this week's plan contains the given categories, or suggests creating a plan. */
export function fromPlan(
  records: RiderRecords,
  formatter: Formatter,
  categories: TrainingCategory[],
) {
  const { say } = formatter
  const current = records.training().current(formatter.tag)
  if (!current) return say(texts.planFirst)
  const training = current.days.filter(({ isRestDay }) => !isRestDay)
  const fitting = training.filter(({ exercises }) =>
    exercises.some(({ category }) => categories.includes(category)),
  )
  return fitting.length
    ? say(texts.often, { days: fitting.length, all: training.length })
    : say(texts.leftOut, { phase: say(phases[current.phase]) })
}

/** All parts of a leg or an arm are named as one. */
export function partsText(parts: BodyPart[], { say, list }: Formatter) {
  const limbs = [
    { name: texts.legs, of: leg },
    { name: texts.arms, of: arm },
  ].filter(({ of }) => of.every((part) => parts.includes(part)))
  const others = parts.filter((part) => !limbs.some(({ of }) => of.includes(part)))
  return {
    parts: list([
      ...limbs.map(({ name }) => say(name)),
      ...others.map((part) => say(partNames[part])),
    ]),
  }
}

/**
 * Recommends exercises that load neither the hurting body parts nor those that the rider's notes
 * spare.
 */
function sparing(records: RiderRecords, formatter: Formatter, hurting: BodyPart[]) {
  const { say } = formatter
  const spared = new Set([...hurting, ...notedParts(records)])
  const kinds: TrainingCategory[] = ['strength', 'sport_specific', 'cardio', 'mobility']
  const suited = kinds.flatMap((kind) =>
    suitedFacts(records, formatter, [kind], { count: 2, hurting }),
  )
  const shown =
    suited.length > 1 ? suited : [...suited, ...suitedFacts(records, formatter, ['mental'])]
  return {
    head: say(texts.spares, partsText([...spared], formatter)),
    facts: [...shown.map(({ text }) => text), say(texts.stopAt)],
    next: say(texts.notePain),
  }
}

/**
 * What the rider can train while something hurts. If he doesn't say where, only exercises that load
 * no joint are safe.
 */
export const withPain: Answering = (records, formatter, { text }) => {
  const { say } = formatter
  const parts = painIn(text) ?? partsIn(text)
  return parts.length
    ? sparing(records, formatter, parts)
    : { ...sparing(records, formatter, everyJoint), head: say(texts.gentle) }
}

/**
 * Creates an answer about one kind of training: which exercises suit this rider, why they matter to
 * him and how often to do them.
 */
const about =
  (...categories: TrainingCategory[]): Answering =>
  (records, formatter, { text }) => {
    const { say, list } = formatter
    const wanted = partsIn(text)
    const noted = notedParts(records)
    const hurting = wanted.filter((part) => noted.includes(part))
    if (hurting.length)
      return {
        ...sparing(records, formatter, hurting),
        head: say(texts.noted, partsText(hurting, formatter)),
      }
    const suited = suitedFacts(records, formatter, categories, { count: 4, wanted })
    if (!suited.length) return sparing(records, formatter, noted)
    const isAtTrack = records.training().phase.daysToEvent === 0
    const isTiring = categories.some((category) => category !== 'mobility')
    const isFor =
      !wanted.length ||
      suitedFacts(records, formatter, categories, { wanted, isOnlyWanted: true }).length > 0
    return {
      head: say(isFor ? texts.suited : texts.noneFor, {
        ...partsText(wanted, formatter),
        names: list(suited.map(({ name }) => name)),
      }),
      facts: [
        isAtTrack && isTiring && say(texts.notToday),
        ...suited.map(({ text }) => text),
        stayingFact(records, formatter),
        usualFact(records, formatter),
      ],
      next: fromPlan(records, formatter, categories),
    }
  }

export const strengthTraining = about('strength', 'sport_specific')
export const mobilityTraining = about('mobility')
export const conditioning = about('cardio', 'hiit')

export const raceWeek: Answering = (records, formatter) => {
  const { say } = formatter
  const { profile, phase, ...plans } = records.training()
  const current = plans.current(formatter.tag)
  const minutes = profile.sessionDurationMinutes
  const { volume, days } = phaseRules[phase.phase]
  const next = current && nextExercise(current, records, formatter)
  return {
    head: phaseHead(records, formatter),
    facts: [
      volume < 1 && say(texts.volume, { minutes, now: Math.floor(minutes * volume) }),
      ...suitedFacts(records, formatter, [...new Set(days.flat())]).map(({ text }) => text),
      stayingFact(records, formatter),
    ],
    next: next
      ? say(texts.today, { exercise: next.exercise, day: next.name })
      : say(current ? texts.weekDone : texts.planFirst),
  }
}

export const recovery: Answering = (records, formatter) => {
  const { say, day } = formatter
  const rides = records.rides()
  const [last] = rides
  const facts = suitedFacts(records, formatter, ['recovery', 'mobility'], { count: 4 }).map(
    ({ text }) => text,
  )
  if (!last)
    return {
      head: say(texts.neverRode),
      facts,
      next: fromPlan(records, formatter, ['recovery', 'mobility']),
    }
  const laps = rides
    .filter((ride) => ride.day === last.day)
    .reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  const days = Math.round((Date.parse(records.today) - Date.parse(last.day)) / dayMs)
  const free = new Date(Date.parse(last.day) + 3 * dayMs).toISOString()
  const [event] = records.eventsToRide()
  const isRidingBefore = !!event?.startDate && !event.isUnbooked && event.startDate < free
  return {
    head: say(texts.sinceSession, { day: day(last.day), track: last.track.name, laps }),
    facts: [days >= 3 && say(texts.fresh, { days }), ...facts],
    next:
      days >= 3
        ? fromPlan(records, formatter, ['strength', 'cardio'])
        : isRidingBefore
          ? say(texts.restUntilRiding, { event: eventText(event, formatter) })
          : say(texts.restUntil, { day: day(free) }),
  }
}

export const endurancePrep: Answering = (records, formatter) => {
  const { say, day, number } = formatter
  const sessions = byPace(records.sessions()).sort((one, other) => rodeMs(other) - rodeMs(one))
  const [longest] = sessions
  const suited = suitedFacts(records, formatter, ['cardio']).map(({ text }) => text)
  if (!longest)
    return {
      head: say(texts.noLongest),
      facts: suited,
      next: fromPlan(records, formatter, ['cardio']),
    }
  const minutes = rodeMs(longest) / 60_000
  return {
    head: say(texts.longest, {
      laps: longest.numberOfLaps,
      minutes: number(minutes),
      track: longest.track.name,
      day: day(longest.day),
    }),
    facts: [stayingFact(records, formatter), usualFact(records, formatter), ...suited],
    next: say(texts.longer, { minutes: Math.ceil((minutes * 1.3) / 5) * 5 }),
  }
}

/**
 * Litres to drink on a riding day: half a litre, and a quarter for each session, or more in the
 * heat.
 */
const litres = (sessions: number, maxC: number) =>
  Math.ceil((0.5 + sessions * (maxC >= 27 ? 0.4 : 0.25)) * 2) / 2

export const nutrition: Answering = async (records, formatter, { text }) => {
  const { say, number, temperature } = formatter
  const [event] = records.eventsToRide(ridingDayIn(topicsIn(text)))
  const weather = event && (await records.weatherOf(event))
  const maxC = weather?.maxC ?? 20
  const usual = usualDay(records)
  const amount = number(litres(usual?.sessions ?? 5, maxC), 1)
  const drinks = event
    ? say(texts.drinks, { event: eventText(event, formatter), litres: amount })
    : say(usual ? texts.drinksAny : texts.drinksFirst, { litres: amount })
  const said = topicsIn(text)
  const isForFood = said.has('food') && !said.has('drink')
  return {
    head: isForFood ? say(practiceTexts.eat) : drinks,
    facts: [
      usualFact(records, formatter),
      maxC >= 24 &&
        say(weather?.isEstimate ? texts.usuallyWarm : texts.warm, { air: temperature(maxC) }),
      isForFood ? drinks : say(texts.eating),
    ],
    next: say(texts.drinkNow),
  }
}

const offSeason = anyOf([
  'exercises?|workouts?|winter|off ?season|gym',
  '\\w*ubung(en)?|winter\\w*|fitnessstudio',
  'cwiczeni\\w*|zim(a|e|ie|owe|owych)|silowni\\w*',
  'ejercicios?|invierno|gimnasio',
])

export const armPump: Answering = (records, formatter, { text, message = text }) => {
  const { say, list } = formatter
  const told = staying(records)
  const suited = suitedFacts(records, formatter, ['sport_specific', 'mobility'], {
    count: 4,
    wanted: ['wrist', 'elbow', 'shoulder'],
  })
  // who asks for exercises wants no task for the next ride
  if (suited.length && (isAtHome(message) || offSeason.test(plain(message))))
    return {
      head: say(practiceTexts.armPumpAtHome, { names: list(suited.map(({ name }) => name)) }),
      facts: suited.map((exercise) => exercise.text),
      next: fromPlan(records, formatter, ['sport_specific', 'mobility']),
    }
  return {
    head: suited.length
      ? say(practiceTexts.armPump, { names: list(suited.map(({ name }) => name)) })
      : say(practiceTexts.armPumpBare),
    facts: [
      ...suited.map(({ text }) => text),
      stayingFact(records, formatter),
      usualFact(records, formatter),
    ],
    next: told ? say(texts.loosen, { track: told.session.track.name }) : say(texts.loosenAny),
  }
}

export const mentalPreparation: Answering = (records, formatter, { text }) => {
  const { say, lap, list } = formatter
  const [event] = records.eventsToRide(ridingDayIn(topicsIn(text)))
  const trackId = event?.trackId ?? records.sessions()[0]?.trackId
  const best = trackId ? quickest(ridesAt(records, trackId)) : undefined
  const corners = trackId ? cornerFacts(records, formatter, trackId, []).lines : []
  const suited = suitedFacts(records, formatter, ['mental'])
  return {
    head: say(practiceTexts.nerves, { names: list(suited.map(({ name }) => name)) }),
    facts: [...suited.map(({ text }) => text), phaseHead(records, formatter), ...corners],
    next: best
      ? say(texts.inHead, { track: best.track.name, lap: lap(best.bestLapTime) })
      : fromPlan(records, formatter, ['mental']),
  }
}

/** The training phases up to the next event, with their dates. */
export const periodization: Answering = (records, formatter) => {
  const { say, day, number } = formatter
  const { profile } = records.training()
  const event = phaseEvent(records)
  const begin = event?.startDate ? Date.parse(event.startDate.slice(0, 10)) : undefined
  const minutesIn = (phase: TrainingPhaseName) =>
    number(profile.sessionDurationMinutes * phaseRules[phase].volume)
  const dated = Object.entries(phaseStartDays)
    .sort(([, one], [, other]) => other - one)
    .map(([phase, days]) => ({ phase: phase as keyof typeof phaseStartDays, days })) // its own names
  return {
    head: phaseHead(records, formatter),
    facts: [usualFact(records, formatter)],
    rows: [
      [say(texts.phase), begin ? say(texts.from) : '', say(texts.minutes)],
      ...dated.map(({ phase, days }) => [
        say(phases[phase]),
        begin ? day(new Date(begin - days * dayMs).toISOString()) : '',
        minutesIn(phase),
      ]),
    ],
    next: fromPlan(records, formatter, ['strength', 'cardio', 'hiit']),
  }
}
