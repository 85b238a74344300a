/** "My best lap?", "and by how much better than the second?" */

import { plain } from '../lib/plainText'
import { singleLap } from './answers/singleLaps'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { bestLapTold } from './questions/toldBefore'
import type { Topic } from './questions/topics'
import type { Talk } from './talk'

/** "What's the gap to my 2nd best day?" */
const gapToDay = anyOf([
  '(gap|difference|distance) (to|from|between) (\\w+ ){0,2}(second|2nd|next) (best|quickest|fastest) day',
  '(abstand|unterschied) (zu|zum) (\\w+ )?(zweitbesten|zweitschnellsten|nachstbesten|2 ?besten) tag',
  '(roznica|strata) (\\w+ ){0,3}(drugiego|2) (najlepszego|najszybszego) dnia',
  '(diferencia|distancia) (con|a|al|respecto a) (\\w+ )?(segundo|2o?) mejor dia',
])
/**
 * Bound at the end but not at the start, so "and by how much better than the second" fits from "by
 * how much" on, while more words after "second" than those listed rule it out.
 */
const asksForGap = anyOf([
  '(how (much|far)|by how much) (\\w+ ){0,4}(better|faster|quicker|ahead|clear) (than|of) (the |my )?(second|2nd|next)( (best|quickest|fastest|one|lap))*$',
  'wie ?viel (\\w+ ){0,3}(besser|schneller) (\\w+ ){0,2}(als|wie) (die |meine )?(zweite|zweitbeste|zweitschnellste|nachste)( runde)?$',
  'o ile (\\w+ ){0,2}(lepsze|lepszy|szybsze|szybszy) (\\w+ )?(od|niz) (drugie|drugiego|nastepne|nastepnego)( (najlepszego|okrazenia|kolka))*$',
  '(cuanto|por cuanto) (\\w+ ){0,2}(mejor|mas rapida) que la (segunda|siguiente)( (mejor|vuelta))*$',
])

/**
 * Either pattern needs a best lap told earlier. The answer is then looked up in the scope of that
 * question, so its track and time still hold.
 */
export function aheadOfSecond(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  const text = plain(question.text)
  const isOfDay = gapToDay.test(text)
  const told = isOfDay || asksForGap.test(text) ? bestLapTold(talk, before) : undefined
  if (!told) return undefined
  // "The gap to my 2nd best day" adds secondBest, day and compare; "how much better than the
  // second?" adds secondBest alone and stays with laps.
  const ofDay = isOfDay ? (['day', 'compare'] as const) : []
  const said = new Set<Topic>([...told.scope.said, 'secondBest', ...ofDay])
  // A new scope with the wider set of topics; the one that was told is left as it is.
  const scope = { ...told.scope, said }
  return { kind: 'figure', goesOn: true, answer: () => singleLap(records, formatter, scope) }
}
