/** What riders ask most on the page of a motorcycle, in the plainest words. */

import type { Texts } from '../../../lib/language'

/**
 * Holds the questions under short keys, each worded in English, Polish, German and Spanish. The
 * satisfies check tests each entry against Texts but keeps the exact key names in the type, so
 * motorcycle.oilNxt fails to compile, where an annotation of Record<string, Texts> would accept
 * it. Renaming a key therefore breaks typed uses of it, while rewording a text does not. Oil alone
 * has five entries, for the next change, the last change, the stock, the cost and the kind, so a
 * new wording must stay clear of its neighbours. mostKm uses a comparative, "more km", which reads
 * best with two motorcycles.
 */
export const motorcycle = {
  km: {
    en: 'How many km are on the clock?',
    pl: 'Ile km jest na liczniku?',
    de: 'Wie viele km stehen auf dem Tacho?',
    es: '¿Cuántos km marca el cuentakilómetros?',
  },
  oilNext: {
    en: 'When is the next oil change due?',
    pl: 'Kiedy wypada następna wymiana oleju?',
    de: 'Wann ist der nächste Ölwechsel fällig?',
    es: '¿Cuándo toca el próximo cambio de aceite?',
  },
  oilLast: {
    en: 'When was the oil last changed?',
    pl: 'Kiedy ostatnio wymieniono olej?',
    de: 'Wann wurde das Öl zuletzt gewechselt?',
    es: '¿Cuándo se cambió el aceite por última vez?',
  },
  spent: {
    en: 'How much did I spend on maintenance and parts this year?',
    pl: 'Ile wydałem w tym roku na serwis i części?',
    de: 'Was habe ich dieses Jahr für Wartung und Teile ausgegeben?',
    es: '¿Cuánto he gastado este año en mantenimiento y piezas?',
  },
  last: {
    en: 'When did I last ride this motorcycle?',
    pl: 'Kiedy ostatnio jeździłem tym motocyklem?',
    de: 'Wann bin ich dieses Motorrad zuletzt gefahren?',
    es: '¿Cuándo rodé por última vez con esta moto?',
  },
  days: {
    en: 'How many days did I ride this motorcycle this year?',
    pl: 'Ile dni jeździłem tym motocyklem w tym roku?',
    de: 'An wie vielen Tagen bin ich dieses Motorrad dieses Jahr gefahren?',
    es: '¿Cuántos días he rodado con esta moto este año?',
  },
  due: {
    en: 'Which work is due next?',
    pl: 'Jaka praca wypada następna?',
    de: 'Welche Arbeit ist als Nächstes fällig?',
    es: '¿Qué trabajo toca ahora?',
  },
  workLast: {
    en: 'What was the last work on this motorcycle?',
    pl: 'Co ostatnio zrobiono przy tym motocyklu?',
    de: 'Was wurde zuletzt an diesem Motorrad gemacht?',
    es: '¿Cuál fue el último trabajo en esta moto?',
  },
  toBuy: {
    en: 'Which spare parts do I have to buy?',
    pl: 'Jakie części zamienne muszę kupić?',
    de: 'Welche Ersatzteile muss ich kaufen?',
    es: '¿Qué recambios tengo que comprar?',
  },
  frontPads: {
    en: 'Do I have any front brake pads left?',
    pl: 'Czy mam jeszcze klocki hamulcowe na przód?',
    de: 'Habe ich noch Bremsbeläge für vorne?',
    es: '¿Me quedan pastillas de freno delanteras?',
  },
  frontPadsLast: {
    en: 'When were the front brake pads last changed?',
    pl: 'Kiedy ostatnio wymieniono przednie klocki hamulcowe?',
    de: 'Wann wurden die vorderen Bremsbeläge zuletzt gewechselt?',
    es: '¿Cuándo se cambiaron por última vez las pastillas de freno delanteras?',
  },
  frontPadsPrice: {
    en: 'What does a set of front brake pads cost?',
    pl: 'Ile kosztuje komplet klocków hamulcowych na przód?',
    de: 'Was kostet ein Satz Bremsbeläge für vorne?',
    es: '¿Cuánto cuesta un juego de pastillas de freno delanteras?',
  },
  oilEnough: {
    en: 'Do I have enough oil for an oil change?',
    pl: 'Czy mam dość oleju na wymianę?',
    de: 'Habe ich genug Öl für einen Ölwechsel?',
    es: '¿Tengo suficiente aceite para un cambio?',
  },
  spareChain: {
    en: 'Do I have a spare chain?',
    pl: 'Czy mam zapasowy łańcuch?',
    de: 'Habe ich eine Ersatzkette?',
    es: '¿Tengo una cadena de repuesto?',
  },
  brakesCost: {
    en: 'What did the last brake service cost?',
    pl: 'Ile kosztował ostatni serwis hamulców?',
    de: 'Was hat der letzte Bremsenservice gekostet?',
    es: '¿Cuánto costó la última revisión de los frenos?',
  },
  oilCost: {
    en: 'What did the last oil change cost?',
    pl: 'Ile kosztowała ostatnia wymiana oleju?',
    de: 'Was hat der letzte Ölwechsel gekostet?',
    es: '¿Cuánto costó el último cambio de aceite?',
  },
  serviced: {
    en: 'Was this motorcycle serviced this year?',
    pl: 'Czy ten motocykl był serwisowany w tym roku?',
    de: 'Wurde dieses Motorrad dieses Jahr gewartet?',
    es: '¿Se le ha hecho mantenimiento a esta moto este año?',
  },
  mostKm: {
    en: 'Which of my motorcycles has more km on the clock?',
    pl: 'Który z moich motocykli ma więcej km na liczniku?',
    de: 'Welches meiner Motorräder hat mehr km auf dem Tacho?',
    es: '¿Cuál de mis motos tiene más km en el cuentakilómetros?',
  },
  axleTorque: {
    en: 'What is the torque for the rear axle nut?',
    pl: 'Jakim momentem dokręcić nakrętkę tylnej osi?',
    de: 'Welches Drehmoment hat die Achsmutter hinten?',
    es: '¿Qué par de apriete lleva la tuerca del eje trasero?',
  },
  chainSlack: {
    en: 'How much slack should the chain have?',
    pl: 'Ile luzu powinien mieć łańcuch?',
    de: 'Wie viel Durchhang soll die Kette haben?',
    es: '¿Cuánta holgura debe tener la cadena?',
  },
  brakeFluidLast: {
    en: 'When was the brake fluid last changed?',
    pl: 'Kiedy ostatnio wymieniono płyn hamulcowy?',
    de: 'Wann wurde die Bremsflüssigkeit zuletzt gewechselt?',
    es: '¿Cuándo se cambió por última vez el líquido de frenos?',
  },
  winter: {
    en: 'How do I get this motorcycle ready for winter?',
    pl: 'Jak przygotować motocykl na zimę?',
    de: 'Wie bringe ich dieses Motorrad gut über den Winter?',
    es: '¿Cómo preparo la moto para el invierno?',
  },
  value: {
    en: 'How much would I get for this motorcycle?',
    pl: 'Za ile mogę sprzedać ten motocykl?',
    de: 'Für wie viel könnte ich dieses Motorrad verkaufen?',
    es: '¿Cuánto me darían por esta moto?',
  },
  oilKind: {
    en: 'Which oil does this motorcycle take?',
    pl: 'Jaki olej wchodzi do tego motocykla?',
    de: 'Welches Öl braucht dieses Motorrad?',
    es: '¿Qué aceite lleva esta moto?',
  },
} satisfies Record<string, Texts>
