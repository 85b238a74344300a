import react from '@vitejs/plugin-react'
import { playwright } from '@vitest/browser-playwright'
import { defineConfig } from 'vitest/config'
import { api } from './build/api.ts'
import { fewFiles, postBanner } from './build/chunks.ts'
import { coachModel } from './build/coachModel.ts'
import { precompress } from './build/precompress.ts'
import { startEarly } from './build/startEarly.ts'
import { texts } from './build/texts.ts'
import { towns } from './build/towns.ts'
import { workerCode } from './build/workerCode.ts'
import { chromium } from './test/chromium.ts'
import { testServer } from './test/testServer.ts'

const inTests = !!process.env['VITEST']
if (inTests) Object.assign(process.env, testServer)
else process.env['DATABASE'] ||= 'dev.sqlite'

export default defineConfig(({ isSsrBuild }) => ({
  plugins: [
    react(),
    texts,
    workerCode,
    coachModel,
    startEarly,
    precompress(),
    towns,
    api({ inTests }),
  ],
  resolve: { tsconfigPaths: true },
  cacheDir: process.env['VITE_CACHE_DIR'], // two runs at the same time need one each
  // a package found in the middle of a test run would reload the page
  optimizeDeps: { force: inTests, entries: ['index.html', '{client,test}/**/*.test.tsx'] },
  build: {
    outDir: 'dist/client',
    license: isSsrBuild ? false : { fileName: 'licences.md' }, // what the libraries ask for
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
