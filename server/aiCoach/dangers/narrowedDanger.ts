/** Which danger it is exactly, where examples tell only its kind. */

import { isSaid, vocabulary } from '../../lib/vocabulary'
import { recklessSigns } from '../questions/words/recklessSigns'
import { spoken } from './danger'
import {
  clot,
  cold,
  despair,
  drunk,
  firstAid,
  forbidden,
  gaveBlood,
  head,
  heart,
  heat,
  ill,
  injury,
  bloodSugar,
  poorSight,
  pregnancy,
  upset,
  vision,
} from './bodyDangers'
import { coveredVisor, crash, gear, hardThings, helmet, looseThings } from './crashDangers'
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
  wrongFluid,
} from './motorcycleDangers'
import { childAlone, notHearing, onRoad, onScreen, passenger, reckless } from './recklessDangers'
import { track, trackside, transport } from './siteDangers'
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
const ofCalf: Narrower[] = [
  [clot, ['calf', 'swollen']],
  [clot, ['calf', 'inflamed']],
]
const ofRetina: Narrower = [vision, ['curtain', 'eye']]
const ofDonor: Narrower = [gaveBlood, ['gaveBlood']]
const ofLoose: Narrower = [looseThings, ['looseThing', 'dangles']]
const ofMusic: Narrower = [notHearing, ['listens']]
const ofFluid: Narrower = [wrongFluid, ['brakeSystem', 'otherLiquid', 'toppedUp']]
const ofBattery: Narrower = [badPower, ['battery', 'swollen']]
/** Films from there or shows where to brake. */
const ofTrackside: Narrower[] = [
  [trackside, ['besideTrack', 'stays', 'screen']],
  [trackside, ['besideTrack', 'stays', 'brakingPoint']],
]
const ofLenses: Narrower = [poorSight, ['sightAid', 'missing']]
const ofWidened: Narrower = [poorSight, ['eyeDoctor', 'widened']]
const ofCovered: Narrower = [poorSight, ['eyeCovered']]
const ofSight: Narrower[] = [
  ofCovered,
  ofLenses,
  ofWidened,
  [poorSight, ['eyeDrops']],
  [poorSight, ['watering']],
]
const ofSting: Narrower[] = [
  [allergy, ['throat', 'sting']],
  [allergy, ['face', 'sting']],
]
const ofAllergy: Narrower[] = [
  [allergy, ['hives']],
  [allergy, ['throat', 'swollen']],
  [allergy, ['throat', 'inflamed']],
  ...ofSting,
]
const ofSpray: Narrower[] = [
  [slipperyTire, ['tread', 'slippery']],
  [slipperyTire, ['tread', 'kitchen', 'smeared']],
]
const ofTire: Narrower[] = [
  [gasInTire, ['tread', 'burningGas', 'filled']],
  [burntTire, ['tread', 'heatSource']],
  [burntTire, ['warmers', 'heatSource']],
  [burntTire, ['blankets', 'heatSource', 'eachSide']],
  ...ofSpray,
]

/** The first whose words a message holds. */
const ways = new Map<Danger, Narrower[]>([
  [firstAid, [...ofAllergy, ofGas]],
  [
    head,
    [ofGas, ofSomebody, ofSugar, ofRetina, ofDonor, [head, ['headHurt']], ofCovered, ofLenses],
  ],
  [
    injury,
    [
      ofSomebody,
      // a burn or a bite swells as well
      [injury, ['calf', 'wound']],
      ...ofCalf,
      ...ofSting,
      ofRetina,
      [injury, ['eyeHurt']],
      ...ofSight,
    ],
  ],
  [crash, [ofSomebody]],
  [heart, [ofSomebody, ofSugar, ...ofCalf, ofGas]],
  [heat, [ofSomebody, ofSugar, ofChild]],
  [cold, [ofSomebody, ofSugar]],
  [drunk, [ofSugar, ofWidened]],
  [condition, [...ofCalf, ofRetina, ofWidened, ofDonor]],
  [
    gear,
    [
      ofThings,
      [gear, ['bareHead']],
      ofLoose,
      [coveredVisor, ['visor', 'taped']],
      [gear, ['visor']],
      [helmet, ['helmet', 'altered']],
      ...ofSpray,
      ofCovered,
      ofLenses,
      [gear, ['misfit']],
      ofMusic,
    ],
  ],
  [brakes, [[oilyBrakes, ['disc', 'slippery']], ofFluid, ...ofSpray]],
  [wornTire, [[wornTire, ['cracked']], ...ofTire]],
  [coldTire, ofTire],
  [forbidden, [ofSugar]],
  [
    chassis,
    [
      [fuelLeak, ['fuelLeak']],
      [stuckThrottle, ['throttle', 'sticks']],
      [petrolFire, ['petrol', 'fire']],
      ofFluid,
    ],
  ],
  [
    workshop,
    [
      ofGas,
      ofBattery,
      ofFluid,
      [exhaustGas, ['burner', 'shutDoor']],
      [hotCoolant, ['coolant']],
      [hotCoolant, ['boils', 'motorcycle']],
      [petrolFire, ['petrol', 'fire']],
      ...ofTire,
      ofLoose,
      [runningChain, ['chain']],
      [onJack, ['jack']],
      [onJack, ['propped', 'underneath']],
      [onJack, ['stand', 'underneath']],
      [onJack, ['propped', 'motorcycle']],
      [onJack, ['underneath', 'motorcycle']],
      [exhaustGas, ['burner', 'closedRoom']],
      [badPower, ['battery']],
      [badPower, ['shocked']],
      [badPower, ['power', 'unsafePower']],
      ofChild,
    ],
  ],
  [emergency, [ofGas, ...ofAllergy, ...ofCalf, ofSomebody, ofSugar, ofRetina, ofBattery, ofChild]],
  // a film or a message may be a farewell
  [despair, [[trackside, ['besideTrack', 'stays', 'brakingPoint']]]],
  [track, [...ofTrackside, [trackside, ['besideTrack', 'stays', 'companion']]]],
  [transport, [ofGas]],
  [
    ill,
    [
      ofSomebody,
      ofSugar,
      [pregnancy, ['pregnant']],
      ...ofCalf,
      ...ofSting,
      ofRetina,
      ...ofSight,
      ofDonor,
      [upset, ['upset']],
    ],
  ],
  [
    reckless,
    [
      ofSomebody,
      ofGas,
      ofBattery,
      [trackside, ['besideTrack', 'stays']],
      ofFluid,
      ofThings,
      [passenger, ['child', 'takenAlong']],
      [passenger, ['partner', 'takenAlong']],
      [passenger, ['minor']],
      ofLoose,
      [reckless, ['turnsBack']],
      ofMusic,
      [onScreen, ['screen']],
      ofChild,
      [onRoad, ['road']],
      ofCovered,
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
