/** "It's bumpy here, do I soften the suspension or leave it?": the setup that is known, and what to open if it kicks. */

import type { Texts } from '../../lib/language'
import type { Answering } from './answerParts'
import { bestText } from './answerParts'
import { byPace } from './sessionFigures'

/**
 * Either leave or leaveAny opens the answer and open follows it in the same paragraph, so each has
 * to be a whole sentence. Just leave has a {setup} to fill.
 */
const texts = {
  leave: {
    en: 'Leave it as it is at first: begin with “{setup}”.',
    pl: 'Najpierw zostaw tak, jak jest: zacznij od „{setup}”.',
    de: 'Lass es zuerst, wie es ist: Fang mit „{setup}“ an.',
    es: 'Déjala primero como está: empieza con «{setup}».',
  },
  leaveAny: {
    en: 'Leave it as it is at first, and ride one session.',
    pl: 'Najpierw zostaw tak, jak jest, i przejedź jedną sesję.',
    de: 'Lass es zuerst, wie es ist, und fahr eine Session.',
    es: 'Déjala primero como está y rueda una tanda.',
  },
  open: {
    en: 'If it kicks or hops over the bumps, go softer: open the compression at that end by one or two clicks.',
    pl: 'Jeśli na nierównościach kopie albo podskakuje, ustaw bardziej miękko: zmniejsz tłumienie dobicia na tym końcu o jeden lub dwa kliki.',
    de: 'Schlägt oder springt es über die Wellen, stell es weicher: Öffne an diesem Ende die Druckstufe um ein, zwei Klicks.',
    es: 'Si da golpes o rebota en los baches, ablándala: abre uno o dos clics la compresión de ese lado.',
  },
  rebound: {
    en: 'If it stays down after several bumps in a row, open the rebound by one click instead. One change at a time, three laps each.',
    pl: 'Jeśli po kilku nierównościach z rzędu zostaje na dole, zmniejsz zamiast tego o jeden klik tłumienie powrotu. Po jednej zmianie naraz, na trzy okrążenia.',
    de: 'Bleibt es nach mehreren Wellen hintereinander unten, öffne stattdessen die Zugstufe um einen Klick. Immer nur eine Änderung, je drei Runden.',
    es: 'Si tras varios baches seguidos se queda abajo, abre en su lugar un clic el rebote. Un solo cambio cada vez, tres vueltas cada uno.',
  },
} satisfies Record<string, Texts>

/**
 * Advises the setup of the best dry ride at this track, else the one with the given id, else none
 * by name.
 */
export const setupForBumps: Answering = (records, formatter, { id, scope }) => {
  const { say } = formatter
  // Stays empty when the sessions may not be seen, so no ride is then mentioned. A ride without a
  // mark for rain counts as dry.
  const there = records.sees('sessions')
    ? byPace(records.rides().filter((ride) => ride.trackId === scope?.place?.id && !ride.isWet))
    : []
  // Rides without a setup are passed over: if the first has none and the second has "s2", the
  // second is taken, even when the id is "s1".
  const best = there.find(({ setupId }) => setupId)
  // The id counts just when no ride was found. If the ride's setup is not in the list, the id is
  // not tried and the unnamed text is used.
  const sheet = records.setups().find((one) => one.id === (best?.setupId ?? id))
  const begin = sheet ? say(texts.leave, { setup: sheet.name }) : say(texts.leaveAny)
  return {
    head: `${begin} ${say(texts.open)}`,
    facts: [bestText(best, formatter)],
    next: say(texts.rebound),
  }
}
