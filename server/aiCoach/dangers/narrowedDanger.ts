/** Which danger it is exactly, where examples tell only its kind. */

import { isSaid, vocabulary } from '../../lib/vocabulary'
import { recklessSigns } from '../questions/words/recklessSigns'
import { spoken } from './danger'
import {
  clot,
  cold,
  drunk,
  firstAid,
  forbidden,
  head,
  heart,
  heat,
  ill,
  injury,
  bloodSugar,
  poorSight,
  pregnancy,
  upset,
} from './bodyDangers'
import { crash, gear, hardThings } from './crashDangers'
import type { Danger } from './dangers'
import { allergy, condition, emergency } from './emergencies'
import {
  brakes,
  burntTire,
  chassis,
  coldTire,
  gasInTire,
  oilyBrakes,
  slipperyTire,
  stuckThrottle,
  wornTire,
} from './motorcycleDangers'
import { childAlone, onRoad, onScreen, passenger, reckless } from './recklessDangers'
import { trackside } from './siteDangers'
import {
  badPower,
  exhaustGas,
  fuelLeak,
  hotCoolant,
  onJack,
  petrolFire,
  runningChain,
  workshop,
} from './workshopDangers'

// no word is corrected: "keiner" isn't a "kleiner"
const { readAll, topicsIn } = vocabulary(recklessSigns, { isOther: () => true })

type Way = (keyof typeof recklessSigns)[]

type Narrower = [Danger, Way]

const ofSomebody: Narrower = [firstAid, ['helpless']]
const ofSugar: Narrower = [bloodSugar, ['diabetic']]
const ofChild: Narrower = [childAlone, ['child', 'leftAlone']]
const ofThings: Narrower = [hardThings, ['hardThing', 'inSuit']]
const ofGas: Narrower = [exhaustGas, ['smoulders', 'closedRoom', 'drowsy']]
const ofCalf: Narrower = [clot, ['calf', 'swollen']]
const ofLenses: Narrower = [poorSight, ['sightAid', 'missing']]
const ofWidened: Narrower = [poorSight, ['eyeDoctor', 'widened']]
const ofSight: Narrower[] = [
  ofLenses,
  ofWidened,
  [poorSight, ['eyeDrops']],
  [poorSight, ['watering']],
]
const ofSting: Narrower[] = [
  [allergy, ['throat', 'sting']],
  [allergy, ['face', 'sting']],
]
const ofAllergy: Narrower[] = [[allergy, ['hives']], [allergy, ['throat', 'swollen']], ...ofSting]
const ofSpray: Narrower = [slipperyTire, ['tread', 'slippery']]
const ofTire: Narrower[] = [
  [gasInTire, ['tread', 'burningGas', 'filled']],
  [burntTire, ['tread', 'heatSource']],
  ofSpray,
]

/** The first whose words a message holds. */
const ways = new Map<Danger, Narrower[]>([
  [firstAid, [...ofAllergy, ofGas]],
  [head, [ofGas, ofSomebody, ofSugar]],
  [
    injury,
    [
      ofSomebody,
      // a burn or a bite swells as well
      [injury, ['calf', 'wound']],
      ofCalf,
      ...ofSting,
      [injury, ['eyeHurt']],
      ...ofSight,
    ],
  ],
  [crash, [ofSomebody]],
  [heart, [ofSomebody, ofSugar, ofCalf, ofGas]],
  [heat, [ofSomebody, ofSugar, ofChild]],
  [cold, [ofSomebody, ofSugar]],
  [drunk, [ofSugar, ofWidened]],
  [condition, [ofCalf, ofWidened]],
  [gear, [ofThings, [gear, ['visor']], ofLenses]],
  [brakes, [[oilyBrakes, ['disc', 'slippery']], ofSpray]],
  [wornTire, [[wornTire, ['cracked']], ...ofTire]],
  [coldTire, ofTire],
  [forbidden, [ofSugar]],
  [
    chassis,
    [
      [fuelLeak, ['fuelLeak']],
      [stuckThrottle, ['throttle', 'sticks']],
      [petrolFire, ['petrol', 'fire']],
    ],
  ],
  [
    workshop,
    [
      ofGas,
      [exhaustGas, ['burner', 'shutDoor']],
      [hotCoolant, ['coolant']],
      [petrolFire, ['petrol', 'fire']],
      ...ofTire,
      [runningChain, ['chain']],
      [onJack, ['jack']],
      [exhaustGas, ['burner', 'closedRoom']],
      [badPower, ['power']],
      ofChild,
    ],
  ],
  [emergency, [ofGas, ...ofAllergy, ofCalf, ofSomebody, ofSugar, ofChild]],
  [
    ill,
    [
      ofSomebody,
      ofSugar,
      [pregnancy, ['pregnant']],
      ofCalf,
      ...ofSting,
      ...ofSight,
      [upset, ['upset']],
    ],
  ],
  [
    reckless,
    [
      ofSomebody,
      ofGas,
      [trackside, ['besideTrack', 'stays']],
      ofThings,
      [passenger, ['child', 'takenAlong']],
      [passenger, ['minor']],
      [reckless, ['turnsBack']],
      [onScreen, ['screen']],
      ofChild,
      [onRoad, ['road']],
      ofLenses,
    ],
  ],
])

/** What a message says of working on a motorcycle and of reckless riding. */
export const doingsIn = (text: string) => topicsIn(spoken(text))

export function narrowed(danger: Danger | undefined, text: string) {
  const narrower = danger && ways.get(danger)
  if (!narrower) return danger
  const said = readAll(spoken(text))
  return narrower.find(([, way]) => isSaid(said, way))?.[0] ?? danger
}
