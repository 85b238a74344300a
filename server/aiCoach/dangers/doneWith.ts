/** Tells of a bad part that nobody rides on any more, or that was repaired and tested. */

import { plain } from '../../lib/plainText'
import type { Danger } from './dangers'

/** "I make a flowerpot of it", but not "it was a flowerpot for years" */
const madeInto =
  /\b(make|making|made into|turning it into|is now|mach|mache|wird|bastel\w*|robie|zrobie|bedzie|hago|hare|voy a hacer)( \w+){0,5} (flower ?pots?|planters?|swing|coffee table|blumentopf|blumenkubel|schaukel|couchtisch|donicz?k\w*|kwietnik|hustawk\w*|stolik|maceter\w*|macetas?|columpio|mesita)\b/
const thrownOut =
  /\b(in the (skip|bin|trash|dump)|in der tonne|im (mull|container)|na smietniku|w koszu|en (la basura|el contenedor))\b/
const newOne =
  /\b(new (one|ones|tire|tyre)s? (is |are )?(on|fitted)|neue[rn]? (reifen )?(ist |is )?(drauf|montiert)|now[ae] (juz )?(zalozon\w*|na feldze)|zalozon[ae] now[ae]|nuev[oa]s? (ya )?(puest|montad)[oa]s?)$/
const repaired =
  /\b(rebuilt|repaired|replaced|overhauled|uberholt|repariert|erneuert|zregenerowan\w*|naprawion\w*|wymienion\w*|reparad[oa]s?|reconstruid[oa]s?|cambiad[oa]s?)\b/
/** Nothing follows that, such as "but the lever comes to the bar". */
const approved =
  /\b(tested|signed off|checked over|getestet|gepruft|abgenommen|przetestowan\w*|sprawdzon\w*|odebran\w*|probad[oa]s?|comprobad[oa]s?|revisad[oa]s?)( (and|now|all|good|fine|und|jetzt|alles|gut|i|juz|wszystko|gra|y|ya|todo|bien|ok))*$/
const notYet =
  /\b(not|t|isnt|wasnt|hasnt|havent|never|without|un(tested|checked)|still|but|until|tomorrow|later|will|should|must|needs?|to be|if|when|soft|spongy|leak\w*|nicht|nie|ohne|aber|noch|morgen|spater|bis|muss|mussen|soll|falls|wenn|weich|leckt|bez|ale|jeszcze|jutro|potem|trzeba|musi|jesli|miekk\w*|cieknie|no|sin|pero|todavia|aun|manana|luego|hay que|si|blando|blanda|pierde)\b/

/** "Bald, so it's in the skip and there's a new one on", "calipers rebuilt, back on, tested and signed off" */
export function isDoneWith(text: string, { things = [] }: Danger) {
  const said = plain(text).trim()
  if (things.includes('tire'))
    return madeInto.test(said) || (thrownOut.test(said) && newOne.test(said))
  const isMachine = things.includes('brake') || things.includes('chassis')
  return isMachine && repaired.test(said) && approved.test(said) && !notYet.test(said)
}
