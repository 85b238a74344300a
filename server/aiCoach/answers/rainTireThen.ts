/** Whether a rain tire is of any use on a coming day. */

import type { Texts } from '../../lib/language'
import { isRainTire } from '../../tires/isRainTire'
import type { Answering } from './answerParts'
import { likelyPercent } from './eventEquipment'
import { onDaysNamed, rainChance } from './eventFigures'
import { eventText } from './recordNames'
import { tireName, tireOf } from './tireRecords'

/**
 * `dry` and `wet` need weather for an event and quote its chance of rain; `unknown` is for when
 * there is no event or no weather, and names neither.
 */
const texts = {
  dry: {
    en: '{tire} is a rain tire: take it along, but ride it only in the wet ({event}: {chance}).',
    pl: '{tire} to opona deszczowa: weź ją, ale jedź na niej tylko na mokrym ({event}: {chance}).',
    de: '{tire} ist ein Regenreifen: Nimm ihn mit, aber fahr ihn nur im Nassen ({event}: {chance}).',
    es: '{tire} es un neumático de lluvia: llévalo, pero úsalo solo en mojado ({event}: {chance}).',
  },
  wet: {
    en: '{tire} is a rain tire, and you may need it ({event}: {chance}).',
    pl: '{tire} to opona deszczowa i może się przydać ({event}: {chance}).',
    de: '{tire} ist ein Regenreifen, und du kannst ihn brauchen ({event}: {chance}).',
    es: '{tire} es un neumático de lluvia y puede hacerte falta ({event}: {chance}).',
  },
  unknown: {
    en: '{tire} is a rain tire: ride it only in the wet.',
    pl: '{tire} to opona deszczowa: jedź na niej tylko na mokrym.',
    de: '{tire} ist ein Regenreifen: Fahr ihn nur im Nassen.',
    es: '{tire} es un neumático de lluvia: úsalo solo en mojado.',
  },
} satisfies Record<string, Texts>

/** Wraps a verdict on a tire: "is it still worth it for Sunday?" depends on the weather if it is one for the rain. */
export const orForRain =
  (answer: Answering): Answering =>
  async (records, formatter, asked) => {
    // The wrapped answer is worked out first, as it is returned in either case: untouched, or with
    // the rain sentence in front.
    const told = await answer(records, formatter, asked)
    const tire = tireOf(records, asked.id)
    // Without coming days in the question, or for a tire that isn't for rain, the weather is not
    // looked up.
    if (!asked.scope?.coming || !isRainTire(tire)) return told
    const { coming } = asked.scope
    // Without an event this stays empty, `weatherOf` is not called and the head falls back to
    // `unknown`.
    const event = asked.scope.event && onDaysNamed(asked.scope.event, coming)
    const weather = event && (await records.weatherOf(event))
    const name = tireName(tire)
    // Dry takes a real forecast below `likelyPercent`. An estimate counts as wet even at 0
    // percent, and so does a forecast exactly at the limit.
    const isDry = !!weather && !weather.isEstimate && weather.rainPercent < likelyPercent
    const head = weather
      ? formatter.say(isDry ? texts.dry : texts.wet, {
          tire: name,
          event: eventText(event, formatter),
          chance: rainChance(weather, formatter),
        })
      : formatter.say(texts.unknown, { tire: name })
    return { ...told, head: `${head} ${told.head}` }
  }
