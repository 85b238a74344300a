/** Plain questions about events and tracks. */

import type { Texts } from '../../../lib/language'

/**
 * Covers an event before, during and after it takes place, so the tense of each text carries
 * meaning: price, daysLeft and work look ahead, while best, laps and toVisit look back. A question
 * can therefore be out of place at the wrong moment, such as daysLeft once the event is over.
 * Several texts never name the event: start says "there", paid says "it", and pack and nextTurn
 * point to nothing at all, so they need to be asked with one event already known. toVisit has the
 * same four texts as session.toVisit in ofRides.ts, and a rewording belongs in both.
 */
export const event = {
  start: {
    en: 'At what time do I have to be there?',
    pl: 'O której godzinie muszę tam być?',
    de: 'Um wie viel Uhr muss ich dort sein?',
    es: '¿A qué hora tengo que estar allí?',
  },
  paid: {
    en: 'Have I already paid for it?',
    pl: 'Czy już za to zapłaciłem?',
    de: 'Habe ich das schon bezahlt?',
    es: '¿Ya lo he pagado?',
  },
  price: {
    en: 'What does this event cost?',
    pl: 'Ile kosztuje to wydarzenie?',
    de: 'Was kostet dieses Event?',
    es: '¿Cuánto cuesta este evento?',
  },
  daysLeft: {
    en: 'How many days until this event?',
    pl: 'Ile dni zostało do tego wydarzenia?',
    de: 'Wie viele Tage sind es noch bis zu diesem Event?',
    es: '¿Cuántos días faltan para este evento?',
  },
  pack: {
    en: 'What do I still have to pack?',
    pl: 'Co muszę jeszcze spakować?',
    de: 'Was muss ich noch einpacken?',
    es: '¿Qué me falta por meter en la maleta?',
  },
  weather: {
    en: 'What is the weather like at this event?',
    pl: 'Jaka jest pogoda na tym wydarzeniu?',
    de: 'Wie ist das Wetter bei diesem Event?',
    es: '¿Qué tiempo hace en este evento?',
  },
  best: {
    en: 'What was my best lap that day?',
    pl: 'Jakie było moje najlepsze okrążenie tego dnia?',
    de: 'Was war meine beste Runde an dem Tag?',
    es: '¿Cuál fue mi mejor vuelta ese día?',
  },
  laps: {
    en: 'How many laps did I do at this event?',
    pl: 'Ile okrążeń przejechałem na tym wydarzeniu?',
    de: 'Wie viele Runden bin ich bei diesem Event gefahren?',
    es: '¿Cuántas vueltas di en este evento?',
  },
  toVisit: {
    en: 'Was I quicker than the last time I was here?',
    pl: 'Czy byłem szybszy niż ostatnim razem, gdy tu byłem?',
    de: 'War ich schneller als beim letzten Mal, als ich hier war?',
    es: '¿Fui más rápido que la última vez que estuve aquí?',
  },
  organizer: {
    en: 'Who organises this event?',
    pl: 'Kto organizuje to wydarzenie?',
    de: 'Wer veranstaltet dieses Event?',
    es: '¿Quién organiza este evento?',
  },
  bike: {
    en: 'Which motorcycle is planned for this event?',
    pl: 'Jaki motocykl jest zaplanowany na to wydarzenie?',
    de: 'Welches Motorrad ist für dieses Event geplant?',
    es: '¿Qué moto está prevista para este evento?',
  },
  work: {
    en: 'What must be done on the motorcycle before this event?',
    pl: 'Co trzeba zrobić przy motocyklu przed tym wydarzeniem?',
    de: 'Was muss vor diesem Event am Motorrad gemacht werden?',
    es: '¿Qué hay que hacer en la moto antes de este evento?',
  },
  nextTurn: {
    en: 'When am I out next?',
    pl: 'Kiedy wyjeżdżam następnym razem?',
    de: 'Wann bin ich als Nächstes dran?',
    es: '¿Cuándo salgo la próxima vez?',
  },
  notes: {
    en: 'What did I note about this event?',
    pl: 'Co zanotowałem o tym wydarzeniu?',
    de: 'Was habe ich zu diesem Event notiert?',
    es: '¿Qué anoté de este evento?',
  },
} satisfies Record<string, Texts>

/**
 * "Here" stands for the track in most of these texts, so they mean nothing until one track is
 * known. Close pairs differ in what they ask for. toFirst wants an amount and toYear a yes or no:
 * a first day at 1:50.0 and a best of 1:44.5 now give 5.5 seconds for toFirst. daysOfYear covers
 * this year and days all years, so 3 days this year and 9 before give 3 and 12. dry asks whether
 * the rider rode in the dry, but wet asks whether it rained, not whether anyone rode. spent covers
 * all days here, unlike motorcycle.spent, which covers one year.
 */
export const track = {
  best: {
    en: 'What is my best lap here?',
    pl: 'Jakie jest moje najlepsze okrążenie tutaj?',
    de: 'Was ist meine beste Runde hier?',
    es: '¿Cuál es mi mejor vuelta aquí?',
  },
  bestWet: {
    en: 'What is my best lap here in the wet?',
    pl: 'Jakie jest moje najlepsze okrążenie tutaj na mokrym?',
    de: 'Was ist meine beste Runde hier im Nassen?',
    es: '¿Cuál es mi mejor vuelta aquí en mojado?',
  },
  bestBike: {
    en: 'With which motorcycle was I quickest here?',
    pl: 'Na jakim motocyklu przejechałem tu najlepsze okrążenie?',
    de: 'Auf welchem Motorrad bin ich meine beste Runde hier gefahren?',
    es: '¿Con qué moto hice mi mejor vuelta aquí?',
  },
  toFirst: {
    en: 'How much quicker am I than on my first day here?',
    pl: 'O ile jestem szybszy niż pierwszego dnia tutaj?',
    de: 'Wie viel schneller bin ich als an meinem ersten Tag hier?',
    es: '¿Cuánto más rápido soy que en mi primer día aquí?',
  },
  toYear: {
    en: 'Am I quicker here than last year?',
    pl: 'Czy jestem tu szybszy niż w zeszłym roku?',
    de: 'Bin ich hier schneller als letztes Jahr?',
    es: '¿Soy más rápido aquí que el año pasado?',
  },
  daysOfYear: {
    en: 'How many days did I ride here this year?',
    pl: 'Ile dni jeździłem tu w tym roku?',
    de: 'An wie vielen Tagen bin ich dieses Jahr hier gefahren?',
    es: '¿Cuántos días rodé aquí este año?',
  },
  days: {
    en: 'How many days have I ridden here altogether?',
    pl: 'Ile dni jeździłem tu łącznie?',
    de: 'An wie vielen Tagen bin ich hier insgesamt gefahren?',
    es: '¿Cuántos días he rodado aquí en total?',
  },
  last: {
    en: 'When was I last here?',
    pl: 'Kiedy byłem tu ostatnio?',
    de: 'Wann war ich zuletzt hier?',
    es: '¿Cuándo estuve aquí por última vez?',
  },
  worst: {
    en: 'In which corner do I lose most time?',
    pl: 'W którym zakręcie tracę najwięcej czasu?',
    de: 'In welcher Kurve verliere ich am meisten Zeit?',
    es: '¿En qué curva pierdo más tiempo?',
  },
  spent: {
    en: 'What have I paid for all my days here altogether?',
    pl: 'Ile zapłaciłem łącznie za wszystkie dni tutaj?',
    de: 'Was habe ich für alle meine Tage hier insgesamt bezahlt?',
    es: '¿Cuánto he pagado en total por todos mis días aquí?',
  },
  length: {
    en: 'How long is this track?',
    pl: 'Jak długi jest ten tor?',
    de: 'Wie lang ist diese Strecke?',
    es: '¿Cuánto mide este circuito?',
  },
  dry: {
    en: 'Have I ever ridden here in the dry?',
    pl: 'Czy jeździłem tu kiedyś na suchym?',
    de: 'Bin ich hier schon einmal im Trockenen gefahren?',
    es: '¿He rodado aquí alguna vez en seco?',
  },
  wet: {
    en: 'Has it ever rained here?',
    pl: 'Czy kiedyś tu padało?',
    de: 'Hat es hier schon einmal geregnet?',
    es: '¿Ha llovido aquí alguna vez?',
  },
  speed: {
    en: 'What is my top speed here?',
    pl: 'Jaka jest moja prędkość maksymalna tutaj?',
    de: 'Wie hoch ist meine Höchstgeschwindigkeit hier?',
    es: '¿Cuál es mi velocidad máxima aquí?',
  },
  setup: {
    en: 'Which setup is best here?',
    pl: 'Jakie ustawienia są tu najlepsze?',
    de: 'Welches Setup ist hier am besten?',
    es: '¿Qué setup es el mejor aquí?',
  },
  next: {
    en: 'When am I here next?',
    pl: 'Kiedy będę tu następnym razem?',
    de: 'Wann bin ich das nächste Mal hier?',
    es: '¿Cuándo vuelvo a estar aquí?',
  },
  notes: {
    en: 'What did I note about the corners here?',
    pl: 'Co zanotowałem o zakrętach tutaj?',
    de: 'Was habe ich zu den Kurven hier notiert?',
    es: '¿Qué anoté de las curvas de aquí?',
  },
} satisfies Record<string, Texts>
