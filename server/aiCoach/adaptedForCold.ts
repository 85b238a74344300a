/** "Damn cold today. What do I change here, and what about the pressures?": the cold may stand in another clause than the questions. */

import { plain } from '../lib/plainText'
import { adaptForCold } from './answers/adaptedForCold'
import type { CoachQuestion } from './answers/answerParts'
import { asksAboutColdTrack } from './answers/coldTrack'
import { symptomIn } from './answers/handling'
import { coldC, coolC } from './answers/neverSoCold'
import { pressuresInAir } from './answers/pressuresInAir'
import { joined } from './fallbackAnswers'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { airNamed } from './questions/airNamed'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { namesOnly } from './questions/namesOnly'
import { parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import { kindsNamed } from './questions/setupsNamed'
import { adjustsSetup } from './questions/switchedSetups'
import { type Topic, topicsIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'

const ofSuspension: Topic[] = ['setup', 'suspension', 'bike', 'compression', 'rebound', 'change']

const ofSetups = ['setup', 'session', 'motorcycle', 'event']

/** "Anything I should do with the tires or the suspension?" */
const anythingToDo = anyOf([
  '(anything|something|what) (\\w+ ){0,5}do (with|to|about|on) (\\w+ )?(tires?|tyres?|suspension|set ?up|bike|forks?|shock)',
  '(was|irgendwas|etwas) (\\w+ ){0,6}(reifen|fahrwerk|set ?up|motorrad|gabel) (\\w+ )?(mach\\w*|tun|beacht\\w*)',
  '(co|cos) (\\w+ ){0,4}(z)?robic (\\w+ )?(z|przy) (\\w+ )?(opon\\w*|zawieszeni\\w*|motocykl\\w*|ustawieni\\w*)',
  '(que|algo) (\\w+ ){0,5}hac\\w+ (\\w+ )?(con|a|en) (\\w+ )?(gomas?|neumaticos?|suspension\\w*|moto|reglaje)',
])

/** "Will these settings do at 12 °C?" turns nothing, nor does "este ajuste". */
const ofSheet = /\b(ustawieni\w*|(este|el|mi) ajuste)\b/g

const otherSetup = anyOf([
  '(another|different|other) (set ?up|sheet|settings?)',
  'ander\\w* (set ?up|abstimmung|einstellung\\w*)',
  '(inn|drug)\\w+ (ustawieni|set ?up|zestaw)\\w*',
  'otr[oa] (reglaje|set ?up|configuracion|ajuste)',
])

/** A follow-up that names no air is as short as this. */
const mostWords = 9

export function adaptedForCold(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  last = '',
): Reply | undefined {
  const text = plain(asked.text)
  // "what do I do differently when the track is this cold?" is about riding
  const isAsked =
    adjustsSetup(text.replace(ofSheet, ' ')) || anythingToDo.test(text) || otherSetup.test(text)
  const said = topicsIn(asked.text)
  // "do I need other tires in this cold?", "for 10 °C and rain?"
  const isOfOther =
    kindsNamed(text, true).has('rain') ||
    ((said.has('tire') || said.has('tires')) &&
      !anythingToDo.test(text) &&
      !ofSuspension.some((topic) => said.has(topic) && topic !== 'change'))
  const isOfSetup =
    isAsked && !isOfOther && !symptomIn(asked.text) && !asksAboutColdTrack(asked.text)
  // "can I ride this at 10 °C?", "what would you change then?"
  const isMore =
    text.split(' ').length <= mostWords &&
    !kindsNamed(text, true).size &&
    namesOnly(topicsIn(text), ofSuspension)
  const air = isOfSetup
    ? (airNamed(text) ?? (isMore ? airNamed(plain(last)) : undefined))
    : undefined
  const airC = air === 'cold' ? coldC : air
  const isCold = ofSetups.includes(asked.category) && airC !== undefined && airC <= coolC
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
