/** "In which session did I last have it on, and how fast was I there?": the time is that of the same ride. */

import { plain } from '../lib/plainText'
import { lapFacts } from './answers/lapFacts'
import { lapTexts } from './answers/lapTexts'
import { whenRidden } from './answers/partOfDay'
import { isTimed } from './answers/sessionFigures'
import { namesOnly } from './questions/namesOnly'
import { clausesOf, topicsOf } from './questions/parsedQuestion'
import type { Topic } from './questions/topics'
import type { Talk } from './talk'

/**
 * Answers a question that joins two others: on which occasion something was last used, and how
 * fast the rider was then. The text is split at one joint after another until the left part asks
 * for the occasion and the right part for the pace. The left part alone then picks the session,
 * and both the best lap and the facts are taken from that session, so the two halves cannot drift
 * apart. Undefined leaves the question unanswered here.
 */
const ofThings = ['motorcycle', 'setup', 'tire']

/** Nobody waits while each word of a long message is tried. */
const mostJoints = 8
/**
 * The global flag is required by matchAll. A joint is a word for "and", with or without
 * punctuation before it, or punctuation followed by a space, so ", and " is cut out as one piece.
 */
const joint = /[,.;?!]?\s+(?:and|und|i|a|y|oraz)\s+|[,.;?!]+\s+/giu
const ofOccasion: Topic[] = ['which', 'when', 'where']
const ofPace: Topic[] = ['fast', 'time', 'best']
const besidePace: Topic[] = [...ofPace, 'lap', 'here', 'rode', 'ride', 'which', 'done', 'session']
/** "And what was my best ever?" */
const ever = /\b(ever|jemals|je|kiedykolwiek|nunca|jamas|siempre|insgesamt|overall)\b/

export function lastRideAndPace({
  records,
  formatter,
  category,
  question,
  now,
  read,
  scopeOf,
}: Talk) {
  const said = topicsOf(now)
  const isOfBoth = said.has('last') && ofPace.some((topic) => said.has(topic))
  // These checks use the question as already read, which spares the repeated reading in the loop
  // for texts that cannot match.
  if (!ofThings.includes(category) || !isOfBoth || clausesOf(question.text).length > 4)
    return undefined
  for (const { index, 0: between } of [...question.text.matchAll(joint)].slice(0, mostJoints)) {
    const occasion = read(question.text.slice(0, index))
    const rest = question.text.slice(index + between.length)
    const [when, pace] = [topicsOf(occasion), topicsOf(read(rest))]
    // The left part may not mention pace, and the right part may hold nothing beyond the pace
    // topics and their usual company. A right part that asks for the best ever is refused, since
    // the time of a single ride would not answer it.
    const isAsked =
      when.has('last') &&
      ofOccasion.some((topic) => when.has(topic)) &&
      !ofPace.some((topic) => when.has(topic)) &&
      ofPace.some((topic) => pace.has(topic)) &&
      namesOnly(pace, besidePace) &&
      !ever.test(plain(rest))
    if (!isAsked) continue
    const [last] = scopeOf(occasion).withRecordings().sessions
    // Once a split fits, a missing or untimed session ends the search, and later joints are not
    // tried.
    if (!last || !isTimed(last)) return undefined
    const where = `${last.track.name}, ${whenRidden(records, last, formatter)}`
    return () => ({
      head: formatter.say(lapTexts.bestOfSession, { where, lap: formatter.lap(last.bestLapTime) }),
      facts: lapFacts(records, last, formatter),
    })
  }
  return undefined
}
