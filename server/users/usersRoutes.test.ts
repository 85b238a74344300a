/*
 * Checks who is found in the user search, and which searches find nobody or are refused.
 */
import { expect, test } from 'vitest'
import { join, serve } from '@/test/serve'

test('finds mechanics by part of their name or address, and nobody else', async () => {
  const app = await serve()
  const jan = await join(app, 'MECHANIC', { name: 'Łukasz Nowak', email: 'pit_box@example.com' })
  const guest = await join(app, 'MECHANIC', { name: 'Łukasz Guest' })
  // An account without a password must not be found, although its name matches.
  app.database.prepare('UPDATE user SET passwordHash = NULL WHERE id = ?').run(guest.id)
  const rider = await join(app, 'RIDER', { name: 'Łukasz Rider' })
  const find = async (text: string, as = rider) => {
    const { body } = await as.get(`/users/search?role=MECHANIC&q=${encodeURIComponent(text)}`)
    return body.users.map(({ id }: { id: string }) => id)
  }
  // Capitals and outer blanks do not count, and the underscore matches itself in the address.
  for (const text of ['łuk', 'NOWAK ', 't_b']) expect(await find(text)).toEqual([jan.id])
  // One letter is too short. The doubled signs are long enough to be searched for, and must not
  // act as wildcards.
  for (const text of ['ł', '%%', '__', ' ']) expect(await find(text)).toEqual([])
  // The one who searches is left out of the results.
  expect(await find('Nowak', jan)).toEqual([])
  expect((await rider.get('/users/search?role=RIDER&q=example')).status).toBe(400)
})
