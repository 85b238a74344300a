/**
 * What riders ask of a motorcycle and no field of its records holds: when its valves were checked, how tight its axle must
 * be, until when it is insured. Only the rider's own notes and papers may tell.
 */

import { anyOf } from '../../questions/askingHow'
import type { BikeFigure } from './bikeFigure'
import { fittedKinds } from './fittedKinds'
import { makersFigures } from './makersFigures'

/**
 * The two borrowed lists come first, then the entries for upkeep and papers. None of the entries
 * written here has a reader or a value. Their patterns must leave out common words that look
 * alike: "valve stem" and "valve cap" belong to a wheel, "autobahnpickerl" is a toll sticker and
 * not the test, and a bare "mot" counts only as the whole text. Spanish "seguro" also means
 * "sure", so it needs a word such as "el" or "tengo" before it and no "que" after it: "tengo
 * seguro" matches, "estoy seguro que" doesn't. Keep such guards when adding words.
 */
export const unrecordedFigures: BikeFigure[] = [
  ...makersFigures,
  ...fittedKinds,
  {
    found: 'maintenance',
    isPart: true,
    name: {
      en: 'the valve check',
      pl: 'kontroli zaworów',
      de: 'die Ventilkontrolle',
      es: 'la revisión de válvulas',
    },
    words: anyOf([
      'valves?(?! (stem|cap|core)s?)( (check|clearance|service|adjustment|inspection|job)s?)?|shims?',
      'ventile?n?|ventil(spiel|kontroll|check|einstell|service)\\w*',
      '((serwis|przeglad|kontrol|regulacj)\\w* )?(zawor(y|ow|ami|ach|ki|kow)|zaworow\\w+)',
      '((revision|reglaje|ajuste|servicio) de (las )?)?(valvulas?|taques|punterias)',
    ]),
  },
  {
    found: 'maintenance',
    isPart: true,
    name: {
      en: 'the coolant change',
      pl: 'wymiany płynu chłodniczego',
      de: 'der Wechsel der Kühlflüssigkeit',
      es: 'el cambio de refrigerante',
    },
    words: anyOf([
      'coolant|anti ?freeze|(radiator|cooling) (fluid|water)',
      'kuhl(er)?(wasser|mittel|fluss\\w*)|frostschutz\\w*',
      'plyn\\w* (chlodnicz\\w*|chlodzac\\w*|do chlodnic\\w*)|chlodziw\\w*',
      'refrigerante|anticongelante|(liquido|agua) del? radiador',
    ]),
  },
  {
    found: 'maintenance',
    name: {
      en: 'the suspension service',
      pl: 'serwisu zawieszenia',
      de: 'der Fahrwerksservice',
      es: 'la revisión de las suspensiones',
    },
    words: anyOf([
      '(fork|suspension|shock)s? (service|rebuild)|(forks?|suspension|shock) (\\w+ ){0,2}(serviced|rebuilt|overhauled|done|refreshed)|(service|rebuild|done|overhaul) (\\w+ ){0,2}(forks?|suspension|shock)',
      '(gabel|fahrwerks?|federbein)(service|wartung|revision)|(gabel|fahrwerk|federbein) (\\w+ ){0,3}(gemacht|gewartet|uberholt|revidiert|service)',
      '(serwis|przeglad)\\w* (zawieszeni\\w*|widelc\\w*|lag|amortyzator\\w*)|(widelec|widelca|lagi|zawieszenie) (\\w+ ){0,3}(robion|serwisowan|regenerowan|zrobion)\\w*|(robion|serwisowan|regenerowan|serwisowal|robil)\\w* (\\w+ ){0,2}(widel\\w*|lagi|lag|zawieszeni\\w*)',
      '(revision|servicio|mantenimiento) (de |del )?(la |las )?(horquilla|suspension\\w*|amortiguador)|(horquilla|suspension) (\\w+ ){0,3}(revis|hech|hizo|repas)\\w*|(revis|repas)\\w+ (\\w+ ){0,2}(horquilla|suspension)',
    ]),
  },
  {
    nuance: 'vin',
    name: {
      en: 'the VIN',
      pl: 'numeru VIN',
      de: 'die Fahrgestellnummer',
      es: 'el número de bastidor',
    },
    words: anyOf([
      'vin|(frame|chassis) (number|no|nr)',
      'fin nummer|(die|meine|ihre) fin|(fahrgestell|rahmen)(nummer|nr)',
      'numer\\w* (ramy|nadwozia)|nr ramy',
      'bastidor|numero de chasis',
    ]),
  },
  {
    found: 'maintenance',
    name: {
      en: 'the roadworthiness test',
      pl: 'przeglądu technicznego',
      de: 'der TÜV',
      es: 'la inspección técnica',
    },
    words: anyOf([
      '^(mot|wof)$|(the|an?|my|its|her|next|last) (mot|wof)|(mot|wof) (due|test|run|runs|expir\\w*|still|up|certificate|left|valid)|road ?worth\\w*|(state|vehicle) inspection',
      'tuv|hauptuntersuchung|(die|der|zur|nachste|letzte) hu|(?<!autobahn)pickerl|mfk',
      'przeglad\\w* (techniczn|rejestracyjn)\\w*|badani\\w* techniczn\\w* (moto|pojazd)\\w*',
      'itv|vtv|tecnomecanica|(revision|inspeccion) (tecnica|vehicular)|verificacion (vehicular|(de|del) (la |el |mi )?(?!hoy|manana|evento|carrera)\\w+)|(vence|caduca) (\\w+ )?verificacion',
    ]),
  },
  {
    isOfAnything: true,
    type: 'INSURANCE',
    name: {
      en: 'the insurance',
      pl: 'ubezpieczenia',
      de: 'die Versicherung',
      es: 'el seguro',
    },
    words: anyOf([
      'insurance|insured|insurers?',
      '\\w*versicher(t|ung|ungen)|haftpflicht|kasko|vollkasko|teilkasko',
      'ubezpiecz\\w*|polis[aeoy]|oc|autocasco',
      '(el|un|mi|su|del|que|q|de|tengo|tiene|algun|otro) seguro(?! (que|es|para|de que|salir|rodar|ir))|asegurad[oa]|poliza|soat',
    ]),
  },
  {
    name: {
      en: 'the road tax',
      pl: 'podatku od pojazdu',
      de: 'die Kfz-Steuer',
      es: 'el impuesto de circulación',
    },
    words: anyOf([
      'road tax|taxed',
      '(kfz|motorrad|kraftfahrzeug) ?steuer|versteuert',
      'podat\\w+ (od|za) (pojazd|moto)\\w*',
      'impuesto (de circulacion|vehicular)|tenencia',
    ]),
  },
  {
    isOfAnything: true,
    name: {
      en: 'the warranty',
      pl: 'gwarancji',
      de: 'die Garantie',
      es: 'la garantía',
    },
    words: anyOf(['warranty|guarantee', 'garantie', 'gwarancj\\w*', 'garantia']),
  },
  {
    name: {
      en: 'the number plate',
      pl: 'numeru rejestracyjnego',
      de: 'das Kennzeichen',
      es: 'la matrícula',
    },
    words: anyOf([
      '(number|licen[cs]e|reg|registration) (plate|number)',
      'kennzeichen|nummernschild',
      'numer\\w* rejestracyjn\\w*|(tablic\\w*|blach\\w*) rejestracyjn\\w*',
      'matricula|(numero de|que|q) placas?',
    ]),
  },
]
