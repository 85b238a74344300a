const hourMs = 3_600_000
const dayMs = 24 * hourMs

/** The offset of a time zone from UTC at a time, in milliseconds. */
function aheadMs(format: Intl.DateTimeFormat, time: number) {
  const name = format.formatToParts(time).find(({ type }) => type === 'timeZoneName')?.value ?? ''
  const [, sign, hours = 0, minutes = 0] = /([+-])(\d\d):(\d\d)/.exec(name) ?? []
  return (Number(hours) + Number(minutes) / 60) * hourMs * (sign === '-' ? -1 : 1)
}

/**
 * Converts between UTC and the local time of a time zone. Local ("wall") time is a number of
 * milliseconds too, so the `getUTC…` functions of a Date read it.
 */
export function clocksOf(zone: string) {
  const format = new Intl.DateTimeFormat('en', { timeZone: zone, timeZoneName: 'longOffset' })
  return {
    toWall: (time: number) => time + aheadMs(format, time),
    fromWall(wall: number) {
      const guess = wall - aheadMs(format, wall)
      return wall - aheadMs(format, guess) // again, since daylight saving may begin or end in between
    },
  }
}

export type Clocks = ReturnType<typeof clocksOf>

/**
 * Parses a date of a client into local time. Dates without a zone, and midnight UTC, which stands for a
 * calendar day, are local time already.
 */
export function readWallTime(text: string, clocks: Clocks) {
  const hasZone = /T.*(Z|[+-]\d\d:?\d\d)$/i.test(text)
  const time = Date.parse(hasZone || !text.includes('T') ? text : `${text}Z`)
  return hasZone && time % dayMs !== 0 ? clocks.toWall(time) : time
}
