import react from '@vitejs/plugin-react'
import { playwright } from '@vitest/browser-playwright'
import type { FastifyInstance } from 'fastify'
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress } from 'node:zlib'
import { serialize } from 'node:v8'
import type { Plugin, Rolldown, ViteDevServer } from 'vite'
import { build } from 'vite'
import { defineConfig } from 'vitest/config'
import { textFiles } from './client/i18n/textFiles.ts'
import { townList, zoneList } from './server/lib/townList.ts'
import { chromium } from './test/chromium.ts'
import { quickHash, testServer } from './test/testServer.ts'

type Server = typeof import('./server/app.ts')

/** Runs the API inside Vite's own process, in development and for screen tests. */
function api(): Plugin {
  let source: Server | undefined
  let app: Promise<FastifyInstance> | undefined

  async function restart({ createApp }: Server, previous?: typeof app) {
    await previous?.then((old) => old.close()).catch(() => {}) // it may never have started
    const next = await createApp(inTests ? { hashCost: quickHash } : {})
    await next.ready()
    return next
  }

  async function currentApp(vite: ViteDevServer) {
    process.env['PUBLIC_URL'] ||= vite.resolvedUrls?.local[0] ?? '' // where links in mails lead
    const latest = (await vite.ssrLoadModule('/server/app.ts')) as Server
    if (latest !== source) {
      source = latest
      app = restart(latest, app)
    }
    return app!
  }

  return {
    name: 'api',
    apply: 'serve',
    configureServer(vite) {
      vite.middlewares.use((request, reply, next) => {
        if (!/^\/(api\/|env\.js)/.test(request.url ?? '')) return next()
        // from one address, the sign-ups of all tests would pass the limit for strangers
        if (inTests) request.headers['x-forwarded-for'] = crypto.randomUUID()
        currentApp(vite).then((current) => current.routing(request, reply), next)
      })
    },
  }
}

/**
 * `virtual:work`: what the server does in threads of their own, as one text with all that it imports.
 * It comes with the server's own code, so that a later build beside it changes nothing.
 */
const work: Plugin = {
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
        ssr: join(import.meta.dirname, 'server/work.ts'),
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

/**
 * The page's first script runs on its own as soon as it is here, not with the rest of the application,
 * and asks for what the first screen needs.
 */
const startEarly: Plugin = {
  name: 'start-early',
  transformIndexHtml: {
    order: 'post',
    handler(page, { bundle = {} }) {
      const early = Object.values(bundle).find(({ name }) => name === 'early')
      const script = `<script type="module" crossorigin src="/${early?.fileName}"></script>`
      return early && page.replace('<script type="module"', `${script}\n    $&`)
    },
  },
}

/** Writes a compressed copy beside each script and style, which the server prefers. */
function precompress(): Plugin {
  const compress = promisify(brotliCompress)
  return {
    name: 'precompress',
    apply: (_config, { isSsrBuild }) => !isSsrBuild,
    async writeBundle({ dir = '' }, bundle) {
      for (const file of Object.values(bundle)) {
        if (!/\.(m?js|css)$/.test(file.fileName)) continue
        const content = Buffer.from(file.type === 'chunk' ? file.code : file.source)
        await writeFile(join(dir, `${file.fileName}.br`), await compress(content))
      }
    },
  }
}

/** Puts the towns in order for the server, which looks them up in these files. */
const towns: Plugin = {
  name: 'towns',
  apply: ({ build }) => build?.ssr === 'server/main.ts',
  async generateBundle() {
    const lists = { 'towns.bin': await townList(), 'zones.bin': await zoneList() }
    for (const [fileName, list] of Object.entries(lists))
      this.emitFile({ type: 'asset', fileName, source: serialize(list) })
  },
}

/** Folders and parts of `ui/` that need a library of their own are kept out of the kit by name. */
const kit =
  /\/client\/ui\/(?!(dates|logo|map)\/|forms\/(DetourLink|useRecheck|.*RecordForm)|figures\/Chart\.)/
const known =
  /\/client\/(api|app|i18n|state)\/|\/node_modules\/(@mui\/(?!x-)|@tanstack\/|dayjs\/|react(-i18next|-router)?\/)/
const ofFeatures = /\/(client\/features|contract)\//
const service = /\/client\/features\/[^/]+\/\w+(Service|Keys)\.ts$/

/** Whether a part of a feature is small, and so is all that it brings along. */
function isLight(id: string, graph: Rolldown.ChunkingContext): boolean {
  if (!ofFeatures.test(id)) return kit.test(id) || known.test(id)
  const { code, importedIds = [] } = graph.getModuleInfo(id) ?? {}
  return (code?.length ?? 0) < 1500 && importedIds.every((part) => isLight(part, graph))
}

const isShared = (id: string, graph: Rolldown.ChunkingContext) =>
  service.test(id) || (ofFeatures.test(id) && isLight(id, graph))

/**
 * Left alone, a screen would arrive in dozens of small files, and a line far from the server has room for
 * six at a time. The first rule that fits a module decides. `kit` comes with every screen, and so do the
 * small things that features share.
 */
const fewFiles: Rolldown.CodeSplittingGroup[] = [
  { name: 'early', test: /\/client\/app\/early\.ts$/ },
  // three files of one size: the libraries get half of the line, and run while the rest arrives
  { name: 'react', test: /\/node_modules\/(react|react-dom|scheduler)\//, tags: ['$initial'] },
  { name: 'mui', test: /\/node_modules\/@(mui|emotion)\//, tags: ['$initial'] },
  { name: 'libraries', test: /\/node_modules\//, tags: ['$initial'] },
  { name: 'start', tags: ['$initial'] },
  { name: 'icons', test: /\/@mui\/icons-material\//, minShareCount: 2 },
  { name: 'toolkit', test: /\/@mui\/(?!x-)/, minShareCount: 10 },
  { name: 'kit', test: kit, minShareCount: 2 },
  { name: 'forms', test: /\/react-hook-form\/|\/client\/ui\/forms\//, minShareCount: 2 },
  { name: (id, graph) => (isShared(id, graph) ? 'shared' : null), minShareCount: 3 },
]

/**
 * Has browsers that know it compile a file whole and beside the page's own work, while it arrives; left
 * alone, they do so function by function while the first screen is drawn.
 */
const postBanner = '//# allFunctionsCalledOnLoad'

const inTests = !!process.env['VITEST']
if (inTests) Object.assign(process.env, testServer)
else process.env['DATABASE'] ||= 'dev.sqlite'

export default defineConfig(({ isSsrBuild }) => ({
  plugins: [react(), textFiles, work, startEarly, precompress(), towns, api()],
  resolve: { tsconfigPaths: true },
  cacheDir: process.env['VITE_CACHE_DIR'], // two runs at the same time need one each
  // a package found in the middle of a test run would reload the page
  optimizeDeps: { force: inTests, entries: ['index.html', '{client,test}/**/*.test.tsx'] },
  build: {
    outDir: 'dist/client',
    target: isSsrBuild ? 'node20' : 'baseline-widely-available',
    rolldownOptions: isSsrBuild
      ? {}
      : { output: { codeSplitting: { groups: fewFiles }, postBanner } },
    chunkSizeWarningLimit: 1500, // all texts of all languages are one file
  },
  test: {
    silent: 'passed-only',
    unstubEnvs: true,
    testTimeout: 60_000, // a busy machine is no failure
    expect: { poll: { timeout: 10_000 } },
    projects: [
      {
        extends: true,
        test: {
          name: 'rules and server',
          include: ['{client,contract,server}/**/*.test.ts', 'lint/*.test.js'],
          env: { TZ: 'Europe/Warsaw' },
        },
      },
      {
        extends: true,
        test: {
          name: 'screens',
          sequence: { groupOrder: 1 }, // after the others: browsers want the whole machine
          include: ['client/**/*.test.tsx'],
          globalSetup: ['test/chromium.ts'],
          setupFiles: ['test/clearStorage.ts'],
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            viewport: { width: 1280, height: 800 },
            provider: playwright({
              launchOptions: chromium,
              contextOptions: { locale: 'en-GB' },
            }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
    ],
  },
}))
