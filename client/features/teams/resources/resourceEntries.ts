/*
 * Turns the separate lists of shared records into one flat array whose items all have the same
 * shape, so that a single card can show any of them. Each list supplies its own type, base path
 * and rule for the name.
 */
import { labelledTire } from '@/client/features/tires/tireText'
import type { TeamResourceLists } from '@/contract/teams'

export type Kind = keyof TeamResourceLists
/**
 * satisfies checks that each name is a key of TeamResourceLists and keeps the literal types. It
 * does not check that no key is left out, so a new type must be added here by hand.
 */
export const kinds = ['motorcycles', 'setups', 'tires', 'spareParts', 'tracks'] satisfies Kind[]

/** A record of any type, as shown in the list. */
export type ResourceEntry = { id: string; kind: Kind; name: string; owner: string; path: string }

type Machine = { bikeMake: string; bikeModel: string } | null
const machineName = (machine: Machine) =>
  machine ? `${machine.bikeMake} ${machine.bikeModel}` : ''

/** Grouped by type; the order within a type is kept. */
export function entriesOf(lists: TeamResourceLists): ResourceEntry[] {
  // Takes the settings of a list first and returns the function for map, so Item is inferred
  // separately for each list. A record without a user gets an empty owner.
  const entry =
    <Item extends { id: string; user?: { name: string } }>(
      kind: Kind,
      home: string,
      nameOf: (item: Item) => string,
    ) =>
    (item: Item): ResourceEntry => ({
      id: item.id,
      kind,
      name: nameOf(item),
      owner: item.user?.name ?? '',
      path: `${home}/${item.id}`,
    })
  // The || also skips an empty nickname or name: an unnamed setup for make A and model B is called
  // "A B Setup".
  return [
    ...lists.motorcycles.map(
      entry('motorcycles', '/motorcycles', (item) => item.nickname || machineName(item)),
    ),
    ...lists.setups.map(
      entry('setups', '/setups', (item) => item.name || `${machineName(item.motorcycle)} Setup`),
    ),
    ...lists.tires.map(entry('tires', '/tires', (tire) => labelledTire(tire))),
    ...lists.spareParts.map(entry('spareParts', '/spare-parts', ({ name }) => name)),
    ...lists.tracks.map(entry('tracks', '/tracks', ({ name }) => name)),
  ]
}
