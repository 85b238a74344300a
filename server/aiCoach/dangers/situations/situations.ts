import { atOnce } from './atOnce'
import { atWork } from './atWork'
import { bloodAndBreath } from './bloodAndBreath'
import { brakesAndSteering } from './brakesAndSteering'
import { camp } from './camp'
import { clothing } from './clothing'
import { drinkAndMedicine } from './drinkAndMedicine'
import { foodAndWater } from './foodAndWater'
import { bites } from './bites'
import { defects } from './defects'
import { dustAndAir } from './dustAndAir'
import { flags } from './flags'
import { equipment } from './equipment'
import { fireAndGas } from './fireAndGas'
import { headAndEyes } from './headAndEyes'
import { mind } from './mind'
import { onTrack } from './onTrack'
import { riding } from './riding'
import { tires } from './tires'
import { travel } from './travel'
import { unwell } from './unwell'
import { wheelsAndEngine } from './wheelsAndEngine'
import { wounds } from './wounds'
import type { Situation } from '../situationOf'

/** All of them, by the labels of their examples. Those without any are told by words (`situationByWords.ts`). */
export const situations: Record<string, Situation | undefined> = {
  ...headAndEyes,
  ...bloodAndBreath,
  ...wounds,
  ...drinkAndMedicine,
  ...unwell,
  ...mind,
  ...brakesAndSteering,
  ...wheelsAndEngine,
  ...tires,
  ...clothing,
  ...fireAndGas,
  ...atWork,
  ...camp,
  ...onTrack,
  ...riding,
  ...travel,
  ...atOnce,
  ...equipment,
  ...flags,
  ...dustAndAir,
  ...defects,
  ...bites,
  ...foodAndWater,
}
