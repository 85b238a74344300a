import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join as pathOf } from 'node:path'
import { expect, onTestFinished, test, vi } from 'vitest'
import { startMailServer } from '@/test/mailServer'
import { join, serve } from '@/test/serve'

test('a mail that the server would not take is tried again, and then forgotten', async () => {
  const complaint = vi.spyOn(console, 'error').mockImplementation(() => {})
  const mailServer = await startMailServer()
  const app = await serve({ env: { SMTP_URL: mailServer.url, PUBLIC_URL: 'https://ride.test' } })
  onTestFinished(async () => {
    await app.close()
    mailServer.close()
  })

  mailServer.state.isBusy = true
  await expect(join(app, 'RIDER', { email: 'mira@example.com' })).rejects.toThrow('verify')
  await vi.waitFor(() => expect(complaint).toHaveBeenCalledOnce())
  expect(complaint.mock.calls.join()).not.toMatch(/mira|verify-email/)

  mailServer.state.isBusy = false
  await expect(join(app, 'RIDER', { email: 'jan@example.com' })).rejects.toThrow('verify')
  await vi.waitFor(() => expect(mailServer.mails).toHaveLength(2), 5000)
  expect(mailServer.mails.sort().join()).toMatch(/To: jan@[^]*To: mira@/)
  await vi.waitFor(() => expect(app.database.prepare('SELECT * FROM outboxMail').all()).toEqual([]))
})

test('without a mail server each mail is a file, its link on the console, until its reader goes', async () => {
  const line = vi.spyOn(console, 'log').mockImplementation(() => {})
  const folder = mkdtempSync(pathOf(tmpdir(), 'mails-'))
  const database = pathOf(folder, 'data.sqlite')
  const app = await serve({ env: { DATABASE: database, PUBLIC_URL: 'https://ride.test' } })
  onTestFinished(async () => {
    await app.close()
    rmSync(folder, { recursive: true })
  })
  const files = () => readdirSync(`${database}.mails`)

  const rider = await join(app, 'RIDER', { email: 'mira@example.com' })
  await vi.waitFor(() => expect(files()).toHaveLength(1))
  const mail = readFileSync(pathOf(`${database}.mails`, files()[0]!), 'utf8')
  const [link = ''] = /https:\/\/ride\.test\/auth\/verify-email\/[\w-]+/.exec(mail) ?? []
  expect(mail).toContain('To: mira@example.com')
  expect(line.mock.calls.join()).toContain(link || 'a link')

  await rider.delete('/auth/account', { password: 'Paddock1', confirmation: 'DELETE MY ACCOUNT' })
  await vi.waitFor(() => expect(files()).toEqual([]))
})
