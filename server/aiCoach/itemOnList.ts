/** "Did I tick off the safety wire?": one item of an event's checklist, or that the list has none of that name. */

import type { EventChecklistItem } from '@/contract/events'
import { plain } from '../lib/plainText'
import type { Texts } from '../lib/language'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { asPlanned } from './answers/eventAsked'
import { eventTexts } from './answers/eventTexts'
import { eventText } from './answers/recordNames'
import type { Formatter } from './formatter'
import { isOver } from './questions/scope'
import { thingsAskedOnList } from './questions/thingsOnList'
import type { RiderRecords } from './riderRecords'

/** The list may have it in another language. */
const notOnList: Texts = {
  en: '{event}: nothing on your checklist is called “{item}”.',
  pl: '{event}: na Twojej liście nie ma pozycji o nazwie „{item}”.',
  de: '{event}: „{item}“ steht unter diesem Namen nicht auf deiner Checkliste.',
  es: '{event}: en tu lista no hay nada que se llame «{item}».',
}

/**
 * Takes over when two or more names are missing, so that the answer has one sentence with all of
 * them in {items}; a single missing name gets notOnList.
 */
const noneOnList: Texts = {
  en: '{event}: none of these is on your checklist by that name: {items}.',
  pl: '{event}: żadnej z tych rzeczy nie ma pod tą nazwą na Twojej liście: {items}.',
  de: '{event}: Nichts davon steht unter diesem Namen auf deiner Checkliste: {items}.',
  es: '{event}: nada de esto está con ese nombre en tu lista: {items}.',
}

/** What most riders take along, by all its names. */
const gear = [
  '(tire|tyre)s? ?warmers?|warmers|\\w*reifenwarmer|heizdecken|koc\\w* (grzewcz\\w*|na opony)|koce|calentador\\w*',
  'helmets?|helm|kask\\w*|casco',
  'gloves?|handschuh\\w*|rekawic\\w*|guantes',
  'boots?|stiefel|but(y|ow)|botas',
  'leathers?|suit|lederkombi|kombi|kombinezon\\w*|mono',
  'fuel|petrol|gas|benzin|sprit|paliw\\w*|benzyn\\w*|gasolina',
  'tools?|werkzeug\\w*|narzedzi\\w*|herramient\\w*',
  'licen[cs]es?|lizenz\\w*|licencj\\w*|licencia',
  'stands?|(montage)?stander|stojak\\w*|caballete\\w*',
  'ear ?plugs?|ohrstopsel|zatycz\\w*|tapones',
  'water|wasser|wod[aey]|agua',
  '(fire )?extinguishers?|\\w*loscher|gasnic\\w*|extintor(es)?',
  'first aid|aid kit|verband\\w*|erste hilfe|apteczk\\w*|botiquin',
].map((names) => new RegExp(`^(${names})$`))

/** The kinds of gear that a name tells, by any one or two of its words. */
export function gearIn(name: string) {
  // The patterns in gear are written in lower case and without accents, so a name has to go
  // through plain before it can match.
  const words = plain(name).split(' ')
  // Each pattern must match a whole phrase, so a kind with a name of two words needs the pairs of
  // neighbours: “first aid kit” gives “first aid” and “aid kit” beside its single words. The last
  // word is paired with nothing and keeps a trailing space, which fits no pattern.
  const phrases = [...words, ...words.map((word, at) => `${word} ${words[at + 1] ?? ''}`)]
  // The result holds the very RegExp objects of gear, which is why isNamed can compare kinds with
  // includes.
  return gear.filter((kind) => phrases.some((phrase) => kind.test(phrase)))
}

/**
 * Up to three small words before the item are swallowed here. Otherwise “the” would count as a
 * word of the name, and isNamed would look for it in the checklist.
 */
const article =
  '(?:(?:the|my|our|that|some|die|der|das|den|dem|mein\\w*|an?|eine?n?|d|ten|ta|te|to|moj\\w*|swoj\\w*|el|la|los|las|lo|mis?|un|una) ){0,3}'
const list = '(?:(?:check|pack)?list\\w*|liscie|liste|lischt\\w*|lista)'
const onList = `(?:(?:on|from|in|off|auf|von|in|na|z|en|de) (?:\\w+ )?(?:packing )?${list})`
/**
 * One to four words, taken lazily, so that the words of the aside stay out of the name. In “did i
 * tick off the safety wire already” the item grows from “safety” to “safety wire”, and then
 * “already” fits the aside and the end is reached.
 */
const item = '(?<item>\\w+(?: \\w+){0,3}?)'
const aside = `(?: (?:thing|things|stuff|already|yet|or not|schon|juz|ya|${onList})){0,3}`

/** What was asked for stands between the words that ask. */
const ways = [
  `(?:did|have|has) (?:i|we) (?:already |ever )?(?:tick|check|cross)(?:ed)? off ${article}${item}${aside}`,
  `(?:did|have|has) (?:i|we) (?:already |ever )?(?:tick|check|cross)(?:ed)? ${article}${item}(?: thing| stuff)? off${aside}`,
  `(?:is|are|was|were|have i got|did i put) ${article}${item}(?: thing| stuff)? (?:ticked off|${onList})${aside}`,
  `(?:hab|habe|hob|hamma|haben) (?:ich|i|wir) (?:schon )?${article}${item} (?:schon )?(?:${onList} )?(?:schon )?abg(?:e)?hak\\w*${aside}`,
  `(?:steht|stehen|ist|is|sind|san) ${article}${item} (?:schon )?(?:abg(?:e)?hak\\w*|${onList})${aside}`,
  `(?:czy )?(?:juz )?(?:odhaczyl|odfajkowal)[ea]m (?:juz )?${article}${item}${aside}`,
  `(?:czy )?(?:jest|sa|mam|mialam|mialem) ${article}${item} ${onList}${aside}`,
  `(?:ya )?(?:marque|tache|he marcado|he tachado) ${article}${item}${aside}`,
  `(?:ya )?(?:esta|estan|estaba|tengo|tenia|puse) ${article}${item} ${onList}${aside}`,
  `(?:did|have) (?:i|we) (?:pack(?:ed)?|load(?:ed)?|bring|brought) ${article}${item}${aside}`,
  `(?:czy )?(?:spakowal|zapakowal|zabral)[ea]m (?:juz )?${article}${item}${aside}`,
  `(?:he (?:metido|cogido|guardado)|meti|cogi) ${article}${item}${aside}`,
  `^${article}${item} (?:(?:is|are|ist|sind|jest|sa|esta|estan) )?(?:packed|ticked off|in the van|(?:ein)?gepackt|abg(?:e)?hakt|spakowan\\w*|zabran\\w*|odhaczon\\w*|metid\\w+|guardad\\w+|marcad\\w+)${aside}`,
].map((way) => new RegExp(`\\b${way}$`))

/** These name no single item. */
const noItem =
  /\b(not|owt|nowt|havent|isnt|nicht|ned|net|nie|no|everything|all|anything|something|nothing|it|them|that|this|what|much|any|alles|was|ois|etwas|nichts|es|noch|offen|wszystko|cos|nic|to|co|jeszcze|wtedy|todo|algo|nada|eso|esto|que|pendiente|left|open|still|missing|done|already|yet|today|schon|heute?|juz|dzis\w*|ya|hoy|trip|event|ausflug|wyjazd\w*|viaje|salida)\b/

/** "What did I not tick off from the list?" names no item either. */
const listItself = new RegExp(
  `^(?:\\w+ ){0,2}${list}(?: (?:do|for|to|zum|fur|para) (?:\\w+ )?\\w+)?$`,
)

/** The name as the rider typed it. */
function asTyped(text: string, name: string) {
  // Splitting the raw text at all but letters and digits keeps capitals and accents in the words.
  const words = text.split(/[^\p{L}\p{N}]+/u).filter(Boolean)
  const count = name.split(' ').length
  const at = words.findIndex((_, one) => plain(words.slice(one, one + count).join(' ')) === name)
  return at < 0 ? name : words.slice(at, at + count).join(' ')
}

const shortest = 3
/**
 * Cutting a word to its first letters forgives endings: “helmets” becomes “helme”, which begins
 * “helmet”.
 */
const mostLetters = 5

/** "The gloves" are "Helmet and gloves", and a "Reifenwärmer" is among the "Tire warmers". */
function isNamed({ name }: Pick<EventChecklistItem, 'name'>, said: string) {
  const words = said.split(' ').filter((word) => word.length >= shortest)
  const own = plain(name).split(' ')
  const kinds = gearIn(said)
  const ofItem = gearIn(name)
  // Either each longer word of the question begins some word of the item, or the item covers each
  // kind of gear that was said. The item may hold more than was asked, but not less: “helmet and
  // gloves” does not match an item “Helmet”. Both length checks matter, since every is true for an
  // empty list and would match all items.
  return (
    (words.length > 0 &&
      words.every((word) => own.some((one) => one.startsWith(word.slice(0, mostLetters))))) ||
    (kinds.length > 0 && kinds.every((kind) => ofItem.includes(kind)))
  )
}

/** The answer to a question about a single item; undefined for all others. */
export function itemOnList(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
): Answer | undefined {
  if (category !== 'event' || !records.sees('events')) return undefined
  const asked = plain(text)
  const several = thingsAskedOnList(asked)
  // "gloves packed? helmet?"
  const [first = '', ...more] = text.split(/[?!]+/).map(plain).filter(Boolean)
  // Later parts count as further items only if each has at most two words and tells a kind of
  // gear. “gloves packed? helmet?” then gives “gloves” by the last of the ways and “helmet” from
  // the rest. If one part fails this, the whole message is read as one question.
  const isListed = more.every((name) => name.split(' ').length < 3 && gearIn(name).length > 0)
  const [whole, others] = isListed ? [first, more] : [asked, []]
  // The first pattern that fits decides, in the order of ways.
  const single = ways.flatMap((way) => way.exec(whole)?.groups?.item ?? []).at(0)
  const isNone = !single || noItem.test(single) || listItself.test(single)
  const names = several.length || isNone ? several : [single, ...others]
  if (!names.length) return undefined
  const { say, list: listed } = formatter
  const shown = records.event(id)
  const own = records.checklistOf(id)
  // what is ticked off today tells nothing of an event that is over
  if (!own.length && isOver(shown, records.today)) return undefined
  // An event without a checklist of its own is answered from the usual one; the sentence on open
  // items differs for that case.
  const items = own.length ? own : records.usualChecklist()
  const event = eventText(asPlanned(records, shown), formatter)
  // Goes through the items, not the names, so an item that two names fit is told once, and one
  // name may bring up several items.
  const found = items.filter((one) => names.some((name) => isNamed(one, name)))
  const missing = names
    .filter((name) => !items.some((one) => isNamed(one, name)))
    .map((name) => asTyped(text, name))
  // Works on the whole list, not only on what was asked: the head answers for the items named, and
  // the facts add what else is open or packed.
  const namesOf = (isDone: boolean) =>
    listed(items.filter(({ isChecked }) => isChecked === isDone).map((one) => one.name))
  const [open, done] = [namesOf(false), namesOf(true)]
  return items.length
    ? {
        head: [
          ...found.map((one) =>
            say(one.isChecked ? eventTexts.isPacked : eventTexts.isOpen, { item: one.name }),
          ),
          ...(missing.length > 1
            ? [say(noneOnList, { event, items: listed(missing) })]
            : missing.map((item) => say(notOnList, { event, item }))),
        ].join(' '),
        facts: [
          open && say(own.length ? eventTexts.open : eventTexts.usualOpen, { items: open }),
          done && say(eventTexts.packed, { items: done }),
        ],
      }
    : undefined
}
