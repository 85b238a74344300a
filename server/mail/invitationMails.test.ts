import type { FastifyInstance } from 'fastify'
import { expect, test } from 'vitest'
import { join, serve } from '@/test/serve'

const mailsTo = (app: FastifyInstance, recipient: string) =>
  app.database
    .prepare<[string], { subject: string; text: string }>(
      'SELECT subject, text FROM outboxMail WHERE recipient = ? ORDER BY rowid',
    )
    .all(recipient)

const aboutRegistration = 'Confirm your email address'

test('whoever is invited is told by mail, alike with an account and without one', async () => {
  const app = await serve({ env: { PUBLIC_URL: 'https://ride.test' } })
  const mechanic = await join(app, 'MECHANIC', {
    name: 'Jan www.cheap.test',
    email: 'jan@ride.test',
  })
  await join(app, 'RIDER', { email: 'mira@ride.test' })
  const invite = (recipientEmail: string) =>
    mechanic.post(
      '/sharing/invite',
      { type: 'MECHANIC_TO_RIDER', recipientEmail },
      { 'accept-language': 'de' },
    )
  for (const email of ['mira@ride.test', 'nobody@ride.test'])
    expect((await invite(email)).status).toBe(200)

  const invitationsTo = (email: string) =>
    mailsTo(app, email)
      .filter(({ subject }) => subject !== aboutRegistration)
      .map(({ subject, text }) => subject + text.replaceAll(email.split('@')[0]!, 'X'))
  const [mail = ''] = invitationsTo('nobody@ride.test')
  expect(invitationsTo('mira@ride.test')).toEqual([mail])
  expect(mail).toContain('Sie haben eine Einladung')
  expect(mail).toContain('(jan@ride.test)')
  expect(mail).not.toContain('www.cheap') // names with links could be used for spam
  expect(mail).toContain('https://ride.test/login#email=X%40ride.test&role=RIDER')
})

test('an invitation to a team names it, and no address is flooded, whoever sends', async () => {
  const app = await serve()
  const email = 'target@example.com'
  const answers: number[] = []
  for (let people = 0; people < 3; people++) {
    const manager = await join(app)
    const { team } = (await manager.post('/teams', { name: 'Night Shift' })).body
    for (let time = 0; time < 6; time++) {
      answers.push((await manager.post('/teams/invite', { email, role: 'ADMIN' })).status)
      const { invitations } = (await manager.get(`/teams/${team.id}/invitations`)).body
      // a refused invitation is not stored
      expect(invitations).toHaveLength(answers.at(-1) === 200 ? 1 : 0)
      for (const { id } of invitations) await manager.delete(`/teams/invitations/${id}`)
    }
  }
  const mails = mailsTo(app, email)
  expect(mails[0]!.text).toContain('"Night Shift"')
  expect(mails).toHaveLength(10)
  expect(answers.filter((status) => status === 429)).toHaveLength(8)
})
