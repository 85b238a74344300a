/** Questions about a tire that say all they ask, whatever the conversation was about before. */

import { quickestWith } from '../answers/quickestWith'
import { asksFresher, fresherTires } from '../answers/fresherTires'
import { asksOfWarmers, tireWarmers } from '../answers/tireCare'
import { asksKind, asksWhatKind, tireKind } from '../answers/tireKind'
import { asksRim, rimOfTire } from '../answers/tireNotRecorded'
import { asksPartner, tirePartners } from '../answers/tirePartners'
import { asksWornOut, wornTires } from '../answers/wornTires'
import { anyOf } from './askingHow'
import { namesOnly } from './namesOnly'
import type { Scope } from './scope'
import { type Special, special } from './special'
import type { Topic } from './topics'

const wornOut = special('tires_worn_out', wornTires)
const tires: Topic[] = ['tire', 'tires', 'frontTire', 'rearTire']

/** "How many tires have I worn out this year?" is asked on any page. */
export const ofWornTires = (scope: Pick<Scope, 'said'>, text: string) =>
  tires.some((topic) => scope.said.has(topic)) && asksWornOut(scope, text) ? wornOut : undefined

const whichTire = anyOf([
  '(which|what) (of (my|the) )?(\\w+ )?(tires?|tyres?|rears?|fronts?)',
  'welche[rnsm]? (\\w+ )?(\\w*reifen|hintere\\w*|vordere\\w*|pneu)',
  '(ktor|jak)\\w+ (\\w+ )?(opon\\w*|gum\\w*|tyln\\w*|przedni\\w*|tyle?|przod\\w*)',
  '(que|q|cual) (\\w+ )?(neumatico|goma|traser[oa]|delanter[oa]|cubierta)',
])
const ofBestLap: Topic[] = [
  ...(['best', 'record', 'lap', 'time', 'compare', 'done', 'rode', 'ride', 'use'] as const),
  ...(['tire', 'tires', 'frontTire', 'rearTire', 'front', 'rear'] as const),
]

/** "Which rear did my best lap?", but not "which rear pressure did I have on it?" */
const asksWhichDidBest = (said: ReadonlySet<Topic>, text: string) =>
  (said.has('record') || (said.has('best') && (said.has('lap') || said.has('time')))) &&
  whichTire.test(text) &&
  !said.has('track') &&
  namesOnly(said, ofBestLap)

export function ofTireItself(scope: Pick<Scope, 'said'>, text: string): Special | undefined {
  if (asksWhichDidBest(scope.said, text)) return special('quickest_with', quickestWith('tires'))
  if (asksKind(text) || asksWhatKind(text)) return special('tire_kind', tireKind(text))
  if (asksRim(text)) return special('tire_rim', rimOfTire)
  if (asksOfWarmers(scope, text)) return special('tire_warmers', tireWarmers)
  if (asksPartner(scope, text)) return special('tire_partner', tirePartners)
  if (asksFresher(scope, text)) return special('tire_fresher', fresherTires)
  return asksWornOut(scope, text) ? wornOut : undefined
}
