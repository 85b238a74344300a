import { useEffect, useRef, useState } from 'react'
import { useFailureText } from '@/client/ui/loading/failure'

/** One request of a form at a time: whether it runs, and what went wrong with the last one. */
export function useRequest() {
  const textOf = useFailureText()
  const [isBusy, setBusy] = useState(false)
  const [error, setError] = useState('')
  const lastFocus = useRef<Element>(null)

  // a field that is disabled meanwhile loses the focus, and with it a phone's keyboard
  useEffect(() => {
    const isLost = document.activeElement === document.body
    if (!isBusy && isLost && lastFocus.current instanceof HTMLElement)
      lastFocus.current.focus({ preventScroll: true })
  }, [isBusy])

  /** `send` gives the text of a refusal; `failed` is what to say of a request without an answer. */
  async function run(send: () => Promise<string | undefined>, failed: string) {
    lastFocus.current = document.activeElement
    setError('')
    setBusy(true)
    try {
      setError((await send()) ?? '')
    } catch (failure) {
      setError(textOf(failure, failed))
    }
    setBusy(false)
  }

  return { isBusy, error, setError, run }
}
