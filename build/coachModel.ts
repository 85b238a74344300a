import { createHash, randomUUID } from 'node:crypto'
import { once } from 'node:events'
import { mkdir, readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { deserialize, serialize } from 'node:v8'
import { Worker } from 'node:worker_threads'
import { build, type Plugin, type Rolldown } from 'vite'

const cache = join(import.meta.dirname, '../node_modules/.cache')

const runner = `
const { rmSync } = require('node:fs')
const { serialize } = require('node:v8')
const { parentPort, workerData } = require('node:worker_threads')
const { program, name } = workerData
import(program)
  .finally(() => rmSync(new URL(program)))
  .then(({ trainings }) => parentPort.postMessage(serialize(trainings[name]())))`

const names = ['intents', 'dangers', 'situations', 'languages'] as const

async function trainOne(code: string, name: (typeof names)[number]) {
  // processes and threads that train at the same time need a file each
  const program = join(cache, `training-${randomUUID()}.mjs`)
  await mkdir(cache, { recursive: true })
  await writeFile(program, code)
  const worker = new Worker(runner, {
    eval: true,
    workerData: { program: pathToFileURL(program).href, name },
  })
  const [model] = (await once(worker, 'message')) as [Uint8Array]
  return deserialize(model) as unknown
}

/** Trains each classifier in a thread of its own, so that the development server answers meanwhile. */
async function train(code: string) {
  const models = await Promise.all(names.map(async (name) => [name, await trainOne(code, name)]))
  return serialize(Object.fromEntries(models))
}

/** Another process may still read a model that is younger. */
const obsoleteAfterMs = 3_600_000

/** Keeps the new model, and others only for a while. */
async function keep(name: string, model: Buffer) {
  const written = join(cache, `training-${randomUUID()}.bin`) // nobody reads half a file
  await writeFile(written, model)
  await rename(written, join(cache, name))
  for (const other of await readdir(cache)) {
    if (!other.startsWith('coachModel-') || other === name) continue
    const { mtimeMs } = await stat(join(cache, other))
    if (Date.now() - mtimeMs > obsoleteAfterMs) await rm(join(cache, other), { force: true })
  }
}

/** By their file names, so that nothing is trained twice at the same time. */
const trainings = new Map<string, Promise<Buffer>>()

async function trained(name: string, code: string) {
  const kept = await readFile(join(cache, name)).catch(() => undefined)
  if (kept) return kept
  const model = await train(code)
  await keep(name, model)
  return model
}

/** The latest model, the name of its file and the files that it depends on. */
async function latest() {
  const program = await build({
    configFile: false,
    logLevel: 'error',
    resolve: { tsconfigPaths: true },
    ssr: { noExternal: true },
    build: {
      ssr: join(import.meta.dirname, '../server/aiCoach/questions/trainClassifiers.ts'),
      write: false,
      target: 'node20',
    },
  })
  const [{ code, moduleIds }] = (program as Rolldown.RolldownOutput).output // no watcher: one output
  const name = `coachModel-${createHash('sha256').update(code).digest('hex').slice(0, 16)}.bin`
  const training = trainings.get(name) ?? trained(name, code)
  trainings.set(name, training)
  const model = await training.finally(() => trainings.delete(name))
  return { model, name, files: moduleIds.map((id) => id.replace(/\?.*/, '')) }
}

/** What the build writes beside the server's code. As a part of it, it would stay in memory several times. */
let built: Buffer | undefined

/**
 * `virtual:coachModel`: the classifiers with which the coach recognises questions and dangers, trained
 * from the examples in `server/aiCoach/questions/examples`. Training takes a few minutes, so the result is
 * cached until an example or the code behind it changes.
 */
export const coachModel: Plugin = {
  name: 'coachModel',
  /** No request waits as long as a training takes, so the development server starts after it. */
  async configureServer() {
    await latest()
  },
  resolveId: (id) => (id === 'virtual:coachModel' ? `\0${id}` : undefined),
  async load(id) {
    if (id !== '\0virtual:coachModel') return
    const { model, name, files } = await latest()
    for (const file of files) this.addWatchFile(file)
    const isBuild = this.environment.mode === 'build'
    if (isBuild) built = model
    const file = isBuild
      ? `new URL('coachModel.bin', import.meta.url)`
      : JSON.stringify(join(cache, name))
    return `import { readFileSync } from 'node:fs'
      import { deserialize } from 'node:v8'
      export default deserialize(readFileSync(${file}))`
  },
  generateBundle() {
    if (built) this.emitFile({ type: 'asset', fileName: 'coachModel.bin', source: built })
  },
}
