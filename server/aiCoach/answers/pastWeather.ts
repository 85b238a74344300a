/** The weather of past rides: a day may have had more than one. */

import type { Session } from '@/contract/sessions'
import type { Answer } from '../answer'
import type { TelemetrySummary } from '@/contract/telemetry'
import { type Answering, weatherWord } from './answerParts'
import type { FigureAnswering } from './figureAnswers'
import { figureTexts } from './figureTexts'
import type { Formatter } from '../formatter'
import { whenRidden } from './partOfDay'
import { recordingTexts } from './recordingTexts'
import type { RiderRecords } from '../riderRecords'
import { ridesMeant } from './ridesMeant'
import { isSameRide } from './rides'
import { groupsOf } from './sessionFigures'
import { sessionTexts as texts } from './sessionTexts'
import { warmerThan } from './warmerThan'

/** The rides of a day with the same weather in a row, the earliest first. */
function skiesOf(rides: Session[]) {
  const skies: [Session, ...Session[]][] = []
  for (const ride of rides.toReversed()) {
    const last = skies.at(-1)
    if (last?.[0].isWet === ride.isWet) last.push(ride)
    else skies.push([ride])
  }
  return skies
}

/** Like "dry, air 18 °C – 22 °C". */
export function skyText(rides: [Session, ...Session[]], formatter: Formatter) {
  const { say, temperature, list } = formatter
  const weather = list([...new Set(rides.map((ride) => weatherWord(ride, formatter)))])
  const air = rides.flatMap(({ airTemperature }) => airTemperature ?? [])
  const range = [...new Set([Math.min(...air), Math.max(...air)].map(temperature))].join(' – ')
  return air.length ? say(texts.sky, { weather, air: range }) : weather
}

/** Like "dry, air 18 °C (11:30); wet, air 14 °C (16:00)". */
function dayText(records: RiderRecords, formatter: Formatter, rides: Session[]) {
  const skies = skiesOf(rides)
  const hourOf = (ride: Session) => (skies.length > 1 ? ` (${records.clocks().timeOf(ride)})` : '')
  return skies.map((sky) => `${skyText(sky, formatter)}${hourOf(sky[0])}`).join('; ')
}

/** So many days fit into the first line, and so many below it. */
const mostInHead = 2
const mostTold = 6

/** The weather on some rides, the latest first. */
export function weatherOf(
  records: RiderRecords,
  formatter: Formatter,
  rides: [Session, ...Session[]],
): Answer {
  const { say, day } = formatter
  const days = [...groupsOf(rides, (ride) => ride.day).values()].toReversed()
  const lines = days.map((group) =>
    say(texts.weather, {
      track: group[0]!.track.name,
      day: group.length > 1 ? day(group[0]!.day) : whenRidden(records, group[0]!, formatter),
      skies: dayText(records, formatter, group),
    }),
  )
  return days.length <= mostInHead
    ? { head: lines.join(' ') }
    : {
        head: say(texts.weatherOfDays, { days: days.length, skies: skyText(rides, formatter) }),
        facts: lines.slice(0, mostTold).map((line) => line.replace(/\.$/, '')),
      }
}

/** The temperature of a ride, else from the recording that was made during it. */
function withAir(records: RiderRecords, ride: Session): Session {
  const recorded = records.recordings().find((one) => isOf(one, ride))
  return { ...ride, airTemperature: ride.airTemperature ?? recorded?.airTemperature ?? null }
}

const isOf = (recording: TelemetrySummary, ride: Session) =>
  recording.id === ride.id || (recording.day === ride.day && isSameRide(recording, ride))

const timeBetween = (one: Session, other: Session) =>
  Math.abs(Date.parse(one.date) - Date.parse(other.date))

/** Which ride of a day had which temperature, the earliest first, where they differ. */
function airByRide(records: RiderRecords, { say, list, temperature }: Formatter, rides: Session[]) {
  const measured = rides.filter(({ airTemperature }) => airTemperature !== null).toReversed()
  const isOneDay = new Set(rides.map(({ day }) => day)).size === 1
  const isSame = new Set(measured.map(({ airTemperature }) => airTemperature)).size < 2
  if (!isOneDay || isSame) return undefined
  const hours = measured.map(
    (ride) => `${temperature(ride.airTemperature ?? 0)} (${records.clocks().timeOf(ride)})`,
  )
  return say(texts.airByRide, { hours: list(hours) })
}

/** What is known of some rides; where it is one, a temperature of another one of its day is named as such. */
export function weatherThen(
  records: RiderRecords,
  formatter: Formatter,
  { rides, isForAsphalt = false }: { rides: Session[]; isForAsphalt?: boolean },
): Answer {
  const { say, temperature } = formatter
  const [ride, ...others] = rides.map((one) => withAir(records, one))
  if (!ride) return { head: say(texts.noAirThen) }
  const { head, facts } = weatherOf(records, formatter, [ride, ...others])
  if (others.length)
    return { head, facts: facts ?? [airByRide(records, formatter, [ride, ...others])] }
  const own = records.recordings().find((one) => isOf(one, ride))
  const asphalt = own?.trackTemperature ?? undefined
  const [warm] = records
    .rides()
    .filter(
      ({ day, trackId, airTemperature }) =>
        day === ride.day && trackId === ride.trackId && airTemperature !== null,
    )
    .toSorted((one, other) => timeBetween(one, ride) - timeBetween(other, ride))
  const missing =
    ride.airTemperature === null
      ? [
          say(texts.noAirThen),
          warm &&
            say(recordingTexts.airOf, {
              where: say(recordingTexts.otherRide, { when: records.clocks().timeOf(warm) }),
              value: temperature(warm.airTemperature ?? 0),
            }),
        ]
      : []
  const ofAsphalt =
    asphalt === undefined
      ? say(texts.noAsphalt)
      : say(texts.asphalt, { value: temperature(asphalt) })
  return {
    head: [head, ...missing, isForAsphalt && `${ofAsphalt}.`].filter(Boolean).join(' '),
    facts: [asphalt !== undefined && !isForAsphalt && ofAsphalt],
  }
}

/** "How hot did it get that day?" */
export const hottestAir: FigureAnswering = (records, formatter, scope) => {
  const { say, day, temperature } = formatter
  const rides = ridesMeant(records, formatter, { id: scope.id, scope })
  const air = rides.flatMap((ride) => withAir(records, ride).airTemperature ?? [])
  const [ride] = rides
  if (!ride || !air.length || rides.some((one) => one.day !== ride.day))
    return weatherThen(records, formatter, { rides })
  const value = temperature(Math.max(...air))
  return {
    head: say(texts.airUpTo, { track: ride.track.name, day: day(ride.day), value }),
    facts: [airByRide(records, formatter, rides)],
  }
}

export const sessionWeather: Answering = (records, formatter, asked) => {
  const { scope } = asked
  const compared = scope && warmerThan(records, formatter, scope, asked.message ?? asked.text)
  if (compared) return compared
  const rides = ridesMeant(records, formatter, asked)
  const past = scope?.past
  // of a race for the team, nobody notes the weather, and that of another day is not asked for
  const isOther = !!past && rides.every(({ day }) => day < past.from || day > past.to)
  return isOther
    ? { head: formatter.say(figureTexts.noWeather, { event: scope.name }) }
    : weatherThen(records, formatter, { rides, isForAsphalt: scope?.said.has('asphalt') })
}
