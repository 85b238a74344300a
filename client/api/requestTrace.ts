import type { AxiosError, AxiosResponse } from 'axios'
import type { Envelope, Outcome } from '@/contract/api'
import { trace } from './log'

/** A path as it may be shown: one-time tokens stand at the end of some. */
const readable = (url = '') => url.replace(/(reset-password|verify-email)\/.+/, '$1/…')

export const traceRequest = (method: string, url?: string) =>
  trace(`API Request: ${method} ${readable(url)}`)

export function traceReply({ status, config: { url }, data }: AxiosResponse) {
  trace(`API Response: ${status} ${readable(url)}`)
  if (url?.includes('/documents/')) traceImage(data)
}

/** Tells a broken picture from one that only fails to show. */
function traceImage(reply?: Envelope<{ imageData?: unknown }>) {
  const image = reply?.data?.imageData
  if (typeof image !== 'string') return
  const isClean = /^[A-Za-z0-9+/=]*$/.test(image)
  trace(
    `Image: ${image.length} characters, ${image.slice(0, 20)}…${image.slice(-20)}, ` +
      (isClean ? 'all Base64' : 'some not Base64'),
  )
}

export function traceFailure({ message, code, response }: AxiosError<Partial<Outcome>>) {
  trace(`API Error: ${message}`)
  trace(`Status: ${response?.status ?? 'No response received'}`)
  if (code === 'ECONNABORTED' || code === 'ETIMEDOUT') trace('Request timeout')
  if (response?.status === 403)
    trace(`[apiClient] 403 Forbidden error with data: ${response.data.message}`)
}
