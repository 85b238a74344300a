import { useQuery } from '@tanstack/react-query'
import { useParams } from 'react-router'
import { accepted, call, Refused } from '@/client/api/call'
import { useFailureText } from '@/client/ui/loading/failureText'

/** Calls that validate the token of a link in an email. */
type LinkCall = 'GET /auth/verify-email/:token' | 'GET /auth/reset-password/:token'

type Texts = {
  missing: string
  rejected: string
  /** The error to show when the server does not answer. */
  failed: string
}

/**
 * Validates the token in the page's address. The request is sent only once, even if the component
 * mounts twice: the token may be used up by the first one, and the second would then show an error.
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
    /** Undefined once the server has refused the link, since trying again would not help. */
    retry: error && !isRefused ? refetch : undefined,
  }
}
