/** Whether a rain tire is of any use on a coming day. */

import type { Texts } from '../../lib/language'
import { isRainTire } from '../../tires/isRainTire'
import type { Answering } from './answerParts'
import { likelyPercent } from './eventEquipment'
import { eventText } from './recordNames'
import { tireName, tireOf } from './tireAnswers'

const texts = {
  dry: {
    en: '{tire} is a rain tire, and the chance of rain is only {rain} % ({event}): take it along, but ride it only in the wet.',
    pl: '{tire} to opona deszczowa, a szansa na deszcz ({event}) to tylko {rain} %: weź ją, ale jedź na niej tylko na mokrym.',
    de: '{tire} ist ein Regenreifen, und das Regenrisiko ({event}) liegt nur bei {rain} %: Nimm ihn mit, aber fahr ihn nur im Nassen.',
    es: '{tire} es un neumático de lluvia, y la probabilidad de lluvia ({event}) es solo del {rain} %: llévalo, pero úsalo solo en mojado.',
  },
  wet: {
    en: '{tire} is a rain tire, and the chance of rain is {rain} % ({event}): you may need it.',
    pl: '{tire} to opona deszczowa, a szansa na deszcz ({event}) to {rain} %: może się przydać.',
    de: '{tire} ist ein Regenreifen, und das Regenrisiko ({event}) liegt bei {rain} %: Du kannst ihn brauchen.',
    es: '{tire} es un neumático de lluvia, y la probabilidad de lluvia ({event}) es del {rain} %: puede hacerte falta.',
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
    const told = await answer(records, formatter, asked)
    const tire = tireOf(records, asked.id)
    if (!asked.scope?.coming || !isRainTire(tire)) return told
    const { event } = asked.scope
    const weather = event && (await records.weatherOf(event))
    const rain = weather?.rainPercent ?? 0
    const text = !weather ? texts.unknown : rain < likelyPercent ? texts.dry : texts.wet
    const known = { tire: tireName(tire), event: event ? eventText(event, formatter) : '', rain }
    return { ...told, head: `${formatter.say(text, known)} ${told.head}` }
  }
