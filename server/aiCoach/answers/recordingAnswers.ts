/** Answers from the recordings of phones: speed, lean angle, heart rate, asphalt, sectors. */

import type { Motorcycle } from '@/contract/motorcycles'
import type { SectorNumber, TelemetryLap, TelemetrySummary } from '@/contract/telemetry'
import { words } from './answerParts'
import { comparedFigure } from './comparedFigures'
import { type FigureAnswering, ofSessions, whereText } from './figureAnswers'
import type { Formatter } from '../formatter'
import { bikeName } from './recordNames'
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
  const isBefore = category !== 'session' && scope.nuances.has('oneBefore')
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
    .filter((_, at) => !isBefore || at === 1)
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

/** Those that have a figure: where the session's own lack it, any of its day. */
export function recordingsWith(
  records: RiderRecords,
  scope: Scope,
  hasFigure: (recording: TelemetrySummary) => boolean,
) {
  const own = recordingsIn(records, scope).filter(hasFigure)
  return own.length ? own : recordingsOfDays(records, scope).filter(hasFigure)
}

/** Names what a recorded figure is of: made at another time than the session, the figure is not the session's. */
export function whereRecorded(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  recording: TelemetrySummary | undefined,
) {
  const session = onlySession(scope)
  if (!session || !recording || isDuring(recording, session)) return whereText(scope, formatter)
  const hour = records.clocks().timeOf({ date: recording.date, track: session.track })
  return [session.track.name, formatter.day(recording.day), hour].join(', ')
}

const sourceOf = ({ day }: TelemetrySummary, formatter: Formatter) =>
  formatter.say(texts.fromRecording, { day: formatter.day(day) })

/** The highest speed or lean angle. Sessions with lap times only don't contain them. */
export const highestRecorded = (highest: 'maxSpeedKmh' | 'maxLeanAngle'): FigureAnswering =>
  ofSessions((records, formatter, scope) => {
    const { say, speed, number, day } = formatter
    const compared = comparedFigure(records, formatter, scope)
    if (compared) return compared
    const where = whereText(scope, formatter)
    const recorded = recordingsWith(records, scope, (one) => one[highest] > 0).sort(
      (one, other) => other[highest] - one[highest],
    )
    const [top] = recorded
    const isSpeed = highest === 'maxSpeedKmh'
    const valueOf = (one: TelemetrySummary) =>
      isSpeed ? speed(one.maxSpeedKmh) : `${number(one.maxLeanAngle)}°`
    if (!top)
      return {
        head: say(isSpeed ? texts.noSpeed : texts.noLean, { where }),
        next: say(texts.record),
      }
    return {
      head: say(isSpeed ? texts.topSpeed : texts.topLean, {
        where: top.track?.name ?? where,
        value: valueOf(top),
        day: day(top.day),
      }),
      facts: [
        recorded.length > 1 && say(texts.ofRecordings, { count: recorded.length }),
        !!onlySession(scope) && sourceOf(top, formatter),
      ],
    }
  })

/** From the session itself, else from its recording. */
export const heartRate = ofSessions((records, formatter, scope) => {
  const { say } = formatter
  const compared = comparedFigure(records, formatter, scope)
  if (compared) return compared
  const session = scope.sessions.find(({ avgHeartRate }) => avgHeartRate)
  const [recorded] = recordingsWith(records, scope, ({ avgHeartRate }) => !!avgHeartRate)
  const where = whereRecorded(records, formatter, scope, session ? undefined : recorded)
  const found = session ?? recorded
  if (!found?.avgHeartRate) return { head: say(texts.noHeart, { where }), next: say(texts.record) }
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
    const [recorded] = recordingsWith(records, scope, (one) => one[name] !== null)
    const where = whereRecorded(records, formatter, scope, recorded)
    const isAsphalt = name === 'trackTemperature'
    const textOf = (one: number) => (isAsphalt ? temperature(one) : percent(one / 100))
    const value = recorded?.[name]
    const air = scope.sessions[0]?.airTemperature ?? recorded?.airTemperature
    const airLine =
      typeof air === 'number' && isAsphalt && say(texts.air, { value: temperature(air) })
    if (!recorded || typeof value !== 'number')
      return {
        head: say(isAsphalt ? texts.noAsphalt : texts.noHumidity, { where }),
        facts: [airLine],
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

/** The average and the best time of each sector that has at least `least` times. */
const sectorsOf = (laps: TelemetryLap[], least = 2) =>
  ([1, 2, 3, 4, 5, 6, 7, 8, 9] as const)
    .map((sector) => ({ sector, times: laps.flatMap((lap) => sectorTime(lap, sector) ?? []) }))
    .filter(({ times }) => times.length >= least)
    .map(({ sector, times }) => ({ sector, average: mean(times), best: Math.min(...times) }))

/** The best sectors of a recording put together. */
export const idealLap = ofSessions(async (records, formatter, scope) => {
  const { say, lap } = formatter
  const recording = tellingOf(recordingsWith(records, scope, () => true))
  const track = recording?.track?.name ?? whereText(scope, formatter)
  const sectors = recording ? sectorsOf((await records.analysisOf(recording.id)).laps, 1) : []
  if (!recording || !sectors.length)
    return { head: say(texts.noSectors, { track }), next: say(texts.record) }
  const idealMs = sectors.reduce((sum, { best }) => sum + best, 0)
  return {
    head: say(texts.ideal, { track, lap: lap(idealMs) }),
    facts: [sourceOf(recording, formatter)],
  }
})

export const sectorTimes = ofSessions(async (records, formatter, scope) => {
  const { say, seconds, gap } = formatter
  const recording = tellingOf(recordingsWith(records, scope, () => true))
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
    facts: [sourceOf(recording, formatter)],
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
