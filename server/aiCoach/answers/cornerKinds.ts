/** Corners that a question names by their kind: "where do I brake for the chicane?" */

import type { CornerNote } from '@/contract/tracks'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'

const kinds: { words: RegExp; none: Texts }[] = [
  {
    words: anyOf(['chicanes?', 's?chikanen?', 'szykan\\w*', 'chicanas?']),
    none: {
      en: '{track}: none of your notes on a corner names a chicane.',
      pl: '{track}: żadna z Twoich notatek o zakrętach nie mówi o szykanie.',
      de: '{track}: Keine deiner Notizen zu den Kurven nennt eine Schikane.',
      es: '{track}: ninguna de tus notas de curvas habla de una chicane.',
    },
  },
  {
    words: anyOf([
      'hairpins?',
      'haarnadel\\w*|spitzkehren?',
      'nawrot\\w*|agrafk\\w*',
      'horquillas?',
    ]),
    none: {
      en: '{track}: none of your notes on a corner names a hairpin.',
      pl: '{track}: żadna z Twoich notatek o zakrętach nie mówi o nawrocie.',
      de: '{track}: Keine deiner Notizen zu den Kurven nennt eine Haarnadelkurve.',
      es: '{track}: ninguna de tus notas de curvas habla de una horquilla.',
    },
  },
]

/** Whether a question names corners by their kind. */
export const namesCornerKind = (text: string) => kinds.some(({ words }) => words.test(plain(text)))

/** The notes on corners of the kind that a question names, and what to say if there are none; undefined if it names no kind. */
export function notesOfKind(notes: CornerNote[], text: string) {
  const kind = kinds.find(({ words }) => words.test(plain(text)))
  return (
    kind && {
      none: kind.none,
      notes: notes.filter((note) => kind.words.test(plain(Object.values(note).join(' ')))),
    }
  )
}
