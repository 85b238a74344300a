import { plain } from '../../lib/plainText'
import { withoutPitLaps } from './pitLaps'
import { asksSpread } from './ridesByWords'
import { topicsIn } from './topics'

/** By what each language calls a lap. */
const asked: [lap: RegExp, question: string][] = [
  [/\blaps?\b/, 'how far apart were my best and my slowest lap'],
  [/\brunden?\b/, 'wie weit lagen beste und langsamste runde auseinander'],
  [/\b(okrazen|kol)\w+\b/, 'jaka różnica między najlepszym a najgorszym okrążeniem'],
  [/\bvueltas?\b/, 'qué diferencia hay entre la mejor y la peor vuelta'],
]

/** "The best and the slowest lap, how far apart were they?" is one question, and not two. */
export function spellSpread(text: string) {
  const said = plain(text)
  // "leave out the in lap" says more than that
  return /[,;:]/.test(text) && !withoutPitLaps(said) && asksSpread(topicsIn(text), said)
    ? (asked.find(([lap]) => lap.test(said))?.[1] ?? text)
    : text
}
