import { fileURLToPath } from 'node:url'
import { createApp } from './app'
import { type Config, readConfig } from './lib/config'
import { blameJobs } from './lib/jobs'
import { servePages } from './lib/pages'
import { StartError } from './lib/startError'

async function start(config: Config) {
  const app = await createApp({ config })
  servePages(app, fileURLToPath(new URL('../client', import.meta.url)), config.client)
  const address = await app.listen(config).catch((error: NodeJS.ErrnoException) => {
    throw new StartError(
      error.code === 'EADDRINUSE'
        ? `PORT: another program listens on ${config.port} already`
        : `HOST and PORT: ${config.host}:${config.port} cannot be used here (${error.code})`,
    )
  })
  console.log(`Dovezido answers at ${address}`)
  // all that counts is written then: no line to a mail server and no thread keeps the process
  const stop = () =>
    void app
      .close()
      .catch(console.error)
      .finally(() => process.exit())
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, stop)
}

blameJobs()
try {
  await start(readConfig(process.env))
} catch (error) {
  console.error(error instanceof StartError ? error.message : error)
  process.exit(1)
}
