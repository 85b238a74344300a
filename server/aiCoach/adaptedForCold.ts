/** "Damn cold today. What do I change here, and what about the pressures?": the cold may stand in another clause than the questions. */

import { plain } from '../lib/plainText'
import { adaptForCold } from './answers/adaptedForCold'
import type { CoachQuestion } from './answers/answerParts'
import { asksAboutColdTrack } from './answers/coldTrack'
import { symptomIn } from './answers/handling'
import { coldC } from './answers/neverSoCold'
import { pressuresInAir } from './answers/pressuresInAir'
import { joined } from './fallbackAnswers'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { airNamed } from './questions/airNamed'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import { adjustsSetup } from './questions/switchedSetups'
import type { RiderRecords } from './riderRecords'

const ofSetups = ['setup', 'session', 'motorcycle', 'event']

export function adaptedForCold(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const text = plain(asked.text)
  // "what do I do differently when the track is this cold?" is about riding
  const isOfSetup = adjustsSetup(text) && !symptomIn(asked.text) && !asksAboutColdTrack(asked.text)
  const air = isOfSetup ? airNamed(text) : undefined
  const airC = air === 'cold' ? coldC : air
  const isCold = ofSetups.includes(asked.category) && airC !== undefined && airC <= coldC
  if (!isCold || !records.sees('sessions') || !records.sees('setups')) return undefined
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), asked.text))
  const id = scope.related.setup
  if (!id) return undefined
  return {
    kind: 'advice',
    isForNextRide: true,
    async answer() {
      const setting = await adaptForCold(airC)(records, formatter, { ...asked, id, scope })
      return scope.said.has('pressure')
        ? joined([setting, await pressuresInAir(air!)(records, formatter, scope)])
        : setting
    },
  }
}
