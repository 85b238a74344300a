/** What is on a motorcycle now, as the last ride tells it: "what's on the R6?", "which setup is on?", "which sprockets?" */

import { gearingFitted, onBikeNow } from '../answers/onBikeNow'
import { partKindsOf } from '../answers/partAnswers'
import { anyOf } from './askingHow'
import { namesOnly } from './namesOnly'
import type { Scope } from './scope'
import { type Special, special } from './special'
import type { Topic } from './topics'

const ofStockOrTime: Topic[] = ['when', 'stock', 'left', 'own', 'change', 'replace', 'due', 'last']

/** "Which sprockets are on?", but not "when did I fit the sprockets?" or "are there any on the shelf?" */
function asksSprocketsOn({ category, said, nuances, past }: Scope) {
  const kinds = partKindsOf({ said, nuances })
  return (
    category === 'motorcycle' &&
    (nuances.has('partsOn') || nuances.has('fittedNow')) &&
    kinds.includes('sprocket') &&
    kinds.every((kind) => kind === 'sprocket' || kind === 'chain') &&
    !ofStockOrTime.some((topic) => said.has(topic)) &&
    !nuances.has('age') &&
    !past
  )
}

const en = '((it|her|she|this|the|my|there|all|\\w*bike|(right )?now|at the moment|currently) )*'
const de =
  '((ich|sie|es|da|auf|an|am|der|dem|die|das|mein\\w*|alles|denn|eigentlich|\\w*rad|\\w*bike|jetzt|grade|gerade|aktuell|momentan) )*'
const pl = '((ja|jest|mam|tu|tam|na|w|tym|nim|niej|moto\\w*|wszystko|teraz|aktualnie|obecnie) )*'
const es = '((en|la|mi|esta|moto|todo|ahora|actualmente) )*'

/** "What is on the R6 now?", but not "what is due on it?"; the name of the motorcycle is left out of the text. */
const whatIsOn = new RegExp(
  [
    `(and |so )?what( is| s|s| have i| ve i| do i have| am i)?( got)? ${en}(on|fitted|mounted) ${en}`,
    `(und |also )?(was|wos) (ist|is|isch|hab|habe|hob|hat|steckt|sitzt) ${de}(montiert|drauf|aufgezogen|oben|drobn) ${de}`,
    `(a |i )?co ${pl}(zalozon\\w*|siedzi|stoi|zamontowan\\w*) ${pl}`,
    `(y )?que (lleva|llevo|tiene|tengo|hay|va|trae) ${es}(puest|montad)\\w* ${es}`,
  ]
    .map((way) => `^${way}$`)
    .join('|'),
)

/** "Which setup is on right now?", but not "what is in this setup?" */
const isOnNow = anyOf([
  '(is|s|are|am|m|have|ve) (\\w+ ){0,4}(on|fitted|running|using|riding)( (it|her|the|\\w*bike))*( (right )?now| at the moment| currently)?$|(right now|at the moment|currently)',
  '(ist|is|isch|hab|habe|hob|sind) (\\w+ ){0,5}(drauf|montiert)$|(grade?|gerade|jetzt|aktuell|momentan) (auf|drauf|in|an)|(fahr|fahre|hab|habe) (ich )?(\\w+ )?(grade?|gerade|jetzt|aktuell|momentan)',
  'teraz|aktualnie|obecnie',
  'ahora|actualmente|(llevo|lleva|tengo|tiene) puest[oa]',
])
const ofSetup: Topic[] = [
  ...(['setup', 'setups', 'bike', 'person', 'use', 'ride', 'rode', 'own', 'last'] as const),
  // a German "grad" for "now", and a Spanish "puesto"
  ...(['mounted', 'grade', 'temperature', 'finish'] as const),
]
/** "Is this the one that's on now?", on the page of a setup */
const isThis =
  /^(is|s|isch|ist|czy|jest|es|esta) (it|this|that|das|dies\w*|der|es|to|ten|este|esta|el|la)\b/

const sinceWhen = anyOf([
  'since when|how long',
  'seit wann|wie lange',
  'od kiedy|jak dlugo',
  'desde cuando',
])

const asksSetupOn = ({ category, said, nuances, past }: Scope, text: string) =>
  (said.has('setup') || said.has('setups') || (category === 'setup' && isThis.test(text))) &&
  isOnNow.test(text) &&
  !sinceWhen.test(text) &&
  namesOnly(said, ofSetup) &&
  !(['when', 'count', 'where', 'why'] as const).some((topic) => said.has(topic)) &&
  !nuances.has('mustI') &&
  !past

const pages = ['motorcycle', 'setup', 'tire']

export function ofFitted(scope: Scope, text: string): Special | undefined {
  const { category, named, said, related } = scope
  if (asksSprocketsOn(scope)) return special('gearing', gearingFitted)
  if (!pages.includes(category) || !related.motorcycle) return undefined
  const isOfBike = category === 'motorcycle' || !!named.motorcycle || said.has('bike')
  const isOfAll = isOfBike && whatIsOn.test(`${text.trim()} `) && namesOnly(said, ofSetup)
  return isOfAll || asksSetupOn(scope, text.trim()) ? special('on_bike_now', onBikeNow) : undefined
}
