/** Which of the tires that a question names was ridden more. */

import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { CoachQuestion } from './answerParts'
import type { Formatter } from '../formatter'
import { garageTexts } from './garageTexts'
import type { Scope } from '../questions/scope'
import type { Nuance, Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { tireName, usageOf } from './tireAnswers'
import { tireTexts } from './tireTexts'

const comparing: Nuance[] = ['moreThan', 'moreOrLess', 'than']
const ridden: Topic[] = ['lap', 'each', 'km', 'odometer', 'rode', 'use']
/** Other things that may be compared. */
const ofOthers: Topic[] = ['time', 'fast', 'faster', 'slow', 'best', 'left', 'endure', 'fee', 'hot']

/** The tires that a question names by their marks; a single one is compared with that of the page. */
function tiresMeant(records: RiderRecords, { category, id, text }: CoachQuestion) {
  const said = ` ${plain(text)} `
  const tires = records.tires()
  const named = tires.filter(({ uniqueID }) => said.includes(` ${plain(uniqueID)} `))
  const own = tires.filter((one) => category === 'tire' && one.id === id && !named.includes(one))
  return named.length === 1 ? [...own, ...named] : named
}

/** "More laps on this one or on F3?" */
export function tiresByLaps(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  { said, nuances }: Scope,
): Answer | undefined {
  const isMeant =
    comparing.some((one) => nuances.has(one)) &&
    ridden.some((topic) => said.has(topic)) &&
    !ofOthers.some((topic) => said.has(topic) && !(topic === 'left' && said.has('not'))) // "not yet"
  const tires = isMeant && records.sees('tires') ? tiresMeant(records, question) : []
  const ranked = tires.toSorted((one, other) => other.laps - one.laps)
  const [most, least] = [ranked[0], ranked.at(-1)]
  if (!most || !least || most === least) return undefined
  const usages = ranked.map((tire) => usageOf(tire, formatter))
  const known = {
    tire: tireName(most),
    laps: most.laps,
    other: tireName(least),
    fewest: least.laps,
  }
  const isEven = most.laps === least.laps
  const retired = ranked.filter(({ status }) => status === 'Retired')
  return {
    head: [
      isEven ? usages.join(' ') : formatter.say(garageTexts.mostLaps, known),
      ...retired.map((tire) => formatter.say(tireTexts.unsafe, { tire: tireName(tire) })),
    ].join(' '),
    facts: isEven ? [] : usages,
  }
}
