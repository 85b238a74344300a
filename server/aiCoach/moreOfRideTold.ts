/**
 * Follow-ups about the very ride or day that was just told: what it was ridden on, how many laps it had, those of its first
 * session, and from which lap on it got slower.
 */

import { plain } from '../lib/plainText'
import { amountTexts } from './answers/amountTexts'
import { ridden } from './answers/amountAnswers'
import type { FigureAnswering } from './answers/figureAnswers'
import { slowerFrom } from './answers/slowerFrom'
import { whenRidden } from './answers/partOfDay'
import { equipmentRidden } from './answers/riddenWith'
import { isForTeam, type Ride } from './answers/rides'
import { sumOf } from './answers/rideSums'
import { isTimed } from './answers/sessionFigures'
import { daysTold } from './moreOfDays'
import { moreOfRidesBeside } from './moreOfRidesBeside'
import { anyOf } from './questions/askingHow'
import { namesOnly } from './questions/namesOnly'
import { askedLast, topicsOf } from './questions/parsedQuestion'
import { lastOfDay, sessionOrderIn } from './questions/sessionOrder'
import { askedBefore } from './questions/toldBefore'
import { beside, partsOf, type Topic } from './questions/topics'
import type { Talk } from './talk'

/** The only day that the last answer names. */
function dayTold(talk: Talk) {
  // An answer that names several days gives undefined, so that no follow-up is answered for a day
  // picked by chance.
  const [day, ...others] = daysTold(talk)
  return others.length ? undefined : day
}

/**
 * Used on both sides of a comparison, so a lap written 1:42,3 is found where the other side has
 * 1:42.3.
 */
const withPoints = (text: string) => text.replaceAll(',', '.')

/** The ride whose best lap the last answer told. */
function rideOfLapTold(talk: Talk): Ride | undefined {
  const line = withPoints(talk.told.at(-1) ?? '')
  // isTimed goes first, so no lap time is formatted for a ride without one. If two rides of the
  // day share the best lap, the earlier one in the list is taken.
  return dayTold(talk)?.rides.find(
    (ride) => isTimed(ride) && line.includes(withPoints(talk.formatter.lap(ride.bestLapTime))),
  )
}

const onWhat = anyOf([
  '^(and |so )?((on|with|in) )?(which|what) (\\w+ )?(tyres?|tires?|bike|motorcycle|setup|rubber)( (setup|was|were|is|that|it|this|i|on|did|have|had|use|with|run|running))*$',
  '^(und )?((mit|auf|an) )?(welche[mnrs]?|was fur) (reifen|gummis?|setup|motorrad|bike|mopp?ed)( (war|waren|das|ich|hatte|hab|habe|da|drauf|es))*$',
  '^(a |i )?((na|z) )?(jak|ktor)\\w+ (opon\\w*|gum\\w*|ustawieni\\w*|moto\\w*|setup\\w*)( (to|bylo|byly|mialem|mialam|wtedy|jechalam|jechalem))*$',
  '^(y )?((con|en) )?(que|q|cual(es)?) (neumaticos?|gomas?|ruedas?|moto|configuracion|setup|reglajes?)( (fue|era|eran|llevaba|tenia|iba|ahi))*$',
])

/** "In which session was I quickest?", "on which tires?" */
function usedOnIt(talk: Talk): FigureAnswering | undefined {
  const { records, formatter, category, question, now } = talk
  const isAsked = category !== 'session' && onWhat.test(plain(question.text).trim())
  // A place in the question means that it is not about the ride just told, so the answer is not
  // searched then.
  const ride = isAsked && !now.named.place ? rideOfLapTold(talk) : undefined
  const used = ride && equipmentRidden(records, formatter, { rides: [ride], said: topicsOf(now) })
  // The result is already there, so the function ignores its arguments. Without a result it has to
  // be undefined, or the attempts after this one would not get their turn.
  return used && (() => used)
}

const ofAmounts: Topic[] = beside('lap km session count howMuch ride rode amount')
/**
 * Words that ask for a total. "How many laps in total?" after the best day is not about that day,
 * so amountsThen leaves it alone.
 */
const ofAll = anyOf([
  'altogether|in total|overall|ever|so far|there|here|all|have i',
  'insgesamt|gesamt|uberhaupt|bisher|dort|hier|alle',
  'lacznie|w sumie|ogolem|dotad|tam|tu|tutaj|wszystkich',
  'en total|hasta ahora|alli|ahi|aqui|he|llevo',
])

const isOpen = ({ now }: Talk) =>
  !now.named.place && !now.words.some(({ topics }) => partsOf(topics).includes('time'))

/** "What was my best day?", "how many laps was that?" */
function amountsThen(talk: Talk): FigureAnswering | undefined {
  const { category, question, before, now, read, scopeOf } = talk
  const said = topicsOf(now)
  const isCount = said.has('count') && (said.has('lap') || said.has('session') || said.has('km'))
  const isAsked = isCount && namesOnly(said, ofAmounts) && !ofAll.test(plain(question.text))
  if (category !== 'progress' || !isAsked || !isOpen(talk)) return undefined
  const last = askedBefore(talk, before)
  // Just these two questions are answered with a day whose amounts can be meant. The best lap
  // counts if the day was asked for, not the lap alone.
  const isOfDay =
    last?.label === 'ridden_last' || (last?.label === 'best_lap' && last.scope.said.has('day'))
  const day = isOfDay ? dayTold(talk) : undefined
  if (!day) return undefined
  const place = { id: day.rides[0]!.trackId, name: day.where } // no day is without a ride
  // Turns year-month-day into day.month.year and reads it as if the rider had typed it, so the
  // date passes through the same parsing as in a real question.
  const dated = askedLast(read(day.from.split('-').toReversed().join('.')), now)
  const scope = scopeOf({ ...dated, named: { place } })
  return (records, formatter) => ridden(records, formatter, scope)
}

/**
 * "And in the first session?" has five words. Longer messages are likely to ask for something else
 * as well.
 */
const mostWords = 7

/** "How many laps did I do today?", "and in the first session?" */
function lapsOfOne(talk: Talk): FigureAnswering | undefined {
  const { category, question, before, now } = talk
  // Exactly one session has to be named: with none, number is undefined, and a second one lands in
  // `more` and rules the question out.
  const [number, ...more] = sessionOrderIn(plain(question.text))
  const isShort = plain(question.text).split(' ').length <= mostWords
  const isAsked = number !== undefined && !more.length && isShort && !now.named.place
  if (category === 'session' || !isAsked || !namesOnly(topicsOf(now), ofAmounts)) return undefined
  const last = askedBefore(talk, before)?.scope.said
  const isOfLaps = !!last?.has('count') && (last.has('lap') || last.has('km'))
  const rides = isOfLaps ? dayTold(talk)?.rides.filter((ride) => !isForTeam(ride)) : undefined
  // The number refers to the order of riding, so the rides are sorted by date first. Those for a
  // team were taken out before, so they do not shift the count.
  const inOrder = rides?.toSorted((one, other) => one.date.localeCompare(other.date))
  // The first session is number 1 and index 0. Asking for the third on a day with two gives index
  // 2, which is undefined, and so no answer from here.
  const ride = inOrder?.at(number === lastOfDay ? -1 : number - 1)
  return (
    ride &&
    ((records, formatter) => ({
      head: formatter.say(amountTexts.ofSession, {
        where: `${ride.track.name}, ${whenRidden(records, ride, formatter)}`,
        ...sumOf([ride], formatter),
      }),
    }))
  )
}

const fromWhichLap = anyOf([
  '^(and |so )?(from|since|after|starting) (which|what) lap( (on|onwards|then|was (that|it)))*$',
  '^(und )?(ab|seit|nach) welcher runde( (denn|war das|ging das los))*$',
  '^(a |i )?(od|po) ktor\\w+ (okrazeni\\w+|kol\\w+)( (to|bylo))*$',
  '^(y )?(desde|a partir de|en) (que|q|cual) vuelta( (fue|empezo|empece))*$',
])

/** "Did I get slower towards the end?", "from which lap?" */
const fadedFrom = ({ question, before, read }: Talk): FigureAnswering | undefined => {
  // Looks at the rider's last message itself, not at how it was answered. Without an earlier
  // message, an empty text is read.
  const last = topicsOf(read(before.at(-1) ?? ''))
  const isOfFading = last.has('fading') || last.has('slow')
  return isOfFading && fromWhichLap.test(plain(question.text).trim()) ? slowerFrom : undefined
}

/**
 * The first attempt with a result wins, and undefined passes the question on. Those that need the
 * exact ride or day come before moreOfRidesBeside.
 */
export const moreOfRideTold = (talk: Talk): FigureAnswering | undefined =>
  usedOnIt(talk) ??
  amountsThen(talk) ??
  lapsOfOne(talk) ??
  fadedFrom(talk) ??
  moreOfRidesBeside(talk)
