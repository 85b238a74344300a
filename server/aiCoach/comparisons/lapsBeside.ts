/** Follow-ups that mean other laps of the session just told: the slowest of the clean ones, or the one before the best. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { lapTexts } from '../answers/lapTexts'
import { readLaps } from '../answers/sessionFigures'
import { sessionName, sessionsWithLaps } from '../answers/singleLaps'
import { anyOf } from '../questions/askingHow'
import { topicsOf } from '../questions/parsedQuestion'
import { withoutPitLaps } from '../questions/pitLaps'
import { askedBefore } from '../questions/toldBefore'
import { nuancesIn } from '../questions/topics'
import type { Comparison } from './comparisonAsked'

const texts = {
  slowest: {
    en: '{where}: the slowest of the {clean} clean laps was {lap} (lap {number}).',
    pl: '{where}: najwolniejsze z czystych okrążeń ({clean}) to {lap} (nr {number}).',
    de: '{where}: Die langsamste der {clean} sauberen Runden war {lap} (Runde {number}).',
    es: '{where}: la más lenta de las {clean} vueltas limpias fue {lap} (la {number}).',
  },
  before: {
    en: '{gap} quicker than lap {number} right before it ({lap}).',
    pl: 'O {gap} szybciej niż okrążenie nr {number}, tuż przed nim ({lap}).',
    de: '{gap} schneller als Runde {number} direkt davor ({lap}).',
    es: '{gap} más rápida que la vuelta {number}, justo antes ({lap}).',
  },
} satisfies Record<string, Texts>

const slowestOfThem = anyOf([
  '(slowest|worst) (one |lap )?(of|out of|among) (them|those|these|the (clean|flying|rest|others))',
  '(langsamste|schlechteste)\\w* (runde )?(davon|von (denen|diesen|ihnen|den))',
  '(najwolniejsz|najgorsz)\\w+ (okrazenie |kolko )?(z|sposrod) (nich|tych|czystych|latanych|pozostalych)',
  '(mas lenta|peor) de (ellas|esas|estas|las (limpias|demas|otras))',
])

export const slowestOfClean: Comparison = {
  isMeant: (text) => slowestOfThem.test(text),
  isFollowUp: true,
  answerTo(talk) {
    const { records, formatter, earlier, before } = talk
    const isOfClean =
      topicsOf(earlier.at(-1)!).has('clean') || withoutPitLaps(plain(before.at(-1)!))
    const told = isOfClean ? askedBefore(talk, before) : undefined
    const [found] = told ? sessionsWithLaps(records, told.scope) : []
    const read = found && readLaps(found.laps)
    const clean = read && found.laps.filter(({ time }) => time <= read.slowFrom)
    const slowest = clean?.toSorted((one, other) => other.time - one.time)[0]
    return found && clean && slowest
      ? () => ({
          head: formatter.say(texts.slowest, {
            where: sessionName(records, found.session, formatter),
            clean: clean.length,
            lap: formatter.lap(slowest.time),
            number: slowest.lapNumber,
          }),
        })
      : undefined
  },
}

const thanBefore = anyOf([
  'than (the )?(one|lap) (right |just )?before( (it|that))?$',
  '(als|wie) (die|die runde) (direkt )?(davor|vorher)$',
  '(niz|od) (to |okrazeni\\w+ |kolk\\w+ )?(przed nim|poprzednie\\w*)$',
  'que la (vuelta )?(de antes|anterior)$',
])

/** "Which lap was my best?", "and how much quicker than the one before it?" */
export const lapBeforeBest: Comparison = {
  isMeant: (text) => thanBefore.test(text),
  isFollowUp: true,
  answerTo(talk) {
    const { records, formatter, before } = talk
    const isOfLap = nuancesIn(plain(before.at(-1) ?? '')).has('whichLap')
    const told = isOfLap ? askedBefore(talk, before) : undefined
    const [found] = told ? sessionsWithLaps(records, told.scope) : []
    const [best] = found?.laps.toSorted((one, other) => one.time - other.time) ?? []
    const last = found?.laps.find(({ lapNumber }) => lapNumber === (best?.lapNumber ?? 0) - 1)
    return found && best && last
      ? () => ({
          head: formatter.say(texts.before, {
            gap: formatter.seconds(last.time - best.time),
            number: last.lapNumber,
            lap: formatter.lap(last.time),
          }),
          facts: [
            formatter.say(lapTexts.toBest, {
              lap: formatter.lap(best.time),
              number: best.lapNumber,
            }),
          ],
        })
      : undefined
  },
}
