/** What a question leaves out by name: "except at Brno", "besides this one", "without the race". */

import { plain } from '../../lib/plainText'
import { extractNames, type Names, type Place } from './namedRecords'

const wholly = (ways: string[]) => new RegExp(`^(?:${ways.join('|')})$`)

const leavingOut = wholly([
  'except(?: for)?|apart from|aside from|besides|other than|excluding|not (?:counting|including)|without|but not|leaving out',
  'ausser|ohne|abgesehen von|bis auf',
  'oprocz|poza|z wyjatkiem|nie liczac|pomijajac|bez',
  'menos|salvo|excepto|quitando|sin(?: contar)?|aparte de|ademas de|fuera de|que no sean?',
])
const mostWords = 3

/** What may stand between such a word and the name: "except the ones at Brno". */
const linking = wholly([
  'in|at|the|team|from|for|of|ones?|that|those|events?|trips?|track|days?',
  'dem|den|der|die|das|vom|von|am|im|auf|termine?|events?',
  'w|we|na|z|tym|tego|tych|wyjazd\\w*|termin\\w*',
  'el|la|los|las|lo|de|del|en|eventos?',
])
const thisOne = wholly([
  '(?:this|that)(?: (?:one|event|date|weekend|track))?',
  '(?:diese[mrns]?|de[mnr]|das)(?: (?:hier|da|event|termin|einen?))+|diese[mrns]?',
  '(?:tym|tego|ten|ta|tej)(?: (?:jednym|jednego|wyjazd\\w*|termin\\w*|wydarzeni\\w*|event\\w*))?',
  '(?:est[aeo]|es[aeo])(?: (?:evento|de aqui|fecha|dia))?',
])
const lacking = /^(without|ohne|bez|sin)$/
const race = /^(races?|rennen|teamrennen|wyscig\w*|carreras?)$/
/** "Fewer at Brno than at Poznań" leaves nothing out. */
const than = /^(than|als|niz|od|que)$/
const joining = /^(and|or|und|oder|i|oraz|ani|y|e|ni)$/

export type LeftOut = {
  places: Place[]
  bike?: string
  /** The event or the track of the page. */
  isThis?: true
  isRace?: true
  /** The message without them. */
  text: string
}

/** The tracks that are named from a word on, and the word after them. */
function placesFrom(known: Names, words: string[], start: number) {
  const places: Place[] = []
  let at = start
  while (at < words.length) {
    const { place } = extractNames(known, `in ${words[at]}`).named
    if (!place) break
    places.push(place)
    at += 1
    // "Slovakia Ring" is one name
    if (
      plain(place.name)
        .split(' ')
        .includes(plain(words[at] ?? ' '))
    )
      at += 1
    if (joining.test(plain(words[at] ?? ''))) at += 1
  }
  return { places, end: at }
}

/** What a message leaves out, and the message without it. */
export function leftOutIn(known: Names, message: string, isOfPlace: boolean): LeftOut | undefined {
  const words = message.split(/\s+/).filter(Boolean)
  const said = (from: number, to: number) => plain(words.slice(from, to).join(' '))
  const without = (from: number, to: number) =>
    `${[...words.slice(0, from), ...words.slice(to)].join(' ')}${message.includes('?') ? '?' : ''}`
  for (const at of words.keys()) {
    const length = [3, 2, 1].find(
      (count) => at + count <= words.length && leavingOut.test(said(at, at + count)),
    )
    if (!length) continue
    const from = at + length
    const isThisTo = [3, 2, 1].find((count) => thisOne.test(said(from, from + count)))
    let start = from
    while (linking.test(said(start, start + 1)) && start < from + mostWords) start += 1
    const { places, end } = placesFrom(known, words, start)
    if (places.length && !than.test(said(end, end + 1))) return { places, text: without(at, end) }
    const { motorcycle } = extractNames(known, said(start, start + 1)).named
    if (motorcycle) return { places: [], bike: motorcycle, text: without(at, start + 1) }
    if (race.test(said(start, start + 1)))
      return { places: [], isRace: true, text: without(at, start + 1) }
    // "without this" may be anything
    const isVague = isThisTo === 1 && lacking.test(said(at, from))
    if (isOfPlace && isThisTo && !isVague)
      return { places: [], isThis: true, text: without(at, from + isThisTo) }
  }
  return undefined
}
