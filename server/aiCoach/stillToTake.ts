/** "What must we take that we haven't got yet?": what isn't ticked off comes first. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { leftOnList } from './answers/eventPreparation'
import { eventTexts } from './answers/eventTexts'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { isOver, scopeOf } from './questions/scope'
import { looksBack } from './questions/winterWork'
import type { RiderRecords } from './riderRecords'

/**
 * Answers what still has to be packed for the event of the page. A question must ask about taking
 * something and about not having it yet, without naming things that have lists of their own or
 * looking back. It then goes to the event's own preparation, except for a past event without a
 * list, where the usual checklist is told. In that case the open items make the head and the
 * ticked ones a fact below it.
 */
const texts = {
  left: {
    en: '{items}. That is still open on your usual list.',
    pl: '{items}. Tyle zostało na Twojej stałej liście.',
    de: '{items}. Das ist auf deiner üblichen Liste noch offen.',
    es: '{items}. Es lo pendiente en tu lista habitual.',
  },
  none: {
    en: 'Nothing: all on your usual list is ticked off.',
    pl: 'Nic: na Twojej stałej liście wszystko jest odhaczone.',
    de: 'Nichts: Auf deiner üblichen Liste ist alles abgehakt.',
    es: 'Nada: en tu lista habitual está todo marcado.',
  },
} satisfies Record<string, Texts>

/**
 * One pattern for each language, without accents, since they are tested on text that went through
 * plain. The asking word has to come before the verb, as in "what must we take".
 */
const taking = anyOf([
  'what\\b.*\\b(take|bring|pack|load|need)',
  '(was|wos)\\b.*\\b(mitnehm\\w*|mitbring\\w*|einpack\\w*|pack\\w*|brauch\\w*|mit)',
  '(co|czego)\\b.*\\b(zabra\\w*|wzia\\w*|spakowa\\w*|potrzeb\\w*)',
  '(que|q)\\b.*\\b(llev\\w*|met(er|emos|o)|carg\\w*|necesit\\w*)',
])
/**
 * Up to three words may stand between the negation and its end, so both "haven t got" and "don t
 * have it all packed" match.
 */
const notYet = anyOf([
  '(have ?n ?t|not|don ?t have|without) (\\w+ ){0,3}(yet|got|packed|ready)|still (missing|lack\\w*|need)|missing',
  'noch (\\w+ ){0,2}(nicht|ned|net|kein\\w*|fehl\\w*)|(nicht|ned|net) (\\w+ )?(haben|hab|eingepackt|da)|fehl(t|en)',
  '(jeszcze|wciaz|nadal) nie|nie (mam|mamy|spakowa\\w*|ma)|brak(uje|owalo)?',
  '(aun|todavia) no|no (\\w+ )?(tenemos|tengo|hemos|he)|(nos|me) faltan?',
])
/** Tires and spare parts have lists of their own. */
const ofOthers = anyOf([
  'tires?|tyres?|parts?|spares?|tools?|then',
  '\\w*reifen|\\w*teile?|\\w*werkzeug\\w*|damals',
  'opon\\w*|czesci|narzedzi\\w*|wtedy',
  'gomas?|neumaticos?|recambios?|piezas|repuestos?|herramientas?|entonces',
])

/**
 * Both halves are needed: "what must we take?" alone lacks the "not yet" and isn't answered here.
 */
const asksStillToTake = (text: string) =>
  taking.test(text) && notYet.test(text) && !ofOthers.test(text)

export async function stillToTake(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Promise<Answer | undefined> {
  const text = plain(asked.text)
  const isOfEvent = asked.category === 'event' && records.sees('events')
  if (!isOfEvent || !asksStillToTake(text) || looksBack.test(text)) return undefined
  const isThen = isOver(records.event(asked.id), records.today)
  const usual = records.usualChecklist()
  // The usual list is used only if the event is over, has no list of its own and the usual one has
  // items. In all other cases the question is parsed and answered for the event itself.
  if (!isThen || records.checklistOf(asked.id).length || !usual.length) {
    const parsed = parseQuestion(namesOf(records), asked.text)
    return leftOnList(records, formatter, scopeOf(records, formatter, asked, parsed))
  }
  // whoever packs now packs for the next event
  const { say, list } = formatter
  const namesOfAll = (isDone: boolean) =>
    list(usual.filter(({ isChecked }) => isChecked === isDone).map(({ name }) => name))
  // With a tent ticked off and a stand still open, left names the stand and done the tent. If
  // nothing is left, the head says that all is ticked off.
  const [left, done] = [namesOfAll(false), namesOfAll(true)]
  return {
    head: left ? say(texts.left, { items: left }) : say(texts.none),
    facts: [done && say(eventTexts.packed, { items: done })],
    isOfAll: true,
  }
}
