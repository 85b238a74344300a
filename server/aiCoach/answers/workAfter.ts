/** "What did we do to it after Slovakia Ring?": the days since a visit or a ride, beginning with its own. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { DateRange } from '../questions/dateRanges'
import type { RiderRecords } from '../riderRecords'
import type { Asked } from './answerParts'
import { isForTeam } from './rides'

const after = anyOf(['after|since', 'nach|seit', 'po|od', 'despues del?|desde|tras'])

const afterLastRide = anyOf([
  '(after|since) (the|my|our|that) last (track ?day|ride|session|race|event|outing|weekend)',
  '(nach|seit) (de[mnr]|mein\\w+|unser\\w+) letzten (track ?day|fahrt|session|rennen|event|ausfahrt|wochenende)',
  '(po|od) ostatni\\w+ (track ?day\\w*|jazd\\w+|jezdzi\\w*|sesj\\w+|wyscig\\w*|weekend\\w*)',
  '(despues del?|desde|tras) (la |el |mi )?ultim[oa] (rodada|tanda|carrera|salida|track ?day|evento|finde)',
])

export function daysAfter(
  records: RiderRecords,
  { id, text, message = text, scope }: Asked,
): DateRange | undefined {
  const said = plain(message)
  const place = scope?.places.at(0)
  // the crash may have been on any visit
  if (!scope || scope.past || scope.said.has('crash')) return undefined
  const isMeant = place ? after.test(said) : afterLastRide.test(said)
  const there = isMeant
    ? records.rides().filter((ride) => !isForTeam(ride) && (!place || ride.trackId === place.id))
    : []
  const ride = there.find(({ motorcycleId }) => motorcycleId === id) ?? there[0]
  return ride && { from: ride.day, to: records.today }
}
