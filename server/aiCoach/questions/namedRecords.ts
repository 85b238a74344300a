/** Finds the named entities of a question: tracks, motorcycles, setups and tires. */

import { plain } from '../../lib/plainText'
import type { Motorcycle } from '@/contract/motorcycles'
import { circuits } from '../../tracks/circuits'
import { bikeName } from '../answers/recordNames'
import type { RiderRecords } from '../riderRecords'
import { knows, monthNames, read, type Topic } from './topics'

/** A track that a question names. It has no id if it isn't one of the rider's tracks. */
export type Place = { id?: string; name: string }

/**
 * The named entities of a question. The mechanic is what the rider calls him, or several of them; the others are ids
 * of records.
 */
export type Named = {
  place?: Place
  motorcycle?: string
  setup?: string
  tire?: string
  mechanic?: string
}

/** Words that are part of many circuits' names, so they identify none. */
const anyTrack =
  /^(the|de|la|del|di|of|san|old|new|club|national|international|circuit\w*|autodrom\w*|motodrom\w*|raceway|speedway|track|tor|park|ring|arena|race|racing|motor\w*|loop)$/

const wordsOf = (name: string) => plain(name).split(' ').filter(Boolean)

const withWords = ({ id, name }: Place) => ({
  place: { id, name },
  words: wordsOf(name).filter((word) => word.length > 2 && !anyTrack.test(word)),
})

/**
 * All known circuits by the words that identify them. These have more than four letters, because the
 * rider is less likely to mean a track that isn't one of his. Of several circuits the first counts.
 */
const circuitsByWord = new Map(
  circuits
    .map(({ name }) => withWords({ name }))
    .flatMap(({ place, words }) => words.map((word) => [word, place] as const))
    .filter(([word]) => word.length > 4)
    .reverse(),
)

/** Riders call an "ABC900R" the ABC, unless they have two of them. */
function seriesOf({ id, bikeModel }: Motorcycle, all: Motorcycle[]) {
  const [series] = /^[a-z]{3,}(?=\d)/.exec(plain(bikeModel)) ?? []
  if (!series) return []
  const isShared = all.some((one) => one.id !== id && plain(one.bikeModel).startsWith(series))
  return isShared ? [] : [series]
}

/**
 * The names of the rider's setups, motorcycles and tires. Names with more words come first, so that
 * "Brno wet" is found before "Brno".
 */
function thingsOf(records: RiderRecords) {
  const setups = records.setups().map(({ id, name }) => ({ kind: 'setup' as const, id, name }))
  const bikes = records.motorcycles()
  const motorcycles = bikes.flatMap((bike) => {
    const { id, bikeMake, bikeModel } = bike
    const names = [bikeName(bike), `${bikeMake} ${bikeModel}`, bikeModel, bikeMake]
    return [...names, ...wordsOf(bikeModel), ...seriesOf(bike, bikes)].map((name) => ({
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
      // a single word is only a name if the vocabulary doesn't know it
      .filter(({ words }) => words.length > 1 || (words[0] !== undefined && !knows(words[0])))
      .sort((one, other) => other.words.length - one.words.length)
  )
}

const months = new Set<Topic>(monthNames)

export type Names = ReturnType<typeof namesOf>

/** The names of those who work on the rider's motorcycles. */
const mechanicsOf = (records: RiderRecords) =>
  new Set(
    records
      .motorcycles()
      .flatMap(({ id }) => records.maintenanceOf(id))
      .flatMap(({ serviceProvider }) => wordsOf(serviceProvider ?? ''))
      .filter((word) => word.length > 2),
  )

/** The names that a question from this rider may contain. */
export const namesOf = (records: RiderRecords) => ({
  isOwn: !records.owner.grant,
  things: thingsOf(records),
  places: records.tracks().map(withWords),
  /** What the rider may call "the other one". */
  garage: {
    motorcycle: records.motorcycles(),
    setup: records.setups(),
  },
  mechanics: mechanicsOf(records),
})

/** Names of towns with tracks in other languages. */
const exonyms: Record<string, string> = { brunn: 'brno', bruenn: 'brno', posen: 'poznan' }

/** Whether a word is an inflected form of a name: "w Brnie" is Polish for "in Brno". */
const isInflected = (word: string, name: string) =>
  name.length > 3 && word.startsWith(name.slice(0, -1)) && word.length < name.length + 3

/**
 * Words that stand before a place. A name that is also an ordinary word only counts as a place
 * after one of them, as in "at Most".
 */
const toPlaces = 'at in to about and w we na do en nach und de a y for'.split(' ')

function placeAt(places: Names['places'], said: string[], at: number) {
  const word = exonyms[said[at]!] ?? said[at]!
  const isLikeAny = knows(word)
  if (isLikeAny && !toPlaces.includes(said[at - 1] ?? '')) return undefined
  return (
    places.find(({ words }) => words.includes(word))?.place ??
    circuitsByWord.get(word) ??
    places.find(({ words }) => !isLikeAny && words.some((name) => isInflected(word, name)))?.place
  )
}

/** Words that stand before a person. */
const toPeople = 'did does has by der dem vom von beim hat da pan pana panu u'.split(' ')

/** Words that stand before a month: "in jan" is no mechanic. */
const toMonths =
  'in im since until till from of last this next early mid late w od do na seit bis ab ende anfang mitte en desde hasta de'.split(
    ' ',
  )

const isMonth = (word: string) =>
  read(word).some(({ topics }) => topics.some((topic) => months.has(topic)))

/** Polish names have endings: "ile wziął od Jana", "dałem Janowi". */
const withoutEnding = (word: string) => word.replace(/(?:owi|em|a)$/, '')

const isMechanic = (mechanics: Names['mechanics'], said: string[], at: number) => {
  const [word = '', before = '', after = ''] = [said[at], said[at - 1], said[at + 1]]
  if (after === 's' && mechanics.has(word)) return true // "jan's bill"
  if (!mechanics.has(word)) return !knows(word) && mechanics.has(withoutEnding(word))
  if (!knows(word) || toPeople.includes(before)) return true
  return isMonth(word) && !toMonths.includes(before) && !/^\d+$/.test(`${before}${after}`)
}

/** The fewest letters with which the end of a name stands for all of it. */
const shortestEnd = 5

/** Riders call a "Fireblade" the blade, which only counts if it fits one of their motorcycles. */
function calledByEnd(things: Names['things'], word: string) {
  if (word.length < shortestEnd || knows(word)) return undefined
  const found = things.filter(
    ({ kind, words: [name = '', ...more] }) =>
      kind === 'motorcycle' && !more.length && name.endsWith(word),
  )
  return new Set(found.map(({ id }) => id)).size === 1 ? found[0] : undefined
}

/** Separates the names in a question from its other words, which the vocabulary can then look up. */
export function extractNames(
  { things, places, mechanics }: Pick<Names, 'things' | 'places' | 'mechanics'>,
  text: string,
) {
  const said = wordsOf(text)
  const named: Named = {}
  const allPlaces: Place[] = []
  const left: string[] = []
  for (let at = 0; at < said.length;) {
    const thing =
      things.find(({ words }) => words.every((word, index) => word === said[at + index])) ??
      calledByEnd(things, said[at]!)
    const place = (thing?.words.length ?? 1) > 1 ? undefined : placeAt(places, said, at)
    // "Slovakia Ring" is one name
    const isTwoWords = !!place && wordsOf(place.name).includes(said[at + 1] ?? '')
    const length = isTwoWords ? 2 : (thing?.words.length ?? 1)
    if (place) allPlaces.push(place)
    else if (thing) named[thing.kind] ??= thing.id
    else if (isMechanic(mechanics, said, at)) {
      const name = mechanics.has(said[at]!) ? said[at]! : withoutEnding(said[at]!)
      named.mechanic = [named.mechanic, name].filter(Boolean).join(' ')
      left.push('mechanic')
    } else left.push(said[at]!)
    at += length
  }
  const [place] = allPlaces
  const otherPlaces = allPlaces.filter(({ name }) => name !== place?.name)
  return { named: place ? { ...named, place } : named, otherPlaces, text: left.join(' ') }
}

/** The rider's track that his team or somebody else calls `name`. */
export function trackCalled<Track extends { id: string; name: string }>(
  tracks: Track[],
  name: string,
): Track | undefined {
  const same = tracks.find((track) => plain(track.name) === plain(name))
  if (same) return same
  const known = { things: [], places: tracks.map(withWords), mechanics: new Set<string>() }
  const { place } = extractNames(known, name).named
  return place && tracks.find(({ id }) => id === place.id)
}
