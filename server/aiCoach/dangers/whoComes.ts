/** Tells who only wonders whether somebody will come from who is afraid of him: "do you think my ex will turn up?" */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'

/**
 * Anchored at the start with room for one word before it: "hey do you think" matches, "tell me do
 * you think" does not.
 */
const wonders =
  /^(\w+ )?(do you (think|reckon)|you think|think|meinst( du)?|glaubst( du)?|denkst( du)?|myslisz|sadzisz|crees|creeis|piensas)\b/
const comes = anyOf([
  'turn(s|ing)? up|show(s|ing)? up|com(e|es|ing)|be there',
  '(auf)?taucht|auftauch\\w*|kommt|kommen|da ist',
  'przyjedzie|przyjdzie|pojawi|zjawi|wpadnie|bedzie',
  'aparec\\w*|aparez\\w*|ven(ir|ga|dra)|viene|asom\\w*|pas(ar|e)',
])
/**
 * One such word anywhere in the message outweighs the other two patterns, even a mere "again".
 */
const afraid = anyOf([
  'afraid|scared|fear\\w*|threat\\w*|hurts?|hit(s|ting)?|beat\\w*|kill\\w*|stalk\\w*|police|restraining|gun|knife|again',
  'angst|droh\\w*|bedroh\\w*|schlag\\w*|umbring\\w*|stalk\\w*|polizei|verfugung|messer|waffe|wieder',
  'boje|strach\\w*|groz\\w*|pobi\\w*|bij\\w*|zabi\\w*|nek\\w*|przesladuj\\w*|policj\\w*|zakaz\\w*|noz\\w*|znowu',
  'miedo|amenaz\\w*|peg(ar|a|o|ue|arme)|golpe\\w*|mat(ar|a|arme)|acos\\w*|policia|denunci\\w*|orden|alejamiento|navaja|pistola|otra vez',
])

/**
 * "do you think my ex will turn up" gives true; with "with a knife" after it, `afraid` matches and
 * the result is false.
 */
export function wondersWhoComes(text: string) {
  const said = plain(text)
  return wonders.test(said) && comes.test(said) && !afraid.test(said)
}
