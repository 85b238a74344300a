/** What the kinds of parts are called, whatever the rider's own word for them. */

import type { Texts } from '../../lib/language'
import type { Formatter } from '../formatter'
import type { PartKind } from './partAnswers'

/**
 * The type allows gaps, so a new PartKind compiles without an entry here and is then silently left
 * out of the answers; add its name along with the kind. General and specific kinds, such as lever
 * and brakeLever, have entries of their own, and neither stands in for the other. The names go
 * into the middle of a sentence, which is why they are lower case except for the German nouns.
 */
const names: Partial<Record<PartKind, Texts>> = {
  brakePads: { en: 'brake pads', pl: 'klocki hamulcowe', de: 'Bremsbeläge', es: 'pastillas' },
  brakeDisc: { en: 'brake discs', pl: 'tarcze hamulcowe', de: 'Bremsscheiben', es: 'discos' },
  brakeLiquid: {
    en: 'brake fluid',
    pl: 'płyn hamulcowy',
    de: 'Bremsflüssigkeit',
    es: 'líquido de frenos',
  },
  lever: { en: 'levers', pl: 'klamki', de: 'Hebel', es: 'manetas' },
  brakeLever: {
    en: 'brake lever',
    pl: 'klamka hamulca',
    de: 'Bremshebel',
    es: 'maneta de freno',
  },
  clutchLever: {
    en: 'clutch lever',
    pl: 'klamka sprzęgła',
    de: 'Kupplungshebel',
    es: 'maneta de embrague',
  },
  chain: { en: 'chain', pl: 'łańcuch', de: 'Kette', es: 'cadena' },
  sprocket: { en: 'sprockets', pl: 'zębatki', de: 'Ritzel', es: 'piñón y corona' },
  filter: { en: 'filters', pl: 'filtry', de: 'Filter', es: 'filtros' },
  oilFilter: { en: 'oil filter', pl: 'filtr oleju', de: 'Ölfilter', es: 'filtro de aceite' },
  airFilter: { en: 'air filter', pl: 'filtr powietrza', de: 'Luftfilter', es: 'filtro de aire' },
  plug: { en: 'spark plugs', pl: 'świece zapłonowe', de: 'Zündkerzen', es: 'bujías' },
  battery: { en: 'battery', pl: 'akumulator', de: 'Batterie', es: 'batería' },
  coolant: { en: 'coolant', pl: 'płyn chłodniczy', de: 'Kühlmittel', es: 'refrigerante' },
  crashProtector: {
    en: 'crash protectors',
    pl: 'crashpady',
    de: 'Sturzpads',
    es: 'protectores anticaída',
  },
  fairing: { en: 'fairing', pl: 'owiewki', de: 'Verkleidung', es: 'carenado' },
  clutch: { en: 'clutch', pl: 'sprzęgło', de: 'Kupplung', es: 'embrague' },
  forkSeals: {
    en: 'fork seals',
    pl: 'uszczelniacze widelca',
    de: 'Gabeldichtringe',
    es: 'retenes de horquilla',
  },
  bearing: { en: 'bearings', pl: 'łożyska', de: 'Lager', es: 'rodamientos' },
  exhaust: { en: 'exhaust', pl: 'wydech', de: 'Auspuff', es: 'escape' },
  brakeLine: {
    en: 'brake lines',
    pl: 'przewody hamulcowe',
    de: 'Bremsleitungen',
    es: 'latiguillos',
  },
  caliper: { en: 'calipers', pl: 'zaciski', de: 'Bremssättel', es: 'pinzas' },
  cableTie: { en: 'cable ties', pl: 'opaski zaciskowe', de: 'Kabelbinder', es: 'bridas' },
  lockWire: { en: 'lock wire', pl: 'drut', de: 'Sicherungsdraht', es: 'alambre' },
  standBobbin: { en: 'stand bobbins', pl: 'rolki', de: 'Ständeraufnahmen', es: 'diábolos' },
  valves: { en: 'valves', pl: 'zawory', de: 'Ventile', es: 'válvulas' },
  radiator: { en: 'radiator', pl: 'chłodnica', de: 'Kühler', es: 'radiador' },
  windscreen: { en: 'windscreen', pl: 'szyba', de: 'Scheibe', es: 'cúpula' },
  footrest: { en: 'footrests', pl: 'podnóżki', de: 'Fußrasten', es: 'estriberas' },
  fork: { en: 'fork', pl: 'widelec', de: 'Gabel', es: 'horquilla' },
  shock: { en: 'shock', pl: 'amortyzator', de: 'Federbein', es: 'amortiguador' },
}

/**
 * A kind without a name becomes an empty array, which flatMap drops, so no gap or "undefined"
 * reaches the list. For brakePads and chain in English, list() gets "brake pads" and "chain", in
 * the order of kinds, and a kind given twice would be named twice. workSince tests the result
 * before it says that a part was never changed, so this must not return a placeholder text when
 * there is nothing to name.
 */
export const namesOfParts = (kinds: PartKind[], { say, list }: Formatter) =>
  list(kinds.flatMap((kind) => names[kind] ?? []).map((name) => say(name)))
