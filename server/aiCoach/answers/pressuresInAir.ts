/** The tire pressures at a temperature that a question names. */

import type { Texts } from '../../lib/language'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { pressures } from './pressureAnswers'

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

/** The numbers that riders write as words, without accents. */
const spelled = [
  { number: 0, words: ['zero', 'null', 'cero'] },
  { number: 5, words: ['five', 'funf', 'piec', 'cinco'] },
  { number: 10, words: ['ten', 'zehn', 'dziesiec', 'diez'] },
  { number: 15, words: ['fifteen', 'funfzehn', 'pietnascie', 'quince'] },
  { number: 20, words: ['twenty', 'zwanzig', 'dwadziescia', 'veinte'] },
  { number: 30, words: ['thirty', 'dreissig', 'trzydziesci', 'treinta'] },
]

const degrees = new RegExp(
  `\\b(minus |menos )?(\\d{1,3}|${spelled.flatMap(({ words }) => words).join('|')}) (c|f|celsius|degrees?|grad|stopni\\w*|grados?)\\b`,
)

/** What is cold here is the tire, and not the air. */
const coldTire =
  /\b(cold (\w+ )?(tires?|tyres?|pressures?|psi|bar)|(en|na) (frio|zimno)|reifen (\w+ )?kalt|kalt\w* (reifen\w*|druck|luftdruck)|kaltdruck)\b/g
const isCold =
  /\b((it s|its|it is|it gets|weather is) (\w+ )?(cold|colder|freezing)|(es|s|wenns|wird|draussen|wetter) (\w+ )?(kalt|kalter)|(jest|bedzie|zrobi sie) (\w+ )?(zimno|zimniej)|(hace|haga) (\w+ )?frio)\b/

/** The air that a question names: its degrees, or only that it is cold. */
export function airNamed(text: string): number | 'cold' | undefined {
  const [, minus, count] = degrees.exec(text) ?? []
  if (!count) return isCold.test(text.replace(coldTire, ' ')) ? 'cold' : undefined
  const number = spelled.find(({ words }) => words.includes(count))?.number ?? Number(count)
  return minus ? -number : number
}

export const pressuresInAir = (asked: number | 'cold'): FigureAnswering =>
  ofRides(async (records, formatter, scope) => {
    const { say, temperature } = formatter
    // in the unit in which the rider reads and writes
    const warmerBy = (celsius: number) =>
      asked === 'cold' ? -celsius : asked - Number.parseInt(temperature(celsius))
    const distance = (celsius: number) => (asked === 'cold' ? celsius : Math.abs(warmerBy(celsius)))
    const measured = scope.whenever.flatMap((ride) =>
      ride.airTemperature !== null && (ride.tirePressureIn ?? ride.tirePressureRearIn) !== null
        ? { ride, air: ride.airTemperature }
        : [],
    )
    // rain tires have pressures of their own
    const dry = measured.filter(({ ride }) => !ride.isWet)
    const [nearest] = (dry.length && !scope.said.has('wet') ? dry : measured).toSorted(
      (one, other) => distance(one.air) - distance(other.air),
    )
    if (!nearest) return pressures(records, formatter, scope)
    const { ride, air } = nearest
    const ridden = { sessions: [ride], whenever: [ride], name: scope.name }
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
    return {
      ...told,
      head: `${where} ${told.head}`,
      next: say(isWarmer ? texts.warmer : texts.colder),
    }
  })
