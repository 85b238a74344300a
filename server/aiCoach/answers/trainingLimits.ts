/** What the rider's training leaves out, and why. */

import type { ExcludedExercise } from '@/contract/raceReady'
import { exercises } from '../../raceReady/exercises'
import { exclusionsIn, exercisesIn, isTooMuchFor } from '../../raceReady/suitableExercises'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import type { Answering } from './answerParts'
import { partsNamed, partsText, profileOf, suitedFacts } from './suitedExercises'
import { phaseHead } from './trainingPhases'
import { kindNames, trainingTexts as texts } from './trainingTexts'

/** Whether every exercise of a kind loads a part that the rider's notes spare. */
function isTooMuch(kind: ExcludedExercise, noted: ReturnType<typeof exclusionsIn>) {
  // The kinds of an exercise are optional, and one without them never counts as belonging to any
  // kind.
  const such = exercises.filter(({ kinds }) => kinds?.includes(kind))
  // The length check is needed because every() is true for an empty list: a kind with no exercise
  // at all would otherwise count as too much.
  return such.length > 0 && such.every((exercise) => isTooMuchFor(noted, exercise))
}

const headOf = (
  excluded: ExcludedExercise[],
  asked: ExcludedExercise | undefined,
  { say, list }: Formatter,
) => {
  // A kind that was asked about wins over the full list. With nothing asked and nothing excluded
  // the result is undefined, which lets the caller fall back to the note or to the text for no
  // limits.
  if (asked) return say(texts.ruledOut, { kind: say(kindNames[asked]) })
  return excluded.length
    ? say(texts.leftOutKinds, { kinds: list(excluded.map((kind) => say(kindNames[kind]))) })
    : undefined
}

/** The kind of exercise that a text names and that the rider's preferences or notes leave out. */
export function leftOutIn(records: RiderRecords, text: string) {
  const { excludedExercises, permanentNotes } = profileOf(records)
  const noted = exclusionsIn(permanentNotes)
  const excluded = [...excludedExercises, ...noted.kinds]
  // Takes the first match in the order that exercisesIn gives. A kind on neither list still
  // matches if isTooMuch finds that the notes rule out each of its exercises.
  return exercisesIn(text).find((kind) => excluded.includes(kind) || isTooMuch(kind, noted))
}

export const trainingLimits: Answering = (records, formatter, { text }) => {
  const { say, list } = formatter
  const { excludedExercises, permanentNotes } = profileOf(records)
  const { kinds, parts, delicate } = exclusionsIn(permanentNotes)
  // The same kind can come from both the preferences and the notes; the Set keeps it from being
  // named twice.
  const excluded = [...new Set([...excludedExercises, ...kinds])]
  const named = exercisesIn(text)
  const asked = leftOutIn(records, text)
  const note = !!permanentNotes && say(texts.ownWords, { note: permanentNotes })
  // "did I tell you about my knee?"
  const isForNote = !!note && !asked && partsNamed(text).length > 0
  // "why are there no pull-ups in my plan?"
  const allowed =
    !asked &&
    named.length > 0 &&
    say(texts.notRuledOut, { kinds: list(named.map((kind) => say(kindNames[kind]))) })
  // Order matters: a named kind that is not left out is answered first, then a question about the
  // notes, then what is excluded.
  const head = allowed || (isForNote ? note : headOf(excluded, asked, formatter))
  const endurance = suitedFacts(records, formatter, ['cardio', 'hiit'])
  // Strength exercises are suggested only when no endurance exercise suits.
  const suited = endurance.length ? endurance : suitedFacts(records, formatter, ['strength'])
  // The note is told once: as the head when nothing else fills it, otherwise as a fact.
  return {
    head: head ?? (note || say(texts.noLimits)),
    facts: [
      head && !isForNote && note,
      parts.length > 0 &&
        say(
          delicate.length === parts.length ? texts.sparedFromLoad : texts.sparedParts,
          partsText([...new Set(parts)], formatter),
        ),
      suited.length > 0 && say(texts.suitsYou, { names: list(suited.map(({ name }) => name)) }),
      phaseHead(records, formatter),
    ],
  }
}
