import { whereText, withRides } from './figureAnswers'
import { figureTexts } from './figureTexts'
import type { Formatter } from '../formatter'
import { lapTexts as texts } from './lapTexts'
import { recordingsIn } from './recordingAnswers'
import { isForTeam } from './rides'
import { quickest } from './sessionFigures'
import { figuresInRace } from './teamLaps'
import type { RiderRecords } from '../riderRecords'
import type { Scope } from '../questions/scope'

/** Where no session has times, a recording may have them. */
export function noTimes(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say, lap, day } = formatter
  const where = whereText(scope, formatter)
  const raced = quickest(withRides(records, formatter, scope).sessions.filter(isForTeam))
  if (raced)
    return { head: say(texts.bestInTeamRace, { where, ...figuresInRace(raced, formatter) }) }
  const [recorded] = recordingsIn(records, formatter, scope)
    .filter(({ bestLapTimeMs }) => bestLapTimeMs)
    .sort((one, other) => one.bestLapTimeMs! - other.bestLapTimeMs!)
  return recorded?.bestLapTimeMs
    ? {
        head: say(texts.recordedOnly, {
          where,
          lap: lap(recorded.bestLapTimeMs),
          day: day(recorded.day),
        }),
        facts: [say(texts.noSession)],
      }
    : { head: say(figureTexts.noTimes, { where }), next: say(figureTexts.enterSession) }
}
