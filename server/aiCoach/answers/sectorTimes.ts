/** Answers from the recordings of phones about the sectors of a track: the best times, their sum, and where time is lost. */

import type { SectorNumber, TelemetryLap, TelemetrySummary } from '@/contract/telemetry'
import { words } from './answerParts'
import { asSession } from './asSession'
import { tellingOf } from './cornerLosses'
import { ofSessions, whereText } from './figureAnswers'
import type { Formatter } from '../formatter'
import { otherText, recordingsIn, recordingsWith, sourceOf, whenRecorded } from './recordingAnswers'
import { recordingTexts as texts } from './recordingTexts'
import type { RiderRecords } from '../riderRecords'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import { mean, quickest } from './sessionFigures'

/**
 * `as const` keeps the numbers as literal types, which lets `sectorTime` build a checked field
 * name from them. Their rising order is also the order in which sectors are listed in answers.
 */
const sectorNumbers = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const

/**
 * Builds the name of the field: sector 3 is read from `sector3Ms`. A lap may lack that time, which
 * is why `sectorsOf` turns a missing one into an empty list, so that it counts neither for the
 * average nor for the best.
 */
const sectorTime = (lap: TelemetryLap, sector: SectorNumber) => lap[`sector${sector}Ms`]

/** The average and the best time of each sector that has at least `least` times. */
const sectorsOf = (laps: TelemetryLap[], least = 2) =>
  sectorNumbers
    .map((sector) => ({ sector, times: laps.flatMap((lap) => sectorTime(lap, sector) ?? []) }))
    .filter(({ times }) => times.length >= least)
    .map(({ sector, times }) => ({ sector, average: mean(times), best: Math.min(...times) }))

/** The recording that tells most, and what is said first where it is of another ride. */
function recordingTold(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say } = formatter
  // The test that lets everything through means that a recording needs no special content to be
  // considered here; whether it has sector times is found out later by the callers.
  const { recorded, isOther } = recordingsWith(records, formatter, scope, () => true)
  const recording = tellingOf(recorded)
  const where = whereText(scope, formatter)
  // Nothing has to be said first if the recording is of the ride that was asked about. Without a
  // recording `track` still holds a name, because the callers use it to say that there are no
  // sectors.
  if (!recording || !isOther)
    return { recording, track: recording?.track?.name ?? where, missing: '' }
  // The space at the end of `missing` is part of it: callers put it straight before their own
  // sentence. `track` now describes the other ride, so that its times aren't taken for those of
  // the one asked about.
  return {
    recording,
    track: otherText(records, formatter, scope, asSession(recording)),
    missing: `${say(texts.none, { where })} `,
  }
}

/** The best sectors of a recording put together: of a session without one, those of the latest at its track. */
async function idealOf(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const told = recordingTold(records, formatter, scope)
  // Looks through all recordings and not just those in scope, as a second chance when the scope
  // holds none.
  const atTrack = records.recordings().filter(({ trackId }) => trackId === scope.place?.id)
  // Stays undefined when the first search found something, and so also serves below as the sign
  // that the track name and the opening sentence must be replaced.
  const other = told.recording ? undefined : tellingOf(atTrack)
  const recording = told.recording ?? other
  // One time per sector is enough, since only the best is added up and no average is told. Bests
  // of 30000, 28500 and 31000 ms give an ideal of 89500 ms.
  const sectors = recording ? sectorsOf((await records.analysisOf(recording.id)).laps, 1) : []
  return recording && sectors.length
    ? {
        ...told,
        recording,
        track: other ? (recording.track?.name ?? told.track) : told.track,
        missing: other
          ? `${formatter.say(texts.none, { where: whereText(scope, formatter) })} `
          : told.missing,
        idealMs: sectors.reduce((sum, { best }) => sum + best, 0),
      }
    : { ...told, idealMs: undefined }
}

export const idealLap = ofSessions(async (records, formatter, scope) => {
  const { say, lap } = formatter
  const { recording, track, missing, idealMs } = await idealOf(records, formatter, scope)
  // Compares with undefined, which is what `idealOf` gives when there is no recording or when its
  // laps hold no sector times.
  if (!recording || idealMs === undefined)
    return { head: say(texts.noSectors, { track }), next: say(texts.record) }
  return {
    head: `${missing}${say(texts.ideal, { track, lap: lap(idealMs) })}`,
    facts: [sourceOf(records, recording, formatter)],
  }
})

/** How far the rider's best lap is from his best sectors put together. */
export const gapToIdeal = ofSessions(async (records, formatter, scope) => {
  const { say, lap, seconds, day } = formatter
  const { recording, idealMs } = await idealOf(records, formatter, scope)
  // Takes all rides at the track of the recording, so the best lap may come from another day than
  // the sectors do.
  const best = quickest(records.rides().filter(({ trackId }) => trackId === recording?.trackId))
  // Without a best lap there is no gap to tell, so the ideal lap alone is the answer. `idealLap`
  // also has the words for missing sectors.
  if (!best || idealMs === undefined) return idealLap(records, formatter, scope)
  // A best of 92000 ms against an ideal of 90500 gives 1500 and the text for above. A best of
  // 90000 gives -500 and the text for below, which can happen because the lap may be from a ride
  // outside the recording.
  const gapMs = best.bestLapTime - idealMs
  return {
    head: say(gapMs < 0 ? texts.belowIdeal : texts.aboveIdeal, {
      track: best.track.name,
      gap: seconds(gapMs),
      best: lap(best.bestLapTime),
      day: day(best.day),
      lap: lap(idealMs),
    }),
  }
})

/** Reading a recording takes time. */
const mostRead = 8

/** The best time of each sector in some recordings, with the recording that holds it. */
async function bestsIn(records: RiderRecords, recordings: TelemetrySummary[]) {
  // Reads all given recordings at once, so callers cut the list to `mostRead` first. Each sector
  // carries its recording along, because the day of the best time is told from it later.
  const sectors = await Promise.all(
    recordings.map(async (recording) =>
      sectorsOf((await records.analysisOf(recording.id)).laps, 1).map((one) => ({
        ...one,
        recording,
      })),
    ),
  )
  // Walks the sector numbers and not the recordings, so the result has at most one entry per
  // sector and is in order of the track.
  return sectorNumbers.flatMap((sector) => {
    // On equal times the recording that comes earlier in the list wins, as the sort is stable.
    const [best] = sectors
      .flat()
      .filter((one) => one.sector === sector)
      .toSorted((one, other) => one.best - other.best)
    // A sector that no recording has a time for is dropped, so callers must look at `sector` and
    // not at the position in the list.
    return best ?? []
  })
}

/** The best sectors of all recordings at a track added up; undefined if none has any. */
export async function bestSectorsAdded(records: RiderRecords, trackId: string) {
  const there = records.recordings().filter((one) => one.trackId === trackId)
  // Takes the first eight in the order of `recordings()`. With twelve at the track, four are not
  // read and can't add to the sum.
  const sectors = await bestsIn(records, there.slice(0, mostRead))
  return sectors.length ? sectors.reduce((sum, { best }) => sum + best, 0) : undefined
}

/** The best time of each sector, or of the one that is named, in all recordings at the track. */
async function bestSectors(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say, seconds, list } = formatter
  const { recording, track, missing } = recordingTold(records, formatter, scope)
  // Undefined makes `sectorTimes` go on to its own answer, which also words the case without a
  // recording.
  if (!recording) return undefined
  // The scope may span several tracks. Sector 2 of one track can't be compared with sector 2 of
  // another, so only recordings at the track of the chosen one stay.
  const there = recordingsIn(records, formatter, scope).filter(
    (one) => one.track?.id === recording.track?.id,
  )
  // The list is empty when the chosen recording is of another ride than the scope asks for. Then
  // that one recording is read alone.
  const read = (there.length ? there : [recording]).slice(0, mostRead)
  const sectors = await bestsIn(records, read)
  if (!sectors.length) return undefined
  const dayOf = (one: (typeof sectors)[number]) => whenRecorded(records, one.recording, formatter)
  const { sector: number } = scope.laps
  // Undefined both when no sector was named and when the named one has no time; `number` tells
  // these two apart below.
  const asked = sectors.find(({ sector }) => sector === number)
  const all = say(texts.bestSectors, {
    track,
    times: list(sectors.map(({ best }) => seconds(best))),
  })
  // There are three cases: the named sector with its day, all sectors if none was named, or a word
  // that the named one is missing, followed by all. If sector 6 is asked for and only 1 to 4 have
  // times, the answer says so and lists the four.
  const told = asked
    ? say(texts.bestSector, {
        track,
        sector: asked.sector,
        time: seconds(asked.best),
        day: dayOf(asked),
      })
    : number === undefined
      ? all
      : `${say(texts.noSector, { track, sector: number })} ${all}`
  // With several recordings read, their count is told. With one, its source is told, unless a
  // single sector was asked for, whose sentence already gives the day.
  return {
    head: `${missing}${told}`,
    facts: [
      read.length > 1
        ? say(texts.ofSectors, { count: read.length })
        : !asked && sourceOf(records, recording, formatter),
    ],
    rows: [
      [texts.sector, texts.bestTime, words.day].map((word) => say(word)),
      ...sectors.map((one) => [String(one.sector), seconds(one.best), dayOf(one)]),
    ],
  }
}

const ofLoss: Topic[] = ['lose', 'slow', 'worst']

export const sectorTimes = ofSessions(async (records, formatter, scope) => {
  const { say, seconds, gap } = formatter
  const { said, nuances, laps } = scope
  const isOfLoss = ofLoss.some((topic) => said.has(topic))
  const isOfBest = said.has('best') || said.has('fast') || laps.sector !== undefined
  // Words of loss go before words of the best, so a question with both gets the ranking of losses
  // below. A named sector without words of loss counts as asking for its best time.
  const best = isOfBest && !isOfLoss && (await bestSectors(records, formatter, scope))
  if (best) return best
  const { recording, track, missing } = recordingTold(records, formatter, scope)
  // Here the default of two times per sector holds. With one time the average equals the best, and
  // the gap would be 0 whatever the rider did.
  const sectors = recording ? sectorsOf((await records.analysisOf(recording.id)).laps) : []
  // Ranks by how far the average lies behind the best, largest first: 31.2 against 30.5 s is 0.7
  // and comes before a gap of 0.4. The sort makes a copy, so the rows below keep the order of the
  // track.
  const ranked = sectors.toSorted(
    (one, other) => other.average - other.best - (one.average - one.best),
  )
  const [worst] = ranked
  if (!recording || !worst)
    return { head: say(texts.noSectors, { track }), next: say(texts.record) }
  const asked = sectors.find(({ sector }) => sector === laps.sector)
  // The last in the ranking has the smallest gap. With a single sector it is the same one as
  // `worst`.
  const least = nuances.has('least') ? ranked.at(-1) : undefined
  const text = asked ? texts.sectorLoss : least ? texts.sectorLeast : texts.sectorMost
  // A named sector goes before "least", and that before the largest loss, in the same order as the
  // text is chosen above; the two must stay alike. `quickest` is here the best time of the sector
  // and hides the imported function.
  const { sector, average, best: quickest } = asked ?? least ?? worst
  return {
    head: `${missing}${say(text, { track, sector, gap: seconds(average - quickest) })}`,
    facts: [sourceOf(records, recording, formatter)],
    rows: [
      [texts.sector, texts.bestTime, texts.average, words.gap].map((word) => say(word)),
      ...sectors.map((one) => [
        String(one.sector),
        seconds(one.best),
        seconds(one.average),
        gap(one.average - one.best),
      ]),
    ],
  }
})
