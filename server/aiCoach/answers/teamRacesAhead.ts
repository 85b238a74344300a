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

/** When the rider goes out next, or for the last time, in today's races for his team, which may last into the night. */
export function turnInRace(
  records: RiderRecords,
  { say }: Formatter,
  { place, said }: Pick<Scope, 'place' | 'said'>,
) {
  const isLast = said.has('last')
  const turns = records
    .comingRaces()
    .filter(
      (one) => dayOf(one.startDate) <= records.today && (!place || one.place?.id === place.id),
    )
    .flatMap((race) => {
      const date = (isLast && race.lastTurn) || race.turn
      return date ? { race, date } : []
    })
    .toSorted((one, other) => one.date.localeCompare(other.date))
  const next = turns.at(isLast ? -1 : 0)
  if (!next) return undefined
  const { race, date } = next
  const own = records.tracks().find(({ id }) => id === race.place?.id)
  const track = own ?? { id: '', latitude: null, longitude: null }
  const hour = records.clocks().timeOf({ date, track })
  return say(isLast ? texts.lastTurnInRace : texts.turnInRace, { race: race.title, hour })
}
