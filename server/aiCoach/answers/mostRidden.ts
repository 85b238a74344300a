import { amountTexts as texts } from './amountTexts'
import { type FigureAnswering, ofRides, whereText } from './figureAnswers'
import { figureTexts } from './figureTexts'
import type { Scope } from '../questions/scope'
import { groupsOf } from './sessionFigures'
import { allMeant, amountRows, groupingOf, groupings } from './rideGroups'
import { sumOf, teamRacesText } from './rideSums'

/** The first line names the amounts of up to so many things. */
const mostInHead = 3

/** The track, motorcycle, month, day or session with the most riding, or with the least. */
export const mostRidden = ofRides((records, formatter, scope) => {
  const { say } = formatter
  const grouping = groupingOf(scope)
  const isLeast = scope.nuances.has('least')
  const groups = [
    ...groupsOf(allMeant(records, scope), (one) => grouping.keyOf(one, records)).values(),
  ]
    .map((group) => ({ group, sum: sumOf(group, formatter) }))
    .sort((one, other) => (isLeast ? -1 : 1) * (other.sum.laps - one.sum.laps))
  const [top] = groups
  if (!top) return { head: say(figureTexts.noSessions, { where: whereText(scope, formatter) }) }
  const isOfThing = [groupings.track, groupings.bike, groupings.setup].some(
    (one) => one === grouping,
  )
  const isForEach = isOfThing && scope.nuances.has('forEach') && groups.length <= mostInHead
  const amounts = groups.map(
    ({ group, sum }) =>
      `${grouping.nameOf(group[0]!, records, formatter)}: ${say(scope.places.length > 1 ? grouping.amount : texts.laps, sum)}`,
  )
  return {
    head: isForEach
      ? say(texts.ofEach, { amounts: amounts.join('; ') })
      : say(isLeast ? grouping.least : grouping.most, {
          name: grouping.nameOf(top.group[0]!, records, formatter),
          amount: say(grouping.amount, top.sum),
        }),
    facts: [!isForEach && teamRacesText(top.group, formatter)],
    rows:
      groups.length > 1
        ? amountRows(
            groups.slice(0, 6).map(({ group }) => group),
            grouping,
            records,
            formatter,
          )
        : [],
  }
})

/** "Was I more often in Brno or in Poznań?" */
export const riddenAtEach: FigureAnswering = async (records, formatter, scope) => {
  const ofTracks: Scope = {
    ...scope,
    said: new Set([...scope.said, 'track']),
    nuances: new Set([...scope.nuances, 'forEach']),
  }
  const told = await mostRidden(records, formatter, ofTracks)
  const { sessions, whenever } = scope.withRecordings()
  if (sessions.length || !whenever.length || !scope.past) return told
  // "and the year before?", "where most?": nothing was ridden that year
  const ever = { sessions: whenever, whenever, name: '' }
  const all = await mostRidden(records, formatter, {
    ...ofTracks,
    ...ever,
    past: undefined,
    times: [],
    withRecordings: () => ever,
  })
  return { ...all, head: `${told.head} ${all.head}` }
}
