/*
 * Holds the wording for the question why a lap was slow, as plain data without logic, in English,
 * Polish, German and Spanish. The first six entries each give a verdict on one lap and open with
 * `{where}`; they differ in how sure they are, from a fixed cause (`out`, `start`) over a likely
 * one (`in`) to no known cause (`slow`) or nothing unusual (`normal`, `best`). `falling` and
 * `held` add how the pace was before that lap. The entries from `inOthers` on compare the lap of
 * the same number in the day's other sessions, and `lap` is a fragment without a full stop, not a
 * sentence.
 */
import type { Texts } from '../../lib/language'

/**
 * All four languages of an entry use the same placeholders, so a name changed in one must change
 * in the others and in the values passed for it. `{gap}` is worded as "slower than your best", so
 * it needs an amount above zero; the best lap itself has `best`, which takes none. In `slow`, a
 * lap of 1:49.0 between two of 1:46.0, with a best of 1:45.0, has a `{gap}` of 4 s and a
 * `{beside}` of 3 s. `everywhere`, `partly` and `nowhere` reply to a yes-or-no question, while
 * `inOthers` states the same laps without a yes or no. `satisfies` checks each entry but keeps the
 * exact keys, so a misspelt key fails to compile.
 */
export const lapReasonTexts = {
  out: {
    en: '{where}: lap {number} ({lap}) leads out of the pit lane on cold tires, so it always takes longer, for everybody. It was {gap} slower than your best.',
    pl: '{where}: okrążenie nr {number} ({lap}) to wyjazd z alei serwisowej na zimnych oponach, dlatego zawsze i u każdego trwa dłużej. Było o {gap} wolniejsze od najlepszego.',
    de: '{where}: Runde {number} ({lap}) führt mit kalten Reifen aus der Boxengasse heraus, deshalb dauert sie immer länger, bei allen. Sie war {gap} langsamer als deine beste.',
    es: '{where}: la vuelta {number} ({lap}) es la de salida de boxes con los neumáticos fríos, por eso siempre es más larga, para todos. Fue {gap} más lenta que la mejor.',
  },
  start: {
    en: '{where}: lap {number} ({lap}) began with the start, so it always takes longer. It was {gap} slower than your best.',
    pl: '{where}: okrążenie nr {number} ({lap}) zaczęło się od startu, dlatego zawsze trwa dłużej. Było o {gap} wolniejsze od najlepszego.',
    de: '{where}: Runde {number} ({lap}) begann mit dem Start, deshalb dauert sie immer länger. Sie war {gap} langsamer als deine beste.',
    es: '{where}: la vuelta {number} ({lap}) empezó con la salida, por eso siempre es más larga. Fue {gap} más lenta que la mejor.',
  },
  in: {
    en: '{where}: lap {number} ({lap}) was the last one, and that usually ends in the pit lane. It was {gap} slower than your best.',
    pl: '{where}: okrążenie nr {number} ({lap}) było ostatnie, a takie zwykle kończy się w alei serwisowej. Było o {gap} wolniejsze od najlepszego.',
    de: '{where}: Runde {number} ({lap}) war die letzte, und die endet meist in der Boxengasse. Sie war {gap} langsamer als deine beste.',
    es: '{where}: la vuelta {number} ({lap}) fue la última, que suele acabar en boxes. Fue {gap} más lenta que la mejor.',
  },
  slow: {
    en: '{where}: lap {number} ({lap}) cost you {gap} against your best and {beside} against the laps around it. No record says why: one slow lap between normal ones is mostly traffic or a mistake.',
    pl: '{where}: okrążenie nr {number} ({lap}) kosztowało {gap} wobec najlepszego i {beside} wobec sąsiednich. Powodu nie ma w zapisach: jedno wolne okrążenie między normalnymi to zwykle ruch na torze albo błąd.',
    de: '{where}: Runde {number} ({lap}) hat dich {gap} auf deine beste gekostet und {beside} auf die Runden davor und danach. Warum, steht nicht in deinen Aufzeichnungen: Eine langsame Runde zwischen normalen ist meist Verkehr oder ein Fehler.',
    es: '{where}: la vuelta {number} ({lap}) te costó {gap} frente a la mejor y {beside} frente a las de al lado. El motivo no está en tus registros: una vuelta lenta entre otras normales suele ser tráfico o un error.',
  },
  normal: {
    en: '{where}: lap {number} ({lap}) was {gap} slower than your best, within what your clean laps vary.',
    pl: '{where}: okrążenie nr {number} ({lap}) było o {gap} wolniejsze od najlepszego, czyli w zwykłym rozrzucie czystych okrążeń.',
    de: '{where}: Runde {number} ({lap}) war {gap} langsamer als deine beste, das liegt im Rahmen deiner sauberen Runden.',
    es: '{where}: la vuelta {number} ({lap}) fue {gap} más lenta que la mejor, dentro de lo que varían tus vueltas limpias.',
  },
  best: {
    en: '{where}: lap {number} was your best one, {lap}.',
    pl: '{where}: okrążenie nr {number} było najlepsze, {lap}.',
    de: '{where}: Runde {number} war deine beste, {lap}.',
    es: '{where}: la vuelta {number} fue la mejor, {lap}.',
  },
  falling: {
    en: 'Before it you were already getting slower: {laps}.',
    pl: 'Już przedtem było coraz wolniej: {laps}.',
    de: 'Schon davor wurdest du langsamer: {laps}.',
    es: 'Ya antes ibas a peor: {laps}.',
  },
  held: {
    en: 'Until then your pace held.',
    pl: 'Do tego czasu tempo było utrzymane.',
    de: 'Bis dahin hat dein Tempo gehalten.',
    es: 'Hasta ahí el ritmo se mantuvo.',
  },
  lap: {
    en: 'lap {number} {gap}',
    pl: 'nr {number} {gap}',
    de: 'Runde {number} {gap}',
    es: 'la {number} {gap}',
  },
  inOthers: {
    en: 'The same lap in your other sessions of that day: {laps}',
    pl: 'To samo okrążenie w innych sesjach tego dnia: {laps}',
    de: 'Dieselbe Runde in deinen anderen Sessions des Tages: {laps}',
    es: 'La misma vuelta en tus otras tandas de ese día: {laps}',
  },
  everywhere: {
    en: 'Yes, lap {number} was slow in your other sessions of that day, too: {laps}.',
    pl: 'Tak, okrążenie nr {number} było wolne też w innych sesjach tego dnia: {laps}.',
    de: 'Ja, Runde {number} war auch in deinen anderen Sessions des Tages langsam: {laps}.',
    es: 'Sí, la vuelta {number} también fue lenta en tus otras tandas de ese día: {laps}.',
  },
  partly: {
    en: 'Not in all of them. Lap {number} in your other sessions of that day: {laps}.',
    pl: 'Nie we wszystkich. Okrążenie nr {number} w innych sesjach tego dnia: {laps}.',
    de: 'Nicht in allen. Runde {number} in deinen anderen Sessions des Tages: {laps}.',
    es: 'No en todas. La vuelta {number} en tus otras tandas de ese día: {laps}.',
  },
  nowhere: {
    en: 'No, only here. Lap {number} in your other sessions of that day: {laps}.',
    pl: 'Nie, tylko tutaj. Okrążenie nr {number} w innych sesjach tego dnia: {laps}.',
    de: 'Nein, nur hier. Runde {number} in deinen anderen Sessions des Tages: {laps}.',
    es: 'No, solo aquí. La vuelta {number} en tus otras tandas de ese día: {laps}.',
  },
  alone: {
    en: 'That day has no other session with a lap {number}.',
    pl: 'Tego dnia nie ma innej sesji z okrążeniem nr {number}.',
    de: 'An dem Tag gibt es keine andere Session mit einer Runde {number}.',
    es: 'Ese día no hay otra tanda con una vuelta {number}.',
  },
} satisfies Record<string, Texts>
