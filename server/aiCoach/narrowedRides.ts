/**
 * "My best lap in the heat", "when did I last ride at night?": such a question is answered from the rides in that air
 * or at that time of the day, as if there were no others.
 */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { asSession } from './answers/asSession'
import { isSameRide, isWholeDay } from './answers/rides'
import type { Formatter } from './formatter'
import { asksHowTo } from './questions/askingHow'
import { followingOf, partsSaid } from './questions/followingOf'
import { isComparing } from './questions/figureSaid'
import { classifyIntent } from './questions/intentClassifier'
import { type Names, namesOf } from './questions/namedRecords'
import { clausesOf, parseQuestion, startsAsking } from './questions/parsedQuestion'
import { homeOf } from './questions/scope'
import { tellsOfNoRide } from './questions/stories'
import { nuancesIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'

const texts = {
  heat: {
    en: 'rides with a recorded air temperature of {air} or more',
    pl: 'jazdy z zapisaną temperaturą powietrza od {air} wzwyż',
    de: 'Fahrten mit notierter Lufttemperatur ab {air}',
    es: 'rodadas con una temperatura del aire anotada de {air} o más',
  },
  cold: {
    en: 'rides with a recorded air temperature below {air}',
    pl: 'jazdy z zapisaną temperaturą powietrza poniżej {air}',
    de: 'Fahrten mit notierter Lufttemperatur unter {air}',
    es: 'rodadas con una temperatura del aire anotada por debajo de {air}',
  },
  evening: {
    en: 'rides that started between 18:00 and 5:00',
    pl: 'jazdy rozpoczęte między 18:00 a 5:00',
    de: 'Fahrten, die zwischen 18:00 und 5:00 Uhr begannen',
    es: 'rodadas que empezaron entre las 18:00 y las 5:00',
  },
  only: {
    en: '{told} Only counted: {rides}.',
    pl: '{told} Policzono tylko: {rides}.',
    de: '{told} Gezählt sind nur: {rides}.',
    es: '{told} Solo cuentan: {rides}.',
  },
  all: {
    en: '{told} That is of all your riding, not only: {rides}.',
    pl: '{told} To dotyczy wszystkich jazd, nie tylko: {rides}.',
    de: '{told} Das gilt für alle Fahrten, nicht nur: {rides}.',
    es: '{told} Eso es de todas tus rodadas, no solo de: {rides}.',
  },
  none: {
    en: '{where}: you have no {rides}.',
    pl: '{where}, {rides}: nie masz żadnych.',
    de: '{where}: Du hast keine {rides}.',
    es: '{where}: no tienes {rides}.',
  },
  everywhere: {
    en: 'All tracks',
    pl: 'Wszystkie tory',
    de: 'Alle Strecken',
    es: 'Todos los circuitos',
  },
} satisfies Record<string, Texts>

const hotFromC = 28
const coldBelowC = 10
const eveningFrom = 18
const nightUntil = 5

const saying = (ways: string[]) =>
  new RegExp(String.raw`(?<![\p{L}\d])(?:${ways.join('|')})(?![\p{L}\d])`, 'iu')

const very = String.raw`(?:(?:so|very|really|richtig|sehr|bardzo|tak|mucho|tanto) )?`

type Kind = {
  words: RegExp
  isMeant: (ride: Session, records: RiderRecords) => boolean
  name: (formatter: Formatter) => string
}

const kinds: Kind[] = [
  {
    words: saying([
      'in (?:the )?heat(?! of)|in (?:very )?hot (?:weather|conditions)|on (?:a )?hot days?',
      `(?:when|while) (?:it|the weather) (?:was|is|s|gets|got) ${very}hot`,
      'in der hitze|bei (?:der |großer )?hitze|bei hei(?:ß|ss)em wetter|an hei(?:ß|ss)en tagen',
      `(?:als|wenn|wo) es ${very}hei(?:ß|ss) (?:war|ist)`,
      'w upa(?:le|ł|l|ły|ly)|przy upale|podczas upa[łl](?:u|ów|ow)|w upalne dni|w gor[ąa]cu',
      `(?:gdy|kiedy|jak) (?:by[łl]o|jest) ${very}(?:gor[ąa]co|upalnie)`,
      `(?:con|en) (?:el |mucho )?calor|en d[ií]as (?:calurosos|de calor)`,
      `cuando (?:hac[ií]a|hace|hizo) ${very}calor`,
    ]),
    isMeant: ({ airTemperature }) => airTemperature !== null && airTemperature >= hotFromC,
    name: ({ say, temperature }) => say(texts.heat, { air: temperature(hotFromC) }),
  },
  {
    words: saying([
      'in the cold(?! (?:tires?|tyres?|pressures?))|in (?:very )?cold (?:weather|conditions)|on (?:a )?cold days?',
      `(?:when|while) (?:it|the weather) (?:was|is|s|gets|got) ${very}(?:cold|freezing)`,
      'in der k[äa]lte|bei (?:der |großer )?k[äa]lte|bei kaltem wetter|an kalten tagen',
      `(?:als|wenn|wo) es ${very}kalt (?:war|ist)`,
      'w zimnie|w ch[łl]odzie|przy zimnej pogodzie|w zimne dni|w mr[óo]z',
      `(?:gdy|kiedy|jak) (?:by[łl]o|jest) ${very}zimno`,
      `con (?:el |mucho )?fr[ií]o|en el fr[ií]o|en d[ií]as (?:fr[ií]os|de fr[ií]o)`,
      `cuando (?:hac[ií]a|hace|hizo) ${very}fr[ií]o`,
    ]),
    isMeant: ({ airTemperature }) => airTemperature !== null && airTemperature < coldBelowC,
    name: ({ say, temperature }) => say(texts.cold, { air: temperature(coldBelowC) }),
  },
  {
    words: saying([
      'in the evenings?|at night|evening(?= (?:laps?|sessions?|rides?|times?))',
      'am abend|abends|nachts|in der nacht|bei nacht',
      'wieczorem|wieczorami|w nocy|noc[ąa]',
      'por las? noches?|de noche',
    ]),
    isMeant(ride, records) {
      const hour = records.clocks().hourOf(ride)
      return !isWholeDay(ride) && (hour >= eveningFrom || hour < nightUntil)
    },
    name: ({ say }) => say(texts.evening),
  },
]

/** From this probability on a question is known to be about rides. */
const sure = 0.55

/** The questions whose answers are computed from rides alone. */
const ofRides = new Set(
  'best_lap consistency_trend heart_rate lap_average lap_consistency lap_slowest lean_angle ridden_last ridden_often ridden_total ridden_with setup_best setup_usage top_speed track_visits tracks_compare'.split(
    ' ',
  ),
)

/** Their answers also come from notes, results or totals, which tell of no air and no time of day. */
const ofAllRiding = new Set('crashes improved_where race_result tire_usage where_lose'.split(' '))

const without = (text: string, { words }: Kind) =>
  text
    .replace(words, ' ')
    .replace(/\s+/g, ' ')
    .replace(/ (?=[?.!,])/g, '')
    .trim()

/** What is left of "and in the heat?" */
const onlyAnd = /^((and|und|a|i|y|but|aber|ale|pero|what about|how about|co|que tal)( |$))*$/

/** The records as if these were the only rides. */
function withRidesOf(records: RiderRecords, { isMeant }: Kind): RiderRecords {
  const sessions = records.sessions().filter((one) => isMeant(one, records))
  const rides = records.rides().filter((one) => isMeant(one, records))
  const recordings = records.recordings().filter((recording) => {
    const session = records
      .sessions()
      .find((one) => one.day === recording.day && isSameRide(recording, one))
    return isMeant(session ?? asSession(recording), records)
  })
  return {
    ...records,
    sessions: () => sessions,
    rides: () => rides,
    recordings: () => recordings,
  }
}

type Asked = {
  kind: Kind
  /** The question without the words for these rides. */
  text: string
  before: string[]
  /** The question that the conversation is about. */
  subject: string
  /** An earlier message named these rides. */
  isHeard: boolean
}

/** The rides that a message names, or those of the question that it follows: "my best lap in the heat", "and at Brno?" */
function ridesAsked(known: Names, text: string, before: string[]): Asked | undefined {
  const clauses = clausesOf(text)
  const asked = clauses.some(startsAsking)
    ? clauses.filter((clause) => !tellsOfNoRide(clause))
    : [text]
  const named = kinds.filter(({ words }) => asked.some((clause) => words.test(clause)))
  // "quicker in the heat than in the cold?"
  if (named.length > 1) return undefined
  const follows = (message: string) => !!followingOf(message, parseQuestion(known, message))
  const [own] = named
  const rest = own ? without(text, own) : text
  const isOnlyAnd = !!own && onlyAnd.test(plain(rest))
  const opening = follows(text) || isOnlyAnd ? before.findLastIndex((one) => !follows(one)) : -1
  const thread = opening < 0 ? [] : before.slice(opening)
  const heard = thread.flatMap((one) => kinds.filter(({ words }) => words.test(one)))
  const kind = own ?? heard.at(-1)
  if (!kind || (isOnlyAnd && !thread.length)) return undefined
  const cleared = before.map((one) => kinds.reduce(without, one))
  return {
    kind,
    text: isOnlyAnd ? cleared.at(-1)! : rest, // the thread is a part of what was said before
    before: isOnlyAnd ? cleared.slice(0, -1) : cleared,
    subject: (own && !isOnlyAnd) || !thread.length ? rest : cleared[opening]!,
    isHeard: !own,
  }
}

export type Narrowed = {
  records: RiderRecords
  question: CoachQuestion
  before: string[]
  /** Says which rides the answer counts. */
  told: (answer: Answer) => Answer
  /** The answer where there are no such rides. */
  none?: Answer
}

/** The question without its heat, cold or evening, and the records that it is about; nothing if it names none. */
export function narrowedTo(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  said: string[],
): Narrowed | undefined {
  const known = namesOf(records)
  const narrowed = isComparing(nuancesIn(asked.text))
    ? undefined
    : ridesAsked(known, asked.text, said)
  if (!narrowed) return undefined
  const { kind, text, before, subject, isHeard } = narrowed
  const isOf = (labels: ReadonlySet<string>, question: string) =>
    classifyIntent(known, question, asked.category)
      .filter(({ label }) => labels.has(label))
      .reduce((sum, { probability }) => sum + probability, 0) > sure
  // "and the oil?" leaves the rides in the heat, "which tire was that on?" doesn't
  const isOther = isHeard && partsSaid(parseQuestion(known, text)).has('thing')
  const isLeft = isOther && !isOf(ofRides, text)
  const isOfAll = isOf(ofAllRiding, subject)
  if (isLeft || asksHowTo(text) || !(isOfAll || isOf(ofRides, subject))) return undefined
  const { say } = formatter
  const rides = kind.name(formatter)
  const only = isOfAll ? records : withRidesOf(records, kind)
  const home = homeOf(records, asked.category, asked.id)
  const isThere = only.rides().some(({ trackId }) => !home || trackId === home.id)
  const isOfTrack = !isOfAll && asked.category === 'session' && home
  return {
    records: only,
    // a single session is in one air and at one time, so its track is meant
    question: { ...asked, text, ...(isOfTrack ? { category: 'track', id: home.id } : {}) },
    before,
    told: (answer) => ({
      ...answer,
      head: say(isOfAll ? texts.all : texts.only, { rides }).replace('{told}', () =>
        answer.head.replace(/(?<![.?!][”“»]?)$/, '.'),
      ),
    }),
    none: isThere
      ? undefined
      : { head: say(texts.none, { where: home?.name ?? say(texts.everywhere), rides }) },
  }
}
