/** The races that the rider will ride for his team: they belong to his calendar as well as his own events. */

import { calendarTexts as texts } from './calendarTexts'
import { dayOf } from './eventAsked'
import { daysUntil } from './eventFigures'
import { eventTexts } from './eventTexts'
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

/** "Tor Poznań, 27 Dec 2026, Poznań 4 Hours for your team: 3 days to go." */
export const daysToRace = (race: ComingRace, records: RiderRecords, { say, day }: Formatter) =>
  say(eventTexts.daysLeft, {
    event: say(texts.teamRace, {
      where: [race.place?.name, day(race.startDate)].filter(Boolean).join(', '),
      race: race.title,
    }),
    days: daysUntil(race, records.today),
  })

export const racesText = (races: ComingRace[], { say, list, day }: Formatter) =>
  say(texts.teamRaces, {
    count: races.length,
    races: list(races.map(({ title, startDate }) => `${title} (${day(startDate)})`)),
  })

/** Today's races for the team, which may last into the night. */
const racesToday = (records: RiderRecords, { place }: Pick<Scope, 'place'>) =>
  records
    .comingRaces()
    .filter(
      (one) => dayOf(one.startDate) <= records.today && (!place || one.place?.id === place.id),
    )

function hourIn(records: RiderRecords, race: ComingRace, date: string) {
  const own = records.tracks().find(({ id }) => id === race.place?.id)
  const track = own ?? { id: '', latitude: null, longitude: null }
  return records.clocks().timeOf({ date, track })
}

/** When the rider goes out next, or for the last time, in today's races for his team. */
export function turnInRace(
  records: RiderRecords,
  { say }: Formatter,
  { place, said }: Pick<Scope, 'place' | 'said'>,
) {
  const isLast = said.has('last')
  const turns = racesToday(records, { place })
    .flatMap((race) => {
      const date = (isLast && race.lastTurn) || race.turn
      return date ? { race, date } : []
    })
    .toSorted((one, other) => one.date.localeCompare(other.date))
  const next = turns.at(isLast ? -1 : 0)
  if (!next) return undefined
  const { race, date } = next
  const hour = hourIn(records, race, date)
  return say(isLast ? texts.lastTurnInRace : texts.turnInRace, { race: race.title, hour })
}

/** How long the rider's next turn in today's races for his team is planned to last. */
export function lengthOfTurn(
  records: RiderRecords,
  { say, number }: Formatter,
  { place }: Pick<Scope, 'place'>,
) {
  const [next] = turnsToday(records, { place })
  if (!next) return undefined
  const { race, date } = next
  const known = { race: race.title, hour: hourIn(records, race, date) }
  if (!race.turnUntil) return say(texts.noTurnLength, known)
  const minutes = (Date.parse(race.turnUntil) - Date.parse(date)) / 60_000
  return say(texts.turnLength, { ...known, minutes: number(minutes, minutes % 1 ? 1 : 0) })
}

/** Every time that the rider still goes out today, in whatever race for his team, the next one first. */
const turnsToday = (records: RiderRecords, { place }: Pick<Scope, 'place'>) =>
  racesToday(records, { place })
    .flatMap((race) => race.turns.map((date) => ({ race, date })))
    .toSorted((one, other) => one.date.localeCompare(other.date))

/** When the rider goes out later today, after the next time. */
export function laterTurns(
  records: RiderRecords,
  { say, list }: Formatter,
  { place, said }: Pick<Scope, 'place' | 'said'>,
) {
  const [, ...later] = turnsToday(records, { place })
  const turns = later.map(({ race, date }) => `${hourIn(records, race, date)} (${race.title})`)
  return turns.length > 0 && !said.has('last') && say(texts.laterTurns, { turns: list(turns) })
}

/** How often the rider still goes out today for his team; `isAfterNext` leaves out the next time. */
export function turnsLeftInRace(
  records: RiderRecords,
  { say, list }: Formatter,
  { place, isAfterNext }: Pick<Scope, 'place'> & { isAfterNext: boolean },
) {
  const turns = turnsToday(records, { place })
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
  return say(isAfterNext ? texts.turnsAfter : texts.turnsLeft, known)
}
