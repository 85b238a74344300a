/** How much of an element taller than the window has to be visible, in pixels. */
const visibleHeight = 96

/**
 * Scrolls a focused element out from under sticky and fixed bars, such as the buttons at the end of
 * a form. The browser itself only scrolls it into the window, where a bar may cover it.
 */
export function scrollClearOfBars(element: HTMLElement) {
  if (!element.matches(':focus-visible')) return
  element.scrollIntoView({ block: 'nearest', inline: 'nearest' })
  const { left, right, top, bottom } = element.getBoundingClientRect()
  const end = Math.min(bottom, top + visibleHeight)
  for (const y of [top + 2, end - 2]) {
    const bar = barAt((left + right) / 2, y, element)
    if (bar) return window.scrollBy(0, bar.top <= 0 ? top - bar.bottom - 8 : end - bar.top + 8)
  }
}

/** The position of the bar that covers the element at a point. */
function barAt(x: number, y: number, element: Element) {
  let cover = document.elementFromPoint(x, y)
  for (; cover && !cover.contains(element); cover = cover.parentElement) {
    if (element.contains(cover)) return undefined
    const bar = cover.getBoundingClientRect()
    // anything taller is not a bar but a dialog that is still fading out
    if (/sticky|fixed/.test(getComputedStyle(cover).position) && bar.height < innerHeight / 2)
      return bar
  }
  return undefined
}
