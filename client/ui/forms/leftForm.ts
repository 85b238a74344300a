import { useEffect, useState } from 'react'
import type { FieldValues } from 'react-hook-form'
import { forget, keep, typedBefore } from './typed'

/** What was typed into a form when it was left, and which field lacked a record, if that was why. */
type Left = { fields: FieldValues; lacked?: string }

const hour = 3_600_000

/** The same form of the same record at this address. */
const nameOf = (fields: object, id = 'new') =>
  `${window.location.pathname} ${id} ${Object.keys(fields).toSorted().join()}`

export const keepForm = (left: Left, id?: string) => keep(nameOf(left.fields, id), left, hour)

/** A form goes on as it was left; the field that lacked a record opens with what there is now. */
export function useLeftForm(opening: FieldValues, id?: string) {
  const [name] = useState(() => nameOf(opening, id))
  const [left] = useState(() => {
    const { fields, lacked } = (typedBefore(name) ?? {}) as Partial<Left> // kept above
    if (!fields || !lacked) return fields && { fields }
    return { fields: { ...fields, [lacked]: fields[lacked] || opening[lacked] }, lacked }
  })
  useEffect(() => {
    if (left) forget(name)
  }, [left, name])
  return left
}
