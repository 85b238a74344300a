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
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import { adjustsSetup } from './questions/switchedSetups'
import type { RiderRecords } from './riderRecords'

const ofSetups = ['setup', 'session', 'motorcycle', 'event']

/** "Anything I should do with the tires or the suspension?" */
const anythingToDo = anyOf([
  '(anything|something|what) (\\w+ ){0,5}do (with|to|about|on) (\\w+ )?(tires?|tyres?|suspension|set ?up|bike|forks?|shock)',
  '(was|irgendwas|etwas) (\\w+ ){0,6}(reifen|fahrwerk|set ?up|motorrad|gabel) (\\w+ )?(mach\\w*|tun|beacht\\w*)',
  '(co|cos) (\\w+ ){0,4}(z)?robic (\\w+ )?(z|przy) (\\w+ )?(opon\\w*|zawieszeni\\w*|motocykl\\w*|ustawieni\\w*)',
  '(que|algo) (\\w+ ){0,5}hac\\w+ (\\w+ )?(con|a|en) (\\w+ )?(gomas?|neumaticos?|suspension\\w*|moto|reglaje)',
])

export function adaptedForCold(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const text = plain(asked.text)
  // "what do I do differently when the track is this cold?" is about riding
  const isAsked = adjustsSetup(text) || anythingToDo.test(text)
  const isOfSetup = isAsked && !symptomIn(asked.text) && !asksAboutColdTrack(asked.text)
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
