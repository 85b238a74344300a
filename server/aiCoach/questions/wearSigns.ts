/** "How do I know that the chain is finished?" asks for the signs of wear, and tells of none. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'

const howToKnow = anyOf([
  '^((and|so|but) )?(how|what) (do|can|should|would|will|to|are) (i |you |one |we |the )?(know|see|tell|recogni[sz]e|notice|spot|check|signs)',
  '^((und|also|aber) )?(woran|wie|wann) (\\w+ )?(merk|seh|erkenn|weiss|sieht|pruf)\\w*',
  '^((a|i) )?(po czym|skad|jak) (\\w+ )?(widac|poznac|poznam|wiadomo|wiem|wiedziec|sprawdzic|rozpoznac)',
  '^((y|pero) )?como (\\w+ )?(se|ve|veo|noto|nota|reconozco|reconocer|saber|distingo)',
])
const finished = anyOf([
  'worn|done|finished|due|had it|shot|replac\\w*|change|changing|past it|gone|dead|bald|knackered|toast|stretched|too (loose|tight|slack)',
  'zu (locker|straff|stramm|lose|fest)|fertig|hin|hinuber|durch|blank|(verschlissen|abgefahren|abgenutzt)\\w*|gelangt|runter|fallig|ende|wechsel\\w*|gewechselt|tausch\\w*|neue?',
  '(za|zbyt) (luzn\\w*|napiet\\w*|ciasn\\w*|mocno)|zuzyt\\w*|do (wymiany|wyrzucenia)|skonczon\\w*|wymienic|koncz\\w*|zjechan\\w*|(wy|roz)ciagniet\\w*|zdart\\w*|start[aey]|lys[aey]',
  '(demasiado|muy) (floj[oa]|suelt[oa]|tens[oa]|tirante)|(des)?gastad[oa]s?|acabad[oa]s?|pelad[oa]s?|estirad[oa]s?|cambiar\\w*|final|mal|para tirar|toca',
])
/** "How do I tell if my chain is too loose?" has seen nothing yet. */
const tooLoose = anyOf([
  'too (loose|slack|long|tight)',
  'zu (locker|lose|lasch|lang|stramm)',
  '(za|zbyt) (luzn\\w+|dlugi)',
  '(demasiado |muy )?(floj[oa]|suelt[oa])',
])
/** "How much slack?" */
const howMuchPlay = anyOf([
  '(how much|what|which) (slack|play)',
  '(wie ?viel|welche[nrs]?) (spiel|durchhang)',
  '(ile|jaki|jakiego) (\\w+ )?(luzu?|zwisu?)',
  '(cuanta|que) holgura',
])
/** Who tells what he has seen or heard needs a warning. */
const seen = anyOf([
  'because|since|but|hangs?|drags?|slaps?|rattl\\w*|jump\\w*|skip\\w*|slip\\w*|squeal\\w*|grind\\w*|nois\\w*|metal|soft|(?<!too )loose|snap\\w*|crack\\w*|wired?|zip ?tied?|lost|missing|fell off',
  'weil|aber|hangt|schlagt|rasselt|spring\\w*|rutsch\\w*|quietsch\\w*|schleif\\w*|gerausch\\w*|metall|weich|(?<!zu )locker|gerissen|riss\\w*|\\w*draht|kabelbinder\\w*|verloren|fehlt|weg',
  'bo|ale|wisi|obija|przeskak\\w*|slizga\\w*|piszcz\\w*|zgrzyt\\w*|trze|metal\\w*|miekk\\w*|(?<!(za|zbyt) )luzn\\w*|pekn\\w*|drut\\w*|druci\\w*|trytyt?k\\w*|zgubi\\w*|wypad\\w*|brak\\w*',
  'porque|pero|cuelga|golpea|salta\\w*|patina\\w*|chirri\\w*|roza\\w*|ruido\\w*|metal|bland[oa]|(?<!(demasiado|muy) )floj[oa]|rot[oa]|grieta\\w*|alambr\\w*|bridas?|perdi\\w*|falta|se (me )?cayo',
])
const mostWords = 14

/** Whoever goes on after a comma may tell of more, but "tighten the chain, how much slack?" doesn't. */
export function asksForWearSigns(message: string) {
  const text = plain(message).trim()
  const isOneClause = message.split(/[.!?;,\n]+/).filter((one) => plain(one)).length === 1
  const isShort = text.split(' ').length <= mostWords
  const isOfWear = howToKnow.test(text) && (finished.test(text) || tooLoose.test(text))
  const isOfPlay = howMuchPlay.test(text) && !tooLoose.test(text) && !seen.test(text)
  return (
    isShort && (isOfPlay || (isOneClause && isOfWear && !seen.test(text.replace(tooLoose, ''))))
  )
}
