import type { Texts } from '../../../lib/language'

/** What a lap is compared with, beside other laps. */
export const goals = {
  byMonth: {
    en: 'month by month, by month, over the months, month to month',
    pl: 'miesiac po miesiacu, wedlug miesiecy, z miesiaca na miesiac',
    de: 'monat fur monat, nach monaten, von monat zu monat, uber die monate',
    es: 'mes a mes, por meses, mes tras mes',
  },
  ownGoal: {
    en: 'goal, goals, targets, my target, target time, target lap, the target, on target, aim',
    pl: 'cel, celu, cele, celow, celem, zalozony czas, zalozonego czasu',
    de: 'ziel, ziele, zielen, zielzeit, zielzeiten, wunschzeit',
    es: 'meta, metas, mi objetivo, tiempo objetivo, objetivos',
  },
} satisfies Record<string, Texts>
