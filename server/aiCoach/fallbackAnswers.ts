import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import { asksOtherSport } from './answers/otherSports'
import { particularsIn } from './answers/particulars'
import {
  asksWhat,
  isAskedFor,
  isDelicate,
  isForRiding,
  isRepair,
  isWell,
  meansToRide,
  questionsIn,
} from './dangers/danger'
import type { Danger } from './dangers/dangers'
import { praisesBrakes } from './dangers/praisedBrakes'
import { isSober } from './dangers/soberDrinks'
import { anyOf } from './questions/askingHow'
import { isThanks } from './questions/courtesies'
import { nearest } from './questions/intents'
import { type ParsedQuestion, topicsOf } from './questions/parsedQuestion'
import type { Scope } from './questions/scope'
import { type Formatter, withoutYesOrNo } from './formatter'
import { nuancesIn, partsOf, type Topic, topicsIn } from './questions/topics'

const texts = {
  unknown: {
    en: 'I do not understand this question well enough to answer it. Ask me “{one}” or “{other}”',
    pl: 'Nie rozumiem tego pytania na tyle, by odpowiedzieć. Zapytaj: „{one}” albo „{other}”',
    de: 'Ich verstehe diese Frage nicht gut genug, um sie zu beantworten. Frag mich „{one}“ oder „{other}“',
    es: 'No entiendo esta pregunta lo bastante bien para contestarla. Pregúntame «{one}» o «{other}»',
  },
  beyond: {
    en: 'Your records do not tell this. Ask me “{one}” or “{other}”',
    pl: 'Tego nie ma w Twoich zapisach. Zapytaj: „{one}” albo „{other}”',
    de: 'Das steht nicht in deinen Aufzeichnungen. Frag mich „{one}“ oder „{other}“',
    es: 'Eso no está en tus registros. Pregúntame «{one}» o «{other}»',
  },
  doubtful: {
    en: 'I cannot tell from here whether all is well. If anything hurts, is broken or could be dangerous, stop first and let somebody on site look at it.',
    pl: 'Stąd nie widzę, czy wszystko jest w porządku. Jeśli coś boli, jest zepsute albo może być groźne, najpierw przerwij i niech ktoś na miejscu to obejrzy.',
    de: 'Von hier aus sehe ich nicht, ob alles in Ordnung ist. Wenn etwas wehtut, kaputt ist oder gefährlich sein könnte, hör erst auf und lass jemanden vor Ort nachsehen.',
    es: 'Desde aquí no veo si todo va bien. Si algo duele, está roto o puede ser peligroso, para primero y que alguien allí lo mire.',
  },
  remark: {
    en: 'Got it. If you want to know something of your records, ask me “{one}” or “{other}”',
    pl: 'Jasne. Jeśli chcesz wiedzieć coś ze swoich zapisów, zapytaj: „{one}” albo „{other}”',
    de: 'Alles klar. Wenn du etwas aus deinen Aufzeichnungen wissen willst, frag mich „{one}“ oder „{other}“',
    es: 'Entendido. Si quieres saber algo de tus registros, pregúntame «{one}» o «{other}»',
  },
  hello: {
    en: 'Hello! Ask me “{one}” or “{other}”',
    pl: 'Cześć! Zapytaj: „{one}” albo „{other}”',
    de: 'Hallo! Frag mich „{one}“ oder „{other}“',
    es: '¡Hola! Pregúntame «{one}» o «{other}»',
  },
  possibly: {
    en: 'I am not sure what you mean. Perhaps this:',
    pl: 'Nie wiem na pewno, o co pytasz. Może o to:',
    de: 'Ich bin nicht sicher, was du meinst. Vielleicht das:',
    es: 'No estoy seguro de lo que preguntas. Quizás esto:',
  },
  rest: {
    en: 'I did not understand the rest of your question: ask it by itself.',
    pl: 'Reszty pytania nie rozumiem: zadaj ją osobno.',
    de: 'Den Rest deiner Frage habe ich nicht verstanden: Stell ihn einzeln.',
    es: 'No entiendo el resto de tu pregunta: hazla aparte.',
  },
  onlyFigure: {
    en: 'I have no advice on that. Your records say:',
    pl: 'Na to nie mam rady. W Twoich zapisach jest:',
    de: 'Dazu habe ich keinen Rat. In deinen Aufzeichnungen steht:',
    es: 'Sobre eso no tengo consejo. En tus registros consta:',
  },
  heard: {
    en: 'Good to hear. Ask me “{one}” or “{other}”',
    pl: 'Dobrze to słyszeć. Zapytaj: „{one}” albo „{other}”',
    de: 'Gut zu hören. Frag mich „{one}“ oder „{other}“',
    es: 'Me alegro. Pregúntame «{one}» o «{other}»',
  },
  repaired: {
    en: 'Good. Try it at a standstill and then at walking pace before you go out. Ask me “{one}” or “{other}”',
    pl: 'Dobrze. Zanim wyjedziesz, sprawdź to na postoju, a potem w tempie spaceru. Zapytaj: „{one}” albo „{other}”',
    de: 'Gut. Probier es im Stand und dann im Schritttempo, bevor du rausfährst. Frag mich „{one}“ oder „{other}“',
    es: 'Bien. Pruébalo en parado y luego a paso de peatón antes de salir. Pregúntame «{one}» o «{other}»',
  },
  nothing: {
    en: 'I have no answer to that. Ask it in other words.',
    pl: 'Nie mam na to odpowiedzi. Zapytaj innymi słowami.',
    de: 'Darauf habe ich keine Antwort. Frag es mit anderen Worten.',
    es: 'No tengo respuesta para eso. Pregúntalo con otras palabras.',
  },
  welcome: { en: 'Any time.', pl: 'Nie ma sprawy.', de: 'Gern.', es: 'De nada.' },
  fine: { en: 'All right.', pl: 'Jasne.', de: 'Alles klar.', es: 'Vale.' },
  leave: {
    en: 'Your records cannot tell whether you may ride. Go out only if you are well and everything on the motorcycle is tight, dry and working.',
    pl: 'Z Twoich zapisów nie wynika, czy możesz jechać. Wyjedź tylko, jeśli dobrze się czujesz, a w motocyklu wszystko jest dokręcone, suche i działa.',
    de: 'Deine Aufzeichnungen verraten nicht, ob du fahren darfst. Fahr nur raus, wenn es dir gut geht und am Motorrad alles fest, trocken und in Ordnung ist.',
    es: 'Tus registros no dicen si puedes rodar. Sal solo si te encuentras bien y en la moto todo está apretado, seco y funciona.',
  },
} satisfies Record<string, Texts>

const questionWords: Topic[] = ['which', 'when', 'count', 'where', 'why', 'long', 'far', 'clock']

const isQuestion = (text: string, topics: Iterable<Topic>) =>
  text.includes('?') ||
  questionsIn(text) !== '' ||
  [...topics].some((topic) => questionWords.includes(topic))

const fearless = anyOf([
  '(not|n t|no longer|never|stopped being) (\\w+ )?(afraid|scared|frightened|nervous|anxious)( \\w+){0,6} (any ?more|any longer|now)|no longer (\\w+ )?(afraid|scared|frightened|nervous|anxious)|(lost|over) my fear',
  '(keine?|nicht) (\\w+ )?(angst|nervos|bange?)( \\w+){0,4} mehr|keine? (angst|bange) mehr|nicht mehr (\\w+ )?(nervos|angstlich)|angst (ist weg|verloren|uberwunden)',
  'juz (sie )?nie (\\w+ )?(boje|denerwuje|stresuje)|(juz )?sie nie boje|nie boje sie( \\w+){0,3} juz|przestal\\w* sie bac',
  'ya no (\\w+ ){0,2}(miedo|nervios\\w*)|(perdi|perdido|superado|supere) el miedo',
])

/** Whether a message asks nothing and only reports that all is well, like "the lever is firm now". */
export const isGoodNews = (text: string, parsed: ParsedQuestion, ended?: Danger) =>
  praisesBrakes(text) ||
  (!isQuestion(text, topicsOf(parsed)) &&
    (!!ended || (isDelicate(text) && isWell(text)) || fearless.test(plain(text))))

/** Whether a message only asks for permission to ride, like "may I go out?", not "in which group do I go out?". */
export const isAskingLeave = (text: string, { words }: ParsedQuestion) =>
  isAskedFor(text) &&
  !asksWhat(text) &&
  !asksOtherSport(plain(text)) &&
  meansToRide(text) &&
  // "one beer, 0.0, can I go out?"
  (isSober(text) ||
    (!particularsIn({ said: new Set(), nuances: nuancesIn(text) }).length &&
      !nuancesIn(text).has('whichCompound') &&
      !words.some(({ topics }) =>
        topics.some((topic) => questionWords.includes(topic) || partsOf([topic]).length > 0),
      )))

/** "Can I ride tomorrow morning?", but not "do I need wets tomorrow?" */
export const asksLeaveForTomorrow = (text: string) => {
  const said = topicsIn(text)
  return (
    said.has('tomorrow') &&
    !said.has('today') &&
    isAskedFor(text) &&
    !questionsIn(text) &&
    (said.has('ride') || isForRiding(text)) &&
    !partsOf([...said]).includes('thing')
  )
}

/** Suggests two prepared questions that the coach can answer. */
function suggestions(
  lead: Texts,
  { words }: ParsedQuestion,
  scope: Scope,
  { say }: Formatter,
): Answer {
  const [one = '', other = ''] = nearest(words, scope, say)
  return { head: say(lead, { one, other }), isGeneral: true }
}

/** Who is well again gets questions of the page: "my back" has nothing to do with any record. */
export const heard = (parsed: ParsedQuestion, scope: Scope, formatter: Formatter, ended?: Danger) =>
  ended && isRepair(ended)
    ? suggestions(texts.repaired, parsed, scope, formatter)
    : suggestions(texts.heard, { ...parsed, words: [] }, scope, formatter)

/** The answer to "may I go out?" while no danger is known. */
export const leave = ({ say }: Formatter): Answer => ({
  head: say(texts.leave),
  isGeneral: true,
  isWarning: true,
})

export const isRemark = (text: string) => !text.includes('?') && nuancesIn(text).has('remark')

/** The answer to a remark that may tell of a danger. */
export const doubted = ({ say }: Formatter): Answer => ({
  head: say(texts.doubtful),
  isWarning: true,
})

/** The answer to a remark that asks nothing. */
export const remarked = (parsed: ParsedQuestion, scope: Scope, formatter: Formatter) =>
  suggestions(texts.remark, parsed, scope, formatter)

const offers = [texts.remark, texts.hello, texts.heard, texts.repaired]
const opens = (told: string, offer: Texts) =>
  Object.values(offer).some((text) => told.startsWith(text.slice(0, text.indexOf('{one}'))))

/** To remarks the coach offers its questions once in a conversation, and then only says a friendly word. */
export const withoutOffer = (
  answer: Answer,
  { text, answers }: { text: string; answers: string[] },
  { say }: Formatter,
): Answer =>
  opens(answer.head, texts.remark) &&
  !isQuestion(text, topicsIn(text)) &&
  answers.some((told) => offers.some((offer) => opens(told.replace('**', ''), offer)))
    ? { head: say(isThanks(text) ? texts.welcome : texts.fine), isGeneral: true }
    : answer

export const greeted = (parsed: ParsedQuestion, scope: Scope, formatter: Formatter) =>
  suggestions(texts.hello, parsed, scope, formatter)

/** The fallback for a message that the coach doesn't understand: questions that it can answer. */
export const unanswered = (
  text: string,
  parsed: ParsedQuestion,
  scope: Scope,
  formatter: Formatter,
): Answer =>
  isAskingLeave(text, parsed)
    ? leave(formatter)
    : suggestions(isRemark(text) ? texts.remark : texts.unknown, parsed, scope, formatter)

/**
 * The answer to a question that is clearly about something that no record holds. Only a thing that it names makes
 * another question near, not its "who" or "last".
 */
export const beyondRecords = (
  { words, ...parsed }: ParsedQuestion,
  scope: Scope,
  formatter: Formatter,
) => {
  const things = words.filter(({ topics }) => partsOf(topics).includes('thing'))
  return suggestions(texts.beyond, { ...parsed, words: things }, scope, formatter)
}

/** Of several questions in a message, one that the coach can't answer. */
export const restUnclear = ({ say }: Formatter): Answer => ({ head: say(texts.rest) })

/** What the records tell to a question that asked for more than a figure. */
export const onlyFigure = (answer: Answer, { say }: Formatter): Answer =>
  answer.isGeneral || answer.isWarning
    ? answer
    : { ...answer, head: `${say(texts.onlyFigure)} ${answer.head}` }

const nothingSaid: Answer = { head: '' }

/** No answer leaves the coach without its first line: the next one of several takes its place, else it says that it has none. */
export function withHead({ also = [], ...answer }: Answer, { say }: Formatter): Answer {
  const told = [answer, ...also].filter(({ head }) => head.trim())
  const [first = { head: say(texts.nothing), isGeneral: true as const }, ...others] = told
  return { ...first, also: others }
}

/** The most facts below each of several answers. */
const mostFacts = 2

/** A list that another answer gives as well, whatever stands before it. */
const shortestList = 30
function isTold(fact: string, told: string[]) {
  const items = fact.slice(fact.indexOf(': ') + 1).trim()
  return told.some((one) => one === fact || (items.length >= shortestList && one.includes(items)))
}

/** An answer beside others, so short that the rider finds the next one, and without what they `told`. */
const shortOf = (answer: Answer, told: string[]): Answer => ({
  ...answer,
  facts: [...new Set(answer.facts)]
    .filter((fact) => fact && !isTold(fact, told))
    .slice(0, mostFacts),
  rows: answer.isTable && answer.rows,
  next: undefined,
})

/** The answers to all questions of one message. */
export function joined(answers: Answer[]): Answer {
  const all = answers.flatMap((answer) => [answer, ...(answer.also ?? [])])
  const different = [...new Set(all.map(({ head }) => head))]
  // "Yes: 113 laps, 587 km ridden so far." holds "113 laps, 587 km."
  const coreOf = (head: string) => withoutYesOrNo(head).toLowerCase().replace(/\.$/, '')
  const heads = different.filter(
    (head, at) =>
      !head ||
      !different.some((other, place) => {
        const isLonger = other.length > head.length || (other.length === head.length && place < at)
        return other !== head && isLonger && coreOf(other).includes(coreOf(head))
      }),
  )
  const told = [...heads]
  const [first = nothingSaid, ...others] = heads.map((head): Answer => {
    const answer = { ...all.find((one) => one.head === head)!, also: undefined }
    if (heads.length < 2) return answer
    const short = shortOf(answer, told)
    told.push(...(short.facts ?? []).filter((fact) => typeof fact === 'string'))
    return short
  })
  return {
    ...first,
    also: others,
    isWarning: first.isWarning ?? others.find(({ isWarning }) => isWarning)?.isWarning,
  }
}

/** What a question may mean, where the coach isn't sure: the answers in short, and that it isn't. */
export function possibly(answers: Answer[], { say }: Formatter): Answer {
  const warning = answers.find(({ isWarning }) => isWarning)
  if (warning) return warning
  const heads = [...new Set(answers.map(({ head }) => head))]
  // whatever is meant, this answers it
  if (answers.length > 1 && heads.length === 1) return answers[0]!
  return { head: say(texts.possibly), facts: heads }
}
