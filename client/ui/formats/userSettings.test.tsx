/*
 * Checks that a changed unit reaches the screen and outlasts the component. A small component
 * reads the unit and changes it through the settings hooks, and the test follows its text.
 */
import { expect, test } from 'vitest'
import { openPart } from '@/test/openPart'
import { signUp } from '@/test/signUp'
import { formatDistance } from './unitFormatters'
import { useUnits, useUpdateUserSettings } from './userSettingsService'

function Odometer() {
  const { distanceUnit } = useUnits()
  const update = useUpdateUserSettings()
  return (
    <>
      <button type="button" onClick={() => update.mutate({ distanceUnit: 'mi' })}>
        Miles
      </button>
      <p>{formatDistance(100, distanceUnit, 'en')}</p>
    </>
  )
}

test('a new unit is shown immediately and is still there after a remount', async () => {
  await signUp({ role: 'RIDER' })
  const page = await openPart(<Odometer />)
  await expect.element(page.getByText('100 km')).toBeVisible()
  await page.getByRole('button', { name: 'Miles' }).click()
  // 100 / 1.60934 is about 62.14, shown with one digit.
  await expect.element(page.getByText('62.1 mi')).toBeVisible()
  await page.unmount()

  // No click this time: the unit has to come from the settings.
  const later = await openPart(<Odometer />)
  await expect.element(later.getByText('62.1 mi')).toBeVisible()
})
