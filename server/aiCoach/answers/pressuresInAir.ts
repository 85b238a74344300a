/** The tire pressures at a temperature that a question names. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { airNamed } from '../questions/airNamed'
import { anyOf } from '../questions/askingHow'
import { topicsIn } from '../questions/topics'
import type { Answering } from './answerParts'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { coldC, isCold } from './neverSoCold'
import { pressures } from './pressureAnswers'
import { bestPressures, hotPressureAimed } from './tirePressures'
import { pressureAfterChange } from './weatherChange'

/**
 * Tells the tire pressures for an air temperature by looking up the measured ride that came
 * nearest to it. pressuresInAir picks that ride, narrows the scope to it and lets pressures word
 * the figures. If the ride is too far from the asked temperature, the rule of pressureAfterChange
 * takes the lead and the ride becomes a fact. tirePressures is the entry for questions about a
 * tire: it sorts out those that ask for a hot target, passes a named temperature on, and otherwise
 * tells the best pressures.
 */
const texts = {
  nearest: {
    en: 'The measured ride nearest to {asked}° was at {air}.',
    pl: 'Pomiar najbliższy {asked}° pochodzi z jazdy przy {air}.',
    de: 'Die gemessene Fahrt, die {asked}° am nächsten kommt, war bei {air}.',
    es: 'La rodada medida más cercana a {asked}° fue a {air}.',
  },
  coldest: {
    en: 'The coldest ride with measured pressures was at {air}.',
    pl: 'Najzimniejsza jazda z pomiarem ciśnień była przy {air}.',
    de: 'Die kälteste Fahrt mit gemessenem Druck war bei {air}.',
    es: 'La rodada más fría con presiones medidas fue a {air}.',
  },
  coldestDry: {
    en: 'The coldest dry ride with measured pressures was at {air}.',
    pl: 'Najzimniejsza jazda na sucho z pomiarem ciśnień była przy {air}.',
    de: 'Die kälteste Fahrt im Trockenen mit gemessenem Druck war bei {air}.',
    es: 'La rodada en seco más fría con presiones medidas fue a {air}.',
  },
  colder: {
    en: 'The hot pressure is what counts. In colder air it rises less: measure right after the first session and correct by the difference.',
    pl: 'Liczy się ciśnienie na gorąco. W chłodniejszym powietrzu rośnie mniej: zmierz zaraz po pierwszej sesji i skoryguj o różnicę.',
    de: 'Auf den heißen Druck kommt es an. In kälterer Luft steigt er weniger: Miss gleich nach der ersten Session und korrigiere um die Differenz.',
    es: 'Lo que cuenta es la presión en caliente. Con aire más frío sube menos: mide justo después de la primera tanda y corrige la diferencia.',
  },
  warmer: {
    en: 'The hot pressure is what counts. In warmer air it rises more: measure right after the first session and correct by the difference.',
    pl: 'Liczy się ciśnienie na gorąco. W cieplejszym powietrzu rośnie bardziej: zmierz zaraz po pierwszej sesji i skoryguj o różnicę.',
    de: 'Auf den heißen Druck kommt es an. In wärmerer Luft steigt er stärker: Miss gleich nach der ersten Session und korrigiere um die Differenz.',
    es: 'Lo que cuenta es la presión en caliente. Con aire más cálido sube más: mide justo después de la primera tanda y corrige la diferencia.',
  },
} satisfies Record<string, Texts>

/** Further from any measured ride than this, its pressures are no guide. */
const farDegrees = 12

/**
 * Takes either a number or "cold" for a question that names none, and returns the function that
 * answers it.
 */
export const pressuresInAir = (asked: number | 'cold'): FigureAnswering =>
  ofRides(async (records, formatter, scope) => {
    const { say, temperature } = formatter
    // in the unit in which the rider reads and writes
    const warmerBy = (celsius: number) =>
      asked === 'cold' ? -celsius : asked - Number.parseInt(temperature(celsius))
    // For "cold" the temperature itself serves as the distance, so sorting upwards puts the
    // coldest ride first, below zero too.
    const distance = (celsius: number) => (asked === 'cold' ? celsius : Math.abs(warmerBy(celsius)))
    // A ride counts with a known air temperature and a cold pressure on at least one wheel.
    const measured = scope.whenever.flatMap((ride) =>
      ride.airTemperature !== null && (ride.tirePressureIn ?? ride.tirePressureRearIn) !== null
        ? { ride, air: ride.airTemperature }
        : [],
    )
    // rain tires have pressures of their own
    const dry = measured.filter(({ ride }) => !ride.isWet)
    // Dry rides are preferred unless there are none or the question says wet. Asked for 10°, a
    // ride at 14° beats one at 22°, with distances of 4 and 12.
    const [nearest] = (dry.length && !scope.said.has('wet') ? dry : measured).toSorted(
      (one, other) => distance(one.air) - distance(other.air),
    )
    // Nothing to compare with, so the question is answered as if it named no temperature.
    if (!nearest) return pressures(records, formatter, scope)
    const { ride, air } = nearest
    // the name of what was asked may hold another day
    const name = scope.past ? `${ride.track.name}, ${formatter.day(ride.day)}` : scope.name
    // Replaces the rides in the scope, so that pressures speaks of this one alone and not of the
    // others it would find.
    const ridden = { sessions: [ride], whenever: [ride], name }
    // The day and withRecordings have to be narrowed as well, or the answer could reach back to
    // the rides of the original scope.
    const told = await pressures(records, formatter, {
      ...scope,
      ...ridden,
      past: { from: ride.day, to: ride.day },
      withRecordings: () => ridden,
    })
    const where =
      asked === 'cold'
        ? say(ride.isWet ? texts.coldest : texts.coldestDry, { air: temperature(air) })
        : say(texts.nearest, { asked, air: temperature(air) })
    const isWarmer = asked !== 'cold' && warmerBy(air) > 0
    // such a ride tells little of that air, but the page of a setup is asked for what was ridden with it
    const isFar =
      asked === 'cold'
        ? scope.category !== 'setup' && !isCold(coldC)(ride)
        : distance(air) > farDegrees
    // Only sought when the ride is far off: asked for 5° with the nearest ride at 18°, the
    // distance of 13 exceeds 12 and the rule for colder air is used. A distance of exactly 12
    // still counts as near.
    const rule =
      isFar &&
      pressureAfterChange(records, formatter, {
        air: isWarmer ? 'warmer' : 'colder',
        tireId: scope.category === 'tire' ? scope.id : undefined,
      })
    // The rule may be missing even then; in that case the ride leads the answer below, far off or
    // not.
    if (rule)
      return { ...rule, facts: [`${where} ${told.head}`, ...(told.facts ?? [])], isOfAll: true }
    return {
      ...told,
      head: `${where} ${told.head}`,
      next: say(isWarmer ? texts.warmer : texts.colder),
      // "for Friday" is told by the weather of that day
      isOfAll: !!scope.coming || told.isOfAll,
    }
  })

/** "How much should it have hot?", but not "how much did it have?" */
export const aimed = anyOf([
  'should|supposed|aim',
  'soll\\w*|muss',
  'powin\\w+|ma (byc|miec)',
  'deberia|deb[eo]|tiene que',
])

/** "5 degrees tomorrow, how much do I put in?", asked about a tire. */
export const tirePressures: Answering = (records, formatter, asked) => {
  const message = plain(asked.message ?? asked.text)
  const air = airNamed(message)
  const said = topicsIn(message)
  // Comes before the look at the temperature. It wants a hot target without any digit, so "how
  // much should it have hot at 5 degrees?" goes on to the branch below.
  if (said.has('hot') && !said.has('cold') && aimed.test(message) && !/\d/.test(message))
    return hotPressureAimed(records, formatter, asked)
  // Needs a scope as well as a number; anything else that airNamed returns leads to the best
  // pressures.
  return asked.scope && typeof air === 'number'
    ? pressuresInAir(air)(records, formatter, asked.scope)
    : bestPressures(records, formatter, asked)
}
