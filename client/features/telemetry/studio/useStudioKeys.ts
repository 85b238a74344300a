import { useEffect, useEffectEvent, useRef } from 'react'
import { otherOf } from './comparisonRecord'
import { speeds, type Studio } from './useStudio'

/** The action of a key in the current mode; undefined if it has none. */
function actionOf(key: string, studio: Studio): (() => void) | undefined {
  const { state, dispatch, seek } = studio
  const { isWaitMode, mode, sync, speed } = state
  const isWaiting = mode.name === 'waiting'
  const isFree = isWaitMode && !isWaiting
  const next = (way: 1 | -1) => speeds[speeds.indexOf(speed) + way]
  const change = (to: number | undefined) => () => to && studio.setSpeed(to, false)
  const actions: Record<string, false | (() => void)> = {
    ' ': state.isPlaying ? studio.pause : studio.play,
    ArrowLeft: () => seek(-5),
    ArrowRight: () => seek(5),
    ArrowUp: () => seek(60),
    ArrowDown: () => seek(-60),
    '.': () => studio.stepFrame(1),
    ',': () => studio.stepFrame(-1),
    Tab: () => dispatch({ type: 'activate', side: otherOf(state.active) }),
    '1': !isWaitMode && (() => studio.shift('a', 0.1)),
    '!': !isWaitMode && (() => studio.shift('a', -0.1)),
    '2': !isWaitMode && (() => studio.shift('b', 0.1)),
    '@': !isWaitMode && (() => studio.shift('b', -0.1)),
    s: isFree && studio.setSync,
    w: isFree && Boolean(sync) && (() => studio.freeze('a')),
    h: studio.home,
    m: isWaitMode && isWaiting && studio.mark,
    z: studio.undo,
    r: isWaitMode && state.sectors.length > 0 && studio.replay,
    '[': change(next(-1)),
    ']': change(next(1)),
  }
  return actions[key.length === 1 ? key.toLowerCase() : key] || undefined
}

/** What a control that was reached with the keyboard is worked with. */
const ownKeys: [selector: string, keys: RegExp][] = [
  ['input:not([type=range]), textarea', /./],
  ['input[type=range]:focus-visible', /^Arrow/],
  ['button:focus-visible, a:focus-visible', /^ $/],
]

/**
 * Both hands stay on the keyboard while the eyes are on the videos. Tab changes riders only on a video,
 * and after Escape it leads on from there: else nobody could leave the studio without a mouse.
 */
export function useStudioKeys(studio: Studio) {
  const mayLeave = useRef(false)
  const press = useEffectEvent((event: KeyboardEvent) => {
    const { target, key } = event
    if (event.ctrlKey || event.metaKey || event.altKey) return
    if (!(target instanceof HTMLElement)) return
    if (ownKeys.some(([selector, keys]) => target.matches(selector) && keys.test(key))) return
    if (key === 'Escape') mayLeave.current = true
    if (key === 'Tab' && (target.tagName !== 'VIDEO' || event.shiftKey || mayLeave.current)) {
      mayLeave.current = false
      return
    }
    const action = actionOf(key, studio)
    if (!action) return
    event.preventDefault()
    action()
  })
  useEffect(() => {
    const listen = (event: KeyboardEvent) => press(event)
    document.addEventListener('keydown', listen)
    return () => document.removeEventListener('keydown', listen)
  }, [])
}
