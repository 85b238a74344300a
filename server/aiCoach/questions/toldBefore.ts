/** Questions that compare the two answers before them, such as "how much slower is that?" */

import { completed, type Reading } from './followUps'
import { classifyIntent } from './intentClassifier'
import { type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { rankIntents } from './rankIntents'
import type { Scope } from './scope'
import { partsOf, type Topic } from './topics'

type Comparing = Reading & { scopeOf: (parsed: ParsedQuestion) => Scope }

const differences: Topic[] = ['slow', 'faster', 'progress', 'compare', 'lose']
const besideThem: Topic[] = [...differences, 'count', 'howMuch', 'far', 'time', 'which']

/** Whether a message asks for a difference, but says nothing of what is compared. */
function asksDifference(now: ParsedQuestion) {
  const said = [...topicsOf(now)]
  return (
    said.some((topic) => differences.includes(topic)) &&
    said.every((topic) => besideThem.includes(topic) || !partsOf([topic]).length)
  )
}

/** What the last two questions were about, if both asked for a best lap and this one for their difference. */
export function comparedBefore(
  { scopeOf, ...reading }: Comparing,
  now: ParsedQuestion,
  before: string[],
): Scope[] {
  // a session has one best lap
  if (before.length < 2 || reading.category === 'session' || !asksDifference(now)) return []
  const asked = [-2, -1].map((at) => {
    const [parsed] = completed(reading, before.at(at)!, before.slice(0, at)).readings
    const guesses = classifyIntent(reading.known, textOf(parsed), reading.category)
    const scope = scopeOf(parsed)
    const [best] = rankIntents({ parsed, guesses }, scope).guesses
    return { scope, isOfBest: best?.label === 'best_lap' }
  })
  return asked.every(({ isOfBest }) => isOfBest) ? asked.map(({ scope }) => scope) : []
}
