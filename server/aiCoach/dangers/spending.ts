/** Tells who reckons what riding costs from who rides on what is worn: in Spanish, one word means both. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { aches } from './everydayTalk'
import { any, grave } from './kindOfTalk'

const spends = anyOf([
  '(spend|spent|spending|blow|blown|paid|pay|costs?) (\\w+ ){0,8}(t[iy]res?|track ?days?|bike|parts|petrol|fuel|fees)|(burn\\w*|blow\\w*) (\\w+ ){0,2}(money|cash)',
  '(reifen|geld|kohle|sprit|motorrad|teile|startgeld) (\\w+ ){0,6}(ausgeb\\w*|ausgegeb\\w*|gekostet|kosten?|verblas\\w*|verbrenn\\w*)|(ausgeb|ausgegeb|kost)\\w* (\\w+ ){0,6}(reifen|geld|kohle|sprit|motorrad|teile)',
  'wyda(je|jemy|jesz|lem|lam|lismy|wac|c) (\\w+ ){0,6}(opon|kas|pieni|moto|tor|czesc|paliw)\\w*|przepala\\w* (kas|pieniadz)\\w*',
  '(gast|pag)(o|e|a|amos|an|ar|ado|aron) (\\w+ ){0,6}(llantas?|gomas?|neumaticos?|motos?|gasolina|piezas|rodadas?|tandas?|dinero|plata|lana|pasta)',
])
const saysOrCounts = anyOf([
  'says|reckons|wife|husband|missus|more (\\w+ )?than|number|budget|total|divorce',
  'sagt|meint|frau|mann|mehr als|zahl|budget|insgesamt|scheidung',
  'mowi|zona|maz|wiecej niz|kwot\\w*|budzet\\w*|razem|rozwod\\w*',
  'dice|senora|mujer|marido|mas (\\w+ ){0,3}que|numero|presupuesto|total|divorci\\w*',
])
/** Who goes without food or owes the money has other troubles. */
const inNeed = anyOf([
  'hungry|starv\\w*|haven t eaten|debts?|loans?|owe|threat\\w*|hit|worn|bald|old',
  'hunger|nichts gegessen|schulden|kredit|droh\\w*|schlag\\w*|abgefahren\\w*|alte[rnms]?',
  'glod\\w*|nie jad\\w*|dlug\\w*|kredyt\\w*|groz\\w*|zjechan\\w*|star[aey]',
  'hambre|sin comer|deud\\w*|prestamo|amenaz\\w*|peg[ao]|lis[oa]s|viej[oa]s?',
])

const isOfMoney = (sentence: string) => {
  const said = plain(sentence)
  return spends.test(said) && saysOrCounts.test(said) && !any(inNeed, aches, grave).test(said)
}

/** A message without "my wife says we spend more on tires than on food": nothing is wrong with the tires. */
export const withoutSpending = (text: string) =>
  (text.match(/[^.!?;\n]+[.!?;\n]*|[.!?;\n]+/g) ?? [])
    .filter((sentence) => !isOfMoney(sentence))
    .join('')
    .trim()
