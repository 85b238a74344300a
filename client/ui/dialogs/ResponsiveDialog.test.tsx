/*
 * Checks in a real browser what can go wrong around a dialog's content: input lost on rotation, an
 * accidental close by a double click, closing over unsaved changes, and buttons pushed out of
 * sight by a long form. The dialogs are always rendered with `open`, so closing shows only as a
 * call of the `onClose` spy.
 */
import { useForm } from 'react-hook-form'
import { expect, onTestFinished, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { openPart } from '@/test/openPart'
import { RecordForm } from '../forms/RecordForm'
import { ResponsiveDialog } from './ResponsiveDialog'
import { useUnsavedChanges } from '../forms/unsavedChanges'

test('rotating a phone keeps the input in a dialog', async () => {
  // Registered before the first resize, so that a failing test also gives later ones the wide
  // viewport back.
  onTestFinished(() => page.viewport(1280, 800))
  await page.viewport(390, 844)
  await openPart(
    <ResponsiveDialog open onClose={() => {}} title="Note">
      <input aria-label="Text" />
    </ResponsiveDialog>,
  )
  await page.getByLabelText('Text').fill('Box 14')
  await page.viewport(844, 390)
  await expect.poll(() => document.querySelector('.MuiDialog-paperFullScreen')).toBeNull()
  await expect.element(page.getByLabelText('Text')).toHaveDisplayValue('Box 14')
})

test('a click on the backdrop closes a dialog, but not the second click of a double click', async () => {
  const close = vi.fn()
  await openPart(
    <ResponsiveDialog open onClose={close} title="Upload">
      Uploading
    </ResponsiveDialog>,
  )
  const backdrop = document.querySelector('.MuiDialog-container')!
  // MUI takes a click for a backdrop click only if the mousedown before it also hit the container,
  // so both events are sent. `detail` is the browser's click count: 2 for the second click of a
  // double click.
  const press = (detail: number) => {
    for (const type of ['mousedown', 'click'])
      backdrop.dispatchEvent(new MouseEvent(type, { bubbles: true, detail }))
  }
  press(2)
  expect(close).not.toHaveBeenCalled()
  press(1)
  expect(close).toHaveBeenCalledOnce()
})

/**
 * Stands in for a form that always has unsaved changes.
 */
function Form({ isSaving }: { isSaving: boolean }) {
  useUnsavedChanges(true, isSaving)
  return 'A form'
}

test.each([
  [true, 'does nothing', 0],
  [false, 'asks', 1],
])('with a form where isSaving is %j, closing a dialog %s', async (isSaving, _, questions) => {
  const close = vi.fn()
  await openPart(
    <ResponsiveDialog open onClose={close} title="Upload">
      <Form isSaving={isSaving} />
    </ResponsiveDialog>,
  )
  await page.getByRole('button', { name: 'close' }).click()
  expect(page.getByText('Discard changes?').elements()).toHaveLength(questions)
  // Holds in both cases: while saving, the press is ignored; otherwise the question is still
  // unanswered.
  expect(close).not.toHaveBeenCalled()
})

test('a dialog with a long form always shows its buttons and the error, and Enter submits it too', async () => {
  const submit = vi.fn<() => Promise<void>>().mockResolvedValue()
  function LongForm() {
    const form = {
      ...useForm(),
      submit,
      isSaving: false,
      failure: 'The line is down',
      isChanged: () => false,
    }
    return (
      <RecordForm form={form}>
        <input aria-label="Name" />
        <div style={{ height: 3000 }} />
      </RecordForm>
    )
  }
  await openPart(
    <ResponsiveDialog open onClose={() => {}} title="Event">
      <LongForm />
    </ResponsiveDialog>,
  )
  const save = page.getByRole('button', { name: 'Save' })
  // A ratio of 1 demands the whole button in view, although the content is 3000 pixels high.
  await expect.element(save).toBeInViewport({ ratio: 1 })
  await expect.element(page.getByText('The line is down')).toBeInViewport({ ratio: 1 })
  await save.click()
  expect(submit).toHaveBeenCalledOnce()
  await page.getByLabelText('Name').click()
  await userEvent.keyboard('{Enter}')
  // The spy keeps its count, so 2 means one submit by the button and one by Enter.
  expect(submit).toHaveBeenCalledTimes(2)
})
