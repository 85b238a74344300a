/** "When does the van leave for Brno?" and "who comes along?" are answered from the calendar of the team. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { raceFacts } from './answers/raceFacts'
import { racesNamed } from './answers/racesMeant'
import { clockOf, teamPlans } from './answers/teamAnswers'
import { racesAhead, racesText } from './answers/teamRacesAhead'
import { asSentence, type Formatter, plainly } from './formatter'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import type { RaceFacet } from './questions/raceFacets'
import type { TeamDate } from './raceResults'
import type { RiderRecords } from './riderRecords'

/**
 * “none” is said only when a race was named and no journey fits it; “noDriver” stands before the
 * sentence of the journey.
 */
const texts = {
  leaves: {
    en: '“{title}”: {when}.',
    pl: '„{title}”: {when}.',
    de: '„{title}“: {when}.',
    es: '«{title}»: {when}.',
  },
  invited: {
    en: '“{title}”, {when}: {names} are invited.',
    pl: '„{title}”, {when}: zaproszone osoby to {names}.',
    de: '„{title}“, {when}: Eingeladen sind {names}.',
    es: '«{title}», {when}: están invitados {names}.',
  },
  noDriver: {
    en: 'Who drives is not recorded.',
    pl: 'Nie zapisano, kto prowadzi.',
    de: 'Wer am Steuer sitzt, ist nicht eingetragen.',
    es: 'No está anotado quién conduce.',
  },
  none: {
    en: 'No departure is recorded for {race}.',
    pl: 'Nie ma zapisanego wyjazdu na {race}.',
    de: 'Für {race} ist keine Abfahrt eingetragen.',
    es: 'No hay ninguna salida anotada para {race}.',
  },
} satisfies Record<string, Texts>

/**
 * A vehicle alone is not enough: journeyAsked also wants a word of leaving or a question of where
 * to meet.
 */
const vehicle = anyOf([
  '(?<!my )(van|minibus|bus|coach|truck|lorry|transporter|convoy|bakkie|ute)',
  '(team|klein|renn|mini)?bus(serl)?|transporter|sprinter|lkw|van|laster',
  'bus(a|em|ik\\w*)?|van(a|em)?|ciezarowk\\w+|transporter\\w*|furgonetk\\w+',
  'camioneta|furgo|furgoneta|camion|combi|bus|autobus|van',
])
/**
 * Words as common as “go” or “los” are allowed here because they count only beside a vehicle.
 */
const leaving = anyOf([
  'leav(e|es|ing)|sets? off|setting off|depart\\w*|go(es)?|going|roll(s|ing)? out|pick\\w*',
  '(ab|los|weg)?(fahrt|fahren|fahrn|geht|gehts)|abfahrt|los|ab|startet',
  'jedzie|jedziemy|odjezdza|odjazd|rusza\\w*|wyjezdza\\w*|wyjazd|startuje',
  'sale|salen|salimos|parte|salida|arranca|va|vamos',
])
/**
 * These speak of a departure clearly enough to need no vehicle, though a word of asking is still
 * required. “Abfahrt” and “odjazd” are in both lists, so that either word is a full question by
 * itself.
 */
const alone = anyOf([
  'when (do|are) we (roll(ing)? out|leav(e|ing)|set(ting)? off|travel\\w*|driv(e|ing) (to|down|up))|departure',
  'abfahrt|wann (fahren|fahrn) (wir|ma|mir) (\\w+ ){0,5}(los|ab|weg)',
  '(kiedy|o ktorej) (wyjezdzamy|ruszamy|wyruszamy|odjezdzamy)|odjazd',
  '(cuando|a (que|q) hora) (salimos|partimos) (para|hacia|a|de)',
])
const asking = anyOf([
  'when|what time|where|who|how early|latest|earliest',
  'wann|uhr|wo|woher|wer|wie fruh|abfahrt|spatestens',
  'kiedy|ktorej|skad|gdzie|kto|z kim|odjazd|najpozniej',
  'cuando|hora|donde|quien(es)?|mas tardar',
])
/**
 * Serves twice: beside a vehicle it can replace a word of leaving, and after an earlier answer it
 * is a follow-up. The anchored forms, such as “skad” or “y de donde”, must be the whole message.
 */
const whereToMeet = anyOf([
  'where (\\w+ ){0,3}(meet|from|leave|start)',
  'wo (\\w+ ){0,3}(tr[ei]ff\\w*|los|weg|abfahrt)|von wo|treffpunkt',
  '(gdzie|skad) (\\w+ ){0,3}(spotyk\\w+|zbiork\\w+|wyjazd|ruszamy|wyjezdzamy|odjazd)|^(a |i )?skad$',
  '(de )?donde (\\w+ ){0,3}(quedamos|vemos|juntamos|salimos|sale)|^(y )?(de )?donde$',
])
/**
 * Besides allowing a follow-up, a match here makes the answer list those invited and leave out the
 * note of the journey.
 */
const whoComes = anyOf([
  '(who|whos)\\b.*\\b(com(es|ing)|going|in (it|the van)|along|with (me|us)|travel\\w*|driv(es|ing)|else)',
  'wer\\b.*\\b(fahrt|kommt|mit|dabei|sitzt|alles?|aller)',
  'kto\\b.*\\b(jedzie|jeszcze|bedzie|z nami)|z kim',
  'quien(es)?\\b.*\\b(va|van|viene|vienen|mas|conmigo)|con quien',
])

/** Who sits at the wheel is nowhere recorded. */
const whoDrives = anyOf([
  'who( s| is)? (driv(es|ing)|at the wheel)( (it|us|the \\w+))?$',
  'wer (\\w+ )?(lenkt|steuert|sitzt am steuer)|wer fahrt (den|das|ihn)( (\\w*bus|transporter|auto))?$',
  'kto (\\w+ )?(prowadzi|kieruje|siedzi za kierownica)',
  'quien (\\w+ )?(maneja|conduce|lleva la (furgo\\w*|combi|camioneta))',
])

/** "When is the race, when does the van leave, and who rides?" asks of the race, too. */
const besideJourney = {
  start: anyOf([
    'when (is|s) (\\w+ ){0,6}(race|endurance)',
    'wann ist (\\w+ ){0,5}\\w*rennen',
    'kiedy (\\w+ ){0,4}wyscig\\w*',
    'cuando (es|son) (\\w+ ){0,4}(carrera|horas)',
  ]),
  riders: anyOf([
    'who\\w*\\b.*\\b(rid(es|ing)|riders?|rac(es|ing))',
    'wer\\b.*\\b(fahrer|startet)',
    'kto\\b.*\\b(startuje|zawodni\\w+)',
    'quien(es)?\\b.*\\b(corren?|pilotos?)',
  ]),
} satisfies Partial<Record<RaceFacet, RegExp>>

/** "I must fill up my van because…" is no question of the journey. */
const reason = /\b(bo|because|cos|weil|porque|pq)\b[^,.;!?]*/gi

/**
 * Each alternative needs a word for the team, so that a question on the rider's own calendar is
 * not taken.
 */
const listed = anyOf([
  '(what|whats|anything) (\\w+ ){0,5}(on|up|coming|planned|calendar|schedule\\w*|dates)\\b.*\\bteam|team (\\w+ )?(calendar|schedule|dates|plans)',
  'was (\\w+ ){0,4}(steht|ist|liegt) (\\w+ ){0,5}an\\b.*\\bteam|was steht\\b.*\\bteam|team(kalender|termine)|termine (\\w+ ){0,3}team',
  'co (\\w+ ){0,5}(w planie|planach|zaplanowan\\w+|kalendarz\\w*)\\b.*\\b(zespol|ekip|druzyn)\\w*|(terminy|kalendarz|plany) (\\w+ )?(zespol|ekip|druzyn)\\w*',
  '(que|q) (\\w+ ){0,5}(hay|viene|toca|tenemos|agenda|calendario)\\b.*\\bequipo|(calendario|agenda|fechas|planes) (del|de mi|de nuestro) equipo',
])

const racesToCome = anyOf([
  'how many (\\w+ )?races (\\w+ ){0,3}(still|left|to come|coming|ahead|do (i|we) have|are (there|left))',
  'wie ?viele? (\\w+ )?rennen (\\w+ ){0,4}(noch|vor uns|kommen|stehen|haben wir|hab ich)',
  'ile (\\w+ ){0,2}(wyscigow|zawodow) (\\w+ ){0,3}(jeszcze|mamy|zostalo|przed nami|bedzie)|ile jeszcze (wyscigow|zawodow)',
  'cuantas carreras (\\w+ ){0,3}(quedan|faltan|tenemos|tengo|hay)',
])

/**
 * Changes only the first four characters, so the day must begin with its year: “2026-01-31”
 * becomes “2027-01-31”.
 */
const yearLater = (day: string) => `${Number(day.slice(0, 4)) + 1}${day.slice(4)}`

/** "What's on in January in the team?" */
export function teamDatesAsked(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Answer | Promise<Answer> | undefined {
  // The count of races is tested first and wins if both patterns fit. If no race is ahead, the
  // result is undefined; it does not fall through to the plans of the team.
  const text = plain(asked.text)
  const isOfRaces = racesToCome.test(text)
  if (asked.category !== 'progress' || !(isOfRaces || listed.test(text))) return undefined
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), asked.text))
  const { past } = scope
  // a month without a year is that to come
  const coming = scope.coming ?? (past && { from: yearLater(past.from), to: yearLater(past.to) })
  // Only the first place of the question narrows the races.
  const races = isOfRaces ? racesAhead(records, { place: scope.places[0], coming }) : []
  if (isOfRaces)
    return races.length ? { head: racesText(races, formatter), isOfAll: true } : undefined
  // The wording is emptied and the scope handed over ready made, with the period that was moved
  // ahead.
  return teamPlans(records, formatter, { ...asked, text: '', scope: { ...scope, coming } })
}

const daysAhead = 60
/** A journey of the team is for a race that begins within so many days. */
const mostDaysBefore = 4
const dayMs = 86_400_000

/**
 * True if the journey starts at the same moment as the race or up to four days before, both ends
 * included. A journey three days ahead gives 259,200,000 ms, within the limit of 345,600,000; one
 * that starts after the race gives a negative number and fails. A date that cannot be parsed gives
 * NaN, which fails both comparisons.
 */
const isFor = (race: Pick<TeamDate, 'startDate'>) => (journey: TeamDate) => {
  const ms = Date.parse(race.startDate) - Date.parse(journey.startDate)
  return ms >= 0 && ms <= mostDaysBefore * dayMs
}

/**
 * There are two ways in: the message names a journey by itself, or it is a follow-up and the last
 * answer had the title of a journey in its first line. With undefined the question is left
 * unanswered here.
 */
export async function journeyAsked(
  records: RiderRecords,
  formatter: Formatter,
  { text: message }: CoachQuestion,
  lastAnswer = '',
): Promise<Answer | undefined> {
  // The reason is cut from the raw message because the clause ends at punctuation, which has to be
  // there still.
  const text = plain(message.replace(reason, ' '))
  const isNamed =
    ((vehicle.test(text) && (leaving.test(text) || whereToMeet.test(text))) || alone.test(text)) &&
    asking.test(text)
  const isOfPeople = whoComes.test(text)
  const isOfDriver = whoDrives.test(text)
  const isMore = isOfDriver || isOfPeople || whereToMeet.test(text)
  // Decided before the calendar is awaited, so that other questions cost no lookup.
  if (!isNamed && !(isMore && lastAnswer)) return undefined
  const { say, day, list } = formatter
  const dates = await records.teamCalendar(daysAhead)
  // The first time zone found in the calendar stands in for dates that have none.
  const zone = dates.find(({ timeZone }) => timeZone)?.timeZone ?? undefined
  const whenOf = (one: TeamDate) =>
    [day(one.startDate), clockOf(one, one.timeZone ?? zone, formatter)].filter(Boolean).join(', ')
  const journeys = dates.filter(({ type }) => type === 'TRAVEL')
  const head = plain(lastAnswer.split('\n')[0]!)
  // Only a follow-up is tied to the journey told before; a question that names a journey is looked
  // up afresh.
  const [told] = isNamed ? [] : journeys.filter(({ title }) => head.includes(plain(title)))
  if (!journeys.length || (!isNamed && !told)) return undefined
  // "when is the race, and when does the van leave?", "who rides in it?"
  const isOfRaceTold = records.raceSheets().some(({ title }) => head.includes(plain(title)))
  // After an answer that told of both a race and a journey, “who rides?” is about the race, so it
  // is not answered with those invited to the van.
  if (!isNamed && isOfRaceTold && besideJourney.riders.test(text)) return undefined
  // Compares strings, which is the order of time only while startDate has the ISO form in UTC that
  // toISOString gives. Races already begun drop out.
  const [race] = racesNamed(records.raceSheets(), text).filter(
    ({ startDate }) => startDate > records.now.toISOString(),
  )
  // The journey already told goes first, then the first in calendar order that fits the race.
  // Without a race any journey fits, so the first one is taken.
  const next = told ?? journeys.find(race ? isFor(race) : () => true)
  // Names are fetched only for a question about people or the driver; if nobody is invited, the
  // plain sentence with the time is used.
  const textOf = (one: TeamDate) => {
    const when = whenOf(one)
    const names = isOfPeople || isOfDriver ? records.invitedTo(one.id) : []
    return names.length
      ? say(texts.invited, { title: one.title, when, names: list(names) })
      : say(texts.leaves, { title: one.title, when })
  }
  if (!next) return { head: say(texts.none, { race: race!.title }), facts: journeys.map(textOf) } // only a race leaves out journeys
  if (isOfDriver) return { head: `${say(texts.noDriver)} ${textOf(next)}`, isOfAll: true }
  const note = next.description && asSentence(plainly(next.description))
  // “When is the race in Brno, and when does the van leave?” asks for the start as well, so that
  // answer is put before the journey. It needs a race found in the text; without one the facets
  // are ignored.
  const facets = (['start', 'riders'] as const).filter((one) => besideJourney[one].test(text))
  const meant = race && { races: [race], others: [], possible: [race] }
  const ofRace =
    meant && facets.length
      ? raceFacts(meant, facets, { records, formatter, text, who: text }).head
      : undefined
  return {
    head: [ofRace, textOf(next), !isOfPeople && note].filter(Boolean).join(' '),
    isOfAll: true,
  }
}
