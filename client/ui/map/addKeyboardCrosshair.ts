import type { Map } from 'leaflet'

/**
 * Drawing without a mouse: a crosshair marks the centre of the map, the arrow keys move the map below it,
 * and Enter draws there. Returns a function that removes the listeners.
 */
export function addKeyboardCrosshair(map: Map, onPress: () => void) {
  const container = map.getContainer()
  const listeners = new AbortController()
  const showCrosshair = (isShown: boolean) => container.classList.toggle('is-aiming', isShown)
  const listen = <Type extends keyof HTMLElementEventMap>(
    type: Type,
    run: (event: HTMLElementEventMap[Type]) => void,
  ) => container.addEventListener(type, run, { signal: listeners.signal })

  listen('keyup', ({ target }) => showCrosshair(target === container)) // not while a marker has the focus
  listen('keydown', (event) => {
    if (event.key !== 'Enter' || event.target !== container) return
    event.preventDefault() // the same key press would activate a button of the dialog that opens
    onPress()
  })
  listen('pointerdown', () => showCrosshair(false))
  listen('focusout', () => showCrosshair(false))
  return () => {
    listeners.abort()
    showCrosshair(false)
  }
}
