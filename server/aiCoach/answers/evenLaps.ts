/** How to ride more even laps, with a goal that is tighter than what the rider has done. */

import type { LapTime } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf, asksHowTo } from '../questions/askingHow'
import type { Formatter } from '../formatter'
import type { Answering } from './answerParts'
import { whenRidden } from './partOfDay'
import { skillIn } from './ridingSkills'
import { readLaps } from './sessionFigures'
import { sessionTexts } from './sessionTexts'

const texts = {
  how: {
    en: 'Even laps come from fixed marks: in every corner one point to brake, one to turn in and one to open the throttle. Ride at nine tenths of your pace until you hit them on every lap, then correct one corner at a time.',
    pl: 'Równe okrążenia biorą się ze stałych punktów: w każdym zakręcie jeden do hamowania, jeden do skrętu i jeden do gazu. Jedź na dziewięć dziesiątych swojego tempa, aż trafisz w nie na każdym okrążeniu, a potem poprawiaj po jednym zakręcie.',
    de: 'Gleichmäßige Runden kommen von festen Marken: in jeder Kurve eine zum Bremsen, eine zum Einlenken und eine fürs Gas. Fahr mit neun Zehnteln deines Tempos, bis du sie in jeder Runde triffst, und verbessere dann eine Kurve nach der anderen.',
    es: 'Las vueltas regulares salen de referencias fijas: en cada curva, una para frenar, una para girar y una para abrir gas. Rueda a nueve décimas de tu ritmo hasta clavarlas en todas las vueltas, y luego corrige una curva cada vez.',
  },
  soFar: {
    en: '{where}: {figures}',
    pl: '{where}: {figures}',
    de: '{where}: {figures}',
    es: '{where}: {figures}',
  },
} satisfies Record<string, Texts>

const even = anyOf([
  '(more|most|such|really) even|even(er)? (laps?|times?|pace|lap times?)|evenly',
  'consisten\\w*|steadier|steady|same (lap )?times?',
  'gleichmass\\w*|konstant\\w*|konstanz',
  'rown(o|iej|e|ych|iejsz\\w*)|regularn\\w*|powtarzaln\\w*',
  'regular(es|idad)?|constan(te|tes|cia)|parej[oa]s?',
])

/** "My times jumped like a hare": in Polish, "like" is also "how". */
const likened = /\b(skak|skacz|lata|plywa|waha|rozjezdza)\w* jak\b.*$/

/** "How do I get more even laps?", but not "how do I keep a steady throttle?" */
export const asksForEvenLaps = (text: string) =>
  even.test(plain(text)) && asksHowTo(plain(text).replace(likened, '')) && !skillIn(text)

type Lap = Pick<LapTime, 'lapNumber' | 'time'>

/** The most laps in a row that lay within a gap. */
function longestRun(laps: Lap[], gapMs: number) {
  const lengths = laps.map((_, from) => {
    const times = laps.slice(from).map(({ time }) => time)
    const end = times.findIndex((__, at) => {
      const run = times.slice(0, at + 1)
      return Math.max(...run) - Math.min(...run) > gapMs
    })
    return end < 0 ? times.length : end
  })
  return Math.max(0, ...lengths)
}

const leastRun = 3
/** Nobody rides closer to himself than this. */
const leastGapMs = 300

/** A goal for the next session: one lap more within half the gap than in this one. */
export function evenGoal(laps: Lap[], spreadMs: number, { say, seconds }: Formatter) {
  const gapMs = Math.max(leastGapMs, spreadMs / 2)
  const count = Math.max(leastRun, longestRun(laps, gapMs) + 1)
  return say(sessionTexts.doEven, { laps: count, gap: seconds(gapMs) })
}

/** Fewer clean laps don't show how even a session was. */
const leastClean = 4

export const evenLaps: Answering = (records, formatter, { scope }) => {
  const { say, meanLap, seconds } = formatter
  const own = scope?.category === 'session' ? scope.related.session : undefined
  const there = records
    .sessions()
    .filter(({ id, trackId }) => (own ? id === own : !scope?.place || trackId === scope.place.id))
  for (const session of there) {
    const laps = records.lapsOf(session.id)
    const read = readLaps(laps)
    if (!read || read.clean < leastClean) continue
    const { clean, average, spread } = read
    const figures = say(sessionTexts.even, {
      clean,
      average: meanLap(average),
      spread: seconds(spread),
    })
    const where = `${session.track.name}, ${whenRidden(records, session, formatter)}`
    return {
      head: say(texts.how),
      facts: [say(texts.soFar, { where, figures })],
      next: evenGoal(laps, spread, formatter),
    }
  }
  return { head: say(texts.how), isGeneral: true }
}
