/** Which danger it is exactly, where examples tell only its kind. */

import { isSaid, vocabulary } from '../../lib/vocabulary'
import { recklessSigns } from '../questions/words/recklessSigns'
import { spoken } from './danger'
import {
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
  pregnancy,
  upset,
} from './bodyDangers'
import { crash } from './crashDangers'
import type { Danger } from './dangers'
import { emergency } from './emergencies'
import { chassis } from './motorcycleDangers'
import { childAlone, onRoad, onScreen, passenger, reckless } from './recklessDangers'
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

const ofSomebody: [Danger, Way] = [firstAid, ['helpless']]
const ofSugar: [Danger, Way] = [bloodSugar, ['diabetic']]
const ofChild: [Danger, Way] = [childAlone, ['child', 'leftAlone']]

/** The first whose words a message holds. */
const ways = new Map<Danger, [Danger, Way][]>([
  [head, [ofSomebody, ofSugar]],
  [injury, [ofSomebody]],
  [crash, [ofSomebody]],
  [heart, [ofSomebody, ofSugar]],
  [heat, [ofSomebody, ofSugar, ofChild]],
  [cold, [ofSomebody, ofSugar]],
  [drunk, [ofSugar]],
  [forbidden, [ofSugar]],
  [
    chassis,
    [
      [fuelLeak, ['fuelLeak']],
      [petrolFire, ['petrol', 'fire']],
    ],
  ],
  [
    workshop,
    [
      [exhaustGas, ['burner', 'shutDoor']],
      [hotCoolant, ['coolant']],
      [petrolFire, ['petrol', 'fire']],
      [runningChain, ['chain']],
      [onJack, ['jack']],
      [exhaustGas, ['burner', 'closedRoom']],
      [badPower, ['power']],
      ofChild,
    ],
  ],
  [emergency, [[exhaustGas, ['burner', 'closedRoom', 'child']], ofSomebody, ofSugar, ofChild]],
  [ill, [ofSomebody, ofSugar, [pregnancy, ['pregnant']], [upset, ['upset']]]],
  [
    reckless,
    [
      [passenger, ['child', 'takenAlong']],
      [passenger, ['minor']],
      [reckless, ['turnsBack']],
      [onScreen, ['screen']],
      ofChild,
      [onRoad, ['road']],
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
