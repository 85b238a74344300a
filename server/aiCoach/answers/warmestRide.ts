/** Which ride of a day was the warmest: "so which session was hotter?" */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import { beside, type Topic } from '../questions/topics'
import type { FigureAnswering } from './figureAnswers'
import { whenRidden } from './partOfDay'
import { withAir } from './pastWeather'
import { isForTeam, isWholeDay } from './rides'
import { sessionTexts } from './sessionTexts'
import { asksColder } from './warmerThan'

/**
 * Picks the warmest or the coldest ride among those of an event, or among those of the same day
 * and track if the page shows a session. The patterns decide whether a question belongs here and
 * also how it is answered: one that asks "which" gets the ride by name, and one that guesses at
 * the shown ride gets a yes or no first. Rides are sorted once by their air, so both extremes are
 * the ends of one list.
 */
const texts = {
  warmest: {
    en: 'It was warmest in this one: {where}, {air}.',
    pl: 'Najcieplej było w tej sesji: {where}, {air}.',
    de: 'Am wärmsten war es in dieser Session: {where}, {air}.',
    es: 'Donde más calor hizo: {where}, {air}.',
  },
  coldest: {
    en: 'It was coldest in this one: {where}, {air}.',
    pl: 'Najzimniej było w tej sesji: {where}, {air}.',
    de: 'Am kältesten war es in dieser Session: {where}, {air}.',
    es: 'Donde más frío hizo: {where}, {air}.',
  },
  same: {
    en: 'It was equally warm: {air}.',
    pl: 'Było tak samo ciepło: {air}.',
    de: 'Es war gleich warm: {air}.',
    es: 'Hizo la misma temperatura: {air}.',
  },
  itWas: {
    en: 'Yes, with {air}.',
    pl: 'Tak, było {air}.',
    de: 'Ja, mit {air}.',
    es: 'Sí, con {air}.',
  },
  itWasNot: {
    en: 'No, here it was {air}. {told}',
    pl: 'Nie, tu było {air}. {told}',
    de: 'Nein, hier waren es {air}. {told}',
    es: 'No, aquí hubo {air}. {told}',
  },
  onlyOne: {
    en: 'That can not be compared: only one ride has a temperature, {where}: {air}.',
    pl: 'Nie da się tego porównać: temperaturę ma tylko jedna jazda, {where}: {air}.',
    de: 'Das lässt sich nicht vergleichen: Nur eine Fahrt hat eine Temperatur, {where}: {air}.',
    es: 'No se puede comparar: solo una rodada tiene temperatura, {where}: {air}.',
  },
} satisfies Record<string, Texts>

/**
 * Needs a word for "which" ahead of the warmth. It wins over wasThatOne when both match, see
 * isOfShown.
 */
const whichRide = anyOf([
  '(which|what) (of (them|those) |one |session |run |stint |ride |time )*(\\w+ ){0,2}(warm|hott|cold|cool)(er|est)',
  '(in |bei )?welche[rmns]? (davon |session |turn |fahrt |stint )*(\\w+ ){0,3}(warm|heiss|kalt|kuhl)(er|sten?|esten?)',
  '(w |na |podczas )?ktor\\w+( z nich)? (sesj\\w+ |wyjazd\\w* |wyjezdzie )?(\\w+ ){0,2}(naj)?(ciepl|gorec|zimn|chlodn)(ej|iej|iejsz\\w+|ejsz\\w+)',
  '(en )?(cual|que|q)( de ell[oa]s)? (tanda |sesion |salida )?(\\w+ ){0,2}mas (calor|frio|fresco|calid[oa]|caliente|fri[oa])',
])
/** "That was the hottest one of the day, wasn't it?" */
const wasThatOne = anyOf([
  '(that|this|it) (\\w+ ){0,3}(the )?(warm|hott|cold|cool)est',
  '(das|des|dies\\w*|war|wars) (\\w+ ){0,4}(der|die|da|de) (warm|heiss|heisses|kalt|kuhl)e?ste (\\w+ )?(turn|session|stint|fahrt|lauf)',
  '(to|ta|tamta) (\\w+ ){0,4}naj(ciepl|gorec|gorets|zimn|chlodn)\\w+( sesj\\w+| wyjazd\\w*)?',
  '(esa|esta|fue|era) (\\w+ ){0,3}la (tanda |sesion )?(\\w+ )?mas (calor|frio|calid[oa]|calurosa|caliente|fria)',
])
/**
 * Next to one of these topics, warmth may be that of a tire or of the asphalt, and not of the air.
 */
const ofOthers: Topic[] = beside('tire tires asphalt pressure setup oil lap corner track')

/** Only on the page of a day; of all days, others are compared. */
export const asksWarmestRide = ({ category, past, said, places, nuances }: Scope, text: string) =>
  (category === 'event' || category === 'session') &&
  (!past || past.from === past.to) &&
  !places.length &&
  !said.has('tomorrow') &&
  !nuances.has('ahead') &&
  !ofOthers.some((topic) => said.has(topic)) &&
  (whichRide.test(text) || (category === 'session' && wasThatOne.test(text)))

/**
 * Tests the wording alone, without the conditions on page, date, place and topic that
 * asksWarmestRide adds.
 */
export const namesWarmestRide = (text: string) => whichRide.test(text) || wasThatOne.test(text)

/**
 * Takes the text first, because a FigureAnswering gets no text but the answer depends on the
 * wording.
 */
export const warmestRide =
  (text: string): FigureAnswering =>
  (records, formatter, { category, id }) => {
    const { say, temperature, list } = formatter
    const all = records.rides().filter((ride) => !isForTeam(ride) && !isWholeDay(ride))
    // Looked up among the filtered rides, so a team ride or a whole day is never own. On a session
    // page the comparison of days then fails for all rides, and the answer is that there is no
    // air.
    const own = all.find((ride) => ride.id === id)
    // withAir runs before the check for null, so that a ride is judged by the air it has
    // afterwards. The check is for null and not for a falsy value, which keeps a ride at 0 °C.
    const measured = all
      .filter((ride) =>
        category === 'session'
          ? ride.day === own?.day && ride.trackId === own.trackId
          : ride.eventId === id,
      )
      .map((ride) => withAir(records, ride))
      .flatMap((ride) => (ride.airTemperature === null ? [] : { ride, air: ride.airTemperature }))
      .toSorted((one, other) => other.air - one.air)
    // Both are missing if nothing was measured, and both are the same object if just one ride was.
    const [warmest, coldest] = [measured[0], measured.at(-1)]
    if (!warmest || !coldest) return { head: say(sessionTexts.noAirThen) }
    const isColder = asksColder(text)
    const meant = isColder ? coldest : warmest
    const nameOf = ({ ride }: typeof meant) =>
      `${ride.track.name}, ${whenRidden(records, ride, formatter)}`
    const told = { where: nameOf(meant), air: temperature(meant.air) }
    // Undefined if the ride of the page has no air, or on the page of an event, whose id is not
    // that of a ride. The plain head is told then.
    const shown = measured.find(({ ride }) => ride.id === id)
    const isOfShown = !!shown && wasThatOne.test(text) && !whichRide.test(text)
    // Compares the objects, not their temperatures: two rides at 21 °C are two objects and go on
    // to the next check.
    if (warmest === coldest) return { head: say(texts.onlyOne, told) }
    // A tie across the whole list, as it is sorted: if the first and the last are equal, so is all
    // between them. The text names no ride, so the facts list them.
    if (warmest.air === coldest.air)
      return { head: say(texts.same, told), facts: [list(measured.map(nameOf))] }
    // Becomes the whole answer, or the second half of a "no". For that, the placeholder {told} is
    // kept through say and replaced afterwards, by a function, so that a $ in a name is not read
    // as a replacement pattern. A shown ride as warm as the meant one gets a yes, even if another
    // ride is listed first.
    const head = say(isColder ? texts.coldest : texts.warmest, told)
    return {
      head: isOfShown
        ? say(shown.air === meant.air ? texts.itWas : texts.itWasNot, {
            air: temperature(shown.air),
            told: '{told}',
          }).replace('{told}', () => head)
        : head,
      facts: measured
        .filter((one) => one !== meant)
        .map((one) => `${nameOf(one)}: ${temperature(one.air)}`),
    }
  }
