/** How far the rider leaned to the left and to the right, as his phone recorded it. */

import type { Texts } from '../../lib/language'
import { asSession } from './asSession'
import { ofSessions, whereText } from './figureAnswers'
import { recordingsWith, toldOf } from './recordingAnswers'
import { recordingTexts } from './recordingTexts'

/**
 * Tells the greatest lean angle to one side or to both, taken from phone recordings. leanToSide
 * narrows the recordings in scope to the few with the largest overall angle, reads the angles for
 * each side from those, and picks the one that leads on the side asked for. If none has an angle
 * above 0 there, the answer says so and suggests recording.
 */
type Side = 'both' | 'left' | 'right'

const texts: Record<Side, Texts> = {
  both: {
    en: '{where}: {left} to the left and {right} to the right at most.',
    pl: '{where}: najwięcej {left} w lewo i {right} w prawo.',
    de: '{where}: höchstens {left} nach links und {right} nach rechts.',
    es: '{where}: como máximo {left} a la izquierda y {right} a la derecha.',
  },
  left: {
    en: '{where}: {left} to the left at most.',
    pl: '{where}: najwięcej {left} w lewo.',
    de: '{where}: höchstens {left} nach links.',
    es: '{where}: como máximo {left} a la izquierda.',
  },
  right: {
    en: '{where}: {right} to the right at most.',
    pl: '{where}: najwięcej {right} w prawo.',
    de: '{where}: höchstens {right} nach rechts.',
    es: '{where}: como máximo {right} a la derecha.',
  },
}

/** Reading a recording takes time. */
const mostRead = 4

/** "How far did I lean to the left?", or to either side. */
export const leanToSide = (side: Side) =>
  ofSessions(async (records, formatter, scope) => {
    const { say, number } = formatter
    const where = whereText(scope, formatter)
    // Only recordings with some lean at all are asked for. isOther decides further down whether
    // the head is told of another session than the one meant.
    const { recorded, isOther } = recordingsWith(
      records,
      formatter,
      scope,
      ({ maxLeanAngle }) => maxLeanAngle > 0,
    )
    // the one that leans most may lean to the other side
    const steepest = recorded
      .toSorted((one, other) => other.maxLeanAngle - one.maxLeanAngle)
      .slice(0, mostRead)
    // The recordings are read at the same time, but Promise.all keeps their order, so leans[at]
    // belongs to steepest[at]. The lines below rely on that.
    const leans = await Promise.all(steepest.map(async ({ id }) => records.leansOf(id)))
    // For one side only that side counts. With 48 left and 41 right in one recording and 44 and 46
    // in another, "right" picks the second, while "both" picks the first by its 48.
    const of = (at: number) =>
      side === 'both' ? Math.max(leans[at]!.left, leans[at]!.right) : leans[at]![side]
    // Positions are sorted rather than angles, to find the recording again. Without recordings
    // this falls back to 0, where leans has nothing, and the check for leans[best] must therefore
    // come before of(best).
    const best = leans.map((_, at) => at).toSorted((one, other) => of(other) - of(one))[0] ?? 0
    const top = leans[best] && of(best) > 0 ? steepest[best] : undefined
    if (!top)
      return { head: say(recordingTexts.noLean, { where }), next: say(recordingTexts.record) }
    // Both angles belong to the same recording. Both are also handed to the text, which uses those
    // that its side names.
    const { left, right } = leans[best]!
    const angle = (value: number) => `${number(value, 1)}°`
    return {
      head: toldOf(records, formatter, scope, {
        other: isOther ? asSession(top) : undefined,
        missing: say(recordingTexts.noLean, { where }),
        tell: (there) =>
          say(texts[side], {
            where: there,
            left: angle(left),
            right: angle(right),
          }),
      }),
    }
  })
