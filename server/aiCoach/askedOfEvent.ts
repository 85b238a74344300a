/**
 * Questions on the page of an event whose words say surely what they ask: when it starts, what it costs in all, where the
 * rider sleeps, what is ticked off or to be bought, whether the tires will do, and which day was the quicker one.
 */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { quickerWeekday, weekdaysCompared } from './answers/daysOfWeekend'
import { toDoBefore, workBefore } from './answers/answersByWords'
import { sameDays } from './answers/clashes'
import { startOfEvent } from './answers/calendarAnswers'
import { dayOf } from './answers/eventAsked'
import { eventSetup, eventTiresReady } from './answers/eventEquipment'
import { tickedOnList } from './answers/eventPreparation'
import { isForPayment, paymentOf, wholeCost } from './answers/eventPrices'
import { unrecordedOfEvent } from './answers/eventUnrecorded'
import type { FigureAnswering } from './answers/figureAnswers'
import { infoOf } from './answers/infoText'
import { inStock } from './answers/stockAnswers'
import { tireTexts } from './answers/tireTexts'
import { withUnrecorded } from './answers/unrecordedCosts'
import { asksWhenToLeave, asksWhenToSetOff, whenToLeave } from './answers/wayThere'
import { weather } from './answers/weatherAnswers'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { unrecordedCostsIn } from './questions/costsOfRiding'
import { spellDialect } from './questions/dialects'
import { asksLeftToPay } from './questions/eventPage'
import { longestUnderstood } from './questions/followUps'
import { asksAllIn, asksTicked, asksToBuy, saysOnlyAllIn } from './questions/listsAndCosts'
import { namesOf } from './questions/namedRecords'
import { namesOnly } from './questions/namesOnly'
import { clausesOf, parseQuestion, startsAsking } from './questions/parsedQuestion'
import { isOver, type Scope, scopeOf } from './questions/scope'
import { asksToDo, asksToPrepare } from './questions/toDo'
import { beside, type Nuance, type Topic } from './questions/topics'
import { asksFuelThere, asksLatestArrival, asksLodging } from './questions/unrecordedWords'
import type { RiderRecords } from './riderRecords'

/** Whoever names these asks for their costs, or for those of a longer time. */
const ofOtherCosts: Topic[] = beside(
  'tire tires part service stock oil season month lap km session corner average compare most',
)
const ofSome: Nuance[] = [
  ...(['cheapest', 'dearest', 'dearer', 'than', 'perDay', 'perKm', 'perMonth'] as const),
  ...(['perSession', 'entryFee', 'severalEvents', 'labour', 'isPaid'] as const),
]

/** What tells which event is meant, and which costs are named. */
const keptTopics: Topic[] = beside('last next nextOne here fuel day today yesterday tomorrow')
const keptNuances: Nuance[] = ['lodging', 'catering', 'travelling', 'sessionBefore', 'oneAfter']

const isOfWhole = (scope: Scope, text: string) =>
  asksAllIn(plain(spellDialect(text))) &&
  !ofOtherCosts.some((topic) => scope.said.has(topic)) &&
  !ofSome.some((one) => scope.nuances.has(one)) &&
  !isForPayment(scope) &&
  !asksLeftToPay(text) &&
  scope.places.every(({ id }) => id === scope.home?.id)

const whole: FigureAnswering = (records, formatter, scope) =>
  withUnrecorded(wholeCost)(records, formatter, {
    ...scope,
    said: new Set(['spent' as const, ...keptTopics.filter((topic) => scope.said.has(topic))]),
    nuances: new Set(keptNuances.filter((one) => scope.nuances.has(one))),
  })

/** "On which tires was I quicker, Saturday or Sunday?" is about more than the days. */
const besidePace: Topic[] = beside(
  'weather hot temperature wet dry train tire tires setup pressure',
)

const starting = anyOf([
  '(when|what time|how early) (\\w+ ){1,5}(start|starts|starting|begin|begins|kick off|kicks off|kicking off|get going|gets going)',
  '(wann|wie ?viel uhr|wie fruh) (\\w+ ){0,3}(gehts?|gehn) (\\w+ ){0,4}los|(wann|wie ?viel uhr|wie fruh) (\\w+ ){0,3}fang(t|ts|en) (\\w+ ){0,6}an|(wann|wie ?viel uhr|wie fruh) (\\w+ ){0,3}(beginnt|startet|start|beginn|anfang)',
  '(kiedy|(o|od) ktorej|jak wczesnie) (\\w+ ){0,4}(zaczyna\\w*|rozpoczyna\\w*|rusza\\w*|start|startuje\\w*|poczatek)',
  '(cuando|que hora|q hora) (\\w+ ){0,3}(empieza|empezamos|comienza|arranca|arrancamos|inicia|inicio)',
])
const ofStart: Topic[] = beside('clock timetable use event day track here ride rode others')

/** "My cousin may come along, when does it start?", of an event that hasn't begun. */
function startAsked(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const [text = asked.text, ...more] = clausesOf(asked.text).filter(startsAsking)
  const isAhead = dayOf(records.event(asked.id).startDate) > records.today
  if (!isAhead || more.length || !starting.test(plain(text))) return undefined
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), text))
  return namesOnly(scope.said, ofStart)
    ? { kind: 'figure', answer: () => startOfEvent(records, formatter, scope) }
    : undefined
}

const [wholeEn, wholeDe, wholePl, wholeEs] = [
  '( (it|this|that|we|all|everything|the|whole|event|thing|day|track ?day|weekend|today|tomorrow|there|here|be))*',
  '( (es|s|das|des|dat|die|der|ganze|event|track ?day|wochenende|veranstaltung|alles|heute|morgen|da|dort|denn|eigentlich))*',
  '( (to|sie|cale|cala|calosc|wszystko|wydarzenie|impreza|weekend|dzis|dzisiaj|jutro|tam))*',
  '( (todo|esto|eso|el|la|evento|dia|rodada|finde|hoy|manana|alli|aqui))*',
]
/** "And until when does it all go on?", but not "how long do they last?" */
const ending = new RegExp(
  `^((and|und|a|i|y|so|ok) )?(${[
    `(until|till?) (when|what time) (does|is|will|do|are)${wholeEn} (go|going|last|run|on)( on)?${wholeEn}`,
    `(when|what time) ?(does|is|s|will|do|are)${wholeEn} (over|end|finish|finished|done|wrap up)${wholeEn}`,
    `bis wann (geht|gehts|dauert|dauerts|lauft|ist|is)${wholeDe}`,
    `(wann|um wie ?viel uhr) (ist|is)${wholeDe} (schluss|feierabend|vorbei|zu ende|aus)${wholeDe}|wann endet${wholeDe}`,
    `do (kiedy|ktorej)${wholePl} (trwa|potrwa)${wholePl}`,
    `(kiedy|o ktorej)${wholePl} (konczy|koniec|skonczy|konczymy)${wholePl}`,
    `hasta (cuando|que hora)${wholeEs} (dura|va|sigue)${wholeEs}`,
    `(cuando|(a )?que hora)${wholeEs} (acaba|termina|acabamos|terminamos)${wholeEs}`,
  ].join('|')})$`,
)
const ofEnd: Topic[] = [...ofStart, ...beside('end closing long left endure duration last')]

/** It asks for the last day, whatever was asked before. */
function endAsked(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const [text = asked.text, ...more] = clausesOf(asked.text).filter(startsAsking)
  if (more.length || !ending.test(plain(text))) return undefined
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), text))
  const meant = { ...scope, said: new Set<Topic>(['end', 'clock']), nuances: new Set<Nuance>() }
  return namesOnly(scope.said, ofEnd)
    ? { kind: 'figure', answer: () => infoOf(records, formatter, meant) }
    : undefined
}

const enough = anyOf([
  'enough|sufficient',
  'genug|genugend|reich(t|en)|lang(t|en)',
  'dosc|wystarczajaco|(wy)?starcz\\w*',
  'suficientes?|bastantes?|alcanzan?',
])
const rubber = anyOf(['rubber|tread'])
const ofTires: Topic[] = beside('tire tires frontTire rearTire')
const besideTires: Topic[] = [...ofTires, ...beside('endure own left event day here track')]

/** "Have I got enough rubber left for this one?" */
const asksEnoughTires = ({ said, named }: Scope, text: string) =>
  enough.test(text) &&
  (rubber.test(text) || ofTires.some((topic) => said.has(topic))) &&
  !named.tire &&
  namesOnly(said, besideTires)

/** Whether they will do depends on more than the laps that are recorded. */
const tiresLeft: FigureAnswering = async (records, formatter, scope) => {
  const asked = { id: scope.id, corners: [], text: 'tires', scope }
  const told = await eventTiresReady(records, formatter, asked)
  return { ...told, facts: [formatter.say(tireTexts.tread), ...(told.facts ?? [])] }
}

const timeToPay = anyOf([
  'time (\\w+ ){0,2}(to|for) (pay|paying|payment)|can i (\\w+ ){0,2}still pay|too late to pay',
  'zeit (\\w+ ){0,5}(be|ein)?(zahl|uberweis)\\w*|(kann|konnte) ich (\\w+ ){0,3}noch (be|ein)?zahlen|zu spat (\\w+ ){0,4}(be)?zahl\\w*',
  'czas(u)? (\\w+ ){0,3}(wplat\\w*|(za|o|w)?plac\\w*|przelew\\w*)|(moge|mozna|zdaze) (\\w+ ){0,3}(za|o|w)placic|za pozno (\\w+ ){0,3}(za|o|w)?plac\\w*',
  'tiempo (\\w+ ){0,3}(pag\\w+|abonar)|puedo (\\w+ ){0,2}(pagar|abonar)\\w* (todavia|aun)|(todavia|aun) puedo (pagar|abonar)|tarde para (pagar|abonar)',
])

/** "Is there still time to pay for this one?" asks for the deadline, which only the info text may tell. */
const payingTerm: FigureAnswering = async (records, formatter, scope) => {
  const nuances = new Set<Nuance>(['atLatest'])
  const term = await infoOf(records, formatter, { ...scope, nuances, said: new Set(['fee']) })
  const state = await paymentOf(records, formatter, { ...scope, said: new Set() })
  return { ...term, facts: [state.head] }
}

/** "Have I got anything else on that day?" */
const onSameDay = anyOf([
  '((anything|something|what|another \\w+|other \\w+)( else)?|else) (\\w+ ){0,4}(on|for) (that|the same|those) (day|weekend|date|days)|(clash|overlap|collide)\\w*|double ?booked',
  '(noch|sonst) (\\w+ )?(was|etwas|ein\\w*|ander\\w+) (\\w+ ){0,3}(an (dem|diesem)|am (selben|gleichen)) tag|(an (dem|diesem)|am (selben|gleichen)) tag (\\w+ ){0,2}(noch|sonst) (was|etwas|ein\\w*)|(uberschneid|kollidier)\\w*|doppelt gebucht',
  '(cos|inn\\w+) (\\w+ ){0,3}(tego|w ten|w tym) (samego |samym |sam )?(dni\\w*|dzien|czasie)|(kolid|pokrywa|naklada)\\w*',
  '(algo|otr[oa]s?) (\\w+ ){0,3}(ese|el|esos) (mismo )?(dia|dias)|(coincid|solap)\\w*',
])
/** "Is there anything else to pack for that day?" */
const toBeDone =
  /\b(do|pack|bring|take|need|buy|machen|tun|erledigen|mitnehmen|einpacken|muss|kaufen|zrobic|zabrac|spakowac|ogarnac|musze|kupic|hacer|llevar|comprar|tengo que)\b/

/** On the page of an event, "before New Year" is the time to do it, and names no other event. */
const toDo =
  (answer: FigureAnswering): FigureAnswering =>
  (records, formatter, scope) => {
    const event = records.event(scope.id)
    const related = { ...scope.related, event: scope.id }
    return answer(records, formatter, { ...scope, event, related })
  }

/** The spare parts of which there are too few. */
const shortage = { id: '', corners: [], text: 'running low' }

/** "Do we leave hot or wet on today?" */
const hotOrWet = anyOf([
  '(hot|dry)( one| setup)? or (the )?(wet|rain)|(wet|rain)( one| setup)? or (the )?(hot|dry)',
  '(hot|trockene?s?)( setup)? oder (das )?(wet|regensetup|nasse)|(wet|regensetup|nasse) oder (das )?(hot|trockene)',
  '(hot|such[aey])( setup)? czy (na )?(wet|deszcz|mokr[aey])|(wet|deszcz\\w*|mokr[aey]) czy (na )?(hot|such[aey])',
  '(hot|(el )?de seco)( setup)? o (el )?(wet|de lluvia|de agua)|(wet|(el )?de lluvia) o (el )?(hot|de seco)',
])

/** What a message asks that holds no other question. */
function askedAlone(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const text = plain(asked.text)
  const event = records.event(asked.id)
  const named = weekdaysCompared(text)
  const clauses = clausesOf(asked.text).filter((clause) => !saysOnlyAllIn(plain(clause)))
  // "which day was I quicker, Saturday or Sunday?"
  if (clauses.length > (named.length ? 2 : 1)) return undefined
  const isAhead = !isOver(event, records.today)
  // "what should I order for lunch?"
  if (isAhead && asksToBuy(text) && !unrecordedCostsIn(text).length)
    return { kind: 'figure', answer: () => inStock(records, formatter, shortage) }
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), asked.text))
  const figure = (answer: FigureAnswering): Reply => ({
    kind: 'figure',
    answer: () => answer(records, formatter, scope),
  })
  // "is the weather better on Saturday or on Sunday?"
  if (named.length && scope.said.has('weather')) {
    const ofDays = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), 'weather'))
    return { kind: 'figure', answer: () => weather(records, formatter, ofDays) }
  }
  if (isAhead && onSameDay.test(text) && !toBeDone.test(text.replace(/^do /, '')))
    return figure(toDo(sameDays))
  if (isAhead && timeToPay.test(text)) return figure(payingTerm)
  if (isAhead && records.sees('setups') && hotOrWet.test(text) && !scope.said.has('tire'))
    return {
      kind: 'advice',
      isForNextRide: true,
      answer: () => eventSetup(records, formatter, { ...asked, text: '', scope }),
    }
  const hasBegun = dayOf(event.startDate) <= records.today
  if (!hasBegun && (asksToDo(text) || asksToPrepare(text)))
    return figure(toDo(scope.said.has('bike') ? workBefore : toDoBefore))
  if (named.length && hasBegun && !besidePace.some((topic) => scope.said.has(topic)))
    return figure(() => quickerWeekday(records, formatter, { event, named }))
  // what is ticked off on the usual list today tells nothing of an event that is over
  if (asksTicked(text) && (isAhead || records.checklistOf(asked.id).length))
    return figure(tickedOnList)
  if (isAhead && asksEnoughTires(scope, text)) return figure(tiresLeft)
  // at the track, "when do I set off?" may mean the next session
  if (asksWhenToLeave(text) || (!hasBegun && asksWhenToSetOff(text))) return figure(whenToLeave)
  const isUnrecorded =
    asksLodging(text, scope) || asksLatestArrival(text) || asksFuelThere(text, scope)
  const unrecorded = isUnrecorded ? unrecordedOfEvent(scope, text) : undefined
  if (unrecorded) return figure(unrecorded)
  return isOfWhole(scope, text) ? figure(whole) : undefined
}

export function askedOfEvent(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const isShort = asked.text.length <= longestUnderstood
  return asked.category === 'event' && isShort && records.sees('events')
    ? (startAsked(records, formatter, asked) ??
        endAsked(records, formatter, asked) ??
        askedAlone(records, formatter, asked))
    : undefined
}
