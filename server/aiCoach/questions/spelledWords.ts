/** Spells out words of the paddock's dialects and names written as one word, which the vocabulary then knows. */

import { plain } from '../../lib/plainText'
import { circuits } from '../../tracks/circuits'
import type { Names } from './namedRecords'

const regional: [said: RegExp, word: string][] = [
  [/(?<!\p{L})herbscht(?!\p{L})/giu, 'herbst'],
  [/(?<!\p{L})fr[üu][ae]h?li(?:n)?g(?!\p{L})/giu, 'frühling'],
  [/(?<!\p{L})wor(?= (?:i|ich|des|das|es|er|sie|ma|mir|wir)(?!\p{L}))/giu, 'war'],
  [/(?<=\bwar )des(?!\p{L})/giu, 'das'],
  // "wenn war das?" asks for a time
  [/^wenn(?= war (?:das|es)(?!\p{L}))/giu, 'wann'],
  // "uf da strecke" is on the track and not "there"
  [/(?<=\b(?:auf|uf|in|bei|mit) )da(?= (?:streck|renn|runde|kurv|bahn|box|session))/giu, 'der'],
  // "más frío q hoy"
  [/(?<=(?<!\p{L})m[aá]s(?: \p{L}+){1,4} )q(?= \p{L})/giu, 'que'],
]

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

export const spellRegional = (text: string) =>
  regional.reduce((spelt, [said, word]) => spelt.replace(said, word), text)
