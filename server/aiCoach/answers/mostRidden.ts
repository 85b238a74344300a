import { amountTexts as texts } from './amountTexts'
import { type FigureAnswering, ofRides, whereText } from './figureAnswers'
import { figureTexts } from './figureTexts'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import { groupsOf } from './sessionFigures'
import { allMeant, amountRows, groupingOf, groupings } from './rideGroups'
import { sumOf, teamRacesText } from './rideSums'
import { type Ride, stintsOf } from './rides'

/** The first line names the amounts of up to so many things. */
const mostInHead = 3

type Sum = ReturnType<typeof sumOf>

/** "On how many days", "how many kilometres": what is ranked by, with its text. Without any, it is laps. */
function measureOf({ said }: Scope, grouping: ReturnType<typeof groupingOf>) {
  const isOfSession = grouping === groupings.session
  if (said.has('lap')) return measures.laps
  if (said.has('km')) return measures.distance
  if (said.has('session') && !isOfSession) return measures.sessions
  // "days at the track" are events, too
  return (said.has('day') || said.has('event')) && !isOfSession && grouping !== groupings.day
    ? measures.days
    : measures.laps
}

const measures = {
  laps: {
    amountIn: ({ laps }: Sum) => laps,
    textOf: ({ laps }: Sum, { say }: Formatter) => say(texts.onlyLaps, { amount: laps }),
  },
  days: {
    amountIn: ({ days }: Sum) => days,
    textOf: ({ days }: Sum, { say }: Formatter) => say(texts.onlyDays, { amount: days }),
  },
  distance: {
    amountIn: ({ metres }: Sum) => metres,
    textOf: ({ distance }: Sum) => distance,
  },
  sessions: {
    amountIn: ({ sessions }: Sum) => sessions,
    textOf: ({ sessions }: Sum, { say }: Formatter) => say(texts.sessions, { sessions }),
  },
}

/** The track, motorcycle, month, day or session with the most riding, or with the least. */
export const mostRidden = ofRides((records, formatter, scope) => {
  const { say, list } = formatter
  const grouping = groupingOf(scope)
  const isLeast = scope.nuances.has('least')
  const measure = measureOf(scope, grouping)
  const { amountIn, textOf } = measure
  const rides: Ride[] = allMeant(records, scope)
  // the longest session is one stint of a race, and not all that the rider rode in it
  const ridden =
    grouping === groupings.session
      ? rides.flatMap(stintsOf).filter(({ numberOfLaps }) => numberOfLaps > 0)
      : rides
  const groups = [...groupsOf(ridden, (one) => grouping.keyOf(one, records)).values()]
    .map((group) => ({ group, sum: sumOf(group, formatter) }))
    .sort(
      (one, other) =>
        (isLeast ? -1 : 1) *
        (amountIn(other.sum) - amountIn(one.sum) || other.sum.laps - one.sum.laps),
    )
  const [top] = groups
  if (!top) return { head: say(figureTexts.noSessions, { where: whereText(scope, formatter) }) }
  const equal = groups.filter(({ sum }) => amountIn(sum) === amountIn(top.sum))
  // two stints of one race have one name
  const names = new Set(equal.map(({ group }) => grouping.nameOf(group[0]!, records, formatter)))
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
      : names.size > 1
        ? say(texts.equal, {
            names: list([...names]),
            amount: textOf(top.sum, formatter),
          })
        : say(isLeast ? grouping.least : grouping.most, {
            name: grouping.nameOf(top.group[0]!, records, formatter),
            // the other amounts don't tell how many sessions there were
            amount: [
              measure === measures.sessions && textOf(top.sum, formatter),
              say(grouping.amount, top.sum),
            ]
              .filter(Boolean)
              .join(', '),
          }),
    facts: [!isForEach && names.size === 1 && teamRacesText(top.group, formatter)],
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
