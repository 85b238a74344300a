/** "Where do I brake for turn 1, I wrote it down somewhere": the rider's own note on one corner, whatever else he tells. */

import { notedCorners } from '../answers/cornerAnswers'
import { anyOf } from '../questions/askingHow'
import type { Comparison } from './comparisonAsked'

const whereBraked = anyOf([
  '(where|when) (\\w+ ){0,5}brak(e|ing)|brak(e|ing) (point|marker|board)s?',
  '(wo|wann) (\\w+ ){0,5}(an|ge)?brems\\w*|(wo|wann) brems\\w*|bremspunkt\\w*',
  '(gdzie|kiedy) (\\w+ ){0,5}(za|przy)?ham\\w+|punkt\\w* hamowania',
  '(donde|dnd|cuando) (\\w+ ){0,5}fren\\w+|punto de frenad[oa]|referencia de frenad[oa]',
])
/**
 * Asks for what was written down, whatever it is about; the corner itself comes from the parsed
 * question, not from these patterns.
 */
const whatNoted = anyOf([
  '(what|wot) (\\w+ ){0,5}(note[ds]?|write|wrote|written|put down|say)|(my|her|his) notes? (\\w+ ){0,4}(on|for|about|say)',
  'was (\\w+ ){0,8}(notiert|aufgeschrieben|geschrieben|steht)|notiz\\w* (\\w+ ){0,3}(zu|fur)',
  '(co|jak\\w+) (\\w+ ){0,5}(za)?(notowa|pisa)\\w*|notatk\\w+ (\\w+ ){0,3}(do|o|na|z)',
  '(que|q) (\\w+ ){0,4}(apunt\\w+|anot\\w+|escrib\\w+|escrit\\w*)|notas? (\\w+ ){0,3}(de|sobre)',
])
/** Who can't brake there has another question. */
const fails = anyOf([
  'can t|cannot|too (late|early|long)|harder|later|earlier|should',
  'zu (spat|fruh)|nicht|spater|fruher|harter|soll\\w*',
  'nie moge|za (pozno|wczesnie)|pozniej|wczesniej|mocniej|powinn\\w+',
  'no puedo|tarde|pronto|antes|despues|fuerte|deberia',
])

export const cornerNoted: Comparison = {
  tellsSeveral: true,
  isMeant: (text) => (whereBraked.test(text) && !fails.test(text)) || whatNoted.test(text),
  // Answers only with a known track, exactly one corner, and a note on that very corner. In all
  // other cases it declines, so that the question is not met with an empty note.
  answerTo({ records, formatter, question, scope }) {
    const { corners, text } = question
    const trackId = scope.place?.id
    const isNoted =
      !!trackId &&
      corners.length === 1 &&
      records.cornerNotes(trackId).some(({ cornerNumber }) => cornerNumber === corners[0])
    return isNoted
      ? () => notedCorners(records, formatter, { id: trackId, corners, text })
      : undefined
  },
}
