/*
 * Renders answers in a real browser and checks what ends up in the page. The first test covers
 * formatting and content that must not become active, the second the marks on a table that scrolls
 * sideways.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { openPart } from '@/test/openPart'
import { AiMarkdownContent } from './AiMarkdownContent'

test('an answer is formatted, and holds nothing but text, tables and links to the web', async () => {
  const answer = `## Turn 3 <script>boom()</script>
[notes](https://example.com) [trap](javascript:boom()) ![spy](https://example.com/spy.png)

| Day | Best lap |
| --- | --- |
| 14 Jun | 2:08.412 |`
  const { container } = await openPart(<AiMarkdownContent content={answer} />)
  await expect.element(page.getByRole('cell', { name: '2:08.412' })).toBeVisible()
  await expect
    .element(page.getByRole('heading'))
    .toHaveTextContent('Turn 3 <script>boom()</script>')
  // The locator has to match exactly one element, so this also proves that "trap" did not become a
  // link.
  await expect.element(page.getByRole('link')).toHaveAttribute('href', 'https://example.com')
  await expect.element(page.getByText(/trap/)).toBeVisible()
  expect(container.querySelector('script, img')).toBe(null)
})

test('a table that is too wide for a phone shows on which side it goes on', async () => {
  await page.viewport(390, 844)
  // Builds a table row of nine equal cells. With '---' it gives the line that separates head and
  // body.
  const row = (cell: string) => `| ${Array.from({ length: 9 }, () => cell).join(' | ')} |`
  const answer = [row('Pressure'), row('---'), row('2:08.412')].join('\n')
  const { container } = await openPart(<AiMarkdownContent content={answer} />)
  await expect.element(page.getByRole('table')).toBeVisible()
  const frame = () => ({ ...container.querySelector<HTMLElement>('.table')?.dataset })
  // Polled because the marks are set by an observer and a scroll event, some time after rendering.
  await expect.poll(frame).toEqual({ before: 'false', after: 'true' })
  // The browser limits the value to the largest possible offset, so this scrolls to the right end.
  container.querySelector('.table > div')?.scrollTo({ left: 5000 })
  await expect.poll(frame).toEqual({ before: 'true', after: 'false' })
})
