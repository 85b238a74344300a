import { onTestFinished } from 'vitest'
import { apiClient } from '@/client/api/apiClient'

type Method = 'get' | 'post' | 'put' | 'delete'

/**
 * Requests of this method, or those of them whose address ends so, are refused before they reach the
 * server: until the screen's test is over, or the function that comes back is called.
 */
export function refuse(method: Method, message: string, ending = '') {
  const answer = { status: 409, statusText: '', headers: {}, data: { success: false, message } }
  const { request: requests } = apiClient.interceptors
  const refusal = requests.use((request) => {
    if (request.method === method && request.url?.endsWith(ending))
      request.adapter = async (config) => ({ ...answer, config })
    return request
  })
  const accept = () => requests.eject(refusal)
  onTestFinished(accept)
  return accept
}
