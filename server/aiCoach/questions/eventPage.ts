/** Questions on the page of an event whose words tell more than their kind. */

import { paidOrLeft, toDoBefore, workBefore } from '../answers/answersByWords'
import { ridden } from '../answers/amountAnswers'
import { eventDuration } from '../answers/calendarAnswers'
import { eventsBefore, firstThen } from '../answers/eventsBetween'
import { isForPayment } from '../answers/eventPrices'
import { mostUrgentToPack } from '../answers/eventPreparation'
import type { FigureAnswering } from '../answers/figureAnswers'
import { nearestOccasion } from '../answers/occasions'
import { hottestAir } from '../answers/pastWeather'
import { anyOf } from './askingHow'
import type { Scope } from './scope'
import { type Special, special } from './special'
import { asksToDo, asksToPrepare } from './toDo'
import { partsOf, type Topic } from './topics'
import { namesOnly } from './namesOnly'

const ofPlace: Topic[] = ['here', 'track']
const ofRides: Topic[] = ['session', 'ride', 'rode', 'count', 'howMuch', 'done', 'day', 'event']

/** "Did I pay?", but not "what did I pay?" */
const havePaid =
  /^((and|und|i|a|y) )?(did i pay|have i paid|habe? ich (schon )?(be|ge)zahlt|czy (juz )?zaplacil[ea]m|(ya )?he pagado)( (for )?(it|this|already|yet|schon|juz|ya))*$/

/** "Is it all paid?" */
const allPaid = /\b(all|alles|wszystko|todo) (\w+ )?(paid|(be|ge)zahlt|(za|o)placone|pagado)\b/

/** "Is the entry fee paid yet?", "has it gone out?" */
const feePaid = anyOf([
  '(is|s|has|was) (the |my )?(entry |entrance )?(fee|entry)( been)? (\\w+ )?(paid|settled|gone)',
  '(start|nenn)(geld|gebuhr) (\\w+ ){0,2}((be|ge)zahlt|weg|raus|abgebucht|uberwiesen)',
  '(wpisowe|oplata( startowa)?) (\\w+ ){0,2}(zaplacon|oplacon|uregulowan|przelan)[ae]',
  '(pagada|abonada) (\\w+ )?(la )?(inscripcion|cuota)|(inscripcion|cuota) (\\w+ ){0,2}(pagada|abonada)',
])

/** "Do I have it paid?" is how it is asked in Spanish. */
const havingPaid = /\b(la|lo|las|los) (tengo|tenia) (ya )?pagad[oa]s?\b|\btengo (ya )?pagad[oa]s?\b/

/** "How much is left to pay?", but not "how much do I have to pay?" */
const leftToPay = anyOf([
  '(left|remaining|outstanding|still|yet) (\\w+ ){0,4}(pay|owe)|(pay|owe) (\\w+ )?(still|yet)',
  'noch (\\w+ ){0,4}((be)?zahlen|uberweisen|schuldig)',
  '(jeszcze|zostal[oa]|zostaje|brakuje) (\\w+ ){0,4}(zaplac\\w+|zaplaty|doplac\\w+|doplaty)',
  '(falta|queda|aun|todavia) (\\w+ ){0,4}(pagar|abonar)',
])
export const asksLeftToPay = (text: string) => leftToPay.test(text)

/** "How many times did I go out?" */
const wentOut = /\b(went out|go out|wyjechal\w*|wyjezdzal\w*|rausgefahren|draussen|sali|salido)\b/

/** "How many times did I go out on the track there then?" is about the event, and not about all days at its track. */
const atThatTime = /\b(then|back then|damals|wtedy|wowczas|entonces)\b/

/** "Do I have another one before this?", but not "what else do I pack before this one?" */
const anotherBefore = new RegExp(
  [
    '(another|any other|any) (\\w+ ){0,3}before (this|that|it)( one)?',
    '(noch|ander\\w+) (\\w+ ){0,3}(davor|vorher|vor (diese[mr]|dem|der))( \\w+)?',
    '(davor|vorher) noch (eins|eine?n?|was|etwas)( \\w+)?',
    '(jeszcze|inn\\w+) (\\w+ ){0,3}(przed (tym|ta|nim|nia)|wczesniej)',
    'otr[oa]s? (\\w+ ){0,3}antes( de (est[ea]|es[ea]|eso|esto))?',
  ]
    .map((way) => `\\b(${way})$`)
    .join('|'),
)

/** "Was I at another track day before this one?" */
const wasThere =
  /\b(was i|were we|did (i|we)|have (i|we) been|war ich|waren wir|hatte ich|hatten wir|byl[ea]m|bylismy|mial[ea]m|jezdzil[ea]m|estuve|estuvimos|tuve|he (estado|tenido|rodado)|rode)\b/

/** "Which dates are in my calendar before that?", "anything in my calendar earlier next year?" */
const beforeIt =
  /\b(before (this|that|it|then)|earlier|beforehand|davor|vorher|vor diese[mr]|wczesniej|przedtem|przed (tym|nim|nia)|antes(?! del?)|antes de (est[ea]|es[ea]|eso|esto))\b/

/** What a question about a date in the calendar may name. */
export const ofEvents: Topic[] = [
  'event',
  'session',
  'track',
  'day',
  'ride',
  'rode',
  'booked',
  'compare',
  'next',
]

/** In German, a date "stands" in the calendar as a tire does on a wheel. */
const ofCalendar: Topic[] = [...ofEvents, 'lineup', 'fit']

const nearest = /\b(nearest|soonest|closest)\b/
const ofNearest: Topic[] = ['lineup', 'event', 'next', 'nextOne', 'first']

/** "What is next in my calendar?" counts from today, whatever event the page shows. */
export const asksNearest = (said: ReadonlySet<Topic>, text: string) =>
  said.has('lineup') &&
  (said.has('nextOne') || said.has('first') || nearest.test(text)) &&
  [...said].every(
    (topic) => ofNearest.includes(topic) || partsOf([topic]).every((part) => part === 'asking'),
  )

const ofBests: Topic[] = ['best', 'fast', 'record']

/** "Which is the first one next year?" */
const asksFirstThen = ({ said, coming }: Scope) =>
  said.has('first') &&
  said.has('next') &&
  !!coming &&
  namesOnly(said, ofEvents) &&
  !ofBests.some((topic) => said.has(topic))

/** "What's left on the list?", but not "am I still on the list?" */
const leftToTick = new RegExp(
  `^((and|und|a|i|y|so|ok) )?(${[
    '(what|which|anything|whats)\\b.*\\b((tick|check|cross)(ed)? (it |them )?off|(left|open|to do|outstanding|missing|remaining|still)\\b.*\\b(check ?)?list|(check ?)?list\\b.*\\b(left|open|to do|outstanding|missing|remaining))',
    '(was|wos|welche)\\b.*\\b(abhaken|abzuhaken|(noch|offen|fehlt|ubrig)\\b.*\\b(check)?liste|(check)?liste\\b.*\\b(noch|offen|fehlt|ubrig))',
    'co\\b.*\\b(odhacz\\w+|odfajk\\w+|(zosta\\w+|jeszcze|brakuje)\\b.*\\b(check)?li(scie|sty)|liscie\\b.*\\b(zosta\\w+|jeszcze|brakuje))',
    '(is there |have i |ist |hab ich |gibts? |gibt es |czy |jest |mam |hay |queda )*(anything|something|(noch )?(was|etwas)|(jeszcze )?cos|algo)\\b.*\\b(unticked|unchecked|not ticked|abhaken|abzuhaken|(nie|do) odhacz\\w+|(sin|por) (tildar|tachar|marcar))',
    'q(ue)?\\b.*\\b(tildar|tachar|(falta|queda|pendiente)\\w*\\b.*\\blista|lista\\b.*\\b(falta|queda|pendiente)\\w*)',
  ].join('|')})\\b`,
)
/** These are no list of the event. */
const otherLists =
  /\b(shopping|waiting|entry|start|einkauf\w*|warte\w*|nenn\w*|zakup\w*|startow\w*|compra|espera|inscritos)\b/

export const asksLeftOnList = (said: ReadonlySet<Topic>, text: string) =>
  leftToTick.test(text) && !otherLists.test(text) && !said.has('bike')

/** "How hot did it get that day?", but not "how hot did the tires get?" */
const howHot = anyOf([
  'how (hot|warm) did it get',
  'wie (heiss|warm) (wurde|ist) (es|s)( \\w+){0,4}$',
  'jak (goraco|cieplo) (\\w+ )?(bylo|zrobilo)',
  'cuanto calor (hizo|hacia|llego)',
])
const ofAir: Topic[] = ['hot', 'temperature', 'weather', 'day', 'event', 'here', 'track']

/** "Which days do I take off work?", "how long is this one?" */
const daysThere = anyOf([
  '(which|what|how many) days? (\\w+ ){0,7}off( work| from work)?$|how long (is|does) (this|the event)( one)?( last| go on( for)?)?$',
  '(welche|wie ?viele?|was fur) tage? (\\w+ ){0,7}(frei|urlaub)( \\w+)?$|wie lang\\w* (dauert|geht|ist) (das event|dieses( event)?)$',
  '(jakie|ktore|ile) dni (\\w+ ){0,7}(woln(e|ego)|urlop\\w*)( \\w+)?$|ile (to wydarzenie|ta impreza) trwa$|ile trwa (to wydarzenie|ta impreza|ten wyjazd)$',
  '(que|q|cuantos|cuales) dias (\\w+ ){0,7}(libres?|vacaciones)$|cuanto dura (este|esto|el evento|este evento)$',
])
const ofTraining: Topic[] = ['train', 'week']

const riddenThen =
  (said: ReadonlySet<Topic>): FigureAnswering =>
  (records, formatter, scope) =>
    ridden(records, formatter, { ...scope, said })

export function ofEventPage(scope: Scope, text: string): Special | undefined {
  const { said, nuances, sessions } = scope
  // "what is most urgent on the checklist?"
  if (said.has('urgent') && said.has('pack') && !said.has('bike'))
    return special('pack_urgent', mostUrgentToPack)
  if (sessions.length > 0 && howHot.test(text) && namesOnly(said, ofAir))
    return special('air_hottest', hottestAir)
  if (daysThere.test(text) && !ofTraining.some((topic) => said.has(topic)))
    return special('event_duration', eventDuration)
  if (anotherBefore.test(text) && namesOnly(said, ofEvents))
    return special('events_before', eventsBefore(wasThere.test(text)))
  const isOfCalendar = said.has('lineup') && namesOnly(said, ofCalendar)
  if (isOfCalendar && beforeIt.test(text) && !nuances.has('wasThen'))
    return special('events_before', eventsBefore(false))
  if (asksNearest(said, text)) return special('event_first', nearestOccasion)
  if (asksFirstThen(scope)) return special('event_first', firstThen)
  if (asksToDo(text) || asksToPrepare(text))
    return said.has('bike')
      ? special('event_maintenance', workBefore)
      : special('event_prepare', toDoBefore)
  if (feePaid.test(text) && !nuances.has('amountPaid') && !said.has('bike'))
    return special('event_paid', paidOrLeft)
  if (
    isForPayment(scope) ||
    ((havePaid.test(text) || allPaid.test(text) || havingPaid.test(text)) &&
      !nuances.has('amountPaid'))
  )
    return special('event_paid', paidOrLeft, [
      'event_next',
      'event_status',
      'event_details',
      'events_cost',
    ])
  // "how many sessions did I get in?"
  const isOver = sessions.length > 0 && !said.has('left') && !said.has('next')
  const isOut =
    said.has('session') || said.has('ride') || nuances.has('outAgain') || wentOut.test(text)
  // "how many people came along on that trip?"
  const isOfRides =
    said.has('count') && isOut && !nuances.has('quicker') && !nuances.has('entrants')
  const isThen = wentOut.test(text) && (nuances.has('thatDay') || atThatTime.test(text))
  const meant = isThen ? new Set([...said].filter((one) => !ofPlace.includes(one))) : said
  return isOver && isOfRides && namesOnly(meant, ofRides)
    ? special('ridden_total', isThen ? riddenThen(meant) : ridden)
    : undefined
}
