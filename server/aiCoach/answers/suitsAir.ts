/** "Will this setup do if it is 12 °C tomorrow?": yes or no, what was ridden in such air, and what to change for it. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { inHeat, softerInCold, warmersInCold } from './dampingForAir'
import { coolC } from './neverSoCold'

const texts = {
  toBegin: {
    en: 'Yes, to begin with.',
    pl: 'Tak, na początek.',
    de: 'Ja, für den Anfang.',
    es: 'Sí, para empezar.',
  },
  proven: {
    en: 'Yes, you have ridden it in such air.',
    pl: 'Tak, były już z nim jazdy przy takiej temperaturze.',
    de: 'Ja, bei solcher Luft bist du damit schon gefahren.',
    es: 'Sí, ya has rodado con ella a esa temperatura.',
  },
  coldest: {
    en: 'Your coldest ride with it was at {air}.',
    pl: 'Najzimniejsza jazda z nim była przy {air}.',
    de: 'Deine kälteste Fahrt damit war bei {air}.',
    es: 'Tu rodada más fría con ella fue a {air}.',
  },
  hottest: {
    en: 'Your hottest ride with it was at {air}.',
    pl: 'Najcieplejsza jazda z nim była przy {air}.',
    de: 'Deine heißeste Fahrt damit war bei {air}.',
    es: 'Tu rodada más calurosa con ella fue a {air}.',
  },
} satisfies Record<string, Texts>

/** "Is it too soft at 12 °C?", "do I need another one?": a yes would say the opposite. */
const asksForFault = anyOf([
  'too|bad|wrong|problem|(an)?other|different|change|how|which|what',
  'zu|schlecht|falsch|problem|ander\\w*|wechs\\w*|wie|welche\\w*|was',
  'za|zle|problem|inn\\w*|zmieni\\w*|jak|jakie|ktor\\w+|co',
  'demasiado|muy|mal|problema|otr[oa]|distint[oa]|cambi\\w*|como|cual|que (reglaje|setup|configuracion)',
])

/** Undefined if no ride with the setup names its air. */
export function suitsAir(
  ridden: Session[],
  { airC, setup, text }: { airC: number; setup: string; text: string },
  { say, temperature }: Formatter,
) {
  const airs = ridden.flatMap(({ airTemperature }) => airTemperature ?? [])
  if (!airs.length) return undefined
  const [coldest, hottest] = [Math.min(...airs), Math.max(...airs)]
  const isBeyond = airC < coldest || airC > hottest
  const verdict = asksForFault.test(text) ? '' : say(isBeyond ? texts.toBegin : texts.proven)
  const extreme =
    airC < coldest
      ? say(texts.coldest, { air: temperature(coldest) })
      : airC > hottest
        ? say(texts.hottest, { air: temperature(hottest) })
        : ''
  return {
    head: [verdict, extreme].filter(Boolean).join(' '),
    next:
      airC <= coolC
        ? [say(softerInCold, { setup }), !ridden.every(({ isWet }) => isWet) && say(warmersInCold)]
            .filter(Boolean)
            .join(' ')
        : airC > hottest
          ? say(inHeat, { setup })
          : undefined,
  }
}
