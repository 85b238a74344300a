/** What the rider himself set out to do on some day or at an event: his notes and the targets of his races tell. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { capitalized, type Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { DateRange } from '../questions/dateRanges'
import { dateRangeText, type Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import type { FigureAnswering } from './figureAnswers'
import { partTexts } from './figureTexts'
import { sentencesOf } from './infoText'

const texts = {
  noted: {
    en: '{when}, your own note: “{note}”',
    pl: '{when}, Twoja własna notatka: „{note}”',
    de: '{when}, deine eigene Notiz: „{note}“',
    es: '{when}, tu propia nota: «{note}»',
  },
  target: {
    en: 'Your target for {race} ({day}): {time}.',
    pl: 'Twój cel na {race} ({day}): {time}.',
    de: 'Dein Ziel für {race} ({day}): {time}.',
    es: 'Tu objetivo para {race} ({day}): {time}.',
  },
  none: {
    en: '{when}: no aim of your own is recorded.',
    pl: '{when}: nie ma zapisanego Twojego własnego celu.',
    de: '{when}: Kein eigenes Ziel ist eingetragen.',
    es: '{when}: no hay anotado ningún objetivo tuyo.',
  },
  noneElse: {
    en: 'Apart from that, no aim of your own is recorded.',
    pl: 'Poza tym nie ma zapisanego Twojego własnego celu.',
    de: 'Sonst ist kein eigenes Ziel eingetragen.',
    es: 'Aparte de eso, no hay anotado ningún objetivo tuyo.',
  },
  onlyNote: {
    en: 'Noted for that time: “{note}”',
    pl: 'Notatka z tego czasu: „{note}”',
    de: 'Notiert für diese Zeit: „{note}“',
    es: 'Anotado para esos días: «{note}»',
  },
} satisfies Record<string, Texts>

/** "Next time brake later into T1", "must work on my body position" */
const aiming = anyOf([
  'next (time|outing|ride|session|event)|(need|want|have|must|try|going) (to )?(practi[cs]e|work on|focus on)',
  'nachste[ns]? (mal|fahrt|session|event)|(muss|will|soll\\w*) (\\w+ ){0,6}(uben|arbeiten)',
  'nastepn(ym|y|a|ej) (raz\\w*|jaz\\w+|sesj\\w+)|(musze|chce|trzeba) (\\w+ )?((po)?cwiczyc|popracowac)',
  'proxim[oa] (vez|salida|tanda|rodada)|(tengo que|quiero|hay que|debo) (\\w+ )?(practicar|trabajar|mejorar)',
])

export const tellsAim = (sentence: string) => aiming.test(plain(sentence))

const doing = {
  en: 'work(?:ing)? on|practi[cs](?:e|ing)|focus(?:ing)? on|try(?:ing)?|improve|concentrate on',
  de: 'uben|arbeiten|probieren|ausprobieren|verbessern|achten|konzentrieren',
  pl: '(?:po)?cwiczyc|(?:po)?pracowac|poprawic|sprobowac|skupic',
  es: 'trabajar|practicar|mejorar|probar|centrarme',
}
/** "What goal did I set myself?", "what did I say I wanted to work on?" */
const setMyself = anyOf([
  '(?:did|have|had|do) i (?:\\w+ ){0,3}(?:goals?|targets?|aims?) (?:for|on)',
  '(?:hab|habe|hatte) (?:ich|i) (?:mir )?(?:\\w+ )?(?:ein|irgendein|kein)? ?ziele? (?:fur|am|gesetzt|eingetragen|notiert)',
  'mam (?:\\w+ ){0,3}cel (?:na|w)',
  '(?:tengo|puse|tenia) (?:\\w+ ){0,3}(?:objetivo|meta) (?:para|el)',
  '(?:goals?|targets?|aims?) (?:did|have|had) i (?:\\w+ )?(?:set|put|write|written|noted?|enter(?:ed)?|given?|g[ai]ve|pick(?:ed)?)',
  `what (?:did|had|have|was) i (?:\\w+ ){0,3}(?:say|said|plan(?:ned|ning)?|want(?:ed)?|mean|meant|decided?|going|set) (?:\\w+ ){0,5}(?:${doing.en})`,
  'what (?:did|had|have) i set (?:out|myself)',
  '(?<!(?:im|ins|zum|vom) )(?:ziele?|vorsatz) (?:\\w+ ){0,4}(?:hab|habe|hatte) (?:ich|i)\\b|(?:hab|habe|hatte) (?:ich|i) (?:\\w+ ){0,6}(?:vorgeno?m+en|als ziel|zum ziel)',
  `(?:was|woran|worauf) wollte? (?:ich|i) (?:\\w+ ){0,6}(?:${doing.de})`,
  '\\bcel(?:e|u)? (?:\\w+ ){0,4}(?:wpisa|ustawi|zapisa|ustali|postawi|wyznaczy|zalozy|zanotowa|da)l[ea]m|(?:wpisa|ustawi|zapisa|ustali|postawi|wyznaczy|zalozy|zanotowa)l[ea]m (?:\\w+ ){0,4}cel(?:e|u)?',
  `(?:co|nad czym|na czym) (?:\\w+ ){0,4}(?:chcia|mia|planowa|zamierza)l[ea]m (?:\\w+ ){0,4}(?:${doing.pl})|co (?:\\w+ ){0,3}postanowil[ea]m`,
  '(?:objetivos?|metas?) (?:\\w+ ){0,4}(?:puse|apunte|anote|propuse|marque|fije|puesto|apuntado|marcado)',
  `que (?:\\w+ ){0,3}(?:propuse|propuesto)|(?:que|en que) (?:\\w+ ){0,2}(?:queria|iba a|pensaba|dije) (?:\\w+ ){0,4}(?:${doing.es})`,
])

const reaching =
  /\b(reach\w*|hit|beat\w*|miss\w*|achiev\w*|managed?|off|erreicht|geschafft|fehl\w*|osiagn\w*|brak\w*|pobi\w*|alcan\w*|logr\w*|cumpl\w*|falt\w*)\b/

const dayMs = 86_400_000
const longestSpan = 7

/** The day or weekend that a question names; undefined for a longer time. */
export function dayNamed({ coming, past, said }: Scope, today: string): DateRange | undefined {
  const days = coming ?? past ?? (said.has('today') ? { from: today, to: today } : undefined)
  const isShort = days && Date.parse(days.to) - Date.parse(days.from) < longestSpan * dayMs
  return isShort ? days : undefined
}

/** The days that a question names, else those of the event or session on whose page it is asked. */
function daysOf(scope: Scope, records: RiderRecords): DateRange | undefined {
  const { category, id, coming, past, event } = scope
  if (coming ?? past) return coming ?? past
  if (scope.said.has('today')) return { from: records.today, to: records.today }
  if (category === 'event' && event?.startDate) {
    const from = event.startDate.slice(0, 10)
    return { from, to: event.endDate?.slice(0, 10) ?? from }
  }
  const day = records.sessions().find((session) => session.id === id)?.day
  return day ? { from: day, to: day } : undefined
}

const setsAim = (text: string) => setMyself.test(text) && !reaching.test(text)

const target = /\b(targets?|goals?|ziele?|cel[eu]?|objetivos?|metas?)\b/

/** "What target did I set for the race here?" */
export const asksTargetSet = ({ category, place, said }: Scope, text: string) =>
  category === 'track' && !!place && !said.has('season') && target.test(text) && setsAim(text)

const ownTarget = anyOf([
  '^(and )?what( ?s| is| are|re)? my (own |current )?((lap|target) )?(time )?(targets?|goals?|target times?)( (here|now|again|at the moment))?$',
  '^(und )?(was|wos|welches|welche|wie) (ist|is|sind|san|lautet|war)( denn| nochmal| eigentlich)* (mein|meine|mei) (eigenes )?(ziele?|zielzeit(en)?)( hier| grad| gerade)?$',
  '^(a )?(jak(i|ie)|co) (jest |mam |sa )?(moj|moje|swoj)? ?(cele?|czas docelowy)( tu| tutaj| teraz)?$',
  '^(y )?(cual|que) (es|son|era) (mis?|el mio) ?(propi[oa] )?(objetivos?|metas?|tiempo objetivo)( aqui| ahora)?$',
])
/** "What is my target?", and no word of a season or a race. */
export const asksOwnTarget = (text: string) => ownTarget.test(text)

/** "What did I say I wanted to work on today?", but neither a goal for the season nor the plan of the training */
export const asksAimThen = ({ category, said, coming, past }: Scope, text: string) =>
  category !== 'training' &&
  setsAim(text) &&
  !said.has('season') &&
  !said.has('next') &&
  (!!coming || !!past || said.has('today') || category === 'event' || category === 'session')

type Targets = Pick<ReturnType<RiderRecords['raceResults']>[number], 'qualifyingGoal' | 'raceGoal'>

/** The target times of a race, each with what it is for; empty if there are none. */
export const targetTimes = ({ qualifyingGoal, raceGoal }: Targets, { say, lap, list }: Formatter) =>
  list(
    [
      { goal: qualifyingGoal, part: partTexts.qualifying },
      { goal: raceGoal, part: partTexts.race },
    ].flatMap(({ goal, part }) => (goal ? `${lap(Math.round(goal * 1000))} (${say(part)})` : [])),
  )

export const aimThen: FigureAnswering = (records, formatter, scope) => {
  const { say, day } = formatter
  const days = daysOf(scope, records) ?? { from: records.today, to: records.today }
  const isThen = (date: string) => date.slice(0, 10) >= days.from && date.slice(0, 10) <= days.to
  const events = records.events().filter(({ startDate, endDate }) => {
    const from = startDate?.slice(0, 10)
    return !!from && from <= days.to && (endDate?.slice(0, 10) ?? from) >= days.from
  })
  const rides = records.sessions()
  const notes = records.notes().filter(({ at, sessionId, eventId }) => {
    const ride = rides.find(({ id }) => id === sessionId)
    return ride ? isThen(ride.day) : isThen(at) || events.some(({ id }) => id === eventId)
  })
  const when = capitalized(dateRangeText(days, formatter))
  const aims = notes.flatMap(({ text }) => sentencesOf(text).filter(tellsAim))
  const targets = records.raceResults().flatMap(({ race, day: then, qualifyingGoal, raceGoal }) => {
    const time = targetTimes({ qualifyingGoal, raceGoal }, formatter)
    return time && isThen(then) ? say(texts.target, { race, day: day(then), time }) : []
  })
  const [aim, ...others] = aims.map((note) => say(texts.noted, { when, note }))
  const left = notes.filter(({ text }) => !sentencesOf(text).some(tellsAim))
  return {
    head:
      aim ??
      (targets.length ? [...targets, say(texts.noneElse)].join(' ') : say(texts.none, { when })),
    facts: [
      ...others,
      ...(aim ? targets : []),
      ...left.slice(0, 3).map(({ text: note }) => say(texts.onlyNote, { note })),
    ],
  }
}
