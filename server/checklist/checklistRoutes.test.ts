/*
 * Tests the checklist over its HTTP routes, with a new server for each test. Riders add, tick,
 * clean up and reset their own items, and a mechanic works on a rider's list as far as the rider
 * shares it. Lists are compared as plain names in order, with a tick mark after the checked ones.
 */
import { expect, test } from 'vitest'
import type { ChecklistItem } from '@/contract/checklist'
import { share } from '@/test/garage'
import { join, type Person, serve } from '@/test/serve'

const ticked = (items: ChecklistItem[]) =>
  items.map(({ name, isChecked }) => (isChecked ? `${name} ✓` : name))
const read = async (rider: Person) => ticked((await rider.get('/checklist')).body.data)

test('a name stands once on the checklist, whatever its capitals', async () => {
  const rider = await join(await serve())
  const added = await rider.post('/checklist', { name: ' Helmet ' })
  expect(added.body).toMatchObject({ success: true, status: 'created', data: { name: 'Helmet' } })
  const again = await rider.post('/checklist', { name: 'HELMET' })
  // The answer holds the item that was there before, so the name keeps its first spelling,
  // "Helmet".
  expect(again.body).toMatchObject({ success: true, status: 'skipped', data: added.body.data })
  expect((await rider.post('/checklist', { name: '  ' })).body.message).toBe(
    'Item name cannot be empty.',
  )
  expect(await read(rider)).toEqual(['Helmet'])
})

test('cleaning up keeps the oldest of each name and a tick; a reset takes the ticks', async () => {
  const rider = await join(await serve())
  for (const name of ['Öl', 'Fuel', 'Gloves']) await rider.post('/checklist', { name })
  // Duplicates have to be written straight into the database, since the route would skip them.
  const add = rider.app.database.prepare(
    'INSERT INTO checklistItem (id, ownerId, name, isChecked) VALUES (?, ?, ?, ?)',
  )
  // The ticked duplicate is the newer one: the cleanup removes it, but its tick moves to the older
  // "Öl". The letter Ö also shows that capitals beyond plain ASCII are matched.
  add.run('1', rider.id, 'ÖL', 1)
  add.run('2', rider.id, 'fuel ', 0)
  const count = async (path: string) => (await rider.post(path)).body.data.count
  // Five rows become three: "ÖL" and "fuel " go, the latter despite the space at its end.
  expect(await count('/checklist/cleanup')).toBe(2)
  expect(await read(rider)).toEqual(['Öl ✓', 'Fuel', 'Gloves'])
  // Only items that lose a tick are counted, here just "Öl".
  expect(await count('/checklist/reset')).toBe(1)
  expect(await read(rider)).toEqual(['Öl', 'Fuel', 'Gloves'])
})

test('a mechanic ticks and adds only where the rider lets him', async () => {
  const rider = await join(await serve())
  const mechanic = await join(rider.app, 'MECHANIC')
  const { id } = (await rider.post('/checklist', { name: 'Tire warmers' })).body.data
  const home = `/sharing/rider/${rider.id}/checklists`
  // These are functions because the same requests are repeated after the rider changes what is
  // shared.
  const tick = async () => (await mechanic.patch(`${home}/${id}`, { isChecked: true })).status
  const shared = async () => (await mechanic.get('/sharing/shared/checklists')).body.checklists

  // Before anything is shared the list answers 404, as if it did not exist; once it can be read,
  // forbidden changes answer 403.
  expect((await mechanic.get(home)).status).toBe(404)
  share(rider, mechanic, { allowChecklists: true }, [])
  expect(await shared()).toMatchObject([{ rider: { id: rider.id }, canEdit: false }])
  expect([await tick(), (await mechanic.post(home, { name: 'Fuel' })).status]).toEqual([403, 403])

  share(rider, mechanic, { allowChecklists: true, canWriteChecklists: true }, [])
  expect(await tick()).toBe(200)
  expect((await mechanic.post(home, { name: 'Fuel' })).body.data).toMatchObject({ name: 'Fuel' })
  const { canEdit, items } = (await mechanic.get(home)).body
  expect([canEdit, ticked(items)]).toEqual([true, ['Tire warmers ✓', 'Fuel']])

  const other = await join(rider.app)
  const his = (await other.post('/checklist', { name: 'Stand' })).body.data.id
  // The right to write covers the items of this rider only: another rider's item under the same
  // path is not found.
  expect((await mechanic.patch(`${home}/${his}`, { isChecked: true })).status).toBe(404)
})
