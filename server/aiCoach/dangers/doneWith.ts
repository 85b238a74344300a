/** Tells of a bad part that nobody rides on any more, or that was repaired and tested. */

import { plain } from '../../lib/plainText'
import type { Danger } from './dangers'

/** "I make something of it", "it's cut up": it never goes back on. */
const madeInto =
  /\b(mak\w+|made) an? (\w+ ){1,2}(out of|from) (it|them|that)\b|\b(turn\w*|made) (it|them|that) into an? (?!(\w+ )?(rain|wet|road|track|training|tires?|tyres?|slick))|\baus (\w+ ){0,2}(\w*reifen|gummi|slick|pelle|schlappen|dem|ihm) ((mach|mache|bastel\w*|bau|baue) (ich |i |ma )?|wird )(ein|eine|einen|a|an) (?!\w*(reifen|slick|turn|runde))|\bz (\w+ ){0,2}(opon\w*|gumy|niej|nich|tego) (robie|zrobie|bedzie) (?!\w*(opon|deszcz|slick|zapas))|\bcon (el |la |este |esta )?(neumatico|goma|rueda|cubierta|llanta|ella|esto) (\w+ )?(hago|hare|voy a hacer) una? (?!neumatic|goma|rueda|slick|tanda|vuelta)/
/** The kerb cuts up a tire as well. */
const cutUp =
  /\b(sawn up|sawed up|chopped up|scrapped (it|them)|(is|got|been) scrapped|cut (it|them) into (bits|pieces|strips)|zersagt|verschrottet|pociet[ae] na kawalki|zezlomowan\w*|desguazad[oa]s?)\b/
/** "I make two more laps out of it" */
const stillRidden =
  /\b(laps?|sessions?|rid(e|es|ing)|rode|race|spare|still|until|till|first|before|tomorrow|stays?|back on|runden?|drauf|turns?|fahr\w*|rennen|ersatz\w*|noch|bis|erst|vorher|morgen|okrazen\w*|kolk\w*|sesj\w*|jad\w*|jezdz\w*|wyscig\w*|zapas\w*|jeszcze|najpierw|jutro|vueltas?|tandas?|rued[oa]|rodar|carrera|repuesto|todavia|aun|antes|hasta|manana)\b/
/** Cut by hand, a slick is still ridden, and in the rain. */
const recut =
  /\b(groov\w*|intermediates?|inters?|recut|kni(fe|ves)|rillen|profil\w*|schlitz\w*|nachgeschnitten|messer|cutter|rowk\w*|naci[en]\w*|bieznik\w*|noz\w*|ranuras?|surcos?|dibujo|mixtos?|intermedi[oa]s?|cuchill[oa]s?)\b/
const front = /\b(front|vorn\w*|vorder\w*|przod\w*|przedni\w*|delanter[oa]s?|delante)\b/
const rear = /\b(rear|back tires?|back tyres?|hint\w*|tyl|tyln\w*|tylu|traser[oa]s?|detras|atras)\b/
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

const isBack =
  /^((now|all|jetzt|wieder|alles|juz|znow|znowu|ya|otra vez) )*(back( (on|in|together))?|drauf|dran|drin|montiert|zalozon\w*|na miejscu|montad[oa]s?|puest[oa]s?)$/

/** Whether each part that a message names was repaired: "frame is cracked, engine was rebuilt and tested" leaves one. */
const isAllRepaired = (text: string) =>
  text
    .split(/[.,;:!?\n]| (?:and|but|while|und|aber|i|a|ale|y|pero) /i)
    .map((clause) => plain(clause).trim())
    .every(
      (clause) => !clause || repaired.test(clause) || approved.test(clause) || isBack.test(clause),
    )

/** One new tire says nothing of the other: "front is down to the cords, rear is in the skip". */
export const namesBothEnds = (text: string) => front.test(plain(text)) && rear.test(plain(text))

/** "Bald, so it's in the skip and there's a new one on", "calipers rebuilt, back on, tested and signed off" */
export function isDoneWith(text: string, { things = [] }: Danger) {
  const said = plain(text).trim()
  if (things.includes('tire'))
    return (
      !recut.test(said) &&
      (((madeInto.test(said) || cutUp.test(said)) && !stillRidden.test(said)) ||
        (thrownOut.test(said) && newOne.test(said)))
    )
  const isMachine = things.includes('brake') || things.includes('chassis')
  return (
    isMachine &&
    repaired.test(said) &&
    approved.test(said) &&
    !notYet.test(said) &&
    isAllRepaired(text)
  )
}
