/** The best lap of the last day at a track, or of a day there before it. */

import { type FigureAnswering, ofRides, whereText } from './figureAnswers'
import { capitalized } from '../formatter'
import { amountTexts } from './amountTexts'
import { figureTexts, partTexts } from './figureTexts'
import { lapTexts as texts } from './lapTexts'
import { sumOf } from './rideSums'
import { isForTeam } from './rides'
import { byPace, daysOf, quickest } from './sessionFigures'
import { figuresInRace } from './teamLaps'

/** In the weather that the question names, `back` is the number of visits between the last one and the one that is meant. */
export const lapOfVisit = (back: number): FigureAnswering =>
  ofRides((records, formatter, scope) => {
    const { say, lap, day } = formatter
    const { sky, said } = scope
    const [latest] = scope.sessions
    const there = records
      .rides()
      .filter((ride) => ride.trackId === latest?.trackId && ride.day <= latest.day)
      .filter((ride) => !sky || (ride.isWet === said.has('wet') && !isForTeam(ride)))
    const meant = daysOf(there).at(-1 - back)
    const rides = there.filter((ride) => ride.day === meant)
    const best = quickest(rides)
    if (!best)
      return {
        head: say(meant || !latest ? figureTexts.noTimes : figureTexts.noSessions, {
          where: latest
            ? [latest.track.name, meant && day(meant), sky].filter(Boolean).join(', ')
            : whereText(scope, formatter),
        }),
      }
    const where = [best.track.name, day(best.day), sky].filter(Boolean).join(', ')
    return {
      head: isForTeam(best)
        ? say(texts.bestInTeamRace, { where: best.track.name, ...figuresInRace(best, formatter) })
        : say(texts.bestOfSession, { where, lap: lap(best.bestLapTime) }),
      facts: [
        // the best lap of a race day may be that of the qualifying
        ...byPace(rides)
          .filter(({ type }) => type === 'race' && best.type !== 'race')
          .map((race) => `${capitalized(say(partTexts.race))}: ${lap(race.bestLapTime)}`),
        say(amountTexts.ridden, { where, ...sumOf(rides, formatter) }),
      ],
    }
  })
