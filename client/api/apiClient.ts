import { forgetPrefetched, takePrefetched } from './prefetch'
import { chosenRider } from './requestHeaders'
import { logger } from './log'
import { replaceRefusedToken } from './tokenRefresh'
import { type ApiRequest, send } from './send'
import { signInCount } from './signInCount'
import { stored } from './stored'

/**
 * Sends a request for the signed-in user. If the token has expired (401), it refreshes the token and
 * sends the request again.
 */
export async function apiClient({ rider = chosenRider(), timeout = 30_000, ...asked }: ApiRequest) {
  // a repeated request keeps the rider, even if another one is chosen meanwhile
  const request = { ...asked, rider, timeout }
  const [session, token] = [signInCount(), stored('token')]
  const answer = await ask(request)

  const isRefused = answer.status === 401 && stored('token')
  // a 401 from `/auth` means a wrong password, not an expired token
  if (!isRefused || request.path.startsWith('/auth/') || signInCount() !== session) return answer
  await replaceRefusedToken(token)
  if (signInCount() !== session) throw new Error('You are no longer signed in')
  logger('apiClient').info('Token refresh successful, retrying original request')
  return ask(request)
}

async function ask(request: ApiRequest) {
  if (request.method === 'GET') return (await takePrefetched(request)) ?? send(request)
  forgetPrefetched()
  return send(request)
}
