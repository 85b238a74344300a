/** What to set for the cold: a setup that was never ridden in it promises nothing there. */

import type { Texts } from '../../lib/language'
import type { Answering } from './answerParts'
import { bestText } from './answerParts'
import { differenceText } from './comparedSetups'
import { isCold, neverSoCold, noAir } from './neverSoCold'
import { byPace } from './sessionFigures'
import { sheetOf } from './setupAnswers'

const texts = {
  used: {
    en: 'In the cold you were quickest with “{setup}”.',
    pl: 'W zimnie najszybciej było z „{setup}”.',
    de: 'In der Kälte warst du mit „{setup}“ am schnellsten.',
    es: 'Con frío, lo más rápido fue con «{setup}».',
  },
  begin: {
    en: 'Begin with “{setup}” as it is. Cold oil damps harder: if it feels harsh, open compression and rebound by one click each.',
    pl: 'Zacznij od „{setup}” bez zmian. Zimny olej tłumi mocniej: jeśli jest za twardo, zmniejsz dobicie i powrót po jednym kliku.',
    de: 'Fang mit „{setup}“ an, wie es ist. Kaltes Öl dämpft stärker: Fühlt es sich hart an, öffne Druck- und Zugstufe um je einen Klick.',
    es: 'Empieza con «{setup}» tal como está. El aceite frío amortigua más: si va dura, abre un clic la compresión y otro el rebote.',
  },
} satisfies Record<string, Texts>

/** "It's freezing, what do I change?" */
export const adaptForCold =
  (airC: number): Answering =>
  (records, formatter, { id }) => {
    const { say } = formatter
    const sheet = sheetOf(records, id)
    const rides = records
      .rides()
      .filter((ride) => ride.motorcycleId === sheet.motorcycleId && !ride.isWet)
    const never = neverSoCold(rides, { airC, of: 'dry' }, formatter)
    const begin = say(texts.begin, { setup: sheet.name })
    if (never) return { head: `${never} ${begin}` }
    const best = byPace(rides.filter(isCold(airC))).find(({ setupId }) => setupId)
    const quickest = records.setups().find((setup) => setup.id === best?.setupId)
    if (!best || !quickest) return { head: `${say(noAir)} ${begin}` }
    return {
      head: say(texts.used, { setup: quickest.name }),
      facts: [
        bestText(best, formatter),
        quickest.id !== sheet.id && differenceText(sheet, quickest, formatter),
      ],
      next: say(texts.begin, { setup: quickest.name }),
    }
  }
