/*
 * Sends one request through XMLHttpRequest and wraps the outcome as a `fetch` response, so an
 * error status such as 500 still resolves the promise, while a network failure or an abort rejects
 * it.
 */
import type { TransportRequest } from './send'

/** A transport with upload progress, in percent. It uses XMLHttpRequest, since `fetch` reports none. */
export const withProgress =
  (onPercent: (percent: number) => void) =>
  (url: string, { method, headers = {}, body, signal }: TransportRequest) =>
    new Promise<Response>((resolve, reject) => {
      const request = new XMLHttpRequest()
      request.open(method, url)
      request.withCredentials = true
      for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value)
      // Rounding down keeps 100 for the finished upload: 999 of 1000 bytes give 99.
      request.upload.onprogress = ({ loaded, total }) =>
        onPercent(Math.floor((loaded / total) * 100))
      request.onload = () => resolve(new Response(request.responseText, { status: request.status }))
      request.onerror = request.onabort = reject
      signal?.addEventListener('abort', () => request.abort())
      request.send(body)
    })
