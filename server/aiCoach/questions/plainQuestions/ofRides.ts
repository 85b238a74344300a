/** Plain questions about a session. */

import type { Texts } from '../../../lib/language'

/**
 * Looks back on one session, hence the past tense. Laps of 1:45, 1:43 and 1:44 show how the first
 * entries differ: best is 1:43, lapNumber 2, average 1:44 and slowest 1:45. Of the comparisons,
 * toBest, toFirst and toDry ask for an amount, the others for yes or no; toFirst presumes a gain
 * and toDry a loss. toRace and toTime hold {time}, which must be filled before the text is shown
 * and keep its spelling in each language. In toTime the Polish text has no preposition before it,
 * while English, German and Spanish do, so one value may not fit all four.
 */
export const session = {
  best: {
    en: 'What was my best lap?',
    pl: 'Jakie było moje najlepsze okrążenie?',
    de: 'Was war meine beste Runde?',
    es: '¿Cuál fue mi mejor vuelta?',
  },
  lapNumber: {
    en: 'Which lap was my best?',
    pl: 'Które okrążenie było najlepsze?',
    de: 'Welche Runde war meine beste?',
    es: '¿Qué vuelta fue la mejor?',
  },
  average: {
    en: 'What was my average lap time?',
    pl: 'Jaki był mój średni czas okrążenia?',
    de: 'Was war meine durchschnittliche Rundenzeit?',
    es: '¿Cuál fue mi tiempo medio por vuelta?',
  },
  slowest: {
    en: 'What was my slowest lap?',
    pl: 'Jakie było moje najwolniejsze okrążenie?',
    de: 'Was war meine langsamste Runde?',
    es: '¿Cuál fue mi vuelta más lenta?',
  },
  even: {
    en: 'How consistent were my laps?',
    pl: 'Jak równe były moje okrążenia?',
    de: 'Wie gleichmäßig waren meine Runden?',
    es: '¿Qué regularidad tuvieron mis vueltas?',
  },
  laps: {
    en: 'How many laps did I do in this session?',
    pl: 'Ile okrążeń przejechałem w tej sesji?',
    de: 'Wie viele Runden bin ich in dieser Session gefahren?',
    es: '¿Cuántas vueltas di en esta tanda?',
  },
  lapsOfDay: {
    en: 'How many laps did I do that day altogether?',
    pl: 'Ile okrążeń przejechałem tego dnia łącznie?',
    de: 'Wie viele Runden bin ich an dem Tag insgesamt gefahren?',
    es: '¿Cuántas vueltas di ese día en total?',
  },
  toBest: {
    en: 'How far was I from my best time here?',
    pl: 'Ile zabrakło mi do mojego rekordu tutaj?',
    de: 'Wie weit war ich von meiner Bestzeit hier weg?',
    es: '¿A cuánto me quedé de mi mejor tiempo aquí?',
  },
  toBefore: {
    en: 'Was I quicker than in the session before?',
    pl: 'Czy byłem szybszy niż w poprzedniej sesji?',
    de: 'War ich schneller als in der Session davor?',
    es: '¿Fui más rápido que en la tanda anterior?',
  },
  toRace: {
    en: 'Was I quicker than in the race {time}?',
    pl: 'Czy byłem szybszy niż w wyścigu {time}?',
    de: 'War ich schneller als im Rennen {time}?',
    es: '¿Fui más rápido que en la carrera {time}?',
  },
  toTime: {
    en: 'Was I quicker than in {time}?',
    pl: 'Czy byłem szybszy niż {time}?',
    de: 'War ich schneller als im {time}?',
    es: '¿Fui más rápido que en {time}?',
  },
  toVisit: {
    en: 'Was I quicker than the last time I was here?',
    pl: 'Czy byłem szybszy niż ostatnim razem, gdy tu byłem?',
    de: 'War ich schneller als beim letzten Mal, als ich hier war?',
    es: '¿Fui más rápido que la última vez que estuve aquí?',
  },
  toFirst: {
    en: 'How much quicker was I than on my first day here?',
    pl: 'O ile byłem szybszy niż pierwszego dnia tutaj?',
    de: 'Wie viel schneller war ich als an meinem ersten Tag hier?',
    es: '¿Cuánto más rápido fui que en mi primer día aquí?',
  },
  toDry: {
    en: 'How much slower was I than in the dry?',
    pl: 'O ile byłem wolniejszy niż na suchym?',
    de: 'Wie viel langsamer war ich als im Trockenen?',
    es: '¿Cuánto más lento fui que en seco?',
  },
  tires: {
    en: 'Which tires did I have on?',
    pl: 'Jakie opony miałem założone?',
    de: 'Welche Reifen hatte ich drauf?',
    es: '¿Qué neumáticos llevaba puestos?',
  },
  bike: {
    en: 'Which motorcycle did I ride?',
    pl: 'Na jakim motocyklu jechałem?',
    de: 'Welches Motorrad bin ich gefahren?',
    es: '¿Qué moto llevaba?',
  },
  setup: {
    en: 'Which setup did I use?',
    pl: 'Jakich ustawień użyłem?',
    de: 'Welches Setup bin ich gefahren?',
    es: '¿Qué setup llevaba?',
  },
  pressures: {
    en: 'Which tire pressures did I have?',
    pl: 'Jakie miałem ciśnienie w oponach?',
    de: 'Welchen Reifendruck hatte ich?',
    es: '¿Qué presión de neumáticos llevaba?',
  },
  weather: {
    en: 'What was the weather like?',
    pl: 'Jaka była pogoda?',
    de: 'Wie war das Wetter?',
    es: '¿Qué tiempo hizo?',
  },
  place: {
    en: 'In which place did I finish?',
    pl: 'Na którym miejscu skończyłem?',
    de: 'Auf welchem Platz bin ich gelandet?',
    es: '¿En qué puesto acabé?',
  },
  notes: {
    en: 'What did I note about this session?',
    pl: 'Co zanotowałem o tej sesji?',
    de: 'Was habe ich zu dieser Session notiert?',
    es: '¿Qué anoté de esta tanda?',
  },
  speed: {
    en: 'What was my top speed?',
    pl: 'Jaka była moja prędkość maksymalna?',
    de: 'Wie hoch war meine Höchstgeschwindigkeit?',
    es: '¿Cuál fue mi velocidad máxima?',
  },
  fade: {
    en: 'Did I get slower towards the end?',
    pl: 'Czy pod koniec zwolniłem?',
    de: 'Bin ich gegen Ende langsamer geworden?',
    es: '¿Fui más lento hacia el final?',
  },
  time: {
    en: 'At what time was this session?',
    pl: 'O której godzinie była ta sesja?',
    de: 'Um wie viel Uhr war diese Session?',
    es: '¿A qué hora fue esta tanda?',
  },
} satisfies Record<string, Texts>
