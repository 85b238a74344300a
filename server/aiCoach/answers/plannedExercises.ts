/** What this week's training plan holds: exercises for a part of the body, and days without any. */

import type { Texts } from '../../lib/language'
import { weekdayName } from '../../raceReady/planner'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { nuancesIn, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { Answering } from './answerParts'
import { plannedOnes } from './exercisesInPlan'
import { notedParts, partsText, partsToTrain, suitedFacts } from './suitedExercises'
import { phaseHead } from './trainingPhases'
import { weeklyPlan } from './trainingPlan'
import { trainingTexts } from './trainingTexts'

const texts = {
  planned: {
    en: 'In this week’s plan for {parts}: {exercises}.',
    pl: 'W planie na ten tydzień ({parts}): {exercises}.',
    de: 'Im Plan dieser Woche ({parts}): {exercises}.',
    es: 'En el plan de esta semana ({parts}): {exercises}.',
  },
  notPlanned: {
    en: 'This week’s plan has no exercise for this: {parts}.',
    pl: 'W planie na ten tydzień nie ma ćwiczeń na to: {parts}.',
    de: 'Im Plan dieser Woche steht dafür keine Übung: {parts}.',
    es: 'En el plan de esta semana no hay ejercicios para esto: {parts}.',
  },
  wouldSuit: {
    en: 'These would suit you: {names}',
    pl: 'Pasowałyby Ci: {names}',
    de: 'Das würde zu dir passen: {names}',
    es: 'Te irían bien: {names}',
  },
  free: {
    en: 'Days without training that are left this week: {days}.',
    pl: 'Dni bez treningu, które zostały w tym tygodniu: {days}.',
    de: 'Trainingsfrei ist diese Woche noch: {days}.',
    es: 'Días sin entrenamiento que quedan esta semana: {days}.',
  },
  noneFree: {
    en: 'No day without training is left this week.',
    pl: 'W tym tygodniu nie został już żaden dzień bez treningu.',
    de: 'Diese Woche ist kein Tag ohne Training mehr übrig.',
    es: 'Esta semana ya no queda ningún día sin entrenamiento.',
  },
} satisfies Record<string, Texts>

/** The planned exercises for the parts of the body that a question names; undefined if it names none. */
function plannedFor(records: RiderRecords, formatter: Formatter, text: string): Answer | undefined {
  const { say, list } = formatter
  const wanted = partsToTrain(text)
  if (!wanted.length) return undefined
  const names = plannedOnes(
    records,
    formatter,
    ({ trains }) => !!trains?.some((part) => wanted.includes(part)),
  )
  const suited = suitedFacts(records, formatter, ['strength', 'sport_specific', 'mobility'], {
    wanted,
    isOnlyWanted: true,
  })
  const parts = partsText(wanted, formatter)
  const spared = notedParts(records).filter((part) => wanted.includes(part))
  return {
    head: names.length
      ? say(texts.planned, { ...parts, exercises: list(names) })
      : say(texts.notPlanned, parts),
    facts: [
      !names.length &&
        suited.length > 0 &&
        say(texts.wouldSuit, { names: list(suited.map(({ name }) => name)) }),
      spared.length > 0 && say(trainingTexts.noted, partsText(spared, formatter)),
      phaseHead(records, formatter),
    ],
  }
}

const inPlan = anyOf([
  '(?:in|on) (?:my|the) (?:\\w+ )?(?:plan|programme|program|schedule)|(?:do i have|have i got|got) (?:\\w+ ){0,3}(?:exercises?|drills?|anything|something) (?:\\w+ )?for',
  'drin(?:nen|ne)?|(?:im|aufm|auf dem) (?:\\w+ )?(?:trainings)?(?:plan|programm)',
  'w (?:\\w+ )?(?:planie|programie)|mam (?:\\w+ ){0,3}(?:cwicze\\w+|cos) (?:na|dla)',
  'en (?:el|mi) (?:plan|programa)|tengo (?:\\w+ ){0,3}(?:ejercicios?|algo) (?:para|de)',
])
const changing =
  /\b(how (do|can|should) i|put|add|get|take|leave|skip\w*|nehm\w*|pack\w*|rein|raus|dodac|wpisac|wstawic|usunac|anadir|meter|quitar|poner)\b/

/** "Which exercise for my forearms is in my plan?", but not "how do I get one into it?" or "did I do it?" */
export const asksPartPlanned = (text: string) =>
  inPlan.test(text) &&
  !changing.test(text) &&
  !nuancesIn(text).has('trained') &&
  partsToTrain(text).length > 0

export const partPlanned: Answering = (records, formatter, asked) =>
  plannedFor(records, formatter, asked.text) ?? weeklyPlan(records, formatter, asked)

/** "What should I do this week so that …?" asks for exercises, whether they are planned or not. */
const asksAdvice = anyOf([
  '(should|can|could) i|so (that )?(my|i|the)|against|to (stop|avoid|prevent)',
  '(soll|sollte|kann|konnte) (ich|i)|damit|gegen',
  '(zeby|aby|zebym|przeciw\\w*|powin(ie)?n[ea]m|moge)|co (mam )?robic',
  'puedo|debo|deberia|para que|contra|evitar',
])

/** What the plan holds for a part of the body, where a question asks for that: else what it asks. */
export const orPlanned =
  (answer: Answering): Answering =>
  (records, formatter, asked) => {
    const said = topicsIn(asked.text)
    const isOfWeek = said.has('week') && !asksAdvice.test(plain(asked.message ?? asked.text))
    const isOfPlan = said.has('plan') || isOfWeek || nuancesIn(asked.text).has('exercisesNoted')
    const asksPlan = isOfPlan && !said.has('generate')
    const planned = asksPlan ? plannedFor(records, formatter, asked.text) : undefined
    return planned ?? answer(records, formatter, asked)
  }

/** The days of this week without training, from today on. */
export const restDays: Answering = (records, formatter) => {
  const { say, list, tag } = formatter
  const free = records
    .training()
    .planned(tag)
    .days.flatMap(({ isRestDay }, at) =>
      isRestDay && at >= records.weekday ? weekdayName(at, tag) : [],
    )
  return {
    head: free.length ? say(texts.free, { days: list(free) }) : say(texts.noneFree),
    facts: [phaseHead(records, formatter)],
  }
}
