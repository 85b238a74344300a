/** How far the tire pressures rose on a ride, beside what they usually do. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { asSession } from './asSession'
import { type FigureAnswering, ofSessions } from './figureAnswers'
import { figureTexts } from './figureTexts'
import { whenRidden } from './partOfDay'
import { noPressuresIn, rideToTell, wheels } from './pressureAnswers'
import { isDuring } from './sessionFigures'

/**
 * The first three are heads, of which one is chosen per answer; `range` is a fact told once per
 * wheel. The names in braces must stay the same in all four languages, because the values are
 * passed under those names.
 */
const texts = {
  usual: {
    en: '{where}: the pressure rose by {rises}. A rise like that is usual for you.',
    pl: '{where}: ciśnienie wzrosło o {rises}. Taki wzrost jest u Ciebie typowy.',
    de: '{where}: Der Druck stieg um {rises}. So ein Anstieg ist bei dir üblich.',
    es: '{where}: la presión subió {rises}. Una subida así es habitual en ti.',
  },
  unusual: {
    en: '{where}: the pressure rose by {rises}. A rise like that is not usual for you.',
    pl: '{where}: ciśnienie wzrosło o {rises}. Taki wzrost jest u Ciebie nietypowy.',
    de: '{where}: Der Druck stieg um {rises}. So ein Anstieg ist bei dir nicht üblich.',
    es: '{where}: la presión subió {rises}. Una subida así no es habitual en ti.',
  },
  unknown: {
    en: '{where}: the pressure rose by {rises}. No other ride of yours tells whether that is usual.',
    pl: '{where}: ciśnienie wzrosło o {rises}. Żadna inna Twoja jazda nie mówi, czy to typowe.',
    de: '{where}: Der Druck stieg um {rises}. Keine andere Fahrt von dir zeigt, ob das üblich ist.',
    es: '{where}: la presión subió {rises}. Ninguna otra rodada tuya dice si es lo habitual.',
  },
  range: {
    en: 'Your other rides, {wheel}: {least} – {most} ({count:ride})',
    pl: 'Inne Twoje jazdy, {wheel}: {least} – {most} ({count:ride})',
    de: 'Deine anderen Fahrten, {wheel}: {least} – {most} ({count:ride})',
    es: 'Tus otras rodadas, {wheel}: {least} – {most} ({count:ride})',
  },
} satisfies Record<string, Texts>

/** Two gauges may differ by this much, in bar. */
const gaugeError = 0.05

/** "How much did the pressure rise, and is that normal?" */
export const pressureRise: FigureAnswering = ofSessions((records, formatter, scope) => {
  const { say, pressure, list } = formatter
  // A ride can be picked here for a single reading, so having a ride does not yet mean that a rise
  // can be worked out; that is checked again once the wheels have been gone through.
  const { ride, isOther, shown } = rideToTell(records, formatter, scope)
  const missing = noPressuresIn(records, formatter, { scope, shown })
  if (!ride) return { head: missing, next: say(figureTexts.measure) }
  const sessions = records.sessions()
  // Recordings made during a session are left out, so that one ride doesn't count twice. Only
  // rides with the same `isWet` are compared, and the ride in question is excluded by its id, or
  // it would widen its own range.
  const others = [
    ...sessions,
    ...records
      .recordings()
      .filter((recording) => !sessions.some((session) => isDuring(recording, session)))
      .map(asSession),
  ].filter(({ id, isWet }) => id !== ride.id && isWet === ride.isWet)
  const told = wheels.flatMap(([wheel, cold, hot]) => {
    // Gives a list of one rise or none, so that `flatMap` drops rides lacking either reading: 2.1
    // cold and 2.5 hot give a rise of 0.4 bar, a missing hot value gives nothing.
    const riseOf = (one: Session) => {
      const [begun, warm] = [one[cold], one[hot]]
      return begun === null || warm === null ? [] : [warm - begun]
    }
    const [rise] = riseOf(ride)
    const usual = others.flatMap(riseOf)
    // With no other rises these become Infinity and -Infinity, which makes `isUsual` false;
    // `range` is then false too, and the head says "unknown" instead of "unusual".
    const [least, most] = [Math.min(...usual), Math.max(...usual)]
    // A wheel without both readings is left out of the answer. The gauge error widens the range at
    // both ends: if other rides rose by 0.3 to 0.5 bar, 0.53 still counts as usual and 0.6 does
    // not.
    return rise === undefined
      ? []
      : {
          text: `${pressure(rise)} ${say(wheel)}`,
          isUsual: rise >= least - gaugeError && rise <= most + gaugeError,
          range:
            usual.length > 0 &&
            say(texts.range, {
              wheel: say(wheel),
              least: pressure(least),
              most: pressure(most),
              count: usual.length,
            }),
        }
  })
  if (!told.length) return { head: missing, next: say(figureTexts.measure) }
  // One wheel without other rides to compare with is enough to withhold the verdict for both,
  // though the range of the other wheel is still told as a fact. If both are known, a single
  // unusual wheel makes the whole rise unusual.
  const isKnown = told.every(({ range }) => range)
  const verdict = told.every(({ isUsual }) => isUsual) ? texts.usual : texts.unusual
  const head = say(isKnown ? verdict : texts.unknown, {
    where: `${ride.track.name}, ${whenRidden(records, ride, formatter)}`,
    rises: list(told.map(({ text }) => text)),
  })
  // When the rise comes from another ride than the one asked about, the head first says where no
  // pressures were recorded, so that the figures aren't taken for that ride's.
  return {
    head: isOther ? `${missing} ${head}` : head,
    facts: told.map(({ range }) => range),
  }
})
