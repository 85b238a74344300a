/*
 * Runs the focus management in a real browser against a small list with removable rows, a
 * confirmation dialog and a button that disables itself. Each test renders the list, starts
 * `manageFocus`, acts by keyboard or mouse, and checks which element ends up with the focus.
 */
import { useState } from 'react'
import { expect, onTestFinished, test } from 'vitest'
import { userEvent } from 'vitest/browser'
import { ConfirmationDialog } from '@/client/ui/dialogs/ConfirmationDialog'
import { openPart } from '@/test/openPart'
import { manageFocus } from './manageFocus'

function Laps({ answerMs = 0 }: { answerMs?: number }) {
  const [laps, setLaps] = useState([1, 2, 3])
  // The lap whose removal is being confirmed. The dialog is drawn only for a truthy value, so laps
  // are numbered from 1.
  const [asked, setAsked] = useState<number>()
  const [isBusy, setBusy] = useState(false)
  const save = () => {
    setBusy(true)
    setTimeout(setBusy, answerMs, false)
  }
  return (
    <section>
      <h2>Laps</h2>
      <ul>
        {laps.map((lap) => (
          <li key={lap}>
            <button type="button" onClick={() => setAsked(lap)}>
              Remove {lap}
            </button>
          </li>
        ))}
      </ul>
      <button type="button" disabled={isBusy} onClick={save}>
        Save
      </button>
      {asked && (
        <ConfirmationDialog
          open
          title="Remove?"
          message=""
          onClose={() => setAsked(undefined)}
          onConfirm={() => {
            // Takes away the row whose button opened the dialog, so the focus has no element to
            // return to.
            setLaps(laps.filter((lap) => lap !== asked))
            setAsked(undefined)
          }}
        />
      )}
    </section>
  )
}

const hasFocus = () => document.activeElement?.textContent

test('after a row is removed the next one gets the focus, then the one before, then the heading', async () => {
  const page = await openPart(<Laps />)
  // `manageFocus` returns its stop function, which also empties the module's map of focused
  // elements; otherwise the next test would start with this one's.
  onTestFinished(manageFocus())
  const start = page.getByText('Remove 2').element() as HTMLElement
  start.focus()
  // Removing 2 leaves row 3 in its place. Row 3 has no next sibling, so row 1 follows. After that
  // the list is empty and the section's heading is left.
  for (const next of ['Remove 3', 'Remove 1', 'Laps']) {
    await userEvent.keyboard('{Enter}')
    // The second Enter must reach the dialog, not the row's button.
    await expect.element(page.getByText('Confirm')).toHaveFocus()
    await userEvent.keyboard('{Enter}')
    await expect.poll(hasFocus).toBe(next)
  }
})

// The values lie on both sides of the 1000 ms of patience. At 100 the button is enabled before a
// neighbour steps in; at 1500 the neighbour has the focus for a while and hands it back.
test.each([100, 1500])(
  'a button that was disabled for %i ms gets the focus back',
  async (answerMs) => {
    const page = await openPart(<Laps answerMs={answerMs} />)
    onTestFinished(manageFocus())
    const save = page.getByText('Save')
    ;(save.element() as HTMLElement).focus()
    await userEvent.keyboard('{Enter}')
    await new Promise((done) => setTimeout(done, answerMs))
    await expect.element(save).toHaveFocus()
  },
)

test('a click on an empty part of the page removes the focus', async () => {
  const page = await openPart(<Laps />)
  onTestFinished(manageFocus())
  await userEvent.keyboard('{Tab}')
  expect(hasFocus()).toBe('Remove 1')
  await page.getByText('Laps').click()
  // A change to the page makes the observer look for lost focus, so this would bring it back if
  // the click had not made it forget the button.
  document.body.append(document.createElement('i'))
  // Restoring waits for an animation frame, so an immediate check would prove nothing.
  await new Promise((done) => setTimeout(done, 100))
  expect(document.activeElement).toBe(document.body)
})
