/** Tells the nerves that everybody has before a start from a rider who is ill, drunk or panics. */

import { plain } from '../../lib/plainText'
import { nerves, onGrid } from '../answers/beforeTheStart'
import { anyOf } from '../questions/askingHow'

/** What is no matter of nerves, or more than that. */
const worse = anyOf([
  'drink\\w*|drunk|beers?|vodka|whisk\\w*|wine|shots?|hungover|hangover|(take|took|taken|taking|sedat\\w*)|pills?|tablets?|medic\\w*|valium|xanax|beta ?blockers?|cbd|weed|joints?|energy drinks?|sick|vomit\\w*|throw up|dizz\\w*|faint\\w*|black ?out|chest|heart|breath\\w*|numb|slept|sleep|eaten|panic attacks?|crash\\w*|hit|fell|can t (feel|hold|see)',
  '\\w*trink\\w*|getrunken|betrunken|\\w*bier\\w*|schnaps|wodka|wein|kater|verkatert|\\w*tablette\\w*|\\w*mittel|tropfen|nehmen?|genommen|einwerf\\w*|pillen?|medikament\\w*|betablocker|valium|cbd|gras|joint|energy|ubel|schlecht|kotz\\w*|schwind\\w*|ohnmacht\\w*|umkipp\\w*|brust|herz\\w*|atem\\w*|luft|taub|geschlafen|schlaf\\w*|gegessen|panikattacke\\w*|\\w*sturz\\w*|gefallen',
  'pi[cj]\\w*|wypi\\w*|pijan\\w*|piw\\w*|wodk\\w*|win[ao]|kac\\w*|tablet\\w*|wzia\\w*|wziec|brac|biore|lyk\\w*|uspokajajac\\w*|lek(i|ow|arstw\\w*)?|cbd|trawk\\w*|joint\\w*|energetyk\\w*|niedobrze|mdli|wymiot\\w*|kreci|zawrot\\w*|zemdl\\w*|mdlej\\w*|klat\\w*|serc\\w*|oddych\\w*|oddech\\w*|dretw\\w*|spal[ea]m|spac|jadl[ea]m|atak\\w*|upad\\w*|gleb\\w*',
  'beb\\w*|borrach\\w*|cervez\\w*|vodka|vino|copas?|chupitos?|resaca|tom(ar|o|e|ado|arme)|tranquilizante\\w*|calmantes?|pastillas?|medic\\w*|valium|cbd|porros?|maria|energetic\\w*|nauseas|vomit\\w*|mare\\w*|desmay\\w*|pecho|corazon|respir\\w*|aire|dormid[oa]|dormi|comido|ataques?|caida|cai|golpe\\w*',
])

/** "I get so nervous on the grid that my hands shake" */
export function isStageFright(text: string) {
  const said = plain(text)
  return nerves.test(said) && onGrid.test(said) && !worse.test(said)
}
