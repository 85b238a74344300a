/** Which motorcycle is kinder to the back or the wrists: how a rider sits is in no record. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'

/**
 * The text names no motorcycle and has no placeholder, so it can be said of whichever two are
 * meant. Its condition, "if both are sports bikes", has to stay: the code doesn't look up what
 * kind they are. It opens with "Hardly" and speaks of "both", so it fits only a question that
 * weighs one against another, which asksComfierBike sees to.
 */
export const comfierBike: Texts = {
  en: 'Hardly, if both are sports bikes: on each you sit crouched, with weight on your back and wrists. Sit on both for five minutes, feet on the pegs, and compare. Higher handlebars, lower pegs or another seat help more than the other motorcycle.',
  pl: 'Raczej nie, jeśli oba są sportowe: na każdym siedzi się w pochyleniu, z ciężarem na plecach i nadgarstkach. Posiedź na obu po pięć minut, ze stopami na podnóżkach, i porównaj. Wyższa kierownica, niższe podnóżki albo inna kanapa pomagają bardziej niż drugi motocykl.',
  de: 'Kaum, wenn beide Sportmotorräder sind: Auf jedem sitzt du gebückt, mit Last auf Rücken und Handgelenken. Setz dich auf beide je fünf Minuten, die Füße auf den Rasten, und vergleich. Ein höherer Lenker, tiefere Rasten oder eine andere Sitzbank helfen mehr als das andere Motorrad.',
  es: 'Apenas, si las dos son deportivas: en ambas vas encogido, con peso en la espalda y las muñecas. Siéntate cinco minutos en cada una, con los pies en las estriberas, y compara. Un manillar más alto, estriberas más bajas u otro asiento ayudan más que la otra moto.',
}

/**
 * A word for comfort is enough alone, but "better" or "easier" needs a part of the body after it:
 * "easier on my wrists" matches, "is the R6 better than the R1?" does not. Worse ones and
 * opposites such as "unbequem" count too, since the same answer serves them. One word at most fits
 * between "on" or "for" and the part of the body.
 */
const comfortable = anyOf([
  'comf(y|ier|iest|ortable)|(easier|kinder|gentler|better|worse|harder) (on|for) (\\w+ )?(back|wrists?|neck|knees?|hips?|body)',
  '(un)?bequem\\w*|komfortabl\\w*|(besser|schonender|angenehmer|schlechter|schlimmer) fur (\\w+ )?(rucken|kreuz|handgelenke?|nacken|knie|hufte|korper)',
  '(nie)?wygodni\\w*|(lepsz\\w*|lzejsz\\w*|gorsz\\w*) dla (\\w+ )?(plecow|kregoslupa|nadgarstk\\w*|karku|kolan|bioder)',
  '(in)?comod[oa]s?|(mejor|peor) para (\\w+ )?(espalda|munecas?|cuello|rodillas?|cadera|lumbares)',
])
/**
 * English, German, Polish and Spanish words that set one thing against another. They are so common
 * that they mean something only beside a match of comfortable. "Is the R6 comfy?" has none of them
 * and gets no comparison.
 */
const ofTwo = anyOf(['than|or|which', 'als|oder|welche\\w*', 'niz|czy|ktor\\w+|od', 'que|o|cual'])
/** These are comfortable, too. */
const ofGear = anyOf([
  'gloves?|boots?|leathers|suit|helmet|seat|earplugs?|shoes|chair|bed|van|hotel|setup|suspension',
  'handschuh\\w*|stiefel|kombi|helm|sitzbank|sitz|schuhe|stuhl|bett|bus|hotel|setup|fahrwerk',
  'rekawic\\w*|but(y|ow)|kombinezon\\w*|kask\\w*|kanap\\w*|krzesl\\w*|lozk\\w*|bus\\w*|hotel\\w*|ustawieni\\w*|zawieszeni\\w*',
  'guantes?|botas?|mono|casco|asiento|silla|cama|furgo\\w*|hotel|reglaje\\w*|suspension',
])

/** "Would the Fireblade be comfier for my back than the R6?" */
export function asksComfierBike(text: string) {
  // "Would the Fireblade be comfier for my back than the R6?" has "comfier" and "than" and no
  // gear, so it is true. "Which gloves are comfier?" has the first two as well, but "gloves" rules
  // it out. A word for gear does so even beside motorcycles: "Is the seat of the R6 comfier than
  // that of the R1?" is false. No motorcycle has to be named, so "Which one is comfier?" is true.
  const said = plain(text)
  return comfortable.test(said) && ofTwo.test(said) && !ofGear.test(said)
}
