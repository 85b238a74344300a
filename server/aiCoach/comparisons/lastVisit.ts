/** "How does today compare to my last visit here?", asked about an event, and "on consistency?" after it. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { comparedFigure } from '../answers/comparedFigures'
import { isForTeam, type Ride } from '../answers/rides'
import { comparesHeat, warmerThan } from '../answers/warmerThan'
import { quickerText } from '../answers/comparedTimes'
import { isTimed, quickest } from '../answers/sessionFigures'
import { capitalized } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { namesOnly } from '../questions/namesOnly'
import type { Scope } from '../questions/scope'
import { askedBefore } from '../questions/toldBefore'
import { beside, type Nuance, type Topic } from '../questions/topics'
import type { Comparison } from './comparisonAsked'

/**
 * Tells how an event compares with the latest earlier riding day at the same track, and answers
 * short questions that follow on from it. The page's event and track come from the scope, and
 * sidesOf picks from the rides the best lap of the event, that of the earlier day and that of the
 * latest day without the team. lastVisit words the gap in lap time, heatSinceVisit hands the
 * earlier day to warmerThan, and paceInSuchHeat gives the lap times of the days that heat question
 * was about. evennessSinceVisit takes the scope of the question before and asks it again about
 * consistency. An answerTo that finds a side missing returns undefined instead of a function.
 */
const texts = {
  quicker: {
    en: '{gap} quicker than on your last visit: best lap {lap} ({now}) against {past} ({earlier}).',
    pl: 'O {gap} szybciej niż podczas poprzedniej wizyty: najlepsze okrążenie {lap} ({now}) wobec {past} ({earlier}).',
    de: '{gap} schneller als beim letzten Besuch: beste Runde {lap} ({now}) gegen {past} ({earlier}).',
    es: '{gap} más rápido que en tu última visita: mejor vuelta {lap} ({now}) frente a {past} ({earlier}).',
  },
  slower: {
    en: '{gap} slower than on your last visit: best lap {lap} ({now}) against {past} ({earlier}).',
    pl: 'O {gap} wolniej niż podczas poprzedniej wizyty: najlepsze okrążenie {lap} ({now}) wobec {past} ({earlier}).',
    de: '{gap} langsamer als beim letzten Besuch: beste Runde {lap} ({now}) gegen {past} ({earlier}).',
    es: '{gap} más lento que en tu última visita: mejor vuelta {lap} ({now}) frente a {past} ({earlier}).',
  },
  lastOwn: {
    en: 'Your last ride there without the team: {lap} ({day})',
    pl: 'Ostatnia jazda tam bez zespołu: {lap} ({day})',
    de: 'Deine letzte Fahrt dort ohne das Team: {lap} ({day})',
    es: 'Tu última rodada allí sin el equipo: {lap} ({day})',
  },
} satisfies Record<string, Texts>

/**
 * One line for each language, spelled without accents (gegenuber, wzgledem), so the text tested
 * has to be in that plain form too.
 */
const comparing = anyOf([
  'compar\\w*|against|versus|vs|stack up|measure up',
  'vergleich\\w*|verglichen|gegenuber|gegen',
  'porown\\w*|wypad\\w+|wobec|wzgledem',
  'compar\\w*|respecto|frente',
])
/**
 * Topics that may be named along with the comparison while it is still about lap times; namesOnly
 * checks the question against them.
 */
const ofPace: Topic[] = beside(
  'rode ride progress faster fast compare here today track lap time session event visit last day which',
)

/** The best lap of the event, and that of the latest day at its track before it. */
function sidesOf(rides: Ride[], { id, home }: Scope) {
  // Rides without a lap time go first, as both sides are told by their best laps.
  const there = rides.filter(({ trackId }) => trackId === home?.id).filter(isTimed)
  const now = quickest(there.filter(({ eventId }) => eventId === id))
  // Laps are compared like with like: a wet best lap looks for wet rides before it, a dry one for
  // dry rides. An event without a timed ride has no now, which leaves this list empty and both
  // earlier sides undefined.
  const earlier = there.filter(({ day, isWet }) => now && day < now.day && isWet === now.isWet)
  // Takes the day of the first ride in the list as the latest one, so it relies on the rides
  // coming newest first. Of several sessions on that day the quickest counts.
  const bestOf = (some: Ride[]) => quickest(some.filter(({ day }) => day === some[0]?.day))
  const own = earlier.filter((ride) => !isForTeam(ride))
  // own is looked up apart from before, since the latest day without the team can lie further back
  // than the last visit.
  return { now, before: bestOf(earlier), own: bestOf(own) }
}

/**
 * Also true if no time is named at all, as every() holds for an empty list. A named time has to
 * start today, so that "today" passes and "in May" does not.
 */
const isOfVisit = ({ category, isToLastVisit, times, nuances }: Scope, today: string) =>
  category === 'event' &&
  isToLastVisit &&
  !nuances.has('moreOrLess') &&
  times.every(({ from }) => from === today)

export const lastVisit: Comparison = {
  // Words like "against" are enough here; answerTo does the narrowing by page, times and topics.
  isMeant: (text) => comparing.test(text),
  answerTo({ records, formatter, scope }) {
    const { said, nuances } = scope
    // Questions that ask for quicker, slower or a count are not answered here, though they may
    // name the last visit.
    const isPace = nuances.has('quicker') || nuances.has('slower') || said.has('count')
    if (!isOfVisit(scope, records.today) || isPace || !namesOnly(said, ofPace)) return undefined
    const { now, before, own } = sidesOf(records.rides(), scope)
    if (!now || !before) return undefined
    const { say, lap, seconds, day } = formatter
    // Above zero means slower: 107200 ms now against 106000 ms then gives 1200 and the slower
    // text.
    const gapMs = now.bestLapTime - before.bestLapTime
    // Found only if the earlier lap was ridden for the team; the race is then named in front of
    // its day.
    const race = records.rides().find((ride) => ride.id === before.id && isForTeam(ride))
    // The fact about the last ride without the team is left out if that ride is the one the head
    // already compares with.
    return () => ({
      head: capitalized(
        say(gapMs > 0 ? texts.slower : texts.quicker, {
          gap: seconds(gapMs),
          lap: lap(now.bestLapTime),
          now: day(now.day),
          past: lap(before.bestLapTime),
          earlier: [race?.teamRace, day(before.day)].filter(Boolean).join(', '),
        }),
      ),
      facts: [
        own &&
          own !== before &&
          say(texts.lastOwn, { lap: lap(own.bestLapTime), day: day(own.day) }),
      ],
    })
  },
}

const thanLastTime = anyOf([
  '(than|compared (to|with)) (on |at )?(my |the )?last (time|visit)',
  '(als|wie) (beim )?(letzten?s?) (mal|besuch)',
  '(niz|od) (ostatnio|poprzednio|ostatnim razem|poprzednim razem)',
  'que la (ultima|otra) (vez|visita)',
])

/** "Is it colder than last time?" */
export const heatSinceVisit: Comparison = {
  isMeant: (text) => comparesHeat(text) && thanLastTime.test(text),
  answerTo({ records, formatter, category, scope }, text) {
    const earlier = category === 'event' ? sidesOf(records.rides(), scope).own : undefined
    if (!earlier) return undefined
    // A range of one day takes the place of the times in the scope, so that warmerThan compares
    // with that day.
    const times = [{ from: earlier.day, to: earlier.day }]
    const told = warmerThan(records, formatter, { ...scope, times }, text)
    return told && (() => told)
  },
}

const costTime = anyOf([
  '(cost|costing|lost?|losing) (me )?(any |some |much )?time',
  '(mich )?(\\w+ )?zeit gekostet',
  'kosztowalo (mnie )?(\\w+ )?czas\\w*',
  '(me )?(costo|ha costado) (\\w+ )?tiempo',
])

/** "Is it colder than last time?", "did that cost me time?" is told by the lap times of both days. */
export const paceInSuchHeat: Comparison = {
  isMeant: (text) => costTime.test(text),
  isFollowUp: true,
  answerTo({ records, formatter, category, scope, before }) {
    // The ! takes for granted that a message came before this one, which is what isFollowUp is set
    // for.
    const last = plain(before.at(-1)!)
    const isOfHeat = category === 'event' && comparesHeat(last) && thanLastTime.test(last)
    // If the message before was not the heat question, the empty object leaves both sides
    // undefined and no answer is given.
    const { now, own } = isOfHeat ? sidesOf(records.rides(), scope) : {}
    return now && own && (() => ({ head: quickerText([now, own], formatter, true) }))
  },
}

const evenness = anyOf([
  'consisten\\w*|even(ness)?|stead\\w+',
  'konstan\\w+|gleichmass\\w*',
  'rown\\w+|regularn\\w+|powtarzaln\\w+',
  'regular\\w*|constan\\w+|parej[oa]',
])
/**
 * "On consistency?" has two words. A message of seven or more is taken as a question of its own,
 * even with such a word in it.
 */
const mostWords = 6

export const evennessSinceVisit: Comparison = {
  isMeant: (text) => evenness.test(text) && text.split(' ').length <= mostWords,
  isFollowUp: true,
  answerTo(talk) {
    const { records, formatter, scope, before } = talk
    const told = askedBefore(talk, before)?.scope
    // The earlier question must have been about the last visit, and the new message must not name
    // a time, which would ask for another comparison.
    if (!told || !isOfVisit(told, records.today) || scope.times.length) return undefined
    // Keeps the rest of the earlier scope but replaces what it asked about: the times are cleared,
    // and the topic and nuance become "more consistent than".
    const compared = comparedFigure(records, formatter, {
      ...told,
      times: [],
      past: undefined,
      compared: undefined,
      said: new Set<Topic>(['consistent']),
      nuances: new Set<Nuance>(['moreThan']),
    })
    return compared && (() => compared)
  },
}
