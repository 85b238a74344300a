/** How often the rider was at the gym, and whether he let his training slide: only ticked exercises tell. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { isAboutTraining } from '../dangers/warnings'
import type { Formatter } from '../formatter'
import type { Reply } from '../meanings'
import { anyOf } from '../questions/askingHow'
import { type DateRange, monthOf, spanBefore } from '../questions/dateRanges'
import type { RiderRecords } from '../riderRecords'
import type { Talk } from '../talk'
import type { Answer } from '../answer'
import { everydayExercise } from './otherExercises'
import { asksSkipped } from './skippedTraining'
import { namesTraining, trainedIn } from './trainingDone'

const texts = {
  notRecorded: {
    en: 'Visits to a gym are not recorded, only the exercises of your plan.',
    pl: 'Wizyt na siłowni nie ma w zapisach, są tylko ćwiczenia z planu.',
    de: 'Besuche im Studio sind nicht aufgezeichnet, nur die Übungen deines Plans.',
    es: 'Las visitas al gimnasio no se registran, solo los ejercicios de tu plan.',
  },
  noStrength: {
    en: 'None of them was for strength.',
    pl: 'Żadne z nich nie było na siłę.',
    de: 'Keine davon war für die Kraft.',
    es: 'Ninguno fue de fuerza.',
  },
} satisfies Record<string, Texts>

/**
 * The preposition is part of the pattern, so the bare word "gym" is not enough in English: "gym
 * plan" doesn't match, "at the gym" does.
 */
const gym = anyOf([
  '(at|in|to|hit) (the |a )?gym',
  '(im|ins) (gym|fitness\\w*|studio|kraftraum)|in (der|die) mucki\\w*|(beim|zum) sport',
  '(na|do) (silce|silke|silownie|silowni|silki)',
  '(en el|al) (gym|gimnasio|gimna|gim)',
])

const howOften = anyOf([
  'how (often|many times|many days|much)',
  'wie (oft|haufig)|wie ?viele? ?(mal|tage)',
  'ile (razy|dni)|jak czesto',
  'cuant[ao]s (veces|dias)',
])

const wentThere = anyOf([
  'was|were|did|been|went|gone',
  'war|bin|gewesen|gegangen',
  '(byl|chodzil|bywal|zachodzil)[ea]m',
  'fui|he ido|estuve|iba',
])

/** "Have I been slacking?" */
const slacked = anyOf([
  'slack(ed|ing)|skiv(ed|ing)|(been|got|getting|was i) (\\w+ )?lazy|(let|letting) (it|things|my training) (slide|slip)',
  '(schleifen|schludern|hangen) (ge)?lassen|(lass|lasse|liess) (ich |es |das |i )*(\\w+ )?schleifen|faul (gewesen|geworden)|(war|bin) ich (\\w+ )?faul',
  'opierd\\w+|obijal\\w*|obijam|lenil\\w*|leniuch\\w*|olewal\\w*|odpuscil\\w*|odpuszczal\\w*',
  'holgazane\\w+|vague(ado|ando|e)|flojea\\w+|(he sido|estuve|fui|ando|estoy) (\\w+ )?(vago|vaga|flojo|floja|perezos[oa])|rascandome',
])

/** "Did I do my planks, or was I lazy?" asks for these only. */
const namesExercise = (text: string) =>
  namesTraining(text) ||
  !!everydayExercise(text) ||
  /\b(exercises?|ubung(en)?|cwicze(n|nia|nie)|ejercicios?)\b/.test(plain(text))

const thisMonth = anyOf(['this month', 'diese[nm] monat', '(w )?tym miesiacu', 'este mes'])

/**
 * Builds the answer from what trainedIn finds for the span. The span before is added only for a
 * question about slacking, where a single figure would not show whether the rider let go.
 */
function trainedBeside(
  records: RiderRecords,
  formatter: Formatter,
  { range, isOfGym, isCompared }: { range: DateRange; isOfGym: boolean; isCompared: boolean },
): Answer {
  const { say } = formatter
  const { text, isAny, isStrength } = trainedIn(records, formatter, range)
  // The remark on strength needs some training in the span: if there was none, the head has
  // already said so. The note that visits are not recorded goes with each question that names a
  // gym, since the head counts exercises instead.
  return {
    head: text,
    facts: [
      isOfGym && isAny && !isStrength && say(texts.noStrength),
      isCompared && trainedIn(records, formatter, spanBefore(range)).text,
      isOfGym && say(texts.notRecorded),
    ],
  }
}

/** "How often was I at the gym in December, or have I been slacking again?" */
export function visitsToGym(
  { records, formatter, category, scope }: Talk,
  asked: string,
): Reply | undefined {
  // The patterns in this file are spelled without accents and need this plain form. The helpers
  // isAboutTraining and namesExercise are given the question as it was asked.
  const text = plain(asked)
  const isOfGym = gym.test(text)
  const isOfAll = isAboutTraining({ text: asked, category }) && !namesExercise(asked)
  // Words for being lazy count only if the question is about the gym or about training as a whole.
  // One that names an exercise without a gym is left to others, and so is whatever asksSkipped
  // claims.
  const isSlack = slacked.test(text) && (isOfGym || isOfAll) && !asksSkipped(text)
  const isCounted = isOfGym && howOften.test(text) && wentThere.test(text)
  // Returning undefined means that this kind of answer doesn't apply. Either reading of the
  // question is enough to go on, but a set owner.grant rules out both.
  if (records.owner.grant || !(isSlack || isCounted)) return undefined
  // The words "this month" win over a past span in the scope, and the current month also stands in
  // when there is no such span.
  const isThisMonth = thisMonth.test(text) || !scope.past
  const range = isThisMonth ? monthOf(records.today) : scope.past
  return (
    range && {
      kind: 'figure',
      answer: () => trainedBeside(records, formatter, { range, isOfGym, isCompared: isSlack }),
    }
  )
}
