/** "Was I more even here than in Brno this morning?": the record of the page is one side, the track that is named the other. */

import type { Answer } from '../answer'
import { capitalized, type Formatter } from '../formatter'
import type { Figured } from '../questions/figureSaid'
import type { Place } from '../questions/namedRecords'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { comparedFigureTexts as texts, figureNames } from './comparedFigureTexts'
import { type FigureRide, type Measure, measures, valueOfAll } from './measuredFigures'
import { isSameRide, type Ride } from './rides'

/** Of a ride, what has the figure: a recording stands for the session that it belongs to. */
function figuresOf(records: RiderRecords, all: FigureRide[], ride: Ride) {
  const recorded = records.recordings().filter((one) => isSameRide(one, ride))
  const ids = new Set([ride, ...recorded].map(({ id }) => id))
  return all.filter((one) => ids.has(one.id) && one.valueOf() !== undefined)
}

const onLatestDay = <One extends { day: string }>(rides: One[]) =>
  rides.filter(({ day }) => day === rides[0]?.day)

type Side = { track: string; rides: Ride[]; isOfPart?: boolean }

function sideOfPage(records: RiderRecords, { category, id, home }: Scope): Side {
  const isOfPage: Partial<Record<typeof category, (ride: Ride) => boolean>> = {
    session: (ride) => ride.id === id,
    event: ({ eventId }) => eventId === id,
  }
  const isMeant = isOfPage[category] ?? (({ trackId }: Ride) => trackId === home?.id)
  return { track: home?.name ?? '', rides: records.rides().filter(isMeant) }
}

/** The rides at a track, in the time and the part of the day that a question names. */
function sideAt(records: RiderRecords, { times, compared }: Scope, place: Place): Side {
  const { type, half } = { ...compared?.now, ...compared?.before }
  const there = records
    .rides()
    .filter(
      (ride) =>
        ride.trackId === place.id &&
        (!type || ride.type === type) &&
        (!half || records.clocks().hourOf(ride) < 12 === (half === 'morning')),
    )
  const then = there.filter(({ day }) => times.some(({ from, to }) => day >= from && day <= to))
  return {
    track: place.name,
    rides: times.length ? then : there,
    isOfPart: !!type || !!half,
  }
}

/** Nothing if a question compares no two tracks: "more even in Brno than in August?" is about two days there. */
function sidesOf(records: RiderRecords, scope: Scope): [Side, Side] | undefined {
  const { home, places, said, times, compared } = scope
  const [place, other] = places
  if (place && other) return [sideAt(records, scope, place), sideAt(records, scope, other)]
  const isElsewhere = !!home?.id && !!place?.id && home.id !== place.id
  if (!isElsewhere || !(said.has('here') || (!times.length && !compared))) return undefined
  const sides: [Side, Side] = [sideOfPage(records, scope), sideAt(records, scope, place)]
  return scope.isToHere ? [sides[1], sides[0]] : sides
}

/** A side with its figure: of a whole track, that of the latest day that has one. */
function figureOf(
  records: RiderRecords,
  { day, list }: Formatter,
  { all, measure, side }: { all: FigureRide[]; measure: Measure; side: Side },
) {
  const known = side.rides.filter((ride) => figuresOf(records, all, ride).length > 0)
  const rides = onLatestDay(known.length ? known : side.rides)
  const hours = side.isOfPart ? rides.map((ride) => records.clocks().timeOf(ride)) : []
  // where nothing has the figure, it is missing on every day
  const isOfOneDay = known.length > 0 || rides.length === side.rides.length
  const latest = isOfOneDay && rides[0] && day(rides[0].day)
  return {
    where: [side.track, latest, list(hours.toReversed())].filter(Boolean).join(', '),
    value: valueOfAll(
      rides.flatMap((ride) => figuresOf(records, all, ride)),
      measure,
    ),
  }
}

/** Nothing if the question compares no two tracks. Their lap times can't be compared. */
export function betweenTracks(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  name: Figured,
): Answer | undefined {
  const sides = name === 'average' ? undefined : sidesOf(records, scope)
  if (!sides) return undefined
  const { say } = formatter
  const measure = measures[name]
  const all = measure.ridesOf(records, scope)
  const [now, other] = sides.map((side) => figureOf(records, formatter, { all, measure, side }))
  const what = say(figureNames[name])
  if (now?.value === undefined || other?.value === undefined) {
    const [known, unknown] = now?.value === undefined ? [other, now] : [now, other]
    return known?.value === undefined
      ? undefined
      : {
          head: say(texts.nothingThen, {
            where: known.where,
            what,
            value: measure.textOf(known.value, formatter),
            when: unknown?.where ?? '',
          }),
        }
  }
  const value = measure.textOf(now.value, formatter)
  const past = measure.textOf(other.value, formatter)
  const different = now.value > other.value ? measure.more : measure.less
  return {
    head: capitalized(
      say(value === past ? (measure.same ?? texts.same) : different, {
        gap: measure.textOf(Math.abs(now.value - other.value), formatter),
        what,
        value,
        now: now.where,
        past,
        other: other.where,
      }),
    ),
  }
}
