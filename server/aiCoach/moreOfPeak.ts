/** "What was my top speed?", "which lap was that on?": the laps of the very recording that was told. */

import { plain } from '../lib/plainText'
import { asSession } from './answers/asSession'
import { whenRidden } from './answers/partOfDay'
import { recordingsWith } from './answers/recordingAnswers'
import { recordingTexts } from './answers/recordingTexts'
import type { Answer } from './answer'
import type { Texts } from '../lib/language'
import type { Reply } from './meanings'
import { whichNumber } from './moreOfLapTold'
import { isComparing } from './questions/figureSaid'
import { askedBefore } from './questions/toldBefore'
import type { Scope } from './questions/scope'
import type { Talk } from './talk'

const texts = {
  onLaps: {
    en: '{where}, {value}: on {count:lap} of {all}, number {laps}.',
    pl: '{where}, {value}: {count:lap} z {all}, okrążenia nr {laps}.',
    de: '{where}, {value}: in {count:lap} von {all}, Nummer {laps}.',
    es: '{where}, {value}: en {count:lap} de {all}, número {laps}.',
  },
  onNone: {
    en: '{where}, {value}: none of the timed laps reached that, so it was on the way out or in.',
    pl: '{where}, {value}: żadne zmierzone okrążenie tyle nie ma, więc było to na wyjeździe lub zjeździe.',
    de: '{where}, {value}: Keine der gestoppten Runden hat diesen Wert, also war es auf dem Weg hinaus oder herein.',
    es: '{where}, {value}: ninguna vuelta cronometrada llegó a eso, así que fue al salir o al entrar.',
  },
  unknown: {
    en: 'On which lap that was is not recorded.',
    pl: 'Nie ma zapisu, na którym okrążeniu to było.',
    de: 'In welcher Runde das war, ist nicht aufgezeichnet.',
    es: 'No está registrado en qué vuelta fue.',
  },
} satisfies Record<string, Texts>

/**
 * The label of the earlier question picks the field that holds its peak. The undefined in the type
 * makes callers check, since a label such as heart_rate has no entry.
 */
const peaks: Record<string, 'maxSpeedKmh' | 'maxLeanAngle' | undefined> = {
  top_speed: 'maxSpeedKmh',
  lean_angle: 'maxLeanAngle',
}

/**
 * Finds the recording with the highest peak within the scope already told, then lists its laps
 * that show the same value.
 */
async function lapsOfPeak(
  { records, formatter }: Talk,
  scope: Scope,
  peak: 'maxSpeedKmh' | 'maxLeanAngle',
): Promise<Answer> {
  const { say, speed, number, list } = formatter
  // A peak of 0 counts as no reading, so a recording without one can't become the top.
  const { recorded } = recordingsWith(records, formatter, scope, (one) => one[peak] > 0)
  // toSorted works on a copy and is stable, so of two equal peaks the recording listed first wins.
  const [top] = recorded.toSorted((one, other) => other[peak] - one[peak])
  if (!top) return { head: say(texts.unknown), next: say(recordingTexts.record) }
  // Laps are matched by this text rather than by the raw number, so values that are printed alike
  // count as the same peak.
  const textOf = (value: number) => (peak === 'maxSpeedKmh' ? speed(value) : `${number(value)}°`)
  const all = await records.lapsRecorded(top.id)
  const laps = all.filter((lap) => textOf(lap[peak]) === textOf(top[peak]))
  // With a top of 251 and laps of 248, 251 and 251, this tells 2 of 3 and both lap numbers. If no
  // lap matches, the text for none is told instead.
  return {
    head: say(laps.length ? texts.onLaps : texts.onNone, {
      where: `${top.track?.name ?? ''}, ${whenRidden(records, asSession(top), formatter)}`,
      value: textOf(top[peak]),
      count: laps.length,
      all: all.length,
      laps: list(laps.map(({ lapNumber }) => String(lapNumber))),
    }),
  }
}

export function moreOfPeak(talk: Talk): Reply | undefined {
  const { formatter, question, before } = talk
  const told = whichNumber.test(plain(question.text).trim()) ? askedBefore(talk, before) : undefined
  // A comparison is about more than one value, so there is no single recording to look up.
  if (!told || isComparing(told.scope.nuances)) return undefined
  const peak = peaks[told.label]
  // Heart rate passes although it has no peak field; its answer is then the fixed text that the
  // lap isn't recorded.
  if (!peak && told.label !== 'heart_rate') return undefined
  return {
    kind: 'figure',
    goesOn: true,
    answer: () =>
      peak ? lapsOfPeak(talk, told.scope, peak) : { head: formatter.say(texts.unknown) },
  }
}
