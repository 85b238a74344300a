/*
 * Answers what a rider should train, how to rest, and what to eat and drink, each time as a head,
 * facts and a next step. Exercises come from suitedFacts, filtered by kind and, where something
 * hurts, by body part. `about` builds the answers for one kind of training and turns to `sparing`
 * when nothing suits; withPain goes there directly. The others start from the rides, sessions or
 * coming events and have their own answer for a rider without any. Only nutrition waits for
 * something, the weather.
 */
import type { TrainingCategory } from '@/contract/raceReady'
import { type BodyPart, everyJoint, partsIn } from '../../raceReady/bodyParts'
import { plain } from '../../lib/plainText'
import { painIn } from '../../raceReady/painIn'
import { anyOf } from '../questions/askingHow'
import { eventToRide, ridingDayIn } from './eventFigures'
import { eventText } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import { byPace, quickest } from './sessionFigures'
import { ridesAt } from './trackAnswers'
import type { Formatter } from '../formatter'
import { cornerFacts } from './cornerAnswers'
import { practiceTexts } from './practiceTexts'
import { plannedAmounts } from '../questions/plannedAmounts'
import { topicsIn } from '../questions/topics'
import { trainingTexts as texts } from './trainingTexts'
import type { Answering } from './answerParts'
import { exercisesFor } from './exercisesFor'
import { notedParts, partsText, partsToTrain, suitedFacts } from './suitedExercises'
import { rodeMs, stayingFact, usualDay, usualFact } from './usualRiding'
import { fromPlan } from './trainingPlan'
import { phaseHead } from './trainingPhases'

const dayMs = 86_400_000

/**
 * Recommends exercises that load neither the hurting body parts nor those that the rider's notes
 * spare.
 */
function sparing(records: RiderRecords, formatter: Formatter, hurting: BodyPart[]) {
  const { say } = formatter
  // where something hurts, nothing may load what is delicate either
  const spared = [...new Set([...hurting, ...notedParts(records)])]
  const kinds: TrainingCategory[] = ['strength', 'sport_specific', 'cardio', 'mobility']
  // Asked kind by kind, so that strength exercises can't take the places of the milder kinds.
  const suited = kinds.flatMap((kind) =>
    suitedFacts(records, formatter, [kind], { count: 2, hurting: spared }),
  )
  // One exercise or none makes a thin answer. Mental ones are then added without a list of parts
  // to spare, as they are no work for the body.
  const shown =
    suited.length > 1 ? suited : [...suited, ...suitedFacts(records, formatter, ['mental'])]
  return {
    head: say(texts.spares, partsText(spared, formatter)),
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
  // partsIn is asked only if painIn gives null or undefined; an empty list from painIn stands and
  // leads to the gentle answer.
  const parts = painIn(text) ?? partsIn(text)
  // With no part named, every joint is spared. The head is replaced, or it would list joints that
  // the rider never mentioned.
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
  (records, formatter, { text, message = text }) => {
    const { say, list } = formatter
    const wanted = partsToTrain(text)
    if (wanted.length)
      return exercisesFor(records, formatter, { wanted, categories, text: message })
    const suited = suitedFacts(records, formatter, categories, { count: 4 })
    // Nothing suits, so the answer names what the notes spare and offers other kinds. `sparing`
    // adds the noted parts again, and its Set drops the doubles.
    if (!suited.length) return sparing(records, formatter, notedParts(records))
    const isAtTrack = records.training().phase.daysToEvent === 0
    // Only mobilityTraining is free of the warning on the day of an event; one other kind among
    // the categories is enough to bring it.
    const isTiring = categories.some((category) => category !== 'mobility')
    return {
      head: say(texts.suited, { names: list(suited.map(({ name }) => name)) }),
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

const stretching = anyOf([
  'stretch\\w*|mobility|loosen\\w*',
  'dehn\\w*|mobil\\w*|locker\\w*',
  'rozciag\\w*|mobiln\\w*|rozluzni\\w*',
  'estir\\w*|movilidad|soltar',
])

/** Exercises for a part of the body: "good back exercises", "stretching exercises for the hips" */
export const exercisesAsked: Answering = (records, formatter, asked) =>
  (stretching.test(plain(asked.text)) ? mobilityTraining : strengthTraining)(
    records,
    formatter,
    asked,
  )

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
  // All rides of the last day count, so sessions of 6 and 8 laps give 14.
  const laps = rides
    .filter((ride) => ride.day === last.day)
    .reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  const days = Math.round((Date.parse(records.today) - Date.parse(last.day)) / dayMs)
  // Three days after the last ride, as a full ISO time. The comparison with startDate below is one
  // of strings: a plain date sorts before the same date with a time, so an event on the third day
  // itself still counts as riding before the rest is over.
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
  // Sorting is stable, so among sessions of equal length the order from byPace decides which is
  // the longest.
  const sessions = byPace(records.sessions()).sort((one, other) => rodeMs(other) - rodeMs(one))
  const [longest] = sessions
  const exercises = suitedFacts(records, formatter, ['cardio'])
  const suited = exercises.map(({ text }) => text)
  const names = formatter.list(exercises.map(({ name }) => name))
  if (!longest)
    return {
      head: say(texts.noLongest),
      facts: suited,
      next: fromPlan(records, formatter, ['cardio']),
    }
  // The goal under `next` is 1.3 times this, rounded up to full five minutes: 18 minutes make
  // 23.4, so 25.
  const minutes = rodeMs(longest) / 60_000
  return {
    head: [
      say(texts.longest, {
        laps: longest.numberOfLaps,
        minutes: number(minutes),
        track: longest.track.name,
        day: day(longest.day),
      }),
      names && say(texts.suited, { names }),
    ]
      .filter(Boolean)
      .join(' '),
    facts: [stayingFact(records, formatter), usualFact(records, formatter), ...suited],
    next: say(texts.longer, { minutes: Math.ceil((minutes * 1.3) / 5) * 5 }),
  }
}

/** Litres to drink on a riding day: what a body needs anyway, and a quarter for each session, or more in the heat. */
const litres = (sessions: number, isHot: boolean) =>
  Math.ceil(((isHot ? 2.5 : 1.5) + sessions * (isHot ? 0.3 : 0.25)) * 2) / 2

const heat = anyOf([
  'hot|heat|heatwave|boiling|scorching|sweltering|3\\d degrees',
  'heiss\\w*|hitze\\w*|bullenhitze|3\\d grad',
  'upal\\w*|gorac\\w*|skwar\\w*|zar|3\\d stopni',
  'calor\\w*|caluros\\w*|bochorno|3\\d grados',
])
const hotC = 27

export const nutrition: Answering = async (records, formatter, asked) => {
  const { text, message = text, scope } = asked
  const { say, number, temperature } = formatter
  const [next] = records.eventsToRide(ridingDayIn(topicsIn(text)))
  const event = scope?.category === 'event' ? eventToRide(records, scope) : next
  const { sessions } = plannedAmounts(text)
  const weather = event && (await records.weatherOf(event))
  // Without an event or a forecast, 20 stands in. It lies below both 24 and hotC, so no warmth is
  // claimed; only the rider's own words can then make it hot.
  const maxC = weather?.maxC ?? 20
  const usual = usualDay(records)
  const isInHeat = heat.test(plain(message))
  const isHot = maxC >= hotC || isInHeat
  // Sessions named in the question come first, then the usual day, then 5. Five sessions give 2.75
  // litres, rounded up to 3, and in the heat exactly 4.
  const amount = number(litres(sessions ?? usual?.sessions ?? 5, isHot), 1)
  // "how much when it's boiling?" isn't about a cold day in the calendar
  const drinks =
    event && (!isInHeat || maxC >= hotC)
      ? say(texts.drinks, { event: eventText(event, formatter), litres: amount })
      : say(usual ? texts.drinksAny : texts.drinksFirst, { litres: amount })
  const said = topicsIn(text)
  // A question about food alone gets the meal as its head, and the litres move down to the facts.
  const isForFood = said.has('food') && !said.has('drink')
  return {
    head: isForFood ? say(practiceTexts.eat) : drinks,
    facts: [
      !sessions && usualFact(records, formatter),
      maxC >= 24 &&
        say(weather?.isEstimate ? texts.usuallyWarm : texts.warm, { air: temperature(maxC) }),
      isForFood ? drinks : say(said.has('food') ? texts.eating : texts.whichDrink),
    ],
    next: say(texts.drinkNow),
  }
}

export const mentalPreparation: Answering = (records, formatter, { text }) => {
  const { say, lap, list } = formatter
  const [event] = records.eventsToRide(ridingDayIn(topicsIn(text)))
  // The next event's track counts before that of the first session listed. With neither, the
  // corners stay empty and the next step comes from the plan.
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
