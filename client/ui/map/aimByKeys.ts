import type { Map } from 'leaflet'

/** For drawing without a pointer: the arrow keys move the map under a cross, Enter presses there. */
export function aimByKeys(map: Map, onPress: () => void) {
  const ground = map.getContainer()
  const leaving = new AbortController()
  const aim = (isAiming: boolean) => ground.classList.toggle('is-aiming', isAiming)
  const listen = <Type extends keyof HTMLElementEventMap>(
    type: Type,
    run: (event: HTMLElementEventMap[Type]) => void,
  ) => ground.addEventListener(type, run, { signal: leaving.signal })

  listen('keyup', ({ target }) => aim(target === ground)) // the markers on it have keys of their own
  listen('keydown', (event) => {
    if (event.key !== 'Enter' || event.target !== ground) return
    event.preventDefault() // or it would press a button of the dialog that it opens
    onPress()
  })
  listen('pointerdown', () => aim(false))
  listen('focusout', () => aim(false))
  return () => {
    leaving.abort()
    aim(false)
  }
}
