/*
 * Checks a component loaded on demand when its code is there early, fails, or is asked for again.
 * `broken` supplies loaders that reject a set number of times, so a test can walk from failure to
 * success. The chart is retried by its button, the dialog by closing and opening it.
 */
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { openPart } from '@/test/openPart'
import { lateDialog } from '../dialogs/lateDialog'
import { ResponsiveDialog } from '../dialogs/ResponsiveDialog'
import { latePart } from './latePart'

// Calls the loader exactly once per fetch. Retries inside would use up the failures of `broken`
// before the user sees any.
vi.mock('@/client/api/retryImport', () => ({ retryImport: (load: () => unknown) => load() }))

/** Fails as often as is said, then loads. */
function broken<Part>(times: number, part: Part) {
  const load = vi.fn(async () => part)
  // Queued rejections go before the default above: with `times` 2, the first two calls reject and
  // the third gives the part.
  for (let time = 0; time < times; time++)
    load.mockRejectedValueOnce(new TypeError('Failed to fetch dynamically imported module'))
  return load
}

test('what was fetched ahead comes without a sign of loading', async () => {
  const Waiting = vi.fn<() => null>(() => null)
  const Chart = latePart(async () => () => 'Lap times', { Waiting })
  // Once this has settled, `get` returns the code in the very first render, so `Waiting` has no
  // turn.
  await Chart.preload()
  const page = await openPart(<Chart />)
  await expect.element(page.getByText('Lap times')).toBeVisible()
  expect(Waiting).not.toHaveBeenCalled()
})

test('a part that does not come says so in its place, and tries again', async () => {
  // Of the two failures, the first render uses one and the first click the other; the second click
  // loads the chart.
  const Chart = latePart(broken(2, { default: () => 'Lap times' }))
  const page = await openPart(
    <>
      <h1>Season</h1>
      <Chart />
    </>,
  )
  const again = page.getByRole('button', { name: 'Try again' })
  await again.click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('could not be loaded')
  await expect.element(page.getByText('Season')).toBeVisible()
  await again.click()
  await expect.element(page.getByText('Lap times')).toBeVisible()
})

type Props = { open?: boolean; onClose: () => void }

/**
 * `open` stands before the spread, so it holds when the caller leaves it out, and a given `open`
 * wins.
 */
const Share = (props: Props) => (
  <ResponsiveDialog open {...props} title="Share">
    A picture
  </ResponsiveDialog>
)

test.each([
  ['stays and is closed', true],
  ['goes when it is closed', false],
])('a dialog that %s tries again when it is opened again', async (_, stays) => {
  // One failure is spent on the first opening. It is not kept as a result, so the second opening
  // calls the loader again.
  const Late = lateDialog<Props>(broken(1, Share))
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
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  await page.getByRole('button', { name: 'Share Stats' }).click()
  await expect.element(page.getByText('A picture')).toBeVisible()
})
