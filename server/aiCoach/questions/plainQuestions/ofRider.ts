/** Plain questions about the rider's progress and training. */

import type { Texts } from '../../../lib/language'

/**
 * Asks about the rider as a whole, across tracks and motorcycles, so no text says "this track" or
 * "this motorcycle" and none needs an open page to make sense. Six entries, track, days, wetDays,
 * km, laps and fees, are limited to this year; the year is not written out, so the texts need no
 * change when a new one starts. crashes names no period, so it must not be read as this year's
 * count. km means distance ridden, while motorcycle.km means the reading on the clock. faster asks
 * about pace and even about regular lap times: steady laps at an unchanged pace meet only the
 * second.
 */
export const progress = {
  track: {
    en: 'At which track did I improve most this year?',
    pl: 'Na którym torze najbardziej się poprawiłem w tym roku?',
    de: 'Auf welcher Strecke habe ich mich dieses Jahr am meisten verbessert?',
    es: '¿En qué circuito he mejorado más este año?',
  },
  days: {
    en: 'How many track days did I do this year?',
    pl: 'Ile dni jeździłem na torze w tym roku?',
    de: 'Wie viele Tage bin ich dieses Jahr auf der Strecke gefahren?',
    es: '¿Cuántos días he rodado en circuito este año?',
  },
  wetDays: {
    en: 'On how many days did I ride in the wet this year?',
    pl: 'Ile dni w tym roku jeździłem na mokrym?',
    de: 'An wie vielen Tagen bin ich dieses Jahr im Nassen gefahren?',
    es: '¿Cuántos días he rodado en mojado este año?',
  },
  km: {
    en: 'How many km did I ride this year?',
    pl: 'Ile km przejechałem w tym roku?',
    de: 'Wie viele km bin ich dieses Jahr gefahren?',
    es: '¿Cuántos km he rodado este año?',
  },
  laps: {
    en: 'How many laps did I ride this year?',
    pl: 'Ile okrążeń przejechałem w tym roku?',
    de: 'Wie viele Runden bin ich dieses Jahr gefahren?',
    es: '¿Cuántas vueltas he dado este año?',
  },
  fees: {
    en: 'What did my track days cost this year?',
    pl: 'Ile kosztowały moje dni torowe w tym roku?',
    de: 'Was haben meine Trackdays dieses Jahr gekostet?',
    es: '¿Cuánto me han costado las rodadas este año?',
  },
  next: {
    en: 'When is my next track day?',
    pl: 'Kiedy jest mój następny dzień na torze?',
    de: 'Wann ist mein nächster Trackday?',
    es: '¿Cuándo es mi próxima rodada?',
  },
  last: {
    en: 'When did I last ride?',
    pl: 'Kiedy ostatnio jeździłem?',
    de: 'Wann bin ich zuletzt gefahren?',
    es: '¿Cuándo rodé por última vez?',
  },
  faster: {
    en: 'Am I getting faster?',
    pl: 'Czy robię się szybszy?',
    de: 'Werde ich schneller?',
    es: '¿Estoy siendo más rápido?',
  },
  crashes: {
    en: 'How many times did I crash?',
    pl: 'Ile razy się przewróciłem?',
    de: 'Wie oft bin ich gestürzt?',
    es: '¿Cuántas veces me he caído?',
  },
  even: {
    en: 'Are my laps getting more consistent?',
    pl: 'Czy moje okrążenia są coraz równiejsze?',
    de: 'Werden meine Runden gleichmäßiger?',
    es: '¿Son mis vueltas cada vez más regulares?',
  },
} satisfies Record<string, Texts>

/**
 * Each entry has its own span of time: today, this week, this month, and the next time on the
 * track. today and week ask what is planned, while done counts what was carried out, so 12
 * exercises planned this month with 9 finished make 9. aim is about riding and not exercises: it
 * asks for an intention the rider had earlier, hence the past tense for something still to come.
 * Keep the span in the wording of a new entry, since it is what separates today from week.
 */
export const training = {
  today: {
    en: 'Which exercises are planned for today?',
    pl: 'Jakie ćwiczenia są zaplanowane na dziś?',
    de: 'Welche Übungen sind für heute geplant?',
    es: '¿Qué ejercicios tocan hoy?',
  },
  week: {
    en: 'What is my training plan for this week?',
    pl: 'Jaki mam plan treningowy na ten tydzień?',
    de: 'Was ist mein Trainingsplan für diese Woche?',
    es: '¿Cuál es mi plan de entrenamiento de esta semana?',
  },
  done: {
    en: 'How many exercises did I do this month?',
    pl: 'Ile ćwiczeń zrobiłem w tym miesiącu?',
    de: 'Wie viele Übungen habe ich diesen Monat gemacht?',
    es: '¿Cuántos ejercicios he hecho este mes?',
  },
  aim: {
    en: 'What did I want to practise next time on the track?',
    pl: 'Co chciałem ćwiczyć następnym razem na torze?',
    de: 'Was wollte ich beim nächsten Mal auf der Strecke üben?',
    es: '¿Qué quería practicar la próxima vez en el circuito?',
  },
} satisfies Record<string, Texts>
