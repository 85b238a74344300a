const hourMs = 3_600_000
const dayMs = 24 * hourMs

/** What the clocks of a zone are ahead of UTC at a moment. */
function aheadMs(format: Intl.DateTimeFormat, time: number) {
  const name = format.formatToParts(time).find(({ type }) => type === 'timeZoneName')?.value ?? ''
  const [, sign, hours = 0, minutes = 0] = /([+-])(\d\d):(\d\d)/.exec(name) ?? []
  return (Number(hours) + Number(minutes) / 60) * hourMs * (sign === '-' ? -1 : 1)
}

/**
 * The clocks of one time zone. Wall time is what they show, counted like a moment in UTC, so that
 * the `getUTC…` functions read it.
 */
export function clocksOf(zone: string) {
  const format = new Intl.DateTimeFormat('en', { timeZone: zone, timeZoneName: 'longOffset' })
  return {
    toWall: (time: number) => time + aheadMs(format, time),
    fromWall(wall: number) {
      const guess = wall - aheadMs(format, wall)
      return wall - aheadMs(format, guess) // they may have been put forward in between
    },
  }
}

export type Clocks = ReturnType<typeof clocksOf>

/**
 * What the clocks of the place show at a date that a client sent. Without a zone it is meant there;
 * so is midnight UTC, which stands for a day.
 */
export function readWallTime(text: string, clocks: Clocks) {
  const hasZone = /T.*(Z|[+-]\d\d:?\d\d)$/i.test(text)
  const time = Date.parse(hasZone || !text.includes('T') ? text : `${text}Z`)
  return hasZone && time % dayMs !== 0 ? clocks.toWall(time) : time
}
