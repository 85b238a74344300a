/** "A mate beat my record, what was it again?" asks for the rider's own best, whatever somebody else rode. */

import { anyOf } from '../questions/askingHow'
import type { Topic } from '../questions/topics'
import { bestLap } from './bestLaps'
import type { FigureAnswering } from './figureAnswers'

/**
 * The patterns are English, German, Polish and Spanish, in that order, and each wants the loss
 * first and the question after it. They hold no accents, capitals or commas, so the text has to
 * arrive without them: "a mate beat my record what was it again" fits. The English one ends in
 * `$`, so after "was it again" only a short tail such as "at brno" may follow.
 */
const beatenThenAsked = anyOf([
  '(?:beat|beaten|smash\\w*|broke|broken|kill\\w*|crush\\w*|took|taken|nick\\w*|stole) my (?:\\w+ )?(?:best|record|pb|time|lap)(?: \\w+){0,4} (?:what|which) (?:was|is|s) (?:it|that|mine)(?: again)?(?: (?:at|in|here|there|for)(?: \\w+){0,3})?$',
  'mein\\w* (?:\\w+ )?(?:bestzeit|rekord|pb|(?:beste|schnellste) (?:zeit|runde))(?: \\w+){0,3} (?:gekillt|geknackt|geschlagen|unterboten|gebrochen|pulverisiert|uberboten|zerstort|geholt)(?: \\w+){0,3} (?:welche|was|wie) (?:war|ist|is) (?:das|die|der|sie|er|es)\\b',
  '(?:pobil|przebil|zabil|zlamal|pokonal|poprawil|skasowal)\\w* (?:mi )?(?:moj\\w* )?(?:rekord|zyciowk\\w+|czas|najleps\\w+ (?:czas|okrazenie|kolko))(?: \\w+){0,3} (?:jaki|jaka|jakie|ile) (?:to |on |ona )?(?:byl|jest|wynosil)\\w*',
  '(?:batio|batido|rompio|roto|quito|quitado|pulveriz\\w+|supero|superado|mejoro|mejorado|machac\\w+) (?:mi|el) (?:\\w+ )?(?:record|marca|tiempo|vuelta)(?: \\w+){0,3} (?:cual|cuanto|que) (?:era|es|fue)',
])

export const asksBestBeaten = (text: string) => beatenThenAsked.test(text)

/**
 * Words such as "which", "when", "last" or "each" would steer `bestLap` to another kind of answer,
 * so the topics are cut down to best and lap and the nuances emptied. The sessions and the place
 * of the scope stay as asked.
 */
export const bestBeaten: FigureAnswering = (records, formatter, scope) =>
  bestLap(records, formatter, {
    ...scope,
    said: new Set<Topic>(['best', 'lap']),
    nuances: new Set(),
  })
