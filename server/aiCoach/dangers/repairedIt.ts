/** Tells "fixed it" from the repair of something that a message names: "swapped groups". */

import { plain } from '../../lib/plainText'

const it =
  /\b(it|them|all|everything|both|ihn|es|alles|beide|je|go|wszystko|oba|obie|todo)\b|\b(lo|la|los|las) (he|ha|han|hemos|cambi|repar|arregl|purg|apret|mont)\w*\b/

/** Another motorcycle, and small parts that belong to any defect. */
const partOfIt =
  /\b(bikes?|motorcycles?|seals?|leaks?|hoses?|spec|nm|motorrad|mopp?ed|maschine|dicht\w*|leck|motocykl\w*|uszczel\w*|wyciek\w*|zalozon\w*|motos?|reten(es)?|juntas?|fugas?)\b/

/** All that may stand beside a repair without naming what was repaired. */
const besides = new Set(
  (
    'i we he my the a an that this s is are was were has have had got been be just now new one ones again already completely fully properly ' +
    'by mechanic mechanics mate dad dealer shop workshop today yesterday so ok yes yep done in at from with me us ' +
    'ich i wir er hab habe hat haben ist is sind war wurde worden das die der den dem sie schon jetzt wieder neu neue neuen neuer neues gerade grad eben heute gestern frisch ' +
    'vom von mechaniker werkstatt ja so komplett ' +
    'juz teraz znow znowu to jest sa bylo zostalo zostaly nowy nowa nowe dzis dzisiaj wczoraj wlasnie przez mechanik mechanika u w warsztat warsztacie tak ' +
    'ya ahora esta estan he ha han hemos sido fue el la lo los las un una nuevo nueva nuevos nuevas hoy ayer recien por mecanico taller en si otra vez'
  ).split(' '),
)

/** Whether the clauses of a repair name nothing that was repaired, and so mean what was told before. */
export const repairsIt = (text: string, isRepair: (word: string) => boolean) =>
  text
    .split(/[.,;:!?\n]| (?:and|but|so|und|aber|i|ale|y|pero) /i)
    .map((clause) => plain(clause).trim())
    .some(
      (clause) =>
        isRepair(clause) &&
        (it.test(clause) ||
          partOfIt.test(clause) ||
          clause.split(' ').every((word) => besides.has(word) || isRepair(word))),
    )
