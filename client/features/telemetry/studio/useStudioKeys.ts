import { useEffect, useEffectEvent } from 'react'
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

/** Keyboard shortcuts, except in text fields. */
export function useStudioKeys(studio: Studio) {
  const press = useEffectEvent((event: KeyboardEvent) => {
    const { target, key } = event
    if (event.ctrlKey || event.metaKey || event.altKey) return
    if (target instanceof HTMLElement && target.matches('input:not([type=range]), textarea')) return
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
