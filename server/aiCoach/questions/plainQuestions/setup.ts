/** What riders ask most on the page of a setup, in the plainest words. */

import type { Texts } from '../../../lib/language'

/**
 * The first five entries repeat setup in ofGarage.ts word for word and are edited together with
 * it. The rest fall into kinds: gearing and clicks ask for values held in this setup, reboundDoes,
 * moreTeeth and fewerTeeth ask for an explanation, and sag asks for a target. moreTeeth and
 * fewerTeeth are opposites: from 15 front and 42 rear, a ratio of 2.80, one tooth more gives 2.87
 * and one less 2.73. From limiter to turnIn, each text ties a symptom to one end of the
 * motorcycle, so swapping front and rear asks for different advice. The English turnIn needs
 * double quotes because of its apostrophe.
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
  gearing: {
    en: 'Which sprockets are in this setup, front and rear?',
    pl: 'Jakie zębatki są w tych ustawieniach, z przodu i z tyłu?',
    de: 'Welche Übersetzung hat dieses Setup vorne und hinten?',
    es: '¿Qué desarrollo lleva este setup delante y detrás?',
  },
  clicks: {
    en: 'How many clicks of rebound and compression are there at the front and at the rear?',
    pl: 'Ile klików odbicia i dobicia jest z przodu i z tyłu?',
    de: 'Wie viele Klicks Zugstufe und Druckstufe sind vorne und hinten drin?',
    es: '¿Cuántos clics de rebote y compresión hay delante y detrás?',
  },
  reboundDoes: {
    en: 'What does rebound do?',
    pl: 'Co robi odbicie?',
    de: 'Was macht die Zugstufe?',
    es: '¿Qué hace el rebote?',
  },
  moreTeeth: {
    en: 'What does one tooth more at the rear do?',
    pl: 'Co daje jeden ząb więcej z tyłu?',
    de: 'Was bringt ein Zahn mehr hinten?',
    es: '¿Qué hace un diente más detrás?',
  },
  fewerTeeth: {
    en: 'What does one tooth less at the rear do?',
    pl: 'Co daje jeden ząb mniej z tyłu?',
    de: 'Was bringt ein Zahn weniger hinten?',
    es: '¿Qué hace un diente menos detrás?',
  },
  limiter: {
    en: 'What do I change at the rear if I hit the limiter on the straight?',
    pl: 'Co zmienić z tyłu, gdy na prostej wpadam na odcinkę?',
    de: 'Was ändere ich hinten, wenn ich auf der Geraden in den Begrenzer komme?',
    es: '¿Qué cambio detrás si llego al corte en la recta?',
  },
  runsWide: {
    en: 'What do I change if the front runs wide on the exit?',
    pl: 'Co zmienić, gdy przód wyjeżdża szeroko na wyjściu z zakrętu?',
    de: 'Was stelle ich um, wenn das Vorderrad am Kurvenausgang nach außen schiebt?',
    es: '¿Qué cambio si la rueda delantera se abre a la salida de la curva?',
  },
  dives: {
    en: 'What do I change if the front dives under braking?',
    pl: 'Co zmienić, gdy przód nurkuje przy hamowaniu?',
    de: 'Was stelle ich um, wenn es beim Bremsen vorne eintaucht?',
    es: '¿Qué cambio si se hunde delante al frenar?',
  },
  pumps: {
    en: 'What do I change if the rear pumps on the exit?',
    pl: 'Co zmienić, gdy tył pompuje na wyjściu z zakrętu?',
    de: 'Was stelle ich um, wenn das Heck am Kurvenausgang pumpt?',
    es: '¿Qué cambio si la moto bombea detrás al salir de la curva?',
  },
  frontSlides: {
    en: 'What do I change if the front slides?',
    pl: 'Co zmienić, gdy ślizga się przód?',
    de: 'Was stelle ich um, wenn das Vorderrad rutscht?',
    es: '¿Qué cambio si resbala la rueda delantera?',
  },
  rearSlides: {
    en: 'What do I change if the rear slides on the exit?',
    pl: 'Co zmienić, gdy tył ślizga się na wyjściu z zakrętu?',
    de: 'Was stelle ich um, wenn das Hinterrad am Kurvenausgang rutscht?',
    es: '¿Qué cambio si resbala la rueda trasera a la salida de la curva?',
  },
  turnIn: {
    en: "What do I change if the front won't turn in?",
    pl: 'Co zmienić, gdy przód nie chce wejść w zakręt?',
    de: 'Was stelle ich um, wenn das Vorderrad nicht einlenken will?',
    es: '¿Qué cambio si la rueda delantera no quiere entrar en la curva?',
  },
  sag: {
    en: 'How much sag should I have at the front and at the rear?',
    pl: 'Jaki sag powinien być z przodu i z tyłu?',
    de: 'Wie viel Sag soll ich vorne und hinten haben?',
    es: '¿Cuánto sag debo llevar delante y detrás?',
  },
} satisfies Record<string, Texts>
