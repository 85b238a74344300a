/** The best lap of a day at a track. */

import type { Answer } from '../answer'
import { capitalized, type Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { ofRides, whereText } from './figureAnswers'
import { amountTexts } from './amountTexts'
import { figureTexts, partTexts } from './figureTexts'
import { lapTexts as texts } from './lapTexts'
import { ridesOfDay } from './partOfDay'
import { sumOf } from './rideSums'
import { isForTeam, type Ride } from './rides'
import { byPace, quickest } from './sessionFigures'
import { figuresInRace } from './teamLaps'

/** Of all rides of a day that are given; `part` is the weather or the time to which they are restricted. */
export function lapOfRides(rides: Ride[], formatter: Formatter, part?: string): Answer {
  const { say, lap, day } = formatter
  const [{ track, day: ridden }] = rides as [Ride, ...Ride[]] // a day was ridden
  const where = [track.name, day(ridden), part].filter(Boolean).join(', ')
  const best = quickest(rides)
  if (!best) return { head: say(figureTexts.noTimes, { where }) }
  return {
    head: isForTeam(best)
      ? say(texts.bestInTeamRace, { where: track.name, ...figuresInRace(best, formatter) })
      : say(texts.bestOfSession, { where, lap: lap(best.bestLapTime) }),
    facts: [
      // the best lap of a race day may be that of the qualifying
      ...byPace(rides)
        .filter(({ type }) => type === 'race' && best.type !== 'race')
        .map((race) => `${capitalized(say(partTexts.race))}: ${lap(race.bestLapTime)}`),
      say(amountTexts.ridden, { where, ...sumOf(rides, formatter) }),
    ],
  }
}

/** Of the last day at the track that a question is about, in the weather that it names. */
export const lapOfVisit = ofRides((records: RiderRecords, formatter, scope) => {
  const { sky, said, sessions } = scope
  const [latest] = sessions
  const rides = latest
    ? ridesOfDay(records.rides(), latest).filter(
        (ride) => !sky || (ride.isWet === said.has('wet') && !isForTeam(ride)),
      )
    : []
  return rides.length
    ? lapOfRides(rides, formatter, sky)
    : { head: formatter.say(figureTexts.noSessions, { where: whereText(scope, formatter) }) }
})
