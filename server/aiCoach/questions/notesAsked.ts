/** "I always run wide at T3, what did I scribble down for it?" asks for the notes on T3, and not for advice. */

import { plain } from '../../lib/plainText'
import { cornersIn } from '../answers/sessionFigures'
import { anyOf } from './askingHow'
import { extractNames, type Names } from './namedRecords'
import { namesOnly } from './namesOnly'
import { clausesOf, startsAsking } from './parsedQuestion'
import { topicsIn } from './topics'

const noted = anyOf([
  '(what|anything|something|which|did|have) (\\w+ ){0,4}(wr[io]te|written|scribbled?|scrawled?|jot(ted)?|noted?|put) (\\w+ )?down|(what|did|have) (\\w+ ){0,4}(write|written|scribbled?|scrawled?|jot|jotted|note|noted)|what (are|were|do) my notes|(my|any|which) notes',
  '(was|wos|hab|habe|hob) (\\w+ ){0,7}(notiert|aufge?schriebe?n|hingeschrieben|hingeschmiert|hingekritzelt|gekritzelt|aufnotiert|vermerkt)|(meine|welche) notizen',
  '(co|cos|czy) (\\w+ ){0,5}(zapisa|zanotowa|notowa|naskroba|nabazgra|napisa)l[ea]m|(moje|jakie) notatki',
  '(que|algo) (\\w+ ){0,4}(apunte|anote|escribi|garabatee|apuntado|anotado|escrito|garabateado)|(apunte|anote|escribi) algo|mis (notas|apuntes)',
])

const bike = {
  en: '(?:bike|motorcycle|machine)',
  de: '(?:motorrad|maschine|mopp?ed|bike|kist\\w*(?: n)?)',
  pl: '(?:motocykl|motor|maszyna|moto)',
  es: '(?:moto|maquina)',
}
/** "How did the bike go with that setup?" Only a note may tell. */
export const asksHowBikeWent = anyOf([
  `how (?:did|was|does) (?:the|my) ${bike.en} (?:\\w+ )?(?:go|going|run|running|feel|feeling|handle|handling|behave|behaving)`,
  `wie (?:is|ist|hat)(?: sich)? (?:die|das|mei\\w*) ${bike.de} (?:\\w+ ){0,4}?(?:ge?gangen|gangen|gelaufen|gloffa|gfahren|gefahren|angefuhlt|benommen|verhalten)`,
  `wie (?:lief|ging|fuhr)(?: sich)? (?:die|das|mei\\w*) ${bike.de}`,
  `jak (?:\\w+ )?(?:szedl|szla|jechal\\w*|prowadzi\\w*|spisal\\w*|spisywal\\w*|zachowywal\\w*)(?: sie)?(?: moj\\w*)? ${bike.pl}`,
  `como (?:fue|iba|anduvo|se comporto|se porto|respondio|se sentia) (?:la|mi) ${bike.es}`,
])

/** "What did I moan about?" is only known from the notes. */
const complained = anyOf([
  'what (did|was|had) i (\\w+ )?(moan|complain|whing|whin|bitch|grumbl|grip)\\w*( about)?|what (bothered|annoyed|bugged) me|(wasn t|wasnt|not|un) ?(happy|pleased) (with|about)',
  '(woruber|uber was|was) (hab|habe|hatte|hob) (ich|i) (\\w+ )?(gemeckert|gejammert|geklagt|geschimpft|bemangelt|auszusetzen)|woruber (hab|habe) ich mich (\\w+ )?(beschwert|beklagt|aufgeregt)|was hat mich (\\w+ ){0,3}(gestort|genervt)',
  '(na co|o co|co) (\\w+ ){0,2}(narzeka|marudzi|zrzedzi|skarzy)l[ea]m|co (mi |mnie )?(\\w+ )?(nie pasowalo|nie gralo|przeszkadzalo|wkurzalo)',
  '(de )?(que|q) me (queje|quejaba|he quejado|molesto|molestaba|fastidio)|que (ponia|escribi|anote|apunte) (yo )?(de|del|sobre) (como|la moto)',
])
export const asksComplaint = (text: string) => complained.test(plain(text))

/** Whether a message ends with a question for the rider's notes, whatever it tells before. */
export function asksNotes(text: string) {
  const last = plain(clausesOf(text).at(-1) ?? '')
  return noted.test(last) || complained.test(last)
}

const forNextTime =
  /(?<!\p{L})(for (the )?next time|f[uü]r(s| das)? n[aä]chste?s? ?mal|na (nast[eę]pny|przysz[lł]y|kolejny) raz|pa(ra)? la pr[oó]xima( vez)?)(?!\p{L})/giu

/** "What did I write down after this one?", but not "in the one after this one" */
const afterThis = new RegExp(
  [
    '(?<!(?:one|session|run|stint|race) )after (?:this|that)(?: one| session| run| stint| race)?',
    '(?<!(?:in|bei|von|zu) (?:der|dem) (?:session |turn )?)nach (?:dem|der|dieser|diesem)(?: hier| da| session| turn| rennen)?',
    '(?<!(?:sesji|wyje[zź]dzie|tej) )po (?:tej|tym)(?: sesji| wyje[zź]dzie| wy[sś]cigu)?',
    '(?<!(?:tanda|sesi[oó]n|la|carrera) )despu[eé]s de [eé]sta(?: tanda| sesi[oó]n| carrera)?',
  ]
    .map((way) => `(?<!\\p{L})${way}(?!\\p{L}| \\p{L})`)
    .join('|'),
  'giu',
)

/** "Did I write anything down for next time?" and "after this one?" ask for the notes of this time. */
export const withoutPurpose = (text: string) =>
  asksNotes(text) ? text.replace(forNextTime, '').replace(afterThis, '') : text

/** Writes the corner that was told before into the question for its notes. */
export function spellNotesAsked(known: Names, text: string) {
  const clauses = clausesOf(text)
  const last = clauses.at(-1) ?? ''
  const told = clauses.slice(0, -1)
  const corner = cornersIn(told.join(', ')).at(-1)
  // "where do I brake for T1, I wrote it down?" has asked already
  const isOfCorner =
    corner !== undefined &&
    !told.some(startsAsking) &&
    !cornersIn(last).length &&
    !extractNames(known, text).named.place
  return isOfCorner &&
    asksNotes(last) &&
    namesOnly(topicsIn(last), ['note', 'corner', 'own', 'priced', 'below'])
    ? `${last.trim()} T${corner}`
    : text
}
