import { createHash, randomUUID } from 'node:crypto'
import { once } from 'node:events'
import { mkdir, readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { deserialize, serialize } from 'node:v8'
import { Worker } from 'node:worker_threads'
import { build, type Plugin, type Rolldown } from 'vite'

const cache = join(import.meta.dirname, '../node_modules/.cache')

/** What takes longest begins. */
const names = ['dangers', 'advice', 'intents', 'situations', 'wholes', 'languages'] as const

const runner = `
const { serialize } = require('node:v8')
const { parentPort, workerData } = require('node:worker_threads')
const { program, name } = workerData
import(program).then(async ({ readExamples, learn }) => {
  const texts = await readExamples(name)
  parentPort.postMessage('has read')
  parentPort.postMessage(serialize(learn(name, texts)))
})`

/** Trains each classifier in a thread of its own, so that the development server answers meanwhile. */
async function trainAll(program: string) {
  const models: Promise<[string, unknown]>[] = []
  for (const name of names) {
    const thread = new Worker(runner, { eval: true, workerData: { program, name } })
    await once(thread, 'message') // reading takes several threads and much memory
    models.push(once(thread, 'message').then(([model]) => [name, deserialize(model as Uint8Array)]))
  }
  return Object.fromEntries(await Promise.all(models))
}

async function train(program: Rolldown.OutputChunk[]) {
  const folder = join(cache, `training-${randomUUID()}`) // processes may train at the same time
  await mkdir(join(folder, 'assets'), { recursive: true })
  await writeFile(join(folder, 'package.json'), '{ "type": "module" }')
  for (const { fileName, code } of program) await writeFile(join(folder, fileName), code)
  try {
    return serialize(await trainAll(pathToFileURL(join(folder, program[0]!.fileName)).href))
  } finally {
    await rm(folder, { recursive: true })
  }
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

/** Each project of the tests loads this file anew, so all of them share what is in training. */
const shared = globalThis as { coachTrainings?: Map<string, Promise<Buffer>> }
/** By their file names, so that nothing is trained twice at the same time. */
const trainings = (shared.coachTrainings ??= new Map<string, Promise<Buffer>>())

async function trained(name: string, program: Rolldown.OutputChunk[]) {
  const kept = await readFile(join(cache, name)).catch(() => undefined)
  if (kept) return kept
  const model = await train(program)
  await keep(name, model)
  return model
}

/** The latest model, the name of its file and the files that it depends on. */
async function latest() {
  const bundle = await build({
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
  const { output } = bundle as Rolldown.RolldownOutput // no watcher: one output
  const program = output.filter((file) => file.type === 'chunk')
  // the first chunk names the others by their content
  const name = `coachModel-${createHash('sha256').update(output[0].code).digest('hex').slice(0, 16)}.bin`
  const training = trainings.get(name) ?? trained(name, program)
  trainings.set(name, training)
  const model = await training.finally(() => trainings.delete(name))
  return {
    model,
    name,
    files: program.flatMap(({ moduleIds }) => moduleIds).map((id) => id.replace(/\?.*/, '')),
  }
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
