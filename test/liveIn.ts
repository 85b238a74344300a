import { onTestFinished } from 'vitest'
import { cdp } from 'vitest/browser'

async function setZone(timezoneId: string) {
  await cdp().send('Emulation.setTimezoneOverride', { timezoneId })
}

/** The rest of a screen's test happens in another time zone, such as 'America/New_York'. */
export async function liveIn(timeZone: string) {
  await setZone(timeZone)
  onTestFinished(() => setZone(''))
}
