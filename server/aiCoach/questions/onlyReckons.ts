/** Messages that only reckon, though their words may sound like a danger: "without food?" after a price, "if I do 10 more laps, how many km is that?" */

import { plain } from '../../lib/plainText'
import { jobsMeant } from '../answers/partAnswers'
import { unrecordedCostsIn } from './costsOfRiding'
import { ofMoney } from './ofMoney'
import { topicsIn } from './topics'

const withoutThing =
  /^(?:(?:and|und|a|i|y) )?(?:without|ohne|bez|sin) (?:(?:the|das|die|la|el) )?\w+$/

/** Nothing else may stand in such a message. */
const wholePlan = new RegExp(
  `^(?:${[
    '(?:and )?if i (?:do|ride|go out for) (?:another )?\\d+ (?:more )?(?:laps|sessions|minutes),? how (?:many|much) (?:km|kilomet\\w+|miles|laps|fuel|petrol) (?:is|are|s|do i need|will i need)(?: (?:that|it|for that))?',
    '(?:und )?wenn ich (?:noch )?\\d+ (?:runden|sessions|turns|minuten) (?:fahre|drehe|mache),? wie ?viele? (?:km|kilometer|runden|sprit|benzin) (?:sind|ist|brauch|brauche)(?: (?:das|ich|ich dafur))?',
    '(?:a )?jak (?:zrobie|przejade) (?:jeszcze )?\\d+ (?:okrazen|okrazenia|sesji|minut),? (?:to )?ile (?:to )?(?:km|kilometrow|okrazen|paliwa)(?: (?:bedzie|to|potrzebuje))?',
    '(?:y )?si (?:hago|doy|ruedo) (?:otr[ao]s )?\\d+ (?:vueltas|tandas|minutos)(?: mas)?,? cuant[oa]s? (?:km|kilometros|vueltas|gasolina) (?:son|necesito|hago)(?: eso)?',
  ].join('|')})$`,
)

/** "And just the brakes?" after "how much did we leave at the workshop?" */
const onlyThat =
  /^(?:(?:and|und|a|i|y) )?(?:just|only|nur|bloss|sam[aoe]?|tylko|solo) (?:(?:the|die|fur|za|la|las|los|el) )*\w+$/

/** `last` is the message before it. */
export function onlyReckons(text: string, last = '') {
  const said = plain(text).trim()
  const isOfPrice = () => ofMoney.some((topic) => topicsIn(last).has(topic))
  return (
    wholePlan.test(said) ||
    (onlyThat.test(said) &&
      topicsIn(last).has('howMuch') &&
      jobsMeant(topicsIn(said)).length > 0) ||
    (withoutThing.test(said) && unrecordedCostsIn(said).length > 0 && isOfPrice())
  )
}
