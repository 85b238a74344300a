/** What riders ask on the page of an event about that event, or from today on, whatever event the page shows. */

import { paidOrLeft, toDoBefore } from '../answers/answersByWords'
import { signingOnThere } from '../answers/infoText'
import { nextTurn } from '../answers/calendarAnswers'
import { wholeCost } from '../answers/eventPrices'
import type { FigureAnswering } from '../answers/figureAnswers'
import { hasBegun } from '../answers/eventFigures'
import { nextFromToday } from '../answers/occasions'
import { sessionWeather } from '../answers/pastWeather'
import { sessionTime } from '../answers/sessionAnswers'
import { laterTurns, turnInRace } from '../answers/teamRacesAhead'
import { asksIfRained } from '../answers/wetDays'
import { anyOf } from './askingHow'
import { namesOnly } from './namesOnly'
import { ofMoney } from './ofMoney'
import { rateOfPrice } from './rates'
import { asksWhatFollows } from './restOfQuestion'
import { isOver, type Scope } from './scope'
import { type Special, special } from './special'
import type { Topic } from './topics'

const nextRide = anyOf([
  '(when|where) (\\w+ ){0,3}(i|we) (\\w+ ){0,3}(next|again)|when (is|s) (my|our) next (ride|outing|time out|time on track)|next (thing|one|date|event|ride|track ?day|up|outing) (\\w+ ){0,4}from now|(until|till|before) ((i|we) (\\w+ ){0,2}(ride|out|race) (\\w+ ){0,2}(next|again)|(my|the|our) next (ride|outing|time out))',
  '(wann|wo) (\\w+ ){0,2}(fahr\\w*|ride|bin) (ich|i|wir|ma) (\\w+ ){0,3}(wieder(?! dran)|als nachstes|das nachste mal|nachstes mal)|(bis|wann) (\\w+ ){0,3}nachsten? (mal|ausfahrt|fahrt|fahren)',
  '(kiedy|gdzie|ile) (\\w+ ){0,4}(nastepn\\w+|kolejn\\w+) (raz\\w*|jazd\\w*|wyjazd\\w*)|(kiedy|gdzie) (\\w+ )?(znow|znowu) (jade|jedziemy|jezdze|jezdzimy)',
  '(cuando|donde) (\\w+ ){0,3}(ruedo|rodamos|salgo|corro|corremos) (\\w+ )?(otra vez|de nuevo|la proxima)|(cuando|donde|hasta) (\\w+ ){0,3}(proxima|siguiente) (vez|salida|rodada)',
])
/** "When do I ride again after this one?" counts from the event of the page. */
const afterIt = anyOf([
  'after (this|that|it|lunch|the)|in the afternoon',
  'danach|nachher|nach (dem|der|diese[mr])',
  'potem|po (tym|nim|niej|obiedzie)',
  'despues de (est[ea]|es[ea]|eso|esto|comer)|luego',
])
/** What a question about the next ride says of that ride asks for more than its day. */
const ofRide: Topic[] = [
  ...ofMoney,
  ...(['pack', 'setup', 'tire', 'tires', 'bike', 'weather', 'corner', 'pressure', 'lap'] as const),
]

/** At the track, "when do I ride next?" is about the sessions of the day, and a turn in today's race comes before all dates. */
const rideAhead: FigureAnswering = (records, formatter, scope) => {
  const { id, said } = scope
  const ahead = nextFromToday(records, formatter)
  if (said.has('count')) return ahead
  if (hasBegun(records, records.event(id))) return nextTurn(records, formatter, scope)
  const turn = turnInRace(records, formatter, { said })
  return turn
    ? { head: turn, facts: [...laterTurns(records, formatter, { said }), ahead.head] }
    : ahead
}

/** "When do I ride out to the first session?", but not "when was my first session?" */
const firstTurn = anyOf([
  '(when|what time) (?!(was|were|did)\\b)(\\w+ ){1,6}first (session|run|stint|turn|outing|ride)',
  '(wann|um wie ?viel uhr) (?!(war|bin)\\b)(\\w+ ){1,5}(erste[rnms]?|1) (session|turn|stint|ausfahrt|lauf|durchgang)(?!.* (gefahren|gfahrn|gewesen))',
  '(kiedy|o ktorej) (\\w+ ){0,5}(?<!(byl|byla|bylem|bylam|mialem|mialam|\\w+l[ea]m (na )?) )pierwsz\\w+ (sesj|wyjazd|przejazd|zmian)\\w*',
  '(cuando|a? ?(que|q) hora) (?!(fue|sali|entre|era)\\b)(\\w+ ){1,5}primer[ao]? (tanda|sesion|salida|manga|turno)',
])
/** The hour of the first session, of the event that is asked about: planned, or ridden if that is over. */
const firstOfDay: FigureAnswering = (records, formatter, scope) => {
  const said = new Set([...scope.said, 'first' as const, 'clock' as const])
  const id = scope.related.session
  return id && isOver(records.event(scope.id), records.today)
    ? sessionTime(records, formatter, {
        id,
        corners: [],
        text: '',
        scope: { ...scope, said, nuances: new Set() },
      })
    : nextTurn(records, formatter, {
        ...scope,
        said,
        nuances: new Set([...scope.nuances, 'outAgain' as const]),
      })
}

const feePaid = anyOf([
  '(did|have|has) (i|we) (\\w+ )?(pay|paid|settled?) (\\w+ )?(the |my )?(entry|entrance|fee|deposit)\\b',
  '(hab|habe|hob|haben) (ich|i|wir) (\\w+ ){0,3}(startgeld|startgebuhr|nenngeld|gebuhr) (\\w+ ){0,3}(be|ge)?zahlt',
  '(za|o)placil\\w* (\\w+ )?(wpisowe|oplate|startowe)|wpisowe (\\w+ )?(za|o)placil\\w*',
  '(pague|pagamos|he pagado|tengo pagad[oa]) (\\w+ )?(la )?(inscripcion|cuota|entrada)',
])

const cameTo = anyOf([
  'what did (\\w+ ){0,4}come to',
  'was (\\w+ ){0,4}gekostet (\\w+ )?alles',
  'ile (nas|mnie|to nas|to mnie) (\\w+ ){0,4}(wyszedl|wyszlo|wyszla|wyniosl\\w*)',
  '(por|a) cuanto (me|nos) (\\w+ )?(salio|salia|ha salido)',
])

const besideRain: Topic[] = [
  ...(['wet', 'weather', 'rainKind', 'here', 'track', 'day', 'event', 'session', 'note'] as const),
]

/** "Did it rain?", of what was ridden at the event. */
const asksOfRain = ({ said, sessions, coming }: Scope, text: string) =>
  sessions.length > 0 &&
  !coming &&
  !said.has('count') &&
  asksIfRained(text) &&
  namesOnly(said, besideRain)

const skyThen: FigureAnswering = (records, formatter, scope) =>
  sessionWeather(records, formatter, { id: scope.id, corners: [], text: 'weather', scope })

const allReady = anyOf([
  '(is |s )?(everything|all|it all) (set|ready|sorted)|anything (\\w+ )?(open|outstanding|left to (do|sort))',
  '(steht|passt|ist|is) (schon )?alles( (bereit|klar|fertig|erledigt))?$|alles (steht|bereit|klar|fertig|erledigt)|(ob|ist|is) (noch )?(was|etwas) (noch )?offen',
  '(czy )?wszystko (\\w+ )?(gotowe|ogarniete|zalatwione|dopiete)|(czy )?(cos|jeszcze cos) (\\w+ )?(do zalatwienia|do ogarniecia)',
  '(esta )?todo (\\w+ )?(listo|preparado)|(queda|hay|falta) algo (\\w+ )?(pendiente|por hacer)',
])
const besideReady: Topic[] = [...ofMoney, 'bike', 'tire', 'tires', 'setup', 'pack']

const signingOn = anyOf([
  '(when|what time) (\\w+ ){0,6}(register|registration|sign ?(on|in)|signing on|check in)',
  '(wann|(um )?wie ?viel uhr) (\\w+ ){0,6}(anmeldung|anmelden|einschreib\\w*|registrier\\w*)',
  '(kiedy|(o|na) ktor(a|ej)) (\\w+ ){0,5}(rejestr\\w*|zapisac sie|zglosic sie)',
  '(cuando|(a )?que hora) (\\w+ ){0,5}(registr\\w*|inscripcion\\w*|acredit\\w*)',
])
const deadline =
  /\b(until|till?|by when|latest|deadline|bis wann|spatestens|frist|do kiedy|najpozniej|termin|hasta|plazo|a mas tardar)\b/

/** What the words of a question on the page of an event surely ask. */
export function ofEventShown(scope: Scope, text: string): Special | undefined {
  const { said, nuances } = scope
  const isOfNext =
    nextRide.test(text) &&
    !afterIt.test(text) &&
    !asksWhatFollows(text) &&
    !nuances.has('oneAfter') &&
    !ofRide.some((topic) => said.has(topic))
  // whoever must not ride hears of no session today
  if (isOfNext) return special(said.has('count') ? 'event_first' : 'next_turn', rideAhead)
  if (!scope.past && firstTurn.test(text) && !ofRide.some((topic) => said.has(topic)))
    return special('next_turn', firstOfDay)
  const isEntered = scope.event?.id === scope.id && scope.event.status === 'booked'
  if (isEntered && signingOn.test(text) && !deadline.test(text))
    return special('unrecorded', signingOnThere)
  if (asksOfRain(scope, text)) return special('session_weather', skyThen)
  if (feePaid.test(text)) return special('event_paid', paidOrLeft)
  if (cameTo.test(text) && !rateOfPrice(text)) return special('events_cost', wholeCost)
  return allReady.test(text) && !besideReady.some((topic) => said.has(topic))
    ? special('event_prepare', toDoBefore)
    : undefined
}
