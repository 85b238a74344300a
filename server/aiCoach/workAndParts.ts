/** "When is the next service due, and have I got the parts for it?": the work, and what lies on the shelf for just that. */

import type { MaintenanceType } from '@/contract/maintenance'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { lastFitting } from './answers/fittedParts'
import { jobsMeant, partKindsIn } from './answers/partAnswers'
import { inStock, partsToOrder } from './answers/stockAnswers'
import { workAhead } from './answers/workDue'
import { joined } from './fallbackAnswers'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { topicsOf } from './questions/parsedQuestion'
import { askedBefore } from './questions/toldBefore'
import type { Talk } from './talk'

/** Nobody waits while each word of a long message is tried. */
const mostJoints = 8
/**
 * The `g` flag is required by matchAll. The first alternative takes ", and " as one joint instead
 * of two. Punctuation counts only before a space, so "3.5" stays whole. English "I" and "a" match
 * as well and give useless cuts, which the checks in workAndParts pass over.
 */
const joint = /[,.;?!]?\s+(?:and|und|i|a|y|oraz)\s+|[,.;?!]+\s+/giu

/**
 * Up to five words may stand between the verb and the thing: "have i got the parts" has three.
 */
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

/**
 * Said when the next work has no entry in `usedFor`, so that silence isn't taken for "nothing
 * needed".
 */
const unlisted: Texts = {
  en: 'Which parts that takes isn’t recorded.',
  pl: 'Jakich części to wymaga, nie jest zapisane.',
  de: 'Welche Teile dafür nötig sind, ist nicht eingetragen.',
  es: 'Qué piezas hacen falta no está anotado.',
}

/** "Do I need anything for the oil change, or is it all there?" */
const isAllThere = anyOf([
  '(everything|all|anything|something) (\\w+ ){0,4}(need|there|here|for)|need (\\w+ ){0,2}(anything|something)|got (everything|it all|all)',
  '(alles|noch was|irgendwas|etwas) (\\w+ ){0,3}(da|daheim|fur|brauch\\w*)|brauch\\w* (\\w+ ){0,5}(noch was|noch etwas|irgendwas)',
  '(mam|mamy|jest) (\\w+ ){0,3}wszystko|wszystko (\\w+ ){0,3}(mam|jest|do)|(potrzeb\\w+|brakuje) (\\w+ ){0,3}(cos|czegos)',
  '(tengo|hay|esta) (\\w+ ){0,3}todo|(falta|necesito) (\\w+ ){0,3}algo',
])

/** What a job that is named takes, and whether there is enough of it on the shelf. */
function partsForJob(
  { records, formatter, question, scope, earlier }: Talk,
  id: string,
): Reply | undefined {
  // A question that names a part is left to the other branches, because here the job alone decides
  // which parts are looked up.
  const isAsked = isAllThere.test(plain(question.text)) && !partKindsIn(question.text).length
  // "when is the next oil change due?", "do I have everything for it?"
  const told = earlier.at(-1)
  const [own] = isAsked ? jobsMeant(scope.said) : []
  // The job in the question itself comes first. Only if it names none is the last message
  // searched, so "everything for it" after a question on the oil change finds that job.
  const [job] = own || !told || !isAsked ? [own] : jobsMeant(topicsOf(told))
  const used = (job && usedFor[job]) ?? []
  // A job without listed parts ends here too, and workAndParts then tries the work told before.
  if (!used.length || !records.sees('spareParts')) return undefined
  return {
    kind: 'figure',
    answer: async () => {
      const parts = await Promise.all(
        used.map(async (part) => {
          // Each part gets a short question of its own, in place of the rider's. An oil change
          // asks "enough oil" and "enough oil filter", and Promise.all keeps the answers in that
          // order.
          const text = `enough ${part}`
          return inStock(records, formatter, { ...question, id, text, message: text, scope })
        }),
      )
      return {
        head: parts.map(({ head }) => head).join(' '),
        facts: parts.flatMap(({ facts = [] }) => facts),
        isOfAll: true,
      }
    },
  }
}

/**
 * Anchored at both ends, so the whole message must be this question. "Do i have the parts for it"
 * fits, while "for tomorrow" at the end does not.
 */
const partsForThat = anyOf([
  '^(and |so )?(do|have) (i|we) (\\w+ ){0,4}(parts?|spares?|bits|stuff|everything|it all)( (for (it|that|this|them|all that)|here|there|in stock))*$',
  '^(und )?(hab|habe|hob|haben) (ich|i|wir) (\\w+ ){0,4}(teile|ersatzteile|alles)( (dafur|dazu|da|hier|daheim|auf lager))*$',
  '^(a |i )?(czy )?(mam|mamy) (\\w+ ){0,4}(czesci|wszystko)( (do tego|na to|na miejscu|na polce|w zapasie))*$',
  '^(y )?(tengo|tenemos|hay) (\\w+ ){0,4}(piezas|recambios|repuestos|todo)( (para (eso|ello|esto)|en casa|aqui))*$',
])
/**
 * Only after one of these questions can "it" mean the work ahead.
 */
const ofWorkAhead = ['work_due', 'oil_due', 'bike_check']

/** "What needs doing before the next race?", "do I have the parts for it?" */
function partsForWorkTold(talk: Talk, id: string): Reply | undefined {
  const { records, formatter, question, before, scope } = talk
  const isAsked = partsForThat.test(plain(question.text).trim()) && records.sees('spareParts')
  // The conversation is consulted only once the wording and the access to spare parts are settled.
  const told = isAsked ? askedBefore(talk, before) : undefined
  if (!told || !ofWorkAhead.includes(told.label)) return undefined
  return {
    kind: 'figure',
    goesOn: true,
    answer: async () => {
      const { type } = workAhead(records, formatter, id)
      // Without a type, or with one that has no listed parts, this is empty and the head consists
      // of the parts to order alone.
      const parts = await Promise.all(
        ((type && usedFor[type]) ?? []).map(async (text) =>
          inStock(records, formatter, { ...question, id, text, message: text, scope }),
        ),
      )
      const short = partsToOrder(records, formatter, id)
      // The spread keeps the facts of the parts to order, and only the head is replaced. Of the
      // stock answers nothing but their heads is used.
      return { ...short, head: [...parts, short].map(({ head }) => head).join(' ') }
    },
  }
}

export function workAndParts(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, read, scope } = talk
  const id = scope.related.motorcycle
  if (category !== 'motorcycle' || !id || !records.sees('maintenance')) return undefined
  // Both take the message as a whole, so they come before it is cut in two.
  const forJob = partsForJob(talk, id) ?? partsForWorkTold(talk, id)
  if (forJob) return forJob
  // Each joint is tried in turn as the one place to cut. The work is all the text before it and
  // the shelf all the text after it, other joints included.
  for (const { index, 0: between } of [...question.text.matchAll(joint)].slice(0, mostJoints)) {
    const [work, shelf] = [
      question.text.slice(0, index),
      question.text.slice(index + between.length),
    ]
    if (!onShelf.test(plain(shelf))) continue
    const said = topicsOf(read(work))
    const ofBike = { ...question, id, scope: { ...scope, id } }
    const kinds = partKindsIn(work)
    // A named part with both "when" and "last" asks when it was last fitted, so the answer pairs
    // that with its stock.
    if (kinds.length && said.has('when') && said.has('last'))
      return {
        kind: 'figure',
        answer: async () => {
          // Only the left half is passed on, so the words about the shelf can't sway either
          // lookup.
          const asked = { ...ofBike, text: work, message: work }
          const fitted = await lastFitting(records, formatter, asked)
          return joined([{ head: fitted.head }, await inStock(records, formatter, asked)])
        },
      }
    const isOfNext = said.has('next') || said.has('due')
    // The other case needs the next service and no named part. Anything else moves on to the next
    // joint.
    if (kinds.length || !isOfNext || !said.has('service')) continue
    return {
      kind: 'figure',
      answer: async () => {
        const { text: next, type } = workAhead(records, formatter, id)
        const used = (type && usedFor[type]) ?? []
        const parts = await Promise.all(
          used.map(async (text) => inStock(records, formatter, { ...ofBike, text, message: text })),
        )
        // With no parts listed, the joined heads are an empty string, and `||` puts the sentence
        // about unrecorded parts in its place.
        const ofParts = parts.map(({ head }) => head).join(' ') || formatter.say(unlisted)
        return joined([{ head: next }, { head: ofParts }])
      },
    }
  }
  return undefined
}
