/** "What do I turn if I go from the hot one to this?" asks how two setups differ. */

import { anyOf } from './askingHow'
import { kindsNamed } from './setupsNamed'

const switching = anyOf([
  '(if|when) (i|we) (\\w+ )?(swap|switch|change|go|move|put)\\w*|(going|switching|swapping|changing|moving) (over )?(from|to)|(swap|switch|go|change) from',
  '(wenn|falls) (ich|i|ma|man|wir) .*(wechs\\w*|umbau\\w*|umstell\\w*|umsteig\\w*|umrust\\w*|geh\\w*|nehm\\w*)|(vom|von) .* (auf|zum|zu) .*(wechs\\w*|umbau\\w*|umstell\\w*|umsteig\\w*|umrust\\w*)|(wechsel|umstieg|umbau) (vom|von|auf|zum)',
  '(jak|gdy|kiedy|jesli|jezeli|jakbym) (\\w+ ){0,2}(przechodz\\w*|przejd\\w*|zmieni\\w*|przestaw\\w*|przeskak\\w*|przeskocz\\w*)|(przechodzac|przejsci\\w*|zmiani\\w*) (z|na|do)',
  '(si|cuando) (\\w+ )?(paso|pase|cambio|cambie|vuelvo|voy|salto)|(al|para) (pasar|cambiar|volver) (de|del|a|al)',
])

const toOther = anyOf([
  'other( one| setup)?',
  'andere[ns]?',
  '(ten )?drug\\w+|inn(y|e|ych)',
  'otr[oa]',
])

/** Whether a message tells of going from one setup to another, which it names by its weather or as the other one. */
export const asksSwitch = (text: string) =>
  switching.test(text) && (kindsNamed(text, true).size > 0 || toOther.test(text))

const toThis = anyOf([
  '(?<!(have|need|got|want) )(to|onto) (this|here)',
  '(auf|zu|zum) ((das|den|dem|dieses|diesen|diesem)( \\w*setup)? (hier|da)|dies\\w*)|hierher|hierauf',
  '(na|do) (ten|to|ta|te|tego|tutaj)',
  '(a|al|hacia) (este|esta|aqui)',
])

/** Whether it ends with the setup of the page. */
export const switchesToThis = (text: string) => switching.test(text) && toThis.test(text)
