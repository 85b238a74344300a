/** Answers from the recordings of phones: speed, lean angle, heart rate, asphalt, sectors. */

import type { Motorcycle } from '@/contract/motorcycles'
import type { SectorNumber, TelemetryLap, TelemetrySummary } from '@/contract/telemetry'
import { words } from './answerParts'
import { type FigureAnswering, ofSessions, whereText } from './figureAnswers'
import type { Formatter } from '../formatter'
import { bikeName } from './motorcycleAnswers'
import { recordingTexts as texts } from './recordingTexts'
import type { RiderRecords } from '../riderRecords'
import type { Scope } from '../questions/scope'
import { tellingOf } from './cornerLosses'
import { isDuring, mean } from './sessionFigures'

/** Whether a question names this motorcycle: the name of what it is about then begins with it. */
const isNamed = (bike: Motorcycle, { name }: Scope) => name.startsWith(bikeName(bike))

/** The recordings of the days that a question is about, the latest first. */
function recordingsOfDays(records: RiderRecords, scope: Scope): TelemetrySummary[] {
  const { place, past, said, category, related, sessions } = scope
  const bike = records.motorcycles().find(({ id }) => id === related.motorcycle)
  const isOneBike = category === 'motorcycle' || (!!bike && isNamed(bike, scope))
  const days = new Set(sessions.map(({ day }) => day))
  const isOfDay = !past && (category === 'session' || (category === 'event' && days.size === 1))
  const isAnyWeather = said.has('wet') === said.has('dry')
  const isLast = said.has('last') && !past && !isOfDay
  return records
    .recordings()
    .filter(({ trackId }) => !place || trackId === place.id)
    .filter(({ day }) => !past || (day >= past.from && day <= past.to))
    .filter(({ day }) => !isOfDay || days.has(day))
    .filter(({ isWet }) => isAnyWeather || isWet === said.has('wet'))
    .filter(({ motorcycle }) => !isOneBike || motorcycle?.id === related.motorcycle)
    .filter(({ setup }) => category !== 'setup' || setup?.id === related.setup)
    .filter(
      ({ frontTireId, rearTireId }) =>
        category !== 'tire' || [frontTireId, rearTireId].includes(related.tire ?? ''),
    )
    .filter(({ day }, _, [latest]) => !isLast || day === latest?.day)
}

/** The single session that a question is about. */
const onlySession = ({ category, sessions }: Scope) =>
  category === 'session' && sessions.length === 1 ? sessions[0] : undefined

/** The recordings that a question is about, the latest first: of one session only its own. */
export function recordingsIn(records: RiderRecords, scope: Scope) {
  const session = onlySession(scope)
  return recordingsOfDays(records, scope).filter(
    (recording) => !session || isDuring(recording, session),
  )
}

/** What a recording of the same day, but of another time than the session, has instead. */
function atOtherTime(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  valueOf: (recording: TelemetrySummary) => string | undefined,
) {
  const session = onlySession(scope)
  const recording = session && recordingsOfDays(records, scope).find(valueOf)
  return (
    recording &&
    formatter.say(texts.otherTime, {
      hour: records.clocks().timeOf({ date: recording.date, track: session.track }),
      value: valueOf(recording) ?? '',
    })
  )
}

/** The highest speed or lean angle. Sessions with lap times only don't contain them. */
export const highestRecorded = (highest: 'maxSpeedKmh' | 'maxLeanAngle'): FigureAnswering =>
  ofSessions((records, formatter, scope) => {
    const { say, speed, number, day } = formatter
    const where = whereText(scope, formatter)
    const recorded = recordingsIn(records, scope).sort(
      (one, other) => other[highest] - one[highest],
    )
    const [top] = recorded
    const isSpeed = highest === 'maxSpeedKmh'
    const valueOf = (one: TelemetrySummary) =>
      isSpeed ? speed(one.maxSpeedKmh) : `${number(one.maxLeanAngle)}°`
    if (!top)
      return {
        head: say(isSpeed ? texts.noSpeed : texts.noLean, { where }),
        facts: [atOtherTime(records, formatter, scope, valueOf)],
        next: say(texts.record),
      }
    return {
      head: say(isSpeed ? texts.topSpeed : texts.topLean, {
        where: top.track?.name ?? where,
        value: valueOf(top),
        day: day(top.day),
      }),
      facts: [recorded.length > 1 && say(texts.ofRecordings, { count: recorded.length })],
    }
  })

const sourceOf = ({ day }: TelemetrySummary, formatter: Formatter) =>
  formatter.say(texts.fromRecording, { day: formatter.day(day) })

/** From the session itself, else from its recording. */
export const heartRate = ofSessions((records, formatter, scope) => {
  const { say } = formatter
  const where = whereText(scope, formatter)
  const session = scope.sessions.find(({ avgHeartRate }) => avgHeartRate)
  const recorded = recordingsIn(records, scope).find(({ avgHeartRate }) => avgHeartRate)
  const found = session ?? recorded
  if (!found?.avgHeartRate)
    return {
      head: say(texts.noHeart, { where }),
      facts: [
        atOtherTime(records, formatter, scope, ({ avgHeartRate }) => avgHeartRate?.toString()),
      ],
      next: say(texts.record),
    }
  return {
    head: say(texts.heart, {
      where,
      average: found.avgHeartRate,
      most: found.maxHeartRate ?? found.avgHeartRate,
    }),
    facts: [found === recorded && sourceOf(recorded, formatter)],
  }
})

/** What only recordings hold of the conditions. */
export const surroundings = (name: 'trackTemperature' | 'humidity'): FigureAnswering =>
  ofSessions((records, formatter, scope) => {
    const { say, temperature, percent } = formatter
    const where = whereText(scope, formatter)
    const recorded = recordingsIn(records, scope).find((one) => one[name] !== null)
    const isAsphalt = name === 'trackTemperature'
    const textOf = (one: number) => (isAsphalt ? temperature(one) : percent(one / 100))
    const value = recorded?.[name]
    const air = scope.sessions[0]?.airTemperature ?? recorded?.airTemperature
    const airLine =
      typeof air === 'number' && isAsphalt && say(texts.air, { value: temperature(air) })
    if (!recorded || typeof value !== 'number')
      return {
        head: say(isAsphalt ? texts.noAsphalt : texts.noHumidity, { where }),
        facts: [
          atOtherTime(records, formatter, scope, (one) =>
            one[name] === null ? undefined : textOf(one[name]),
          ),
          airLine,
        ],
      }
    return {
      head: say(isAsphalt ? texts.asphalt : texts.humidity, {
        where,
        value: textOf(value),
      }),
      facts: [airLine, sourceOf(recorded, formatter)],
    }
  })

export const recordingsThere = ofSessions((records, formatter, scope) => {
  const { say, lap, day, speed } = formatter
  const where = whereText(scope, formatter)
  const recorded = recordingsIn(records, scope)
  const [latest] = recorded
  if (!latest) return { head: say(texts.none, { where }), next: say(texts.record) }
  const best = Math.min(...recorded.flatMap(({ bestLapTimeMs }) => bestLapTimeMs ?? []))
  return {
    head: say(texts.recordings, { where, count: recorded.length, day: day(latest.day) }),
    facts: [
      Number.isFinite(best) && say(texts.bestLap, { lap: lap(best) }),
      say(texts.topSpeed, {
        where: latest.track?.name ?? where,
        value: speed(latest.maxSpeedKmh),
        day: day(latest.day),
      }),
    ],
  }
})

const sectorTime = (lap: TelemetryLap, sector: SectorNumber) => lap[`sector${sector}Ms`]

/** The average and the best time of each sector. */
const sectorsOf = (laps: TelemetryLap[]) =>
  ([1, 2, 3, 4, 5, 6, 7, 8, 9] as const)
    .map((sector) => ({ sector, times: laps.flatMap((lap) => sectorTime(lap, sector) ?? []) }))
    .filter(({ times }) => times.length > 1)
    .map(({ sector, times }) => ({ sector, average: mean(times), best: Math.min(...times) }))

export const sectorTimes = ofSessions(async (records, formatter, scope) => {
  const { say, seconds, gap, day } = formatter
  const recording = tellingOf(recordingsIn(records, scope))
  const track = recording?.track?.name ?? whereText(scope, formatter)
  const sectors = recording ? sectorsOf((await records.analysisOf(recording.id)).laps) : []
  const [worst] = sectors.toSorted(
    (one, other) => other.average - other.best - (one.average - one.best),
  )
  if (!recording || !worst)
    return { head: say(texts.noSectors, { track }), next: say(texts.record) }
  return {
    head: say(texts.sectorMost, {
      track,
      sector: worst.sector,
      gap: seconds(worst.average - worst.best),
    }),
    facts: [say(texts.fromRecording, { day: day(recording.day) })],
    rows: [
      [texts.sector, words.best, texts.average, words.gap].map((word) => say(word)),
      ...sectors.map(({ sector, best, average }) => [
        String(sector),
        seconds(best),
        seconds(average),
        gap(average - best),
      ]),
    ],
  }
})
