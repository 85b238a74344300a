/**
 * Questions for the setup and the tires whose words are near those of a value or a price, and mean another thing: what
 * one tooth more does, whether a pressure was too high, how many seconds the cold costs.
 */

import { plain } from '../lib/plainText'
import { painIn } from '../raceReady/painIn'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { leakOrCold } from './answers/airLost'
import { dampingRule } from './answers/dampingRules'
import { gearingChange } from './answers/gearingChange'
import { usedThere } from './answers/gearingThere'
import { limiterOnStraight } from './answers/limiterOnStraight'
import { otherRider } from './answers/otherRider'
import { effectOfStep, risePerDegree } from './answers/pressureStep'
import { pressureConverted } from './answers/pressureConverted'
import { pressureWithWarmers } from './answers/pressureWithWarmers'
import { asksPressureVerdict, pressureVerdict } from './answers/pressureVerdict'
import { sagAsked } from './answers/sagAsked'
import { settingRule } from './answers/settingChange'
import { asksSetupToday, setupsToday } from './answers/setupsToday'
import { isShortOfPower, lowerGearFirst } from './answers/shortOfPower'
import { asksIfWarmersPay, warmersWorth } from './answers/warmersWorth'
import {
  airForPressure,
  asksCostOfWeather,
  costOfWeather,
  pressureAfterChange,
  pressureForChange,
} from './answers/weatherChange'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { isCourtesy } from './questions/courtesies'
import { longestUnderstood } from './questions/followUps'
import {
  asksGearingThere,
  asksMoreOrLess,
  asksOtherGearing,
  spellTeeth,
} from './questions/gearingNamed'
import { namesOf } from './questions/namedRecords'
import { asksNotes } from './questions/notesAsked'
import { clausesOf, parseQuestion, startsAsking } from './questions/parsedQuestion'
import { airLost, asksRisePerDegree, pressureStep } from './questions/pressureStepAsked'
import { scopeOf } from './questions/scope'
import { spellPlaces } from './questions/spelledPlaces'
import type { RiderRecords } from './riderRecords'

/**
 * Tested on plain text, like the other word patterns. It marks a clause as an addition to a
 * question, so that asksOnce does not count it as a second one.
 */
const gainOrLoss = anyOf([
  'what (\\w+ ){0,4}(gain|lose|win)',
  'was (\\w+ ){0,4}(gewinn|verlier|verlor)\\w*',
  'co (\\w+ ){0,3}(zyska|strac|trac)\\w*',
  '(que|q) (\\w+ ){0,3}(gan|pierd)\\w*',
])

/** Several questions are each understood by themselves, but "and what do I lose?" belongs to the one before it. */
const asksOnce = (text: string) =>
  clausesOf(text).filter((one) => startsAsking(one) && !gainOrLoss.test(plain(one))).length < 2

/**
 * Passes undefined through, so a caller can return the result directly whether or not there was an
 * answer. The answer is already worked out here; only its delivery is wrapped in a function.
 */
const figure = (answer: Answer | undefined): Reply | undefined =>
  answer && { kind: 'figure', answer: () => answer }

/**
 * A chain of checks in which the first match answers, so moving one changes which reply a question
 * with mixed wording gets. Narrow wordings come early and the general verdict on pressure last.
 * Undefined means none applied.
 */
export function setupAdvice(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  said: string[],
): Reply | undefined {
  const { text, category } = asked
  // Long messages and those that speak of pain are turned away before any wording is tested, so a
  // pressure or sag mentioned in them gets no setup advice.
  if (text.length > longestUnderstood || painIn(text)) return undefined
  const sag = sagAsked(text, said.at(-1))
  if (sag)
    return {
      kind: 'advice',
      isForNextRide: true,
      answer: () => ({ head: formatter.say(sag), isGeneral: true }),
    }
  const converted = pressureConverted(text, formatter)
  if (converted) return figure({ head: converted, isGeneral: true })
  const lost = airLost(text, category === 'tire')
  if (lost)
    return { kind: 'advice', isForNextRide: true, answer: () => leakOrCold(formatter, lost) }
  // The answer is passed as a function, so records are read for it only when the reply is asked
  // for its answer.
  const advice = (answer: Reply['answer']): Reply => ({
    kind: 'advice',
    isForNextRide: true,
    answer,
  })
  const ofWarmers = pressureWithWarmers(records, formatter, asked)
  if (ofWarmers) return advice(() => ofWarmers)
  // Sag, conversion, lost air and warmers have been tried by now, even for a message with several
  // questions. Everything below assumes a single one.
  if (!asksOnce(text)) return undefined
  // Courtesies are skipped, so a "thanks" between two messages does not cut a follow-up off from
  // the question it refers to.
  const before = said.filter((one) => !isCourtesy(one))
  const last = before.at(-1)
  const known = namesOf(records)
  // Works on whatever words it is given, so callers choose whether the previous message is
  // included. The names are read once above and serve both the spelling of places and the parsing.
  const scopeIn = (words: string) =>
    scopeOf(records, formatter, asked, parseQuestion(known, spellPlaces(known, words)))
  // The order decides where several would fit: another rider's setup, then a rule for a setting,
  // then one for damping.
  const rule =
    otherRider(text, last, category === 'setup') ??
    settingRule(text, last) ??
    dampingRule(text, last)
  if (rule) return advice(() => ({ head: formatter.say(rule), isGeneral: true }))
  if (asksIfWarmersPay(text)) return advice(() => warmersWorth(records, formatter, scopeIn(text)))
  // on the page of a setup, the pressures of its coldest ride answer that
  const inSuchAir = category === 'setup' ? undefined : airForPressure(text, last)
  const air = pressureForChange(text, last) ?? inSuchAir
  // Without access to sessions the question is not refused here but goes on to the checks below.
  if (air && records.sees('sessions')) {
    const tireId = category === 'tire' ? asked.id : undefined
    return advice(() => pressureAfterChange(records, formatter, { air, tireId }))
  }
  if (asksRisePerDegree(text)) return figure(risePerDegree(formatter))
  const isOfRider = category === 'training' || category === 'progress'
  // On the training and progress pages a step is not taken to mean tire pressure.
  const step = isOfRider ? undefined : pressureStep(text, last, category === 'tire')
  if (step) {
    const tireId = category === 'tire' ? asked.id : undefined
    // The previous message is put in front, so a wheel named there still counts when the follow-up
    // is merely "and one step more?".
    const named = `${last ?? ''} ${text}`
    return advice(() => effectOfStep(records, formatter, step, { text: named, tireId }))
  }
  // The setup the question is about, or undefined when it cannot be told or setups may not be
  // seen. The gearing checks below take it either way.
  const sheet = records.sees('setups')
    ? records.setups().find(({ id }) => id === scopeIn(text).related.setup)
    : undefined
  if (category !== 'training' && isShortOfPower(text) && !asksNotes(text))
    return advice(() => lowerGearFirst(formatter, sheet))
  const isOfBike = category === 'motorcycle' || category === 'setup'
  const there = asksGearingThere(text, last)
    ? usedThere(records, formatter, scopeIn(`${text} ${last}`))
    : undefined
  if (there) return figure({ head: there })
  const longer = limiterOnStraight(text, formatter, sheet)
  if (longer) return advice(() => longer)
  // Teeth are spelled out only on the pages of a motorcycle, setup or track; elsewhere the text
  // goes in as written. The other setups are those of the same motorcycle as the sheet.
  const gearing = gearingChange(
    isOfBike || category === 'track' ? spellTeeth(text) : text,
    before,
    {
      sheet,
      others: records.setups().filter((one) => one.motorcycleId === sheet?.motorcycleId),
      formatter,
    },
  )
  if (gearing)
    return advice(() => ({
      ...gearing,
      facts: [
        ...(gearing.facts ?? []),
        (asksMoreOrLess(text, last) || asksOtherGearing(text)) &&
          usedThere(records, formatter, scopeIn(text)),
      ],
    }))
  // From here on the answers rest on ridden sessions, so one check covers them all.
  if (!records.sees('sessions')) return undefined
  if (asksCostOfWeather(text)) return figure(costOfWeather(records, formatter, scopeIn(text)))
  if (category === 'setup' && asksSetupToday(text)) return figure(setupsToday(records, formatter))
  if (category === 'tire' || !asksPressureVerdict(text, last)) return undefined
  // "was the rear too high?", "and the front?"
  const { said: named } = scopeIn(text)
  // Both messages together give the track or ride meant, but also every wheel named in either. For
  // "was the rear too high?" and then "and the front?" that would be both ends, so the wheels of
  // the present message replace them if it names one.
  const scope = scopeIn(`${plain(last ?? '')} ${text}`)
  const isOfEnd = named.has('front') || named.has('rear')
  return figure(pressureVerdict(records, formatter, isOfEnd ? { ...scope, said: named } : scope))
}
