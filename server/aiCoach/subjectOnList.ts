/** "What's left on the list?", "and the tire stuff, is that done?": all items of one subject, ticked off or not. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { eventTexts } from './answers/eventTexts'
import type { Formatter } from './formatter'
import { gearIn } from './itemOnList'
import { anyOf } from './questions/askingHow'
import { isOver } from './questions/scope'
import type { RiderRecords } from './riderRecords'

const texts = {
  open: {
    en: 'Still open: {items}.',
    pl: 'Zostało: {items}.',
    de: 'Noch offen: {items}.',
    es: 'Pendiente: {items}.',
  },
  ticked: {
    en: 'Ticked off: {items}.',
    pl: 'Odhaczone: {items}.',
    de: 'Abgehakt: {items}.',
    es: 'Marcado: {items}.',
  },
} satisfies Record<string, Texts>

/** Subjects that several items of a list belong to, whatever language they are written in. */
const tires = anyOf([
  'tires?|tyres?|rubber|slicks',
  '\\w*reifen\\w*|gummis?',
  'opon\\w*|gum\\w*',
  'neumatic\\w*|gomas?|cubiertas|ruedas',
])
const forTires = anyOf([
  'pressures?|warmers?',
  '\\w*druck|heizdecken',
  'cisnieni\\w*|koc\\w*',
  'presion\\w*|calentador\\w*',
])
const brakes = anyOf([
  'brakes?|pads?',
  '\\w*brems\\w*|belage?',
  'hamulc\\w*|klock\\w*',
  'frenos?|pastillas',
])
const subjects = [
  { said: tires, items: [tires, forTires] },
  { said: brakes, items: [brakes] },
]

/** Only these may stand beside the subject. */
const besideSubject = anyOf([
  'and|so|what|about|is|are|s|the|my|that|it|all|stuff|things?|bits?|for|with|on|list|checklist|done|sorted|finished|ticked|off|packed|already|yet|then',
  'und|was|ist|sind|is|mit|die|der|das|den|dem|meine?n?|sachen?|zeug|auf|liste|checkliste|erledigt|fertig|gemacht|abgehakt|eingepackt|schon|alles|denn',
  'a|i|co|czy|z|te|ten|ta|to|jest|sa|juz|rzeczy|sprawy?|na|liscie|zrobion\\w*|zalatwion\\w*|ogarniet\\w*|odhaczon\\w*|spakowan\\w*|gotowe',
  'y|e|que|hay|lo|los|la|las|el|de|del|con|mis?|esta|estan|eso|ya|cosas?|tema|en|lista|hech[oa]s?|list[oa]s?|marcad[oa]s?|metid[oa]s?',
])
const onList = /\b(check)?list[ea]?\b|\bliscie\b/
const mostWords = 2

/** What is left of a question that asks only whether one subject is done. */
function subjectIn(text: string) {
  const words = text.split(' ').filter((word) => word && !besideSubject.test(word))
  return words.length && words.length <= mostWords ? words.join(' ') : ''
}

/** Returns whether an item belongs to the subject; undefined if no list has such a subject. */
function belongsTo(subject: string) {
  const several = subjects.find(({ said }) => subject.split(' ').every((word) => said.test(word)))
  if (several) return (name: string) => several.items.some((one) => one.test(plain(name)))
  const kinds = gearIn(subject)
  return kinds.length
    ? (name: string) => gearIn(name).some((kind) => kinds.includes(kind))
    : undefined
}

/** The answer to such a question, after one about the list or with the list in its own words. */
export function subjectOnList(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
  lastAnswer = '',
): Answer | undefined {
  if (category !== 'event' || !records.sees('events')) return undefined
  const said = plain(text)
  const isOfSubject = belongsTo(subjectIn(said))
  if (!isOfSubject) return undefined
  const own = records.checklistOf(id)
  // what is ticked off today tells nothing of an event that is over
  if (!own.length && isOver(records.event(id), records.today)) return undefined
  const items = own.length ? own : records.usualChecklist()
  const told = plain(lastAnswer)
  // an answer about the list names all of it
  const isTold = items.every(({ name }) => told.includes(plain(name)))
  const meant = isTold || onList.test(said) ? items.filter(({ name }) => isOfSubject(name)) : []
  const [only, ...others] = meant
  if (only && !others.length) {
    const text = only.isChecked ? eventTexts.isPacked : eventTexts.isOpen
    return { head: formatter.say(text, { item: only.name }), isOfAll: true }
  }
  const sum = (text: Texts, isDone: boolean) => {
    const names = meant.filter(({ isChecked }) => isChecked === isDone).map(({ name }) => name)
    return names.length ? formatter.say(text, { items: formatter.list(names) }) : ''
  }
  const head = [sum(texts.open, false), sum(texts.ticked, true)].filter(Boolean).join(' ')
  return head ? { head, isOfAll: true } : undefined
}
