/**
 * Questions about lap times that set the rider's own against something else: the time of a friend, the dry, the best
 * sectors put together, or a day long ago. Read by their kind alone, they would get a neighbouring figure.
 */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { evenness } from './answers/averageLaps'
import { bestLap } from './answers/bestLaps'
import { bestMinus, takenOffBest } from './answers/bestMinus'
import type { FigureAnswering } from './answers/figureAnswers'
import { asksFirst, firstToday } from './answers/firstToday'
import { amountsOfDay, amountsOfOutings, asksAmounts } from './answers/outings'
import { asksIfRained } from './answers/wetDays'
import { moreOfRideTold } from './moreOfRideTold'
import { againstRival, asksBehindRival, comparesRival } from './answers/rivalTimes'
import { gapToIdeal } from './answers/sectorTimes'
import { sessionTime } from './answers/sessionAnswers'
import { slowerInWet } from './answers/slowerInWet'
import { askedOfDay, isOfDay } from './askedOfDay'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf, asksGapOnly } from './questions/askingHow'
import { spellLaps } from './questions/lapFigures'
import { asksTrackByRiding, busiestTrack } from './questions/mostOrLeast'
import { clausesOf, startsAsking, topicsOf } from './questions/parsedQuestion'
import { askedBefore, withoutTime } from './questions/toldBefore'
import { addedUp } from './questions/tracksByWords'
import { beside, nuancesIn, partsOf, type Topic } from './questions/topics'
import type { RiderRecords } from './riderRecords'
import { type Talk, talkOf } from './talk'

/** A message in plain letters, with each lap time as one word. */
const withTimes = (text: string) => plain(spellLaps(text))
const timeIn = (text: string) => Number(/xlaptime(\d+)/.exec(text)?.[1])

/** "Tom does 2:12 here, am I better?", "and how much am I behind him?" */
function rivalAsked({ question, before }: Talk, asked: string): FigureAnswering | undefined {
  const own = withTimes(asked)
  if (comparesRival(own)) return againstRival(timeIn(own), false)
  const last = withTimes(before.at(-1) ?? '')
  const isMore = asksGapOnly(question.text) || asksBehindRival.test(own)
  return isMore && !own.includes('xlaptime') && comparesRival(last)
    ? againstRival(timeIn(last), true)
    : undefined
}

const slower = anyOf([
  'slower|lose|losing|lost',
  'langsamer|verlier\\w*|verlor\\w*',
  'wolniej\\w*|trac\\w+|strat\\w+',
  'mas lent[oa]s?|pierd\\w+|perd\\w+',
])
const rain = anyOf(['rain', 'regen', 'deszcz\\w*', 'lluvia|agua'])
/** "Wet against dry: how big was the gap?", "what does it cost me here?" */
const gap = anyOf([
  'gap|differen\\w+|compar\\w*|versus|vs|costs? me|costing me',
  'unterschied\\w*|vergleich\\w*|kostet mich|abstand',
  'roznic\\w*|porown\\w*|kosztuje mnie',
  'diferencia|compar\\w*|me cuesta',
])
const howMuch = anyOf(['how much|how many', 'wie ?viele?|um was', 'ile', 'cuant[oa]s?'])
const besideSky: Topic[] = beside(
  'which details fee priced slow lose compare average wet dry weather time lap here count',
)

/** "How much slower am I in the wet?", or after "did I ever ride here in the wet?" only "how much slower was I?" */
function wetAsked(talk: Talk, asked: string): FigureAnswering | undefined {
  const { category, now, earlier } = talk
  const text = plain(asked)
  const isOfPage = category === 'progress' || category === 'track'
  const said = topicsOf(now)
  const isOfBoth = (said.has('wet') || rain.test(text)) && said.has('dry') && gap.test(text)
  const isAsked = (slower.test(text) && howMuch.test(text)) || isOfBoth
  if (!isOfPage || !isAsked) return undefined
  const last = topicsOf(earlier.at(-1) ?? now)
  const isAfterRain = asksIfRained(plain(talk.before.at(-1) ?? ''))
  const isOfWet =
    isOfBoth ||
    isAfterRain ||
    said.has('wet') ||
    (!said.has('dry') && last.has('wet') && !last.has('setup'))
  const namesMore =
    !!now.named.motorcycle ||
    !!now.named.setup ||
    !!now.named.tire ||
    [...said].some((topic) => partsOf([topic]).includes('thing') && !besideSky.includes(topic)) ||
    now.words.some(({ topics }) => partsOf(topics).includes('time'))
  return isOfWet && !namesMore ? slowerInWet : undefined
}

const nowadays = anyOf([
  'now|nowadays|these days|currently',
  'jetzt|mittlerweile|inzwischen|heutzutage|aktuell',
  'teraz|obecnie|aktualnie',
  'ahora|actualmente|hoy en dia',
])
const besideNow = anyOf([
  'and|so|what|how|do|am|i|is|it|my|doing|running|time|lap|quick|fast|best',
  'und|was|wie|fahre?|mache?|schaffe?|bin|ich|ist|es|meine?|zeit|runde|schnell',
  'a|i|ile|co|robie|mam|krece|jezdze|jaki|jest|moj|czas|kolko|szybko',
  'y|cuanto|que|en|hago|ruedo|ando|voy|tengo|es|mi|tiempo|vuelta|rapido',
])
const lapTold = /\d:\d\d[.,]\d{3}/

/** "What did I do on my first day here?", "and now?" */
function bestNow(talk: Talk): Reply['answer'] | undefined {
  const { records, formatter, question, before, told, scopeOf, category } = talk
  const text = plain(question.text)
  const rest = text.replaceAll(new RegExp(`${nowadays.source}|${besideNow.source}`, 'g'), '')
  const line = told.at(-1) ?? ''
  const isOnly = nowadays.test(text) && !rest.trim() && category !== 'session'
  const last = isOnly ? askedBefore(talk, before) : undefined
  // "what did I do on my first day?" may be answered with that day
  if (!last || !(lapTold.test(line) || last.scope.said.has('first'))) return undefined
  const { parsed } = last
  const words = withoutTime(parsed).words.filter(({ topics }) => partsOf(topics).includes('place'))
  const scope = scopeOf({ ...parsed, words, dates: {} })
  return () => bestLap(records, formatter, { ...scope, said: new Set<Topic>(['best', 'lap']) })
}

const ofBest = anyOf([
  '(?:real|actual|true|own)? ?(?:best|pb|record)',
  '\\w*bestzeit|(?:echte|beste|schnellste)\\w*',
  'najleps\\w+|najszybsz\\w+|rekord\\w*|zyciowk\\w+',
  'mejor|record',
])
const away = anyOf([
  'far|off|away|from|gap|missing|difference',
  'weit|weg|entfernt|fehlt|unterschied|abstand',
  'daleko|brakuje|roznic\\w+|ile',
  'lejos|falta|diferencia|cuanto',
])

const leftToGain = anyOf([
  '(leaving|left|leave) (out there|on (the )?(table|track))|(giving|throwing) away|left in (it|me|the tank)|could i (gain|find)|in hand',
  '(liegen|verschenk\\w*|liegenlass\\w*)|noch (drin|drinnen|rausholen|zu holen)',
  '(zostawiam|trace|oddaje|marnuje)|(jeszcze )?(do urwania|do zyskania|w zapasie)',
  '(dejando|dejo|regalando|regalo|perdiendo|pierdo|desperdici\\w+)|(me )?queda por (sacar|ganar)',
])

/** "What do my best sectors add up to?", "and how far off is my real best?" */
function idealBefore(talk: Talk, last: string): FigureAnswering | undefined {
  const text = plain(talk.question.text)
  const isOfGap = (ofBest.test(text) && away.test(text)) || leftToGain.test(text)
  if (!isOfGap && !asksGapOnly(text)) return undefined
  const isOfSectors = topicsOf(talk.read(last)).has('sector') && addedUp.test(plain(last))
  return isOfSectors ? gapToIdeal : undefined
}

/** "How often was I out today?", "and how many km was that altogether?" means those outings. */
function amountsTold(talk: Talk): FigureAnswering | undefined {
  if (!asksAmounts(topicsOf(talk.now)) || nuancesIn(talk.question.text).has('forEach'))
    return undefined
  if (talk.now.words.some(({ topics }) => partsOf(topics).includes('time'))) return undefined
  const told = askedBefore(talk, talk.before)
  return told ? amountsOfOutings(told.scope) : undefined
}

/** "If I find a second on my best here, what lap is that?" */
function lessThanBest({ scope }: Talk, asked: string): FigureAnswering | undefined {
  const gapMs = scope.place ? takenOffBest(plain(asked)) : undefined
  return gapMs ? bestMinus(gapMs) : undefined
}

const withTheRace = anyOf([
  '^(?:and |n )?(?:with|including|incl|plus|counting) (?:the )?(?:team )?races?$',
  '^(?:und )?(?:mit|samt|inklusive|inkl) (?:dem |den )?(?:team)?rennen$',
  '^(?:a |i )?(?:razem )?(?:z|ze|wliczajac|lacznie z) wysci\\w+$',
  '^(?:y )?(?:con|contando|incluyendo|mas) (?:la |las )?carreras?$',
])

/** "How many laps did I do this morning?", "and with the race?" */
function withRaces({ question, earlier, ...talk }: Talk): FigureAnswering | undefined {
  if (!withTheRace.test(plain(question.text))) return undefined
  return asksAmounts(topicsOf(earlier.at(-1) ?? talk.now)) ? amountsOfDay : undefined
}

const outFirst = anyOf([
  '(?:when|what time) was my (?:very )?first (?:session|stint|run|turn|outing|ride)',
  '(?:wann|um wie ?viel uhr) war (?:\\w+ ){0,3}(?:mein|der|die) ?(?:\\w+ )?erste[rs]? (?:turn|session|stint|ausfahrt|fahrt)',
  '(?:kiedy|o ktorej) (?:\\w+ ){0,3}(?:byl\\w*|mial[ea]m) (?:\\w+ ){0,3}pierwsz\\w+ (?:sesj\\w+|wyjazd|jazd\\w+)',
  '(?:cuando|a que hora) (?:\\w+ ){0,2}(?:fue|tuve) (?:\\w+ ){0,2}primera (?:tanda|sesion|salida)',
  '(?:when|what time) (?:\\w+ ){0,2}(?:did|was|have) i (?:\\w+ ){0,4}first',
  '(?:wann|um wie ?viel uhr) (?:bin|war) (?:ich|i) (?:\\w+ ){0,4}(?:erste[ns]? mal|zuerst|als erstes)',
  '(?:kiedy|o ktorej) (?:\\w+ ){0,3}(?:wyjechal|wyjezdzal|bylem|bylam)\\w* (?:\\w+ ){0,3}pierwszy raz',
  '(?:cuando|a que hora) (?:\\w+ ){0,2}(?:sali|entre) (?:\\w+ ){0,3}primera vez',
])

/** "When did I first go out today?" asks for no turn to come. */
const firstOut = ({ scope }: Talk, asked: string): FigureAnswering | undefined =>
  scope.related.session && scope.said.has('today') && outFirst.test(plain(asked))
    ? (records, formatter, one) =>
        sessionTime(records, formatter, {
          id: one.related.session ?? '',
          corners: [],
          text: '',
          scope: {
            ...one,
            said: new Set<Topic>(['first', 'when', 'today']),
            nuances: new Set(),
          },
        })
    : undefined

const beginningOrEnd = anyOf([
  '(?:at the )?(?:start|beginning|early)(?: on)? or (?:\\w+ ){0,3}(?:end|late|later)',
  '(?:am anfang|anfangs|zu beginn|vorne|fruh) oder (?:\\w+ ){0,3}(?:ende|schluss|spat|hinten)',
  '(?:na poczatku|poczatek) czy (?:\\w+ ){0,3}(?:koncu|koniec|koncowce)',
  '(?:al|el) (?:principio|comienzo|inicio) o (?:\\w+ ){0,3}(?:final|fin)',
])

/** "On which lap was I quickest, early or late?" asks for no first day. */
function whichOfSession({ category, scope }: Talk, asked: string): FigureAnswering | undefined {
  const { said, nuances } = scope
  const isOfBest = said.has('best') || said.has('fast') || nuances.has('quicker')
  return category === 'session' && isOfBest && beginningOrEnd.test(plain(asked))
    ? (records, formatter, one) =>
        bestLap(records, formatter, {
          ...one,
          said: new Set<Topic>(['best', 'lap']),
          nuances: new Set(['whichLap' as const]),
        })
    : undefined
}

const orTired = anyOf([
  'or (\\w+ ){0,4}(tired|knackered|exhausted|worn out)',
  'oder (\\w+ ){0,4}(mude|platt|kaputt|erschopft|kraftlos)',
  'czy (\\w+ ){0,4}(zmecz\\w*|padniet\\w*|oslabl\\w*)',
  'o (\\w+ ){0,4}(canse|cansad[oa]|cansando|agotad[oa])',
])

/** "Did I get quicker or just tired?", asked about a session, is about the course of its laps. */
function courseOfLaps({ category, scope }: Talk, asked: string): FigureAnswering | undefined {
  const { nuances } = scope
  const isPace = (nuances.has('quicker') || nuances.has('gotBetter')) && !nuances.has('than')
  return category === 'session' && isPace && !scope.past && orTired.test(plain(asked))
    ? (records, formatter, one) =>
        evenness(records, formatter, { ...one, said: new Set<Topic>(['fading', 'end']) })
    : undefined
}

/** "Where have I spent most time?" asks for no time lost. */
const busiest = ({ category, scope }: Talk, asked: string) =>
  category === 'progress' && asksTrackByRiding(scope) ? busiestTrack(plain(asked)) : undefined

/** What any of these questions says. Most messages don't, and need not be read twice. */
const isPossible = (asked: string, before: string[]) =>
  before.length > 0 ||
  withTimes(asked).includes('xlaptime') ||
  [slower, gap, beginningOrEnd, outFirst, orTired].some((way) => way.test(plain(asked))) ||
  asksFirst(plain(asked)) ||
  isOfDay(plain(asked)) ||
  takenOffBest(plain(asked)) !== undefined ||
  !!busiestTrack(plain(asked))

export async function askedOfRides(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  said: Parameters<typeof talkOf>[3],
): Promise<Reply | undefined> {
  const isTwofold = clausesOf(asked.text).filter(startsAsking).length > 2
  if (isTwofold || !isPossible(asked.text, said.said) || !records.sees('sessions')) return undefined
  const talk = await talkOf(records, formatter, asked, said)
  const goesOn = talk.before.length > 0
  const figure =
    rivalAsked(talk, asked.text) ??
    wetAsked(talk, asked.text) ??
    lessThanBest(talk, asked.text) ??
    whichOfSession(talk, asked.text) ??
    courseOfLaps(talk, asked.text) ??
    firstOut(talk, asked.text) ??
    askedOfDay(talk, asked.text) ??
    busiest(talk, asked.text) ??
    (goesOn
      ? (moreOfRideTold(talk) ??
        idealBefore(talk, said.said.at(-1)!) ??
        withRaces(talk) ??
        amountsTold(talk))
      : undefined)
  const last = goesOn ? askedBefore(talk, talk.before)?.scope : undefined
  const scope = talk.now.named.place || !last ? talk.scope : last
  const answer = figure
    ? () => figure(records, formatter, scope)
    : (firstToday(talk, plain(asked.text)) ?? (goesOn && bestNow(talk)))
  return answer ? { kind: 'figure', goesOn, answer } : undefined
}
