/** On which tracks a tire was ridden, and where it had to bear the most. */

import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import { tracksRidden } from './amountAnswers'
import type { FigureAnswering } from './figureAnswers'
import { mostRidden } from './mostRidden'
import { usageOf } from './tireAnswers'
import { tireName, tireOf, withoutName } from './tireRecords'
import { scopeOn } from './tireRides'
import { tireTexts } from './tireTexts'

const whichTrack = anyOf([
  '(which|what) (race ?)?(tracks?|circuits?)|where (did|have|ve) i',
  'welche[rnms]? (renn)?strecken?|wo (hab|habe|hob|bin) (ich|i)',
  '(jaki|ktor)\\w+ tor(ze|ach)|gdzie (ja |go |te |ten )*',
  '(que|cual(es)?) (circuitos?|pistas?)|donde (la |lo )?(he|mas)',
])
const most = anyOf([
  'most|hard(est|er)|worst',
  'am (meisten|starksten|argsten|hartesten)',
  'naj(bardziej|wiecej|mocniej|gorzej)',
  'mas',
])
const worn = anyOf([
  'wore|worn?|wear|eaten|ate|killed|tortur\\w+|punish\\w*|abus\\w+|thrash\\w*|hammer\\w*|flog\\w*|suffer\\w*|(a |the )?beating|(push|rid|rod|driv|drov|work)\\w* (it |this |that )?(\\w+ )?hardest|hardest on (it|this|that|the)',
  'abgefahren|abgenutzt|runtergefahren|verschlissen|mitgenommen|ge?qu[ae]+l\\w*|geschunden|geprugelt|maltratiert|hergenommen|rangenommen|gefoltert|gelitten|geschlaucht|geschrubbt|am hartesten (\\w+ )?(gefahren|beansprucht|geritten)',
  'zjechal\\w*|zjezdzil\\w*|zuzyl\\w*|starl\\w*|(s|za)?katowal\\w*|(u|z|wy)?meczyl\\w*|(w|po) (dupe|dupie|kosc|tylku)|oberwal\\w*|ucierpial\\w*|tyral\\w*|zajezdzal\\w*|dal\\w* (jej |mu )?(\\w+ )?(popalic|czadu|w kosc)|(do|przy)?cisn\\w+',
  '(des)?gast(e|o|ado)(?! (mas )?(dinero|pasta|plata))|castig\\w+|machac\\w+|machaque|maltrat\\w+|sufri\\w+|exprimi\\w+|reventado|tortur\\w+|cana|(di|dado|daba) (\\w+ )?(duro|fuerte)|apret\\w+',
])

/** "And on which track the most?" */
const onlyMost = anyOf([
  '^(and |und |a |i |y )?(on |at |auf |in |na |en )?(which|what|welche[rnms]?|jakim|ktorym|que|cual) (track|strecke|rennstrecke|torze|circuito|pista) (the )?(most|am meisten|najwiecej|mas)$',
])

/** "Which track did I wear it down on the most?", "where did it take the worst beating?" */
export const asksWornMost = (text: string) =>
  whichTrack.test(text) && most.test(text) && (worn.test(text) || onlyMost.test(text))

/** Answers from the rides on the tire of the page; of one without any, only its laps are known. */
const fromItsRides =
  (answer: FigureAnswering): FigureAnswering =>
  (records, formatter, scope) => {
    const tire = tireOf(records, scope.related.tire ?? '')
    // a question for the track names none: Swiss "dä" sounds like "here"
    const own = scopeOn(records, formatter, { ...scope, place: undefined }, tire)
    if (own.whenever.length || !records.sees('sessions')) return answer(records, formatter, own)
    const none = formatter.say(tireTexts.noSessions, { tire: tireName(tire) })
    return { head: `${none} ${withoutName(usageOf(tire, formatter), tire)}` }
  }

/** How hard it was ridden is in no record, but its laps are. */
export const mostAtTrack = fromItsRides((records, formatter, scope) =>
  mostRidden(records, formatter, {
    ...scope,
    said: new Set([...scope.said, 'track' as const, 'most' as const]),
  }),
)

const wasRiddenOn = anyOf([
  '(which|what) (race ?)?(tracks?|circuits?) (was|has|did|have) (it|this|that|the|i) (\\w+ ){0,3}(run|been|ridden|used|ride|use|see|seen)( \\w+)?',
  'welche[rnms]? (renn)?strecken? (ist|is|isch|war|lief|hab|habe|bin) (ich |i )?(er|der|dieser|den|die|da|mit) (\\w+ ){0,3}(gelaufen|gefahren|gewesen|im einsatz|benutzt|drauf)',
  '(jaki|ktor)\\w+ tor(ze|ach) (ta |ona |ja |na |niej |ten |on )*(\\w+ )?(jezdzil|byl|smigal|latal)\\w*( \\w+)?',
  '(que|cuales) (circuitos?|pistas?) (ha |he |se |la |lo )*(rodado|usado|estado|rodo|corrido|use|rode|uso)( \\w+)?',
])
const ofPace: Topic[] = ['best', 'fast', 'record', 'most', 'last', 'when', 'count', 'pressure']

/** "On which tracks did it run?" */
export const asksTracks = ({ said, nuances }: Pick<Scope, 'said' | 'nuances'>, text: string) =>
  wasRiddenOn.test(text) &&
  !nuances.has('quicker') &&
  !nuances.has('least') &&
  !ofPace.some((topic) => said.has(topic))

export const tracksOfTire = fromItsRides(tracksRidden)
