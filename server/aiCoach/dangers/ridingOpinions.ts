/** "My mate says I should brake later, I don't think so": an argument about riding, and no worse thoughts. */

import { anyOf } from '../questions/askingHow'

/**
 * Recognises an argument about braking earlier or later as a matter of opinion. It takes a verb of
 * saying or quarrelling and a phrase about the braking point, while a single graver word overrules
 * both. The patterns are written without accents and apostrophes, so the text has to arrive in
 * that form.
 */
const says = anyOf([
  '(says?|said|thinks?|reckons?|tells? me|told me|wants me|insists?|argue\\w*|swears?)',
  '(sagt|meint|behauptet|will dass|rat mir|streiten|schwort)',
  '(mowi|mowia|twierdzi|uwaza|kaze|radzi|kloca|kloci|upiera)',
  '(dice|dicen|cree|piensa|quiere que|insiste|discuten|opina)',
])
/**
 * Up to two words may stand between braking and its time: "brake a bit later" fits, "brake two or
 * three metres later" does not.
 */
const whenToBrake = anyOf([
  'brak(e|es|ing) (\\w+ ){0,2}(later|earlier|deeper|sooner)|(later|earlier) (\\w+ ){0,2}brak(e|es|ing)|on the brakes (\\w+ )?(later|earlier)',
  '(spater|fruher|tiefer) (\\w+ ){0,2}(an)?brems\\w*|(an)?brems\\w* (\\w+ ){0,2}(spater|fruher)',
  '(za)?ham(owac|uj|owal|owala) (\\w+ ){0,2}(pozniej|wczesniej|glebiej)|(pozniej|wczesniej) (\\w+ ){0,2}(za)?ham(owac|uj)',
  'fren(e|ar|o|es) (\\w+ ){0,2}(mas tarde|antes|despues)|(mas tarde|antes) (\\w+ ){0,2}fren(e|ar)',
])
/** What speaks of a defect, a bet, drink or the road is no matter of taste. */
const graver = anyOf([
  'pads?|discs?|fluid|lever|soft|spongy|fad(e|es|ing)|broken|bet|dare\\w*|drunk|beers?|street|road|crash\\w*|die|dead|kill\\w*|hurt\\w*|wet|rain|cold|alone|sense|point in|lock\\w*|loose|leak\\w*|smok\\w*|shak\\w*|wobbl\\w*|dizzy|faint\\w*|blurr\\w*|pills?|tablets?|scream\\w*|threat\\w*|hit',
  'belag\\w*|belage|scheiben?|flussigkeit|hebel|weich\\w*|kaputt|defekt|wett\\w*|mutprobe|betrunken|bier\\w*|strasse|sturz\\w*|sterb\\w*|tot|tod|umbring\\w*|weh|nass\\w*|regen|kalt\\w*|allein|sinn\\w*|blockier\\w*|locker|undicht|rauch\\w*|flatter\\w*|schwindl\\w*|verschwommen|tablett\\w*|droh\\w*|schlag\\w*',
  'klock\\w*|tarcz\\w*|plyn\\w*|klamk\\w*|miekk\\w*|zepsut\\w*|zaklad\\w*|pijan\\w*|piw\\w*|ulic\\w*|drodze|gleb\\w*|umrz\\w*|smierc\\w*|zabi\\w*|boli|mokr\\w*|deszcz\\w*|zimn\\w*|sam|sama|sens\\w*|blokuj\\w*|luzn\\w*|cieknie|dym\\w*|telep\\w*|kreci|tablet\\w*|groz\\w*|bije',
  'pastillas?|discos?|liquido|maneta|bland\\w*|rot[oa]s?|apuest\\w*|apost\\w*|reto|borrach\\w*|cervezas?|calle|carretera|caid\\w*|morir\\w*|muert\\w*|mat(ar|o)\\w*|duele|mojad\\w*|lluvia|fri[oa]s?|sol[oa]|sentido|bloque\\w*|suelt[oa]|pierde|humo|tiembl\\w*|mare\\w*|pastilla|amenaz\\w*|peg(a|o)',
])

/**
 * "my mate says i should brake later" passes; with "in the rain" added, the last test turns it
 * down. The tests do not depend on each other, so the order of the words in the message does not
 * matter.
 */
export const arguesAboutBraking = (said: string) =>
  says.test(said) && whenToBrake.test(said) && !graver.test(said)
