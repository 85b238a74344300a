/** "I'm stuck, how do I find another half second?" wants a way to find it, and no target. */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { timeLost } from './answers/cornerAnswers'
import type { Formatter } from './formatter'
import { learning } from './knowledge/learning'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import { nuancesIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'

const findingTime = anyOf([
  'how (do|can|could|should|would|to) (\\w+ )?(\\w+ )?(find|gain|cut|shave|knock|take|save|drop|get) (\\w+ ){0,4}(seconds?|tenths?)',
  'wie (find|hol|krieg|bekomm|spar|schaff|gewinn)\\w* (\\w+ ){0,6}(sekunden?|zehntel)|wie (\\w+ ){0,6}(sekunden?|zehntel) (\\w+ )?(find|\\w*hol|spar|gewinn)\\w*',
  'jak (\\w+ ){0,3}(urw|zysk|znalez|znajd|zejs|zbi|oszczedz|wycisn)\\w* (\\w+ ){0,4}(\\w*sekund\\w*|dziesiat\\w*)',
  'como (\\w+ ){0,3}(sac|gan|baj|quit|encuentr|encontr|rasc|recort|aran)\\w* (\\w+ ){0,4}(segundos?|decimas?)',
])

export function moreTime(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const text = plain(asked.text)
  const isStuck = nuancesIn(asked.text).has('stuck')
  // The wording alone is not enough: the rider must also say that he is stuck, or the question
  // must belong to progress.
  const isAsked = findingTime.test(text) && (isStuck || asked.category === 'progress')
  // A question that names corners is left to other answers, and without a view of the sessions
  // there is no lost time to show.
  if (!isAsked || asked.corners.length || !records.sees('sessions')) return undefined
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), asked.text))
  return {
    kind: 'advice',
    isForNextRide: true,
    async answer() {
      const lost = await timeLost(records, formatter, scope)
      // Both cases rest on timeLost. For a stuck rider the plateau text takes over the head, and
      // the old head moves to the front of the facts so that it isn't lost: facts a and b become
      // head, a, b.
      return isStuck
        ? {
            ...lost,
            head: formatter.say(learning.plateau!), // it stands there
            facts: [lost.head, ...(lost.facts ?? [])],
          }
        : lost
    },
  }
}
