/** The hottest or the coldest day that was ridden. */

import { words } from './answerParts'
import { amountTexts as texts } from './amountTexts'
import { type FigureAnswering, ofRides, whereText } from './figureAnswers'
import { figureTexts } from './figureTexts'
import { plainly } from '../formatter'
import type { Scope } from '../questions/scope'
import { groupsOf, quickest } from './sessionFigures'
import { weather } from './weatherAnswers'

/** So many days the table lists. */
const mostDays = 5

/** "Will it be colder tomorrow than today?" asks about no ride. */
const isAhead = ({ said, nuances }: Scope) =>
  said.has('tomorrow') || said.has('dayAfterTomorrow') || nuances.has('ahead')

export const extremeRide: FigureAnswering = (records, formatter, scope) =>
  (isAhead(scope) ? weather : extremeDay)(records, formatter, scope)

const extremeDay = ofRides((records, formatter, scope) => {
  const { say, day, lap, temperature } = formatter
  const isCold = scope.nuances.has('coldest')
  // asked about one session, the hottest day is still one of all
  const rides = scope.category === 'session' ? records.rides() : scope.sessions
  const sorted = rides
    .flatMap((ride) => (ride.airTemperature === null ? [] : [{ ride, air: ride.airTemperature }]))
    .toSorted((one, other) => (isCold ? 1 : -1) * (one.air - other.air))
  // one day may have two tracks
  const days = [...groupsOf(sorted, ({ ride }) => `${ride.day} ${ride.trackId}`).values()].slice(
    0,
    mostDays,
  )
  const [top] = days[0] ?? []
  if (!top) return { head: say(figureTexts.noWeather, { event: whereText(scope, formatter) }) }
  const isForTime = scope.said.has('time') || scope.said.has('lap')
  const best = isForTime && quickest((days[0] ?? []).map(({ ride }) => ride))
  return {
    head: say(isCold ? texts.coldest : texts.hottest, {
      where: `${top.ride.track.name}, ${day(top.ride.day)}`,
      air: [temperature(top.air), ...(best ? [lap(best.bestLapTime)] : [])].join(', '),
    }),
    rows: [
      [words.day, words.air, words.best].map((word) => say(word)),
      ...days.map((group) => {
        const [{ ride, air }] = group as [(typeof group)[number]] // no group is empty
        const best = quickest(group.map((one) => one.ride))
        return [
          plainly(`${day(ride.day)}, ${ride.track.name}`),
          temperature(air),
          best ? lap(best.bestLapTime) : '–',
        ]
      }),
    ],
  }
})
