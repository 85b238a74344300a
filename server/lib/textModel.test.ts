/*
 * A local server that accepts requests and never replies shows the two ways in which a call of
 * `textModel` gives up: its patience runs out, or the shared signal aborts.
 */
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { expect, onTestFinished, test } from 'vitest'
import { textModel } from './textModel'

test('nobody waits for a text model that says nothing', async () => {
  const silent = createServer(() => undefined)
  await new Promise<void>((resolve) => void silent.listen(0, '127.0.0.1', resolve))
  onTestFinished(() => {
    silent.closeAllConnections()
    silent.close()
  })
  const { port } = silent.address() as AddressInfo // an address with a port, not a pipe
  const model = { url: `http://127.0.0.1:${port}`, model: 'small', key: '' }
  const hello = [{ role: 'user' as const, content: 'Hello?' }]
  const stop = new AbortController()
  await expect(textModel(model, stop.signal, 100)!(hello)).rejects.toThrow('timeout')
  // The default patience of a minute applies here, so only the abort can end this call quickly.
  const answer = textModel(model, stop.signal)!(hello)
  stop.abort()
  await expect(answer).rejects.toThrow('aborted')
})
