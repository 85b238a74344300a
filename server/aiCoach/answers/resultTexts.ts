import type { Texts } from '../../lib/language'

export const resultTexts = {
  raceLap: {
    en: 'Quickest lap in another race at {track}: {lap} ({race}, {day}).',
    pl: 'Najszybsze okrążenie w innym wyścigu na torze {track}: {lap} ({race}, {day}).',
    de: 'Schnellste Runde in einem anderen Rennen auf der Strecke {track}: {lap} ({race}, {day}).',
    es: 'Vuelta más rápida en otra carrera en {track}: {lap} ({race}, {day}).',
  },
  finished: {
    en: '{race}, {day}: you finished in place {place}.',
    pl: '{race}, {day}: miejsce {place} na mecie.',
    de: '{race}, {day}: Platz {place} im Ziel.',
    es: '{race}, {day}: puesto {place} en meta.',
  },
  started: {
    en: '{race}, {day}: you started from place {place}.',
    pl: '{race}, {day}: start z pola {place}.',
    de: '{race}, {day}: Startplatz {place}.',
    es: '{race}, {day}: puesto {place} en la parrilla.',
  },
  qualified: {
    en: '{race}, {day}: place {place} in qualifying.',
    pl: '{race}, {day}: miejsce {place} w kwalifikacjach.',
    de: '{race}, {day}: Platz {place} im Qualifying.',
    es: '{race}, {day}: puesto {place} en la clasificación.',
  },
  noted: {
    en: '{where}: you noted “{note}”',
    pl: '{where}: Twoja notatka „{note}”',
    de: '{where}: Du hast notiert „{note}“',
    es: '{where}: anotaste «{note}»',
  },
  noStarters: {
    en: '{race}: it is not recorded how many started.',
    pl: '{race}: nie zapisano, ilu startowało.',
    de: '{race}: Wie viele gestartet sind, ist nicht eingetragen.',
    es: '{race}: no está anotado cuántos salieron.',
  },
  ofWinner: {
    en: 'Nothing is recorded about the winner, not even the gap.',
    pl: 'O zwycięzcy nic nie zapisano, także tego, o ile był szybszy.',
    de: 'Vom Sieger ist nichts eingetragen, auch nicht sein Vorsprung.',
    es: 'Del ganador no hay nada anotado, tampoco su ventaja.',
  },
  podiums: {
    en: 'Podium places in races with your team: {count}.',
    pl: 'Miejsca na podium w wyścigach z zespołem: {count}.',
    de: 'Podestplätze in Rennen mit deinem Team: {count}.',
    es: 'Podios en carreras con tu equipo: {count}.',
  },
  none: {
    en: '{where}: no result is noted.',
    pl: '{where}: wynik nie jest zanotowany.',
    de: '{where}: Kein Ergebnis ist notiert.',
    es: '{where}: no hay ningún resultado anotado.',
  },
  noStart: {
    en: '{where}: your place on the grid is not noted.',
    pl: '{where}: Twoje miejsce na starcie nie jest zanotowane.',
    de: '{where}: Dein Startplatz ist nicht notiert.',
    es: '{where}: tu puesto en la parrilla no está anotado.',
  },
  writeDown: {
    en: 'Write your place into the note of the session: then it stands here.',
    pl: 'Wpisz swoje miejsce do notatki sesji: wtedy będzie tutaj.',
    de: 'Schreib deinen Platz in die Notiz der Session: Dann steht er hier.',
    es: 'Escribe tu puesto en la nota de la sesión: entonces estará aquí.',
  },
} satisfies Record<string, Texts>
