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

const countryOf = new Map(circuits.map(({ name, country }) => [plain(name), country]))

/** Cases of Polish names of countries. */
const nominatives: [said: RegExp, name: string][] = [
  [/cj[ie]$/, 'cja'],
  [/^polsce$/, 'polska'],
  [/^(czechach|czechow)$/, 'czechy'],
  [/^(niemczech|niemiec)$/, 'niemcy'],
  [/^wegrzech$/, 'wegry'],
]

/** "En Eslovaquia" and "na Słowacji" mean the only track that the rider knows there. */
function countryIn({ places }: Pick<Names, 'places'>, said: string) {
  const code = countryCode(
    nominatives.reduce((name, [ending, own]) => name.replace(ending, own), said),
  )
  const country = code && countryName(code)
  const there = places.filter(
    ({ place }) => country && countryOf.get(plain(place.name)) === country,
  )
  return there.length === 1 ? there[0]!.words.join(' ') || undefined : undefined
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
    if (town) return town
    const nominative = said.replace(/(?<=ring)u$/, '')
    const track =
      word.length < shortestJoined ? undefined : (own.get(nominative) ?? ofCircuits.get(nominative))
    return track ?? countryIn(known, said) ?? word
  })
}
