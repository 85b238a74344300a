/** "I want to do a 2:05 here next year: how far off am I, and is that realistic?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { bestNear, goalText, toTarget } from '../answers/lapTargets'
import { isForTeam } from '../answers/rides'
import { quickest } from '../answers/sessionFigures'
import { lapInRace } from '../answers/teamLaps'
import { gainsIn } from '../answers/trackGains'
import { anyOf } from '../questions/askingHow'
import type { Talk } from '../talk'
import type { Comparison } from './comparisonAsked'

const texts = {
  missing: {
    en: '{track}: {gap} to go for {target}, your best lap is {lap} ({day}).',
    pl: '{track}: do {target} brakuje {gap}, Twoje najlepsze okrążenie to {lap} ({day}).',
    de: '{track}: Auf {target} fehlen dir {gap}, deine beste Runde ist {lap} ({day}).',
    es: '{track}: te faltan {gap} para {target}, tu mejor vuelta es {lap} ({day}).',
  },
  inReach: {
    en: 'Realistic: since {since} you have gained {gained} there.',
    pl: 'To realne: od {since} zyskane tam już {gained}.',
    de: 'Realistisch: Seit {since} hast du dort {gained} gewonnen.',
    es: 'Es realista: desde el {since} has ganado allí {gained}.',
  },
  ambitious: {
    en: 'Ambitious: that is more than the {gained} that you have gained there since {since}.',
    pl: 'To ambitne: od {since} zyskane tam dopiero {gained}.',
    de: 'Ehrgeizig: Das ist mehr als die {gained}, die du dort seit {since} gewonnen hast.',
    es: 'Es ambicioso: es más que los {gained} que has ganado allí desde el {since}.',
  },
  unknown: {
    en: 'With lap times of one day only, nobody can tell whether it is realistic.',
    pl: 'Przy czasach z jednego dnia nie da się powiedzieć, czy to realne.',
    de: 'Mit Rundenzeiten von nur einem Tag lässt sich nicht sagen, ob das realistisch ist.',
    es: 'Con tiempos de un solo día no se puede saber si es realista.',
  },
} satisfies Record<string, Texts>

const realistic = anyOf([
  'realistic\\w*|doable|achievable|feasible|possible|within reach|in reach|pipe dream|will i ever|(can|could|will) i (\\w+ )?(do|make|manage|get|reach) (it|that)|too ambitious|at (this|that|my) rate',
  'realistisch\\w*|machbar|drin|schaffbar|moglich|unrealistisch|spinn\\w*|schaff (ich|i) (das|des|die|a|ne)|zu ehrgeizig|utopisch|(werd\\w*|schaff\\w*) (ich|i) (\\w+ ){0,3}(je|jemals|irgendwann)|geht (si|sich|s) (das |des |dat )?aus|ausgehen|bei dem tempo',
  'realn\\w*|realistyczn\\w*|mozliw\\w*|osiagaln\\w*|do zrobienia|wykonaln\\w*|dam rade|marzeni\\w*|(czy )?kiedys (zejde|zrobie|pojade|wykrece)|w tym tempie',
  'realista|posible|factible|alcanzable|viable|lo (veo|ves) (posible|bien)|una locura|puedo (lograrlo|conseguirlo|llegar)|al ritmo que|(llegar|lograr|bajar|conseguir)e',
])
const missing = anyOf([
  'how (far|much|close)|(what|how much) (is|s) (missing|left)',
  'wie (weit|viel|nah)|wieviel|was fehlt',
  'ile (\\w+ ){0,4}brak\\w*|(jak )?daleko|ile (mi )?zostalo',
  'cuanto (\\w+ ){0,3}(falta|queda)|a cuanto|(como de )?lejos',
])
const aim = anyOf([
  'want|aim\\w*|goal|target|plan\\w*|hop(e|ing)|dream\\w*',
  'ziel|vorgenommen|will|mocht\\w*|plan\\w*|traum\\w*|wunsch\\w*',
  'cel\\w*|chc\\w+|marz\\w+|plan\\w*|zaklada\\w*',
  'objetivo|meta|quiero|quisiera|me gustaria|sueno|plan\\w*',
])

/** The lap time that the rider aims at, in this message or, for "is that realistic?", in the one before. */
const onlyTime =
  /^(and |so |what about |how about |und |was ist mit |a |co z |y |que tal )*(an? |eine? |ne |un )?\d \d\d$/

/**
 * A time in the message itself wins. Otherwise the message before is read again for its time, so a
 * bare "is that realistic?" still has a target; with neither it is undefined.
 */
const targetIn = ({ now, before, read, scopeOf }: Talk) =>
  scopeOf(now).laps.timeMs ??
  (before.length ? scopeOf(read(before.at(-1)!)).laps.timeMs : undefined)

export const aimInReach: Comparison = {
  // "What about a 1:38?" is tested as "what about a 1 38", which is why onlyTime looks for a space
  // between minutes and seconds.
  isMeant: (text) =>
    realistic.test(text) || onlyTime.test(text) || (aim.test(text) && missing.test(text)),
  tellsSeveral: true,
  answerTo(talk) {
    const { records, formatter, category, question, scope, before } = talk
    const target = category === 'training' ? undefined : targetIn(talk)
    if (!target) return undefined
    // "could I do a 1:40?", "what about a 1:38?"
    const isMore = onlyTime.test(plain(question.text))
    // A bare time is taken as an aim only right after a message about what is realistic; elsewhere
    // "and a 1:40?" could mean something else.
    if (isMore && !realistic.test(plain(before.at(-1) ?? ''))) return undefined
    const told = before.length ? talk.scopeOf(talk.read(before.at(-1)!)) : undefined
    // This message's place goes first, then that of the one before, then home. Without any of them
    // the rides of all tracks stay in.
    const place = scope.places[0] ?? told?.places[0] ?? scope.home
    const there = records
      .rides()
      .filter((ride) => !isForTeam(ride) && !ride.isWet && (!place || ride.trackId === place.id))
    // The ride found here also settles the track: gains and team laps below are looked up by its
    // trackId, so that tracks don't mix when no place is known.
    const best = bestNear(there, target)
    if (!best) return undefined
    const { say, lap, day, seconds } = formatter
    // With a best lap of 2:08.0 and a target of 2:05.0 this is 3000 ms. Zero or less means that
    // the time was already ridden.
    const gapMs = best.bestLapTime - target
    // a time that was ridden already has a first day, too
    if (gapMs <= 0)
      return () =>
        toTarget(records, formatter, { ...scope, place, laps: { ...scope.laps, timeMs: target } })
    const [gain] = gainsIn(there.filter(({ trackId }) => trackId === best.trackId))
    // What was gained so far is the yardstick. With 3.0 s to go, 3.5 s gained is in reach and 2.0
    // s is ambitious; an equal gain still counts as in reach. No gain, or one that isn't positive,
    // leaves the verdict at unknown.
    const verdict =
      gain && gain.gapMs > 0
        ? say(gapMs <= gain.gapMs ? texts.inReach : texts.ambitious, {
            since: day(gain.first.day),
            gained: seconds(gain.gapMs),
          })
        : say(texts.unknown)
    const head = say(texts.missing, {
      track: best.track.name,
      gap: seconds(gapMs),
      target: goalText(target, formatter),
      lap: lap(best.bestLapTime),
      day: day(best.day),
    })
    // A rider who only asks how far off the aim is gets the gap without a verdict.
    const isAsked = isMore || realistic.test(plain(question.text))
    // Team rides were kept out of the gap and the gains, but a team lap below the target is told
    // as a fact of its own. It has to be under the target, not equal to it; otherwise the list
    // holds false.
    const raced = records.rides().filter((ride) => isForTeam(ride) && ride.trackId === best.trackId)
    const forTeam = quickest(raced)
    const isUnder = !!forTeam && forTeam.bestLapTime < target
    return () => ({
      head: isAsked ? `${head} ${verdict}` : head,
      facts: [isUnder && lapInRace(forTeam, formatter)],
      isOfAll: true,
    })
  },
}
