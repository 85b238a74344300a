import { useQuery } from '@tanstack/react-query'
import { useParams } from 'react-router'
import { accepted, call, Refused } from '@/client/api/call'
import { saidBy } from '../form/failure'

/** The calls that tell whether the secret in a mailed link is good. */
type LinkCall = 'GET /auth/verify-email/:token' | 'GET /auth/reset-password/:token'

type Texts = { missing: string; rejected: string }

/**
 * What the server says to the link that opened this page: good, a problem, or nothing yet. It is
 * asked once, since asking may use the link up: a second answer would put a failure over a success.
 */
export function useMailedLink(route: LinkCall, { missing, rejected }: Texts) {
  const { token = '' } = useParams()
  const { isSuccess, error } = useQuery({
    queryKey: ['mailedLink', route, token],
    queryFn: async () => {
      const answer = await call(route, { params: { token } })
      if (!accepted(answer, rejected).success) throw new Refused(rejected, answer)
      return true
    },
    enabled: !!token,
    staleTime: Infinity,
    retry: false,
    retryOnMount: false,
    refetchOnReconnect: false,
    networkMode: 'always',
  })
  return {
    token,
    isGood: isSuccess,
    problem: token ? error && (saidBy(error) ?? rejected) : missing,
  }
}
