import { useState } from 'react'

/** One request of a form at a time: whether it runs, and what went wrong with the last one. */
export function useRequest() {
  const [isBusy, setBusy] = useState(false)
  const [error, setError] = useState('')

  /** `send` gives the text of a refusal, `textOf` that of a failure. */
  async function run(
    send: () => Promise<string | undefined>,
    textOf: (failure: unknown) => string,
  ) {
    setError('')
    setBusy(true)
    try {
      setError((await send()) ?? '')
    } catch (failure) {
      setError(textOf(failure))
    }
    setBusy(false)
  }

  return { isBusy, error, setError, run }
}
