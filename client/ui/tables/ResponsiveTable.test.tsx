/*
 * Renders `ResponsiveTable` in a real browser and resizes, clicks, tabs and scrolls it. The tests
 * share one set of rows and columns, and read the column headers or count the body rows to see
 * what is drawn.
 */
import { expect, test, vi } from 'vitest'
import { page as browser, userEvent } from 'vitest/browser'
import { openPart } from '@/test/openPart'
import { ResponsiveTable } from './ResponsiveTable'
import { RowActions } from './RowActions'
import type { TableColumn } from './tableColumn'

type Session = { id: number; track?: { name: string }; laps: number }

/**
 * The second session has no track, so its name cell has no value to show.
 */
const sessions: Session[] = [
  { id: 1, track: { name: 'Brno' }, laps: 12 },
  { id: 2, laps: 9 },
]
const columns: TableColumn<Session>[] = [
  { id: 'track.name', label: 'Track' },
  { id: 'laps', label: 'Laps', mobileHidden: true },
  { id: 'id', label: 'Number', tabletHidden: true, format: (id) => `No. ${String(id)}` },
]
const table = {
  columns,
  data: sessions,
  keyExtractor: ({ id }: Session) => id,
  renderCard: ({ laps }: Session) => `Card of ${laps} laps`,
}
const headers = () => [...document.querySelectorAll('th')].map((cell) => cell.textContent)

test('phones show cards, and the chosen view is reset at the next breakpoint', async () => {
  await browser.viewport(1280, 800)
  const page = await openPart(<ResponsiveTable {...table} />)
  expect(headers()).toEqual(['Track', 'Laps', 'Number'])
  await expect.element(page.getByRole('cell', { name: 'No. 2' })).toBeVisible()

  // 700 px is below the tablet limit of 960 but above the phone limit of 600, so only the
  // `tabletHidden` column goes.
  await browser.viewport(700, 800)
  await expect.poll(headers).toEqual(['Track', 'Laps'])

  // 500 px is below both limits, so the table keeps neither `Laps` nor `Number`.
  await browser.viewport(500, 800)
  await expect.element(page.getByText('Card of 12 laps')).toBeVisible()
  await page.getByRole('button', { name: 'Table view' }).click()
  await expect.poll(headers).toEqual(['Track'])

  // The table was picked at phone width; here it shows because it is the default view on desktop.
  await browser.viewport(1280, 800)
  await expect.poll(headers).toEqual(['Track', 'Laps', 'Number'])
  await page.getByRole('button', { name: 'Card view' }).click()
  await expect.element(page.getByText('Card of 9 laps')).toBeVisible()
})

test('a click anywhere opens a row, and its buttons contain the name of the record', async () => {
  const open = vi.fn<(session: Session) => void>()
  const archive = vi.fn<() => void>()
  const actions: TableColumn<Session> = {
    id: 'actions',
    label: '',
    format: () => <RowActions remove={{ label: 'Archive', onClick: archive }} />,
  }
  const page = await openPart(
    <ResponsiveTable {...table} columns={[...columns, actions]} onRowClick={open} />,
  )
  // The name joins the button's label with the row's first cell, as no column is marked `isName`.
  await page.getByRole('button', { name: 'Archive Brno' }).click()
  expect(archive).toHaveBeenCalledOnce()
  // The button lies inside the clickable row, so its click must not open the row as well.
  expect(open).not.toHaveBeenCalled()
  await page.getByText('Brno').click()
  expect(open).toHaveBeenLastCalledWith(sessions[0])

  // Tab continues from the clicked text to the button in the same row, then straight to the next
  // row's button: the rows themselves are no tab stops.
  await userEvent.keyboard('{Tab}')
  await expect.element(page.getByRole('button', { name: 'Archive Brno' })).toHaveFocus()
  await userEvent.keyboard('{Tab}')
  await expect.element(page.getByRole('button', { name: 'Archive' }).last()).toHaveFocus()
})

test('a long table has infinite scroll', async () => {
  await browser.viewport(1280, 800)
  const data = Array.from({ length: 60 }, (_, id) => ({ id, laps: id }))
  await openPart(<ResponsiveTable {...table} data={data} stickyHeader />)
  const rows = () => document.querySelectorAll('tbody tr').length
  expect(rows()).toBeLessThan(60)
  // The page grows as rows are added, so each poll scrolls to the new bottom until all 60 are
  // there.
  await expect
    .poll(() => {
      window.scrollTo(0, document.documentElement.scrollHeight)
      return rows()
    })
    .toBe(60)
})
