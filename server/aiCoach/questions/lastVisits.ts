/** Questions about the pace of the last visit to a track: "how quick was I last time?" */

import { anyOf } from './askingHow'
import type { Scope } from './scope'
import { isComparing } from './figureSaid'
import type { Topic } from './topics'

const lastVisit = anyOf([
  'last (time|visit)',
  'letzte[sn]? (mal|besuch)',
  '(ostatni|poprzedni)m razem|(ostatniej|poprzedniej) wizyt\\w+',
  '(ultima|ult) (vez|visita)',
])

const howQuick = anyOf([
  'how (fast|quick|quickly) (was|did|were) (i|we)|what (time )?did i lap|what (lap )?times? did i (do|set|run|ride)',
  'wie (schnell|flott) (war|bin|fuhr)|(was|welche) fur (eine )?(runden)?zeit|welche (runden)?zeit',
  '(jak|ile) (szybko|szybki) (\\w+ )?(jechal|jezdzil|pojechal|byl)\\w*|jaki (\\w+ )?czas|ile (wykrecil|krecil)\\w*',
  '(en|a) cuanto (\\w+ )?(anduve|rode|gire|fui|iba|marque|di la vuelta)|como de rapido|que (tiempo|crono) (hice|marque|rode)',
])

const beside: Topic[] = ['speed', 'compare', 'since', 'session', 'event', 'average', 'worst']

const isOfVisit = ({ category, place, said, nuances, named }: Scope) =>
  (category === 'track' || (category === 'progress' && !!place)) &&
  !Object.values(named).some(Boolean) &&
  !isComparing(nuances) &&
  !beside.some((topic) => said.has(topic))

/** "How quick was I here last time?", but not "was I quicker than last time?" */
export const asksPaceOfVisit = (scope: Scope, text: string) =>
  lastVisit.test(text) && howQuick.test(text) && isOfVisit(scope)
