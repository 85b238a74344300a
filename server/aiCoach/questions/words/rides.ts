import type { Texts } from '../../../lib/language'

/** What a question says of the rides that it is about, or of their difference. */
export const rides = {
  /** "My best ever" is asked of all rides, not of the one on whose page it is asked. */
  allTime: {
    en: 'ever, all time, altogether, overall',
    pl: 'w zyciu, zyciow*, kiedykolwiek, w ogole, wszech czasow',
    de: 'jemals, je, uberhaupt, insgesamt, aller zeiten, ever',
    es: 'jamas, nunca, de siempre, historic*, en total, de todos los tiempos',
  },
} satisfies Record<string, Texts>
