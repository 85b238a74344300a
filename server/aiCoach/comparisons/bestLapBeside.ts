/** More of a best lap: its average speed, and on which lap of another session of that day it was. */

import type { Texts } from '../../lib/language'
import { sessionNamedBeside } from '../answers/comparedInDay'
import { rivals } from '../answers/circumstances'
import { kmh } from '../answers/comparisonAnswers'
import { lapTexts } from '../answers/lapTexts'
import { whenRidden } from '../answers/partOfDay'
import { isForTeam } from '../answers/rides'
import { isTimed, quickest } from '../answers/sessionFigures'
import { rankHead, toBest } from '../answers/sessionHead'
import { sessionName } from '../answers/singleLaps'
import { anyOf, asksHowTo } from '../questions/askingHow'
import { comparedRidesIn } from '../questions/comparedRides'
import { topicsOf } from '../questions/parsedQuestion'
import { nuancesIn } from '../questions/topics'
import type { Comparison } from './comparisonAsked'

const speedOfLap: Texts = {
  en: '{track}: {speed} on average over your best lap, {lap} ({when}).',
  pl: '{track}: średnio {speed} na najlepszym okrążeniu, {lap} ({when}).',
  de: '{track}: im Schnitt {speed} auf deiner besten Runde, {lap} ({when}).',
  es: '{track}: {speed} de media en tu mejor vuelta, {lap} ({when}).',
}

const yes: Texts = { en: 'Yes.', pl: 'Tak.', de: 'Ja.', es: 'Sí.' }
const no: Texts = { en: 'No.', pl: 'Nie.', de: 'Nein.', es: 'No.' }

const averageSpeed = anyOf([
  'average speed|avg speed|speed on average|average (\\w+ )?(kmh|km h|mph)',
  'durchschnittsgeschwindigkeit|durchschnittstempo|geschwindigkeit im schnitt|schnitt (\\w+ )?(kmh|km h)',
  'sredni\\w+ predkosc\\w*|predkosc\\w* sredni\\w+',
  'velocidad (media|promedio)|media de velocidad',
])

export const speedOfBestLap: Comparison = {
  isMeant: (text) => averageSpeed.test(text),
  answerTo({ records, formatter, category, scope }) {
    const { nuances, corners, places } = scope
    const isOfPage = category === 'event' || category === 'session' || category === 'track'
    // No best lap or no track length means no speed to tell. Corners and straights ask for the
    // speed on one part of the lap, and several places for a comparison, so they get no answer
    // here either.
    const best = quickest(scope.withRecordings().sessions)
    if (
      !isOfPage ||
      !best?.track.length ||
      corners.length ||
      places.length > 1 ||
      nuances.has('straight')
    )
      return undefined
    return () => ({
      head: formatter.say(speedOfLap, {
        speed: formatter.speed(kmh(best)),
        lap: formatter.lap(best.bestLapTime),
        track: best.track.name,
        when: whenRidden(records, best, formatter),
      }),
    })
  },
}

/** "On which lap was I quickest?", "and in the first session this morning?" */
export const bestLapThere: Comparison = {
  isMeant: (text) => !!comparedRidesIn(text) && !asksHowTo(text),
  isFollowUp: true,
  answerTo({ records, formatter, category, question, before, now }, text) {
    // What is asked comes from the message before, and which session from this one. Words about
    // the average, consistency or the worst lap change the question and end it here.
    const isOfLap = nuancesIn(before.at(-1) ?? '').has('whichLap')
    const said = topicsOf(now)
    const isOther = said.has('average') || said.has('consistent') || said.has('worst')
    if (category !== 'session' || !isOfLap || isOther) return undefined
    const id = sessionNamedBeside(records, question.id, text)
    const session = records.sessions().find((one) => one.id === id)
    // A session that isn't found is no error: laps is then empty, best undefined, and no answer is
    // given.
    const laps = session ? records.lapsOf(session.id) : []
    // toSorted leaves the list itself in its order. The lap is told by its lapNumber, not by its
    // position after sorting: with 1:42, 1:40 and 1:41 on laps 1 to 3 it is lap 2 of 3.
    const [best] = laps.toSorted((one, other) => one.time - other.time)
    return session && best
      ? () => ({
          head: formatter.say(lapTexts.onLap, {
            number: best.lapNumber,
            laps: laps.length,
            lap: formatter.lap(best.time),
            where: sessionName(records, session, formatter),
          }),
        })
      : undefined
  },
}

const wasQuickest = anyOf([
  '(was|is) (this|that|it) (\\w+ )?(my )?(quickest|fastest|best) (session|run|stint|outing)',
  '(war|wars|ist) (das|des|die|dies\\w*) (\\w+ ){0,3}(schnellste[rs]?|beste[rs]?) (session|turn|stint|lauf|ausfahrt)',
  '(to )?(byla|jest) (to )?(\\w+ )?naj(szybsz|lepsz)\\w+ (sesja|wyjazd|przejazd)',
  '(fue|es) (esta |esa )?(mi |la )?(tanda |sesion )?(mas rapida|mejor)( tanda| sesion)',
])

/** "Was that my quickest session this year?" */
export const quickestSession: Comparison = {
  isMeant: (text) => wasQuickest.test(text),
  answerTo({ records, formatter, category, question, scope }) {
    const shown = records.sessions().find(({ id }) => id === question.id)
    // A message about today or one day is turned down, since scope isn't passed on to the ranking
    // below and the day would be ignored.
    const isOfDay = scope.said.has('today') || scope.said.has('day')
    if (category !== 'session' || !shown || !isTimed(shown) || isOfDay) return undefined
    // Counts on rivals handing back the quickest ride first, with the shown one among them: once
    // team rides are dropped, the first has to be this session for a yes.
    const isQuickest = rivals(records, shown).filter((ride) => !isForTeam(ride))[0]?.id === shown.id
    return () => ({
      head: `${formatter.say(isQuickest ? yes : no)} ${rankHead(records, shown, formatter)}`,
      facts: [toBest(records, shown, formatter)],
    })
  },
}

/**
 * The end anchor matters: "by how much from the second" is about the second best lap, while "from
 * the second session" has a word after it and doesn't match.
 */
const toSecond = anyOf([
  '(from|than|to|off) (the |my )?(second|next)( best| quickest| one)*$',
  '(vor|als|zu[rm]?|gegenuber) (der |die |meiner )?(zweite[nr]?|zweitbeste[nr]?|zweitschnellste[nr]?|nachste[nr]?)( besten| schnellsten)?$',
  '(od|niz) (drugi\\w+|nastepn\\w+)( najlepsz\\w+| najszybsz\\w+)?$',
  '(de|a|que|con) la (segunda|siguiente)( mejor| mas rapida)?$',
])

/** "On which lap was I quickest, and by how much from the second?" */
export const bestBeforeSecond: Comparison = {
  tellsSeveral: true,
  // Both parts are needed, because "quicker than the second" alone doesn't say that laps are
  // meant.
  isMeant: (text) => toSecond.test(text) && nuancesIn(text).has('whichLap'),
  answerTo({ records, formatter, category, question }) {
    const session = records.sessions().find(({ id }) => id === question.id)
    const laps = session ? records.lapsOf(session.id) : []
    // Lap 5 in 1:40.2 and lap 3 in 1:40.5 give a gap of 0.3 s. Sorting keeps the gap at zero or
    // more, and a session with a single lap has no second, hence no answer.
    const [best, second] = laps.toSorted((one, other) => one.time - other.time)
    if (category !== 'session' || !session || !best || !second) return undefined
    const { say, lap, seconds } = formatter
    return () => ({
      head: say(lapTexts.twoLaps, {
        where: sessionName(records, session, formatter),
        number: best.lapNumber,
        lap: lap(best.time),
        gap: seconds(second.time - best.time),
        other: second.lapNumber,
        past: lap(second.time),
      }),
    })
  },
}

const untilThen: Texts = {
  en: '{track}: your best before that was {lap}, on {day}. You beat it by {gap} on {now}.',
  pl: '{track}: poprzedni najlepszy czas to {lap}, {day}. Poprawiony o {gap}: {now}.',
  de: '{track}: Deine Bestzeit davor war {lap}, am {day}. Am {now} hast du sie um {gap} unterboten.',
  es: '{track}: tu mejor tiempo anterior era {lap}, del {day}. Lo mejoraste en {gap} el {now}.',
}

/**
 * "Old best" may stand anywhere, but "best before that" has to end the message, since "before that
 * session" would name something else.
 */
const bestBeforeThat = anyOf([
  '(previous|former|old) (\\w+ )?(best|pb|record)|(best|pb|record) (\\w+ )?before (that|it)( one)?$',
  '(vorige|vorherige|alte|fruhere)[nrs]? (\\w+ )?(bestzeit|beste|rekord)|(bestzeit|beste|rekord) davor$',
  '(poprzedni|star|dawn)\\w* (najlepsz\\w+|rekord\\w*|zyciowk\\w+)',
  '(mejor (tiempo|vuelta|marca)|record|marca) (anterior|de antes)|(antigu[oa]|anterior) (mejor|record|marca)',
])
/** "How far off my old best am I?" wants a gap to it, and "did I beat it?" a yes or no. */
const whatOrWhen = anyOf([
  '(what|whats|when|and|which)',
  '(was|wann|wie|und|welche)',
  '(jak\\w+|kiedy|kiej|ile|a|i)',
  '(cual|cuando|que|y)',
])

/** "My best here?", "and the one before that, when was it?" */
export const previousBest: Comparison = {
  // The first word decides: "what was my old best?" passes, "how far off my old best am I?"
  // doesn't. split gives at least one element, so the ! holds.
  isMeant: (text) => bestBeforeThat.test(text) && whatOrWhen.test(text.split(' ')[0]!),
  answerTo({ records, formatter, category, scope }) {
    const { place, said, times } = scope
    const isOfRides = category === 'track' || category === 'session' || category === 'progress'
    const isOther = said.has('compare') || said.has('tire') || said.has('average')
    // Without a place no ride matches, so best stays undefined and no answer is given.
    const all = records.rides().filter((ride) => ride.trackId === place?.id && !isForTeam(ride))
    // Dry laps count unless the message says wet, and neither is measured against the other.
    const best = quickest(all.filter(({ isWet }) => isWet === said.has('wet')))
    // Only earlier days count, so a slower session on the day of the best lap isn't "before that".
    // With 1:41.0 in May, then 1:40.0 and 1:39.5 on one day in June, the past best is 1:41.0 and
    // the gap 1.5 s.
    const past =
      best && quickest(all.filter(({ day, isWet }) => day < best.day && isWet === best.isWet))
    // A named time, a comparison, tires or averages make it another question, and a first best lap
    // has nothing before it.
    if (!isOfRides || isOther || times.length || !best || !past) return undefined
    const { say, lap, day, seconds } = formatter
    return () => ({
      head: say(untilThen, {
        track: best.track.name,
        lap: lap(past.bestLapTime),
        day: day(past.day),
        gap: seconds(past.bestLapTime - best.bestLapTime),
        now: day(best.day),
      }),
      isOfAll: true,
    })
  },
}
