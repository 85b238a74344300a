/** Tells sentences that only state something from questions without a question mark. */

import { plain } from '../../lib/plainText'
import { questionsIn } from '../dangers/danger'
import { anyOf } from './askingHow'
import { saysWhatWasMeant } from './corrections'
import type { Names } from './namedRecords'
import { remarkLikelihood } from './intentClassifier'
import { asksIfTrue, clausesOf, hasInterrogative } from './parsedQuestion'
import { read } from './topics'

/** "What a race!" */
const exclaims = anyOf([
  '^(\\w+ )?what an? (?!.*\\b(is|was|did|do|does)\\b)',
  '^(\\w+ )?was fur (ein\\w*|n) (\\w+ )?(tag|rennen|runde|turn|wochenende|start|gaudi|spass)$',
  '^(\\w+ )?co za \\w+( \\w+)?$',
  '^(\\w+ )?que (\\w+ (mas|tan) \\w+|carrera|dia|tanda|finde|fin de semana|salida|pasada|gozada|locura|maravilla|risas?|nervios|gusto|susto|ganas)$',
])

const verbs =
  'is|are|was|were|s|re|has|had|ve|will|ll|got|gave|went|made|feels?|felt|looks?|looked|grips?|runs|rides|beat|smashed|killed|passed|bought|ordered'
const verbsGerman =
  'ist|is|sind|war|waren|hat|hab|habe|haben|hatten?|bin|wird|geht|ging|lauft|lief|fahrt|macht|klebt|liegt|kommt|kam'

/** English and German order the words of a statement otherwise than those of a question. */
const states = anyOf([
  `^(\\w+ )?(i|we|he|she|it|they|this|that|the|my|our|these|those) (\\w+ ){0,3}(${verbs}) \\w+`,
  `^(der|die|das|den|dem|mein\\w*|unser\\w*|diese\\w*|ich|wir|er|sie|es|bei|heute|gestern) (\\w+ ){0,4}(${verbsGerman}) \\w+`,
  'can t wait|kanns? (\\w+ )?(kaum|nicht|ned) (\\w+ )?erwarten|(nie moge|nie moglem) sie doczekac|umieram z|me muero de ganas|no veo la hora',
])

/** "I beat my time or not", "o me quedé con las ganas" */
const asksAtEnd =
  /\b(or (not|what|no)|right|innit|oder( (nicht|net|ned|was|wos))?|gell|czy (nie|co)|o (no|que|me qued\w+ (con las ganas|a las puertas|corto|corta)))$/

/** "The lads were great. Was hat der Tag gekostet" asks, "was war das für ein Tag" doesn't. */
const asksAfterIt =
  /[.!,\n]\s*(?:und )?w[ao]s (?:hat|hab|habe|hob|haben|ist|war|waren|steht|kostet|muss|kommt|brauche?)\s(?!(?:das|des) f[uü]r)/i

const requests =
  /\b(need|show|tell|give|list|brauch\w*|zeig\w*|sag|sags|gib|potrzebuj\w*|pokaz|powiedz|podaj|necesito|muestra\w*|dime|dame|ensena\w*)\b/

/** The least likelihood of a remark for a statement, for a sentence that may be either, and with a word that asks. */
const least = { stated: 0.02, open: 0.1, asking: 0.5 }
/** Fewer words are the short form of a question. */
const fewestWords = 4

/** "The wife will kill me when she sees what the exhaust cost" asks nothing, "oil due" does. */
export function onlyTells(known: Names, text: string) {
  const told = clausesOf(text)
    .filter((clause) => exclaims.test(plain(clause)))
    .reduce((left, clause) => left.replace(clause, ''), text)
  const said = plain(told)
  const kind = states.test(said)
    ? 'stated'
    : hasInterrogative({ words: read(said) })
      ? 'asking'
      : 'open'
  return (
    !text.includes('?') &&
    said.split(' ').length >= fewestWords &&
    !questionsIn(told) &&
    !requests.test(said) &&
    !saysWhatWasMeant(plain(text)) &&
    !asksAtEnd.test(said) &&
    !asksAfterIt.test(text) &&
    !text.split(/[,.;\n]/).some((part) => asksIfTrue.test(part)) &&
    remarkLikelihood(known, text) > least[kind]
  )
}
