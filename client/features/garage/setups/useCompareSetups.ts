import { useMutation } from '@tanstack/react-query'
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
