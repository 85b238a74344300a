/*
 * Runs the messages page in a real browser against the API, with a rider using the app and a
 * mechanic acting through plain requests. Each test first builds the sharing between the two,
 * since conversations are started from a sharing permission. Changes made behind the app's back
 * are fetched by invalidating the queries.
 */
import { expect, test } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { call } from '@/client/api/call'
import { openSession } from '@/client/api/session'
import { queryClient } from '@/client/state/queryClient'
import { newAccount } from '@/test/newAccount'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { signUp } from '@/test/signUp'

const button = (name: string | RegExp) => page.getByRole('button', { name })
/**
 * Looks only inside the thread, so that the same text in the list preview or in the input does not
 * count.
 */
const said = (text: string) => page.getByRole('log').getByText(text, { exact: true })
/**
 * A locator searches anew at each use, so it can be defined before the app is open.
 */
const field = page.getByRole('textbox', { name: 'Type a message...' })

/** Creates a signed-in rider, and a mechanic who writes from another device. */
async function riderAndMechanic() {
  const mechanic = await newAccount({ name: 'Jan Kowal', role: 'MECHANIC' })
  const rider = await signUp({ name: 'Mira Lang' })
  await call('POST /sharing/invite', {
    body: { recipientEmail: mechanic.user.email, type: 'RIDER_TO_MECHANIC', motorcycleIds: [] },
  })
  // Sends the mechanic's own token and CSRF token, because the shared call helper would speak for
  // the rider who is signed in here.
  const ask = async (method: string, path: string, body?: object) => {
    const reply = await fetch(`/api${path}`, {
      method,
      headers: {
        'content-type': 'application/json',
        authorization: `Bearer ${mechanic.token}`,
        'x-csrf-token': mechanic.csrfToken,
      },
      body: body && JSON.stringify(body),
    })
    return reply.json()
  }
  // The invitation has to be accepted before the tests can find a sharing permission.
  const { invitations } = await ask('GET', '/sharing/invitations')
  await ask('POST', `/sharing/invitations/${invitations[0].id}/accept`, {})
  return { rider, ask }
}

test('a rider writes to her mechanic; what the server refuses stays typed and goes once', async () => {
  const { ask } = await riderAndMechanic()
  await openApp('/messages')
  await button('New Message').click()
  await page.getByRole('dialog').getByText('Jan Kowal').click()
  await expect
    .element(page.getByText('Start a conversation with this Mechanic').first())
    .toBeVisible()

  // The refusal lasts until accept() is called, so the same text can be sent first in vain and
  // then with success.
  const accept = refuse('post', 'Not today', '/messages')
  await field.fill('Front tucks in turn 9')
  await userEvent.keyboard('{Enter}')
  await expect.element(page.getByText('Failed to send message: Not today')).toBeVisible()
  // The text must survive the failure, because the second attempt sends it without typing it
  // again.
  await expect.element(field).toHaveValue('Front tucks in turn 9')
  accept()
  await button('Send').click()
  await expect.element(said('Front tucks in turn 9')).toBeVisible()
  await expect.element(field).toHaveValue('')

  const { conversations } = await ask('GET', '/conversations')
  // One unread message after two attempts shows that the refused one left nothing behind.
  expect(conversations[0]).toMatchObject({ unreadCount: 1 })
  const { id: conversationId } = conversations[0]
  await ask('POST', '/messages', { conversationId, content: 'One click softer' })
  await queryClient.invalidateQueries() // instead of waiting for the next poll
  await expect.element(said('One click softer')).toBeVisible()

  // Without exact, the name would also match longer ones such as "Archived".
  await page.getByRole('button', { name: 'Archive', exact: true }).click()
  await expect.element(page.getByText('Conversation archived')).toBeVisible()
  // It was the only conversation, so the active list is now empty.
  await expect.element(page.getByText('No conversations yet')).toBeVisible()
})

test('once access has ended, the thread can be read, and nothing more is asked for', async () => {
  await riderAndMechanic()
  const { permissions } = (await call('GET /sharing/permissions/rider')).data
  const sharingPermissionId = permissions[0]!.id
  const { conversation } = (await call('POST /conversations', { body: { sharingPermissionId } }))
    .data
  const draft = { conversationId: conversation.id, content: 'See you at Brno' }
  await call('POST /messages', { body: draft })
  await openApp(`/messages?conversationId=${conversation.id}`)
  // Waits for the input first; otherwise its absence further down could just mean that the thread
  // had not loaded yet.
  await expect.element(field).toBeVisible()

  // Ends the sharing while the thread is open, which the app learns from its next read of the
  // conversation.
  await call('DELETE /sharing/permissions/:id', { params: { id: sharingPermissionId } })
  await queryClient.invalidateQueries() // instead of waiting for the next poll
  await expect.element(page.getByText('You no longer share data with this person.')).toBeVisible()
  await expect.element(field).not.toBeInTheDocument()
  await expect.element(said('See you at Brno')).toBeVisible()
  await button('Message actions').click()
  await expect.element(page.getByRole('menuitem', { name: 'Delete' })).toBeVisible()
  // Delete is the only entry left, so the message can no longer be edited.
  expect(page.getByRole('menuitem').elements()).toHaveLength(1)
})

test('an edit and a deletion are seen at once, a refused one leaves the message', async () => {
  const { ask } = await riderAndMechanic()
  const { permissions } = (await call('GET /sharing/permissions/rider')).data
  const { conversation } = (
    await call('POST /conversations', { body: { sharingPermissionId: permissions[0]!.id } })
  ).data
  const said1 = { conversationId: conversation.id, content: '2.35 bar' }
  await call('POST /messages', { body: said1 })
  await openApp(`/messages?conversationId=${conversation.id}`)
  await expect.element(said('2.35 bar')).toBeVisible()
  // The id from the link is taken out of the address once the conversation is open.
  expect(location.search).toBe('')

  // The forced click skips the browser checks on whether the button can be clicked at that moment.
  const choose = async (entry: string) => {
    await button('Message actions').click({ force: true })
    await page.getByRole('menuitem', { name: entry }).click()
  }
  await choose('Edit')
  await page.getByRole('dialog').getByRole('textbox').fill('2.25 bar')
  const accept = refuse('put', 'Not today')
  await button('Save').click()
  await expect.element(page.getByText('Failed to edit message: Not today')).toBeVisible()
  accept()
  // Pressing again without retyping shows that the dialog stayed open with the new text after the
  // refusal.
  await button('Save').click()
  await expect.element(said('2.25 bar')).toBeVisible()
  await expect.element(said('Edited')).toBeVisible()

  await choose('Delete')
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click()
  await expect.element(said('Message deleted')).toBeVisible()
  const { messages } = await ask('GET', `/messages/conversation/${conversation.id}`)
  // Asked as the mechanic, to see what the other side gets. The array must match in length too:
  // the deleted message is still listed, marked as such, and nothing else is there.
  expect(messages).toMatchObject([{ isDeleted: true, content: '' }])
})

test('a long conversation opens at its end and pages back', async () => {
  await riderAndMechanic()
  const { permissions } = (await call('GET /sharing/permissions/rider')).data
  const { conversation } = (
    await call('POST /conversations', { body: { sharingPermissionId: permissions[0]!.id } })
  ).data
  // Sixty messages are ten more than a page holds. They are sent one by one so that their order is
  // certain.
  for (let lap = 1; lap <= 60; lap++)
    await call('POST /messages', {
      body: { conversationId: conversation.id, content: `Lap ${lap}.` },
    })
  await openApp(`/messages?conversationId=${conversation.id}`)
  await expect.element(said('Lap 60.')).toBeInViewport()
  // The first page reaches back to lap 11, so lap 10 must not be there yet.
  expect(said('Lap 10.').query()).toBe(null)
  await button('Load older messages').click()
  await expect.element(said('Lap 1.')).toBeInTheDocument()
  // The second page brings only ten messages, fewer than the page size, so there is nothing more
  // to offer.
  expect(button('Load older messages').query()).toBe(null)
})

test('on a phone the way back leads to the list', async () => {
  // Narrow enough that the list and the thread take turns on the screen.
  await page.viewport(390, 844)
  const { rider } = await riderAndMechanic()
  openSession(localStorage.getItem('token')!, rider)
  const { permissions } = (await call('GET /sharing/permissions/rider')).data
  await call('POST /conversations', { body: { sharingPermissionId: permissions[0]!.id } })
  await openApp('/messages')
  await page.getByText('Jan Kowal').click()
  await field.fill('Half a sentence')
  // First the browser's own way back, later the button in the app; both must end at the list.
  history.back()
  await expect.element(page.getByRole('tab', { name: /People/ })).toBeVisible()
  await page.getByText('Jan Kowal').click()
  // The unsent text belongs to the conversation and is there again after leaving and reopening it.
  await expect.element(field).toHaveValue('Half a sentence')
  await button('Conversations').click()
  await expect.element(page.getByRole('tab', { name: /People/ })).toBeVisible()
  // Widens the window again, so that the phone size does not carry over to whatever runs next on
  // this page.
  await page.viewport(1280, 800)
})
