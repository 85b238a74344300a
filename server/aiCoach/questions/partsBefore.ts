/** Finds the part or the job that a question leaves out, because one before it named it. */

import { plain } from '../../lib/plainText'
import { partKindsIn } from '../answers/partAnswers'
import { asksAllCosts } from './costsBefore'
import { anyOf } from './askingHow'
import { asksItsPrice } from './costsOfRiding'
import { clausesOf, type ParsedQuestion, startsAsking, textOf, topicsOf } from './parsedQuestion'
import { nuancesIn, partsOf, read, type Topic } from './topics'

/** The labels of questions that are about a part or a job. */
const ofWork = new Set(
  'stock stock_low part_last work_last work_by since_work part_lasted spent_parts oil_last oil_kind'.split(
    ' ',
  ),
)

const jobs: Topic[] = ['brakes', 'oil', 'grade', 'oilChange', 'chainSlack', 'service', 'lastDone']
const askedOfParts: Topic[] = [
  'fee',
  'details',
  'priced',
  'charged',
  'spent',
  'howMuch',
  'stock',
  'shortage',
  'own',
  'km',
  'clock', // "how many hours since?"
  'left',
]

/** "Which oil?" is about the oil. */
const spelledOut = (word: ParsedQuestion['words'][number]) =>
  word.topics.includes('grade') ? { ...word, text: 'oil', topics: ['oil' as const] } : word

/** "When is the oil due?", "what did the last change cost?" */
const asJob = (word: ParsedQuestion['words'][number], isChange: boolean) =>
  isChange && word.topics.includes('oil')
    ? { ...word, text: 'oil change', topics: ['oilChange' as const] }
    : word

const isOfPart = ({ text, topics }: ParsedQuestion['words'][number]) =>
  // "what did the mechanic charge?" names no job
  (text !== 'mechanic' && topics.some((topic) => jobs.includes(topic))) ||
  partKindsIn(text).length > 0

const namedJobs: Topic[] = ['brakes', 'oil', 'oilChange', 'chainSlack']

/** "When was it last serviced?" names no part, "when were the brakes serviced?" does. */
const isOfNamedPart = ({ text, topics }: ParsedQuestion['words'][number]) =>
  topics.some((topic) => namedJobs.includes(topic)) || partKindsIn(text).length > 0

const tires: Topic[] = ['tire', 'tires', 'rainTire', 'rainKind', 'frontTire', 'rearTire', 'slick']

const isOfTire = ({ topics }: ParsedQuestion['words'][number]) =>
  topics.some((topic) => tires.includes(topic))

const isOfCrash = (question: ParsedQuestion) => nuancesIn(textOf(question)).has('ofCrash')

/** "What did it cost?" and "any spare?" need to know what, whatever else they say. */
const needsPart = ({ words }: ParsedQuestion) =>
  words.filter(({ topics }) =>
    partsOf(topics).some((part) => part === 'thing' || part === 'asking'),
  ).length < 4 &&
  words.every(
    ({ topics }) =>
      !partsOf(topics).includes('thing') || topics.some((topic) => askedOfParts.includes(topic)),
  )

const saysAll = (now: ParsedQuestion) => topicsOf(now).has('altogether')

const lastOne = { text: 'last', topics: ['last' as const], languages: [] }

/** "When did I change the pads?", "what did they cost?": those, and not all before them. */
function withLastOne(before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion {
  const said = topicsOf(before)
  const isOfLast = said.has('when') && !said.has('due') && !said.has('next') && !saysAll(now)
  return isOfLast ? { ...now, words: [...now.words, lastOne] } : now
}

const ofNextTime: Topic[] = ['due', 'next', 'replace', 'change']

/** "Chain and sprockets, when did I last do them and when is that due again?" asks for the next time of these. */
export function withPartOfMessage(message: ParsedQuestion, now: ParsedQuestion): ParsedQuestion {
  const isOpen =
    topicsOf(now).has('when') &&
    now.words.every(
      ({ topics }) =>
        !partsOf(topics).includes('thing') || topics.some((topic) => ofNextTime.includes(topic)),
    )
  return isOpen && !now.words.some(isOfPart)
    ? { ...now, words: [...message.words.filter(isOfPart), ...now.words] }
    : now
}

const ofWorkDone: Topic[] = ['change', 'replace', 'service', 'lastDone', 'mounted']
/** "Cuándo se cambió?" */
const wasChanged = /\b(cambi|sustitu)(o|aron|yo|yeron)\b/

/** A lever that comes to the bar tells of the brakes. */
const lever = /\b(lever|hebel|bremshebel|dzwigni\w*|klamk\w*|maneta|palanca)\b/

/** "Cleaning the chain with the engine on, when was it last replaced?" asks that of the chain. */
export function withPartTold(question: string, message: string) {
  const asked = read(question)
  const isOfWork =
    wasChanged.test(plain(question)) ||
    asked.some(({ topics }) => topics.some((one) => ofWorkDone.includes(one)))
  const isOpen =
    isOfWork &&
    !asked.some(isOfTire) &&
    !asked.some(isOfNamedPart) &&
    asked.every(({ topics }) => !topics.includes('bike'))
  const part = isOpen
    ? read(message).find((one) => (isOfNamedPart(one) && !lever.test(one.text)) || isOfTire(one))
    : undefined
  return part ? `${part.text} ${question}` : question
}

/** In Polish, "new" may also begin a question. */
const newAtFirst = /^\s*now[aey] /i

const lastBill = anyOf([
  '(how much|what) (was|were|did) (it|that|they|i)( \\w+){0,2} last( time)?$',
  '(wie ?viel|was) (war|waren|hat|hab|habe|haben) (das|es|die|ich|i)( \\w+){0,2} (zuletzt|letztes mal|letzte mal)( (gekostet|gezahlt|bezahlt))?$',
])
/** "The last bill" and "the last time at the workshop". */
const latestBill = anyOf([
  '(last|latest|previous|most recent) (\\w+ )?(service|bill|invoice|maintenance)|last (time|visit) (\\w+ ){0,3}(mechanics?|workshop|garage|dealer)',
  '(letz\\w+|jungste\\w*) (\\w*rechnung|inspektion|wartung|service|werkstattbesuch)|letz\\w+ mal (\\w+ ){0,3}(werkstatt|mechaniker)',
  'ostatni\\w* (\\w+ )?(serwis\\w*|rachun\\w*|faktur\\w*|przeglad\\w*)|ostatni\\w* (raz\\w* )?(\\w+ ){0,3}(mechanik\\w*|warsztat\\w*)',
  'ultim[oa] (revision|factura|servicio|mantenimiento|cuenta)|(revision|factura) ultima|ultima vez (\\w+ ){0,3}(taller|mecanico)',
])
const itsAmount = anyOf([
  'how much|what (was|did|were)\\b.*\\b(costs?|charged?|pay|paid|set me back|come to|bill|invoice)',
  'wie (viel|hoch|teuer)|wieviel|was (hat|hab|habe|haben|war|waren)\\b.*\\b(gekostet|ge?zahlt|bezahlt|rechnung)',
  'ile',
  'cuanto|que (me )?(costo|cobro|cobraron|pague)',
])
/** "How many km since the last service?" and "when was it?" ask for no money. */
const besideAmount = anyOf([
  'since|ago|long|when|km|kilomet\\w+|miles|laps?|before',
  'seit\\w*|her|wann|runden|vor',
  'od (czasu|ostatni\\w*|tamte\\w*)|temu|kiedy|okrazen|kilometrow|przed',
  'desde|hace|cuando|kilometros|vueltas|antes',
])

const asksLatestBill = (clause: string) => {
  const text = plain(clause)
  const isOfOther = ({ topics }: ParsedQuestion['words'][number]) =>
    topics.some((topic) => topic === 'event' || topic === 'season' || topic === 'altogether')
  return (
    latestBill.test(text) &&
    itsAmount.test(text) &&
    !besideAmount.test(text) &&
    !read(clause).some((one) => isOfNamedPart(one) || isOfTire(one) || isOfOther(one))
  )
}

const namesService = ({ text, topics }: ParsedQuestion['words'][number]) =>
  topics.includes('service') || /^(service|wartungs)rechnung$/.test(text)

/** "The new pads are great, what did they cost?" asks for the price of those pads alone. */
export function withPartPriced(message: string) {
  const clauses = clausesOf(message)
  const price = clauses.pop()
  const asks = (clause: string) => startsAsking(clause.replace(newAtFirst, ''))
  // "the service bill floored me, how much was it last time?"
  if (lastBill.test(plain(price ?? '')) && clauses.flatMap(read).some(namesService))
    return 'what did I pay for the last service'
  // "the mechanic fleeced me, what was the last bill?"
  const bill = plain(price ?? '').split(' ').length <= 4 ? [clauses.at(-1), price] : [price]
  if (asksLatestBill(bill.filter(Boolean).join(' ')) && !clauses.some(asks))
    return 'what did I pay for the last service'
  if (!clauses.length || !price || !asksItsPrice(plain(price)) || clauses.some(asks)) return message
  const told = clauses.flatMap(read).filter((one) => isOfNamedPart(one) && !lever.test(one.text))
  // "the brakes are great with the new pads" praises what was bought
  const part = told.find((one) => !one.topics.some((topic) => namedJobs.includes(topic))) ?? told[0]
  return part ? `what did I pay for the last ${part.text}` : message
}

const whenOldOne = anyOf([
  'when did i (\\w+ )?(buy|get|fit|install|change|put in|put on) (the )?(old|last|previous) (one|ones|set)|when (did|was|were) the (old|last|previous|current) (one|ones|set) (go|put|fitted|changed|installed)',
  'wann (hab|habe|hob) (ich|i) (die|den|das|der) (alte[nrs]?|letzte[nrs]?|vorige[nrs]?) (\\w+ )?(ge)?(kauft|wechselt|holt|baut|macht)|wann (kam|ist|is|wurde) (denn )?(die|der|das) (alte|letzte|jetzige)\\w* (\\w+ )?(drauf|dran|rein|gekommen|montiert|gemacht|gewechselt)',
  'kiedy (byl[ay]? )?(zalozon|wymienion|zmienion)\\w* (ten |ta |te )?(star|poprzedni|ostatni)\\w+|kiedy (ja )?(kupil|zalozyl|zamontowal|wymienil)[ea]m (ten |ta |te )?(star|poprzedni|ostatni)\\w+',
  'cuando (compre|puse|monte|cambie|pusimos|se (puso|monto|cambio)) (el|la|los|las) (viej|anterior|ultim)\\w*',
])

const whenBefore = anyOf([
  'when did i (last )?(do|bleed|change|service|replace) (it|that|this|them|those) (before|last|previously|the (last )?time before)|when did i last (do|bleed|change|service|replace) (it|that|this|them|those)|when was (it|that) (last )?done (before|last)|when was the time before',
  'wann (hab|habe|hob) (ich|i) (das|es|die|sie|des) (\\w+ )?(davor|vorher|zuletzt|letztes mal|letzte mal|letzten mal)|wann war (das|es) (davor|vorige|letzte)( mal)?',
  'kiedy (to |je )?(ostatnio|poprzednio|wczesniej|przedtem) (to |je )?\\w+l[ea]m|kiedy (to |je )?\\w+l[ea]m (to |je )?(ostatnio|poprzednio|wczesniej|przedtem)|kiedy byl poprzedni raz',
  'cuando l[oa]s? (hice|cambie|purgue|habia hecho) (antes|la (ultima vez|vez anterior)|por ultima vez)|cuando fue la (ultima vez|vez anterior|anterior)$',
])

/** "Bled the brakes last night. When did I do it before that?" asks for the last brake service. */
const asksOfBrakesTold = (clauses: string[], question: string) =>
  whenBefore.test(plain(question)) &&
  !read(question).some(isOfNamedPart) &&
  clauses.flatMap(read).some(({ text, topics }) => topics.includes('brakes') && !lever.test(text))

const odometer = anyOf([
  'how many (km|kms|kilomet\\w+|miles) (has|does) (she|it|the bike) (\\w+ )?(got|have|on|done)( \\w+)*( now)$',
  '(wie ?viele?) (km|kilometer) (hat|hod) (sie|die \\w+|das \\w+|der \\w+) (jetzt|nun|mittlerweile|inzwischen|insgesamt) (runter|drauf|aufm tacho|gelaufen)$',
])

/** "The dead battery is out and a new one in. When did I buy the old one?" asks that of the battery. */
export function withOldPart(message: string) {
  const clauses = clausesOf(message)
  const question = clauses.pop() ?? ''
  // "the new discs are in, how many km has she got now?" asks for all of them
  if (odometer.test(plain(question).trim())) return question
  if (asksOfBrakesTold(clauses, question)) return 'when was the last brake service'
  if (!whenOldOne.test(plain(question)) || partKindsIn(question).length) return message
  const part = clauses.flatMap(read).find(isOfNamedPart)
  return part ? `when did I last change the ${part.text}` : message
}

const him = /^(him|his|he|ihm|ihn|er|jemu|mu|on|nim|niego)$/

/** The mechanic that "what did I pay him in all?" means. */
const mechanicBefore = (earlier: ParsedQuestion[], now: ParsedQuestion) =>
  now.words.some(({ text }) => him.test(text))
    ? earlier.flatMap(({ words }) => words).findLast(({ text }) => text === 'mechanic')
    : undefined

const takenOff = anyOf([
  '(took|taken|pulled) (\\w+ ){1,5}(off|aff)',
  '(ab|aus)(gebaut|montiert|genommen)',
  '(zdjal|zdjel|zdemontowal|wymontowal)\\w*',
  'quitado|quite (el|la|los|las)|desmontado|desmonte',
])
const renewed = anyOf(['new|changed|replaced|neue?[nrs]?', 'now[aey]|nowych', 'nuev[oa]s?'])
const ofThem = anyOf(['them|they|those', 'dafur|davon|daran', 'na (nich|nie)', 'ellos|ellas|eso'])

/** "I took the brakes off for the winter, what did I spend on her this year?" asks for more than the brakes. */
const isOfWholeBike = (before: ParsedQuestion, now: ParsedQuestion) =>
  topicsOf(now).has('season') &&
  takenOff.test(textOf(before)) &&
  !renewed.test(textOf(before)) &&
  !ofThem.test(textOf(now))

/** Nobody puts money into a filter: "what have I sunk into her this year?" */
const intoBike = anyOf([
  '(in|into|on) her|(in|into) (it|the (bike|thing|whole thing))',
  'in (sie|das (ding|teil|motorrad|moped|bike)|die (karre|kiste|maschine|mopp?ed))|(rein|hinein)(gesteckt|gebuttert|gepumpt|geflossen)',
  'w (nia|niego|motocykl|moto|maszyne|sprzet)',
  '(en|a) (ella|la moto)|l[ea] (he|llevo) (metido|metiendo)',
])

export const asksPutIntoBike = (question: ParsedQuestion) => intoBike.test(textOf(question))

/** "And how many km since?" after "when was the oil changed?" means the oil change. */
export function withPartBefore(
  earlier: ParsedQuestion[],
  now: ParsedQuestion,
  { label, isFollowing }: { label: string; isFollowing: boolean },
): ParsedQuestion {
  const isSubject = (word: ParsedQuestion['words'][number]) =>
    isOfPart(word) ||
    (label === 'spent_parts' && (isOfTire(word) || word.topics.includes('shortage')))
  const isBeside = label.startsWith('stock') && nuancesIn(textOf(now)).has('too')
  const isOpen = ofWork.has(label) && (isFollowing || isBeside || needsPart(now))
  const isOfPrice = label === 'spent_parts' && isFollowing
  if (!isOpen || (now.words.some(isSubject) && !isBeside))
    return isOfPrice ? withLastOne(now, now) : now
  const mechanic = mechanicBefore(earlier, now)
  if (mechanic) {
    // "what did he charge?" is about the job just told, "what did I pay him in all?" is not
    const jobs = saysAll(now) ? [] : (earlier.at(-1)?.words.filter(isOfPart) ?? [])
    return { ...now, words: [mechanic, ...jobs, ...now.words] }
  }
  const isSame = now.words.some(isSubject)
  // what to buy is a question about all parts, unless this message names one
  const questions = isSame
    ? earlier.slice(0, -1)
    : label === 'stock_low'
      ? earlier.slice(-1)
      : earlier
  const before = questions.findLast((one) => isOfCrash(one) || one.words.some(isSubject))
  if (before && isOfCrash(before)) return { ...now, words: [...before.words, ...now.words] }
  const isOfAll =
    asksAllCosts(now) ||
    (label === 'spent_parts' && asksPutIntoBike(now)) ||
    (label === 'spent_parts' && !!before && isOfWholeBike(before, now)) ||
    (now.words.some(({ topics }) => topics.includes('part')) &&
      !nuancesIn(textOf(now)).has('onlyLabour'))
  // "when must I change the oil?", "what did the last one cost?"
  const isChange = [now, before].some((one) => one && topicsOf(one).has('replace'))
  const parts = isOfAll
    ? []
    : (before?.words.filter(isSubject).map((word) => asJob(spelledOut(word), isChange)) ?? [])
  const whole = { ...now, words: [...parts, ...now.words] }
  return isOfPrice && before ? withLastOne(before, whole) : whole
}
