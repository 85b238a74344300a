/** The weather of past rides: a day may have had more than one. */

import type { Session } from '@/contract/sessions'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { TelemetrySummary } from '@/contract/telemetry'
import { type Answering, weatherWord } from './answerParts'
import { type FigureAnswering, withRides } from './figureAnswers'
import { figureTexts, partTexts } from './figureTexts'
import { capitalized, type Formatter } from '../formatter'
import { whenRidden } from './partOfDay'
import { recordingTexts } from './recordingTexts'
import type { RiderRecords } from '../riderRecords'
import { ridesMeant, withoutSky } from './ridesMeant'
import { isForTeam, isSameRide, isWholeDay } from './rides'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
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

/** Like "dry, air 18 °C (11:30); wet, air 14 °C (16:00)"; with `isByHour`, each ride has its hour. */
function dayText(
  records: RiderRecords,
  formatter: Formatter,
  { rides, isByHour }: { rides: Session[]; isByHour: boolean },
) {
  const skies = skiesOf(rides)
  const hoursOf = (sky: [Session, ...Session[]]) => {
    const measured = sky.filter(({ airTemperature }) => airTemperature !== null)
    // a temperature that only some of them have is none of the others
    const isOfSome = measured.length > 0 && measured.length < sky.length
    const told = isByHour ? sky : skies.length > 1 ? sky.slice(0, 1) : isOfSome ? measured : []
    const hours = told.filter((ride) => !isWholeDay(ride)).map(records.clocks().timeOf)
    return hours.length ? ` (${formatter.list(hours)})` : ''
  }
  return skies.map((sky) => `${skyText(sky, formatter)}${hoursOf(sky)}`).join('; ')
}

/** So many days fit into the first line, and so many below it. */
const mostInHead = 2
const mostTold = 6

/** The weather on some rides, the latest first. */
export function weatherOf(
  records: RiderRecords,
  formatter: Formatter,
  rides: [Session, ...Session[]],
  isByHour = false,
): Answer {
  const { say, day } = formatter
  const days = [...groupsOf(rides, (ride) => ride.day).values()].toReversed()
  const lines = days.map((group) =>
    say(texts.weather, {
      track: group[0]!.track.name,
      day:
        group.length > 1 || isByHour
          ? day(group[0]!.day)
          : whenRidden(records, group[0]!, formatter),
      skies: dayText(records, formatter, { rides: group, isByHour }),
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
export function withAir(records: RiderRecords, ride: Session): Session {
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
  const isOfSome = measured.length > 0 && measured.length < rides.length
  if (!isOneDay || (isSame && !isOfSome)) return undefined
  const hours = measured.map(
    (ride) => `${temperature(ride.airTemperature ?? 0)} (${records.clocks().timeOf(ride)})`,
  )
  return say(isOfSome ? texts.airOfSome : texts.airByRide, { hours: list(hours) })
}

/** The air during a ride; if it isn't known, also that of the nearest other ride of its day. */
export function airOf(records: RiderRecords, { say, temperature }: Formatter, ride: Session) {
  const { airTemperature } = withAir(records, ride)
  const tell = (where: string, value: number) =>
    say(recordingTexts.airOf, { where, value: temperature(value) })
  if (airTemperature !== null)
    return tell(isWholeDay(ride) ? ride.track.name : records.clocks().timeOf(ride), airTemperature)
  const [other] = records
    .rides()
    .filter((one) => one.day === ride.day && one.trackId === ride.trackId)
    .flatMap((one) => (one.airTemperature === null ? [] : { one, value: one.airTemperature }))
    .toSorted((one, next) => timeBetween(one.one, ride) - timeBetween(next.one, ride))
  if (!other) return say(texts.noAirThen)
  const when = records.clocks().timeOf(other.one)
  return `${say(texts.noAirThen)} ${tell(say(recordingTexts.otherRide, { when }), other.value)}`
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
  const missing = ride.airTemperature === null && airOf(records, formatter, ride)
  const ofAsphalt =
    asphalt === undefined
      ? say(texts.noAsphalt)
      : say(texts.asphalt, { value: temperature(asphalt) })
  return {
    head: [head, missing, isForAsphalt && `${ofAsphalt}.`].filter(Boolean).join(' '),
    facts: [asphalt !== undefined && !isForAsphalt && ofAsphalt],
  }
}

/**
 * "Was it dry all day?" is answered with the hours of all rides. "Did it rain in the afternoon?" gets them if there was
 * no ride in that half, and is told so. Nothing for other questions.
 */
export function weatherByHour(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  isWhole = false,
): Answer | undefined {
  const { nuances, category, past } = scope
  const isOfDays = category === 'event' || category === 'session' || !!past
  const isMorning = nuances.has('morning')
  const isHalf = isMorning !== nuances.has('afternoon')
  if (!isOfDays || !(isHalf || isWhole)) return undefined
  const others = [...nuances].filter((one) => one !== 'morning' && one !== 'afternoon')
  const ofDay = withoutSky({ ...scope, nuances: new Set([...others, 'wholeDay']) })
  const [ride, ...more] = withRides(records, formatter, ofDay).sessions.filter(
    (one) => !isForTeam(one),
  )
  if (!ride) return undefined
  const rides: [Session, ...Session[]] = [ride, ...more]
  const isMissing =
    isHalf &&
    !rides.some((one) => isWholeDay(one) || records.clocks().hourOf(one) < 12 === isMorning)
  if (!isWhole && !isMissing) return undefined
  const told = weatherOf(records, formatter, rides, true)
  const part = formatter.say(partTexts[isMorning ? 'morning' : 'afternoon'])
  return isMissing
    ? { ...told, head: `${told.head} ${capitalized(formatter.say(texts.noRideIn, { part }))}` }
    : told
}

const allDay = anyOf([
  '(all|the (whole|entire)) day',
  '(den )?ganzen tag',
  'cal(y|utki) dzien',
  'todo el dia|el dia entero',
])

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

/** "Did it rain last time?" after a race for the team, whose weather nobody noted. */
function laterRace(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  rides: Session[],
): Session | undefined {
  if (scope.past || scope.sky || scope.category === 'session') return undefined
  const [latest] = withRides(records, formatter, scope).sessions
  return latest && isForTeam(latest) && rides.every(({ day }) => day < latest.day)
    ? latest
    : undefined
}

export const sessionWeather: Answering = (records, formatter, asked) => {
  const { scope } = asked
  const compared = scope && warmerThan(records, formatter, scope, asked.message ?? asked.text)
  if (compared) return compared
  const isWhole = allDay.test(plain(asked.message ?? asked.text))
  const byHour = scope && weatherByHour(records, formatter, scope, isWhole)
  if (byHour) return byHour
  const rides = ridesMeant(records, formatter, asked)
  const past = scope?.past
  // of a race for the team, nobody notes the weather, and that of another day is not asked for
  const isOther = !!past && rides.every(({ day }) => day < past.from || day > past.to)
  if (isOther) return { head: formatter.say(figureTexts.noWeather, { event: scope.name }) }
  const told = weatherThen(records, formatter, {
    rides,
    isForAsphalt: scope?.said.has('asphalt'),
  })
  const later = scope && laterRace(records, formatter, scope, rides)
  if (!later) return told
  const event = `${later.track.name}, ${formatter.day(later.day)}`
  return {
    head: formatter.say(figureTexts.noWeather, { event }),
    facts: [told.head, ...(told.facts ?? [])],
  }
}
