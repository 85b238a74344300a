/** Spells out names of tracks that are written as one word or in another language. */

import { plain } from '../../lib/plainText'
import { circuits } from '../../tracks/circuits'
import { countryCode, countryName } from '../../tracks/countries'
import type { Names } from './namedRecords'

/** Shorter names might be other words as well. */
const shortestJoined = 8

const joinedNames = (names: string[]) =>
  new Map(
    names.flatMap((name): [string, string][] => {
      const joined = plain(name).replaceAll(' ', '')
      return plain(name).includes(' ') && joined.length >= shortestJoined ? [[joined, name]] : []
    }),
  )

const ofCircuits = joinedNames(circuits.map(({ name }) => name))

/** "En Eslovaquia" and "na Słowacji" mean the Slovakia Ring, as "in Slovakia" does. */
function countryIn({ places }: Pick<Names, 'places'>, said: string) {
  const code = countryCode(said.replace(/(?<=cj)i$/, 'a'))
  const name = code && countryName(code)
  return name && places.some(({ words }) => words.includes(plain(name))) ? name : undefined
}

/** Towns with tracks, as other languages call them. */
const exonyms: [said: RegExp, name: string][] = [
  [/^posnania$/, 'Poznań'],
  [/^(seville|sewill[aei])$/, 'Sevilla'],
  [/^(athen|ateny|atenach|atenas)$/, 'Athens'],
  [/^(stambul|stambule|estambul)$/, 'İstanbul'],
  [/^(smyrna|smyrnie|esmirna)$/, 'İzmir'],
  [/^dubaju?$/, 'Dubai'],
]

const calledElsewhere = (said: string) => exonyms.find(([name]) => name.test(said))?.[1]

/** "Slovakiaring" is the Slovakia Ring, and "na slovakiaringu" too. */
export function spellPlaces(known: Pick<Names, 'places'>, text: string) {
  const own = joinedNames(known.places.map(({ place }) => place.name))
  return text.replace(/\p{L}{5,}/gu, (word) => {
    const said = plain(word)
    const town = calledElsewhere(said)
    if (town || word.length < shortestJoined) return town ?? word
    const nominative = said.replace(/(?<=ring)u$/, '')
    return own.get(nominative) ?? ofCircuits.get(nominative) ?? countryIn(known, said) ?? word
  })
}
