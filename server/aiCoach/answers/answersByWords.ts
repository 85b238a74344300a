/** Answers for which some words of a question count more than its kind. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Texts } from '../../lib/language'
import { mostRidden } from './mostRidden'
import { ridden } from './amountAnswers'
import { bikeSince } from './bikeSheet'
import { type Answering, words } from './answerParts'
import { nextSession } from './calendarAnswers'
import { noEvent } from './eventAsked'
import { paymentOf } from './eventPrices'
import { eventMaintenance, prepareEvent } from './eventPreparation'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { plainly } from '../formatter'
import { daysOf, groupsOf } from './sessionFigures'
import { changesOfSetup } from './changesOfSetup'
import { adaptSetup } from './adaptSetup'
import { compareSetups } from './comparedSetups'
import type { Nuance, Topic } from '../questions/topics'
import { oilChange } from './oilAnswers'
import { workSince } from './partLifeAnswers'
import { dayPlan } from './practiceAnswers'
import { riddenWith } from './riddenWith'
import { explainSettings } from './settingAnswers'
import { setupBike, setupNotes } from './setupAnswers'
import { setupDates, setupMaker } from './setupOrigin'
import { stillGood } from './tireLife'
import { tireOf } from './tireRecords'
import { tireSince, tireUsage } from './tireAnswers'
import { riddenOnTire, scopeOn, thrownAway } from './tireRides'
import { tracksOfTire } from './tireTracks'
import { bikeOfTire, ownedSince, tireSheet } from './tireSheet'
import { tireTexts } from './tireTexts'
import { lastTraining, trainingPerWeek } from './trainingDone'
import { weeklyPlan } from './trainingPlan'
import { garageTexts } from './garageTexts'
import { partsAttention } from './workDue'

const texts = {
  ofMakers: {
    en: 'I only know your own records: what makers and shops plan is in none of them.',
    pl: 'Znam tylko Twoje zapisy: nie ma w nich planów producentów ani sklepów.',
    de: 'Ich kenne nur deine eigenen Aufzeichnungen: Was Hersteller und Läden vorhaben, steht nicht darin.',
    es: 'Solo conozco tus propios registros: lo que planean fabricantes y tiendas no está en ellos.',
  },
  ofOthers: {
    en: 'I only know your own training, not that of other riders.',
    pl: 'Znam tylko Twój trening, a nie trening innych zawodników.',
    de: 'Ich kenne nur dein eigenes Training, nicht das anderer Fahrer.',
    es: 'Solo conozco tu propio entrenamiento, no el de otros pilotos.',
  },
} satisfies Record<string, Texts>

/** "Will they stop making this compound?" */
export const plansOfMakers: FigureAnswering = (_, { say }) => ({ head: say(texts.ofMakers) })

/** "What does the winner do in the gym?" */
export const trainingOfOthers: FigureAnswering = (_, { say }) => ({ head: say(texts.ofOthers) })

/** "On which rides did I have this setup?" */
export const ridesListed = ofRides(async (records, formatter, scope) => {
  const { day, say } = formatter
  const told = await ridden(records, formatter, scope)
  const days = [...groupsOf(scope.sessions, (ride) => `${ride.day} ${ride.trackId}`).values()]
  const rows = days.map((rides) => [
    day(rides[0]!.day),
    plainly(rides[0]!.track.name),
    String(rides.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)),
  ])
  return rows.length
    ? {
        ...told,
        isTable: true,
        rows: [[words.day, words.track, words.laps].map((word) => say(word)), ...rows],
      }
    : told
})

/** More days stand only in the table. */
const mostDaysTold = 5

/** "On which days did I use this tire?" */
export const tireRidesListed: FigureAnswering = async (records, formatter, scope) => {
  const tire = tireOf(records, scope.related.tire ?? '')
  const own = scopeOn(records, formatter, scope, tire)
  const days = daysOf(own.sessions)
  if (!days.length) {
    const laps = await tireLaps(records, formatter, scope)
    return own.whenever.length
      ? laps
      : {
          head: formatter.say(tireTexts.noSessions, { tire: own.name }),
          facts: [!own.past && laps.head],
        }
  }
  const told = await ridesListed(records, formatter, { ...own, said: new Set(['session']) })
  const known = { tire: own.name, days: formatter.list(days.map(formatter.day)) }
  return days.length > mostDaysTold
    ? told
    : { ...told, head: formatter.say(tireTexts.riddenOnDays, known), facts: [told.head] }
}

/** Compares how much was ridden with each setup of the motorcycle of the one that is asked about. */
const riddenWithEach =
  (isLeast: boolean): FigureAnswering =>
  (records, formatter, scope) => {
    const own = records.setups().find(({ id }) => id === scope.id)
    const sheets = records.setups().filter(({ motorcycleId }) => motorcycleId === own?.motorcycleId)
    const rides = records.rides().filter(({ setupId }) => sheets.some(({ id }) => id === setupId))
    const ridden = { sessions: rides, whenever: rides, name: '' }
    return mostRidden(records, formatter, {
      ...scope,
      ...ridden,
      said: new Set(['setup']),
      nuances: new Set<Nuance>([...(isLeast ? ['least' as const] : []), 'forEach']),
      withRecordings: () => ridden,
    })
  }

/** "Which of those two have I ridden more?" */
export const setupsRidden = riddenWithEach(false)
export const setupsLeastRidden = riddenWithEach(true)

/** Answers with what the page of a record tells, whatever the kind of the question seems to be. */
const ofPage =
  (category: AiCoachCategory, answer: Answering, text = ''): FigureAnswering =>
  (records, formatter, scope) =>
    answer(records, formatter, { id: scope.related[category] ?? '', corners: [], text, scope })

export const tireFittedLast = ofPage('tire', tireSince)
/** "When did I fit it?" is told by the first ride on it, however long ago that feels. */
export const tireFitted: FigureAnswering = async (records, formatter, scope) => {
  const said = new Set([...scope.said].filter((topic) => topic !== 'last'))
  const told = await tireFittedLast(records, formatter, { ...scope, said })
  // "when did I put it on, and where did I run it?"
  const tracks = said.has('where') && (await tracksOfTire(records, formatter, scope))
  const head = [told.head, formatter.say(tireTexts.noFitting), tracks && tracks.head]
  return { ...told, head: head.filter(Boolean).join(' ') }
}
/** "Since when do I own it?" */
export const tireOwned = ofPage('tire', ownedSince)
/** "Which motorcycle is it on?" */
export const tireOnBike = ofPage('tire', bikeOfTire)
/** "Which bike is that setup for?" */
export const bikeOfSetup = ofPage('setup', setupBike)
/** "Who set this up?" */
export const makerOfSetup = ofPage('setup', setupMaker)
/** "From when is this setup?" */
export const datesOfSetup = ofPage('setup', setupDates)
/** "Did I put a note on this one?" */
export const notesOnSetup = ofPage('setup', setupNotes)
/** "How many laps did it last?" */
export const tireLaps = ofPage('tire', riddenOnTire)
/** "How many outings has it done?" */
export const tireOutings: FigureAnswering = (records, formatter, scope) =>
  tireLaps(records, formatter, { ...scope, said: new Set([...scope.said, 'session' as const]) })
/** "Is this one new?" */
export const tireFreshness = ofPage('tire', tireSheet)
/** "Is it the soft one or the medium?" */
export const tireCompound: FigureAnswering = (records, formatter, scope) =>
  tireFreshness(records, formatter, { ...scope, said: new Set(['compound']) })
/** "How is it holding up?" */
export const tireHoldingUp = ofPage('tire', stillGood, 'how worn')
const tireStillGood = ofPage('tire', stillGood, 'good or worn')
/** A tire that is retired needs no verdict any more. */
export const goneOrGood: FigureAnswering = (records, formatter, scope) =>
  (tireOf(records, scope.related.tire ?? '').status === 'Retired' ? thrownAway : tireStillGood)(
    records,
    formatter,
    scope,
  )
/** "What's entered here?" */
export const tireEntered: FigureAnswering = (records, formatter, scope) =>
  tireFreshness(records, formatter, { ...scope, said: new Set(['tireSheet', 'lap']) })

/** "How often has it been warmed up?" */
export const heatCycles: FigureAnswering = (records, formatter, scope) =>
  tireUsage(records, formatter, {
    id: scope.related.tire ?? '',
    corners: [],
    text: '',
    scope: { ...scope, nuances: new Set([...scope.nuances, 'heatCycles']) },
  })

const bikeRidden = ofPage('motorcycle', bikeSince)
/** "When did I last sit on it?" */
export const bikeLastRidden: FigureAnswering = (records, formatter, scope) =>
  bikeRidden(records, formatter, { ...scope, said: new Set([...scope.said, 'last' as const]) })

/** "How much is left on the oil?" */
export const oilLeft = ofPage('motorcycle', oilChange)

/** "How many km on this oil already?" */
export const riddenOnOil = ofPage('motorcycle', workSince, 'oil change')

/** "Which settings did I have in this one?" */
export const setupRidden: FigureAnswering = (records, formatter, scope) =>
  riddenWith(records, formatter, {
    id: scope.id,
    corners: [],
    text: '',
    scope: { ...scope, said: new Set(['setup']) },
  })

/** "What do I still have to do until Sunday?" */
export const toDoBefore: FigureAnswering = (records, formatter, scope) =>
  prepareEvent(records, formatter, { id: scope.id, corners: [], text: '', scope })

/** The same for the next one that hasn't begun, whatever the page shows. */
export const toDoBeforeNext: FigureAnswering = (records, formatter, scope) => {
  const event = records
    .comingEvents()
    .find(({ startDate }) => (startDate ?? '').slice(0, 10) > records.today)
  return event
    ? toDoBefore(records, formatter, { ...scope, id: event.id, event })
    : noEvent(formatter, scope)
}

/** "What do I still have to do to the motorcycle until Sunday?" */
export const workBefore: FigureAnswering = (records, formatter, scope) =>
  eventMaintenance(records, formatter, { id: scope.id, corners: [], text: '', scope })

/** "What do I have to do to it before I go out?" */
export const workOnIt: FigureAnswering = (records, formatter, scope) =>
  records.sees('maintenance')
    ? partsAttention(records, formatter, {
        id: scope.related.motorcycle ?? scope.id,
        corners: [],
        text: '',
        scope,
      })
    : { head: formatter.say(garageTexts.closed) }

/** "What is different here from the one for the heat?" */
export const otherSheet = ofPage('setup', compareSetups)
/** "What do I turn if I go from the hot one to this?" */
export const switchedSheet = (text: string) => ofPage('setup', compareSetups, text)
/** "What do I turn if it starts to pour?" */
export const sheetForRain = (text: string) => ofPage('setup', adaptSetup, text)
/** "When did I last change something here?" */
export const changesOfSheet = (text: string) => ofPage('setup', changesOfSetup, text)
/** "Which steering damper setting is in here?" */
export const settingsOfSheet = (text: string) => ofPage('setup', explainSettings, text)

/** "What is my homework for this week?" */
export const planOfWeek = ofPage('training', weeklyPlan)

/** "What did I plan to practise this weekend?" */
export const planOfDays = ofPage('training', dayPlan)

/** "How many trainings were there in December?" */
export const trainedThen = ofPage('training', lastTraining)

/** "Which exercise helps, and how often a week?" */
export const timesAWeek = ofPage('training', trainingPerWeek)

const ofMoney: Topic[] = ['howMuch', 'fee', 'priced', 'charged', 'details', 'below']

/** "Is it paid, and how long until then?" */
export const payment: FigureAnswering = (records, formatter, scope) =>
  paymentOf(records, formatter, {
    ...scope,
    said: new Set([...scope.said].filter((topic) => !ofMoney.includes(topic))),
  })

export const paidOrLeft: FigureAnswering = async (records, formatter, scope) => {
  const said = new Set([...scope.said].filter((topic) => !ofMoney.includes(topic)))
  const payment = await paymentOf(records, formatter, { ...scope, said })
  if (!said.has('left') && !scope.said.has('below')) return payment
  const left = { ...scope, said, nuances: new Set<Nuance>() }
  return { ...payment, also: [await nextSession(records, formatter, left)] }
}
