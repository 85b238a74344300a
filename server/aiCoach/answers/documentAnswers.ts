import { type Document, type DocumentType, documentTypes } from '@/contract/documents'
import { plain } from '../../lib/plainText'
import type { Formatter } from '../formatter'
import { type Nuance, nuancesIn } from '../questions/topics'
import type { Answer } from '../answer'
import { anyOf } from '../questions/askingHow'
import type { Answering, Asked } from './answerParts'
import { documentTexts as texts } from './documentTexts'
import type { FigureAnswering } from './figureAnswers'
import { garageTexts } from './garageTexts'
import { bikeName } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import type { Scope } from '../questions/scope'

const namesOfType = {
  LICENSE: 'licence',
  INSURANCE: 'insurance',
  REGISTRATION: 'registration',
} satisfies Record<DocumentType, Nuance>

/** Shorter words of a title say too little: "for", "the", "2027". */
const leastLetters = 5

/** Whether a question names a document: "the sheet for the noise test" means "Noise test, R6". */
function isNamed({ title }: Document, text: string) {
  const said = plain(text).split(' ')
  return plain(title)
    .split(' ')
    .some((word) => word.length >= leastLetters && said.includes(word))
}

/** Whether a title names another motorcycle than the one that a question is about. */
function isOfOtherBike(records: RiderRecords, { title }: Document, scope?: Scope) {
  const id = scope?.category === 'motorcycle' ? scope.related.motorcycle : undefined
  const said = plain(title)
  const named = records
    .motorcycles()
    .filter((bike) => [bikeName(bike), bike.bikeModel].some((name) => said.includes(plain(name))))
  return !!id && named.length > 0 && named.every((bike) => bike.id !== id)
}

/** A note that says until when a document is valid: "Valid until May", "31.12.2027" */
const tellsExpiry = (note: string) =>
  nuancesIn(note).has('validity') || /\b(19|20)\d\d\b|\b\d{1,2}[./-]\d{1,2}\b/.test(note)

const titleOf = ({ title, dateAdded }: Document, { say, day }: Formatter) =>
  dateAdded ? say(texts.document, { title, day: day(dateAdded) }) : title

const expiry = anyOf([
  'valid|good (for|until|till|through)|expir\\w*|(run|runs) out|until when|still good',
  'gilt|gultig\\w*|bis wann|(lauft|geht) (\\w+ ){0,4}(ab|aus)',
  'wazn\\w*|do kiedy|(s?konczy|wygas)\\w*',
  '(vale|sirve) (para|hasta|todavia|aun)|(todavia|aun) (me )?(vale|sirve)|valid[oa]|caduc\\w*|venc\\w*|hasta (cuando|que)',
])

/** "When does my insurance run out?" */
export const asksExpiry = (text: string) =>
  nuancesIn(text).has('validity') || expiry.test(plain(text))

/** Whether the rider's licence, insurance or registration is there, and until when it is valid. */
export const documentsKept: Answering = (records, formatter, asked) =>
  documentsMeant(records, formatter, { ...asked, isForExpiry: asksExpiry(asked.text) })

/** The same after a question that says whether their validity is asked. */
export function documentsMeant(
  records: RiderRecords,
  formatter: Formatter,
  { text, scope, isForExpiry }: Pick<Asked, 'text' | 'scope'> & { isForExpiry: boolean },
): Answer {
  const { say, list } = formatter
  if (!records.sees('documents')) return { head: say(garageTexts.closed) }
  const documents = records.documents()
  if (!documents.length) return { head: say(texts.none) }
  const nuances = nuancesIn(text)
  const isOther = nuances.has('otherPaper') && !nuances.has('racingLicence')
  const kinds = documentTypes.filter((type) => !isOther && nuances.has(namesOfType[type]))
  const named = documents
    .filter((one) => kinds.includes(one.type) || isNamed(one, text))
    .filter((one) => !isOfOtherBike(records, one, scope))
  const namesOf = (some: Document[]) => list(some.map((one) => titleOf(one, formatter)))
  const all = say(texts.all, { count: documents.length, documents: namesOf(documents) })
  const missing = kinds.filter((kind) => !named.some(({ type }) => type === kind))
  const absent =
    missing.length > 0 &&
    say(texts.missing, { kinds: list(missing.map((kind) => say(texts[kind]))) })
  if (!named.length && (isOther || absent))
    return { head: absent || say(texts.notFound), facts: [all] }
  const meant = named.length ? named : documents
  const notesOf = (some: Document[]) =>
    some.flatMap(({ title, notes: note }) => (note ? say(texts.note, { title, note }) : []))
  const notes = notesOf(meant)
  const dated = meant.filter(({ notes: note }) => tellsExpiry(note ?? ''))
  // "will my licence do for next season?"
  if (isForExpiry || (scope?.coming && dated.length)) {
    const [expiry, ...others] = notesOf(dated)
    return {
      head: expiry ?? say(texts.noExpiry, { documents: list(meant.map(({ title }) => title)) }),
      facts: [...others, ...notesOf(meant.filter((one) => !dated.includes(one))), absent],
      next: expiry ? undefined : say(texts.look),
      // "is it still valid in January?" is told by the note
      isOfAll: true,
    }
  }
  return {
    head: named.length ? say(texts.found, { documents: namesOf(named) }) : all,
    facts: [absent, ...notes],
  }
}

/** "What does it cost to renew my licence?" */
export const renewalCost: FigureAnswering = (_, { say }) => ({ head: say(texts.noRenewalCost) })
