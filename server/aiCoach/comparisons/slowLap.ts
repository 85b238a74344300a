/** "Lap 8 was a dog, what did it cost me?", "was it like that in the other sessions, too?": one lap against those around it. */

import { plain } from '../../lib/plainText'
import { lapInOthers, reasonOfLap } from '../answers/reasonOfLap'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import { beside, type Topic } from '../questions/topics'
import type { Comparison } from './comparisonAsked'

const lap = anyOf([
  'laps?|inlap|outlap',
  '\\w*runden?',
  'okrazeni\\w+|kol(k|ecz)\\w+|kolo|kole',
  'vueltas?',
])
/** What riders call a lap that was none, and how they ask what happened on it. */
const wentWrong = anyOf([
  'slow\\w*|dogs?|duff|bad|crap\\w*|rubbish|shit\\w*|terrible|awful|pants|wrong|odd|weird|strange|off|happened|cost|lost|lose|drop\\w*|traffic|mistakes?|mess\\w*|spikes?|outlier|why|how come|stuck|held up|way up|ruin\\w*|screw\\w*|botch\\w*|binned|blew|normal|supposed to',
  'langsam\\w*|lahm\\w*|los|passiert|schief\\w*|verlor\\w*|verlier\\w*|kostet|gekostet|verkehr|fehler|ausreisser|ausgerissen|komisch\\w*|seltsam\\w*|mies\\w*|schlecht\\w*|schlimm\\w*|scheisse|mist|warum|wieso|weshalb|verhaut|vergeigt|versaut|grottig\\w*|aufgehalten|verbockt|verpatzt|verschissen|normal',
  'woln\\w+|slab\\w+|padak\\w*|padlo|zle|zepsu\\w*|strac\\w+|kosztowal\\w*|stalo|nie tak|kor(ek|ku)|tlok\\w*|blad|dziwn\\w+|czemu|dlaczego|skad|kiepsk\\w+|lipa|masakr\\w+|tragedi\\w+|odstaj\\w+|gorsz\\w+|zawali\\w+|spieprz\\w+|schrzani\\w+|skopa\\w+|normaln\\w+',
  'lent\\w+|mal\\w?|paso|pasaria|costo|perdi\\w*|trafico|error|falle|rar[oa]|por que|desastre|mierda|horrible|churro|petardo|fatal|peor|cargue|jodi|fastidie|arruine|estropee|cague|normal|(de )?pena',
])
/** "From lap 8 on it got worse" is about all that followed. */
const fromThen = anyOf([
  '(from|since|after|until|till|before|by|around) (the |my )?(\\w+ )?(lap|lap \\d+)',
  '(ab|seit|nach|bis|vor) (der )?(\\w+ )?runde',
  '(od|po|do|przed) (\\w+ )?(okrazeni\\w+|kolk\\w+)',
  '(desde|tras|despues de|a partir de|hasta|antes de) (la )?(\\w+ )?vuelta',
])
const inOthers = anyOf([
  '(other|rest of the|all the|both other) (sessions?|runs?|stints?|outings?|ones)',
  '(anderen?|ubrigen|restlichen) (turns?|sessions?|stints?|laufen?|fahrten|ausfahrten)',
  '(inn\\w+|pozostal\\w+) (sesj\\w+|wyjazd\\w+|przejazd\\w+|turach)',
  '(otr[oa]s|demas|resto de) (las )?(tandas|sesiones|salidas|mangas)',
])
/** "The first one is always rubbish" */
const firstAlways = anyOf([
  '(my |the )?first (one |lap )?(is |s )?always|always (\\w+ ){0,4}(the|my) first',
  '(die|de|mei|meine) erste (\\w+ ){0,2}immer|immer (\\w+ ){0,3}(die|de) erste',
  'pierwsze (\\w+ ){0,2}zawsze|zawsze (\\w+ ){0,3}pierwsze',
  'la primera (\\w+ ){0,2}siempre|siempre (\\w+ ){0,3}la primera',
])
const atStart = anyOf([
  '(at|off|on) the (start|line|launch)',
  '(beim|am) start',
  'na starcie',
  'en la salida',
])
/** "Which lap was my best, and why was the last one so slow?" */
const lastOne = anyOf([
  'why (\\w+ )?(was|is) (the |my )?last one',
  '(warum|wieso|weshalb) (\\w+ )?(war|ist) die letzte',
  '(czemu|dlaczego) (\\w+ )?ostatnie',
  '(por que|porque) (\\w+ ){0,3}la ultima',
])
const ofOthers = beside('tire tires front rear setup pressure corner sector average oil best fast')

export const slowLap: Comparison = {
  tellsSeveral: true,
  isMeant: (text) =>
    [lap, firstAlways, atStart, lastOne].some((way) => way.test(text)) &&
    wentWrong.test(text) &&
    !fromThen.test(text),
  answerTo({ records, formatter, scope, before }, text) {
    const { category, past, order } = scope
    const isLastOne = lastOne.test(text) && (lap.test(text) || lap.test(plain(before.at(-1) ?? '')))
    const said = isLastOne ? new Set<Topic>([...scope.said, 'lastLap']) : scope.said
    const isRace = records.sessions().some(({ id, type }) => id === scope.id && type === 'race')
    const isFirst = firstAlways.test(text) || (isRace && atStart.test(text) && !lap.test(text))
    const laps = isFirst ? { numbers: [1], number: 1 } : scope.laps
    // "was the last lap slower than the first?" names two
    const isOfOne = (laps.number !== undefined) !== said.has('lastLap')
    const isOfOther = ofOthers.some((topic) => said.has(topic)) || order.length > 0
    if (category !== 'session' || !isOfOne || laps.numbers.length > 1 || past || isOfOther)
      return undefined
    const answer = inOthers.test(text) ? lapInOthers : reasonOfLap
    // "on that day" and "the others" don't mean another session than the one shown
    const ofPage: Scope = {
      ...scope,
      said: new Set(said.has('lastLap') ? ['lastLap' as const] : []),
      nuances: new Set(),
      laps,
      sessions: records.sessions().filter(({ id }) => id === scope.id),
    }
    return () => answer(records, formatter, ofPage)
  },
}
