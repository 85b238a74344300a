import { useMutation } from '@tanstack/react-query'
import { accepted, call, Refused } from '@/client/api/call'

/** Compares two to four setups, in the given order. */
export const useCompareSetups = () =>
  useMutation({
    mutationFn: async (setupIds: string[]) => {
      const answer = await call('POST /setups/compare', { body: { setupIds } })
      const result = accepted(answer, '')
      if (!Array.isArray(result?.setups)) throw new Refused('', answer)
      return result
    },
  })
