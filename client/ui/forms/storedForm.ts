import { useEffect, useEffectEvent, useState } from 'react'
import type { FieldValues } from 'react-hook-form'
import { readUnsentData, removeUnsentData, storeUnsentData } from './unsentData'

/**
 * The input of a form that was left. `detourField` is set if the user left it to create a missing record,
 * and names the field that needs this record.
 */
type StoredForm = { fields: FieldValues; detourField?: string }

const hour = 3_600_000

/** Identifies a form by its address, its record and the names of its fields. */
const nameOf = (fields: object, id = 'new') =>
  `${window.location.pathname} ${id} ${Object.keys(fields).toSorted().join()}`

export const storeForm = (form: StoredForm, id?: string) =>
  storeUnsentData(nameOf(form.fields, id), form, hour)

const addressName = 'address of a form'

/** Called when the session expires: after the next sign-in, the user returns to this form. */
export function storeFormAndAddress(form: StoredForm, id?: string) {
  storeForm(form, id)
  storeUnsentData(addressName, window.location.pathname + window.location.search, hour)
}

/** Returns the stored address and removes it. */
export function takeStoredFormAddress() {
  const address = readUnsentData(addressName) as string | undefined // stored above
  removeUnsentData(addressName)
  return address
}

/** Also contains the entry of the browser history, which changes with a new visit but not with a reload. */
const nameInHistory = (fields: object, id?: string) => {
  const { key } = (window.history.state ?? {}) as { key?: string } // set by React Router
  return `${nameOf(fields, id)} ${window.location.search} ${key}`
}

/**
 * Phones discard pages in the background. So the input is stored in the tab's `sessionStorage` while the
 * page is hidden. Returns a function that removes it, to be called after saving.
 */
export function useStoreWhileHidden(
  isChanged: () => boolean,
  fieldsNow: () => FieldValues,
  id?: string,
) {
  const remove = () => removeUnsentData(nameInHistory(fieldsNow(), id))
  const onVisibilityChange = useEffectEvent(() => {
    const fields = fieldsNow()
    if (!document.hidden) remove()
    else if (isChanged())
      storeUnsentData(nameInHistory(fields, id), { fields }, hour, sessionStorage)
  })
  useEffect(() => {
    const listen = () => onVisibilityChange()
    document.addEventListener('visibilitychange', listen)
    return () => document.removeEventListener('visibilitychange', listen)
  }, [])
  return remove
}

/**
 * Returns the stored input of a form, once. After a detour, the field with the missing record gets its new
 * initial value, which may be the record that was just created.
 */
export function useStoredForm(initial: FieldValues, id?: string) {
  const [names] = useState(() => [nameOf(initial, id), nameInHistory(initial, id)])
  const [stored] = useState(() => {
    const { fields, detourField } = (names.map(readUnsentData).find(Boolean) ??
      {}) as Partial<StoredForm> // stored above
    if (!fields || !detourField) return fields && { fields }
    const value = fields[detourField] || initial[detourField]
    return { fields: { ...fields, [detourField]: value }, detourField }
  })
  useEffect(() => {
    if (stored) names.forEach(removeUnsentData)
  }, [stored, names])
  return stored
}
