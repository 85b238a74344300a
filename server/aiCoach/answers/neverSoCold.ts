/** Whether the rider ever rode in such cold: what suited him in the warmth says nothing of it. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import type { Formatter } from '../formatter'

/** None of all rides, or of those in the dry. */
const never = {
  all: {
    en: 'None of your recorded rides was in such cold: the coldest one was at {air}.',
    pl: 'Żadna zapisana jazda nie była w takim zimnie: najzimniejsza była przy {air}.',
    de: 'Keine eingetragene Fahrt war in solcher Kälte: Die kälteste war bei {air}.',
    es: 'No tienes anotada ninguna rodada con tanto frío: la más fría fue a {air}.',
  },
  dry: {
    en: 'None of your recorded rides in the dry was in such cold: the coldest of them was at {air}.',
    pl: 'Żadna zapisana jazda na suchym nie była w takim zimnie: najzimniejsza z nich była przy {air}.',
    de: 'Keine eingetragene Fahrt im Trockenen war in solcher Kälte: Die kälteste davon war bei {air}.',
    es: 'No tienes anotada ninguna rodada en seco con tanto frío: la más fría de ellas fue a {air}.',
  },
} satisfies Record<string, Texts>

export const noAir: Texts = {
  en: 'No ride of yours names an air temperature, so your records say nothing of the cold.',
  pl: 'Żadna Twoja jazda nie podaje temperatury powietrza, więc zapisy nic nie mówią o zimnie.',
  de: 'Keine deiner Fahrten nennt eine Lufttemperatur, darum sagen deine Aufzeichnungen nichts über Kälte.',
  es: 'Ninguna de tus rodadas indica la temperatura del aire, así que tus registros no dicen nada del frío.',
}

/** Up to this temperature riders call it cold. */
export const coldC = 10
/** Up to this one the oil of the suspension is noticeably thicker. */
export const coolC = 15
/** Rides in air that is warmer by more than this tell nothing of the cold. */
const alikeC = 3

export const isCold =
  (airC: number) =>
  ({ airTemperature }: Pick<Session, 'airTemperature'>) =>
    airTemperature !== null && airTemperature <= airC + alikeC

/** That none of some rides was as cold as a question or an event has it; undefined if one was. */
export function neverSoCold(
  rides: Session[],
  { airC, of }: { airC: number; of: keyof typeof never },
  { say, temperature }: Formatter,
) {
  if (rides.some(isCold(airC))) return undefined
  const airs = rides.flatMap(({ airTemperature }) => airTemperature ?? [])
  return airs.length ? say(never[of], { air: temperature(Math.min(...airs)) }) : say(noAir)
}
