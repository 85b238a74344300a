import { useQuery } from '@tanstack/react-query'
import { useParams } from 'react-router'
import { accepted, call, Refused } from '@/client/api/call'
import { useFailureText } from '@/client/ui/loading/failure'

/** The calls that tell whether the secret in a mailed link is good. */
type LinkCall = 'GET /auth/verify-email/:token' | 'GET /auth/reset-password/:token'

type Texts = {
  missing: string
  rejected: string
  /** What to say of a question without an answer. */
  failed: string
}

/**
 * What the server says to the link that opened this page: good, a problem, or nothing yet. It is
 * asked once, since asking may use the link up: a second answer would put a failure over a success.
 */
export function useMailedLink(route: LinkCall, { missing, rejected, failed }: Texts) {
  const { token = '' } = useParams()
  const textOf = useFailureText()
  const { isSuccess, error, refetch } = useQuery({
    queryKey: ['mailedLink', route, token],
    queryFn: async () => {
      const answer = await call(route, { params: { token } })
      if (!accepted(answer, rejected).success) throw new Refused(rejected, answer)
      return true
    },
    enabled: !!token,
    staleTime: 'static',
    retry: false,
    retryOnMount: false,
    refetchOnReconnect: false,
    networkMode: 'always',
  })
  const isRefused = error instanceof Refused
  return {
    token,
    isGood: isSuccess,
    problem: !token ? missing : isRefused ? error.message : error && textOf(error, failed),
    /** Asks again, when nobody has answered yet. */
    retry: error && !isRefused ? refetch : undefined,
  }
}
