import { useEffect, useEffectEvent, useState } from 'react'
import type { FieldValues } from 'react-hook-form'
import { forget, keep, typedBefore } from './typed'

/** What was typed into a form when it was left, and which field lacked a record, if that was why. */
type Left = { fields: FieldValues; lacked?: string }

const hour = 3_600_000

/** The same form of the same record at this address. */
const nameOf = (fields: object, id = 'new') =>
  `${window.location.pathname} ${id} ${Object.keys(fields).toSorted().join()}`

export const keepForm = (left: Left, id?: string) => keep(nameOf(left.fields, id), left, hour)

const place = 'address of a form'

/** The session ran out over a form: whoever signs in again goes on there. */
export function keepFormAndPlace(left: Left, id?: string) {
  keepForm(left, id)
  keep(place, window.location.pathname + window.location.search, hour)
}

/** Tells it once. */
export function placeOfLeftForm() {
  const address = typedBefore(place) as string | undefined // kept above
  forget(place)
  return address
}

/** The same visit: a reload keeps the state of the history, whoever comes by a link or button begins anew. */
const nameOfVisit = (fields: object, id?: string) => {
  const { key } = (window.history.state ?? {}) as { key?: string } // the router's
  return `${nameOf(fields, id)} ${window.location.search} ${key}`
}

/**
 * Phones close pages that nobody looks at. While this one is hidden, its tab holds what stands in the form.
 * Gives how to let go of it, once it is saved.
 */
export function useHiddenForm(isChanged: () => boolean, fieldsNow: () => FieldValues, id?: string) {
  const letGo = () => forget(nameOfVisit(fieldsNow(), id))
  const follow = useEffectEvent(() => {
    const fields = fieldsNow()
    if (!document.hidden) letGo()
    else if (isChanged()) keep(nameOfVisit(fields, id), { fields }, hour, sessionStorage)
  })
  useEffect(() => {
    const listen = () => follow()
    document.addEventListener('visibilitychange', listen)
    return () => document.removeEventListener('visibilitychange', listen)
  }, [])
  return letGo
}

/** A form goes on as it was left; the field that lacked a record opens with what there is now. */
export function useLeftForm(opening: FieldValues, id?: string) {
  const [names] = useState(() => [nameOf(opening, id), nameOfVisit(opening, id)])
  const [left] = useState(() => {
    const { fields, lacked } = (names.map(typedBefore).find(Boolean) ?? {}) as Partial<Left> // kept above
    if (!fields || !lacked) return fields && { fields }
    return { fields: { ...fields, [lacked]: fields[lacked] || opening[lacked] }, lacked }
  })
  useEffect(() => {
    if (left) names.forEach(forget)
  }, [left, names])
  return left
}
