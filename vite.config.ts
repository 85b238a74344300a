import react from '@vitejs/plugin-react'
import { playwright } from '@vitest/browser-playwright'
import type { FastifyInstance } from 'fastify'
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress } from 'node:zlib'
import type { Plugin, Rolldown, ViteDevServer } from 'vite'
import { defineConfig } from 'vitest/config'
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

/**
 * Left alone, a screen would arrive in dozens of small files. The first rule that fits a module
 * decides. `kit` comes with every screen: parts of `ui/` that need charts or maps belong into a
 * folder there, which keeps them out of it.
 */
const fewFiles: Rolldown.CodeSplittingGroup[] = [
  { name: 'texts', test: /\/client\/i18n\/.*\.json$/ },
  { name: 'libraries', test: /\/node_modules\//, tags: ['$initial'] },
  { name: 'start', tags: ['$initial'] },
  { name: 'toolkit', test: /\/@mui\/(?!x-)/ },
  { name: 'kit', test: /\/client\/ui\/[^/]+$/, minShareCount: 2 },
]

const inTests = !!process.env['VITEST']
if (inTests) Object.assign(process.env, testServer)
else process.env['DATABASE'] ||= 'dev.sqlite'

export default defineConfig(({ isSsrBuild }) => ({
  plugins: [react(), precompress(), api()],
  resolve: { tsconfigPaths: true },
  cacheDir: process.env['VITE_CACHE_DIR'], // two runs at the same time need one each
  // a package found in the middle of a test run would reload the page
  optimizeDeps: { force: inTests, entries: ['index.html', '{client,test}/**/*.test.tsx'] },
  build: {
    outDir: 'dist/client',
    target: isSsrBuild ? 'node20' : 'baseline-widely-available',
    rolldownOptions: isSsrBuild ? {} : { output: { codeSplitting: { groups: fewFiles } } },
    chunkSizeWarningLimit: 1500, // all texts of all languages are one file
  },
  test: {
    silent: 'passed-only',
    unstubEnvs: true,
    testTimeout: 30_000, // a busy machine is no failure
    expect: { poll: { timeout: 10_000 } },
    projects: [
      {
        extends: true,
        test: {
          name: 'rules and server',
          include: ['{client,server}/**/*.test.ts', 'lint/*.test.js'],
          env: { TZ: 'Europe/Warsaw' },
        },
      },
      {
        extends: true,
        test: {
          name: 'screens',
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
