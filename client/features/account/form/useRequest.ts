import { useState } from 'react'
import { useFailureText } from '@/client/ui/loading/failure'

/** One request of a form at a time: whether it runs, and what went wrong with the last one. */
export function useRequest() {
  const textOf = useFailureText()
  const [isBusy, setBusy] = useState(false)
  const [error, setError] = useState('')

  /** `send` gives the text of a refusal; `failed` is what to say of a request without an answer. */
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
