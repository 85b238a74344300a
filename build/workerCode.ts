import { join } from 'node:path'
import { build, type Plugin, type Rolldown } from 'vite'

/**
 * `virtual:worker`: the code of the worker threads (`server/worker.ts`) with all its imports, as one
 * string. It is part of the server's bundle, so a running server does not depend on files that a later
 * build replaces.
 */
export const workerCode: Plugin = {
  name: 'work',
  resolveId: (id) => (id === 'virtual:worker' ? `\0${id}` : undefined),
  async load(id) {
    if (id !== '\0virtual:worker') return
    const built = await build({
      configFile: false,
      logLevel: 'error',
      resolve: { tsconfigPaths: true },
      ssr: { noExternal: true },
      build: {
        ssr: join(import.meta.dirname, '../server/worker.ts'),
        write: false,
        target: 'node20',
        rolldownOptions: { output: { format: 'cjs' } },
      },
    })
    const [{ code, moduleIds }] = (built as Rolldown.RolldownOutput).output // no watcher: one output
    for (const file of moduleIds) this.addWatchFile(file)
    return `export default ${JSON.stringify(code)}`
  },
}
