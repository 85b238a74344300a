/** As a field's `ref`: it is the first thing to type in on a screen that opens for typing. */
export const takeFocus = (field: HTMLElement | null) => field?.focus()
