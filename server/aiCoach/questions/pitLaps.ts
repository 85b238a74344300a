/** The laps that lead out of the pit lane and back into it: the first flying lap is the second one. */

import { plain } from '../../lib/plainText'
import { leavesOutPits } from '../answers/singleLaps'
import { anyOf } from './askingHow'
import { word } from './dialects/spelling'

export const leftOut = anyOf([
  'without|w o|not (the|my|an?|in|out)|(not|don t|dont) count\\w*|(leav|tak|chuck|throw|kick)\\w+ (\\w+ ){0,4}(out|off)|except|apart from|ignor\\w+|exclud\\w+|minus|drop\\w*|skip\\w*|forget\\w*|bar',
  'ohne|ausser|nicht (die|der|meine|ein|aus)|abgesehen|nicht mit\\w*|abzuglich|(rechne?|nimm|nehme?|lass|lasse|schmeiss|zieh)(st)? (\\w+ ){0,6}(raus|weg|aus|ab)|(raus|weg)(ge)?(rechne\\w*|lass\\w*|nomm\\w*|nehm\\w*)',
  'bez|nie (liczac|wyjazdow\\w*|zjazdow\\w*|to)|oprocz|poza|pomijajac|pomin\\w*|odejmij|odlicz\\w*|wyrzuc\\w*|wywal\\w*|odrzuc\\w*',
  'sin|no (la|las|cuent\\w+)|quita\\w*|excepto|menos|aparte|descont\\w+|saca(ndo)?|salvo|ignora\\w*',
])

/** "Not counting the out lap", given as plain text. */
export const withoutPitLaps = (text: string) => leftOut.test(text) && leavesOutPits(text)

/** A first lap at speed, however it is called. */
const firstFlying: [said: RegExp, lap: string][] = [
  [
    word('first (?:flying|proper|hot|timed|real|full) lap|first (?:flyer|flier|flying one)'),
    'lap 2',
  ],
  [
    word('erste[nrs]? (?:(?:fliegende|gezeitete)[nr]?(?: runde)?|(?:richtige|volle)[nr]? runde)'),
    'Runde 2',
  ],
  [
    word(
      'pierwsz\\p{L}+ (?:lotn|pomiarow|mierzon)\\p{L}+(?: (?:okr[aą][zż]eni|k[oó][łl]k)\\p{L}+)?|pierwsz\\p{L}+ (?:pe[łl]n|prawdziw)\\p{L}+ (?:okr[aą][zż]eni|k[oó][łl]k)\\p{L}+|pierwsz\\p{L}+ (?:szybki\\p{L}+ )?(?:okr[aą][zż]eni|k[oó][łl]k)\\p{L}+ po (?:wyje[zź]dzie|opuszczeniu)(?: z)? (?:boks\\p{L}+|alei\\p{L}*|pit\\p{L}*)',
    ),
    'okrążenie 2',
  ],
  [
    word(
      'primera (?:vuelta )?(?:lanzada|cronometrada)|primera vuelta (?:r[aá]pida|cronometrada|buena|completa|de verdad)',
    ),
    'vuelta 2',
  ],
]

const outLap: [said: RegExp, lap: string][] = [
  [word('(?:the |my )?out ?-?lap(?! ?\\d)'), 'lap 1'],
  [word('(?:ausfahr|einroll|aufw[aä]rm)runde'), 'Runde 1'],
  [word('okr[aą][zż]eni\\p{L}+ wyjazdow\\p{L}+'), 'okrążenie 1'],
  [word('vuelta de (?:salida|calentamiento)(?: de boxes)?'), 'vuelta 1'],
]

const inLap: typeof outLap = [
  [word('(?:(?:the|my) in ?-?|in-?)lap(?! ?\\d)'), 'the last lap'],
  [word('(?:einfahr|ausroll)runde'), 'letzte Runde'],
  [word('okr[aą][zż]eni\\p{L}+ zjazdow\\p{L}+'), 'ostatnie okrążenie'],
  [word('vuelta de (?:entrada|enfriamiento)(?: a boxes)?'), 'última vuelta'],
]

/** "The slowest one, not counting the out lap" is one question, too. */
const withClauseLeftOut = (text: string) =>
  text.replace(/[,;]\s*([^,;.?!]+)/gu, (all, clause: string) =>
    withoutPitLaps(plain(clause)) ? ` ${clause}` : all,
  )

const afterLap = /((?:lap|runde|okr[aą][zż]enia|wyjazdowego|vuelta|salida)s?)\s*[,;]\s*/iu

const whichLap =
  /(?<!\p{L})(?:(?:which|what) lap|welche runde|kt[oó]re (?:okr[aą][zż]enie|k[oó][łl]ko)|(?:qu[eé]|q|cu[aá]l) vuelta)(?!\p{L})/iu
/** "Which lap was the good one, the third?" */
const guess =
  /[,;?]\s*(?:(?:the|die|to|czy|la|lap|runde|nr|number|oder) )*(?:\d{1,2}(?:st|nd|rd|th|ª|\.)?|\p{L}*(?:first|second|third|fourth|fifth|sixth|erste|zweite|dritte|vierte|f[uü]nfte|sechste|pierwsze|drugie|trzecie|czwarte|pi[aą]te|sz[oó]ste|primera|segunda|tercera|cuarta|quinta|sexta))(?: (?:one|lap|runde|vuelta|okr[aą][zż]enie))?\s*\?*\s*$/iu

const spelled = (text: string, spellings: typeof outLap) =>
  spellings.reduce((all, [said, lap]) => all.replace(said, lap), text)

/** Names these laps by their numbers, and leaves out what the rider only guesses. */
export function spellPitLaps(text: string) {
  const flying = spelled(text, firstFlying)
  // "without the out lap, what was my average?" is one question
  const numbered = withoutPitLaps(plain(flying))
    ? withClauseLeftOut(flying).replace(afterLap, '$1 ')
    : spelled(flying, [...outLap, ...inLap])
  return whichLap.test(numbered) ? numbered.replace(guess, '') : numbered
}
