import { onTestFinished } from 'vitest'
import { cdp } from 'vitest/browser'

async function setZone(timezoneId: string) {
  await cdp().send('Emulation.setTimezoneOverride', { timezoneId })
}

/** Sets the time zone of the browser for the rest of a test, such as 'America/New_York'. */
export async function liveIn(timeZone: string) {
  await setZone(timeZone)
  onTestFinished(() => setZone(''))
}
