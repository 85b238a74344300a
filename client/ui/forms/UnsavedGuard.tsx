import {
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react'
import { useTranslation } from 'react-i18next'
import { type Navigator, parsePath, UNSAFE_NavigationContext, useLocation } from 'react-router'
import { ConfirmationDialog } from '../dialogs/ConfirmationDialog'
import { stepGuards } from '../screen/trail'
import { askBy, hasChanges, leave, mayUnload } from './unsaved'

/** Around the screens: whatever leads out of one asks before what was entered there is lost. */
export function UnsavedGuard({ children }: { children: ReactNode }) {
  const router = useContext(UNSAFE_NavigationContext) // only data routers have a blocker
  const { pathname } = useLocation()
  const guarded = useMemo(
    () => ({ ...router, navigator: guard(router.navigator, pathname) }),
    [router, pathname],
  )
  useHistoryGuard()
  useEffect(() => {
    const onUnload = (event: BeforeUnloadEvent) => mayUnload() || event.preventDefault()
    window.addEventListener('beforeunload', onUnload)
    return () => window.removeEventListener('beforeunload', onUnload)
  }, [])
  return (
    <>
      <UNSAFE_NavigationContext value={guarded}>{children}</UNSAFE_NavigationContext>
      <Question />
    </>
  )
}

function Question() {
  const { t } = useTranslation('common')
  const [goal, setGoal] = useState<{ go: () => void }>()
  useEffect(() => {
    askBy((go) => setGoal({ go }))
    return () => askBy(undefined)
  }, [])
  return (
    <ConfirmationDialog
      open={!!goal}
      title={t('discard.title', 'Discard changes?')}
      message={t('discard.message', 'What you entered here has not been saved.')}
      confirmText={t('discard.confirm', 'Discard')}
      isDestructive
      onConfirm={() => {
        setGoal(undefined)
        goal?.go()
      }}
      onClose={() => setGoal(undefined)}
    />
  )
}

/** Links and buttons of ours. The same address with another query keeps its screen. */
function guard(navigator: Navigator, here: string): Navigator {
  const pass = (to: Parameters<Navigator['push']>[0], go: () => void) => {
    const { pathname = here } = typeof to === 'string' ? parsePath(to) : to
    if (pathname === here) go()
    else leave(go)
  }
  return {
    ...navigator,
    push: (to, ...more) => pass(to, () => navigator.push(to, ...more)),
    replace: (to, ...more) => pass(to, () => navigator.replace(to, ...more)),
    go: (steps) => leave(() => step(() => navigator.go(steps))),
  }
}

/** A step in the history comes about later, or never if there is nothing to step to. */
const step = (go: () => void) =>
  new Promise((resolve) => {
    window.addEventListener('popstate', resolve, { once: true })
    setTimeout(resolve, 1_000)
    go()
  })

/** The router numbers the entries of the history. */
const placeOf = (state: { idx?: number } | null) => state?.idx ?? NaN

/** The browser tells of a step only once it is taken: it is taken back until the rider has answered. */
function useHistoryGuard() {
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
    if (!steps || !hasChanges()) return
    event.stopImmediatePropagation()
    isTakenBack.current = true
    window.history.go(-steps)
    leave(() => step(() => window.history.go(steps)))
  })
  useEffect(() => {
    const listen = (event: PopStateEvent) => onStep(event)
    stepGuards.add(listen)
    return () => void stepGuards.delete(listen)
  }, [])
}
