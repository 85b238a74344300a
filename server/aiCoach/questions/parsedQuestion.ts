import type { Language } from '@/contract/languages'
import type { Token } from '../../lib/vocabulary'
import { opensQuestion } from '../dangers/danger'
import { plain } from '../../lib/plainText'
import { type DateDetails, extractDates } from './dateRanges'
import { spellLaps } from './lapFigures'
import { type Named, type Names, type Place, extractNames } from './namedRecords'
import { saysSoThat } from './soThat'
import { spellDates } from './spelledDates'
import { asksIfReady } from './toDo'
import { asks, languageIn, nuancesIn, type Part, partsOf, read, type Topic } from './topics'

/** A question as tokens, named entities and a year. */
export type ParsedQuestion = {
  words: Token<Topic>[]
  named: Named
  /** Further tracks that the question names. */
  otherPlaces: Place[]
  dates: DateDetails
}

const isNumber = ({ text }: Token<Topic>) => /^\d{1,3}$/.test(text)

/** Whether a token is the number in "corner 5", which needs no topic of its own. */
const isCornerNumber = ({ text }: Token<Topic>, before: Token<Topic> | undefined) =>
  /^\d\d?$/.test(text) && !!before?.topics.includes('corner')

/** The topic that each kind of named entity stands for. */
const namedTopics: Record<keyof Named, Topic> = {
  place: 'here',
  motorcycle: 'bike',
  setup: 'setup',
  tire: 'tire',
  mechanic: 'filler',
}

/** Short words that matter: names, and what no record tells. All others are slang or abbreviated fillers. */
const shortNouns = new Set(
  'hp bhp ps kw nm cc abs ecu tc gps led wc car kit van toy pet dog cat kid job law tax vat gas ana ben bob dan don eva ewa ian ida ina jan jim joe jon kai kim lea lee leo liz max mia ola pia rob ron roy sam ted tim tom ute uwe zoe'.split(
    ' ',
  ),
)

/** Whether an unknown word changes nothing: adverbs, and short slang like "tho" or "wgl". */
const isFiller = ({ text, topics }: Token<Topic>) =>
  !topics.length &&
  (/^[a-z]{4,}(ly|mente|weise)$/.test(text) || (/^[a-z]{1,3}$/.test(text) && !shortNouns.has(text)))

const isPerson = (topic: Topic) => topic === 'person' || topic === 'otherRider'

/** "How many laps did it last?" asks for no last one, "when did it last rain?" does. */
const isLasting = ({ text }: Token<Topic>, at: number, words: Token<Topic>[]) =>
  (text === 'did it last' && !words[at + 1]) ||
  // "how long does this last?", but not "how long was that last session?"
  (text === 'last' &&
    (words[at + 1]?.topics.includes('filler') ?? true) &&
    /^(it|this|that|one|event|day|weekend)$/.test(words[at - 1]?.text ?? '') &&
    words.slice(0, at).some(({ topics }) => topics.includes('long')))

const each = /^(every|each|jede[ns]?|co|kazdy|cada)$/

/** "He changes it every weekend" names no weekend; in Polish, "co weekend" begins like "what". */
function withoutHabit(word: Token<Topic>, at: number, words: Token<Topic>[]): Token<Topic> {
  const isWeekend = (one?: Token<Topic>) => !!one?.topics.includes('weekend')
  if (isWeekend(word) && each.test(words[at - 1]?.text ?? ''))
    return { ...word, topics: word.topics.filter((topic) => topic !== 'weekend') }
  return word.text === 'co' && isWeekend(words[at + 1]) ? { ...word, topics: ['filler'] } : word
}

export function parseQuestion(known: Names, text: string): ParsedQuestion {
  const { named, otherPlaces, text: left } = extractNames(known, spellDates(spellLaps(text)))
  const { words, ...dates } = extractDates(read(left))
  const names = Object.keys(named) as (keyof Named)[] // it has no other keys
  const isSoThat = saysSoThat(text)
  return {
    named,
    otherPlaces,
    dates,
    words: [
      ...words
        .filter((word, at) => !isCornerNumber(word, words[at - 1]))
        .map(withoutHabit)
        .map((word) =>
          isSoThat && word.text === 'zeby' ? { ...word, topics: ['filler' as const] } : word,
        )
        .map((word, at, all) =>
          isLasting(word, at, all) ? { ...word, topics: ['endure' as const] } : word,
        )
        .map((word) =>
          isNumber(word) && !word.topics.length ? { ...word, topics: ['amount' as const] } : word,
        )
        .map((word) =>
          isFiller(word) || (!known.isOwn && word.topics.some(isPerson))
            ? { ...word, topics: ['filler' as const] }
            : word,
        ),
      ...names.map((name) => ({ text: '', topics: [namedTopics[name]], languages: [] })),
    ],
  }
}

/** Spells out "q llantas", which is "qué llantas" in Spanish. */
export const spellWhich = (text: string) =>
  text.replace(/(?<!\S)q(?= (\p{L}+))/giu, (short, thing: string) =>
    read(thing).some(({ topics }) => partsOf(topics).includes('thing')) ? 'que' : short,
  )

/** "More or less" asks for neither the most nor the fewest. */
export const withoutRoughly = (text: string) =>
  text.replace(
    /(?<!\p{L})(more or less|mehr oder weniger|mniej wi[eę]cej|m[aá]s o menos)(?!\p{L})/giu,
    '',
  )

/** Whether every word of the question is known. */
export const isKnown = ({ words }: ParsedQuestion) => words.every(({ topics }) => topics.length > 0)

export const topicsOf = ({ words }: Pick<ParsedQuestion, 'words'>) =>
  new Set(words.flatMap(({ topics }) => topics))

/** The words of a question as a rider types them. */
export const textOf = ({ words }: ParsedQuestion) =>
  words
    .map(({ text }) => text)
    .join(' ')
    .replace(/\bxlapnumber(\d+)\b/g, 'lap $1')

/** Spanish riders write "q" for "qué". */
const isQuestionWord = ({ text, topics }: Token<Topic>) => text === 'q' || topics.some(asks)

/** By language, as the English "I" and "a" are conjunctions in Polish. */
const conjunctions: Record<Language, string[]> = {
  en: ['and', 'n', 'but', 'plus'],
  pl: ['i', 'a', 'oraz', 'ale'],
  de: ['und', 'u', 'aber'],
  es: ['y', 'e', 'pero'],
}

const anyConjunction = new Set(Object.values(conjunctions).flat())

/** "When am I out, and is it raining then?" Only after a conjunction do these words surely ask. */
const opensOnSky = /^(regnet|schneit|hara|llovera|seguira|va a llover)\b/

/** Splits "when does it start and what does it cost" at the conjunction before a question word. */
function splitAtQuestions(clause: string) {
  const language = languageIn(clause)
  const words = clause.split(/\s+/).filter(Boolean)
  const starts = words.flatMap((word, at) => {
    const rest = words.slice(at + 1, at + 4).join(' ')
    const [next, after] = read(rest)
    // "and on which tires"
    // "what should I have done and haven't?" is one question
    const isTail = !after && !!next?.topics.includes('not')
    const isQuestion =
      !!next &&
      !isTail &&
      (isQuestionWord(next) ||
        opensQuestion(rest) ||
        opensInPolish.test(plain(rest)) ||
        opensOnSky.test(plain(rest)) ||
        asksIfReady(plain(words.slice(at + 1).join(' '))) ||
        (next.text.length < 4 && !!after && isQuestionWord(after)))
    // without a clear language, the conjunction must be of the language of the question word
    const isConjunction = (language ? [language] : (next?.languages ?? [])).some((one) =>
      conjunctions[one].includes(word.toLowerCase()),
    )
    return at > 0 && isConjunction && isQuestion ? at : []
  })
  return [0, ...starts].map((start, index) => words.slice(start, starts[index]).join(' '))
}

/** The point of "14. Juni" ends no clause. */
const pointOfDay =
  /(?<=(?<![\d:.,])\d\d?)\.(?=\s?(?:jan|j[aä]n|feb|m[aä]r|apr|ma[ij]|jun|jul|aug|sep|okt|nov|dez|sty|lut|kwi|cze|lip|sie|wrz|pa[zź]|lis|gru|session|turn|lauf|runde|kurve|sesj|okr[aą]|zakr))/gi

/** Nor does that of "am 29. in Brno" and "der 29. vom Wetter her". */
const pointOfDayAlone = /(?<=\b(?:(?:am|vom|zum) \d|(?:am|vom|zum|der|den) \d\d))\.(?=\s[a-zäöü])/g

/** "Than last time, when I was here" is one clause. */
const commaOfLastTime =
  /(?<=\b(?:last time|letztes? mal|letzten mal|ostatnim razem|[uú]ltima vez)),(?= (?:when|that|als|wo|kiedy|gdy|jak|cuando|que)\b)/gi

/** "What did it cost, everything together with fuel?" is one clause. */
const commaOfSum =
  /,(?= (?:(?:also|so|czyli|o sea) )?(?:all in|all together|everything|alles|wszystko|todo) )/gi

/** "Czym jadę?" asks for the motorcycle without naming it. */
const onWhat = /\bczym (?=(?:\S+ ){0,2}(?:po)?jad)/gi

/** "On mobile.de" names a market. */
const pointOfAddress = /(?<=\p{L}{4}|24)\.(?=(?:de|at|ch|com|net|pl|es|co\.uk)(?!\p{L}))/giu

/** "Ok, and how warm was it?", "sag, war ich schneller?" */
const isInterjection =
  /^\s*(ok|okay|alright|right|listen|vale|dobra|(na )?(sag|sog|hör|schau)( (mal|amoi|amol))?|oye|dime|mira|s[lł]uchaj|powiedz)\s*$/iu

/** "He says I'm slow, is that true?" asks for what stands before it. */
export const asksIfTrue =
  /^\s*((should|do) i (listen to|believe|trust) (him|her|them)|(soll|sollte|kann) ich (ihm|ihr|denen) glauben|mam (go|jej|ich) (po)?s[lł]ucha[cć]|(le|les) hago caso|(and )?is (that|it|this) (true|right|so)|(und )?stimmt( das| des| dat|s)?( denn| wirklich)?|(czy )?to prawda|(y )?es (verdad|cierto)( eso)?)\s*$/i

/** The clauses of a message, without the points of figures like 1:45.2 as their ends. */
export const clausesOf = (text: string) =>
  text
    .replace(pointOfDay, '')
    .replace(pointOfDayAlone, 'ten')
    .replace(pointOfAddress, ' ')
    .replace(commaOfLastTime, '')
    .replace(commaOfSum, '')
    .replace(onWhat, 'na jakim motocyklu ')
    .split(
      /(?<!\d)[.,:]|[.,:](?!\d)|[;!?\n]|\s[-–—]\s|\s(?:or just(?! (?:practice|training|an? ))|or am i|or is (?:it|that)|oder nur(?! (?:training|freies|ein))|oder bild|oder tausch|czy tylko(?! tren)|czy mi si[eę]|o solo(?! (?:entren|tanda))|o me lo|lol|haha\w*|jaja\w*|hehe\w*|xd|[\u{1F600}-\u{1F64F}\u{1F910}-\u{1F92F}\u{1F970}-\u{1F97A}🔥🎉]+|(?:made|makes|got|has) me (?:wonder(?:ing)?|thinking)|wants? to know|will wissen|wollen wissen|chce wiedzie[ćc]|quiere saber)\s/iu,
    )
    .flatMap(splitAtQuestions)
    .filter((clause) => clause.trim() && !isInterjection.test(clause) && !asksIfTrue.test(clause))

/** Phrases like "how much each" and "which oil". */
const wholePhrases: Topic[] = ['priced', 'grade', 'finish']

/** "Tengo un hambre que…" tells how hungry the rider is, and asks for nothing. */
const tellsHowMuch =
  /^(tengo|hace|llevo|hay) (un|una|tant[oa]|much[oa]) (hambre|sed|sueno|frio|calor|cansancio|viento) que\b/

/** "She turned the clicks again without telling me what she did" asks for nothing. */
const withoutSaying =
  /\b(without (telling|saying|asking)|ohne (\w+ )?(was|etwas|ein wort|bescheid) zu|bez (slowa|pytania|uprzedzenia)|nic nie mowiac|sin (decir|avisar|preguntar))\w*/

/** Whether a clause asks something, so that it can't be left out like a remark: "the old one was worn" doesn't. */
export const isAsked = (clause: string, { words }: Pick<ParsedQuestion, 'words'>) =>
  !tellsHowMuch.test(plain(clause)) &&
  (startsAsking(clause) || !withoutSaying.test(plain(clause))) &&
  (startsAsking(clause) ||
    words.slice(0, 2).some(({ text }) => text === 'q') ||
    words.some(({ topics }) =>
      topics.some((topic) => wholePhrases.includes(topic) || (topic !== 'replace' && asks(topic))),
    ))

/** In Polish, "what to work on" begins with no word that asks. */
const opensInPolish = /^(nad czym|co z tym)\b/

/** "He does his oil every weekend" tells of somebody. */
const isSomebody = ({ topics }: Token<Topic>) => topics.some(isPerson)

/** The same by its first word alone: "and which oil", but not "and the oil". */
export function startsAsking(clause: string) {
  const words = plain(clause).split(' ')
  const said = words.slice(anyConjunction.has(words[0]!) ? 1 : 0).join(' ')
  const [first] = read(said)
  return (
    opensQuestion(said) ||
    opensInPolish.test(said) ||
    (!!first && isQuestionWord(first) && !isSomebody(first))
  )
}

const interrogatives: Topic[] = ['which', 'when', 'count', 'howMuch', 'where', 'why']

export const hasInterrogative = ({ words }: Pick<ParsedQuestion, 'words'>) =>
  words.some(({ topics }) => topics.some((topic) => interrogatives.includes(topic)))

const saysDates = ({ dates }: ParsedQuestion) =>
  !!dates.year || !!dates.dayOfMonth || !!dates.lastCount || !!dates.isRange || !!dates.isCurrent

/** "And the rear, when did I buy it?" */
export const isEndOnly = ({ words }: Pick<ParsedQuestion, 'words'>) => {
  const parts = words.flatMap(({ topics }) => partsOf(topics))
  return parts.length > 0 && parts.every((part) => part === 'end')
}

/**
 * Combines a question with what the rider says before it, as in "front brake feels great today,
 * best lap?". Only times, places and weather are taken over, and an end that is named by itself.
 */
export function askedLast(told: ParsedQuestion, asked: ParsedQuestion): ParsedQuestion {
  const isCircumstance = (part: Part) => part === 'time' || part === 'place' || part === 'weather'
  // "what did I do in that workout again?" means no next one
  const isOver = nuancesIn(textOf(asked)).has('didThen')
  const own = new Set(
    asked.words.flatMap(({ topics }) =>
      partsOf(isOver ? topics.filter((topic) => topic !== 'next') : topics),
    ),
  )
  const isOfEnd = isEndOnly(told) && !own.has('end')
  // "great fun today! how many laps this year?"
  const isKept = (part: Part) =>
    (isCircumstance(part) && !(part === 'time' && own.has('time'))) || (part === 'end' && isOfEnd)
  const kept = told.words.filter(
    (word) => partsOf(word.topics)[0] && partsOf(word.topics).every(isKept),
  )
  return {
    words: [...kept, ...asked.words],
    named: { ...told.named, ...asked.named },
    otherPlaces: asked.named.place ? asked.otherPlaces : told.otherPlaces,
    dates: saysDates(asked) ? asked.dates : told.dates,
  }
}
