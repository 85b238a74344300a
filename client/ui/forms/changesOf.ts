type Values = Record<string, unknown>

const isGroup = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/**
 * The members in which two drafts differ, in groups the members of those. What nobody touched is left
 * out, so that a save neither undoes what somebody else did meanwhile nor sends a figure that only went
 * to another unit and back. A member that is gone is null.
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
    changed[name] = isGroup(value) && isGroup(old) ? differences(old, value) : value
  }
  for (const [name, old] of Object.entries(before))
    if (old !== undefined && old !== null && after[name] === undefined) changed[name] = null
  return changed
}

/** Two sets of changes that lead to the same draft, as one. */
export const joined = <Draft extends object>(
  one: Partial<Draft>,
  other: Partial<Draft>,
): Partial<Draft> => union(valuesOf(one), valuesOf(other)) as Partial<Draft> // members of both

const union = (one: Values, other: Values): Values => ({
  ...one,
  ...Object.fromEntries(
    Object.entries(other).map(([name, value]) => {
      const same = one[name]
      return [name, isGroup(value) && isGroup(same) ? union(same, value) : value]
    }),
  ),
})
