/*
 * Walks through the calculator and its analysis in the running app, signed in as a rider. The
 * tests rely on the sprockets that the calculator starts with, 17/45 and 16/45, and on the specs
 * of one motorcycle.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openApp } from '@/test/openApp'

const thunderace = 'Yamaha YZF1000R Thunderace'
const press = (name: string) => page.getByRole('button', { name }).click()

test('a rider sees what one tooth less does, gear by gear and over all engine speeds', async () => {
  await openApp('/gearing', { as: 'rider' })
  // The new pair at the start: 45 / 16 = 2.8125, shown with three decimals.
  await expect.element(page.getByText('Final Drive Ratio: 2.813')).toBeVisible()
  await page.getByRole('combobox', { name: 'Motorcycle' }).selectOptions(thunderace)
  await press('Calculate & Compare')
  await expect.element(page.getByText('Shorter Gearing: Improved acceleration')).toBeVisible()
  await expect.element(page.getByText('Gear 5: 291.1 km/h')).toBeVisible()
  // Top speed falls in inverse proportion to the ratio, here to about 16/17 of the original.
  await expect.element(page.getByText('Gear 5: 273.9 km/h')).toBeVisible()

  // Changed after calculating, so the title of the chart below must show 16/44.
  await page.getByLabelText('New Rear Sprocket').fill('44')
  await press('View Detailed Analysis Chart')
  const compared = `${thunderace} - Original (17/45) vs New (16/44)`
  await expect.element(page.getByText(compared)).toBeVisible()
  await expect.element(page.getByRole('cell', { name: '10000' })).toBeVisible()
  // The chosen motorcycle has no values for a sixth gear.
  await press('Gear 6')
  await expect.element(page.getByText('No data to display')).toBeVisible()
})

test('without a front sprocket there is nothing to compare', async () => {
  // The calculation logs an error for invalid sprockets, which is expected here.
  vi.spyOn(console, 'error').mockReturnValue()
  await openApp('/gearing', { as: 'rider' })
  await page.getByRole('combobox', { name: 'Motorcycle' }).selectOptions(thunderace)
  await page.getByLabelText('Original Front Sprocket').fill('')
  await expect.element(page.getByText('Final Drive Ratio: 0.000')).toBeVisible()
  await press('Calculate & Compare')
  await expect.element(page.getByText('Invalid sprocket values.')).toBeVisible()
  await expect.element(page.getByText('Calculation error or no data.')).toBeVisible()
  // The new pair is still valid, so its column keeps its speeds while the original one shows the
  // error.
  await expect.element(page.getByText(/^Gear 5/)).toBeVisible()
  expect(page.getByRole('button', { name: 'View Detailed' }).elements()).toHaveLength(0)
})

test('the analysis opened without the calculator says what is missing', async () => {
  // Opened by its address, the page gets no router state from the calculator.
  vi.spyOn(console, 'error').mockReturnValue()
  await openApp('/gear-analysis', { as: 'rider' })
  await expect
    .element(page.getByRole('alert'))
    .toHaveTextContent('Gearing parameters missing. Please return to the calculator.')
  await press('Gearing Calculator')
  await expect.element(page.getByRole('heading', { name: 'Gearing Support' })).toBeVisible()
})
