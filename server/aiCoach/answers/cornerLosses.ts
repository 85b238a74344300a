/** The corners where a recording shows that the rider loses time. */

import type { Session } from '@/contract/sessions'
import type { TelemetrySummary } from '@/contract/telemetry'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { cornerText } from './answerParts'
import type { Formatter } from '../formatter'
import type { DateRange } from '../questions/dateRanges'
import { dateRangeText, type Scope } from '../questions/scope'
import { recordingTexts as texts } from './recordingTexts'
import type { RiderRecords } from '../riderRecords'
import { isDuring } from './sessionFigures'
import { trackTexts } from './trackTexts'

/** The latest recording that tells about the pace: in the dry, if there is one. */
export function tellingOf(recordings: TelemetrySummary[]) {
  const recorded = recordings.filter(({ totalLaps }) => totalLaps > 2)
  return recorded.find(({ isWet }) => !isWet) ?? recorded[0]
}

/** Where time may have been lost: at a track or in one of its sectors, in one session, or whenever the question says. */
type Lost = { trackId: string; session?: Session; scope?: Scope; sector?: number }

/** The days that a question names, else those of the event on whose page it is asked. */
function daysMeant({ past: named, category, event }: Scope, today: string): DateRange | undefined {
  // "which corner must I improve next year?"
  const past = named && named.from <= today ? named : undefined
  const from = event?.startDate?.slice(0, 10)
  if (past || category !== 'event' || !from || from > today) return past
  return { from, to: event?.endDate?.slice(0, 10) ?? from }
}

/** The recording that answers a question; `lead` says so if it was made at another time than is meant. */
export function recordingMeant(
  records: RiderRecords,
  formatter: Formatter,
  { trackId, session, scope }: Lost,
): { recording?: TelemetrySummary; lead?: string } {
  const there = records.recordings().filter((one) => one.trackId === trackId)
  if (session) {
    const own = there.filter((one) => isDuring(one, session))
    if (own.length) return { recording: tellingOf(own) ?? tellingOf(there) }
    const ofDay = there.filter(({ day }) => day === session.day)
    return {
      recording: tellingOf(ofDay) ?? tellingOf(there),
      lead: formatter.say(texts.sessionNotRecorded),
    }
  }
  const days = scope && daysMeant(scope, records.today)
  const isWet = scope?.sky ? scope.said.has('wet') : undefined
  const meant = there
    .filter(({ day }) => !days || (day >= days.from && day <= days.to))
    .filter((one) => isWet === undefined || one.isWet === isWet)
  const recording = tellingOf(meant)
  if (recording || (!days && isWet === undefined)) return { recording }
  const when = [scope?.sky, days && dateRangeText(days, formatter)].filter(Boolean).join(', ')
  return { recording: tellingOf(there), lead: formatter.say(texts.notRecordedThen, { when }) }
}

/** "Which corner is killing me?", asked about a session, means that one. */
const sessionOfPage = (records: RiderRecords, scope: Scope | undefined) =>
  scope?.category === 'session' && !scope.past && !scope.sky
    ? records.sessions().find(({ id }) => id === scope.id)
    : undefined

/** What the recording shows; undefined if there is none, or none with enough laps. */
async function lossesIn(records: RiderRecords, formatter: Formatter, asked: Lost) {
  const lost = { ...asked, session: asked.session ?? sessionOfPage(records, asked.scope) }
  const { recording, lead } = recordingMeant(records, formatter, lost)
  if (!recording) return undefined
  const { issues: all } = await records.analysisOf(recording.id)
  const { sector } = asked
  const within = sector && (await records.sectorCornersOf(recording.id))[sector - 1]
  const issues = within ? all.filter(({ cornerNum }) => within.includes(cornerNum)) : all
  const { day: dayText, seconds, say } = formatter
  const isOfSession = lead && lost.session?.day === recording.day
  const day = isOfSession
    ? `${dayText(recording.day)}, ${records.clocks().timeOf({ date: recording.date, track: lost.session!.track })}`
    : dayText(recording.day)
  const corners = issues.map(({ cornerNum: corner, avgLossPerLapS }) => ({
    corner,
    gap: seconds(avgLossPerLapS * 1000),
  }))
  const headOf = (text: string) => [lead, text].filter(Boolean).join(' ')
  const track = [recording.track?.name, within && `${say(texts.sector)} ${sector}`]
  return { corners, day, headOf, track: track.filter(Boolean).join(', ') }
}

/** What some corners cost, the most expensive first. Undefined if no recording tells. */
export async function lossIn(
  records: RiderRecords,
  formatter: Formatter,
  lost: Lost,
  asked: number[],
): Promise<Answer | undefined> {
  const { say } = formatter
  const told = await lossesIn(records, formatter, lost)
  if (!told) return undefined
  const { corners, day, headOf } = told
  const [most] = corners
  const found = corners.filter(({ corner }) => asked.includes(corner))
  const others = asked.filter((corner) => found.every((one) => one.corner !== corner))
  const costs = [
    ...found.map((one) => say(texts.losesThere, { ...one, day })),
    ...others.map((corner) => say(texts.losesNothing, { corner, day })),
  ]
  return {
    head: headOf(costs.join(' ')),
    facts: [most && !found.includes(most) && say(texts.losesMostIn, most)],
  }
}

/** The corners where the rider comes closest to his own best pass. Undefined if no recording tells. */
export async function leastLostAt(
  records: RiderRecords,
  formatter: Formatter,
  lost: Lost,
): Promise<Answer | undefined> {
  const { say, list } = formatter
  const told = await lossesIn(records, formatter, lost)
  const [most, least] = [told?.corners[0], told?.corners.at(-1)]
  if (!told || !most || !least || most.gap === least.gap) return undefined
  const best = told.corners.filter(({ gap }) => gap === least.gap)
  const numbers = best.map(({ corner }) => corner).toSorted((one, other) => one - other)
  const corners = list(numbers.map((corner) => `T${corner}`))
  return {
    head: told.headOf(
      say(texts.losesLeast, { corners, gap: least.gap, track: told.track, day: told.day }),
    ),
    facts: [say(texts.losesMostIn, most)],
  }
}

/** The corners that cost most, with the rider's note on the first, or on all of them in one sector. Undefined if no recording tells. */
export async function lossesAt(
  records: RiderRecords,
  formatter: Formatter,
  lost: Lost,
  text: Texts = texts.losesMost,
): Promise<Answer | undefined> {
  const { say } = formatter
  const told = await lossesIn(records, formatter, lost)
  const [most, ...others] = told?.corners ?? []
  if (!told || !most) return undefined
  const next = others.slice(0, 2)
  const notes = records.cornerNotes(lost.trackId)
  const noted = (lost.sector ? [most, ...next] : [most]).flatMap(({ corner }) => {
    const note = notes.find(({ cornerNumber }) => cornerNumber === corner)
    return note ? cornerText(note, corner, formatter) : []
  })
  const also = next.map((one) => say(texts.losesAlso, one))
  return {
    head: told.headOf(say(text, { ...most, track: told.track, day: told.day })),
    facts: lost.sector ? [...noted, ...also] : [...also, ...noted],
    next: say(trackTexts.workOn, { corner: `T${most.corner}` }),
  }
}
