import type { FocusEvent, MouseEvent } from 'react'

/** The field that a press has just entered. */
let entered: HTMLInputElement | undefined

/**
 * For number fields: what is typed takes the place of what stood there, instead of joining it. A press sets
 * the caret after the focus, so the number is selected again at its end; part of it can still be marked.
 */
export const selectNumber = {
  onFocus({ currentTarget }: FocusEvent<HTMLInputElement>) {
    currentTarget.select()
    entered = currentTarget
  },
  onClick({ currentTarget }: MouseEvent<HTMLInputElement>) {
    const { selectionStart, selectionEnd } = currentTarget // both null where the browser knows numbers alone
    if (entered === currentTarget && selectionStart === selectionEnd) currentTarget.select()
    entered = undefined
  },
}
