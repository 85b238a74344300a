/** "Why?" after an answer: on which of the rider's figures it rests, as no record tells a reason. */

import type { Texts } from '../lib/language'
import type { Answer } from './answer'
import { bikeMeant } from './answers/costGroups'
import { asksWear } from './answers/fittedParts'
import { shortList } from './answers/stockAnswers'
import { partsMeant } from './answers/stockMeant'
import { textOf } from './questions/parsedQuestion'
import { phaseHead } from './answers/trainingPhases'
import { tireName, tireOf } from './answers/tireRecords'
import { tireState } from './answers/tireLife'
import { sessionsAt, setupRows } from './answers/trackAnswers'
import { bestAtBoth, setsAgainstTrack } from './answers/twoTracks'
import { byPace } from './answers/sessionFigures'
import type { Formatter } from './formatter'
import { type Reply, replyWith } from './meanings'
import { anyOf, asksWhy } from './questions/askingHow'
import { homeOf, type Scope } from './questions/scope'
import { plain } from '../lib/plainText'
import { askedBefore, bestLapTold } from './questions/toldBefore'
import { nuancesIn } from './questions/topics'
import type { Talk } from './talk'

/**
 * Stands in twice below: when advice comes back without facts, and when no rule fits the label of
 * the earlier question. Both times the answer is marked isGeneral.
 */
export const onlyFigures: Texts = {
  en: 'I only know the figures in your records, not the reason.',
  pl: 'Znam tylko liczby z Twoich zapisów, nie powód.',
  de: 'Ich kenne nur die Zahlen in deinen Aufzeichnungen, nicht den Grund.',
  es: 'Solo conozco las cifras de tus registros, no el motivo.',
}

/**
 * Names in braces are filled from the values given to say, so each key passed below must match its
 * placeholder in all four languages.
 */
const texts = {
  anySky: {
    en: 'Nobody can tell yet whether it will rain: slicks have no grip on a wet track, and rain tires wear out fast on a dry one.',
    pl: 'Nie wiadomo jeszcze, czy będzie padać: slicki nie trzymają na mokrym torze, a opony deszczowe szybko zużywają się na suchym.',
    de: 'Noch weiß niemand, ob es regnet: Slicks haben auf nasser Strecke keinen Grip, und Regenreifen verschleißen auf trockener schnell.',
    es: 'Aún no se sabe si va a llover: los slicks no agarran en mojado y los neumáticos de lluvia se gastan pronto en seco.',
  },
  setups: {
    en: '{track}: the choice of setup rests on your best lap with each one there. Quickest was “{setup}”, {lap}, on {rides:session}.',
    pl: '{track}: wybór ustawień opiera się na Twoim najlepszym okrążeniu z każdymi z nich. Najszybsze były „{setup}”, {lap}, {rides:session}.',
    de: '{track}: Die Wahl des Setups beruht auf deiner besten Runde mit jedem davon. Am schnellsten war „{setup}“, {lap}, in {rides:session}.',
    es: '{track}: la elección del reglaje se basa en tu mejor vuelta con cada uno. El más rápido fue «{setup}», {lap}, en {rides:session}.',
  },
  tires: {
    en: 'That rests on your best lap with each tire. I only know the figures in your records, not why one is quicker.',
    pl: 'To wynika z Twojego najlepszego okrążenia na każdej oponie. Znam tylko liczby z Twoich zapisów, nie powód, dla którego jedna jest szybsza.',
    de: 'Das beruht auf deiner besten Runde mit jedem Reifen. Ich kenne nur die Zahlen in deinen Aufzeichnungen, nicht den Grund, warum einer schneller ist.',
    es: 'Se basa en tu mejor vuelta con cada neumático. Solo conozco las cifras de tus registros, no por qué uno es más rápido.',
  },
  usualLife: {
    en: '{tire}: it has {laps:lap}, and your worn-out tires of this kind lasted {usual:lap} on average. The estimate rests on that.',
    pl: '{tire}: ma {laps:lap}, a Twoje zużyte opony tego rodzaju wytrzymały średnio {usual:lap}. Na tym opiera się szacunek.',
    de: '{tire}: Er hat {laps:lap}, und deine verbrauchten Reifen dieser Art hielten im Schnitt {usual:lap}. Darauf beruht die Schätzung.',
    es: '{tire}: lleva {laps:lap}, y tus neumáticos gastados de este tipo duraron de media {usual:lap}. En eso se basa la estimación.',
  },
  ownLife: {
    en: '{tire}: it has {laps:lap}, and no worn-out tire of this kind has laps to compare with. So I can only look at your lap times on it, not at the rubber.',
    pl: '{tire}: ma {laps:lap}, a żadna zużyta opona tego rodzaju nie ma okrążeń do porównania. Widzę więc tylko Twoje czasy na niej, a nie gumę.',
    de: '{tire}: Er hat {laps:lap}, und kein verbrauchter Reifen dieser Art hat Runden zum Vergleichen. Ich sehe also nur deine Rundenzeiten darauf, nicht den Gummi.',
    es: '{tire}: lleva {laps:lap}, y ningún neumático gastado de este tipo tiene vueltas para comparar. Solo veo tus tiempos con él, no la goma.',
  },
  below: {
    en: 'This is what it rests on:',
    pl: 'Opiera się to na tym:',
    de: 'Das beruht darauf:',
    es: 'Se basa en esto:',
  },
  phase: {
    en: 'The plan follows your next event and the days and times you chose. {phase}',
    pl: 'Plan zależy od Twojego następnego wydarzenia oraz wybranych dni i czasu. {phase}',
    de: 'Der Plan richtet sich nach deinem nächsten Event und den Tagen und Zeiten, die du gewählt hast. {phase}',
    es: 'El plan depende de tu próximo evento y de los días y tiempos que elegiste. {phase}',
  },
  least: {
    en: 'You set how many should be there, and there are fewer: {parts}.',
    pl: 'Masz mniej, niż wynosi ustawione przez Ciebie minimum: {parts}.',
    de: 'Du hast eingetragen, wie viele da sein sollen, und es sind weniger: {parts}.',
    es: 'Tú fijaste cuántos debe haber, y hay menos: {parts}.',
  },
} satisfies Record<string, Texts>

/**
 * These lists hold labels of the earlier question, not of the "why?" itself. No label stands in
 * two of them, so the order in which they are tested doesn't change the result.
 */
const ofSetups = ['setup_best', 'setup_conditions', 'event_equipment', 'setup_adapt']
const ofTirePace = ['quickest_with', 'tire_compare']
const ofTireLife = ['tire_life', 'tire_ok', 'tire_replace']

/** On which laps the choice of a setup rests. */
function reasonOfSetup(
  { records, question }: Talk,
  { say, lap, ...rest }: Formatter,
  scope: Scope,
) {
  // A place from the earlier question wins over the home track of the page's record. A track
  // without an id gives no sessions, so no best one is found and the general answer is told
  // instead.
  const track = scope.place ?? homeOf(records, question.category, question.id)
  const sessions = track?.id ? sessionsAt(records, track.id) : []
  // Sessions without a setup are passed over, even quicker ones. With 1:40 on no setup and 1:41 on
  // "Wet", "Wet" is named with 1:41. The count of rides below takes in each session here on that
  // setup, not just the quickest.
  const best = byPace(sessions).find(({ setup }) => setup)
  return track && best?.setup
    ? {
        head: say(texts.setups, {
          track: track.name,
          setup: best.setup.name,
          lap: lap(best.bestLapTime),
          rides: sessions.filter(({ setupId }) => setupId === best.setupId).length,
        }),
        rows: setupRows(sessions, { say, lap, ...rest }),
      }
    : undefined
}

/**
 * Tells the laps of the tire in question beside the usual life of its kind, or says that there is
 * nothing to compare with. Without a tire in the scope there is no reason to give, and the caller
 * falls back to the general answer.
 */
function reasonOfLife(
  { records }: Talk,
  { say }: Formatter,
  { related }: Scope,
): Answer | undefined {
  if (!related.tire) return undefined
  const tire = tireOf(records, related.tire)
  // Compared with undefined and not by truthiness, so a usual life of 0 would still count as
  // known.
  const { usual } = tireState(records, tire)
  const known = { tire: tireName(tire), laps: tire.laps }
  return {
    head:
      usual === undefined ? say(texts.ownLife, known) : say(texts.usualLife, { ...known, usual }),
  }
}

/** What an answer tells first is what it rests on. */
const mostReasons = 4

/**
 * For these labels the earlier question is answered again and its facts become the reasons. The
 * plan and shortage labels below have reasons built here instead.
 */
const ofFacts = ['oil_due', 'work_due', 'event_learnings', 'event_prepare', 'adjust_next']
const ofPlan = ['plan_today', 'plan_week']
const ofShortage = ['stock_low', 'stock']

/** The advice just given, with what it rests on. */
function reasonOfAdvice(
  talk: Talk,
  { label, parsed, guess, scope }: NonNullable<ReturnType<typeof askedBefore>>,
): Reply | undefined {
  const { records, formatter } = talk
  const { say } = formatter
  // Wraps an answer that is worked out only when the reply is used. The shortage branch still
  // looks up its parts before that, as it must know whether there is a reply at all.
  const figure = (answer: () => Answer): Reply => ({ kind: 'figure', goesOn: true, answer })
  if (ofPlan.includes(label))
    return figure(() => ({ head: say(texts.phase, { phase: phaseHead(records, formatter) }) }))
  // Needs leave to see spare parts, and a question that isn't about wear. Otherwise control falls
  // through to the facts below, which leave out the shortage labels, so the result is undefined.
  if (ofShortage.includes(label) && records.sees('spareParts') && !asksWear(textOf(parsed))) {
    const asked = { id: bikeMeant(scope) ?? '', corners: [], text: textOf(parsed), scope }
    const { parts } = partsMeant(records.shelf(), asked)
    // Narrows the shortages to what the earlier question meant: if pads and a filter are short but
    // it asked for pads, only pads are told. If none is left, the caller goes on to the general
    // answer.
    const missing = records.missingParts().filter(({ id }) => parts.some((part) => part.id === id))
    return missing.length
      ? figure(() => ({ head: say(texts.least, { parts: shortList(missing, formatter) }) }))
      : undefined
  }
  // Answering again needs the guess of the earlier question. Without one there is no reply from
  // here.
  const reply = guess && ofFacts.includes(label) ? replyWith(talk, parsed, guess) : undefined
  return (
    reply && {
      ...reply,
      goesOn: true,
      // Takes the place of the reply's own answer, which is awaited inside with the same
      // mustNotRide. Only head and facts are handed on, so other fields of that answer are
      // dropped.
      async answer(mustNotRide) {
        const { head, facts = [], next } = await reply.answer(mustNotRide)
        // there, the figures come first and the advice last
        const advice = (label === 'adjust_next' && next) || head
        // Empty facts go before the cut, so they don't use up places: one empty and five filled
        // facts still give four reasons.
        const reasons = facts.filter(Boolean).slice(0, mostReasons)
        return reasons.length
          ? { head: `${advice} ${say(texts.below)}`, facts: reasons }
          : { head: say(onlyFigures), isGeneral: true }
      },
    }
  )
}

/**
 * Answers a bare "why?" from what was asked before. The question of rain or dry comes first, then
 * the advice, then the figures of setups and tires. Once the message counts as a "why?", there is
 * a reply in every case, at least the general one.
 */
export function reasonOfAnswer(talk: Talk): Reply | undefined {
  const { formatter, question, before } = talk
  if (!asksWhy(question.text)) return undefined
  const told = askedBefore(talk, before)
  // Nothing told leaves an empty label, which no list holds, and no scope, so the reason below
  // stays undefined.
  const { label = '', scope } = told ?? {}
  // "will it rain?", "which tires?", "why?"
  const isOfSky =
    nuancesIn(before.at(-1) ?? '').has('whichTires') &&
    askedBefore(talk, before.slice(0, -1))?.label === 'event_weather'
  if (isOfSky)
    return {
      kind: 'figure',
      goesOn: true,
      answer: () => ({ head: formatter.say(texts.anySky), isGeneral: true }),
    }
  // Advice may be undefined even for a label that it handles, such as a stock question with
  // nothing short, so the steps after it must still run.
  const advice = told && reasonOfAdvice(talk, told)
  if (advice) return advice
  const reason =
    scope &&
    (ofSetups.includes(label)
      ? reasonOfSetup(talk, formatter, scope)
      : ofTireLife.includes(label)
        ? reasonOfLife(talk, formatter, scope)
        : ofTirePace.includes(label)
          ? { head: formatter.say(texts.tires) }
          : undefined)
  // The answer is worked out here, before the reply is used, unlike the advice above.
  const answer = reason ?? { head: formatter.say(onlyFigures), isGeneral: true as const }
  return { kind: 'figure', goesOn: true, answer: () => answer }
}

/**
 * Written without accents, as the text goes through plain first. Up to three words may stand in
 * the gap: "how far is that from" matches with "is that" in it.
 */
const howFarOff = anyOf([
  'how far (\\w+ ){0,3}from|how (far|much) (off|slower|quicker|faster|behind|ahead)|how does (that|it|this) compare|(compared|difference) (to|with|from)',
  '(wie ?viel|um wie ?viel|wie weit) (\\w+ ){0,3}(langsamer|schneller|weg|entfernt|hinter|von)|verglichen mit|im vergleich zu|unterschied zu',
  '(o )?ile (\\w+ ){0,3}(wolniej|szybciej|gorzej|lepiej|brakuje)|w porownaniu (z|do)|jak (to )?(daleko|sie ma) (\\w+ )?(od|do)',
  'cuanto (\\w+ ){0,3}(mas (lento|rapido)|peor|mejor|lejos)|a cuanto (\\w+ ){0,2}de|comparado con|diferencia con',
])

/** "My best lap at Poznań?", "how far off is that from Brno?" */
export function lapAtOtherTrack(talk: Talk): Reply | undefined {
  // The other track must be named in this message, while the first comes from the best lap told
  // before. Both a place with an id and words of comparison are needed; "and at Brno?" alone is
  // left to other replies.
  const { records, formatter, question, before, now, category } = talk
  const other = now.named.place
  const text = plain(question.text)
  if (!other?.id || !(howFarOff.test(text) || setsAgainstTrack(text))) return undefined
  const told = bestLapTold(talk, before)
  const track = told && (told.scope.place ?? homeOf(records, category, question.id))
  // A track can't be compared with itself, so naming the one already told gives no reply.
  if (!track?.id || track.id === other.id) return undefined
  // The track told before goes first, the one just named second.
  const both = bestAtBoth(records, formatter, [track.id, other.id])
  return both && { kind: 'figure', goesOn: true, answer: () => both }
}
