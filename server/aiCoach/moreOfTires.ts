/** "How many sessions has it done?", "which ones was it in?" asks for the rides on the tire just told of. */

import { plain } from '../lib/plainText'
import { ridden } from './answers/amountAnswers'
import { tireLaps } from './answers/answersByWords'
import { placeOfTires } from './answers/tireNotRecorded'
import { daysOnTire, lapsUntil, scopeOn } from './answers/tireRides'
import { tireLapsOn } from './answers/tireAges'
import { costOfThisTire } from './answers/tireCosts'
import { usageOf } from './answers/tireAnswers'
import { looksBack } from './answers/tireMeant'
import { tireName, tireOf } from './answers/tireRecords'
import { asksNewest, longestTires, newestTires } from './answers/longestTires'
import { tireTexts } from './answers/tireTexts'
import { namesOnly } from './questions/namesOnly'
import { type Reply, replyAbout, replyWith } from './meanings'
import { anyOf, asksWhereKept } from './questions/askingHow'
import { isPerLap } from './questions/rates'
import { completed } from './questions/followUps'
import { moreOfTireTold } from './moreOfTireTold'
import { moreOfTireVerdict } from './moreOfTireVerdict'
import { ofMoney } from './questions/ofMoney'
import { topicsOf } from './questions/parsedQuestion'
import { questions } from './questions/questions'
import { askedBefore } from './questions/toldBefore'
import { partsOf, type Topic } from './questions/topics'
import { recordsTold } from './recordsTold'
import type { Talk } from './talk'

/**
 * Anchored at both ends: "and which sessions was it in" fits, but "which sessions was it in at
 * brno" does not, as the place makes it more than a question about all the rides.
 */
const whichRides = anyOf([
  '^(and |so )?((in|on|for|at) )?(which|what) (sessions?|days?|ones|events?) (was|were|did|have|has) (it|they|that|this|i) ?(been )?(use |run |have )?(it|them|that)?( (in|on|for|used|at|fitted|out))*$',
  '^(und )?(in|an|bei|auf)? ?welche[nmr]? (sessions?|tagen?|turns?|events?) (war|waren|ist|bin|hab|habe|hatte) (ich )?(er|der|die|sie|den|ihn|das|mit dem)( (drauf|drin|dabei|montiert|im einsatz|gefahren|benutzt))*$',
  '^(a |i )?(w|na|podczas)? ?(ktor\\w+|jaki\\w+) (sesj\\w+|dni\\w*|wyjazd\\w+|eventach) (ona|on|to|je|go|ja|jej)? ?(byl\\w*|jezdzil\\w*|uzywal\\w*|mial\\w*)( (ona|on|to|na niej|na nim|je|go|ja|jej|zalozon\\w+))*$',
  '^(y )?(en )?(que|cuales) (tandas?|sesion(es)?|dias?|eventos?) (lo|la|los|las)? ?(estuvo|estuvieron|lleve|use|monte|tuve|puse|fue)( (puest[oa]s?|montad[oa]s?))*$',
])

/**
 * What may be named next to the price; anything else with a meaning of its own stops priceOfLap.
 */
const besidePrice: Topic[] = ['lap', 'count', 'howMuch', 'rate', 'each', ...ofMoney]

/** "What did this one set me back?", "and per lap?" */
function priceOfLap(talk: Talk): Reply | undefined {
  const { category, question, now, before } = talk
  // A word without parts passes, and one with parts needs at least one topic from the list. So
  // "and per lap?" is taken, while a word with other topics alone ends it.
  const isOnly = now.words.every(
    ({ topics }) => !partsOf(topics).length || topics.some((topic) => besidePrice.includes(topic)),
  )
  if (category !== 'tire' || !isOnly || !isPerLap(plain(question.text))) return undefined
  const label = 'tire_price'
  // "Per lap" alone could be about other figures, so the question just before has to have been the
  // price of this tire.
  if (askedBefore(talk, before)?.label !== label) return undefined
  // costOfThisTire('lap') returns the function that answers. The probability is 1 because the
  // meaning is settled by the checks above, not estimated.
  const meant = { figure: { answer: costOfThisTire('lap'), means: [] } }
  const reply = replyWith(talk, now, { label, probability: 1, meant })
  return reply && { ...reply, goesOn: true }
}

function ridesOnIt({ records, formatter, question, told, scopeOf, now }: Talk) {
  if (!whichRides.test(plain(question.text))) return undefined
  const head = told.at(-1) ?? ''
  // With several tires in the answer, the first that recordsTold returns is taken.
  const [tire] = recordsTold(records, 'tire', formatter)(head)
  // If the answer names a motorcycle as well, "it" could be either, so no reply is given rather
  // than one about the wrong thing.
  if (!tire || recordsTold(records, 'motorcycle', formatter)(head).length) return undefined
  // What the question names is dropped before the scope is narrowed to the tire, so the rides are
  // chosen by the tire told of and not by a name read into the wording.
  const scope = scopeOn(records, formatter, scopeOf({ ...now, named: {} }), tireOf(records, tire))
  const reply: Reply = {
    kind: 'figure',
    goesOn: true,
    answer: () => ridden(records, formatter, scope),
  }
  return reply
}

const onThem = anyOf([
  'on (them|those|these|both)|have they|do they have|they ve',
  '(auf|mit) (denen|ihnen|beiden|den beiden)|haben (die|sie)( beiden)?',
  'na (nich|obu|tych)|(one )?maja',
  '(con|en|sobre) (ell[oa]s|es[oa]s|amb[oa]s)|tienen|llevan',
])

/** "Which tires were on?", "how many laps did I do on them?" */
function lapsOnThem({ records, formatter, question, told, now, scope }: Talk) {
  const said = topicsOf(now)
  const isOfLaps = said.has('count') && (said.has('lap') || said.has('km'))
  // A time, a place or the weather asks for a part of the laps, while the head below gives the
  // usage of the whole tire. Such questions are left to others.
  const isOfSome = now.words.some(({ topics }) =>
    partsOf(topics).some((part) => part === 'time' || part === 'place' || part === 'weather'),
  )
  if (!isOfLaps || isOfSome || !onThem.test(plain(question.text))) return undefined
  const head = told.at(-1) ?? ''
  // Put in the order in which the answer named them, so that the figures follow the list the rider
  // has just read.
  const tires = recordsTold(
    records,
    'tire',
    formatter,
  )(head)
    .map((id) => tireOf(records, id))
    .toSorted((one, other) => head.indexOf(tireName(one)) - head.indexOf(tireName(other)))
  if (!tires.length) return undefined
  const ride = records.rides().find(({ id }) => id === scope.related.session)
  // A span of a single day, the one on which the session in scope was ridden. Without such a ride
  // it stays undefined and no facts are added.
  const past = ride && { from: ride.day, to: ride.day }
  const reply: Reply = {
    kind: 'figure',
    goesOn: true,
    // The head has the whole usage of each tire, the facts what was ridden on it that day.
    // Promise.all keeps the order of its input, so the facts line up with the tires in the head
    // whichever is ready first.
    answer: async () => ({
      head: tires.map((tire) => usageOf(tire, formatter)).join(' '),
      facts: past
        ? await Promise.all(
            tires.map(async (tire) => {
              // The day goes into the scope before scopeOn narrows it to one tire, so both limits
              // hold together.
              const own = scopeOn(records, formatter, { ...scope, past }, tire)
              return (await ridden(records, formatter, own)).head
            }),
          )
        : [],
    }),
  }
  return reply
}

/** "What pressure did I run at Brno?", "and in the wet?" looks back too: a retired tire gets no other pressures. */
function pressuresThen(talk: Talk): Reply | undefined {
  const { records, category, question, following, before } = talk
  const last = before.at(-1) ?? ''
  // looksBack reads the question before, not this one: "and in the wet?" does not itself show that
  // it is about the past.
  if (category !== 'tire' || following !== 'needed' || !looksBack(last)) return undefined
  // A tire in any other state goes on to the remaining follow-ups.
  const isRetired = tireOf(records, question.id).status === 'Retired'
  if (!isRetired || askedBefore(talk, before)?.label !== 'pressure') return undefined
  // The short question is completed from the ones before it, and the scope comes from the first
  // reading.
  const { readings } = completed(talk, question.text, before)
  // The text joins both questions, so that whatever reads it sees "at Brno" from the first as well
  // as "in the wet" from the second.
  return replyAbout(talk, talk.scopeOf(readings[0]), {
    meant: { category, question: questions.tire.best_pressures! },
    text: `${last} ${question.text}`,
  })
}

/**
 * Asks for the laps as they stood at the ride told of; hadBefore below asks for those from before
 * it. lapsTheyHad needs one of the two to fit.
 */
const hadThen = anyOf([
  '(did|had) (they|those|these) (\\w+ )?(have|had|got|done)?.*(then|by then|at that (time|point)|that day)',
  'hatten (die|sie) (\\w+ )?(da|damals|dann|zu dem zeitpunkt).*',
  '(mialy|one mialy) (\\w+ )?(wtedy|wowczas).*|wtedy mialy',
  '(tenian|llevaban) (\\w+ )?(entonces|ese dia|en ese momento)',
])

const hadBefore = anyOf([
  '(they|those|these|it|the tyres|the tires|the rear|the front) (\\w+ ){0,3}(before|by then|going into)|on (them|those) before',
  '(die|sie|de|reifen|der hintere|der vordere|drauf) (\\w+ ){0,3}(davor|vorher|zuvor|bis dahin)|(davor|vorher|zuvor) (\\w+ ){0,3}(drauf|drauf ?gehabt|runter)',
  '(one|opony|opona|mial\\w*|na nich|przejechal\\w*|zrobil[ay]) (\\w+ ){0,3}(przedtem|wczesniej|przed (ta|tym|tamta|nia))|(przedtem|wczesniej) (\\w+ ){0,2}(one|mial\\w*|na nich)',
  '(tenian?|llevaban?|las gomas|los neumaticos|las ruedas|hicieron|habian hecho) (\\w+ ){0,2}antes|antes (\\w+ ){0,3}(tenian?|llevaban?)',
])

/** "Which tires were on?", "how many laps did they have then?", "and before that?" */
function lapsTheyHad({ records, formatter, question, told, now, scope }: Talk): Reply | undefined {
  const said = topicsOf(now)
  // The session in scope gives the day to count up to.
  const ride = records.rides().find(({ id }) => id === scope.related.session)
  const text = plain(question.text)
  const isBefore = hadBefore.test(text)
  const isAsked = said.has('count') && said.has('lap') && (isBefore || hadThen.test(text))
  // Without a ride there is no such day, so the list stays empty and no reply comes of it. The `!`
  // after `ride` further down relies on this: ids are found only when a ride is.
  const ids = isAsked && ride ? recordsTold(records, 'tire', formatter)(told.at(-1) ?? '') : []
  const before =
    ids.length && isBefore ? tireLapsOn(records, formatter, { ride: ride!, said }) : undefined
  // tireLapsOn may give nothing for "before"; the question then falls through to lapsUntil with
  // the day of the ride, as for "then".
  if (before) return { kind: 'figure', goesOn: true, answer: () => ({ ...before, isOfAll: true }) }
  // One text for each tire told, joined by spaces below: two tires give two texts in a single
  // head.
  const heads = ids.map((id) => lapsUntil(records, formatter, tireOf(records, id), ride!.day))
  return heads.length
    ? { kind: 'figure', goesOn: true, answer: () => ({ head: heads.join(' '), isOfAll: true }) }
    : undefined
}

const stillOwned = anyOf([
  '(do|have) i still (have|got|own|use) (them|those|these|it|that)',
  'hab(e)? ich (die|sie|den|ihn) (\\w+ )?noch|hab(e)? ich noch',
  '(mam|uzywam) (je |ich |ja )?(jeszcze|nadal|wciaz)|(jeszcze|nadal|wciaz) (je |ja )?mam',
  '(los|las|lo|la) (tengo|conservo|uso) (todavia|aun)|(todavia|aun|sigo) (los|las|lo|la)? ?(tengo|conservo|uso|teniendo)',
])

/** "Which tires did I use there?", "do I still have them?" */
function stillInUse({
  records,
  formatter,
  category,
  question,
  told,
  now,
}: Talk): Reply | undefined {
  // On the page of a tire the status belongs to the tire shown, so this is for questions asked
  // elsewhere.
  const isAsked = category !== 'tire' && stillOwned.test(plain(question.text))
  const isOpen = isAsked && namesOnly(topicsOf(now), ['tire', 'tires', 'use', 'own', 'left'])
  const ids = isOpen ? recordsTold(records, 'tire', formatter)(told.at(-1) ?? '') : []
  const heads = ids.map((id) => {
    const tire = tireOf(records, id)
    // There are two outcomes: Retired is told as retired, and any other status as in use.
    const status = tire.status === 'Retired' ? tireTexts.isRetired : tireTexts.isInUse
    return `${usageOf(tire, formatter)} ${formatter.say(status)}`
  })
  return heads.length
    ? { kind: 'figure', goesOn: true, answer: () => ({ head: heads.join(' '), isOfAll: true }) }
    : undefined
}

const mostLaps = anyOf([
  '(which|what)( one| of (them|those))? (has|have|had|did|done) (\\w+ )?(the )?most (laps|km)',
  'welche[rns]?( davon| von denen)? (hat|hatte) (\\w+ )?(die )?meisten (runden|km|kilometer)',
  'ktor\\w+( z nich)? (ma|zrobil\\w*) najwiecej (okrazen|kolek|km|kilometrow)',
  '(cual|que)( de ell[oa]s)? (tiene|lleva) mas (vueltas|km|kilometros)',
])

/** "Which tires do I have?", "which is the newest?", "which has the most laps?" */
function rankedOfThem({ records, formatter, question, earlier, scope }: Talk): Reply | undefined {
  const text = plain(question.text)
  // The newest is tested first, so a question that fits both patterns is answered by age and not
  // by laps.
  const answer = asksNewest(text) ? newestTires : mostLaps.test(text) ? longestTires : undefined
  // Takes it that `earlier` holds at least one question. That one has to be about tires, since
  // "which is the newest?" does not say so itself.
  const isOfTires = ofAnyTire.some((one) => topicsOf(earlier.at(-1)!).has(one))
  // Ends of the motorcycle are allowed, so "which front is the newest?" still counts; other topics
  // are left to the follow-ups after this one.
  const isOnly = namesOnly(scope.said, [...ofAnyTire, ...ends, 'fresh', 'lap', 'km'])
  return answer && isOfTires && isOnly
    ? { kind: 'figure', goesOn: true, answer: () => answer(records, formatter, scope) }
    : undefined
}

/**
 * The English "since" has to end the question: "how many days has it done since" fits, "since may"
 * does not, as that names a start of its own.
 */
const sinceThen = anyOf([
  'since( then| that day)?$|from then( on)?$',
  'seitdem|seither|seit (damals|dem( tag)?)',
  'od (tego czasu|tamtej pory|tamtego (czasu|dnia)|wtedy)',
  'desde (entonces|ese dia|aquello)',
])
/**
 * Labels of the questions after which "since" can mean the day the tire came into use.
 */
const sinceFitted = ['tire_fitted', 'tire_owned', 'tire_usage', 'tire_bought']
const ofLaps: Topic[] = ['lap', 'km']
const ofDays: Topic[] = ['day', 'event', 'session']

/** "When did I fit it?", "how many days has it done since?" counts all its rides. */
function riddenSinceFitted(talk: Talk): Reply | undefined {
  const { category, question, now, scope } = talk
  const isOf = (topics: Topic[]) => topics.some((topic) => scope.said.has(topic))
  // A count is needed together with laps or kilometres, or with days, events or sessions.
  const isCounted = scope.said.has('count') && (isOf(ofLaps) || isOf(ofDays))
  const isAsked = category === 'tire' && isCounted && sinceThen.test(plain(question.text))
  // Looked up only once the wording fits; any other question before it would give "since then" a
  // different start.
  const told = isAsked ? askedBefore(talk, talk.before) : undefined
  if (!told || !sinceFitted.includes(told.label)) return undefined
  // Laps win if both are named: "how many laps on how many days" goes to tireLaps. The label below
  // stays tire_days in both cases.
  const meant = { figure: { answer: isOf(ofLaps) ? tireLaps : daysOnTire, means: [] } }
  const reply = replyWith(talk, now, { label: 'tire_days', probability: 1, meant })
  return reply && { ...reply, goesOn: true }
}

/**
 * rankedOfThem above uses this list and the next one too. That works because it reads them when
 * called, by which time the module has to have loaded.
 */
const ofAnyTire: Topic[] = ['tire', 'tires', 'frontTire', 'rearTire', 'rainTire']
const ends: Topic[] = ['front', 'rear', 'frontTire', 'rearTire', 'bothEnds', 'otherEnd']
/**
 * Rankings that can be asked again for the other end.
 */
const ranked = ['tire_shortest', 'tire_longest', 'tire_newest']

/** "Which front has the fewest laps?", "and which rear?" */
function otherEndRanked(talk: Talk): Reply | undefined {
  const { now, before } = talk
  const said = topicsOf(now)
  const isOfEnd = ends.some((end) => said.has(end))
  // Besides the end, "which" and "tire" may be named, and topics without parts. Anything more,
  // such as a place, would change the question and not just the end.
  const isOnly = [...said].every(
    (topic) =>
      topic === 'which' || topic === 'tire' || ends.includes(topic) || !partsOf([topic]).length,
  )
  const told = isOfEnd && isOnly ? askedBefore(talk, before) : undefined
  // The guess of the earlier question is needed as well as its label, since it is handed on below
  // to get the same ranking again.
  if (!told?.guess || !ranked.includes(told.label)) return undefined
  // The words for the old end are taken out and the new ones added. "Which front has the fewest
  // laps?" and "and which rear?" become "which has the fewest laps and which rear"; if "front"
  // stayed, both ends would be asked for.
  const kept = told.parsed.words.filter(({ topics }) => !topics.some((one) => ends.includes(one)))
  const reply = replyWith(talk, { ...told.parsed, words: [...kept, ...now.words] }, told.guess)
  return reply && { ...reply, goesOn: true }
}

/** "Which tires do I have?", "where did I put them?" */
const placeOfThem = ({ records, formatter, question, earlier, scope }: Talk) =>
  asksWhereKept(question.text) && ofAnyTire.some((one) => topicsOf(earlier.at(-1)!).has(one))
    ? {
        kind: 'figure' as const,
        goesOn: true,
        // Answers under the scope of this question, so an end or a date named in it still counts.
        answer: () => placeOfTires(records, formatter, scope),
      }
    : undefined

/**
 * The first reply wins, so the order matters. lapsTheyHad stands ahead of lapsOnThem because "how
 * many laps on them before" fits the wording of both, and the later one could answer it with the
 * whole usage. A new follow-up belongs ahead of those with looser patterns.
 */
export const moreOfTires = (talk: Talk): Reply | undefined =>
  placeOfThem(talk) ??
  moreOfTireTold(talk) ??
  moreOfTireVerdict(talk) ??
  rankedOfThem(talk) ??
  lapsTheyHad(talk) ??
  stillInUse(talk) ??
  priceOfLap(talk) ??
  pressuresThen(talk) ??
  ridesOnIt(talk) ??
  lapsOnThem(talk) ??
  otherEndRanked(talk) ??
  riddenSinceFitted(talk)
