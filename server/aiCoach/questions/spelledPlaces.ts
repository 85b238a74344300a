/** Spells out names of tracks that are written as one word. */

import { plain } from '../../lib/plainText'
import { circuits } from '../../tracks/circuits'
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

/** "Slovakiaring" is the Slovakia Ring, and "na slovakiaringu" too. */
export function spellPlaces({ places }: Pick<Names, 'places'>, text: string) {
  const own = joinedNames(places.map(({ place }) => place.name))
  return text.replace(/\p{L}{8,}/gu, (word) => {
    const said = plain(word)
    const nominative = said.replace(/(?<=ring)u$/, '')
    return own.get(nominative) ?? ofCircuits.get(nominative) ?? word
  })
}
