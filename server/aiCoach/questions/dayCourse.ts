/** Questions about how the lap times of one day went. On the page of a day, only another time or a habit leads beyond it. */

import { courseOfDay, courseOfWholeDay } from '../answers/courseOfDay'
import { anyOf, asksHowTo } from './askingHow'
import { isOfLapTimes } from './namesOnly'
import type { Scope } from './scope'
import { type Special, special } from './special'

const becoming =
  /\b(getting|becoming|werde?|geworden|coraz|cada vez|voy|estoy (mejorando|empeorando))\b/

const overTheDay = new RegExp(
  [
    '(over|during|through|throughout|in the course of) the (whole )?day',
    'im laufe? des tages|im laufen des tages|(uber den|ubern) (ganzen )?tag',
    'w ciagu (calego )?dnia|(przez|na przestrzeni) (caly dzien|(calego )?dnia)|z biegiem dnia',
    'a lo largo del dia|durante (todo )?el dia|con el paso del dia',
  ]
    .map((way) => `\\b(${way})\\b`)
    .join('|'),
)

/** "From the first session to the last", "from session to session" */
const allSessions = new RegExp(
  [
    '(from )?(session|run|stint|outing) (to|by|after) (session|run|stint|outing)|(with )?every (session|run|stint|outing)',
    '(von )?(session|turn|stint|ausfahrt|fahrt) (zu|fur|um) (session|turn|stint|ausfahrt|fahrt)|mit jede[mr] (session|turn|stint|ausfahrt|fahrt)',
    'z (sesji|wyjazdu|przejazdu) na (sesje|wyjazd|przejazd)|(sesja|wyjazd|przejazd) (za|po) (sesja|sesji|wyjazdem|wyjezdzie|przejazdem|przejezdzie)|z kazd(a|ym) (sesja|wyjazdem|przejazdem)',
    '(de )?(tanda|sesion|salida) (a|en|tras) (tanda|sesion|salida)|con cada (tanda|sesion|salida)',
    'from (the |my )?first (session|run|stint|outing)( of the day)? (un)?to (the |my )?last',
    'von der ersten (session|ausfahrt) (bis )?zur letzten',
    'od pierwszej sesji do ostatniej|od pierwszej do ostatniej sesji',
    '(de|desde) la primera (tanda|sesion|salida) (a|hasta) la ultima',
  ]
    .map((way) => `\\b(${way})\\b`)
    .join('|'),
)

/** "How much time did I take off?" */
const gainedTime = anyOf([
  'drop(ped)?|(take|took|shaved?|knock(ed)?) (\\w+ ){0,3}off',
  'gutgemacht|abgenommen|rausgeholt|gefunden',
  'urwal\\w*|zbil\\w*|zszedl\\w*|zeszl\\w*',
  'baj(e|ado)|quit(e|ado)|recort(e|ado)|rebaj(e|ado)',
])

/** "Did I speed up or fade?" */
const fading =
  /\b(sped up|faded?|nachgelassen|geschwachelt|przyspieszyl\w*|zwolnil\w*|oslabl\w*|afloj(e|ado))\b/

/** The rider's habit, which one day doesn't show */
const habit = anyOf([
  'usual\\w*|normally|generally|always|mostly|tend|ever|mornings|afternoons',
  'immer|meist\\w*|normalerweise|gewohnlich|generell|sonst|je|jemals',
  'zwykle|zazwyczaj|zawsze|przewaznie|normalnie|kiedykolwiek',
  'siempre|normalmente|suelo|generalmente|habitualmente|alguna vez',
])

/** "Did I get quicker over the day, or did I fade in the afternoon?", on the page of that day */
const asksWithinDay = ({ said, nuances, past, compared }: Scope, text: string) =>
  (fading.test(text) ||
    (['quicker', 'slower', 'gotBetter'] as const).some((one) => nuances.has(one))) &&
  overTheDay.test(text) &&
  isOfLapTimes(said, ['speed']) && // "did I speed up?"
  !past &&
  !said.has('last') &&
  !nuances.has('than') &&
  !compared?.before &&
  !habit.test(text)

/** "Am I getting quicker today or slower?", but not "am I quicker today?", which means than before. */
function asksCourse({ category, said, nuances, compared }: Scope, text: string) {
  const isPace = (['quicker', 'slower', 'gotBetter'] as const).some((one) => nuances.has(one))
  const isOfPage = category === 'session' || category === 'event'
  if (!isOfLapTimes(said, ['speed'])) return false
  if (isOfPage && (isPace || gainedTime.test(text)) && allSessions.test(text)) return true
  const isOfDay = said.has('today') ? becoming.test(text) : isOfPage && overTheDay.test(text)
  return isOfDay && isPace && !nuances.has('than') && !compared
}

const howItWent =
  /\b(how|wie|jak|como|que tal)\b.*\b(go|goes|going|gone|been|develop\w*|lauf\w*|lief\w*|entwickel\w*|ida|idzie|szl[oy]|poszl[oy]|wygladaj\w*|van?|ido|evolu\w*)\b/

/** "How are my times going today compared with the first session?" asks for all of them, not for the best one. */
const asksSinceFirst = ({ category, said, compared }: Scope, text: string) =>
  (category === 'session' || category === 'event') &&
  said.has('today') &&
  !compared?.now &&
  compared?.before?.order === 1 &&
  howItWent.test(text)

const ofProgress = ['getting_faster', 'compare_previous', 'compare_best', 'session_fade']

/** How the lap times of one day went, if a question asks for that. */
export function ofCourse(scope: Scope, text: string): Special | undefined {
  if (asksHowTo(text)) return undefined
  const isOfPage = scope.category === 'session' || scope.category === 'event'
  if (isOfPage && asksWithinDay(scope, text)) return special('day_course', courseOfWholeDay)
  if (asksCourse(scope, text)) return special('day_course', courseOfDay, ofProgress)
  if (asksSinceFirst(scope, text)) return special('day_course', courseOfDay)
  return undefined
}

/** On the page of a day, "was I better early or late?" is about that day. */
export const isOfDayShown = ({ category, past, said }: Scope, text: string) =>
  (category === 'session' || category === 'event') &&
  (['dayPart', 'when', 'clock'] as const).some((topic) => said.has(topic)) &&
  !past &&
  !habit.test(text)
