/** "How did the next one go?", on the page of a session, is about the one after it, which is over too. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { word } from './dialects/spelling'

const ofPast = anyOf([
  'how (did|was|were|went)|was it|were they|best|quickest|fastest|slowest|worst|average|avg|how many laps',
  'wie (lief|wars?|ging)|war es|wars|beste[nr]?|schnellste[nr]?|langsamste[nr]?|schnitt|wie ?viele runden',
  'jak (mi )?(\\w+ )?(poszl|szl|byl|wypadl)[ao]|bylo|naj(leps|szybs|wolniejs|gors)\\w+|sredni\\w+|ile (okrazen|kolek)',
  'como (me )?(fue|salio|estuvo)|fue|estaba|hacia|mejor|peor|mas (rapid|lent)a|media|promedio|cuantas vueltas',
])
/** "What is the best setup for the next one?" */
const ahead = anyOf([
  'should|can|could|will|for the next|when|setup|tires?|tyres?|pressures?',
  'soll\\w*|kann|muss|wird|fur (die|den|das)|wann|setup|reifen|druck\\w*',
  'powin\\w+|moge|mam|bedzie|na (nastepn|kolejn)\\w+|kiedy|ustawieni\\w+|opon\\w*|cisnieni\\w+',
  'debo|puedo|tengo|sera|para (la|el)|cuando|reglajes?|neumaticos?|gomas?|presion\\w*',
])

const nextOnes: [said: RegExp, session: string][] = [
  [word('the next (?:one|session|run|stint|outing)'), 'the session after this one'],
  [
    word(
      '(?:die|der|das|in der|im|beim|de[rn]) n[äa]chste[nr]?(?: (?:session|turn|lauf|stint|ausfahrt))?(?! \\p{L}+)',
    ),
    'es in der nächsten session',
  ],
  [
    word(
      '(?:w )?(?:nast[eę]pn|kolejn)\\p{L}+(?: (?:sesj|wyje[zź]d|wyjazd|przeje[zź]d|przejazd)\\p{L}+)?(?! \\p{L}+)',
    ),
    'w następnym wyjeździe',
  ],
  [
    word(
      '(?:en )?(?:la|el) (?:siguiente|pr[oó]xim[ao])(?: (?:tanda|sesi[oó]n|salida))?(?! \\p{L}+)',
    ),
    'en la siguiente tanda',
  ],
]
const meant = new RegExp(nextOnes.map(([, session]) => session).join('|'), 'i')

/** A question that looks back names the next session as the one after that of its page. */
export function spellNextSession(text: string) {
  const said = plain(text)
  return ofPast.test(said) && !ahead.test(said)
    ? nextOnes.reduce((spelled, [next, session]) => spelled.replace(next, session), text)
    : text
}

/** Whether a question that is spelled out so is about the session after that of its page. */
export const asksNextSession = (text: string) => meant.test(text) && ofPast.test(plain(text))
