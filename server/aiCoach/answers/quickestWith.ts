/*
 * Answers with which motorcycle, setup or tires the rider had the best lap, as one sentence plus a
 * table of the best per thing. Questions that really mean something else, such as compared times,
 * the most ridden motorcycle or what was fitted on a certain ride, are handed to other answers
 * first, and the first of them that returns something wins. What remains is narrowed step by step:
 * to the rides in question, to the track with the most of them, to its quickest ride, and to the
 * rides there in the same weather. Since the rides stay ordered by pace, the first of a group is
 * its best.
 */
import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { mostRidden } from './mostRidden'
import { words } from './answerParts'
import { comparedTimes } from './comparedTimes'
import { comparisonTexts as texts } from './comparisonTexts'
import { type FigureAnswering, ofRides, whereText } from './figureAnswers'
import { garageTexts } from './garageTexts'
import { noTimes, thingsWithoutTimes } from './noTimes'
import { equipmentRidden, riddenForBest, tiresAsked } from './riddenWith'
import { isForTeam, type Ride } from './rides'
import { ridesMeant } from './ridesMeant'
import { asSentence, plainly, type Formatter } from '../formatter'
import { equipmentOf } from './equipment'
import type { RiderRecords } from '../riderRecords'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import { byPace, groupsOf, isTimed, quickest } from './sessionFigures'
import { figuresInRace, withBestsOfTeam } from './teamLaps'

type Thing = 'bike' | 'setup' | 'tires'
/**
 * The topic that stands for each thing; it is added to what was said before other answers are
 * asked.
 */
const topicOf = { bike: 'bike', setup: 'setup', tires: 'tire' } as const satisfies Record<
  Thing,
  Topic
>

const gapText: Texts = {
  en: '{track}: {gap} between {thing} ({lap}) and {other} ({past}).',
  pl: '{track}: {gap} między {thing} ({lap}) a {other} ({past}).',
  de: '{track}: {gap} zwischen {thing} ({lap}) und {other} ({past}).',
  es: '{track}: {gap} entre {thing} ({lap}) y {other} ({past}).',
}

/**
 * Any of these topics makes a question one about pace, which rules out the answers about mere use.
 */
export const paceTopics: Topic[] = ['best', 'fast', 'faster', 'record', 'progress', 'time', 'worst']

/** "Which tires did I ride here?" asks for all of them, the last ones first. */
function tiresUsed(records: RiderRecords, formatter: Formatter, scope: Scope): Answer {
  const pairs = scope.sessions.map((ride) => formatter.list(equipmentOf(records, ride).tires))
  // Sets of tires are compared as text, so that the same pair on several rides is told once; rides
  // without tires give an empty text and drop out.
  const used = [...new Set(pairs)].filter(Boolean).map(plainly)
  const where = plainly(whereText(scope, formatter))
  return used.length
    ? { head: `${where}: ${used.join('; ')}.` }
    : { head: formatter.say(garageTexts.noneFitted, { bike: whereText(scope, formatter) }) }
}

/** With which motorcycle, setup or tires the rider was quickest, at one track in the same weather. */
export const quickestWith = (thing: Thing): FigureAnswering =>
  ofRides((records, formatter, scope) => {
    const { say, lap, day, list } = formatter
    const { category, sessions, place, said, past } = scope
    // "Which" asks for a thing, even next to "than", so that such a question isn't taken for a
    // comparison of times.
    const isOfTimes = scope.nuances.has('than') && !said.has('which')
    const ofTimes = isOfTimes && comparedTimes(records, formatter, scope)
    if (ofTimes) return ofTimes
    // "which motorcycle did I use most?" doesn't ask for the quickest
    const isPace = paceTopics.some((topic) => said.has(topic))
    if (thing === 'bike' && !isPace && said.has('most'))
      return mostRidden(records, formatter, scope)
    // Passes a copy with the topic of the thing added, as the question may not have said it; the
    // scope itself stays unchanged for the steps below.
    const forOwnBest = riddenForBest(records, formatter, {
      ...scope,
      said: new Set([...said, topicOf[thing]]),
    })
    if (forOwnBest) return forOwnBest
    // "which tires did I use last time?" asks for all of them
    const rides = isPace ? [] : ridesMeant(records, formatter, { id: '', scope })
    // For a question about pace the list is empty, so that equipmentRidden gets no ride to tell
    // of.
    const used = equipmentRidden(records, formatter, {
      rides,
      said: new Set([...said, topicOf[thing]]),
    })
    if (used) return used
    // The scope names the kinds differently from Thing: "bike" is "motorcycle" there. If the
    // question is about that very kind, its sessions cover just the one named, so that the rides
    // are read anew from the records to let the others compete.
    const kind = ({ bike: 'motorcycle', setup: 'setup', tires: 'tire' } as const)[thing]
    // "quicker on this one than on the other?" is about both
    const isOwn = kind === category || !!scope.named[kind]
    // asked about one setup, "which setup" still means all of them
    const all =
      isOwn || category === 'session'
        ? records
            .rides()
            .filter(({ trackId }) => !place || trackId === place.id)
            .filter((one) => !past || (one.day >= past.from && one.day <= past.to))
            .filter(({ isWet }) => said.has('wet') === said.has('dry') || isWet === said.has('wet'))
        : sessions
    if (thing === 'tires' && !isPace && !said.has('compare') && all.length)
      return tiresUsed(records, formatter, { ...scope, sessions: all })
    // An empty name means that the thing isn't known, and the filters below rely on that. A lent
    // motorcycle goes before the one in the records.
    const nameOf = (ride: Ride) => {
      const name =
        thing === 'tires' ? tiresAsked(records, ride, said) : equipmentOf(records, ride)[thing]
      if (thing === 'bike' && ride.lentMotorcycle) return ride.lentMotorcycle
      return Array.isArray(name) ? list(name) : (name ?? '')
    }
    // of a race for the team, at most the motorcycle is known
    const entered = all.filter((ride) => !isForTeam(ride) || nameOf(ride))
    // The track with the most rides wins, not the one with the shortest lap: with five rides at
    // one and three at another, the first is told. Lap times of different tracks couldn't be
    // compared.
    const tracks = [...groupsOf(byPace(entered), ({ trackId }) => trackId).values()].sort(
      (one, other) => other.length - one.length,
    )
    const [there] = tracks
    const best = there?.[0]
    // Without a best ride, a time can only come from a race for the team whose thing isn't known,
    // as those were left out above. That ride is then told by itself.
    const raced = best ? undefined : quickest(all)
    if (raced)
      return equipmentRidden(records, formatter, {
        rides: [raced],
        said: new Set([topicOf[thing]]),
      })!
    if (!best) return noTimes(records, formatter, scope)
    const known = { track: best.track.name, lap: lap(best.bestLapTime), day: day(best.day) }
    const inSameWeather = ({ trackId, isWet }: Session) =>
      trackId === best.trackId && isWet === best.isWet
    // nobody notes the weather of a race for the team
    const isUnknown = (one: Session) => one.trackId === best.trackId && isForTeam(one)
    // Keeps the order by pace, so that the first ride of each group is its best and the first
    // group is that of the best ride, if that has a name.
    const named = there.filter((one) => inSameWeather(one) && nameOf(one))
    const groups = [...groupsOf(named, nameOf)]
    const rows: Answer['rows'] = [
      [texts.thing, words.best, words.day].map((word) => say(word)),
      ...groups.map(([name, [first]]) => [plainly(name), lap(first!.bestLapTime), day(first!.day)]),
    ]
    if (!nameOf(best)) return { head: say(texts.notNamed, known), rows }
    // "quicker on the one than on the other?"
    const isNamed = thing === 'bike' ? isOwn : !!scope.named[kind] && category === 'track'
    const isOfTwo = isNamed && isPace && !said.has('best')
    const untimed =
      isOfTwo && thingsWithoutTimes(records, formatter, { thing, rides: all, best, scope })
    // Searches all rides again, including the races left out for want of a name, so that a quicker
    // lap in one of them isn't passed over. The best ride is among them, hence the assertion.
    const ever = quickest(all.filter(({ trackId }) => trackId === best.trackId))!
    const isRaceUnnamed = isForTeam(ever) && !nameOf(ever)
    // If such a race holds the quickest lap, it is told first, followed by the best ride whose
    // thing is known.
    const told = isRaceUnnamed
      ? [
          say(texts.raceNotNamed, { ...figuresInRace(ever, formatter), track: known.track }),
          say(texts.bestNamed, { ...known, thing: nameOf(best) }),
        ].join(' ')
      : withBestsOfTeam(say(texts.bestWith, { ...known, thing: nameOf(best) }), [ever], formatter)
    // other days than those in question count too
    const isOnly = records
      .rides()
      .filter((one) => isTimed(one) && (inSameWeather(one) || isUnknown(one)))
      .every((one) => nameOf(one) === nameOf(best))
    // "am I really quicker with this one?" is no comparison then
    const only = isOnly && !untimed && asSentence(say(texts.onlyThing))
    // Decides where the remark about the only thing goes: into the head for a comparing question,
    // which it answers, otherwise among the facts.
    const isCompared = scope.nuances.has('quicker') || scope.nuances.has('than')
    const [first, second] = groups
    // "by how much?"
    if (said.has('count') && first && second)
      return {
        head: say(gapText, {
          track: best.track.name,
          thing: first[0],
          lap: known.lap,
          other: second[0],
          past: lap(second[1][0]!.bestLapTime),
          gap: formatter.seconds(second[1][0]!.bestLapTime - best.bestLapTime),
        }),
        rows: groups.length > 2 ? rows : [],
      }
    // A table with a single group would only repeat the head, so that it is left out.
    return {
      head: [untimed, told, isCompared && only].filter(Boolean).join(' '),
      facts: [!isCompared && isOnly && say(texts.onlyThing)],
      rows: groups.length > 1 ? rows : [],
    }
  })
