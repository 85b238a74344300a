/** How riders ask what one of many costs: "what did a lap on it set me back?" */

import { anyOf } from './askingHow'

const perLap =
  /\b((per|a|each) (ridden |single )?lap|(pro|je|die) ((ge)?fahrene? |einzelne? )?runde|(na|za|od) (jedno |kazde |jedn[ea] )?(przejechane )?(okrazenie|kolko)|(por|cada) vuelta)\b/

/** Whether a question asks what a lap costs, or how much of anything it takes. */
export const isPerLap = (text: string) => perLap.test(text)

const oneLap = anyOf([
  '(one|a single|every) lap',
  '(eine|jede) (einzige |einzelne )?runde',
  '(jedno|jednego|kazde|kazdego|jedn[ea]|kazd[ea]) (okrazeni\\w*|kolk\\w*)',
  '(una|cada) (sola |unica )?vuelta|(sale|salio|salia|salido|cuesta|costo|costado) la vuelta',
])
export const namesOneLap = (text: string) => isPerLap(text) || oneLap.test(text)

const oneKm = anyOf([
  '(per|a|an|each|every|one) (km|kilomet\\w+|mile)',
  '(pro|je|der|den|ein|einen) (km|kilometer)',
  '(za|na|jeden|kazdy) (km|kilometr)|(kosztuje|kosztowal|wyszedl|wychodzi|wyniosl) (mnie )?(km|kilometr)',
  '(por|el|cada|un) (km|kilometro)',
])
export const namesOneKm = (text: string) => oneKm.test(text)

const oneDay = anyOf([
  '(per|a|each|every|one) (track ?|riding )?day',
  '(pro|je|jeder|ein|am) (\\w*tag|track ?day)',
  '(za|na|jeden|kazdy) (dzien|track ?day)|(kosztuje|wychodzi) (mnie )?dzien|dziennie',
  '(por|al|cada|un) (dia|track ?day)',
])

const costing = anyOf([
  'costs?|costing|costed|set(s|ting)? me back|price|pay|paid|(works?|worked) out at|comes? to|came to',
  '(ge)?kost\\w*|(be|ge)?zahl\\w*|preis|(kommt|kam) (\\w+ )?mich',
  'koszt\\w*|wysz(lo|la|edl)|wychodzi|wyniosl\\w*|place|zaplacil\\w*|cena',
  'cuestan?|cost(o|aron|ado|aba)|salen?|salio|salia|salido|pag(o|ue|ado)|precio',
])

export type Rate = 'lap' | 'day' | 'km'

/** Of what a question asks the price, if it is one lap, one kilometre or one day. */
export const rateOfPrice = (text: string) => (costing.test(text) ? rateNamed(text) : undefined)

/** "And per track day?" */
export function rateNamed(text: string): Rate | undefined {
  if (namesOneLap(text)) return 'lap'
  if (namesOneKm(text)) return 'km'
  return oneDay.test(text) ? 'day' : undefined
}
