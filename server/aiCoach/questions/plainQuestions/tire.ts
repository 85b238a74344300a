/** What riders ask most on the page of a tire, in the plainest words. */

import type { Texts } from '../../../lib/language'

/**
 * Maps a short key to one question worded in English, Polish, German and Spanish; there is no
 * logic here and no answer, so an edit changes wording or keys alone. `satisfies` checks each
 * entry against `Texts` yet keeps the exact keys in the type, so a misspelt `tire.lapz` fails to
 * compile, where a plain `Record<string, Texts>` annotation would accept it. Some entries differ
 * by one word that must survive in all four languages: `laps` counts those done and `good` those
 * left, while `pressure`, `coldPressure`, `hotPressure` and `lastPressure` ask for four different
 * values. `freshest` compares the rider's tires, and `scrubIn` is about a new one.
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
  km: {
    en: 'How many km has this tire done?',
    pl: 'Ile km przejechała ta opona?',
    de: 'Wie viele km hat dieser Reifen?',
    es: '¿Cuántos km lleva este neumático?',
  },
  perLap: {
    en: 'What did one lap on this tire cost?',
    pl: 'Ile kosztowało jedno okrążenie na tej oponie?',
    de: 'Was hat eine Runde auf diesem Reifen gekostet?',
    es: '¿Cuánto costó cada vuelta con este neumático?',
  },
  model: {
    en: 'Which make, model and size is this tire?',
    pl: 'Jaka to marka, model i rozmiar opony?',
    de: 'Welche Marke, welches Modell und welche Größe hat dieser Reifen?',
    es: '¿Qué marca, modelo y medida tiene este neumático?',
  },
  heatCycles: {
    en: 'How many heat cycles has this tire had?',
    pl: 'Ile cykli cieplnych ma ta opona?',
    de: 'Wie viele Heizzyklen hat dieser Reifen?',
    es: '¿Cuántos ciclos de calor lleva este neumático?',
  },
  coldPressure: {
    en: 'Which pressure should this tire have cold?',
    pl: 'Jakie ciśnienie na zimno powinna mieć ta opona?',
    de: 'Welchen Druck soll dieser Reifen kalt haben?',
    es: '¿Qué presión debe llevar este neumático en frío?',
  },
  hotPressure: {
    en: 'Which pressure should this tire have hot?',
    pl: 'Jakie ciśnienie powinna mieć ta opona na ciepło?',
    de: 'Welchen Druck soll dieser Reifen heiß haben?',
    es: '¿Qué presión debe llevar este neumático en caliente?',
  },
  lastPressure: {
    en: 'Which pressure did this tire have last?',
    pl: 'Jakie ciśnienie miała ostatnio ta opona?',
    de: 'Welchen Druck hatte dieser Reifen zuletzt?',
    es: '¿Qué presión llevaba este neumático la última vez?',
  },
  torn: {
    en: 'Why is the edge of this tire torn?',
    pl: 'Dlaczego krawędź tej opony jest poszarpana?',
    de: 'Warum ist der Rand dieses Reifens aufgerissen?',
    es: '¿Por qué está desgarrado el borde de este neumático?',
  },
  tread: {
    en: 'How much tread is left on this tire?',
    pl: 'Ile bieżnika zostało na tej oponie?',
    de: 'Wie viel Profil hat dieser Reifen noch?',
    es: '¿Cuánto dibujo le queda a este neumático?',
  },
  scrubIn: {
    en: 'How do I scrub in a new tire?',
    pl: 'Jak dotrzeć nową oponę?',
    de: 'Wie muss ich einen neuen Reifen einfahren?',
    es: '¿Cómo hago el rodaje de un neumático nuevo?',
  },
  warmers: {
    en: 'How long should the tire warmers be on?',
    pl: 'Jak długo trzymać koce grzewcze na oponie?',
    de: 'Wie lange sollen die Reifenwärmer drauf?',
    es: '¿Cuánto tiempo pongo los calentadores?',
  },
  road: {
    en: 'Can I ride this tire on the road?',
    pl: 'Czy mogę jeździć na tej oponie po ulicy?',
    de: 'Darf ich mit diesem Reifen auf der Straße fahren?',
    es: '¿Puedo usar este neumático en la calle?',
  },
} satisfies Record<string, Texts>
