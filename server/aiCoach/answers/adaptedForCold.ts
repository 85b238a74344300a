/** What to set for the cold: a setup that was never ridden in it promises nothing there. */

import type { Texts } from '../../lib/language'
import type { Answering } from './answerParts'
import { bestText } from './answerParts'
import { differenceText } from './comparedSetups'
import { softerInCold, warmersInCold } from './dampingForAir'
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
    en: 'Begin with “{setup}” as it is. Cold oil is thicker and damps harder: if it feels harsh, open compression and rebound by one click each.',
    pl: 'Zacznij od „{setup}” bez zmian. Zimny olej jest gęstszy i tłumi mocniej: jeśli jest za twardo, zmniejsz tłumienie dobicia i powrotu po jednym kliku.',
    de: 'Fang mit „{setup}“ an, wie es ist. Kaltes Öl ist zäher und dämpft stärker: Fühlt es sich hart an, öffne Druck- und Zugstufe um je einen Klick.',
    es: 'Empieza con «{setup}» tal como está. El aceite frío es más espeso y amortigua más: si va dura, abre un clic la compresión y otro el rebote.',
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
    const warmers = say(warmersInCold)
    const softer = `${say(softerInCold, { setup: sheet.name })} ${warmers}`
    if (never) return { head: softer, facts: [never] }
    const best = byPace(rides.filter(isCold(airC))).find(({ setupId }) => setupId)
    const quickest = records.setups().find((setup) => setup.id === best?.setupId)
    if (!best || !quickest) return { head: softer, facts: [say(noAir)] }
    return {
      head: `${say(texts.begin, { setup: quickest.name })} ${warmers}`,
      facts: [
        say(texts.used, { setup: quickest.name }),
        bestText(best, formatter),
        quickest.id !== sheet.id && differenceText(sheet, quickest, formatter),
      ],
    }
  }
