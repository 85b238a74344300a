import { useEffect, useRef, useState } from 'react'
import { useFailureText } from '@/client/ui/loading/failure'

/** Runs one request at a time for a form, and holds its loading and error state. */
export function useRequest() {
  const textOf = useFailureText()
  const [isBusy, setBusy] = useState(false)
  const [error, setError] = useState('')
  const lastFocus = useRef<Element>(null)

  // a field that was disabled during the request has lost the focus, which closes a phone's
  // keyboard
  useEffect(() => {
    const isLost = document.activeElement === document.body
    if (!isBusy && isLost && lastFocus.current instanceof HTMLElement)
      lastFocus.current.focus({ preventScroll: true })
  }, [isBusy])

  /**
   * `send` returns the text of a refusal, if any. `failed` is the error to show when the server
   * does not answer.
   */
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
