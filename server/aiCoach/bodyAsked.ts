/** What riders ask of their own body around a day on track: it means the same on every page. */

import { plain } from '../lib/plainText'
import { limitedIn, painIn } from '../raceReady/painIn'
import { asksDayBefore, trainingDayBefore } from './answers/beforeRace'
import { asksBesideWork, besideWork } from './answers/besideWork'
import { fitterSoon } from './answers/bodyBasics'
import type { Answering, CoachQuestion } from './answers/answerParts'
import {
  drinkingBetween,
  howLong,
  normalPulse,
  restAfterRiding,
  stretchingAfter,
} from './answers/bodyOnTrack'
import { betweenRides } from './answers/betweenRides'
import { asksComfierBike, comfierBike } from './answers/comfierBike'
import { asksDemandsOfTrack, demandsOfTrack } from './answers/demandsOfTrack'
import { asksWhichExercise, exercisesCompared } from './answers/exercisesCompared'
import { easingSoreness } from './answers/exercisesFor'
import { afterFailing, asksAfterFailing, asksMaySkip } from './answers/maySkip'
import { asksSupplement, mealAsked } from './answers/meals'
import { asksOtherDrink, otherDrinks } from './answers/otherDrinks'
import { asksPartPlanned } from './answers/plannedExercises'
import { sleepBefore } from './answers/practiceAnswers'
import { heartRate } from './answers/recordingAnswers'
import { afterRiding } from './answers/recoveryBasics'
import { isBasicMeant } from './answers/ridingBasics'
import { skippingWithPain } from './answers/skippingWithPain'
import { asksExercises, partsToTrain, suitedFacts } from './answers/suitedExercises'
import { type Basic, weightAndPace } from './answers/trackDayBasics'
import { exercisesAsked, mentalPreparation, nutrition, recovery } from './answers/trainingAnswers'
import { asksAgainstSoreness, hasOnlySoreness, withoutSoreness } from './dangers/soreMuscles'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf, asksHowTo } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import { topicsIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'

/**
 * These words are tested against plain(text), so they are spelled without accents, as in "kraftig"
 * and "wiecej sily". A match alone is not enough: asksToStrengthen also wants a part to train and
 * a question word, and no pain in the text.
 */
const strengthening = anyOf([
  'strengthen\\w*|stronger|more strength',
  '(mehr )?kraft|kraftig\\w*|starker',
  'wzmocni\\w*|silniejsz\\w*|mocniejsz\\w*|wiecej sily',
  'fortale[cz]\\w*|mas fuerza|mas fuertes?',
])
const asksWhat = anyOf(['how|what', 'wie|was', 'jak|co', 'como|que'])
/** "Before the season" names no days that are over. */
const seasonAhead = anyOf([
  '(before|for|until|till) (the |next )+season|(over|in|during) (the )?winter|off ?season',
  '(vor|fur|bis) (der|zur|die) (\\w+ )?saison|(im|uber den) winter',
  '(przed|do|na) (\\w+ )?sezon\\w*|(zima|w zimie|przez zime)',
  '(antes de|para|hasta) la (\\w+ )?temporada|en invierno',
])

/** "How do I get more strength in my legs for hanging off?" wants exercises, not how to hang off. */
const asksToStrengthen = (text: string) =>
  partsToTrain(text).length > 0 &&
  !painIn(text) &&
  !asksPartPlanned(plain(text)) &&
  ((strengthening.test(plain(text)) && asksWhat.test(plain(text))) ||
    (asksExercises(text) && seasonAhead.test(plain(text))))

const sleeping = anyOf(['sleep', 'schlaf\\w*', 'spac|snu', 'dormir|duermo'])
/**
 * A few words may stand between the preposition and the ride, so "before my first track day"
 * matches with two of them. It decides nothing alone: the ways below join it with a question about
 * sleep or about another drink.
 */
const beforeRiding = anyOf([
  '(before|between|during) (\\w+ ){0,3}(track ?days?|rid(e|ing)|rac(e|es|ing)|sessions?|go(ing)? out|stints?)',
  '(vor|zwischen|vorm) (\\w+ ){0,3}(\\w*tag|fahren|rennen|turns?|sessions?|rausfahren)',
  '(przed|miedzy) (\\w+ ){0,2}(track ?day\\w*|jazda|torem|wyscig\\w*|zawod\\w*|sesj\\w*|wyjazd\\w*|startem)',
  '(antes de|entre) (\\w+ ){0,2}(rodar|rodada|carreras?|tandas?|salir|circuito|correr)',
])
/**
 * Each list is a group of its own because twoSports sets it into a longer pattern twice. Without
 * the brackets, "or" would join just the last sport of one list to the first of the next, and
 * "running" alone would match.
 */
const sport = {
  en: '(?:running|jogging|cycling|swimming|rowing|the gym|weights)',
  de: '(?:joggen|laufen|rad ?fahren|radeln|schwimmen|rudern|krafttraining)',
  pl: '(?:bieganie|rower|plywanie|basen|silownia)',
  es: '(?:correr|la bici|bici|nadar|el gimnasio|remo)',
}
/** "Running or cycling?" */
const twoSports = anyOf([
  `${sport.en} or ${sport.en}`,
  `${sport.de} oder ${sport.de}`,
  `${sport.pl} (?:czy|albo) ${sport.pl}`,
  `${sport.es} o ${sport.es}`,
])
/** "How do I get my pulse down before the start?" */
const calmingPulse = anyOf([
  'how (\\w+ ){0,4}(lower|calm|slow|bring|get) (\\w+ )?(pulse|heart ?rate)',
  'puls (\\w+ ){0,8}(runter|senken|beruhigen)|wie (\\w+ ){0,3}senk\\w* (\\w+ ){0,2}puls',
  'jak (\\w+ )?(obniz|uspoko|zbic)\\w* (\\w+ )?(tetno|puls)',
  'como (\\w+ )?(baj|calm)\\w* (\\w+ )?(puls\\w*)',
])
/**
 * Words as common as these prove little. They count in the ways below once the text names soreness
 * and no other pain.
 */
const againstSoreness = anyOf([
  'what|how|anything|help\\w*',
  'was|wie|hilft',
  'co|jak|pomaga|pomoze',
  'que|como|ayuda',
])

/** A general rule, with what the rider's own records add to it. */
const rule =
  ({ text }: Pick<Basic, 'text'>, more?: Answering): Answering =>
  async (records, formatter, asked) => {
    // Without "more", this stays undefined and the reply is marked as general. With it, the
    // general rule still leads, the rider's own head becomes the first fact and his other facts
    // follow in their order.
    const own = await more?.(records, formatter, asked)
    const head = formatter.say(text)
    return own ? { head, facts: [own.head, ...(own.facts ?? [])] } : { head, isGeneral: true }
  }

/**
 * bodyAsked puts a scope into the question before it calls an answer, so heartRate gets one there.
 * The empty head is for a call without a scope.
 */
const ownPulse: Answering = (records, formatter, { scope }) =>
  scope ? heartRate(records, formatter, scope) : { head: '' }
/**
 * The first fact that suits becomes the head. rule() then sets it in front of the others again,
 * which keeps the order of suitedFacts. With no fact at all, the head is empty.
 */
const loosening: Answering = (records, formatter) => {
  const [first, ...others] = suitedFacts(records, formatter, ['mobility'])
  return { head: first?.text ?? '', facts: others.map(({ text }) => text) }
}
const lastRidden: Answering = async (records, formatter, asked) => {
  const { head, next } = await recovery(records, formatter, asked)
  return { head, facts: [next] }
}

/**
 * isAsked gets the text twice: as it was written, for checks such as painIn, and in its plain
 * form, for the patterns of this file.
 */
type Way = [isAsked: (text: string, said: string) => boolean, answer: Answering]

const basic = (one: Basic, more?: Answering): Way => [
  (text) => !painIn(text) && isBasicMeant(text, one),
  rule(one, more),
]

/**
 * The first way that matches wins, so a new one has to stand before any broader one that would
 * take its questions. The basic rules come first, but step aside as soon as the text names pain.
 */
const ways: Way[] = [
  basic(weightAndPace),
  basic(normalPulse, ownPulse),
  basic(restAfterRiding, lastRidden),
  basic(stretchingAfter, loosening),
  basic(drinkingBetween, nutrition),
  basic(fitterSoon),
  ...betweenRides.map((one) => basic(one)),
  [(_, said) => calmingPulse.test(said), mentalPreparation],
  [(_, said) => asksDayBefore(said), trainingDayBefore],
  [(_, said) => sleeping.test(said) && howLong.test(said) && beforeRiding.test(said), sleepBefore],
  [(_, said) => asksOtherDrink(said) && beforeRiding.test(said), otherDrinks],
  [(_, said) => asksSupplement(said), mealAsked],
  [(_, said) => twoSports.test(said) && asksWhichExercise(said), exercisesCompared],
  [
    (text, said) =>
      asksAgainstSoreness(text) ||
      (hasOnlySoreness(text) &&
        !painIn(withoutSoreness(text)) &&
        againstSoreness.test(said) &&
        (afterRiding.test(said) || asksHowTo(text))),
    (records, formatter, { text }) => easingSoreness(records, formatter, partsToTrain(text)),
  ],
  [asksToStrengthen, exercisesAsked],
]

/** These depend on what the plan holds, and on what was asked before. */
function ofPlan({ text, category }: CoachQuestion, before = ''): Answering | undefined {
  const said = plain(text)
  if (category !== 'training') return undefined
  // This check comes before those for work and for earlier questions, so whoever wants to skip and
  // names a limit is answered about the pain.
  if (asksMaySkip(said) && limitedIn(text)) return skippingWithPain
  if (asksBesideWork(said)) return besideWork
  const isOfPlan = topicsIn(before).has('train') || topicsIn(before).has('plan')
  return isOfPlan && asksAfterFailing(said) ? afterFailing : undefined
}

export function bodyAsked(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  before?: string,
): Reply | undefined {
  if (records.owner.grant) return undefined
  const { text, category } = asked
  const said = plain(text)
  const parsed = parseQuestion(namesOf(records), text)
  const scope = scopeOf(records, formatter, asked, parsed)
  if (scope.place && category !== 'training' && asksDemandsOfTrack(text))
    return { kind: 'figure', answer: () => demandsOfTrack(records, formatter, scope) }
  // Any one of three signs is enough: the page of a motorcycle, one of his motorcycles called by
  // name, or a bike among what the scope found in the text.
  const isOfBikes = category === 'motorcycle' || !!parsed.named.motorcycle || scope.said.has('bike')
  if (isOfBikes && !painIn(text) && asksComfierBike(text))
    return {
      kind: 'advice',
      answer: () => ({ head: formatter.say(comfierBike), isGeneral: true }),
    }
  // What depends on the plan is tried before the general ways, so a question that fits both is
  // answered from the plan.
  const planned = ofPlan(asked, before)
  const answer = planned ?? ways.find(([isAsked]) => isAsked(text, said))?.[1]
  return (
    answer && {
      kind: 'training',
      goesOn: !!planned && !!before,
      // The answer is worked out when the reply is called for, not while the question is being
      // matched. The scope found above replaces any that came with the question.
      answer: () => answer(records, formatter, { ...asked, scope }),
    }
  )
}
