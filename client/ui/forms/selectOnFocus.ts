import type { FocusEvent, MouseEvent } from 'react'

/** The field that has just received the focus, until the click that caused it has ended. */
let focused: HTMLInputElement | undefined

/**
 * Selects the number in a field on focus, so that typing replaces it. A click places the caret after the
 * focus event, so the number is selected again on click, unless the user has selected a part of it.
 */
export const selectOnFocus = {
  onFocus({ currentTarget }: FocusEvent<HTMLInputElement>) {
    currentTarget.select()
    focused = currentTarget
  },
  onClick({ currentTarget }: MouseEvent<HTMLInputElement>) {
    const { selectionStart, selectionEnd } = currentTarget // null for inputs of type "number"
    if (focused === currentTarget && selectionStart === selectionEnd) currentTarget.select()
    focused = undefined
  },
}
