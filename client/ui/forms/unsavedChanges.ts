import { createContext, use, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react'

/** Whether leaving a form would lose changes. Changes that are being sent can't be discarded. */
type Unsaved = 'nothing' | 'changes' | 'being sent'

/** A mounted form, wizard or editor. `scopes`: the dialogs around it, and the form itself. */
type Form = { stateNow: () => Unsaved; store: () => void; scopes: readonly object[] }

const forms = new Set<Form>()

/** The dialogs around a form, so that closing a dialog asks only about the forms in it. */
export const UnsavedScopes = createContext<readonly object[]>([])

/** A navigation, or another action that unmounts forms. */
type Go = () => unknown
let openDiscardDialog: ((go: Go) => void) | undefined
let unguarded = 0

/** Called by the layout, which renders the dialog. Without a dialog, changes are discarded silently. */
export function setDiscardDialog(open: typeof openDiscardDialog) {
  openDiscardDialog = open
}

/** Runs `go`. Until its promise has settled, no navigation asks about unsaved changes. */
export function leaveWithoutAsking(go: Go) {
  unguarded++
  void new Promise((resolve) => resolve(go())).finally(() => unguarded--)
}

const formsIn = (scope?: object) =>
  [...forms].filter(({ scopes }) => !scope || scopes.includes(scope))

/** Whether a form on the screen, or in the given dialog, has unsaved changes. */
export const hasUnsavedChanges = (scope?: object) =>
  unguarded === 0 && formsIn(scope).some(({ stateNow }) => stateNow() === 'changes')

/** Whether the page can be closed or reloaded. This would also abort requests that save changes. */
export const canUnload = () =>
  unguarded > 0 || formsIn().every(({ stateNow }) => stateNow() === 'nothing')

export const confirmDiscard = (go: Go) =>
  openDiscardDialog ? openDiscardDialog(() => leaveWithoutAsking(go)) : leaveWithoutAsking(go)

/**
 * Call this before every navigation: it asks first if unsaved changes would be lost. `scope` is a dialog or
 * a single form, which stays open while its changes are being sent. A screen can be left at that time.
 */
export function leave(go: Go, scope?: object) {
  if (scope && formsIn(scope).some(({ stateNow }) => stateNow() === 'being sent')) return
  if (hasUnsavedChanges(scope)) confirmDiscard(go)
  else leaveWithoutAsking(go)
}

/** Called when the session has expired: stores the input of all forms that support it. */
export function storeUnsavedChanges() {
  for (const { stateNow, store } of forms) if (stateNow() !== 'nothing') store()
}

/**
 * Registers a form, so that `leave` asks about its changes. If `isChanged` is a function, it is called at
 * that time. Returns a `leave` for this form alone, for dialogs that consist of one form.
 */
export function useUnsavedChanges(
  isChanged: boolean | (() => boolean),
  isSending = false,
  store?: () => void,
) {
  const outerScopes = use(UnsavedScopes)
  const [itself] = useState(() => ({}))
  const stateNow = useEffectEvent((): Unsaved => {
    if (isSending) return 'being sent'
    return (typeof isChanged === 'function' ? isChanged() : isChanged) ? 'changes' : 'nothing'
  })
  const storeNow = useEffectEvent(() => store?.())
  useEffect(() => {
    const form = {
      stateNow: () => stateNow(),
      store: () => storeNow(),
      scopes: [...outerScopes, itself],
    }
    forms.add(form)
    return () => void forms.delete(form)
  }, [outerScopes, itself])
  return useCallback((go: Go) => leave(go, itself), [itself])
}

/** Lists all values of a form. Missing and empty values are left out, since they look the same to users. */
function entriesOf(value: unknown, name = ''): string[] {
  if (value === undefined || value === null || value === '' || value === false) return []
  if (value instanceof Blob) return [`${name} ${value.size}`]
  if (typeof value !== 'object') return [`${name} ${JSON.stringify(value)}`]
  return Object.entries(value).flatMap(([member, inner]) => entriesOf(inner, `${name}.${member}`))
}
const textOf = (fields: object) => entriesOf(fields).toSorted().join('\n')

type Fields = { getValues: () => object; control: { _defaultValues: object } }

/**
 * Tells whether a form differs from its initial or last saved values. react-hook-form's `isDirty` ignores
 * values that are set by buttons. `isRestored`: the initial values themselves have never been saved.
 */
export function useDirtyCheck({ getValues, control }: Fields, isRestored = false) {
  const saved = useRef(isRestored ? '' : undefined)
  return {
    isChanged: () => textOf(getValues()) !== (saved.current ?? textOf(control._defaultValues)),
    /** The current values have been saved. */
    markSaved: () => void (saved.current = textOf(getValues())),
    /** A reply was lost, so it is unknown which values are saved. */
    markUnsaved: () => void (saved.current = ''),
  }
}
