import { createContext, use, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react'

/** What a form would lose if it were left, or that it is being sent and cannot be taken back. */
type Unsaved = 'nothing' | 'changes' | 'being sent'

/** A form, wizard or editor on the screen. `places`: the dialogs that it stands in, and itself. */
type Form = { stateNow: () => Unsaved; keep: () => void; places: readonly object[] }

const forms = new Set<Form>()

/** The dialogs around a form, so that closing one asks only about what is in it. */
export const UnsavedPlaces = createContext<readonly object[]>([])

type Go = () => unknown
let ask: ((go: Go) => void) | undefined
let passing = 0

/** The layout shows the question. Where there is none, nobody is kept from leaving. */
export function askBy(question: typeof ask) {
  ask = question
}

/** Goes on without a question, until what `go` gives back has come about. */
export function letPass(go: Go) {
  passing++
  void new Promise((resolve) => resolve(go())).finally(() => passing--)
}

const formsIn = (place?: object) =>
  [...forms].filter(({ places }) => !place || places.includes(place))

/** Whether something on the screen, or in one dialog of it, would be lost. */
export const hasChanges = (place?: object) =>
  passing === 0 && formsIn(place).some(({ stateNow }) => stateNow() === 'changes')

/** Whether the page may go at once: that would also cut off what is being sent. */
export const mayUnload = () =>
  passing > 0 || formsIn().every(({ stateNow }) => stateNow() === 'nothing')

export const askBefore = (go: Go) => (ask ? ask(() => letPass(go)) : letPass(go))

/**
 * Every way out passes here: it asks once if what was entered would be lost. A dialog, its `place`,
 * stays open while that is being sent; a screen may be left, for then it is on its way.
 */
export function leave(go: Go, place?: object) {
  if (place && formsIn(place).some(({ stateNow }) => stateNow() === 'being sent')) return
  if (hasChanges(place)) askBefore(go)
  else letPass(go)
}

/** The session has run out, and nobody can be asked: forms that know how put by what was entered. */
export function keepChanges() {
  for (const { stateNow, keep } of forms) if (stateNow() !== 'nothing') keep()
}

/**
 * Puts a form on the list that every way out asks. `isChanged` may be a function, which is called
 * when somebody leaves. Gives the way out of this form alone, for a dialog that is nothing else.
 */
export function useUnsaved(
  isChanged: boolean | (() => boolean),
  isSending = false,
  keep?: () => void,
) {
  const around = use(UnsavedPlaces)
  const [itself] = useState(() => ({}))
  const stateNow = useEffectEvent((): Unsaved => {
    if (isSending) return 'being sent'
    return (typeof isChanged === 'function' ? isChanged() : isChanged) ? 'changes' : 'nothing'
  })
  const keepNow = useEffectEvent(() => keep?.())
  useEffect(() => {
    const form = {
      stateNow: () => stateNow(),
      keep: () => keepNow(),
      places: [...around, itself],
    }
    forms.add(form)
    return () => void forms.delete(form)
  }, [around, itself])
  return useCallback((go: Go) => leave(go, itself), [itself])
}

/** What stands in the fields. One that is missing is an empty one to whoever looks at it. */
function entriesOf(value: unknown, name = ''): string[] {
  if (value === undefined || value === null || value === '' || value === false) return []
  if (value instanceof Blob) return [`${name} ${value.size}`]
  if (typeof value !== 'object') return [`${name} ${JSON.stringify(value)}`]
  return Object.entries(value).flatMap(([member, inner]) => entriesOf(inner, `${name}.${member}`))
}
const textOf = (fields: object) => entriesOf(fields).toSorted().join('\n')

type Fields = { getValues: () => object; control: { _defaultValues: object } }

/**
 * Compares the fields of a form with those it opened with, or was last saved with. The library's own
 * `isDirty` leaves out what buttons enter. `isRestored`: it opened with what was never saved.
 */
export function useSavedFields({ getValues, control }: Fields, isRestored = false) {
  const saved = useRef(isRestored ? '' : undefined)
  return {
    isChanged: () => textOf(getValues()) !== (saved.current ?? textOf(control._defaultValues)),
    /** What stands there now is stored. */
    settle: () => void (saved.current = textOf(getValues())),
    /** Nobody knows what is stored: an answer did not come. */
    doubt: () => void (saved.current = ''),
  }
}
