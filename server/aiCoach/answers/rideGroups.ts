/** Rides by track, motorcycle, setup, month, season, day or session. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { amountTexts as texts } from './amountTexts'
import { words } from './answerParts'
import { plainly, type Formatter } from '../formatter'
import { equipmentOf } from './equipment'
import { whenRidden } from './partOfDay'
import type { RiderRecords } from '../riderRecords'
import type { Scope } from '../questions/scope'
import { sumOf } from './rideSums'

/** What sessions are grouped by: the title of the column, and the name of each group. */
type Grouping = {
  title: Texts
  most: Texts
  least: Texts
  /** Laps say more of a single day or session than days do. */
  amount: Texts
  keyOf: (session: Session, records: RiderRecords) => string
  nameOf: (session: Session, records: RiderRecords, formatter: Formatter) => string
}

const bikeOf = (session: Session, records: RiderRecords) =>
  equipmentOf(records, session).bike || '–'

export const groupings = {
  track: {
    title: words.track,
    most: texts.mostTrack,
    least: texts.least,
    amount: texts.amount,
    keyOf: ({ trackId }) => trackId,
    nameOf: ({ track }) => track.name,
  },
  bike: {
    title: texts.motorcycle,
    most: texts.mostBike,
    least: texts.least,
    amount: texts.amount,
    keyOf: bikeOf,
    nameOf: bikeOf,
  },
  setup: {
    title: words.setup,
    most: texts.mostSetup,
    least: texts.least,
    amount: texts.amount,
    keyOf: ({ setupId }) => setupId ?? '',
    nameOf: ({ setup }) => setup?.name ?? '–',
  },
  month: {
    title: texts.month,
    most: texts.mostMonth,
    least: texts.least,
    amount: texts.amount,
    keyOf: ({ day }) => day.slice(0, 7),
    nameOf: ({ day }, _, { month }) => month(day),
  },
  season: {
    title: texts.year,
    most: texts.mostSeason,
    least: texts.least,
    amount: texts.amount,
    keyOf: ({ day }) => day.slice(0, 4),
    nameOf: ({ day }) => day.slice(0, 4),
  },
  session: {
    title: texts.session,
    most: texts.mostSession,
    least: texts.leastSession,
    amount: texts.laps,
    keyOf: ({ id }) => id,
    nameOf: (ride, records, formatter) =>
      `${ride.track.name}, ${whenRidden(records, ride, formatter)}`,
  },
  day: {
    title: words.day,
    most: texts.mostDay,
    least: texts.leastDay,
    amount: texts.laps,
    keyOf: ({ day }) => day,
    nameOf: ({ day, track }, _, formatter) => `${formatter.day(day)}, ${track.name}`,
  },
} satisfies Record<string, Grouping>

export function groupingOf({ said, nuances, past }: Scope): Grouping {
  // "in which month did I ride most at the track?"
  if (said.has('whichMonth')) return groupings.month
  // "my longest session, where was that?"
  const isWhere = said.has('where') && !nuances.has('whereThat')
  if (said.has('track') || isWhere) return groupings.track
  if (said.has('bike')) return groupings.bike
  if (said.has('setup')) return groupings.setup
  if (said.has('month')) return groupings.month
  if (said.has('day') || said.has('event') || said.has('when')) return groupings.day
  if (said.has('session')) return groupings.session
  // "which one most?" after "how many days this year?" asks for the track
  if (said.has('season')) return past && said.has('which') ? groupings.track : groupings.season
  return groupings.day
}

export const amountRows = (
  groups: Session[][],
  { title, nameOf, amount }: Grouping,
  records: RiderRecords,
  formatter: Formatter,
) => {
  const hasDays = amount === texts.amount
  return [
    [title, ...(hasDays ? [words.days] : []), words.laps, texts.distance].map((word) =>
      formatter.say(word),
    ),
    ...groups.slice(0, 12).map((group) => {
      const { days, laps, distance } = sumOf(group, formatter)
      const name = plainly(nameOf(group[0]!, records, formatter))
      return [name, ...(hasDays ? [String(days)] : []), String(laps), distance]
    }),
  ]
}

/**
 * Asked about one session, "which day was my longest" still means all of them, and "which month" is
 * not this month.
 */
export function allMeant(records: RiderRecords, scope: Scope) {
  const { category, sessions, said, whenever, past, sky, places } = scope
  if (category === 'session' || (category === 'motorcycle' && groupingOf(scope) === groupings.bike))
    return records.rides()
  const isOfTrack = category === 'track' || category === 'event'
  if (groupingOf(scope) === groupings.track)
    return (isOfTrack ? records.rides() : whenever).filter(
      ({ day, isWet, trackId }) =>
        (!past || (day >= past.from && day <= past.to)) &&
        (!sky || isWet === said.has('wet')) &&
        (places.length < 2 || places.some(({ id }) => id === trackId)),
    )
  const isSpan = [groupings.month, groupings.season].some((one) => one === groupingOf(scope))
  const year = said.has('season') && groupingOf(scope) === groupings.month && past?.from.slice(0, 4)
  return isSpan ? whenever.filter(({ day }) => !year || day.startsWith(year)) : sessions
}
