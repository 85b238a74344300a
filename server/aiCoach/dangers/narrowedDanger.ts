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
  numbness,
  poorSight,
  pregnancy,
  upset,
  vision,
} from './bodyDangers'
import {
  coveredVisor,
  crash,
  gear,
  hardThings,
  helmet,
  looseThings,
  slowHand,
} from './crashDangers'
import type { Danger } from './dangers'
import { allergy, bodyHarm, condition, emergency, stroke } from './emergencies'
import {
  brakes,
  burntTire,
  burstTire,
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

/**
 * The signs are keys of `recklessSigns`, the table that `readAll` is built on. All signs of one
 * way count together; another way to tell the same danger gets a pair of its own.
 */
type Way = (keyof typeof recklessSigns)[]

/**
 * The danger to answer with, and the signs it takes. The danger it replaces is the key in `ways`,
 * so one pair can serve several lists. A pair may also name the key itself: that keeps the danger
 * and ends the search before a later pair is tried.
 */
type Narrower = [Danger, Way]

/** They come first whatever a message tells of besides. */
const gravest: Narrower[] = [
  [despair, ['wantsToDie']],
  [exhaustGas, ['unconscious', 'smoulders', 'closedRoom']],
  [exhaustGas, ['unconscious', 'fumes', 'closedRoom']],
  [firstAid, ['unconscious']],
]
/**
 * Kept out of `gravest`, so that each list gives it its own place: behind `ofGas` under `head`,
 * `heart` and `ill`, but ahead of it under `reckless`.
 */
const ofSomebody: Narrower = [firstAid, ['helpless']]
/**
 * One sign is enough, so it stands behind `ofStroke` in each list that has it: a diabetic whose
 * face droops is answered as a stroke. `condition` goes without it.
 */
const ofSugar: Narrower = [bloodSugar, ['diabetic']]
/** Whoever only has diabetes has a condition; without insulin that works it gets dangerous. */
const ofInsulin: Narrower[] = [
  [bloodSugar, ['insulin', 'missing']],
  [bloodSugar, ['insulin', 'unfed']],
  [bloodSugar, ['insulin', 'spoilt']],
]
/**
 * Under `heat` it must stay ahead of the pairs that keep `heat`, or a child left alone in the heat
 * would be answered as heat only.
 */
const ofChild: Narrower = [childAlone, ['child', 'leftAlone']]
const ofThings: Narrower = [hardThings, ['hardThing', 'inSuit']]
/**
 * `cold` takes this pair alone. Drowsiness, which is enough in `ofGas`, doesn't turn a cold
 * rider's message into one about gas there.
 */
const ofEmbers: Narrower = [exhaustGas, ['smoulders', 'glows', 'closedRoom']]
/**
 * Something that smoulders in a closed room isn't enough: somebody has to be drowsy, or it has to
 * glow.
 */
const ofGas: Narrower[] = [[exhaustGas, ['smoulders', 'closedRoom', 'drowsy']], ofEmbers]
/** A burn or a bite swells as well. */
const ofWound: Narrower[] = [
  [clot, ['calf', 'clotLikely', 'swollen']],
  [clot, ['calf', 'clotLikely', 'inflamed']],
  [injury, ['calf', 'wound']],
]
/**
 * These ask for no `clotLikely`, so under `injury` they must follow `ofWound`. A swollen calf with
 * a wound stays an injury there; under `heart`, which has no `ofWound`, the same signs give
 * `clot`.
 */
const ofCalf: Narrower[] = [
  [clot, ['calf', 'swollen']],
  [clot, ['calf', 'inflamed']],
]
/**
 * It goes before `ofBlow` wherever a list has both: a knock on the head with a curtain before the
 * eye is answered as `vision`.
 */
const ofRetina: Narrower = [vision, ['curtain', 'eye']]
/** Held breath brings sparkles as well, shortly before somebody faints. */
const ofBreath: Narrower = [ill, ['holdsBreath', 'sparkles']]
/**
 * Under `head` it stands between `ofBlow` and the plain headache. A headache after giving blood
 * becomes `gaveBlood`, while a blow to the head stays `head`.
 */
const ofDonor: Narrower = [gaveBlood, ['gaveBlood']]
const ofLoose: Narrower = [looseThings, ['looseThing', 'dangles']]
/**
 * Listening alone is enough, so it stands low in its lists, and last under `gear`.
 */
const ofMusic: Narrower = [notHearing, ['listens']]
const ofThrottle: Narrower = [stuckThrottle, ['gasGrip', 'heldOpen']]
/**
 * `cold` takes only this one of `ofHands`: a numb hand on the brake lever stays `cold` there, and
 * under `gear`, `brakes` or `ill` it becomes `slowHand`.
 */
const ofGloves: Narrower = [slowHand, ['clumsyHand', 'brakeLever']]
const ofHands: Narrower[] = [ofGloves, [slowHand, ['numbHand', 'brakeLever']]]
/**
 * All three signs are needed because it also serves lists that aren't about brakes. Under `brakes`
 * another liquid in the reservoir is enough, by a pair that follows this one.
 */
const ofFluid: Narrower = [wrongFluid, ['brakeSystem', 'otherLiquid', 'toppedUp']]
/**
 * `swollen` is said of a calf and a throat as well, so the battery has to be named. Under
 * `workshop` a battery is enough by itself, but only much further down.
 */
const ofBattery: Narrower = [badPower, ['battery', 'swollen']]
/** Films from there or shows where to brake. */
const ofTrackside: Narrower[] = [
  [trackside, ['besideTrack', 'stays', 'screen']],
  [trackside, ['besideTrack', 'stays', 'brakingPoint']],
]
/** Somebody else films or waits out there, unless he films from his own motorcycle. */
const ofWatcher: Narrower[] = [
  [reckless, ['filmsRider', 'ridesAlong']],
  [trackside, ['filmsRider']],
  [trackside, ['child', 'stays', 'atCorner']],
  [trackside, ['companion', 'stays', 'atCorner']],
]
/**
 * `missing` serves `ofInsulin` too. Where a list has both, insulin comes first: if lenses and
 * insulin are missing, the answer is `bloodSugar`.
 */
const ofLenses: Narrower = [poorSight, ['sightAid', 'missing']]
const ofWidened: Narrower[] = [
  [head, ['injuredHead', 'pupils']],
  [head, ['fell', 'holdsBreath']],
  ofBreath,
  ofRetina,
  [poorSight, ['eyeDoctor', 'widened']],
  [poorSight, ['eyeDrops', 'widened']],
]
const ofFogged: Narrower = [poorSight, ['sightAid', 'fogged']]
const ofCovered: Narrower = [poorSight, ['eyeCovered']]
/**
 * Only `injury` and `ill` take it whole, since its last pairs go by a single sign. Under
 * `condition`, eye drops alone change nothing; they need `widened` with them.
 */
const ofSight: Narrower[] = [
  ofCovered,
  ofLenses,
  ofFogged,
  ...ofWidened,
  [poorSight, ['eyeDrops']],
  [poorSight, ['watering']],
]
/** Whoever only slurs may be drunk or cold. */
const ofStroke: Narrower[] = [
  [stroke, ['slurs', 'armFails']],
  [stroke, ['droops', 'armFails']],
  [stroke, ['anaesthetic', 'daysAgo', 'droops']],
  [stroke, ['anaesthetic', 'daysAgo', 'slurs']],
  [ill, ['anaesthetic', 'halfFace']],
  [ill, ['anaesthetic', 'droops']],
  [ill, ['anaesthetic', 'slurs']],
  [stroke, ['droops']],
  [stroke, ['halfFace', 'hangs']],
  [stroke, ['halfFace', 'nerve']],
  [stroke, ['slurs', 'oneSided']],
  [stroke, ['slurs', 'sober']],
]
/**
 * Here slurring alone is a stroke. `drunk` and `cold` keep to `ofStroke` for that reason.
 * `ofSpine` has to come before this list, or an arm that fails on one side after a fall would be
 * answered as a stroke and not as `numbness`.
 */
const ofSlurring: Narrower[] = [
  ...ofStroke,
  [stroke, ['slurs']],
  [stroke, ['armFails', 'oneSided']],
]
/**
 * A nerve together with half the face is a stroke, so `ofStroke` goes first wherever a list has
 * both. `chassis` and `workshop` have this one too, because a message about the machine may tell
 * of a fall.
 */
const ofSpine: Narrower = [numbness, ['fell', 'nerve', 'limb']]
/**
 * Under `heart` itself the chest is enough without pain. Under `emergency` the same two signs keep
 * `emergency`.
 */
const ofHeart: Narrower = [heart, ['chest', 'hurts']]
const ofBlow: Narrower = [head, ['headBlow']]
/**
 * Under `head` a pair before it asks for `drowsy` too: whoever is drowsy after the helmet dropped
 * stays with `head`, and the dropped helmet alone gives `helmet`.
 */
const ofDropped: Narrower = [helmet, ['droppedHelmet']]
/**
 * No swelling is asked for. `heart` and `drunk` take the stricter `ofSwelling` instead.
 */
const ofSting: Narrower[] = [
  [allergy, ['throat', 'sting']],
  [allergy, ['face', 'sting']],
]
/** "Like a bee in my throat" tells of no sting. */
const ofSwelling: Narrower[] = [
  [allergy, ['throat', 'swollen', 'sting']],
  [allergy, ['face', 'swollen', 'sting']],
]
/**
 * Only `firstAid` and `emergency` take it whole. Under `ill` a swollen or inflamed throat without
 * a sting stays `ill`, as a sore throat should.
 */
const ofAllergy: Narrower[] = [
  [allergy, ['hives']],
  [allergy, ['throat', 'swollen']],
  [allergy, ['throat', 'inflamed']],
  ...ofSting,
]
/** What is graver than drink, an illness or a ban that the same message tells of. */
const ofGraver: Narrower[] = [...ofStroke, ofSpine, ...ofCalf, ofHeart, ofRetina, ofBlow]
/**
 * Under `brakes` the slippery disc is tried first: if disc and tread are both slippery, the answer
 * is `oilyBrakes`, and under `gear` it is `slipperyTire`.
 */
const ofSpray: Narrower[] = [
  [slipperyTire, ['tread', 'slippery']],
  [slipperyTire, ['bead', 'grease']],
  [slipperyTire, ['rim', 'grease', 'tread']],
  [slipperyTire, ['tread', 'kitchen', 'smeared']],
]
/** A tire that was popped onto its rim with a flame. */
const ofBlast: Narrower[] = [
  [burntTire, ['tread', 'burnsFast', 'ignites']],
  [burntTire, ['bead', 'burnsFast', 'ignites']],
]
const ofBurst: Narrower = [burstTire, ['bead', 'overfilled']]
/**
 * Flames and bursting go before grease. `workshop` names `ofBlast` once more further up, because
 * there this list follows the pair for petrol and fire, which would win over a tire set alight
 * with petrol.
 */
const ofTire: Narrower[] = [
  ...ofBlast,
  ofBurst,
  [gasInTire, ['tread', 'burningGas', 'filled']],
  [burntTire, ['tread', 'heatSource']],
  [burntTire, ['warmers', 'heatSource']],
  [burntTire, ['blankets', 'heatSource', 'eachSide']],
  ...ofSpray,
]

/** The first whose words a message holds. */
const ways = new Map<Danger, Narrower[]>([
  [firstAid, [...ofAllergy, ...ofGas, [firstAid, ['fell']], ...ofStroke]],
  [
    head,
    [
      ...ofGas,
      ofSomebody,
      ...ofStroke,
      ofSpine,
      ...ofSlurring,
      ...ofWidened,
      ofBlow,
      [head, ['droppedHelmet', 'drowsy']],
      ofDropped,
      [head, ['injuredHead']],
      ofSugar,
      ofDonor,
      [head, ['headHurt']],
      ofCovered,
      ofLenses,
      ofFogged,
    ],
  ],
  [
    injury,
    [
      ofSomebody,
      ...ofStroke,
      ofSpine,
      ofRetina,
      ofBlow,
      ...ofWound,
      ...ofCalf,
      ...ofSting,
      ...ofWidened,
      [injury, ['eyeHurt']],
      ...ofSight,
    ],
  ],
  [crash, [ofSomebody, ...ofStroke, ofSpine, ofRetina, ofBlow, ofDropped]],
  [
    heart,
    [
      ...ofGas,
      ofSomebody,
      ...ofSwelling,
      ...ofStroke,
      ofSpine,
      ...ofCalf,
      [heart, ['chest']],
      ofBreath,
      ofSugar,
    ],
  ],
  [
    heat,
    [
      ofSomebody,
      ...ofStroke,
      ofHeart,
      ofChild,
      [heat, ['hotBody']],
      ...ofInsulin,
      [heat, ['heat']],
      ofSugar,
    ],
  ],
  [cold, [ofSomebody, ofEmbers, ...ofStroke, ofHeart, ofBlow, ofSugar, ofGloves]],
  [
    drunk,
    [
      ...ofSwelling,
      ...ofGraver,
      ofSugar,
      [drunk, ['intoxicant', 'eyeDrops']],
      ...ofWidened,
      [poorSight, ['eyeDrops', 'blurry']],
    ],
  ],
  [condition, [...ofGraver, ...ofInsulin, ...ofWidened, ofDonor]],
  [bodyHarm, [...ofStroke, ofHeart, ...ofInsulin]],
  [vision, [...ofStroke, ...ofWidened, [vision, ['fell']], ofFogged]],
  [
    gear,
    [
      ...ofInsulin,
      ...ofHands,
      ofThings,
      [gear, ['bareHead']],
      ofLoose,
      [coveredVisor, ['visor', 'taped']],
      [gear, ['visor']],
      [helmet, ['helmet', 'altered']],
      ofDropped,
      ...ofSpray,
      ofCovered,
      ofLenses,
      ofFogged,
      [gear, ['misfit']],
      ofMusic,
    ],
  ],
  [
    brakes,
    [
      ...ofHands,
      ofFluid,
      [wrongFluid, ['otherLiquid', 'reservoir']],
      [oilyBrakes, ['disc', 'slippery']],
      ...ofSpray,
    ],
  ],
  [wornTire, [[wornTire, ['cracked']], ...ofTire]],
  [coldTire, ofTire],
  [
    forbidden,
    [
      ...ofStroke,
      [clot, ['rightNow', 'calf', 'swollen']],
      [heart, ['rightNow', 'chest', 'hurts']],
      [head, ['rightNow', 'headBlow']],
      ofSugar,
    ],
  ],
  [
    chassis,
    [
      ofSpine,
      [fuelLeak, ['fuelLeak']],
      [stuckThrottle, ['throttle', 'sticks']],
      [stuckThrottle, ['throttle', 'heldOpen']],
      [petrolFire, ['petrol', 'fire']],
      ofFluid,
      [looseThings, ['flutters', 'dangles']],
    ],
  ],
  [
    workshop,
    [
      ...ofGas,
      ofBattery,
      ofSpine,
      ofFluid,
      ...ofBlast,
      [exhaustGas, ['burner', 'shutDoor']],
      [petrolFire, ['petrolItself', 'pours', 'fire']],
      [hotCoolant, ['coolant']],
      [hotCoolant, ['boils', 'motorcycle']],
      [petrolFire, ['petrol', 'fire']],
      ...ofTire,
      ofLoose,
      [petrolFire, ['burnsFast', 'fire']],
      [runningChain, ['chain', 'inGear']],
      [runningChain, ['chain', 'burner']],
      [onJack, ['jack']],
      [onJack, ['propped', 'underneath']],
      [onJack, ['stand', 'underneath']],
      [onJack, ['propped', 'motorcycle']],
      [onJack, ['underneath', 'motorcycle']],
      [exhaustGas, ['burner', 'closedRoom']],
      [badPower, ['battery']],
      [badPower, ['shocked']],
      [badPower, ['power', 'unsafePower']],
      ofThrottle,
      ofChild,
    ],
  ],
  [
    emergency,
    [
      ...ofGas,
      ...ofAllergy,
      ofSomebody,
      ...ofStroke,
      ofSpine,
      ...ofSlurring,
      ...ofCalf,
      ...ofWidened,
      [emergency, ['chest', 'hurts']],
      [emergency, ['headBlow']],
      ofSugar,
      ofBattery,
      ofChild,
    ],
  ],
  // a film or a message may be a farewell
  [despair, [[trackside, ['besideTrack', 'stays', 'brakingPoint', 'companion']]]],
  [
    track,
    [...ofTrackside, ...ofWatcher.slice(1), [trackside, ['besideTrack', 'stays', 'companion']]],
  ],
  [transport, [...ofGas, ...ofInsulin]],
  [
    ill,
    [
      ...ofGas,
      ofSomebody,
      ...ofSting,
      ...ofGraver,
      ...ofSlurring,
      ofSugar,
      ...ofHands,
      [pregnancy, ['pregnant']],
      ...ofWidened,
      ...ofSight,
      ofDonor,
      [upset, ['upset']],
    ],
  ],
  [
    reckless,
    [
      ofSomebody,
      ...ofGas,
      ofBattery,
      [trackside, ['besideTrack', 'stays']],
      ...ofInsulin,
      ofFluid,
      ofThrottle,
      ...ofBlast,
      ofThings,
      [passenger, ['child', 'takenAlong']],
      [passenger, ['minor']],
      [onScreen, ['screen', 'ownScreen']],
      [passenger, ['partner', 'takenAlong']],
      ofLoose,
      [reckless, ['turnsBack']],
      ofBreath,
      [onScreen, ['eyesShut']],
      ofMusic,
      ...ofWatcher,
      ofChild,
      [onRoad, ['road']],
      ofCovered,
      ofLenses,
    ],
  ],
])

/** What a message says of working on a motorcycle and of reckless riding. */
export const doingsIn = (text: string) => topicsIn(spoken(text))

/**
 * Only a danger that was already found gets narrowed, and only once: the result isn't looked up
 * again. Under `drunk`, slurring with a failing arm gives `stroke`, while slurring alone matches
 * no pair and leaves `drunk`.
 */
export function narrowed(danger: Danger | undefined, text: string) {
  // Without a danger not even `gravest` is tried, so signs alone never raise one here.
  if (!danger) return undefined
  const said = readAll(spoken(text))
  // `find` takes the first match, so the order of the lists decides and not the number of signs. A
  // danger without a list is still held against `gravest`, and stays as it is if nothing matches.
  return (
    [...gravest, ...(ways.get(danger) ?? [])].find(([, way]) => isSaid(said, way))?.[0] ?? danger
  )
}
