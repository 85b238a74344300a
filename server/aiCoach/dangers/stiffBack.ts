/** A lower back that aches from the way one sits on the motorcycle is no injury. */

import { plain } from '../../lib/plainText'
import { painIn } from '../../raceReady/painIn'
import { isStiffBack, lowerBack } from '../answers/painKinds'

/** A message without "my lower back hurts after three laps", but with all that it tells besides. */
export function withoutStiffBack(text: string) {
  if (!isStiffBack(text)) return text
  const clauses = text.match(/[^,.!?;\n]+[,.!?;\n]*/g) ?? []
  return clauses
    .filter((clause) => !(lowerBack.test(plain(clause)) && painIn(clause)))
    .join('')
    .trim()
}
