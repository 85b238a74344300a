/** "My missus says I'm slower than last summer, is she right?" asks whether the rider is slower. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { partsOf, read } from './topics'

const somebody = String.raw`(?:\p{L}+[ ,]+){0,6}?`
const says = [
  String.raw`(?:says|said|reckons|thinks|claims|swears|keeps saying|is saying|tells me|told me|laughs)(?: that)?`,
  String.raw`(?:sagt|meint|behauptet|glaubt|findet|sogt|moant|lacht)[ ,]*(?:dass )?`,
  String.raw`(?:m[oó]wi|twierdzi|uwa[zż]a|s[aą]dzi|gada|[sś]mieje si[eę]|si[eę] [sś]mieje)[ ,]*(?:[zż]e )?`,
  String.raw`(?:me )?(?:dice|cree|piensa|jura|asegura|insiste en|se r[ií]e de)(?: (?:que|q))?`,
].join('|')
const isSo = [
  String.raw`(?:is|was) (?:he|she|that|it) (?:right|true|so|correct|wrong)|(?:are|were) they (?:right|wrong)|is (?:he|she) (?:talking rubbish|having me on)|true|right|(?:the )?facts please|what do the (?:numbers|times) say`,
  String.raw`stimmts?(?: (?:das|des|es|dat))?|(?:hat|hod) (?:er|sie|a|s) (?:da )?(?:recht|unrecht)|(?:ist|is) (?:das|des) (?:so|wahr)|haben sie recht|was sagen die (?:zahlen|zeiten)`,
  String.raw`(?:czy )?(?:to )?prawda|(?:czy )?(?:on |ona )?ma racj[eę]|(?:czy )?maj[aą] racj[eę]|(?:czy )?(?:to )?tak jest|co m[oó]wi[aą] (?:liczby|czasy)`,
  String.raw`(?:tiene|lleva) raz[oó]n(?: \p{L}+){0,2}|(?:es )?(?:verdad|cierto)|es as[ií]|tienen raz[oó]n|qu[eé] dicen los (?:n[uú]meros|tiempos)`,
].join('|')

const opinion = new RegExp(
  String.raw`^(?<before>.*?(?:[.!?,;:]\s+|^))${somebody}(?:${says})\s+(?<claim>[^.!?]+?)[\s,.;:!?–-]+(?:(?:and|und|i|a|y|so|now|jetzt|no|pues) )?(?:${isSo})(?: (?:really|actually|wirklich|denn|eigentlich|naprawd[eę]|en serio|de verdad))?[\s.!?]*$`,
  'isu',
)

const ofPace = anyOf([
  '(quick|fast|slow|bett|worse)\\w*|improv\\w*',
  'schneller|langsamer|besser|schlechter|verbesser\\w*',
  'szybci?ej|szybsz\\w+|wolniej\\w*|lepi?ej|lepsz\\w+|gorz?ej|gorsz\\w+|popraw\\w*|przyspiesz\\w*|zwolni\\w*',
  'mas (rapid[oa]|lent[oa])|mejor\\w*|peor|empeor\\w*',
])
const ofRider = anyOf([
  'i|im|ive|my|me',
  'ich|i|mein\\w*|mich|mir',
  '(jestem|jezdze|mam|moj\\w*|stoje|\\w+l[ae]m)',
  '(soy|voy|estoy|ando|fui|era|iba|ruedo|rodaba|mi|mis|he)',
])

/** Nobody is exactly as slow as then, so that the question is whether he was slower. */
const asSlow: [said: RegExp, than: string][] = [
  [/(?:just |still )*as slow as/iu, 'slower than'],
  [/(?:genau ?so|immer noch so|so) langsam wie/iu, 'langsamer als'],
  [/(?:tak samo|r[oó]wnie|tak) wolno jak/iu, 'wolniej niż'],
  [/(?:igual de|tan) lent[oa] (?:que|como)/iu, 'más lento que'],
]

/** "Dad's asking if I'm better here than in Poland" */
const askedIf =
  /^.*(?<!\p{L})(?:asks?|asking|asked|wants? to know|wonders?|wondering) (?:if|whether) i(?: a|['’ ]?)m(?!\p{L})/iu

/** "I'm not getting quicker": what he denies, up to the word for the pace. */
const denied = new RegExp(
  String.raw`\b(?:not|never|t|nicht|nie|niemals|net|ned|no|nunca) (?:\w+ ){0,4}(?:${ofPace.source})`,
)
const denial =
  /(?<=(?<!\p{L})(?:is|was|has|have|did|do|does|are|were|am))n['’ ]?t(?!\p{L})|(?<!\p{L})(?:not|never|nicht|niemals|nie|net|ned|nunca|no)(?!\p{L})/iu

/** What somebody says of the rider's own pace: whoever is right about a noise can't be told by lap times. */
function claimIn(text: string) {
  const { before = '', claim = '' } = opinion.exec(text)?.groups ?? {}
  const said = plain(claim)
  if (!ofPace.test(said) || !ofRider.test(said)) return undefined
  const isDenied = denied.test(said)
  return { before, claim: isDenied ? claim.replace(denial, '').trim() : claim, isDenied }
}

/** "She says I'm not getting quicker, is she right?": a "yes" to "am I getting quicker?" is a "no" to that. */
export const deniesPace = (message: string) => !!claimIn(message)?.isDenied

export function withoutOpinion(message: string) {
  const text = message.replace(askedIf, 'am I')
  const { before, claim } = claimIn(text) ?? {}
  if (before === undefined || claim === undefined) return text
  const asked = asSlow
    .reduce((told, [as, than]) => told.replace(as, than), claim)
    .replace(/^\s*i(?: a|['’ ]?)m\b/i, 'am I')
    .replace(/^\s*i(?: wa|['’ ]?)s\b/i, 'was I')
  // "he was here with me in August" tells when
  const isOfTime = read(before).some(({ topics }) => partsOf(topics).includes('time'))
  return `${isOfTime ? `${before.trim()} ` : ''}${asked.trim()}?`
}
