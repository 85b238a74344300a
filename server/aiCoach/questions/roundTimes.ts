/** "He did a 6 flat" leaves out the minutes, which everybody at the track knows. */

import type { CoachQuestion } from '../answers/answerParts'
import { quickest } from '../answers/sessionFigures'
import type { RiderRecords } from '../riderRecords'
import { namesOf } from './namedRecords'
import { parseQuestion } from './parsedQuestion'
import { homeOf } from './scope'

/** Only the seconds, and that they are round; in front of them no minutes. */
const rounds = [
  /(?<![\d:.,])(?<seconds>\d{1,2})(?:\.0)?[ -](?:flat|dead|bang on|straight)(?!\p{L})/giu,
  /(?<!\p{L})(?:glatte|runde|genaue?)[nr]? (?<seconds>\d{1,2})er(?!\p{L})/giu,
  /(?<![\d:.,])(?<seconds>\d{1,2})er (?:glatt|rund)(?!\p{L})/giu,
  /(?<!\p{L})(?:r[oó]wn[ea]|r[oó]wniutk[ie]+) (?<seconds>\d{1,2})(?![\d:.,]*\d| *(?:km|z[lł]|bar|min|okr|dni|sesj))/giu,
  /(?<!\p{L})un (?<seconds>\d{1,2}) (?:clavad[oa]|clavao|pelad[oa]|pelao|justo|raso|redondo)(?!\p{L})/giu,
]

const minuteMs = 60_000

/** Writes such times out with the minutes that are closest to the rider's own best lap there. */
export function spellRoundTimes(
  records: RiderRecords,
  { category, id }: Pick<CoachQuestion, 'category' | 'id'>,
  text: string,
) {
  if (!rounds.some((round) => text.search(round) >= 0) || !records.sees('sessions')) return text
  const rides = records.rides().filter(({ isWet }) => !isWet)
  const trackId =
    parseQuestion(namesOf(records), text).named.place?.id ??
    homeOf(records, category, id)?.id ??
    rides[0]?.trackId
  const best = quickest(rides.filter((ride) => ride.trackId === trackId))
  if (!best) return text
  const written = (seconds: number) => {
    const minutes = Math.round((best.bestLapTime - seconds * 1000) / minuteMs)
    return `${minutes}:${String(seconds).padStart(2, '0')}`
  }
  return rounds.reduce(
    (said, round) =>
      said.replace(round, (whole, ...groups) => {
        const seconds = Number((groups.at(-1) as { seconds: string }).seconds) // each names this group
        return seconds < 60 ? written(seconds) : whole
      }),
    text,
  )
}
