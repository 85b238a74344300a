/**
 * A `ref` callback that scrolls a new element into view: on a phone it may appear outside of the
 * screen.
 */
export const scrollIntoView = (shown: HTMLElement | null) =>
  shown?.scrollIntoView({ block: 'nearest' })
