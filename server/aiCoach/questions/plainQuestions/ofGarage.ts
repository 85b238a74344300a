/** Plain questions about tires, motorcycles and setups. */

import type { Texts } from '../../../lib/language'

/**
 * One tire is the subject throughout, except in freshest, which compares all the rider's tires.
 * Entries that sound alike need different answers: laps counts what is done and good what is left,
 * so a tire with 60 laps ridden and about 40 to go gives 60 for one and 40 for the other. since
 * asks for the first ride and age for how old the tire is, so a tire can have an age while ridden
 * is still answered with no. The Polish age text asks for years. Polish past forms such as
 * "jeździłem" are masculine, and a new entry should match them.
 */
export const tire = {
  laps: {
    en: 'How many laps has this tire done?',
    pl: 'Ile okrążeń ma ta opona?',
    de: 'Wie viele Runden hat dieser Reifen?',
    es: '¿Cuántas vueltas lleva este neumático?',
  },
  // whether "yes" is good news depends on how it was asked
  good: {
    en: 'How many laps are left in this tire?',
    pl: 'Ile okrążeń zostało tej oponie?',
    de: 'Wie viele Runden hält dieser Reifen noch?',
    es: '¿Cuántas vueltas le quedan a este neumático?',
  },
  price: {
    en: 'What did this tire cost?',
    pl: 'Ile kosztowała ta opona?',
    de: 'Was hat dieser Reifen gekostet?',
    es: '¿Cuánto costó este neumático?',
  },
  ridden: {
    en: 'Has this tire ever been ridden?',
    pl: 'Czy ta opona była już jeżdżona?',
    de: 'Ist dieser Reifen schon einmal gefahren worden?',
    es: '¿Se ha rodado ya con este neumático?',
  },
  freshest: {
    en: 'Which of my tires has the fewest laps?',
    pl: 'Która z moich opon ma najmniej okrążeń?',
    de: 'Welcher meiner Reifen hat die wenigsten Runden?',
    es: '¿Cuál de mis neumáticos tiene menos vueltas?',
  },
  tracks: {
    en: 'At which tracks did I ride this tire?',
    pl: 'Na jakich torach jeździłem na tej oponie?',
    de: 'Auf welchen Strecken bin ich diesen Reifen gefahren?',
    es: '¿En qué circuitos he rodado con este neumático?',
  },
  best: {
    en: 'What is my best lap on this tire?',
    pl: 'Jakie jest moje najlepsze okrążenie na tej oponie?',
    de: 'Was ist meine beste Runde auf diesem Reifen?',
    es: '¿Cuál es mi mejor vuelta con este neumático?',
  },
  since: {
    en: 'When did I first ride this tire?',
    pl: 'Kiedy pierwszy raz jechałem na tej oponie?',
    de: 'Wann bin ich diesen Reifen zum ersten Mal gefahren?',
    es: '¿Cuándo rodé por primera vez con este neumático?',
  },
  last: {
    en: 'When did I last ride this tire?',
    pl: 'Kiedy ostatnio jechałem na tej oponie?',
    de: 'Wann bin ich diesen Reifen zuletzt gefahren?',
    es: '¿Cuándo rodé por última vez con este neumático?',
  },
  pressure: {
    en: 'Which pressure should this tire have?',
    pl: 'Jakie ciśnienie powinna mieć ta opona?',
    de: 'Welchen Druck soll dieser Reifen haben?',
    es: '¿Qué presión debe llevar este neumático?',
  },
  age: {
    en: 'How old is this tire?',
    pl: 'Ile lat ma ta opona?',
    de: 'Wie alt ist dieser Reifen?',
    es: '¿Qué edad tiene este neumático?',
  },
} satisfies Record<string, Texts>

/**
 * Nine questions whose four texts are word for word those of the same keys in motorcycle.ts. The
 * two objects are separate literals, so a rewording here does not reach the other one, and both
 * must be edited to stay alike. They also share the export name, so a module that imports both has
 * to rename one. Only spent and days are limited to this year; last, oilLast and workLast reach
 * back as far as needed. due looks ahead to the next work and workLast back to the latest, so the
 * two must not be merged.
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
} satisfies Record<string, Texts>

/**
 * These five entries match the first five of setup in setup.ts in all four languages, again as
 * separate literals that have to be edited together. The key days asks for sessions, not days:
 * four sessions on one day and three on another make 7, not 2. difference speaks of "the other
 * setup", so it makes sense only where there is a second one to compare with. last asks for a date
 * and best for a lap, and both have no answer while the setup has not been ridden.
 */
export const setup = {
  difference: {
    en: 'What is different from the other setup?',
    pl: 'Czym się różni od drugiego zestawu ustawień?',
    de: 'Was ist anders als beim anderen Setup?',
    es: '¿En qué se diferencia del otro setup?',
  },
  last: {
    en: 'When did I last ride this setup?',
    pl: 'Kiedy ostatnio jeździłem na tych ustawieniach?',
    de: 'Wann bin ich dieses Setup zuletzt gefahren?',
    es: '¿Cuándo rodé por última vez con este setup?',
  },
  best: {
    en: 'What is my best lap with this setup?',
    pl: 'Jakie jest moje najlepsze okrążenie na tych ustawieniach?',
    de: 'Was ist meine beste Runde mit diesem Setup?',
    es: '¿Cuál es mi mejor vuelta con este setup?',
  },
  when: {
    en: 'For which conditions is this setup?',
    pl: 'Na jakie warunki są te ustawienia?',
    de: 'Für welche Bedingungen ist dieses Setup?',
    es: '¿Para qué condiciones es este setup?',
  },
  days: {
    en: 'How many sessions did I ride with this setup?',
    pl: 'Ile sesji przejechałem na tych ustawieniach?',
    de: 'Wie viele Sessions bin ich mit diesem Setup gefahren?',
    es: '¿Cuántas tandas he hecho con este setup?',
  },
} satisfies Record<string, Texts>
