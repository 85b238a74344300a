import { plain } from '../lib/plainText'
import { circuits } from '../tracks/circuits'
import { bikeName } from './motorcycleAnswers'
import type { RiderRecords } from './riderRecords'
import { knows } from './topics'

/** A track by its name; without an id it is none of the rider's. */
export type Place = { id?: string; name: string }

/** What a question calls by its name. */
export type Named = { place?: Place; motorcycle?: string; setup?: string; tire?: string }

/** Half of all circuits are called so. */
const anyTrack =
  /^(the|de|la|del|di|of|san|old|new|club|national|international|circuit\w*|autodrom\w*|motodrom\w*|raceway|speedway|track|tor|park|ring|arena|race|racing|motor\w*|loop)$/

const wordsOf = (name: string) => plain(name).split(' ').filter(Boolean)

const withWords = ({ id, name }: Place) => ({
  place: { id, name },
  words: wordsOf(name).filter((word) => word.length > 2 && !anyTrack.test(word)),
})

/** One says as much of other people's tracks as makes them known. */
const allCircuits = circuits.map(({ name }) => {
  const { place, words } = withWords({ name })
  return { place, words: words.filter((word) => word.length > 4) }
})

/** Names of the rider's own things, each with the record it stands for; the longest first. */
function thingsOf(records: RiderRecords) {
  const setups = records.setups().map(({ id, name }) => ({ kind: 'setup' as const, id, name }))
  const motorcycles = records.motorcycles().flatMap((bike) => {
    const { id, bikeMake, bikeModel } = bike
    const names = [bikeName(bike), `${bikeMake} ${bikeModel}`, bikeModel, bikeMake]
    return [...names, ...wordsOf(bikeModel)].map((name) => ({
      kind: 'motorcycle' as const,
      id,
      name,
    }))
  })
  const tires = records
    .tires()
    .toSorted((one, other) => Number(one.status === 'Retired') - Number(other.status === 'Retired'))
    .flatMap(({ id, make, model, uniqueID }) =>
      [`${make} ${model}`, model, make, uniqueID].map((name) => ({
        kind: 'tire' as const,
        id,
        name,
      })),
    )
  return (
    [...setups, ...motorcycles, ...tires]
      .map(({ name, ...thing }) => ({ ...thing, words: wordsOf(name) }))
      // a word like any other is no name by itself
      .filter(({ words }) => words.length > 1 || (words[0] !== undefined && !knows(words[0])))
      .sort((one, other) => other.words.length - one.words.length)
  )
}

export type Names = ReturnType<typeof namesOf>

/** All that a rider may call by its name. */
export const namesOf = (records: RiderRecords) => ({
  things: thingsOf(records),
  places: records.tracks().map(withWords),
})

/** What neighbours call the towns of tracks. */
const exonyms: Record<string, string> = { brunn: 'brno', bruenn: 'brno', posen: 'poznan' }

/** Names bend: "Brno", but "w Brnie". */
const isBent = (word: string, name: string) =>
  name.length > 3 && word.startsWith(name.slice(0, -1)) && word.length < name.length + 3

/** Before the name of a place that is a word like any other: "at Most". */
const toPlaces = 'at in to about and w we na do en nach und de a y for'.split(' ')

function placeAt(places: Names['places'], said: string[], at: number) {
  const word = exonyms[said[at]!] ?? said[at]!
  const isLikeAny = knows(word)
  if (isLikeAny && !toPlaces.includes(said[at - 1] ?? '')) return undefined
  const found =
    [...places, ...allCircuits].find(({ words }) => words.includes(word)) ??
    places.find(({ words }) => !isLikeAny && words.some((name) => isBent(word, name)))
  return found?.place
}

/** Takes the names out of a question: what is left are words that mean something by themselves. */
export function takeNames({ things, places }: Names, text: string) {
  const said = wordsOf(text)
  const named: Named = {}
  const left: string[] = []
  for (let at = 0; at < said.length;) {
    const thing = things.find(({ words }) =>
      words.every((word, index) => word === said[at + index]),
    )
    const place = (thing?.words.length ?? 1) > 1 ? undefined : placeAt(places, said, at)
    // "Slovakia Ring" is one name
    const isTwoWords = !!place && wordsOf(place.name).includes(said[at + 1] ?? '')
    const length = isTwoWords ? 2 : (thing?.words.length ?? 1)
    if (place) named.place ??= place
    else if (thing) named[thing.kind] ??= thing.id
    else left.push(said[at]!)
    at += length
  }
  return { named, text: left.join(' ') }
}
