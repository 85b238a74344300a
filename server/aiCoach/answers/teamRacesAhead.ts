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

/** When the rider goes out later today, after the next time, in whatever race for his team. */
export function laterTurns(
  records: RiderRecords,
  { say, list }: Formatter,
  { place, said }: Pick<Scope, 'place' | 'said'>,
) {
  const [, ...later] = racesToday(records, { place })
    .flatMap((race) => race.turns.map((date) => ({ race, date })))
    .toSorted((one, other) => one.date.localeCompare(other.date))
  const turns = later.map(({ race, date }) => `${hourIn(records, race, date)} (${race.title})`)
  return turns.length > 0 && !said.has('last') && say(texts.laterTurns, { turns: list(turns) })
}

/** How often the rider still goes out in today's race for his team; `isAfterNext` leaves out the next time. */
export function turnsLeftInRace(
  records: RiderRecords,
  { say, list }: Formatter,
  { place, isAfterNext }: Pick<Scope, 'place'> & { isAfterNext: boolean },
) {
  const [race] = racesToday(records, { place })
    .filter(({ turns }) => turns.length > 0)
    .toSorted((one, other) => one.turns[0]!.localeCompare(other.turns[0]!))
  if (!race) return undefined
  const [hour = '', ...later] = race.turns.map((date) => hourIn(records, race, date))
  const hours = isAfterNext ? later : [hour, ...later]
  const known = { race: race.title, hour, count: hours.length, hours: list(hours) }
  if (!hours.length) return say(texts.noTurnAfter, known)
  return say(isAfterNext ? texts.turnsAfter : texts.turnsLeft, known)
}
