/** "At which track did I learn the most?" asks where the times got better, and not where he rode most. */

import { leastImproved, whereImproved } from '../answers/progressAnswers'
import { anyOf } from '../questions/askingHow'
import type { Comparison } from './comparisonAsked'

/**
 * Answers where the rider learned the most or the least by the progress of the lap times at the
 * tracks. The patterns decide whether the question is meant, and the answer itself comes from
 * whereImproved or leastImproved.
 */
const learned = anyOf([
  'learn(ed|t)|taught|come on|came on|developed',
  '(dazu|hinzu)?gelernt|lernte|weiterentwickelt|weitergebracht|vorangekommen|weitergekommen',
  '(na)?uczyl\\w*|nauczyl\\w*|rozwin\\w+',
  'aprendid?[oi]\\w*|aprendi|ensenado|evolucion\\w+',
])
const most = anyOf([
  'most|furthest',
  '(am )?meisten|weitesten',
  'najwiecej|najbardziej|najdalej',
  'mas',
])
const least = anyOf(['least', '(am )?wenigsten', 'najmniej', 'menos'])
const which = anyOf([
  'where|(which|what) (track|circuit)s?',
  'wo|welche\\w* (renn)?strecken?|welche\\w* kurs',
  'gdzie|(ktor|jak)\\w+ tor\\w*',
  'donde|(que|q|cual) (circuito|pista)s?',
])

export const learnedMost: Comparison = {
  // All three parts are needed: a word of learning, one that asks for a place, and most or least.
  isMeant: (text) =>
    learned.test(text) && which.test(text) && (most.test(text) || least.test(text)),
  answerTo({ records, formatter, category, question, scope }, text) {
    // With a track named, the question no longer asks which one it was.
    if (category !== 'progress' || scope.places.length) return undefined
    // least is tested first, so a text with both words is answered with the least improved track.
    return () =>
      least.test(text)
        ? leastImproved(records, formatter, scope)
        : whereImproved(records, formatter, { ...question, scope })
  },
}
