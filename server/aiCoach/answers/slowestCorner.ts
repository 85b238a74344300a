/** The corner that the rider goes through slowest or fastest: its speed counts, not the time that it costs. */

import type { Texts } from '../../lib/language'
import { capitalized } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { cornerLabel } from './answerParts'
import { recordedCorners } from './cornerSpeeds'
import type { FigureAnswering } from './figureAnswers'
import { recordingTexts } from './recordingTexts'

const texts = {
  slowest: {
    en: '{track}, {day}: {corner} is the corner you go through slowest, at {speed} on your best lap.',
    pl: '{track}, {day}: najwolniej przejeżdżasz {corner}, na najlepszym okrążeniu {speed}.',
    de: '{track}, {day}: Am langsamsten fährst du durch {corner}, auf deiner besten Runde mit {speed}.',
    es: '{track}, {day}: la curva que pasas más despacio es {corner}, a {speed} en tu mejor vuelta.',
  },
  fastest: {
    en: '{track}, {day}: {corner} is the corner you go through fastest, at {speed} on your best lap.',
    pl: '{track}, {day}: najszybciej przejeżdżasz {corner}, na najlepszym okrążeniu {speed}.',
    de: '{track}, {day}: Am schnellsten fährst du durch {corner}, auf deiner besten Runde mit {speed}.',
    es: '{track}, {day}: la curva que pasas más rápido es {corner}, a {speed} en tu mejor vuelta.',
  },
  others: {
    en: 'Then {corners}',
    pl: 'Potem {corners}',
    de: 'Dann {corners}',
    es: 'Después {corners}',
  },
  lost: {
    en: 'Most time against your own best is lost in T{corner}: {gap} a lap',
    pl: 'Najwięcej czasu względem własnego najlepszego przejazdu tracisz w T{corner}: {gap} na okrążeniu',
    de: 'Am meisten Zeit gegenüber deiner eigenen besten Durchfahrt verlierst du in T{corner}: {gap} pro Runde',
    es: 'Donde más tiempo pierdes respecto a tu mejor paso es en la T{corner}: {gap} por vuelta',
  },
} satisfies Record<string, Texts>

const corners = {
  en: '(?:which|what) (?:corner|turn|bend)s?',
  de: '(?:(?:durch|in) )?(?:welche[rn]?|wos fur a) (?:kurve|eck)n?',
  pl: '(?:(?:w|przez) )?(?:ktor\\w+|jaki\\w*) (?:zakre\\w+|lu\\w+)',
  es: '(?:(?:en|por) )?(?:que|q|cual) curva',
}
const through = (pace: { en: string; de: string; pl: string; es: string }) =>
  anyOf([
    `${corners.en} (?:am i|do i|did i|was i) (?:\\w+ ){0,3}(?:${pace.en})`,
    `${corners.de} (?:bin|fahr|fahre|war|fuhr|komm|komme|roll|rolle) ich (?:\\w+ ){0,2}am (?:${pace.de})`,
    `${corners.pl} (?:\\w+ ){0,2}(?:${pace.pl})|(?:${pace.pl}) (?:\\w+ ){0,2}${corners.pl}`,
    `${corners.es} (?:\\w+ ){0,2}(?:paso|voy|entro|iba|pase|ruedo) (?:\\w+ )?mas (?:${pace.es})`,
  ])
/** "My slowest corner here?" */
const named = {
  slowest:
    /\b(slowest (corner|turn|bend)|(corner|turn|bend)s? (is|was|s) (the |my )?slowest|langsamste[nr]? kurve|kurve (ist|war) (\w+ )?(die|meine) langsamste|najwolniejsz\w+ zakre\w+|zakre\w+ (\w+ )?najwolniejsz\w+|curva (\w+ ){0,2}mas lenta)\b/,
  fastest:
    /\b((fastest|quickest) (corner|turn|bend)|(corner|turn|bend)s? (is|was|s) (the |my )?(fastest|quickest)|schnellste[nr]? kurve|kurve (ist|war) (\w+ )?(die|meine) schnellste|najszybsz\w+ zakre\w+|zakre\w+ (\w+ )?najszybsz\w+|curva (\w+ ){0,2}mas rapida)\b/,
}
const slowest = through({
  en: 'slowest',
  de: 'langsamsten',
  pl: 'najwolniej',
  es: 'lent[oa]|despacio',
})
const fastest = through({
  en: 'fastest|quickest',
  de: 'schnellsten',
  pl: 'najszybciej',
  es: 'rapid[oa]|deprisa',
})

/** "Which corner am I slowest through?", but not "where do I lose most?" or "compared to my best" */
const ofTime =
  /\b(los\w*|time|compared|than|against|verlier\w*|zeit|verglich\w*|vergleich|als|gegenuber|trac\w*|czas\w*|niz|wzgledem|pierd\w*|tiempo|que en|respecto|comparad[oa])\b/

const extremeCorner =
  (isFastest: boolean): FigureAnswering =>
  async (records, formatter, scope) => {
    const { say, speed, day, list } = formatter
    const { recording, lead, facts } = await recordedCorners(records, formatter, scope)
    const track = scope.place?.name ?? ''
    const passes = facts
      .filter(({ lapNumber }) => lapNumber === recording?.bestLapNumber)
      .flatMap(({ cornerNum: corner, vMinKmh }) => (vMinKmh === null ? [] : { corner, vMinKmh }))
      .toSorted((one, other) => (one.vMinKmh - other.vMinKmh) * (isFastest ? -1 : 1))
    const [first, ...others] = passes
    if (!recording || !first)
      return {
        head: say(recordingTexts.noCornerSpeeds, { track }),
        next: say(recordingTexts.record),
      }
    const [lost] = isFastest ? [] : (await records.analysisOf(recording.id)).issues
    const told = say(isFastest ? texts.fastest : texts.slowest, {
      track,
      day: day(recording.day),
      corner: cornerLabel(first.corner, formatter),
      speed: speed(first.vMinKmh),
    })
    const next = others
      .slice(0, 2)
      .map(({ corner, vMinKmh }) => `${cornerLabel(corner, formatter)} (${speed(vMinKmh)})`)
    return {
      head: [lead, capitalized(told)].filter(Boolean).join(' '),
      facts: [
        next.length > 0 && say(texts.others, { corners: list(next) }),
        lost &&
          say(texts.lost, {
            corner: lost.cornerNum,
            gap: formatter.seconds(lost.avgLossPerLapS * 1000),
          }),
      ],
    }
  }

/** The answer to "which corner am I slowest through?"; undefined if a question asks something else. */
export function cornerByPace(text: string): FigureAnswering | undefined {
  if (ofTime.test(text)) return undefined
  if (slowest.test(text) || named.slowest.test(text)) return extremeCorner(false)
  return fastest.test(text) || named.fastest.test(text) ? extremeCorner(true) : undefined
}
