/** "It runs wide when I open the throttle, what do I turn?" wants a setting, not a lesson in riding. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { adjustsSetup, looksBack } from '../questions/switchedSetups'
import { isOnlyFeared, symptomIn } from './handling'

const settingNamed = anyOf([
  'suspension|set ?up|settings?|clicks?|(what|which|how) (\\w+ ){0,4}(turn(?! in)|adjust|tweak|dial)',
  '\\w*fahrwerk\\w*|set ?up|klicks?|(ein|ver|um)stell\\w*|was (\\w+ ){0,3}(dreh|stell|schraub)\\w*',
  'zawieszeni\\w*|zawiasie|(prze|u)staw\\w*|klik\\w*|co (\\w+ ){0,3}\\w*(kreci|krec)\\w*',
  'suspension\\w*|reglajes?|set ?up|clics?|(que|q) (\\w+ ){0,3}(toco|tocar|ajust\\w*|regul\\w*)',
])

/** Whether a message names what the motorcycle does and asks for a setting against it. */
export const wantsSetting = (text: string) =>
  settingNamed.test(plain(text)) && !looksBack.test(plain(text)) && !!symptomIn(text)

/** The same of a message that may only ask what to change. */
export const wantsRemedy = (text: string) =>
  wantsSetting(text) || (adjustsSetup(plain(text)) && !!symptomIn(text) && !isOnlyFeared(text))

const reacting = anyOf([
  'how (\\w+ ){0,3}(react|save|catch)',
  'wie (\\w+ )?(reagier|fang|rett)\\w*',
  'jak (\\w+ )?(re|zare)agowac|jak (\\w+ )?u?ratowac',
  'como (\\w+ )?(reaccion|salv)\\w*',
])

/** "How do I react when the front slides?" asks the rider's own part, also on the page of a setup. */
export const asksToReact = (text: string) => reacting.test(plain(text))
