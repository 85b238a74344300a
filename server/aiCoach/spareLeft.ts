import { plain } from '../lib/plainText'
import { partKindsOf } from './answers/partAnswers'
import { inStock } from './answers/stockAnswers'
import { type Reply, replyAbout } from './meanings'
import { anyOf } from './questions/askingHow'
import { questions } from './questions/questions'
import type { Topic } from './questions/topics'
import type { Talk } from './talk'

const anySpare = anyOf([
  '(have i|i have|got|is there|are there) (?!to )(\\w+ ){0,4}spare',
  '(hab|habe|hob|gibts|gibt es) (\\w+ ){0,5}(ersatz|reserve)\\w*',
  '(mam|mamy|jest|sa|zostal[ay]?) (\\w+ ){0,4}zapasow\\w+',
  '(tengo|quedan?|hay) (\\w+ ){0,6}de (repuesto|recambio|reserva)',
])
const ofOthers: Topic[] = [
  'when',
  'fee',
  'priced',
  'spent',
  'tire',
  'tires',
  'mounted',
  'change',
  'replace',
]

/** "Have I still got a spare lever?" asks for those on the shelf, and not for work on the brakes. */
export const spareLeft = (talk: Talk): Reply | undefined =>
  anySpare.test(plain(talk.question.text)) &&
  talk.scope.related.motorcycle &&
  partKindsOf(talk.scope).length > 0 &&
  !ofOthers.some((topic) => talk.scope.said.has(topic))
    ? replyAbout(talk, talk.scope, {
        meant: {
          category: 'motorcycle',
          question: { ...questions.motorcycle.in_stock!, answer: inStock },
        },
      })
    : undefined
