/*
 * Builds the training answers from a rider's records: exercises that suit him, how his pace lasts,
 * how long he usually rides and what his plan still holds. An answer has a head, facts, sometimes
 * table rows, and a next step, worded in the rider's language through the speech helpers.
 * Exercises come from one selection that honours the notes in his profile, and when a body part he
 * asks about is noted or hurting, the usual advice gives way to one that spares it. Facts that
 * don't apply stay in the list as undefined or false. Nothing is kept between calls, so the
 * answers can run in any order.
 */
import {
  standardProfile,
  type TrainingCategory,
  type TrainingPhaseName,
  type TrainingPlan,
} from '@/contract/raceReady'
import { inLanguage, type Texts } from '../lib/language'
import { type BodyPart, everyJoint, partsIn } from '../raceReady/bodyParts'
import { painIn } from '../raceReady/painIn'
import { phaseStartDays } from '../raceReady/trainingPhase'
import { detailsOf, phaseRules, weekdayName } from '../raceReady/planner'
import { exclusionsIn, suitableExercises } from '../raceReady/suitableExercises'
import { eventText } from './motorcycleAnswers'
import type { RiderRecords } from './riderRecords'
import { byPace, daysOf, quickest, readLaps, type TimedRide } from './rides'
import { plainly, type Speech } from './speech'
import { cornerFacts } from './trackAnswers'
import { partNames, trainingTexts as texts } from './trainingTexts'
import type { Answering } from './wording'

/**
 * The Record type makes the compiler demand an entry here for every phase name, so a new phase
 * can't go without its texts.
 */
const phases: Record<TrainingPhaseName, Texts> = {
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

/** The nearest, booked or not: to that one the phases count. */
const phaseEvent = (records: RiderRecords) =>
  records
    .comingEvents()
    .toSorted((one, other) => (one.startDate ?? '').localeCompare(other.startDate ?? ''))[0]

/**
 * Without a coming event only the phase is named. A missing day count is taken as 0 and so gets
 * the same text as the day of the event itself.
 */
const phaseHead = (records: RiderRecords, speech: Speech) => {
  const { say } = speech
  const { phase, daysToEvent } = records.training().phase
  const event = phaseEvent(records)
  const known = { phase: say(phases[phase]) }
  if (!event) return say(texts.noEvent, known)
  const ahead = { event: eventText(event, speech), days: daysToEvent ?? 0, ...known }
  return say(ahead.days ? texts.daysTo : texts.daysNow, ahead)
}

/**
 * All fields are optional: suitedFacts takes three exercises, nothing hurting and nothing wanted
 * unless told otherwise.
 */
type Wish = {
  count?: number
  /** What else must be spared, beside what his notes name. */
  hurting?: BodyPart[]
  /** What he wants to train; where nothing does that, all that suits him. */
  wanted?: BodyPart[]
}

/** A mechanic hears nothing of how his rider trains. */
const profileOf = (records: RiderRecords) =>
  records.owner.grant ? standardProfile : records.training().profile

/**
 * Goes through profileOf, so for a mechanic these are the parts in the standard profile's notes
 * and not the rider's.
 */
const notedParts = (records: RiderRecords) => exclusionsIn(profileOf(records).permanentNotes).parts

/** Some exercises of some kinds that this rider can do. */
function suitedFacts(
  records: RiderRecords,
  { say, tag }: Speech,
  categories: TrainingCategory[],
  { count = 3, hurting = [], wanted = [] }: Wish = {},
) {
  const [event] = records.comingEvents()
  // The track of the first coming event goes into the exercise details; without one, that of the
  // first ride in the list, if there is any.
  const track = event?.track?.name ?? records.rides()[0]?.track.name
  const suited = suitableExercises(profileOf(records), hurting).filter(({ category }) =>
    categories.includes(category),
  )
  // With nothing wanted no exercise matches, and neither does one without a trains list, so the
  // next line falls back to all that suit. Matches are not topped up: if two of nine exercises
  // train the wanted part and four were asked for, two come back.
  const fitting = suited.filter(({ trains }) => trains?.some((part) => wanted.includes(part)))
  return (fitting.length ? fitting : suited).slice(0, count).map((exercise) => ({
    name: inLanguage(tag, exercise.name),
    text: say(texts.exercise, {
      name: inLanguage(tag, exercise.name),
      minutes: exercise.minutes[0],
      details: detailsOf(exercise, { locale: tag, track }),
    }),
  }))
}

/** How the pace held over the latest ride that has enough laps to tell. */
function staying(records: RiderRecords) {
  // Only the first ten rides are tried. One whose laps can't be read or show no fade is passed
  // over for the next.
  for (const ride of records.rides().slice(0, 10)) {
    const fade = readLaps(records.lapsOf(ride.id))?.fade
    if (fade) return { ride, fade }
  }
  return undefined
}

function stayingFact(records: RiderRecords, { say, day, seconds }: Speech) {
  const told = staying(records)
  if (!told) return undefined
  const { ride, fade } = told
  const known = { track: ride.track.name, day: day(ride.day) }
  // The gap counts as fading above 0.4 % of the best lap. With a best lap of 100,000 ms the limit
  // is 400 ms, so 500 ms is told as a fade and 300 ms as holding the pace.
  return fade.gap > (ride.bestLapTime ?? 0) * 0.004
    ? say(texts.fades, { ...known, gap: seconds(fade.gap), number: fade.from })
    : say(texts.holds, known)
}

/**
 * Time on track in milliseconds. Without an average lap the best lap stands in for each lap, which
 * gives a low estimate: 20 laps with a best of 90,000 ms count as 30 minutes.
 */
const rodeMs = ({ lapStats: { avg, count }, bestLapTime, numberOfLaps }: TimedRide) =>
  avg ? avg * count : bestLapTime * numberOfLaps

/** Minutes and sessions on a usual day of riding. */
function usualDay(records: RiderRecords) {
  const rides = byPace(records.rides())
  const days = daysOf(rides).length
  // No riding days means no usual day; this also keeps the divisions below from dividing by zero.
  if (!days) return undefined
  // Twelve rides of 10 minutes over three days give 120 / 3 = 40 minutes and 12 / 3 = 4 sessions a
  // day.
  const minutes = rides.reduce((sum, ride) => sum + rodeMs(ride), 0) / 60_000 / days
  return { minutes, sessions: Math.max(1, Math.round(rides.length / days)) }
}

const usualFact = (records: RiderRecords, { say, number }: Speech) => {
  const usual = usualDay(records)
  return usual && say(texts.stints, { minutes: number(usual.minutes), count: usual.sessions })
}

/** The next exercise that is still open, from today on if there is one. */
function nextExercise(plan: TrainingPlan, records: RiderRecords, { tag }: Speech) {
  // getUTCDay starts with Sunday as 0, while the indexes of the plan's days start with Monday:
  // Wednesday turns from 3 into 2, Sunday from 0 into 6.
  const today = (records.now.getUTCDay() + 6) % 7
  const open = plan.days.flatMap(({ exercises }, day) =>
    exercises
      .filter(({ completed, skipped }) => !completed && !skipped)
      .map((exercise) => ({ day, name: weekdayName(day, tag), exercise: exercise.name })),
  )
  return open.find(({ day }) => day >= today)
}

export const weeklyPlan: Answering = (records, speech) => {
  const { say } = speech
  // Takes the plan from planned, while fromPlan and raceWeek ask current and must cope with
  // getting none.
  const plan = records.training().planned(speech.tag)
  const next = nextExercise(plan, records, speech)
  return {
    head: say(texts.week, {
      phase: say(phases[plan.phase]),
      done: plan.completedCount,
      total: plan.totalCount,
    }),
    facts: [phaseHead(records, speech)],
    rows: [
      [say(texts.day), say(texts.exercises)],
      ...plan.days.map(({ isRestDay, exercises }, day) => [
        weekdayName(day, speech.tag), // the plan may be from before he changed his language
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

/** What to do of the plan of this week, or how to get one. */
function fromPlan(records: RiderRecords, speech: Speech, categories: TrainingCategory[]) {
  const { say } = speech
  const current = records.training().current(speech.tag)
  if (!current) return say(texts.planFirst)
  const training = current.days.filter(({ isRestDay }) => !isRestDay)
  // A day counts once however many of its exercises fit. With five training days, two of them with
  // cardio, the answer says two of five; with none, it says that the plan's phase leaves this kind
  // out.
  const fitting = training.filter(({ exercises }) =>
    exercises.some(({ category }) => categories.includes(category)),
  )
  return fitting.length
    ? say(texts.often, { days: fitting.length, all: training.length })
    : say(texts.leftOut, { phase: say(phases[current.phase]) })
}

const partsText = (parts: BodyPart[], { say, list }: Speech) => ({
  parts: list(parts.map((part) => say(partNames[part]))),
})

/** What doesn't load some parts of the body, nor those that the rider's notes spare. */
function sparing(records: RiderRecords, speech: Speech, hurting: BodyPart[]) {
  const { say } = speech
  // The set names a part once even if both the message and the notes mention it.
  const spared = new Set([...hurting, ...notedParts(records)])
  const kinds: TrainingCategory[] = ['strength', 'sport_specific', 'cardio', 'mobility']
  // Each kind is asked for separately, so that strength can't use up all the places: at most two
  // of each, eight in all.
  const suited = kinds.flatMap((kind) =>
    suitedFacts(records, speech, [kind], { count: 2, hurting }),
  )
  // With one exercise or none left, mental ones fill up the answer.
  const shown =
    suited.length > 1 ? suited : [...suited, ...suitedFacts(records, speech, ['mental'])]
  return {
    head: say(texts.spares, partsText([...spared], speech)),
    facts: [...shown.map(({ text }) => text), say(texts.stopAt)],
    next: say(texts.notePain),
  }
}

/** What to train while something hurts; of what hurts without a name, only what loads nothing is sure. */
export const withPain: Answering = (records, speech, { text }) => {
  const { say } = speech
  // Pain without a named part gives an empty list. Then every joint is spared, and the head is
  // replaced so that it doesn't list them all.
  const parts = painIn(text) ?? []
  return parts.length
    ? sparing(records, speech, parts)
    : { ...sparing(records, speech, everyJoint), head: say(texts.gentle) }
}

/** Advice on one kind of training: what suits this rider, why it matters to him, how often. */
const about =
  (...categories: TrainingCategory[]): Answering =>
  (records, speech, { text }) => {
    const { say, list } = speech
    const wanted = partsIn(text)
    const noted = notedParts(records)
    // Only parts both asked about and noted count. If he asks about knee and back and his notes
    // name the knee, the whole answer becomes one that spares the knee.
    const hurting = wanted.filter((part) => noted.includes(part))
    if (hurting.length)
      return {
        ...sparing(records, speech, hurting),
        head: say(texts.noted, partsText(hurting, speech)),
      }
    // The limit of four covers all the categories together, in the order in which the suitable
    // exercises come.
    const suited = suitedFacts(records, speech, categories, { count: 4, wanted })
    if (!suited.length) return sparing(records, speech, noted)
    return {
      head: say(texts.suited, { names: list(suited.map(({ name }) => name)) }),
      facts: [
        ...suited.map(({ text }) => text),
        stayingFact(records, speech),
        usualFact(records, speech),
      ],
      next: fromPlan(records, speech, categories),
    }
  }

export const strengthTraining = about('strength', 'sport_specific')
export const mobilityTraining = about('mobility')
export const conditioning = about('cardio', 'hiit')

export const raceWeek: Answering = (records, speech) => {
  const { say } = speech
  // current is called on the rest object, so it has to be an own property of what training()
  // returns and can't reach profile or phase through this.
  const { profile, phase, ...plans } = records.training()
  const current = plans.current(speech.tag)
  const minutes = profile.sessionDurationMinutes
  const { volume, days } = phaseRules[phase.phase]
  const next = current && nextExercise(current, records, speech)
  // The volume is told only when the phase cuts it. At 0.5, a session of 45 minutes becomes 22,
  // rounded down.
  return {
    head: phaseHead(records, speech),
    facts: [
      volume < 1 && say(texts.volume, { minutes, now: Math.floor(minutes * volume) }),
      ...suitedFacts(records, speech, [...new Set(days.flat())]).map(({ text }) => text),
      stayingFact(records, speech),
    ],
    next: next
      ? say(texts.today, { exercise: next.exercise, day: next.name })
      : say(current ? texts.weekDone : texts.planFirst),
  }
}

export const recovery: Answering = (records, speech) => {
  const { say, day } = speech
  const [last] = records.rides()
  const facts = suitedFacts(records, speech, ['recovery', 'mobility'], { count: 4 }).map(
    ({ text }) => text,
  )
  if (!last)
    return {
      head: say(texts.neverRode),
      facts,
      next: fromPlan(records, speech, ['recovery', 'mobility']),
    }
  // A day can hold several rides, so the laps of all rides on the last riding day are added up.
  const laps = records
    .rides()
    .filter((ride) => ride.day === last.day)
    .reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  const days = Math.round((Date.parse(records.today) - Date.parse(last.day)) / dayMs)
  // Three days of rest, the same limit as below: after riding on the 10th, the 12th still says to
  // rest until the 13th, and from the 13th on the plan takes over.
  const free = new Date(Date.parse(last.day) + 3 * dayMs).toISOString()
  return {
    head: say(texts.sinceRide, { day: day(last.day), track: last.track.name, laps }),
    facts: [days >= 3 && say(texts.fresh, { days }), ...facts],
    next:
      days >= 3
        ? fromPlan(records, speech, ['strength', 'cardio'])
        : say(texts.restUntil, { day: day(free) }),
  }
}

export const endurancePrep: Answering = (records, speech) => {
  const { say, day, number } = speech
  // The second sort puts the longest time on track first; rides of equal length keep the order
  // byPace gave them.
  const rides = byPace(records.rides()).sort((one, other) => rodeMs(other) - rodeMs(one))
  const [longest] = rides
  const suited = suitedFacts(records, speech, ['cardio']).map(({ text }) => text)
  if (!longest)
    return {
      head: say(texts.noLongest),
      facts: suited,
      next: fromPlan(records, speech, ['cardio']),
    }
  const minutes = rodeMs(longest) / 60_000
  return {
    head: say(texts.longest, {
      laps: longest.numberOfLaps,
      minutes: number(minutes),
      track: longest.track.name,
      day: day(longest.day),
    }),
    facts: [stayingFact(records, speech), usualFact(records, speech), ...suited],
    next: say(texts.longer, { minutes: Math.ceil((minutes * 1.3) / 5) * 5 }),
  }
}

/** Litres for a day of riding: half a litre to start with, a quarter a session, more in the heat. */
const litres = (sessions: number, maxC: number) =>
  Math.ceil((0.5 + sessions * (maxC >= 27 ? 0.4 : 0.25)) * 2) / 2

export const nutrition: Answering = async (records, speech) => {
  const { say, number, temperature } = speech
  const [event] = records.comingEvents()
  const weather = event && (await records.weatherOf(event))
  // Without an event or a forecast, 20 degrees is assumed, which stays below both the warm-weather
  // fact at 24 and the higher rate at 27.
  const maxC = weather?.maxC ?? 20
  const usual = usualDay(records)
  // Rounded up to half litres. The assumed five sessions at 20 degrees need 0.5 + 5 × 0.25 = 1.75,
  // so 2 litres; at 30 degrees 0.5 + 5 × 0.4 = 2.5.
  const amount = number(litres(usual?.sessions ?? 5, maxC), 1)
  return {
    head: event
      ? say(texts.drinks, { event: eventText(event, speech), litres: amount })
      : say(usual ? texts.drinksAny : texts.drinksFirst, { litres: amount }),
    facts: [
      usualFact(records, speech),
      maxC >= 24 && say(texts.warm, { air: temperature(maxC) }),
      say(texts.eating),
    ],
    next: say(texts.drinkNow),
  }
}

export const armPump: Answering = (records, speech) => {
  const { say } = speech
  // The same lookup that stayingFact makes, so the track in the next step is that of the ride in
  // the head.
  const told = staying(records)
  return {
    head: stayingFact(records, speech) ? `${stayingFact(records, speech)}.` : say(texts.noLongest),
    facts: [
      usualFact(records, speech),
      ...suitedFacts(records, speech, ['sport_specific', 'mobility'], { count: 4 }).map(
        ({ text }) => text,
      ),
    ],
    next: told ? say(texts.loosen, { track: told.ride.track.name }) : say(texts.loosenAny),
  }
}

export const mentalPreparation: Answering = (records, speech) => {
  const { say, lap } = speech
  const [event] = records.comingEvents()
  const trackId = event?.trackId ?? records.rides()[0]?.trackId
  // Only laps on the track in question count. If he hasn't ridden there, the answer ends with the
  // plan instead of a lap to picture.
  const best = quickest(records.rides().filter((ride) => ride.trackId === trackId))
  const corners = trackId ? cornerFacts(records, speech, trackId, []).lines : []
  return {
    head: phaseHead(records, speech),
    facts: [...suitedFacts(records, speech, ['mental']).map(({ text }) => text), ...corners],
    next: best
      ? say(texts.inHead, { track: best.track.name, lap: lap(best.bestLapTime) })
      : fromPlan(records, speech, ['mental']),
  }
}

/** The phases up to the next event with their dates. */
export const periodization: Answering = (records, speech) => {
  const { say, day, number } = speech
  const { profile } = records.training()
  const event = phaseEvent(records)
  // Cutting to the date makes it parse as midnight UTC, so subtracting whole days lands on the
  // right date. Without a dated event the date column stays empty.
  const begin = event?.startDate ? Date.parse(event.startDate.slice(0, 10)) : undefined
  const minutesIn = (phase: TrainingPhaseName) =>
    number(profile.sessionDurationMinutes * phaseRules[phase].volume)
  // The phase that starts furthest before the event comes first, so the rows run forward in time.
  // One that starts 21 days ahead of an event on 22 June is dated 1 June.
  const dated = Object.entries(phaseStartDays)
    .sort(([, one], [, other]) => other - one)
    .map(([phase, days]) => ({ phase: phase as keyof typeof phaseStartDays, days })) // its own names
  return {
    head: phaseHead(records, speech),
    facts: [usualFact(records, speech)],
    rows: [
      [say(texts.phase), begin ? say(texts.from) : '', say(texts.minutes)],
      ...dated.map(({ phase, days }) => [
        say(phases[phase]),
        begin ? day(new Date(begin - days * dayMs).toISOString()) : '',
        minutesIn(phase),
      ]),
    ],
    next: fromPlan(records, speech, ['strength', 'cardio', 'hiit']),
  }
}
