/** "My best lap?", "and by how much better than the second?" */

import { plain } from '../lib/plainText'
import { singleLap } from './answers/singleLaps'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { bestLapTold } from './questions/toldBefore'
import type { Talk } from './talk'

const asksForGap = anyOf([
  '(how (much|far)|by how much) (\\w+ ){0,4}(better|faster|quicker|ahead|clear) (than|of) (the |my )?(second|2nd|next)( (best|quickest|fastest|one|lap))*$',
  'wie ?viel (\\w+ ){0,3}(besser|schneller) (\\w+ ){0,2}(als|wie) (die |meine )?(zweite|zweitbeste|zweitschnellste|nachste)( runde)?$',
  'o ile (\\w+ ){0,2}(lepsze|lepszy|szybsze|szybszy) (\\w+ )?(od|niz) (drugie|drugiego|nastepne|nastepnego)( (najlepszego|okrazenia|kolka))*$',
  '(cuanto|por cuanto) (\\w+ ){0,2}(mejor|mas rapida) que la (segunda|siguiente)( (mejor|vuelta))*$',
])

export function aheadOfSecond(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  const told = asksForGap.test(plain(question.text)) ? bestLapTold(talk, before) : undefined
  if (!told) return undefined
  const scope = { ...told.scope, said: new Set([...told.scope.said, 'secondBest' as const]) }
  return { kind: 'figure', goesOn: true, answer: () => singleLap(records, formatter, scope) }
}
