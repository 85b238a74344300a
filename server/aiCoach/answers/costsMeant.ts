/*
 * Sorts a question about costs into one group: crash, labour, brakes, work, parts or all. The
 * checks run in order and the first that holds decides, so moving one changes answers.
 */
import { isOfBrakes } from './costGroups'
import type { PartKind } from './partAnswers'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'

const partTopics: Topic[] = ['part', 'stock', 'oil']

export const isOfLabour = ({ said, nuances }: Pick<Scope, 'said' | 'nuances'>) =>
  nuances.has('onlyLabour') || (nuances.has('labour') && !said.has('part'))

/** What a question about costs includes. */
export function costsMeant({ said, nuances }: Scope, kinds: PartKind[], isOfOne: boolean) {
  const isOfKind = kinds.length > 0
  if (nuances.has('ofCrash') && !isOfKind) return 'crash'
  // Labour asked for as included, or beside a named kind, falls through to the later checks.
  if (isOfLabour({ said, nuances }) && !nuances.has('included') && !isOfKind) return 'labour'
  if (isOfBrakes(said, kinds)) return 'brakes'
  if (nuances.has('withoutEvents')) return 'work'
  if (said.has('service')) return 'work'
  if (isOfKind || partTopics.some((topic) => said.has(topic))) return 'parts'
  return isOfOne ? 'work' : 'all'
}
