/** Follow-ups that ask for more of the answer just given: its reason, its day, what was ridden, its exact gap or length, or the other pressure. */

import { dayOfBest } from './answers/bestLaps'
import { lengthOfTurnTold } from './answers/calendarAnswers'
import { comparedSessions } from './answers/comparisonAnswers'
import { gapOfSetups } from './answers/comparedSetups'
import { whenRidden } from './answers/partOfDay'
import { aimed } from './answers/pressuresInAir'
import { hotPressureAimed } from './answers/tirePressures'
import { plainly } from './formatter'
import { plain } from '../lib/plainText'
import { type Reply, replyAbout, replyWith } from './meanings'
import {
  anyOf,
  asksGapOnly,
  asksHotOrCold,
  asksReasonOnly,
  asksWhenThat,
  wasThat,
} from './questions/askingHow'
import {
  clausesOf,
  type ParsedQuestion,
  startsAsking,
  textOf,
  topicsOf,
} from './questions/parsedQuestion'
import { questions } from './questions/questions'
import { recognisable } from './questions/intentClassifier'
import { askedBefore, bestLapBefore, bestLapTold } from './questions/toldBefore'
import { type Nuance, nuancesIn, partsOf, type Topic } from './questions/topics'
import { aheadOfOthers } from './aheadOfOthers'
import { inKilometers } from './inKilometers'
import { moreOfBoth } from './moreOfBoth'
import { moreOfBest } from './moreOfBest'
import { moreOfCompared } from './moreOfCompared'
import { moreOfDays } from './moreOfDays'
import { moreOfEventCosts } from './moreOfEventCosts'
import { moreOfEvents } from './moreOfEvents'
import { moreOfGarage } from './moreOfGarage'
import { ridesTold } from './comparisons/bothRides'
import { withReasons } from './answers/rideDifferences'
import { moreOfGoals } from './moreOfGoals'
import { moreOfLapTold } from './moreOfLapTold'
import { moreOfPeak } from './moreOfPeak'
import { moreOfPlaces } from './moreOfPlaces'
import { moreOfPlans } from './moreOfPlans'
import { moreOfPrices } from './moreOfPrices'
import { costOfDaysTold, dearestDay } from './moreOfRidden'
import { moreOfRides } from './moreOfRides'
import { moreOfSetups } from './moreOfSetups'
import { moreOfSteps } from './moreOfSteps'
import { moreOfTeam } from './moreOfTeam'
import { moreOfTires } from './moreOfTires'
import { moreOfTracks } from './moreOfTracks'
import { moreOfTraining } from './moreOfTraining'
import { moreOfTwo } from './moreOfTwo'
import { recordsTold } from './recordsTold'
import { otherEventsPaid } from './otherEventsPaid'
import { lapAtOtherTrack, reasonOfAnswer } from './reasonOfAnswer'
import { noNextSession } from './stepsOfRides'
import type { Talk } from './talk'
import { dearerBike, mostOfCosts, sharesOfCosts, unrecordedPart } from './costsTold'
import { amountOfOil, priceOfWork, priceOfWorkAhead, riddenOnThat, timeSinceWork } from './workTold'

/**
 * Read in two places: reasonOfGap counts these only together with 'than', while gapBetweenSetups
 * takes either one alone as a sign that pace was asked about.
 */
const comparing: Nuance[] = ['quicker', 'slower']
/**
 * A second way for reasonOfGap to recognise a question of pace: 'than' with one of these topics
 * counts even when neither 'quicker' nor 'slower' was read.
 */
const ofPace: Topic[] = ['faster', 'progress', 'slow']

/** "Am I quicker than last time?", "why was that?" */
function reasonOfGap(talk: Talk): Reply | undefined {
  const { records, formatter, question, earlier, scopeOf } = talk
  const last = earlier.at(-1)
  // The follow-up must ask for a reason and nothing more, and there must be an earlier question to
  // explain; otherwise undefined passes the talk on to the next reader in moreOfAnswer.
  if (!last || !asksReasonOnly(question.text)) return undefined
  const nuances = nuancesIn(textOf(last))
  const isOfPace =
    nuances.has('than') &&
    (comparing.some((one) => nuances.has(one)) || ofPace.some((topic) => topicsOf(last).has(topic)))
  // This word has no text and only carries the topic, so the scope is that of the earlier question
  // with a 'why' added. Spreading into new objects leaves the parsed question in earlier as it
  // was.
  const why = { text: '', topics: ['why' as const], languages: [] }
  const scope = scopeOf({ ...last, words: [...last.words, why] })
  // A pair of rides already told comes first: it gets its reasons even when the earlier question
  // does not pass isOfPace.
  const pair = ridesTold(talk)
  if (pair) {
    // The head starts empty, so the result holds only what withReasons adds, and the trim below
    // drops any space left at its ends. This is worked out at once, while comparedSessions further
    // down runs only when answer is called.
    const told = withReasons(records, formatter, { told: { head: '' }, pair, scope })
    return { kind: 'figure', goesOn: true, answer: () => ({ ...told, head: told.head.trim() }) }
  }
  return isOfPace
    ? { kind: 'figure', goesOn: true, answer: () => comparedSessions(records, formatter, scope) }
    : undefined
}

/** "My best lap here?", "when did I ride that?" */
function dayOfLap(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  if (!asksWhenThat(question.text)) return undefined
  // The scope of a best lap asked for is preferred; one found by bestLapTold is the fallback. With
  // neither, told stays undefined and so does the reply.
  const scope = bestLapBefore(talk, before) ?? bestLapTold(talk, before)?.scope
  const told = scope && dayOfBest(records, formatter, scope)
  return told && { kind: 'figure', goesOn: true, answer: () => told }
}

/** "My best lap here, and on which tires?", "what day was that?": the day of the ride just told. */
function dayOfRide(talk: Talk): Reply | undefined {
  const { records, formatter, question, before, told } = talk
  if (!asksWhenThat(question.text)) return undefined
  // Only an answer about what a lap was ridden with is taken up here. Other questions of "when"
  // fall through, and dayOfLap may still take them later in the chain.
  if (askedBefore(talk, before)?.label !== 'ridden_with') return undefined
  // The ride is recovered from the wording of the last answer. Exactly one session must be found:
  // with two ids, others holds one and ride stays undefined; with none, id is undefined and
  // matches no ride. Either way no day is given rather than a doubtful one.
  const [id, ...others] = recordsTold(records, 'session', formatter)(told.at(-1) ?? '')
  const ride = others.length ? undefined : records.rides().find((one) => one.id === id)
  const head = ride && `${plainly(ride.track.name)}, ${whenRidden(records, ride, formatter)}.`
  return head ? { kind: 'figure', goesOn: true, answer: () => ({ head }) } : undefined
}

const ridden: Topic[] = ['bike', 'setup', 'tire']
/**
 * Topics that may stand in the follow-up without making it a new question: what was ridden, plus
 * the words that point back at the lap.
 */
const ofThatLap: Topic[] = [...ridden, 'lap', 'ride', 'rode', 'riddenOn', 'use', 'which']

/** "My best lap here?", "was that on the R6 or the Fireblade?" asks what that lap was ridden on, not for the best on the R6. */
function riddenForLap(talk: Talk): Reply | undefined {
  const { question, now, before } = talk
  const { place, motorcycle, setup, tire } = now.named
  const namesRidden = !!motorcycle || !!setup || !!tire
  // A word asks for more when partsOf finds something in its topics and none of them is in
  // ofThatLap. One such word is enough to leave the question to another reader.
  const asksMore = now.words.some(
    ({ topics }) =>
      partsOf(topics).length > 0 && !topics.some((topic) => ofThatLap.includes(topic)),
  )
  if (!namesRidden || asksMore || !wasThat.test(plain(question.text))) return undefined
  if (!bestLapTold(talk, before)) return undefined
  // Only the words for bike, setup or tire are kept, and of the names only the place. Dropping the
  // named motorcycle matters: with "the R6 or the Fireblade" still in named, the bike would go
  // along as a condition instead of being what is asked for.
  const words = now.words.filter(({ topics }) => topics.some((topic) => ridden.includes(topic)))
  const asked = { ...now, words, named: place ? { place } : {} }
  const { meant } = recognisable.ridden_with!
  // The label is set by hand with probability 1, as the checks above have already decided the
  // meaning and no classifier is asked.
  const reply = replyWith(talk, asked, { label: 'ridden_with', probability: 1, meant })
  return reply && { ...reply, goesOn: true }
}

/**
 * Labels of answers that secondsOfGap may ask again for their figure. An earlier question with
 * another label is not taken up.
 */
const ofGaps = [
  'getting_faster',
  'track_progress',
  'improved_where',
  'years_compare',
  'compare_previous',
  'compare_best',
  'bikes_compare',
  'quickest_with',
  'where_lose',
  'times_compared',
]
/**
 * These are tested against plain(text), so the words are written without accents. Each ends in $,
 * so a question that goes on after "first time", for instance with a track, does not match.
 */
const sinceFirst = anyOf([
  'how (many seconds|many tenths|much) (did|have) i (gain|gained|shaved?|cut|found|find|knocked)( off)? (since|from) (the|my) first (time|day|visit)$',
  'wie ?viele? (sekunden |zehntel )?(hab|habe|bin) ich seit dem ersten (mal|tag|besuch) (gewonnen|gutgemacht|rausgeholt|schneller)$',
  'ile (sekund |dziesiatych )?(urwal|zyskal|zbil)[ea]m od pierwsz(ego|ej) (razu|dnia|wizyty)$',
  'cuant[oa]s? (segundos |decimas )?(he ganado|gane|he recortado|recorte|he bajado) desde (la primera vez|el primer dia|la primera visita)$',
])
/**
 * Added to an earlier question's words to turn it into one for a number.
 */
const counted = { text: '', topics: ['count' as const], languages: [] }

/** "Have I become quicker here since summer?", "how many seconds exactly?" */
function secondsOfGap(talk: Talk): Reply | undefined {
  const { text } = talk.question
  // "how many seconds did I gain since the first time?" stays at the track just told of
  const staysThere = sinceFirst.test(plain(text)) && !talk.now.named.place
  if (!asksGapOnly(text) && !staysThere) return undefined
  // Each candidate is put back at the end of the older questions, in their old order. With before
  // as A, B, C, last is C and earlier is B, A; askedBefore then gets A, B, C, and after that A, B
  // and one asking clause of C. The whole question comes first, so a clause counts only when the
  // whole gives no label in ofGaps.
  const [last = '', ...earlier] = talk.before.toReversed()
  // "am I up on last time? The lads say I looked tidy" asks with its first clause only
  const told = [last, ...clausesOf(last).filter(startsAsking)]
    .map((asked) => askedBefore(talk, [...earlier.toReversed(), asked]))
    .find((one) => one && ofGaps.includes(one.label))
  if (!told?.guess) return undefined
  const { parsed, guess } = told
  // The earlier guess is reused, so the kind of question stays the same and only the 'count' topic
  // is new.
  const reply = replyWith(talk, { ...parsed, words: [...parsed.words, counted] }, guess)
  return reply && { ...reply, goesOn: true }
}

/** "Am I quicker with this or the wet one?", "by how much?" */
function gapBetweenSetups(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, before, scopeOf, read } = talk
  // The non-null mark relies on moreOfAnswer, which calls this only when talk.before has at least
  // one entry.
  const last = before.at(-1)!
  const isOfPace = comparing.some((one) => nuancesIn(last).has(one))
  if (category !== 'setup' || !isOfPace || !asksGapOnly(question.text)) return undefined
  // Text and scope come from the previous question, since "by how much?" names no setups itself.
  // The other fields stay those of the current question.
  const asked = { ...question, text: last, scope: scopeOf(read(last)) }
  const gap = gapOfSetups(records, formatter, asked)
  return gap && { kind: 'figure', goesOn: true, isForNextRide: true, answer: () => gap }
}

const ofTurns = ['next_turn', 'turns_left', 'event_next']
/**
 * Shared by lengthOfNextTurn and lengthOfTraining. The patterns are anchored at both ends, so the
 * whole question must be about length: "and how long is it" matches, but "how long is the track"
 * does not, because after "the" only stint, turn, run or session may follow.
 */
const howLongIsIt = anyOf([
  '^(and |n )?for how long$',
  '^(and |n |so )?(for )?how (long|many minutes) (is|s|does|will|am|are|do)( (it|that|this|one|i|the (stint|turn|run|session)))?( (out|on|last|take|be|go|for|riding|ride|going))*$',
  '^(und )?(fur )?wie ?(lang|lange|viele minuten) (ist|geht|dauert|bin|fahr|fahre|muss|darf|soll)( (er|sie|es|das|die|der|ich|dann|stint|turn|ausfahrt|draussen|dran|fahren))*$',
  '^(a |i )?(na )?(ile|jak dlugo)( minut)?( (to|on|ona|ten|ta|wtedy))? ?(trwa|potrwa|bedzie trwac|bedzie trwal\\w*|jade|jezdze|mam jechac)?( (to|on|ona|ten|ta|wyjazd|zmiana|stint))*$',
  '^(y )?(por |durante )?cuant(o|os|o tiempo|os minutos) (se tarda|dura|durara|es|estoy|salgo|ruedo|me toca)( (eso|esa|ese|la|el|fuera|rodando|tanda|salida|relevo|stint))*$',
])

/** "When am I out next?", "and how long is it?" */
function lengthOfNextTurn(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  if (!howLongIsIt.test(plain(question.text))) return undefined
  const told = askedBefore(talk, before)
  // The length is looked up in the scope of the earlier question, and only if that was about a
  // turn. An empty result gives no reply, which leaves the question to lengthOfTraining and the
  // readers after it.
  const length =
    told && ofTurns.includes(told.label) && lengthOfTurnTold(records, formatter, told.scope)
  return length
    ? { kind: 'figure', goesOn: true, isForNextRide: true, answer: () => ({ head: length }) }
    : undefined
}

const onlyLength: Topic[] = ['long', 'clock', 'count', 'howMuch', 'filler']

/** "What do I train today?", "how long does it take?" */
function lengthOfTraining(talk: Talk): Reply | undefined {
  const { category, question, before, now } = talk
  // Two ways in: the fixed patterns, or the 'takesTime' nuance with no topic outside onlyLength.
  // Words without topics pass the second test, while a single foreign topic fails it.
  const isLength =
    howLongIsIt.test(plain(question.text)) ||
    (nuancesIn(question.text).has('takesTime') &&
      now.words.every(({ topics }) => topics.every((topic) => onlyLength.includes(topic))))
  const told = category === 'training' && isLength ? askedBefore(talk, before) : undefined
  // Both questions are joined into one text, so the day plan is answered with the training and the
  // request for its length in view. The scope stays that of the earlier question.
  return told?.label === 'plan_today'
    ? replyAbout(talk, told.scope, {
        meant: { category: 'training', question: questions.training.day_plan! },
        text: `${textOf(told.parsed)} ${question.text}`,
      })
    : undefined
}

/** In German, "how much should be in there?" names no track. */
const isOfTire = ({ topics }: ParsedQuestion['words'][number]) => !topics.includes('here')

/** "What pressure cold?", "and hot, how much should it be?" */
function otherPressure(talk: Talk): Reply | undefined {
  const { category, question, scopeOf, now, earlier, before } = talk
  const last = earlier.at(-1)
  // The test below wants exactly one side of heat: "cold" alone or "hot" alone passes, while both
  // together or neither gives false, as there is then no other pressure to switch to.
  const said = topicsOf(now)
  // a German "warm" may also ask for the weather
  const isOfHeat = said.has('cold') !== (said.has('hot') || said.has('temperature'))
  // A 'thing' other than an amount or temperature means the question has its own subject, such as
  // a part, and is not just the other half of the last one.
  const namesOther = [...said].some(
    (topic) => partsOf([topic]).includes('thing') && topic !== 'amount' && topic !== 'temperature',
  )
  // "and what should it say when I come back in?"
  const text = plain(question.text)
  // Coming in and aiming must both be said. This way in needs no word of heat and is not stopped
  // by namesOther.
  const isAimed = comingIn.test(text) && aimed.test(text)
  const isMeant = category === 'tire' && (isAimed || (isOfHeat && !namesOther)) && !!last
  // The question before must have been about pressure. With 'cold' the usual best_pressures answer
  // is kept; without it, which includes the coming-in questions that name no heat, a copy with
  // hotPressureAimed in its place is used.
  return isMeant && topicsOf(last).has('pressure')
    ? {
        ...replyAbout(talk, scopeOf({ ...now, words: now.words.filter(isOfTire) }), {
          meant: {
            category,
            question: said.has('cold')
              ? questions.tire.best_pressures!
              : { ...questions.tire.best_pressures!, answer: hotPressureAimed },
          },
          text: `${before.at(-1)} ${question.text}`,
        }),
        isForNextRide: true,
      }
    : undefined
}

/**
 * Not anchored, so the phrase may stand anywhere in the question. Two readers use it but cannot
 * both answer: otherPressure wants the category 'tire', pressureComingIn wants 'session'.
 */
const comingIn = anyOf([
  '(when|after|once) i (came|come|got|rolled|was) (back )?in',
  '(wie|als|wo|nachdem) i(ch)? (\\w+ ){0,2}(rein|zuruck|eini?|hinein)(kam|gekommen|kumma|kemma|gefahren|fuhr)\\w*|beim (rein|zuruck)kommen',
  '(po|jak|gdy) (\\w+ )?(zjezdzie|zjech\\w*|wroc\\w*|powrocie)',
  'al (entrar|volver|regresar|llegar)',
])
/**
 * Things that may be named while still asking about the same pressures; any other 'thing' makes
 * pressureComingIn step aside.
 */
const ofPressures: Topic[] = ['pressure', 'hot', 'front', 'rear', 'session', 'amount']

/** "What pressure did I go out with?", "and when I came back in, hot?" */
function pressureComingIn(talk: Talk): Reply | undefined {
  const { category, question, now, before } = talk
  const isOther = [...topicsOf(now)].some(
    (topic) => partsOf([topic]).includes('thing') && !ofPressures.includes(topic),
  )
  if (category !== 'session' || isOther || !comingIn.test(plain(question.text))) return undefined
  const told = askedBefore(talk, before)
  if (told?.label !== 'pressure' || !told.guess) return undefined
  // The earlier question is asked again with its heat swapped: words for pressure and cold become
  // pressure and hot. A word that has 'cold' among several topics is dropped whole, so that both
  // never stand side by side.
  const kept = told.parsed.words.filter(({ topics }) => !topics.includes('cold'))
  const hot = { text: '', topics: ['hot' as const], languages: [] }
  const reply = replyWith(talk, { ...told.parsed, words: [...kept, hot] }, told.guess)
  return reply && { ...reply, goesOn: true }
}

/** "What were my pressures?", "hot or cold?" */
function pressuresOfBoth(talk: Talk): Reply | undefined {
  // Nothing is added to the earlier question here, unlike in pressureComingIn: it goes through
  // again with its own words and guess, so neither side of heat is picked by this reader.
  const told = asksHotOrCold(talk.question.text) ? askedBefore(talk, talk.before) : undefined
  const reply = told?.guess && told.label === 'pressure' && replyWith(talk, told.parsed, told.guess)
  return reply ? { ...reply, goesOn: true } : undefined
}

/**
 * The first reader to return a reply wins and the later ones are not run, so order decides
 * wherever two accept the same wording. dayOfRide stands before dayOfLap, as both take "when was
 * that", and gapBetweenSetups before secondsOfGap, as both take a bare "by how much". A new reader
 * must return undefined, not an empty reply, to let the rest have their turn. With nothing asked
 * before, only noNextSession is tried.
 */
export const moreOfAnswer = (talk: Talk): Reply | undefined =>
  talk.before.length
    ? (dearestDay(talk) ??
      costOfDaysTold(talk) ??
      moreOfPeak(talk) ??
      aheadOfOthers(talk) ??
      inKilometers(talk) ??
      moreOfLapTold(talk) ??
      moreOfTraining(talk) ??
      moreOfTwo(talk) ??
      moreOfDays(talk) ??
      moreOfSteps(talk) ??
      moreOfTracks(talk) ??
      moreOfPrices(talk) ??
      dayOfRide(talk) ??
      moreOfTires(talk) ??
      reasonOfGap(talk) ??
      moreOfBoth(talk) ??
      dayOfLap(talk) ??
      riddenForLap(talk) ??
      gapBetweenSetups(talk) ??
      secondsOfGap(talk) ??
      lengthOfNextTurn(talk) ??
      lengthOfTraining(talk) ??
      moreOfGoals(talk) ??
      sharesOfCosts(talk) ??
      mostOfCosts(talk) ??
      unrecordedPart(talk) ??
      otherEventsPaid(talk) ??
      moreOfEvents(talk) ??
      moreOfEventCosts(talk) ??
      moreOfGarage(talk) ??
      dearerBike(talk) ??
      priceOfWorkAhead(talk) ??
      priceOfWork(talk) ??
      timeSinceWork(talk) ??
      amountOfOil(talk) ??
      riddenOnThat(talk) ??
      otherPressure(talk) ??
      pressureComingIn(talk) ??
      pressuresOfBoth(talk) ??
      moreOfCompared(talk) ??
      moreOfBest(talk) ??
      moreOfPlans(talk) ??
      moreOfSetups(talk) ??
      moreOfTeam(talk) ??
      moreOfPlaces(talk) ??
      moreOfRides(talk) ??
      lapAtOtherTrack(talk) ??
      reasonOfAnswer(talk))
    : noNextSession(talk)
