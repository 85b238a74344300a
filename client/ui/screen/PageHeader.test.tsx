/*
 * Renders three headers with different contents at a phone and a desktop width, and checks that
 * their titles start equally far below the top of their sections.
 */
import { expect, onTestFinished, test } from 'vitest'
import { page } from 'vitest/browser'
import { openPart } from '@/test/openPart'
import { PageHeader } from './PageHeader'

test.each([390, 1280])('at %s px all titles have the same vertical position', async (width) => {
  await page.viewport(width, 800)
  // Runs after a failure too, so that later tests don't inherit the phone's width.
  onTestFinished(() => page.viewport(1280, 800))
  const button = { text: 'Add' }
  const headers = [
    <PageHeader key="plain" title="Tires" />,
    <PageHeader key="home" title="Mira Lang" backButton={false} subtitle="Track your journey" />,
    <PageHeader key="full" title="Setups" label="Garage" intro="All" actionButton={button} />,
  ]
  await openPart(headers.map((header) => <section key={header.key}>{header}</section>))
  // The measuring below does not retry, so the headers must be on the page first.
  await expect.element(page.getByRole('heading', { name: 'Setups' })).toBeVisible()
  const heights = [...document.querySelectorAll('section')].map((section) => {
    // A range measures the text itself; the box of the `h1` would include its top padding.
    const text = document.createRange()
    text.selectNodeContents(section.querySelector('h1')!)
    return Math.round(text.getBoundingClientRect().top - section.getBoundingClientRect().top)
  })
  expect(new Set(heights).size).toBe(1)
})
