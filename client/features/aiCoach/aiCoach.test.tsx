/*
 * Runs the coach in the opened app in a browser, from the question or the session to the text that
 * the rider sees. The tests create their own rider, track and session through the API before they
 * open a page. Refused and intercepted requests stand for failures of the server. Tests that are
 * not about the disclaimer accept it beforehand, because its dialog would otherwise come first.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import texts from '@/client/i18n/en/raceReady.json'
import { intercept } from '@/test/intercept'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { addSession, riderWithSetup } from '@/test/sessions'
import { acceptAiCoachDisclaimer } from './disclaimer'

const button = (name: string | RegExp) => page.getByRole('button', { name })
/**
 * Times are in milliseconds and laps count from 1. The second lap is the fastest: 128,412 ms are 2
 * minutes and 8.412 seconds, which the analysis must show as 2:08.412.
 */
const importedLapTimes = [130_000, 128_412, 128_900].map((time, lap) => ({
  lapNumber: lap + 1,
  time,
}))

test('a question about a corner leads to its answer', async () => {
  const { trackId, setupId } = await riderWithSetup()
  await addSession({ trackId, setupId, importedLapTimes })
  await call('POST /tracks/:id/corner-notes/configure', {
    params: { id: trackId },
    body: { numberOfCorners: 14, cornerNoteType: 'simple' },
  })
  // Four corners, one more than can be selected, so that the limit can be reached and exceeded.
  const notes = [3, 5, 7, 9].map((cornerNumber) => ({
    cornerNumber,
    notes: `Kerb ${cornerNumber}`,
  }))
  await call('PUT /tracks/:id/corner-notes', { params: { id: trackId }, body: { notes } })

  await openApp('/ai-coach')
  await button('I Understand and Accept').click()
  await button('Track').click()
  await page.getByLabelText('Select').selectOptions(trackId)
  // T3, T5 and T7 fill the selection, and the press on T9 only brings up the hint. After T3 and T5
  // are released again, T7 alone is left, which the question in the conversation must name.
  for (const corner of ['T3', 'T5', 'T7', 'T9']) await button(corner).click()
  await expect.element(page.getByText('Focus on up to 3 corners for best results')).toBeVisible()
  await button('T3').click()
  await button('T5').click()
  await button('Key corners to focus on').click()
  // Refuses the request until `accept` is called. The second attempt uses the same form without
  // filling it in again, so a failure must not lose the record, the corner or the question.
  const accept = refuse('post', 'Not today', '/ai-coach/query')
  await button('Ask AI Coach').click()
  await expect.element(page.getByText('An error occurred: Not today')).toBeVisible()
  accept()
  // The double click checks that a second press during the request sends nothing. One question and
  // one answer make the two articles expected below.
  await button('Ask AI Coach').dblClick()
  await expect.element(page.getByText('Key corners to focus on (T7)')).toBeVisible()
  await expect.element(page.getByRole('log').getByText('Kerb 7')).toBeVisible()
  expect(page.getByRole('article').elements(), 'pressed twice, asked once').toHaveLength(2)
})

test('a session is analysed after the disclaimer', async () => {
  const { trackId, setupId } = await riderWithSetup()
  const { id } = await addSession({ trackId, setupId, importedLapTimes })
  await openApp(`/sessions/${id}`)
  await page.getByRole('tab', { name: 'Analytics' }).click()
  await button('Get AI Coach Analysis').click()
  // Going back must not count as consent, so the next press has to show the dialog again.
  await button('Go Back').click()
  await button('Get AI Coach Analysis').click()
  await button('I Understand and Accept').click()
  await expect.element(page.getByText(/2:08.412, your only ride here/).last()).toBeVisible()
})

/** The coach answers 503, as during maintenance. */
const closeTheCoach = () =>
  intercept(({ method, path }) =>
    method === 'POST' && path.startsWith('/ai-coach/')
      ? Response.json({ success: false, message: 'upstream connect error' }, { status: 503 })
      : undefined,
  )

test('a coach who is away says so, and nothing else', async () => {
  acceptAiCoachDisclaimer()
  const { trackId, setupId } = await riderWithSetup()
  const { id } = await addSession({ trackId, setupId, importedLapTimes })
  closeTheCoach()
  // Matched exactly below, so neither a prefix such as "An error occurred" nor the server's
  // "upstream connect error" may appear in the same text.
  const away = 'AI Racing Coach is currently unavailable. Please try again later.'
  await openApp('/ai-coach')
  await button('Progress').click()
  await button('My riding frequency').click()
  await button('Ask AI Coach').click()
  await expect.element(page.getByText(away, { exact: true })).toBeVisible()
  await openApp(`/sessions/${id}`)
  await page.getByRole('tab', { name: 'Analytics' }).click()
  await button('Get AI Coach Analysis').click()
  await expect.element(page.getByText(away, { exact: true })).toBeVisible()
})

test('a topic of the training page waits for the rider to send it', async () => {
  acceptAiCoachDisclaimer()
  await openApp('/race-ready', { as: 'rider' })
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click()
  await page.getByRole('link', { name: 'Ask Coach about this' }).first().click()
  const question = page.getByRole('textbox', { name: 'Ask something else...' })
  await expect
    .element(question)
    .toHaveValue(texts.knowledgeBase.cards.physicalConditioning.question)
  // The prefilled text is enough to enable the button, but nothing has been sent yet.
  await expect.element(button('Ask AI Coach')).toBeEnabled()
  // Opened without a topic, the page must start with the choice of categories and not with the
  // earlier question.
  await openApp('/ai-coach')
  await expect.element(page.getByText('What would you like help with?')).toBeVisible()
})
