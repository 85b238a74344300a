import { expect, test } from 'vitest'
import { readConfig } from '@/server/lib/config'
import { jobRunner } from '@/server/lib/jobs'
import { openStores } from '@/server/stores'
import { join, serve } from '@/test/serve'
import { brno, ride } from '@/test/tracks'
import { riderNotes } from './riderNotes'
import { riderRecords } from './riderRecords'

test('read year by year, the rides are the same as in one go', async () => {
  const rider = await join(await serve())
  const { database } = rider.app
  const trackId = (await rider.post('/tracks', brno)).body.data.id
  const days = ['2017-12-31T23:59', '2018-01-01T00:00', '2026-05-02T09:00', '2026-05-02T11:00']
  for (const day of days) ride(rider, { trackId, date: `${day}:00.000Z` })
  const clock = () => new Date()
  const config = readConfig({ DATABASE: ':memory:' })
  const stores = openStores({ database, clock, config, jobs: jobRunner(database) })
  const read = () =>
    riderRecords({ id: rider.id }, { ...stores, clock, notesOf: riderNotes(database) })
  const ahead = read()
  await ahead.readAhead()
  expect(ahead.rides()).toHaveLength(4)
  expect(ahead.rides()).toEqual(read().rides())
})
