/*
 * Tests the weather views in the browser: the hourly asphalt forecast of a track, the figures of
 * past years and a single hour tile. Tracks are created through the service after signing up, and
 * drawnBrno serves where weather is needed, while brno leads to the message about missing
 * coordinates.
 */
import { expect, onTestFinished, test } from 'vitest'
import { page } from 'vitest/browser'
import { liveIn } from '@/test/liveIn'
import { openApp } from '@/test/openApp'
import { openPart } from '@/test/openPart'
import { signUp } from '@/test/signUp'
import { brno, drawnBrno } from '@/test/tracks'
import { trackService } from '../tracks/trackService'
import { HistoricalWeatherCard } from './HistoricalWeatherCard'
import { TrackConditionForecast } from './TrackConditionForecast'
import { HourTile } from './weather/HourTile'

test('a track shows its asphalt hour by hour, opened at the running hour', async () => {
  await signUp()
  const { id } = await trackService.create(drawnBrno)
  await page.viewport(390, 844)
  // Registered before the page opens, so that later tests get the wide viewport back even if this
  // one fails.
  onTestFinished(() => page.viewport(1280, 800))
  await openApp(`/tracks/${id}`)
  const row = page.getByRole('list', { name: 'Track Condition Forecast' })
  await expect.element(page.getByText('Seasonal estimate, not real weather data')).toBeVisible()
  const hours = row.getByRole('listitem')
  expect(hours.elements()).toHaveLength(15)
  // The row starts three hours before the running one, which therefore has index 3.
  const current = hours.nth(3).element()
  expect(current).toHaveAttribute('aria-current', 'time')
  const fromEdge = current.getBoundingClientRect().left - row.element().getBoundingClientRect().left
  expect(fromEdge).toBeCloseTo(20, 0)
})

test('a track without coordinates says why it has no weather', async () => {
  await signUp()
  const { id } = await trackService.create(brno)
  await openPart(<TrackConditionForecast trackId={id} />)
  await expect
    .element(page.getByRole('alert'))
    .toHaveTextContent(
      'Error loading forecast: This track has no coordinates. Add them to see its weather.',
    )
})

test('what past years let expect has its nights only for long events', async () => {
  await signUp()
  const { id } = await trackService.create(drawnBrno)
  const race = { trackId: id, eventDate: '2026-08-22T10:00' }
  // 690 minutes are 11.5 hours, the least that round to 12, from which occasionOf sees a night.
  // Starting at 10:00, both lengths end on the same day, so the date does not decide.
  const card = await openPart(<HistoricalWeatherCard {...race} raceDurationMinutes={689} />)
  await expect.element(page.getByText('Daytime (06-22h):').first()).toBeVisible()
  await expect.element(page.getByText('Aug 22', { exact: true })).toBeVisible()
  await expect.element(page.getByText('Nighttime (22-06h):')).not.toBeInTheDocument()
  // Removed first, so that the next queries cannot find the texts of this card.
  await card.unmount()

  await openPart(<HistoricalWeatherCard {...race} raceDurationMinutes={690} />)
  await expect.element(page.getByText('Nighttime (22-06h):').first()).toBeVisible()
})

test('an hour stands under the day it has where the reader is', async () => {
  await liveIn('America/New_York')
  // Midnight UTC is 20:00 on the 26th in New York in summer. There is no gripPercentage, so the
  // grip is 100 - 8 = 92%.
  const hour = {
    time: '2026-06-27T00:00:00.000Z',
    temperature: 18.3,
    surfaceTemperature: 24,
    precipitationProbability: 10,
    slipperinessIndex: 8,
    iceRisk: false,
    wetProbability: 0,
    moistProbability: 0,
  }
  await openPart(<HourTile hour={hour} unit="C" isCurrent={false} />)
  const tile = page.getByRole('listitem')
  await expect.element(tile).toHaveTextContent(/26.*20:00.*18°C\(24°\)10%Grip: 92%/)
})
