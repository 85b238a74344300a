/** Exercises for the part of the body that a question names, and never for another. */

import type { TrainingCategory } from '@/contract/raceReady'
import type { Texts } from '../../lib/language'
import { type TrainedPart, warmUp } from '../../raceReady/exercises'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { inPlanFacts } from './exercisesInPlan'
import { sparingLegs } from './lastingLonger'
import { exerciseFact, notedParts, partsText, suitedFacts } from './suitedExercises'
import { trainingTexts } from './trainingTexts'

/**
 * Closes the recommendation of exercisesFor as its next step, whatever kind of exercise was found.
 * All four languages name the rest day, so a change to the advice has to be made in each.
 */
export const oftenEnough: Texts = {
  en: 'Two or three times a week is enough, with a rest day between.',
  pl: 'Wystarczą dwa, trzy razy w tygodniu, z dniem przerwy pomiędzy.',
  de: 'Zwei- bis dreimal pro Woche reicht, mit einem Ruhetag dazwischen.',
  es: 'Basta con dos o tres veces por semana, con un día de descanso en medio.',
}

/**
 * The milder rule beside oftenEnough: the same three times are enough, but no rest day is asked
 * for.
 */
export const dailyEnough: Texts = {
  en: 'Three times a week is enough, and every day does no harm.',
  pl: 'Trzy razy w tygodniu wystarczą, codziennie też nie zaszkodzi.',
  de: 'Dreimal pro Woche reicht, täglich schadet auch nicht.',
  es: 'Con tres veces por semana basta, y a diario tampoco hace daño.',
}

/**
 * The placeholders are filled by name from the object handed to say, so a renamed one has to
 * change in all four languages and at the call. The satisfies clause checks every entry as Texts
 * and still keeps the exact keys, so a mistyped texts.something fails to compile.
 */
const texts = {
  fitting: {
    en: 'For this ({parts}): {names}.',
    pl: 'Na to ({parts}): {names}.',
    de: 'Dafür ({parts}): {names}.',
    es: 'Para esto ({parts}): {names}.',
  },
  otherKind: {
    en: 'I have no exercise of this kind for this ({parts}), but another that trains it: {names}.',
    pl: 'Nie mam na to ({parts}) ćwiczenia tego rodzaju, ale ćwiczy to też: {names}.',
    de: 'Eine Übung dieser Art habe ich dafür nicht ({parts}), aber das trainiert es auch: {names}.',
    es: 'No tengo para esto ({parts}) un ejercicio de ese tipo, pero esto también lo trabaja: {names}.',
  },
  none: {
    en: 'None of the exercises that suit you is for this ({parts}).',
    pl: 'Żadne z ćwiczeń, które Ci odpowiadają, nie jest na to ({parts}).',
    de: 'Keine der Übungen, die zu dir passen, ist dafür ({parts}).',
    es: 'Ninguno de los ejercicios que te van bien es para esto ({parts}).',
  },
  spared: {
    en: 'I can recommend no exercise for this ({parts}): your notes say that something is to be spared ({noted}), and each one loads it.',
    pl: 'Nie mogę na to ({parts}) polecić żadnego ćwiczenia: według Twoich notatek trzeba coś oszczędzać ({noted}), a każde to obciąża.',
    de: 'Dafür ({parts}) kann ich dir keine Übung empfehlen: Laut deinen Notizen ist etwas zu schonen ({noted}), und jede belastet es.',
    es: 'Para esto ({parts}) no puedo recomendarte ningún ejercicio: según tus notas hay que cuidar algo ({noted}), y todos lo cargan.',
  },
  askFirst: {
    en: 'Ask a physiotherapist which of these you may do: {names}.',
    pl: 'Zapytaj fizjoterapeutę, co z tego możesz robić: {names}.',
    de: 'Frag in der Physiotherapie, was davon du machen darfst: {names}.',
    es: 'Pregunta a un fisioterapeuta cuáles de estos puedes hacer: {names}.',
  },
  soreness: {
    en: 'Sore muscles ease if you move them gently, and are usually fine again after two or three days.',
    pl: 'Na zakwasy pomaga spokojny ruch, zwykle mijają po dwóch, trzech dniach.',
    de: 'Muskelkater lässt nach, wenn du dich sanft bewegst, und ist meist nach zwei, drei Tagen weg.',
    es: 'Las agujetas se alivian con movimiento suave y suelen pasar en dos o tres días.',
  },
} satisfies Record<string, Texts>

/**
 * Together with mobility these are what exercisesFor falls back on. Recovery is left out of that
 * fallback, so it is searched there only if the caller asks for it.
 */
const strengthening: TrainingCategory[] = ['strength', 'sport_specific']
/**
 * Only easingSoreness searches these. It never falls back on strengthening, which would load
 * muscles that already hurt.
 */
const loosening: TrainingCategory[] = ['mobility', 'recovery']
/**
 * Goes as the count into each search of this file, so the answers for a body part and for soreness
 * keep the same length.
 */
const most = 4

/** Why nothing is recommended: the rider's notes, or what he has at hand. */
function noneFor(
  records: RiderRecords,
  formatter: Formatter,
  { wanted, kinds }: { wanted: TrainedPart[]; kinds: TrainingCategory[][] },
): Answer {
  const { say, list } = formatter
  // The same wish as in exercisesFor except for isAgainstNotes. That search has already come back
  // empty, so whatever turns up now is put down to the rider's notes.
  const wish = { count: most, wanted, isOnlyWanted: true, isAgainstNotes: true }
  // The kinds are tried in the caller's order, those asked for first, and the first list that
  // isn't empty wins. If strength gives nothing and mobility gives two, those two are the spared
  // ones. The empty list stands for no match in either.
  const spared =
    kinds.map((some) => suitedFacts(records, formatter, some, wish)).find((some) => some.length) ??
    []
  const { parts } = partsText(wanted, formatter)
  // Nothing was found even against the notes, so they are not the reason and must not be blamed.
  if (!spared.length) return { head: say(texts.none, { parts }) }
  // The set names a part once, even if several notes mention it.
  const noted = partsText([...new Set(notedParts(records))], formatter).parts
  // Without a part to name, the sentence about sparing would show empty brackets, so the plain
  // refusal is given instead.
  if (!noted) return { head: say(texts.none, { parts }) }
  // The head recommends nothing. The exercises appear only in the next step, as something to ask a
  // physiotherapist about.
  return {
    head: say(texts.spared, { parts, noted }),
    next: say(texts.askFirst, { names: list(spared.map(({ name }) => name)) }),
  }
}

/** Exercises of the kinds that were asked for, else others that train the same part. */
export function exercisesFor(
  records: RiderRecords,
  formatter: Formatter,
  {
    wanted,
    categories,
    text = '',
  }: { wanted: TrainedPart[]; categories: TrainingCategory[]; text?: string },
): Answer {
  const { say, list } = formatter
  const wish = { count: most, wanted, isOnlyWanted: true }
  // Kept apart from the final list, because its length also decides below whether the head says
  // that the kind asked for was found.
  const ofKind = suitedFacts(records, formatter, categories, wish)
  // The kinds not yet searched: a question for strength leaves sport_specific and mobility, one
  // for mobility leaves strength and sport_specific.
  const others = [...strengthening, 'mobility' as const].filter((one) => !categories.includes(one))
  // The second search runs only if the first is empty, so an answer never mixes the kind asked for
  // with a substitute.
  const suited = ofKind.length ? ofKind : suitedFacts(records, formatter, others, wish)
  // Both lists are handed on in the order in which they were searched, so that noneFor can repeat
  // the two searches against the notes.
  if (!suited.length) return noneFor(records, formatter, { wanted, kinds: [categories, others] })
  // Only the day of the event itself counts: with one day to go the value is 1 and the warning
  // below stays away.
  const isAtTrack = records.training().phase.daysToEvent === 0
  // One exercise outside mobility is enough to make the whole list tiring, and recovery counts as
  // outside too.
  const isTiring = suited.some(({ exercise }) => exercise.category !== 'mobility')
  const spares = sparingLegs(text, wanted)
  // Exercises can be found although the notes mention a wanted part. They are then still
  // recommended, but with the advice on when to stop.
  const isDelicate = notedParts(records).some((part) => wanted.includes(part))
  // The facts run in the order the rider needs them: first the warning for a day at the track,
  // then the exercises, then the cautions, and last what the plan holds. A condition that fails
  // leaves a falsy entry in the list instead of a text.
  return {
    head: say(ofKind.length ? texts.fitting : texts.otherKind, {
      ...partsText(wanted, formatter),
      names: list(suited.map(({ name }) => name)),
    }),
    facts: [
      isAtTrack && isTiring && say(trainingTexts.notToday),
      ...suited.map((exercise) => exercise.text),
      isDelicate && say(trainingTexts.stopAt),
      spares && say(spares),
      ...inPlanFacts(
        records,
        formatter,
        suited.map(({ exercise }) => exercise),
      ),
    ],
    next: say(oftenEnough),
  }
}

/** What loosens muscles that are sore from training. */
export function easingSoreness(
  records: RiderRecords,
  formatter: Formatter,
  sore: TrainedPart[],
): Answer {
  const { say, list } = formatter
  // Without a named part the search must not be narrowed to the wanted ones, since that list is
  // empty. The question is then about soreness in general.
  const wish = { count: most, wanted: sore, isOnlyWanted: sore.length > 0, isSore: true }
  const suited = suitedFacts(records, formatter, loosening, wish)
  // moving what does not hurt suits every injury
  const shown = suited.length ? suited : [exerciseFact(records, formatter, warmUp)]
  // The notes are mentioned only when the warm-up had to stand in, to explain why nothing else is
  // offered. With real matches the list stays empty and the fact drops out.
  const noted = suited.length ? [] : notedParts(records)
  const names = list(shown.map(({ name }) => name))
  // The fitting text needs a part for its brackets, so soreness without one gets the general
  // sentence.
  const exercises = sore.length
    ? say(texts.fitting, { ...partsText(sore, formatter), names })
    : say(trainingTexts.suited, { names })
  // The relief for sore muscles comes first and the exercises follow in the same head. The next
  // step is when to stop, not how often to train.
  return {
    head: `${say(texts.soreness)} ${exercises}`,
    facts: [
      ...shown.map(({ text }) => text),
      noted.length > 0 && say(trainingTexts.noted, partsText(noted, formatter)),
    ],
    next: say(trainingTexts.stopAt),
  }
}
