/** Questions about the pace of the last visits to a track: "how quick was I last time?", "and the time before that?" */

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

const bestThen = anyOf([
  '(best|quickest|fastest) (lap|time)',
  '(beste|schnellste) (runde|zeit)|bestzeit',
  '(najlepsz|najszybsz)\\w+ (okrazeni|czas)\\w*',
  '(mejor|mas rapida) (vuelta|tiempo)|vuelta mas rapida',
])

const isOfVisit = ({ category, place, said, nuances, named }: Scope) =>
  (category === 'track' || (category === 'progress' && !!place)) &&
  !Object.values(named).some(Boolean) &&
  !isComparing(nuances) &&
  !beside.some((topic) => said.has(topic))

/** "How quick was I here last time?", but not "was I quicker than last time?" */
export const asksPaceOfVisit = (scope: Scope, text: string) =>
  lastVisit.test(text) && howQuick.test(text) && isOfVisit(scope)

/** The same, or "my best lap last time?" */
export const asksLapOfVisit = (scope: Scope, text: string) =>
  asksPaceOfVisit(scope, text) || (lastVisit.test(text) && bestThen.test(text) && isOfVisit(scope))

/** "And the time before that?" */
export const visitBefore = anyOf([
  '^(and |what about )?(the )?((time|visit|one) before( (that|it|last))?|before that)( one| time)?$',
  '^(und )?(das |beim |der )?(mal|besuch) (davor|vorher|zuvor)$',
  '^(a |i )?((za )?(tym )?poprzednim( razem)?|(raz|wizyte?) (wczesniej|przedtem)|(jeszcze )?wczesniej|przedtem)$',
  '^(y )?(en )?la (vez|visita)? ?((de )?antes( de (esa|eso|esta|la ultima))?|anterior( a (esa|esta))?)$',
])
