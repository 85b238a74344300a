import { fileURLToPath } from 'node:url'
import { createApp } from './app'
import { backUp } from './lib/backup'
import { type Config, readConfig } from './lib/config'
import { handleUncaughtErrors } from './lib/jobs'
import { servePages } from './lib/pages'
import { StartError, whyNoStart } from './lib/startError'

async function start(config: Config) {
  handleUncaughtErrors()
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
  // everything is saved by now: open connections and threads must not keep the process alive
  const stop = () =>
    void app
      .close()
      .catch(console.error)
      .finally(() => process.exit())
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, stop)
}

function copyTo(target: string | undefined, { database }: Config) {
  if (!target)
    throw new StartError('Name the file for the copy: main.js backup /backups/dovezido.sqlite')
  console.log(`${target} is a whole copy, with ${backUp(database, target)} accounts`)
}

const [command, target] = process.argv.slice(2)
try {
  const config = readConfig(process.env)
  if (command === 'backup') copyTo(target, config)
  else if (command) throw new StartError(`Unknown command: ${command}. There is only "backup".`)
  else await start(config)
} catch (error) {
  console.error(whyNoStart(error) ?? error)
  process.exit(1)
}
