import { type ReactNode, useCallback, useEffect, useEffectEvent, useRef } from 'react'
import { useLocation } from 'react-router'
import { stepGuards, wasDone } from '../screen/trail'
import { LeaveContext, type Unsaved, UnsavedContext } from './unsaved'
import { useLeaving } from '../dialogs/useLeaving'

/** Around the screens: the ways out of them, that of the phone too, ask before what was entered is lost. */
export function UnsavedGuard({ children }: { children: ReactNode }) {
  const { tell, leave, question, hasChanges } = useLeaving()
  useHistoryGuard(leave, hasChanges)
  // a screen may be left while it sends: what was entered is on its way
  const tellScreen = useCallback(
    (now: Unsaved) => tell(now === 'being sent' ? 'nothing' : now),
    [tell],
  )
  return (
    <LeaveContext value={leave}>
      <UnsavedContext value={tellScreen}>{children}</UnsavedContext>
      {question}
    </LeaveContext>
  )
}

/** The router numbers the entries of the history. */
const placeOf = (state: { idx?: number } | null) => state?.idx ?? NaN

/** The browser tells of a step only once it is taken: it is taken back until the rider has answered. */
function useHistoryGuard(leave: (go: () => void) => void, hasChanges: () => boolean) {
  const { key } = useLocation()
  const here = useRef(NaN)
  const isTakenBack = useRef(false)
  useEffect(() => {
    here.current = placeOf(window.history.state)
  }, [key])

  const onStep = useEffectEvent((event: PopStateEvent) => {
    if (isTakenBack.current) {
      isTakenBack.current = false
      return event.stopImmediatePropagation()
    }
    const steps = placeOf(event.state) - here.current
    if (wasDone() || !steps || !hasChanges()) return
    event.stopImmediatePropagation()
    isTakenBack.current = true
    window.history.go(-steps)
    leave(() => window.history.go(steps))
  })
  useEffect(() => {
    const listen = (event: PopStateEvent) => onStep(event)
    stepGuards.add(listen)
    return () => void stepGuards.delete(listen)
  }, [])
}
