/** Answers how fast the rider goes through a corner, from the recordings of his phone. */

import type { Answer } from '../answer'
import { capitalized, type Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { cornerLabel } from './answerParts'
import { numbered } from './cornerAnswers'
import { recordingMeant } from './cornerLosses'
import { recordingTexts as texts } from './recordingTexts'

/** The recording that tells of the corners, with what it measured in them. */
export async function recordedCorners(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const trackId = scope.place?.id ?? ''
  // The session counts only when the question names no time of its own: given a session,
  // recordingMeant picks by it and never looks at the days in the scope.
  const session =
    scope.category === 'session' && !scope.past
      ? records.sessions().find(({ id }) => id === scope.id)
      : undefined
  const { recording, lead } = recordingMeant(records, formatter, { trackId, session, scope })
  // Without a recording the facts are an empty list, so callers can filter them without a check
  // and end up at their "no speed" texts.
  return { trackId, recording, lead, facts: recording ? await records.cornersOf(recording.id) : [] }
}

/** The speeds at the slowest point of a corner: on the best lap, and the highest of all laps. */
export async function cornerSpeed(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  corners: number[],
): Promise<Answer> {
  const { say, speed, day } = formatter
  const { trackId, recording, lead, facts } = await recordedCorners(records, formatter, scope)
  const told = corners.map(numbered(records, trackId)).map((corner) => {
    // Passes without a measured minimum are dropped here, so an empty list means that no lap has a
    // speed for this corner.
    const passes = facts.filter((one) => one.cornerNum === corner && one.vMinKmh !== null)
    // Undefined if the best lap has no speed here, though other laps may. With 62 km/h on the best
    // lap and 71 on another, the answer gives 62 and 71; without the 62, the other text is chosen
    // and both values are 71.
    const best = passes.find(({ lapNumber }) => lapNumber === recording?.bestLapNumber)
    // For no passes this is -Infinity, which is never shown because the length is tested before it
    // is used.
    const highest = Math.max(...passes.map(({ vMinKmh }) => vMinKmh ?? 0))
    return recording && passes.length
      ? say(best ? texts.cornerSpeed : texts.cornerMost, {
          corner: capitalized(cornerLabel(corner, formatter)),
          speed: speed(best?.vMinKmh ?? highest),
          highest: speed(highest),
          day: day(recording.day),
        })
      : say(texts.noCornerSpeed, { corner: capitalized(cornerLabel(corner, formatter)) })
  })
  // The facts cover the whole track, so one unmeasured corner among measured ones keeps the lead
  // and brings no hint to record.
  return {
    head: [facts.length ? lead : undefined, ...told].filter(Boolean).join(' '),
    next: facts.length ? undefined : say(texts.record),
  }
}

/** The speeds at the slowest points of all corners, on the best lap. */
export async function cornerSpeeds(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Promise<Answer> {
  const { say, speed, day } = formatter
  const { recording, lead, facts } = await recordedCorners(records, formatter, scope)
  const track = scope.place?.name ?? ''
  const passes = facts
    .filter(({ lapNumber }) => lapNumber === recording?.bestLapNumber)
    .flatMap(({ cornerNum, vMinKmh }) =>
      vMinKmh === null ? [] : [{ corner: cornerLabel(cornerNum, formatter), kmh: vMinKmh }],
    )
  // Sorting a copy leaves the passes in their recorded order for the rows below. A single pass is
  // both slowest and fastest.
  const ranked = passes.toSorted((one, other) => one.kmh - other.kmh)
  const [slow, fast] = [ranked[0], ranked.at(-1)]
  if (!recording || !slow || !fast)
    return { head: say(texts.noCornerSpeeds, { track }), next: say(texts.record) }
  const told = say(texts.cornerSpeeds, {
    track,
    day: day(recording.day),
    lowest: speed(slow.kmh),
    slow: slow.corner,
    highest: speed(fast.kmh),
    fast: fast.corner,
  })
  return {
    head: [lead, told].filter(Boolean).join(' '),
    rows: [
      [say(texts.corner), say(texts.slowestPoint)],
      ...passes.map(({ corner, kmh }) => [corner, speed(kmh)]),
    ],
  }
}
