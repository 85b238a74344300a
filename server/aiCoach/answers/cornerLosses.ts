/** The corners where a recording shows that the rider loses time. */

import type { Session } from '@/contract/sessions'
import type { TelemetrySummary } from '@/contract/telemetry'
import type { Answer } from '../answer'
import { cornerText } from './answerParts'
import type { Formatter } from '../formatter'
import { recordingTexts as texts } from './recordingTexts'
import type { RiderRecords } from '../riderRecords'
import { isDuring } from './sessionFigures'

/** The latest recording that tells about the pace: in the dry, if there is one. */
export function tellingOf(recordings: TelemetrySummary[]) {
  const recorded = recordings.filter(({ totalLaps }) => totalLaps > 2)
  return recorded.find(({ isWet }) => !isWet) ?? recorded[0]
}

/** What one corner costs, by the latest recording. Undefined if there is none. */
export async function lossIn(
  records: RiderRecords,
  { say, seconds, day }: Formatter,
  trackId: string,
  corner: number,
): Promise<Answer | undefined> {
  const recording = tellingOf(records.recordings().filter((one) => one.trackId === trackId))
  if (!recording) return undefined
  const { issues } = await records.analysisOf(recording.id)
  const gapOf = ({ avgLossPerLapS }: (typeof issues)[number]) => seconds(avgLossPerLapS * 1000)
  const found = issues.find(({ cornerNum }) => cornerNum === corner)
  const [most] = issues
  return {
    head: found
      ? say(texts.losesThere, { corner, gap: gapOf(found) })
      : say(texts.losesNothing, { corner }),
    facts: [
      most &&
        most !== found &&
        say(texts.losesMostIn, { corner: most.cornerNum, gap: gapOf(most) }),
      say(texts.fromRecording, { day: day(recording.day) }),
    ],
  }
}

/**
 * Undefined if no recording at the track shows a loss. If another one than that of the session has
 * to do, the answer says so.
 */
export async function lossesAt(
  records: RiderRecords,
  formatter: Formatter,
  trackId: string,
  session?: Session,
): Promise<Answer | undefined> {
  const { say, seconds, day } = formatter
  const recorded = records.recordings().filter((one) => one.trackId === trackId)
  const own = session && tellingOf(recorded.filter((one) => isDuring(one, session)))
  const recording = own ?? tellingOf(recorded)
  const isRecorded = !session || recorded.some((one) => isDuring(one, session))
  if (!recording) return undefined
  const { issues } = await records.analysisOf(recording.id)
  const [most, ...others] = issues
  if (!most) return undefined
  const note = records
    .cornerNotes(trackId)
    .find(({ cornerNumber }) => cornerNumber === most.cornerNum)
  const gapOf = ({ avgLossPerLapS }: typeof most) => seconds(avgLossPerLapS * 1000)
  return {
    head: say(!isRecorded ? texts.losesMostElsewhere : texts.losesMost, {
      track: recording.track?.name ?? '',
      day: day(recording.day),
      hour: session ? records.clocks().timeOf({ date: recording.date, track: session.track }) : '',
      corner: most.cornerNum,
      gap: gapOf(most),
    }),
    facts: [
      ...others
        .slice(0, 2)
        .map((one) => say(texts.losesAlso, { corner: one.cornerNum, gap: gapOf(one) })),
      note && cornerText(note, most.cornerNum, formatter),
      isRecorded && say(texts.fromRecording, { day: day(recording.day) }),
    ],
  }
}
