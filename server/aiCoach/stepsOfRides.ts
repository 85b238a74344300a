/** "How quick was I here last time?", "and the time before?": the ride or the session beside the one just told. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { bestText } from './answers/answerParts'
import { quickerOfTwo } from './answers/comparedInDay'
import { figureTexts } from './answers/figureTexts'
import { lapOfRides } from './answers/lapOfVisit'
import { daysRidden, type Occasion, occasionsOf, occasionText } from './answers/occasions'
import { ridesOfDay, whenRidden } from './answers/partOfDay'
import { byPace, quickest } from './answers/sessionFigures'
import { type Reply, replyWith } from './meanings'
import { ofRides } from './questions/labelsOfPast'
import { asksNextSession } from './questions/nextSession'
import { spanBeside } from './questions/otherTimes'
import { dayShown } from './questions/pageDay'
import { askedLast, type ParsedQuestion, topicsOf } from './questions/parsedQuestion'
import { isOver, nameOf } from './questions/scope'
import { type Step, stepSaid } from './questions/stepSaid'
import { withoutTime } from './questions/toldBefore'
import { partsOf, type Topic } from './questions/topics'
import { besideIt, figure, mayMean, namedIn, type Told, toldLast } from './stepsTold'
import { isEntered } from './recordsTold'
import type { Talk } from './talk'

/**
 * Answers a follow-up that moves to the ride, session or span of days beside the one just told.
 * The day to count from is mostly taken out of the text of earlier answers, the latest first, so
 * an answer has to name its day for a later step to work. The neighbour is then either put into
 * the earlier question, which is asked again, or told directly as a figure. A result of undefined
 * means that the message is no such step or that nothing to count from was found.
 */
const texts = {
  first: {
    en: '{what}: no ride before {day} is recorded.',
    pl: '{what}: nie ma zapisanej jazdy wcześniejszej niż {day}.',
    de: '{what}: Vor dem {day} ist keine Fahrt eingetragen.',
    es: '{what}: no hay anotada ninguna rodada antes del {day}.',
  },
  last: {
    en: '{what}: no ride after {day} is recorded.',
    pl: '{what}: nie ma zapisanej jazdy późniejszej niż {day}.',
    de: '{what}: Nach dem {day} ist keine Fahrt eingetragen.',
    es: '{what}: no hay anotada ninguna rodada después del {day}.',
  },
  lastSession: {
    en: '{when}: no later session of that day is recorded.',
    pl: '{when}: nie ma zapisanej późniejszej sesji tego dnia.',
    de: '{when}: Eine spätere Session an dem Tag ist nicht eingetragen.',
    es: '{when}: no hay anotada ninguna tanda posterior de ese día.',
  },
  firstSession: {
    en: '{when}: no earlier session is recorded.',
    pl: '{when}: nie ma zapisanej wcześniejszej sesji.',
    de: '{when}: Eine frühere Session ist nicht eingetragen.',
    es: '{when}: no hay anotada ninguna tanda anterior.',
  },
} satisfies Record<string, Texts>

/**
 * A step from one of these is answered with the laps of the neighbouring day, not by asking the
 * question again.
 */
const ofBests = ['best_lap', 'visit_lap']
const ofUse = ['ridden_last', 'track_visits', 'setup_usage', 'tire_usage']
const isOfRiding = ({ label }: Told) =>
  ofRides.has(label) || ofBests.includes(label) || ofUse.includes(label)

/**
 * The earlier messages are emptied so that the changed question is read by itself and not as a
 * follow-up once more. Without a guess for the old question there is nothing to repeat, and the
 * result is undefined.
 */
const sameAbout = (talk: Talk, { guess }: Told, parsed: ParsedQuestion): Reply | undefined => {
  const reply = guess && replyWith({ ...talk, before: [], earlier: [] }, parsed, guess)
  return reply && { ...reply, goesOn: true }
}

/** The same question about another day. */
function aboutDay(talk: Talk, told: Told, { from, rides }: Occasion) {
  // The day goes through the same reader as a typed message, so "2026-05-02" is turned into
  // "02.05.2026" first.
  const day = talk.read(from.split('-').toReversed().join('.'))
  const dated = askedLast(day, withoutTime(told.parsed))
  const track = rides[0]?.track
  // The place moves along with the day, because the neighbouring ride may have been on another
  // track. An occasion without rides has no track and leaves the named place as it was.
  const named = { ...dated.named, ...(track && { place: { id: track.id, name: track.name } }) }
  return sameAbout(talk, told, { ...dated, named })
}

/** "How many laps in June?", "and before that?" */
export function spanBesideTold(talk: Talk, step: Step, [told]: Told[]): Reply | undefined {
  // Only a stretch of several days is handled here. A single day, or a step that names a thing
  // such as a session, is left alone.
  const past = told?.scope.past
  if (!past || past.from === past.to || step.names.length) return undefined
  // The span is counted from the question at the root, so all steps since then are added up:
  // "before" is 1 and "after" is -1. A second "and before that?" gives 2, and an "after" following
  // those two gives 1 again.
  const back = [step, ...told.steps].reduce((sum, { way }) => sum + (way === 'before' ? 1 : -1), 0)
  const parsed = spanBeside(told.parsed, back)
  return parsed && sameAbout(talk, told, parsed)
}

/** Whether a question was about one occasion, which another can stand for. */
function isOfOccasion({ records }: Talk, step: Step, { label, scope, steps }: Told) {
  const { category, id, said, past } = scope
  const isOfPage = category === 'event' && isOver(records.event(id), records.today)
  // "my best lap here?", "and the time before?"
  const isOfBest = ofBests.includes(label) && !!scope.place && step.way === 'before'
  // A question that has been stepped from already counts as one about an occasion, so that a chain
  // of steps doesn't break off.
  return isOfPage || isOfBest || !!past || said.has('last') || steps.length > 0
}

/** "Where did I crash last?", "and before that?" asks for all the days before it. */
export function crashBeside(talk: Talk, step: Step, [told]: Told[]): Reply | undefined {
  const { records, formatter } = talk
  if (told?.label !== 'crashes' || !told.scope.said.has('last')) return undefined
  // The latest answer that names a day ridden wins, so a further step counts from the day told
  // last and not from the first one.
  const from = namedIn(told.lines, daysRidden(records.rides(), formatter))?.from
  // This reads as a typed span, such as "before 02.05.2026", and takes the place of the time in
  // the old question.
  const days = from && talk.read(`${step.way} ${from.split('-').toReversed().join('.')}`)
  return days ? sameAbout(talk, told, askedLast(days, withoutTime(told.parsed))) : undefined
}

/** The rides that a question was about by their days, and the day that it told. */
function daysTold({ records, formatter, category, question }: Talk, told: Told) {
  const { scope, label, lines, steps } = told
  // Occasions can include events without a ride, which can't be matched to a bike, a sky or
  // another named thing. Such questions, and those about races, therefore count in days ridden
  // only.
  const isOfThing = !!scope.sky || !!nameOf[category] || Object.values(scope.named).some(Boolean)
  const isOfRaces = label === 'race_result' || scope.said.has('raceRun')
  // On the page of an event the neighbour lies outside that event, so all rides are candidates;
  // elsewhere only those of the scope are.
  const rides = category === 'event' ? records.rides() : scope.withRecordings().whenever
  const all =
    asksWhen(told) && !isOfThing && !isOfRaces
      ? occasionsOf(records, formatter, scope.place).filter(
          // nobody knows whether he was at an event without a ride
          (one) => one.rides.length > 0 || one.to >= records.today,
        )
      : daysRidden(
          rides.filter(({ type }) => !isOfRaces || type === 'race'),
          formatter,
        )
  const named = namedIn(lines, all)
  // "how quick was I last time?" says itself which day it means, whenever the best lap was
  const isOfLast = !!named && ofBests.includes(label) && scope.said.has('last') && !steps.length
  // The best lap may be older than the last visit, so the day named in its answer would be the
  // wrong one to start from. Otherwise the named day counts, and the day of the event's page
  // stands in where no answer names one.
  const day = isOfLast
    ? scope.withRecordings().sessions[0]?.day
    : (named?.from ?? (category === 'event' && dayShown(records, { category, id: question.id })))
  return { all, day }
}

const asksWhen = ({ label, scope }: Told) =>
  label === 'ridden_last' || (ofUse.includes(label) && scope.said.has('when'))

/**
 * Finds the latest question about riding that a step can count from, takes its day from daysTold
 * and looks for the nearest day on the asked side. The answer then depends on the question: laps
 * for a best lap, occasions for a "when", and for the rest the same question about the new day.
 */
export function rideBeside(talk: Talk, step: Step, before: Told[]): Reply | undefined {
  const { records, formatter, category, question } = talk
  const isOther = category === 'session' || !mayMean(step, ['event', 'visit', 'day'])
  if (isOther || !records.sees('sessions')) return undefined
  const told = before.find((one) => isOfRiding(one) && isOfOccasion(talk, step, one))
  const isOfBest = !!told && ofBests.includes(told.label)
  // A step that says "day" is taken up only after a question about a best lap.
  if (!told || (step.names.includes('day') && !isOfBest)) return undefined
  const { scope } = told
  const { all, day } = daysTold(talk, told)
  if (!day) return undefined
  // Several entries can start on the nearest day, and all of them are returned. With starts on 2,
  // 9, 9 and 16 May, "before" the 16th gives both of the 9th.
  const others = besideIt(all, { from: day }, step.way)
  const [next] = others
  if (!next) {
    const what = nameOf[category]?.(records, question.id) ?? scope.place?.name
    return figure(() => ({
      head: formatter.say(step.way === 'before' ? texts.first : texts.last, {
        what: what ?? formatter.say(figureTexts.everywhere),
        day: formatter.day(day),
      }),
    }))
  }
  if (isOfBest) return figure(() => lapOfRides(next.rides, formatter, scope.sky))
  if (!asksWhen(told)) return aboutDay(talk, told, next)
  // Here all occasions of that day are told, with the best of their rides together, while the
  // branches above use the first one only.
  return figure(() => ({
    head: others.map((one) => occasionText(one, records, formatter)).join(' '),
    facts: [bestText(quickest(others.flatMap(({ rides }) => rides)), formatter)],
  }))
}

/** "Was I quicker there?" */
const there =
  /\b(there|then|that one|da|dort|dann|danach|tam|wtedy|ahi|alli|entonces|es[ae]|en la siguiente)\b/

/**
 * These can be answered from the laps alone, so they also work for a session that is only a
 * recording.
 */
const ofLaps = ['best_lap', 'lap_one', 'lap_slowest', 'session_analysis']

/** "How was it this morning?" */
const withoutDay = (parsed: ParsedQuestion): ParsedQuestion => ({
  ...parsed,
  words: parsed.words.filter(
    ({ topics }) => !topics.includes('dayPart') && !topics.includes('today'),
  ),
})

/** "And in the session after?", and what is asked of it where there is none. */
export function sessionBeside(talk: Talk): Reply | undefined {
  // Needs at least one earlier message, since the last entries of before and told are read without
  // a check.
  const { records, formatter, category, question, before, told } = talk
  const own = category === 'session' && records.rides().find(({ id }) => id === question.id)
  const step = stepSaid(question.text)
  const last = step ?? stepSaid(before.at(-1)!)
  if (!own || !last?.names.includes('session')) return undefined
  const isBefore = last.way === 'before'
  // Built before it is known to be needed, because the check below looks for this very sentence in
  // the last answer.
  const none = formatter.say(isBefore ? texts.firstSession : texts.lastSession, {
    when: whenRidden(records, own, formatter),
  })
  const isNoneTold = told.at(-1)!.includes(none) && there.test(plain(question.text))
  if (!step) return isNoneTold ? figure(() => ({ head: none })) : undefined
  // A step back may reach sessions of earlier days, but a step forward stays within the day of the
  // session shown.
  const all = isBefore ? records.rides() : ridesOfDay(records.rides(), own)
  const rides = all.filter(({ date }) => (isBefore ? date < own.date : date > own.date))
  if (!rides.length) return figure(() => ({ head: none }))
  const [root] = toldLast(talk)
  if (!root) return undefined
  const made = root.steps.length
  // the first step back completes the question before it, the next ones have only steps before them
  if (isBefore && !made) return undefined
  // Both picks count from the session of the page and rely on rides being listed latest first.
  // With later sessions 5, 4 and 3, the first step forward takes index -1, session 3, and the
  // second takes -2, session 4. Going back, one earlier step gives index 1, the second session
  // before. Running past the end gives undefined.
  const next = isBefore
    ? rides.filter(({ id }) => isEntered(records, id)).at(made)
    : rides.at(-1 - made)
  if (!next) return undefined
  // The page's id is swapped for that of the neighbour, and words such as "this morning" are
  // dropped, since they belonged to the session asked about first.
  if (isEntered(records, next.id))
    return sameAbout(
      { ...talk, question: { ...question, id: next.id } },
      root,
      withoutDay(root.parsed),
    )
  // of a recording, only the laps are known
  return made || ofLaps.includes(root.label)
    ? figure(() => lapOfRides([next], formatter, records.clocks().timeOf(next)))
    : undefined
}

/** "How did the next one go?", asked about the last session of a day. */
export function noNextSession({ records, formatter, category, question }: Talk): Reply | undefined {
  const own = category === 'session' && records.rides().find(({ id }) => id === question.id)
  if (!own || !asksNextSession(question.text)) return undefined
  // A later session on the same day means that there is something to tell, so this leaves the
  // question alone.
  return ridesOfDay(records.rides(), own).some(({ date }) => date > own.date)
    ? undefined
    : figure(() => ({
        head: formatter.say(texts.lastSession, { when: whenRidden(records, own, formatter) }),
      }))
}

const ofPace: Topic[] = ['fast', 'faster', 'best', 'progress']
const besidePace: Topic[] = [...ofPace, 'session', 'use', 'filler']

/** "And the one before?", "which was quicker?" compares the two just told. */
export function quickerOfTold(talk: Talk): Reply | undefined {
  const { records, formatter, now, before, told } = talk
  const said = topicsOf(now)
  // Each word has to fit a question about pace or be a mere asking word; one word about anything
  // else makes it a different question.
  const isAsked =
    said.has('which') &&
    ofPace.some((topic) => said.has(topic)) &&
    now.words.every(
      ({ topics }) =>
        topics.some((topic) => besidePace.includes(topic)) ||
        partsOf(topics).every((part) => part === 'asking'),
    )
  if (!isAsked || !stepSaid(before.at(-1)!) || !records.sees('sessions')) return undefined
  const days = daysRidden(records.rides(), formatter)
  // Finds the ride that an answer told of: first by place, then by day, then by the time of its
  // session. The place is checked too, so that two tracks ridden on one day aren't mixed up. If
  // the line has no such time, the first in order of pace is taken.
  const rideIn = (line: string) => {
    const there = days.filter(({ where }) => line.includes(where))
    const ofDay = byPace(namedIn([line], there)?.rides ?? [])
    return ofDay.find((ride) => line.includes(records.clocks().timeOf(ride))) ?? ofDay[0]
  }
  // Compares the last two answers in the order they were told. With only one answer, or the same
  // ride in both, there is nothing to compare.
  const [one, other] = told.slice(-2).map(rideIn)
  return one && other && one.id !== other.id
    ? figure(() => quickerOfTwo(records, formatter, [one, other]))
    : undefined
}
