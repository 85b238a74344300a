import { onTestFinished } from 'vitest'
import { apiClient } from '@/client/api/apiClient'

/** For the rest of a screen's test, requests of this method are refused before they reach the server. */
export function refuse(method: 'get' | 'post' | 'put' | 'delete', message: string) {
  const answer = { status: 409, statusText: '', headers: {}, data: { success: false, message } }
  const { request: requests } = apiClient.interceptors
  const refusal = requests.use((request) => {
    if (request.method === method) request.adapter = async (config) => ({ ...answer, config })
    return request
  })
  onTestFinished(() => requests.eject(refusal))
}
