import { fileURLToPath } from 'node:url'
import { createApp } from './app'
import { readConfig } from './lib/config'
import { servePages } from './lib/pages'

const config = readConfig(process.env)
const app = await createApp({ config })
await servePages(app, fileURLToPath(new URL('../client', import.meta.url)))
console.log(`Dovezido answers at ${await app.listen(config)}`)

for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void app.close())
