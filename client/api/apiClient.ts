import { forgetAhead, takeAhead } from './ahead'
import { chosenRider } from './asker'
import { logger } from './log'
import { replaceToken } from './renewal'
import { type ApiRequest, send } from './send'
import { sessionCount } from './sessionCount'
import { stored } from './stored'

/** Sends a request for whoever is signed in, and once more when his token has run out. */
export async function apiClient({ rider = chosenRider(), timeout = 30_000, ...asked }: ApiRequest) {
  const request = { ...asked, rider, timeout } // for the same rider when it is sent again
  const [session, token] = [sessionCount(), stored('token')]
  const answer = await ask(request)

  const isRefused = answer.status === 401 && stored('token')
  // the calls that give a token are refused for other reasons
  if (!isRefused || request.path.startsWith('/auth/') || sessionCount() !== session) return answer
  await replaceToken(token)
  if (sessionCount() !== session) throw new Error('You are no longer signed in')
  logger('apiClient').info('Token refresh successful, retrying original request')
  return ask(request)
}

async function ask(request: ApiRequest) {
  if (request.method === 'GET') return (await takeAhead(request)) ?? send(request)
  forgetAhead()
  return send(request)
}
