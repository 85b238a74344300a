/** At which track the rider's laps are most even. */

import { words } from './answerParts'
import { ofSessions } from './figureAnswers'
import { plainly } from '../formatter'
import { progressTexts as texts } from './progressTexts'
import { groupsOf, mean, readLaps } from './sessionFigures'
import { noLaps, sessionsWithLaps } from './singleLaps'

/** Fewer laps don't show how even a session was. */
const leastLaps = 4

/** The tracks by how much the clean laps of a session vary there, as shares of the lap time. */
export const evenTracks = ofSessions((records, formatter, scope) => {
  const { say, percent } = formatter
  const { said, nuances, home, sessions, past, sky } = scope
  // "which track", asked on the page of one, means all
  const all = home
    ? records
        .sessions()
        .filter(({ day }) => !past || (day >= past.from && day <= past.to))
        .filter(({ isWet }) => !sky || isWet === said.has('wet'))
    : sessions
  const measured = [...groupsOf(all, ({ trackId }) => trackId).values()].flatMap((there) => {
    const variations = sessionsWithLaps(records, { ...scope, sessions: there }).flatMap(
      ({ laps }) => {
        const read = readLaps(laps)
        return read && read.clean >= leastLaps ? read.variation : []
      },
    )
    return variations.length
      ? [{ track: there[0]!.track.name, variation: mean(variations), count: variations.length }]
      : []
  })
  const isLeast = nuances.has('least') || said.has('worst')
  const sorted = measured.toSorted(
    (one, other) => (one.variation - other.variation) * (isLeast ? -1 : 1),
  )
  const [first] = sorted
  if (!first) return noLaps(scope, formatter)
  return {
    head: say(isLeast ? texts.leastEvenTrack : texts.mostEvenTrack, {
      track: first.track,
      share: percent(first.variation, 2),
    }),
    rows: [
      [words.track, texts.spread, words.sessions].map((word) => say(word)),
      ...sorted.map(({ track, variation, count }) => [
        plainly(track),
        percent(variation, 2),
        String(count),
      ]),
    ],
  }
})
