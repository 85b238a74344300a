import { useState } from 'react'
import { useFailureText } from '@/client/ui/loading/failureText'

/** Runs one request at a time for a form, and holds its loading and error state. */
export function useRequest() {
  const textOf = useFailureText()
  const [isBusy, setBusy] = useState(false)
  const [error, setError] = useState('')

  /**
   * `send` returns the text of a refusal, if any. `failed` is the error to show when the server
   * does not answer.
   */
  async function run(send: () => Promise<string | undefined>, failed: string) {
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
