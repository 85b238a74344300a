import { join } from 'node:path'
import { build, type Plugin, type Rolldown } from 'vite'

/**
 * `virtual:work`: what the server does in threads of their own, as one text with all that it imports.
 * It comes with the server's own code, so that a later build beside it changes nothing.
 */
export const workerCode: Plugin = {
  name: 'work',
  resolveId: (id) => (id === 'virtual:work' ? `\0${id}` : undefined),
  async load(id) {
    if (id !== '\0virtual:work') return
    const built = await build({
      configFile: false,
      logLevel: 'error',
      resolve: { tsconfigPaths: true },
      ssr: { noExternal: true },
      build: {
        ssr: join(import.meta.dirname, '../server/work.ts'),
        write: false,
        target: 'node20',
        rolldownOptions: { output: { format: 'cjs' } },
      },
    })
    const [{ code, moduleIds }] = (built as Rolldown.RolldownOutput).output // it watches nothing
    for (const file of moduleIds) this.addWatchFile(file)
    return `export default ${JSON.stringify(code)}`
  },
}
