/** "When is the next service due, and have I got the parts for it?": the work, and what lies on the shelf for just that. */

import type { MaintenanceType } from '@/contract/maintenance'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { lastFitting } from './answers/fittedParts'
import { partKindsIn } from './answers/partAnswers'
import { inStock } from './answers/stockAnswers'
import { workAhead } from './answers/workDue'
import { joined } from './fallbackAnswers'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { topicsOf } from './questions/parsedQuestion'
import type { Talk } from './talk'

/** Nobody waits while each word of a long message is tried. */
const mostJoints = 8
const joint = /[,.;?!]?\s+(?:and|und|i|a|y|oraz)\s+|[,.;?!]+\s+/giu

const onShelf = anyOf([
  '(have|ve|got|is there|are there|any) (\\w+ ){0,5}(parts?|spares?|bits|stuff|set|pair|one|ones|them|everything)',
  '(hab|habe|hob|liegt|liegen|gibts|gibt es|ist|sind|is|san) (\\w+ ){0,5}(teile?|ersatz\\w*|satz|paar|welche|eine[rs]?|zeug|alles)',
  '(mam|jest|sa|lez[ya]|zostal\\w*) (\\w+ ){0,5}(czesci|komplet|para|pare|zapas\\w*|jakies|zestaw|wszystko)',
  '(tengo|hay|quedan?) (\\w+ ){0,5}(piezas|recambios?|repuestos?|juego|par|algun\\w*|otr[oa]s?|todo)',
])

/** What is used up by each kind of work. */
const usedFor: Partial<Record<MaintenanceType, string[]>> = {
  OIL_CHANGE: ['oil', 'oil filter'],
  BRAKE_SERVICE: ['brake pads', 'brake fluid'],
}

const unlisted: Texts = {
  en: 'Which parts that takes isn’t recorded.',
  pl: 'Jakich części to wymaga, nie jest zapisane.',
  de: 'Welche Teile dafür nötig sind, ist nicht eingetragen.',
  es: 'Qué piezas hacen falta no está anotado.',
}

export function workAndParts(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, read, scope } = talk
  const id = scope.related.motorcycle
  if (category !== 'motorcycle' || !id || !records.sees('maintenance')) return undefined
  for (const { index, 0: between } of [...question.text.matchAll(joint)].slice(0, mostJoints)) {
    const [work, shelf] = [
      question.text.slice(0, index),
      question.text.slice(index + between.length),
    ]
    if (!onShelf.test(plain(shelf))) continue
    const said = topicsOf(read(work))
    const ofBike = { ...question, id, scope: { ...scope, id } }
    const kinds = partKindsIn(work)
    if (kinds.length && said.has('when') && said.has('last'))
      return {
        kind: 'figure',
        answer: async () => {
          const asked = { ...ofBike, text: work, message: work }
          const fitted = await lastFitting(records, formatter, asked)
          return joined([{ head: fitted.head }, await inStock(records, formatter, asked)])
        },
      }
    const isOfNext = said.has('next') || said.has('due')
    if (kinds.length || !isOfNext || !said.has('service')) continue
    return {
      kind: 'figure',
      answer: async () => {
        const { text: next, type } = workAhead(records, formatter, id)
        const used = (type && usedFor[type]) ?? []
        const parts = await Promise.all(
          used.map(async (text) => inStock(records, formatter, { ...ofBike, text, message: text })),
        )
        const ofParts = parts.map(({ head }) => head).join(' ') || formatter.say(unlisted)
        return joined([{ head: next }, { head: ofParts }])
      },
    }
  }
  return undefined
}
