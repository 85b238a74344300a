/*
 * Answers HTTP requests on a local port with made-up hourly weather. The path and query decide the
 * range of hours, `at` changes the values of single hours, and `now` sets the current day. Callers
 * read past queries from `asked` and switch failures on and off through `state`, which the handler
 * checks on each request.
 */
import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'

const hourMs = 3_600_000

/** A dry summer day. */
const fair = {
  temperature_2m: 20,
  relative_humidity_2m: 60,
  precipitation: 0,
  precipitation_probability: 5,
  cloud_cover: 20,
  wind_speed_10m: 10,
  wind_gusts_10m: 25,
  shortwave_radiation: 400,
}

type Options = {
  now: () => number
  /** Differences from `fair` at a time. */
  at?: (time: Date) => Partial<typeof fair>
}

/** A fake weather service with the API of Open-Meteo: forecast and archive. It fails while `isDown`. */
export async function startWeatherServer({ now, at = () => ({}) }: Options) {
  const asked: URLSearchParams[] = []
  const state = { isDown: false }
  const server = createServer((request, reply) => {
    const { pathname, searchParams: query } = new URL(request.url ?? '', 'http://localhost')
    // Recorded before the failure check, so failed requests count too.
    asked.push(query)
    if (state.isDown) return reply.writeHead(502).end('<h1>Bad gateway</h1>')

    const today = new Date(now()).setUTCHours(0, 0, 0, 0)
    const days = (count: string) => Number(query.get(count)) * 24 * hourMs
    // The archive's end date is inclusive, hence the added day: equal dates give 24 hours. For the
    // forecast, 1 past day and 2 forecast days give 72, starting at yesterday's midnight in UTC.
    const [from, until] =
      pathname === '/v1/archive'
        ? [Date.parse(query.get('start_date')!), Date.parse(query.get('end_date')!) + 24 * hourMs]
        : [today - days('past_days'), today + days('forecast_days')]
    const times = Array.from({ length: (until - from) / hourMs }, (_, hour) => from + hour * hourMs)
    const hourly = Object.fromEntries(
      query
        .get('hourly')!
        .split(',')
        .map((name) => [
          name,
          times.map((time) =>
            new Map(Object.entries({ ...fair, ...at(new Date(time)) })).get(name),
          ),
        ]),
    )
    // Cut to the minute, without a zone: `2026-05-02T09:00`.
    const time = times.map((moment) => new Date(moment).toISOString().slice(0, 16))
    reply.setHeader('content-type', 'application/json')
    return reply.end(JSON.stringify({ hourly: { time, ...hourly } }))
  }).listen(0, '127.0.0.1')
  await once(server, 'listening')
  const { port } = server.address() as AddressInfo // an address with a port, not a pipe
  return { url: `http://127.0.0.1:${port}`, asked, state, close: () => server.close() }
}
