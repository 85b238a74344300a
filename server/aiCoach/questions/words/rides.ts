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
  /** "Still wet from the morning" tells why it was wet, not which session is meant. */
  wetSince: {
    en: 'wet from, damp from, soaked from, wet since, damp since, wet after, damp after',
    pl: 'mokro od, mokro po, mokry od, mokry po, wilgotno od, wilgotno po, mokro jeszcze od, mokro jeszcze po',
    de: 'nass vom, nass von, nass seit, feucht vom, feucht von, feucht seit, nass noch vom, feucht noch vom',
    es: 'mojad* de, mojad* desde, humed* de, humed* desde',
  },
  /** "How much quicker than the average?" compares the best lap with the others of its session. */
  thanAverage: {
    en: 'than average, than the average, than my average, than the mean, off the average, off my average, below the average, below my average, under the average, under my average, from the average, from my average, to the average, to my average',
    pl: 'od sredniej, od mojej sredniej, niz srednia, niz moja srednia, niz srednio, ponizej sredniej, do sredniej',
    de: 'als der schnitt, als mein schnitt, als im schnitt, als der durchschnitt, als mein durchschnitt, als durchschnittlich, als im durchschnitt, unter dem schnitt, unter meinem schnitt, unterm schnitt, vom schnitt, zum schnitt, zum durchschnitt, vom durchschnitt',
    es: 'que la media, q la media, que mi media, q mi media, que el promedio, que mi promedio, respecto a la media, respecto a mi media, por debajo de la media, por debajo de mi media',
  },
} satisfies Record<string, Texts>
