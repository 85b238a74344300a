/** Spells out names of motorcycles that are written as they sound. */

import { plain } from '../../lib/plainText'
import type { Names } from './namedRecords'
import { knows } from './topics'

/** Shorter names sound like too many other words. */
const fewestConsonants = 5

/** What a name sounds like in any language: "Fireblade" and "fajerblejd" have the same consonants. */
const soundOf = (word: string) =>
  word
    .replace(/ph/g, 'f')
    .replace(/ck|c(?![eiy])|q/g, 'k')
    .replace(/w/g, 'v')
    .replace(/[aeiouyjh]/g, '')
    .replace(/(.)\1+/g, '$1')

/** Polish names have endings: "na fajerblejdzie", "z fajerblejdem". */
const withoutEnding = (word: string) => word.replace(/(?:(?<=d)zie|em|owi|ami|ach)$/, '')

/** What riders call a motorcycle whose name they don't spell out: "na fajerze", "na fajerce". */
const nicknames: [RegExp, string][] = [
  [/^(gix+er|giks+er|dzikser)(a|em|ze|y|k[aei]|ce)?$/, 'gsx'],
  [/^(fajer|blade|blejd)(a|em|ze|zie|owi|y|k[aei]|ce)?$/, 'fireblade'],
]

/** "A w fajerblejda?" names the rider's Fireblade. */
export function spellBikes({ things }: Pick<Names, 'things'>, text: string) {
  const names = things.flatMap(({ kind, words: [name = '', ...more] }) => {
    const sound = kind === 'motorcycle' && !more.length && !/\d/.test(name) ? soundOf(name) : ''
    return sound.length >= fewestConsonants ? { name, sound } : []
  })
  const isOwn = (name: string) =>
    things.some(({ words }) => words.length === 1 && words[0] === name)
  const series = nicknames.filter(([, name]) => isOwn(name))
  if (!names.length && !series.length) return text
  return text.replace(/\p{L}{5,}/gu, (word) => {
    const said = plain(word)
    if (knows(said)) return word
    const called = series.find(([way]) => way.test(said))
    if (called) return called[1]
    const sounds = [said, withoutEnding(said)].map(soundOf)
    return names.find(({ sound }) => sounds.includes(sound))?.name ?? word
  })
}
