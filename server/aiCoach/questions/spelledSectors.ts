/** Riders name sectors in many ways: "S2", "the second sector", "sektor drugi". */

import type { Names } from './namedRecords'

const ordinals = [
  'first|1st|erste[nrsm]?|pierwsz\\p{L}+|primer[oa]?',
  'second|2nd|zweite[nrsm]?|drugi\\p{L}*|segund[oa]',
  'third|3rd|dritte[nrsm]?|trzeci\\p{L}*|tercer[oa]?',
  'fourth|4th|vierte[nrsm]?|czwart\\p{L}+|cuart[oa]',
]
const sector = 'se[ck]tor(?:a|em|ze|owi)?'

const named = ordinals.map(
  (words) =>
    new RegExp(`(?<!\\p{L})(?:(?:${words}) ${sector}|${sector} (?:${words}))(?!\\p{L})`, 'giu'),
)
const short = /(?<![\p{L}\d])s([1-9])(?![\p{L}\d])/giu

/** "S1, S2 or S3?" names all of them, and so none. */
const allOfThem = /sector 1(?: ?, ?| )sector 2(?: ?, ?| )(?:or |oder |czy |o )?sector 3/giu

/** Writes the number of a sector after its name, as in "sector 2". */
export function spellSectors(known: Names, text: string) {
  const isTire = (name: string) => known.things.some(({ words }) => words.join(' ') === name)
  const spelled = text.replace(short, (name, number: string) =>
    isTire(name.toLowerCase()) ? name : `sector ${number}`,
  )
  return named
    .reduce((said, way, at) => said.replace(way, `sector ${at + 1}`), spelled)
    .replace(allOfThem, 'sector')
}

const numbered = new RegExp(`(?<!\\p{L})${sector} ?[1-9](?!\\d)`, 'iu')

/** Whether a message asks of one sector of a lap. */
export const namesSector = (known: Names, text: string) => numbered.test(spellSectors(known, text))
