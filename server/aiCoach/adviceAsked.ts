/** Finds the general advice that a message asks for, as it stands or as a question in plain words. */

import { plain } from '../lib/plainText'
import { painIn } from '../raceReady/painIn'
import type { CoachQuestion } from './answers/answerParts'
import { oftenEnough } from './answers/exercisesFor'
import { gearingWanted } from './answers/gearingAdvice'
import { namesStranger } from './answers/strangers'
import { wantsRemedy } from './answers/settingWanted'
import type { Formatter } from './formatter'
import { howOften } from './moreOfExercises'
import { type AdviceMeant, adviceMeant, moreAdviceMeant } from './questions/adviceMeant'
import { anyOf } from './questions/askingHow'
import { followingOf } from './questions/followingOf'
import { longestUnderstood } from './questions/followUps'
import { namesOf } from './questions/namedRecords'
import {
  clausesOf,
  type ParsedQuestion,
  parseQuestion,
  startsAsking,
} from './questions/parsedQuestion'
import type { RiderRecords } from './riderRecords'

/** So likely it must be that nothing in the rider's records is meant. */
const surely = 0.85
/** The same for a message that nothing else answers. */
const likely = 0.6
/** The same if it surely asks for some advice. */
const nearest = 0.5
/** In so many words, the records are hardly meant. */
const wholeQuestion = 6
/** In no more words, nothing is asked in general: "why then?" */
const fewest = 2
/** In no more words, the page says the rest: "how many heat cycles?" */
const shortest = 4

/** "I'm not afraid of the rain any more" asks for nothing. */
const questionsIn = (text: string) =>
  Math.max(clausesOf(text).filter(startsAsking).length, text.split('?').length - 1)

/** "How many laps till I was up to speed?" */
const howManyLaps = anyOf([
  'how many (laps|sessions|runs)',
  'wie ?viele? (runden|turns|sessions)',
  'ile (okrazen|kolek|sesji)',
  'cuant[ao]s (vueltas|tandas|sesiones)',
])

/** Whether a message asks one thing, and names none of the rider's records. */
const asksInGeneral = (text: string, { named }: ParsedQuestion) =>
  !Object.values(named).some(Boolean) &&
  !howManyLaps.test(plain(text)) &&
  !namesStranger.test(plain(text)) &&
  questionsIn(text) < 2

/** Whether it asks for a way to ride. On the rest, advice goes by the rider's records, so their own rules come first. */
const asksOfRiding = (text: string, group: string) =>
  group === 'riding' &&
  !wantsRemedy(text) &&
  !gearingWanted(text) &&
  plain(text).split(' ').length >= wholeQuestion

/** The coach's own rules tell more of these, from the rider's settings, tires, goals or races. */
const toldByOwnRules = new Set(
  'bedPads blackFlag chainNoise changeBrakePads clickSteps enduranceOrder energyDrinks gearingRight heat misfire pulseOnBike rainSuspension rearSlide shorterLongerGearing slicksOrTreaded slipperyFlag smallBikes thighsBurn trainWithSoreMuscles wetSlower'.split(
    ' ',
  ),
)
/** To these, a figure of the records may be the answer, or that they don't hold it. */
const toldByFigures = new Set(
  'afterRiding afternoonSlower batteryCare boxOrPaddock brakeFluidKind breakfast cancelBooking carryFuel chicane compressionExplained coreTraining drinking eatingBefore evenLaps evenSpread firstLapsSlow forkOilGrade importantCorner limiterBeforeCorner noStart packingFirst padThickness preloadExplained raceWeekendCourse rainBegins reboundExplained screwDirection setGoal shareTripCosts softerConfidence sprocketWorn steeringDamper toolKit warmersHowLong whenToLeave'.split(
    ' ',
  ),
)

/**
 * Where general advice may come in: before the records are asked, for what holds whatever they say; beside their own
 * rules; instead of a figure that they tell; or for what they leave.
 */
export type AdvicePlace = 'first' | 'beside' | 'instead' | 'left'

/** Whether a message surely asks for general advice, and for none that the coach's own rules give. */
const wantsNoFigure = (text: string, { name, isWanted }: AdviceMeant, parsed: ParsedQuestion) =>
  isWanted &&
  !toldByFigures.has(name) &&
  plain(text).split(' ').length > shortest &&
  asksInGeneral(text, parsed)

function isMeant(text: string, meant: AdviceMeant, { place, parsed, category, isFirst }: Place) {
  const { told, group, name, isWanted, probability } = meant
  if (!isWanted && !questionsIn(text)) return false
  const least = isWanted ? (isFirst ? nearest : surely) : likely
  if (place === 'left') return probability > least
  if (place === 'beside')
    return (
      probability > surely &&
      asksInGeneral(text, parsed) &&
      category !== 'setup' &&
      asksOfRiding(text, group)
    )
  return (
    wantsNoFigure(text, meant, parsed) &&
    (place === 'first'
      ? !!told && !toldByOwnRules.has(name) && probability > surely
      : probability > least)
  )
}

type Place = {
  place: AdvicePlace
  parsed: ParsedQuestion
  category: CoachQuestion['category']
  isFirst: boolean
}

const textOf = ({ told, asked }: Pick<AdviceMeant, 'told' | 'asked'>, { say }: Formatter) =>
  told ? { told: say(told) } : { asked: say(asked!) } // one of them is there

/** More of what the rider asked before in general: "and how often a week?" */
function moreAdvice(
  text: string,
  { before, isWhole }: { before: string; isWhole: boolean },
  formatter: Formatter,
) {
  if (!gotAdvice(before)) return undefined
  if (howOften.test(plain(text)) && adviceMeant(before).isOfBody)
    return { told: formatter.say(oftenEnough) }
  const meant = moreAdviceMeant(text, { before, isWhole })
  return meant && textOf(meant, formatter)
}

/**
 * The general advice that a message asks for: `told` as it stands, or `asked` for in plain words. `before` is the message
 * before it.
 */
export function adviceAsked(
  records: RiderRecords,
  formatter: Formatter,
  { before, place, ...question }: CoachQuestion & { before?: string; place: AdvicePlace },
) {
  const { text, corners, category } = question
  if (corners.length || text.length > longestUnderstood || painIn(text)) return undefined
  const parsed = parseQuestion(namesOf(records), text)
  const meant = adviceMeant(text)
  const isNew =
    meant.isWanted && meant.probability > surely && plain(text).split(' ').length > shortest
  const following = before && !isNew ? followingOf(text, parsed) : undefined
  if (before && following)
    return place === 'instead' || place === 'left'
      ? moreAdvice(text, { before, isWhole: following === 'there' }, formatter)
      : undefined
  if (!isMeant(text, meant, { place, parsed, category, isFirst: !before })) return undefined
  const advice = textOf(meant, formatter)
  return advice.asked && plain(advice.asked) === plain(text) ? undefined : advice
}

/** Whether a message that asks for advice asks for none of the body: then no exercise answers it. */
export const asksOfNoBody = ({ text }: CoachQuestion) => !adviceMeant(text).isOfBody

/** Whether a figure alone doesn't answer a message, because it surely asks for general advice. */
export const asksForAdviceOnly = (records: RiderRecords, { text, corners }: CoachQuestion) =>
  !corners.length && wantsNoFigure(text, adviceMeant(text), parseQuestion(namesOf(records), text))

/** Whether a message got general advice, so that the next one may ask for more of it. */
export function gotAdvice(text: string) {
  if (text.length > longestUnderstood) return false
  const { isWanted, name } = adviceMeant(text)
  return isWanted && !toldByFigures.has(name) && plain(text).split(' ').length > fewest
}
