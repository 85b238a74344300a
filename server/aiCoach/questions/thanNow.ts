/** "Was I slower then than now?" compares with today, once the rider has been out. */

import type { RiderRecords } from '../riderRecords'
import { nuancesIn } from './topics'

/**
 * Rewrites "than now" as "than today" in four languages, if the message is about pace, the records
 * see sessions and a ride has today's day; otherwise the text comes back unchanged. `$1` keeps the
 * conjunction as typed.
 */
const spellings: [now: RegExp, today: string][] = [
  [/(?<!\p{L})than (?:i(?: a|['’ ]?)m )?now(?!\p{L})/giu, 'than today'],
  [/(?<!\p{L})(als|wie) jetzt(?!\p{L})/giu, '$1 heute'],
  [/(?<!\p{L})(ni[zż]) teraz(?!\p{L})/giu, '$1 dzisiaj'],
  [/(?<!\p{L})(que|q) ahora(?!\p{L})/giu, '$1 hoy'],
]

export function spellThanNow(records: RiderRecords, text: string) {
  // `search` ignores `lastIndex`, which `test` would carry from one call to the next on these
  // shared global patterns.
  const isNow = spellings.some(([now]) => text.search(now) >= 0)
  if (!isNow || !records.sees('sessions')) return text
  const nuances = nuancesIn(text)
  const isPace = nuances.has('quicker') || nuances.has('slower')
  const isRidden = records.rides().some(({ day }) => day === records.today)
  return isPace && isRidden
    ? spellings.reduce((said, [now, today]) => said.replace(now, today), text)
    : text
}
