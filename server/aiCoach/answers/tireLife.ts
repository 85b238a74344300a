/** How much life a tire has left. */

import type { Session } from '@/contract/sessions'
import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { Answer } from '../answer'
import type { RiderRecords } from '../riderRecords'
import { byPace, daysOf, groupsOf, mean, quickest } from './sessionFigures'
import type { Formatter } from '../formatter'
import { tireTexts as texts } from './tireTexts'
import type { FigureAnswering } from './figureAnswers'
import { type Answering, bestText, saidIn, weatherWord } from './answerParts'
import { sparesFor } from './spareTires'
import { isSameKind, ridesOn, sessionsOn, tireName, tireOf } from './tireRecords'

/** The average number of laps on the rider's retired tires of the same kind. */
function usualLaps(records: RiderRecords, tire: Tire) {
  const retired = records
    .tires()
    .filter(({ status, laps }) => status === 'Retired' && laps > 0)
    .filter((other) => isSameKind(other, tire) && other.id !== tire.id)
  return retired.length ? Math.round(mean(retired.map(({ laps }) => laps))) : undefined
}

/** A tire that became slower by more than this share of a lap is worn. */
const wornLag = 0.01
/** Lap times that differ by less than this share tell of no change. */
const sameLag = 0.002

/**
 * How much slower the rider was in the last two rides on a tire than in the first two, at the same track and in the same
 * weather. `isClear` is false where the tracks contradict each other, or where the difference is too small to tell.
 */
function paceSince(rides: Session[]) {
  const timed = byPace(rides).toSorted((one, other) => one.date.localeCompare(other.date))
  const [most, ...others] = [...groupsOf(timed, ({ trackId, isWet }) => `${trackId} ${isWet}`)]
    .filter(([, group]) => group.length >= 4)
    .map(([, group]) => {
      const laps = group.map(({ bestLapTime }) => bestLapTime)
      const lag = mean(laps.slice(-2)) / mean(laps.slice(0, 2)) - 1
      return { ride: group[0]!, rides: group.length, lag }
    })
    .toSorted((one, other) => other.rides - one.rides)
  if (!most) return undefined
  const isSlower = most.lag > wornLag
  const agrees = ({ lag }: typeof most) => (isSlower ? lag > wornLag : lag <= sameLag)
  return { ...most, isSlower, isClear: [most, ...others].every(agrees) }
}

const lapsPerDay = (sessions: Session[]) =>
  sessions.length
    ? sessions.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0) / daysOf(sessions).length
    : 0

/**
 * How much life a tire has left, estimated from the rider's retired tires or, if there are none,
 * from his lap times on this tire.
 */
export function tireState(records: RiderRecords, tire: Tire) {
  const sessions = sessionsOn(records, tire.id)
  const rides = ridesOn(records, tire.id)
  const usual = usualLaps(records, tire)
  const pace = paceSince(rides)
  const left = usual === undefined ? undefined : usual - tire.laps
  return {
    sessions,
    rides,
    usual,
    pace,
    left,
    isWorn: left !== undefined ? left <= 0 : !!pace?.isClear && pace.isSlower,
  }
}

export function lifeHead(tire: Tire, state: ReturnType<typeof tireState>, formatter: Formatter) {
  const { say, percent, distance } = formatter
  const { usual, left, pace } = state
  const known = { tire: tireName(tire), laps: tire.laps }
  if (usual !== undefined && left !== undefined)
    return left <= 0 ? say(texts.worn, { ...known, usual }) : say(texts.good, { ...known, left })
  if (!pace) return say(quickest(state.rides) ? texts.tooFew : texts.unridden, known)
  if (!pace.isClear) return say(texts.riddenSoFar, { ...known, distance: distance(tire.distance) })
  const where = `${pace.ride.track.name} (${weatherWord(pace.ride, formatter)})`
  return pace.isSlower
    ? say(texts.slower, { ...known, where, lag: percent(pace.lag, 1) })
    : say(texts.steady, { ...known, where })
}

/** How many laps a tire has, and whether it has become slower or is due. */
export const lifeText = (records: RiderRecords, tire: Tire, formatter: Formatter) =>
  lifeHead(tire, tireState(records, tire), formatter)

const lifeOf: Answering = (records, formatter, { id }) => {
  const { say, number, day } = formatter
  const tire = tireOf(records, id)
  const state = tireState(records, tire)
  const [event] = records.eventsToRide()
  const perDay = lapsPerDay(records.sessions())
  const { left } = state
  return {
    head: lifeHead(tire, state, formatter),
    facts: [
      left === undefined && say(texts.noRetired),
      left !== undefined &&
        left > 0 &&
        perDay > 0 &&
        say(texts.perDay, { laps: number(perDay), days: Math.floor(left / perDay) }),
      bestText(quickest(state.rides), formatter),
    ],
    next:
      event?.track &&
      event.startDate &&
      !event.isUnbooked &&
      (state.isWorn || (left ?? Infinity) < perDay)
        ? say(texts.bring, { track: event.track.name, day: day(event.startDate) })
        : say(texts.retire, { tire: tireName(tire) }),
  }
}

/** "How many laps has it got before it's done?" What was ridden is no answer, unless it is named as that. */
export const lapsUntilWorn: FigureAnswering = (records, formatter, { related, id }) => {
  const tire = tireOf(records, related.tire ?? id)
  if (tireState(records, tire).left !== undefined)
    return lifeOf(records, formatter, { id: tire.id, corners: [], text: '' })
  const { say, distance } = formatter
  const ridden = { tire: tireName(tire), laps: tire.laps, distance: distance(tire.distance) }
  return { head: say(texts.riddenSoFar, ridden), facts: [say(texts.noRetired)] }
}

/** The possible verdicts on a tire. `unsure` is for riders without retired tires to compare with. */
type Verdicts = Record<'done' | 'nearly' | 'good' | 'unsure', Texts>

/** "How worn is it?" asks for no yes or no. */
const asksHowWorn = anyOf([
  'how (\\w+ )?(worn|bald|gone|far gone|used up|knackered|cooked|shot)',
  'wie (\\w+ )?(abgefahren|abgenutzt|verschlissen|runter|hinuber|fertig)',
  'jak (bardzo |mocno )?(\\w+ )?(jest )?(zuzyt|zjechan|zjezdzon|start)[aey]',
  '(como|cuanto|que tan) (de )?(\\w+ )?(gastad|desgastad|acabad)[oa]',
])

/** "Is it dead or will it still go?", "worn or not?": a bare yes wouldn't tell which of the two. */
export const asksWhichOfTwo = anyOf(['\\w+ (or|oder|czy|albo|o) \\w+'])
const eitherOr: Verdicts = {
  done: texts.itIsDone,
  nearly: texts.notForLong,
  good: texts.itIsGood,
  unsure: texts.lookFirst,
}

/** Answers a yes-or-no question about a tire: gives the verdict, then the same answer as `lifeOf`. */
const judged =
  (verdicts: Verdicts): Answering =>
  async (records, formatter, asked) => {
    const tire = tireOf(records, asked.id)
    const { isWorn, left } = tireState(records, tire)
    const isGood = left === undefined ? tire.laps === 0 : left >= lapsPerDay(records.sessions())
    const life = await lifeOf(records, formatter, asked)
    const isUnsure = left === undefined && !isGood
    const message = plain(asked.message ?? asked.text)
    const verdict = formatter.say(
      (asksWhichOfTwo.test(message) ? eitherOr : verdicts)[
        isWorn ? 'done' : isUnsure ? 'unsure' : isGood ? 'good' : 'nearly'
      ],
    )
    const isOpen = asksHowWorn.test(message) && !isUnsure
    return {
      ...life,
      head: isOpen ? life.head : `${verdict} ${life.head}`,
      facts: [
        !isWorn && !isUnsure && formatter.say(texts.tread),
        !isGood && sparesFor(records, formatter, tire),
        ...(life.facts ?? []),
      ],
      next: isWorn || (left !== undefined && !isGood) ? life.next : undefined,
    }
  }

export const shouldReplace = judged({
  done: texts.yes,
  nearly: texts.notYet,
  good: texts.no,
  unsure: texts.lookFirst,
})

/** Whether the rider can continue to use the tire. */
export const stillGood = judged({
  done: texts.no,
  nearly: texts.notForLong,
  good: texts.byItsLaps,
  unsure: texts.lookFirst,
})

const leftUnknown: Texts = {
  en: 'How much is left can’t be told, as no wear is recorded. {tire}: {laps:lap} and {distance} so far.',
  pl: 'Ile zostało, nie da się powiedzieć: zużycia nie zapisano. {tire}: dotąd {laps:lap} i {distance}.',
  de: 'Wie viel noch übrig ist, lässt sich nicht sagen: Ein Verschleiß ist nicht eingetragen. {tire}: bisher {laps:lap} und {distance}.',
  es: 'No se puede saber cuánto queda, porque no hay desgaste anotado. {tire}: {laps:lap} y {distance} hasta ahora.',
}
const asksAmountLeft = anyOf([
  'how (many|much|far)',
  'wie ?(viele?|weit|vui)',
  'ile|jak daleko',
  'cuant[oa]s?',
])

/** "How many km are left in it?", where no tire of its kind was worn out yet. */
function withoutFigure(
  records: RiderRecords,
  { say, distance }: Formatter,
  { id }: { id: string },
): Answer {
  const tire = tireOf(records, id)
  const ridden = { tire: tireName(tire), laps: tire.laps, distance: distance(tire.distance) }
  return {
    head: say(leftUnknown, ridden),
    facts: [say(texts.lookFirst), say(texts.noRetired)],
    isOfAll: true,
  }
}

/** "How many laps are left?" asks for a figure, "will it last another day?" for yes or no. */
export const tireLife: Answering = (records, formatter, asked) => {
  const said = saidIn(asked)
  // without worn-out tires to compare with, there is no figure
  const isKnown = tireState(records, tireOf(records, asked.id)).left !== undefined
  const isJudged = said.has('endure') || asksWhichOfTwo.test(plain(asked.message ?? asked.text))
  const isFigure = said.has('count') || said.has('long') || said.has('far') || !isJudged
  const isAmount = asksAmountLeft.test(plain(asked.message ?? asked.text))
  if (isFigure && !isKnown && !isJudged && isAmount) return withoutFigure(records, formatter, asked)
  return isFigure && isKnown
    ? lifeOf(records, formatter, asked)
    : stillGood(records, formatter, asked)
}
