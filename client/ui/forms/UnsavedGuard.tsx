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
import { popstateGuards } from '../screen/historyEntries'
import { canUnload, hasUnsavedChanges, leave, setDiscardDialog } from './unsavedChanges'

/** Wraps all screens, and asks before a navigation discards unsaved changes. */
export function UnsavedGuard({ children }: { children: ReactNode }) {
  const router = useContext(UNSAFE_NavigationContext) // `useBlocker` works only with data routers
  const { pathname } = useLocation()
  const guarded = useMemo(
    () => ({ ...router, navigator: guard(router.navigator, pathname) }),
    [router, pathname],
  )
  useHistoryGuard()
  useEffect(() => {
    const onUnload = (event: BeforeUnloadEvent) => canUnload() || event.preventDefault()
    window.addEventListener('beforeunload', onUnload)
    return () => window.removeEventListener('beforeunload', onUnload)
  }, [])
  return (
    <>
      <UNSAFE_NavigationContext value={guarded}>{children}</UNSAFE_NavigationContext>
      <DiscardDialog />
    </>
  )
}

function DiscardDialog() {
  const { t } = useTranslation('common')
  const [pending, setPending] = useState<{ go: () => void }>()
  useEffect(() => {
    setDiscardDialog((go) => setPending({ go }))
    return () => setDiscardDialog(undefined)
  }, [])
  return (
    <ConfirmationDialog
      open={!!pending}
      title={t('discard.title', 'Discard changes?')}
      message={t('discard.message', 'What you entered here has not been saved.')}
      confirmText={t('discard.confirm', 'Discard')}
      isDestructive
      onConfirm={() => {
        setPending(undefined)
        pending?.go()
      }}
      onClose={() => setPending(undefined)}
    />
  )
}

/** Guards links and `navigate`. A change of the query only does not leave the screen, so it never asks. */
function guard(navigator: Navigator, currentPath: string): Navigator {
  const leaveFor = (to: Parameters<Navigator['push']>[0], go: () => void) => {
    const { pathname = currentPath } = typeof to === 'string' ? parsePath(to) : to
    if (pathname === currentPath) go()
    else leave(go)
  }
  return {
    ...navigator,
    push: (to, ...more) => leaveFor(to, () => navigator.push(to, ...more)),
    replace: (to, ...more) => leaveFor(to, () => navigator.replace(to, ...more)),
    go: (steps) => leave(() => stepInHistory(() => navigator.go(steps))),
  }
}

/** `history.go` is asynchronous, and without a further entry it does nothing: hence the timeout. */
const stepInHistory = (go: () => void) =>
  new Promise((resolve) => {
    window.addEventListener('popstate', resolve, { once: true })
    setTimeout(resolve, 1_000)
    go()
  })

/** React Router numbers the entries of the browser history in `idx`. */
const historyIndex = (state: { idx?: number } | null) => state?.idx ?? NaN

/**
 * Guards the browser's back and forward buttons. `popstate` is fired only after the navigation, so the
 * navigation is reverted until the user has answered.
 */
function useHistoryGuard() {
  const { key } = useLocation()
  const currentIndex = useRef(NaN)
  const isReverting = useRef(false)
  useEffect(() => {
    currentIndex.current = historyIndex(window.history.state)
  }, [key])

  const onPopstate = useEffectEvent((event: PopStateEvent) => {
    if (isReverting.current) {
      isReverting.current = false
      return event.stopImmediatePropagation()
    }
    const steps = historyIndex(event.state) - currentIndex.current
    if (!steps || !hasUnsavedChanges()) return
    event.stopImmediatePropagation()
    isReverting.current = true
    window.history.go(-steps)
    leave(() => stepInHistory(() => window.history.go(steps)))
  })
  useEffect(() => {
    const listen = (event: PopStateEvent) => onPopstate(event)
    popstateGuards.add(listen)
    return () => void popstateGuards.delete(listen)
  }, [])
}
