/** The parts and fluids of which general care is known, by all their names. */

import type { care } from '../answers/garageCareTexts'
import { anyOf } from './askingHow'

/**
 * Taken from the keys of the care texts, so a part added there breaks the build of the table below
 * until it gets its pattern here.
 */
export type CarePart = keyof typeof care

/**
 * Each row gives its wordings in English, German, Polish and Spanish, spelled without accents, so
 * a text must have lost its own before it is tested. The lookarounds keep engine oil apart: "fork
 * oil" counts for the fork alone, and "oil filter" for no part.
 */
const parts: Record<CarePart, RegExp> = {
  brakeFluid: anyOf([
    'brake (fluids?|liquid)',
    'bremsfl\\w+',
    'plyn\\w* (do )?hamul\\w+',
    'liquido de(l)?( los)? frenos?',
  ]),
  coolant: anyOf([
    'coolant|antifreeze|cooling (water|fluid)',
    'kuhl(er)?(mittel|wasser|fl\\w+)|frostschutz\\w*',
    'plyn\\w* (do )?chlod\\w+',
    'refrigerante|anticongelante',
  ]),
  airFilter: anyOf([
    'air ?(filters?|cleaner)',
    'luftfilter\\w*',
    'filtr\\w* powietrza',
    'filtro de(l)? aire',
  ]),
  chain: anyOf(['chain', 'kettn|kette', 'lancuch\\w*', 'cadena']),
  engineOil: anyOf([
    '(?<!fork )oil(?! filters?)',
    '(motor)?ol(wechsel)?',
    'olej\\w*(?! (do|w) (widel|lag))',
    'aceite(?! de (la )?horquilla)',
  ]),
  brakePads: anyOf(['pads', '(brems)?belage?n?|bremskl\\w+', 'klock\\w+', 'pastillas']),
  fork: anyOf(['forks?( oil| seals?)?', 'gabel\\w*', 'widel\\w+', 'horquilla']),
  battery: anyOf(['battery', 'batterie|akku', 'akumulator\\w*|aku|bateri\\w+', 'bateria']),
  tires: anyOf([
    'tires?|tyres?|slicks?',
    '(winter)?reifen|slicks',
    'opon\\w*',
    'neumaticos?|gomas|cubiertas',
  ]),
  service: anyOf([
    '(service|maintain|servicing) (the |my |a |this )?(\\w*bike|motorcycle|it)|(the |my )?\\w*bike (be )?(serviced|maintained)',
    '(motorrad|bike|moped|maschine) (\\w+ )?(warten|zum service|service|wartung)',
    '(serwisowac|serwis) (motocykl\\w*|moto\\w*)',
    '(revisar|mantenimiento (a|de)) la moto',
  ]),
  sparkPlugs: anyOf(['(spark ?)?plugs?', 'zundkerzen?|kerzen', 'swiec\\w*', 'bujias?']),
}

/** "How often should I change the fork settings?" is about the setup. */
const ofSetup = anyOf([
  'settings?|setup|clicks?|preload|rebound|compression|damping',
  'einstellung\\w*|klicks?|vorspannung|zugstufe|druckstufe|dampfung',
  'ustawie\\w*|klik\\w*|napieci\\w* wstepn\\w*|odbici\\w*|dobici\\w*|tlumieni\\w*',
  'reglajes?|clics?|precarga|rebote|compresion',
])

/**
 * Parts come in the order of the table, not of the text: "change oil and chain" gives chain, then
 * engineOil. One word of setup empties the whole list, even if another part is named beside it, so
 * an empty result doesn't prove that no part was mentioned. The patterns are shared between calls
 * and must stay without the global flag, or test would start where the last match ended.
 */
export const partsIn = (text: string) =>
  ofSetup.test(text)
    ? []
    : (Object.keys(parts) as CarePart[]).filter((part) => parts[part].test(text)) // the keys of a record are its own
