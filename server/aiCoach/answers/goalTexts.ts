/*
 * Holds the sentences with which the goal answers tell a rider how his lap times compare with his
 * targets, each in four languages. The answering code picks an entry by comparing lap and goal,
 * then hands it to the formatter's say together with the values for the names in braces. Those
 * names tie the two sides together: one that is renamed here must be renamed in the values passed
 * to say, and in all four languages.
 */
import type { Texts } from '../../lib/language'

/**
 * Two pairs look alike but differ in scope. The entries reached and missing set the best known lap
 * at a track against its goal, and a lap equal to the goal counts as reached. The entries missed
 * and beaten are about one part of one race, so they also need {kind}. With no lap time, goalText
 * passes empty texts for lap and gap, which is why noLap must use neither. The check with
 * satisfies keeps the exact keys, so a misspelled entry fails to compile.
 */
export const goalTexts = {
  reached: {
    en: '{track}: you are already under your goal of {goal} ({race}, {day}), your best is {lap}, {gap} quicker.',
    pl: '{track}: cel {goal} ({race}, {day}) już pobity, najlepszy czas to {lap}, o {gap} szybciej.',
    de: '{track}: Unter deinem Ziel von {goal} ({race}, {day}) bist du schon, deine Bestzeit ist {lap}, {gap} schneller.',
    es: '{track}: ya has bajado de tu meta de {goal} ({race}, {day}), tu mejor tiempo es {lap}, {gap} más rápido.',
  },
  missing: {
    en: '{track}: {gap} are missing to your goal of {goal} ({race}, {day}), your best is {lap}.',
    pl: '{track}: do celu {goal} ({race}, {day}) brakuje {gap}, najlepszy czas to {lap}.',
    de: '{track}: Auf dein Ziel von {goal} ({race}, {day}) fehlen {gap}, deine Bestzeit ist {lap}.',
    es: '{track}: te faltan {gap} para tu meta de {goal} ({race}, {day}), tu mejor tiempo es {lap}.',
  },
  missed: {
    en: '{track}: {gap} slower than your goal of {goal} ({race}, {kind}, {day}), you did {lap}.',
    pl: '{track}: o {gap} wolniej niż cel {goal} ({race}, {kind}, {day}), czas {lap}.',
    de: '{track}: {gap} langsamer als dein Ziel von {goal} ({race}, {kind}, {day}), du bist {lap} gefahren.',
    es: '{track}: {gap} más lento que tu meta de {goal} ({race}, {kind}, {day}), hiciste {lap}.',
  },
  beaten: {
    en: '{track}: {gap} quicker than your goal of {goal} ({race}, {kind}, {day}), you did {lap}.',
    pl: '{track}: o {gap} szybciej niż cel {goal} ({race}, {kind}, {day}), czas {lap}.',
    de: '{track}: {gap} schneller als dein Ziel von {goal} ({race}, {kind}, {day}), du bist {lap} gefahren.',
    es: '{track}: {gap} más rápido que tu meta de {goal} ({race}, {kind}, {day}), hiciste {lap}.',
  },
  noLap: {
    en: '{track}: your goal is {goal} ({race}, {day}), but you have no lap time there yet.',
    pl: '{track}: cel to {goal} ({race}, {day}), ale nie masz tam jeszcze czasu okrążenia.',
    de: '{track}: Dein Ziel ist {goal} ({race}, {day}), aber du hast dort noch keine Rundenzeit.',
    es: '{track}: tu meta es {goal} ({race}, {day}), pero aún no tienes tiempos de vuelta allí.',
  },
  leastMargin: {
    en: 'Compared to your goals, you have the least in hand at {track}: {gap}.',
    pl: 'W porównaniu z celami najmniejszy zapas masz na torze {track}: {gap}.',
    de: 'Gemessen an deinen Zielen hast du hier am wenigsten Vorsprung: {track}, {gap}.',
    es: 'Comparado con tus metas, donde menos margen tienes es en {track}: {gap}.',
  },
  none: {
    en: '{where}: no goal is recorded.',
    pl: '{where}: nie zapisano żadnego celu.',
    de: '{where}: Kein Ziel ist eingetragen.',
    es: '{where}: no hay ninguna meta anotada.',
  },
  noneAhead: {
    en: 'No race to come has a target time.',
    pl: 'Żaden przyszły wyścig nie ma czasu docelowego.',
    de: 'Kein kommendes Rennen hat eine Zielzeit.',
    es: 'Ninguna carrera próxima tiene tiempo objetivo.',
  },
  noneAheadThere: {
    en: '{where}: no race to come has a target time.',
    pl: '{where}: żaden przyszły wyścig nie ma czasu docelowego.',
    de: '{where}: Kein kommendes Rennen hat eine Zielzeit.',
    es: '{where}: ninguna carrera próxima tiene tiempo objetivo.',
  },
  writeDown: {
    en: 'Name the time in your question, then I tell what is missing to it.',
    pl: 'Podaj czas w pytaniu, wtedy powiem, ile do niego brakuje.',
    de: 'Nenn die Zeit in deiner Frage, dann sage ich, was darauf fehlt.',
    es: 'Di el tiempo en tu pregunta y te digo cuánto te falta.',
  },
} satisfies Record<string, Texts>
