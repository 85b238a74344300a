/**
 * Whoever asks for the rider says "my daughter" or "she". The records are hers, so the question is read as if she asked
 * it herself; team mates are called by their names.
 */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { clausesOf, startsAsking } from './parsedQuestion'
import { beside, languageIn, type Topic, topicsIn } from './topics'

const family = {
  en: String.raw`(?:my|our|the) (?:(?:little|young|own|better) )?(?:daughter|son|girl|boy|wife|husband|missus|girlfriend|boyfriend|partner|lass|lad|kid|half|little one|youngster|sister|brother|dad|mum|mom|mother|father|rider)`,
  de: String.raw`(?:mein|unser|der|die|das|dem|den)\p{L}* (?:kleine[nr]? )?(?:tochter|sohn|bua?b?n?|m[äa]d[ei]l|madl|m[äa]dchen|dirndl|kleinen?|frau|mann|freundin|freund|bruder|schwester|fahrerin|fahrer|jungen?|vater|mutter)`,
  pl: String.raw`(?:(?:moj|mój|nasz)\p{L}* )?(?:c[óo]rk[aięe]|c[óo]reczk[aięe]|syn(?:a|ek|ka)?|[żz]on[aęy]|m[ąa][żz]|dziewczyn[aęy]|ch[łl]opak|m[łl]od[ayą]|siostr[aęy]|brat|zawodnicz?k[aięe])`,
  es: String.raw`(?:(?:de|a) )?(?:mi|la|el|nuestr[oa]) (?:hij[oa]|niñ[oa]|nen[ea]|chic[oa]|chaval[a]?|mujer|marido|señora|novi[oa]|pareja|herman[oa]|espos[oa]|peque|cr[íi][oa]|piloto)`,
}
const languages = ['en', 'de', 'pl', 'es'] as const
/** "The lad on the yellow one" */
const ofStranger =
  ' (?:who|that (?:passed|was)|on (?:the|a|that)|with the|behind|ahead|(?:auf|mit) (?:der|dem)|que (?:me|iba)|con|kt[oó]r|co )'
const namedIn = Object.fromEntries(
  languages.map((one) => [
    one,
    new RegExp(String.raw`(?<!\p{L})${family[one]}(?!\p{L}|${ofStranger})`, 'giu'),
  ]),
) as Record<(typeof languages)[number], RegExp> // one for each language

/** What the records hold of a rider: "which bike is my brother bringing?" asks for something else. */
const ofRiding = beside(
  'lap time fast faster slow best record session rode km pressure finish lose corner braking train progress',
)
/** The same where no topic stands for it. */
const ofRaces = anyOf([
  'points?|championship|losing|(out|on) (next|again)',
  'punkte|meisterschaft|verlier\\w*|(wieder|nachstes mal) raus',
  'punkt(y|ow)|mistrzostw\\w*|wyjezdza|traci',
  'puntos|campeonato|pista',
])
const ofPurchases = beside('tire tires part event fuel')

/** "Tell me", "I'm her dad" and "I want to know" say nothing of whoever asks. */
const onlyAsking = anyOf([
  '(tell|show|give) me|i (want|need|d like|would like|wanna) (to )?(know|see)|i m (her|his|the) \\w+|can i (see|know)',
  '(sag|zeig|gib)\\w* (mir|ma)|ich (will|mocht\\w*|muss) (\\w+ )?wissen|ich bin (ihr|sein|der|die)\\w* \\w+',
  '(powiedz|pokaz) mi|chc(e|ialbym|ialabym) wiedziec|jestem (jej|jego) \\w+',
  'me (dices?|puedes?|muestras?|ensenas?)|(quiero|necesito|quisiera) saber|soy su \\w+',
])
/** Who speaks of himself as well compares himself with the other. */
const ofOneself = {
  en: /\b(i|me|mine|myself|we|us|my)\b/,
  de: /\b(ich|i|mich|mir|wir|uns|mein\w*)\b/,
  pl: /\b(ja|mnie|mi|mna|my|nas|moj\w*|\w{2,}(lem|lam)|jestem|mam)\b/,
  es: /\b(yo|me|mi[oa]?|nosotr\w+|mis|conmigo|he|soy|tengo|hice|fui)\b/,
}

const stranger = anyOf([
  'guy|bloke|fella|dude|someone|somebody|mate|friend|team ?mate|rival|winner',
  'typ|kerl|jemand|kumpel|kollege|konkurrent|sieger',
  'gosc|facet|koles|ktos|kumpel|kolega|rywal|zwyciezca',
  'tio|tipo|alguien|amig[oa]|colega|companer[oa]|rival|ganador',
])
const isOfStranger = (text: string) =>
  stranger.test(plain(text)) || topicsIn(text).has('otherRider')

type Spelling = [RegExp, string]
const verbs: Spelling[] = [
  [/(?<!\p{L})(?:is|are) I(?!\p{L})/giu, 'am I'],
  [/(?<!\p{L})has I(?!\p{L})/giu, 'have I'],
  [/(?<!\p{L})does I(?!\p{L})/giu, 'do I'],
  [/(?<!\p{L})I(?: is|['’]s)(?!\p{L})/giu, 'I am'],
  [/(?<!\p{L})I has(?!\p{L})/giu, 'I have'],
  [/(?<!\p{L})hat ich(?!\p{L})/giu, 'habe ich'],
  [/(?<!\p{L})i(?:st|s) ich(?!\p{L})/giu, 'bin ich'],
]
const asOneself: Record<(typeof languages)[number], { named: Spelling[]; called: Spelling[] }> = {
  en: {
    named: [
      [/(?<!\p{L})of XX/gu, 'of mine'],
      [/XX['’]?s(?= \p{L})/gu, 'my'],
      [/XX/gu, 'I'],
    ],
    called: [
      [/(?<!\p{L})s?he(?:['’]s| is)(?!\p{L})/giu, 'I am'],
      [/(?<!\p{L})s?he(?!\p{L})/giu, 'I'],
      [/(?<!\p{L})(?:her|his)(?!\p{L})/giu, 'my'],
    ],
  },
  de: {
    named: [
      [/(?<!\p{L})vo[nm] XX/gu, 'von mir'],
      [/XX/gu, 'ich'],
    ],
    called: [[/(?<!\p{L})(?:ihr|sein)(e[nmrs]?)?(?!\p{L})/giu, 'mein$1']],
  },
  pl: {
    named: [[/XX/gu, '']],
    called: [
      [/(?<!\p{L})(?:jej|jego)(?!\p{L})/giu, 'moje'],
      [/(?<=\p{L}{2})ła(?!\p{L})/giu, 'łam'],
      [/(?<!\p{L})ma(?!\p{L})/giu, 'mam'],
      [/(?<!\p{L})traci(?!\p{L})/giu, 'tracę'],
    ],
  },
  es: {
    named: [[/XX/gu, '']],
    called: [
      [/(?<!\p{L})su(s?)(?!\p{L})/giu, 'mi$1'],
      [/(?<!\p{L})ha(?= \p{L}+o(?!\p{L}))/giu, 'he'],
      [/(?<!\p{L})(llev|gan|entr)a(?!\p{L})/giu, '$1o'],
      [/(?<!\p{L})tiene(?!\p{L})/giu, 'tengo'],
      [/(?<!\p{L})sale(?!\p{L})/giu, 'salgo'],
    ],
  },
}

const spelled = (text: string, spellings: Spelling[]) =>
  spellings.reduce((left, [said, meant]) => left.replace(said, meant), text)

/** On the page of a motorcycle or a tire, "she" is that one. */
const ofThings: AiCoachCategory[] = ['motorcycle', 'setup', 'tire']
const calledInEnglish = /\b(she|her|he|his)\b/
const ofBike: Topic[] = ['bike', 'km']

export function spellRider(text: string, category: AiCoachCategory, isFirst: boolean) {
  const said = plain(text)
  const topics = topicsIn(text)
  const has = (some: Topic[]) => some.some((topic) => topics.has(topic))
  const isSpending = topics.has('spent') && has(ofPurchases)
  if (!has(ofRiding) && !ofRaces.test(said) && !isSpending) return text
  const named = languages.find((one) => text.search(namedIn[one]) >= 0)
  const ofCalled = !isFirst || named || ofThings.includes(category) ? undefined : languageIn(text)
  // in Spanish and Polish, only the ending of the verb tells who it is
  const isCalled =
    (ofCalled === 'en' && !has(ofBike) && calledInEnglish.test(said)) ||
    (ofCalled !== undefined && ofCalled !== 'en' && ofRaces.test(said))
  const language = named ?? (isCalled ? ofCalled : undefined)
  if (!language) return text
  const marked = text.replace(namedIn[language], 'XX')
  // "I've nicked her phone. What did she do this morning?"
  const isAskedApart = !!named && clausesOf(marked).some(startsAsking)
  const asked = isAskedApart ? clausesOf(marked).filter(startsAsking).join(', ') : marked
  const others = plain(asked).replace(onlyAsking, ' ')
  if (ofOneself[language].test(others) || isOfStranger(marked)) return text
  const { named: names, called } = asOneself[language]
  return spelled(spelled(marked, [...called, ...names]), verbs)
    .replace(/\s+/g, ' ')
    .trim()
}
