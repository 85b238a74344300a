import { gzipSync } from 'node:zlib'
import { expect, test } from './journey'

const budget = { kilobytes: 250, files: 20 }

/** Class names and globals of what only some screens need; they survive the build. */
const onDemand = /recharts-|leaflet-|rbc-|GlobalWorkerOptions|VideoEncoder|moov/

test('the first page, signed out, stays small', async ({ page }) => {
  const scripts: { name: string; kilobytes: number; code: string }[] = []
  const arriving: Promise<unknown>[] = []
  page.on('response', (response) => {
    const name = new URL(response.url()).pathname
    if (!name.endsWith('.js')) return
    const read = response.text().then((code) => {
      scripts.push({ name, code, kilobytes: gzipSync(code).length / 1000 })
    })
    arriving.push(read)
  })
  await page.goto('/')
  await page.waitForURL('/login')
  await page.waitForLoadState('networkidle')
  await Promise.all(arriving)

  const texts = scripts.filter(({ name }) => name.includes('/texts-'))
  const others = scripts.filter((script) => !texts.includes(script))
  const total = others.reduce((sum, { kilobytes }) => sum + kilobytes, 0)
  for (const { name, kilobytes } of scripts) console.log(kilobytes.toFixed(1).padStart(7), name)
  console.log(`${total.toFixed(1).padStart(7)} kB gzipped in ${others.length} files, texts apart`)

  expect(texts).toHaveLength(1)
  expect(total).toBeLessThanOrEqual(budget.kilobytes)
  expect(others.length).toBeLessThanOrEqual(budget.files)
  expect(others.filter(({ code }) => onDemand.test(code)).map(({ name }) => name)).toEqual([])
})
