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
  const { port } = silent.address() as AddressInfo // it listens on a port
  const ask = textModel({ url: `http://127.0.0.1:${port}`, model: 'small', key: '' }, 100)!
  await expect(ask([{ role: 'user', content: 'Hello?' }])).rejects.toThrow('timeout')
})
