import type { Page } from '@playwright/test'
import { gzipSync } from 'node:zlib'
import { expect, test } from './journey'

/**
 * The limits for each page: the size of its code, and the number of files with its texts. Load times
 * depend on the machine and are only printed.
 */
const pages = [
  { name: 'the sign-in page', path: '/login', kilobytes: 235, files: 10, texts: 1 },
  { name: 'a signed-in screen', path: '/motorcycles', kilobytes: 345, files: 22, texts: 2 },
]

/**
 * Names from libraries that are loaded on demand. They survive minification, so they show whether a
 * library is in the first load.
 */
const lazyCode = /recharts-|leaflet-|rbc-|GlobalWorkerOptions|VideoEncoder|moov/

for (const { name, path, ...budget } of pages)
  test(`${name} stays small`, async ({ page, signIn }) => {
    if (path !== '/login') await signIn()
    await page.addInitScript(markTitle)
    const desk = await open(page, path)
    await likePhone(page)
    const phone = await open(page, path)

    const scripts = await Promise.all(
      desk.scripts.map(async (file) => {
        const code = await (await page.request.get(file)).text()
        return { file, code, kilobytes: gzipSync(code).length / 1000 }
      }),
    )
    const code = scripts.filter(({ file }) => !file.includes('/en-')) // translations
    const total = code.reduce((sum, { kilobytes }) => sum + kilobytes, 0)
    for (const { file, kilobytes } of scripts) console.log(kilobytes.toFixed(1).padStart(7), file)
    console.log(`${total.toFixed(1).padStart(7)} kB gzipped in ${code.length} files for ${name}`)
    console.log(`        on a desk ${desk.times}; on a phone in the paddock ${phone.times}`)

    expect(scripts.length - code.length, 'one language').toBe(budget.texts)
    expect(total).toBeLessThanOrEqual(budget.kilobytes)
    expect(code.length).toBeLessThanOrEqual(budget.files)
    expect(code.filter((script) => lazyCode.test(script.code)).map(({ file }) => file)).toEqual([])
  })

/** Screens and the requests that are prefetched while their code loads. */
const early = {
  '/dashboard': [
    'stats/oil-services',
    'spare-parts/stats',
    `stats/dashboard?year=${new Date().getFullYear()}`,
    'sessions?limit=3',
  ],
  '/sessions': ['sessions?limit=40'],
  '/maintenance': ['motorcycles'],
  '/checklist': ['checklist'],
}

for (const [path, reads] of Object.entries(early))
  test(`${path} reads what was asked for ahead of it`, async ({ page, signIn }) => {
    await signIn()
    const asked: string[] = []
    let isBroken = false
    await page.route('**/api/**', async (route) => {
      const read = route.request().url().split('/api/')[1]!
      const isFirst = !asked.includes(read)
      asked.push(read)
      await (isBroken && isFirst ? route.abort() : route.continue())
    })
    const times = () => reads.map((read) => asked.filter((one) => one === read).length)
    const open = async () => {
      asked.length = 0
      await page.goto(path)
      await page.getByRole('heading', { level: 1 }).waitFor()
      await page.waitForLoadState('networkidle')
    }
    await open()
    expect(Math.min(...times())).toBe(1)
    const before = times()
    isBroken = true
    await open() // the screen itself requests what it needs
    expect(times()).toEqual(before.map((count) => count + 1))
  })

test('whoever signs in before the texts behind the door are here reads none in English', async ({
  page,
  signIn,
}) => {
  await signIn()
  await page.evaluate(() => localStorage.setItem('uiLanguage', 'de'))
  let arrive = () => {}
  const arrival = new Promise<void>((resolve) => (arrive = resolve))
  await page.route(/\/de-[\w-]{8}\.js$/, async (route) => {
    await arrival
    await route.continue()
  })
  await page.goto('/login')
  await page.getByRole('heading', { level: 1 }).waitFor()
  await page.evaluate(() => {
    history.pushState({ idx: 1 }, '', '/setups')
    window.dispatchEvent(new PopStateEvent('popstate', { state: { idx: 1 } }))
  })
  await page.getByRole('progressbar').waitFor()
  arrive()
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Motorrad-Setups')
})

/** Runs in the page, before its scripts. */
function markTitle() {
  const observer = new MutationObserver(() => {
    if (!document.querySelector('#root h1')) return
    observer.disconnect()
    performance.mark('title')
  })
  observer.observe(document, { childList: true, subtree: true })
}

/** Simulates a phone: 1.6 Mbit/s, and a CPU four times slower than this one. */
async function likePhone(page: Page) {
  const browser = await page.context().newCDPSession(page)
  await browser.send('Network.enable')
  await browser.send('Network.setCacheDisabled', { cacheDisabled: true })
  await browser.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 150,
    downloadThroughput: 200_000,
    uploadThroughput: 100_000,
  })
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 })
}

/**
 * Returns the requests made until the title appeared, and the times of title and largest contentful
 * paint.
 */
async function open(page: Page, path: string) {
  await page.goto(path)
  await page.getByRole('heading', { level: 1 }).waitFor()
  await page.waitForTimeout(1_000) // the largest paint may come later, with data from the server
  const { scripts, title, largest } = await page.evaluate(async () => {
    const title = performance.getEntriesByName('title')[0]!.startTime
    const before = performance.getEntriesByType('resource').filter((file) => file.startTime < title)
    const scripts = before.map((file) => new URL(file.name).pathname)
    const paints = await new Promise<PerformanceEntryList>((resolve) => {
      const observer = new PerformanceObserver((list) => resolve(list.getEntries()))
      observer.observe({ type: 'largest-contentful-paint', buffered: true })
    })
    return { scripts, title, largest: paints.at(-1)!.startTime }
  })
  const seconds = (ms: number) => `${(ms / 1000).toFixed(1)} s`
  return {
    scripts: scripts.filter((file) => /^\/assets\/.*\.js$/.test(file)),
    times: `title after ${seconds(title)}, largest paint after ${seconds(largest)}`,
  }
}
