/** Enough to see of what is higher than the window, in pixels. */
const enough = 96

/** A bar that stays while the page scrolls, like a form's foot, must not lie over what has the focus. */
export function uncover(element: HTMLElement) {
  if (!element.matches(':focus-visible')) return
  element.scrollIntoView({ block: 'nearest', inline: 'nearest' })
  const { left, right, top, bottom } = element.getBoundingClientRect()
  const end = Math.min(bottom, top + enough)
  for (const y of [top + 2, end - 2]) {
    const bar = barAt((left + right) / 2, y, element)
    if (bar) return window.scrollBy(0, bar.top <= 0 ? top - bar.bottom - 8 : end - bar.top + 8)
  }
}

/** Where the bar is that one sees there in place of the element. */
function barAt(x: number, y: number, element: Element) {
  let cover = document.elementFromPoint(x, y)
  for (; cover && !cover.contains(element); cover = cover.parentElement) {
    if (element.contains(cover)) return undefined
    const bar = cover.getBoundingClientRect()
    // what is higher is no bar, but a dialog that is still fading out
    if (/sticky|fixed/.test(getComputedStyle(cover).position) && bar.height < innerHeight / 2)
      return bar
  }
  return undefined
}
