/** A `ref` callback that focuses the first field when a screen opens. */
export const focusOnMount = (field: HTMLElement | null) => field?.focus()
