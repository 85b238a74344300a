/** "Is Lea quicker than me at Brno?" and "who is quicker, Sam or Lea?" are answered with the best laps of both in the races of the team. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { capitalized, type Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { namesOf, type Place } from '../questions/namedRecords'
import { isKnown, type ParsedQuestion, parseQuestion, topicsOf } from '../questions/parsedQuestion'
import { namesRace } from '../questions/raceFacets'
import { scopeOf } from '../questions/scope'
import { partsOf } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { CoachQuestion } from './answerParts'
import { isCalled } from './racesMeant'
import { type BestInRace, rankings, rankingText } from './teamRanking'
import { asksTimesOfMate, timesOfMate } from './timesOfMate'

const texts = {
  yes: { en: 'Yes:', pl: 'Tak:', de: 'Ja:', es: 'Sí:' },
  no: { en: 'No:', pl: 'Nie:', de: 'Nein:', es: 'No:' },
  first: {
    en: '{first} is {gap} quicker than {second}.',
    pl: '{first} ma lepszy czas o {gap} niż {second}.',
    de: '{first} ist {gap} schneller als {second}.',
    es: '{first} es {gap} más rápido que {second}.',
  },
  youFirst: {
    en: 'you are {gap} quicker than {second}.',
    pl: 'masz lepszy czas o {gap} niż {second}.',
    de: 'Du bist {gap} schneller als {second}.',
    es: 'vas {gap} más rápido que {second}.',
  },
  youSecond: {
    en: '{first} is {gap} quicker than you.',
    pl: '{first} ma lepszy czas od Ciebie o {gap}.',
    de: '{first} ist {gap} schneller als du.',
    es: '{first} va {gap} más rápido que tú.',
  },
  notCompared: {
    en: 'No race of your team there has laps of both.',
    pl: 'W żadnym wyścigu zespołu na tym torze nie ma okrążeń obu osób.',
    de: 'In keinem Rennen deines Teams dort stehen Runden von beiden.',
    es: 'En ninguna carrera de tu equipo allí hay vueltas de ambos.',
  },
} satisfies Record<string, Texts>

const quicker = anyOf([
  '(faster|quicker|better (lap )?times?) than|beat(s|ing)?',
  '(schneller|flotter|fixer|bessere (runden)?zeiten) (\\w+ ){0,3}(als|wie)',
  '(szybsz\\w+|szybciej|lepsz\\w+ czas\\w*) (\\w+ ){0,3}(ode?|niz)',
  '(mas (rapid[oa]|veloz)|mejor(es)? tiempos?) (\\w+ ){0,3}(que|q)',
])
const slower = anyOf([
  '(slower|worse (lap )?times?) than',
  '(langsamer|schlechtere (runden)?zeiten) (\\w+ ){0,3}(als|wie)',
  '(wolniejsz\\w+|wolniej|gorsz\\w+ czas\\w*) (\\w+ ){0,3}(ode?|niz)',
  '(mas lent[oa]|peor(es)? tiempos?) (\\w+ ){0,3}(que|q)',
])
/** "Who is quicker, Lea or me?" and "how far ahead of Sam am I?" ask for no yes or no. */
const ofGap = anyOf([
  '(who|whos) (is |s )?(the )?(faster|quicker|slower)|(how (far|much)|gap) (\\w+ ){0,5}(ahead|behind|off|to|faster|quicker|slower)',
  'wer (ist|fahrt) (\\w+ )?(schneller|langsamer)|(wie ?(weit|viel)|abstand|vorsprung|ruckstand) (\\w+ ){0,5}(vor|hinter|zu|auf|schneller|langsamer)',
  'kto (jest|jezdzi) (\\w+ )?(szybsz\\w+|szybciej|woln\\w+)|(o ile|ile) (\\w+ ){0,4}(szybsz\\w+|szybciej|woln\\w+|trace|tracisz|przewagi|straty)',
  '(le|les) (saco|meto|gano|quito)|me (saca|mete|gana|quita)|quien (es|va) (\\w+ )?mas (rapid[oa]|lent[oa])',
])
const thanMe = anyOf([
  '(than|beats?|beating) (me|i|myself)',
  '(als|wie) (ich|i|mich)',
  'ode mnie|niz ja|mnie',
  '(que|q) (yo|mi|a mi)',
])

/** "Is she quicker?", after a question that names her. */
const herPace = anyOf([
  '(she|he|they) (\\w+ ){0,2}(faster|quicker|slower)',
  '(er|sie) (\\w+ ){0,2}(schneller|langsamer|flotter)',
  '(jest|jezdzi|ona|on) (\\w+ )?(szybsz\\w+|szybciej|wolniejsz\\w+|wolniej)',
  '(es|va|rueda) (\\w+ )?mas (rapid|lent)[oa]',
])
/** "And am I quicker than her?" */
const thanHer = anyOf([
  '(faster|quicker|slower) than (her|him|them|she|he)',
  '(schneller|langsamer|flotter) (als|wie) (er|sie)',
  '(szybsz\\w+|szybciej|wolniejsz\\w+|wolniej) od (niej|niego)',
  'mas (rapid|lent)[oa] (que|q) (ella|el)',
])
const slowly = anyOf([
  'slower|worse',
  'langsamer|schlechter\\w*',
  'woln\\w+|gorsz\\w+',
  'lent[oa]|peor(es)?',
])

/** The riders of the team whom a message names, beside the one who asks, as it names them. */
function matesNamed(records: RiderRecords, text: string) {
  const entries = records
    .raceSheets()
    .flatMap((race) => race.entries)
    .filter(({ riderId }) => riderId !== records.owner.id)
  const named = text
    .split(' ')
    .flatMap((word) => entries.find(({ name }) => isCalled(name, word))?.riderId ?? [])
  return [...new Set(named)]
}

/** Whom a conversation is about, where they ride, and in which words the rider asked. */
type Subject = { mate: string; other: string; place?: Place; asked: string }

const isCompared = (text: string) => quicker.test(text) || slower.test(text) || ofGap.test(text)

const onlyName = /^(and|what about|how about|und|was ist mit|a|i|co z|y|que tal) (\w+ )?\w+$/

/** "And at Poznań?" */
const namesOnlyPlace = (parsed: ParsedQuestion) =>
  !!parsed.named.place &&
  isKnown(parsed) &&
  [...topicsOf(parsed)].every((topic) => partsOf([topic]).every((part) => part === 'place'))

/** What a message asks of a team mate, by itself or after the messages before it. */
function subjectOf(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  before?: Subject,
): Subject | undefined {
  const asked = plain(question.text)
  const isAsked = isCompared(asked) || asksTimesOfMate(records, asked)
  const [mate, other = records.owner.id] = isAsked ? matesNamed(records, asked) : []
  if (!mate && !before) return undefined
  const parsed = parseQuestion(namesOf(records), question.text)
  const { place, places, past, said } = scopeOf(records, formatter, question, parsed)
  // the laps of one race or day are told by that race
  const isOfOneRace = namesRace(asked) || !!past || said.has('today')
  if (mate && (isCompared(asked) || !isOfOneRace)) return { mate, other, place, asked }
  if (!before) return undefined
  if (herPace.test(asked) || thanHer.test(asked))
    return { ...before, place: places[0] ?? before.place, asked }
  // "and Sam?"
  const [next] = onlyName.test(asked) ? matesNamed(records, asked) : []
  if (next) return { ...before, mate: next }
  return namesOnlyPlace(parsed) ? { ...before, place } : undefined
}

function comparedAt(
  records: RiderRecords,
  formatter: Formatter,
  { mate, other, place, asked }: Subject,
): Answer {
  const { say, seconds } = formatter
  const [latest, ...others] = rankings(records, { place }).flatMap(({ track, ranked }) => {
    const both = ranked.filter(({ entry }) => [mate, other].includes(entry.riderId))
    return both.length === 2 ? { track, ranked: both } : []
  })
  const [first, second] = latest?.ranked ?? []
  if (!latest || !first || !second) return { head: say(texts.notCompared), isOfAll: true }
  const isOwn = ({ entry }: BestInRace) => entry.riderId === records.owner.id
  // "is Lea quicker than me?" is about her, "am I quicker than Lea?" isn't
  const isOfMate = other !== records.owner.id || thanMe.test(asked) || herPace.test(asked)
  const isTrue = (isOfMate === (first.entry.riderId === mate)) === !slowly.test(asked)
  const known = {
    first: first.entry.name,
    second: second.entry.name,
    gap: seconds(second.lapMs - first.lapMs),
  }
  const verdict = isOwn(first) ? texts.youFirst : isOwn(second) ? texts.youSecond : texts.first
  const told = say(verdict, known)
  return {
    head: [
      ofGap.test(asked) ? capitalized(told) : `${say(isTrue ? texts.yes : texts.no)} ${told}`,
      rankingText(records, formatter, latest),
    ].join(' '),
    facts: others.map((one) => rankingText(records, formatter, one)),
    isOfAll: true,
  }
}

/** So many messages in a row may go on about somebody. */
const mostFollowed = 4

/** "What times does Lea do here?", "is she quicker than me?" and "and at Poznań?" are all about her. */
export function mateAgainstMe(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  before: string[],
): Answer | undefined {
  const subject = [...before, question.text]
    .slice(-mostFollowed)
    .reduce<Subject | undefined>(
      (told, text) => subjectOf(records, formatter, { ...question, text }, told),
      undefined,
    )
  if (!subject) return undefined
  return isCompared(subject.asked) || herPace.test(subject.asked) || thanHer.test(subject.asked)
    ? comparedAt(records, formatter, subject)
    : timesOfMate(records, formatter, subject)
}
