/*
 * Checks what users see of a lazily loaded component: nothing extra after a preload, an error in
 * its place after a failed import, and the content after a retry. The imports come from `failing`,
 * whose count decides which attempt succeeds. Charts retry through the button, dialogs by being
 * opened again.
 */
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { openPart } from '@/test/openPart'
import { lazyDialog } from '../dialogs/lazyDialog'
import { ResponsiveDialog } from '../dialogs/ResponsiveDialog'
import { lazyComponent } from './lazyComponent'

// One fetch is one import here, so the counts given to `failing` match the errors that appear on
// screen.
vi.mock('@/client/api/retryImport', () => ({ retryImport: (load: () => unknown) => load() }))

/** An import that fails the given number of times. */
function failing<Part>(times: number, part: Part) {
  // The default for calls after the queued rejections. It also resolves at once when `times` is 0.
  const load = vi.fn(async () => part)
  for (let time = 0; time < times; time++)
    load.mockRejectedValueOnce(new TypeError('Failed to fetch dynamically imported module'))
  return load
}

test('preloaded code is rendered without a loading indicator', async () => {
  const Waiting = vi.fn<() => null>(() => null)
  // The loader gives the component itself, while the retry test below gives a module with
  // `default`; both forms are accepted.
  const Chart = lazyComponent(async () => () => 'Lap times', { Waiting })
  await Chart.preload()
  const page = await openPart(<Chart />)
  await expect.element(page.getByText('Lap times')).toBeVisible()
  expect(Waiting).not.toHaveBeenCalled()
})

test('a component whose code could not be loaded shows an error in its place, and can retry', async () => {
  const Chart = lazyComponent(failing(2, { default: () => 'Lap times' }))
  const page = await openPart(
    <>
      <h1>Season</h1>
      <Chart />
    </>,
  )
  // A locator is looked up anew at each use, so it also finds the button of the second error,
  // after the first has gone.
  const again = page.getByRole('button', { name: 'Try again' })
  await again.click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('could not be loaded')
  // The heading is a sibling of the chart: it must survive, since the failure is handled inside
  // the component and not thrown to a boundary.
  await expect.element(page.getByText('Season')).toBeVisible()
  await again.click()
  await expect.element(page.getByText('Lap times')).toBeVisible()
})

type Props = { open?: boolean; onClose: () => void }

const Share = (props: Props) => (
  <ResponsiveDialog open {...props} title="Share">
    A picture
  </ResponsiveDialog>
)

// The two rows reset the error differently: with `open` false the component stays and must clear
// it, while unmounting discards its state.
test.each([
  ['stays mounted', true],
  ['is unmounted when closed', false],
])('a dialog that %s tries again when it is opened again', async (_, stays) => {
  const Late = lazyDialog<Props>(failing(1, Share))
  function Screen() {
    const [isOpen, setOpen] = useState(false)
    const onClose = () => setOpen(false)
    return (
      <>
        <button onClick={() => setOpen(true)}>Share Stats</button>
        {stays ? <Late open={isOpen} onClose={onClose} /> : isOpen && <Late onClose={onClose} />}
      </>
    )
  }
  const page = await openPart(<Screen />)
  await page.getByRole('button', { name: 'Share Stats' }).click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('could not be loaded')
  await page.getByRole('button', { name: 'close' }).click()
  // Waits for the closing to finish, so that the next click is a real second opening.
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  await page.getByRole('button', { name: 'Share Stats' }).click()
  await expect.element(page.getByText('A picture')).toBeVisible()
})
