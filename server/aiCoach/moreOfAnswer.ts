/** Follow-ups that ask for more of the answer just given: its reason, its day, what was ridden, its greatest part, the time since some work, the amount of oil, or the other pressure. */

import { riddenOnOil } from './answers/answersByWords'
import { dayOfBest } from './answers/bestLaps'
import { comparesBikeCosts, costsOfBikes } from './answers/bikeCosts'
import { lengthOfTurnTold } from './answers/calendarAnswers'
import { comparedSessions } from './answers/comparisonAnswers'
import { kindsOfEachBike } from './answers/costKinds'
import { partKindsIn } from './answers/partAnswers'
import { asksWhatMost, dearestShare, isOfCosts } from './answers/dearestShare'
import { gapOfSetups } from './answers/comparedSetups'
import { plain } from '../lib/plainText'
import { type Reply, replyAbout, replyWith } from './meanings'
import { anyOf, asksReasonOnly } from './questions/askingHow'
import { completed } from './questions/followUps'
import { type ParsedQuestion, textOf, topicsOf } from './questions/parsedQuestion'
import { ofMoney } from './questions/ofMoney'
import { questions } from './questions/questions'
import { recognisable } from './questions/intentClassifier'
import { isSoFar } from './questions/intentsByWords'
import type { Scope } from './questions/scope'
import { askedBefore, bestLapBefore, bestLapTold } from './questions/toldBefore'
import { type Nuance, nuancesIn, partsOf, type Topic } from './questions/topics'
import { moreOfBest } from './moreOfBest'
import { moreOfGarage } from './moreOfGarage'
import { moreOfPlans } from './moreOfPlans'
import { moreOfRides } from './moreOfRides'
import { moreOfSetups } from './moreOfSetups'
import { lapAtOtherTrack, reasonOfAnswer } from './reasonOfAnswer'
import type { Talk } from './talk'

const comparing: Nuance[] = ['quicker', 'slower']
const ofPace: Topic[] = ['faster', 'progress', 'slow']

/** "Am I quicker than last time?", "why was that?" */
function reasonOfGap({ records, formatter, question, earlier, scopeOf }: Talk): Reply | undefined {
  const last = earlier.at(-1)
  if (!last || !asksReasonOnly(question.text)) return undefined
  const nuances = nuancesIn(textOf(last))
  const isOfPace =
    nuances.has('than') &&
    (comparing.some((one) => nuances.has(one)) || ofPace.some((topic) => topicsOf(last).has(topic)))
  const why = { text: '', topics: ['why' as const], languages: [] }
  const scope = scopeOf({ ...last, words: [...last.words, why] })
  return isOfPace
    ? { kind: 'figure', goesOn: true, answer: () => comparedSessions(records, formatter, scope) }
    : undefined
}

const whenThat = anyOf([
  '^(and )?when (was|did|is) (i )?((ride|do|set|get|manage|record) )?(that|it|this)( one| lap| time)?$',
  '^(und )?wann (war|bin|hab|habe) (ich )?(das|die|den|sie)( runde| zeit)?( gefahren| geschafft| gemacht)?$',
  '^(a |i )?kiedy (to |ja |go |je )?(bylo|pojechal\\w*|zrobil\\w*|wykrecil\\w*|przejechal\\w*|ustanowil\\w*)( to)?$',
  '^(y )?cuando (fue|(lo|la) (hice|marque|consegui|rode))( eso)?$',
])

/** "My best lap here?", "when did I ride that?" */
function dayOfLap(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  if (!whenThat.test(plain(question.text))) return undefined
  const scope = bestLapBefore(talk, before)
  const told = scope && dayOfBest(records, formatter, scope)
  return told && { kind: 'figure', goesOn: true, answer: () => told }
}

const wasThat = anyOf([
  '(was|is|were) (that|it|this)|that was|did i (do|ride|set|get|manage) (that|it|this)',
  '(war|ist) (das|es|die)|das war|wars|(bin|hab|habe) ich (das|die|den|sie)',
  '(to|ono) (bylo|byl|byla)|(bylo|byl|byla) to|(zrobil|wykrecil|pojechal|jechal)\\w* (to|je)|to (zrobil|wykrecil|pojechal|jechal)\\w*',
  'fue|era|(la|lo) (hice|marque|consegui|rode)',
])
const ridden: Topic[] = ['bike', 'setup', 'tire']
const ofThatLap: Topic[] = [...ridden, 'lap', 'ride', 'rode', 'riddenOn', 'use', 'which']

/** "My best lap here?", "was that on the R6 or the Fireblade?" asks what that lap was ridden on, not for the best on the R6. */
function riddenForLap(talk: Talk): Reply | undefined {
  const { question, now, before } = talk
  const { place, motorcycle, setup, tire } = now.named
  const namesRidden = !!motorcycle || !!setup || !!tire
  const asksMore = now.words.some(
    ({ topics }) =>
      partsOf(topics).length > 0 && !topics.some((topic) => ofThatLap.includes(topic)),
  )
  if (!namesRidden || asksMore || !wasThat.test(plain(question.text))) return undefined
  if (!bestLapTold(talk, before)) return undefined
  const words = now.words.filter(({ topics }) => topics.some((topic) => ridden.includes(topic)))
  const asked = { ...now, words, named: place ? { place } : {} }
  const { meant } = recognisable.ridden_with!
  const reply = replyWith(talk, asked, { label: 'ridden_with', probability: 1, meant })
  return reply && { ...reply, goesOn: true }
}

const howManySeconds = anyOf([
  '^(and |so |but )?(by )?(exactly )?(how (many|much)|what)( is (it|that))?( exactly)?( in)? (seconds?|secs?|tenths)( exactly| precisely| is (it|that)| was (it|that)| (quicker|faster|slower))*$',
  '^(and )?by how much$|^(und )?um (wie ?viel|wia ?(vui|vu|vei))$|^(a )?o ile$|^(y )?(en|por) cuanto$',
  '^(und |also )?(um )?(genau )?(wie ?viele?|was)( genau)?( sind das)?( in)? (sekunden?|zehntel)( genau| exakt| sind das| ist das| waren das| schneller| langsamer)*$',
  '^(a |i |to )?(o )?(dokladnie )?ile( to)?( dokladnie)?( w)? (sekund\\w*|dziesiat\\w*)( dokladnie| to| szybciej| wolniej)*$',
  '^(y |pero )?(en )?(exactamente )?(cuant[oa]s?|que)( es| son)?( exactamente)?( en)? (segundos?|decimas?)( exactamente| son| es| fueron| mas| menos| rapido| lento)*$',
])
const ofGaps = [
  'getting_faster',
  'track_progress',
  'improved_where',
  'years_compare',
  'compare_previous',
  'compare_best',
]
const counted = { text: '', topics: ['count' as const], languages: [] }

/** "Have I become quicker here since summer?", "how many seconds exactly?" */
function secondsOfGap(talk: Talk): Reply | undefined {
  if (!howManySeconds.test(plain(talk.question.text))) return undefined
  const told = askedBefore(talk, talk.before)
  if (!told?.guess || !ofGaps.includes(told.label)) return undefined
  const { parsed, guess } = told
  const reply = replyWith(talk, { ...parsed, words: [...parsed.words, counted] }, guess)
  return reply && { ...reply, goesOn: true }
}

/** "Am I quicker with this or the wet one?", "by how much?" */
function gapBetweenSetups(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, before, scopeOf, read } = talk
  const last = before.at(-1)!
  const isOfPace = comparing.some((one) => nuancesIn(last).has(one))
  if (category !== 'setup' || !isOfPace || !howManySeconds.test(plain(question.text)))
    return undefined
  const asked = { ...question, text: last, scope: scopeOf(read(last)) }
  const gap = gapOfSetups(records, formatter, asked)
  return gap && { kind: 'figure', goesOn: true, isForNextRide: true, answer: () => gap }
}

const ofTurns = ['next_turn', 'turns_left', 'event_next']
const howLongIsIt = anyOf([
  '^(and |n )?for how long$',
  '^(and |n |so )?(for )?how (long|many minutes) (is|s|does|will|am|are|do)( (it|that|this|one|i|the (stint|turn|run|session)))?( (out|on|last|take|be|go|for|riding|ride|going))*$',
  '^(und )?(fur )?wie ?(lang|lange|viele minuten) (ist|geht|dauert|bin|fahr|fahre|muss|darf|soll)( (er|sie|es|das|die|der|ich|dann|stint|turn|ausfahrt|draussen|dran|fahren))*$',
  '^(a |i )?(na )?(ile|jak dlugo)( minut)?( (to|on|ona|ten|ta|wtedy))? ?(trwa|potrwa|bedzie trwac|bedzie trwal\\w*|jade|jezdze|mam jechac)?( (to|on|ona|ten|ta|wyjazd|zmiana|stint))*$',
  '^(y )?(por |durante )?cuant(o|os|o tiempo|os minutos) (dura|durara|es|estoy|salgo|ruedo|me toca)( (eso|esa|ese|la|el|fuera|rodando|tanda|salida|relevo|stint))*$',
])

/** "When am I out next?", "and how long is it?" */
function lengthOfNextTurn(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  if (!howLongIsIt.test(plain(question.text))) return undefined
  const told = askedBefore(talk, before)
  const length =
    told && ofTurns.includes(told.label) && lengthOfTurnTold(records, formatter, told.scope)
  return length
    ? { kind: 'figure', goesOn: true, isForNextRide: true, answer: () => ({ head: length }) }
    : undefined
}

const spent = { text: '', topics: ['spent' as const], languages: [] }
const onlyLength: Topic[] = ['long', 'clock', 'count', 'howMuch', 'filler']

/** "What do I train today?", "how long does it take?" */
function lengthOfTraining(talk: Talk): Reply | undefined {
  const { category, question, before, now } = talk
  const isLength =
    nuancesIn(question.text).has('takesTime') &&
    now.words.every(({ topics }) => topics.every((topic) => onlyLength.includes(topic)))
  const told = category === 'training' && isLength ? askedBefore(talk, before) : undefined
  return told?.label === 'plan_today'
    ? replyAbout(talk, told.scope, {
        meant: { category: 'training', question: questions.training.day_plan! },
        text: `${textOf(told.parsed)} ${question.text}`,
      })
    : undefined
}

/** "How much did I spend this year?", "what did most of it go to?" */
function mostOfCosts(talk: Talk): Reply | undefined {
  const { records, formatter, question, before, now, scopeOf } = talk
  const isOfOtherTime = now.words.some(({ topics }) => partsOf(topics).includes('time'))
  if (isOfOtherTime || !asksWhatMost(question.text)) return undefined
  const { readings } = completed(talk, before.at(-1)!, before.slice(0, -1))
  const [parsed] = readings
  // the verb may be misspelled
  const label = askedBefore(talk, before)?.label
  const money = label === 'spent_parts' ? [spent] : []
  const scope = scopeOf({ ...parsed, words: [...parsed.words, ...money] })
  return isOfCosts(scope)
    ? { kind: 'figure', goesOn: true, answer: () => dearestShare(records, formatter, scope) }
    : undefined
}

/** The costs of motorcycles that a message compares: "which of the two is dearer?", or only "so which is dearer?" after what each cost. */
function bikesCompared(talk: Talk, text: string, before: string[]): Scope | undefined {
  const { read, scopeOf } = talk
  const now = read(text)
  const scope = scopeOf(now)
  if (comparesBikeCosts(scope)) return scope
  const isOpen = now.words.every(({ topics }) => partsOf(topics).every((part) => part === 'asking'))
  const last = before.at(-1)
  if (!last || !isOpen || !nuancesIn(text).has('dearer')) return undefined
  const { parsed } = askedBefore(talk, before)!
  const isOfBikes = before.slice(-2).some((one) => !!read(one).named.motorcycle)
  const isOfMoney = ofMoney.some((topic) => topicsOf(parsed).has(topic))
  const { motorcycle: _, ...named } = parsed.named
  return isOfBikes && isOfMoney ? scopeOf({ ...parsed, named }) : undefined
}

/** "What did I spend on this one?", "and on the Yamaha?", "so which is dearer?", "why?" */
function dearerBike(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  if (!records.sees('maintenance') || records.motorcycles().length < 2) return undefined
  const asked = asksReasonOnly(question.text)
    ? bikesCompared(talk, before.at(-1)!, before.slice(0, -1))
    : undefined
  if (asked)
    return {
      kind: 'figure',
      goesOn: true,
      answer: () => kindsOfEachBike(records, formatter, asked),
    }
  if (comparesBikeCosts(talk.scope)) return undefined
  const compared = bikesCompared(talk, question.text, before)
  const costs = compared && costsOfBikes(records, formatter, compared)
  return costs && { kind: 'figure', goesOn: true, answer: () => costs }
}

/** In German, "how much should be in there?" names no track. */
const isOfTire = ({ topics }: ParsedQuestion['words'][number]) => !topics.includes('here')

/** "What pressure cold?", "and hot, how much should it be?" */
function otherPressure(talk: Talk): Reply | undefined {
  const { category, question, scopeOf, now, earlier, before } = talk
  const last = earlier.at(-1)
  const said = topicsOf(now)
  // a German "warm" may also ask for the weather
  const isOfHeat = said.has('cold') !== (said.has('hot') || said.has('temperature'))
  const namesOther = [...said].some(
    (topic) => partsOf([topic]).includes('thing') && topic !== 'amount' && topic !== 'temperature',
  )
  const isMeant = category === 'tire' && isOfHeat && !namesOther && !!last
  return isMeant && topicsOf(last).has('pressure')
    ? {
        ...replyAbout(talk, scopeOf({ ...now, words: now.words.filter(isOfTire) }), {
          meant: { category, question: questions.tire.best_pressures! },
          text: `${before.at(-1)} ${question.text}`,
        }),
        isForNextRide: true,
      }
    : undefined
}

const howLongAgo = anyOf([
  '^(and |n |so )?how (long|far|(many|much) \\w+( \\w+)?)( (is|was|s) (that|it|this))? (ago|back)( (is|was|s) (that|it|this))?( now)?$',
  '^(und )?(wie ?viele? \\w+|wie ?lange?)( (ist|sind|war) (das|es))?( jetzt| schon| nun)* her( (ist|sind|war) (das|es))?$',
  '^(a |i )?ile( to| bylo)*( \\w+)?( to| bylo)* temu( to| bylo)*$',
  '^(y )?(cuant[oa]s? \\w+ hace|hace cuant[oa]s?( \\w+)?)( ya)?( de (eso|esto|ello))?( fue)?( eso)?$',
])
const ofWorkDone = ['oil_last', 'oil_due', 'work_last', 'part_last', 'work_by', 'since_work']

/** "When did I last change the oil?", "how many hours ago is that?" */
function timeSinceWork(talk: Talk): Reply | undefined {
  const { question, scopeOf, now, before } = talk
  if (!howLongAgo.test(plain(question.text))) return undefined
  const told = askedBefore(talk, before)
  if (!told || !ofWorkDone.includes(told.label)) return undefined
  const scope = scopeOf({ ...now, named: told.parsed.named, dates: {} })
  return scope.related.motorcycle
    ? replyAbout(talk, scope, {
        meant: { category: 'motorcycle', question: questions.motorcycle.work_since! },
        text: `${textOf(told.parsed)} ${question.text}`,
      })
    : undefined
}

const howMuchGoesIn = anyOf([
  'how (much|many)( litres?| liters?| oil| of it)* (goes|go|fits?|should go|has to go) in\\w*|how (much|many)( litres?| liters?| oil| of it)* (does|do|will|would|should) (it|she|he|i|the \\w+) (take|need|hold|want|put in)',
  '(wie ?viele?|was)( ol| liter)* (geht|gehen|kommt|kommen|passt|passen|muss|mussen|soll|gehort)( \\w+){0,3} (rein|drauf|hinein|rin|hin)|wie ?viele?( ol| liter)* (braucht|brauch|brauche|nimmt|schluckt|fasst|kriegt|will) \\w+',
  'ile( oleju| litrow| tego| tam| do niej| do niego| jej)* (wchodzi|wejdzie|wlac|wlewam|wlewa|nalac|leje|lac|potrzeba|potrzebuje|bierze|miesci|zmiesci|idzie|trzeba)',
  '(cuanto|cuantos)( litros| aceite| le| se| hay que| tengo que)* (entran?|caben?|echo|echar|echarle|pongo|poner|ponerle|meto|meter|meterle|lleva|necesita|coge|admite|traga)',
])
const ofOil: Topic[] = ['oil', 'oilChange', 'grade']

/** "When is the oil due?", "and how much goes in?" */
function amountOfOil(talk: Talk): Reply | undefined {
  const { question, scopeOf, now, earlier, before } = talk
  const last = earlier.at(-1)
  const isOfOil =
    !!last &&
    ofOil.some((topic) => topicsOf(last).has(topic)) &&
    !partKindsIn(before.at(-1)!).length &&
    !partKindsIn(question.text).length
  if (!isOfOil || !howMuchGoesIn.test(plain(question.text))) return undefined
  const scope = scopeOf({ ...now, words: [], named: { ...last.named, ...now.named } })
  return scope.related.motorcycle
    ? replyAbout(talk, scope, {
        meant: { category: 'motorcycle', question: questions.motorcycle.what_oil! },
      })
    : undefined
}

const onIt = anyOf([
  '(on|with) (it|that)',
  'damit|drauf|darauf',
  'na (nim|tym)|z nim',
  'con (el|ese|eso)',
])
const ofOilTold = ['oil_last', 'oil_due', 'oil_kind']
const ofDistance: Topic[] = ['km', 'rode', 'done', 'use']

/** "When did I last change the oil?", "and how many km have I done on it?" */
function riddenOnThat(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before } = talk
  const said = topicsOf(now)
  const isAmount =
    (said.has('count') || said.has('howMuch')) && ofDistance.some((topic) => said.has(topic))
  const text = plain(question.text)
  if (!isAmount || !onIt.test(text) || !isSoFar(text)) return undefined
  const told = askedBefore(talk, before)
  const bikeId = told?.scope.related.motorcycle
  return bikeId && ofOilTold.includes(told.label) && records.oilOf(bikeId)?.lastDate
    ? { kind: 'figure', goesOn: true, answer: () => riddenOnOil(records, formatter, told.scope) }
    : undefined
}

export const moreOfAnswer = (talk: Talk): Reply | undefined =>
  talk.before.length
    ? (reasonOfGap(talk) ??
      dayOfLap(talk) ??
      riddenForLap(talk) ??
      gapBetweenSetups(talk) ??
      secondsOfGap(talk) ??
      lengthOfNextTurn(talk) ??
      lengthOfTraining(talk) ??
      mostOfCosts(talk) ??
      moreOfGarage(talk) ??
      dearerBike(talk) ??
      timeSinceWork(talk) ??
      amountOfOil(talk) ??
      riddenOnThat(talk) ??
      otherPressure(talk) ??
      moreOfBest(talk) ??
      moreOfPlans(talk) ??
      moreOfSetups(talk) ??
      moreOfRides(talk) ??
      lapAtOtherTrack(talk) ??
      reasonOfAnswer(talk))
    : undefined
