/**
 * Questions for the setup and the tires whose words are near those of a value or a price, and mean another thing: what
 * one tooth more does, whether a pressure was too high, how many seconds the cold costs.
 */

import { plain } from '../lib/plainText'
import { painIn } from '../raceReady/painIn'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { gearingChange } from './answers/gearingChange'
import { asksPressureVerdict, pressureVerdict } from './answers/pressureVerdict'
import { settingRule } from './answers/settingChange'
import { asksSetupToday, setupsToday } from './answers/setupsToday'
import { asksIfWarmersPay, warmersWorth } from './answers/warmersWorth'
import {
  asksCostOfWeather,
  costOfWeather,
  pressureAfterChange,
  pressureForChange,
} from './answers/weatherChange'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { isCourtesy } from './questions/courtesies'
import { longestUnderstood } from './questions/followUps'
import { namesOf } from './questions/namedRecords'
import { clausesOf, parseQuestion, startsAsking } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

/** Several questions are each understood by themselves. */
const asksOnce = (text: string) => clausesOf(text).filter(startsAsking).length < 2

const figure = (answer: Answer | undefined): Reply | undefined =>
  answer && { kind: 'figure', answer: () => answer }

export function setupAdvice(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  said: string[],
): Reply | undefined {
  const { text, category } = asked
  if (text.length > longestUnderstood || !asksOnce(text) || painIn(text)) return undefined
  const before = said.filter((one) => !isCourtesy(one))
  const last = before.at(-1)
  const scopeIn = (words: string) =>
    scopeOf(records, formatter, asked, parseQuestion(namesOf(records), words))
  const advice = (answer: Reply['answer']): Reply => ({
    kind: 'advice',
    isForNextRide: true,
    answer,
  })
  const rule = settingRule(text, last)
  if (rule) return advice(() => ({ head: formatter.say(rule), isGeneral: true }))
  if (asksIfWarmersPay(text)) return advice(() => warmersWorth(records, formatter, scopeIn(text)))
  const air = records.sees('sessions') ? pressureForChange(text, last) : undefined
  if (air) {
    const tireId = category === 'tire' ? asked.id : undefined
    return advice(() => pressureAfterChange(records, formatter, { air, tireId }))
  }
  const sheet = records.sees('setups')
    ? records.setups().find(({ id }) => id === scopeIn(text).related.setup)
    : undefined
  const gearing = gearingChange(text, before, { sheet, formatter })
  if (gearing) return advice(() => gearing)
  if (!records.sees('sessions')) return undefined
  if (asksCostOfWeather(text)) return figure(costOfWeather(records, formatter, scopeIn(text)))
  if (category === 'setup' && asksSetupToday(text)) return figure(setupsToday(records, formatter))
  if (category === 'tire' || !asksPressureVerdict(text, last)) return undefined
  // "was the rear too high?", "and the front?"
  const { said: named } = scopeIn(text)
  const scope = scopeIn(`${plain(last ?? '')} ${text}`)
  const isOfEnd = named.has('front') || named.has('rear')
  return figure(pressureVerdict(records, formatter, isOfEnd ? { ...scope, said: named } : scope))
}
