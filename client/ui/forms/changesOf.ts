type Values = Record<string, unknown>

const isObject = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/**
 * The difference between two drafts, also inside nested objects. A removed member is null. Unchanged
 * members are left out, so that a save does not undo changes that somebody else has made in the meantime,
 * and does not send numbers that were only converted to another unit and back.
 */
export function changesOf<Draft extends object>(before: Draft, after: Draft): Partial<Draft> {
  return differences(valuesOf(before), valuesOf(after)) as Partial<Draft> // members of `after`, or null
}

const valuesOf = (draft: object): Values => Object.fromEntries(Object.entries(draft))

function differences(before: Values, after: Values): Values {
  const changed: Values = {}
  for (const [name, value] of Object.entries(after)) {
    const old = before[name]
    if (JSON.stringify(value) === JSON.stringify(old)) continue
    changed[name] = isObject(value) && isObject(old) ? differences(old, value) : value
  }
  for (const [name, old] of Object.entries(before))
    if (old !== undefined && old !== null && after[name] === undefined) changed[name] = null
  return changed
}

/** Merges two sets of changes that lead to the same draft. */
export const mergeChanges = <Draft extends object>(
  one: Partial<Draft>,
  other: Partial<Draft>,
): Partial<Draft> => union(valuesOf(one), valuesOf(other)) as Partial<Draft> // members of both

const union = (one: Values, other: Values): Values => ({
  ...one,
  ...Object.fromEntries(
    Object.entries(other).map(([name, value]) => {
      const same = one[name]
      return [name, isObject(value) && isObject(same) ? union(same, value) : value]
    }),
  ),
})
