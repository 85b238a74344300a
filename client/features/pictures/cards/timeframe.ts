/** The period that a picture sums up. */
export type ShareTimeframe = { type: 'all' | 'year' | 'month' | 'week' }

function startOf(type: ShareTimeframe['type'], now: Date) {
  const [year, month] = [now.getFullYear(), now.getMonth()]
  const weekAgo = new Date(now)
  weekAgo.setDate(now.getDate() - 7)
  return { year: new Date(year, 0), month: new Date(year, month), week: weekAgo, all: undefined }[
    type
  ]
}

/** What lies ahead counts only over all time. */
export function isWithin(date: string, { type }: ShareTimeframe, now = new Date()) {
  const start = startOf(type, now)
  const moment = Date.parse(date)
  return !start || (moment >= start.getTime() && moment <= now.getTime())
}
