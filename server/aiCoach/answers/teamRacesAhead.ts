/** The races that the rider will ride for his team: they belong to his calendar as well as his own events. */

import { calendarTexts as texts } from './calendarTexts'
import { dayOf } from './eventAsked'
import { daysUntil, timeLeft } from './eventFigures'
import type { Formatter } from '../formatter'
import type { DateRange } from '../questions/dateRanges'
import type { Place } from '../questions/namedRecords'
import type { Scope } from '../questions/scope'
import type { ComingRace, RiderRecords } from '../riderRecords'

/** Those that begin in a span of days, at one track or at all. */
export const racesAhead = (
  records: RiderRecords,
  { place, coming }: { place?: Place; coming?: DateRange },
) =>
  records
    .comingRaces()
    .filter(
      (race) =>
        race.startDate > records.now.toISOString() &&
        (!place || race.place?.id === place.id) &&
        (!coming || (dayOf(race.startDate) >= coming.from && dayOf(race.startDate) <= coming.to)),
    )

/** "Tor Poznań, 27 Dec 2026, Poznań 4 Hours for your team" */
export const raceName = (race: ComingRace, { say, day }: Formatter) =>
  say(texts.teamRace, {
    where: [race.place?.name, day(race.startDate)].filter(Boolean).join(', '),
    race: race.title,
  })

/** "Tor Poznań, 27 Dec 2026, Poznań 4 Hours for your team: 3 days to go." */
export const daysToRace = (
  race: ComingRace,
  records: RiderRecords,
  formatter: Formatter,
  isInWeeks = false,
) => timeLeft(raceName(race, formatter), daysUntil(race, records.today), formatter, isInWeeks)

export const racesText = (races: ComingRace[], { say, list, day }: Formatter) =>
  say(texts.teamRaces, {
    count: races.length,
    races: list(races.map(({ title, startDate }) => `${title} (${day(startDate)})`)),
  })

type Turn = { race: ComingRace; date: string }
type DayAsked = Pick<Scope, 'place' | 'coming'>

/** The days to come that a question names, unless today is one of them. */
export const laterDays = ({ today }: RiderRecords, { coming }: Pick<Scope, 'coming'>) =>
  coming && coming.from > today ? coming : undefined

export function momentOf(
  records: RiderRecords,
  { race, date }: { race: { place?: Place }; date: string },
) {
  const own = records.tracks().find(({ id }) => id === race.place?.id)
  return { date, track: own ?? { id: '', latitude: null, longitude: null } }
}

export const hourIn = (records: RiderRecords, race: { place?: Place }, date: string) =>
  records.clocks().timeOf(momentOf(records, { race, date }))

/** The turns of the day that is asked for, the first one first. Today's races may last into the night. */
function turnsAmong(
  records: RiderRecords,
  asked: DayAsked,
  datesOf: (race: ComingRace) => string[],
): Turn[] {
  const { place } = asked
  const later = laterDays(records, asked)
  const isThen = (turn: Turn) => {
    if (!later) return dayOf(turn.race.startDate) <= records.today
    const day = records.clocks().dayAt(momentOf(records, turn))
    return day >= later.from && day <= later.to
  }
  return records
    .comingRaces()
    .filter((race) => !place || race.place?.id === place.id)
    .flatMap((race) => datesOf(race).map((date) => ({ race, date })))
    .filter(isThen)
    .toSorted((one, other) => one.date.localeCompare(other.date))
}

/** What keeps the rider waiting once the planned time of his turn has passed. */
export function whyWaiting(
  records: RiderRecords,
  { say }: Formatter,
  { race, date }: { race: { id: string; place?: Place }; date: string },
) {
  if (date > records.now.toISOString()) return undefined
  const sheet = records.raceSheets().find(({ id }) => id === race.id)
  const riderId = sheet?.driven.find(({ isRunning }) => isRunning)?.riderId
  const name = sheet?.entries.find((entry) => entry.riderId === riderId)?.name
  const hour = hourIn(records, race, date)
  return name ? say(texts.otherStillOut, { hour, name }) : say(texts.turnPassed, { hour })
}

/** Today's sprints that should have begun: nobody has closed them, so they may be late as well. */
const sprintsWithoutResult = (
  records: RiderRecords,
  { say }: Formatter,
  { place }: Pick<Scope, 'place'>,
) =>
  records
    .raceSheets()
    .filter(
      (race) =>
        !race.isEndurance &&
        !race.isFinished &&
        race.startDate <= records.now.toISOString() &&
        (!place || race.place?.id === place.id) &&
        records.clocks().dayAt(momentOf(records, { race, date: race.startDate })) ===
          records.today &&
        race.entries.some(
          ({ riderId, finished }) => riderId === records.owner.id && finished === null,
        ),
    )
    .map((race) =>
      say(texts.sprintWithoutResult, {
        race: race.title,
        hour: hourIn(records, race, race.startDate),
      }),
    )

/** When the rider goes out next, or for the last time, in the races for his team: today, or on the day asked for. */
export function turnInRace(
  records: RiderRecords,
  formatter: Formatter,
  { said, ...asked }: DayAsked & Pick<Scope, 'said'>,
) {
  const { say, day } = formatter
  const isLast = said.has('last')
  const turns = turnsAmong(records, asked, ({ turns: all, lastTurn }) =>
    isLast && lastTurn ? [...all, lastTurn] : all,
  )
  const next = turns.at(isLast ? -1 : 0)
  if (!next) return undefined
  const { race, date } = next
  const then = day(records.clocks().dayAt(momentOf(records, next)))
  const known = { race: `${race.title}, ${then}`, hour: hourIn(records, race, date) }
  if (isLast) return say(texts.lastTurnInRace, known)
  const waiting = whyWaiting(records, formatter, next)
  return waiting ? `${say(texts.turnWasPlanned, known)} ${waiting}` : say(texts.turnInRace, known)
}

/** How long the rider's next turn in today's races for his team is planned to last. */
export function lengthOfTurn(
  records: RiderRecords,
  { say, number }: Formatter,
  { place }: Pick<Scope, 'place'>,
) {
  const [next] = turnsLeft(records, { place })
  if (!next) return undefined
  const { race, date } = next
  const known = { race: race.title, hour: hourIn(records, race, date) }
  if (!race.turnUntil) return say(texts.noTurnLength, known)
  const minutes = (Date.parse(race.turnUntil) - Date.parse(date)) / 60_000
  return say(texts.turnLength, { ...known, minutes: number(minutes, minutes % 1 ? 1 : 0) })
}

/** Every time that the rider still goes out, in whatever race for his team. */
export const turnsLeft = (records: RiderRecords, asked: DayAsked) =>
  turnsAmong(records, asked, ({ turns }) => turns)

/** When the rider goes out later that day, after the next time, and what else of today is still open. */
export function laterTurns(
  records: RiderRecords,
  formatter: Formatter,
  { said, ...asked }: DayAsked & Pick<Scope, 'said'>,
) {
  const { say, list } = formatter
  if (said.has('last')) return []
  const [, ...later] = turnsLeft(records, asked)
  const turns = later.map(({ race, date }) => `${hourIn(records, race, date)} (${race.title})`)
  return [
    turns.length > 0 && say(texts.laterTurns, { turns: list(turns) }),
    ...(laterDays(records, asked) ? [] : sprintsWithoutResult(records, formatter, asked)),
  ]
}

/** How often the rider still goes out today for his team; `isAfterNext` leaves out the next time. */
export function turnsLeftInRace(
  records: RiderRecords,
  formatter: Formatter,
  { place, isAfterNext }: Pick<Scope, 'place'> & { isAfterNext: boolean },
) {
  const { say, list } = formatter
  const turns = turnsLeft(records, { place })
  const [next, ...later] = turns
  if (!next) return undefined
  const left = isAfterNext ? later : turns
  const told = left.length ? left : [next]
  const known = {
    race: list([...new Set(told.map(({ race }) => race.title))]),
    hour: hourIn(records, next.race, next.date),
    count: left.length,
    hours: list(left.map(({ race, date }) => hourIn(records, race, date))),
  }
  if (!left.length) return say(texts.noTurnAfter, known)
  if (isAfterNext) return say(texts.turnsAfter, known)
  const sprints = sprintsWithoutResult(records, formatter, { place })
  return [
    sprints.length > 0 && say(texts.leftInAll, { count: left.length + sprints.length }),
    say(texts.turnsLeft, known),
    whyWaiting(records, formatter, next),
    ...sprints,
  ]
    .filter(Boolean)
    .join(' ')
}
