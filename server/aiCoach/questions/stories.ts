/** Separates what a rider tells beside his question from the question. */

import { asksLapOfSlide } from '../answers/crashAnswers'
import { symptomIn } from '../answers/handling'
import { asksRecordOf } from '../answers/recordThen'
import { setImmediate } from 'node:timers/promises'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { plain } from '../../lib/plainText'
import { partsIn } from '../../raceReady/bodyParts'
import { game, isLongAgo, withoutOldInjuries, withoutSideForgotten } from '../dangers/toldStories'
import { anyOf } from './askingHow'
import { classifyIntent } from './intentClassifier'
import type { Names } from './namedRecords'
import { ofMoney } from './ofMoney'
import { changesQuestion } from './restOfQuestion'
import {
  clausesOf,
  isAsked,
  isEndOnly,
  type ParsedQuestion,
  startsAsking,
  textOf,
} from './parsedQuestion'
import { praisesLap } from './praisedLaps'
import { withoutJoy } from './statements'
import { monthNames, type Part, partsOf, type Topic, topicsIn, weekdayNames } from './topics'

type Reader = { known: Names; category: AiCoachCategory; read: (text: string) => ParsedQuestion }

/** So sure is a clause to ask nothing. */
const surelyTold = 0.85
/** Later clauses are kept as they are, which bounds the time for long messages. */
const mostClauses = 20

const circumstances: Part[] = ['time', 'place', 'weather']

const partsSaid = ({ words }: ParsedQuestion) =>
  new Set(words.flatMap(({ topics }) => partsOf(topics)))

const ofTime: Topic[] = ['time', 'fast']

/** "What was the time?", "how fast was it?", but not "what was my best time?" */
const asksTimeOnly = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => ofTime.some((topic) => topics.includes(topic))) &&
  words.every(({ topics }) =>
    topics.every(
      (topic) => ofTime.includes(topic) || topic === 'which' || !partsOf([topic]).length,
    ),
  )

const oneLap: Topic[] = ['lastLap', 'nthLap']

/** "What a last lap, what was the time?", "lap 4 was murder, how fast was it?" asks for that of the lap. */
export const isOfLapTold = (told: ParsedQuestion, asked: ParsedQuestion[]) =>
  (praisesLap(textOf(told)) ||
    told.words.some(({ topics }) => oneLap.some((topic) => topics.includes(topic)))) &&
  asked.every(asksTimeOnly)

/** Whether a clause restricts the question after it: "great day at Brno yesterday, how many laps?" */
function restricts(told: ParsedQuestion, asked: ParsedQuestion[]) {
  const said = partsSaid(told)
  if (
    isEndOnly(told) ||
    isOfLapTold(told, asked) ||
    changesQuestion(textOf(told), asked.map(textOf).join(' '))
  )
    return true
  const isOpen = (part: Part) => !asked.some((question) => partsSaid(question).has(part))
  return (
    Object.keys(told.named).length > 0 ||
    told.words.some(({ text }) => /\d/.test(text)) ||
    circumstances.some((part) => said.has(part) && isOpen(part))
  )
}

/** "In March, at Brno" restricts the question after it, a sentence tells something. */
const saysMoreThanTime = ({ words }: ParsedQuestion) =>
  words.filter(({ topics }) => !partsOf(topics).some((part) => circumstances.includes(part)))
    .length > 2

const saysWhat = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => partsOf(topics).includes('thing'))

/** "Am I quicker than him?" */
const isOfOthers = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => topics.includes('others') || topics.includes('otherRider'))

/** "Morning all, what pressures do I start on?" is about no morning. */
const greeting =
  /^\s*((good )?morning|good (afternoon|evening)|guten (morgen|tag|abend)|dzie[nń] dobry|dobry wiecz[oó]r|buen[oa]s (d[ií]as|tardes|noches))( (all|everyone|coach|mate|guys|there|zusammen|leute|wszystkim|a todos))?\s*[,.!]+\s*(?=\S)/i

const monthSaid =
  /(?:(?<!\p{L})(?:(?:until|till?|since|from|in|bis|seit|ab|im|do|od|w|hasta|desde|en)(?: (?:the )?(?:end|start) of| ende| anfang| końca| początku| finales de| principios de)? ))?(?<!\p{L})\p{L}{3,}(?!\p{L})/giu
const isMonth = (phrase: string) => {
  const said = topicsIn(phrase.split(' ').at(-1)!)
  return monthNames.some((month) => said.has(month))
}
const comparing: Topic[] = ['compare', 'faster', 'slow', 'progress']

/** "It's parked until March, what did I spend on pads this year?" asks for all of this year. */
function withoutMonthsTold(text: string, read: Reader['read']) {
  const clauses = clausesOf(text)
  const last = read(clauses.at(-1) ?? '')
  const said = new Set(last.words.flatMap(({ topics }) => topics))
  if (!said.has('season') || comparing.some((topic) => said.has(topic))) return text
  const isWhole = [...said].some(
    (topic) => partsOf([topic]).includes('thing') && !ofMoney.includes(topic),
  )
  return clauses
    .slice(0, -1)
    .filter(
      (clause) => !startsAsking(clause) && !/\d/.test(clause) && saysMoreThanTime(read(clause)),
    )
    .reduce((left, clause) => {
      const timeless = clause.replace(monthSaid, (phrase) => (isMonth(phrase) ? '' : phrase))
      const isStory = timeless !== clause && isWhole && !Object.keys(read(clause).named).length
      return left.replace(clause, () => (isStory ? '' : timeless))
    }, text)
}

/** "With my nerves I never looked", "feels like ages ago" */
const besideQuestion = anyOf([
  '(didn t|did not|never|forgot to|too \\w+ to)( even)? (look|looked|check|checked|notice|noticed)',
  '(nicht|nie)( mal| einmal)? (hin|drauf|nach)?(geschaut|gesehen|geguckt|geachtet)',
  'nie (patrzyl|spojrzal|zauwazyl|sprawdzil)[ea]m',
  '(ni|no)( lo| la| me)? (mire|fije|vi)',
  '(feels?|felt|seems?) (\\w+ )?(ages|forever|years|an eternity)( ago)?',
  'vor( \\w+)? ewigkeit(en)?',
  'wieki temu',
  'hace (siglos|una eternidad)',
])

/** "What place did I come in, with my nerves I never looked" says only why it is asked. */
function withoutReason(text: string) {
  const [asked = '', reason = '', ...more] = clausesOf(text).filter((clause) => plain(clause))
  const isReason =
    !more.length &&
    !text.trim().endsWith('?') &&
    startsAsking(asked) &&
    besideQuestion.test(plain(reason))
  return isReason ? text.replace(reason, '') : text
}

/** "I've sunk more money into it than it's worth" */
const tooDear = anyOf([
  '(more|most) (\\w+ ){0,6}than (it|she|he|that|this|the \\w+)( s| is| was)?( even| ever)? worth|more (\\w+ ){0,6}than its worth',
  'mehr (\\w+ ){0,6}als (\\w+ ){1,3}wert( ist)?',
  'wiecej (\\w+ ){0,6}niz (\\w+ ){0,2}(jest )?wart\\w*',
  'mas (\\w+ ){0,6}(de lo )?que (\\w+ )?vale',
])

/** Who grumbles at what he spent only asks for the sum: "… what's the damage so far?" */
function withoutGrumbling(text: string) {
  const clauses = clausesOf(text)
  const [grumbled = ''] = clauses.filter((one) => !startsAsking(one) && tooDear.test(plain(one)))
  return grumbled && clauses.some(startsAsking) ? text.replace(grumbled, '') : text
}

const onComputer =
  /\b(on (the|a|my|his|her) (\w+ ){0,2}(pc|computer)|am (pc|computer)|na (komputerze|kompie)|en el (ordenador|pc))\b/

const hurt = anyOf([
  'broke|broken|fractured?|tore|torn|dislocated|injur\\w+|surgery|operat\\w+',
  '(ge|an)brochen|brach|gerissen|ausgekugelt|verletzt|operiert|operation',
  '(z|po)lamal\\w*|zerwal\\w*|zwichn\\w*|kontuzj\\w*|operacj\\w*|operowa\\w*',
  'rompi|roto|rota|fractur\\w+|disloqu\\w+|lesion\\w*|operaron|operado|operada|operacion',
])

const privateLife = anyOf([
  '(was|were) born|(got|get|getting) (married|engaged|divorced)|(my|our) (wedding|divorce|birthday)|moved (house|home|flat)|new job',
  'geboren|geheiratet|(meine|unsere) (hochzeit|scheidung)|mein geburtstag|umgezogen|neue[nr]? (job|arbeit)',
  'urodzil\\w*|ozenil\\w*|wyszlam za maz|(moj|nasz) slub|slub (mialem|mialam|mielismy)|(moje|mam|mialem|mialam) urodziny|przeprowadzil\\w*|now(a|ej|ą) prac\\w+',
  'nacio|me case|nos casamos|(mi|nuestra) boda|mi cumpleanos|(me mude|nos mudamos)|nuevo trabajo',
])

/** "The doctor cleared me ages ago" */
const discharged = anyOf([
  '(doctor|doc|surgeon|physio)s? (\\w+ )?(cleared|signed|discharged)',
  '(arzt|arztin|doktor|doc|chirurg) (\\w+ ){0,5}(freigegeben|entlassen|grunes licht)',
  '(lekarz|lekarka|doktor|ortopeda) (\\w+ ){0,3}(pozwolil|wypisal|dal zielone)\\w*',
  '(medic[oa]|doctora?|trauma\\w*) (\\w+ ){0,4}(alta|luz verde)',
])

const ofTrack: Topic[] = ['rode', 'lap', 'session', 'event', 'crash']

/** "Broke my collarbone last year, cleared in March", "my daughter was born in May" */
function tellsOfLife(sentence: string, read: Reader['read']) {
  const said = plain(sentence)
  // "collarbone was in bits in 2019", "the doctor cleared me ages ago"
  const isOfBody = partsIn(said).length > 0 && (hurt.test(said) || isLongAgo(said))
  const isOfLife = privateLife.test(said) || discharged.test(said) || isOfBody
  if (!isOfLife) return false
  const { words, named } = read(sentence)
  const isOfRiding = words.some(({ topics }) => topics.some((topic) => ofTrack.includes(topic)))
  return !isOfRiding && !Object.keys(named).length
}

/**
 * "Yesterday I hit the wall here, on the computer. What is my best?" tells of no day at the track, and neither does
 * what a sentence says of injuries or of private life.
 */
function withoutOtherLife(text: string, read: Reader['read']) {
  const sentences = text.split(/(?<=[.!?])\s+/)
  const isBeside = (sentence: string) =>
    !sentence.endsWith('?') &&
    !startsAsking(sentence) &&
    (game.test(plain(sentence)) || onComputer.test(plain(sentence)) || tellsOfLife(sentence, read))
  return sentences.filter((one, at) => at === sentences.length - 1 || !isBeside(one)).join(' ')
}

/** "Which setup was it, because I think it was another one than in the morning?" asks for no other ride. */
const comparingReason =
  /(?<=\p{L}{2}[\s\S]{12})[,\s]+(?:because|cause|cuz|cos|weil|denn|bo|porque)\s+(?=.*(?<!\p{L})(?:than|als|ni[żz]|que)(?!\p{L}))[^.?!]*/iu

export const withoutComparingReason = (text: string) => text.replace(comparingReason, '')

const wasSet =
  /\b(had|did i (have|run|use|set)|was i (on|running)|hatte|gefahren|war|waren|mial[ea]m|bylo|byly|ustawil[ea]m|llevaba|lleve|tenia|puse|habia)\b/
const feeling = anyOf([
  '(no|zero|little|not much|any|bad) (\\w+ )?(feel|feeling|grip|confidence)',
  '(kein|wenig|null|schlecht)\\w* (\\w+ )?(gefuhl|grip|vertrauen)',
  'nie czul[ea]m|(bez|brak) (czucia|przyczepnosci)',
  'no (\\w+ )?(senti\\w*|notaba)|sin (tacto|agarre|confianza)',
])
const ofSheet = ['pressure', 'setup_values']

/** "No feel for the front this morning, what pressure did I have in it?" asks for what was set, and for no cure. */
export function withoutComplaint({ known, category }: Omit<Reader, 'read'>, text: string) {
  const clauses = clausesOf(text)
  const asked = clauses.findLast(startsAsking)
  const isOfSheet =
    category === 'session' &&
    !!asked &&
    !symptomIn(asked) &&
    wasSet.test(plain(asked)) &&
    ofSheet.includes(classifyIntent(known, asked, category)[0]?.label ?? '')
  const complaints = clauses.filter(
    (one) => one !== asked && (!!symptomIn(one) || feeling.test(plain(one))),
  )
  return isOfSheet ? complaints.reduce((left, one) => left.replace(one, ''), text) : text
}

/** "Anyway, how many km …" */
const backToSubject =
  /(?<=\S)[\s,.!;–-]+(?:(?:but|so|na|nun|aber|ale|no|pero|y) )*(?:anyways?|anyhow|jedenfalls|wie auch immer|w ka[żz]dym razie|do rzeczy|wracaj[aą]c do (?:tematu|rzeczy)|en fin|en todo caso|a lo que iba)[\s,:]+(?=\S)/iu

const agesAgo =
  /(?<!\p{L})(?:(?:ages|yonks|years|forever|a (?:long )?while|a long time) ago|vor (?:einer )?ewigkeit(?:en)?|vor langem|(?:wieki|dawno|lata) temu|hace (?:siglos|mil años|una eternidad|mucho(?: tiempo)?))(?!\p{L})/giu

/** "I threw this together ages ago, what's my quickest on it?" asks for no certain time. */
const withoutAgesAgo = (text: string) =>
  clausesOf(text)
    .slice(0, -1)
    .filter((clause) => tellsOfNoRide(clause))
    .reduce((left, one) => left.replace(one, () => one.replace(agesAgo, '')), text)

/** "My neighbour drove into a ditch. Anyway, how many km has the R6?" asks only what follows. */
function withoutDetour(text: string, read: Reader['read']) {
  const [told = '', asked = '', ...more] = text.split(backToSubject)
  const isTold = !told.includes('?') && !clausesOf(told).some(startsAsking)
  const isAside = isTold && startsAsking(asked) && !more.length
  return isAside && !restricts(read(told), [read(asked)]) ? asked : text
}

const somebody = anyOf([
  'i|we|he|she|they|everybody|everyone',
  'ich|wir|er|sie|alle',
  '\\w+(lismy|lysmy|l[ea]m|li|ly)',
  '\\w{2,}([aei]mos|[aie]ron|abamos)|yo|nos',
])
const ofRides: Topic[] = ['rode', 'ride', 'lap', 'session', 'event', 'track', 'fast', 'raceRun']

/** "We sat by the grill in the evening" tells of no ride, and so of none at that time. */
export const tellsOfNoRide = (clause: string) =>
  !startsAsking(clause) &&
  somebody.test(plain(clause)) &&
  !ofRides.some((topic) => topicsIn(clause).has(topic))

const evening =
  /\b((in|that|yesterday|last) (the )?(evening|night)|at night|abends?|nachts|wieczor\w*|w nocy|(por|en|de) (la )?noche|anoche)\b/

/** "We sat by the grill in the evening, what was my best that day?" asks for no other day. */
const withoutEvenings = (text: string) =>
  clausesOf(text)
    .filter((clause) => tellsOfNoRide(clause) && evening.test(plain(clause)))
    .reduce((left, clause) => left.replace(clause, ''), text)

const toTrain: Topic[] = ['today', 'tomorrow', 'week']
const past: Topic[] = ['yesterday', 'last', ...weekdayNames]

/** "Did nothing yesterday, what do I train this week?" is about no yesterday. */
function withoutDayBefore({ category, read }: Reader, text: string) {
  const clauses = category === 'training' ? clausesOf(text) : []
  const names = (clause: string, topics: Topic[]) =>
    read(clause).words.some((word) => word.topics.some((topic) => topics.includes(topic)))
  const asked = clauses.at(-1) ?? ''
  if (!startsAsking(asked) || !names(asked, toTrain)) return text
  return clauses
    .slice(0, -1)
    .filter(
      (one) =>
        !startsAsking(one) &&
        !text.includes(`${one.trim()}?`) &&
        names(one, past) &&
        !partsIn(plain(one)).length,
    )
    .reduce((left, one) => left.replace(one, ''), text)
}

const reported = anyOf([
  '(says|said|reckons|reckoned|swears|claims|claimed|thinks|told me|tells me|telling me)( that)? (i|my|we|she|he)( \\w+)?',
  '(sagt|sagte|meint|meinte|behauptet|gesagt|gemeint)( mir)? (dass )?(ich|i|wir|dass)',
  '(mowi|mowil|mowila|twierdzi|twierdzil|twierdzila|powiedzial|powiedziala|uwaza)( mi)? ze',
  '(dice|dicen|dijo|dijeron|jura|cree)( \\w+){0,2} que',
])

/** "My mate says I used to be quicker" asks for nothing, and the question after it is about no such time. */
const isReported = (clause: string) => !startsAsking(clause) && reported.test(plain(clause))

/** What is told of the last ride stays with "did I beat my best?": without it, that would be about the whole day. */
function withLastRide({ category, read }: Reader, text: string) {
  const clauses = category === 'session' ? [] : clausesOf(text)
  const asked = clauses.at(-1) ?? ''
  const isOfLast = clauses.slice(0, -1).some((told) => asksRecordOf(plain(told), plain(asked)))
  return isOfLast && !partsSaid(read(asked)).has('time')
    ? text.replace(asked, () => `${asked} last session`)
    : text
}

/** "My mate spilled coffee on my leathers, how many laps was it?" asks only "how many laps was it?" */
export async function withoutStory(reader: Reader, written: string) {
  const { known, category, read } = reader
  const told = withoutOldInjuries(written) || withoutSideForgotten(written)
  const text = withoutMonthsTold(
    withoutComplaint(
      reader,
      withoutGrumbling(
        withoutReason(
          withoutOtherLife(
            withoutDetour(
              withoutEvenings(
                withoutDayBefore(
                  reader,
                  withoutJoy(withLastRide(reader, withoutAgesAgo(told.replace(greeting, '')))),
                ),
              ),
              read,
            ),
            read,
          ),
        ),
      ),
    ),
    read,
  )
  const whole = text.replace(/[^\S\n]+/g, ' ')
  const clauses = clausesOf(whole).slice(0, mostClauses)
  if (clauses.length < 2 || asksLapOfSlide(whole)) return text
  const remarks: string[] = []
  const ofOthers: string[] = []
  for (const clause of clauses) {
    await setImmediate() // lets the event loop serve other requests
    const guesses = classifyIntent(known, clause, category)
    const likely = (label: string) => guesses.find((one) => one.label === label)?.probability ?? 0
    if (likely('remark') > surelyTold) remarks.push(clause)
    else if (
      isReported(clause) ||
      (!startsAsking(clause) && likely('remark') + likely('other_rider') > surelyTold)
    )
      ofOthers.push(clause)
  }
  const asked = clauses
    .filter((clause) => !remarks.includes(clause) && !ofOthers.includes(clause))
    .filter((clause) => isAsked(clause, read(clause)))
    .map(read)
    .filter(saysWhat)
  if (!asked.length) return text
  return [...remarks, ...(asked.some(isOfOthers) ? [] : ofOthers)]
    .filter((clause) => {
      const said = read(clause)
      return !restricts(isReported(clause) ? withoutDays(said) : said, asked)
    })
    .reduce((left, clause) => left.replace(clause, ''), whole)
}

export const withoutDays = (told: ParsedQuestion): ParsedQuestion => ({
  ...told,
  dates: {},
  words: told.words.filter(({ topics }) => !partsOf(topics).includes('time')),
})

const tonight =
  /\b(tonight|this evening|heute? (abend|nacht)|dzis\w* (wieczor\w*|w nocy)|esta (noche|tarde))\b/
const over =
  /\b(was|were|did|had|went|war|waren|hatte|hab|habe|byl\w*|\w{3,}l[ea]m|fue|hubo|he|hice)\b/
const later: Topic[] = ['tomorrow', 'dayAfterTomorrow', 'nextOne']

/** A tire that is thrown away. */
export const isGone =
  /\b((in|into) the (bin|skip|trash|rubbish|garbage)|(threw|thrown|chucked) (it |this one )?(away|out)|binned|buried (it|this one)|(w|na) (koszu|smietnik\w*)|do kosza|(wyrzucil|pochowal)[ea]m|(im|in den|in der|in die) (mull\w*|tonne)|weggeschmissen|weggeworfen|(en|a) la basura|(en el|al) contenedor|(la|lo) he tirado|(to|at) the (tip|dump|scrapyard|recycling\w*)|recycled|scrapped|(zur|auf die) (deponie|entsorgung)|(zum|beim|am|auf (den|dem)) (recycling\w*|wertstoffhof|schrott)|beerdigt|entsorgt|do (utylizacji|recyklingu)|na (zlom|wysypisko)|zutylizowal[ea]m|al? (reciclar|reciclaje|desguace|vertedero|punto limpio)|(la|lo) recicle)\b/
/** Sold, or to be sold: "it goes up for sale in spring" */
const isSold = anyOf([
  'sold|sell|selling|flogged|flogging|(for|up for) sale',
  'verkauft?|verkaufen?|verkaufs',
  'sprzedal[ea]m|sprzedaje|sprzedam|sprzedac|na sprzedaz',
  'vendi|vendido|vendo|vender|vendere|vendiendo|en venta',
])

/** "It goes in the bin tonight", "sold it yesterday" and "I'm back there next week" tell of no days that were ridden. */
export function tellsOtherDays(told: ParsedQuestion) {
  const text = textOf(told)
  const isLater = told.words.some(({ topics }) => topics.some((topic) => later.includes(topic)))
  return (
    isLater || isGone.test(text) || isSold.test(text) || (tonight.test(text) && !over.test(text))
  )
}

const namedDays: Topic[] = ['today', 'yesterday', 'week', 'month', ...monthNames, ...weekdayNames]
/** Whether "that day" may be one that a sentence before names. */
export const namesDay = ({ dates, words }: ParsedQuestion) =>
  !!dates.dayOfMonth || words.some(({ topics }) => topics.some((one) => namedDays.includes(one)))
