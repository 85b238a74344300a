import type { Readable } from 'node:stream'
import { text } from 'node:stream/consumers'
import { setImmediate } from 'node:timers/promises'
import { expect, test } from 'vitest'
import { LongList, writtenInSlices } from './longList'

const textOf = (written?: string | Readable) =>
  typeof written === 'object' ? text(written) : written

test.each([0, 1, 49, 50, 51, 100, 1234])(
  '%i records are written as they always were',
  async (count) => {
    const all = Array.from({ length: count }, (_, index) => ({
      name: `Łódź "${index}"`,
      isWet: true,
    }))
    const list = new LongList([...all.keys()], (keys) => keys.map((key) => all[Number(key)]))
    expect([...list]).toEqual(all)
    for (const [reply, same] of [
      [list, all],
      [
        { success: true, data: list },
        { success: true, data: all },
      ],
      [{ rides: list }, { rides: all }],
    ])
      expect(await textOf(await writtenInSlices(reply))).toBe(JSON.stringify(same))
  },
)

test('others are answered while a long list is read', async () => {
  let [read, answered] = [0, 0]
  const list = new LongList([...Array(1000).keys()], (keys) => {
    read += keys.length
    return [...keys]
  })
  const written = writtenInSlices(list)
  while (read < 1000) {
    await setImmediate()
    answered++
  }
  await written
  expect(answered).toBeGreaterThan(5)
})
