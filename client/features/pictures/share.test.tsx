/*
 * Takes a session with a best lap through the real app, from its share button to the exported
 * file. The share sheet is replaced by a mock that first acts as dismissed by the user and then as
 * refused by the browser. The first must save nothing, the second must end in a download.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openApp } from '@/test/openApp'
import { addSession, riderWithSetup } from '@/test/sessions'

/** Mocks the Web Share API, which the test browser lacks. */
function stubShare(answer: () => Promise<void>) {
  const share = vi.fn<(data: ShareData) => Promise<void>>(answer)
  // Must be configurable, as the test replaces the mock once and deletes it at the end.
  Object.defineProperty(navigator, 'share', { value: share, configurable: true })
  return share
}

test('a best lap goes out as a picture of exactly its size, or not at all', async () => {
  const session = await riderWithSetup()
  const { id } = await addSession({ ...session, bestLapTime: 128_412, numberOfLaps: 12 })
  const saved: string[] = []
  // Records the names of downloads instead of starting them. Clicks on links without a `download`
  // attribute are swallowed as well.
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (
    this: HTMLAnchorElement,
  ) {
    if (this.download) saved.push(this.download)
  })
  const dismissed = stubShare(() => Promise.reject(new DOMException('No', 'AbortError')))
  await openApp(`/sessions/${id}`)
  await page.getByRole('button', { name: 'Share', exact: true }).click()
  const dialog = page.getByRole('dialog')
  await expect.element(dialog.getByText('2:08.412')).toBeVisible()
  await dialog.getByRole('button', { name: 'Post (4:5)' }).click()
  const share = dialog.getByRole('button', { name: 'Share', exact: true })
  await share.click()
  // Generating the image takes a while, so the mock is polled with a longer timeout.
  await expect.poll(() => dismissed.mock.calls.length, { timeout: 10_000 }).toBe(1)

  const [file] = dismissed.mock.calls[0]![0].files!
  expect(file!.name).toBe('dovezido-share.png')
  const { width, height } = await createImageBitmap(file!)
  // The size of a post in full, although the preview on the screen is much smaller.
  expect([width, height]).toEqual([1080, 1350])
  // The button is usable again after the dismissal, and no file was saved in its place.
  await expect.element(share).toBeEnabled()
  expect(saved).toEqual([])

  // An error with a name other than AbortError is no dismissal, so the same click now falls back
  // to a download.
  stubShare(() => Promise.reject(new DOMException('No', 'NotAllowedError')))
  await share.click()
  await expect
    .poll(() => saved, { timeout: 10_000 })
    .toEqual([expect.stringMatching(/^dovezido-Brno-post-\d+\.png$/)])
  // Removes the mock, so that the browser is again without a share function.
  Reflect.deleteProperty(navigator, 'share')
})
