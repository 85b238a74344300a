/** Questions that compare two motorcycles by their names: "have I ridden the Blade more than the R6?" */

import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import { amountTexts } from './answers/amountTexts'
import { figureTexts } from './answers/figureTexts'
import { quickestWith } from './answers/quickestWith'
import { bikeName } from './answers/recordNames'
import { sumOf } from './answers/rideSums'
import type { Reply } from './meanings'
import { ofMoney } from './questions/ofMoney'
import { extractNames } from './questions/namedRecords'
import { dateRangeText } from './questions/scope'
import type { Topic } from './questions/topics'
import type { Talk } from './talk'

/** The motorcycles that a message names; on the page of one, "more than the R6" compares the R6 with that. */
function bikesNamed({ known, category, question: { id, text }, scope }: Talk) {
  const named = plain(text)
    .split(' ')
    .flatMap((word) => extractNames(known, word).named.motorcycle ?? [])
  const isToOwn = category === 'motorcycle' && scope.nuances.has('than')
  return new Set([...named, ...(isToOwn ? [id] : [])])
}

const ofRiding: Topic[] = ['ride', 'rode', 'session', 'lap', 'day', 'km', 'use']
const ofOthers: Topic[] = [...ofMoney, 'odometer', 'service', 'oil', 'part', 'tire', 'tires']

/** How much each of them was ridden, in the time and at the track that the question names. */
function riddenOnEach({ records, formatter, scope }: Talk, bikes: Set<string>): Answer {
  const { say } = formatter
  const { past, place } = scope
  const rides = records
    .rides()
    .filter(({ day }) => !past || (day >= past.from && day <= past.to))
    .filter(({ trackId }) => !place || trackId === place.id)
  const amounts = records
    .motorcycles()
    .filter(({ id }) => bikes.has(id))
    .map((bike) => ({
      name: bikeName(bike),
      sum: sumOf(
        rides.filter(({ motorcycleId }) => motorcycleId === bike.id),
        formatter,
      ),
    }))
    .toSorted((one, other) => other.sum.laps - one.sum.laps)
    .map(({ name, sum }) => {
      const when = past && dateRangeText(past, formatter)
      const where = [name, place?.name, when].filter(Boolean).join(', ')
      return say(sum.count ? amountTexts.ridden : figureTexts.noSessions, { where, ...sum })
    })
  return { head: amounts.join(' ') }
}

/** Two motorcycles compared by how much or how quickly they were ridden, even if one of them never was. */
export function twoBikes(talk: Talk): Reply | undefined {
  const { records, formatter, scope } = talk
  const { said, nuances, place } = scope
  if (!scope.named.motorcycle || ofOthers.some((topic) => said.has(topic))) return undefined
  if (bikesNamed(talk).size !== 2) return undefined
  if (nuances.has('quicker') || nuances.has('slower')) {
    const ofPace = { ...scope, said: new Set<Topic>([...said, 'faster']) }
    return place?.id
      ? { kind: 'figure', answer: () => quickestWith('bike')(records, formatter, ofPace) }
      : undefined
  }
  const isOfAmount = nuances.has('moreThan') || nuances.has('moreOrLess')
  return isOfAmount && ofRiding.some((topic) => said.has(topic))
    ? { kind: 'figure', answer: () => riddenOnEach(talk, bikesNamed(talk)) }
    : undefined
}
