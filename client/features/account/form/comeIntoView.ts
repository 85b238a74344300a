/** As the `ref` of what has just appeared: on a phone it may stand far above the button that brought it. */
export const comeIntoView = (shown: HTMLElement | null) =>
  shown?.scrollIntoView({ block: 'nearest' })
