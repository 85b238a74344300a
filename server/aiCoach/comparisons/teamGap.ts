/** "Who is the quickest of the team here?", "how much do I lose to him?" */

import type { Texts } from '../../lib/language'
import { ownGap } from '../answers/teamRanking'
import { anyOf, asksGapOnly } from '../questions/askingHow'
import { askedBefore } from '../questions/toldBefore'
import type { Comparison } from './comparisonAsked'

/**
 * In the first text the rider leads and the named one is behind, in the second it is the other way
 * round. Both get the same four values.
 */
const texts = {
  first: {
    en: 'Nothing: you are the quickest of your team there ({lap}). {name} is {gap} behind you ({other}).',
    pl: 'Nic: w Twoim zespole nikt nie jest tam szybszy od Ciebie ({lap}). {name} ma do Ciebie {gap} straty ({other}).',
    de: 'Nichts: In deinem Team ist dort niemand schneller als du ({lap}). {name} liegt {gap} hinter dir ({other}).',
    es: 'Nada: en tu equipo nadie es más rápido que tú allí ({lap}). {name} está a {gap} de ti ({other}).',
  },
  behind: {
    en: '{gap}: {name} did {other} there, you {lap}.',
    pl: '{gap}: {name} ma tam {other}, Ty {lap}.',
    de: '{gap}: {name} hat dort {other}, du {lap}.',
    es: '{gap}: {name} hizo allí {other}, tú {lap}.',
  },
} satisfies Record<string, Texts>

/**
 * Words such as "him" or "behind" don't say who is meant. That comes from the answer given before.
 */
const toThem = anyOf([
  '(how (much|far|many)|what|whats) (\\w+ ){0,5}(him|her|them|lose|losing|behind|off|away|gap|missing|slower)',
  '(wie ?(viel|weit)|was|um wie ?viel) (\\w+ ){0,5}(ihn|ihm|ihr|sie|fehlt|verlier\\w*|hinter|dahinter|weg|entfernt|langsamer|abstand)',
  '(o )?ile (\\w+ ){0,5}(niego|niej|nich|nim|nia|trace|brakuje|wolniej\\w*|strat\\w*)',
  '(cuanto|a cuanto) (\\w+ ){0,5}(el|ella|ellos|pierdo|falta|saca|lent[oa]|estoy)',
])

export const teamGap: Comparison = {
  isMeant: (text) => toThem.test(text) || asksGapOnly(text),
  isFollowUp: true,
  answerTo(talk) {
    const { records, formatter, before, now } = talk
    // A place named in the question itself would not fit the ranking told before, which may be
    // about another track.
    if (now.named.place) return undefined
    // Only a team ranking can be gone on with. The gap is worked out from the scope of that
    // earlier question, so it is about the same rides as the ranking the rider has just read.
    const told = askedBefore(talk, before)
    const gap = told?.label === 'team_ranking' ? ownGap(records, told.scope) : undefined
    if (!gap) return undefined
    const { say, lap, seconds } = formatter
    // The gap is the rider's own time less the other's: 90450 against 90000 gives 450. For a rider
    // who is first it comes out below zero, and the choice of text tells who is ahead.
    return () => ({
      head: say(gap.isFirst ? texts.first : texts.behind, {
        name: gap.other.name,
        gap: seconds(gap.lapMs - gap.other.lapMs),
        lap: lap(gap.lapMs),
        other: lap(gap.other.lapMs),
      }),
    })
  },
}
