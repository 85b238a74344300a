import { useMutation } from '@tanstack/react-query'
import { isAxiosError } from 'axios'
import { accepted, call, Refused } from '@/client/api/call'

/** Puts two to four sheets side by side, in the order given. */
export const useCompareSetups = () =>
  useMutation({
    mutationFn: async (setupIds: string[]) => {
      const answer = await call('POST /setups/compare', { body: { setupIds } })
      const result = accepted(answer, '')
      if (!Array.isArray(result?.setups)) throw new Refused('', answer)
      return result
    },
  })

/** The server's own words; a lost connection has none. */
export function refusalOf(error: Error) {
  if (error instanceof Refused) return error.message
  return isAxiosError<{ message?: string }>(error) ? error.response?.data?.message : undefined
}
