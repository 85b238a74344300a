/** "Last year someone went down in turn 3, what's my best time?": neither that year nor that corner belongs to the question. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { clausesOf, startsAsking } from './parsedQuestion'
import { type Topic, topicsIn } from './topics'

/**
 * Kept by language, so that verbs are paired only with people of the same language. Spelt without
 * accents, they need a text that went through plain().
 */
const crashed = {
  en: '(?:crashed|fell|binned|went down|went off|came off|wiped out|lowsided|highsided|stacked)',
  de: '(?:gesturzt|hingelegt|hingeflogen|abgeflogen|geflogen|hingefallen|gecrasht|zerlegt|geschmissen)',
  pl: '(?:(?:wy|prze)wrocil|wywalil|upadl|wylecial|wyglebil|glebnal|glebil|rozbil)\\w*',
  es: '(?:se (?:cayo|fue al suelo|estrello|estampo|pego)|se ha caido)',
}
const people = {
  en: '(?:some(?:one|body)|(?:some|a|one|this|another) (?:guy|bloke|dude|lad|rider|mate|friend)|my (?:mate|friend|buddy|brother|cousin|team ?mate))',
  de: '(?:einer|jemand|einen|wer|(?:ein|mein) (?:kollege|freund|kumpel|fahrer|typ|bruder|spezl))',
  pl: '(?:ktos|jeden|(?:jakis|jeden|moj) (?:gosc|koles|typ|kolega|kumpel|znajomy|brat))',
  es: '(?:uno|alguien|(?:un|mi) (?:amigo|colega|tio|chico|piloto|companero|hermano|primo))',
}
/** What crashes on a desk. */
const devices = anyOf([
  '(?:excel|app|phone|laptop|computer|pc|tablet|website|browser|drone|printer)(?: \\w+){0,4} (?:crashed|died|froze|packed up)',
  '(?:excel|app|handy|laptop|rechner|computer|pc|tablet|seite|browser|drohne|drucker)(?: \\w+){0,5} (?:abgesturzt|abgeschmiert|gecrasht|eingefroren|abgekackt)',
  '(?:excel|aplikacja|apka|telefon|laptop|komputer|komp|tablet|strona|program|dron|drukarka)(?: \\w+){0,4} (?:(?:wy|prze)wrocil|wywalil|padl|zawiesil|wysypal|zdechl)\\w*',
  '(?:excel|app|aplicacion|movil|portatil|ordenador|pc|tablet|pagina|web|dron|impresora)(?: \\w+){0,4} (?:cayo|caido|colgado|colgo|petado|peto|muerto)|se me (?:ha )?(?:cayo|caido|colgado|colgo) (?:el|la) (?:excel|app|movil|ordenador|web)',
])
/**
 * German puts the verb last, so up to seven words may lie between: "einer ist letztes jahr in
 * kurve 3 gesturzt" has six.
 */
const between = '(?: \\w+){0,7} '

/**
 * Polish and Spanish also have the verb first, as in "se cayo un amigo", so both orders are tried
 * there.
 */
const othersCrashed = anyOf([
  `${people.en}(?: \\w+){0,3} ${crashed.en}`,
  `${people.de}${between}${crashed.de}`,
  `${people.pl}${between}${crashed.pl}`,
  `${crashed.pl}${between}${people.pl}`,
  `${people.es}(?: \\w+){0,3} ${crashed.es}`,
  `${crashed.es}(?: \\w+){0,5} ${people.es}`,
])
/**
 * Words in the question that point back to the crash. Without the clause before it, "how fast was
 * he there" would lose its meaning.
 */
const goesOnAboutIt = anyOf([
  'there|him|he|she|they|that(?: (?:corner|turn|lap|day|year))?',
  'dort|da|ihm|damals|an dem tag',
  'tam|jego|wtedy|tego dnia',
  'alli|ahi|ella|entonces|ese dia',
])
const ofCrash: Topic[] = ['crash', 'corner']

/** Leaves out how another rider crashed, unless the question is about that. */
export function withoutCrashOfOthers(text: string) {
  // The last clause is taken for the question and is never removed. Of those before it, one that
  // ends in a question mark stays, and one that tells of a crash goes. Clauses must be exact
  // pieces of the text, or replace() finds nothing. Taking out "Last year someone went down in
  // turn 3" leaves ", what's my best time?", so the punctuation at the start is removed last.
  const clauses = clausesOf(text)
  const asked = clauses.at(-1) ?? ''
  const said = topicsIn(asked)
  if (!startsAsking(asked) || ofCrash.some((topic) => said.has(topic))) return text
  if (goesOnAboutIt.test(plain(asked))) return text
  return clauses
    .slice(0, -1)
    .filter((one) => !text.includes(`${one.trim()}?`))
    .filter((one) => othersCrashed.test(plain(one)) || devices.test(plain(one)))
    .reduce((left, one) => left.replace(one, ''), text)
    .replace(/^[\s,.;:!–-]+/, '')
}
